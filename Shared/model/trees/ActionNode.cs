namespace com.stonecrow.vyr.entities.bt;

public abstract partial class ActionNode : BaseNode
{
    public override int NodeType => NodeTypes.TYPE_ACTION;

    /// <summary>Whether a node that may name one difficulty and one faction acts for the side.</summary>
    protected static bool isMeant(BlackBoard board, sbyte difficulty, int current, sbyte fract) =>
        (difficulty < 0 || difficulty == current) && (fract < 1 || fract == board.Side.Fract.Id);
}
