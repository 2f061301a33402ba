using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities.battle;
using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer.Battles;

/// <summary>All running battles as the world knows them: who sits where, the way there and back, and the booking at the end.</summary>
internal sealed class BattleHall : IBattleListener, IDisposable
{
    private const string Host = "127.0.0.1";

    private readonly World world;
    private readonly TransportServer transport;
    private readonly Dictionary<RunningBattle, List<Seat>> battles = [];

    /// <summary>By account, until the battle is over for him.</summary>
    private readonly Dictionary<int, Seat> seats = [];
    private readonly Dictionary<int, sbyte> returnStatuses = [];

    /// <summary>Players whose battle isn't booked yet. Whoever flees is out of his seat a moment before.</summary>
    private readonly HashSet<Seat> unbooked = [];

    /// <summary>Players who are free again, but get their results only when their teams have fought to the end.</summary>
    private readonly HashSet<Seat> beaten = [];

    /// <param name="port">The first one to try.</param>
    public BattleHall(World world, int port)
    {
        this.world = world;
        History = new BattleHistory(world);
        transport = new TransportServer(new TransportSettings { Port = port, HasKeyExchange = false }, new BattleGate(FindSeat).CreateHandlers(), world.Loop);
    }

    public BattleHistory History { get; }

    /// <summary>Somebody is in a battle, can return to one, or hasn't got his result yet.</summary>
    public bool AwaitsSomebody => unbooked.Count + beaten.Count > 0 || seats.Values.Any(seat => !seat.IsObserver);

    public void Register(Requests requests)
    {
        requests.Handle<ReadyToActRequest, ReadyToActAnswer>(Welcome);
        requests.Take<GoToBattleConfirmation>(TakeAnswerToProposal);
        requests.Handle<ReadyToBattleRequest, ReadyToBattleAnswer>(SeeOff);
        requests.TakeFromAll<ReturnFromBattleRequest>(WelcomeBack);
        requests.Command("PRE_BATTLE_DATA_REQUEST", TellLooks);
        History.Register(requests);
        world.Presence.Add(PlayerState.InBattle, accountId => seats.ContainsKey(accountId) || unbooked.Any(seat => seat.AccountId == accountId));
    }

    /// <summary>The battle that is waiting for him or that he is in.</summary>
    public RunningBattle? BattleOf(int accountId) => seats.GetValueOrDefault(accountId)?.Battle;

    /// <summary>Makes the battle and sends its persons their tickets. A battle that one of them was still in is given up.</summary>
    public void Start(BattlePlan plan)
    {
        int id = world.Store.NextId("battle");
        foreach (var person in plan.Participants.Where(one => one.AccountId != null))
            world.Equip(world.Accounts[person.AccountId!.Value].Profile, plan, person.Loadout);
        var setup = BattleSetup.Of(plan.Mission, [.. plan.Participants.Select(one => one.ToSeat(plan.IsMission))], world.Chance.Next(), id, plan.BattleType);
        var description = Describe(plan);
        var persons = plan.Participants.Index().Where(one => one.Item.AccountId != null)
            .Select(one => (Side: one.Index + 1, one.Item, world.Accounts[one.Item.AccountId!.Value].IsTester)).ToList();
        var observers = plan.Observers.Select((accountId, index) => PrepareObserver(world.Accounts[accountId], Seat.FirstObserverSide + index)).ToList();
        world.WhenSaved(() =>
        {
            RunningBattle battle = plan.IsMission ? new MissionBattle(id, plan, this) : new MatchBattle(id, plan, this);
            battles.Add(battle, []);
            battle.Post(() => battle.Open(world.Content.Battle, setup));
            foreach (var (side, person, isTester) in persons)
                Admit(new Seat(battle, person.AccountId!.Value, person.Profile.Id, side, person.Alliance) { IsTester = isTester }, description);
            observers.ForEach(observer => Admit(observer(battle), description));
        });
    }

    /// <summary>Lets somebody watch a match: at once if he is at his main screen, else when he comes there.</summary>
    public void AddObserver(PlayerAccount account, RunningBattle battle) => AddObserver(account, battle, Seat.FirstObserverSide);

    /// <summary>Lets somebody watch one player and talk to him. False if that one is in no match, or doesn't want to be watched.</summary>
    public bool TryAddFriend(PlayerAccount account, PlayerAccount watched)
    {
        if (!watched.MayBeWatched || BattleOf(watched.Id) is not { Plan.IsMission: false } battle)
            return false;
        AddObserver(account, battle, Seat.FirstFriendSide);
        return true;
    }

    private void AddObserver(PlayerAccount account, RunningBattle battle, int firstSide)
    {
        var prepare = PrepareObserver(account, firstSide + battles[battle].Count(seat => seat.IsObserver));
        var description = Describe(battle.Plan);
        world.WhenSaved(() => Admit(prepare(battle), description));
    }

    /// <summary>What he is called is read in the turn; his battle may be made after it.</summary>
    private static Func<RunningBattle, Seat> PrepareObserver(PlayerAccount account, int side)
    {
        var (accountId, profileId, name) = (account.Id, account.Profile.Id, account.Profile.Name);
        return battle => new Seat(battle, accountId, profileId, side, Seat.ObserverAlliance) { Name = name };
    }

    /// <summary>From outside the loop, while it still runs.</summary>
    public void Dispose()
    {
        transport.DisposeAsync().AsTask().Wait();
        foreach (var battle in world.Loop.Call(battles.Keys.ToList).Result)
            battle.Dispose();
    }

    void IBattleListener.Began(RunningBattle battle) => world.Post(() =>
    {
        foreach (var person in battle.Plan.Participants.Where(one => one.AccountId != null))
            world.Accounts[person.AccountId!.Value].Profile.RunningMatches[battle.Id] = battle.Plan.BattleType;
    });

    void IBattleListener.SeatBeaten(Seat seat, IReadOnlyDictionary<int, int> boostsSpent, sbyte returnStatus) =>
        world.PostUntilSaved(() => world.Boosts.Spend(world.Accounts[seat.AccountId], boostsSpent), () =>
        {
            if (unbooked.Remove(seat))
                beaten.Add(seat);
            Release(seat, returnStatus);
        });

    void IBattleListener.SeatFinished(Seat seat, SeatEnd? end, sbyte returnStatus) => world.PostUntilSaved(() => Book(seat, end), () =>
    {
        unbooked.Remove(seat);
        beaten.Remove(seat);
        Release(seat, returnStatus);
    });

    void IBattleListener.Recorded(RunningBattle battle, BattleReplay replay) => History.SaveReplay(battle.Id, replay);

    void IBattleListener.Closed(RunningBattle battle) => world.Loop.Post(() =>
    {
        battles.Remove(battle);
        battle.Dispose();
    });

    private void Release(Seat seat, sbyte returnStatus)
    {
        if (seats.GetValueOrDefault(seat.AccountId) == seat)
        {
            seats.Remove(seat.AccountId);
            returnStatuses[seat.AccountId] = returnStatus;
            world.Popups.ShowSoon(seat.AccountId);
        }
        world.Post(() => TellOfTeam(seat.AccountId));
        world.Presence.Check(seat.AccountId);
    }

    private void Book(Seat seat, SeatEnd? end)
    {
        if (!seat.IsObserver)
            world.Accounts[seat.AccountId].Profile.RunningMatches.Remove(seat.Battle.Id);
        if (end == null)
            return;
        var battle = seat.Battle;
        var summary = end.Results is PvPBattleResults ofMatch ? History.Note(battle, ofMatch, seat.AccountId) : null;
        // Trainings and rooms cost nothing and bring nothing.
        var account = world.Accounts[seat.AccountId];
        if (battle.Plan.BattleType is BattleTypes.TRAINING or BattleTypes.ROOM)
            account.Profile.Trainings++;
        else
            world.Boosts.Spend(account, end.BoostsSpent);
        battle.Plan.Book(new BattleOutcome(
            battle.Id, battle.Plan, seat.AccountId, seat.SideId, end.IsWon, end.Results, end.Figures, end.BoostsUsed, summary));
    }

    private void Admit(Seat seat, BattleMissionDescription description)
    {
        GiveUp(seat.AccountId);
        seats[seat.AccountId] = seat;
        if (!seat.IsObserver)
            unbooked.Add(seat);
        world.Presence.Check(seat.AccountId);
        battles[seat.Battle].Add(seat);
        seat.Battle.Post(() => seat.Battle.Add(seat));
        if (world.PlayerOf(seat.AccountId) is not { IsAtMainScreen: true } player)
            return;
        player.Session.Send(new GoToBattleNotification
        {
            BattleId = seat.Battle.Id,
            Host = Host,
            Port = transport.Port,
            BattleSessionId = seat.Battle.Secret,
            Identifier = Identify(seat, player),
            Description = description,
            UseOrdinal = true,
        });
    }

    private static PlayerIdentifier Identify(Seat seat, Player player)
    {
        seat.TicketSessionId = player.Session.Id;
        return new PlayerIdentifier(seat.SideId, seat.Alliance, player.Session.Id) { AccountId = seat.AccountId };
    }

    /// <summary>With new ids each time: a session gets an entity only once.</summary>
    private BattleMissionDescription Describe(BattlePlan plan) => new()
    {
        Id = world.Store.NextId("description"),
        MissionDescription = plan.Mission,
        BattleType = plan.BattleType,
        PlayersConfiguration = plan.Mission.Players,
        AllianceDescriptions = [.. plan.Participants.Index().GroupBy(one => one.Item.Alliance).OrderBy(alliance => alliance.Key)
            .Select(alliance => new BattleAllianceDescription
            {
                Id = world.Store.NextId("description"),
                Players = [.. alliance.Select(one => new BattlePlayer
                {
                    SideId = one.Index + 1,
                    User = one.Item.AccountId != null,
                    Profile = one.Item.Profile,
                    Fraction = one.Item.Profile.Fraction,
                    MmrChange = [],
                })],
            })],
    };

    /// <summary>Side and alliance come from the ticket, never from the request.</summary>
    private Seat? FindSeat(LoginToBattleRequest request) => battles
        .Where(entry => entry.Key.Id == request.BattleId && entry.Key.Secret == request.BattleSession)
        .SelectMany(entry => entry.Value)
        .LastOrDefault(seat => seat.TicketSessionId != null && seat.TicketSessionId == request.Identifier?.SessionId);

    private ReadyToActAnswer Welcome(Player player, ReadyToActRequest request)
    {
        if (!seats.TryGetValue(player.AccountId, out var seat))
        {
            Unlock(player);
            return new ReadyToActAnswer();
        }
        player.Send(new GoToBattleProposal
        {
            BattleId = seat.Battle.Id,
            Host = Host,
            Port = transport.Port,
            BattleSessionId = seat.Battle.Secret,
            Identifier = Identify(seat, player),
            Description = Describe(seat.Battle.Plan),
            StartTime = new DateTimeOffset(seat.Battle.Created).ToUnixTimeMilliseconds(),
            UseOrdinal = true,
        });
        return new ReadyToActAnswer();
    }

    private void TakeAnswerToProposal(Player player, GoToBattleConfirmation answer)
    {
        if (answer.Confirm || player.IsAtMainScreen)
            return;
        GiveUp(player.AccountId);
        Unlock(player);
    }

    private static ReadyToBattleAnswer SeeOff(Player player, ReadyToBattleRequest request)
    {
        player.IsAtMainScreen = false;
        return new ReadyToBattleAnswer();
    }

    /// <summary>Looks are no part of the battle's model, so his client asks for them before it goes there.</summary>
    private JsonNode TellLooks(Player player, JsonNode asked)
    {
        var facades = new JsonObject();
        foreach (var one in BattleOf(player.AccountId)?.Plan.Participants ?? [])
            facades[one.Profile.Id.ToString()] = new JsonArray([.. one.Loadout.Facades.Select(id => JsonValue.Create(id))]);
        return new JsonObject { ["items"] = facades, ["skins"] = new JsonObject() };
    }

    private void WelcomeBack(ServerConnection connection, ReturnFromBattleRequest request)
    {
        if (connection.FindSession(request.SessionId)?.Client is not Player player ||
            !connection.ResumeSession(request.SessionId, request, new ReturnFromBattleAnswer(returnStatuses.GetValueOrDefault(player.AccountId))))
            throw new Refusal(ReturnFromBattleAnswer.STATUS_NO_VALID_CLIENT_SESSION);
        GiveUp(player.AccountId);
        Unlock(player);
    }

    private void Unlock(Player player)
    {
        returnStatuses.Remove(player.AccountId);
        player.Send(new ClientUnlockNotification());
        world.Arrive(player);
        TellOfTeam(player.AccountId);
    }

    /// <summary>Whether his result waits for the end of his team's battle.</summary>
    private void TellOfTeam(int accountId)
    {
        if (world.PlayerOf(accountId) is { IsAtMainScreen: true } player)
            player.Push("TEAM_FIGHTS_ON", beaten.Any(seat => seat.AccountId == accountId));
    }

    private void GiveUp(int accountId)
    {
        if (!seats.Remove(accountId, out var seat))
            return;
        seat.Battle.Post(() => seat.Battle.GiveUp(seat));
        world.Presence.Check(accountId);
    }
}
