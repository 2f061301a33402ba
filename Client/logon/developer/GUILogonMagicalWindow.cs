namespace com.stonecrow.vyr.scenes.logon.gui;

/// <summary>The login window of developers: other servers, other accounts, and ways to wipe what is stored.</summary>
public class GUILogonMagicalWindow : LoginWindowBase
{
    [FromTemplate] private GUIButtonClickAction m_okLoginOnceAction = null!;
    [FromTemplate] private GUIButtonClickAction m_okSaveAndLoginAction = null!;
    [FromTemplate] private GUIButtonClickAction m_cancelAction = null!;

    public override void Show(Action onCloseAction, bool showNewProtocol)
    {
        base.Show(onCloseAction, showNewProtocol);
        LoginCtrl.ShowAgrees();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_okLoginOnceAction.OnClickAction = () => OnClose(GUILogonMagicalPanelResult.ResetAndLoginOnce);
        m_okSaveAndLoginAction.OnClickAction = () => OnClose(GUILogonMagicalPanelResult.SaveAndLogin);
        m_cancelAction.OnClickAction = Hide;
        m_guestLogin.OnClickAction = () => ClientLogonContext.Screen.YKNoticeWindow.Show(loginPellum, loginZemmo, loginGuest);
    }
}

/// <summary>A page of the developers' window.</summary>
public abstract class GUILogonMagicalPanel : SceneComponent
{
    public virtual void OnClose(GUILogonMagicalPanelResult result)
    {
    }
}

/// <summary>Shows its page while its toggle is on.</summary>
public class GUILogonMagicalWindowTab : SceneComponent
{
    [FromTemplate] private GUILogonMagicalWindow m_magicalWindow = null!;
    [FromTemplate] private GUILogonMagicalPanel m_tabPanel = null!;
    [FromTemplate] private UIToggle m_toggle = null!;

    protected override void OnCreated()
    {
        m_toggle.Changed += OnToggle;
        m_magicalWindow.AddPanel(m_tabPanel);
    }

    private void OnToggle() => m_tabPanel.SceneObject.SetActive(m_toggle.Value);
}

/// <summary>Warns that a guest's account lives on one machine, and offers the other ways once more.</summary>
public class YKNotice : SceneComponent
{
    private Action? m_login_pellum;
    private Action? m_login_zemmo;
    private Action? m_login_guest;

    public void Show(Action loginPellum, Action loginZemmo, Action loginGuest)
    {
        (m_login_pellum, m_login_zemmo, m_login_guest) = (loginPellum, loginZemmo, loginGuest);
        SceneObject.SetActive(true);
    }

    public void OnClickPellum() => Choose(m_login_pellum);

    public void OnClickZemmo() => Choose(m_login_zemmo);

    public void OnClickGuest() => Choose(m_login_guest);

    public void ClosePanel()
    {
        m_login_pellum = m_login_zemmo = m_login_guest = null;
        SceneObject.SetActive(false);
    }

    private void Choose(Action? login)
    {
        login.SCSafeInvoke();
        ClosePanel();
    }
}
