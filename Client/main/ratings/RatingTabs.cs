/*
 * Builds the row of rating tabs, one for each category group in the rating configuration, and
 * passes the chosen group on to the window's list of players or of clans. Both MakeList methods
 * rebuild the row through GUIUpdate first and only then call Select, because the click handlers
 * belong to the tab objects just made. The first selection and the later clicks both go through
 * SelectTab, which keeps m_activeTab as the one marked tab and calls the delegate that fills the
 * list.
 */
namespace com.stonecrow.vyr.scenes.main.gui.rating;

public enum RatingTabPartition { Personal = 0, Clan = 1 }

public enum RatingCategoryGroup { General = 0, WorldWar = 1, Tournament = 2, Skirmish = 3, Achievements = 4 }

/// <summary>A tab for each group of categories that the server has.</summary>
public sealed class GUIMainRatingsTabsReconstructor : SceneComponent
{
    [FromTemplate] private UILayout m_grid = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    private readonly List<GUIMainRatingsTab> m_items = [];
    private GUIMainRatingsTab? m_activeTab;

    private static GUIMainRatingWindow Window => MainUI.Screen.GUIDispatcher.RatingWindow!;

    public void MakeListPersonal(int category, PublicProfile? profile)
    {
        GUIUpdate(ClientMainContext.RatingConfiguration.MapPersonalCategories);
        Select(category, profile, (tab, chosen, sought) => Window.ItemsReconstructor.Show(tab.Group, chosen, tab.Categories, sought));
    }

    public void MakeListClans(int category, PublicClan? clan)
    {
        GUIUpdate(ClientMainContext.RatingConfiguration.MapClanCategories);
        Select(category, clan, (tab, chosen, sought) => Window.ClanItemsReconstructor.Show(tab.Group, chosen, tab.Categories, sought));
    }

    /// <summary>A click on the chosen tab asks nothing.</summary>
    private void SelectTab(GUIMainRatingsTab tab, int category, Action<int> show)
    {
        if (tab == m_activeTab)
            return;
        if (m_activeTab != null)
            m_activeTab.MarkChosen(false);
        m_activeTab = tab;
        tab.MarkChosen(true);
        // AnyCategory stands for the first category of the group, so the group's list must not be
        // empty. With categories [7, 9], AnyCategory shows 7, while a request for 9 is passed on
        // as 9.
        show(category == GUIMainRatingWindow.AnyCategory ? tab.Categories[0] : category);
    }

    private void GUIUpdate(OrderedDictionary<int, List<int>> groups)
    {
        foreach (var tab in m_items)
            SceneObject.Destroy(tab.SceneObject);
        m_items.Clear();
        // Without this, SelectTab would go on to unmark a tab that was just destroyed.
        m_activeTab = null;
        foreach (var (group, categories) in groups)
        {
            var tab = LoomTools.AddChild(m_grid.SceneObject, m_itemPrefab)!;
            tab.SetActive(true);
            m_items.Add(tab.GetComponent<GUIMainRatingsTab>()!);
            m_items[^1].Initiate(group, categories);
        }
        m_grid.Reposition();
    }

    /// <param name="sought">Whom the list begins with. The tabs that are clicked later begin with the best.</param>
    private void Select<T>(int category, T? sought, Action<GUIMainRatingsTab, int, T?> show)
        where T : class
    {
        // The loop variable is new in each pass, so each handler keeps its own tab.
        foreach (var tab in m_items)
            tab.Clicked = () => SelectTab(tab, GUIMainRatingWindow.AnyCategory, chosen => show(tab, chosen, null));
        var isAny = category == GUIMainRatingWindow.AnyCategory;
        // AnyCategory takes the first tab in configuration order. If no tab holds the category,
        // none is marked and no list is requested.
        if (m_items.Find(tab => isAny || tab.HasCategory(category)).IsAlive(out var wanted))
            SelectTab(wanted, category, chosen => show(wanted, chosen, sought));
    }
}

public sealed class GUIMainRatingsTab : SceneComponent, ILocalizable
{
    /// <summary>
    /// Indexed by the group's number, so the order must follow RatingCategoryGroup: 0 gives
    /// ico_rating_xp, 4 gives ico_achievement.
    /// </summary>
    private static readonly string[] icons = ["ico_rating_xp", "ico_battle_pvp_rating", "ico_rating_tournament", "ico_battle_coop", "ico_achievement"];

    [FromTemplate(Name = "label")] private UILabel m_labelName = null!;
    [FromTemplate(Name = "icon")] private UISprite m_icon = null!;
    [FromTemplate] private SceneObject chosen = null!;

    public int Group { get; private set; }

    public List<int> Categories { get; private set; } = [];

    public Action? Clicked { get; set; }

    public static string NameOf(int group) =>
        ClientMainContext.RatingConfiguration.NameCategories.TryGetValue(group, out var text) ? Texts.Get(text) : "ERROR";

    public void Initiate(int group, List<int> categories)
    {
        (Group, Categories) = (group, categories);
        // A group of 5 or more has no icon here and keeps the sprite that the prefab came with.
        if (group < icons.Length)
            m_icon.SpriteName = icons[group];
        OnLocalizationChange();
    }

    public bool HasCategory(int category) => Categories.Contains(category);

    public void MarkChosen(bool isChosen) => chosen.SetActive(isChosen);

    public void OnLocalizationChange() => m_labelName.Text = NameOf(Group);

    private void OnClick() => Clicked.SCSafeInvoke();
}
