/*
 * Gives a watcher a panel of economy figures for each alliance, toggles for visibility and
 * colours, and a button that lifts the camera. The controller hands alliances to their items,
 * which hand sides to their rows; items and rows then read the battle's figures in their own
 * updates. Folding goes the other way: an item's expand button calls the controller, which folds
 * or opens all items together. Whatever opens or closes ends in the controller's Reposition, so
 * that the nested tables and the outer one stay in step.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.replay;

/// <summary>For those who only watch: a panel for each alliance, what is seen, and from how high.</summary>
public class GUIBattleOBControler : SceneComponent
{
    [FromTemplate] private GUIBattleAllianceItem[] m_battleAllianceItems = [];

    /// <summary>Pairs of no and yes.</summary>
    [FromTemplate] private UIToggle[] m_visibleToggles = [], m_colorToggles = [];
    [FromTemplate] private GUIBattleCameraFullScreen m_buttonFullScreen = null!;
    [FromTemplate] private UITable m_table = null!;

    public void Initiate()
    {
        SceneObject.SetActive(Hud.IsWatching && !ClientBattleContext.IsFriendOB);
        if (!SceneObject.ActiveSelf)
            return;
        // Zip stops at the shorter list. Items left without an alliance are hidden by Show in the
        // next loop, which therefore covers all of them.
        foreach (var (item, alliance) in m_battleAllianceItems.Zip(ClientBattleContext.Alliances.Values))
            item.Initiate(alliance);
        foreach (GUIBattleAllianceItem item in m_battleAllianceItems)
            item.Show();
        Bind(m_visibleToggles, ClientBattleContext.GlobalVisible, isOn => ClientBattleContext.GlobalVisible = isOn);
        Bind(m_colorToggles, ClientBattleContext.AllianceColor, isOn => ClientBattleContext.AllianceColor = isOn);
        m_buttonFullScreen.Initiate(OnFullScreenChanged);
    }

    public void ShowAndExpand() => Array.ForEach(m_battleAllianceItems, item => item.ShowAndExpand());

    public void HideAndTurn() => Array.ForEach(m_battleAllianceItems, item => item.HideAndTurn());

    /// <summary>
    /// Exists serves as a search that stops at the first item that has the side; its result isn't
    /// needed.
    /// </summary>
    public void RefreshBoosts(int sideId) => Array.Exists(m_battleAllianceItems, item => item.RefreshBoosts(sideId));

    /// <summary>Rows have opened or closed.</summary>
    public void Reposition()
    {
        // The inner tables are laid out at once and the outer one is only marked, so it measures
        // items that already have their new height.
        foreach (GUIBattleAllianceItem item in m_battleAllianceItems)
            item.Reposition();
        m_table.RepositionNext = true;
    }

    private static void Bind(UIToggle[] pair, bool value, Action<bool> change)
    {
        // The matching toggle is set before the handler is attached, so that showing the present
        // value doesn't write it back through the new handler. Listening to the yes toggle is
        // enough, as its own value is the answer.
        pair[value ? 1 : 0].Value = true;
        pair[1].Changed = () => change(pair[1].Value);
    }

    private void OnFullScreenChanged()
    {
        // Entering the full view folds the panels and the replay controls; leaving it doesn't open
        // them again.
        if (!ClientBattleContext.FullScreenCamera)
            return;
        HideAndTurn();
        Hud.GUI2D.ReplayControler.HideAndTurn();
    }
}

/// <summary>An alliance's totals, and below them a row for each of its sides.</summary>
public class GUIBattleAllianceItem : SceneComponent
{
    private const int IncomeText = 300107;

    [FromTemplate] private GUIBattleOBControler m_controler = null!;
    [FromTemplate] private GUIBattleSideItem[] m_battleSideItems = [];
    [FromTemplate] private UILabel m_labelResource = null!;
    [FromTemplate] private UILabel m_labelControlPoints = null!;
    [FromTemplate] private UILabel m_labelResourceSpeed = null!;
    [FromTemplate] private UISprite m_arrow = null!;
    [FromTemplate] private SceneObject m_buttonExpand = null!;
    [FromTemplate] private UITable m_side = null!;

    private ClientBattleAlliance? m_battleAlliance;
    /// <summary>
    /// The gold of -1 differs from a sum of zeros, so the labels are written on the first update
    /// even when the alliance has nothing.
    /// </summary>
    private (int Gold, int Points, int PointsMax, int Income) m_totals = (-1, 0, 0, 0);

    public void Initiate(ClientBattleAlliance alliance)
    {
        m_battleAlliance = alliance;
        foreach (var (row, side) in m_battleSideItems.Zip(alliance.Sides))
            row.Initiate(side);
        // The state of this item's own table decides the direction, but the call goes to the
        // controller and so folds or opens every alliance.
        PointerListener.Of(m_buttonExpand).Click = _ => (m_side.SceneObject.ActiveSelf ? m_controler.HideAndTurn : (Action)m_controler.ShowAndExpand)();
    }

    public void Show()
    {
        SceneObject.SetActive(m_battleAlliance != null);
        // The sums of one side are its own figures.
        m_buttonExpand.SetActive(m_battleAlliance?.Sides.Count > 1);
        Array.ForEach(m_battleSideItems, row => row.Show());
        ShowAndExpand();
    }

    public void ShowAndExpand() => Expand(true);

    public void HideAndTurn()
    {
        // Details are closed before the table is hidden, so that rows come back without them when
        // it opens again.
        Array.ForEach(m_battleSideItems, row => row.CloseDetail());
        Expand(false);
    }

    public bool RefreshBoosts(int sideId)
    {
        // Rows without a side answer -1 as their id. The returned bool tells the controller
        // whether it can stop searching.
        if (!Array.Find(m_battleSideItems, row => row.GetSideId() == sideId).IsAlive(out var found))
            return false;
        found.RefreshBoosts();
        return true;
    }

    public void Reposition() => m_side.Reposition();

    protected override void OnUpdate()
    {
        (int Gold, int Points, int PointsMax, int Income) totals = default;
        foreach (ClientBattleSide client in m_battleAlliance!.Sides)
        {
            BattleSide side = client.BattleSide;
            // A failed side's gold is left out, while its points and income still count: 500 of a
            // failed side and 300 of another make 300. The failed side's own row shows dashes.
            int gold = GUIBattleSideItem.IsAlive(side) ? side.Gold : 0;
            totals = (totals.Gold + gold, totals.Points + side.Cp, totals.PointsMax + side.HQUnitsTotal, totals.Income + side.Income);
        }
        if (!Hud.Changed(ref m_totals, totals))
            return;
        m_labelResource.Text = ConvertUtils.IntToStr(totals.Gold);
        m_labelControlPoints.Text = $"{totals.Points}/{totals.PointsMax}";
        m_labelResourceSpeed.Text = Texts.Format(IncomeText, totals.Income);
    }

    private void Expand(bool isOpen)
    {
        m_side.SceneObject.SetActive(isOpen);
        m_arrow.Flip = isOpen ? SpriteFlip.Vertical : SpriteFlip.None;
        m_controler.Reposition();
    }
}

/// <summary>A side's economy; a tap takes its view.</summary>
public class GUIBattleSideItem : SceneComponent
{
    private const int FramesBetweenRefreshes = 30;

    [FromTemplate] private GUIBattleOBControler m_controler = null!;
    [FromTemplate] private UISprite m_spriteFraction = null!;
    [FromTemplate] private UILabel m_labelPlayerName = null!;
    [FromTemplate] private UILabel m_labelGold = null!;
    [FromTemplate] private UILabel m_labelEnergy = null!;
    [FromTemplate] private UILabel m_labelControlPoints = null!;
    [FromTemplate] private SceneObject m_spriteSelected = null!;
    [FromTemplate] private UIButton m_buttonSelect = null!;
    [FromTemplate] private UIButton m_detailBtn = null!;
    [FromTemplate] private GUIBattleOBBoosts m_obBoosts = null!;

    private ClientBattleSide? m_battleSide;
    /// <summary>
    /// Counted up after the test, so the first update fills the labels at once and later ones do so
    /// every 30 frames.
    /// </summary>
    private int m_frames;

    public static bool IsAlive(BattleSide side) => !side.Fail;

    public int GetSideId() => m_battleSide?.Id ?? -1;

    public void Initiate(ClientBattleSide side)
    {
        m_battleSide = side;
        m_spriteFraction.SpriteName = GUIUtils.GetFractionIcon(side.Fraction);
        m_labelPlayerName.Text = Hud.ColoredName(side, side.Name);
        m_buttonSelect.Clicked = Select;
        m_detailBtn.Clicked = () => ShowDetail(!m_obBoosts.SceneObject.ActiveSelf);
    }

    public void Show() => SceneObject.SetActive(m_battleSide != null);

    public void CloseDetail() => ShowDetail(false);

    public void RefreshBoosts() => m_obBoosts.Refresh();

    protected override void OnUpdate()
    {
        bool isSelected = GetSideId() == Hud.OwnSide.Id;
        m_spriteSelected.SetActive(isSelected);
        // When the view passes to another side, this row gives up its detail. The check runs each
        // frame, ahead of the slower refresh of the figures.
        if (!isSelected && m_obBoosts.SceneObject.ActiveSelf)
            CloseDetail();
        if (m_frames++ % FramesBetweenRefreshes != 0)
            return;
        BattleSide side = m_battleSide!.BattleSide;
        m_labelGold.Text = IsAlive(side) ? ConvertUtils.IntToStr(side.Gold) : "--";
        m_labelEnergy.Text = $"{side.EnergyDemand}/{side.EnergySupply}";
        m_labelControlPoints.Text = $"{side.Cp}/{side.HQUnitsTotal}";
    }

    private void Select()
    {
        // A row without a side, or with one of another class, can't be taken as the own side and
        // is left alone.
        if (m_battleSide is not ClientBattleSideOwn side)
            return;
        // The client's side and the battle's side are set together, so that both name the same
        // one.
        ClientBattleContext.OwnSide = side;
        Hud.Battle.OwnSide = side.BattleSide;
    }

    private void ShowDetail(bool isOpen)
    {
        m_obBoosts.SceneObject.SetActive(isOpen);
        if (isOpen)
        {
            // Selecting comes before the boosts are shown, because the update closes the detail of
            // a row that isn't selected.
            Select();
            m_obBoosts.Show(m_battleSide!.BattleSide);
        }
        m_controler.Reposition();
    }
}

/// <summary>Lifts the camera to see the whole map, and lowers it again.</summary>
public class GUIBattleCameraFullScreen : SceneComponent
{
    private const int MoveMilliseconds = 500;

    private Action? m_onClick;

    public void Initiate(Action onClick) => m_onClick = onClick;

    public void OnClick()
    {
        // The flag flips first; the camera move, the sprite and the callback all depend on its new
        // value.
        ClientBattleContext.FullScreenCamera = !ClientBattleContext.FullScreenCamera;
        if (ClientBattleContext.FullScreenCamera)
            Hud.Screen.BattlefieldCamera.MoveToTop(MoveMilliseconds, BattlefieldCameraMovementMeasure.BySystemTime);
        else
            Hud.Screen.BattlefieldCamera.MoveToDefault(MoveMilliseconds, BattlefieldCameraMovementMeasure.BySystemTime);
        ShowState();
        m_onClick?.Invoke();
    }

    protected override void OnFirstUpdate()
    {
        Hud.Screen.BattlefieldCamera.SetFarClipForTop();
        ShowState();
    }

    /// <summary>
    /// The sprite and the button's normal sprite get the same name, so that the button's own state
    /// agrees with what is drawn.
    /// </summary>
    private void ShowState() =>
        GetComponent<UISprite>()!.SpriteName = GetComponent<UIButton>()!.NormalSprite = ClientBattleContext.FullScreenCamera ? "btn_09" : "btn_08";
}
