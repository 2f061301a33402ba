/*
 * Writes a side's income figure to the debug log: Initiate keeps the side's id and the number, and
 * Apply finds the side again by that id.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCAllianceFogChanged : InstantCommand, IInitiate<BattleAlliance>
{
    public void Initiate(BattleAlliance alliance) => throw Unbuilt.Yet;

    protected override void Apply() => throw Unbuilt.Yet;
}

public sealed class LCSideIncomeUpkeeped : InstantCommand, IInitiate<BattleSide, int>
{
    private int m_sideId, m_income;

    public void Initiate(BattleSide side, int income) => (m_sideId, m_income) = (side.Id, income);

    protected override void Apply() => SCDebug.Debug($"{GetSide(m_sideId)} {m_income}");
}
