using com.stonecrow.vyr.messages;
using LocalServer.Transport;

namespace LocalServer.Accounts;

/// <summary>A client that has logged in, for as long as its session lasts.</summary>
internal sealed class Player(PlayerAccount account, Session session)
{
    public PlayerAccount Account => account;

    public Session Session => session;

    /// <summary>A program that tries the server and doesn't look at the dictionaries that it loads.</summary>
    public bool IsHeadless { get; init; }

    /// <summary>Whether the client has got its profile.</summary>
    public bool IsOnline { get; set; }

    public void Send(Message message) => session.Send(message);
}
