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
        var player = AddClient("player");
        player.Do(() =>
        {
            StartAsNewPlayer();
            SkipGuide();
            Click("tabActivities");
            ClaimTask();
            PictureAtAllSizes("tasks", "panel_active_system");
            Click("BtnHome");
            TakeGifts();
        });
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
            for (int day = 2; day <= Days; day++)
                Sign(day);
            Click("SVDaySignWindow/buttonClose");
            WaitUntilGone("sevenDays");
            Picture("seventh-day");
        });
    }

    private void ClaimTask()
    {
        ClickText("Claim");
        WaitForText("Reward");
        ClickText("OK");
        WaitUntil("the points count", () => Read("today_active_count") == "10");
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
        Pass(2);
        Picture("spinning");
        WaitForText("Reward");
        ClickText("OK");
        WaitForText("Tomorrow");
    }

    private void Sign(int day)
    {
        Click($"day{day}");
        WaitForText("Reward");
        ClickText("OK");
        WaitUntilGone("window_reward");
    }
}
