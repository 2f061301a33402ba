/*
 * Loads the battle pass tables when the object is made and throws if quests or weeks don't fit the
 * other tables. The rows are read first; then quests are checked against conditions, weeks against
 * quests, and the rewards of levels and the articles against the products. The results stay in the
 * properties. Only the calendar of weeks is read again, by CurrentSeason, since it depends on the
 * present time.
 */
using com.stonecrow.vyr.content;

namespace LocalServer.Pass;

/// <summary>The seasons with their levels, tasks and articles, from the tables that clients show.</summary>
internal sealed class PassTables
{
    public const int WeeksOfSeason = 6;

    private readonly string folder;

    public PassTables(ServerContent content, Products products)
    {
        // Read uses this field, so it is set before the first table.
        folder = content.Folder;
        Levels = Read<BPLevelMeta>("b_level", (row, id) => row.id = id);
        Plans = Read<BPCostMeta>("b_vip_cost", (row, id) => row.id = id);
        Benefits = Read<BPVipMeta>("b_vip", (row, id) => row.id = id);
        Quests = Read<BPQuestMeta>("b_quest", (row, id) => row.id = id).ToDictionary(quest => quest.id);
        Conditions = Read<BPConditionMeta>("b_condition", (row, id) => row.id = id).ToDictionary(condition => condition.id);
        Refreshes = Read<BPQuestRefreshMeta>("b_refresh_cost", (row, id) => row.id = id);
        Articles = Read<BPExchangeMeta>("b_shop", (row, id) => row.id = id);
        foreach (var quest in Quests.Values)
        {
            // Conditions is filled by now. A condition needs a value of at least 1 and a deed that
            // the profile content knows.
            if (!Conditions.TryGetValue(quest.condition, out var condition) || condition.value <= 0 || !content.Profile.Deeds.Contains(condition.from))
                throw new ContentException("b_quest.json", $"\"{quest.id}\"", "expected a condition with a deed of statistics.json and how many of it");
        }
        foreach (var week in Read<BPWeekTimeMeta>("b_week_time", (row, id) => row.id = id))
        {
            // Find gives 0 when it meets no unknown task, so just a positive result is an error,
            // and it names the first one.
            if (week.WeekTasks.Find(id => !Quests.ContainsKey(id)) is > 0 and var unknown)
                throw new ContentException("b_week_time.json", $"\"{week.id}\"", $"expected tasks of b_quest.json, found {unknown}");
        }
        foreach (var level in Levels)
        {
            // A product of 0 stands for an empty slot and isn't checked.
            foreach (var (product, count) in new[] { 1, 2, 3 }.Select(level.RewardOf).Where(reward => reward.Product != 0))
                products.Check($"{product}:{count}", "b_level.json", $"\"{level.id}\"");
        }
        foreach (var article in Articles)
            products.Check($"{article.tid}:{article.num}", "b_shop.json", $"\"{article.id}\"");
    }

    public List<BPLevelMeta> Levels { get; }

    public List<BPCostMeta> Plans { get; }

    public List<BPVipMeta> Benefits { get; }

    public Dictionary<int, BPQuestMeta> Quests { get; }

    public Dictionary<int, BPConditionMeta> Conditions { get; }

    public List<BPQuestRefreshMeta> Refreshes { get; }

    public List<BPExchangeMeta> Articles { get; }

    /// <summary>The season's weeks, in their order, as they lie now.</summary>
    public List<BPWeekTimeMeta> CurrentSeason()
    {
        var now = GameDay.LocalTime;
        // MoveTo changes these rows in place, so they are read for this call and not kept.
        var weeks = Read<BPWeekTimeMeta>("b_week_time", (row, id) => row.id = id);
        BPWeekTimeMeta.MoveTo(weeks, now);
        // Begin belongs to a week and End doesn't, so where two weeks meet the later one counts.
        // Some week must hold the present time after the move, or this fails.
        int season = weeks.Find(week => week.Begin <= now && now < week.End)!.season;
        return [.. weeks.Where(week => week.season == season).OrderBy(week => week.id)];
    }

    public BPLevelMeta? FindLevel(int season, int level) => Levels.Find(row => row.season == season && row.lvl == level);

    /// <summary>
    /// The id is the key of a row in its table. T has no common base, so each caller hands in how
    /// to set it.
    /// </summary>
    private List<T> Read<T>(string name, Action<T, int> setId)
    {
        var rows = ConfigTables.Read<T>(folder, name);
        foreach (var (id, row) in rows)
            setId(row, id);
        return [.. rows.Values];
    }
}
