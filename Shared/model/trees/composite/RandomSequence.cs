/*
 * Holds a list of child indexes and a running index for a composite node.
 */
namespace com.stonecrow.vyr.entities.bt.composite;

public partial class RandomSequence : Composite
{
    public override int EntityType => 1507;

    public List<int> ChildIdxList { get; set; }
    public int RunningIdx { get; set; }
}
