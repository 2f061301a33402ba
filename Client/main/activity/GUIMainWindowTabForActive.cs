using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

using static GUIMainFightSkillPanel;

/// <summary>Keeps the state of the daily activities, and shows a red point while a reward waits.</summary>
public sealed class GUIMainWindowTabForActive() : GUIMainWindowTab(GUIWindowType.ActiveSystem)
{
    public bool IsDayActiveRed { get; private set; }
    public bool IsAchieveRed { get; private set; }

    /// <summary>The task that the page brings forward when it is next shown; 0 for none.</summary>
    public int TaskId { get; set; }

    public static bool CanShowRedPoint(JsonNode data) =>
        HasBox(data, isWeekly: false, "dailyPoint", "dailyActiveRewards")
        || HasBox(data, isWeekly: true, "weekPoint", "weeklyActiveRewards")
        || data["tasks"]!.AsArray().Any(IsTaskDone);

    public void OnAchieveRedUpdate(bool isShow)
    {
        IsAchieveRed = isShow;
        ShowRedPoints();
    }

    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        EventManager.AddListener(EventID.GetActive, UpdateRedPoint);
        EventManager.AddListener(EventID.UpdateActive, UpdateRedPoint);
        UpdateRedPoint(null);
        StartRoutine(RequestInfo());
    }

    protected override void OnDisabled()
    {
        EventManager.SafeRemoveListener(EventID.GetActive, UpdateRedPoint);
        EventManager.SafeRemoveListener(EventID.UpdateActive, UpdateRedPoint);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        MainTracking.Menu(CustomEvent.panel_active_click, IsDayActiveRed || IsAchieveRed ? MainTracking.Yes : MainTracking.No);
    }

    private static IEnumerator RequestInfo()
    {
        while (!ClientMainContext.NetworkConnector.CanSendCommonamd)
            yield return Yielders.ForMilliseconds500;
        Module.ACTIVE_INFO();
    }

    private static bool HasBox(JsonNode data, bool isWeekly, string points, string taken) => ActiveProxy.ActiveReward.Values.Any(box =>
        box.IsWeekly == isWeekly && box.point <= GetValueByKey(data, points) && !data[taken]!.AsArray().Any(id => (int)id! == box.id));

    private static bool IsTaskDone(JsonNode? task) =>
        ActiveProxy.ActiveQuest.TryGetValue($"{GetValueByKey(task, "id")}", out var quest) && quest.showLock != 0
        && !GetBooleanByKey(task, "isAward") && GetValueByKey(task, "progress") >= quest.value;

    private void UpdateRedPoint(Dictionary<string, object?>? args)
    {
        IsDayActiveRed = ActiveProxy.ActivaData is { } data && CanShowRedPoint(data);
        ShowRedPoints();
    }

    private void ShowRedPoints()
    {
        SetRedPoint(IsDayActiveRed || IsAchieveRed);
        if (!Dispatcher.ActiveSystemWindow.IsAlive(out var page))
            return;
        page.UpdateDayActiveTabRed();
        page.UpdateAchieveTabRed();
    }
}
