using com.stonecrow.vyr.entities.battle.flight;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    private const int HelplessWarnPeriod = 50;
    private const short Dying = -1;

    /// <summary>Damages the unit by a shot and answers for the shooter's score.</summary>
    /// <param name="perc">The share of the full damage that reaches the unit.</param>
    /// <param name="explosionOrient">Where the explosion is, seen from the unit; -1 for none.</param>
    public static void generateShotDamage(Battle battle, Unit un, Bullet b, int perc, bool preciseHit, int explosionOrient)
    {
        if (un.Life < 1)
        {
            return;
        }

        int damage = CheckAndCalc.calcBasicDamage(battle, b, null, un, null, null, perc);
        if (preciseHit)
        {
            damage = damage * (b.WeType.HitBonus + 100) / 100;
        }

        Dynamic attacker = b.Alliance == un.Alliance ? null : b.calcSubj();
        generateBasicDamage(
            battle, un, damage, b.Category, attacker, b.Alliance == un.Alliance ? null : b.Subj, b.calcShooter(),
            b.Obj == un, b.Side, b, explosionOrient);
        countImpact(b, un, un.stateType().ArmorType, damage, preciseHit);
        if (BattleAct.compareTypeId(b.WeType.Id, WeaponType.SHELL_ID_GRENADE_SMOKE, false))
        {
            un.BlindUntilTick = battle.GlobalTick + b.Side.BlindTime;
        }
    }

    /// <summary>Damages the unit by the blast of a mine. It never answers one.</summary>
    public static void generateMineDamage(Battle battle, Unit un, Mine m, int perc)
    {
        if (un.Life < 1)
        {
            return;
        }

        int damage = CheckAndCalc.calcBasicDamage(battle, null, m, un, null, null, perc);
        int orient = CheckAndCalc.calcOrient(battle.MiscData, m.X * 100 - un.XLogic, m.Y * 100 - un.YLogic);
        generateBasicDamage(
            battle, un, damage, WeaponType.SHELL_CATEGORY_MINE, null, null, m, false, m.Side, null, orient);
    }

    /// <summary>Takes life from the unit. It dies, or turns against its attacker.</summary>
    /// <param name="subj">The attacker it may answer; may be absent.</param>
    /// <param name="subjAchieve">Has no effect.</param>
    /// <param name="shooter">What the view shows as the origin.</param>
    /// <param name="aimed">The unit itself was the target of the shot.</param>
    /// <param name="side">Who is credited.</param>
    public static void generateBasicDamage(
        Battle battle, Unit un, int damage, short shellType, Dynamic subj, Dynamic subjAchieve, IShooter shooter,
        bool aimed, BattleSide side, Bullet b, int explosionOrient)
    {
        un.Life = (short)BuildingAct.lifeAfter(battle, un.Life, damage);
        un.RegenerateNextTick = battle.GlobalTick + un.Side.RegenerationDelay;
        battle.CommandAdd.addCommandUnitDamage(un, shellType, shooter, b);
        battle.CommandAdd.addCommandUnitHealthChanged(un, un.Life);
        if (un.Life >= 1)
        {
            answerAttack(battle, un, subj, aimed);
            return;
        }

        if (explosionOrient >= 0 && un.UnType.Category == UnitType.UNIT_CATEGORY_INFANTRY)
        {
            battle.CommandAdd.addCommandUnitRotate(un, (short)explosionOrient);
        }

        startUnitDying(battle, un, shellType, b, shooter);
        if (isPlane(un) && un.Moving)
        {
            FlightAct.buildFlightMap(battle, un);
        }

        creditKill(battle, un, side);
        countUnit(battle, un.Side, GAICommandCounter.COUNTER_UN_LOSE, un.UnType);
    }

    /// <summary>Ends all that the unit does. It keeps its slot and its cell until its time to die has passed.</summary>
    public static void startUnitDying(Battle battle, Unit un, short shellType, Bullet b, IShooter shooter)
    {
        endWork(battle, un);
        un.Life = Dying;
        un.DieTick = battle.GlobalTick
            + (shellType == WeaponType.SHELL_CATEGORY_EVACUATE ? 0 : un.stateType().DieTime);
        PathAct.cleanPath(battle, un, un.DieTick);
        eraseFromHash(battle, un);
        un.FlagShoot = 0;
        leaveAirport(battle, un);
        if (un.Attack != null)
        {
            un.Attack.Count--;
        }

        endPowers(battle, un);
        foreach (TransferInfo carried in un.TransferList)
        {
            un.Side.Cp -= carried.UnitType.Cp;
        }

        if (un.UnType.Type == UnitType.UNIT_TYPE_PSIONIC)
        {
            psionicLetGo(battle, un);
        }

        if (isPlane(un))
        {
            un.FlightMap.FlightMode = FlightMap.FLIGHT_MODE_MISSION;
        }

        reportPowersOff(battle, un);
        battle.CommandAdd.addCommandUnitDie(un, shellType, b, shooter);
        if (isOwnAlliance(battle, un.Alliance))
        {
            FlagAct.checkFlagsAreaVisible(battle, battle.Alliances[un.Alliance]);
        }
    }

    /// <summary>Puts off all that the unit would do in the next ticks.</summary>
    public static void stunUnit(Battle battle, Unit un, int tick)
    {
        un.Think += (sbyte)tick;
        un.RegenerateNextTick += tick;
        un.EnergyRegenNextTick += tick;
        un.EnergySpendNextTick += tick;
        if (un.TaskUntilTick > battle.GlobalTick)
        {
            un.TaskUntilTick += tick;
        }

        un.FlagShoot = 0;
        un.StunnedUntilTick = battle.GlobalTick + tick;
    }

    /// <summary>Enters a hit into the statistics of the weapon, apart by the armor of units and for buildings.</summary>
    internal static void countImpact(Bullet b, Dynamic victim, int armor, int damage, bool preciseHit)
    {
        WeaponType type = b.WeType;
        bool onTarget = b.ObjStat == victim;
        (onTarget ? type.TargetImpacts : type.OffTargetImpacts)[armor]++;
        (onTarget ? type.TargetDamage : type.OffTargetDamage)[armor] += damage;
        if (preciseHit)
        {
            (onTarget ? type.TargetImpactsPrecise : type.OffTargetImpactsPrecise)[armor]++;
        }
    }

    /// <summary>The nearer a unit falls to its base, the more it counts as lost and gained.</summary>
    private static void creditKill(Battle battle, Unit un, BattleSide side)
    {
        BattleSide victim = un.Side;
        UnitType type = un.UnType;
        bool byEnemy = side.Alliance != victim.Alliance;
        victim.StatUnitsLost++;
        if (byEnemy)
        {
            side.StatUnitsKilled++;
            side.KillUnitScore += type.Score_melee;
        }

        SideAct.calcKillBonus(battle, un, side);
        int nearness = 100 - calcUnitBaseDistance(battle, un);
        victim.StatPointsLost += type.Score * (nearness * 125 / 100 + 125) / 1000;
        if (!byEnemy)
        {
            return;
        }

        int score = type.Score * (side.XpBoost + side.XpFlagBonus + 100) / 100;
        side.StatPointsGain += score * (nearness * 900 / 100 + 100) / 1000;
        if (battle.AttackCoeffCalculating)
        {
            side.StatAttackScoreSum += score * calcStatBaseDistance(battle, un) / 1000;
            side.StatAttackScoreDivider += score;
        }
    }

    /// <summary>Raises the counters of a side that wait for an event of the units of this type.</summary>
    internal static void countUnit(Battle battle, BattleSide side, sbyte what, UnitType type) =>
        BattleAct.countEvent(battle, side, what, type.Id, type.Category);

    private static void answerAttack(Battle battle, Unit un, Dynamic subj, bool aimed)
    {
        if (subj == null || subj.Alliance == un.Alliance || !mayAnswer(un, aimed))
        {
            return;
        }

        sbyte occupation = CheckAndCalc.getObjOccupation(battle, subj);
        UnitStateType state = un.stateType();
        if (state.Armed && state.Undergo[occupation] > 0)
        {
            setEnemy(battle, un, subj, true, true);
            return;
        }

        if (un.HelplessWarnTick < battle.GlobalTick)
        {
            warnNearbyFriends(battle, un, subj);
            un.HelplessWarnTick = battle.GlobalTick + HelplessWarnPeriod;
        }

        if (subj is Unit attacker && shouldApproach(battle, un, occupation))
        {
            setUnObjXY(battle, un, attacker.X, attacker.Y);
        }
    }

    private static bool mayAnswer(Unit un, bool aimed) =>
        (un.Flag & (Unit.FLAG_MODE_CHANGE | Unit.FLAG_JUMP)) == 0
        && un.Forced == 0
        && un.Obj == null
        && un.TaskVisual != UnitTaskType.DONT_SHOOT
        && (un.TaskVisual != UnitTaskType.HIDE || aimed)
        && !isPlane(un)
        && un.Task is not (Unit.TASK_MINE_LAYING or Unit.TASK_IMPLOSION or Unit.TASK_MINE_DETECTING or Unit.TASK_LOADING);

    /// <summary>The computer's siege units that are packed up go and deploy where they can strike back.</summary>
    private static bool shouldApproach(Battle battle, Unit un, sbyte occupation)
    {
        int opponent = battle.Info.Side;
        return opponent >= 1 && un.Side.Id == opponent && un.UnType.Spec == UnitType.SPEC_SIEGE
            && !un.stateType().Armed && un.UnType.States[un.State ^ 1].Undergo[occupation] > 0;
    }

    /// <summary>Offers the plane's slot to others.</summary>
    internal static void leaveAirport(Battle battle, Unit un)
    {
        AirportSlot slot = un.AirportSlot;
        if (slot == null)
        {
            return;
        }

        slot.Un = null;
        BuildingAct.releaseSlot(battle, slot);
    }

    private static void endPowers(Battle battle, Unit un)
    {
        if (un.UnType.Type == UnitType.UNIT_TYPE_FOG && un.State == Unit.STATE_SPECIAL)
        {
            battle.Alliances[un.Alliance].FogGenerators.Remove(un);
            battle.calcFogGenerating();
        }

        endCaptivity(battle, un);
    }

    private static void reportPowersOff(Battle battle, Unit un)
    {
        CommandAdd view = battle.CommandAdd;
        if (un.State == Unit.STATE_SPECIAL && (un.Flag & Unit.FLAG_MODE_CHANGE) == 0)
        {
            if (un.UnType.Type == UnitType.UNIT_TYPE_SHIELD)
            {
                view.addCommandUnitShieldOff(un);
            }
            else if (un.UnType.Type == UnitType.UNIT_TYPE_BUFF)
            {
                view.addCommandUnitBuffOff(un);
            }
        }

        if (un.ShieldUntilTick >= battle.GlobalTick)
        {
            view.addCommandUnitUnderShieldOff(un);
        }

        if (un.BuffUntilTick >= battle.GlobalTick)
        {
            view.addCommandUnitUnderBuffOff(un);
        }
    }
}
