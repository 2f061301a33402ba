/*
 * Shows the types of one research category as a scrolling list, and how far a category's running
 * research has come. GUIUpdate fills the list, with Initiate setting up an item's icon, caption,
 * progress and marks for its type. A click on an open type hands the item to the upgrades window,
 * while a closed one only brings up a hint. The two action classes differ only in where Running
 * comes from; their shared base polls it in OnUpdate.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>The list of the shown category's types.</summary>
public sealed class GUIMainUpgradesTabsReconstructor : SceneComponent
{
    [FromTemplate] private SceneObject tab = null!;

    private CellList<GUIMainUpgradesTab> m_tabs = null!;

    public IEnumerable<GUIMainUpgradesTab> Items => m_tabs.Shown;

    /// <summary>
    /// Initiate deselects its item, so after a refill the choice has to be made again through
    /// Select. m_tabs must exist by then, which OnCreated sees to.
    /// </summary>
    public void GUIUpdate(IEnumerable<Prototype> types)
    {
        m_tabs.Fill(types, (item, type) => item.Initiate(type));
        GetComponent<UIScrollView>()!.ResetPosition();
    }

    /// <summary>Null for a type of the other category.</summary>
    public GUIMainUpgradesTab? GetItem(Prototype type) => Items.FirstOrDefault(item => item.Prototype == type);

    public void ScrollTo(GUIMainUpgradesTab item) => GUIMainWindowHelper.ScrollToItemSmooth(SceneObject, item.SceneObject);

    protected override void OnCreated()
    {
        // tab serves as the template of the list's items and is hidden itself, so that it doesn't
        // stand among them as an empty entry.
        m_tabs = new(tab);
        tab.SetActive(false);
    }
}

/// <summary>A type, and how much of its research is done.</summary>
public sealed class GUIMainUpgradesTab : SceneComponent
{
    private const int ClosedText = 642, ClosedHintText = 1589;
    private const float ClosedAlpha = 0.35f;

    [FromTemplate] private GUIMainUpgradesWindow m_upgradeWindow = null!;
    [FromTemplate] private UILabel m_labelCaption = null!;
    [FromTemplate] private UISprite m_icon = null!, chosen = null!;
    [FromTemplate] private UIProgressBar m_progress = null!;
    [FromTemplate] private SceneObject running = null!;
    [FromTemplate] private GUIMainNewChatUnreadIndicator m_indicatorUnread = null!;
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;

    public Prototype Prototype { get; private set; } = null!;

    /// <summary>Whether the player may build it at all, or something that trains it.</summary>
    public static bool isPrototypeOpened(Prototype type) => type is BuildingType building
        ? building.Levels.Exists(level => level.Available != BuildingLevelType.NOT_AVAILABLE)
        : ClientMainContext.BuildingPrototypes.SelectMany(trainer => trainer.Levels)
            .Any(level => level.Available == BuildingLevelType.RESEARCHED && level.Barracks?.Contains((UnitType)type) == true);

    public void Initiate(Prototype type)
    {
        Prototype = type;
        m_icon.SpriteName = UpgradesHelper.IconOf(type);
        // The prefix keeps anchors apart when a unit and a building share an Id: unit 7 gives
        // upgrades_item_unit_7, building 7 gives upgrades_item_building_7.
        m_tutorialAnchor.Initiate((type is UnitType ? "upgrades_item_unit_" : "upgrades_item_building_") + type.Id);
        Select(false);
        Recalculate();
    }

    public void Select(bool isChosen) => chosen.SetActive(isChosen);

    /// <summary>After the player's research or the type itself has changed.</summary>
    public void Recalculate()
    {
        // Progress goes first because it switches running on or off, and UpdateUnreadIndicator
        // reads running.ActiveSelf to decide whether a building still waits.
        RecalculateProgress();
        RecalculateActivity();
        UpdateUnreadIndicator();
    }

    private void RecalculateProgress()
    {
        var levels = UpgradesHelper.UpgradesOf(Prototype).SelectMany(upgrade => upgrade.Levels).ToList();
        // The cast comes before the division, which would otherwise drop the fraction: 3 completed
        // levels of 12 give 0.25, not 0.
        m_progress.Value = (float)levels.Count(UpgradesHelper.IsCompleted) / levels.Count;
        running.SetActive(levels.Exists(level => UpgradesHelper.GetActiveUpgrade(level) != null));
    }

    private void RecalculateActivity()
    {
        var isOpen = isPrototypeOpened(Prototype);
        m_labelCaption.Text = isOpen ? UpgradesHelper.NameOf(Prototype) : Texts.Get(ClosedText);
        m_icon.Alpha = isOpen ? 1 : ClosedAlpha;
    }

    /// <summary>Marks a building that waits for its research.</summary>
    private void UpdateUnreadIndicator() => m_indicatorUnread.SetCount(
        Prototype is BuildingType building && !running.ActiveSelf && building.Levels.Exists(level => level.Available == BuildingLevelType.AVAILABLE) ? 1 : 0);

    private void OnClick()
    {
        if (isPrototypeOpened(Prototype))
            m_upgradeWindow.SetActiveTab(this);
        else
            MainUI.Hint(Texts.Get(ClosedHintText));
    }
}

/// <summary>Leads to one category, and shows how far its running research is.</summary>
public abstract class GUIMainActionUpgradeSelect : SceneComponent
{
    [FromTemplate] private UIProgressBar m_slider = null!;
    [FromTemplate] private UILabel m_percent = null!;

    protected abstract NewUpgradeLevel? Running { get; }

    protected override void OnUpdate()
    {
        // While IsWarm holds, nothing is touched, and the bar and the percentage keep what they
        // showed last.
        if (ClientMainContext.IsWarm)
            return;
        // Running asks the helper anew at each read, so one value is kept for the whole update.
        var running = Running;
        m_slider.SetActive(running != null);
        m_percent.SetActive(running != null);
        if (running == null)
            return;
        m_slider.Value = UpgradesHelper.PartDone(running);
        // The cast cuts off the fraction, so 0.426 reads 42%, and 100% appears only once the
        // slider is full.
        m_percent.Text = $"{(int)(m_slider.Value * 100)}%";
    }
}

public sealed class GUIMainActionUpgradeSelectUnits : GUIMainActionUpgradeSelect
{
    protected override NewUpgradeLevel? Running => UpgradesHelper.GetUnitUpgradeInProgress();
}

public sealed class GUIMainActionUpgradeSelectBuildings : GUIMainActionUpgradeSelect
{
    protected override NewUpgradeLevel? Running => UpgradesHelper.GetBuildingUpgradeInProgress();
}
