/*
 * Queues a view command when an alliance's fog or a side's upkeeped income changes, without any
 * condition.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

public sealed partial class ClientCommandAdd
{
    public override void addCommandAllianceFogChanged(BattleAlliance alliance) => CreateCommand<LCAllianceFogChanged>().Send(alliance);

    public override void addCommandSideIncomeUpkeeped(BattleSide side, int income) => CreateCommand<LCSideIncomeUpkeeped>().Send(side, income);
}
