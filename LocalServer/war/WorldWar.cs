/*
 * Runs an endless war in turns of three days, each for one region, from a single stored record.
 * Battles bring points through AddInfluence; Standings mixes these with victories reckoned for the
 * computers, and ScoresOf sums both by faction. Nearly all access goes through Current, which
 * first ends a turn that is overdue, so even a mere look can change owners, pay rewards and clear
 * points. AwaitEnd sets a timer that does the same when nobody looks. The rest turns the record
 * into answers, ratings and popups for clients.
 */
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.messages.clan;

namespace LocalServer.Matches;

/// <summary>One war for all. A turn is a fight for one region; who has won more influence by its end owns that, and the next region's turn begins.</summary>
internal sealed class WorldWar(World world)
{
    public static readonly TimeSpan PairInterval = TimeSpan.FromMinutes(1);

    /// <summary>
    /// With more regions than ContestedRegions only the first ones in the list are fought for; the
    /// others keep their first owner. PairRank is a place in the list of ranks, counted from 1.
    /// </summary>
    private const int ContestedRegions = 12, TopPlaces = 10, Aim = 50, PairRank = 8;
    private const int TurnRating = 6, WarRating = 8, TurnRatingTitle = 44051, WarRatingTitle = 44052;
    /// <summary>
    /// MostVictories is the divisor of a remainder, so a computer wins 0 to 11 times in a turn, and
    /// once more if it has the defender's lead.
    /// </summary>
    private const int InfluenceOfVictory = 10, MostVictories = 12;

    /// <summary>So many of the defender's commanders win once more than those who attack: a single victory takes no region.</summary>
    private const int LeadOfDefender = 3;

    // The texts of the factions' victories follow it.
    private const int KeptText = 45051;

    private const int GoldForTurn = 10;
    private const string TurnPopup = "war turn";
    private static readonly TimeSpan TurnLength = TimeSpan.FromDays(3);

    /// <summary>
    /// Holds one record, with the Id 1, which Current creates when it is first needed.
    /// </summary>
    private readonly Table<Record> wars = world.Store.Open<Record>("war", isVital: false);

    private List<Region> Regions => world.Content.Profile.Regions;

    /// <summary>A turn that has run out ends here, should somebody look before the timer.</summary>
    private Record Current
    {
        get
        {
            var war = wars.Find(1) ?? wars.Add(new Record { Id = 1, Finished = World.Now + TurnLength });
            // Ends one turn, however long ago it ran out: after ten days of standstill the next
            // turn starts now, and none are made up for.
            if (war.Finished <= World.Now)
                EndTurn(war);
            war.Finished = World.Within(TurnLength, war.Finished);
            return war;
        }
    }

    public static ProfilePvPPrices PricesOf(ProfileRank rank) => new()
    {
        PricesWW = new() { Cost = rank.PvpCost, Reward = rank.PvpReward, RewardSum = rank.PvpReward },
        PricesTour = new() { Cost = rank.TourCost, Reward = rank.TourReward, RewardSum = rank.TourReward },
        PricesSkirmish = new() { Cost = rank.SkirmishCost, Reward = rank.SkirmishReward, RewardSum = rank.SkirmishReward },
    };

    public void Register(Requests requests)
    {
        requests.Handle<WorldWarTurnUpdateRequest, WorldWarTurnUpdateAnswer>((player, request) =>
        {
            // Tell comes first and may itself end an overdue turn, so the comparison below sees
            // the turn that these scores belong to.
            var scores = Tell(player.Profile.Id);
            // A client that sends 4 while turn 5 runs also gets the new turn, with the present
            // owner of the region of turn 4.
            if (request.TurnId < Current.Turn)
                player.Send(DescribeNewTurn(Current, scores, RegionOf(request.TurnId)));
            return scores;
        });
        // The region is looked up first: a missing or unknown one is refused there, so the line
        // for the clans can rely on request.Region. A region that has not been fought for yet has
        // an empty list.
        requests.Handle<WorldWarRegionInfoRequest, WorldWarRegionInfoAnswer>((_, request) => new WorldWarRegionInfoAnswer
        {
            Region = Regions.Find(region => region.Id == request.Region?.Id) ?? throw new Refusal(WorldWarRegionInfoAnswer.STATUS_HAVE_NO_OWNER),
            TopClans = Describe(Current.BestClans.GetValueOrDefault(request.Region.Id, [])),
        });
        requests.Handle<WorldWarBattleTypeSwitcherRequest, WorldWarBattleTypeSwitcherAnswer>(Switch);
        // The ratings get functions, not lists, so they read the record as it stands when they are
        // asked.
        world.Ratings.AddPlayers(RatingGroup.WorldWar, TurnRating, TurnRatingTitle, () => Standings(Current).Select(Rate));
        world.Ratings.AddClans(RatingGroup.WorldWar, TurnRating, TurnRatingTitle, () => RankClans(Current.ClanPoints));
        world.Ratings.AddClans(RatingGroup.WorldWar, WarRating, WarRatingTitle, () => RankClans(Current.ClanTotals));
        world.Arrived += TellScores;
        world.Configuring += (account, configuration) => configuration.WorldWarConfiguration = Describe(account);
        world.Popups.Describe<TurnResult>(TurnPopup, (profile, result) => Describe(profile, result));
        // Posted, not called, since it reads Current and may thereby end an overdue turn with all
        // its rewards.
        world.Post(AwaitEnd);
    }

    /// <summary>
    /// The eighth rank, or the last one if there are fewer.
    /// </summary>
    public ProfileRank RankForPairs => world.Content.Profile.ProfileRanks.Take(PairRank).Last();

    /// <summary>
    /// The points count for the player and for the clan he is in at this moment. He is told at once
    /// only at his main screen; otherwise TellScores does it when he arrives.
    /// </summary>
    public void AddInfluence(PlayerAccount account, int influence)
    {
        var war = Current;
        war.Points[account.Profile.Id] = war.Points.GetValueOrDefault(account.Profile.Id) + influence;
        AddInfluence(account.Profile.Clan, influence);
        if (world.PlayerOf(account.Id) is { IsAtMainScreen: true } player)
            TellScores(player);
    }

    /// <param name="clan">0 for none. Who leaves it later takes nothing away.</param>
    public void AddInfluence(int clan, int influence)
    {
        // Keeps 0 out of both tables, so in Tell a player without a clan finds no score and gets
        // position 0.
        if (clan == 0)
            return;
        var war = Current;
        // EndTurn has these cleared, while the totals below go on through all turns.
        war.ClanPoints[clan] = war.ClanPoints.GetValueOrDefault(clan) + influence;
        war.ClanTotals[clan] = war.ClanTotals.GetValueOrDefault(clan) + influence;
    }

    /// <summary>After a battle his client wouldn't ask for a minute.</summary>
    private void TellScores(Player player)
    {
        // Whoever has won nothing in this turn has no entry and gets no message.
        if (Current.Points.ContainsKey(player.Profile.Id))
            player.Send(Tell(player.Profile.Id));
    }

    /// <summary>All who have influence in this turn, the best first. Computers win theirs as the turn goes on.</summary>
    private List<KeyValuePair<int, int>> Standings(Record war)
    {
        // The part of the turn that has passed: with one day of three left it is 1 - 1/3, about
        // 0.67. An overdue turn counts as 1, so EndTurn sees all victories of the computers.
        double share = Math.Clamp(1 - (war.Finished - World.Now) / TurnLength, 0, 1);
        int defender = OwnerOf(war, RegionOf(war.Turn));
        var computers = world.Commanders.All.GroupBy(commander => commander.Fraction).SelectMany(side => side.Select((commander, index) =>
        {
            // No chance and nothing stored: the same turn and time give the same result to whoever
            // asks. The index counts within a faction, so equally large sides differ only by the
            // defender's lead, 3 victories or 30 influence at the end. In turn 1 index 1 has (7 +
            // 13) % 12 = 8 victories, as a defender 9.
            int victories = (index * 7 + war.Turn * 13) % MostVictories + (side.Key == defender && index < LeadOfDefender ? 1 : 0);
            // Cut to whole victories before it is multiplied, so scores rise in steps of 10: half
            // of 9 victories is 4, or 40 influence.
            return KeyValuePair.Create(commander.Id, (int)(share * victories) * InfluenceOfVictory);
        }));
        // Profiles that can't be found any more are left out, because ScoresOf looks up each entry
        // without a check for null.
        return Best(war.Points.Where(entry => world.FindProfile(entry.Key) != null).Concat(computers.Where(entry => entry.Value > 0)));
    }

    /// <summary>What the commanders of each faction have won together.</summary>
    private (int Confederation, int Resistance) ScoresOf(List<KeyValuePair<int, int>> standings)
    {
        // A lookup gives an empty sequence for a faction without entries, so its sum is 0.
        var sides = standings.ToLookup(entry => world.FindProfile(entry.Key)!.Fraction, entry => entry.Value);
        return (sides[Fraction.CONFEDERATION_ID].Sum(), sides[Fraction.RESISTANCE_ID].Sum());
    }

    private static Rated Rate(KeyValuePair<int, int> entry) => new(entry.Key, entry.Value);

    /// <summary>
    /// Clans that no longer exist are dropped after the sorting, and those behind them move up.
    /// </summary>
    private IEnumerable<Rated> RankClans(Dictionary<int, int> points) => Best(points).Where(entry => world.Clans.Find(entry.Key) != null).Select(Rate);

    private static WorldWarBattleTypeSwitcherAnswer Switch(Player player, WorldWarBattleTypeSwitcherRequest request)
    {
        // Also false when the request has no switcher at all. Then the stored choice stays, and
        // the answer returns it with the status, so that the client can show it again.
        bool isAnyOn = request.Switcher is { Confrontation: true } or { Domination: true } or { Maneuvers: true };
        if (isAnyOn)
            player.Profile.WarKinds = new(request.Switcher.Confrontation, request.Switcher.Domination, request.Switcher.Maneuvers);
        return new()
        {
            Switcher = player.Profile.WarKinds.Describe(),
            Status = isAnyOn ? default : WorldWarBattleTypeSwitcherAnswer.STATUS_SWITCH_OFF_EVERYTHING,
        };
    }

    /// <summary>
    /// A region has an entry only after a turn in which one side was ahead. Until then its Id
    /// decides: 1 belongs to faction 2, and 2 to faction 1.
    /// </summary>
    private static int OwnerOf(Record war, Region region) => war.Owners.GetValueOrDefault(region.Id, region.Id % 2 + 1);

    /// <summary>
    /// Works because there are two factions: their sum less the one leaves the other.
    /// </summary>
    private static int Other(int fraction) => Fraction.CONFEDERATION_ID + Fraction.RESISTANCE_ID - fraction;

    /// <summary>
    /// Turns count from 1 and the regions come round again: with twelve contested ones, turn 12 is
    /// for the last and turn 13 for the first.
    /// </summary>
    private Region RegionOf(int turn) => Regions[(turn - 1) % Math.Min(ContestedRegions, Regions.Count)];

    /// <summary>
    /// Reading Current ends the turn if it is due and gives the next end, for which the timer is
    /// set again. If somebody's look has ended the turn already, this only sets the timer.
    /// </summary>
    private void AwaitEnd() => world.At(Current.Finished, AwaitEnd);

    /// <summary>
    /// Works on the record it is given. Until Finished has moved on nothing here may read Current,
    /// which would end the same turn again.
    /// </summary>
    private void EndTurn(Record war)
    {
        var region = RegionOf(war.Turn);
        // Taken before the result is written: both the notice and the attacker in the result
        // depend on who held the region during the turn.
        int formerOwner = OwnerOf(war, region);
        var standings = Standings(war);
        var (confederation, resistance) = ScoresOf(standings);
        // A draw writes nothing, so the defender keeps the region.
        if (confederation != resistance)
            war.Owners[region.Id] = confederation > resistance ? Fraction.CONFEDERATION_ID : Fraction.RESISTANCE_ID;
        int owner = OwnerOf(war, region);
        // 45051 says that the region was kept; one newly won by faction 2 gets 45051 + 2 = 45053.
        world.Notices.Add(owner == formerOwner ? KeptText : KeptText + owner, region.Name.Trim('{', '}'));
        Reward(standings, new TurnResult(war.Turn, Other(formerOwner), owner, confederation, resistance));
        // Reads war.ClanPoints and clears them, so it must run once in a turn and before new
        // points come in.
        RememberClans(war, region);
        (war.Turn, war.Finished) = (war.Turn + 1, World.Now + TurnLength);
        // The standings are a list of their own, so clearing the points doesn't touch what was
        // handed out above.
        war.Points.Clear();
    }

    /// <summary>Whoever has fought hears of the end; those of the faction that holds the region now are paid.</summary>
    private void Reward(List<KeyValuePair<int, int>> best, TurnResult result)
    {
        foreach (var (profileId, _) in best)
        {
            // An entry without an account gets neither gold nor popup, but keeps its place in the
            // contest below.
            if (world.FindByProfile(profileId) is not { } account)
                continue;
            // An account can have several profiles; the one that fought counts, whichever the
            // player uses now.
            var profile = account.Profiles.Find(profile => profile.Id == profileId)!;
            if (profile.Fraction == result.Owner)
                world.Balances.Add(account, Balance.Gold, GoldForTurn);
            world.Popups.Add(profile, TurnPopup, result);
        }
        // Places count from 1 over the whole standings, computers included.
        world.EndContest(new EndedContest(ContestKind.WarTurn, result.Turn, [.. best.Select((entry, index) => new ContestPlace(entry.Key, index + 1, entry.Value))]));
    }

    /// <summary>The scores stand in the message itself: of the turn a client keeps what it has heard while that was running.</summary>
    private WorldWarBonusNotification Describe(PlayerProfile profile, TurnResult result)
    {
        // Scores and owner come from the stored result, but ClanRegions is counted when the popup
        // is described: the regions in whose last turn the player's present clan was best among
        // those that still exist.
        var fractions = world.Content.Battle.Types.Fractions;
        return new()
        {
            Previous = new WorldWarTurn { Id = result.Turn, Region = RegionOf(result.Turn), Attacker = fractions[result.Attacker] },
            Owner = fractions[result.Owner],
            GoldCurrTurn = GoldForTurn,
            ClanRegions = Current.BestClans.Values.Count(clans => RankClans(clans).Take(1).Any(best => best.Id == profile.Clan)),
            ScoreConfederation = result.Confederation,
            ScoreResistance = result.Resistance,
            ShowWindow = true,
        };
    }

    private void RememberClans(Record war, Region region)
    {
        var clans = Best(war.ClanPoints);
        // Replaces the list of the region's previous turn; the others stay until their regions are
        // fought for again.
        war.BestClans[region.Id] = new(clans.Take(TopPlaces));
        foreach (var (index, (id, influence)) in clans.Index())
        {
            // Each clan that still exists gets a note, not only the best ten. The place counts
            // vanished clans too: if the second is gone, the third is still noted as third.
            if (world.Clans.Find(id) is { } clan)
                world.Clans.Note(clan, ClanHistory.STR_WW_TURN, null, "", index + 1, influence);
        }
        war.ClanPoints.Clear();
    }

    /// <summary>
    /// The sorting is stable: equal values stay in the order they came in. Standings puts players
    /// before computers, so with 40 each the player stands ahead.
    /// </summary>
    private static List<KeyValuePair<int, int>> Best(IEnumerable<KeyValuePair<int, int>> points) => [.. points.OrderByDescending(entry => entry.Value)];

    /// <summary>
    /// Clans that are gone are left out before the ten are taken, so they use up no place. From
    /// BestClans, which holds ten at most, fewer may remain.
    /// </summary>
    private List<RatingPublicClan> Describe(IEnumerable<KeyValuePair<int, int>> clans) =>
        [.. clans.Where(entry => world.Clans.Find(entry.Key) != null).Take(TopPlaces)
            .Select(entry => new RatingPublicClan { Clan = world.Clans.Describe(world.Clans.Find(entry.Key)!), Value = entry.Value })];

    /// <summary>For a client that still shows the last turn. It is no window, so nobody closes it.</summary>
    private WorldWarBonusNotification DescribeNewTurn(Record war, WorldWarTurnUpdateAnswer scores, Region last) =>
        new() { Owner = world.Content.Battle.Types.Fractions[OwnerOf(war, last)], Turn = DescribeTurn(war, scores) };

    private WorldWarTurn DescribeTurn(Record war, WorldWarTurnUpdateAnswer scores)
    {
        var region = RegionOf(war.Turn);
        // Nobody chooses to attack: it is whoever doesn't hold the region.
        int attacker = Other(OwnerOf(war, region));
        // The attack comes from the first region in the list that the attacker holds. If he holds
        // none, the region of the next turn stands in, so that RegionFrom isn't empty.
        return new()
        {
            Id = war.Turn,
            Region = region,
            RegionFrom = Regions.Find(one => OwnerOf(war, one) == attacker) ?? RegionOf(war.Turn + 1),
            Attacker = world.Content.Battle.Types.Fractions[attacker],
            Finished = war.Finished,
            ConfederationPercent = Aim,
            ScoreConfederation = scores.ScoreConfederation,
            ScoreResistance = scores.ScoreResistance,
        };
    }

    /// <summary>
    /// The profile must exist, for its clan is read without a check.
    /// </summary>
    private WorldWarTurnUpdateAnswer Tell(int profileId)
    {
        var war = Current;
        var (best, bestClans, clan) = (Standings(war), Best(war.ClanPoints), world.FindProfile(profileId)!.Clan);
        var (confederation, resistance) = ScoresOf(best);
        // FindIndex gives -1 for whoever isn't in the list, so position 0 means that he has none;
        // the first has 1. Positions are sought in the whole list, not just among the ten that are
        // shown.
        return new()
        {
            ScoreConfederation = confederation,
            ScoreResistance = resistance,
            ScoreProfile = war.Points.GetValueOrDefault(profileId),
            PositionProfile = best.FindIndex(entry => entry.Key == profileId) + 1,
            // Files of accounts can be taken away, and everybody gets this at his logon.
            TopProfiles = [.. best.Select(entry => (Profile: world.FindProfile(entry.Key), entry.Value)).Where(one => one.Profile != null).Take(TopPlaces)
                .Select(one => new RatingPublicProfile { Profile = world.Describe(one.Profile!), Value = one.Value })],
            ScoreClan = war.ClanPoints.GetValueOrDefault(clan),
            PositionClan = bestClans.FindIndex(entry => entry.Key == clan) + 1,
            TopClans = Describe(bestClans),
        };
    }

    private WorldWarConfiguration Describe(PlayerAccount account)
    {
        // The scores are reckoned once and used for the turn and for the player's own figures, so
        // the two agree within one configuration.
        var (war, scores, content) = (Current, Tell(account.Profile.Id), world.Content);
        var (fractions, rank, firstRank) = (content.Battle.Types.Fractions, content.Profile.RankOf(account.Profile), content.Profile.ProfileRanks[0]);
        // The balance needed to enter is just the price of a battle at the player's rank. The
        // times for pairs are whole minutes: a PairInterval of 90 seconds would be told as 1, one
        // below a minute as 0.
        return new()
        {
            Regions = new(Regions.Select(region => KeyValuePair.Create(region.Id, new WorldWarRegion(region, fractions[OwnerOf(war, region)])))),
            Turn = DescribeTurn(war, scores),
            ScoreProfile = scores.ScoreProfile,
            PositionProfile = scores.PositionProfile,
            TopProfiles = scores.TopProfiles,
            ScoreClan = scores.ScoreClan,
            PositionClan = scores.PositionClan,
            TopClans = scores.TopClans,
            Prices = PricesOf(rank),
            BattlePayment = rank.PvpCost,
            BattleAward = rank.PvpReward,
            MinimumPvPEnterBalance = rank.PvpCost,
            Switcher = account.Profile.WarKinds.Describe(),
            SwitcherCustomRank = firstRank,
            RankForTraining = firstRank,
            RankFor2x2 = RankForPairs,
            Matching2x2Start = World.Now.Date,
            Matching2x2Interval = (int)PairInterval.TotalMinutes,
            Matching2x2Available = (int)PairInterval.TotalMinutes,
            EpisodeLock = content.Campaign.LockOf(account.Profile),
        };
    }

    /// <param name="Owner">The faction that holds the region from now on.</param>
    private sealed record TurnResult(int Turn, int Attacker, int Owner, int Confederation, int Resistance);

    /// <summary>
    /// The tables can only be set at creation; later they are filled and cleared in place.
    /// </summary>
    private sealed class Record : StoredRecord
    {
        /// <summary>
        /// Starts at 1, since RegionOf subtracts one to get an index.
        /// </summary>
        public int Turn { get; set; } = 1;

        /// <summary>
        /// From this moment on the turn counts as overdue, and the next read of Current ends it.
        /// </summary>
        public DateTime Finished { get; set; }

        /// <summary>Of the regions that have been fought for.</summary>
        public Dictionary<int, int> Owners { get; init; } = [];

        /// <summary>This turn's, by profile.</summary>
        public Dictionary<int, int> Points { get; init; } = [];

        /// <summary>This turn's, by clan.</summary>
        public Dictionary<int, int> ClanPoints { get; init; } = [];

        /// <summary>Those of all turns.</summary>
        public Dictionary<int, int> ClanTotals { get; init; } = [];

        /// <summary>Those of a region's last turn with their influence, by region.</summary>
        public Dictionary<int, Dictionary<int, int>> BestClans { get; init; } = [];
    }
}
