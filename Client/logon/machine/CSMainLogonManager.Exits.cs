using static com.stonecrow.common.network.ConnectorStateErrors;
using WindowType = com.stonecrow.vyr.gui.GUIDialogWindowType;

namespace com.stonecrow.vyr.scenes.logon.network;

// What follows a failure: a new start with or without a word, the choice of servers, signing out, or the end.
public partial class CSMainLogonManager
{
    private const int MaintenanceText = 835;
    private const int ConnectionLostText = 1900;
    private const int TryLaterText = 1901;
    private const int GeneralFailureText = 1902;
    private const int NoConnectionText = 1904;
    private const int ClientTooNewText = 1905;
    private const int ClientTooOldText = 1906;
    private const int DownloadFailedText = 1907;
    private const int RegistrationFailedText = 1908;
    private const int LoginFailedText = 1909;
    private const int AlreadyOnlineText = 1911;
    private const int NoAnswerText = 1926;
    private const int ProviderInterferedText = 2264;
    private const int WhiteListText = 100001;
    private const int RegistrationClosedText = 301001;
    private const int MostSilentRestarts = 3;
    private const string BanEndsFormat = "解封时间为yyyy年MM月dd日HH时mm分ss秒[-]";

    private States m_prevStateLogonAttempt;
    private int m_numberLogonAttempts;
    private int m_silentRestarts;

    private bool IsLoadingResource => m_state is (>= States.LoadBattleBaseDictionary and <= States.LoadBaseDictionary) or States.Localization;

    private Type ExpectedAnswer => m_state switch
    {
        States.Registration => typeof(RegistrationAnswer),
        States.Login => typeof(LoginAnswer),
        States.ReceiveDeviceQuality => typeof(DeviceQualityConfiguration),
        States.ReceiveGeneralConfiguration => typeof(GeneralConfiguration),
        States.OnlineProfile => typeof(OnlineProfileAnswer),
        States.ReceiveChangeEntities => typeof(ChangeEntityComplex),
        States.ReceiveUserConfiguration => typeof(UserConfiguration),
        States.LoginToChat => typeof(LoginToChatAnswer),
        _ => typeof(TimeSyncAnswer),
    };

    private static ExplanatoryDebugInfo Code(ConnectorStateErrors error) => ExplanatoryDebugInfo.CSError(EDIPInputStyle.ErrorOnly, error);

    private static string DescribeBan(LoginAnswer answer) => answer.BanReason + "[ff0000]"
        + DateTimeOffset.FromUnixTimeSeconds(Math.Clamp(answer.BanTime, 0, DateTimeOffset.MaxValue.AddDays(-1).ToUnixTimeSeconds()))
            .LocalDateTime.ToString(FixedTexts.Get(BanEndsFormat));

    /// <summary>The first row that fits counts.</summary>
    private void OnFailed(ConnectorStateErrors error)
    {
        Action exit = (m_state, error) switch
        {
            (_, ApplicationEventResume or InternetRestored) => ToReconnection,
            (States.ConnectToPrivateServer, _) => () => ToFailed(error, NoConnectionText, WindowType.Warning),
            (_, Failed) or (States.TimeSynchronization, SerializationError) => () => TryReconnection(error, GeneralFailureText, WindowType.Error),
            _ when IsLoadingResource => () => OnResourceFailed(error),
            (_, ConnectionBroken or RequestHasNotBeenSent) => () => TrySilentReconnection(error, ConnectionLostText, WindowType.Warning),
            (_, ExpectedServerMessageWasNotReceived) => () => ToNoAnswer(ExpectedAnswer),
            (States.Registration, SerializationError or Denied) => () => ToFailed(error, RegistrationFailedText, WindowType.Error),
            (States.Login, SerializationError or Denied) => () => ToLoginFailed(error),
            (_, SerializationError) or (States.ReceiveGeneralConfiguration, BadServerAnswer) or (States.OnlineProfile, Denied) =>
                () => ToFailed(error, GeneralFailureText, WindowType.Error),
            _ => () => OnDenied(error),
        };
        exit();
    }

    /// <summary>The server has named a reason.</summary>
    private void OnDenied(ConnectorStateErrors error)
    {
        Action exit = error switch
        {
            DeniedBySerializationVersionTooNew or DeniedByProtocolVersionTooNew => () => Inform(ClientTooNewText, ToQuit, Code(error)),
            DeniedBySerializationVersionTooOld or DeniedByProtocolVersionTooOld => () => Inform(ClientTooOldText, ToQuit, Code(error)),
            DeniedByServerPreventionMode => () => Inform(MaintenanceText, ToReconnection),
            DeniedByServerMaxRegister => () => Inform(RegistrationClosedText, LoginCtrl.LoginOut),
            DeniedByServerWhiteList => () => Inform(WhiteListText, ToQuit),
            DeniedByServerMAXOnline => () => ShowInformationWindow(FixedTexts.Get("服务器爆满,请选别的区服"), null, WindowType.Warning, ServerFull),
            DeniedByProfileAlreadyOnline => () => ShowInformationWindow(Texts.Get(AlreadyOnlineText), null, WindowType.Warning, ToReconnection),
            DeniedByTokenIsInvalid => ToResetTokenAndReconnection,
            DeniedByInappropriateSocialProfile => ForgetProfileAndReconnect,
            _ => () => ToIllegalFailed(error),
        };
        exit();
    }

    private void OnResourceFailed(ConnectorStateErrors error)
    {
        Action exit = error switch
        {
            ConnectionBroken => () => RestartSilently(ToReconnection, error, ConnectionLostText, WindowType.Warning),
            LoadingResourceTroubles => () => CheckInternet(ToReconnection, () => ToDownloadResourceFailed(error)),
            CacheResourceSerializationError => () => TrySilentReconnection(error, GeneralFailureText, WindowType.Error),
            SerializationError or LoadingResourceFailed or BadResource or InternetProviderReplaceResource => () => ToDownloadResourceFailed(error),
            _ => () => ToIllegalFailed(error),
        };
        exit();
    }

    private void OnLoginFailed(ConnectorStateErrors error, LoginAnswer? answer)
    {
        if (error == DeniedByOstrel)
            ShowInformationWindow(DescribeBan(answer!), null, WindowType.Warning, ServerFull);
        else
            OnFailed(error);
    }

    private void OnPinFailed(ConnectorStateErrors error, string? messageName)
    {
        if (error == ExpectedServerMessageWasNotReceived)
            ToNoAnswer(ExplanatoryDebugInfo.CSMessage(EDIPInputStyle.ErrorOnly, error, messageName ?? ""));
        else
            OnFailed(error);
    }

    private void ToStart()
    {
        Disconnect();
        m_prevStateLogonAttempt = m_state;
        m_state = States.Start;
    }

    /// <summary>Starts anew as if for the first time.</summary>
    private void ToReconnection()
    {
        m_numberLogonAttempts = 0;
        ToStart();
        m_prevStateLogonAttempt = States.Start;
    }

    /// <summary>Silent as long as no server has been asked.</summary>
    private void TryReconnection(ConnectorStateErrors error, int textId, WindowType type)
    {
        if (m_numberLogonAttempts == 0)
            RestartSilently(ToStart, error, textId, type);
        else
            ToFailed(error, textId, type);
    }

    /// <summary>Silent as long as each attempt gets further than the last.</summary>
    private void TrySilentReconnection(ConnectorStateErrors error, int textId, WindowType type)
    {
        if (m_prevStateLogonAttempt < m_state)
            ToStart();
        else
            ToFailed(error, textId, type);
    }

    /// <summary>What goes on failing is told at last.</summary>
    private void RestartSilently(Action restart, ConnectorStateErrors error, int textId, WindowType type)
    {
        if (m_silentRestarts++ < MostSilentRestarts)
            restart();
        else
            ToFailed(error, textId, type);
    }

    private void ToResetTokenAndReconnection()
    {
        SCDebug.Warning("Reset token and trying to re-register...");
        ClientContext.ClientToken = "";
        RestartSilently(ToReconnection, DeniedByTokenIsInvalid, LoginFailedText, WindowType.Error);
    }

    private void ForgetProfileAndReconnect()
    {
        ClientContext.ClientToken = "";
        ClientContext.SocialProfile?.SignOut();
        SocialProfileSignIn.SetSocialProfile(null);
        TrySilentReconnection(DeniedByInappropriateSocialProfile, GeneralFailureText, WindowType.Error);
    }

    private void ToFailed(ConnectorStateErrors error, int textId, WindowType type)
    {
        LogFailure(error);
        ShowInformationWindow(Texts.Get(textId), Code(error), type, ToReconnection);
    }

    private void ToIllegalFailed(ConnectorStateErrors error)
    {
        SCDebug.Error("Illegal error", new ClientEventPairList { { CEParamNameS.Error, error }, { CEParamNameS.State, m_state } });
        ToFailed(error, GeneralFailureText, WindowType.Error);
    }

    private void ToDownloadResourceFailed(ConnectorStateErrors error) =>
        ToFailed(error, error == InternetProviderReplaceResource ? ProviderInterferedText : DownloadFailedText, WindowType.Error);

    private void ToLoginFailed(ConnectorStateErrors error) =>
        ShowInformationWindow(Texts.Get(LoginFailedText) + " " + Texts.Get(TryLaterText), Code(error), WindowType.Error, ToReconnection);

    private void ToNoAnswer(Type expected) =>
        ToNoAnswer(ExplanatoryDebugInfo.CSExpectedServerMessageWasNotReceived(EDIPInputStyle.ErrorOnly, expected));

    private void ToNoAnswer(ExplanatoryDebugInfo code) => ShowInformationWindow(Texts.Get(NoAnswerText), code, WindowType.Warning, ToReconnection);

    /// <summary>Back to the choice of servers, with nothing left of this one.</summary>
    private void ServerFull()
    {
        Disconnect();
        Network.ResetNetwork();
        ClientContext.AccountExist = (int)AccountVerdict.Awaited;
        ClientContext.ClientToken = "";
        ReturnToSelectServer();
    }

    private void ReturnToSelectServer()
    {
        m_state = States.SelectServerLogin;
        ClientLogonContext.m_skipSelectServerPanel = false;
    }

    private void ToQuit() => Push(new CSMainQuit(LogoutReason.None));

    private void Disconnect()
    {
        connector.NetworkDisconnect(NetworkDisconnectMode.Immediately);
        foreach (var kind in m_waiters.Keys.ToArray())
            CloseWaiter(kind);
        ClientMainContext.ServerAddress = null;
    }

    private void Inform(int textId, Action onClosed, ExplanatoryDebugInfo? code = null) =>
        ShowInformationWindow(Texts.Get(textId), code, WindowType.Information, onClosed);

    /// <summary>Whoever has been told of a failure may choose another server next, or sign out.</summary>
    private void ShowInformationWindow(string text, ExplanatoryDebugInfo? code, WindowType type, Action onClosed)
    {
        ClientLogonContext.m_skipSelectServerPanel = false;
        m_silentRestarts = 0;
        Push(new CSShowInformationWindow(text, code, type, onClosed));
    }
}
