using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>
/// The cells on which a building of one type is connected to the base: in reach of a working construction yard, or, for a
/// yard, of a headquarters.
/// </summary>
internal sealed class ConstructionArea(BuildingType prototype)
{
    private const int LogicCell = 100;

    private readonly List<ClientBuilding> m_buildingConnectors = new(8);
    private readonly List<ClientBuilding> m_working = new(8);
    private Recti m_restrictionArea = new(0, 0, short.MaxValue, short.MaxValue);

    /// <summary>By row and column.</summary>
    public bool[,] Cells { get; } = new bool[Map.Height, Map.Width];

    /// <summary>Where a lost headquarters may be built again when nothing else connects.</summary>
    public IReadOnlyList<Point2i> LastResorts { get; init; } = [];

    /// <summary>The cells that a building of this size reaches, counted from its origin.</summary>
    public static IEnumerable<Point2i> Reach(BuildingType type, int radius)
    {
        var center = new Point2i(type.W - 1, type.H - 1) * LogicCell / 2;
        var (min, max) = (BattleMap3DUtils.FloorCellUnderLogicPoint(center.x - radius, center.y - radius),
            BattleMap3DUtils.FloorCellUnderLogicPoint(center.x + radius, center.y + radius));
        for (var y = min.y; y <= max.y; y++)
            for (var x = min.x; x <= max.x; x++)
                if (CheckAndCalc.calcDistance(ClientBattleContext.Battle, center.x - x * LogicCell, center.y - y * LogicCell) <= radius)
                    yield return new Point2i(x, y);
    }

    public static int RadiusOf(BuildingType type) => type.Type == BuildingType.BU_TYPE_HQ ? OwnSide.HeadquarterRadius : OwnSide.ConstructionRadius;

    public void SetRestrictionArea(Recti area)
    {
        if (area == m_restrictionArea)
            return;
        m_restrictionArea = area;
        FillCellConnects();
    }

    /// <summary>Follows the connectors that are finished, lost or cut off from power.</summary>
    public void UpdateCellConnects()
    {
        FindWorking(m_working);
        if (!m_working.SequenceEqual(m_buildingConnectors))
            FillCellConnects();
    }

    public void FillCellConnects()
    {
        Array.Clear(Cells);
        FindWorking(m_buildingConnectors);
        foreach (var building in m_buildingConnectors)
            foreach (var offset in Reach(building.Prototype, RadiusOf(building.Prototype)))
                if (m_restrictionArea.Contains(building.Cell + offset))
                    Connect(building.Cell + offset);
        if (m_buildingConnectors.Count > 0)
            return;
        foreach (var origin in LastResorts)
            for (var y = 0; y < prototype.H; y++)
                for (var x = 0; x < prototype.W; x++)
                    Connect(origin + new Point2i(x, y));
    }

    private static bool IsBuildingActive(ClientBuilding building) =>
        (building.States & (ClientBuildingStates.Active | ClientBuildingStates.Destructed | ClientBuildingStates.LowPower)) == ClientBuildingStates.Active;

    private static void AddWorking(List<ClientBuilding> buildings, List<ClientBuilding> working)
    {
        foreach (var building in buildings)
            if (IsBuildingActive(building))
                working.Add(building);
    }

    private void FindWorking(List<ClientBuilding> working)
    {
        working.Clear();
        if (prototype.Type == BuildingType.BU_TYPE_CONSTR_YARD)
            AddWorking(OwnSide.Headquarters, working);
        AddWorking(OwnSide.ConstructionYards, working);
    }

    private void Connect(Point2i cell)
    {
        if (Map.IsValidCell(cell))
            Cells[cell.y, cell.x] = true;
    }
}
