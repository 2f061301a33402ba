/*
 * Plays the game's side of a log-on against a test server and leaves behind what the tests need: a
 * live connection and the configuration, dictionaries and greetings. LogOn runs Enter, which
 * connects, registers and logs in, then Start, which loads the resources and reports ready. Both
 * exchange messages through Ask, Receive and Load, which turn a failed wait into a call of
 * Restore. Restore either brings the session back or throws BrokenException, on which LogOn begins
 * again with a fresh TestClient. Answers that refuse something throw InvalidOperationException and
 * end the log-on.
 */
using System.Net.Http;
using System.Runtime.InteropServices;
using System.Text.Json.Nodes;
using System.Xml.Linq;
using com.stonecrow;
using com.stonecrow.common.network;
using com.stonecrow.serialization;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.authorization;
using com.stonecrow.vyr.messages.chat;
using com.stonecrow.vyr.messages.common;
using com.stonecrow.vyr.messages.special;

namespace Client.Tests.Networking;

/// <summary>
/// Logs on as the game does, from the first question to the main screen, but without a scene. When the
/// connection breaks it begins anew or, if told so, takes up its session.
/// </summary>
internal sealed class LogonClient(int port, string userId, int fraction = 1) : IDisposable
{
    private static readonly HttpClient Http = new();

    /// <summary>
    /// Null until Connect has run, and replaced by each further Connect, so a TestClient taken from
    /// Connection is stale after a new attempt.
    /// </summary>
    private TestClient? client;
    /// <summary>
    /// Each Ask uses two numbers, an even one for sending and an odd one for the answer: the first
    /// Ask reports 0 and 1, the second 2 and 3. Connect sets it back, so a number means the same
    /// step in every attempt. Receive doesn't count.
    /// </summary>
    private int step;
    private bool isLoggedIn;

    /// <summary>Called with the number of the step when a request has just been sent, and again when its answer has come.</summary>
    public Action<int>? StepReached { get; set; }

    /// <summary>
    /// Enter overwrites this with the token of the registration. A caller who wants to log in with
    /// another one must set it after that and before CreateLoginRequest.
    /// </summary>
    public string Token { get; set; } = "";

    /// <summary>
    /// Has an effect only once the login is confirmed; a break before that begins anew in either
    /// case.
    /// </summary>
    public bool RestoresSession { get; init; }

    /// <summary>How often the log-on had to begin.</summary>
    public int Attempts { get; private set; }

    /// <summary>The types of the messages of this session that must arrive, each once, in their order.</summary>
    public List<int> NumberedTypes { get; } = [];

    public TestClient Connection => client ?? throw new InvalidOperationException("The client hasn't connected.");

    public RegistrationAnswer Registration { get; private set; } = null!;

    public SharedBaseDictionary SharedDictionary { get; private set; } = null!;

    public UserConfiguration Configuration { get; private set; } = null!;

    public JsonNode LoginNews { get; private set; } = null!;

    public LocalizationDictionary Texts { get; private set; } = null!;

    /// <summary>What else has come on the way to the main screen.</summary>
    public List<Message> Greetings { get; private set; } = [];

    /// <summary>Asks the pages of a server for the port of the game.</summary>
    public static int FindPort(Uri address, string userId)
    {
        // The address leads on in three hops: the XML names the list of servers, the first server
        // of the list takes the LOGIN, and its answer holds the port.
        var addresses = XElement.Parse(Http.GetStringAsync(new Uri(address, "versionCfg/And/gs.xml?v=1?nocache=2")).Result);
        var servers = Post(addresses.Element("serverUrl")!.Value, new JsonObject { ["openid"] = userId }).AsArray();
        var login = Post($"http://{servers[0]!["ip"]}:{servers[0]!["port"]}/LOGIN", new JsonObject { ["clientToken"] = "" });
        // The message is a string that itself holds JSON, so it is parsed a second time.
        var place = JsonNode.Parse(login["message"]!.GetValue<string>())!;
        return place["serverMode"]!.GetValue<string>() == "NORMAL" ? place["port"]!.GetValue<short>() : throw new InvalidOperationException(place.ToString());
    }

    /// <summary>
    /// Blocks until the answer is there. The status isn't looked at, so an error page that isn't
    /// JSON shows up as a parsing exception.
    /// </summary>
    public static JsonNode Post(string address, JsonNode body) =>
        JsonNode.Parse(Http.PostAsync(address, new StringContent(body.ToJsonString())).Result.Content.ReadAsStringAsync().Result)!;

    public void LogOn()
    {
        while (true)
        {
            try
            {
                // Counted before anything can fail: a smooth log-on leaves 1, one that broke once
                // leaves 2. A second call of LogOn counts on from there.
                Attempts++;
                Enter();
                Start();
                return;
            }
            catch (BrokenException)
            {
                // As in the game, the next attempt finds nothing of this one.
            }
        }
    }

    /// <summary>
    /// Needs a connection, as the serialization version is read from its codec, and the Token of
    /// the registration.
    /// </summary>
    public LoginRequest CreateLoginRequest() => new()
    {
        ProtocolVersion = ReleaseProtocol.PROTOCOL_VERSION,
        SerializationVersion = Connection.Network.SerializationManager.Context.Version,
        LogicVersion = Battle.VERSION_CURR,
        Token = Token,
        SocialProfile = new SocialProfile { Type = 5, UserId = userId },
    };

    /// <summary>
    /// The AuthCode follows from the user ID, so a test can name it without asking: for "ada" it is
    /// "secret of ada".
    /// </summary>
    public RegistrationRequest CreateRegistrationRequest() => new()
    {
        ProtocolVersion = ReleaseProtocol.PROTOCOL_VERSION,
        FractionId = fraction,
        SocialProfile = new SocialProfileExt { Type = 5, UserId = userId, AuthCode = "secret of " + userId },
    };

    /// <summary>Connects anew, with a codec that remembers nothing.</summary>
    public void Connect()
    {
        client?.Dispose();
        client = new TestClient();
        // Registered before the connection opens, so that no early numbered message is missing
        // from NumberedTypes.
        client.Network.MessageDispatcher.RegisterUnhandledMessageHandler(Note);
        NumberedTypes.Clear();
        step = 0;
        isLoggedIn = false;
        if (!client.Connect(port) || !client.ExchangeKeys())
            throw new BrokenException();
    }

    /// <summary>
    /// Sends the request and waits for the first message of the answer's type. For an
    /// IdsCommonRequest the command must match as well: a pushed "UPDATE_ITEM_EVENT" doesn't answer
    /// a "FETCH_ONE_MAIL".
    /// </summary>
    public TAnswer Ask<TAnswer>(Message request) where TAnswer : Message
    {
        Connection.Network.SendMessageAsync(request);
        StepReached?.Invoke(step++);
        TAnswer answer;
        // Commands are pushed, too.
        while (!Connection.TryReceive(out answer, message => request is not IdsCommonRequest asked || (message as IdsCommonAnswer)?.Command == asked.Command))
        {
            Restore();
            // Numbered messages are sent again by themselves.
            if (request.ClientSequenceNumber == Message.NOT_ENUMERATED_MESSAGE)
                Connection.Network.SendMessageAsync(request);
        }
        StepReached?.Invoke(step++);
        return answer;
    }

    /// <summary>
    /// Waits for a message that the server sends unasked. After a restored break it just waits on,
    /// since there is no request to repeat.
    /// </summary>
    public TMessage Receive<TMessage>() where TMessage : Message
    {
        TMessage message;
        while (!Connection.TryReceive(out message))
            Restore();
        return message;
    }

    /// <summary>Comes back over a new connection, as after a battle.</summary>
    public ReturnFromBattleAnswer ReturnFromBattle()
    {
        // Keeps the same TestClient, unlike Connect, because its SessionId is what the server is
        // asked to take up again. A failure to connect here isn't retried.
        Connection.Network.Disconnect(NetworkDisconnectMode.Immediately);
        if (!Connection.Connect(port) || !Connection.ExchangeKeys())
            throw new BrokenException();
        var answer = Ask<ReturnFromBattleAnswer>(new ReturnFromBattleRequest { SessionId = Connection.SessionId });
        Connection.Network.SessionRestored();
        return answer;
    }

    public void Dispose() => client?.Dispose();

    private void Enter()
    {
        Connect();
        var account = Ask<IdsCommonAnswer>(new IdsCommonRequest
        {
            Command = "CHECK_ACCOUNT_EXIST",
            Params = new JsonObject { ["socialType"] = 5, ["userId"] = userId }.ToJsonString(),
        });
        var state = JsonNode.Parse(account.Result)!;
        // One false flag is a refusal, not a break, so it must not lead into another round of
        // LogOn.
        if (!state["inWhiteList"]!.GetValue<bool>() || !state["serverLoginFlag"]!.GetValue<bool>() || !state["registerFlag"]!.GetValue<bool>())
            throw new InvalidOperationException(account.Result);

        Registration = Ask<RegistrationAnswer>(CreateRegistrationRequest());
        // Must be set before CreateLoginRequest reads it two lines further on.
        Token = Registration.Token;
        if (!Connection.LogIn(CreateLoginRequest(), out var login))
            throw new BrokenException();
        if (!login.Confirm)
            throw new InvalidOperationException(login.ToString());
        // From here on there is a session that Restore can take up.
        isLoggedIn = true;
    }

    private void Start()
    {
        Ask<DeviceQualityConfiguration>(new ClientInfo());
        var configuration = Receive<GeneralConfiguration>();
        // Loaded only to see that it arrives and can be read; the result isn't kept.
        Load<BattleBaseDictionary>(configuration.BattleResource);
        SharedDictionary = Load<SharedBaseDictionary>(configuration.SharedBattleResource);
        Load<BaseDictionary>(configuration.Fraction == 1 ? configuration.ConfederationResource : configuration.ResistanceResource);

        Ask<OnlineProfileAnswer>(new OnlineProfileRequest());
        Receive<ChangeEntityComplex>();
        Configuration = Receive<UserConfiguration>();
        LoginNews = JsonNode.Parse(Receive<IdsCommonAnswer>().Result)!;
        Texts = Load<LocalizationDictionary>(Configuration.Locale.Resource);
        // Ask matches answers by type alone, so only the RequestId shows whether the answer to 1
        // has come in the place of that to 2.
        for (int i = 1; i <= 3; i++)
        {
            if (Ask<TimeSyncAnswer>(new TimeSyncRequest { RequestId = i }).RequestId != i)
                throw new InvalidOperationException("The answers about the time are out of order.");
        }
        Ask<LoginToChatAnswer>(new LoginToChatRequest());
        Ask<ReadyToActAnswer>(new ReadyToActRequest());
        Receive<ClientUnlockNotification>();
        Receive<SetStars>();
        // Whatever the arrival has set off is sent before this is answered.
        Ask<TimeSyncAnswer>(new TimeSyncRequest());
        // A copy, because clearing the connection's list would empty Greetings as well.
        Greetings = [.. Connection.Received];
        Connection.Received.Clear();
    }

    private T Load<T>(ResourceInfo resource) where T : class, StoneCrowSerializable
    {
        var file = Ask<ResourceAnswer>(new ResourceRequest { Resource = resource });
        // Any ResourceAnswer satisfies Ask, so the resource is compared before its bytes are read
        // as a T.
        if (!file.Resource.Equals(resource))
            throw new InvalidOperationException("Another file has come: " + file.Resource);
        var buffer = new ClientByteBuffer(MemoryMarshal.AsBytes(file.Data.AsSpan()).ToArray());
        return Connection.Network.SerializationManager.DeserializeObject<T>(buffer, EmptySerializationLogger.instance);
    }

    private void Restore()
    {
        if (!RestoresSession || !isLoggedIn)
            throw new BrokenException();
        // Tries without a limit or a pause until the session is back.
        while (!Connection.Restore(port))
        {
        }
    }

    private void Note(Message message)
    {
        if (message.ServerSequenceNumber != Message.NOT_ENUMERATED_MESSAGE)
            NumberedTypes.Add(message.Type);
    }

    /// <summary>
    /// Tells a lost connection from a refusal: LogOn catches this one alone and lets others
    /// through.
    /// </summary>
    private sealed class BrokenException : Exception;
}
