namespace com.stonecrow.vyr.content;

/// <summary>A row of the table "active_quest": a task that is new every day.</summary>
public sealed class ActiveItemData
{
    private const int WeekCard = 100020, MonthCard = 100021;

    public int id, order, value, point, jump;

    /// <summary>0 keeps the task out of the list.</summary>
    public int showLock = 1;

    public string mis_Icon = "", title = "", descr = "";

    /// <summary>What the server counts, a name of statistics.json.</summary>
    public string deed = "";

    /// <summary>The goods, as "product:count,…", and the product that stands for the points.</summary>
    public string reward = "";
    public int pointID;

    /// <summary>No task, but what premium brings every day: its progress are the days that are left.</summary>
    public bool IsCard => id is WeekCard or MonthCard;

    /// <summary>All that a claim brings, points included.</summary>
    public string Goods => point > 0 ? $"{pointID}:{point},{reward}" : reward;

    public bool IsDone(int progress) => progress >= (IsCard ? 1 : value);
}

/// <summary>A row of the table "active_reward": a box that opens at so many points of the day or, for the last two, of the week.</summary>
public sealed class ActiveBoxReward
{
    public const int DailyBoxes = 5, WeeklyBoxes = 2;

    public int id, point;

    /// <summary>The closed and the emptied box.</summary>
    public string iconA = "", iconB = "";
    public string reward = "";

    /// <summary>The product that describes the box.</summary>
    public int itemID;

    public bool IsWeekly => id > DailyBoxes;
}
