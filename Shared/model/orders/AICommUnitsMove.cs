/*
 * Sends a group to a cell, against an object or to the place of a vanished wall. The method
 * execute settles what the group shares, namely target, goal, formation and pace, and obeys then
 * picks the units that can follow. For each of them send releases the old order, aims, and starts
 * the movement, through FlightAct for fighters and through setOut for the rest. Pace, stance and
 * position are applied after that.
 */
using com.stonecrow.vyr.entities.battle.flight;
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;
using static com.stonecrow.vyr.entities.UnitStateSpecType;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Sends units to a cell or against an object.</summary>
public partial class AICommUnitsMove : AIComm
{
    private const int SiegeSwitches = SPEC_TO_SIEGE | SPEC_FROM_SIEGE;

    public override int Type => 5300;

    public sbyte AutoSiege { get; set; }
    public sbyte Forced { get; set; } = 1;
    public sbyte ObjCategory { get; set; }
    public int ObjId { get; set; }
    public int ObjTypeId { get; set; }
    public bool SameSpeed { get; set; }
    public bool TakePosition { get; set; }
    public int[] Units { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        // The setting of the player counts even if these units can't go.
        side.AutoSiege = AutoSiege;
        // A wall that is no longer in Dynamics can still be a target. Its cell then comes from the
        // order alone and must lie on the map.
        bool gone = ObjId >= 1 && !battle.Dynamics.ContainsKey(ObjId);
        bool wasWall = gone && ObjCategory == DynamicCategory.DYNAMIC_CATEGORY_WALL;
        if (wasWall && !CheckAndCalc.isInside(battle.Map, X, Y))
        {
            return ERROR_INVALID_COORDINATE;
        }

        short result = findUnits(battle, side, Units, out List<Unit> units);
        if (result != SUCCESS)
        {
            return result;
        }

        // Without a usable target the order becomes a plain move to X, Y.
        Dynamic target = wasWall ? rememberWall(battle, side) : findTarget(battle);
        // An enemy may have moved since the order was given, so its present cell replaces X, Y.
        Offset goal = target is Unit enemy ? new Offset(enemy.X, enemy.Y) : new Offset(X, Y);
        // Just a plain move has a formation. It is built from the whole list, including units that
        // obeys turns down later.
        Formation formation = target == null ? new Formation(units) : default;
        sbyte pace = SameSpeed ? findPace(units) : (sbyte)0;
        foreach (Unit un in units)
        {
            if (obeys(un, target))
            {
                Offset place = formation.placeOf(un);
                // The place in the group is limited to the map separately from the goal: goal 2
                // with an offset of -5 gives -3, which becomes 0.
                send(battle, un, target, onMap(battle, goal), onMap(battle, new Offset(goal.X + place.X, goal.Y + place.Y)), pace);
            }
        }

        return SUCCESS;
    }

    private static Offset onMap(Battle battle, Offset cell) => new(
        CheckAndCalc.putInConstraints(cell.X, 0, battle.Map.MapW - 1),
        CheckAndCalc.putInConstraints(cell.Y, 0, battle.Map.MapH - 1));

    /// <summary>The pace of the slowest unit that can keep to one, which is the highest number.</summary>
    private static sbyte findPace(List<Unit> units)
    {
        // Speeds of 4 and 9 give 9. The result stays 0 if no living unit can keep a pace, and send
        // then sets none.
        sbyte pace = 0;
        foreach (Unit un in units)
        {
            UnitStateType state = un.stateType();
            if (un.Life >= 1 && (state.Spec & SPEC_SAME_SPEED) != 0 && state.Speed > pace)
            {
                pace = state.Speed;
            }
        }

        return pace;
    }

    /// <summary>Whether the unit can move in the mode that it has or is changing into.</summary>
    private static bool isMobile(Unit un) =>
        un.UnType.States[(un.Flag & Unit.FLAG_MODE_CHANGE) != 0 ? un.State ^ 1 : un.State].Moving;

    /// <summary>
    /// Either switch counts, so this holds in both modes, whether the unit is deployed or not.
    /// </summary>
    private static bool hasSiegeMode(Unit un) => (un.stateType().Spec & SiegeSwitches) != 0;

    /// <summary>
    /// Units and buildings without life don't count as targets; other objects just have to be
    /// present.
    /// </summary>
    private Dynamic findTarget(Battle battle) =>
        ObjId >= 1 && battle.Dynamics.TryGetValue(ObjId, out Dynamic found) && found is not (Unit { Life: < 1 } or Building { Life: < 1 })
            ? found
            : null;

    /// <summary>The units find out for themselves that the wall is gone.</summary>
    private Wall rememberWall(Battle battle, BattleSide side)
    {
        // The wall made here is not entered in Dynamics. Without a former owner there is none, and
        // the order turns into a plain move.
        BattleSide owner = findFormerOwner(battle, side, ObjTypeId, out BuildingType type);
        return owner == null ? null : new Wall
        {
            Id = ObjId,
            X = X,
            Y = Y,
            Side = owner,
            Alliance = owner.Alliance,
            WallType = type,
            Visible = new sbyte[battle.AllianceCount],
        };
    }

    /// <summary>
    /// Bombers never follow this order, and fighters must be ready. Other units that can't move
    /// still obey when there is a target to aim at, or when they may leave siege mode to take the
    /// position.
    /// </summary>
    private bool obeys(Unit un, Dynamic target)
    {
        if (un.Life < 1 || un.UnType.Type == UnitType.UNIT_TYPE_BOMBER)
        {
            return false;
        }

        return un.UnType.Type == UnitType.UNIT_TYPE_FIGHTER
            ? UnitOrders.isFighterReady(un)
            : target != null || isMobile(un) || (TakePosition && hasSiegeMode(un));
    }

    /// <param name="goal">Where the order points.</param>
    /// <param name="place">The place of the unit in its group there.</param>
    private void send(Battle battle, Unit un, Dynamic target, Offset goal, Offset place, sbyte pace)
    {
        // A unit in siege mode that can't move and isn't told to take the position just aims: it
        // gets no cell to go to and no defence there.
        bool stays = hasSiegeMode(un) && !isMobile(un) && !TakePosition;
        if (TakePosition)
        {
            UnitAct.giveSiegeModeCommand(battle, un, SPEC_FROM_SIEGE);
        }

        UnitOrders.release(battle, un);
        aim(battle, un, target, place);
        if (!stays)
        {
            UnitAct.setUnObjXY(battle, un, place.X, place.Y);
        }

        un.ObjId = ObjId;
        if (un.UnType.Type == UnitType.UNIT_TYPE_FIGHTER)
        {
            // Fighters are given the common goal, not their place in the group, and in hundredths:
            // cell 12 becomes 1200.
            un.ObjXPix = goal.X * 100;
            un.ObjYPix = goal.Y * 100;
            FlightAct.setOut(battle, un, FlightMap.FLIGHT_MODE_MISSION);
        }
        else
        {
            setOut(battle, un, place, stays);
        }

        // The pace was found from the units that can keep one, so the others go at their own
        // speed.
        if (pace >= 1 && (un.stateType().Spec & SPEC_SAME_SPEED) != 0)
        {
            un.SameSpeed = new SameSpeed(pace, new Coordinate(place.X, place.Y));
            UnitAct.adjustUnSpeed(battle, un, true);
        }

        if (TakePosition)
        {
            un.TakePosition = new Coordinate(place.X, place.Y);
        }

        // Hiding or holding fire outlasts a forced move to a cell. A target, or Forced at 0,
        // clears the stance.
        bool keepsStance = target == null && Forced != 0 && un.TaskVisual is UnitTaskType.HIDE or UnitTaskType.DONT_SHOOT;
        if (!keepsStance)
        {
            UnitAct.setUnTaskVisual(battle, un, UnitTaskType.NONE);
        }

        UnitOrders.acknowledge(battle, un);
    }

    private static void aim(Battle battle, Unit un, Dynamic target, Offset place)
    {
        if (target == null)
        {
            un.DestX = (short)place.X;
            un.DestY = (short)place.Y;
        }
        else
        {
            // The value -1 means that there is no cell to go to, as the target leads the unit.
            un.DestX = -1;
            int aiming = un.stateType().Aiming;
            // Aiming has one bit for each kind of occupation. With 5, binary 101, occupation 2 can
            // be hit (5 >> 2 is 1) but occupation 1 can't (5 >> 1 is 2, whose last bit is 0).
            if (un.UnType.Type != UnitType.UNIT_TYPE_FIGHTER && ((aiming >> CheckAndCalc.getObjOccupation(battle, target)) & 1) != 0)
            {
                un.ObjPreferred = target;
            }
        }

        un.calcObjWithClose(target);
    }

    /// <summary>
    /// The former attack and path are cleared before the unit gets its defence and a fast response.
    /// </summary>
    private void setOut(Battle battle, Unit un, Offset place, bool stays)
    {
        UnitAct.setUnTask(battle, un, Unit.TASK_WAIT);
        UnitAct.removeUnitFromAttack(battle, un);
        un.Forced = Forced;
        PathAct.cleanPath(battle, un, -1);
        if (battle.AlwaysDefend && !stays)
        {
            UnitAct.setDefend(battle, un, place.X, place.Y);
        }

        // A unit that already stands at its place has no way to find, so it needs no fast
        // response.
        if (battle.FeaturesForPathfinding && place != new Offset(un.X, un.Y))
        {
            UnitAct.startFastResponse(battle, un);
        }
    }
}
