using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace LocalServer.Battles;

/// <summary>
/// One person against a script. His client ticks by itself and reports what it has executed; the model follows behind and
/// decides. Silence is normal: dialogs and a minimised window hold the client's logic.
/// </summary>
internal sealed class MissionBattle(int id, BattlePlan plan, IBattleListener listener) : RunningBattle(id, plan, listener)
{
    /// <summary>So many ticks a client may be ahead of the time since its start.</summary>
    private const int Tolerance = 100;

    /// <summary>Longer than any script lets a decided battle go on.</summary>
    private const int LongestCountdown = 3000;

    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(30);

    /// <summary>When tick 0 would have been if the client had never rested.</summary>
    private long earliestStart;

    protected override int FindResumeTick()
    {
        if (HasOrdersAt(Model.GlobalTick))
            RunTo(Model.GlobalTick + 1);
        return Model.GlobalTick;
    }

    protected override void OnReady(Seat seat)
    {
        earliestStart = Now - (long)Model.GlobalTick * TickLength;
        if (Model.GlobalTick > 0)
        {
            LetCatchUp(seat);
            return;
        }
        StartTime = Now;
        seat.Stage = SeatStage.Playing;
        seat.Send(new AppointStartMessage { Time = StartTime });
    }

    /// <summary>The client has executed the order already, so one that can't be taken leaves two different battles.</summary>
    protected override void OnOrder(Seat seat, AIComm order, bool isAdmitted)
    {
        if (!isAdmitted || order.SenderTick < Model.GlobalTick || order.SenderTick > (Now - earliestStart) / TickLength + Tolerance)
        {
            Break($"An order is refused (order={order})");
            return;
        }
        RunTo(order.SenderTick);
        // Reports are sent without being executed.
        if (order is not (AICommCRC or AICommSyncTest or AICommVerify))
            Execute(order);
        else if (order is AICommCRC digest && !Agrees(digest))
            Break($"The client's battle differs (tick={digest.Tick})");
        // The client reports nothing from its last tick on, so a battle that is decided is run to its end here.
        bool isDecided = Model.WinAlliance != Battle.WIN_ALLIANCE_UNKNOWN || Model.Sides[seat.SideId].Alive < 0;
        RunTo(Model.GlobalTick + (isDecided ? LongestCountdown : 0));
    }

    protected override void OnGiveUp(Seat seat) => Cancel(() => new BattleFinishNotification { LastTick = Model.GlobalTick });

    protected override void Watch()
    {
        if (IsAwayFor(Seats[0], Patience))
            GiveUp(Seats[0]);
    }

    private bool Agrees(AICommCRC digest) =>
        BattleAct.findDigest(Model, digest.Tick) is not { } own || (own.CrcEconomic == digest.CrcEconomic && own.CrcTactic == digest.CrcTactic);

    private void Break(string reason)
    {
        SCDebug.Warning($"MissionBattle::{reason}; battle {Id} ends without a reward");
        CancelAsBroken();
    }
}
