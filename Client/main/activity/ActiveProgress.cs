using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main;

/// <summary>How far the player has come with the tasks and boxes of the day. What the server's record calls all that stands only here.</summary>
public sealed class ActiveProgress(JsonNode record)
{
    private const string Tasks = "tasks", DailyPoint = "dailyPoint", WeekPoint = "weekPoint", DailyBoxes = "dailyActiveRewards", WeeklyBoxes = "weeklyActiveRewards";

    public int DailyPoints => record.Number(DailyPoint);

    public int WeekPoints => record.Number(WeekPoint);

    public IEnumerable<ActiveTaskProgress> TaskStates => record[Tasks]!.AsArray().Select(task => new ActiveTaskProgress(task!));

    public int PointsFor(ActiveBoxReward box) => box.IsWeekly ? WeekPoints : DailyPoints;

    public bool IsTaken(ActiveBoxReward box) => record[box.IsWeekly ? WeeklyBoxes : DailyBoxes]!.AsArray().Any(id => (int)id! == box.id);

    /// <summary>A change names only the tasks that it is about, but always all points and boxes.</summary>
    public void Apply(JsonNode change)
    {
        foreach (var name in (string[])[DailyPoint, WeekPoint, DailyBoxes, WeeklyBoxes])
            record[name] = change[name]!.DeepClone();
        var tasks = record[Tasks]!.AsArray();
        for (var i = 0; i < tasks.Count; i++)
            if (change[Tasks]!.AsArray().LastOrDefault(task => new ActiveTaskProgress(task!).Id == new ActiveTaskProgress(tasks[i]!).Id) is { } changed)
                tasks[i] = changed.DeepClone();
    }
}

public sealed class ActiveTaskProgress(JsonNode record)
{
    public int Id => record.Number("id");

    public int Progress => record.Number("progress");

    /// <summary>What it brings has been claimed.</summary>
    public bool IsTaken => record.Flag("isAward");
}
