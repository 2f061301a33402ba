using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Knows whether a daily task or a box waits to be claimed. Scripts tell it the same of the achievements.</summary>
public sealed class GUIMainWindowTabForActive() : GUIRewardTab(GUIWindowType.ActiveSystem, CustomEvent.panel_active_click, EventID.GetActive, EventID.UpdateActive)
{
    public bool IsDayActiveRed { get; private set; }
    public bool IsAchieveRed { get; private set; }

    /// <summary>The task that the page brings forward when it is next shown; 0 for none.</summary>
    public int TaskId { get; set; }

    protected override bool IsRed => IsDayActiveRed || IsAchieveRed;

    public static bool CanShowRedPoint(JsonNode data) =>
        HasBox(data, isWeekly: false, "dailyPoint", "dailyActiveRewards")
        || HasBox(data, isWeekly: true, "weekPoint", "weeklyActiveRewards")
        || data["tasks"]!.AsArray().Any(IsTaskDone);

    public void OnAchieveRedUpdate(bool isShow)
    {
        IsAchieveRed = isShow;
        RealSetRed(null);
    }

    protected override void RealSetRed(Dictionary<string, object?>? args)
    {
        IsDayActiveRed = ActiveProxy.ActivaData is { } data && CanShowRedPoint(data);
        base.RealSetRed(args);
        if (!Dispatcher.ActiveSystemWindow.IsAlive(out var page))
            return;
        page.UpdateDayActiveTabRed();
        page.UpdateAchieveTabRed();
    }

    private static bool HasBox(JsonNode data, bool isWeekly, string points, string taken) => ActiveProxy.ActiveReward.Values.Any(box =>
        box.IsWeekly == isWeekly && box.point <= data.Number(points) && !data[taken]!.AsArray().Any(id => (int)id! == box.id));

    private static bool IsTaskDone(JsonNode? task) =>
        ActiveProxy.ActiveQuest.TryGetValue($"{task.Number("id")}", out var quest) && quest.showLock != 0
        && !task.Flag("isAward") && quest.IsDone(task.Number("progress"));
}
