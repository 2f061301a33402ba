/*
 * Keeps the bars and badges above a unit in place and up to date. A pooled menu gets its unit in
 * Initiate; OnLateUpdate then moves and resizes it when a version number changes and calls Refresh
 * when its time has come. ShowParts stores the unit's indicators and shows or hides the parts by
 * them, and Refresh fills only the parts that these indicators name, so ShowParts has to run
 * first. The transport bar is not part of Refresh: it is filled when it appears and through
 * UpdateTransportBar.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>
/// Bars and badges above a unit. There are hundreds: one moves only when its unit or the camera has, reads its values ten times
/// a second, and hides its parts by putting them out of sight.
/// </summary>
public class GUIBattleUnitContextMenuUpdater : GUIBattleUpdater, INotDeactivatedReusable
{
    private const float HiddenDepth = 100000, RefreshSeconds = 0.1f;
    private const int BarFrame = 2;

    [FromTemplate] private UIProgressBar m_sliderLifeBar = null!;
    [FromTemplate] private UIProgressBar m_sliderEnergyBar = null!;
    [FromTemplate] private int m_barWidthOriginal = 32;
    [FromTemplate] private Color m_normalEnergyColor;
    [FromTemplate] private Color m_notEnoughEnergyColor;
    [FromTemplate] private Transform m_anchorLeft = null!;
    [FromTemplate] private Transform m_anchorRight = null!;
    [FromTemplate] private Transform m_group = null!;
    [FromTemplate] private UILabel m_labelGroupNumber = null!;
    [FromTemplate] private UISprite m_taskIcon = null!;
    [FromTemplate] private UISprite m_taskIcon2 = null!;

    /// <summary>By the number of the task, from 1.</summary>
    [FromTemplate] private string[] m_taskSpriteNames = [];
    [FromTemplate] private string m_hiddenSpriteName = "";
    [FromTemplate] private string m_buffSpriteName = "";
    [FromTemplate] private GUIBattleUnitTransportBar m_transportBar = null!;

    private ClientUnit? m_unit;
    private ClientUnitIndicators m_indicators;
    private ClientUnitTaskType m_task;
    private int m_version, m_barWidth;
    private float m_nextRefresh, m_taskIcon2X;

    public void PoolPrecreate() => PoolDeactivate();

    public void PoolActivate() => Enabled = true;

    /// <summary>
    /// The scene object itself is not deactivated, so disabling the component stops the updates and
    /// ShowParts(0) moves the parts out of sight.
    /// </summary>
    public void PoolDeactivate()
    {
        m_unit = null;
        Enabled = false;
        ShowParts(0);
    }

    /// <summary>
    /// The reset version makes OnLateUpdate place the menu at once. Refresh is called again after
    /// ShowParts because only then are the new unit's indicators known, and the transport bar is
    /// filled explicitly because ShowParts skips it if the indicator was already set.
    /// </summary>
    public void Initiate(ClientUnit unit)
    {
        m_unit = unit;
        m_task = ClientUnitTaskType.Undefined;
        m_version = -1;
        OnLateUpdate();
        ShowParts(unit.Indicators);
        Refresh(unit);
        UpdateLifeColor();
        UpdateTransportBar(true);
    }

    public void ForcedUpdate()
    {
        if (m_unit == null || m_unit.Indicators == m_indicators)
            return;
        ShowParts(m_unit.Indicators);
        Refresh(m_unit);
    }

    public void UpdateLifeColor()
    {
        if (m_unit != null)
            m_sliderLifeBar.Foreground!.Color = Hud.LifeColor(m_unit.Side);
    }

    public void UpdateTransportBar(bool isInitial)
    {
        if (m_unit == null || !Has(ClientUnitIndicators.TransportBar))
            return;
        m_transportBar.SetSize(m_unit.Prototype.Capacity);
        m_transportBar.UpdateBar(m_unit);
    }

    /// <summary>
    /// Leaves the parts where they are; PoolDeactivate is what hides them.
    /// </summary>
    public void Close() => m_unit = null;

    /// <summary>
    /// Must run before ShowParts moves the second icon for the first time, or the place from the
    /// template would be lost.
    /// </summary>
    protected override void OnCreated() => m_taskIcon2X = m_taskIcon2.Transform.LocalPosition.X;

    protected override void OnLateUpdate()
    {
        if (m_unit == null)
            return;
        // The larger version stands for both camera and unit, so one comparison is enough. This
        // needs versions that rise across both: with the camera at 50, a unit going from 40 to 41
        // would not be noticed.
        if (Hud.Changed(ref m_version, Math.Max(Hud.Screen.BattlefieldCamera.TransformVersion, m_unit.MoveEngine.Version)))
        {
            Transform.Position = GUIBattleContextMenuScaleUpdater.GetContextMenuPosition(m_unit.Collider);
            // At a scale of 1.2, a BarScale of 1 and an original width of 32, the product 38.4 is
            // cut to 38.
            Resize((int)(Hud.Screen.ContextMenuScaleUpdater.GetScale() * m_unit.PrefabSettings.BarScale * m_barWidthOriginal));
        }
        if (Clock.Time >= m_nextRefresh)
            Refresh(m_unit);
    }

    /// <summary>
    /// Only Z changes, so a part keeps its place on the screen and can be moved with MoveTo while
    /// hidden.
    /// </summary>
    private static void Show(Transform part, bool isShown) => part.LocalPosition = part.LocalPosition with { Z = isShown ? 0 : HiddenDepth };

    private static void MoveTo(Transform part, float x) => part.LocalPosition = part.LocalPosition with { X = x };

    private bool Has(ClientUnitIndicators bits) => (m_indicators & bits) != 0;

    /// <summary>
    /// A width of 38 gives a foreground of 36 inside the frame and anchors at -19 and 19. Cutting
    /// to whole numbers means that small scale changes often end at the early return.
    /// </summary>
    private void Resize(int width)
    {
        if (!Hud.Changed(ref m_barWidth, width))
            return;
        m_sliderLifeBar.Background!.Width = m_sliderEnergyBar.Background!.Width = width;
        m_sliderLifeBar.Foreground!.Width = m_sliderEnergyBar.Foreground!.Width = width - BarFrame;
        MoveTo(m_anchorLeft, -width / 2f);
        MoveTo(m_anchorRight, width / 2f);
    }

    private void ShowParts(ClientUnitIndicators indicators)
    {
        // Has reads m_indicators, so the old state must be taken before the next line overwrites
        // it.
        bool hadTransportBar = Has(ClientUnitIndicators.TransportBar);
        m_indicators = indicators;
        Show(m_sliderLifeBar.Transform, Has(ClientUnitIndicators.HealthBar));
        Show(m_sliderEnergyBar.Transform, Has(ClientUnitIndicators.EnergyBar));
        Show(m_group, Has(ClientUnitIndicators.GroupIcon));
        Show(m_taskIcon.Transform, Has(ClientUnitIndicators.TaskIcon));
        // Hiding and buff share the second icon; with both set, the buff's sprite wins.
        Show(m_taskIcon2.Transform, Has(ClientUnitIndicators.HideIcon | ClientUnitIndicators.Buff));
        Show(m_transportBar.Transform, Has(ClientUnitIndicators.TransportBar));
        m_taskIcon2.SpriteName = Has(ClientUnitIndicators.Buff) ? m_buffSpriteName : m_hiddenSpriteName;
        // Without a task icon the second one moves into its place, so no gap is left; with one it
        // returns to its own position.
        MoveTo(m_taskIcon2.Transform, Has(ClientUnitIndicators.TaskIcon) ? m_taskIcon2X : m_taskIcon.Transform.LocalPosition.X);
        if (!hadTransportBar)
            UpdateTransportBar(true);
    }

    private void Refresh(ClientUnit unit)
    {
        // Counted from now and not from the last due time, so a forced Refresh also puts off the
        // next regular one.
        m_nextRefresh = Clock.Time + RefreshSeconds;
        if (Has(ClientUnitIndicators.HealthBar))
            m_sliderLifeBar.Value = unit.NormalizedHealth;
        if (Has(ClientUnitIndicators.EnergyBar))
        {
            m_sliderEnergyBar.Value = unit.NormalizedEnergy;
            m_sliderEnergyBar.Foreground!.Color = unit.IsEnoughEnergy ? m_normalEnergyColor : m_notEnoughEnergyColor;
        }
        // A unit without a group leaves the old number in the label.
        if (Has(ClientUnitIndicators.GroupIcon) && unit.Group is { } group)
            m_labelGroupNumber.Text = ConvertUtils.IntToStr(group.Index);
        if (Has(ClientUnitIndicators.TaskIcon) && Hud.Changed(ref m_task, unit.TaskType))
            ShowTask();
    }

    /// <summary>
    /// Task 1 takes entry 0. A number outside the array gives null instead of an exception and is
    /// logged, once per change of task because the caller compares first.
    /// </summary>
    private void ShowTask()
    {
        string? sprite = m_taskSpriteNames.ElementAtOrDefault((int)m_task - 1);
        if (sprite == null)
            SCDebug.Error($"GUIBattleUnitContextMenuUpdater::Illegal value of task (task={m_task})");
        m_taskIcon.SpriteName = sprite ?? "";
    }
}

/// <summary>A slot for each unit of weight that a transport holds, in a row of fixed width.</summary>
public class GUIBattleUnitTransportBar : SceneComponent
{
    private const float SlotsAtFullSize = 20;

    [FromTemplate] private SceneObject m_proto = null!;
    [FromTemplate] private UIGrid m_grid = null!;
    [FromTemplate] private UILabel m_label = null!;

    private readonly List<BarItem> m_items = [];

    /// <summary>
    /// Must run before UpdateBar, which fills only the slots that exist. A size below 1 or equal to
    /// the present one changes nothing; any other size rebuilds the whole row.
    /// </summary>
    public void SetSize(int slots)
    {
        if (slots < 1 || slots == m_items.Count)
            return;
        foreach (BarItem item in m_items)
            SceneObject.Destroy(item.Item);
        m_items.Clear();
        while (m_items.Count < slots)
        {
            SceneObject slot = LoomTools.AddChild(m_grid.SceneObject, m_proto)!;
            slot.SetActive(true);
            // The slot template needs children with exactly these two names, the first for
            // infantry and the second for other cargo.
            m_items.Add(new(slot, slot.Transform.Find("foreground_1")!.SceneObject, slot.Transform.Find("foreground_2")!.SceneObject));
        }
        m_grid.Reposition();
        // The row keeps its width by stretching: 10 slots are drawn at twice their width, 20 as
        // they are and 40 at half.
        m_grid.Transform.LocalScale = new(SlotsAtFullSize / slots, 1, 1);
    }

    /// <summary>
    /// Slots count weight, the label counts units. Infantry of weight 1 and a vehicle of weight 3
    /// in 6 slots fill one slot as infantry and three as other, clear two and write 2. Weight
    /// beyond the last slot is not drawn, but its unit is still counted. A missing list means an
    /// empty transport.
    /// </summary>
    public void UpdateBar(ClientUnit unit)
    {
        int slot = 0, aboard = 0;
        foreach (UnitType cargo in unit.TransferList ?? [])
        {
            aboard++;
            bool isInfantry = cargo.Category == UnitType.UNIT_CATEGORY_INFANTRY;
            for (int i = 0; i < cargo.Weight && slot < m_items.Count; i++)
                m_items[slot++].Fill(isInfantry, !isInfantry);
        }
        while (slot < m_items.Count)
            m_items[slot++].Fill(false, false);
        m_label.Text = ConvertUtils.IntToStr(aboard);
    }

    private readonly record struct BarItem(SceneObject Item, SceneObject ForeGround1, SceneObject ForeGround2)
    {
        public void Fill(bool withInfantry, bool withOther)
        {
            ForeGround1.SetActive(withInfantry);
            ForeGround2.SetActive(withOther);
        }
    }
}
