using System.Net;
using System.Net.Sockets;
using System.Text.Json;
using LocalServer.Web;

namespace Walks;

/// <summary>One logon whose server isn't there, and then dies and keeps silent at every step. Each time the player is told, and his OK leads on.</summary>
internal sealed class LogonTroublesWalk : TroubledLogonWalk
{
    private const string Lost = "connection to the server was lost";
    private const string Silent = "doesn't answer";
    private const string Unreachable = "can't be reached";
    private const string NoFile = "could not be downloaded";

    private volatile bool isAsked;

    protected override void Play()
    {
        foreach (string error in new[] { "querySwitch", "CSGetPrivateServerAddress.ToFailed", "服务器列表", "not handled (class=Ping" })
            ExpectError(error);
        Server.Stop();
        StartGame();
        BeTold(Silent, "no-server");
        Server.Start();

        foreach (string page in new[] { "audit.xml", "hotfix.lua", "gs.xml", "servers" })
            FailAtPage(page, Silent);
        FailAtPage("LOGIN", Unreachable);
        FailToConnect();
        FailAt<IdsCommonRequest>(Silent);
        FailAt<RegistrationRequest>(Silent);
        FailAt<LoginRequest>(Silent);
        FailAt<ClientInfo>(Silent);
        FailAt<ResourceRequest>(NoFile);
        FailAt<OnlineProfileRequest>(Silent);
        // The dictionaries are in the cache now, so this is the texts.
        FailAt<ResourceRequest>(NoFile);
        FailAt<TimeSyncRequest>(Lost);
        FailAt<LoginToChatRequest>(Silent);

        Server.Script<LoginToChatRequest>((connection, _) => connection.Close());
        Confirm();
        BeTold(Lost, "lost");
        Server.Stop();
        Confirm();
        // Another window's server takes that long to take its place.
        Pass(2);
        Server.Start();
        GoOnToMainScreen();
        ExpectEqual(1, Server.Ask(world => world.Accounts.All.Count()), "the number of accounts");
    }

    private void FailAtPage(string path, string words) => Fail(path, words, words, () => Server.ScriptPage(path, () =>
    {
        isAsked = true;
        return null;
    }));

    /// <summary>The login server names a port that says nothing, and then one that is closed.</summary>
    private void FailToConnect()
    {
        using var mute = Listen(Server.Address.Port + 1);
        var (ip, port) = ("127.0.0.1", ((IPEndPoint)mute.LocalEndpoint).Port);
        string message = JsonSerializer.Serialize(new { serverMode = "NORMAL", ip, port, domainName = ip, ssIP = ip, ssPort = port });
        Server.ScriptPage("LOGIN", () => HttpReply.Json(new { answer = true, message }));
        Confirm();
        BeTold(Unreachable);
        mute.Stop();
        Confirm();
        BeTold(Unreachable);
    }

    /// <summary>At the first free port from there on.</summary>
    private static TcpListener Listen(int port)
    {
        var listener = new TcpListener(IPAddress.Loopback, port);
        try
        {
            listener.Start();
            return listener;
        }
        catch (SocketException)
        {
            return Listen(port + 1);
        }
    }

    private void FailAt<TRequest>(string afterSilence) where TRequest : Message =>
        Fail(typeof(TRequest).Name, Unreachable, afterSilence, () => Server.Script<TRequest>((_, _) => isAsked = true));

    /// <summary>Begins and ends at a message.</summary>
    private void Fail(string step, string afterDeath, string afterSilence, Action keepSilent)
    {
        Reach(step, keepSilent);
        Server.Stop();
        // The time for an answer may run out before the socket tells of its end.
        BeToldEither(afterDeath, afterSilence);
        Server.Start();
        Reach(step, keepSilent);
        BeTold(afterSilence);
    }

    private void Reach(string step, Action keepSilent)
    {
        Server.EndScript();
        keepSilent();
        isAsked = false;
        Confirm();
        // The client may notice by itself that the server is back, just as OK is pressed; then it takes a second OK.
        Pass(1);
        if (!isAsked && Shows(Unreachable) && LogText.Contains("InternetRestored"))
            Confirm();
        GoOnUntil("the logon comes to " + step, () => isAsked);
    }
}
