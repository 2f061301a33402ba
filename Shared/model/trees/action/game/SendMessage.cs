using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class SendMessage : GameActionNode
{
    public override int EntityType => 1577;

    public sbyte ChatStyle { get; set; }
    public SharedInt StringId { get; set; }
    public SharedInt X { get; set; }
    public SharedInt Y { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        X = tree.getSharedVariable(X);
        Y = tree.getSharedVariable(Y);
        StringId = tree.getSharedVariable(StringId);
    }

    /// <summary>The message marks a place on the map if it names one. A beaten side says nothing.</summary>
    public override void execute(BlackBoard board, BattleSide side)
    {
        if (side.Hqs.Count == 0)
        {
            return;
        }

        int marker = X.Value >= 1 && Y.Value >= 1 ? ++board.Battle.Alliances[side.Alliance].ChatMarkerIndex : 0;
        board.Battle.CommandAdd.addCommandChatMessageSend(
            side.Id, StringId.Value, 0, marker, (short)X.Value, (short)Y.Value, null, ChatStyle, null, 0);
    }
}
