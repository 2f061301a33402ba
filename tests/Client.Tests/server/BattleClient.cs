/*
 * This plays one seat of a battle for the tests, without graphics. The constructor logs in with a
 * ticket and takes the battle model from the server; after that the model advances only when RunTo
 * or FollowUntil is called. Orders that are sent don't touch the model until the server returns
 * them in an interval, so its state follows the server's order of events.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.messages;

namespace Client.Tests.Networking;

/// <summary>A seat in a battle without a view: a connection and a bare model.</summary>
internal sealed class BattleClient : IDisposable
{
    private readonly TestClient connection = new();

    /// <summary>
    /// If the login is refused, the constructor returns early and Model stays null, so a caller who
    /// expects a refusal may use only Login. Otherwise the model is initialised before the server
    /// is told that this client is ready.
    /// </summary>
    public BattleClient(GoToBattleNotification ticket)
    {
        Assert.True(connection.Connect(ticket.Port));
        connection.Network.SendMessageAsync(
            new LoginToBattleRequest { BattleId = ticket.BattleId, BattleSession = ticket.BattleSessionId, Identifier = ticket.Identifier });
        Login = Receive<LoginToBattleAnswer>();
        if (!Login.Confirm)
            return;
        connection.Network.SessionRestored();
        Model = Receive<StartBattleNotification>().Battle;
        Model.FeaturesForSnapshot = ticket.UseOrdinal;
        Model.init();
        connection.Network.SendMessageAsync(new ClientReadyToPlay());
    }

    public LoginToBattleAnswer Login { get; }

    public Battle Model { get; } = null!;

    /// <summary>The orders that have come back in intervals.</summary>
    public List<AIComm> Orders { get; } = [];

    public TMessage Receive<TMessage>() where TMessage : Message =>
        connection.TryReceive(out TMessage message) ? message : throw new InvalidOperationException("The connection broke.");

    /// <summary>As of this tick and, unless the order names one, of the own side.</summary>
    public void Send(AIComm order)
    {
        // The tick is overwritten on each call, so a test chooses it by running the model there
        // first. Only a negative SideId is replaced; 0 and above go out as given.
        order.SenderTick = Model.GlobalTick;
        order.SideId = order.SideId < 0 ? Login.SideId : order.SideId;
        connection.Network.SendMessageAsync(order);
    }

    /// <summary>
    /// The condition is checked between whole intervals, so the model may end up past the tick at
    /// which it came true. In each interval the model runs to its first tick, applies the orders
    /// there and then runs on to LastTick; orders applied at another tick would let the model drift
    /// from the server's.
    /// </summary>
    public void FollowUntil(Func<bool> isEnough)
    {
        while (!isEnough())
        {
            var interval = Receive<ComplexBattleMessage>();
            RunTo(interval.Tick);
            Assert.Equal(interval.Tick, Model.GlobalTick);
            foreach (var order in interval.Messages.Cast<AIComm>())
            {
                Orders.Add(order);
                BattleAct.performCommand(Model, order);
            }
            RunTo(interval.LastTick);
        }
    }

    /// <summary>
    /// A tick that has already been reached changes nothing, as the model can't go back.
    /// </summary>
    public void RunTo(int tick)
    {
        while (Model.GlobalTick < tick)
            BattleAct.process(Model);
    }

    public void Dispose() => connection.Dispose();
}
