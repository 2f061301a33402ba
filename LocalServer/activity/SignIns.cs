/*
 * Pays the gifts for coming back and tells clients what can be taken. Each of the three kinds has
 * its own marks in the account's SignInState: signed days, the day of the last spin, and the hours
 * taken on one day. A claim is checked against these marks, then marked, then paid through
 * world.Products. Register loads the rules that the handlers read and starts AwaitHours, which
 * sets its own next timer each time it fires, so open pages follow the clock.
 */
using System.IO;
using System.Text.Json;
using com.stonecrow.vyr.content;

namespace LocalServer.Accounts
{
    internal sealed partial class PlayerAccount
    {
        public SignInState SignIns { get; init; } = new();
    }

    /// <summary>What a person has taken of the gifts for coming back. They belong to the account, so a second profile brings none.</summary>
    internal sealed class SignInState : StoredPart
    {
        /// <summary>The game day on which the seven days began.</summary>
        public DateTime Begun { get; set; }

        /// <summary>
        /// Ids of the days already paid. Nothing here clears it, so each day pays once per account.
        /// </summary>
        public List<int> Signed { get; init; } = [];

        /// <summary>
        /// Game day of the last spin; the default value means that there was none.
        /// </summary>
        public DateTime LastSpin { get; set; }

        /// <summary>
        /// The day that Hours belongs to. On any other day that list counts as empty, though it may
        /// still hold ids.
        /// </summary>
        public DateTime HoursDay { get; set; }

        /// <summary>Those that were taken on that day.</summary>
        public List<int> Hours { get; init; } = [];
    }
}

namespace LocalServer
{
    /// <summary>Gifts for coming back: seven days of sign-in, one spin a day, and rewards at fixed hours.</summary>
    internal sealed class SignIns(World world)
    {
        private const int TooEarlyText = 43042, TakenText = 43041, DaysOfSignIn = 7;
        /// <summary>
        /// Sent to clients as "state" of a reward at fixed hours.
        /// </summary>
        private const int Waiting = 0, Open = 1, Taken = 2;

        private readonly Dictionary<int, SignInDay> days = ConfigTables.Read<SignInDay>(world.Content.Folder, "seven_day_sign");
        /// <summary>
        /// Null until Register has read the file, so no handler may run before that.
        /// </summary>
        private SignInRules rules = null!;

        public void Register(Requests requests)
        {
            rules = RecordFile.Parse(Path.Combine(world.Content.Folder, "profile", "signin.json"), "signin.json").Deserialize<SignInRules>()!;
            foreach (string goods in days.Values.Select(day => day.rewards).Concat(rules.Wheel.Select(prize => prize.Goods)).Concat(rules.Hours.Select(hours => hours.Goods)))
                world.Products.Check(goods, "signin.json", goods);
            requests.Command("SIGN_INFO", (player, _) => Describe(player));
            requests.Command("LOGIN_SIGN_REWARD", Sign);
            requests.Command("DAILY_SIGN", (player, _) => Spin(player));
            requests.Command("GET_WHOLE_POINT_ACTIVITIES_INFO", (player, _) => DescribeHours(player));
            requests.Command("GET_WHOLE_POINT_ACTIVITIES_AWARD", TakeHours);
            world.DayBegan += TellAll;
            // Starts the chain of timers; from here on AwaitHours keeps itself going.
            world.Post(AwaitHours);
        }

        /// <summary>
        /// Counts from 1 and has no upper limit: begun on Monday, it gives 3 on Wednesday and 10 a
        /// week later. It also writes: the first call sets the day of beginning, so merely
        /// describing the state starts the seven days.
        /// </summary>
        private static int DayOf(SignInState state)
        {
            // Later than today it is after a clock that was wrong.
            if (state.Begun == default || state.Begun > GameDay.Today)
                state.Begun = GameDay.Today;
            return (GameDay.Today - state.Begun).Days + 1;
        }

        private JsonObject Describe(Player player)
        {
            var state = player.Account.SignIns;
            return new()
            {
                ["today"] = Math.Min(DayOf(state), DaysOfSignIn),
                ["signed"] = new JsonArray([.. state.Signed]),
                ["isSpun"] = state.LastSpin == GameDay.Today,
                ["days"] = player.Profile.Deeds["days"],
                ["wheel"] = new JsonArray([.. rules.Wheel.Select(prize => (JsonNode)prize.Goods)]),
            };
        }

        /// <summary>A day that was missed can be signed later.</summary>
        private JsonNode Sign(Player player, JsonNode parameters)
        {
            int id = parameters.Number("id");
            var state = player.Account.SignIns;
            // Only days still to come are refused. On day 3 the ids 1 to 3 can be signed in any
            // order.
            if (!days.TryGetValue(id, out var day) || id > DayOf(state))
                throw new Refusal($"{TooEarlyText}");
            if (state.Signed.Contains(id))
                throw new Refusal($"{TakenText}");
            state.Signed.Add(id);
            return Pay(player, day.rewards);
        }

        /// <summary>Paid before the ring turns, so that nobody loses it by leaving.</summary>
        private JsonNode Spin(Player player)
        {
            var state = player.Account.SignIns;
            if (state.LastSpin == GameDay.Today)
                throw new Refusal($"{TakenText}");
            // Marked before Pay, whose answer describes the state and has to show the spin as
            // used.
            state.LastSpin = GameDay.Today;
            int slot = 0;
            // Draws by weight: with weights 50, 30 and 20 a draw of 65 passes the first slot,
            // leaves 15, and stops at slot 1 because 15 is below 30. The draw is below the sum of
            // the weights, so the loop ends within the wheel.
            for (int left = world.Chance.Next(rules.Wheel.Sum(prize => prize.Weight)); left >= rules.Wheel[slot].Weight; slot++)
                left -= rules.Wheel[slot].Weight;
            var answer = Pay(player, rules.Wheel[slot].Goods);
            answer["slot"] = slot;
            return answer;
        }

        /// <summary>
        /// Callers must have marked the gift as taken before, since the answer carries the whole
        /// state along with the awards.
        /// </summary>
        private JsonObject Pay(Player player, string goods)
        {
            world.Products.Give(player.Account, goods);
            var answer = Describe(player);
            answer["awards"] = Products.ToAwards(goods);
            return answer;
        }

        /// <summary>
        /// The id is the place in rules.Hours counted from 1, and callers keep it in range. Taken
        /// goes before Open, so a reward stays taken while its hours still run.
        /// </summary>
        private int StateOf(Player player, int id)
        {
            var state = player.Account.SignIns;
            if (state.HoursDay == GameDay.Today && state.Hours.Contains(id))
                return Taken;
            return rules.Hours[id - 1].Hold(GameDay.LocalTime) ? Open : Waiting;
        }

        /// <summary>
        /// Ids come from the order in the rules. Reordering them would let today's taken ids point
        /// at other rewards.
        /// </summary>
        private JsonObject DescribeHours(Player player) => new()
        {
            ["data"] = new JsonArray([.. rules.Hours.Select((hours, index) => new JsonObject
            {
                ["id"] = index + 1,
                ["beginTime"] = hours.Begin,
                ["endTime"] = hours.End,
                ["rewards"] = hours.Goods,
                ["state"] = StateOf(player, index + 1),
            })]),
        };

        private JsonNode TakeHours(Player player, JsonNode parameters)
        {
            int id = parameters.Number("id");
            // The range is tested first because StateOf indexes the list with the id. A refusal is
            // an ordinary answer here, not a Refusal.
            if (id < 1 || id > rules.Hours.Count || StateOf(player, id) != Open)
                return new JsonObject { ["result"] = false };
            var state = player.Account.SignIns;
            // Yesterday's ids must go before the day is changed, or they would count as taken
            // today.
            if (state.HoursDay != GameDay.Today)
                state.Hours.Clear();
            state.HoursDay = GameDay.Today;
            state.Hours.Add(id);
            world.Products.Give(player.Account, rules.Hours[id - 1].Goods);
            return new JsonObject { ["result"] = true, ["awards"] = Products.ToAwards(rules.Hours[id - 1].Goods), ["id"] = id, ["state"] = Taken };
        }

        /// <summary>Clients ask by themselves only when their pages open.</summary>
        private void TellAll()
        {
            foreach (var player in world.Players.Where(player => player.IsAtMainScreen))
            {
                player.Push("SIGN_INFO", Describe(player));
                player.Push("GET_WHOLE_POINT_ACTIVITIES_INFO", DescribeHours(player));
            }
        }

        /// <summary>Tells whenever the hours of a reward begin or end.</summary>
        private void AwaitHours()
        {
            // Takes the nearest begin or end that is still ahead. At 13:00 with the hours 12:00 to
            // 14:00, the 12:00 moves to tomorrow and 14:00 wins. Min throws on an empty list, so
            // the rules need at least one entry in Hours.
            var now = GameDay.LocalTime;
            var next = rules.Hours.SelectMany(hours => new[] { hours.Begin, hours.End })
                .Select(time => now.Date + TimeSpan.Parse(time)).Select(time => time > now ? time : time.AddDays(1)).Min();
            // The local clock only yields the length of the wait, which is added to World.Now. The
            // extra second matters at an end: Hold still includes that very moment, so clients
            // would be told that the reward is open.
            world.At(World.Now + (next - now) + TimeSpan.FromSeconds(1), () =>
            {
                AwaitHours();
                TellAll();
            });
        }

        private sealed class SignInDay
        {
            public string rewards = "";
        }

        private sealed record SignInRules(List<Prize> Wheel, List<Hours> Hours);

        private sealed record Prize(string Goods, int Weight);

        private sealed record Hours(string Begin, string End, string Goods)
        {
            /// <summary>
            /// Both ends are included. Begin has to be the earlier time of the same day: 23:00 to
            /// 01:00 would hold at no time.
            /// </summary>
            public bool Hold(DateTime time) => time.TimeOfDay >= TimeSpan.Parse(Begin) && time.TimeOfDay <= TimeSpan.Parse(End);
        }
    }
}
