using LocalServer.Transport;

namespace Walks;

/// <summary>One logon in which the server is away, dies, keeps silent and refuses. Each time the player is told, and his OK leads on.</summary>
internal sealed class LogonTroublesWalk : Walk
{
    private const float LongestSilence = 100;
    private const string Lost = "connection to the server was lost";
    private const string Silent = "doesn't answer";

    protected override void Play()
    {
        TurnAway("stranger", RegistrationAnswer.STATUS_SERVER_WHITE_LIST, "not open to your account");
        TurnAway("latecomer", RegistrationAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_OLD, "out of date");

        foreach (string error in new[] { "querySwitch", "CSGetPrivateServerAddress.ToFailed", "has not confirmed login", "not handled (class=Ping" })
            ExpectError(error);
        Server.Stop();
        StartGame();
        AgreeToPolicy();
        BeTold(Silent, "no-server");
        Server.Start();
        Confirm();
        SkipIntro();
        LogInAsGuest();

        Find("login_start");
        Server.Stop();
        EnterServer();
        BeTold("can't be reached");
        Server.Start();
        Confirm();

        Server.Script<IdsCommonRequest>((_, _) => { });
        EnterServer();
        BeTold(Silent, "silence");
        Server.Script<RegistrationRequest>((connection, _) => connection.Close());
        Confirm();
        ChooseFaction();
        BeTold(Lost);

        BeRefused(LoginAnswer.STATUS_SERVER_PREVENTION_MODE, "maintenance");
        BeRefused(LoginAnswer.STATUS_NOT_VALID_LOGIN, "refused the log-on");
        BeRefused(LoginAnswer.STATUS_MAX_ONLINE, "server is full");
        BeRefused(LoginAnswer.STATUS_OSTREL_BAN_ACCOUNT, "ban ends on", choosesServer: true);
        Server.Script<LoginRequest>(AskForPin);
        Confirm();
        EnterServer();
        EnterPin();

        BeLeftWaiting<LoginRequest>();
        BeLeftWaiting<ClientInfo>();
        BeLeftWaiting<OnlineProfileRequest>();
        BeLeftWaiting<TimeSyncRequest>(Lost);
        BeLeftWaiting<LoginToChatRequest>();

        Server.EndScript();
        Confirm();
        WaitForMainScreen();
        ExpectEqual(1, Server.Ask(world => world.Accounts.All.Count()), "the number of accounts");
    }

    private static void AskForPin(ServerConnection connection, LoginRequest request)
    {
        connection.Send(new LoginAnswer { Status = LoginAnswer.STATUS_NEXT_PIN_REQUEST, SessionId = connection.OpenSession(), Zipped = [], AnalyticsDataInt = [] });
        connection.Send(new PinRequest { Name = "Ada" });
    }

    private void EnterPin()
    {
        Find("window_input");
        Server.Script<ActivatePinRequest>((connection, _) =>
        {
            connection.Send(new ActivatePinAnswer { Status = ConfirmationMessage.STATUS_CONFIRMED });
            connection.Send(new GoToRelogin());
        });
        foreach (var (pin, words) in new[] { ("12", "six digits"), ("123456", "log on again") })
        {
            Click("window_input/inputText");
            Type(pin);
            Click("window_input/buttonOk");
            WaitForText(words);
        }
    }

    /// <summary>These refusals end the program.</summary>
    private void TurnAway(string name, sbyte status, string words)
    {
        Server.Script<RegistrationRequest>((connection, _) => connection.Send(new RegistrationAnswer { Status = status }));
        var player = AddClient(name);
        player.Do(() =>
        {
            ExpectError("has not confirmed registration");
            EnterServerAsNewPlayer();
            ChooseFaction();
            BeTold(words);
            Confirm();
            WaitUntil("the program ends", () => GameLoop.IsQuitting, 2);
        });
        player.Kill();
    }

    /// <summary>Begins and ends at a message.</summary>
    private void BeRefused(sbyte status, string words, bool choosesServer = false)
    {
        Server.Script<LoginRequest>((connection, _) => connection.Send(new LoginAnswer { Status = status, BanReason = "Cheating. ", BanTime = 2_000_000_000, Zipped = [], AnalyticsDataInt = [] }));
        Confirm();
        if (choosesServer)
            EnterServer();
        BeTold(words, choosesServer ? "ban" : null);
    }

    private void BeLeftWaiting<TRequest>(string words = Silent) where TRequest : Message
    {
        Server.Script<TRequest>((connection, _) => connection.Close());
        Confirm();
        BeTold(Lost);
        Server.Script<TRequest>((_, _) => { });
        Confirm();
        BeTold(words);
    }

    private void BeTold(string words, string? picture = null)
    {
        HurryUntil($"a message says \"{words}\"", () => IsShown("window_dialog/buttonOk"), LongestSilence);
        WaitForText(words, 1);
        if (picture != null)
            Picture(picture);
    }

    private void Confirm() => Click("window_dialog/buttonOk");
}
