/*
 * Copies numbers of a side from the battle logic to the client's side object and tells the
 * indicators to refresh. Two base classes do the common part: SideNumberCommand finds the side by
 * id and hands it over with one value, and OwnSideCommand lets only commands for the own side
 * through. Subclasses write the value first and notify afterwards.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>One number of a side has changed.</summary>
public abstract class SideNumberCommand : InstantCommand, IInitiate<BattleSide, int>
{
    private int m_sideId, m_value;

    /// <summary>
    /// Keeps the id and not the model's side, because Apply works on the client's object of the
    /// same id.
    /// </summary>
    public void Initiate(BattleSide side, int value) => (m_sideId, m_value) = (side.Id, value);

    /// <summary>
    /// Sealed, so subclasses fill in the overload with the side already found.
    /// </summary>
    protected sealed override void Apply() => Apply(GetSide(m_sideId), m_value);

    protected abstract void Apply(ClientBattleSide side, int value);
}

public sealed class LCSideGold : SideNumberCommand
{
    protected override void Apply(ClientBattleSide side, int value)
    {
        // Written before the call below, which carries no value: the indicator has to find the new
        // one in place.
        side.Gold = value;
        Panels.BattleIndicators.Resources.ResourceChanged();
    }
}

public sealed class LCSideIncome : SideNumberCommand
{
    protected override void Apply(ClientBattleSide side, int value)
    {
        side.Income = value;
        Panels.BattleIndicators.Resources.ResourceSpeedChanged();
    }
}

public sealed class LCSideIncomeUpkeeped : SideNumberCommand
{
    protected override void Apply(ClientBattleSide side, int value) => side.IncomeUpkeeped = value;
}

public sealed class LCSideEnergyDemand : SideNumberCommand
{
    protected override void Apply(ClientBattleSide side, int value)
    {
        // Demand and supply report through the same EnergyChanged, each after its own half is
        // written.
        side.EnergyDemand = value;
        Panels.BattleIndicators.Energy.EnergyChanged();
    }
}

public sealed class LCSideEnergySupply : SideNumberCommand
{
    protected override void Apply(ClientBattleSide side, int value)
    {
        side.EnergySupply = value;
        Panels.BattleIndicators.Energy.EnergyChanged();
    }
}

public sealed class LCSideControlPoints : InstantCommand, IInitiate<BattleSide, int, int>
{
    private int m_sideId, m_controlPoints, m_controlPointsMax;

    public void Initiate(BattleSide side, int used, int max) => (m_sideId, m_controlPoints, m_controlPointsMax) = (side.Id, used, max);

    protected override void Apply()
    {
        // Both numbers are set before the single notice, so the indicator does not meet a new
        // value beside an old maximum.
        var side = GetSide(m_sideId);
        (side.ControlPoints, side.ControlPointsMax) = (m_controlPoints, m_controlPointsMax);
        Panels.BattleIndicators.ControlPoints.ControlPointsChanged();
    }
}

/// <summary>Means something only for the own side.</summary>
public abstract class OwnSideCommand : InstantCommand
{
    /// <summary>
    /// Each subclass must set this in its Initiate; left alone it is 0, and the check below would
    /// test side 0.
    /// </summary>
    protected int m_sideId;

    protected sealed override void Apply()
    {
        if (IsOwnSide(m_sideId))
            Apply(ClientBattleContext.OwnSide);
    }

    protected abstract void Apply(ClientBattleSideOwn own);
}

public sealed class LCSideBuildingLimitations : OwnSideCommand, IInitiate<BattleSide, int, int, int>
{
    /// <summary>
    /// Order matters: Apply unpacks the tuple by position into barracks, factories and construction
    /// yards.
    /// </summary>
    private (int Barracks, int Factories, int ConstrYards) m_limits;

    public void Initiate(BattleSide side, int barracks, int factories, int constrYards) => (m_sideId, m_limits) = (side.Id, (barracks, factories, constrYards));

    protected override void Apply(ClientBattleSideOwn own) =>
        (own.BuildingLimitationsBarracks, own.BuildingLimitationsFactories, own.BuildingLimitationsConstrYards) = m_limits;
}

public sealed class LCSideButtonBuildBlink : OwnSideCommand, IInitiate<BattleSide, bool>
{
    private bool m_enabled;

    public void Initiate(BattleSide side, bool enabled) => (m_sideId, m_enabled) = (side.Id, enabled);

    /// <summary>
    /// The side itself is not needed; the base is used for its check, so another side's command
    /// leaves the button alone.
    /// </summary>
    protected override void Apply(ClientBattleSideOwn own) => Panels.ButtonBuildAction.SetBlinkEnabled(m_enabled);
}
