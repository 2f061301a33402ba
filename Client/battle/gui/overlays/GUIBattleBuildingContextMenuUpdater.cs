/*
 * Draws the menu above a building: name and level, life bar, one status icon, remaining time and
 * training queue. Initiate binds it to a building and updates everything; after that OnLateUpdate
 * places it again when the camera has moved and refreshes the running values. InternalUpdate
 * decides what shows from a copy of the building's indicators, so Refresh, which reads that copy,
 * has to come after it. Fields hold the values last shown, so that most texts and icons are redone
 * only on a change. The icon classes fill their own progress.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Name, life, state and training queue above a building; its indicators say which of them show.</summary>
public class GUIBattleBuildingContextMenuUpdater : GUIBattleUpdater, IReusable
{
    public enum IconStatus : byte { None, Constructing, Repairing, Upgrading, LowPower, Disconnected }

    /// <summary>
    /// Indicators that come with a remaining time. RepairingIcon is not among them, so a repair
    /// alone shows no time.
    /// </summary>
    private const ClientBuildingIndicators ProcessBits =
        ClientBuildingIndicators.UnitTrainingBar | ClientBuildingIndicators.ConstructingIcon | ClientBuildingIndicators.UpgradingIcon;

    /// <summary>The level and the margins beside the name.</summary>
    private const int HeaderInset = 26;

    /// <summary>Seen from further away, the names would cover each other and the buildings.</summary>
    private const float LeastScaleWithNames = 0.86f;

    /// <summary>The height of the bar along the screen's upper edge, under which no name shall stand.</summary>
    [FromTemplate] private int m_topBarHeight;
    [FromTemplate] private UIWidget m_headerBackground = null!;
    [FromTemplate] private UILabel m_labelName = null!;
    [FromTemplate] private UILabel m_labelLevelValue = null!;
    [FromTemplate] private UIProgressBar m_lifeBar = null!;

    /// <summary>By the building's width in cells.</summary>
    [FromTemplate] private int[] m_lifeBarWidths = [];
    [FromTemplate] private SceneObject m_iconStatusAnchor = null!;
    [FromTemplate] private SceneObject m_iconConstructingPrefab = null!;
    [FromTemplate] private SceneObject m_iconRepairingPrefab = null!;
    [FromTemplate] private SceneObject m_iconUpgradingPrefab = null!;
    [FromTemplate] private SceneObject m_iconLowPowerPrefab = null!;
    [FromTemplate] private SceneObject m_iconDisconnectedPrefab = null!;
    [FromTemplate] private UILabel m_labelTime = null!;
    [FromTemplate] private UILayout m_panelQueueOrder = null!;
    [FromTemplate] private GUIBattleBuildingTrainingQueueItemButton[] m_buttonOrder = [];

    private ClientBuilding? m_building;
    /// <summary>
    /// The building's indicators as of the last InternalUpdate, not the live ones; ForcedUpdate
    /// compares the two.
    /// </summary>
    private ClientBuildingIndicators m_indicators;
    private GUIBattleBuildingIconStatus? m_iconStatus;
    private IconStatus m_currentIconStatus;
    private int m_upgradeLevel, m_trainingQueueCount, m_remainingTime, m_cameraVersion;
    private float m_scale;
    private bool m_showsNames;

    /// <summary>
    /// Local positions count from the middle of the screen: with a height of 720 and a bar of 60, a
    /// menu above 300 is behind the bar.
    /// </summary>
    private bool IsUnderTopBar => Transform.LocalPosition.Y > UIRoot.Main!.ActiveHeight / 2 - m_topBarHeight;

    /// <summary>
    /// With -1 as the last value the next comparison reports a change. A reused menu thus writes
    /// its level, time and queue again even if the new building has the same ones, and an empty
    /// queue gets hidden.
    /// </summary>
    public void Create()
    {
        m_upgradeLevel = m_trainingQueueCount = m_remainingTime = m_cameraVersion = -1;
        m_scale = 1;
    }

    /// <summary>
    /// ShowStatus can run after Close because for None it returns before it needs the building.
    /// </summary>
    public void Destroy()
    {
        Close();
        ShowStatus(IconStatus.None);
    }

    /// <summary>
    /// The building is stored first, as the life colour and the status icon read it from the field.
    /// The name is set before its width is taken, and Place runs before Refresh because it fills
    /// m_indicators.
    /// </summary>
    public void Initiate(ClientBuilding building)
    {
        Create();
        m_building = building;
        m_labelName.Text = Texts.Get(building.Prototype.Name);
        m_headerBackground.Width = m_labelName.Width + HeaderInset;
        // The first entry is for one cell: with three entries, a building 2 wide takes the second
        // and one 5 wide the last. The array needs at least one entry, since Math.Clamp throws
        // when its maximum is below its minimum.
        m_lifeBar.GetComponent<UIWidget>()!.Width = m_lifeBarWidths[Math.Clamp(building.Prototype.W, 1, m_lifeBarWidths.Length) - 1];
        UpdateLifeColor();
        Place(building);
        Refresh(building);
    }

    public void ForcedUpdate()
    {
        if (m_building != null && m_building.Indicators != m_indicators)
            InternalUpdate(m_building);
    }

    /// <summary>Also when the indicators are the same: the life has become full or less, or the level has changed.</summary>
    public void ForcedUpdate2()
    {
        if (m_building != null)
            InternalUpdate(m_building);
    }

    public void UpdateLifeColor()
    {
        if (m_building != null)
            m_lifeBar.Foreground!.Color = Hud.LifeColor(m_building.Side);
    }

    /// <summary>
    /// Changes only the copy and redraws nothing. If the building still has HealthBar, the next
    /// ForcedUpdate finds a difference and updates the menu.
    /// </summary>
    public void ClearHealthIndicators() => m_indicators &= ~ClientBuildingIndicators.HealthBar;

    /// <summary>
    /// Stops further updates but hides nothing; the parts stay as last drawn.
    /// </summary>
    public void Close() => m_building = null;

    protected override void OnLateUpdate()
    {
        if (m_building == null)
            return;
        if (Hud.Changed(ref m_cameraVersion, Hud.Screen.BattlefieldCamera.TransformVersion))
            Place(m_building);
        // Place ends in InternalUpdate, which stores this setting too, so a camera move and a
        // changed setting in one frame cause a single update.
        if (m_showsNames != ClientMainContext.BuildSettingInfoShowFlag)
            InternalUpdate(m_building);
        Refresh(m_building);
    }

    private bool Has(ClientBuildingIndicators bits) => (m_indicators & bits) != 0;

    /// <summary>
    /// InternalUpdate comes last because it needs the new scale and position to decide on the name.
    /// The header's own scale offsets the menu's: at 0.8 it is 1.25, together 1, while at 1.2 it
    /// stays 1 and the letters grow with the menu.
    /// </summary>
    private void Place(ClientBuilding building)
    {
        Transform.Position = GUIBattleContextMenuScaleUpdater.GetContextMenuPosition(building.Collider);
        m_scale = Hud.Screen.ContextMenuScaleUpdater.GetScale();
        Transform.LocalScale = new(m_scale, m_scale, 1);
        // Letters never get smaller than they can be read.
        float letters = MathF.Max(1 / m_scale, 1);
        m_headerBackground.Transform.LocalScale = new(letters, letters, 1);
        InternalUpdate(building);
    }

    private void InternalUpdate(ClientBuilding building)
    {
        (m_indicators, m_showsNames) = (building.Indicators, ClientMainContext.BuildSettingInfoShowFlag);
        // Selection shows the header regardless of the setting, distance, type or top bar. For the
        // others the scale limit of 0.86 is reached at a camera distance of about 30, as 1.26 -
        // 0.1 * log2(30 - 14) = 0.86.
        bool hasHeader = Has(ClientBuildingIndicators.Selected)
            || (Has(ClientBuildingIndicators.HealthBar) && m_showsNames && m_scale >= LeastScaleWithNames
                && building.Prototype.Type != BuildingType.BU_TYPE_WALL && !IsUnderTopBar);
        m_headerBackground.SceneObject.SetActive(hasHeader);
        // The HealthBar indicator does not count here, only for the name above. A damaged building
        // shows its life bar even without it.
        m_lifeBar.SceneObject.SetActive(Has(ClientBuildingIndicators.Selected) || !building.IsHealthMax());
        m_labelTime.SceneObject.SetActive(Has(ProcessBits));
        // The first match wins, so a building under construction with low power shows LowPower.
        // Its time still shows, since that depends on ProcessBits.
        ShowStatus(Has(ClientBuildingIndicators.LowPowerIcon) ? IconStatus.LowPower
            : Has(ClientBuildingIndicators.DisconnectedIcon) ? IconStatus.Disconnected
            : Has(ClientBuildingIndicators.ConstructingIcon) ? IconStatus.Constructing
            : Has(ClientBuildingIndicators.UpgradingIcon) ? IconStatus.Upgrading
            : Has(ClientBuildingIndicators.RepairingIcon) ? IconStatus.Repairing : IconStatus.None);
    }

    /// <summary>
    /// An unchanged status keeps its icon; otherwise each update would build a new one and set its
    /// progress back to 0.
    /// </summary>
    private void ShowStatus(IconStatus status)
    {
        if (!Hud.Changed(ref m_currentIconStatus, status))
            return;
        if (m_iconStatus != null)
            SceneObject.Destroy(m_iconStatus.SceneObject);
        if (status == IconStatus.None)
            return;
        SceneObject template = status switch
        {
            IconStatus.Constructing => m_iconConstructingPrefab,
            IconStatus.Repairing => m_iconRepairingPrefab,
            IconStatus.Upgrading => m_iconUpgradingPrefab,
            IconStatus.LowPower => m_iconLowPowerPrefab,
            _ => m_iconDisconnectedPrefab,
        };
        m_iconStatus = LoomTools.AddChild(m_iconStatusAnchor, template)!.GetComponent<GUIBattleBuildingIconStatus>()!;
        m_iconStatus.Initiate(m_building!);
    }

    private void Refresh(ClientBuilding building)
    {
        // Levels count from 0, so level 0 is written as 1.
        if (Hud.Changed(ref m_upgradeLevel, building.UpgradeLevel))
            m_labelLevelValue.Text = ConvertUtils.IntToStr(m_upgradeLevel + 1);
        m_lifeBar.Value = building.NormalizedHealth;
        ShowQueue(building);
        // Whole seconds are compared, so the text is not rebuilt in each frame.
        if (Has(ProcessBits) && Hud.Changed(ref m_remainingTime, SecondsLeft(building)))
            m_labelTime.Text = GUIUtils.FormatTime(m_remainingTime);
    }

    /// <summary>
    /// While the building is processing, the rest of the duration counts: at a progress of 0.75 and
    /// 400 ticks, 100 ticks are left to convert. Otherwise the time is that of the unit training.
    /// </summary>
    private static int SecondsLeft(ClientBuilding building) => (building.States & ClientBuildingStates.Processing) != 0
        ? GUIUtils.ConvertTicksToSeconds((1 - building.Progress) * building.ProcessDuration)
        : Training.GetUnitTrainingLeftTime(building);

    /// <summary>
    /// Only a changed count touches the buttons; they read their entry themselves, so a different
    /// unit at the same index needs nothing here. With 3 entries and 5 buttons the last two are
    /// hidden, and entries beyond the number of buttons are not shown.
    /// </summary>
    private void ShowQueue(ClientBuilding building)
    {
        bool isShown = Has(ClientBuildingIndicators.UnitTrainingBar) && (BattleEntityUtils.IsOwnSide(building.Side) || Hud.IsWatching);
        if (!Hud.Changed(ref m_trainingQueueCount, isShown ? building.UnitTrainingQueue.Count : 0))
            return;
        m_panelQueueOrder.SceneObject.SetActive(m_trainingQueueCount > 0);
        for (int i = 0; i < m_buttonOrder.Length; i++)
        {
            m_buttonOrder[i].SceneObject.SetActive(i < m_trainingQueueCount);
            if (i < m_trainingQueueCount)
                m_buttonOrder[i].Initiate(building, i);
        }
        m_panelQueueOrder.Reposition();
    }
}

public class GUIBattleBuildingIconStatus : SceneComponent
{
    public ClientBuilding Building { get; private set; } = null!;

    public virtual void Initiate(ClientBuilding building) => Building = building;
}

public class GUIBattleBuildingProgressIconStatus : GUIBattleBuildingIconStatus
{
    [FromTemplate] private UISprite m_progressBar = null!;

    public UISprite ProgressBar => m_progressBar;

    public override void Initiate(ClientBuilding building)
    {
        base.Initiate(building);
        m_progressBar.FillAmount = 0;
    }

    protected override void OnUpdate()
    {
        if (!Building.IsDead)
            InternalUpdate();
    }

    /// <summary>
    /// Outside Processing the bar keeps its last fill.
    /// </summary>
    protected virtual void InternalUpdate()
    {
        if ((Building.States & ClientBuildingStates.Processing) != 0)
            ProgressBar.FillAmount = Building.Progress;
    }
}

public class GUIBattleBuildingRepairingIconStatus : GUIBattleBuildingProgressIconStatus
{
    /// <summary>
    /// Two waits must both be over, so the shorter share counts. Damage 30 ticks ago with a delay
    /// of 100 gives 0.3, and a finished repair interval gives 1; the bar shows 0.3.
    /// </summary>
    protected override void InternalUpdate()
    {
        if (Building.IsRepairing)
            ProgressBar.FillAmount = MathF.Min(
                ShareSince(Building.DamageLastTick, Hud.OwnSide.RepairDelay), ShareSince(Building.RepairLastTick, Building.RepairDuration));
    }

    /// <summary>
    /// A wait of zero or less counts as over, which also avoids a division by zero. The cast to
    /// float keeps the fraction that an integer division would drop.
    /// </summary>
    private static float ShareSince(int tick, int ticks) => ticks <= 0 ? 1 : Math.Clamp((ClientBattleContext.CurrentTick - (float)tick) / ticks, 0, 1);
}
