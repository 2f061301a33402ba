using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.messages.clan;

namespace LocalServer.Matches;

/// <summary>One war for all. A turn is a fight for one region; who has won more influence by its end owns that, and the next region's turn begins.</summary>
internal sealed class WorldWar(World world)
{
    public static readonly TimeSpan PairInterval = TimeSpan.FromMinutes(1);

    private const int ContestedRegions = 12, TopPlaces = 10, Aim = 50, PairRank = 8;
    private const int TurnRating = 6, WarRating = 8, TurnRatingTitle = 44051, WarRatingTitle = 44052;
    private const int InfluenceOfVictory = 10, MostVictories = 12;

    // The texts of the factions' victories follow it.
    private const int KeptText = 45051;

    private const int GoldForTurn = 10;
    private const string TurnPopup = "war turn";
    private static readonly TimeSpan TurnLength = TimeSpan.FromDays(3);

    private readonly Table<Record> wars = world.Store.Open<Record>("war", isVital: false);

    private List<Region> Regions => world.Content.Profile.Regions;

    /// <summary>A turn that has run out ends here, should somebody look before the timer.</summary>
    private Record Current
    {
        get
        {
            var war = wars.Find(1) ?? wars.Add(new Record { Id = 1, Finished = World.Now + TurnLength });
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
        requests.Handle<WorldWarTurnUpdateRequest, WorldWarTurnUpdateAnswer>((player, request) => Tell(player.Profile.Id, request.TurnId));
        requests.Handle<WorldWarRegionInfoRequest, WorldWarRegionInfoAnswer>((_, request) => new WorldWarRegionInfoAnswer
        {
            Region = Regions.Find(region => region.Id == request.Region?.Id) ?? throw new Refusal(WorldWarRegionInfoAnswer.STATUS_HAVE_NO_OWNER),
            TopClans = Describe(Current.BestClans.GetValueOrDefault(request.Region.Id, [])),
        });
        requests.Handle<WorldWarBattleTypeSwitcherRequest, WorldWarBattleTypeSwitcherAnswer>(Switch);
        world.Ratings.AddPlayers(RatingGroup.WorldWar, TurnRating, TurnRatingTitle, () => Standings(Current).Select(Rate));
        world.Ratings.AddClans(RatingGroup.WorldWar, TurnRating, TurnRatingTitle, () => RankClans(Current.ClanPoints));
        world.Ratings.AddClans(RatingGroup.WorldWar, WarRating, WarRatingTitle, () => RankClans(Current.ClanTotals));
        // A client that comes back from a battle wouldn't ask for a minute.
        world.Arrived += player =>
        {
            if (Current.Points.ContainsKey(player.Profile.Id))
                player.Send(Tell(player.Profile.Id));
        };
        world.Configuring += (account, configuration) => configuration.WorldWarConfiguration = Describe(account);
        world.Popups.Describe<TurnResult>(TurnPopup, (profile, result) => Describe(profile, result));
        world.Post(AwaitEnd);
    }

    public ProfileRank RankForPairs => world.Content.Profile.ProfileRanks.Take(PairRank).Last();

    public void AddInfluence(PlayerAccount account, int influence)
    {
        var war = Current;
        war.Scores[account.Profile.Fraction] = war.Scores.GetValueOrDefault(account.Profile.Fraction) + influence;
        war.Points[account.Profile.Id] = war.Points.GetValueOrDefault(account.Profile.Id) + influence;
        AddInfluence(account.Profile.Clan, influence);
    }

    /// <param name="clan">0 for none. Who leaves it later takes nothing away.</param>
    public void AddInfluence(int clan, int influence)
    {
        if (clan == 0)
            return;
        var war = Current;
        war.ClanPoints[clan] = war.ClanPoints.GetValueOrDefault(clan) + influence;
        war.ClanTotals[clan] = war.ClanTotals.GetValueOrDefault(clan) + influence;
    }

    /// <summary>All who have influence in this turn, the best first. Computers win theirs as the turn goes on.</summary>
    private List<KeyValuePair<int, int>> Standings(Record war)
    {
        double share = Math.Clamp(1 - (war.Finished - World.Now) / TurnLength, 0, 1);
        var computers = world.Commanders.All.Select(commander =>
            KeyValuePair.Create(commander.Id, (int)(share * ((commander.Id * 7 + war.Turn * 13) % MostVictories)) * InfluenceOfVictory));
        return Best(war.Points.Where(entry => world.FindProfile(entry.Key) != null).Concat(computers.Where(entry => entry.Value > 0)));
    }

    private static Rated Rate(KeyValuePair<int, int> entry) => new(entry.Key, entry.Value);

    private IEnumerable<Rated> RankClans(Dictionary<int, int> points) => Best(points).Where(entry => world.Clans.Find(entry.Key) != null).Select(Rate);

    private static WorldWarBattleTypeSwitcherAnswer Switch(Player player, WorldWarBattleTypeSwitcherRequest request)
    {
        bool isAnyOn = request.Switcher is { Confrontation: true } or { Domination: true } or { Maneuvers: true };
        if (isAnyOn)
            player.Profile.WarKinds = new(request.Switcher.Confrontation, request.Switcher.Domination, request.Switcher.Maneuvers);
        return new()
        {
            Switcher = player.Profile.WarKinds.Describe(),
            Status = isAnyOn ? default : WorldWarBattleTypeSwitcherAnswer.STATUS_SWITCH_OFF_EVERYTHING,
        };
    }

    private static int OwnerOf(Record war, Region region) => war.Owners.GetValueOrDefault(region.Id, region.Id % 2 + 1);

    private static int Other(int fraction) => Fraction.CONFEDERATION_ID + Fraction.RESISTANCE_ID - fraction;

    private Region RegionOf(int turn) => Regions[(turn - 1) % Math.Min(ContestedRegions, Regions.Count)];

    private void AwaitEnd() => world.At(Current.Finished, AwaitEnd);

    private void EndTurn(Record war)
    {
        var region = RegionOf(war.Turn);
        int formerOwner = OwnerOf(war, region);
        var (confederation, resistance) = (war.Scores.GetValueOrDefault(Fraction.CONFEDERATION_ID), war.Scores.GetValueOrDefault(Fraction.RESISTANCE_ID));
        if (confederation != resistance)
            war.Owners[region.Id] = confederation > resistance ? Fraction.CONFEDERATION_ID : Fraction.RESISTANCE_ID;
        int owner = OwnerOf(war, region);
        world.Notices.Add(owner == formerOwner ? KeptText : KeptText + owner, region.Name.Trim('{', '}'));
        war.Last = new(new(war.Scores), new(Standings(war)), new(war.ClanPoints));
        Reward(war, new TurnResult(war.Turn, Other(formerOwner), owner, confederation, resistance));
        RememberClans(war, region);
        (war.Turn, war.Finished) = (war.Turn + 1, World.Now + TurnLength);
        war.Scores.Clear();
        war.Points.Clear();
    }

    /// <summary>Whoever has fought hears of the end; those of the faction that holds the region now are paid.</summary>
    private void Reward(Record war, TurnResult result)
    {
        var best = Standings(war);
        foreach (var (profileId, _) in best)
        {
            if (world.FindByProfile(profileId) is not { } account)
                continue;
            var profile = account.Profiles.Find(profile => profile.Id == profileId)!;
            if (profile.Fraction == result.Owner)
                world.Balances.Add(account, Balance.Gold, GoldForTurn);
            world.Popups.Add(profile, TurnPopup, result);
        }
        world.EndContest(new EndedContest(ContestKind.WarTurn, result.Turn, [.. best.Select((entry, index) => new ContestPlace(entry.Key, index + 1, entry.Value))]));
    }

    /// <summary>The scores stand in the message itself: of the turn a client keeps what it has heard while that was running.</summary>
    private WorldWarBonusNotification Describe(PlayerProfile profile, TurnResult result)
    {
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
        war.BestClans[region.Id] = new(clans.Take(TopPlaces));
        foreach (var (index, (id, influence)) in clans.Index())
        {
            if (world.Clans.Find(id) is { } clan)
                world.Clans.Note(clan, ClanHistory.STR_WW_TURN, null, "", index + 1, influence);
        }
        war.ClanPoints.Clear();
    }

    private static List<KeyValuePair<int, int>> Best(IEnumerable<KeyValuePair<int, int>> points) => [.. points.OrderByDescending(entry => entry.Value)];

    private List<RatingPublicClan> Describe(IEnumerable<KeyValuePair<int, int>> clans) =>
        [.. clans.Where(entry => world.Clans.Find(entry.Key) != null).Take(TopPlaces)
            .Select(entry => new RatingPublicClan { Clan = world.Clans.Describe(world.Clans.Find(entry.Key)!), Value = entry.Value })];

    /// <summary>A client that hasn't heard of a turn's end yet shows the answer beside the old region.</summary>
    private WorldWarTurnUpdateAnswer Tell(int profileId, int? turn = null)
    {
        var war = Current;
        var shown = turn == war.Turn - 1 ? war.Last : new(war.Scores, new(Standings(war)), war.ClanPoints);
        var (best, bestClans, clan) = (Best(shown.Points), Best(shown.ClanPoints), world.FindProfile(profileId)!.Clan);
        return new()
        {
            ScoreConfederation = shown.Scores.GetValueOrDefault(Fraction.CONFEDERATION_ID),
            ScoreResistance = shown.Scores.GetValueOrDefault(Fraction.RESISTANCE_ID),
            ScoreProfile = shown.Points.GetValueOrDefault(profileId),
            PositionProfile = best.FindIndex(entry => entry.Key == profileId) + 1,
            // Files of accounts can be taken away, and everybody gets this at his logon.
            TopProfiles = [.. best.Select(entry => (Profile: world.FindProfile(entry.Key), entry.Value)).Where(one => one.Profile != null).Take(TopPlaces)
                .Select(one => new RatingPublicProfile { Profile = world.Describe(one.Profile!), Value = one.Value })],
            ScoreClan = shown.ClanPoints.GetValueOrDefault(clan),
            PositionClan = bestClans.FindIndex(entry => entry.Key == clan) + 1,
            TopClans = Describe(bestClans),
        };
    }

    private WorldWarConfiguration Describe(PlayerAccount account)
    {
        var (war, scores, content) = (Current, Tell(account.Profile.Id), world.Content);
        var (fractions, rank, firstRank) = (content.Battle.Types.Fractions, content.Profile.RankOf(account.Profile), content.Profile.ProfileRanks[0]);
        int attacker = Other(OwnerOf(war, RegionOf(war.Turn)));
        return new()
        {
            Regions = new(Regions.Select(region => KeyValuePair.Create(region.Id, new WorldWarRegion(region, fractions[OwnerOf(war, region)])))),
            Turn = new WorldWarTurn
            {
                Id = war.Turn,
                Region = RegionOf(war.Turn),
                RegionFrom = Regions.Find(region => OwnerOf(war, region) == attacker) ?? RegionOf(war.Turn + 1),
                Attacker = fractions[attacker],
                Finished = war.Finished,
                ConfederationPercent = Aim,
                ScoreConfederation = scores.ScoreConfederation,
                ScoreResistance = scores.ScoreResistance,
            },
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

    /// <summary>Scores by faction, points by profile and by clan.</summary>
    private sealed record TurnScores(Dictionary<int, int> Scores, Dictionary<int, int> Points, Dictionary<int, int> ClanPoints);

    private sealed class Record : StoredRecord
    {
        public int Turn { get; set; } = 1;

        public DateTime Finished { get; set; }

        /// <summary>Of the regions that have been fought for.</summary>
        public Dictionary<int, int> Owners { get; init; } = [];

        /// <summary>This turn's, by faction.</summary>
        public Dictionary<int, int> Scores { get; init; } = [];

        /// <summary>This turn's, by profile.</summary>
        public Dictionary<int, int> Points { get; init; } = [];

        /// <summary>This turn's, by clan.</summary>
        public Dictionary<int, int> ClanPoints { get; init; } = [];

        /// <summary>How the last turn has ended.</summary>
        public TurnScores Last { get; set; } = new([], [], []);

        /// <summary>Those of all turns.</summary>
        public Dictionary<int, int> ClanTotals { get; init; } = [];

        /// <summary>Those of a region's last turn with their influence, by region.</summary>
        public Dictionary<int, Dictionary<int, int>> BestClans { get; init; } = [];
    }
}
