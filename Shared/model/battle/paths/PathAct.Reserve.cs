namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// Cells are reserved in time: a ring holds the claims on a cell by their first tick, a later claim standing
/// before an earlier one that starts at the same tick. A last tick of -1 holds a cell until it is released.
/// </summary>
public static partial class PathAct
{
    private const int RING_GROWTH = 8;

    /// <summary>Claims a cell and cuts the paths of others whose later claims overlap.</summary>
    public static void occupyCell(Battle battle, Dynamic holder, BattleCellBasic cell, int tickFrom, int tickTo)
    {
        BattleCrosscell ring = cell.CellSched ??= battle.CellStack.pop();
        int slot = makeRoom(ring, tickFrom);
        ring.SchedTickFrom[slot] = tickFrom;
        ring.SchedTickTo[slot] = tickTo;
        ring.SchedUnit[slot] = holder;
        ring.unsettle();
        if (ring.SchedFrom == ring.SchedTo)
        {
            slot = grow(ring, slot);
        }

        if (!cutConflicts(battle, ring, slot))
        {
            battle.Logger.warning("cycleCount > 10000 sched.getSchedTo=" + ring.SchedTo
                + ",sched.getSchedCount=" + ring.SchedCount + ",battleId=" + battle.Id);
            dropRing(battle, cell);
        }
    }

    /// <summary>
    /// Removes claims of a holder: the one that starts at <paramref name="tickFrom"/>, with -1 those that end by
    /// <paramref name="tickTo"/>, and with -1 for both all of them.
    /// </summary>
    public static void cleanCell(Battle battle, Dynamic holder, BattleCellBasic cell, int tickFrom, int tickTo)
    {
        BattleCrosscell ring = cell.CellSched;
        if (ring == null)
        {
            return;
        }

        int i = ring.SchedFrom;
        while (i != ring.SchedTo)
        {
            int next = nextSlot(ring, i);
            if (ring.SchedUnit[i] == holder && isMeant(ring, i, tickFrom, tickTo))
            {
                removeEntry(ring, i);
                if (i == ring.SchedTo)
                {
                    break;
                }
            }

            i = next;
        }

        if (ring.SchedFrom == ring.SchedTo)
        {
            dropRing(battle, cell);
        }
    }

    /// <summary>Cuts the path of every unit that means to pass the cell. Who stands on it stays.</summary>
    public static void cleanCellTotally(Battle battle, BattleCellBasic cell)
    {
        BattleCrosscell ring = cell.CellSched;
        if (ring == null)
        {
            return;
        }

        int i = ring.SchedFrom;
        while (isLive(ring, i))
        {
            int end = ring.SchedTo;
            Dynamic holder = ring.SchedUnit[i];
            Unit un = unitOf(holder);
            if (un == null)
            {
                cleanCell(battle, holder, cell, -1, -1);
            }
            else
            {
                cutPath(battle, un, ring.SchedTickFrom[i]);
            }

            if (cell.CellSched != ring)
            {
                return;
            }

            if (ring.SchedTo == end)
            {
                i = nextSlot(ring, i);
            }
        }
    }

    /// <summary>
    /// Ends a path before the point that is due at a tick and releases the claims from there on. Returns whether
    /// there was such a point.
    /// </summary>
    public static bool cutPath(Battle battle, Unit un, int tick)
    {
        int cut = un.PathPos;
        while (cut < un.PathLen && un.PathTick[cut] != tick)
        {
            cut++;
        }

        if (cut >= un.PathLen)
        {
            return false;
        }

        for (int i = cut; i < un.PathLen; i++)
        {
            cleanPoint(battle, un, un.Path[0][i], un.Path[1][i], un.Cross[i], un.PathTick[i]);
        }

        un.PathLen = (sbyte)cut;
        un.PathCut = (sbyte)cut;
        return true;
    }

    /// <summary>Claims where the unit stands and the first points of a new path; the rest of the path is dropped.</summary>
    internal static void occupyPath(Battle battle, Unit un)
    {
        if (isAircraft(un))
        {
            return;
        }

        occupyPoint(battle, un, un.X, un.Y, standsOnCross(un), battle.GlobalTick, un.PathLen > 0 ? un.PathTick[0] : -1);
        for (int i = 0; i < un.PathLen; i++)
        {
            if (i == PATH_MAX_CUT)
            {
                un.PathLen = PATH_MAX_CUT;
                un.PathCut = PATH_MAX_CUT;
                return;
            }

            int until = i < un.PathLen - 1 ? un.PathTick[i + 1] : -1;
            occupyPoint(battle, un, un.Path[0][i], un.Path[1][i], un.Cross[i], un.PathTick[i], until);
        }
    }

    /// <summary>
    /// Stops the unit and releases its claims. Unless <paramref name="occupyTick"/> is 0 it keeps its own cell up to
    /// that tick, with -1 until it is released.
    /// </summary>
    public static void cleanPath(Battle battle, Unit un, int occupyTick)
    {
        bool stepping = (un.Flag & Unit.FLAG_NEXT_CELL) != 0;
        bool jumping = (un.Flag & Unit.FLAG_JUMP) != 0;
        if (stepping && jumping && un.Life >= 1)
        {
            return;
        }

        if (stepping)
        {
            cancelStep(battle, un, jumping);
        }

        if (isAircraft(un))
        {
            if (occupyTick != 0)
            {
                un.PathLen = 0;
            }

            return;
        }

        cleanPoint(battle, un, un.X, un.Y, standsOnCross(un), -1);
        for (int i = un.PathPos; i < un.PathLen; i++)
        {
            cleanPoint(battle, un, un.Path[0][i], un.Path[1][i], un.Cross[i], -1);
        }

        if (occupyTick != 0)
        {
            occupyPoint(battle, un, un.X, un.Y, standsOnCross(un), battle.GlobalTick, occupyTick);
        }

        un.PathLen = 0;
        un.PathCut = -1;
    }

    /// <summary>Ends the order to move: the unit stays where it is.</summary>
    public static void cleanseMoveCommand(Battle battle, Unit un)
    {
        un.Forced = 0;
        if (un.DestX >= 0 && CheckAndCalc.calcDistanceSight(battle.MiscData, un.X, un.Y, un.DestX, un.DestY) <= 5)
        {
            un.DestX = -1;
        }

        un.calcObjWithClose(null);
        UnitAct.setUnObjXY(battle, un, un.X, un.Y);
        if (battle.AlwaysDefend)
        {
            UnitAct.setDefend(battle, un, un.X, un.Y);
        }
    }

    private static void cancelStep(Battle battle, Unit un, bool jumping)
    {
        if (jumping)
        {
            bool cross = (un.WalkCrossFlag & Unit.WALK_CROSS_TO) != 0;
            cleanCell(battle, un, pointAt(battle, un.NextX, un.NextY, cross), -1, -1);
        }

        UnitAct.cancelDummy(battle, un, battle.Map.Cells);
        if (un.AccelStage is AccelerateStage.GO or AccelerateStage.TURN)
        {
            bool starting = un.AccelStage == AccelerateStage.TURN;
            un.putAccelStage(AccelerateStage.BREAK, 0);
            if (starting)
            {
                un.OrientDest = un.VisualOrientFrom;
                UnitAct.rotateImmediately(battle, un);
            }
        }

        if (un.FastResponseStage == FastResponse.MOVE)
        {
            un.FastResponseStage = FastResponse.BEFORE_MOVE;
        }
    }

    private static void occupyPoint(Battle battle, Unit un, int x, int y, bool cross, int tickFrom, int tickTo)
    {
        occupyCell(battle, un, pointAt(battle, x, y, cross), tickFrom, tickTo);
        if (isSkirted(un))
        {
            foreach (BattleCellBasic point in new SkirtArea(battle, x, y))
            {
                occupyCell(battle, un.Skirt, point, tickFrom, tickTo);
            }
        }
    }

    private static void cleanPoint(Battle battle, Unit un, int x, int y, bool cross, int tickFrom)
    {
        cleanCell(battle, un, pointAt(battle, x, y, cross), tickFrom, -1);
        if (isSkirted(un))
        {
            foreach (BattleCellBasic point in new SkirtArea(battle, x, y))
            {
                cleanCell(battle, un.Skirt, point, tickFrom, -1);
            }
        }
    }

    private static bool isAircraft(Unit un) => un.UnType.Category == UnitType.UNIT_CATEGORY_AIRCRAFT;

    /// <summary>Opens a slot behind the last entry that starts earlier and returns it.</summary>
    private static int makeRoom(BattleCrosscell ring, int tickFrom)
    {
        if (ring.SchedFrom == ring.SchedTo)
        {
            ring.SchedTo = nextSlot(ring, ring.SchedTo);
            return ring.SchedFrom;
        }

        int slot = ring.SchedTo;
        int last = previousSlot(ring, slot);
        while (ring.SchedTickFrom[last] >= tickFrom)
        {
            if (last == ring.SchedFrom)
            {
                ring.SchedFrom = previousSlot(ring, last);
                return ring.SchedFrom;
            }

            slot = last;
            last = previousSlot(ring, last);
        }

        for (int i = ring.SchedTo; i != slot; i = previousSlot(ring, i))
        {
            moveEntry(ring, previousSlot(ring, i), i);
        }

        ring.SchedTo = nextSlot(ring, ring.SchedTo);
        return slot;
    }

    /// <summary>Lays a full ring out in larger arrays and returns where the given slot went.</summary>
    private static int grow(BattleCrosscell ring, int slot)
    {
        int count = ring.SchedCount;
        int first = ring.SchedFrom;
        ring.SchedTickFrom = unroll(ring.SchedTickFrom, first);
        ring.SchedTickTo = unroll(ring.SchedTickTo, first);
        ring.SchedUnit = unroll(ring.SchedUnit, first);
        ring.SchedFrom = 0;
        ring.SchedTo = count;
        ring.SchedCount = count + RING_GROWTH;
        return (slot + count - first) % count;
    }

    private static T[] unroll<T>(T[] ring, int first)
    {
        T[] larger = new T[ring.Length + RING_GROWTH];
        Array.Copy(ring, first, larger, 0, ring.Length - first);
        Array.Copy(ring, 0, larger, ring.Length - first, first);
        return larger;
    }

    /// <summary>
    /// Walks from the entry behind the new one, and after every cut once more from the first one. Returns false when
    /// a claim from there can't be cut: no further walk would end otherwise.
    /// </summary>
    private static bool cutConflicts(Battle battle, BattleCrosscell ring, int slot)
    {
        Dynamic holder = ring.SchedUnit[slot];
        int tickFrom = ring.SchedTickFrom[slot];
        int tickTo = ring.SchedTickTo[slot];
        bool fromHead = false;
        int i = nextSlot(ring, slot);
        while (i != ring.SchedTo)
        {
            if (tickTo != -1 && tickTo < ring.SchedTickFrom[i])
            {
                return true;
            }

            if (!isConflict(ring, i, holder, tickFrom))
            {
                i = nextSlot(ring, i);
                continue;
            }

            bool cut = cutPath(battle, unitOf(ring.SchedUnit[i]), ring.SchedTickFrom[i]);
            if (fromHead && !cut)
            {
                return false;
            }

            fromHead = true;
            i = ring.SchedFrom;
        }

        return true;
    }

    private static bool isConflict(BattleCrosscell ring, int slot, Dynamic holder, int tickFrom)
    {
        if (ring.SchedTickTo[slot] != -1 && ring.SchedTickTo[slot] < tickFrom)
        {
            return false;
        }

        Dynamic other = ring.SchedUnit[slot];
        if (partyOf(other) == partyOf(holder))
        {
            return false;
        }

        return other.DynCategory == DynamicCategory.DYNAMIC_CATEGORY_UNIT
            || (other.DynCategory == DynamicCategory.DYNAMIC_CATEGORY_SKIRT
                && holder.DynCategory != DynamicCategory.DYNAMIC_CATEGORY_SKIRT);
    }

    private static bool isMeant(BattleCrosscell ring, int slot, int tickFrom, int tickTo)
    {
        if (tickFrom != -1)
        {
            return ring.SchedTickFrom[slot] == tickFrom;
        }

        return tickTo == -1 || (ring.SchedTickTo[slot] != -1 && ring.SchedTickTo[slot] <= tickTo);
    }

    /// <summary>Closes the gap from the front, so that the entries behind keep their slots.</summary>
    private static void removeEntry(BattleCrosscell ring, int slot)
    {
        ring.unsettle();
        if (slot != ring.SchedFrom && nextSlot(ring, slot) == ring.SchedTo)
        {
            ring.SchedTo = slot;
            return;
        }

        for (int i = slot; i != ring.SchedFrom; i = previousSlot(ring, i))
        {
            moveEntry(ring, previousSlot(ring, i), i);
        }

        ring.SchedFrom = nextSlot(ring, ring.SchedFrom);
    }

    private static void moveEntry(BattleCrosscell ring, int from, int to)
    {
        ring.SchedTickFrom[to] = ring.SchedTickFrom[from];
        ring.SchedTickTo[to] = ring.SchedTickTo[from];
        ring.SchedUnit[to] = ring.SchedUnit[from];
    }

    private static void dropRing(Battle battle, BattleCellBasic cell)
    {
        battle.CellStack.push(cell.CellSched);
        cell.CellSched = null;
    }

    private static bool isLive(BattleCrosscell ring, int slot) => ring.SchedFrom <= ring.SchedTo
        ? slot >= ring.SchedFrom && slot < ring.SchedTo
        : slot >= ring.SchedFrom || slot < ring.SchedTo;

    private static int nextSlot(BattleCrosscell ring, int slot) => slot + 1 == ring.SchedCount ? 0 : slot + 1;

    private static int previousSlot(BattleCrosscell ring, int slot) => (slot == 0 ? ring.SchedCount : slot) - 1;
}
