/*
 * Handles what players do with talents and research, and hooks both into login, arrival, battles,
 * balances and the store. Talents change at once through Replace, which checks the whole new set.
 * Research is paid for in Learn and waits in RunningResearch until FinishResearch moves it to
 * Upgrades and UntoldUpgrades. From there Welcome or TellFinished notifies the client, and
 * CloseFinished sends the figures, notes the deeds and empties the list. Since FinishResearch goes
 * by the clock, code that reads Upgrades calls it first where a level that is just due matters.
 */
using com.stonecrow.common;
using com.stonecrow.vyr.content;

namespace LocalServer.Research;

/// <summary>What players make of their types: talents for points, at once, and research for credits and time. Both count in every battle that is made from then on.</summary>
internal sealed class Laboratory(World world)
{
    /// <summary>
    /// The UnitType that ResearchContent gives to levels outside the talent slot; the other values
    /// are the two talent halves.
    /// </summary>
    private const int Research = 0;
    /// <summary>
    /// How many levels can be researched at the same time.
    /// </summary>
    private const int Places = 2;

    // By how much a pack of the store shortens research.
    private const float QuickDivider = 2;

    private readonly ResearchContent content = world.Content.Research;

    public void Register(Requests requests)
    {
        requests.Handle<UpgradeRequest, UpgradeAnswer>((player, request) => Learn(player, Find(player, request.UpgradeLevel)));
        requests.Handle<DegradeRequest, DegradeAnswer>((player, request) => Forget(player, Find(player, request.UpgradeLevel)));
        requests.Handle<DegradeAllRequest, DegradeAllAnswer>(ForgetAll);
        requests.Handle<CancelUpgradeRequest, CancelUpgradeAnswer>(Cancel);
        requests.Handle<AccelerateUpgradeRequest, AccelerateUpgradeAnswer>(TellPriceOfHurry);
        requests.Take<ConfirmAccelerateUpgradeRequest>(Hurry, (_, _) => new UpgradeNotification());
        world.Equipping += Equip;
        world.Configuring += (account, configuration) =>
        {
            configuration.SecondUpgradeAvailability = true;
            (configuration.UpgradeConfiguration.DurationDivider, configuration.UpgradeConfiguration.UpgDurationTo) = (QuickDivider, int.MaxValue);
            // Has to come before the profile is used further, as it drops unknown levels that
            // later lookups would stumble over.
            Describe(account.Profile, configuration.CurrentProfile);
        };
        world.DescribingLogin += (account, login) =>
        {
            login["unitTalentPoint"] = PointsOf(account.Profile);
            login["buildingTalentPoint"] = PointsOf(account.Profile);
        };
        world.Arrived += Welcome;
        world.Products.Handle(BackpackType.TROOP, (account, plans, _) => Open(account, plans));
        world.Balances.ExperienceChanged += accountId =>
        {
            if (world.PlayerOf(accountId) is { IsAtMainScreen: true } player)
                TellPoints(player);
        };
        new TalentPlans(world, this).Register(requests);
    }

    /// <summary>The points of each half that he has earned.</summary>
    public int PointsOf(PlayerProfile profile) =>
        TalentRules.PointsAt(world.Content.Profile.Levels.Last(level => level.Xp <= profile.Experience).Id);

    /// <summary>
    /// Makes a new set, so that Replace can take it out of Upgrades without changing what it is
    /// reading.
    /// </summary>
    public HashSet<int> TalentsOf(PlayerProfile profile, int half) =>
        [.. profile.Upgrades.Where(id => content.Find(id)?.UnitType == half)];

    /// <summary>Gives him these talents in place of all others of the half.</summary>
    public void Replace(Player player, int half, IReadOnlySet<int> levels)
    {
        var profile = player.Profile;
        // Checked before anything changes, so a refusal leaves the old talents as they were.
        CheckTalents(profile, half, levels);
        var before = TalentsOf(profile, half);
        profile.Upgrades.ExceptWith(before);
        profile.Upgrades.UnionWith(levels);
        // The talents given up count as changed too; otherwise the client would keep the improved
        // figures of a type that has just lost its talent.
        TellFigures(player, before.Union(levels));
    }

    /// <summary>For testers: research without price and time.</summary>
    public void Grant(Player player, IReadOnlySet<int> levels)
    {
        // One id that is unknown, a talent or of the other faction refuses the whole grant.
        if (!player.Account.IsTester || levels.Any(id => content.Find(id) is not { UnitType: Research } level || !content.IsOf(player.Profile.Fraction, level)))
            throw new Refusal();
        player.Profile.Upgrades.UnionWith(levels);
        TellFigures(player, levels);
    }

    /// <summary>Against other players nothing is given, and the computer learns as much as the person has.</summary>
    private void Equip(PlayerProfile profile, BattlePlan plan, Loadout loadout)
    {
        if (!plan.IsMission)
        {
            // Has to come before the union at the end, which brings back a start level that the
            // player has himself.
            loadout.Levels.ExceptWith(Upgrades.StartLevels);
            foreach (var computer in plan.Participants.Where(one => one.AccountId == null))
            {
                // The plan's levels are in learning order, so the first ones are a valid choice by
                // themselves: with 7 points the computer gets the first 7 of each half.
                foreach (int half in new[] { TalentRules.UnitHalf, TalentRules.BuildingHalf })
                    computer.Loadout.Levels.UnionWith(content.Plans.First(one => one.Fraction == computer.Profile.Fraction.Id && one.Half == half).Levels.Take(PointsOf(profile)));
            }
        }
        // FinishResearch rather than Upgrades, so that a level whose time ran out a moment ago
        // counts in this battle.
        loadout.Levels.UnionWith(profile.FinishResearch());
    }

    /// <summary>Plans name a level for each faction, and finish it at once. Who has it already gets its price instead, who researches it his own back.</summary>
    private void Open(PlayerAccount account, ProductMeta plans)
    {
        var profile = account.Profile;
        // The list is separated by commas, and the first level of his faction is taken. A list
        // without one throws here, before anything is given.
        var level = plans.moreParams.Split(',').Select(id => content.Find(int.Parse(id))!).First(level => content.IsOf(profile.Fraction, level));
        // Finishing first makes research that is already due count as owned, so he gets the price
        // as for any level he has, and it isn't broken off.
        if (profile.FinishResearch().Contains(level.Id))
        {
            world.Balances.Add(account, Balance.Credits, level.CostC);
            return;
        }
        // The paid research leaves the list before the free one enters it, or the same level would
        // finish twice.
        if (profile.RunningResearch.Find(research => research.LevelId == level.Id) is { } running)
            BreakOff(account, running);
        // It is due at once and has no Price, so the next FinishResearch completes it and nothing
        // counts as spent. If he isn't at the main screen, it waits in the profile until then.
        profile.RunningResearch.Add(new RunningResearch(level.Id, World.Now, IsQuick: false));
        if (world.PlayerOf(account.Id) is { IsAtMainScreen: true } player)
            TellFinished(player);
    }

    private void CheckTalents(PlayerProfile profile, int half, IReadOnlySet<int> levels)
    {
        if (TalentRules.FindFault(content.HalfOf(profile.Fraction, half), levels, PointsOf(profile)) != TalentFault.None)
            throw new Refusal(UpgradeAnswer.STATUS_NO_UPGRADE_CONTRIBUTION_RESOLVED);
    }

    /// <summary>Of what the client sends only the id counts.</summary>
    private UpgradeLevel Find(Player player, UpgradeLevel? asked) =>
        content.Find(asked?.Id) is { } level && content.IsOf(player.Profile.Fraction, level) ? level : throw new Refusal(UpgradeAnswer.STATUS_EXCEPTION);

    private UpgradeAnswer Learn(Player player, UpgradeLevel level)
    {
        var profile = player.Profile;
        // This also moves due research to Upgrades, which CheckResearch relies on for needs and
        // free places.
        if (profile.FinishResearch().Contains(level.Id))
            throw new Refusal(UpgradeAnswer.STATUS_UPGRADE_IS_COMPLETE_ALREADY);
        if (level.UnitType != Research)
        {
            // The new talent goes in together with those he has, since the rules judge the half as
            // a whole.
            Replace(player, level.UnitType, TalentsOf(profile, level.UnitType).Append(level.Id).ToHashSet());
            world.Deeds.Note(profile, "talents");
            return new UpgradeAnswer { Upgrade = level, Date = World.Now };
        }
        CheckResearch(profile, level);
        // Not a deed yet: the price is kept in the research and noted as spent by CloseFinished,
        // so research that is cancelled never counts.
        world.Balances.Add(player.Account, Balance.Credits, -level.CostC, isDeed: false);
        // Without the pack the lookup gives the default, which is not later than now, so the
        // research isn't quick.
        bool isQuick = player.Account.Packs.GetValueOrDefault(Goods.ID_QUICK_START_PACK) > World.Now;
        // A level of 600 seconds takes 300 with the pack. The divider is fixed by IsQuick at the
        // start, so a pack that ends later changes nothing. A level once taken back costs the same
        // again, but its Price is 0, because it has counted as spent before.
        var research = new RunningResearch(level.Id, World.Now.AddSeconds(level.Time / DividerOf(isQuick)), isQuick, profile.TakenBack.Contains(level.Id) ? 0 : level.CostC);
        profile.RunningResearch.Add(research);
        WaitFor(player, research);
        return new UpgradeAnswer { Upgrade = level, Date = research.Finish, QuickStartBonus = BonusOf(research) };
    }

    private void CheckResearch(PlayerProfile profile, UpgradeLevel level)
    {
        // With two running, a third is refused with the same status as a level that is already
        // under way.
        if (profile.RunningResearch.Count >= Places || profile.RunningResearch.Exists(research => research.LevelId == level.Id))
            throw new Refusal(UpgradeAnswer.STATUS_DUPLICATE_UPGRADE);
        if (level.ContribRank.Id > world.Content.Profile.RankOf(profile).Id)
            throw new Refusal(UpgradeAnswer.STATUS_NO_RESEARCH_CONTRIBUTION_RESOLVED);
        // Looks at finished levels only: a need that is still being researched doesn't count.
        if (!ResearchContent.NeedsOf(level).All(profile.Upgrades.Contains))
            throw new Refusal(UpgradeAnswer.STATUS_NO_UPGRADE_CONTRIBUTION_RESOLVED);
        // Last check before Learn takes the credits; exactly the price is enough.
        if (profile.Credits < level.CostC)
            throw new Refusal(UpgradeAnswer.STATUS_NO_ENOUGH_MONEY);
    }

    private DegradeAnswer Forget(Player player, UpgradeLevel level)
    {
        var profile = player.Profile;
        if (!profile.FinishResearch().Contains(level.Id))
            throw new Refusal(DegradeAnswer.STATUS_EXCEPTION);
        if (level.UnitType != Research)
        {
            // Replace checks what is left, so a talent that others still rest on can't be taken
            // out alone.
            Replace(player, level.UnitType, TalentsOf(profile, level.UnitType).Where(id => id != level.Id).ToHashSet());
            return new DegradeAnswer { Upgrade = level, Date = World.Now };
        }
        // A level stays as long as another one, finished or running, needs it: stage 2 has to go
        // before stage 1.
        if (profile.Upgrades.Concat(profile.RunningResearch.Select(research => research.LevelId)).Any(id => ResearchContent.NeedsOf(content.Find(id)!).Contains(level.Id)))
            throw new Refusal(DegradeAnswer.STATUS_NO_RESEARCH_CONTRIBUTION_RESOLVED);
        TakeBack(player, [level]);
        return new DegradeAnswer { Upgrade = level, Date = World.Now };
    }

    private DegradeAllAnswer ForgetAll(Player player, DegradeAllRequest request)
    {
        // Giving up everything while research runs is refused, since a running level could then
        // finish without the levels it needs.
        if (request.UnitType != Research)
            Replace(player, request.UnitType, new HashSet<int>());
        else if (player.Profile.RunningResearch.Count > 0)
            throw new Refusal();
        else
            TakeBack(player, [.. player.Profile.FinishResearch().Select(id => content.Find(id)!).Where(level => level.UnitType == Research)]);
        return new DegradeAllAnswer();
    }

    /// <summary>
    /// Expects a finished list, not a query over Upgrades, because the first step changes that set.
    /// Remembering the ids in TakenBack is what makes Learn set a Price of 0 next time.
    /// </summary>
    private void TakeBack(Player player, List<UpgradeLevel> levels)
    {
        player.Profile.Upgrades.ExceptWith(levels.Select(level => level.Id));
        player.Profile.TakenBack.UnionWith(levels.Select(level => level.Id));
        world.Balances.Add(player.Account, Balance.Credits, levels.Sum(level => level.CostC), isDeed: false);
        TellFigures(player, levels.Select(level => level.Id));
    }

    private CancelUpgradeAnswer Cancel(Player player, CancelUpgradeRequest request)
    {
        // Research whose time is up becomes an owned level first, so it can no longer be cancelled
        // for its credits.
        player.Profile.FinishResearch();
        if (player.Profile.RunningResearch.Find(research => research.LevelId == request.Upgrade?.Id) is not { } running)
            throw new Refusal(CancelUpgradeAnswer.STATUS_NO_PROCESSING_UPGRADE);
        BreakOff(player.Account, running);
        return new CancelUpgradeAnswer(content.Find(running.LevelId)!);
    }

    private void BreakOff(PlayerAccount account, RunningResearch research)
    {
        account.Profile.RunningResearch.Remove(research);
        // The full CostC returns however much time has passed. Price wouldn't do, as it is 0 for a
        // level that is researched again although he has paid for it.
        world.Balances.Add(account, Balance.Credits, content.Find(research.LevelId)!.CostC, isDeed: false);
    }

    /// <summary>Nothing can refuse the request that follows, so the gold is looked at here.</summary>
    private AccelerateUpgradeAnswer TellPriceOfHurry(Player player, AccelerateUpgradeRequest request)
    {
        // A request without an upgrade has a null id, which matches no research and ends in a
        // refusal.
        if (player.Profile.RunningResearch.Find(research => research.LevelId == request.Upgrade?.Id) is not { } running)
            throw new Refusal(player.Profile.Upgrades.Contains(request.Upgrade?.Id ?? 0)
                ? AccelerateUpgradeAnswer.STATUS_UPGRADE_IS_COMPLETE_ALREADY
                : AccelerateUpgradeAnswer.STATUS_NO_UPGRADE_IN_PROGRESS);
        if (PriceOfHurry(running) > player.Account.Gold)
            throw new Refusal(AccelerateUpgradeAnswer.STATUS_NOT_ENOUGH_MONEY);
        return new AccelerateUpgradeAnswer { Upgrade = content.Find(running.LevelId), Gold = PriceOfHurry(running) };
    }

    /// <summary>The price only falls, so it is never above the one that he has agreed to.</summary>
    private void Hurry(Player player, ConfirmAccelerateUpgradeRequest request)
    {
        var running = player.Profile.RunningResearch;
        // The research may have finished since he was told the price; then there is nothing to
        // hurry and no gold is taken.
        int index = running.FindIndex(research => research.LevelId == request.Upgrade?.Id);
        if (index < 0)
            return;
        // Paid before Finish changes, because the price is worked out from the time that is left.
        world.Balances.Add(player.Account, Balance.Gold, -PriceOfHurry(running[index]));
        // Only Finish moves to now; the entry stays in the list for TellFinished to complete like
        // any other.
        running[index] = running[index] with { Finish = World.Now };
        TellFinished(player);
    }

    /// <summary>
    /// Counts whole seconds and never fewer than 0, so research that is due but not yet moved is
    /// priced for no time left. The divider is the one it was begun with.
    /// </summary>
    private static int PriceOfHurry(RunningResearch research) =>
        CalcCommon.calcUpgradeRushPrice(Math.Max(0, (int)(research.Finish - World.Now).TotalSeconds), DividerOf(research.IsQuick));

    private static float DividerOf(bool isQuick) => isQuick ? QuickDivider : 1;

    private static sbyte BonusOf(RunningResearch research) => (sbyte)(research.IsQuick ? 1 : 0);

    /// <summary>
    /// Nothing takes the timer back when research is cancelled or hurried. It still fires, and
    /// TellFinished then handles whatever is due, which may be nothing.
    /// </summary>
    private void WaitFor(Player player, RunningResearch research) => world.At(research.Finish, () =>
    {
        // Elsewhere nothing is sent, and the level stays in the profile until a later Welcome or
        // TellFinished.
        if (player.IsAtMainScreen)
            TellFinished(player);
    });

    /// <summary>They grow with the player's level.</summary>
    private void TellPoints(Player player) =>
        player.Push("TALENT_POINTS", new JsonObject { ["build"] = PointsOf(player.Profile), ["unit"] = PointsOf(player.Profile) });

    private void Welcome(Player player)
    {
        TellPoints(player);
        // Moves what ended while he was away, so that the one notification below names it all and
        // only unfinished research gets a timer.
        player.Profile.FinishResearch();
        if (player.Profile.UntoldUpgrades.Count > 0)
            player.Send(new UpgradesNotification([.. player.Profile.UntoldUpgrades.Select(id => content.Find(id)!)]));
        // After the notification, as it empties the list that this is made from.
        CloseFinished(player);
        // Timers live in memory only, so each arrival sets them anew from the stored finish times.
        foreach (var research in player.Profile.RunningResearch)
            WaitFor(player, research);
    }

    private void TellFinished(Player player)
    {
        player.Profile.FinishResearch();
        // One notification for each level here, where Welcome puts them all into one.
        foreach (int id in player.Profile.UntoldUpgrades)
            player.Send(new UpgradeNotification { Upgrade = content.Find(id) });
        CloseFinished(player);
    }

    private void CloseFinished(Player player)
    {
        // This is the profile's own list, not a copy: the figures and the count have to be taken
        // from it before Clear.
        var finished = player.Profile.UntoldUpgrades;
        if (finished.Count == 0)
            return;
        TellFigures(player, finished);
        world.Deeds.Note(player.Profile, "research", finished.Count);
        // The sum of the Price of each finished research, which Learn held back when it took the
        // credits.
        world.Deeds.Note(player.Profile, "credits_spent", player.Profile.UntoldPrice);
        finished.Clear();
        player.Profile.UntoldPrice = 0;
    }

    /// <summary>Who fought matches when every silo was open doesn't lose his.</summary>
    private void SettleSilo(PlayerProfile profile)
    {
        if (!profile.IsSiloSettled && (profile.Stars > 0 || profile.Deeds.GetValueOrDefault("matches") > 0))
            profile.Upgrades.UnionWith(Upgrades.StartLevels.Where(id => content.IsOf(profile.Fraction, content.Find(id)!)));
        // Set even if nothing was given, so the question is settled once: a newcomer who wins
        // stars later doesn't get the silo here.
        profile.IsSiloSettled = true;
    }

    private void TellFigures(Player player, IEnumerable<int> changed) => player.Send(content.Figures.Describe(player.Profile.Upgrades, changed));

    /// <summary>Levels that the game no longer has are forgotten first.</summary>
    private void Describe(PlayerProfile profile, Profile description)
    {
        // These three come first because the code below, and much of the class, takes for granted
        // that each stored id is found.
        profile.RunningResearch.RemoveAll(research => content.Find(research.LevelId) == null);
        profile.UntoldUpgrades.RemoveAll(id => content.Find(id) == null);
        profile.Upgrades.RemoveWhere(id => content.Find(id) == null);
        SettleSilo(profile);
        // Goes through a copy, since replacing an entry of the list while looping over it would
        // throw.
        foreach (var (index, research) in profile.RunningResearch.ToList().Index())
            profile.RunningResearch[index] = research with { Finish = World.Within(TimeSpan.FromSeconds(content.Find(research.LevelId)!.Time), research.Finish) };
        // Finishing comes before the active ones are listed, so no level appears in both.
        description.Upgrades = [.. profile.FinishResearch().Select(id => content.Find(id))];
        description.ActiveUpgrades = [.. profile.RunningResearch.Select(research => new NewUpgradeLevel(content.Find(research.LevelId), research.Finish) { Id = research.LevelId, QuickStartBonus = BonusOf(research) })];
    }
}
