/*
 * Follows one client from its first logon through the guide, the tabs, a rest, a gain of credits
 * and stars and a second logon. The parent walk changes balances on the server, and player.Do then
 * checks what the client makes of them. The client is quit and started again near the end, which
 * shows that the finished guide and the new rank were kept.
 */
using System.Diagnostics;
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
            // The player has 2000 credits before the gift of 700. A value strictly between 2000
            // and 2700 must be seen first, so a display that jumps straight to 2700 fails.
            WaitUntil("the credits count up", () => int.Parse(Read("credits/value")) is > 2000 and < 2700);
            WaitUntil("they arrive", () => Read("credits/value") == "2700");
        });
        // Gives exactly the stars that the second entry of the ranks asks for, enough to rise from
        // rank 1 to rank 2.
        Server.Do(world => world.Balances.Add(world.PlayerOf(1)!.Account, Balance.Stars, world.Content.Profile.ProfileRanks[1].Stars));
        player.Do(RiseInRank);
        player.Quit();
        player.Start();
        player.Do(() =>
        {
            StartAsKnownPlayer();
            Pass(3);
            Expect(!Shows("Welcome, commander") && !IsShown("skipAll"), "the guide doesn't come again");
            ExpectEqual("Rank 2", Read("rankNumber"), "the rank");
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
        Pass(2);
        // Leaving for the battle page ends the guide, but its welcome may appear only after the
        // return home, where CloseWelcome deals with it.
        Expect(!IsShown("text_message"), "the welcome waits for the home page");
        Click("BtnBack");
        CloseWelcome();
    }

    private void VisitTheTabs()
    {
        Click("tabSettings");
        Click("BtnHome");
        Click("btnAddPoint");
        WaitForText("no money is charged");
        Click("window_top_up/buttonClose");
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

    /// <summary>Ten seconds. Only frames in which the server's ping is answered may allocate, and a busy machine may stretch a few.</summary>
    private void Rest()
    {
        const int Frames = 300, FramesWithPing = 4;
        // Lets animations left from the tabs come to an end, since they would count as work at
        // rest.
        Pass(3);
        // Both arrays exist before the loop, so the measuring itself adds nothing to the figures.
        var (bytes, times) = (new long[Frames], new double[Frames]);
        for (var i = 0; i < Frames; i++)
        {
            // Counts this thread's allocations alone; what the server allocates on other threads
            // stays out.
            var (allocated, start) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
            Host.Step(1f / 30);
            (bytes[i], times[i]) = (GC.GetAllocatedBytesForCurrentThread() - allocated, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            // Stands after the readings, so the walk's own work per frame isn't charged to the
            // client.
            Step();
        }
        // The middle of 300 sorted times, at index 150: a few slow frames can't move it as they
        // would an average.
        var usualTime = times.Order().ElementAt(Frames / 2);
        SCDebug.Info($"At rest: {usualTime:0.00} ms a frame; bytes: {string.Join(' ', bytes.Where(count => count > 0))}");
        Expect(bytes.Count(count => count > 0) <= FramesWithPing, "a frame at rest allocates nothing");
        Expect(usualTime < 2, $"a frame at rest takes under 2 ms, not {usualTime:0.0}");
    }

    /// <summary>
    /// The first two presses close the rules and leave the settings. On the main page a single
    /// press asks nothing, nor does another three seconds later, but one half a second after that
    /// opens the dialog.
    /// </summary>
    private void AskToQuit()
    {
        Click("tabSettings");
        Click("BtnHelp");
        Find("window_rule");
        Key(KeyCode.Escape);
        WaitUntilGone("window_rule");
        Key(KeyCode.Escape);
        Point("tabBattle");
        Key(KeyCode.Escape);
        Pass(3);
        Key(KeyCode.Escape);
        Pass(0.5f);
        Expect(!IsShown("window_dialog"), "presses far apart ask nothing");
        Key(KeyCode.Escape);
        Click("window_dialog/buttonCancel");
    }

    private void RiseInRank()
    {
        WaitForText("New rank");
        Pass(2);
        Picture("new-rank");
        // The server has granted the rank already; the page must go on showing the old one until
        // the window is confirmed.
        ExpectEqual("Rank 1", Read("rankNumber"), "the rank while its window is open");
        Click("window_new_rank/buttonOk");
        WaitUntil("the rank has risen", () => Read("rankNumber") == "Rank 2");
    }
}
