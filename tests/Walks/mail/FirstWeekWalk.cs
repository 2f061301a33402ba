using LocalServer;
using LocalServer.Accounts;

namespace Walks;

/// <summary>
/// A new player takes the first day's gifts. The next day begins while the game runs, and everything opens anew. When it is started again
/// on the seventh day, the days in between can still be signed, and then that gift is gone.
/// </summary>
internal sealed class FirstWeekWalk : Walk
{
    private const int Days = 7;

    protected override void Play()
    {
        // Whatever the clock says: a walk that began at night would see the day end too early.
        SleepUntil(6);
        var player = AddClient("player");
        player.Do(() =>
        {
            StartAsNewPlayer();
            SkipGuide();
            Click("tabActivities");
        });
        RefuseNext("GET_ACTIVE_TASK_AWARD");
        player.Do(() =>
        {
            ClickText("Claim");
            WaitForText("disk is full");
            Picture("refused");
            WaitForText("Claim");
            ClaimTask();
            PictureAtAllSizes("tasks", "panel_active_system");
            Click("BtnHome");
            TakeGifts();
        });
        Server.Do(world => world.Balances.Add(world.Accounts[1], Balance.Credits, 1));
        player.Do(() =>
        {
            SeePrize();
            Click("daily_spin/buttonClose");
            Click("BtnHome");
        });
        Server.Do(world => world.Accounts[1].PremiumEnd = World.Now.AddDays(7));
        player.Do(ClaimRation);
        Server.Do(world => world.Accounts[1].PremiumEnd = World.Now);
        player.Quit();
        SleepUntil(4, 59);
        player.Start();
        player.Do(() =>
        {
            StartAsKnownPlayer();
            Click("tabActivities");
            WaitForText("Three battles");
            Expect(!Shows("Claim"), "nothing is left of the first day");
            WaitUntil("the new day begins", () => Shows("Claim"), 90);
            ClaimTask();
        });
        player.Quit();
        // The second day's noon comes first.
        for (int day = 2; day <= Days; day++)
            SleepUntil(12);
        player.Start();
        player.Do(() =>
        {
            StartAsKnownPlayer();
            Click("tabCentre");
            Click("sevenDays");
        });
        RefuseNext("LOGIN_SIGN_REWARD");
        player.Do(() =>
        {
            Click("day2");
            WaitForText("disk is full");
            for (int day = 2; day <= Days; day++)
                Sign(day);
            Click("SVDaySignWindow/buttonClose");
            WaitUntilGone("sevenDays");
            Picture("seventh-day");
            LeaveTheSpin();
        });
    }

    private void RefuseNext(string command) => Server.Script<IdsCommonRequest>((connection, request) =>
    {
        if (request.Command == command)
            Server.EndScript();
        connection.Send(new IdsCommonAnswer(request.Command) { ErrorCode = "43023" });
    });

    private void ClaimTask()
    {
        DoubleClick(Point("panel_active_system/act"));
        WaitForText("Reward");
        Expect(!Shows("taken this already"), "a double click claims once");
        ClickText("OK");
        WaitUntil("the points count", () => Read("today_active_count") == "10");
    }

    /// <summary>Whoever has premium finds something among the tasks every day.</summary>
    private void ClaimRation()
    {
        Click("tabActivities");
        WaitForText("Days after today: 6");
        Pass(1);
        Picture("ration");
        ClickText("Claim");
        WaitForText("Reward");
        ClickText("OK");
        WaitUntil("the ration is claimed", () => !Shows("Claim"));
    }

    private void TakeGifts()
    {
        Click("tabCentre");
        WaitForText("Daily spin");
        PictureAtAllSizes("centre", "Panel_activity_enter");
        Click("sevenDays");
        WaitForText("Day 7");
        Pass(1);
        Picture("seven-days");
        Sign(1);
        Click("SVDaySignWindow/buttonClose");
        Click("hours");
        WaitForText("11:00");
        Pass(1);
        Picture("hours");
        Click("exact_time/buttonClose");
        Click("daily");
        ClickText("Spin");
    }

    /// <summary>What has been paid meanwhile isn't added up before.</summary>
    private void SeePrize()
    {
        Pass(2);
        Picture("spinning");
        Expect(!AreCreditsShown(), "the balance doesn't tell the prize");
        WaitForText("Reward");
        WaitUntil("the balance is right again", AreCreditsShown);
        ClickText("OK");
        WaitForText("Tomorrow");
    }

    private bool AreCreditsShown() => Read("moneyGrid/credits") == $"{ClientContext.ActiveProfile!.Credits}";

    /// <summary>Whoever closes the window while the light still runs reads of his prize at once.</summary>
    private void LeaveTheSpin()
    {
        Click("daily");
        ClickText("Spin");
        Pass(1);
        Click("daily_spin/buttonClose");
        WaitForText("Reward");
        ClickText("OK");
        WaitUntilGone("window_reward");
    }

    private void Sign(int day)
    {
        DoubleClick(Point($"day{day}"));
        WaitForText("Reward");
        Expect(!Shows("taken this already"), "a double click signs once");
        ClickText("OK");
        WaitUntilGone("window_reward");
    }
}
