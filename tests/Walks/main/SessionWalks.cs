/*
 * Breaks the connection, the client or the server at chosen moments and checks that the player
 * gets back with nothing lost or paid twice. Server.Script replaces the handling of one kind of
 * request until EndScript, Server.CutAt breaks the line at such a request, and OtherClient.Kill
 * ends a client. A script or cut has to be in place before the click that sends its request.
 * Outcomes are read from the server's world as well as from the screen.
 */
using com.stonecrow.vyr.messages.billing;
using LocalServer.Accounts;

namespace Walks;

/// <summary>A cut connection mends itself; a restarted server has forgotten the session, and a new logon follows. Each code pays exactly once.</summary>
internal sealed class MainReconnectWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer(joinsResistance: true);
        Point("skipAll");
        // The request is met by a closed connection and not by an answer, so the command stays
        // open until EndScript lets a repetition through.
        Server.Script<IdsCommonRequest>((connection, _) => connection.Close());
        Click("window_guide/skipAll");
        WaitForText("Reconnecting");
        Server.EndScript();
        // Nobody clicks skipAll again, so the step on the server can change only by the client's
        // own repetition.
        WaitUntil("the lost command is repeated", () => Server.Ask(world => world.Accounts[1].GuideStep) == TutorialMgr.LastTutorialId);
        CloseWelcome();
        Pass(1);
        Picture("resistance");

        // Closing comes before paying, so the gold changes while the client has no line. It can
        // learn of it only after reconnecting: 50 at the start and 25 more make 75.
        Server.Do(world =>
        {
            world.PlayerOf(1)!.Session.Connection!.Close();
            world.Balances.Add(world.Accounts[1], Balance.Gold, 25);
        });
        WaitUntil("what was sent meanwhile arrives", () => Read("gold/value") == "75");

        Click("tabSettings");
        Server.Script<IdsCommonRequest>((connection, _) => connection.Close());
        Click("obToggle/no");
        WaitForText("Reconnecting");
        Server.EndScript();
        WaitUntil("friends may not watch", () => !Server.Ask(world => world.Accounts[1].MayBeWatched));
        Pass(1);
        // Here the line holds and the answer is an error. The switch stood at "no", so after the
        // refused "yes" the flag has to be false again.
        Server.Script<IdsCommonRequest>((connection, request) => connection.Send(new IdsCommonAnswer(request.Command) { ErrorCode = "Not today" }));
        Click("obToggle/yes");
        WaitForText("Not today");
        Server.EndScript();
        Expect(!ClientMainContext.ObFlag, "a refused switch turns back");
        CutWhileRedeeming();
        RestartWhileRedeeming();
    }

    /// <summary>
    /// The line breaks at the redeeming request, and the client has to get the outcome without
    /// paying again. One payment makes 5 tickets on both sides; a second would make 10, and a
    /// refused repetition would show a dialog.
    /// </summary>
    private void CutWhileRedeeming()
    {
        Server.CutAt<RedeemCodeRequest>();
        Redeem("SUPPLIES");
        WaitForText("Reconnecting");
        Pass(0.2f);
        Picture("reconnecting");
        WaitUntil("the answer arrives", () => Shows("Tickets"));
        ExpectEqual(5, ClientContext.Ticket, "the tickets");
        ExpectEqual(5, Server.Ask(world => world.Accounts[1].Tickets), "the server's tickets");
        Expect(!IsShown("window_dialog"), "the code isn't sent a second time");
    }

    /// <summary>
    /// The restart drops the session but keeps the accounts. WELCOME is paid although its answer
    /// was cut off: 75 gold before and 25 from the code make 100, and redeeming it again is
    /// refused.
    /// </summary>
    private void RestartWhileRedeeming()
    {
        // Has to be announced before the restart provokes it.
        ExpectError("Failed to restore a session on the main server");
        Server.CutAt<RedeemCodeRequest>();
        Redeem("WELCOME");
        Server.Stop();
        Server.Start();
        WaitForText("log on again");
        Picture("restarted");
        Click("window_dialog/buttonOk");
        WaitUntilGone("main_window");
        WaitForMainScreen();
        ExpectEqual("100", Read("gold/value"), "the gold");
        Click("tabSettings");
        Redeem("WELCOME");
        WaitForText("used this code already");
    }

    private void Redeem(string code)
    {
        Click("promoButton");
        Click("code_entry/inputAction");
        Type(code);
        Host.KeyDown(KeyCode.Enter);
        Host.KeyUp(KeyCode.Enter);
        int used = Server.Ask(world => world.Accounts[1].UsedCodes.Count);
        // Stop must not come before the request has arrived. A growing list of used codes shows
        // that; a refused code leaves the list as it is and shows a dialog instead.
        WaitUntil("the server has the request", () => IsShown("window_dialog") || Server.Ask(world => world.Accounts[1].UsedCodes.Count) > used);
    }
}

/// <summary>The game is killed in a battle, twice. The first time the player returns to it, the second time he lets it go.</summary>
internal sealed class MainRejoinWalk : Walk
{
    /// <summary>
    /// Both kills need a running battle: the first falls into the mission just started, the second
    /// into the same battle after buttonOk has led back to it. After buttonCancel the server must
    /// know of no battle for account 1.
    /// </summary>
    protected override void Play()
    {
        var player = AddClient("player");
        player.Do(() =>
        {
            StartAsNewPlayer();
            SkipGuide();
            StartFirstMission();
        });
        Restart(player, "buttonOk");
        player.Do(WaitForBattle);
        Restart(player, "buttonCancel");
        player.Do(() => Click("tabSettings"));
        Expect(Server.Ask(_ => Server.Battles.BattleOf(1) == null), "the battle is given up");
    }

    /// <summary>
    /// Expects a player in a battle; answer names the dialog button that accepts or declines the
    /// return.
    /// </summary>
    private void Restart(OtherClient player, string answer)
    {
        player.Kill();
        player.Start();
        player.Do(() =>
        {
            StartAsKnownPlayer();
            WaitForText("still running");
            Picture("proposal");
            Click(answer);
        });
    }
}

/// <summary>
/// Into a battle and back, twice: the second round shows what the first left behind. Each time the connection is cut on the way, and
/// the last time on the way back too, which takes a new logon.
/// </summary>
internal sealed class MainRoundTripWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        (Action OnTheWay, Action Back)[] cuts =
            [(Server.CutAt<JoinToPvEMissionRequest>, Server.EndScript), (Server.CutAt<ReadyToBattleRequest>, Server.CutAt<ReturnFromBattleRequest>)];
        // The first round cuts at the join and clears up with EndScript; the second cuts at
        // ReadyToBattleRequest and again at the return. OnTheWay has to run before the mission
        // starts, Back before the surrender is confirmed.
        foreach (var cut in cuts)
        {
            cut.OnTheWay();
            StartFirstMission();
            DismissDialog();
            WaitForText("Drag the ground");
            Click("buttonObjectives");
            Click("buttonSurrender");
            cut.Back();
            Click("window_dialog/buttonOk");
            WaitForMainScreen();
            Point("pveResults/buttonOk");
            Picture("result");
            Click("pveResults/buttonOk");
            Pass(1);
            // The result can leave the player on the map, but the next round begins at tabBattle.
            if (!IsShown("tabBattle"))
                Click("map_strategic/BtnBack");
        }
    }
}

/// <summary>What goes wrong while a battle loads is told above the loading picture, and leads back to the main screen.</summary>
internal sealed class LostOnTheWayWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        ExpectError("Failed to restore a session on the main server");
        var isReady = false;
        // The script only notes the request and answers nothing, which holds the loading at a
        // known point where the server can be stopped.
        Server.Script<ReadyToBattleRequest>((_, _) => isReady = true);
        Click("tabBattle");
        Click("missionInfo/startInitialButton");
        WaitUntil("the main scene is about to leave", () => isReady);
        Server.Stop();
        WaitForText("OK");
        Picture("server-gone");
        // The server is back before the first dialog is confirmed, so the client reaches it, finds
        // its session gone and shows the second dialog.
        Server.Start();
        Click("window_dialog/buttonOk");
        WaitForText("log on again");
        Click("window_dialog/buttonOk");
        WaitForMainScreen();
        Point("tabBattle");
    }
}
