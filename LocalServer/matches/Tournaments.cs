/*
 * Runs one tournament for each game day, stored under the number of the day. Battles arrive
 * through Book, which adds points to the player's entry in today's record. Ranked mixes these
 * entries with computed points of the computer's commanders, and the lists, ratings and clan sums
 * are derived from it on demand. KeepTime, started by Register, runs again every minute and calls
 * End for records whose finish has passed; End fixes the places and the best lists. Pay then gives
 * an entrant his gold once and adds popups, which are described later from the record.
 */
using System.Globalization;
using System.IO;
using System.Text.Json;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.entities.tournament;
using com.stonecrow.vyr.messages.ratings;
using com.stonecrow.vyr.messages.tournament;

namespace LocalServer.Matches;

/// <summary>
/// The daily tournament: points and places of each league, and what they bring in the end. The commanders of the computer fill the
/// lists; their points follow from the day and its time.
/// </summary>
internal sealed class Tournaments(World world, MatchMaker matches)
{
    /// <summary>Of the computer's best; an evening's good player wins.</summary>
    private const int MostOfComputer = 150;

    private const int RowsOfList = 50, BestOfLeague = 3, BestOfClans = 5, FamousDays = 10, InventedDays = 2;
    private const int FirstName = 46500, Names = 4, TaskText = 46510;
    private const int PlayerRating = 11, ClanRating = 14, PlayerRatingTitle = 46511, ClanRatingTitle = 46512;
    private const string EndPopup = "tournament_end", PrizePopup = "tournament_prize", ClanPrizePopup = "tournament_clan_prize";

    private static readonly TimeSpan Watch = TimeSpan.FromMinutes(1);

    private readonly Table<TournamentRecord> records = world.Store.Open<TournamentRecord>("tournaments", isVital: false);

    public TournamentRules Rules { get; } =
        RecordFile.Parse(Path.Combine(world.Content.Folder, "profile", "tournament.json"), "tournament.json").Deserialize<TournamentRules>()!;

    public TournamentDay Day => DayOf(TournamentDay.IdOfToday);

    /// <summary>
    /// Reading this adds a record when the day has none yet.
    /// </summary>
    private TournamentRecord Today => records.Find(TournamentDay.IdOfToday) ?? records.Add(new TournamentRecord { Id = TournamentDay.IdOfToday });

    public void Register(Requests requests)
    {
        requests.Handle<TournamentInfoRequest, TournamentInfoAnswer>((player, _) => new() { Configuration = Describe(player.Profile) });
        requests.Handle<TournamentStandingsRequest, TournamentStandingsAnswer>((player, _) => new() { Standings = Standings(LeagueOf(player.Profile)) });
        requests.Handle<TournamentHallOfFameRequest, TournamentHallOfFameAnswer>((_, _) => new()
        {
            Standings = [.. records.All.Where(one => one.IsOver).OrderByDescending(one => one.Id).Take(FamousDays).Select(Describe)],
        });
        matches.BookTournament = Book;
        world.Configuring += (account, configuration) =>
        {
            configuration.TourUserConfiguration = Describe(account.Profile);
            LeaveOutUnseenMedals(account.Profile, configuration.CurrentProfile.Clan);
        };
        // Pays for tournaments that ended while the player was away; End itself pays only those at
        // the main screen.
        world.Arrived += Pay;
        world.Ratings.AddPlayers(RatingGroup.Tournaments, PlayerRating, PlayerRatingTitle, () => Ranked(Today).Select(one => new Rated(one.Id, one.Points)));
        world.Ratings.AddClans(RatingGroup.Tournaments, ClanRating, ClanRatingTitle, () => RankedClans(Today).Select(one => new Rated(one.Id, one.Points)));
        // Only the tournament's number is stored with a popup. Place and prize are read from its
        // record when the popup is described, so the record has to last as long as the popup.
        world.Popups.Describe<int>(EndPopup, (_, id) => new TournamentEndNotification { Standings = Describe(records[id]), DtNext = Day.Begin });
        world.Popups.Describe<int>(PrizePopup, (profile, id) => DescribePrize(id, records[id].Entrants.Find(one => one.Profile == profile.Id)!));
        world.Popups.Describe<int>(ClanPrizePopup, (profile, id) => DescribeClanPrize(id, records[id].Entrants.Find(one => one.Profile == profile.Id)!));
        world.Post(KeepTime);
    }

    /// <summary>0 for none. Of a rank's own league clients only know whether there is one.</summary>
    public int LeagueOf(PlayerProfile profile) => Array.FindLastIndex(Rules.LowestRanks, rank => rank <= world.Content.Profile.RankOf(profile).Id) + 1;

    public int BattlesOf(PlayerProfile profile) => EntrantOf(profile)?.Battles ?? 0;

    /// <summary>
    /// The names take turns day by day: number 20001 leaves 1 when divided by 4 and gives 46501.
    /// </summary>
    private static int NameOf(int id) => FirstName + id % Names;

    /// <summary>
    /// Place 0 means no place and needs its own test, as it would otherwise match the first row.
    /// The rows have to be sorted by To; a place beyond the last one brings 0.
    /// </summary>
    private static int PrizeOf(TournamentPrize[] prizes, int place) => place == 0 ? 0 : prizes.FirstOrDefault(prize => place <= prize.To)?.Gold ?? 0;

    private TournamentDay DayOf(int id) => new(id, Rules);

    /// <summary>
    /// If a win brought 10, each win before it in a row 5 more, and 20 were the most, successive
    /// wins would bring 10, 15, 20 and 20. Without an entrant there is no row of wins to add.
    /// </summary>
    private int PointsForNextWin(Entrant? entrant) => Math.Min(Rules.PointsForWin + Rules.MoreInARow * (entrant?.WinsInARow ?? 0), Rules.MostForWin);

    /// <summary>The same whenever it is asked, and never less than before.</summary>
    private int PointsOfComputer(PlayerProfile commander, TournamentDay day, DateTime time)
    {
        // The seed depends on day and commander alone, so the skill is the same in each call and
        // only the progress of the day moves the points. Squaring makes high results rarer: a
        // skill of 0.5 ends at 37 of 150, and halfway through the day it stands at 18.
        double skill = new Random(HashCodeOf(day.Id, commander.Id)).NextDouble();
        int points = (int)(MostOfComputer * skill * skill * day.ProgressAt(time));
        // Rounded down to a multiple of MoreInARow, which must not be 0: with 5, 37 becomes 35.
        return points - points % Rules.MoreInARow;
    }

    /// <summary>
    /// A fixed formula, since HashCode.Combine mixes in a number that differs from one process to
    /// the next and would change the points after a restart. Large products wrap around instead of
    /// throwing.
    /// </summary>
    private static int HashCodeOf(int day, int commander) => unchecked(day * 7919 + commander * 104729);

    private MedalType? MedalOf(int place) => world.Content.Profile.Medals.Find(medal => place is >= 1 and <= 3 && medal.Id == (int)ContestKind.Tournament * 3 + place);

    private Entrant? EntrantOf(PlayerProfile profile) => Today.Entrants.Find(one => one.Profile == profile.Id);

    /// <summary>Everybody who has fought, the best first.</summary>
    private List<Honour> Ranked(TournamentRecord tournament)
    {
        var day = DayOf(tournament.Id);
        // Persons come before computers and the sort is stable, so at equal points a person stands
        // ahead. Persons with 0 points stay in the list, computers with 0 do not. For a past day
        // the progress is 1, so the computers have their final points.
        var persons = tournament.Entrants.Select(one => (Profile: world.FindProfile(one.Profile), one.Points)).Where(one => one.Profile != null);
        var computers = world.Commanders.All.Select(one => (Profile: (PlayerProfile?)one, Points: PointsOfComputer(one, day, World.Now))).Where(one => one.Points > 0);
        return [.. persons.Concat(computers).Select(one => new Honour(one.Profile!.Id, LeagueOf(one.Profile), one.Points))
            .Where(one => one.League > 0).OrderByDescending(one => one.Points)];
    }

    private List<Honour> Ranked(TournamentRecord tournament, int league) => Ranked(tournament).FindAll(one => one.League == league);

    private List<Honour> RankedClans(TournamentRecord tournament)
    {
        // Needs each profile number once, or ToDictionary throws. Members without an entry add 0:
        // 40, 25 and one unranked make 65. Clans are not split by league, so their Honour carries
        // 0.
        var points = Ranked(tournament).ToDictionary(one => one.Id, one => one.Points);
        return [.. world.Clans.All.Select(clan => new Honour(clan.Id, 0, clan.Members.Sum(member => points.GetValueOrDefault(member.Id))))
            .Where(clan => clan.Points > 0).OrderByDescending(clan => clan.Points)];
    }

    /// <summary>Returns what the battle has brought. One that ends too late brings nothing.</summary>
    private int Book(PlayerProfile profile, bool isWon)
    {
        var tournament = Today;
        // KeepTime ends a tournament from the same moment on, so no points arrive after the places
        // are fixed. A late battle does not use up one of the day's battles either.
        if (World.Now >= DayOf(tournament.Id).Finish)
            return 0;
        if (EntrantOf(profile) is not { } entrant)
            tournament.Entrants.Add(entrant = new Entrant { Profile = profile.Id });
        // Has to be worked out before the row of wins is raised, or the first win would already
        // bring the extra points.
        int points = isWon ? PointsForNextWin(entrant) : 0;
        entrant.Battles++;
        entrant.Wins += isWon ? 1 : 0;
        entrant.WinsInARow = isWon ? entrant.WinsInARow + 1 : 0;
        entrant.Points += points;
        return points;
    }

    /// <summary>The server may have been away for days. A new one begins with a past, or its hall of fame would be empty.</summary>
    private void KeepTime()
    {
        // Scheduled first, so that an exception further down does not stop the clock.
        world.After(Watch, KeepTime);
        int today = TournamentDay.IdOfToday;
        // Must come before Today is read, which would fill the table. The invented days have no
        // entrants; the loop below ends them at once with the computer's commanders on the lists.
        if (!records.All.Any())
            for (int id = today - InventedDays; id < today; id++)
                records.Add(new TournamentRecord { Id = id });
        // Makes today's record exist even if nobody fights, so the day is ended and enters the
        // hall of fame.
        _ = Today;
        while (records.Find(one => !one.IsOver && DayOf(one.Id).Finish <= World.Now) is { } tournament)
            End(tournament);
    }

    /// <summary>Nobody gets a place without points.</summary>
    private void End(TournamentRecord tournament)
    {
        // Entries with 0 points are taken out before places are given; FindIndex then returns -1
        // for them and the place becomes 0. A lookup answers an unknown league with an empty
        // group, with the same result.
        var (leagues, clans) = (Ranked(tournament).Where(one => one.Points > 0).ToLookup(one => one.League), RankedClans(tournament));
        (tournament.IsOver, tournament.BestClans) = (true, [.. clans.Take(BestOfClans)]);
        tournament.Best = [.. leagues.OrderBy(league => league.Key).SelectMany(league => league.Take(BestOfLeague))];
        foreach (var entrant in tournament.Entrants)
        {
            if (world.FindProfile(entrant.Profile) is not { } profile)
                continue;
            entrant.League = LeagueOf(profile);
            entrant.Place = leagues[entrant.League].ToList().FindIndex(one => one.Id == entrant.Profile) + 1;
            entrant.ClanPlace = clans.FindIndex(clan => clan.Id == profile.Clan) + 1;
        }
        world.EndContest(new(ContestKind.Tournament, tournament.Id,
            [.. tournament.Entrants.Where(one => one.Place > 0).OrderBy(one => one.Place).Select(one => new ContestPlace(one.Profile, one.Place, one.Points))], [.. clans.Select(clan => clan.Id)]));
        foreach (var player in world.Players.Where(player => player.IsAtMainScreen))
            Pay(player);
    }

    private void Pay(Player player)
    {
        while (records.Find(one => one.IsOver && one.Entrants.Exists(IsDue)) is { } tournament)
        {
            var entrant = tournament.Entrants.Find(IsDue)!;
            // Set before anything is given; the loop looks for unpaid entries, so this also lets
            // it end.
            entrant.IsPaid = true;
            world.Balances.Add(player.Account, Balance.Gold, PrizeOf(Rules.Prizes, entrant.Place) + PrizeOf(Rules.ClanPrizes, entrant.ClanPlace));
            world.Popups.Add(player.Profile, EndPopup, tournament.Id);
            if (PrizeOf(Rules.Prizes, entrant.Place) > 0)
                world.Popups.Add(player.Profile, PrizePopup, tournament.Id);
            if (PrizeOf(Rules.ClanPrizes, entrant.ClanPlace) > 0)
                world.Popups.Add(player.Profile, ClanPrizePopup, tournament.Id);
        }

        // Looks only at the profile in use; entries of the account's other profiles wait until
        // their profile is in use.
        bool IsDue(Entrant one) => !one.IsPaid && one.Profile == player.Profile.Id;
    }

    private TournamentPrizeNotification DescribePrize(int id, Entrant entrant) => new()
    {
        Name = NameOf(id),
        LeagueId = entrant.League,
        Position = entrant.Place - 1,
        Gold = PrizeOf(Rules.Prizes, entrant.Place),
        Medal = MedalOf(entrant.Place)!,
    };

    private TournamentClanPrizeNotification DescribeClanPrize(int id, Entrant entrant) =>
        new() { Name = NameOf(id), Position = entrant.ClanPlace - 1, Gold = PrizeOf(Rules.ClanPrizes, entrant.ClanPlace), Medal = MedalOf(entrant.ClanPlace)! };

    /// <summary>A client counts a clan's medal itself when its window opens.</summary>
    private void LeaveOutUnseenMedals(PlayerProfile profile, PublicClan? clan)
    {
        if (clan == null)
            return;
        var waiting = profile.Popups.Where(popup => popup.Kind == ClanPrizePopup).Select(popup => popup.Content.GetInt32()).ToHashSet();
        foreach (var tournament in records.All.Where(one => one.IsOver))
        {
            // Skips tournaments he did not fight in or whose window he has already seen. For the
            // rest one medal is taken off: with two equal medals and one window waiting, the clan
            // goes out with one. A clan place without a medal matches nothing.
            if (tournament.Entrants.Find(one => one.Profile == profile.Id) is not { } entrant || (entrant.IsPaid && !waiting.Contains(tournament.Id)))
                continue;
            if (clan.Medals.Find(medal => medal.MedalType.Id == MedalOf(entrant.ClanPlace)?.Id) is { } unseen)
                unseen.Amount--;
        }
        clan.Medals.RemoveAll(medal => medal.Amount == 0);
    }

    /// <summary>Of the asker's league alone: clients number the rows through all that they get.</summary>
    private TourStandings Standings(int league) => new()
    {
        Name = NameOf(Today.Id),
        Dt = DateOf(Today.Id),
        LeagueIds = [league],
        Profiles = [DescribeProfiles(Ranked(Today, league).Take(RowsOfList))],
        Clans = DescribeClans(RankedClans(Today).Take(RowsOfList)),
    };

    /// <summary>
    /// Built from the lists that End stored, so a later change of rank or clan does not move the
    /// hall of fame.
    /// </summary>
    private TourStandings Describe(TournamentRecord tournament) => new()
    {
        Name = NameOf(tournament.Id),
        Dt = DateOf(tournament.Id),
        LeagueIds = [.. Enumerable.Range(1, Rules.LowestRanks.Length)],
        Profiles = [.. Enumerable.Range(1, Rules.LowestRanks.Length).Select(league => DescribeProfiles(tournament.Best.Where(one => one.League == league)))],
        Clans = DescribeClans(tournament.BestClans),
    };

    private string DateOf(int id) => DayOf(id).Date.ToString("d MMMM", CultureInfo.InvariantCulture);

    private List<RatingPublicProfile> DescribeProfiles(IEnumerable<Honour> best) => [.. best.Where(one => world.FindProfile(one.Id) != null)
        .Select(one => new RatingPublicProfile { Profile = world.Describe(world.FindProfile(one.Id)!), Value = one.Points })];

    private List<RatingPublicClan> DescribeClans(IEnumerable<Honour> best) => [.. best.Where(one => world.Clans.Find(one.Id) != null)
        .Select(one => new RatingPublicClan(world.Clans.Describe(world.Clans.Find(one.Id)!), one.Points))];

    private TourUserConfiguration Describe(PlayerProfile profile)
    {
        var (entrant, clans) = (EntrantOf(profile), RankedClans(Today));
        int clan = clans.FindIndex(one => one.Id == profile.Clan);
        // Battles and wins are sent as sbyte, so a daily number above 127 would not fit. Positions
        // count from 0, and the player's is -1 when he is not in the ranking.
        return new()
        {
            Info = DescribeInfo(Day),
            Profile = entrant == null ? new() : new((sbyte)entrant.Battles, (sbyte)entrant.Wins, entrant.Points, entrant.Points,
                Ranked(Today, LeagueOf(profile)).FindIndex(one => one.Id == profile.Id), (sbyte)entrant.WinsInARow),
            Clan = clan < 0 ? new() : new() { Points = clans[clan].Points, Position = clan },
            PointsForNextWin = PointsForNextWin(entrant),
            LeagueId = LeagueOf(profile),
            StandingsSize = RowsOfList,
            WinratioMin = 1,
            Hint = "",
        };
    }

    /// <summary>Clients keep it by its number, so it stays the same all day.</summary>
    private TourInfo DescribeInfo(TournamentDay day) => new()
    {
        Id = day.Id,
        Name = NameOf(day.Id),
        DtOfficial = day.Begin,
        DtFinish = day.Finish,
        DtNext = day.Next,
        MatchingInterval = Rules.Interval,
        Icons = [],
        Battles = Rules.Battles,
        ClanMedals = [],
        ClanPrizes = [.. Rules.ClanPrizes.Select(Describe)],
        Leagues = new(Enumerable.Range(1, Rules.LowestRanks.Length).Select(league => KeyValuePair.Create(league, new TourLeagueInfo
        {
            Desc = $"{{#{TaskText}}}",
            DtMatching = day.Begin,
            DtMatchingFinish = day.LastMatching,
            Prizes = [.. Rules.Prizes.Select(Describe)],
        }))),
    };

    /// <summary>
    /// Only a row for a single place can carry a medal; a row such as 4 to 10 gets none.
    /// </summary>
    private TourPrizeInfo Describe(TournamentPrize prize) =>
        new() { PlaceFrom = prize.From, PlaceTo = prize.To, Gold = prize.Gold, Medal = prize.From == prize.To ? MedalOf(prize.From)! : null! };
}
