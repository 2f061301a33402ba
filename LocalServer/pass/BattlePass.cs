/*
 * Keeps each account's battle pass: level, experience, coins, weekly tasks and claimed rewards.
 * Register ties it to the client's command, login, deeds and battles. A command goes by its module
 * number to a handler, which either throws a Refusal or changes the state and returns the answer
 * to push. StateOf is the way in: it loads the shared season and moves the account's PassState
 * into the present season and week, and Season and Week can only be read after it. Experience goes
 * through AddExp, which raises levels and pushes the update, and rewards go through Claim, which
 * marks them as taken.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using LocalServer.Matches;
using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer.Pass;

/// <summary>
/// The battle pass: matches and weekly tasks raise its level, each level has rewards and coins. Two seasons take turns for ever. What
/// changes levels or coins is told by an update before the answer, since clients take them from there alone.
/// </summary>
internal sealed class BattlePass
{
    private const string Command = "BATTLE_PASS", Update = "BATTLE_PASS_UPDATE";
    private const string EndTitle = "{#43024}", EndText = "{#43025}";
    /// <summary>
    /// The number of a text, sent as the whole message of the refusal.
    /// </summary>
    private const int OnlyWithPassText = 460001;
    private const int TasksOfWeek = 5, WeeklyTask = 2, Slots = 3;

    /// <summary>
    /// The numbers travel as "module" in both directions. Names without one count on from the name
    /// before: BuyLevels is 6, ChangeTask 7 and BuyPass 10. TaskPaid has no handler, since it is
    /// only sent to clients.
    /// </summary>
    private enum Module { ClaimLevel = 1, TaskPaid, Exchange = 5, BuyLevels, ChangeTask, Tell = 9, BuyPass, ClaimAll = 12 }

    private readonly World world;
    private readonly Mails mails;
    private readonly PassTables tables;
    private readonly Dictionary<Module, Func<Player, PassState, JsonNode, JsonObject?>> modules;
    /// <summary>
    /// The weeks of the present season in order, shared by all accounts. Empty until StateOf first
    /// loads it.
    /// </summary>
    private List<BPWeekTimeMeta> season = [];

    public BattlePass(World world, Mails mails)
    {
        (this.world, this.mails) = (world, mails);
        tables = new PassTables(world.Content, world.Products);
        modules = new()
        {
            [Module.ClaimLevel] = ClaimLevel, [Module.Exchange] = Exchange, [Module.BuyLevels] = BuyLevels, [Module.ChangeTask] = ChangeTask,
            [Module.Tell] = Tell, [Module.BuyPass] = BuyPass, [Module.ClaimAll] = ClaimAll,
        };
    }

    private int Season => season[0].season;

    /// <summary>
    /// Counts from 1: in the third week the first end still ahead is at index 2, which gives 3.
    /// With no end ahead it would be 0 and the lookups by Week - 1 would fail; StateOf prevents
    /// that by loading a new season once the last week is over.
    /// </summary>
    private int Week => season.FindIndex(week => week.End > GameDay.LocalTime) + 1;

    public void Register(Requests requests)
    {
        requests.Command(Command, (player, asked) =>
        {
            var module = (Module)asked.Number("module");
            // For a number without a handler nothing is called, not even StateOf, and no answer
            // leaves.
            var answer = modules.GetValueOrDefault(module)?.Invoke(player, StateOf(player.Account), asked);
            // After the updates that the module has pushed.
            if (answer != null)
                Push(player, module, answer);
            // The answer has already been pushed, so the request itself returns none.
            return null;
        });
        // Products of this type are experience, so they fall under the week's limit as well.
        world.Products.Handle(BackpackType.BATTLE_PASS, (account, _, count) => AddExp(account, count));
        world.DescribingLogin += (account, login) =>
        {
            var pass = StateOf(account);
            login["battlepass"] = Describe(pass).ToJsonString();
            login["totalExpInWeek"] = pass.WeekExp;
        };
        // Week and season may have turned during a battle.
        world.Arrived += TellState;
        world.DayBegan += () => world.Players.Where(player => player.IsAtMainScreen).ToList().ForEach(TellState);
        world.Deeds.Noted += Note;
        world.Deeds.Fought += (profile, outcome, _) =>
        {
            // A battle brings as much experience as the outcome has stars, except against the
            // environment.
            if (outcome.Plan.BattleType != BattleTypes.PVE && world.FindByProfile(profile.Id) is { } account)
                AddExp(account, MatchMaker.StarsOf(outcome));
        };
    }

    private static void Push(Player player, Module module, JsonObject answer)
    {
        answer["module"] = (int)module;
        player.Push(Command, answer);
    }

    /// <summary>Brings the player into the present season and week first. What he hasn't claimed of a former season waits in his mails.</summary>
    private PassState StateOf(PlayerAccount account)
    {
        // Must come before any use of Season or Week, which index into this list.
        if (season.Count == 0 || season[^1].End <= GameDay.LocalTime)
            season = tables.CurrentSeason();
        if (account.Pass.Season != season[0].Begin)
        {
            var former = account.Pass;
            // The new state is in place before the old one is settled, so a nested call to StateOf
            // finds the season already turned and doesn't send the mail twice.
            account.Pass = new PassState { Season = season[0].Begin };
            // A default date means that the account had no pass before, so nothing can be left
            // over.
            if (former.Season != default)
                SendLeft(account, ClaimReached(former, SeasonOf(former)));
        }
        var pass = account.Pass;
        // The begin of a week marks it. A new PassState has none yet, so a turn of the season also
        // goes through the steps below.
        if (pass.Week == season[Week - 1].Begin)
            return pass;
        (pass.Week, pass.WeekExp, pass.WeekRefreshes) = (season[Week - 1].Begin, 0, 0);
        // Tasks of former weeks stay in the list. The week's fixed tasks come first and picked
        // ones fill up to five: with two fixed ones, three are picked.
        pass.Tasks.AddRange(season[Week - 1].WeekTasks.Where(id => !Holds(pass, id)).Select(id => new PassTask(id, Week, IsFixed: true)).ToList());
        while (pass.Tasks.Count(task => task.Week == Week) < TasksOfWeek)
            pass.Tasks.Add(new PassTask(PickQuest(pass), Week));
        return pass;
    }

    private void SendLeft(PlayerAccount account, List<(int Product, int Count)> rewards)
    {
        // The goods are written as product:count, joined by commas, such as "7:5,9:1".
        if (rewards.Count > 0)
            mails.Send(account.Profile, Reason.BP_TAKE_LV_AWARD, EndTitle, EndText, string.Join(',', rewards.Select(reward => $"{reward.Product}:{reward.Count}")));
    }

    /// <summary>The number of a season that is over: they take turns.</summary>
    private int SeasonOf(PassState pass)
    {
        // Whole seasons between the two beginnings, rounded so that a small shift in the dates
        // doesn't matter. An even number gives the present season's number, an odd one the other
        // of 1 and 2: one season after a season 1, the present is 2 and the result 3 - 2 = 1.
        int passed = (int)Math.Round((season[0].Begin - pass.Season).TotalDays / (7 * PassTables.WeeksOfSeason));
        return passed % 2 == 0 ? Season : 3 - Season;
    }

    /// <summary>Never one that the list holds or that is everybody's in some week, and none like another of the week: clients know tasks by their number over the whole season.</summary>
    private int PickQuest(PassState pass)
    {
        // The deeds that this week's tasks already ask for. They are avoided while another quest
        // is free, and allowed again when none is.
        var deeds = pass.Tasks.Where(task => task.Week == Week).Select(task => tables.Conditions[tables.Quests[task.Id].condition].from).ToHashSet();
        int[] free = [.. tables.Quests.Keys.Where(id => !Holds(pass, id) && !season.Exists(week => week.WeekTasks.Contains(id)))];
        int[] others = [.. free.Where(id => !deeds.Contains(tables.Conditions[tables.Quests[id].condition].from))];
        return world.Chance.GetItems(others.Length > 0 ? others : free, 1)[0];
    }

    private static bool Holds(PassState pass, int quest) => pass.Tasks.Exists(task => task.Id == quest);

    private void Note(PlayerProfile profile, string deed, int amount)
    {
        if (world.FindByProfile(profile.Id) is not { } account)
            return;
        var pass = StateOf(account);
        // Goes by index because a task is replaced in its place by a changed copy.
        for (int i = 0; i < pass.Tasks.Count; i++)
        {
            var task = pass.Tasks[i];
            var condition = tables.Conditions[tables.Quests[task.Id].condition];
            // Paid tasks are skipped, so each pays once, and those of former weeks no longer
            // advance.
            if (task.IsPaid || task.Week != Week || condition.from != deed)
                continue;
            // Added as long so that a great amount can't overflow, then cut at the target: 8 done
            // and 5 more of 10 gives 10, which pays the task.
            int progress = (int)Math.Min((long)task.Progress + amount, condition.value);
            pass.Tasks[i] = task with { Progress = progress, IsPaid = progress == condition.value };
            if (!pass.Tasks[i].IsPaid)
                continue;
            // Kept until Tell next reports it to the client.
            pass.NewlyPaid.Add(task.Id);
            AddExp(account, tables.Quests[task.Id].exp);
        }
    }

    /// <summary>As much as the week's limit still lets in.</summary>
    private void AddExp(PlayerAccount account, int exp)
    {
        var pass = StateOf(account);
        // With a limit of 1000 and 900 already earned, 300 more count as 100. The amount must not
        // be negative, or Clamp throws because its upper bound is below 0.
        int counted = Math.Clamp(season[Week - 1].weekExpLimit - pass.WeekExp, 0, exp);
        (pass.WeekExp, pass.Exp) = (pass.WeekExp + counted, pass.Exp + counted);
        // One gain can raise several levels, so the need is asked again after each. WeekExp keeps
        // the week's sum while Exp holds only what is left towards the next level. At the last
        // level the need is 0 and Exp just grows.
        while (NeededFor(pass) is > 0 and var needed && pass.Exp >= needed)
        {
            pass.Exp -= needed;
            Rise(pass);
        }
        PushUpdate(account);
    }

    /// <summary>0 at the last level.</summary>
    private int NeededFor(PassState pass) => tables.FindLevel(Season, pass.Level + 1)?.exp ?? 0;

    /// <summary>
    /// The level rises first, so the coins are those of the level just reached. That level must
    /// exist: AddExp makes sure through NeededFor, BuyLevels by counting the rows.
    /// </summary>
    private void Rise(PassState pass) => pass.Coins += tables.FindLevel(Season, ++pass.Level)!.point;

    private void PushUpdate(PlayerAccount account)
    {
        // Players elsewhere get the whole state when they arrive.
        if (world.PlayerOf(account.Id) is not { IsAtMainScreen: true } player)
            return;
        var state = Describe(StateOf(account));
        // The casts take plain values out, because a JsonNode that belongs to one object can't be
        // put into another. The tasks travel as a string of JSON.
        player.Push(Update, new JsonObject
        {
            ["level"] = (int)state["level"]!, ["exp"] = (int)state["exp"]!, ["needExp"] = (int)state["needExp"]!, ["point"] = (int)state["point"]!,
            ["vipLevel"] = (int)state["vipLevel"]!, ["weekExp"] = (int)state["weekExp"]!, ["tasks"] = state["tasks"]!.ToJsonString(),
        });
    }

    private JsonObject Describe(PassState pass) => new()
    {
        ["vipLevel"] = pass.Kind,
        ["level"] = pass.Level,
        ["exp"] = pass.Exp,
        ["needExp"] = NeededFor(pass),
        ["point"] = pass.Coins,
        ["season"] = Season,
        ["week"] = Week,
        ["weekExp"] = pass.WeekExp,
        ["weekExpLimit"] = season[Week - 1].weekExpLimit,
        ["weekRefreshCount"] = pass.WeekRefreshes,
        ["takeAwardLevels"] = DescribeClaimed(pass),
        ["exchangeData"] = new JsonObject(pass.Exchanged.Select(article => KeyValuePair.Create(article.Key.ToString(), (JsonNode?)article.Value))),
        ["tasks"] = new JsonArray([.. pass.Tasks.Select(Describe)]),
    };

    private static JsonObject DescribeClaimed(PassState pass) => new(pass.Claimed.Select(level =>
        KeyValuePair.Create(level.Key.ToString(), (JsonNode?)new JsonArray([.. level.Value.Select(slot => JsonValue.Create(slot))]))));

    private JsonObject Describe(PassTask task) => new()
    {
        ["id"] = task.Id,
        ["type"] = WeeklyTask,
        ["week"] = task.Week,
        ["progress"] = task.Progress,
        ["target"] = tables.Conditions[tables.Quests[task.Id].condition].value,
        ["isFixed"] = task.IsFixed,
    };

    private void TellState(Player player) => Push(player, Module.Tell, Describe(StateOf(player.Account)));

    /// <summary>The state, and after it a word on each task that was paid since the player last looked.</summary>
    private JsonObject? Tell(Player player, PassState pass, JsonNode asked)
    {
        TellState(player);
        // After the state, which already shows these tasks at their target.
        foreach (int task in pass.NewlyPaid)
            Push(player, Module.TaskPaid, new JsonObject { ["taskId"] = task });
        pass.NewlyPaid.Clear();
        return null;
    }

    /// <summary>
    /// Slot 1 is open to everybody; the higher ones need a bought pass.
    /// </summary>
    private static bool NeedsPass(PassState pass, int slot) => slot > 1 && pass.Kind == 0;

    /// <summary>Null for what is out of reach, claimed or empty.</summary>
    private (int Product, int Count)? Claim(PassState pass, int season, int level, int slot)
    {
        if (level > pass.Level || NeedsPass(pass, slot) || tables.FindLevel(season, level)?.RewardOf(slot) is not { Product: > 0 } reward)
            return null;
        // The entry for a level is made only when there is a reward to mark in it.
        var claimed = pass.Claimed.TryGetValue(level, out var slots) ? slots : pass.Claimed[level] = [];
        if (claimed.Contains(slot))
            return null;
        // Marked here but not handed out: the caller has to give or mail what is returned, or it
        // is lost.
        claimed.Add(slot);
        return reward;
    }

    private JsonObject ClaimLevel(Player player, PassState pass, JsonNode asked)
    {
        var (level, slot) = (asked.Number("level"), asked.Number("idx"));
        // Checked ahead of Claim, which would return null for this too, so that the client gets
        // the text about the pass.
        if (NeedsPass(pass, slot))
            throw new Refusal($"{OnlyWithPassText}");
        var (product, count) = Claim(pass, Season, level, slot) ?? throw new Refusal("There is no reward to claim.");
        world.Products.Give(player.Account, product, count);
        return new() { ["goodsId"] = product, ["count"] = count, ["level"] = level, ["idx"] = slot };
    }

    /// <summary>The goods of all that can be claimed, each once.</summary>
    private List<(int Product, int Count)> ClaimReached(PassState pass, int season) =>
        [.. Enumerable.Range(1, pass.Level).SelectMany(level => Enumerable.Range(1, Slots).Select(slot => Claim(pass, season, level, slot)))
            .OfType<(int Product, int Count)>().GroupBy(reward => reward.Product).Select(reward => (reward.Key, reward.Sum(one => one.Count)))];

    private JsonObject ClaimAll(Player player, PassState pass, JsonNode asked)
    {
        // This marks the rewards as claimed, so the description of claimed levels below already
        // includes them.
        var rewards = ClaimReached(pass, Season);
        foreach (var (product, count) in rewards)
            world.Products.Give(player.Account, product, count);
        var awards = rewards.Select(reward => new JsonObject { ["goodsId"] = reward.Product, ["count"] = reward.Count });
        return new() { ["awards"] = new JsonArray([.. awards]).ToJsonString(), ["takeAwardLevels"] = DescribeClaimed(pass).ToJsonString() };
    }

    private void Pay(PlayerAccount account, string cost)
    {
        // Takes a price of exactly one product; an empty or longer list is refused. Handlers call
        // this before they change the pass, so a refusal leaves it as it was.
        if (RewardMeta.ParseList(cost) is not [var price] || !world.Products.TryTake(account, price.id, price.count))
            throw new Refusal("There isn't enough to pay that.");
    }

    /// <summary>The pass brings its rewards of all levels reached so far at once: its window says that they are there.</summary>
    private JsonObject BuyPass(Player player, PassState pass, JsonNode asked)
    {
        int kind = asked.Number("id");
        // A pass is bought once a season: with a kind already set, another is refused.
        if (pass.Kind != 0 || tables.Plans.Find(plan => plan.season == Season && plan.type == kind) is not { } plan)
            throw new Refusal("This pass can't be bought.");
        Pay(player.Account, plan.cost);
        // Has to be set before the claims below, which refuse slots above 1 while the kind is 0.
        pass.Kind = kind;
        foreach (var benefit in tables.Benefits.Where(benefit => benefit.tid != 0 && plan.BpVipIds.Contains(benefit.id)))
            world.Products.Give(player.Account, benefit.tid, benefit.num);
        for (int level = 1; level <= pass.Level; level++)
        {
            // Starts at 2 because slot 1 never needed the pass; what is unclaimed there stays for
            // the player to claim.
            for (int slot = 2; slot <= Slots; slot++)
            {
                if (Claim(pass, Season, level, slot) is var (product, count))
                    world.Products.Give(player.Account, product, count);
            }
        }
        // Sends the whole state, since the kind and the claimed slots have changed, before the
        // empty answer goes out.
        Tell(player, pass, asked);
        return new();
    }

    private JsonObject BuyLevels(Player player, PassState pass, JsonNode asked)
    {
        int count = asked.Number("level");
        // The rows of the levels to come. Fewer rows than asked for means that the request goes
        // beyond the last level, and it is refused as a whole.
        var levels = tables.Levels.FindAll(level => level.season == Season && level.lvl > pass.Level && level.lvl <= pass.Level + count);
        if (pass.Kind == 0 || count <= 0 || levels.Count != count)
            throw new Refusal("These levels can't be bought.");
        // The counts are summed under the first level's product: two levels at 5:100 each cost
        // "5:200".
        Pay(player.Account, $"{levels[0].Price.id}:{levels.Sum(level => level.Price.count)}");
        // Rise adds each level's coins. Exp and WeekExp stay as they are, so the week's limit
        // doesn't touch bought levels.
        levels.ForEach(_ => Rise(pass));
        PushUpdate(player.Account);
        return new() { ["takeAwardLevels"] = DescribeClaimed(pass).ToJsonString() };
    }

    private JsonObject ChangeTask(Player player, PassState pass, JsonNode asked)
    {
        int id = asked.Number("taskId"), index = pass.Tasks.FindIndex(task => task.Id == id && task is { IsPaid: false, IsFixed: false } && task.Week == Week);
        // The price depends on how many changes the week has seen: after two, the row for the
        // third is looked up. Without such a row no further change is possible.
        if (index < 0 || tables.Refreshes.Find(refresh => refresh.type == WeeklyTask && refresh.count == pass.WeekRefreshes + 1) is not { } refresh)
            throw new Refusal("This task can't be changed.");
        Pay(player.Account, refresh.cost);
        pass.WeekRefreshes++;
        // The old task is still in the list while the new one is picked, so it can't come back as
        // its own replacement.
        pass.Tasks[index] = new PassTask(PickQuest(pass), Week);
        return new()
        {
            ["taskId"] = id, ["task"] = Describe(pass.Tasks[index]).ToJsonString(), ["dailyRefreshCount"] = 0, ["weekRefreshCount"] = pass.WeekRefreshes,
        };
    }

    private JsonObject Exchange(Player player, PassState pass, JsonNode asked)
    {
        int id = asked.Number("id"), amount = asked.Number("amount"), had = pass.Exchanged.GetValueOrDefault(id);
        // A fraction of 0 opens the article to all. The count is a limit for the season, since
        // Exchanged belongs to the season's state: with 5 allowed and 3 had, at most 2 more pass.
        if (tables.Articles.Find(article => article.id == id && article.season == Season) is not { } article ||
            (article.fract != 0 && article.fract != player.Profile.Fraction) || amount <= 0 || amount > article.count - had ||
            pass.Level < article.needLevel || pass.Coins < article.cost * amount)
            throw new Refusal("That can't be exchanged.");
        pass.Coins -= article.cost * amount;
        pass.Exchanged[id] = had + amount;
        world.Products.Give(player.Account, article.tid, article.num * amount);
        // Carries the lowered coins to the client ahead of the answer.
        PushUpdate(player.Account);
        return new() { ["id"] = id, ["itemId"] = article.tid, ["count"] = article.num * amount, ["exchangeCount"] = had + amount };
    }
}
