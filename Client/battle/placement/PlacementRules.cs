using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>The later, the worse.</summary>
internal enum BuildCellStatus : byte { Free, Occupied, Disconnected }

/// <summary>
/// Where a building of one type may stand: its footprint on free ground of the construction area, its exit passable, a
/// band around it without buildings.
/// </summary>
internal sealed class PlacementRules
{
    private const int SearchRings = 9;

    private static readonly Point2i[] m_selectionCellOffsets = [new(-1, 0), new(0, -1), new(1, 0), new(0, 1)];

    private readonly BuildingType m_prototype;
    private readonly int m_cellMask, m_cellExitMask;
    private readonly List<CheckedCell> m_cells = [];

    /// <param name="lastResorts">For a lost headquarters, the places of the first ones: there enemies are not in the way.</param>
    public PlacementRules(BuildingType prototype, IReadOnlyList<Point2i> lastResorts)
    {
        m_prototype = prototype;
        (m_cellMask, m_cellExitMask, CellEmptyMask) = ClientBuildingHelper.IsWater(prototype)
            ? (ClientBattleCell.WaterBuildingFreeCellMask, ClientBattleCell.WaterBuildingExitCellMask, ClientBattleCell.WaterEmptyCellMask)
            : (ClientBattleCell.LandBuildingFreeCellMask, ClientBattleCell.LandBuildingExitCellMask, ClientBattleCell.LandEmptyCellMask);
        BandSize = ClientBuildingHelper.GetBandSize(prototype);
        if (BandSize == 0)
            (m_cellMask, CellEmptyMask) = (m_cellMask | ClientBattleCell.BuildingBandMask, CellEmptyMask | ClientBattleCell.BuildingBandMask);
        if (lastResorts.Count > 0)
            m_cellMask &= ~ClientBattleCell.VisAndInvisEnemyUnitMask;
        Area = new ConstructionArea(prototype) { LastResorts = lastResorts };
        Area.FillCellConnects();
    }

    /// <summary>A cell that has a say, counted from the origin. Only the footprint needs the construction area.</summary>
    public readonly record struct CheckedCell(Point2i Offset, int Mask, bool IsFootprint);

    public ConstructionArea Area { get; }
    public int BandSize { get; }

    /// <summary>What keeps any footprint off a cell.</summary>
    public int CellEmptyMask { get; }

    public List<CheckedCell> Cells => m_cells;

    /// <summary>The footprint doesn't turn, the exit does.</summary>
    public void Turn(short logicAngle)
    {
        m_cells.Clear();
        var (width, height) = (m_prototype.W, m_prototype.H);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                Add(x, y, m_cellMask, true);
        if (CalculateExitRect(logicAngle) is { } exit)
            Add(exit.x, exit.y, m_cellExitMask, false);
        for (var i = 0; i < width * BandSize; i++)
            foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, i), (width, i), (i, -1), (i, height)])
                Add(x, y, ClientBattleCell.LandBuildingBandCellMask, false);
    }

    public static BuildCellStatus Worse(BuildCellStatus a, BuildCellStatus b) => a > b ? a : b;

    public BuildCellStatus GetCellStatus(Point2i origin, CheckedCell check)
    {
        var place = origin + check.Offset;
        if (!Map.TryGetCell(place, out var cell))
            return BuildCellStatus.Occupied;
        if (check.IsFootprint && !Area.Cells[place.y, place.x])
            return BuildCellStatus.Disconnected;
        return cell.CheckByMask(check.Mask) ? BuildCellStatus.Free : BuildCellStatus.Occupied;
    }

    public BuildCellStatus GetStatus(Point2i origin)
    {
        var status = BuildCellStatus.Free;
        foreach (var check in m_cells)
            status = Worse(status, GetCellStatus(origin, check));
        return status;
    }

    public bool CheckFirstHeadquarterPosition(Point2i origin) =>
        m_cells.TrueForAll(check => !check.IsFootprint || Map.TryGetCell(origin + check.Offset, out var cell) && cell.CheckByMask(check.Mask));

    /// <summary>The nearest free place of the innermost ring that has one; without any, the place itself.</summary>
    public Point2i GetFreePosition(Point2i origin)
    {
        if (IsFree(origin))
            return origin;
        for (var radius = 1; radius <= SearchRings; radius++)
            if (Ring(origin, radius).Where(IsFree).ToList() is [_, ..] free)
                return free.MinBy(cell => Point2i.DistanceSqr(cell, origin));
        return origin;
    }

    /// <summary>Straight on, else away from a wall that stands there already, else to any free side.</summary>
    public Point2i FindNextWallCell(Point2i segment, Point2i? previous)
    {
        var ways = m_selectionCellOffsets.Where(way => segment - way == previous)
            .Concat(m_selectionCellOffsets.Where(way => HasWall(segment - way)))
            .Concat(m_selectionCellOffsets);
        return segment + ways.FirstOrDefault(way => GetCellStatus(segment, new CheckedCell(way, m_cellMask, true)) == BuildCellStatus.Free,
            m_selectionCellOffsets[0]);
    }

    private static bool HasWall(Point2i place) =>
        Map.TryGetCell(place, out var cell) && cell.Building != null && cell.Building.Prototype.Type == BuildingType.BU_TYPE_WALL;

    private static IEnumerable<Point2i> Ring(Point2i center, int radius)
    {
        var cell = center - Point2i.One * radius;
        foreach (var way in (Point2i[])[new(1, 0), new(0, 1), new(-1, 0), new(0, -1)])
            for (var step = 0; step < 2 * radius; step++, cell += way)
                yield return cell;
    }

    /// <summary>The one cell by which units leave, if the building has an exit.</summary>
    private Point2i? CalculateExitRect(short logicAngle) =>
        m_prototype.Exit is [>= -9, ..] && BuildingAct.transformExit(m_prototype.Exit, m_prototype.W, logicAngle) is [_, _, var x, var y, ..]
            ? new Point2i(x, y)
            : null;

    private bool IsFree(Point2i origin) => GetStatus(origin) == BuildCellStatus.Free;

    /// <summary>The first rule that reaches a cell counts.</summary>
    private void Add(int x, int y, int mask, bool isFootprint)
    {
        if (!m_cells.Exists(check => check.Offset == new Point2i(x, y)))
            m_cells.Add(new CheckedCell(new Point2i(x, y), mask, isFootprint));
    }
}
