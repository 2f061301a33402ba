/*
 * Lists the building types that can be placed, narrowed by a category tab and by a set of types to
 * leave out or keep. A tab passes itself as matcher to ListReconstruct, which joins it with
 * FilterPrototypes and Hide, collects the matching types, sorts them and puts one on each card. A
 * change to FilterPrototypes or Hide takes effect with the next ListReconstruct.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

public interface IGUIBattleBuildingMatcher
{
    bool IsBuildingMatch(BuildingType type);
}

/// <summary>The building types that the own side may place.</summary>
public class GUIBattleListConstruction : GUIBattleBuildingBoostList<GUIBattleListConstructionItem>
{
    [FromTemplate] private GUIBattleBuildingCategoryPanel m_panelCategory = null!;

    private readonly List<BuildingType> m_filteredBuildings = [];
    private readonly BuildingTypeComparer m_buildingComparer = new();
    private IGUIBattleBuildingMatcher? m_matcher;

    /// <summary>The category chosen last.</summary>
    public IGUIBattleBuildingMatcher Matcher => m_matcher ?? m_panelCategory.CategoryAll;

    /// <summary>With <see cref="Hide"/> the types that are left out, without it the only ones listed.</summary>
    public HashSet<BuildingType> FilterPrototypes { get; set; } = [];
    public bool Hide { get; set; } = true;

    public void ListReconstruct(IGUIBattleBuildingMatcher matcher)
    {
        SetOpen(true);
        m_panelCategory.SceneObject.SetActive(true);
        m_filteredBuildings.Clear();
        ClientBuildingHelper.GetFilteredBuildings(new ListBuildingMatcher(matcher, FilterPrototypes, Hide), m_filteredBuildings);
        m_filteredBuildings.Sort(m_buildingComparer);
        for (int i = 0; i < m_filteredBuildings.Count; i++)
            ShowItem(i).Initiate(m_filteredBuildings[i]);
        // Cards are reused, so those left from a longer list before must be hidden.
        HideItemsFrom(m_filteredBuildings.Count);
        Reposition();
        // ListHide leaves this as it is, so Matcher still gives the last choice after the list has
        // closed.
        m_matcher = matcher;
    }

    public override void ListHide()
    {
        base.ListHide();
        m_panelCategory.SceneObject.SetActive(false);
    }

    /// <summary>Opens the list on all categories, with the type's card in view and flashing.</summary>
    public void HorizontalScrollTo(BuildingType? type)
    {
        Hud.Layouts.BuildingList.Activate();
        m_panelCategory.CategoryAll.Toggle.Value = true;
        ListReconstruct(m_panelCategory.CategoryAll);
        // GetIndex answers 0 even without a match, which would be out of range in an empty list.
        if (m_items.Count == 0)
            return;
        int index = GetIndex(type);
        // The move is relative to where ListReconstruct has just left the view: the fourth card,
        // index 3, with cells 100 wide shifts it by -300. The bounds check then pulls it back if
        // that went past the end.
        m_scrollView.MoveRelative(new(-index * m_grid.CellWidth, 0, 0));
        m_scrollView.RestrictWithinBounds(true);
        m_items[index].HilghtLight();
    }

    /// <summary>
    /// A null or unlisted type gives -1 from FindIndex, which becomes 0, the first card.
    /// </summary>
    public int GetIndex(BuildingType? type) => Math.Max(m_items.FindIndex(item => item.Prototype == type), 0);

    /// <summary>Knows only the types that the list has shown so far.</summary>
    public BuildingLevelType? GetBarrackType(short barracksId) =>
        m_items.SelectMany(item => item.Prototype.Levels).FirstOrDefault(level => EntityUtils.NormalizePrototypeId(level.Id) == barracksId);

    /// <summary>By faction and order; headquarters come last.</summary>
    public sealed class BuildingTypeComparer : IComparer<BuildingType>
    {
        private const int HeadquartersOrder = 99, IdsPerOrder = 1000;

        /// <summary>
        /// A headquarters of order 1 gets (99 - 1) * 1000 = 98000 on top of its usual key. The
        /// upgrade list sorts by the same key.
        /// </summary>
        public static int GetBuildingTypeOrderForSorting(BuildingType type) =>
            GUIUtils.GetBuildingTypeOrderForSorting(type) + (type.Type == BuildingType.BU_TYPE_HQ ? (HeadquartersOrder - type.Order) * IdsPerOrder : 0);

        public int Compare(BuildingType? a, BuildingType? b) => GetBuildingTypeOrderForSorting(a!).CompareTo(GetBuildingTypeOrderForSorting(b!));
    }

    private sealed class ListBuildingMatcher(IGUIBattleBuildingMatcher matcher, HashSet<BuildingType> filterPrototypes, bool hide) : IGUIBattleBuildingMatcher
    {
        /// <summary>
        /// With Hide a type in the set fails and others go on to the category; without it the
        /// reverse. An empty set thus lets all through with Hide and none without.
        /// </summary>
        public bool IsBuildingMatch(BuildingType type) => hide != filterPrototypes.Contains(type) && matcher.IsBuildingMatch(type);
    }
}

public abstract class GUIBattleBuildingCategory : GUIBattleListCategory, IGUIBattleBuildingMatcher
{
    public abstract bool IsBuildingMatch(BuildingType type);

    protected override void RebuildList() => Hud.GUI2D.BuildingsReconstructor.ListReconstruct(this);
}

public class GUIBattleBuildingCategoryFilterByCategory : GUIBattleBuildingCategory
{
    private const int Every = 0;

    [FromTemplate] private int m_filterCategory;

    public override bool IsBuildingMatch(BuildingType type) => m_filterCategory == Every || m_filterCategory == type.Category;
}

public class GUIBattleBuildingCategoryPanel : SceneComponent
{
    [FromTemplate] private GUIBattleBuildingCategory m_categoryAll = null!;
    [FromTemplate] private GUIBattleBuildingCategory m_categoryDefensive = null!;

    public GUIBattleBuildingCategory CategoryAll => m_categoryAll;
    public GUIBattleBuildingCategory CategoryDefensive => m_categoryDefensive;

    /// <summary>
    /// Hides the defensive tab if no type falls under it. This is checked once, by the tab's own
    /// rule, without FilterPrototypes.
    /// </summary>
    protected override void OnCreated()
    {
        List<BuildingType> defences = [];
        ClientBuildingHelper.GetFilteredBuildings(m_categoryDefensive, defences);
        m_categoryDefensive.SceneObject.SetActive(defences.Count > 0);
    }
}
