using com.stonecrow.vyr.entities.battle.flight;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>What orders do alike with the units that take them.</summary>
internal static class UnitOrders
{
    /// <summary>Whether a fighter can take an order now.</summary>
    public static bool isFighterReady(Unit un) => un.State switch
    {
        0 => isFlyingFreely(un),
        1 => isRefuelled(un),
        _ => true,
    };

    /// <summary>A plane in the air that has fuel and isn't on its way to an airport that it has been given.</summary>
    public static bool isFlyingFreely(Unit un) =>
        un.Energy != 0 && (un.Flag & Unit.FLAG_MODE_CHANGE) == 0
        && un.FlightMap.FlightMode is not (FlightMap.FLIGHT_MODE_FROM_FACTORY or FlightMap.FLIGHT_MODE_AIRPORT_CHANGE);

    /// <summary>A fighter on its airport that has enough fuel to start.</summary>
    public static bool isRefuelled(Unit un) =>
        un.Energy >= un.stateType().EnMax * un.Side.FighterEnergy / 100;

    /// <summary>Ends what the unit was working on.</summary>
    public static void release(Battle battle, Unit un)
    {
        if (UnitAct.isMineLayer(un) && UnitAct.isMineLayingSetsFull(battle, un))
        {
            UnitAct.clearMineLayingTask(battle, un);
        }

        UnitAct.clearTask(battle, un);
    }

    /// <summary>Lets a unit on the ground, on water or a helicopter stop where it is.</summary>
    public static void halt(Battle battle, Unit un)
    {
        UnitAct.halt(battle, un, 0);
        if (battle.AlwaysDefend)
        {
            UnitAct.setDefend(battle, un, un.X, un.Y);
        }
    }

    /// <summary>Sends the unit against a point on the ground until it is told otherwise.</summary>
    public static void attack(Battle battle, Unit un, EmptyTarget target, sbyte visual)
    {
        un.DestX = -1;
        un.ObjId = 0;
        UnitAct.redirect(battle, un, target, target.X, target.Y, 1, Unit.TASK_WAIT);
        UnitAct.setUnTaskVisual(battle, un, visual);
        acknowledge(battle, un);
    }

    /// <summary>The view of the player lets the unit answer with its next movement.</summary>
    public static void acknowledge(Battle battle, Unit un)
    {
        if (un.Side == battle.OwnSide)
        {
            un.ActionUntilTick = battle.GlobalTick + Battle.ACTION_SOUND_PERIOD;
        }
    }
}
