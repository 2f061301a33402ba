namespace Walks;

/// <summary>A new player's days: tasks and their boxes, and everything anew at five in the morning.</summary>
internal sealed class FirstWeekWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Click("tabActivities");
        WaitForText("Report for duty");
        ClickText("Claim");
        WaitForText("Reward");
        ClickText("OK");
        Pass(1);
        PictureAtAllSizes("tasks", "panel_active_system");
        Click("BtnHome");
        Click("tabCentre");
        WaitForText("Daily spin");
        Pass(1);
        PictureAtAllSizes("centre", "Panel_activity_enter");
        Click("sevenDays");
        WaitForText("Day 7");
        Pass(1);
        Picture("seven-days");
        Click("day1");
        WaitForText("Reward");
        ClickText("OK");
        Click("SVDaySignWindow/buttonClose");
        Click("hours");
        Pass(1);
        Picture("hours");
        Click("exact_time/buttonClose");
        Click("daily");
        Pass(1);
        Picture("spin");
        ClickText("Spin");
        Pass(2);
        Picture("spinning");
        WaitForText("Reward");
        Picture("prize");
    }
}
