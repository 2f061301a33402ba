using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class ActiveBonusChest : ActionNode
{
    public override int EntityType => 1572;

    /// <summary>Takes the first chest at which a unit of the side stands.</summary>
    public override int doTick(BlackBoard board)
    {
        foreach (BonusChest chest in board.Battle.Chests)
        {
            if (BonusChestAct.isActive(board.Battle, chest, board.Side))
            {
                BonusChestAct.activateChest(board.Battle, chest, board.Side, false);
                break;
            }
        }

        return NodeRunningStatus.SUCCESS;
    }
}
