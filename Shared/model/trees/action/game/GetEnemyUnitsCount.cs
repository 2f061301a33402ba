using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class GetEnemyUnitsCount : ActionNode
{
    public override int EntityType => 1564;

    public SharedInt SaveTo { get; set; }
    public int UnitType { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        SaveTo = tree.getSharedVariable(SaveTo);
    }

    /// <summary>Counts the living units of a kind, whatever their faction.</summary>
    public override int doTick(BlackBoard board)
    {
        int count = 0;
        foreach (BattleSide side in board.Battle.SidesOrdered)
        {
            if (side.Alliance != board.Side.Alliance)
            {
                count += countUnits(side);
            }
        }

        SaveTo.Value = count;
        return NodeRunningStatus.SUCCESS;
    }

    private int countUnits(BattleSide side)
    {
        int count = 0;
        foreach (Unit un in side.Units)
        {
            if (un is { Life: > 0 } && BattleAct.compareTypeId(un.UnType.Id, UnitType, true))
            {
                count++;
            }
        }

        return count;
    }
}
