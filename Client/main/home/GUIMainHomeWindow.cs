/*
 * Runs the home page: its faction texts and stage, its shortcuts, and its animations, which it
 * passes on to the main window. OnActivated and ShowLand both prepare the stage through
 * ShowFaction, but only ShowLand turns on the opening animation and hides header and menu for it.
 * The stage is switched separately from the page, so OnClose leaves it standing until HideLand.
 * Enabling and disabling the page turn the guide on and off.
 */
namespace com.stonecrow.vyr.scenes.main.gui.home;

using static AnimationControl;

/// <summary>The page that every way back ends at. It moves together with header and menu, and the guide speaks only while it is shown.</summary>
public sealed class GUIMainHomeWindow : GUIMainAbstractWindow
{
    private const int ConfederationText = 41004, ConfederationMotto = 41005, ResistanceText = 41006, ResistanceMotto = 41007;

    [FromTemplate] private SceneObject m_itemQuanEffect = null!;
    [FromTemplate] private SceneObject m_feedback = null!;
    [FromTemplate] private SceneObject m_feedbackRed = null!;
    [FromTemplate] private UILabel m_factionName = null!;
    [FromTemplate] private UILabel m_motto = null!;
    [FromTemplate] private SceneObject m_confederationStage = null!, m_resistanceStage = null!;

    /// <summary>
    /// Null until ShowFaction first runs; after that the same clone is reused.
    /// </summary>
    private SceneObject? m_stage;
    /// <summary>
    /// Set by ShowLand and never reset, so every opening after the first ShowLand is animated.
    /// </summary>
    private bool m_followsPage;

    /// <summary>
    /// Gives null when there is no screen, so that enabling and disabling the page work without
    /// one.
    /// </summary>
    private static GUIMainTutorialWindow? Guide => ClientMainContext.Screen == null ? null : ClientMainContext.Screen.GUIMainTutorialWindow;

    public override void OnActivated()
    {
        SceneObject.SetActive(true);
        ShowFaction();
    }

    public void OnClose() => SceneObject.SetActive(false);

    /// <summary>The page that is left fades out over the land; the menu comes afterwards.</summary>
    public void ShowLand()
    {
        m_followsPage = true;
        ShowFaction();
        Dispatcher.MainWindow.GetComponent<UIPanel>()!.Alpha = 0;
    }

    /// <summary>Once a page has faded in over it, unless the player is on the way back.</summary>
    public void HideLand()
    {
        if (m_stage != null && !IsActive && !WindowTab.Toggle.Value)
            m_stage.SetActive(false);
    }

    public void OnClickBtnShop()
    {
        SCDebug.Info(nameof(OnClickBtnShop));
        GUIMainWindowHelper.SelectMainMenu("shop;cash");
        MainTracking.Menu(CustomEvent.panel_store_click);
    }

    public void OnClickBtnFeedback()
    {
        PlatformServices.Accounts.OpenUrl(ClientConfiguration.FeedbackUrl, "v2");
        MainTracking.Menu(CustomEvent.panel_feedback_click, FeedbackUtil.IsRed ? MainTracking.Yes : MainTracking.No);
    }

    public void SetAnimationType(PanelAniType aniType)
    {
        // The main window takes the type as it is, while the page translates it: left and right
        // become Full_Panel, all others Full_Panel_No_Exit.
        Dispatcher.MainWindow.PanelAnimationCtrl!.AnimationType = aniType;
        PanelAnimationCtrl!.AnimationType =
            aniType is PanelAniType.Main_Panel_Left or PanelAniType.Main_Panel_right ? PanelAniType.Full_Panel : PanelAniType.Full_Panel_No_Exit;
    }

    /// <summary>As the first page it has the loading picture fade out over it instead.</summary>
    public override void PlayOpenAni(Action? callback)
    {
        if (!m_followsPage)
        {
            // The callback must run even though nothing is animated, or a caller that waits for
            // the end of the opening would never go on.
            callback?.Invoke();
            return;
        }
        base.PlayOpenAni(callback);
        Dispatcher.MainWindow.PlayOpenAni(null);
    }

    public override void PlayCloseAni(Action? callback)
    {
        base.PlayCloseAni(callback);
        // The main window gets no callback, as the page's own animation already carries it;
        // passing it twice could run it twice.
        Dispatcher.MainWindow.PlayCloseAni(null);
    }

    protected override void OnCreated()
    {
        // These two listen until destruction, so the effect is switched even while the page is
        // hidden. The red mark listens only while the page is enabled and is therefore refreshed
        // on each enabling.
        EventManager.AddListener(EventID.ShowQuanEffectShow, ShowQuanEffect);
        EventManager.AddListener(EventID.HideQuanEffectShow, HideQuanEffect);
        // Settled once at creation; a later change of the configuration does not reach the button.
        m_feedback.SetActive(!ClientConfiguration.IsAudit && ClientConfiguration.FeedbackUrl != "");
    }

    protected override void OnEnabled()
    {
        if (Guide != null)
            Guide.TurnOn();
        EventManager.AddListener(EventID.ClickRedPoint, UpdateRed);
        UpdateRed(null);
    }

    protected override void OnDisabled()
    {
        if (Guide != null)
            Guide.TurnOff();
        EventManager.SafeRemoveListener(EventID.ClickRedPoint, UpdateRed);
    }

    protected override void OnDestroyed()
    {
        EventManager.SafeRemoveListener(EventID.ShowQuanEffectShow, ShowQuanEffect);
        EventManager.SafeRemoveListener(EventID.HideQuanEffectShow, HideQuanEffect);
    }

    private void ShowFaction()
    {
        var isConfederation = ClientContext.ActiveProfile!.Fraction.Id == Fraction.CONFEDERATION_ID;
        m_factionName.Text = Texts.Get(isConfederation ? ConfederationText : ResistanceText);
        m_motto.Text = Texts.Get(isConfederation ? ConfederationMotto : ResistanceMotto);
        if (m_stage == null)
            m_stage = SceneObject.Clone(isConfederation ? m_confederationStage : m_resistanceStage, null, false);
        m_stage.SetActive(true);
    }

    private void UpdateRed(Dictionary<string, object?>? args) => m_feedbackRed.SetActive(FeedbackUtil.IsRed);

    private void ShowQuanEffect(Dictionary<string, object?>? args) => m_itemQuanEffect.SetActive(true);

    private void HideQuanEffect(Dictionary<string, object?>? args) => m_itemQuanEffect.SetActive(false);
}
