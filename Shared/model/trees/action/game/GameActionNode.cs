using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.bt.action.game;

public abstract partial class GameActionNode : ActionNode
{
    public sbyte Difficulty { get; set; } = -1;
    public sbyte Fract { get; set; }
    public sbyte SideId { get; set; }

    /// <param name="side">The one that the node names, else that of the tree.</param>
    public abstract void execute(BlackBoard board, BattleSide side);

    public override int doTick(BlackBoard board)
    {
        BattleSide side = SideId <= 0 ? board.Side : board.Battle.Sides.GetValueOrDefault(SideId);
        if (side == null || !isMeant(board, Difficulty, board.Battle.Difficulty, Fract))
        {
            return NodeRunningStatus.FAILURE;
        }

        execute(board, side);
        return NodeRunningStatus.SUCCESS;
    }
}
