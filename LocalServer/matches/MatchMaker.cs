using com.stonecrow.vyr.messages.missions;
using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer.Matches;

/// <summary>Starts the matches that others have arranged, with computers in the empty seats, and books them.</summary>
internal sealed class MatchMaker(World world, BattleHall battles, WorldWar war)
{
    public const int OneAgainstOne = 1, TwoAgainstTwo = 8;

    private const int DefeatText = 610, BrokenOffText = 43022;
    private const string LostPopup = "match broken off", BotOfBeginners = "bot_easy";

    private const int StarsForWin = 20, StarsForDefeat = 5, InfluenceForWin = 10;

    /// <summary>A cooperative battle is over for one of its two players.</summary>
    public event Action<BattleOutcome>? SkirmishEnded;

    /// <summary>Counts a tournament's battle and says how many points it has brought.</summary>
    public Func<PlayerProfile, bool, int> BookTournament { private get; set; } = (_, _) => 0;

    public void Register(Requests requests)
    {
        requests.Take<DebugPvPWinRequest>((player, _) =>
        {
            if (player.Account.IsTester)
                world.Balances.Add(player.Account, Balance.Stars, StarsForWin);
        });
        world.Popups.Describe<int>(LostPopup, (_, _) => TextWindows.Create($"{{#{DefeatText}}}", $"{{#{BrokenOffText}}}", TextWindows.Ok));
        world.Post(BookBrokenOff);
    }

    /// <summary>None for training, nor for a defeat within the first minute.</summary>
    public static int StarsOf(BattleOutcome outcome) => outcome.Plan.BattleType == BattleTypes.TRAINING ? 0
        : outcome.IsWon ? StarsForWin
        : outcome.Results.Duration >= BookedResult.TicksOfMinute ? StarsForDefeat : 0;

    public List<MissionDescription> Missions(int type, int players) =>
        [.. world.Content.Battle.Missions.Values.Where(mission => mission.Type == type && mission.Players == players)];

    public MissionDescription AnyMission(int type, int players) => world.Chance.GetItems([.. Missions(type, players)], 1)[0];

    public BattlePvPPrices PricesOf(PlayerProfile profile, int battleType) => battleType switch
    {
        BattleTypes.TRAINING => new(),
        BattleTypes.SKIRMISH => WorldWar.PricesOf(world.Content.Profile.RankOf(profile)).PricesSkirmish,
        BattleTypes.TOURNAMENT => WorldWar.PricesOf(world.Content.Profile.RankOf(profile)).PricesTour,
        _ => WorldWar.PricesOf(world.Content.Profile.RankOf(profile)).PricesWW,
    };

    /// <param name="opponents">Accounts too; where there are fewer than in the team, computers of the other faction take their places.</param>
    public void Start(MissionDescription mission, int battleType, int[] team, params int[] opponents)
    {
        world.WhenFailed(() => CallOff([.. team, .. opponents]));
        List<Participant> seats = [];
        foreach (var (index, accountId) in team.Index())
        {
            seats.Add(Person(accountId, 0));
            seats.Add(index < opponents.Length ? Person(opponents[index], 1) : Computer(seats));
        }
        battles.Start(new BattlePlan(mission, battleType, seats, Book));
    }

    /// <summary>Their windows would wait in vain.</summary>
    private void CallOff(int[] persons)
    {
        Array.ForEach(persons, world.Presence.Check);
        world.Send(persons.Select(world.PlayerOf).OfType<Player>(), new NoBattleServiceAvailableNotification());
    }

    private Participant Person(int accountId, int alliance) => new(accountId, world.Describe(world.Accounts[accountId].Profile), alliance);

    /// <summary>Of the other faction, as good as the first of the team, and nobody who is there already. A team of the first rank meets a weak one.</summary>
    private Participant Computer(List<Participant> seats)
    {
        var like = seats[0].Profile;
        int fraction = like.Fraction.Id == Fraction.CONFEDERATION_ID ? Fraction.RESISTANCE_ID : Fraction.CONFEDERATION_ID;
        return new(null, world.Describe(world.Commanders.Near(like.Stars, fraction, seats.Select(seat => seat.Profile.Id))), 1)
        {
            Bot = like.Rank == world.Content.Profile.ProfileRanks[0] ? BotOfBeginners : null,
        };
    }

    /// <summary>A computer's; persons book their own victories.</summary>
    private int ClanOfWinner(BattleOutcome outcome) =>
        outcome.Plan.Participants.Where(one => one.AccountId == null).Select(one => world.Commanders.Find(one.Profile.Id)?.Clan ?? 0).FirstOrDefault();

    /// <summary>Matches that the last server was still in when it ended. Nobody gets out of a defeat that way.</summary>
    private void BookBrokenOff()
    {
        foreach (var (id, battle) in world.Accounts.All.SelectMany(account => account.Profile.RunningMatches.Keys.Select(battle => (account.Id, battle))).ToList())
        {
            var account = world.Accounts[id];
            account.Profile.RunningMatches.Remove(battle, out int type);
            if (type is BattleTypes.TRAINING or BattleTypes.ROOM)
                continue;
            world.Balances.Add(account, Balance.Credits, -Math.Min(PricesOf(account.Profile, type).Cost, account.Profile.Credits));
            Count(account, type, isWon: false, stars: 0);
            if (type == BattleTypes.TOURNAMENT)
                BookTournament(account.Profile, false);
            world.Popups.Add(account.Profile, LostPopup, type);
        }
    }

    private void Count(PlayerAccount account, int type, bool isWon, int stars)
    {
        (account.Profile.Matches, account.Profile.MatchWins) = (account.Profile.Matches + 1, account.Profile.MatchWins + (isWon ? 1 : 0));
        world.Clans.Book(account.Profile, type, isWon, stars);
    }

    /// <summary>A match that was called off costs nothing.</summary>
    private void Book(BattleOutcome outcome)
    {
        var (account, type, ticks) = (world.Accounts[outcome.AccountId], outcome.Plan.BattleType, outcome.Results.Duration);
        int credits = outcome.IsWon ? PricesOf(account.Profile, type).RewardSum : 0;
        int stars = StarsOf(outcome);
        var (extraCredits, extraStars) = Shop.Premium.BonusOf(account, credits, outcome.IsWon ? stars : 0);
        int influence = outcome.IsWon && type == BattleTypes.RANDOM ? InfluenceForWin : 0;
        int points = type == BattleTypes.TOURNAMENT ? BookTournament(account.Profile, outcome.IsWon) : 0;
        world.Popups.Add(account, new BookedMatch(
            outcome.BattleId, ticks, outcome.SideId, outcome.IsWon, credits, stars, influence, extraCredits, extraStars, points));
        if (influence + points > 0)
            battles.History.NotePoints(outcome.BattleId, account.Profile.Id, influence + points);
        world.Balances.Add(account, Balance.Credits, credits + extraCredits - Math.Min(PricesOf(account.Profile, type).Cost, account.Profile.Credits));
        world.Balances.Add(account, Balance.Stars, stars + extraStars);
        if (type != BattleTypes.TRAINING)
        {
            Count(account, type, outcome.IsWon, stars);
            world.Deeds.NoteBattle(account.Profile, outcome);
            world.Deeds.Note(account.Profile, Deeds.KindOf(type) + "_stars", stars);
        }
        if (influence > 0)
            war.AddInfluence(account, influence);
        else if (type == BattleTypes.RANDOM && stars > 0)
            war.AddInfluence(ClanOfWinner(outcome), InfluenceForWin);
        if (type == BattleTypes.SKIRMISH)
            SkirmishEnded?.Invoke(outcome);
    }
}
