/*
 * Leads a beginner through the world war, from a cancelled search to a lost match, its replay and
 * a second match at a higher rank. Play works through the screens and reaches into the server to
 * cut the connection, change the account and read what was recorded. FailToWatch runs between the
 * matches, as it needs a finished battle in the history, and FightOn needs the second match
 * running. OpponentsBot tells from the server's plan whom the player has met.
 */
namespace Walks;

/// <summary>A search is cancelled, the next one ends against the computer; its replay is watched, and the war goes on.</summary>
internal sealed class WorldWarWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        Point("stopSearchButton");
        Picture("search");
        Click("stopSearchButton");
        WaitUntilGone("stopSearchButton");

        // The second click of the pair must not undo the first: the search still has to be running
        // afterwards.
        DoubleClick(Point("wwRegionInfo/startButton"));
        Point("stopSearchButton");
        Click("map_strategic/BtnBack");
        WaitUntil("the countdown runs", () => IsShown("animationText"));
        // The connection is cut between the countdown and the battle, which has to begin all the
        // same.
        Server.Do(world => world.PlayerOf(1)!.Session.Connection!.Close());
        WaitForBattle();
        WaitUntil("the battle runs", () => Tick > 10);
        ExpectEqual("bot_easy", OpponentsBot(), "who meets a beginner");
        SetClock(TimeSpan.FromHours(1));
        Pass(2);
        // By the label below, some 600 ticks make a minute, so two seconds add about 20 to the 10
        // already passed. A leap of an hour would add about 36,000.
        Expect(Tick < 60, "a match doesn't leap with the machine's clock");
        SetClock(TimeSpan.FromHours(-1));
        HurryUntil("a minute has been fought", () => Tick > 620, 120);
        // Set before the player gives up, so that the result finds the week's experience already
        // filled and its plate says so.
        Server.Do(world => world.Accounts[1].Pass.WeekExp = 2000);
        GiveUpMatch();
        ReadResult("Defeat");
        Picture("result");
        ExpectEqual(5, Server.Ask(world => world.Accounts[1].Profile.Stars), "the stars for a defeat");
        Click("plateExperience");
        WaitForText("takes no more this week");

        // The rank rises on the server before the replay, but the client shows the rise only back
        // on the main screen, where RiseTo deals with it. The second match then expects no bot.
        GrantRank(2);
        Click("watchReplay");
        WaitForBattle();
        Expect(BattleStartModeHelper.IsReplay, "the replay runs");
        Picture("replay");
        HurryUntil("the replay is over", () => !SceneLoader.ActiveScene.EndsWith("BattleScene"), 200);
        WaitForMainScreen();
        RiseTo(2);
        FailToWatch();

        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        WaitForBattle();
        // Having watched a replay must not leave the client a mere onlooker in the next battle.
        Expect(!BattleStartModeHelper.IsReplay && OwnUnits().Count + OwnBuildings().Count > 0, "the player commands a side again");
        ExpectEqual(null, OpponentsBot(), "who meets a player of the second rank");
        FightOn();
    }

    /// <summary>Only other servers let a match go on when everybody else has given up.</summary>
    private void FightOn()
    {
        WaitUntil("the battle runs", () => Tick > 10);
        AskToLeave();
        // The command is posted to the client's own logic, as if a server had offered the victory.
        // Cancelling the claim keeps the match going, so leaving can be asked for once more.
        ClientBattleContext.LogicExecutor.Post(() => BattleModel.CommandAdd.addCommandWinPvP(5));
        WaitForText("Claim the victory?");
        Click("window_dialog/buttonCancel");
        AskToLeave();
    }

    private void AskToLeave()
    {
        ClickAnchor("btn_objectives");
        Click("objectivesPanel/buttonSurrender");
        Find("window_dialog");
    }

    /// <summary>
    /// Needs a running battle; null means that its second participant has no bot named.
    /// </summary>
    private string? OpponentsBot() => Server.Ask(_ => Server.Battles.BattleOf(1)!.Plan.Participants[1].Bot);

    /// <summary>What is no replay on the web ends in a message.</summary>
    private void FailToWatch()
    {
        ExpectError("BattleReplay::");
        // Three ways to fail: the server knows no replay, the address is no web address, and the
        // address leads to a file that is no replay. The last uses the server's own address, so
        // that something does answer there.
        var (battle, server) = Server.Ask(world => (Server.Battles.History.Find(1)!, world.Address));
        (BattleReplayAnswer Answer, int Text)[] cases =
        [
            (new() { Status = BattleReplayAnswer.STATUS_RESOURCE_NOT_FOUND }, 1981),
            (new("file:///replay.lgc", []), 1980),
            (new(new Uri(server, "versionCfg/And/gs.xml").AbsoluteUri, []), 1983),
        ];
        foreach (var (answer, text) in cases)
        {
            Server.Script<BattleReplayRequest>((connection, _) => connection.Session.Send(answer));
            MainUI.Screen.BattleReplay.Initiate(battle, MainUI.Player.Id, null);
            MainUI.Screen.BattleReplay.OnButtonClick();
            // A text may hold several parts divided by "||"; the first is enough to recognise the
            // message.
            WaitForText(Texts.Get(text).Split("||")[0]);
            // Some messages offer a choice and others just OK. Either way the window must go
            // before the next case.
            ClickText(Shows("Not now") ? "Not now" : "OK");
        }
        Server.EndScript();
    }
}
