using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.bt;

public abstract partial class Composite : ParentNode
{
    public override int NodeType => NodeTypes.TYPE_COMPOSITE;

    /// <summary>Runs the children in turn for as long as they end with one status.</summary>
    /// <param name="pos">The place of the first; afterwards that of the child which is still running, if there is one.</param>
    /// <param name="order">The children by place; absent for their own order.</param>
    protected int runWhile(BlackBoard board, int status, ref int pos, List<int> order = null)
    {
        for (int i = pos; i < Children.Count; i++)
        {
            int result = Children[order == null ? i : order[i]].execute(board);
            if (result == NodeRunningStatus.RUNNING)
            {
                pos = i;
            }

            if (result != status)
            {
                return result;
            }
        }

        return status;
    }

    /// <summary>Draws one random number for every child. The list goes on from its last order.</summary>
    protected static void shuffleChildren(List<int> order, Battle battle)
    {
        for (int k = order.Count - 1; k >= 0; k--)
        {
            int j = CheckAndCalc.getRandomInt(battle) % (k + 1);
            (order[j], order[k]) = (order[k], order[j]);
        }
    }
}
