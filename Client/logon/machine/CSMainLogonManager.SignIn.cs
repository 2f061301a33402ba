/*
 * Leads from the intro through the choice of a login, the sign-in, the choice of a server and the
 * connection to the login at the game server. Two flags in ClientLogonContext,
 * m_skipLoginMagicPanel and m_skipSelectServerPanel, record what has already been chosen, so that
 * a step entered again passes by its window. StartPass clears the shared contexts and builds the
 * network before the server steps use them. After the connection the account check decides between
 * faction, registration and login, and its answer is polled in JudgeAccount rather than delivered
 * to a callback.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.logon.network;

// From the intro to the login at the game server: the steps in which the player may have a say.
public partial class CSMainLogonManager
{
    private long m_accountCheckTime;

    /// <summary>What the server answers to the check of an account.</summary>
    private enum AccountVerdict
    {
        /// <summary>
        /// The names below count up from here, so New is 0 and RegistrationClosed 4; their order
        /// must match the numbers that ClientContext.AccountExist holds.
        /// </summary>
        Awaited = -1,
        New,
        Exists,
        NotOnWhiteList,
        LoginsClosed,
        RegistrationClosed,
    }

    /// <summary>
    /// Worked out anew at each use, so a window's callback sees the token as it is when the player
    /// answers.
    /// </summary>
    private static States RegistrationOrLogin => ClientContext.ClientToken == "" ? States.Registration : States.Login;

    private static bool IsLoginRemembered =>
        LoginCtrl.RecordedLogin is not (LoginCtrl.NoLogin or LoginCtrl.NoPlatform) && (LoginCtrl.CurrentRet != null || LoginCtrl.loginStateMaybeChange);

    /// <summary>A messenger's game centre has started the game.</summary>
    private static bool IsLoginGranted => SDKPrivilege.LoginPrivileg != 0 && SDKPrivilege.WakeUpType != WakeType.None && SDKPrivilege.CanAutoLogin;

    private static void UseKnownLogin()
    {
        if (IsLoginRemembered)
        {
            // The flag serves once: without a CurrentRet, IsLoginRemembered is false after this.
            LoginCtrl.loginStateMaybeChange = false;
        }
        else
        {
            SDKPrivilege.CanAutoLogin = false;
            LoginCtrl.RecordLogin((int)SDKPrivilege.WakingPlatform);
        }
        // Comes last because RecordLogin above may have changed RecordedLogin.
        ClientConfiguration.Instance.m_loginType = LoginCtrl.RecordedLogin;
    }

    /// <summary>The account that has signed in may be another one, so nothing of the last stays.</summary>
    private static void ForgetLastPass()
    {
        LuaManager.Instance.Clear();
        // Reached through ClientContext, so it has to come before that context is cleared.
        ClientContext.ResourceManager!.Deinitialize();
        ClientContext.Clear();
        ClientLogonContext.Clear();
        ClientMainContext.Clear();
        ClientBattleLoadingContext.Clear();
        ClientBattleContext.Clear();
        EventManager.Clear();
        Utils.ClearServerTime();
    }

    private void PlayIntro()
    {
        GUILoadingWindow.HideLoadProgress();
        m_state = States.WaitMagicalWindowTouch;
        if (Preferences.GetInt(Keys.CgState) == 1)
            return;
        // Stored before the panel opens, so an intro that is broken off isn't played again.
        Preferences.SetInt(Keys.CgState, 1);
        Push(new CSCGPlayPanel(Then(States.WaitMagicalWindowTouch)));
    }

    /// <summary>The login window is for players whom the platform doesn't know yet, and for changed terms.</summary>
    private void ChooseLogin()
    {
        Report(ClientMainLoadingStatus.MagicalWindow);
        if (ZintraManager.LoginRet is { } ret)
        {
            SCSocialProfileMorvent.LoginCallback(ret);
            ClientLogonContext.m_skipLoginMagicPanel = true;
        }
        // The skip flag, a remembered login or a granted one each spare the player this window; he
        // then sees it only if he still has to agree to the new terms.
        if (!ClientLogonContext.m_skipLoginMagicPanel && !IsLoginRemembered && !IsLoginGranted)
        {
            Push(new CSMagicalWindow(OnLoginChosen, showNewProtocol: false));
        }
        else if (NewProtocolAgreed())
        {
            // UseKnownLogin is for a remembered or granted login; with the skip flag set, the
            // login has already been settled by LoginRet or the window.
            m_state = States.SignInToSocialProfile;
            if (!ClientLogonContext.m_skipLoginMagicPanel)
                UseKnownLogin();
        }
    }

    /// <summary>Asks the player when he hasn't agreed yet.</summary>
    private bool NewProtocolAgreed()
    {
        var hasAgreed = Preferences.GetInt(Keys.AgreeNewProtocol) == 1;
        if (!hasAgreed)
            Push(new CSMagicalWindow(OnLoginChosen, showNewProtocol: true));
        return hasAgreed;
    }

    private void OnLoginChosen()
    {
        Preferences.SetInt(Keys.AgreeNewProtocol, 1);
        ClientLogonContext.m_skipLoginMagicPanel = true;
        m_state = States.SignInToSocialProfile;
    }

    private void SignIn()
    {
        GUILoadingWindow.ShowLoadProgress();
        Run(ClientMainLoadingStatus.SignInToSocialProfile, new CSSignInToSocialProfile(StartPass));
    }

    private void StartPass(SocialProfileExt profile)
    {
        m_socialProfile = profile;
        m_state = States.GetServerList;
        // Order matters: the old contexts go first, then ClientContext is set up again, and its
        // resource manager is initialized last, with a connector whose network has been made.
        ForgetLastPass();
        ClientContext.Initialize();
        connector.CreateNetwork();
        ClientContext.ResourceManager!.Initialize(connector);
        m_authorizationCache = new AuthorizationCache();
    }

    private void SelectServer()
    {
        GUILoadingWindow.HideLoadProgress();
        // The window's callback sets just the flag and not m_state, so a later Update comes
        // through here again and takes the first branch.
        if (ClientLogonContext.m_skipSelectServerPanel)
            m_state = States.GetPrivateServerAddress;
        else
            Push(new CSSelectServerWindow(() => ClientLogonContext.m_skipSelectServerPanel = true));
    }

    private void GetPrivateServerAddress()
    {
        m_numberLogonAttempts++;
        // A failure here leads back to the choice of a server instead of to OnFailed.
        Run(ClientMainLoadingStatus.GetPrivateServerAddress, new CSGetPrivateServerAddress(
            (addresses, socialAddress) =>
            {
                m_privateServerAddress = addresses;
                ClientContext.SocialServerAddress = socialAddress;
                m_state = States.ConnectToPrivateServer;
            },
            _ => ReturnToSelectServer()));
    }

    private void ConnectToPrivateServer()
    {
        GUILoadingWindow.ShowLoadProgress();
        AddWaiter(new CSMainGoToReloginWaiter(true));
        Run(ClientMainLoadingStatus.ConnectToPrivateServer, new CSListBasedEstablishConnection(m_privateServerAddress, OnConnected, OnFailed));
    }

    private void OnConnected(NetworkAddress address)
    {
        ClientMainContext.ServerAddress = address;
        AddWaiter(new CSMainNecessarilyGoToUpdateClient());
        m_state = States.CheckAccountExist;
        // Taken before the request goes out; JudgeAccount measures ResponseTimeout from here.
        m_accountCheckTime = Utils.GetMilliTicks();
        CheckAccountExist(m_socialProfile!);
    }

    /// <summary>
    /// The user id doubles as deviceIdentifier, and the device id as imei.
    /// </summary>
    private static void CheckAccountExist(SocialProfileExt profile) => Utils.SendCommonRequest("CHECK_ACCOUNT_EXIST", new JsonObject
    {
        ["socialType"] = profile.Type,
        ["userId"] = profile.UserId,
        ["deviceIdentifier"] = profile.UserId,
        ["protocolVersion"] = ReleaseProtocol.PROTOCOL_VERSION,
        ["platform"] = SCSystemInfo.Platform,
        ["version"] = ZintraManager.GetAppVersion(),
        ["deviceId"] = ZintraManager.getDeviceID(),
        ["imei"] = ZintraManager.getDeviceID(),
        ["channelId"] = ZintraManager.GetTARNELChannelId(),
        ["zoneId"] = ClientContext.ZoneID,
    });

    /// <summary>A player whose faction is stored doesn't wait for the answer.</summary>
    private void JudgeAccount()
    {
        switch ((AccountVerdict)ClientContext.AccountExist)
        {
            // The timeout counts only in an Update where ProcessingOneReceivedMessage returns
            // false, so incoming messages are dealt with first. With a stored faction the guard
            // fails and the case falls to default, from where SelectFraction goes straight on to
            // registration or login.
            case AccountVerdict.Awaited when GetFractionId() == 0:
                if (!Network.ProcessingOneReceivedMessage() && Utils.GetMilliTicks() - m_accountCheckTime > ClientConfiguration.ResponseTimeout)
                    ToNoAnswer(typeof(IdsCommonAnswer));
                break;
            case AccountVerdict.Exists:
                m_state = RegistrationOrLogin;
                break;
            case AccountVerdict.NotOnWhiteList:
                Inform(WhiteListText, ToQuit);
                break;
            case AccountVerdict.LoginsClosed:
                Inform(MaintenanceText, ToQuit);
                break;
            case AccountVerdict.RegistrationClosed:
                Inform(RegistrationClosedText, ServerFull);
                break;
            // New lands here, as does a number outside the enum.
            default:
                m_state = States.SelectFraction;
                break;
        }
    }

    private void SelectFraction()
    {
        if (GetFractionId() != 0)
            m_state = RegistrationOrLogin;
        else
            Push(new CSSelectFractionWindow(_ => m_state = RegistrationOrLogin, () => m_state = RegistrationOrLogin));
    }

    private void TrySendRegisterLog()
    {
        if (m_needRegisterReport)
            ZintraManager.VantorLogRegister();
        // Cleared so that a second registration attempt isn't reported again.
        m_needRegisterReport = false;
    }

    private void Register()
    {
        TrySendRegisterLog();
        Run(ClientMainLoadingStatus.Registration, new CSMainRegistration(GetFractionId(), m_socialProfile, Then(States.Login), OnFailed));
    }

    private void Login()
    {
        m_pluginSettings = new PluginSettings();
        Run(ClientMainLoadingStatus.Login, new CSMainLogin(m_socialProfile, OnLoggedIn, OnLoginFailed));
    }

    private void OnLoggedIn(CSMainLogin.LoginCompletedStatus status)
    {
        // This waiter has been there since OnConnected; SendSystemEvent adds one of another type
        // later.
        CloseWaiter(typeof(CSMainNecessarilyGoToUpdateClient));
        AddWaiter(new CSGiveClientLogWaiter());
        connector.SendSessionEvent(SessionEventType.SessionRestored);
        Preferences.SetString(Keys.DeviceUID, SCSystemInfo.GetDeviceUID());
        Preferences.Save();
        m_state = status == CSMainLogin.LoginCompletedStatus.Success ? States.SendSystemEvent : States.PinCode;
    }
}
