namespace com.stonecrow.vyr.scenes.main.gui;

using upgrades;

/// <summary>The page of research: the types at the left, the chosen one in the middle with its lines of research, all about either at the right.</summary>
public sealed class GUIMainUpgradesWindow : GUIMainAbstractWindow, ILinkTarget
{
    [FromTemplate] private UIToggle m_unitsToggle = null!, m_buildingsToggle = null!;
    [FromTemplate] private SceneObject tab = null!, slot = null!, m_stage = null!, turn = null!;
    [FromTemplate] private UIScrollView typeList = null!;
    [FromTemplate] private GUIMainUpgradeInfo m_upgradeInfo = null!;
    [FromTemplate] private GUIMainUnitInfo m_unitInfo = null!;
    [FromTemplate] private GUIMainBuildingInfo m_buildingInfo = null!;

    private CellList<GUIMainUpgradesTab> m_tabs = null!;
    private CellList<GUIMainUpgradeItem> m_items = null!;
    private GUIMainUpgradeEntityContainer? m_container;
    private Prototype? m_prototype;

    // Its slot; none while the type itself is explained.
    private int? m_slot;

    private static ResearchPushes Research => MainUI.Screen.Research;

    private IEnumerable<Prototype> Types => (m_unitsToggle.Value
        ? ClientMainContext.UnitPrototypes.OrderBy(GUIUtils.GetUnitTypeOrderForSorting)
        : ClientMainContext.BuildingPrototypes.OrderBy(GUIUtils.GetBuildingTypeOrderForSorting).AsEnumerable<Prototype>()).Where(Upgrades.IsOpenTo);

    public override void OnActivated() => Redraw();

    /// <summary>Such as "unit;30;2": the type, and the line of research.</summary>
    public void FollowLink(string[] selectors)
    {
        (selectors[0] == "unit" ? m_unitsToggle : m_buildingsToggle).Value = true;
        if (Types.FirstOrDefault(type => type.Id.ToString() == selectors.ElementAtOrDefault(1)) is not { } wanted)
        {
            SCDebug.Error("NO PROTOTYPE");
            return;
        }
        SelectItem(wanted, int.TryParse(selectors.ElementAtOrDefault(2), out var number) ? number : null);
        GUIMainWindowHelper.ScrollToItemSmooth(tab.Transform.Parent!.SceneObject, m_tabs.Shown.First(shown => shown.Prototype == wanted).SceneObject);
    }

    /// <param name="number">Of the line of research; null for the type itself.</param>
    public void SelectItem(Prototype type, int? number)
    {
        (m_prototype, m_slot) = (type, number);
        Redraw();
    }

    protected override void OnCreated()
    {
        (m_tabs, m_items) = (new(tab), new(slot));
        tab.SetActive(false);
        slot.SetActive(false);
        m_buildingInfo.LevelSelected += level => m_container!.SetLevel(level);
        PointerListener.Of(turn).Drag = (_, way) => m_container!.Turn(way.X);
    }

    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        Research.Changed += Redraw;
        if (m_container == null)
            m_container = SceneObject.Clone(m_stage, null, false).GetComponent<GUIMainUpgradeEntityContainer>()!;
        m_container.SetActive(true);
    }

    protected override void OnDisabled()
    {
        if (ClientMainContext.Screen != null)
            Research.Changed -= Redraw;
        if (m_container != null)
            m_container.SetActive(false);
    }

    private void OnCategory()
    {
        m_prototype = null;
        Redraw();
        typeList.ResetPosition();
    }

    private void Redraw()
    {
        if (!IsActive || m_container == null)
            return;
        if (m_prototype == null)
            (m_prototype, m_slot) = (Types.First(), null);
        m_tabs.Fill(Types, (row, type) => row.Initiate(type, type == m_prototype, () => SelectItem(type, null)));
        var upgrades = UpgradesHelper.UpgradesOf(m_prototype);
        m_items.Fill(upgrades, (item, upgrade) => item.Initiate(upgrade, upgrade.Slot == m_slot, () => SelectItem(m_prototype, upgrade.Slot)));
        m_container.Initiate(m_prototype);
        ShowDetails(upgrades.Find(upgrade => upgrade.Slot == m_slot));
    }

    private void ShowDetails(Upgrade? upgrade)
    {
        m_unitInfo.SetActive(false);
        m_buildingInfo.SetActive(false);
        m_upgradeInfo.SetActive(upgrade != null);
        if (upgrade != null)
            m_upgradeInfo.Initiate(upgrade);
        else if (m_prototype is BuildingType building)
            m_buildingInfo.Initiate(building);
        else
            m_unitInfo.Initiate((UnitType)m_prototype!);
    }
}

/// <summary>A type, and how much of its research is done.</summary>
public sealed class GUIMainUpgradesTab : SceneComponent
{
    [FromTemplate] private UILabel m_labelCaption = null!;
    [FromTemplate] private UISprite m_icon = null!, chosen = null!;
    [FromTemplate] private UIProgressBar m_progress = null!;
    [FromTemplate] private SceneObject running = null!, closed = null!;

    private Action m_onClick = null!;

    public Prototype Prototype { get; private set; } = null!;

    public void Initiate(Prototype type, bool isChosen, Action onClick)
    {
        (Prototype, m_onClick) = (type, onClick);
        (m_labelCaption.Text, m_icon.SpriteName) = (UpgradesHelper.NameOf(type), UpgradesHelper.IconOf(type));
        chosen.SetActive(isChosen);
        var levels = UpgradesHelper.UpgradesOf(type).SelectMany(upgrade => upgrade.Levels).ToList();
        m_progress.Value = (float)levels.Count(UpgradesHelper.IsCompleted) / levels.Count;
        closed.SetActive(type is BuildingType building && building.Levels.Exists(level => level.Available == BuildingLevelType.AVAILABLE));
        running.SetActive(levels.Exists(level => UpgradesHelper.GetActiveUpgrade(level) != null));
    }

    private void OnClick() => m_onClick();
}

/// <summary>A line of research: its next level with its price, or that it is done or still closed.</summary>
public sealed class GUIMainUpgradeItem : SceneComponent
{
    private const int DoneText = 670, LockedText = 672, RunningText = 42048;

    [FromTemplate] private UILabel name = null!, about = null!, m_normalPositionValue = null!, m_normalPriceValue = null!, state = null!;
    [FromTemplate] private UISprite m_normalIcon = null!, chosen = null!;
    [FromTemplate] private SceneObject m_priceObject = null!, m_lockedObject = null!, m_completeObject = null!;

    private Action m_onClick = null!;

    public void Initiate(Upgrade upgrade, bool isChosen, Action onClick)
    {
        var level = UpgradesHelper.CurrentLevel(upgrade);
        var progress = UpgradesHelper.GetUpgradeLevelState(level);
        var isLocked = progress == ResearchState.NotFulfilled && (UpgradesHelper.IsRankTooLow(level) || UpgradesHelper.MissingFor(level).Any());
        m_onClick = onClick;
        (name.Text, about.Text, m_normalIcon.SpriteName) = (Texts.Expand(upgrade.Name), Texts.Expand(level.Desc), upgrade.Icon);
        m_normalPositionValue.Text = $"{UpgradesHelper.CountCompleted(upgrade)}/{upgrade.Levels.Length}";
        m_normalPriceValue.Text = level.CostC.ToString();
        state.Text = progress == ResearchState.Completed ? Texts.Get(DoneText) : progress == ResearchState.InProgress ? Texts.Get(RunningText) : isLocked ? Texts.Get(LockedText) : "";
        chosen.SetActive(isChosen);
        m_priceObject.SetActive(state.Text == "");
        m_lockedObject.SetActive(isLocked);
        m_completeObject.SetActive(progress == ResearchState.Completed);
    }

    private void OnClick() => m_onClick();
}
