/*
 * Answers whether two shared bools are equal, after doInitSharedVariables has swapped both for the
 * instances that the tree gives.
 */
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.condition;

public partial class CompareBool : Condition
{
    public override int EntityType => 1522;

    public SharedBool A { get; set; }
    public SharedBool B { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        A = tree.getSharedVariable(A);
        B = tree.getSharedVariable(B);
    }

    public override int doTick(BlackBoard board) => answer(A.Value == B.Value);
}
