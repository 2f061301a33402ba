/*
 * Finds out whether places on the map are free and searches outwards for the nearest ones.
 * snailSearch asks isUnitFreeCell, which judges by unit type, while snailGround asks for a given
 * pass class and optional free space around. Both draw their candidates from Snail, which knows
 * nothing of the map, so the tests must reject cells outside it before indexing. Where
 * FeaturesForPathfinding is set, the corners between cells can matter as well as the cells
 * themselves.
 */
using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

public static partial class CheckAndCalc
{
    /// <summary>
    /// Legs 1 to 127 make 127 * 128 = 16256 steps and reach from -63 to +64 on either axis, which
    /// bounds a search that finds nothing.
    /// </summary>
    private const int SnailLegs = 127;

    /// <summary>Whether a unit of the type may be put on a cell, or on its corner.</summary>
    public static bool isUnitFreeCell(Battle battle, UnitType unType, int x, int y, bool cross)
    {
        BattleMap map = battle.Map;
        if (!isInside(map, x, y))
        {
            return false;
        }

        BattleCell cell = map.Cells[y][x];
        if (unType.Type == UnitType.UNIT_TYPE_HELICOPTER)
        {
            // Helicopters use the air layer alone, so ground, ground occupants and cross play no
            // part.
            return cell.Air == null;
        }

        BattleCellBasic place = cross ? cell.Crosscell : cell;
        // Pass of the unit is a bit mask over pass classes: a mask of 5 admits classes 0 and 2.
        if (place.Dynamic != null || ((unType.States[0].Pass >> place.Pass) & 1) == 0)
        {
            return false;
        }

        return unType.Type is not (UnitType.UNIT_TYPE_SKIRTED or UnitType.UNIT_TYPE_TRANSPORT_WATER)
            || isSkirtFree(battle, map, x, y);
    }

    /// <summary>The first free place for the unit on a spiral around a cell, the cell itself excluded; absent when there is none.</summary>
    public static Coordinate snailSearch(Battle battle, Unit un, int initX, int initY, bool crossOk)
    {
        UnitType type = un.UnType;
        // Corners are offered only if the caller, the battle and the unit type all allow them.
        bool crossToo = crossOk && battle.FeaturesForPathfinding && type.Cross == UnitType.CROSS_YES;
        var snail = new Snail(initX, initY);
        while (snail.moveNext())
        {
            if (isUnitFreeCell(battle, type, snail.X, snail.Y, false))
            {
                return new Coordinate(snail.X, snail.Y);
            }

            // The cell is tried before its corner, so a corner wins only where the cell itself is
            // taken or impassable.
            if (crossToo && isUnitFreeCell(battle, type, snail.X, snail.Y, true))
            {
                return new Coordinate(snail.X, snail.Y, true);
            }
        }

        return null;
    }

    /// <summary>The first cell of a pass class on a spiral around a cell, with as much around it as asked for; absent when there is none.</summary>
    public static Coordinate snailGround(
        Battle battle, int initX, int initY, int freeRadius, sbyte occupation, bool occupateCell)
    {
        BattleMap map = battle.Map;
        BattleCell[][] cells = map.Cells;
        if (isSnailFreeCell(battle, map, cells, initX, initY, occupation, occupateCell))
        {
            return new Coordinate(initX, initY);
        }

        var snail = new Snail(initX, initY);
        while (snail.moveNext())
        {
            // A negative freeRadius counts as 0, which asks for the cell alone.
            if (isSnailFreeSquare(battle, map, snail.X, snail.Y, freeRadius > 0 ? freeRadius : 0, occupation, occupateCell))
            {
                return new Coordinate(snail.X, snail.Y);
            }
        }

        return null;
    }

    /// <summary>The outer ring of the map never counts as free.</summary>
    public static bool isSnailFreeCell(
        Battle battle, BattleMap map, BattleCell[][] cells, int x, int y, sbyte occupation, bool occupateCell) =>
        isOffEdge(map, x, y) && isFree(cells[y][x], occupation, occupateCell);

    /// <summary>
    /// Needs the same margin as a cell, since the corner is reached through the cell with the same
    /// indexes.
    /// </summary>
    public static bool isSnailFreeCrosscell(
        Battle battle, BattleMap map, BattleCell[][] cells, int x, int y, sbyte occupation, bool occupateCell) =>
        isOffEdge(map, x, y) && isFree(cells[y][x].Crosscell, occupation, occupateCell);

    private static bool isSnailFreeSquare(
        Battle battle, BattleMap map, int x, int y, int radius, sbyte occupation, bool occupateCell)
    {
        BattleCell[][] cells = map.Cells;
        for (int cx = x - radius; cx <= x + radius; cx++)
        {
            for (int cy = y - radius; cy <= y + radius; cy++)
            {
                if (!isSnailFreeCell(battle, map, cells, cx, cy, occupation, occupateCell))
                {
                    return false;
                }

                // A corner lies half a cell beyond its cell on both axes, so those of the last
                // column and row fall outside the square. Radius 1 tests 9 cells and 4 corners;
                // radius 0 tests no corner.
                bool inner = cx < x + radius && cy < y + radius;
                if (inner && battle.FeaturesForPathfinding
                    && !isSnailFreeCrosscell(battle, map, cells, cx, cy, occupation, occupateCell))
                {
                    return false;
                }
            }
        }

        return true;
    }

    /// <summary>
    /// Also guards the indexing that follows it: on a map 64 wide x may run from 1 to 62.
    /// </summary>
    private static bool isOffEdge(BattleMap map, int x, int y) =>
        x >= 1 && y >= 1 && x <= map.MapW - 2 && y <= map.MapH - 2;

    /// <summary>
    /// The pass class must be equal, not merely allowed by a mask. Without occupateCell an occupant
    /// is ignored.
    /// </summary>
    private static bool isFree(BattleCellBasic cell, sbyte occupation, bool occupateCell) =>
        cell.Pass == occupation && (!occupateCell || cell.Dynamic == null);

    /// <summary>
    /// Checks the cell and its eight neighbours. Neighbours off the map are skipped, so a place at
    /// the edge can still pass.
    /// </summary>
    private static bool isSkirtFree(Battle battle, BattleMap map, int x, int y)
    {
        for (int cx = x - 1; cx <= x + 1; cx++)
        {
            for (int cy = y - 1; cy <= y + 1; cy++)
            {
                if (!isInside(map, cx, cy))
                {
                    continue;
                }

                BattleCell cell = map.Cells[cy][cx];
                // These four are the corners that touch the cell at x and y, as a corner belongs
                // to the cell before it on both axes.
                bool corner = battle.FeaturesForPathfinding && cx <= x && cy <= y;
                if (!holdsNothingButSkirt(cell) || (corner && !holdsNothingButSkirt(cell.Crosscell)))
                {
                    return false;
                }
            }
        }

        return true;
    }

    /// <summary>
    /// Skirts may overlap one another, so a skirt does not block; any other occupant does.
    /// </summary>
    private static bool holdsNothingButSkirt(BattleCellBasic cell) =>
        cell.Dynamic == null || cell.Dynamic.DynCategory == DYNAMIC_CATEGORY_SKIRT;

    /// <summary>Walks a square spiral: legs of 1, 1, 2, 2, 3, 3 … steps along x and y in turn.</summary>
    private struct Snail(int x, int y)
    {
        /// <summary>
        /// The leg number is also the length of its runs along x and along y, and its parity gives
        /// the direction: odd legs go up, even ones down.
        /// </summary>
        private int leg = 1;
        private int step;

        public int X { get; private set; } = x;
        public int Y { get; private set; } = y;

        /// <summary>
        /// Must be called before X and Y are first read, or the start cell is taken for a
        /// candidate. The path begins (1, 0), (1, 1), (0, 1), (-1, 1), (-1, 0), and closes the
        /// first ring after eight steps.
        /// </summary>
        public bool moveNext()
        {
            if (leg > SnailLegs)
            {
                return false;
            }

            int direction = (leg & 1) != 0 ? 1 : -1;
            if (step < leg)
            {
                X += direction;
            }
            else
            {
                Y += direction;
            }

            // A leg is done after both runs: leg 2 takes two steps along x, then two along y.
            if (++step == 2 * leg)
            {
                step = 0;
                leg++;
            }

            return true;
        }
    }
}
