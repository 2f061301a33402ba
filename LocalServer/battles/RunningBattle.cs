using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;

using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer.Battles;

/// <summary>What a battle tells the world, on the battle's own thread.</summary>
internal interface IBattleListener
{
    /// <summary>A match goes on from here whether its players are there or not.</summary>
    void Began(RunningBattle battle);

    /// <summary>Before the person himself hears of it. Without an end nothing is to be booked.</summary>
    void SeatFinished(Seat seat, SeatEnd? end, sbyte returnStatus);

    /// <summary>He is beaten and free to go, but his team fights on: his seat finishes with the battle.</summary>
    void SeatBeaten(Seat seat, IReadOnlyDictionary<int, int> boostsSpent, sbyte returnStatus);

    /// <summary>A match has come to its end; before its seats finish.</summary>
    void Recorded(RunningBattle battle, BattleReplay replay);

    void Closed(RunningBattle battle);
}

/// <summary>What a battle has become for one of its players.</summary>
/// <param name="BoostsSpent">What is gone of his stock, by id.</param>
internal sealed record SeatEnd(bool IsWon, BattleStatistics Results, BattleSideStatistics Figures, int BoostsUsed, IReadOnlyDictionary<int, int> BoostsSpent);

/// <summary>
/// One battle on a thread of its own: the seats, the server's model and all orders that it was given. Everything but
/// the constructor and <see cref="Post"/> runs on that thread.
/// </summary>
internal abstract class RunningBattle : IDisposable
{
    protected const int TickLength = 100;

    // The units of a crowded battle lie in each other, hundreds deep, when it is written.
    private const int StackSize = 64 << 20;

    /// <summary>For so long a client that was cut off can still fetch its last messages.</summary>
    private static readonly TimeSpan Afterlife = TimeSpan.FromMinutes(1);
    private static readonly TimeSpan WatchInterval = TimeSpan.FromSeconds(1);

    private readonly long created = WorkLoop.Now;
    private readonly IBattleListener listener;
    private readonly WorkLoop loop = new("Battle", StackSize);
    private readonly List<AICommandsAtTick> history = [];
    private readonly Dictionary<int, int> boostsUsed = [];
    private readonly Hooks hooks = new();
    private readonly OrderRules rules;

    /// <summary>Never initialised: what every client and the replay begin with.</summary>
    private Battle first = null!;

    protected RunningBattle(int id, BattlePlan plan, IBattleListener listener)
    {
        (Id, Plan, this.listener) = (id, plan, listener);
        rules = new OrderRules(plan.IsMission);
    }

    public int Id { get; }

    public BattlePlan Plan { get; }

    /// <summary>Known only to those who have a ticket.</summary>
    public string Secret { get; } = System.Security.Cryptography.RandomNumberGenerator.GetHexString(32);

    public DateTime Created { get; } = World.Now;

    /// <summary>In Unix milliseconds by a clock of its own: a battle doesn't leap when that of the machine is set, or when the machine has slept.</summary>
    public long Now => new DateTimeOffset(Created).ToUnixTimeMilliseconds() + Age;

    public Battle Model { get; private set; } = null!;

    public List<Seat> Seats { get; } = [];

    protected IEnumerable<Seat> Players => Seats.Where(seat => !seat.IsObserver);

    /// <summary>When tick 0 is due, in the server's Unix milliseconds; 0 before the start.</summary>
    protected long StartTime { get; set; }

    protected bool IsOver { get; private set; }

    /// <summary>In milliseconds.</summary>
    protected long Age => WorkLoop.Now - created;

    /// <summary>From any thread. If the work throws, the battle ends for all.</summary>
    public void Post(Action work) => loop.Post(() => Guard(work));

    public void Open(BattleContent content, BattleSetup setup)
    {
        first = content.CreateBattle(setup);
        Model = content.CreateBattle(setup);
        Model.CommandAdd = hooks;
        Model.init();
        hooks.Model = Model;
        WatchAgain();
    }

    /// <summary>A battle that has ended already, or never began, lets him go at once.</summary>
    public void Add(Seat seat)
    {
        Seats.Add(seat);
        if (!IsOver)
            return;
        seat.Stage = SeatStage.Finished;
        listener.SeatFinished(seat, null, ConfirmationMessage.STATUS_CONFIRMED);
    }

    /// <summary>A second login for a seat is normal: the client has been minimised while loading, or started anew.</summary>
    public void LogIn(Seat seat, Session session)
    {
        if (IsOver || seat.Stage == SeatStage.Finished)
        {
            session.Send(new LoginToBattleAnswer { Status = LoginToBattleAnswer.STATUS_BATTLE_IS_FINISHED, LoggedIn = [] });
            return;
        }
        seat.Session?.End(BattleSessionRestoreAnswer.STATUS_CLIENT_RELOGINED);
        (seat.Session, seat.Stage) = (session, SeatStage.Loading);
        seat.Send(new LoginToBattleAnswer { SideId = seat.SideId, SessionId = session.Id, LoggedIn = [] });
        int tick = FindResumeTick();
        var battle = IsSnapshotWorthIt() ? Model : first;
        seat.FirstTick = Math.Max(battle.GlobalTick, 1);
        seat.Send(new StartBattleNotification { Battle = battle, TickSize = TickLength, HalfControlled = Plan.IsMission, Tick = tick });
        // In the battles of rooms clients don't make up how far a computer has loaded.
        foreach (var computer in Plan.Participants.Where(one => one.AccountId == null && Plan.BattleType == BattleTypes.ROOM))
            seat.Send(new BattleLoadingNotification { ProfileId = computer.Profile.Id, Progress = 100 });
    }

    public void Take(Seat seat, Session session, Message message)
    {
        if (seat.Session != session)
            return;
        switch (message)
        {
            case ClientReadyToPlay when seat.Stage == SeatStage.Finished:
                seat.Send(new AppointStartMessage(AppointStartMessage.STATUS_BATTLE_IS_FINISHED));
                break;
            case ClientReadyToPlay when seat.Stage == SeatStage.Loading:
                seat.Stage = SeatStage.Ready;
                OnReady(seat);
                break;
            case BattleLoadingRequest loading when seat is { Stage: SeatStage.Loading or SeatStage.Ready, IsObserver: false }:
                // The player's own bar goes by it, too.
                foreach (var other in Seats.Where(other => other.Stage is SeatStage.Loading or SeatStage.Ready))
                    other.Send(new BattleLoadingNotification { ProfileId = seat.ProfileId, Progress = Math.Clamp(loading.Progress, 0, 100) });
                break;
            case AIComm order when seat.Stage == SeatStage.Playing:
                // Its numbers belong to the connection that it came over.
                order.ClientSequenceNumber = order.ServerSequenceNumber = Message.NOT_ENUMERATED_MESSAGE;
                OnOrder(seat, order, rules.Admit(seat, order));
                break;
        }
    }

    /// <summary>The person won't come back.</summary>
    public void GiveUp(Seat seat)
    {
        if (seat.IsObserver)
            Finish(seat, null, null, 0);
        else if (seat.Stage != SeatStage.Finished)
            OnGiveUp(seat);
    }

    /// <summary>If the battle still runs, whoever was beaten in it gets what he has.</summary>
    public void Dispose()
    {
        loop.Post(End);
        loop.Dispose();
    }

    /// <summary>The tick up to which a client that comes now has to catch up; all orders so far lie below it.</summary>
    protected abstract int FindResumeTick();

    /// <summary>Whether a client that comes now gets the battle as it stands, and not all orders since its start.</summary>
    protected virtual bool IsSnapshotWorthIt() => false;

    protected abstract void OnReady(Seat seat);

    protected abstract void OnOrder(Seat seat, AIComm order, bool isAdmitted);

    protected abstract void OnGiveUp(Seat seat);

    /// <summary>Each second, until the battle is over.</summary>
    protected abstract void Watch();

    protected void After(TimeSpan delay, Action work) => loop.After(delay, () => Guard(work));

    protected static bool IsAwayFor(Seat seat, TimeSpan time) => WorkLoop.Now - seat.TimePresent > time.TotalMilliseconds;

    protected bool HasOrdersAt(int tick) => history.Count > 0 && history[^1].Tick == tick;

    protected void Execute(AIComm order)
    {
        if (IsOver)
            return;
        if (!HasOrdersAt(Model.GlobalTick))
            history.Add(new AICommandsAtTick { Tick = Model.GlobalTick, Commands = [] });
        history[^1].Commands.Add(order);
        if (Model.Sides.TryGetValue(order.SideId, out var side) && !side.Active)
            return;
        if (BattleAct.performCommand(Model, order) == AICommErrorCodes.SUCCESS && order is AICommBoost)
            boostsUsed[order.SideId] = boostsUsed.GetValueOrDefault(order.SideId) + 1;
    }

    protected void TellBegin() => listener.Began(this);

    /// <summary>Runs the model up to the tick, and ends the battle or single seats when it says so.</summary>
    protected void RunTo(int tick)
    {
        while (Settle() && Model.GlobalTick < tick)
            BattleAct.process(Model);
    }

    /// <summary>Tells a client that comes late the start, and all that has been ordered since.</summary>
    protected void LetCatchUp(Seat seat)
    {
        seat.Stage = SeatStage.Playing;
        seat.Send(new AppointStartMessage { Time = StartTime, LastTick = seat.FirstTick });
        (int Tick, Message[] Orders) open = (seat.FirstTick, []);
        foreach (var next in history.Append(new AICommandsAtTick { Tick = Model.GlobalTick, Commands = [] }))
        {
            if (next.Tick > open.Tick)
                seat.Send(new ComplexBattleMessage { Tick = open.Tick, LastTick = next.Tick, Messages = open.Orders });
            if (next.Tick >= open.Tick)
                open = (next.Tick, [.. next.Commands]);
        }
    }

    /// <summary>Ends the battle for all who are still in it, with nothing to book.</summary>
    protected void Cancel(Func<Message> tell, sbyte returnStatus = ConfirmationMessage.STATUS_CONFIRMED)
    {
        foreach (var seat in Seats.Where(seat => seat.Stage != SeatStage.Finished))
        {
            listener.SeatFinished(seat, null, returnStatus);
            seat.Stage = SeatStage.Finished;
            seat.Send(tell());
        }
        End();
    }

    protected void CancelAsBroken() => Cancel(
        () => new BattleFinishNotification { Status = BattleFinishNotification.STATUS_MISSION_EXCEPTION },
        ReturnFromBattleAnswer.STATUS_EXCEPTION_IN_A_BATTLE);

    /// <summary>False when the battle is over.</summary>
    private bool Settle()
    {
        if (IsOver)
            return false;
        if (hooks.End is var (winner, lastTick))
        {
            FinishAll(winner, lastTick);
            return false;
        }
        if (!Plan.IsMission)
            FinishLosers();
        if (Players.All(seat => seat.Stage == SeatStage.Finished))
            Cancel(() => new BattleFinishNotification { LastTick = Model.GlobalTick });
        return !IsOver;
    }

    /// <summary>
    /// Whoever is out while his team fights on would otherwise wait for an end that his client doesn't expect. If he was beaten, he shares
    /// that end all the same. Who has given up or cheated doesn't, nor does it matter where there is nothing to win.
    /// </summary>
    private void FinishLosers()
    {
        foreach (var seat in Players.Where(seat => seat.Stage != SeatStage.Finished))
        {
            var side = Model.Sides[seat.SideId];
            bool isCaught = side.Alive == BattleAlliance.ALIVE_CHEAT && Model.Alliances[side.Alliance].Sides.Count > 1;
            if (!hooks.LastTicksOfLosers.TryGetValue(seat.SideId, out int lastTick) && !isCaught)
                continue;
            var end = Describe(seat, FillResults(new PvPBattleResults()), isWon: false);
            if (side.Alive == BattleAlliance.ALIVE_LOST && Plan.BattleType is not (BattleTypes.TRAINING or BattleTypes.ROOM))
            {
                // His boosts are gone now, or he could use them once more in his next battle.
                seat.EndSoFar = end with { BoostsSpent = new Dictionary<int, int>() };
                listener.SeatBeaten(seat, end.BoostsSpent, ReturnFromBattleAnswer.STATUS_PVP_SIDE_LOSS);
            }
            else
                listener.SeatFinished(seat, end, ReturnFromBattleAnswer.STATUS_PVP_SIDE_LOSS);
            Dismiss(seat, null, isCaught ? Model.GlobalTick : lastTick);
        }
    }

    private void FinishAll(BattleAlliance? winner, int lastTick)
    {
        if (!Plan.IsMission)
            listener.Recorded(this, CreateReplay(lastTick));
        var results = FillResults(Model.Points);
        foreach (var seat in Seats)
        {
            if (seat.EndSoFar != null)
                seat.EndSoFar = Describe(seat, results, IsOf(winner, seat)) with { BoostsSpent = seat.EndSoFar.BoostsSpent };
            Finish(seat, seat.IsObserver ? null : results, winner, lastTick);
        }
        End();
    }

    private BattleStatistics FillResults(BattleStatistics results)
    {
        if (results is PvEBattleResults ofMission)
            BattleAct.setPvEBattleResults(Model, ofMission);
        else
            BattleAct.setPvPBattleResults(Model, (PvPBattleResults)results);
        return results;
    }

    private void Finish(Seat seat, BattleStatistics? results, BattleAlliance? winner, int lastTick)
    {
        if (seat.Stage == SeatStage.Finished)
            return;
        listener.SeatFinished(seat, results == null ? null : Describe(seat, results, IsOf(winner, seat)), ConfirmationMessage.STATUS_CONFIRMED);
        Dismiss(seat, winner, lastTick);
    }

    private bool IsOf(BattleAlliance? winner, Seat seat) => winner != null && Array.IndexOf(Model.Alliances, winner) == seat.Alliance;

    private void Dismiss(Seat seat, BattleAlliance? winner, int lastTick)
    {
        if (seat.Stage == SeatStage.Playing)
            seat.Send(new BattleFinishNotification { Alliance = winner == null ? null : first.Alliances[Array.IndexOf(Model.Alliances, winner)], LastTick = lastTick });
        else if (seat.Stage == SeatStage.Ready)
            seat.Send(new AppointStartMessage(AppointStartMessage.STATUS_BATTLE_IS_FINISHED));
        seat.Stage = SeatStage.Finished;
    }

    /// <summary>A mission's own results have no figures of its sides.</summary>
    private SeatEnd Describe(Seat seat, BattleStatistics results, bool isWon)
    {
        var figures = results as PvPBattleResults ?? (PvPBattleResults)FillResults(new PvPBattleResults());
        return new(isWon, results, figures.Points[seat.SideId], boostsUsed.GetValueOrDefault(seat.SideId), CountSpentBoosts(Model.Sides[seat.SideId]));
    }

    /// <summary>What missions hand out isn't among them.</summary>
    private static Dictionary<int, int> CountSpentBoosts(BattleSide side) => side.BoostsSpent
        .Where(boost => boost.Count > Loadout.FreeUses).ToDictionary(boost => boost.Type.Id, boost => boost.Count - Loadout.FreeUses);

    private BattleReplay CreateReplay(int lastTick) => new()
    {
        Battle = first,
        CommandsAtTicks = [.. history],
        LastTick = lastTick,
        MapPrefabFilename = Plan.Mission.Map.File,
        MapRotation = Plan.Mission.MapRotation,
        SideId = 1,
    };

    private void End()
    {
        if (IsOver)
            return;
        IsOver = true;
        foreach (var seat in Seats.Where(seat => seat.EndSoFar != null))
            listener.SeatFinished(seat, seat.EndSoFar, ConfirmationMessage.STATUS_CONFIRMED);
        loop.After(Afterlife, () =>
        {
            Seats.ForEach(seat => seat.Session?.End(BattleSessionRestoreAnswer.STATUS_BATTLE_FINISHED));
            listener.Closed(this);
        });
    }

    private void WatchAgain() => After(WatchInterval, () =>
    {
        if (IsOver)
            return;
        WatchAgain();
        foreach (var seat in Seats.Where(seat => seat.Session?.Connection != null))
            seat.TimePresent = WorkLoop.Now;
        Watch();
    });

    private void Guard(Action work)
    {
        try
        {
            work();
        }
        catch (Exception e)
        {
            SCDebug.Exception("RunningBattle::The battle caused an exception (battle=" + Id + ")", e);
            CancelAsBroken();
        }
    }

    /// <summary>A client's own last tick is the one after that in which its model has told it so.</summary>
    private sealed class Hooks : CommandAdd
    {
        public Battle Model { get; set; } = null!;

        public (BattleAlliance? Winner, int LastTick)? End { get; private set; }

        public Dictionary<int, int> LastTicksOfLosers { get; } = [];

        public override void addCommandBattleFinished(BattleAlliance winner) => End ??= (winner, Model.GlobalTick + 1);

        public override void addCommandSideLoss(BattleSide side, PvPBattleResults points) => LastTicksOfLosers.TryAdd(side.Id, Model.GlobalTick + 1);
    }
}
