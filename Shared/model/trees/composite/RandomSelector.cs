namespace com.stonecrow.vyr.entities.bt.composite;

public partial class RandomSelector : Composite
{
    public override int EntityType => 1506;

    public List<int> ChildIdxList { get; set; }
    public int RunningIdx { get; set; }
}
