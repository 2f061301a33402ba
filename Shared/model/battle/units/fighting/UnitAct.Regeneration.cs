namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    // A minute in thousandths of a tick; the rates of a state are points a minute.
    internal const int MinuteMilliticks = 600_000;

    /// <summary>Gives back the life that is due.</summary>
    public static void regenerate(Battle battle, Unit un)
    {
        int period = IntMath.Div(MinuteMilliticks, un.stateType().Regen);
        while (battle.GlobalTick >= un.RegenerateNextTick && un.Life < un.UnType.Life)
        {
            un.Life++;
            un.LifeChanged = true;
            (un.RegenerateNextTick, un.RegenerateNextMillitick) =
                advance(un.RegenerateNextTick, un.RegenerateNextMillitick, period);
        }
    }

    /// <summary>Gives back the energy that is due.</summary>
    public static void energyRegenerate(Battle battle, Unit un)
    {
        UnitStateType state = un.stateType();
        int period = IntMath.Div(MinuteMilliticks, state.EnRegen);
        while (battle.GlobalTick >= un.EnergyRegenNextTick && un.Energy < state.EnMax)
        {
            un.Energy++;
            un.EnergyChanged |= un.Side == battle.OwnSide;
            (un.EnergyRegenNextTick, un.EnergyRegenNextMillitick) =
                advance(un.EnergyRegenNextTick, un.EnergyRegenNextMillitick, period);
        }
    }

    /// <summary>Spends the energy that is due.</summary>
    public static void energySpend(Battle battle, Unit un)
    {
        int period = IntMath.Div(MinuteMilliticks, un.stateType().EnWaste);
        short before = un.Energy;
        while (battle.GlobalTick >= un.EnergySpendNextTick && un.Energy > 0)
        {
            un.Energy--;
            (un.EnergySpendNextTick, un.EnergySpendNextMillitick) =
                advance(un.EnergySpendNextTick, un.EnergySpendNextMillitick, period);
        }

        if (un.Energy != before && un.Side == battle.OwnSide)
        {
            battle.CommandAdd.addCommandUnitEnergyChanged(un, un.Energy);
        }
    }

    /// <summary>When the next point is due, with the thousandths of a tick that are carried.</summary>
    internal static (int Tick, int Millitick) advance(int tick, int millitick, int period)
    {
        millitick += period;
        return (tick + millitick / 1000, millitick % 1000);
    }
}
