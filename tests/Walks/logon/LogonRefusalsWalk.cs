/*
 * Scripts the server's answers so that a logon is refused in one way after another, and checks the
 * words the player reads. Refusals that end the program run in a client of their own, started
 * afresh each time; the rest happen in one running game. There, most steps end with a message
 * still on the screen, and the next step sets its script before Confirm answers that message and
 * sets off the next attempt. The steps of Play therefore can't be freely reordered.
 */
using System.Text.Json;
using LocalServer.Transport;
using LocalServer.Web;

namespace Walks;

/// <summary>All that a server may say in the place of a welcome. The player reads it, and gets on or leaves.</summary>
internal sealed class LogonRefusalsWalk : TroubledLogonWalk
{
    private const string UpdateUrl = "https://example.org/update";
    private const string Pin = "123456";

    protected override void Play()
    {
        // This client is quit after each refusal, so the walk's own game stays alive for the rest.
        BeTurnedAway(AddClient("stranger"));

        foreach (string error in new[] { "has not confirmed", "JsonReaderException", "Parse xml with exception", "服务器列表" })
            ExpectError(error);
        StartGame();
        FindNoRoom();
        BeUnwanted();
        BeRefused(LoginAnswer.STATUS_SERVER_PREVENTION_MODE, "maintenance");
        BeRefused(LoginAnswer.STATUS_NOT_VALID_LOGIN, "refused the log-on");
        BeRefused(LoginAnswer.STATUS_MAX_ONLINE, "server is full");
        BeRefused(LoginAnswer.STATUS_OSTREL_BAN_ACCOUNT, "ban ends on", "ban");
        EnterPin();
        Server.Script<OnlineProfileRequest>((connection, _) => connection.Send(new OnlineProfileAnswer { Status = OnlineProfileAnswer.STATUS_ALREADY_ONLINE }));
        Confirm();
        BeTold("already online");

        OfferUpdate(0);
        Confirm();
        BeTold("newer version of the game", "update");
        // Declining the offer lets the logon go on, unlike Confirm, which opens the page and ends
        // the program in BeTurnedAway.
        Click("window_dialog/buttonCancel");
        GoOnToMainScreen();
        // One account belongs to the stranger and one to this player; the many refused attempts
        // must not have added more.
        ExpectEqual(2, Server.Ask(world => world.Accounts.All.Count()), "the number of accounts of both");
    }

    private static LoginAnswer Answer(sbyte status) => new() { Status = status, Zipped = [], AnalyticsDataInt = [] };

    /// <summary>These end the program.</summary>
    private void BeTurnedAway(OtherClient player)
    {
        AnswerCheck(isListed: false);
        Leave(player, "not open to your account");
        AnswerCheck(takesLogins: false);
        Leave(player, "maintenance");
        Server.Script<RegistrationRequest>((connection, _) => connection.Send(new RegistrationAnswer { Status = RegistrationAnswer.STATUS_SERVER_WHITE_LIST }));
        Leave(player, "not open to your account");
        Server.Script<LoginRequest>((connection, _) => connection.Send(Answer(LoginAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_NEW)));
        Leave(player, "newer than the server");
        Server.Script<LoginRequest>((connection, _) => connection.Send(new GoToUpdateClient { Url = UpdateUrl, AvailableVersion = "2" }));
        Leave(player, "out of date", UpdateUrl);
        OfferUpdate(0);
        Leave(player, "newer version of the game", UpdateUrl);
        OfferUpdate(GoToUpdateClient.STATUS_DOWNGRADE_APP);
        Leave(player, "need the newest version", UpdateUrl);
    }

    /// <summary>
    /// Needs the script to be set beforehand and returns with the client quit. Without a url the
    /// check demands that no page was opened.
    /// </summary>
    private void Leave(OtherClient player, string words, string? url = null)
    {
        if (!player.IsRunning)
            player.Start();
        player.Do(() =>
        {
            StartGame();
            BeTold(words);
            Confirm();
            WaitUntil("the program ends", () => GameLoop.IsQuitting, 2);
            ExpectEqual(url, OpenedUrl, "the page that is opened");
        });
        player.Quit();
    }

    private void FindNoRoom()
    {
        Server.EndScript();
        // A well-formed but empty answer has to be treated like a server that keeps silent.
        Server.ScriptPage("gs.xml", () => new HttpReply("<gs/>"));
        BeTold("doesn't answer");
        Server.EndScript();
        // Not a list of servers at all, so reading it fails and the player gets a message of its
        // own.
        Server.ScriptPage("servers", () => new HttpReply("Out of order"));
        Confirm();
        GoOnUntil("the list is missed", () => Shows("list of servers could not be fetched"));
        Server.EndScript();
        AnswerCheck(takesNewPlayers: false);
        Click("window_common_dialog/confirm");
        BeTold("takes no new players");
        // The same words as before, but refused at registration instead of at the check ahead of
        // it. Here the player is taken back to login_start first.
        Server.Script<RegistrationRequest>((connection, _) => connection.Send(new RegistrationAnswer { Status = RegistrationAnswer.STATUS_SERVER_MAX_REG }));
        Confirm();
        Find("login_start");
        BeTold("takes no new players");
    }

    /// <summary>To try the same again would lead nowhere, so the servers are offered anew.</summary>
    private void BeUnwanted()
    {
        Server.Script<RegistrationRequest>((connection, _) => connection.Send(new RegistrationAnswer { Status = RegistrationAnswer.STATUS_EXCEPTION }));
        Confirm();
        BeTold("could not be created");
        // The script still stands, so the second attempt, begun from login_start, fails with the
        // same words.
        Confirm();
        Find("login_start");
        BeTold("could not be created");
    }

    private void BeRefused(sbyte status, string words, string? picture = null)
    {
        var answer = Answer(status);
        (answer.BanReason, answer.BanTime) = ("Cheating.", 2_000_000_000);
        Server.Script<LoginRequest>((connection, _) => connection.Send(answer));
        Confirm();
        BeTold(words, picture);
    }

    private void EnterPin()
    {
        // The answer carries a newly opened session, and the request for the PIN follows on the
        // same connection.
        Server.Script<LoginRequest>((connection, _) =>
        {
            var answer = Answer(LoginAnswer.STATUS_NEXT_PIN_REQUEST);
            answer.SessionId = connection.OpenSession();
            connection.Send(answer);
            connection.Send(new PinRequest { Name = "Ada" });
        });
        Confirm();
        GoOnUntil("the PIN is asked for", () => Shows("PIN for Ada"));
        Server.Script<ActivatePinRequest>(JudgePin);
        // "12" is too short and brings the advice about six digits. "654321" has the right length
        // but is wrong, so JudgePin asks again as "Ada again"; the changed name shows that this is
        // the new question and not the old one. The right PIN ends with the call to log on again.
        foreach (var (pin, words) in new[] { ("12", "six digits"), ("654321", "PIN for Ada again"), (Pin, "log on again") })
        {
            Click("window_input/inputText");
            Type(pin);
            Click("window_input/buttonOk");
            WaitForText(words);
            if (pin == "12")
                Picture("pin");
        }

        static void JudgePin(ServerConnection connection, ActivatePinRequest request)
        {
            connection.Send(new ActivatePinAnswer { Status = request.Pin == Pin ? ConfirmationMessage.STATUS_CONFIRMED : ActivatePinAnswer.STATUS_NOT_VALID_PIN });
            // A right PIN doesn't finish the logon: the client is sent to log on anew, and a wrong
            // one is followed by another question.
            connection.Send(request.Pin == Pin ? new GoToRelogin() : new PinRequest { Name = "Ada again" });
        }
    }

    /// <summary>
    /// By default the check lets a new player through, and a caller turns off just the flag it
    /// wants to test. The request's command is sent back with the answer.
    /// </summary>
    private void AnswerCheck(bool isListed = true, bool takesLogins = true, bool takesNewPlayers = true) =>
        Server.Script<IdsCommonRequest>((connection, request) => connection.Send(new IdsCommonAnswer(request.Command, JsonSerializer.Serialize(
            new { exist = false, inWhiteList = isListed, serverLoginFlag = takesLogins, registerFlag = takesNewPlayers }))));

    /// <summary>
    /// Sends the offer ahead of the server's own handling of ClientInfo, which isn't replaced, so a
    /// player who declines can still get in. The status decides how it is worded: 0 speaks of a
    /// newer version, STATUS_DOWNGRADE_APP of needing the newest.
    /// </summary>
    private void OfferUpdate(sbyte status) =>
        Server.Precede<ClientInfo>(connection => connection.Send(new GoToUpdateClient { Status = status, Url = UpdateUrl, AvailableVersion = "2" }));
}
