using com.stonecrow.vyr.entities.battle.aicomm;

namespace LocalServer.Battles;

/// <summary>
/// A battle in lock-step: the server gathers everybody's orders and hands them out in intervals, by its own clock, which
/// waits for nobody. An order that can't be taken is dropped.
/// </summary>
internal sealed class MatchBattle(int id, BattlePlan plan, IBattleListener listener) : RunningBattle(id, plan, listener)
{
    /// <summary>Short, so that orders act soon.</summary>
    private const int IntervalTicks = 2;

    /// <summary>An interval leaves so many milliseconds before it is due.</summary>
    private const int Lead = 100;

    /// <summary>In milliseconds; the players see the field and a countdown meanwhile.</summary>
    private const int StartDelay = 3500;

    /// <summary>A shorter battle is repeated in a moment.</summary>
    private const int FirstTickOfSnapshots = 600;

    /// <summary>With more on the field a snapshot might not fit into a message.</summary>
    private const int MostObjectsOfSnapshot = 600;

    private static readonly TimeSpan LoadingPatience = TimeSpan.FromMinutes(2);
    private static readonly TimeSpan AbsencePatience = TimeSpan.FromSeconds(90);

    /// <summary>Before the start, while the others can do nothing but wait.</summary>
    private static readonly TimeSpan AbsencePatienceAtStart = TimeSpan.FromSeconds(40);

    private readonly List<AIComm> gathered = [];
    private readonly HashSet<Seat> fled = [];

    protected override int FindResumeTick() => Model.GlobalTick;

    protected override bool IsSnapshotWorthIt() => Model.GlobalTick >= FirstTickOfSnapshots && Model.Dynamics.Count <= MostObjectsOfSnapshot;

    protected override void OnReady(Seat seat)
    {
        if (StartTime != 0)
            LetCatchUp(seat);
        else if (Players.All(player => player.Stage == SeatStage.Ready))
            Start();
    }

    protected override void OnOrder(Seat seat, AIComm order, bool isAdmitted)
    {
        if (isAdmitted)
            gathered.Add(order);
    }

    /// <summary>As an order, so that all clients and the replay know of it.</summary>
    protected override void OnGiveUp(Seat seat)
    {
        if (StartTime == 0)
            CallOff();
        else if (fled.Add(seat))
            gathered.Add(new AICommSurrender(Model.GlobalTick, seat.SideId));
    }

    protected override void Watch()
    {
        if (StartTime == 0 && Age > LoadingPatience.TotalMilliseconds)
            CallOff();
        foreach (var seat in Seats.Where(seat => IsAwayFor(seat, StartTime == 0 ? AbsencePatienceAtStart : AbsencePatience)))
            GiveUp(seat);
    }

    private void CallOff() => Cancel(() => new StartBattleCancellationNotification());

    private void Start()
    {
        StartTime = Now + StartDelay;
        TellBegin();
        // Clients grant themselves the first tick.
        RunTo(1);
        foreach (var seat in Seats.Where(seat => seat.Stage == SeatStage.Ready))
            LetCatchUp(seat);
        AwaitInterval();
    }

    private void AwaitInterval() => After(TimeSpan.FromMilliseconds(StartTime + (long)Model.GlobalTick * TickLength - Lead - Now), HandOutInterval);

    private void HandOutInterval()
    {
        if (IsOver)
            return;
        var interval = new ComplexBattleMessage { Tick = Model.GlobalTick, LastTick = Model.GlobalTick + IntervalTicks, Time = Now, Messages = [.. gathered] };
        foreach (var seat in Seats)
        {
            seat.IntervalBytes = 0;
            if (seat.Stage == SeatStage.Playing)
                seat.Send(interval);
        }
        gathered.ForEach(Execute);
        gathered.Clear();
        RunTo(interval.LastTick);
        AwaitInterval();
    }
}
