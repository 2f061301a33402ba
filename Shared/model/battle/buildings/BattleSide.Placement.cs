/*
 * Finds a building site for a side in three stages. It marks the cells within reach of active
 * construction yards, and of headquarters too when the new building is itself a yard, and sorts
 * them by distance from the first headquarters. This coverage is kept between searches along with
 * the set of buildings it came from, and a comparison with the active buildings decides on a
 * rebuild. Each search then filters out the occupied cells and tests the footprint from near to
 * far. The stages must run in this order, as each reads the grid or list that the one before left.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;
using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// Where the computer opponent builds. Which cells are kept from an earlier search is part of
/// the battle, as every client has to find the same place.
/// </summary>
public sealed partial class BattleSide
{
    /// <summary>
    /// The four quadrant bits together, 1 + 2 + 4 + 8, so CheckDirection accepts any cell.
    /// </summary>
    private const int AnyDirection = 15;
    private const int YardEdge = 3;
    private const int YardDistance = 5;
    /// <summary>
    /// Folds a cell into one key, so (12, 34) becomes 12034. Keys stay distinct only while y is
    /// from 0 to 999.
    /// </summary>
    private const int XFactor = 1000;

    /// <summary>
    /// The cell nearest to the first headquarters where a building of the type fits and meets the
    /// wishes of the command, else where it fits at all, else none.
    /// </summary>
    public Coordinate GetFreeBuildingPosition(Battle battle, BuildingType prototype, GAICommandConstruction constr)
    {
        // Distances and directions are measured from Hqs[0], so the search can't run without one.
        if (Hqs.Count == 0)
        {
            return null;
        }

        UpdateCellConnects(battle, prototype);
        UpdateFreeCells(battle);
        Coordinate fallback = null;
        foreach (Coordinate c in FreeCellsList)
        {
            if (!CanCellBuild(battle, prototype, c))
            {
                continue;
            }

            // The list runs from near to far, so the first cell that fits is the nearest and later
            // ones must not replace it.
            fallback ??= c;
            if (CheckDirection(c, constr.Direction) && CheckMinDistance(battle, c, constr.MinDistance)
                && CheckYard(battle, prototype, c))
            {
                return c;
            }
        }

        return fallback;
    }

    /// <summary>The building that stands for a command at the cell, -1 for none.</summary>
    public int GetBuildingId(int x, int y) => XyIdMap.TryGetValue(x * XFactor + y, out int id) ? id : -1;

    public void RecordBuildingId(int x, int y, int id) => XyIdMap[x * XFactor + y] = id;

    /// <summary>
    /// Asks for life and state only, not for power or connection as Building.Active does.
    /// </summary>
    private static bool IsActive(Building bu) => bu != null && bu.Life > 0 && bu.State == Building.STATE_ACTIVE;

    private static bool IsYard(BuildingType prototype) => prototype.Type == BuildingType.BU_TYPE_CONSTR_YARD;

    internal static bool IsWaterBuilding(BuildingType prototype) =>
        prototype.Type is BuildingType.BU_TYPE_SHIPYARD or BuildingType.BU_TYPE_NAVAL_TURRET;

    private void UpdateCellConnects(Battle battle, BuildingType prototype)
    {
        BuildingConnectors ??= [];
        bool yard = IsYard(prototype);
        // The expected count depends on the prototype: with two yards and one headquarters active
        // it is 3 for a yard and 2 for anything else, so switching between them rebuilds the
        // coverage.
        int active = CalculateActiveBuildings(Constryards) + (yard ? CalculateActiveBuildings(Hqs) : 0);
        if (active != BuildingConnectors.Count
            || (CheckBuildingsConnector(Constryards) && (!yard || CheckBuildingsConnector(Hqs))))
        {
            FillCellConnects(battle, prototype);
        }
    }

    private static int CalculateActiveBuildings(List<Building> list)
    {
        int count = 0;
        foreach (Building bu in list)
        {
            if (IsActive(bu))
            {
                count++;
            }
        }

        return count;
    }

    /// <summary>
    /// True when the list and the kept set disagree. This catches what the count misses, such as
    /// one yard lost and another finished since the last search.
    /// </summary>
    private bool CheckBuildingsConnector(List<Building> list)
    {
        foreach (Building bu in list)
        {
            if (IsActive(bu) != BuildingConnectors.Contains(bu))
            {
                return true;
            }
        }

        return false;
    }

    private void FillCellConnects(Battle battle, BuildingType prototype)
    {
        BuildingConnectors.Clear();
        CellConnects = Emptied(battle.Map, CellConnects);
        if (IsYard(prototype))
        {
            FillCellConnectsByBuildings(battle, Hqs, HQRadius);
        }

        FillCellConnectsByBuildings(battle, Constryards, ConstrRadius);

        var cells = new List<Coordinate>();
        // Each key has the squared distance in its upper 32 bits and a running index in the lower
        // ones: at offset (3, 4) it is 25 * 2^32 plus the index. Array.Sort is unstable, so unique
        // keys are what fixes the order of ties.
        var order = new List<long>();
        for (int y = 0; y < battle.Map.MapH; y++)
        {
            for (int x = 0; x < battle.Map.MapW; x++)
            {
                if (CellConnects[y][x])
                {
                    var cell = new Coordinate(x, y);
                    // Equal distances keep the order of rows.
                    order.Add(((long)DistanceHq(cell) << 32) + cells.Count);
                    cells.Add(cell);
                }
            }
        }

        Coordinate[] sorted = cells.ToArray();
        Array.Sort(order.ToArray(), sorted);
        CellConnectsList = [.. sorted];
    }

    /// <summary>
    /// Allocates on the first call and afterwards clears the same rows. Grids are indexed [y][x].
    /// </summary>
    private static bool[][] Emptied(BattleMap map, bool[][] grid)
    {
        if (grid == null)
        {
            grid = new bool[map.MapH][];
            for (int y = 0; y < grid.Length; y++)
            {
                grid[y] = new bool[map.MapW];
            }

            return grid;
        }

        foreach (bool[] row in grid)
        {
            Array.Clear(row);
        }

        return grid;
    }

    private void FillCellConnectsByBuildings(Battle battle, List<Building> list, int radius)
    {
        foreach (Building bu in list)
        {
            if (IsActive(bu))
            {
                UpdateBuildingCoverage(battle, bu, radius);
                BuildingConnectors.Add(bu);
            }
        }
    }

    /// <summary>
    /// Squared, which is enough for sorting and needs no root.
    /// </summary>
    private int DistanceHq(Coordinate cell)
    {
        Building hq = Hqs[0];
        return (cell.X - hq.X) * (cell.X - hq.X) + (cell.Y - hq.Y) * (cell.Y - hq.Y);
    }

    private void UpdateBuildingCoverage(Battle battle, Building bu, int radius)
    {
        // A cell spans 100 points, with its centre at 100 times its index. A building 3 wide at X
        // = 10 is centred at 1000 + 100 = 1100, on cell 11; one 2 wide at 1050, between two cells.
        int cx = 100 * bu.X + (100 * bu.BuType.W - 100) / 2;
        int cy = 100 * bu.Y + (100 * bu.BuType.H - 100) / 2;
        // Only an outer box, which each row then narrows. With cx = 1100 and a radius of 250 it
        // spans columns 9 to 14, from 900 / 100 and 1400 / 100.
        Offset low = CellUnderLogicPoint(battle.Map, cx - radius, cy - radius);
        Offset high = CellUnderLogicPoint(battle.Map, cx + radius, cy + radius);
        for (int y = low.Y; y <= high.Y; y++)
        {
            UpdateBuildingCoverageLine(battle, y, low.X, high.X, cx, cy - 100 * y, radius);
        }
    }

    /// <summary>Marks one run of a row, between the outermost cells within the radius that are new.</summary>
    private void UpdateBuildingCoverageLine(Battle battle, int y, int minX, int maxX, int cx, int dy, int radius)
    {
        bool[] row = CellConnects[y];
        // If no cell qualifies, minX passes maxX and the loops after this one do nothing.
        while (minX <= maxX && !IsNewWithin(battle, row, minX, cx, dy, radius))
        {
            minX++;
        }

        while (minX < maxX && !IsNewWithin(battle, row, maxX, cx, dy, radius))
        {
            maxX--;
        }

        for (int x = minX; x <= maxX; x++)
        {
            row[x] = true;
        }
    }

    /// <summary>
    /// The flag comes first, so the distance is worked out only for uncovered cells. Offsets and
    /// radius are both in hundredths of a cell.
    /// </summary>
    private static bool IsNewWithin(Battle battle, bool[] row, int x, int cx, int dy, int radius) =>
        !row[x] && CheckAndCalc.calcDistance(battle, cx - 100 * x, dy) <= radius;

    /// <summary>The cell at a point, or the nearest one on the map.</summary>
    private static Offset CellUnderLogicPoint(BattleMap map, int x, int y) => new(
        CheckAndCalc.putInConstraints((x + 50) / 100, 0, map.MapW - 1),
        CheckAndCalc.putInConstraints((y + 50) / 100, 0, map.MapH - 1));

    /// <summary>
    /// Runs for each search, since the map can change while the kept coverage stays the same.
    /// Filtering preserves the order by distance that the search relies on.
    /// </summary>
    private void UpdateFreeCells(Battle battle)
    {
        FreeCells = Emptied(battle.Map, FreeCells);
        // Without an active building nothing was ever covered.
        CellConnectsList ??= [];
        FreeCellsList ??= [];
        FreeCellsList.Clear();
        foreach (Coordinate c in CellConnectsList)
        {
            BattleCell cell = battle.Map.Cells[c.Y][c.X];
            bool blocked = cell.Dynamic?.DynCategory
                is DYNAMIC_CATEGORY_BUILDING or DYNAMIC_CATEGORY_WALL or DYNAMIC_CATEGORY_BUILDING_NEUTRAL;
            if (cell.Build && cell.Pass != BattleCell.PASS_CLOSED && !blocked)
            {
                FreeCells[c.Y][c.X] = true;
                FreeCellsList.Add(c);
            }
        }
    }

    private bool CanCellBuild(Battle battle, BuildingType prototype, Coordinate c)
    {
        BattleMap map = battle.Map;
        // Both ends are exclusive: a width of 3 at X = 10 gives 13 and covers cells 10 to 12.
        // Testing them against the map first keeps the loops inside the arrays.
        int right = c.X + prototype.W;
        int bottom = c.Y + prototype.H;
        if (right > map.MapW || bottom > map.MapH)
        {
            return false;
        }

        sbyte pass = IsWaterBuilding(prototype) ? BattleCell.PASS_WATER : BattleCell.PASS_GROUND;
        for (int y = c.Y; y < bottom; y++)
        {
            for (int x = c.X; x < right; x++)
            {
                // FreeCells holds only covered cells, so the whole footprint has to lie within
                // reach, not just its first cell.
                if (!FreeCells[y][x] || map.Cells[y][x].Pass != pass)
                {
                    return false;
                }
            }
        }

        return prototype.Type == BuildingType.BU_TYPE_WALL || IsBandOk(map, c, right, bottom);
    }

    /// <summary>Whether no building or wall stands next to the place; corners don't count.</summary>
    private static bool IsBandOk(BattleMap map, Coordinate c, int right, int bottom)
    {
        // The surrounding band must exist on the map too, so a site touching the edge is refused
        // and the lookups below stay in range.
        if (c.X < 1 || c.Y < 1 || right >= map.MapW || bottom >= map.MapH)
        {
            return false;
        }

        for (int y = c.Y; y < bottom; y++)
        {
            if (!IsBandCellOk(map, c.X - 1, y) || !IsBandCellOk(map, right, y))
            {
                return false;
            }
        }

        for (int x = c.X; x < right; x++)
        {
            if (!IsBandCellOk(map, x, c.Y - 1) || !IsBandCellOk(map, x, bottom))
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>
    /// Neutral buildings may stand in the band, though UpdateFreeCells bars them from the
    /// footprint.
    /// </summary>
    private static bool IsBandCellOk(BattleMap map, int x, int y) =>
        map.Cells[y][x].Dynamic?.DynCategory is not (DYNAMIC_CATEGORY_BUILDING or DYNAMIC_CATEGORY_WALL);

    /// <param name="direction">One bit for each quadrant around the first headquarters.</param>
    private bool CheckDirection(Coordinate c, sbyte direction)
    {
        int dx = c.X - Hqs[0].X;
        int dy = c.Y - Hqs[0].Y;
        // Each offset falls into one quadrant, with (0, 0) in 3. For direction 6, offset (2, -1)
        // is in quadrant 2 and passes, as 6 >> 2 is odd; (-2, 1) is in quadrant 0 and fails.
        int quadrant = dx < 0 && dy >= 0 ? 0 : dx >= 0 && dy >= 1 ? 1 : dx >= 1 && dy <= 0 ? 2 : 3;
        return direction == AnyDirection || ((direction >> quadrant) & 1) != 0;
    }

    /// <summary>
    /// Measured in whole cells, unlike the coverage. Below 1 there is no limit.
    /// </summary>
    private bool CheckMinDistance(Battle battle, Coordinate c, int distance) =>
        distance < 1 || CheckAndCalc.calcDistance(battle, c.X - Hqs[0].X, c.Y - Hqs[0].Y) >= distance;

    /// <summary>Keeps construction yards apart and off the edge of the map.</summary>
    private bool CheckYard(Battle battle, BuildingType prototype, Coordinate c)
    {
        if (!IsYard(prototype))
        {
            return true;
        }

        BattleMap map = battle.Map;
        // On a map 50 cells wide, X may run from 3 to 46.
        if (c.X < YardEdge || c.Y < YardEdge || c.X >= map.MapW - YardEdge || c.Y >= map.MapH - YardEdge)
        {
            return false;
        }

        // Yards count here whether active or not, and a distance of exactly 5 is still refused.
        foreach (Building yard in Constryards)
        {
            if (CheckAndCalc.calcDistance(battle, c.X - yard.X, c.Y - yard.Y) <= YardDistance)
            {
                return false;
            }
        }

        return true;
    }
}
