/*
 * Runs a weekly contest in which two players of one fraction and league fight together and a
 * pair's fastest victory sets its place. Register wires up requests and events. CheckPair decides
 * whether two players may go together, and Start counts the battle against the day's limits and
 * starts it. When it ends, Book keeps the pair's best time in the stored contest of the week. At
 * the start of the server and of a day, EndContests closes the contests of past weeks, works out
 * the places and lets Pay hand out the prizes.
 */
using System.Globalization;
using com.stonecrow.vyr.entities.skirmish;
using com.stonecrow.vyr.entities.tournament;
using com.stonecrow.vyr.messages.ratings;
using com.stonecrow.vyr.messages.skirmish;
using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer.Matches;

/// <summary>The cooperative contest, a new one each week: who seeks a partner, the fastest pairs of each league, and their prizes.</summary>
internal sealed class Skirmishes(World world, MatchMaker matches)
{
    private const int DailyBattles = 10, ListSeconds = 2, RedrawSeconds = 4;
    private const int RatingCategory = 15, RatingTitle = 44053;
    private const int NameText = 17101, TaskText = 17102, DuelText = 17103, AllBoostsText = 17104;
    private const int BestPairText = 45054;
    private const int DaysOfWeek = 7;
    private const int PrizeTitle = 43020, PrizeText = 43021;
    private const string EndPopup = "cooperative end", PrizePopup = "cooperative prize";

    /// <summary>The last Monday before all others were counted.</summary>
    private static readonly DateTime FirstWeek = new(1969, 12, 29);
    /// <summary>
    /// Pay takes the first row whose To reaches the place, so the rows must stay in rising order:
    /// place 7 passes over 1, 2 and 3 and gets 10 gold and 2 tickets.
    /// </summary>
    private static readonly (int From, int To, int Gold, int Tickets)[] Prizes = [(1, 1, 50, 10), (2, 2, 30, 6), (3, 3, 20, 4), (4, 10, 10, 2), (11, 50, 5, 1)];

    private readonly Table<Contest> contests = world.Store.Open<Contest>("skirmishes", isVital: false);
    /// <summary>
    /// Account numbers, kept in memory alone, in the order in which they asked; a restart empties
    /// the list.
    /// </summary>
    private readonly List<int> seekers = [];

    /// <summary>The number of the contest.</summary>
    private static int Week => (GameDay.Week - FirstWeek).Days / DaysOfWeek;

    private static DateTime EndOfWeek => GameDay.StartOf(GameDay.Week.AddDays(DaysOfWeek));

    private MissionDescription Mission
    {
        // The remainder makes the missions take turns week by week: with three of them, weeks 9,
        // 10 and 11 get the first, second and third. It needs at least one mission that fits.
        get
        {
            var missions = matches.Missions(MissionDescription.TYPE_PVP_SKIRMISH, MatchMaker.TwoAgainstTwo);
            return missions[Week % missions.Count];
        }
    }

    public void Register(Requests requests)
    {
        requests.Handle<SkirmishInfoRequest, SkirmishInfoAnswer>((player, _) =>
            new SkirmishInfoAnswer { Info = DescribeContest(), Profile = BestOf(player.Profile) });
        requests.Handle<SkirmishStandingsRequest, SkirmishStandingsAnswer>((player, _) =>
            new SkirmishStandingsAnswer { Standings = Standings(Week, LeagueOf(player.Profile)) });
        requests.Handle<SkirmishMatchingListRequest, SkirmishMatchingListAnswer>((player, _) => ListSeekers(player.Profile));
        requests.Handle<SkirmishMatchingAddRequest, SkirmishMatchingAddAnswer>(Seek);
        requests.Handle<SkirmishMatchingRemoveRequest, SkirmishMatchingRemoveAnswer>((player, _) =>
        {
            seekers.Remove(player.AccountId);
            return new();
        });
        matches.SkirmishEnded += Book;
        // Whoever loses the line, connects anew or begins something else is no longer offered as a
        // partner.
        world.Missed += player => seekers.Remove(player.AccountId);
        world.Arrived += player => seekers.Remove(player.AccountId);
        world.Presence.Taken += (accountId, _) => seekers.Remove(accountId);
        world.DayBegan += EndContests;
        world.Post(EndContests);
        world.Popups.Describe<int>(EndPopup, (_, week) => new SkirmishEndNotification { Standings = Standings(week, Leagues), DtNext = EndOfWeek });
        world.Popups.Describe<ContestPrize>(PrizePopup, (_, prize) => DescribePrize(prize));
        // Computed when the ratings ask for it, so it follows the current week; before a week's
        // first victory it is empty.
        world.Ratings.AddPlayers(RatingGroup.Cooperative, RatingCategory, RatingTitle, () => (contests.Find(Week)?.Pairs ?? []).Where(IsKnown)
            .OrderBy(pair => pair.Duration).Select(pair => new Rated(pair.First, pair.Duration, pair.Second)), RatingPageAnswer.RATING_TYPE_SKIRMISH);
        world.Configuring += (account, configuration) => configuration.SkirmishUserConfiguration = Describe(account);
    }

    /// <summary>
    /// Only checks; the counting is left to Start, which tests no limits itself and so has to come
    /// after this. Testing the host's league against 0 is enough, since GoTogether demands the same
    /// league of the guest. The host is measured by what he has sent, the guest by what he has
    /// received.
    /// </summary>
    public void CheckPair(PlayerProfile host, PlayerProfile guest)
    {
        if (LeagueOf(host) == 0 || !GoTogether(host, guest))
            throw new Refusal(SkirmishBattleInviteAnswer.STATUS_DIFFERENT_LEAGUES);
        if (host.SkirmishDay.AsOfToday().Sent >= DailyBattles)
            throw new Refusal(SkirmishBattleInviteAnswer.STATUS_CANT_INVITE_TODAY);
        if (guest.SkirmishDay.AsOfToday().Received >= DailyBattles)
            throw new Refusal(SkirmishBattleInviteAnswer.STATUS_CANT_RECEIVE_TODAY);
    }

    public void Start(Player host, Player guest)
    {
        foreach (var player in new[] { host, guest })
        {
            var day = player.Profile.SkirmishDay.AsOfToday();
            player.Profile.SkirmishDay = day = player == host ? day with { Sent = day.Sent + 1 } : day with { Received = day.Received + 1 };
            player.Send(new SetSkirmishInviteSent { Value = day.Sent, Received = day.Received });
            seekers.Remove(player.AccountId);
        }
        matches.Start(Mission, BattleTypes.SKIRMISH, [host.AccountId, guest.AccountId]);
    }

    /// <summary>
    /// Shortest time first; the sort is stable, so of two equal times the one recorded earlier
    /// stays ahead. Without a contest the result is an empty list.
    /// </summary>
    private static List<Pair> Ranked(Contest? contest, int league) =>
        [.. contest?.Pairs.Where(pair => pair.League == league).OrderBy(pair => pair.Duration) ?? Enumerable.Empty<Pair>()];

    private int LeagueOf(PlayerProfile profile) => world.Content.Profile.RankOf(profile).League;

    private bool GoTogether(PlayerProfile one, PlayerProfile other) => one.Fraction == other.Fraction && LeagueOf(one) == LeagueOf(other);

    private SkirmishMatchingAddAnswer Seek(Player player, SkirmishMatchingAddRequest request)
    {
        if (LeagueOf(player.Profile) == 0)
            throw new Refusal(SkirmishMatchingAddAnswer.STATUS_RANK_TOO_LOW);
        if (player.Profile.SkirmishDay.AsOfToday().Received >= DailyBattles)
            throw new Refusal(SkirmishMatchingAddAnswer.STATUS_CANT_RECEIVE_TODAY);
        if (!seekers.Contains(player.AccountId))
            seekers.Add(player.AccountId);
        return new();
    }

    private SkirmishMatchingListAnswer ListSeekers(PlayerProfile asker) => new()
    {
        MatchingList = [.. seekers.Select(id => world.Accounts[id].Profile).Where(seeker => GoTogether(asker, seeker)).Select(seeker =>
            new SkirmishMatchingProfile { Profile = world.Describe(seeker), Battles = seeker.SkirmishBattles, Wins = seeker.SkirmishWins })],
    };

    /// <summary>
    /// An outcome belongs to one player, so after a victory the calls for both partners work on the
    /// same pair: once the first has stored the time, the second finds an equal one and leaves it.
    /// </summary>
    private void Book(BattleOutcome outcome)
    {
        var profile = world.Accounts[outcome.AccountId].Profile;
        profile.SkirmishBattles++;
        if (!outcome.IsWon)
            return;
        profile.SkirmishWins++;
        // Sorted numbers make the pair the same whoever was host: profiles 9 and 5 become (5, 9).
        // Participants without an account are left out, and two must remain.
        int[] both = [.. outcome.Plan.Participants.Where(one => one.AccountId != null).Select(one => one.Profile.Id).Order()];
        var pairs = (contests.Find(Week) ?? contests.Add(new Contest { Id = Week })).Pairs;
        // Only a slower time is removed and only a missing pair is added, so a pair has one entry
        // with its best time. With 300 stored, 280 replaces it; 320 or another 300 changes
        // nothing.
        pairs.RemoveAll(pair => (pair.First, pair.Second) == (both[0], both[1]) && pair.Duration > outcome.Results.Duration);
        if (!pairs.Exists(pair => (pair.First, pair.Second) == (both[0], both[1])))
            pairs.Add(new(both[0], both[1], LeagueOf(profile), outcome.Results.Duration));
    }

    /// <summary>Also those that ended while the server was off.</summary>
    private void EndContests()
    {
        while (contests.Find(one => one.Id < Week && !one.IsOver) is { } contest)
        {
            // Set before the work, as the loop searches for contests without this mark and would
            // otherwise find the same one again.
            contest.IsOver = true;
            // A profile may stand in several pairs, and its best place counts: fourth with one
            // partner and second with another gives place 2. Places are counted within the league
            // stored with the pair, so several leagues can have a first place.
            List<ContestPlace> places = [.. contest.Pairs.SelectMany(pair => new[] { pair.First, pair.Second }).Distinct()
                .Select(id => contest.Pairs.Where(pair => pair.Has(id)).Select(pair => new ContestPlace(id, Ranked(contest, pair.League).IndexOf(pair) + 1, pair.Duration)).MinBy(one => one.Place))
                .OrderBy(one => one.Place)];
            foreach (var place in places.Where(place => !contest.Paid.Contains(place.ProfileId)))
                Pay(contest, place);
            world.EndContest(new EndedContest(ContestKind.Cooperative, contest.Id, places));
            if (contest.Pairs.Where(IsKnown).MinBy(pair => pair.Duration) is { } best)
                world.Notices.Add(BestPairText, world.FindProfile(best.First)!.Name, world.FindProfile(best.Second)!.Name);
        }
    }

    private void Pay(Contest contest, ContestPlace place)
    {
        if (world.FindByProfile(place.ProfileId) is not { } account)
            return;
        // Entered before the prize is given, and EndContests passes over whoever is listed here,
        // so a contest pays a profile once.
        contest.Paid.Add(place.ProfileId);
        var profile = account.Profiles.Find(profile => profile.Id == place.ProfileId)!;
        world.Popups.Add(profile, EndPopup, contest.Id);
        // Past the last row FirstOrDefault gives a tuple of zeros: place 60 brings the final
        // standings but neither gold nor a prize popup.
        var prize = Prizes.FirstOrDefault(prize => place.Place <= prize.To);
        if (prize.Gold == 0)
            return;
        world.Balances.Add(account, Balance.Gold, prize.Gold);
        world.Balances.Add(account, Balance.Tickets, prize.Tickets);
        world.Popups.Add(profile, PrizePopup, new ContestPrize(place.Place, prize.Gold, prize.Tickets));
    }

    private static RewardNotificationMessage DescribePrize(ContestPrize prize) => new()
    {
        HeaderStr = $"{{#{PrizeTitle}}}",
        String1 = $"{{#{PrizeText}<{prize.Place}>}}",
        TopIcon = "ico_box_special",
        Items =
        [
            new() { Type = RewardItem.TYPE_GOLD, Icon = "ico_gold", Amount = prize.Gold },
            new() { Type = RewardItem.TYPE_TOKENS, Icon = "ico_token", Amount = prize.Tokens },
        ],
    };

    private static string DatesOf(int week)
    {
        // The reverse of Week: week 1 begins seven days after FirstWeek and gives 5 January – 11
        // January.
        var monday = FirstWeek.AddDays(week * DaysOfWeek);
        return string.Create(CultureInfo.InvariantCulture, $"{monday:d MMMM} – {monday.AddDays(DaysOfWeek - 1):d MMMM}");
    }

    private IEnumerable<int> Leagues => Enumerable.Range(1, world.Content.Profile.ProfileRanks[^1].League);

    private SkirmishStandings Standings(int week, params IEnumerable<int> leagues) => new()
    {
        Name = NameText,
        Dt = DatesOf(week),
        LeagueIds = [.. leagues],
        Profiles = [.. leagues.Select(league => KnownPairs(week, league).Select((pair, index) => Describe(pair, index, pair.First)).ToList())],
    };

    /// <summary>
    /// Filtering comes before numbering, so the places shown to clients have no gaps where a
    /// profile is gone.
    /// </summary>
    private List<Pair> KnownPairs(int week, int league) => Ranked(contests.Find(week), league).FindAll(IsKnown);

    /// <summary>Files of accounts can be taken away.</summary>
    private bool IsKnown(Pair pair) => world.FindProfile(pair.First) != null && world.FindProfile(pair.Second) != null;

    private SkirmishProfile BestOf(PlayerProfile profile)
    {
        var pairs = KnownPairs(Week, LeagueOf(profile));
        // The list runs from fastest to slowest, so the first hit is his best pair. Only his
        // present league is searched; a victory stored under another league does not show up here.
        int index = pairs.FindIndex(pair => pair.Has(profile.Id));
        return index < 0 ? new() : Describe(pairs[index], index, profile.Id);
    }

    /// <summary>
    /// Both profiles must exist, so the pair has to come from a filtered list. The profile given as
    /// first is shown first, which puts a player ahead of his partner whatever the order in the
    /// record.
    /// </summary>
    private SkirmishProfile Describe(Pair pair, int index, int first) => new()
    {
        Position = index + 1,
        Duration = pair.Duration,
        ProfileFirst = world.Describe(world.FindProfile(first)!),
        ProfileSecond = world.Describe(world.FindProfile(first == pair.First ? pair.Second : pair.First)!),
    };

    private SkirmishInfo DescribeContest() => new()
    {
        Id = Week,
        Name = NameText,
        DtFinish = EndOfWeek,
        DtNext = EndOfWeek,
        Mission = Mission,
        Icons = [],
        Leagues = new(Leagues.Select(league => KeyValuePair.Create(league, new SkirmishLeagueInfo
        {
            Desc = $"{{#{TaskText}}}",
            Prizes = [.. Prizes.Select(prize => new TourPrizeInfo { PlaceFrom = prize.From, PlaceTo = prize.To, Gold = prize.Gold, Tokens = prize.Tickets })],
        }))),
    };

    private SkirmishUserConfiguration Describe(PlayerAccount account)
    {
        var (day, duels) = (account.Profile.SkirmishDay.AsOfToday(), matches.Missions(MissionDescription.TYPE_PVP, MatchMaker.OneAgainstOne));
        return new()
        {
            InvitationSend = DailyBattles,
            InvitationReceive = DailyBattles,
            SentAlready = day.Sent,
            ReceivedAlready = day.Received,
            MatchingIntervalMinor = ListSeconds,
            MatchingIntervalMajor = RedrawSeconds,
            Info = DescribeContest(),
            Profile = BestOf(account.Profile),
            MissionTypeNames = [DuelText],
            BoostPresetNames = [AllBoostsText],
            TrainingMissionsByType = new() { [-1] = duels, [0] = duels },
        };
    }

    private sealed class Contest : StoredRecord
    {
        /// <summary>
        /// In the order of recording, not of rank; Ranked sorts when places are needed.
        /// </summary>
        public List<Pair> Pairs { get; init; } = [];

        /// <summary>Everybody has been told.</summary>
        public bool IsOver { get; set; }

        /// <summary>The profiles that have had their prize.</summary>
        public List<int> Paid { get; init; } = [];
    }

    private sealed record ContestPrize(int Place, int Gold, int Tokens);

    /// <summary>Two profiles and their fastest victory.</summary>
    private sealed record Pair(int First, int Second, int League, int Duration)
    {
        public bool Has(int profileId) => First == profileId || Second == profileId;
    }
}
