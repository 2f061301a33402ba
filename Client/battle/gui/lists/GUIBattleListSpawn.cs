namespace com.stonecrow.vyr.scenes.battle.gui;

public interface IGUIBattleUnitTypeMatcher
{
    bool IsUnitTypeMatch(UnitType type);
}

/// <summary>
/// One card a unit type: first those that some building can train now, then those that none can yet. While the list is open each card keeps
/// its place, whatever becomes ready meanwhile: somebody may be about to press the next one.
/// </summary>
public class GUIBattleListSpawn : GUIBattleBuildingBoostList<GUIBattleBuildingOrderSpawnButton>
{
    [FromTemplate] private GUIBattleSpawningCategoryPanel m_panelCategory = null!;

    private readonly List<UnitType> m_order = [];
    private IGUIBattleUnitTypeMatcher? m_matcher;

    /// <summary>The category chosen last.</summary>
    public IGUIBattleUnitTypeMatcher Matcher => m_matcher ?? m_panelCategory.CategoryAll;

    /// <summary>With <see cref="Hide"/> the types that are left out, without it the only ones listed.</summary>
    public HashSet<UnitType> FilterPrototypes { get; set; } = [];
    public bool Hide { get; set; } = true;

    public void ListReconstruct(IGUIBattleUnitTypeMatcher matcher, bool reposition)
    {
        SetOpen(true);
        m_panelCategory.SceneObject.SetActive(true);
        List<UnitType> ready = [], notReady = [];
        List<ClientBuilding> trainers = [];
        ClientBuildingHelper.GetFilterUnits(new ListUnitTypeMatcher(matcher, FilterPrototypes, Hide), ready, trainers, notReady);
        var trainersOf = ready.Zip(trainers).ToLookup(pair => pair.First, pair => pair.Second);
        if (reposition)
            m_order.Clear();
        m_order.AddRange(trainersOf.Select(group => group.Key).OrderBy(type => type.Order).Concat(notReady.OrderBy(type => type.Order)).Except(m_order).ToList());
        int count = 0;
        foreach (UnitType type in m_order.Where(type => trainersOf.Contains(type) || notReady.Contains(type)))
            ShowItem(count++).Initiate(trainersOf.Contains(type) ? [.. trainersOf[type]] : null, type);
        HideItemsFrom(count);
        if (reposition)
            Reposition();
        else
            m_grid.Reposition();
        m_matcher = matcher;
    }

    /// <summary>Brings the open list up to date, where it stands.</summary>
    public void UpdateItems()
    {
        if (Hud.Layouts.SpawningList.SpawnListActive)
            ListReconstruct(Matcher, false);
    }

    public override void ListHide()
    {
        base.ListHide();
        m_panelCategory.SceneObject.SetActive(false);
    }

    private sealed class ListUnitTypeMatcher(IGUIBattleUnitTypeMatcher matcher, HashSet<UnitType> filterPrototypes, bool hide) : IGUIBattleUnitTypeMatcher
    {
        public bool IsUnitTypeMatch(UnitType type) => hide != filterPrototypes.Contains(type) && matcher.IsUnitTypeMatch(type);
    }
}

public abstract class GUIBattleSpawningCategory : GUIBattleListCategory, IGUIBattleUnitTypeMatcher
{
    public abstract bool IsUnitTypeMatch(UnitType type);

    protected override void RebuildList() => Hud.GUI2D.BuildingsSpawn.ListReconstruct(this, true);
}

public class GUIBattleSpawningCategoryFilterByCategory : GUIBattleSpawningCategory
{
    private const int Every = 0, Infantry = 1, Vehicles = 2, AirAndSea = 3;

    [FromTemplate] private int m_filterCategory;

    public override bool IsUnitTypeMatch(UnitType type) => m_filterCategory switch
    {
        Every => true,
        Infantry => type.Category == UnitType.UNIT_CATEGORY_INFANTRY,
        Vehicles => type.Category is UnitType.UNIT_CATEGORY_VEHICLE or UnitType.UNIT_CATEGORY_VEHICLE_SPEC,
        AirAndSea => type.Category is UnitType.UNIT_CATEGORY_AIRCRAFT or UnitType.UNIT_CATEGORY_SHIP,
        _ => false,
    };
}

public class GUIBattleSpawningCategoryPanel : SceneComponent
{
    [FromTemplate] private GUIBattleSpawningCategory m_categoryAll = null!;

    public GUIBattleSpawningCategory CategoryAll => m_categoryAll;
}
