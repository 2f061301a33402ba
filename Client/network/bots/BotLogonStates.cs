namespace com.stonecrow.ember.network;

/// <summary>A step that waits for one answer and stays for ever without it.</summary>
public abstract class BotAnswerState<TAnswer> : BotState
    where TAnswer : Message, new()
{
    private protected const string DeviceModel = "default";

    protected BotAnswerState(Bot self)
    {
        m_self = self;
        self.GetNetWork().MessageDispatcher.Register(MessageHelper.GetMessageType<TAnswer>(), message => OnAnswer((TAnswer)message));
    }

    protected Bot m_self { get; }

    protected Network Network => m_self.GetNetWork();

    /// <summary>Every bot has an account of its own.</summary>
    protected SocialProfileExt SocialProfile => new() { UserId = m_self.GetID().ToString(), Type = 1 };

    protected abstract void OnAnswer(TAnswer answer);

    /// <summary>Logs a refusal, as a warning where a server may well refuse.</summary>
    protected static bool IsConfirmed(ConfirmationMessage answer, string what, params sbyte[] expectedStatuses)
    {
        if (answer.Confirm)
            return true;
        var text = "The server has not confirmed " + what + " (status=" + DebugMessageHelper.ConfirmationStatusToString(answer) + ")";
        if (expectedStatuses.Contains(answer.Status))
            SCDebug.Warning(text);
        else
            SCDebug.Error(text);
        return false;
    }
}

public class ConnectToPsState(Bot self) : BotState
{
    private INetworkConnectionAsyncResult? m_connectionAsyncResult;

    public override void OnEnter()
    {
        try
        {
            m_connectionAsyncResult = self.GetNetWork().ConnectBegin(ClientConfiguration.BotServerIp, ClientConfiguration.BotServerPort);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }

    public override void Update()
    {
        if (m_connectionAsyncResult is not { IsCompleted: true })
            return;
        m_connectionAsyncResult = null;
        if (self.GetNetWork().IsTrueConnected)
            self.ChangeState(new DesPacketState(self));
    }
}

public class DesPacketState(Bot self) : BotAnswerState<RsaDesPacketAnswer>(self)
{
    public override void OnEnter() => m_self.SendRequestMessageAsync(CSCryptographyInitializer.CreateRequest());

    protected override void OnAnswer(RsaDesPacketAnswer answer)
    {
        if (CSCryptographyInitializer.Apply(answer, Network) == ConnectorStateErrors.Success)
            m_self.ChangeState(new RegisterState(m_self));
    }
}

public class RegisterState(Bot self) : BotAnswerState<RegistrationAnswer>(self)
{
    public override void OnEnter() => m_self.SendRequestMessageAsync(new RegistrationRequest
    {
        Version = ClientIdentity.Version,
        BuildNumber = ClientIdentity.BuildNumber,
        ProtocolVersion = ReleaseProtocol.PROTOCOL_VERSION,
        DeviceUniqueIdentifier = SCSystemInfo.GetDeviceUID(),
        Language = ClientConfiguration.Instance.Language,
        CountryCode = SCSystemInfo.Country,
        FractionId = m_self.GetID() % 2 + 1,
        DeviceModel = DeviceModel,
        Platform = SCSystemInfo.Platform,
        SocialProfile = SocialProfile,
        GameSessionId = SCSystemInfo.GameSessionId,
        InstallMode = "",
        SocketAddressFamily = Network.NetworkInfo?.AddressFamily ?? 0,
        AppmetricaDuid = "",
    });

    protected override void OnAnswer(RegistrationAnswer answer)
    {
        if (!IsConfirmed(
            answer, "registration", RegistrationAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_OLD, RegistrationAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_NEW,
            RegistrationAnswer.STATUS_CLIENT_VERSION_BANNED, RegistrationAnswer.STATUS_SERVER_PREVENTION_MODE, RegistrationAnswer.STATUS_SERVER_MAX_REG))
            return;
        m_self.Token = answer.Token;
        ClientContext.ClientToken = answer.Token;
        m_self.ChangeState(new LoginState(m_self));
    }
}

public class LoginState(Bot self) : BotAnswerState<LoginAnswer>(self)
{
    public override void OnEnter() => m_self.SendRequestMessageAsync(new LoginRequest
    {
        Version = ClientIdentity.Version,
        BuildNumber = ClientIdentity.BuildNumber,
        SerializationVersion = Network.SerializationManager.Context.Version,
        ProtocolVersion = ReleaseProtocol.PROTOCOL_VERSION,
        LogicVersion = Battle.VERSION_CURR,
        Token = m_self.Token,
        DeviceModel = DeviceModel,
        Platform = SCSystemInfo.Platform,
        DeviceUniqueIdentifier = SCSystemInfo.GetDeviceUID(),
        OldDeviceIdentifier = "",
        SocialProfile = SocialProfile,
        GameSessionId = SCSystemInfo.GameSessionId,
        CountryCode = SCSystemInfo.Country,
        SocketAddressFamily = Network.NetworkInfo?.AddressFamily ?? 0,
        AbMissionsGroup = (int)ClientContext.AbTest1,
    });

    protected override void OnAnswer(LoginAnswer answer)
    {
        if (!IsConfirmed(
            answer, "login to the server", LoginAnswer.STATUS_NOT_VALID_LOGIN, LoginAnswer.STATUS_CLIENT_SERIALIZATION_VERSION_TOO_NEW,
            LoginAnswer.STATUS_CLIENT_SERIALIZATION_VERSION_TOO_OLD, LoginAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_OLD,
            LoginAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_NEW, LoginAnswer.STATUS_CLIENT_VERSION_BANNED, LoginAnswer.STATUS_SERVER_PREVENTION_MODE))
            return;
        ClientContext.SessionId = answer.SessionId;
        Network.Settings.ZippetMessageTypes.Replace(answer.Zipped ?? []);
        Network.SessionRestored();
        m_self.ChangeState(new ClientInfoState(m_self));
    }
}

public class ClientInfoState : BotAnswerState<GeneralConfiguration>
{
    public ClientInfoState(Bot self)
        : base(self) =>
        self.GetNetWork().MessageDispatcher.Register(MessageTypes.DEVICE_QUALITY_CONFIGURATION, _ => { });

    public override void OnEnter() => m_self.SendRequestMessageAsync(ClientIdentity.Describe(Network.NetworkInfo));

    protected override void OnAnswer(GeneralConfiguration answer)
    {
        CSMainGeneralConfigurationReceiver.Apply(answer);
        m_self.ChangeState(new LoadBattleBaseResourcesState(m_self));
    }
}

public class LoadBattleBaseResourcesState(Bot self) : BotAnswerState<ResourceAnswer>(self)
{
    private int m_receiveCount;

    private static ResourceInfo?[] Resources =>
    [
        ClientContext.BattleBaseDictionaryInfo,
        ClientContext.SharedBaseDictionaryInfo,
        ClientContext.ResistanceBaseDictionaryInfo,
        ClientContext.ConfederationBaseDictionaryInfo,
    ];

    public override void OnEnter()
    {
        foreach (var resource in Resources)
            Network.SendMessageAsync(new ResourceRequest { Resource = resource });
    }

    /// <summary>What the answers hold doesn't matter.</summary>
    protected override void OnAnswer(ResourceAnswer answer)
    {
        if (++m_receiveCount == Resources.Length)
            m_self.ChangeState(new OnlineProfileState(m_self));
    }
}

public class OnlineProfileState(Bot self) : BotAnswerState<OnlineProfileAnswer>(self)
{
    public override void OnEnter() => m_self.SendRequestMessageAsync(new OnlineProfileRequest());

    protected override void OnAnswer(OnlineProfileAnswer answer)
    {
        if (IsConfirmed(answer, "online profile", OnlineProfileAnswer.STATUS_ALREADY_ONLINE))
            m_self.ChangeState(new LoginToChatState(m_self));
    }
}

public class LoginToChatState(Bot self) : BotAnswerState<LoginToChatAnswer>(self)
{
    private const int IdleSecondsMin = 5;
    private const int IdleSecondsMax = 9;

    public override void OnEnter() => m_self.SendRequestMessageAsync(new LoginToChatRequest());

    protected override void OnAnswer(LoginToChatAnswer answer) =>
        m_self.ChangeState(new IdleState(m_self, Random.Shared.Next(IdleSecondsMin, IdleSecondsMax + 1)));
}

/// <summary>Stays for some seconds; then the bot has finished.</summary>
public class IdleState(Bot self, int idleSeconds) : BotState
{
    private long m_FinishTime = Utils.GetUtcTimeStamp() + idleSeconds;

    public override void Update()
    {
        if (m_FinishTime <= 0 || m_FinishTime >= Utils.GetUtcTimeStamp())
            return;
        self.SetFinish();
        m_FinishTime = 0;
    }
}
