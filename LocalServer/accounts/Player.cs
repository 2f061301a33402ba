namespace LocalServer.Accounts;

/// <summary>A client that has logged in, for as long as its session lasts.</summary>
internal sealed partial class Player(World world, int accountId, Session session)
{
    public int AccountId => accountId;

    public PlayerAccount Account => world.Accounts[accountId];

    public PlayerProfile Profile => Account.Profile;

    public Session Session => session;

    /// <summary>A program that tries the server and doesn't look at the dictionaries that it loads.</summary>
    public bool IsHeadless { get; init; }

    /// <summary>Whether the client has got its profile.</summary>
    public bool IsOnline { get; set; }

    /// <summary>Whether the client is at its main screen and takes whatever is pushed. At other times it drops what it doesn't expect.</summary>
    public bool IsAtMainScreen { get; set; }

    /// <summary>The message leaves when the turn has been saved, and never if it fails.</summary>
    public void Send(Message message) => world.Send(session, message);

    /// <summary>The same for a command that the client hasn't asked for.</summary>
    public void Push(string command, JsonNode content) => Send(new IdsCommonAnswer(command, content.ToJsonString()));
}
