namespace com.stonecrow.vyr.scenes.main;

/// <summary>How far the player is in the pass, as the server says.</summary>
public sealed class BattlePassInfo
{
    public int vipLevel, level, exp, needExp, point, season, week, weekExp, weekExpLimit, weekRefreshCount;

    /// <summary>The slots that were claimed, by level.</summary>
    public Dictionary<string, List<int>> takeAwardLevels = [];

    /// <summary>How often each article was taken.</summary>
    public Dictionary<string, int> exchangeData = [];

    public List<BPTaskInfo> tasks = [];
}

public sealed class BPTaskInfo
{
    public int id, type, week, progress, target;
    public bool isAward;
}

/// <summary>The battle pass: its tables, and the player's state in the season that runs.</summary>
public static class BattlePassUtil
{
    public const int MaxWeekRefreshCount = 10, ExpProduct = 5;

    /// <summary>Null before the first logon.</summary>
    public static BattlePassInfo? BattlePassInfos { get; private set; }

    public static Dictionary<string, BPQuestMeta> BpQuestMetas { get; private set; } = [];
    public static Dictionary<string, BPVipMeta> BpVipMetas { get; private set; } = [];
    public static List<BPQuestRefreshMeta> BpQuestRefreshMetas { get; private set; } = [];
    public static List<BPCostMeta> BpCostMetas { get; private set; } = [];

    /// <summary>From the first.</summary>
    public static List<BPLevelMeta> BpCurSeasonLevelMetas { get; private set; } = [];

    public static List<BPExchangeMeta> BpExchangeMetas { get; private set; } = [];

    /// <summary>Of the season; local time.</summary>
    public static DateTime EndDate { get; private set; }

    public static int WeekCount { get; private set; }

    public static BattlePassInfo Info => BattlePassInfos!;

    /// <summary>How many rewards wait to be claimed.</summary>
    public static int ClaimableCount => BattlePassInfos is not { } info ? 0 :
        BpCurSeasonLevelMetas.Sum(level => Enumerable.Range(1, info.vipLevel > 0 ? 3 : 1).Count(slot => CheckCanGetLevelReward(level, slot)));

    public static bool IsGetAllReward => ClaimableCount == 0;

    public static void BuildInfo(string json)
    {
        if (json != "")
            SetInfo(JsonMapper.ToObject<BattlePassInfo>(json));
    }

    public static void SetInfo(BattlePassInfo info)
    {
        BattlePassInfos = info;
        UpdateSeasonTime();
    }

    /// <summary>Reads all that belongs to the season that runs now.</summary>
    public static void UpdateSeasonTime()
    {
        var now = Utils.SCToLocalTime(GameClock.UtcNow.UtcDateTime);
        var weeks = Load<BPWeekTimeMeta>(ConfigManager.BattlepassTimeConfig);
        BPWeekTimeMeta.MoveTo(weeks, now);
        var season = weeks.Where(week => week.season == weeks.Find(one => one.Begin <= now && now < one.End)!.season).ToList();
        (EndDate, WeekCount, Info.season) = (season.Max(week => week.End), season.Count, season[0].season);
        BpCurSeasonLevelMetas = [.. Load<BPLevelMeta>(ConfigManager.BattlepassLevelConfig).Where(IsOfSeason).OrderBy(level => level.lvl)];
        BpExchangeMetas = Load<BPExchangeMeta>(ConfigManager.BattlepassExchange).FindAll(article => article.season == Info.season);
        BpCostMetas = Load<BPCostMeta>(ConfigManager.BattlepassVipCostConfig).FindAll(plan => plan.season == Info.season);
        BpQuestRefreshMetas = Load<BPQuestRefreshMeta>(ConfigManager.BattlepassQuestRefresh);
        ConfigManager.GetConfig<BPQuestMeta>(ConfigManager.BattlepassTaskConfig, out var quests);
        ConfigManager.GetConfig<BPVipMeta>(ConfigManager.BattlepassVipConfig, out var benefits);
        (BpQuestMetas, BpVipMetas) = (quests, benefits);
    }

    public static bool HasGetLevelReward(BPLevelMeta level, int slot) =>
        Info.takeAwardLevels.TryGetValue($"{level.lvl}", out var slots) && slots.Contains(slot);

    /// <summary>Whether the level is reached and the reward is there; not whether it takes a pass.</summary>
    public static bool CheckCanGetLevelReward(BPLevelMeta level, int slot) =>
        level.lvl <= Info.level && level.RewardOf(slot).Product != 0 && !HasGetLevelReward(level, slot);

    public static void UpdateTakeAwardLevels(int level, int slot)
    {
        Info.takeAwardLevels.TryAdd($"{level}", []);
        Info.takeAwardLevels[$"{level}"].Add(slot);
    }

    public static int GetBpExchangeDataSoldCount(int article) => Info.exchangeData.GetValueOrDefault($"{article}");

    private static bool IsOfSeason(BPLevelMeta level) => level.season == Info.season;

    private static List<T> Load<T>(string table)
    {
        ConfigManager.GetConfig<T>(table, out var rows);
        foreach (var (id, row) in rows)
            typeof(T).GetField("id")!.SetValue(row, int.Parse(id));
        return [.. rows.Values];
    }
}
