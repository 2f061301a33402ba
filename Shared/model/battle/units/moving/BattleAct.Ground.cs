/*
 * Takes one unit through a tick in a fixed order: mines, timers, energy and protection,
 * cease-fire, thinking and moving, siege mode, weapons, and the plan for the next thought.
 * unitThinkGround is the entry, and its helpers hand on their results mostly through fields of the
 * unit, such as Flag, SiegeStage, OrientDest and WaitForMoving, so moving a call changes what
 * later ones see. The full decision is taken when thinksNow holds; on other ticks keepGoing keeps
 * the unit on its way. Ends of shield and buff effects go out through battle.CommandAdd.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    /// <summary>One tick of a unit on the ground, on water or of a helicopter, up to its decision.</summary>
    public static void unitThinkGround(Battle battle, Unit un)
    {
        stepOnMines(battle, un);
        // The mine may just have killed the unit, and a dead one must not regenerate, think or
        // shoot in the rest of the tick.
        if (un.Life <= 0)
        {
            return;
        }

        un.DispersalBuId = 0;
        if (un.WalkDelay > 0)
        {
            un.WalkDelay--;
        }

        // One-shot timer: the XOR swaps WalkState between 0 and 1, and zeroing the tick keeps it
        // from swapping again on the next tick.
        if (un.WalkStateTick > 0 && battle.GlobalTick >= un.WalkStateTick)
        {
            un.WalkState ^= 1;
            un.WalkStateTick = 0;
        }

        if (un.Life < un.UnType.Life)
        {
            UnitAct.regenerate(battle, un);
        }

        processEnergy(battle, un);
        if (isSightPhase(battle, un, 0))
        {
            UnitAct.setVisibility(battle, un, false);
        }

        processProtection(battle, un);
        finishShooting(battle, un);
        // The order differs on purpose of effect: a decision comes before the move, so it counts
        // in this very tick, while without one the unit moves first and keepGoing then looks at
        // whether it came to a stand.
        if (thinksNow(battle, un))
        {
            battle.Profiler.beginMethod("thinkUn");
            UnitAct.think(battle, un);
            battle.Profiler.endMethod("thinkUn");
            UnitAct.setUnMovingGround(battle, un);
        }
        else
        {
            UnitAct.setUnMovingGround(battle, un);
            keepGoing(battle, un);
        }

        // Asked only after thinking and moving, since either may have given the unit a path or set
        // it in motion.
        if (!UnitAct.isHelicopterType(un) && UnitAct.hasPath(un) && !un.Moving)
        {
            headAlongPath(battle, un);
        }

        // StepCur 0 means the unit isn't in the middle of a step, so siege mode is never processed
        // between two cells.
        if (un.StepCur == 0 && isSiegeVerified(battle, un))
        {
            UnitAct.processSiegeMode(battle, un);
        }

        UnitAct.thinkWeapons(battle, un);
        planThink(battle, un);
    }

    /// <summary>
    /// Helicopters and units at rest set off nothing. At StepCur 0 the mine in the unit's own cell
    /// counts, unless it belongs to the same alliance; in the middle of a step the closest mine is
    /// checked instead, but only from the rules version that knows this, so battles with a lower
    /// Version keep their outcome.
    /// </summary>
    private static void stepOnMines(Battle battle, Unit un)
    {
        if (!un.Moving || un.Occupation == Unit.OCCUPATION_AIR_HELICOPTER)
        {
            return;
        }

        if (un.StepCur != 0)
        {
            if (battle.Version >= RulesSince.MinesBetweenCells)
            {
                UnitAct.checkClosestMineForDetonation(battle, un);
            }

            return;
        }

        Mine mine = battle.Map.Cells[un.Y][un.X].Mine;
        if (mine != null && mine.Alliance != un.Alliance)
        {
            UnitAct.explode(battle, un, mine);
            un.MineDistance = -1;
        }
    }

    /// <summary>
    /// Regeneration goes before waste: a state with EnRegen of 1 or more never spends energy here.
    /// Firebats and saboteurs are left out of the steady drain, and a mode change holds up
    /// regeneration but not the drain.
    /// </summary>
    private static void processEnergy(Battle battle, Unit un)
    {
        UnitStateType state = un.stateType();
        if (un.UnType.Type == UnitType.UNIT_TYPE_PSIONIC)
        {
            processPsionicEnergy(battle, un, state);
        }
        else if (state.EnRegen >= 1)
        {
            if (un.Energy < state.EnMax && (un.Flag & Unit.FLAG_MODE_CHANGE) == 0)
            {
                UnitAct.energyRegenerate(battle, un);
            }
        }
        else if (state.EnWaste > 0 && un.Energy >= 1
            && un.UnType.Type is not (UnitType.UNIT_TYPE_FIREBAT or UnitType.UNIT_TYPE_SABOTEUR))
        {
            UnitAct.energySpend(battle, un);
            // Running dry forces an emitter out of its special state; the flag check keeps a
            // change already under way from being started again.
            if (un.Energy <= 0 && isEmitter(un) && un.State == Unit.STATE_SPECIAL && (un.Flag & Unit.FLAG_MODE_CHANGE) == 0)
            {
                endEmission(battle, un);
            }
        }
    }

    /// <summary>
    /// Energy recovers only while nobody is caught. Holding units drains it, and because the second
    /// check follows the spending, the captives are released in the same tick in which it reaches
    /// 0.
    /// </summary>
    private static void processPsionicEnergy(Battle battle, Unit un, UnitStateType state)
    {
        if (un.UnitsCaught is not { Count: > 0 })
        {
            if (un.Energy < state.EnMax)
            {
                UnitAct.energyRegenerate(battle, un);
            }

            return;
        }

        if (un.Energy >= 1)
        {
            UnitAct.energySpend(battle, un);
        }

        if (un.Energy <= 0)
        {
            UnitAct.psionicLetGo(battle, un);
        }
    }

    /// <summary>
    /// The path is dropped together with the start of the mode change. A fog unit gets here too,
    /// but no command is added for it in this method.
    /// </summary>
    private static void endEmission(Battle battle, Unit un)
    {
        UnitAct.startModeChange(un);
        PathAct.cleanPath(battle, un, -1);
        if (un.UnType.Type == UnitType.UNIT_TYPE_SHIELD)
        {
            battle.CommandAdd.addCommandUnitShieldOff(un);
        }
        else if (un.UnType.Type == UnitType.UNIT_TYPE_BUFF)
        {
            battle.CommandAdd.addCommandUnitBuffOff(un);
        }
    }

    private static void processProtection(Battle battle, Unit un)
    {
        // Phase 1 here against phase 0 for visibility: the two checks are asked for separately.
        if (un.State == Unit.STATE_SPECIAL && (un.Flag & Unit.FLAG_MODE_CHANGE) == 0 && isSightPhase(battle, un, 1))
        {
            if (un.UnType.Type == UnitType.UNIT_TYPE_SHIELD)
            {
                UnitAct.protectWithShield(battle, un);
            }
            else if (un.UnType.Type == UnitType.UNIT_TYPE_BUFF)
            {
                UnitAct.protectWithBuff(battle, un);
            }
        }

        // The equality makes the command go out on a single tick: with ShieldUntilTick 500 it is
        // added at tick 501. Negative values are passed over, and the buff below works alike.
        if (un.ShieldUntilTick >= 0 && battle.GlobalTick == un.ShieldUntilTick + 1)
        {
            battle.CommandAdd.addCommandUnitUnderShieldOff(un);
        }

        if (un.BuffUntilTick >= 0 && battle.GlobalTick == un.BuffUntilTick + 1)
        {
            battle.CommandAdd.addCommandUnitUnderBuffOff(un);
        }
    }

    /// <summary>A unit that changes its mode or jumps off has to stop firing first.</summary>
    private static void finishShooting(Battle battle, Unit un)
    {
        if (UnitAct.isBusy(un) && un.FlagShoot != 0)
        {
            UnitAct.seizeFire(battle, un);
            // Fire may not cease at the first call, so FlagShoot is read again and the next stage
            // waits until it is 0. A mode change takes precedence over a jump, which turns the
            // unit towards its next cell.
            if (un.FlagShoot == 0)
            {
                if ((un.Flag & Unit.FLAG_MODE_CHANGE) != 0)
                {
                    un.SiegeStage = Unit.SIEGE_STAGE_ROTATE_WEAPONS;
                }
                else if ((un.Flag & Unit.FLAG_JUMP) != 0)
                {
                    un.OrientDest = CheckAndCalc.calcOrient(battle.MiscData, un.NextX - un.X, un.NextY - un.Y);
                }
            }
        }

        // Stands outside the block above so that it is retried each tick until the weapons are in
        // line, long after the shooting has ended.
        if ((un.Flag & Unit.FLAG_MODE_CHANGE) != 0 && un.SiegeStage == Unit.SIEGE_STAGE_ROTATE_WEAPONS
            && UnitAct.checkWeaponsOrient(battle, un))
        {
            UnitAct.trySiegeTransform(battle, un);
        }
    }

    /// <summary>Between two decisions a unit that stands sets off again as soon as it can.</summary>
    private static void keepGoing(Battle battle, Unit un)
    {
        // While the path is still awaited, thinkFastResponse alone has the say, and nothing below
        // may start a second calculation.
        if (un.FastResponseStage == FastResponse.WAIT_CALC_PATH)
        {
            UnitAct.thinkFastResponse(battle, un);
            return;
        }

        if (UnitAct.isBusy(un) || un.Moving)
        {
            return;
        }

        if (!UnitAct.hasPath(un) && UnitAct.mayTravel(un) && UnitAct.isMeantElsewhere(un))
        {
            PathAct.calcOptimizedPath(battle, un);
        }

        if (UnitAct.isHelicopterType(un))
        {
            keepFlying(battle, un);
        }
    }

    /// <summary>
    /// Sets off if the delay is over and no next cell is claimed, then turns towards the next path
    /// point. A claimed cell without steps left is given up, or it would stay blocked.
    /// </summary>
    private static void keepFlying(Battle battle, Unit un)
    {
        if (UnitAct.hasStepsToGo(un) && (un.Flag & Unit.FLAG_NEXT_CELL) == 0 && un.WalkDelay == 0)
        {
            UnitAct.startMoving(battle, un);
        }

        if (UnitAct.hasStepsToGo(un))
        {
            int dx = un.Path[0][un.PathPos] - un.X;
            int dy = un.Path[1][un.PathPos] - un.Y;
            // The table index covers the nine offsets of neighbouring cells: dx 1, dy 0 gives 3 +
            // 0 + 4 = 7, and dx -1, dy -1 gives 0. The path point must therefore be at most one
            // cell away.
            un.OrientDest = (short)(un.FastResponseStage != FastResponse.NONE
                ? PathAct.calcStepOrient(battle.MiscData, dx, dy, un.FastResponseDx, un.FastResponseDy, false)
                : 45 * battle.MiscData[Battle.offset_to_dir][3 * dx + dy + 4]);
            // Infantry may go without turning first; others wait until the body points the right
            // way.
            if (un.WaitForMoving == 0
                && (un.UnType.Category == UnitType.UNIT_CATEGORY_INFANTRY || un.OrientDest == un.Orient))
            {
                un.WaitForMoving = 1;
            }
        }
        else if ((un.Flag & Unit.FLAG_NEXT_CELL) != 0)
        {
            UnitAct.cancelDummy(battle, un, battle.Map.Cells);
        }

        // Moves once more, because the flags and the heading have changed since the call before
        // keepGoing.
        UnitAct.setUnMovingGround(battle, un);
    }

    /// <summary>
    /// Needs a path, which the caller has checked, as PathPos indexes it. During a walk delay the
    /// unit holds its present heading. The next cell is tried only on the exact tick the path has
    /// planned for it.
    /// </summary>
    private static void headAlongPath(Battle battle, Unit un)
    {
        if (un.WalkDelay != 0)
        {
            un.OrientDest = un.Orient;
        }
        else
        {
            un.OrientDest = un.FastResponseStage != FastResponse.NONE ? UnitAct.exactStepOrient(battle, un) : UnitAct.stepOrient(battle, un);
        }

        if (un.PathTick[un.PathPos] == battle.GlobalTick)
        {
            PathAct.checkNextCellAndDummy(battle, un);
            UnitAct.setUnMovingGround(battle, un);
        }
    }

    private static bool isSiegeVerified(Battle battle, Unit un) => un.UnType.Spec switch
    {
        UnitType.SPEC_SNIPER => UnitAct.verifySniperSiege(battle, un),
        UnitType.SPEC_AIR => UnitAct.verifyAirSiege(battle, un),
        _ => false,
    };

    /// <summary>
    /// A ThinkAdd of 1 or more overrides the usual rhythm and is used up at once. Otherwise a unit
    /// whose turn it is thinks again after Speed ticks, and a busy one gets no new date here.
    /// </summary>
    private static void planThink(Battle battle, Unit un)
    {
        if (un.ThinkAdd >= 1)
        {
            thinkIn(battle, un, un.ThinkAdd);
            un.ThinkAdd = 0;
        }
        else if (!UnitAct.isBusy(un) && thinksNow(battle, un))
        {
            thinkIn(battle, un, un.stateType().Speed);
        }
    }

    private static bool isEmitter(Unit un) =>
        un.UnType.Type is UnitType.UNIT_TYPE_SHIELD or UnitType.UNIT_TYPE_FOG or UnitType.UNIT_TYPE_BUFF;
}
