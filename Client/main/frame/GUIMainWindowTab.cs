namespace com.stonecrow.vyr.scenes.main.gui;

using static AnimationControl;

/// <summary>
/// A toggle of the menu that owns one page. The page is made with the tab when the tab has a template for it, else when it is
/// first shown. A closed one shows a lock, and says why when it is clicked; where the menu marks it as closed it has no page at all.
/// </summary>
/// <param name="trackedAs">What the analytics call a visit of the page; null for none.</param>
public abstract class GUIMainWindowTab(GUIWindowType windowType, string? trackedAs = null) : SceneComponent
{
    private const string NotOpenText = "暂未开放";

    [FromTemplate(Optional = true)] private SceneObject? m_panelPrefab;
    [FromTemplate(Optional = true)] private GUIMainNewChatUnreadIndicator? m_indicatorUnread;
    [FromTemplate(Optional = true)] private SceneObject? m_redPoint;
    [FromTemplate(Optional = true)] private SceneObject? m_closedLook;
    [FromTemplate] private int m_localizationStringId;
    [FromTemplate] private bool m_isClosed;

    // Not null while the page is on its way.
    private Action? m_onPanelCreated;

    public GUIWindowType WindowType => windowType;
    public UIToggle Toggle { get; private set; } = null!;
    public GUIMainAbstractWindow? Window { get; private set; }
    public SceneObject? Panel => Window == null ? null : Window.SceneObject;

    /// <summary>The text of the page's title.</summary>
    public int HeaderStringId => m_localizationStringId;

    /// <summary>What a player reads instead of its page; null when it is open. Asked again whenever he rises in rank.</summary>
    public virtual string? ClosedBecause => m_isClosed ? FixedTexts.Get(NotOpenText) : null;

    /// <summary>Its page has been shown at least once.</summary>
    public bool IsActive { get; set; }

    protected static GUIMainDispatcher Dispatcher => ClientMainContext.Screen.GUIDispatcher;

    protected GUIMainNewChatUnreadIndicator? Badge => m_indicatorUnread;

    /// <summary>Removed with the tab.</summary>
    protected MessageListeners Messages { get; } = new();

    /// <summary>The page needs the whole screen.</summary>
    protected virtual bool HidesMainWindow => false;

    public void UpdateAvailability()
    {
        var isOpen = ClosedBecause == null;
        Toggle.Enabled = isOpen;
        if (m_closedLook != null)
            m_closedLook.SetActive(!isOpen);
    }

    /// <summary>Whether there was something to say.</summary>
    public bool SayWhyClosed()
    {
        if (ClosedBecause is not { } reason)
            return false;
        MainUI.Say(reason);
        return true;
    }

    /// <summary>Makes the page where it is missing, and shows or hides it. Requests that come during its load wait for the same page.</summary>
    public void CreatePanel(Action? onCreated, bool show)
    {
        if (Window != null)
        {
            Window.SceneObject.SetActive(show);
            onCreated?.Invoke();
            return;
        }
        var isLoading = m_onPanelCreated != null;
        m_onPanelCreated += () => CreatePanel(onCreated, show);
        if (!isLoading)
            GUIWindowHelper.Instance.CreatePanel<GUIMainAbstractWindow>(windowType, Dispatcher.GUIRoot, OnPanelLoaded, false);
    }

    protected override void OnCreated()
    {
        if (ClientMainContext.IsWarm)
            return;
        SetBadge(0);
        SetRedPoint(false);
        Toggle = GetComponent<UIToggle>()!;
        PointerListener.Of(SceneObject).Click += _ => SayWhyClosed();
        if (!m_isClosed)
            JoinMenu();
        SetUp();
        EventManager.AddListener(EventID.MessageLevelUp, OnLevelUp);
        UpdateAvailability();
    }

    protected override void OnDestroyed()
    {
        Messages.Clear();
        EventManager.SafeRemoveListener(EventID.MessageLevelUp, OnLevelUp);
    }

    /// <summary>What the kind of tab adds at its creation.</summary>
    protected virtual void SetUp()
    {
    }

    /// <summary>Its page has become the active one.</summary>
    protected virtual void OnActivated()
    {
        Dispatcher.ActiveWindow = Window;
        Dispatcher.MainWindow.HeaderStringId = m_localizationStringId;
        Dispatcher.MainWindow.SceneObject.SetActive(!HidesMainWindow);
        Window!.OnActivated();
        if (trackedAs != null)
            MainTracking.Menu(trackedAs);
    }

    /// <summary>Its page is gone; the next one is activated afterwards.</summary>
    protected virtual void OnDeactivated()
    {
    }

    protected void SetBadge(int count)
    {
        if (m_indicatorUnread != null)
            m_indicatorUnread.SetCount(count, false);
    }

    protected void SetRedPoint(bool isShown)
    {
        if (m_redPoint != null)
            m_redPoint.SetActive(isShown);
    }

    /// <summary>For a page that has to be there before it is first shown.</summary>
    protected void Preload()
    {
        if (!m_isClosed)
            CreatePanel(null, false);
    }

    /// <summary>For <see cref="ClosedBecause"/>: null from that rank on.</summary>
    protected static string? BelowRank(int rankId) => MainUI.Player.Rank.Id < rankId ? OpensAt(rankId) : null;

    protected static string OpensAt(int rankId) => FixedTexts.Format("等级{0}级解锁", rankId);

    private void OnLevelUp(Dictionary<string, object?>? args) => UpdateAvailability();

    private void JoinMenu()
    {
        Toggle.Changed += OnToggle;
        Dispatcher.AddTab(this);
        if (m_panelPrefab == null)
            return;
        var page = LoomTools.AddChildWithoutLayerChange(Dispatcher.GUIRoot, m_panelPrefab)!;
        InitiateWindow(page.GetComponent<GUIMainAbstractWindow>()!);
        page.SetActive(false);
    }

    private void InitiateWindow(GUIMainAbstractWindow page)
    {
        Window = page;
        Dispatcher.AddPage(page);
        page.Initiate(this);
    }

    private void OnPanelLoaded(GUIMainAbstractWindow page)
    {
        InitiateWindow(page);
        var waiting = m_onPanelCreated!;
        m_onPanelCreated = null;
        waiting();
    }

    private void OnToggle()
    {
        if (!Toggle.Value)
            return;
        var current = Dispatcher.CurrentTab;
        if (current == null || current == this)
        {
            RealShow();
            return;
        }
        if (current.Window is GUIMainHomeWindow home)
            home.SetAnimationType(windowType == GUIWindowType.PVP ? PanelAniType.Main_Panel_Left : PanelAniType.Main_Panel_Normal);
        if (Window is GUIMainHomeWindow next)
            next.ShowLand();
        current.Window!.PlayCloseAni(RealShow);
    }

    private void RealShow() => CreatePanel(Show, Toggle.Value);

    private void Show()
    {
        // Another tab was chosen while this page was on its way.
        if (!Toggle.Value)
        {
            Panel!.SetActive(Dispatcher.CurrentTab == this);
            return;
        }
        if (Dispatcher.CurrentTab.IsAlive(out var previous) && previous != this)
            previous.Leave();
        Dispatcher.CurrentTab = this;
        IsActive = true;
        OnActivated();
        Window!.PlayOpenAni(Dispatcher.HomeWindow.HideLand);
    }

    private void Leave()
    {
        Toggle.Reset();
        Panel!.SetActive(false);
        OnDeactivated();
    }
}

/// <summary>A tab whose icon lights up while its page is shown: the sprites are the name with "01" and "02" behind it.</summary>
public abstract class GUIMainWindowIconTab(GUIWindowType windowType, string trackedAs, string iconName) : GUIMainWindowTab(windowType, trackedAs)
{
    [FromTemplate] private UISprite sp1 = null!;

    protected override void SetUp() => sp1.SpriteName = iconName + "01";

    protected override void OnActivated()
    {
        base.OnActivated();
        sp1.SpriteName = iconName + "02";
    }

    protected override void OnDeactivated() => sp1.SpriteName = iconName + "01";
}
