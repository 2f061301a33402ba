using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt;

public partial class BehaviorTree : StoneCrowSynthetic, StoneCrowSerializable
{
    public int EntityType => 1500;

    public BlackBoard Board { get; set; }
    public BaseNode Root { get; set; }
    public bool SubTr { get; set; }
    public List<BehaviorTree> SubTrees { get; set; }
    public List<SharedVariable> Variables { get; set; }
}
