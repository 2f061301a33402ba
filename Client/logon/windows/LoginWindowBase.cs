/*
 * Carries a choice of platform from a button, or from a messenger that woke the game, to whoever
 * opened the window. Show keeps the caller's callback; Login writes the platform to
 * ClientConfiguration and closes; OnClose tells the panels the result and then runs the callback.
 * The callback gets no result itself. Heirs can override Login to put conditions before the
 * choice.
 */
namespace com.stonecrow.vyr.scenes.logon.gui;

public enum GUILogonMagicalPanelResult
{
    ResetAndLoginOnce,
    SaveAndLogin,
    Cancel,
}

/// <summary>A window in which the player chooses how to sign in. It only stores the choice and closes, once for each showing.</summary>
public abstract class LoginWindowBase : SceneComponent
{
    [FromTemplate] protected GUIButtonClickAction m_guestLogin = null!;
    [FromTemplate] protected GUIButtonClickAction m_pellumLogin = null!;
    [FromTemplate] protected GUIButtonClickAction m_zemmoLogin = null!;

    private readonly List<GUILogonMagicalPanel> m_panels = [];
    private Action? m_onCloseAction;

    public virtual void Show(Action onCloseAction, bool showNewProtocol)
    {
        m_onCloseAction = onCloseAction;
        SceneObject.SetActive(true);
    }

    /// <summary>
    /// Cancelling runs the close callback too, with m_loginType left as it was.
    /// </summary>
    public void Hide() => OnClose(GUILogonMagicalPanelResult.Cancel);

    /// <summary>
    /// Panels stay for the window's life and hear of each close. One must not be added from within
    /// a panel's OnClose, as the list is being walked then.
    /// </summary>
    public void AddPanel(GUILogonMagicalPanel panel) => m_panels.Add(panel);

    public void OnClose(GUILogonMagicalPanelResult result)
    {
        if (m_onCloseAction is { } onClose)
        {
            // Cleared before anything is called, so a panel that closes the window again from its
            // own OnClose doesn't set off a second round.
            m_onCloseAction = null;
            foreach (var panel in m_panels)
                ((Action<GUILogonMagicalPanelResult>)panel.OnClose).SCSafeInvoke(result);
            onClose.SCSafeInvoke();
        }
        SceneObject.SetActive(false);
    }

    public void loginPellum() => Login(ePlatform.ePlatform_Pellum);

    public void loginZemmo() => Login(ePlatform.ePlatform_Zemmo);

    public void loginGuest() => Login(ePlatform.ePlatform_Guest);

    protected virtual void Login(ePlatform platform)
    {
        // Stored before the close, so that the callback finds the new choice.
        ClientConfiguration.Instance.m_loginType = (int)platform;
        OnClose(GUILogonMagicalPanelResult.SaveAndLogin);
    }

    protected override void OnCreated()
    {
        m_pellumLogin.OnClickAction = loginPellum;
        m_zemmoLogin.OnClickAction = loginZemmo;
    }

    protected override void OnEnabled() => EventManager.AddListener(EventID.GameCenterLogin, GameCenterLogin);

    protected override void OnDisabled() => EventManager.SafeRemoveListener(EventID.GameCenterLogin, GameCenterLogin);

    /// <summary>A messenger has woken the game for its own player.</summary>
    private void GameCenterLogin(Dictionary<string, object?>? args)
    {
        SDKPrivilege.CanAutoLogin = false;
        if (SDKPrivilege.WakeUpType == WakeType.ZemmoWakeUp)
            LoginCtrl.RecordLogin((int)ePlatform.ePlatform_Zemmo);
        // Goes through the virtual Login, so an heir's conditions hold for a woken game as well.
        // With WakeType.None only the automatic login is switched off.
        if (SDKPrivilege.WakeUpType != WakeType.None)
            Login(SDKPrivilege.WakingPlatform);
    }
}
