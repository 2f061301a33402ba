/*
 * Holds the two requests that lead a player into a session. Registration stores the token from its
 * answer in ClientContext, and the login sends that token, so a token must be there before the
 * login starts. Both turn a refused answer's status into a ConnectorStateErrors value, which is
 * logged and returned to the base class as the result. Only a confirmed answer changes the
 * client's state.
 */
using static com.stonecrow.common.network.ConnectorStateErrors;

namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>Gets the token of the player's account, which is made if there is none. The token lives in memory only.</summary>
public class CSMainRegistration(int fractionId, SocialProfileExt? socialProfile, Action onRequestCompleted, RequestFailedDelegate onRequestFailed)
    : CSAbstractAuthorizationWaiter<RegistrationAnswer>(onRequestCompleted, onRequestFailed)
{
    /// <summary>
    /// The address family is sent as 0 when there is no network info yet.
    /// </summary>
    protected override void SendRequest() => SendRequestMessageAsync(new RegistrationRequest
    {
        Version = ClientIdentity.Version,
        BuildNumber = ClientIdentity.BuildNumber,
        ProtocolVersion = ReleaseProtocol.PROTOCOL_VERSION,
        DeviceUniqueIdentifier = SCSystemInfo.GetDeviceUID(),
        Language = ClientConfiguration.Instance.Language,
        CountryCode = SCSystemInfo.Country,
        FractionId = fractionId,
        DeviceModel = DeviceInfo.Model,
        Platform = SCSystemInfo.Platform,
        SocialProfile = socialProfile,
        GameSessionId = SCSystemInfo.GameSessionId,
        InstallMode = ClientIdentity.InstallMode,
        SocketAddressFamily = Network.NetworkInfo?.AddressFamily ?? 0,
        AppmetricaDuid = "",
        ZoneId = ClientContext.ZoneID,
    }, 0);

    /// <summary>
    /// A refusal returns before the token is stored, so a token from earlier stays as it was.
    /// </summary>
    protected override ConnectorStateErrors DoMessageReceived(RegistrationAnswer answer)
    {
        if (!answer.Confirm)
            return ToError(answer.Status).Log("registration", answer);
        ClientContext.ClientToken = answer.Token;
        return Success;
    }

    /// <summary>
    /// A banned client version is reported as a serialization version that is too old, the same
    /// error as in the login. A status without a case becomes Denied, which Log writes as an error,
    /// while the other results here are warnings.
    /// </summary>
    private static ConnectorStateErrors ToError(int status) => status switch
    {
        RegistrationAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_OLD => DeniedByProtocolVersionTooOld,
        RegistrationAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_NEW => DeniedByProtocolVersionTooNew,
        RegistrationAnswer.STATUS_CLIENT_VERSION_BANNED => DeniedBySerializationVersionTooOld,
        RegistrationAnswer.STATUS_SERVER_PREVENTION_MODE => DeniedByServerPreventionMode,
        RegistrationAnswer.STATUS_SERVER_MAX_REG => DeniedByServerMaxRegister,
        RegistrationAnswer.STATUS_SERVER_WHITE_LIST => DeniedByServerWhiteList,
        _ => Denied,
    };
}

/// <summary>Opens the session. A refusal comes with its answer, which tells of a ban.</summary>
public class CSMainLogin(SocialProfile? socialProfile, Action<CSMainLogin.LoginCompletedStatus> onRequestCompleted, CSLoginFailedDelegate onRequestFailed)
    : CSAbstractMessageWaiter<LoginAnswer>
{
    /// <summary>
    /// Set when a confirmed answer arrives and read by ToCompletedImpl. Until then it holds the
    /// enum's first value, WaitOfPinCodeRequest, so it means nothing before success.
    /// </summary>
    private LoginCompletedStatus m_completionStatus;

    public enum LoginCompletedStatus
    {
        WaitOfPinCodeRequest,
        Success,
    }

    /// <summary>
    /// Quitting is left out, as there is no session to end yet. Other events may fail the login,
    /// and the caller then gets a null answer.
    /// </summary>
    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        if (appEvent != ApplicationEvent.Quit)
            HandleApplicationEvent(appEvent, error => ToFailed(error, null));
    }

    /// <summary>
    /// The version and the device identifier come from ZintraManager here, but from ClientIdentity
    /// and SCSystemInfo in the registration, so the two requests may carry different values. The
    /// identifier kept in the preferences goes along as the old one.
    /// </summary>
    protected override void SendRequest() => SendRequestMessageAsync(new LoginRequest
    {
        Version = ZintraManager.GetAppVersion(),
        BuildNumber = ClientIdentity.BuildNumber,
        SerializationVersion = Network.SerializationManager.Context.Version,
        ProtocolVersion = ReleaseProtocol.PROTOCOL_VERSION,
        LogicVersion = Battle.VERSION_CURR,
        Token = ClientContext.ClientToken,
        DeviceModel = ZintraManager.getDeviceID(),
        Platform = SCSystemInfo.Platform,
        DeviceUniqueIdentifier = ZintraManager.getDeviceID(),
        OldDeviceIdentifier = Preferences.GetString(ClientConfiguration.Instance.PrefKeys.DeviceUID),
        SocialProfile = socialProfile,
        GameSessionId = SCSystemInfo.GameSessionId,
        CountryCode = SCSystemInfo.Country,
        SocketAddressFamily = Network.NetworkInfo?.AddressFamily ?? 0,
        AbMissionsGroup = (int)ClientContext.AbTest1,
        ZoneId = ClientContext.ZoneID,
        Privilege = SDKPrivilege.LoginPrivileg,
        PrivilegeOpenId = SDKPrivilege.WakeUpOpenId,
    }, 0);

    protected override ConnectorStateErrors DoMessageReceived(LoginAnswer answer)
    {
        if (!answer.Confirm)
            return ToError(answer.Status).Log("login to the server", answer);
        ClientContext.SessionId = answer.SessionId;
        // An answer without a list counts as an empty one, so Replace gets a collection in either
        // case.
        ClientContext.ZippetMessageTypes.Replace(answer.Zipped ?? []);
        // A confirmed login may still need a pin code. That is no failure: the method returns
        // Success, and the caller learns of it from the completion status.
        m_completionStatus = answer.Status == LoginAnswer.STATUS_NEXT_PIN_REQUEST ? LoginCompletedStatus.WaitOfPinCodeRequest : LoginCompletedStatus.Success;
        return Success;
    }

    protected override void ToCompletedImpl() => onRequestCompleted(m_completionStatus);

    /// <summary>
    /// The answer is null when no message led to the failure, so the receiver must check it before
    /// looking for a ban.
    /// </summary>
    protected override void ToFailedImpl(ConnectorStateErrors error, LoginAnswer? answer) => onRequestFailed(error, answer);

    /// <summary>
    /// Two statuses share DeniedBySerializationVersionTooOld: an old serialization version and a
    /// banned client. STATUS_MAX_ONLINE, for example, becomes DeniedByServerMAXOnline, which Log
    /// writes as an error, while STATUS_NOT_VALID_LOGIN becomes DeniedByTokenIsInvalid and only a
    /// warning.
    /// </summary>
    private static ConnectorStateErrors ToError(int status) => status switch
    {
        LoginAnswer.STATUS_NOT_VALID_LOGIN => DeniedByTokenIsInvalid,
        LoginAnswer.STATUS_CLIENT_SERIALIZATION_VERSION_TOO_NEW => DeniedBySerializationVersionTooNew,
        LoginAnswer.STATUS_CLIENT_SERIALIZATION_VERSION_TOO_OLD or LoginAnswer.STATUS_CLIENT_VERSION_BANNED => DeniedBySerializationVersionTooOld,
        LoginAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_OLD => DeniedByProtocolVersionTooOld,
        LoginAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_NEW => DeniedByProtocolVersionTooNew,
        LoginAnswer.STATUS_INAPPROPRIATE_SOCIAL_PROFILE => DeniedByInappropriateSocialProfile,
        LoginAnswer.STATUS_SERVER_PREVENTION_MODE => DeniedByServerPreventionMode,
        LoginAnswer.STATUS_OSTREL_BAN_ACCOUNT => DeniedByOstrel,
        LoginAnswer.STATUS_MAX_ONLINE => DeniedByServerMAXOnline,
        _ => Denied,
    };
}
