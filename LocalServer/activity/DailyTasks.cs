/*
 * Keeps a profile's progress on tasks that start afresh each game day, and pays out tasks and
 * point boxes. Deeds noted by the world raise the progress of matching tasks; claiming a task adds
 * its points to the day and the week, and those points decide which boxes can be claimed. The
 * state lives in the profile, and DailyTasks reaches it through StateOf, which first exchanges an
 * outdated state for one of today. Register has to run once before anything else, since it fills
 * in the task ids, adds the commands and subscribes to deeds and to the change of day.
 */
using com.stonecrow.vyr.content;

namespace LocalServer.Accounts
{
    internal sealed partial class PlayerProfile
    {
        public ActivityState Activity { get; set; } = new();
    }

    /// <summary>What a player has done and taken of the daily tasks. A new day begins without anything, the week keeps its points.</summary>
    internal sealed class ActivityState : StoredPart
    {
        /// <summary>
        /// The game day that the other members belong to. They mean nothing for today until
        /// AsOfToday has compared it.
        /// </summary>
        public DateTime Day { get; set; }

        public int DayPoints { get; set; }

        public int WeekPoints { get; set; }

        /// <summary>By task.</summary>
        public Dictionary<int, int> Progress { get; init; } = [];

        /// <summary>
        /// Ids of tasks already paid on that day; an id in here is refused a second time.
        /// </summary>
        public List<int> ClaimedTasks { get; init; } = [];

        /// <summary>
        /// Daily and weekly boxes share this list and are told apart by id: those above
        /// ActiveBoxReward.DailyBoxes are weekly.
        /// </summary>
        public List<int> ClaimedBoxes { get; init; } = [];

        /// <summary>
        /// Gives this same object on the same day, else a new one that the caller has to store.
        /// With 30 day points and 120 week points from yesterday, a day later in the same week
        /// starts with 0 and 120, and in a new week both are 0. The names right of the equals signs
        /// still read the old state.
        /// </summary>
        public ActivityState AsOfToday() => Day == GameDay.Today ? this : new()
        {
            Day = GameDay.Today,
            WeekPoints = IsOfThisWeek ? WeekPoints : 0,
            ClaimedBoxes = IsOfThisWeek ? [.. ClaimedBoxes.Where(id => id > ActiveBoxReward.DailyBoxes)] : [],
        };

        private bool IsOfThisWeek => GameDay.WeekOf(Day) == GameDay.Week;
    }
}

namespace LocalServer
{
    /// <summary>Tasks that are new every day. Each gives points, and the points of a day and of a week open boxes.</summary>
    internal sealed class DailyTasks(World world)
    {
        private const int NotYetText = 43040, TakenText = 43041;

        private readonly Dictionary<int, ActiveItemData> tasks = ConfigTables.Read<ActiveItemData>(world.Content.Folder, "active_quest");
        private readonly Dictionary<int, ActiveBoxReward> boxes = ConfigTables.Read<ActiveBoxReward>(world.Content.Folder, "active_reward");

        public void Register(Requests requests)
        {
            foreach (var (id, task) in tasks)
            {
                // The id is the key of the table, so it is copied into the entry.
                task.id = id;
                world.Products.Check(task.reward, "active_quest.json", $"{id}");
            }
            foreach (var (id, box) in boxes)
                world.Products.Check(box.reward, "active_reward.json", $"{id}");
            requests.Command("ACTIVE_INFO", (player, _) => Describe(player.Profile, tasks.Keys));
            requests.Command("GET_ACTIVE_TASK_AWARD", ClaimTask);
            requests.Command("GET_ACTIVE_AWARD", ClaimBox);
            world.Deeds.Noted += OnDeed;
            // Describe renews each state on the way, so these clients see the empty day without
            // having done anything.
            world.DayBegan += () =>
            {
                foreach (var player in world.Players.Where(player => player.IsAtMainScreen))
                    player.Push("ACTIVE_INFO", Describe(player.Profile, tasks.Keys));
            };
        }

        /// <summary>
        /// Stores the renewed state back in the profile, so changes made to the result are kept.
        /// Reading profile.Activity directly could yield yesterday's progress.
        /// </summary>
        private static ActivityState StateOf(PlayerProfile profile) => profile.Activity = profile.Activity.AsOfToday();

        private void OnDeed(PlayerProfile profile, string deed, int amount)
        {
            int[] changed = [.. tasks.Where(task => task.Value.deed == deed).Select(task => task.Key)];
            if (changed.Length == 0)
                return;
            var progress = StateOf(profile).Progress;
            // The sum is made as a long, so a huge amount can't overflow, and stops at the goal: 8
            // done plus 5 with a goal of 10 gives 10.
            foreach (int id in changed)
                progress[id] = (int)Math.Min((long)progress.GetValueOrDefault(id) + amount, tasks[id].value);
            if (world.PlayerAs(profile.Id) is { IsAtMainScreen: true } player)
                Tell(player, changed);
        }

        private JsonNode ClaimTask(Player player, JsonNode parameters)
        {
            int id = parameters.Number("taskId");
            var state = StateOf(player.Profile);
            // An unknown id is refused first, because ProgressOf looks the task up without a
            // check.
            if (!tasks.TryGetValue(id, out var task) || !task.IsDone(ProgressOf(player.Profile, id)))
                throw new Refusal($"{NotYetText}");
            if (state.ClaimedTasks.Contains(id))
                throw new Refusal($"{TakenText}");
            state.ClaimedTasks.Add(id);
            (state.DayPoints, state.WeekPoints) = (state.DayPoints + task.point, state.WeekPoints + task.point);
            world.Products.Give(player.Account, task.reward);
            Tell(player, [id]);
            return new JsonObject { ["taskId"] = id };
        }

        private JsonNode ClaimBox(Player player, JsonNode parameters)
        {
            int id = parameters.Number("id");
            var state = StateOf(player.Profile);
            // A weekly box is measured against the points of the week, a daily one against those
            // of the day. Claiming spends no points.
            if (!boxes.TryGetValue(id, out var box) || (id > ActiveBoxReward.DailyBoxes ? state.WeekPoints : state.DayPoints) < box.point)
                throw new Refusal($"{NotYetText}");
            if (state.ClaimedBoxes.Contains(id))
                throw new Refusal($"{TakenText}");
            state.ClaimedBoxes.Add(id);
            world.Products.Give(player.Account, box.reward);
            Tell(player, []);
            return new JsonObject { ["id"] = id };
        }

        /// <summary>
        /// Only the changed tasks are listed, but points and claimed boxes go along in full.
        /// ClaimBox therefore passes an empty list.
        /// </summary>
        private void Tell(Player player, IEnumerable<int> changed) => player.Push("UPDATE_ACTIVE", Describe(player.Profile, changed));

        /// <summary>
        /// A card task counts no deeds: its progress is the days of premium left, rounded up, so
        /// 1.2 days count as 2, and 0 without premium.
        /// </summary>
        private int ProgressOf(PlayerProfile profile, int id) => !tasks[id].IsCard ? StateOf(profile).Progress.GetValueOrDefault(id)
            : world.FindByProfile(profile.Id) is { HasPremium: true } account ? (int)Math.Ceiling((account.PremiumEnd - World.Now).TotalDays) : 0;

        /// <summary>
        /// The parameter holds task ids and hides the field of the same name.
        /// </summary>
        private JsonObject Describe(PlayerProfile profile, IEnumerable<int> tasks)
        {
            var state = StateOf(profile);
            return new()
            {
                ["dailyPoint"] = state.DayPoints,
                ["weekPoint"] = state.WeekPoints,
                ["dailyActiveRewards"] = new JsonArray([.. state.ClaimedBoxes.Where(id => id <= ActiveBoxReward.DailyBoxes)]),
                ["weeklyActiveRewards"] = new JsonArray([.. state.ClaimedBoxes.Where(id => id > ActiveBoxReward.DailyBoxes)]),
                ["tasks"] = new JsonArray([.. tasks.Select(id => new JsonObject
                {
                    ["id"] = id,
                    ["progress"] = ProgressOf(profile, id),
                    ["isAward"] = state.ClaimedTasks.Contains(id),
                })]),
            };
        }
    }
}
