/*
 * Plays one battle with three clients, this one and those of bob and eve, and then watches its
 * replay. What this client does is called directly, while Do runs the same helpers within another
 * client, where Tick and OwnSide are that client's own. Meet has to come first, as it fills the
 * fields for the clients and the battle that the later steps use. The digest that the server holds
 * after the battle is the measure for all three clients and for the replay.
 */
using LocalServer.Battles;

namespace Walks;

/// <summary>
/// Two people and an observer. One line is cut, one client is started anew and then cheats, which harms only itself.
/// All end with the server's digest, and so does the replay.
/// </summary>
internal sealed class MatchWalk : Walk
{
    /// <summary>
    /// Ada and Eve are account numbers and follow the order in which Meet lets the players arrive:
    /// this client first, bob second, eve third.
    /// </summary>
    private const int Ada = 1, Eve = 3, LightsOfScouts = 230002, ConfederateLights = 3;

    private OtherClient bob = null!, eve = null!;
    private RunningBattle battle = null!;

    protected override void Play()
    {
        Meet();
        Greet();
        bob.Do(SendAllToMiddle);
        SendAllToMiddle();
        // No page leads to watching a match, so the server invites.
        Server.Do(world => Server.Battles.AddObserver(world.Accounts[Eve], battle));
        eve.Do(WaitForBattle);
        HurryUntil("the armies meet", () => Tick > 400, 60);
        Picture("fight");

        // No step logs in again by hand, so passing tick 600 shows that this client finds its way
        // back by itself.
        Server.CutBattle(Ada);
        HurryUntil("the battle goes on after the cut", () => Tick > 600, 60);
        RestartBob();
        eve.Do(() =>
        {
            ExpectViewAgrees();
            Picture("observer");
        });

        LetBobCheat();
        // Read only after LetBobCheat has waited for the end, so that it stands for the whole
        // battle.
        var digest = WalkServer.LastDigest(battle);
        ExpectDigest(digest);
        bob.Do(() => ExpectDigest(digest));
        eve.Do(() => ExpectDigest(digest));
        // The forged checksum has to cost bob the battle and nobody else, hence his defeat and the
        // victory here.
        bob.Do(() => ReadResult("Defeat"));
        ReadResult("Victory");
        bob.Quit();
        eve.Quit();

        WatchReplay(digest);
    }

    private void WatchReplay(Digest digest)
    {
        Click("watchReplay");
        WaitForBattle();
        Click("hud_replay/fourfold");
        // Waiting for a fallen soldier gives the restart something to clear away, without which
        // the check for the dead below would prove nothing.
        HurryUntil("the first soldier falls", () => ClientBattleContext.Units.Values.Any(unit => unit.IsDead), 30);
        Picture("replay");
        var tick = Tick;
        Click("hud_replay/restart");
        // Ticks only grow while a replay runs, so a smaller one shows that it started over.
        WaitUntil("the replay begins anew", () => Tick < tick);
        WaitForBattle();
        Expect(!ClientBattleContext.Units.Values.Any(unit => unit.IsDead), "nobody of the first showing is left lying");
        ExpectViewAgrees();
        Click("hud_replay/fourfold");
        ExpectDigest(digest);
    }

    private void Meet()
    {
        Arrive(isResistance: false);
        (bob, eve) = (AddClient("bob"), AddClient("eve"));
        bob.Do(() => Arrive(isResistance: true));
        eve.Do(() =>
        {
            Arrive(isResistance: false);
            // No page leads to ranked play, whose room takes her into any battle that she is called to.
            MainUI.Screen.Build<GUIRankingRoom>("ranking_room", isShown: true);
            Picture("ranking room");
        });
        // Her riflemen are stronger and cheaper, which both clients have to know to the last bit.
        Server.Do(world => world.Accounts[Ada].Profile.Upgrades.UnionWith([103001, 103002, 103003, 103011, 103012]));
        // Given before anyone presses start, so that the battle is set up with the upgrades and
        // the lights.
        Server.Do(world =>
        {
            world.Products.Give(world.Accounts[Ada], $"{LightsOfScouts}:1");
            world.Accounts[Ada].Profile.Facades.Add(ConfederateLights);
        });
        Click("wwRegionInfo/startButton");
        bob.Do(() => Click("wwRegionInfo/startButton"));
        // Both players have pressed start before either looks for this button.
        Click("btnOk");
        bob.Do(() => Click("btnOk"));
        WaitForBattle();
        bob.Do(WaitForBattle);
        // Asked only when both are in the battle, because the answer is taken as not null and kept
        // for the observer and the digest.
        battle = Server.Ask(_ => Server.Battles.BattleOf(Ada)!);
        // Looked at from bob's client, where Ada's scouts belong to the other side. The argument
        // true has inactive parts searched too.
        bob.Do(() => ExpectEqual(1, ClientBattleContext.Units.Values.Count(unit =>
            unit.Side != OwnSide && unit.GetComponentsInChildren<Transform>(true).Any(part => part.Name == "facade_lights")), "the other's scouts with lights"));
    }

    private void Arrive(bool isResistance)
    {
        StartAsNewPlayer(isResistance);
        SkipGuide();
        OpenWorldWar();
    }

    private void Greet()
    {
        WaitUntil("the countdown is over", () => Tick > 0);
        ClickAnchor("button_chat");
        Click("chatWindow/chatButtonSendText");
        Find("window_chat_input/input");
        Type("Good luck, have fun");
        Picture("greeting");
        Key(KeyCode.Enter);
        // The words have to reach the other client, not just the sender's own chat.
        bob.Do(() => WaitForText("have fun"));
    }

    /// <summary>
    /// Runs on this client and on bob's, each sending its own units to the same cell, so that the
    /// armies meet there.
    /// </summary>
    private void SendAllToMiddle()
    {
        WaitUntil("the countdown is over", () => Tick > 30);
        ClickAnchor("btn_select_all");
        ClickCell(ClientBattleContext.Battle.Map.MapW / 2, ClientBattleContext.Battle.Map.MapH / 2);
    }

    private void RestartBob()
    {
        // The new process knows nothing of the battle, so bob has to enter the server and accept
        // the dialog to get back in.
        bob.Kill();
        bob.Start();
        bob.Do(() =>
        {
            StartGame();
            EnterServer();
            Click("window_dialog/buttonOk");
            WaitForBattle();
            // The flag tells that the client took over the state of the battle and did not work
            // through it from the first tick.
            Expect(ClientBattleContext.IsResumptionFromSnapshot, "so late the battle comes as it stands");
        });
        // This is the tick of this client, while Tick inside the lambda is bob's. If it is 700
        // here, bob has to get beyond 750.
        var tick = Tick;
        bob.Do(() =>
        {
            HurryUntil("the restarted client has caught up", () => Tick > tick + 50, 60);
            ExpectViewAgrees();
            Picture("restarted");
        });
    }

    private void LetBobCheat()
    {
        // Read on this client, where the own side is Ada's, and then carried into bob's lambda as
        // plain numbers.
        var (adasSide, headquarters) = (ClientBattleContext.OwnSide.Id, ClientBattleContext.OwnSide.SeniorHeadquarter!.Id);
        // Clients log what the model refuses.
        Announce("AI command failed");
        // Some orders name Ada's side. The others name none, so that SendAsBob puts in bob's side,
        // and one of these still aims at Ada's headquarters.
        bob.Do(() => SendAsBob(
            new AICommSurrender { SideId = adasSide }, new AICommBuildingRemove { SideId = adasSide, Bu = headquarters },
            new AICommCRC { SideId = adasSide, Tick = BattleModel.CrcLast.Tick },
            new AICommBuildingRemove { Bu = headquarters }, new AICommWinPVE(), new AICommWinPVP(), new AICommBattleResume(), new AICommCRCRequest(), new AICommSquad()));
        var tick = Tick;
        // Fifty more ticks give the orders time to do their harm, if any were obeyed, before the
        // state is checked.
        HurryUntil("the battle goes on", () => Tick > tick + 50, 10);
        Expect(BattleModel.Sides.Values.All(side => side is { Alive: BattleAlliance.ALIVE_OK, Surrender: >= 0 }), "both are still in the battle");
        Expect(BattleModel.Dynamics[headquarters] is Building { State: Building.STATE_ACTIVE }, "the other's headquarters stands");

        Announce("Cheat");
        // The tick is a true one and only the checksum is wrong: turning over every bit makes it
        // differ whatever its value was.
        bob.Do(() => SendAsBob(new AICommCRC { Tick = BattleModel.CrcLast.Tick, CrcEconomic = ~BattleModel.CrcLast.CrcEconomic }));
        HurryUntil("the battle ends", () => ClientBattleContext.IsBattleFinished, 60);
    }

    /// <summary>As a changed client would: past all that the game checks before it sends.</summary>
    private static void SendAsBob(params AIComm[] orders)
    {
        foreach (var order in orders)
        {
            // A side of -1 means that the order names none, and it gets the sender's own. Any
            // other number stays, which lets bob speak for Ada.
            order.SideId = order.SideId == -1 ? ClientBattleContext.OwnSide.Id : order.SideId;
            ClientBattleContext.Network!.SendMessageAsync(order);
        }
    }

    /// <summary>
    /// Has to come before the orders go out, and on all three clients, as each of them may log the
    /// error.
    /// </summary>
    private void Announce(string error)
    {
        ExpectError(error);
        bob.Do(() => ExpectError(error));
        eve.Do(() => ExpectError(error));
    }
}
