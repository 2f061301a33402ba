/*
 * Minimizes the game at one logon step after another, in the order the logon reaches them, and
 * then expects the main screen and a single account. A step is either a window that appears or a
 * request the server has received; for requests the server keeps silent until it is reached, so
 * the absence falls while the client waits.
 */
namespace Walks;

/// <summary>A player who puts the window away at every step of his logon and comes back to it. He gets on as if he had stayed.</summary>
internal sealed class LogonPausesWalk : TroubledLogonWalk
{
    private const float SecondsAway = 5;

    /// <summary>
    /// Set in the server's handler and read by the waiting walk, hence volatile.
    /// </summary>
    private volatile bool isAsked;

    protected override void Play()
    {
        ExpectError("服务器列表");
        StartGame();
        AgreeToPolicy();
        LeaveAtPage("gs.xml");
        LeaveAtWindow("logon_intro");
        LeaveAtWindow("guestLogin");
        LeaveAtPage("servers");
        LeaveAtWindow("login_start");
        LeaveAtPage("LOGIN");
        LeaveAt<IdsCommonRequest>();
        LeaveAtWindow("confAction");
        LeaveAt<RegistrationRequest>();
        LeaveAt<LoginRequest>();
        LeaveAt<ResourceRequest>();
        LeaveAt<OnlineProfileRequest>();
        LeaveAt<TimeSyncRequest>();
        LeaveAt<LoginToChatRequest>();
        GoOnToMainScreen();
        ExpectEqual(1, Server.Ask(world => world.Accounts.All.Count()), "the number of accounts");
    }

    private void LeaveAtWindow(string thing)
    {
        Find(thing, patience: 60);
        Leave();
    }

    private void LeaveAtPage(string path) => LeaveBeforeAnswer(path, () => Server.ScriptPage(path, () =>
    {
        isAsked = true;
        // Null means that no reply is sent.
        return null;
    }));

    private void LeaveAt<TRequest>() where TRequest : Message =>
        LeaveBeforeAnswer(typeof(TRequest).Name, () => Server.Script<TRequest>((_, _) => isAsked = true));

    private void LeaveBeforeAnswer(string step, Action keepSilent)
    {
        // Cleared before the handler is in place, or the mark of the previous step would end the
        // wait at once.
        isAsked = false;
        keepSilent();
        GoOnUntil("the logon comes to " + step, () => isAsked);
        // Ends the silence before the player leaves, so that the server answers again from here
        // on.
        Server.EndScript();
        Leave();
    }

    private void Leave()
    {
        Host.Platform.IsMinimized = true;
        Pass(SecondsAway);
        Host.Platform.IsMinimized = false;
    }
}
