using LocalServer.Accounts;

namespace Walks;

internal sealed class MainScreenWalk : Walk
{
    protected override void Play()
    {
        var player = AddClient("player");
        player.Do(() =>
        {
            StartAsNewPlayer();
            FollowTheGuide();
            VisitTheTabs();
            Rest();
            AskToQuit();
        });
        Server.Do(world => world.Balances.Add(world.PlayerOf(1)!.Account, Balance.Credits, 700));
        player.Do(() =>
        {
            WaitUntil("the credits count up", () => int.Parse(Read("credits/value")) is > 2000 and < 2700);
            WaitUntil("they arrive", () => Read("credits/value") == "2700");
        });
        Server.Do(world => world.Balances.Add(world.PlayerOf(1)!.Account, Balance.Stars, world.Content.Profile.ProfileRanks[1].Stars));
        player.Do(RiseInRank);
        player.Quit();
        player.Start();
        player.Do(() =>
        {
            StartAsKnownPlayer();
            Pass(3);
            Expect(!Shows("Welcome, commander") && !IsShown("skipAll"), "the guide doesn't come again");
            ExpectEqual("Lv.2", Read("rankNumber"), "the rank");
            Click("tabModes");
        });
    }

    private void FollowTheGuide()
    {
        WaitForText("Welcome, commander");
        Picture("guide");
        Click("TutorialBottomPanel");
        WaitUntil("the guide points", () => IsShown("arrowGo"));
        Picture("guide-arrow");
        Click("tabBattle");
        WaitUntilGone("main_window");
        Click("BtnBack");
        Pass(1);
        Picture("home");
    }

    private void VisitTheTabs()
    {
        Click("tabModes");
        WaitForText("One against one");
        Pass(1);
        Picture("modes");
        Click("BtnBack");
        Click("tabSettings");
        Click("BtnHome");
        Click("tabBackpack");
        WaitForText("Not open yet");
        Click("btnAddPoint");
        WaitForText("Nothing is sold here");
        ClickText("OK");
        Click("xpHint");
        WaitForText("Stars to the next rank");
        Pass(1);
        Picture("hint");
        Click("window_hint_button/button");
        WaitUntil("the ranks are listed", () => IsShown("item_0002"));
        Pass(1);
        Picture("ranks");
        Click("BtnBack");
        Find("tabBattle");
    }

    /// <summary>The median, since a ping now and then does allocate.</summary>
    private void Rest()
    {
        Pass(3);
        var bytes = new long[60];
        foreach (ref var allocated in bytes.AsSpan())
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Host.Step();
            allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        ExpectEqual(0, bytes.Order().ElementAt(bytes.Length / 2), "the bytes allocated in a frame at rest");
    }

    private void AskToQuit()
    {
        Key(KeyCode.Escape);
        Pass(3);
        Key(KeyCode.Escape);
        Pass(0.5f);
        Expect(!IsShown("window_dialog"), "presses far apart ask nothing");
        Key(KeyCode.Escape);
        ClickText("Cancel");
    }

    private void RiseInRank()
    {
        WaitForText("New rank");
        Pass(2);
        Picture("new-rank");
        ExpectEqual("Lv.1", Read("rankNumber"), "the rank while its window is open");
        Click("window_new_rank/buttonOk");
        WaitUntil("the rank has risen", () => Read("rankNumber") == "Lv.2");
    }
}

/// <summary>A cut connection mends itself; a server that was restarted has forgotten the session, and a new logon follows.</summary>
internal sealed class MainReconnectWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer(joinsResistance: true);
        SkipGuide();
        Pass(1);
        Picture("resistance");
        Server.Do(world =>
        {
            world.PlayerOf(1)!.Session.Connection!.Close();
            world.Balances.Add(world.PlayerOf(1)!.Account, Balance.Gold, 25);
        });
        WaitUntil("what was sent meanwhile arrives", () => Read("gold/value") == "75");
        WaitUntil("commands may be sent again", () => ClientMainContext.NetworkConnector.CanSendCommonamd);

        Server.Stop();
        Server.Start();
        ExpectError("Failed to restore a session on the main server");
        Find("window_dialog");
        Picture("restarted");
        ClickText("OK");
        WaitUntilGone("main_window");
        WaitForMainScreen();
        WaitUntil("nothing is lost or doubled", () => Read("gold/value") == "75");
        Click("tabSettings");
    }
}

/// <summary>Into a battle and back, twice: the second round shows what the first left behind. Then a gift code, which pays once.</summary>
internal sealed class MainRoundTripWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        for (var round = 0; round < 2; round++)
        {
            Click("tabBattle");
            Click("missionInfo/startInitialButton");
            WaitForBattle();
            DismissDialog();
            Click("buttonObjectives");
            Click("buttonSurrender");
            ClickText("OK");
            WaitForMainScreen();
            Point("pveResults/buttonOk");
            Picture("result");
            Click("pveResults/buttonOk");
            Pass(1);
            if (!IsShown("tabBattle"))
                Click("map_strategic/BtnBack");
        }

        Click("tabSettings");
        Redeem("WELCOME", "500");
        Redeem("WELCOME", "used this code already");
        ClickText("OK");
        Click("BtnHome");
        WaitUntil("the code has paid once", () => Read("gold/value") == "75");
    }

    private void Redeem(string code, string answer)
    {
        Click("promoButton");
        Click("code_entry/inputAction");
        Type(code);
        Key(KeyCode.Enter);
        WaitForText(answer);
        Pass(0.5f);
        Picture("code");
    }
}
