/*
 * Lets the player sign in through a messenger, Apple or as a guest, once he has ticked the
 * consent. A button's click reaches Login with its platform; the override here checks the tick and
 * records the click, then hands over to the base class, which stores the choice and closes the
 * window. The four links to the terms record a click and open a page, without touching the tick.
 * Age12Window is a plain sheet that one of the buttons opens.
 */
namespace com.stonecrow.vyr.scenes.logon.gui;

/// <summary>The players' login window. Nobody gets past it without consent to the terms.</summary>
public class GUILoginWindow : LoginWindowBase
{
    [FromTemplate] private GUIButtonClickAction mAppleLogin = null!;
    [FromTemplate] private UIToggle m_toggle = null!;
    [FromTemplate] private GUIButtonClickAction m_age12Btn = null!;
    [FromTemplate] private Age12Window m_age12Window = null!;

    public override void Show(Action onCloseAction, bool showNewProtocol)
    {
        base.Show(onCloseAction, showNewProtocol);
        // Elsewhere guests are only for those who review the program.
        m_guestLogin.SceneObject.SetActive(PlatformServices.Accounts.OffersGuests || ClientConfiguration.IsAudit);
        // Runs at each showing, so the button follows what the platform reports at that moment.
        mAppleLogin.SceneObject.SetActive(PlatformServices.Accounts.IsPlatformInstalled(ePlatform.ePlatform_Apple));
        if (showNewProtocol)
            LoginCtrl.ShowProtocolChangedTips();
    }

    /// <summary>Tells the player when he hasn't.</summary>
    public bool Agreed()
    {
        if (!m_toggle.Value)
            FloatingMessage.Show(LuaManager.Instance.GetI18n("mustRead"));
        return m_toggle.Value;
    }

    public void LoginApple() => Login(ePlatform.ePlatform_Apple);

    public void toogleChange(bool isOn) => Track(CustomEvent.panel_login_agree_click, isOn ? "true" : "false");

    public void AgreeUserProtocol() => OpenPage(CustomEvent.panel_login_service_click, ClientConfiguration.UserAgreementUrl);

    public void AgreePrivateProtocol() => OpenPage(CustomEvent.panel_login_private_click, ClientConfiguration.PrivacyPolicyUrl);

    public void AgreeChildProtectProtocol() => OpenPage(CustomEvent.panel_login_private_click, ClientConfiguration.ChildrenPrivacyUrl);

    public void Agree3PartyShares() => OpenPage(CustomEvent.panel_login_service_click, ClientConfiguration.DataSharingUrl);

    /// <summary>
    /// The check stands here rather than in the buttons' handlers because the base class also calls
    /// Login when a messenger wakes the game. Without the tick nothing is stored and the window
    /// stays open.
    /// </summary>
    protected override void Login(ePlatform platform)
    {
        if (!Agreed())
            return;
        // The player will leave for his messenger.
        if (platform is ePlatform.ePlatform_Pellum or ePlatform.ePlatform_Zemmo)
            ApplicationUtils.IgnoreNextResume = true;
        // Platforms without a case of their own, guests among them, are recorded under the last
        // event.
        Track(platform switch
        {
            ePlatform.ePlatform_Pellum => CustomEvent.panel_login_pellum_click,
            ePlatform.ePlatform_Zemmo => CustomEvent.panel_login_zemmo_click,
            ePlatform.ePlatform_Apple => CustomEvent.panel_login_apple_click,
            _ => CustomEvent.panel_login_yk_click,
        });
        // The close callback runs before this returns, so the resume flag and the event have to
        // come first.
        base.Login(platform);
    }

    protected override void OnCreated()
    {
        // Wires the Pellum and Zemmo buttons; the guest button is left to this class.
        base.OnCreated();
        m_guestLogin.OnClickAction = loginGuest;
        mAppleLogin.OnClickAction = LoginApple;
        m_age12Btn.OnClickAction = m_age12Window.Show;
    }

    /// <summary>
    /// Without an SDKCtrl the click goes unrecorded and the login carries on.
    /// </summary>
    private static void Track(string click, string value = "")
    {
        if (SDKCtrl.Instance != null)
            SDKCtrl.Instance.TrackCustomEventFlow(CustomEvent.panel_login_event_id, click, value);
    }

    private static void OpenPage(string click, string url)
    {
        Track(click);
        PlatformServices.Accounts.OpenUrl(url, "v2");
    }
}

/// <summary>For which ages the game is meant.</summary>
public class Age12Window : SceneComponent
{
    [FromTemplate] private UILabel m_ContentLabel = null!;

    public void Show()
    {
        m_ContentLabel.Text = LuaManager.Instance.GetI18n("Age12");
        SceneObject.SetActive(true);
    }

    public void Hide() => SceneObject.SetActive(false);
}
