/*
 * Compares two shared ints by the operator in Comp; doInitSharedVariables first swaps both for the
 * tree's instances, whose values are read anew at each tick.
 */
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.condition;

public partial class CompareInt : Condition
{
    public override int EntityType => 1521;

    public SharedInt A { get; set; }
    public SharedInt B { get; set; }
    public int Comp { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        A = tree.getSharedVariable(A);
        B = tree.getSharedVariable(B);
    }

    /// <summary>
    /// With A at 3 and B at 5, LESS answers true; a Comp that matches no case answers false.
    /// </summary>
    public override int doTick(BlackBoard board) => answer(Comp switch
    {
        CompareType.GREATER => A.Value > B.Value,
        CompareType.GREATEREQUAL => A.Value >= B.Value,
        CompareType.EQUAL => A.Value == B.Value,
        CompareType.NOTEQUAL => A.Value != B.Value,
        CompareType.LESS => A.Value < B.Value,
        CompareType.LESSEQUAL => A.Value <= B.Value,
        _ => false,
    });
}
