/*
 * Runs the per-tick work of all units in two passes over the sides in their fixed order.
 * unitsThink runs the scenario for each unit, sends its pending reports and hands it to the air or
 * ground thinking. unitsRotateAndMove moves the units and then turns them. The passes are tied
 * together by the unit's Think field: moving and turning set the tick at which the unit next
 * decides, and thinksNow tests for it.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    // Reports and sight are spread over the ticks by the id of the object.
    private const int ReportPhases = 15;
    private const int SightPhases = 3;

    /// <summary>Lets every unit of every side look after itself and decide.</summary>
    public static void unitsThink(Battle battle)
    {
        foreach (BattleSide side in battle.SidesOrdered)
        {
            if (side.TroopsCute.Count > 0)
            {
                SideAct.dropTroopCute(battle, side);
            }

            foreach (Unit un in side.Units)
            {
                if (un != null && un.Life != 0)
                {
                    unitThink(battle, side, un);
                }
            }
        }
    }

    /// <summary>Moves every unit, then turns every unit.</summary>
    public static void unitsRotateAndMove(Battle battle)
    {
        int tick = battle.GlobalTick;
        foreach (BattleSide side in battle.SidesOrdered)
        {
            foreach (Unit un in side.Units)
            {
                // A stun lasts through StunnedUntilTick itself. Planes with negative life keep
                // moving, while ground units in that state stay put.
                if (un != null && un.Moving && un.StunnedUntilTick < tick && (un.Life > 0 || (un.Life < 0 && UnitAct.isPlane(un))))
                {
                    move(battle, un);
                }
            }
        }

        // Turning waits until all have moved, so a unit whose step has just ended can turn in the
        // same tick.
        foreach (BattleSide side in battle.SidesOrdered)
        {
            foreach (Unit un in side.Units)
            {
                if (un == null || un.Life <= 0 || un.StunnedUntilTick >= tick)
                {
                    continue;
                }

                if (un.Orient != un.OrientDest && mayTurn(un))
                {
                    turn(battle, un);
                }

                if (tick == un.LastActionTick + 1)
                {
                    battle.CommandAdd.addCommandUnitIdle(un);
                }
            }
        }
    }

    private static void unitThink(Battle battle, BattleSide side, Unit un)
    {
        if (side.Alive == BattleAlliance.ALIVE_UNKNOWN)
        {
            side.Alive = BattleAlliance.ALIVE_OK;
        }

        // The scenario also runs for stunned and dying units; life and stun are read only after
        // it.
        UnitAct.processScenario(battle, un);
        if (un.Life <= 0 || un.StunnedUntilTick >= battle.GlobalTick)
        {
            return;
        }

        // True when the low four bits of tick and id agree, once in 16 ticks: id 35 reports at
        // ticks 3, 19 and 35.
        if (((battle.GlobalTick ^ un.Id) & ReportPhases) == 0)
        {
            reportUnit(battle, un);
        }

        if (UnitAct.isPlane(un))
        {
            unitThinkAir(battle, un);
        }
        else
        {
            unitThinkGround(battle, un);
        }
    }

    private static void reportUnit(Battle battle, Unit un)
    {
        if (un.LifeChanged)
        {
            battle.CommandAdd.addCommandUnitHealthChanged(un, un.Life);
            un.LifeChanged = false;
        }

        if (un.EnergyChanged)
        {
            battle.CommandAdd.addCommandUnitEnergyChanged(un, un.Energy);
            un.EnergyChanged = false;
        }
    }

    private static void move(Battle battle, Unit un)
    {
        if (UnitAct.isPlane(un))
        {
            UnitAct.fly(battle, un);
        }
        else if ((un.Flag & Unit.FLAG_JUMP) != 0)
        {
            UnitAct.jump(battle, un);
            thinkIn(battle, un, un.StepCur != 0 ? 2 : 1);
        }
        else if (UnitAct.walk(battle, un))
        {
            // A unit that ends its step while braking decides after the rest of the braking: with
            // Accelerate 6 and AccelPos 2 that is 4 + 1 = 5 ticks ahead.
            int braking = un.AccelStage == AccelerateStage.BREAK ? un.stateType().Accelerate - un.AccelPos : 0;
            thinkIn(battle, un, un.StepCur != 0 ? 2 : braking + 1);
        }
    }

    private static bool mayTurn(Unit un)
    {
        if (!UnitAct.isPlane(un))
        {
            return un.StepCur == 0 || (un.Flag & Unit.FLAG_JUMP) != 0;
        }

        return un.State == Unit.STATE_USUAL || ((un.Flag & Unit.FLAG_MODE_CHANGE) != 0 && un.SiegeStage == Unit.SIEGE_STAGE_TRANSFORM);
    }

    private static void turn(Battle battle, Unit un)
    {
        UnitAct.rotate(battle, un, 0);
        if (un.Orient == un.OrientDest && (un.Flag & Unit.FLAG_MODE_CHANGE) == 0)
        {
            thinkIn(battle, un, 1);
        }
    }

    /// <summary>
    /// Only the low eight bits of the tick are kept: two ticks after 126 is stored as -128.
    /// thinksNow narrows the current tick in the same way, so the two must change together.
    /// </summary>
    private static void thinkIn(Battle battle, Unit un, int ticks) => un.Think = (sbyte)(battle.GlobalTick + ticks);

    private static bool thinksNow(Battle battle, Unit un) => un.Think == (sbyte)battle.GlobalTick;

    private static bool isSightPhase(Battle battle, Unit un, int phase) => ((battle.GlobalTick + un.Id) & SightPhases) == phase;
}
