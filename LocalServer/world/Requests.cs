using System.IO;
using System.Text.Json;
using System.Threading.Tasks;

namespace LocalServer;

/// <summary>
/// Where features say what they answer: messages, commands (a name and JSON) and pages. Each handler runs as one turn of the
/// world. Whoever waits for an answer gets one: what nobody handles, what is refused and what throws is answered with a no.
/// </summary>
internal sealed class Requests
{
    private const string NotOffered = "This server doesn't offer that.";
    private const string Failed = "The server could not do that.";
    private const string DiskFullText = "43023";

    /// <summary>For whoever waits for something that can't be saved.</summary>
    public static Message DiskIsFull => new IdsCommonAnswer("TIPS", DiskFullText);

    private readonly World world;
    private readonly HashSet<int> forStrangers = [];
    private readonly Dictionary<string, Func<Player?, JsonNode, JsonNode?>> commands = [];
    private readonly Dictionary<string, Func<HttpRequest, HttpReply>> pages = [];

    public Requests(World world)
    {
        this.world = world;
        Handlers = new MessageHandlers
        {
            Fallback = (connection, message) => Refuse(connection, message, Refusal.NoReason),
            Admits = (type, isLoggedIn) => ClientMessages.IsHarmless(type) || forStrangers.Contains(type) || (isLoggedIn && ClientMessages.IsOfMain(type)),
            Left = session => Tell(session, world.Leave),
            Returned = session => Tell(session, world.Return),
            Ended = session => Tell(session, world.End),
        };
        Handlers.Register<IdsCommonRequest>(HandleCommand);
    }

    public MessageHandlers Handlers { get; }

    /// <summary>A request of a player who has logged in. Its answer leaves before all else that the handler sends.</summary>
    public void Handle<TRequest, TAnswer>(Func<Player, TRequest, TAnswer> handler) where TRequest : Message, new() where TAnswer : Message =>
        Take<TRequest>((player, request) =>
        {
            TAnswer answer = null!;
            world.WhenSaved(() => player.Session.Send(answer));
            answer = handler(player, request);
        });

    /// <summary>A message of a player who has logged in that has no answer, or whose handler sends it.</summary>
    /// <param name="describeFailure">What he gets when the handler throws, should the usual no not do.</param>
    public void Take<TMessage>(Action<Player, TMessage> handler, Func<Player, TMessage, Message>? describeFailure = null) where TMessage : Message, new() =>
        Handlers.Register<TMessage>((connection, message) =>
        {
            if (connection.Session.Client is Player player)
                Run(connection, message, () => handler(player, message), describeFailure == null ? null : () => describeFailure(player, message));
        });

    /// <summary>A message that a client may send before it has logged in.</summary>
    public void TakeFromAll<TMessage>(Action<ServerConnection, TMessage> handler) where TMessage : Message, new()
    {
        forStrangers.Add(new TMessage().Type);
        Handlers.Register<TMessage>((connection, message) => Run(connection, message, () => handler(connection, message)));
    }

    /// <summary>A command of a player who has logged in. The handler returns the result; without one there is no answer.</summary>
    public void Command(string name, Func<Player, JsonNode, JsonNode?> handler) =>
        commands.Add(name, (player, parameters) => handler(player ?? throw new Refusal("The client hasn't logged in."), parameters));

    public void CommandForAll(string name, Func<JsonNode, JsonNode?> handler) => commands.Add(name, (_, parameters) => handler(parameters));

    /// <summary>A page for anybody. A path that ends with a slash stands for all names right below it.</summary>
    public void Page(string path, Func<HttpRequest, HttpReply> page) => pages.Add(path, page);

    public Task<HttpReply> Answer(HttpRequest request) => world.Loop.Call(() =>
    {
        string path = request.Url.AbsolutePath;
        if (!pages.TryGetValue(path, out var page) && !pages.TryGetValue(path[..(path.LastIndexOf('/') + 1)], out page))
            return HttpReply.NotFound;
        HttpReply reply = null!;
        return Try(path, () => reply = page(request)) switch
        {
            null => reply,
            Refusal refusal => new HttpReply(refusal.Message, Status: 403),
            _ => new HttpReply("", Status: 500),
        };
    });

    private void Run(ServerConnection connection, Message request, Action handler, Func<Message>? describeFailure = null)
    {
        if (Try(request.GetType().Name, handler) is not { } failure)
            return;
        if (describeFailure != null)
            connection.Send(describeFailure());
        else
            Refuse(connection, request, failure);
        TellOfFullDisk(connection, failure);
    }

    private static void Refuse(ServerConnection connection, Message request, Exception failure)
    {
        sbyte status = failure switch
        {
            Refusal refusal => refusal.Status,
            IOException or UnauthorizedAccessException when request is RegistrationRequest => RegistrationAnswer.STATUS_PROFILE_COULD_NOT_BE_SAVE,
            _ => Refusal.NoReason,
        };
        // Where a no can't be said the client would wait in vain, or take an empty answer for the truth.
        var answer = RefusingAnswers.Create(request.Type, status);
        if (failure is Refusal || answer is ConfirmationMessage)
            Refuse(connection, request, status);
        else if (answer != null || !ExceptionUtils.IsDiskFullException(failure))
            connection.Session.End(SessionRestoreAnswer.STATUS_EXCEPTION);
    }

    private static void Refuse(ServerConnection connection, Message request, sbyte status)
    {
        if (RefusingAnswers.Create(request.Type, status) is { } answer)
            connection.Send(answer);
    }

    private void HandleCommand(ServerConnection connection, IdsCommonRequest request)
    {
        IdsCommonAnswer? refusal = new(request.Command) { ErrorCode = NotOffered };
        if (request.Command != null && commands.TryGetValue(request.Command, out var handler))
        {
            var failure = Try(request.Command, () =>
            {
                JsonNode? result = null;
                world.WhenSaved(() =>
                {
                    if (result != null)
                        connection.Send(new IdsCommonAnswer(request.Command, result.ToJsonString()));
                });
                result = handler(connection.Session.Client as Player, ReadParameters(request));
            });
            refusal = failure == null ? null : Refuse(request.Command, failure);
            TellOfFullDisk(connection, failure);
        }
        if (refusal != null)
            connection.Send(refusal);
    }

    /// <summary>Many an answer can only say no, and what the player has clicked must not do nothing without a word.</summary>
    private static void TellOfFullDisk(ServerConnection connection, Exception? failure)
    {
        if (failure != null && ExceptionUtils.IsDiskFullException(failure) && connection.Session.Client is Player { IsAtMainScreen: true })
            connection.Send(DiskIsFull);
    }

    private static IdsCommonAnswer Refuse(string command, Exception failure)
    {
        var answer = new IdsCommonAnswer(command)
        {
            ErrorCode = failure is Refusal ? failure.Message : ExceptionUtils.IsDiskFullException(failure) ? DiskFullText : Failed,
        };
        if ((failure as Refusal)?.Result is { } result)
            answer.Result = result.ToJsonString();
        return answer;
    }

    private static JsonObject ReadParameters(IdsCommonRequest request)
    {
        try
        {
            return string.IsNullOrEmpty(request.Params) ? [] : JsonSerializer.Deserialize<JsonObject>(request.Params) ?? [];
        }
        catch (JsonException)
        {
            throw new Refusal("The parameters are no JSON.");
        }
    }

    /// <summary>What made the turn fail, or null.</summary>
    private Exception? Try(string name, Action work)
    {
        try
        {
            world.Turn(work);
            return null;
        }
        catch (Exception e)
        {
            if (e is not Refusal)
                SCDebug.Exception("Requests::A request caused an exception (request=" + name + ")", e);
            return e;
        }
    }

    private void Tell(Session session, Action<Player> tell)
    {
        if (session.Client is Player player)
            Try("session", () => tell(player));
    }
}
