namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Knows whether a daily task or a box waits to be claimed. Scripts tell it the same of the achievements.</summary>
public sealed class GUIMainWindowTabForActive() : GUIRewardTab(GUIWindowType.ActiveSystem, CustomEvent.panel_active_click, EventID.GetActive, EventID.UpdateActive)
{
    public bool IsDayActiveRed { get; private set; }
    public bool IsAchieveRed { get; private set; }

    /// <summary>The task that the page brings forward when it is next shown; 0 for none.</summary>
    public int TaskId { get; set; }

    protected override bool IsRed => IsDayActiveRed || IsAchieveRed;

    public static bool CanShowRedPoint(ActiveProgress data) =>
        ActiveProxy.ActiveReward.Values.Any(box => box.point <= data.PointsFor(box) && !data.IsTaken(box)) || data.TaskStates.Any(IsTaskDone);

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

    private static bool IsTaskDone(ActiveTaskProgress task) =>
        ActiveProxy.ActiveQuest.TryGetValue($"{task.Id}", out var quest) && quest.showLock != 0 && !task.IsTaken && quest.IsDone(task.Progress);
}
