/*
 * Decides when a unit should switch between its usual and its special mode, and starts the switch
 * with startModeChange. Most of the rules work out which mode the situation calls for and act if
 * un.State differs. Snipers and helicopters follow their movement instead, and do nothing while a
 * change is under way. For the computer, verifyGAISiege asks wantsOtherMode, which leans on
 * isFieldNeeded for support units and on isWorthSiege for the others.
 */
using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

/// <remarks>When units change their special mode on their own.</remarks>
public static partial class UnitAct
{
    private const int SiegeCrowdRadius = 5;

    /// <summary>A grenadier stands still to throw.</summary>
    public static void verifyGrenadeerSiege(Battle battle, Unit un)
    {
        bool attacks = un.Obj != null && isWithinReach(un);
        // Works both ways: a unit that attacks in its usual mode changes, and so does one in
        // special mode that has nothing in reach.
        if (attacks != (un.State == Unit.STATE_SPECIAL))
        {
            startModeChange(un);
        }
    }

    /// <summary>A submarine surfaces for targets on land and for points, and dives for everything else.</summary>
    public static void verifySubmarineSiege(Battle battle, Unit un)
    {
        bool attacks = un.Obj != null && isWithinReach(un) && isForSurfaced(battle, un);
        if (attacks != (un.State == Unit.STATE_SPECIAL))
        {
            startModeChange(un);
        }
    }

    /// <summary>A sniper lies down where it arrives and gets up to go. True when it begins to.</summary>
    public static bool verifySniperSiege(Battle battle, Unit un)
    {
        if (isChangingMode(un))
        {
            return false;
        }

        if (un.State == Unit.STATE_USUAL)
        {
            if (hasStepsToGo(un))
            {
                return false;
            }
        }
        else
        {
            if (!hasPath(un))
            {
                return false;
            }

            // It has to stay down, so the path goes as well; the next call then ends at the test
            // for a path.
            if (!verifySniperStandUp(battle, un, true))
            {
                PathAct.cleanPath(battle, un, -1);
                return false;
            }
        }

        startModeChange(un);
        return true;
    }

    /// <summary>Whether a lying sniper may get up: not for a target that it reaches or that comes towards it.</summary>
    public static bool verifySniperStandUp(Battle battle, Unit un, bool log)
    {
        // The second part covers a target that isn't yet within reach of its own victim, and so is
        // probably still walking, but is already in range of a lying sniper. Getting up would
        // waste the shot.
        bool mayStandUp = !isWithinReach(un) && !(un.Obj is Unit target && !isWithinReach(target) && isInRangeLying(un, target));
        if (!mayStandUp && log)
        {
            string reason = un.Obj == null ? "false" : isWithinReach(un) ? "true" : "true_wait";
            battle.Logger.error(
                $"Sniper cleanPath: id={un.Id} tick={battle.GlobalTick} obj={reason}", "Sniper cleanPath");
        }

        return mayStandUp;
    }

    /// <summary>A helicopter that can land does so on free ground where it arrives. True when it begins to land or take off.</summary>
    public static bool verifyAirSiege(Battle battle, Unit un)
    {
        if (isChangingMode(un))
        {
            return false;
        }

        // Rows come first, so the index is Y and then X.
        BattleCell cell = battle.Map.Cells[un.Y][un.X];
        bool builtUp = cell.Dynamic is IBuilding;
        // On the ground, a building on its cell makes it take off even without steps to go.
        bool changes = un.State == Unit.STATE_USUAL
            ? !hasStepsToGo(un) && cell.Pass == BattleCell.PASS_GROUND && !builtUp
            : hasStepsToGo(un) || builtUp;
        if (changes)
        {
            startModeChange(un);
        }

        return changes;
    }

    /// <summary>How units of the computer use their special mode.</summary>
    public static void verifyGAISiege(Battle battle, Unit un)
    {
        if (wantsOtherMode(battle, un))
        {
            startModeChange(un);
            // The path was meant for the old mode, so it is dropped along with it.
            dropPath(battle, un);
        }
    }

    private static bool isInRangeLying(Unit un, Unit target) =>
        CheckAndCalc.calcDistance(un.X, un.Y, target.X, target.Y) <= un.UnType.States[1].Undergo[Unit.OCCUPATION_GROUND];

    private static bool wantsOtherMode(Battle battle, Unit un)
    {
        if (BattleAct.compareTypeId(un.UnType.Id, UnitType.UNIT_ID_TYPHOON, false))
        {
            // This kind is only ever brought out of its special mode here, not into it.
            return un.State == Unit.STATE_SPECIAL && un.Obj == null && !checkEnemyAir(battle, un, 2);
        }

        if (un.UnType.Type is UnitType.UNIT_TYPE_SHIELD or UnitType.UNIT_TYPE_FOG or UnitType.UNIT_TYPE_BUFF)
        {
            // Half of the energy is enough to start: with EnMax 75 that is 37, as the division
            // drops the rest. Nothing here switches the field off.
            return un.State == Unit.STATE_USUAL && un.Energy >= un.stateType().EnMax / 2 && isFieldNeeded(battle, un);
        }

        if (un.Obj == null)
        {
            return un.State == Unit.STATE_SPECIAL;
        }

        int reach = un.UnType.States[1].Undergo[CheckAndCalc.getObjOccupation(battle, un.Obj)];
        // A target exactly at the reach keeps the special mode, so the unit doesn't flip at the
        // border. The worth counts on entering, not for staying, so a crowd that thins out doesn't
        // end the siege.
        return un.State == Unit.STATE_SPECIAL ? un.Distance > reach : un.Distance <= reach && isWorthSiege(battle, un);
    }

    private static bool isFieldNeeded(Battle battle, Unit un)
    {
        if (un.UnitsToFollow == null)
        {
            return false;
        }

        int tick = battle.GlobalTick;
        bool fogger = un.UnType.Type == UnitType.UNIT_TYPE_FOG;
        foreach (Unit other in un.UnitsToFollow)
        {
            bool damaged = other.Life < other.UnType.Life;
            // A cover that ends in this very tick still counts. For a fogger a damaged friend is
            // reason enough, shielded or not; a friend whose buff has run out is one for all three
            // kinds.
            if ((damaged && (fogger || other.ShieldUntilTick < tick)) || other.BuffUntilTick < tick)
            {
                return true;
            }
        }

        return false;
    }

    private static bool isWorthSiege(Battle battle, Unit un)
    {
        // These need no crowd: buildings, walls, and any target of a unit that can't shoot in its
        // present mode.
        if (un.Obj.DynCategory is DYNAMIC_CATEGORY_BUILDING or DYNAMIC_CATEGORY_WALL || !un.stateType().Armed)
        {
            return true;
        }

        if (un.Obj is not Unit target)
        {
            return false;
        }

        int life = 0;
        foreach (Unit enemy in UnitsAround.enemies(battle, un.Alliance, target.X, target.Y, SiegeCrowdRadius))
        {
            if (enemy.Life > 0
                && CheckAndCalc.calcDistanceSight(battle.MiscData, enemy.X, enemy.Y, target.X, target.Y) <= SiegeCrowdRadius)
            {
                // Adds the full life of the type, not what is left. With SiegeHp 300, two living
                // enemies of 150 are enough, however damaged they are.
                life += enemy.UnType.Life;
            }
        }

        return life >= un.Side.SiegeHp;
    }
}
