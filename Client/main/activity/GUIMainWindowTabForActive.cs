using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

using static GUIMainFightSkillPanel;

/// <summary>Keeps the state of the daily activities, and shows a red point while a reward waits.</summary>
public sealed class GUIMainWindowTabForActive() : GUIMainWindowTab(GUIWindowType.ActiveSystem)
{
    private const int WeekCardTask = 100020, MonthCardTask = 100021, SharingTask = 100004;
    private const int DailyBoxes = 5, WeeklyBoxes = 2;

    private JsonNode? m_data;

    public bool IsDayActiveRed { get; private set; }
    public bool IsAchieveRed { get; private set; }

    /// <summary>The task that the page brings forward when it is next shown; 0 for none.</summary>
    public int TaskId { get; set; }

    public static bool CanShowRedPoint(JsonNode data) =>
        HasBox(data, Enumerable.Range(1, DailyBoxes), "dailyPoint", "dailyActiveRewards")
        || HasBox(data, Enumerable.Range(DailyBoxes + 1, WeeklyBoxes), "weekPoint", "weeklyActiveRewards")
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
        EventManager.AddListener(EventID.UpdateActive, UpdateData);
        UpdateRedPoint(null);
        StartRoutine(RequestInfo());
    }

    protected override void OnDisabled()
    {
        EventManager.SafeRemoveListener(EventID.GetActive, UpdateRedPoint);
        EventManager.SafeRemoveListener(EventID.UpdateActive, UpdateData);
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

    private static bool HasBox(JsonNode data, IEnumerable<int> keys, string points, string taken) => keys.Any(key =>
        ActiveProxy.ActiveReward.TryGetValue(key.ToString(), out var box)
        && box.point <= GetValueByKey(data, points)
        && !BoxIsLq(data[taken]!, box.id));

    private static bool BoxIsLq(JsonNode takenBoxes, int boxId) => takenBoxes.AsArray().Any(id => id?.ToString() == boxId.ToString());

    private static bool IsTaskDone(JsonNode? task)
    {
        var (id, progress) = (GetValueByKey(task, "id"), GetValueByKey(task, "progress"));
        if (!ActiveProxy.ActiveQuest.TryGetValue(id.ToString(), out var quest) || GetBooleanByKey(task, "isAward"))
            return false;
        if (id is WeekCardTask or MonthCardTask)
            return progress > 0;
        return progress >= quest.value && quest.showLock != 0 && !(id == SharingTask && SDKCtrl.Instance!.GetCurEPlatform() == ePlatform.ePlatform_Apple);
    }

    private void UpdateRedPoint(Dictionary<string, object?>? args)
    {
        var data = (JsonNode?)args?.GetValueOrDefault("data");
        m_data = data ?? m_data;
        IsDayActiveRed = data != null && CanShowRedPoint(data);
        ShowRedPoints();
    }

    /// <summary>Takes in what has changed; later listeners get the whole.</summary>
    private void UpdateData(Dictionary<string, object?>? args)
    {
        if (m_data == null || args?.GetValueOrDefault("data") is not JsonNode change)
            return;
        foreach (var name in (string[])["dailyPoint", "weekPoint", "dailyActiveRewards", "weeklyActiveRewards"])
            m_data[name] = change[name]?.DeepClone();
        var tasks = m_data["tasks"]!.AsArray();
        for (var i = 0; i < tasks.Count; i++)
            if (change["tasks"]!.AsArray().LastOrDefault(task => GetValueByKey(task, "id") == GetValueByKey(tasks[i], "id")) is { } changed)
                tasks[i] = changed.DeepClone();
        args["data"] = m_data;
        UpdateRedPoint(args);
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
