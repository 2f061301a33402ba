using System.Globalization;

namespace com.stonecrow.vyr.content;

// The rows of the battle pass's tables.

/// <summary>A level with its three rewards: the first is free, the others come with the pass.</summary>
public sealed class BPLevelMeta
{
    public int id, season, lvl, exp, point;
    public int f1tid1, f1num1, f1tid2, f1num2, f1tid3, f1num3;

    /// <summary>What it costs to buy the level, as "product:count".</summary>
    public string cost = "";

    public RewardMeta Price => field ??= RewardMeta.ParseList(cost)[0];

    /// <summary>By slot, from 1 on; a product of 0 for none.</summary>
    public (int Product, int Count) RewardOf(int slot) => slot switch
    {
        1 => (f1tid1, f1num1),
        2 => (f1tid2, f1num2),
        3 => (f1tid3, f1num3),
        _ => default,
    };
}

/// <summary>One of the two passes of a season.</summary>
public sealed class BPCostMeta
{
    public int id, season, type;
    public string cost = "", awards = "";

    public RewardMeta Price => field ??= RewardMeta.ParseList(cost)[0];

    public List<int> BpVipIds => field ??= [.. awards.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
}

/// <summary>Something that a pass brings; with a product it is given at once.</summary>
public sealed class BPVipMeta
{
    public int id, tid, num;
    public string icon = "", description = "";
}

/// <summary>How often a task is asked for anew. Passes of today have weekly ones only.</summary>
public enum BPTaskType { Daily = 1, Week }

public sealed class BPQuestMeta
{
    public int id, type, exp, condition;
    public string title = "", description = "", icon = "";
}

/// <summary>What a task asks for: so many of a deed.</summary>
public sealed class BPConditionMeta
{
    public int id, value;
    public string from = "";
}

/// <summary>What another task in place of one costs, by how many were changed in the week.</summary>
public sealed class BPQuestRefreshMeta
{
    public int id, type, count;
    public string cost = "";

    public RewardMeta CostInfo => field ??= RewardMeta.ParseList(cost)[0];
}

/// <summary>Something that pass coins buy.</summary>
public sealed class BPExchangeMeta
{
    public int id, season, tid, num, cost, count, needLevel, fract;
}

public sealed class BPWeekTimeMeta
{
    private const string Format = "yyyy-MM-dd HH:mm:ss";

    public int id, season, weekExpLimit;
    public string begin = "", end = "";

    /// <summary>The tasks that everybody has in this week, by their numbers.</summary>
    public string weekTask = "";

    public List<int> WeekTasks => field ??= [.. weekTask.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    public DateTime Begin => Parse(begin);

    public DateTime End => Parse(end);

    /// <summary>Moves the whole calendar, which repeats itself for ever, to where it holds the time.</summary>
    /// <param name="now">Local time.</param>
    public static void MoveTo(IReadOnlyCollection<BPWeekTimeMeta> weeks, DateTime now)
    {
        var start = weeks.Min(week => week.Begin);
        var length = weeks.Max(week => week.End) - start;
        var shift = length * Math.Floor((now - start) / length);
        foreach (var week in weeks)
            (week.begin, week.end) = (Write(week.Begin + shift), Write(week.End + shift));
    }

    public static DateTime Parse(string time) => DateTime.ParseExact(time, Format, CultureInfo.InvariantCulture);

    private static string Write(DateTime time) => time.ToString(Format, CultureInfo.InvariantCulture);
}
