using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public abstract partial class GAIActionNode : ActionNode
{
    public sbyte Difficulty { get; set; } = -1;
    public sbyte Fract { get; set; }
    public sbyte SideId { get; set; }

    /// <summary>A new command from the fields of the node; the side is filled in afterwards.</summary>
    public abstract GAICommand createGAICommand(BlackBoard board);

    public override int doTick(BlackBoard board)
    {
        if (!isMeant(board, Difficulty, BehaviorAct.getDifficulty(board.Battle, board.Side), Fract))
        {
            return NodeRunningStatus.FAILURE;
        }

        executeCommand(board);
        return NodeRunningStatus.SUCCESS;
    }

    public virtual void executeCommand(BlackBoard board)
    {
        GAICommand command = createGAICommand(board);
        command.SideId = SideId >= 1 ? SideId : board.Side.Id;
        command.execute(board.Battle);
    }
}
