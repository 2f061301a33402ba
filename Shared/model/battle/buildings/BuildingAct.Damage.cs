/*
 * Takes life from buildings and settles what follows when one falls. Shots and mines compute their
 * damage in their own methods and meet in generateBasicDamage, which delays regeneration and
 * repair, tells the view and either remembers the attacker or calls fall. From there
 * destroyBuilding ends the building's function, and then points, redeployment and event counters
 * are dealt with. The building stays on as a wreck with negative life, so damage may only be dealt
 * while life is above 0. Some helpers serve walls as well.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BuildingAct
{
    /// <summary>Damages the building by a shot or its explosion.</summary>
    /// <param name="perc">The share of the full damage that reaches the building.</param>
    public static void generateShotDamage(Battle battle, Building bu, Bullet b, int perc, bool preciseHit)
    {
        // A wreck uses its life as a countdown; damage to it would make the building fall and be
        // credited a second time.
        if (bu.Life > 0)
        {
            int damage = calcShotDamage(battle, b, bu, null, perc, preciseHit);
            generateBasicDamage(battle, bu, damage, 0, b, null);
        }
    }

    /// <summary>Damages the building by the blast of a mine.</summary>
    public static void generateMineDamage(Battle battle, Building bu, Mine m, int perc)
    {
        if (bu.Life > 0)
        {
            int damage = CheckAndCalc.calcBasicDamage(battle, null, m, null, bu, null, perc);
            generateBasicDamage(battle, bu, damage, 0, null, m);
        }
    }

    /// <summary>Takes life from the building, which falls or remembers its attacker.</summary>
    /// <param name="shellType">Has no effect.</param>
    /// <param name="b">What did it, or without it the mine <paramref name="m"/>.</param>
    public static void generateBasicDamage(Battle battle, Building bu, int damage, short shellType, Bullet b, Mine m)
    {
        BattleSide owner = bu.Side;
        // Stays null for a mine, which therefore neither keeps the building in sight nor is
        // remembered as its attacker.
        Dynamic attacker = b?.calcSubj();
        bu.Life = lifeAfter(battle, bu.Life, damage);
        bu.RegenerateNextTick = battle.GlobalTick + owner.RegenerationDelay;
        bu.RepairDelayTick = battle.GlobalTick + owner.RepairDelay;
        GAIInfoBase attacked = opponentBase(battle, bu);
        if (attacked != null)
        {
            attacked.Postpone = battle.GlobalTick + GAIInfo.RECONSTRUCTION_INTERVAL;
        }

        battle.CommandAdd.addCommandBuildingDamage(bu, damage);
        BattleAct.addCommandBuildingHealthChanged(battle, bu, bu.Life);
        // A shot only prolongs the sight of a building that the attacker's alliance can see
        // already; it does not reveal a hidden one.
        if (attacker != null && bu.Visible[attacker.Alliance] != Building.VISIBLE_FALSE)
        {
            bu.VisibleUntilTick[attacker.Alliance] = battle.GlobalTick + Building.VISIBLE_BY_SHOT;
        }

        if (bu.Life < 1)
        {
            fall(battle, bu, attacker, b, m);
        }
        else if (attacker != null && attacker.Alliance != bu.Alliance)
        {
            bu.Attacked = attacker;
        }
    }

    /// <summary>Sets off enemy mines on which the building was set, and removes friendly ones.</summary>
    public static void explodeMines(Battle battle, Building bu)
    {
        for (int x = bu.X; x < bu.X + bu.BuType.W; x++)
        {
            for (int y = bu.Y; y < bu.Y + bu.BuType.H; y++)
            {
                // The damage comes before the removal. If a mine brings the building down, the
                // loop still clears the remaining mines, but they do no more damage.
                Mine m = battle.Map.Cells[y][x].Mine;
                if (m == null)
                {
                    continue;
                }

                if (m.Alliance != bu.Alliance)
                {
                    generateMineDamage(battle, bu, m, 100);
                }

                removeMineUnder(battle, bu, m);
            }
        }
    }

    /// <summary>The damage of a shot that hits a building or else a wall; it enters the statistics of the weapon.</summary>
    internal static int calcShotDamage(Battle battle, Bullet b, Building bu, Wall wall, int perc, bool preciseHit)
    {
        int damage = CheckAndCalc.calcBasicDamage(battle, b, null, null, bu, wall, perc);
        if (preciseHit)
        {
            // The bonus is a percentage, rounded down: 81 damage with a bonus of 25 gives 101.
            damage = damage * (b.WeType.HitBonus + 100) / 100;
        }

        // The full damage is counted, even beyond the life that is left, so this method must run
        // once per hit. Exactly one of bu and wall is expected.
        UnitAct.countImpact(b, (Dynamic)bu ?? wall, UnitAct.StatisticsBuilding, damage, preciseHit);
        return damage;
    }

    /// <summary>
    /// With 30 life and 50 damage the result is 0 from that version of the rules on, and -20 before
    /// it. Either way it is below 1, which makes the building fall.
    /// </summary>
    internal static int lifeAfter(Battle battle, int life, int damage) =>
        battle.Version >= RulesSince.LifeEndsAtZero ? Math.Max(life - damage, 0) : life - damage;

    /// <summary>Takes a mine from under a new building or wall and shows the view as much as it may know.</summary>
    internal static void removeMineUnder(Battle battle, Dynamic obj, Mine m)
    {
        UnitAct.removeMine(battle, m);
        // A mine the view has not shown must be created there first, or there would be nothing to
        // remove or explode. If the object belongs to another alliance, a hidden mine goes without
        // a word to the view.
        if (obj.Alliance == battle.OwnSide.Alliance && !m.Shown)
        {
            battle.CommandAdd.addCommandMineCreate(m, true);
            m.Shown = true;
        }

        if (!m.Shown)
        {
            return;
        }

        if (m.Alliance == obj.Alliance)
        {
            battle.CommandAdd.addCommandMineRemove(m, false);
        }
        else
        {
            battle.CommandAdd.addCommandMineExplode(m);
        }
    }

    /// <summary>The points for a building or wall that was shot down.</summary>
    internal static void creditPoints(BattleSide owner, BattleSide side, int score)
    {
        owner.StatPointsLost += score * Battle.STAT_LOST_MILLI_TO / 1000;
        // The boosts are percentages on top of 100 and are rounded down before the second factor:
        // a score of 15 with a boost of 10 counts as 16. The owner's loss is not boosted.
        side.StatPointsGain += score * (side.XpBoost + side.XpFlagBonus + 100) / 100 * Battle.STAT_KILL_MILLI_TO / 1000;
    }

    private static void fall(Battle battle, Building bu, Dynamic attacker, Bullet b, Mine m)
    {
        BattleSide owner = bu.Side;
        bool computer = owner.PlayerType == BattleSide.PLAYER_TYPE_BOT_OPEN && battle.Info.Side == owner.Id;
        // Mines and planes do not call the base to arms; only other attackers of the computer
        // opponent do.
        if (computer && attacker != null && !(attacker is Unit un && UnitAct.isPlane(un)))
        {
            GAIAct.callToArms(battle, bu.Base, bu.X, bu.Y);
        }

        if (owner.ConstructionSchedules != null
            && owner.ConstructionSchedules.TryGetValue(bu.Base, out ConstructionSchedule schedule))
        {
            schedule.Postpone = battle.GlobalTick + ConstructionSchedule.DAMAGE_DELAY;
        }

        // Set before destroyBuilding, whose search for standing buildings must no longer find this
        // one. A life of 0 would mark the slot as free, and a fixed -1 gives each wreck the same
        // time, however hard the last hit was.
        bu.Life = -1;
        destroyBuilding(battle, bu, false, b != null ? b.calcShooter() : m);
        BattleSide side = b != null ? b.Side : m.Side;
        creditDestruction(battle, bu, side);
        noteForRedeploy(battle, bu);
        if (b != null && battle.AttackCoeffCalculating)
        {
            int points = b.WeType.PvpBldPoints;
            side.StatAttackScoreSum += points;
            side.StatAttackScoreDivider += points;
            owner.StatAttackBldLost += points;
        }

        countBuilding(battle, bu, GAICommandCounter.COUNTER_BU_LOSE);
    }

    private static void creditDestruction(Battle battle, Building bu, BattleSide side)
    {
        BattleSide owner = bu.Side;
        // The score is that of the level reached; Upg is still valid here, as the building is
        // erased only later.
        BuildingLevelType level = bu.BuType.Levels[bu.Upg];
        // Only this score is limited to enemies. The counters and points below also rise when a
        // side destroys a building of its own or of an ally.
        if (side.Alliance != owner.Alliance)
        {
            side.DamageBuildingScore += level.Score_melee;
        }

        SideAct.calcKillBonus(battle, bu, side);
        owner.StatBuildingsLost++;
        side.StatBuildingsErased++;

        // Team mates have ids of the same parity.
        if (((owner.Id ^ side.Id) & 1) == 0)
        {
            side.DestoryTeammateBuildings += level.Score;
        }

        creditPoints(owner, side, level.Score);
    }

    private static void noteForRedeploy(Battle battle, Building bu)
    {
        if (bu.BuType.Type == BuildingType.BU_TYPE_HQ)
        {
            foreach (Coordinate place in bu.Side.HqCoords)
            {
                // Only a headquarters on a place that createBuilding has recorded counts; one that
                // stood elsewhere leaves HqDestroyed as it is.
                if (place.X == bu.X && place.Y == bu.Y)
                {
                    bu.Side.HqDestroyed = bu;
                    return;
                }
            }
        }
        else if (bu.BuType.Type is BuildingType.BU_TYPE_POWER_STATION or BuildingType.BU_TYPE_SUPPLY_DEPOT
            or BuildingType.BU_TYPE_CONSTR_YARD)
        {
            SideAct.addBuildingDestroyed(battle, bu.Side, bu);
        }
    }
}
