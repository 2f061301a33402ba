using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.gai;

public partial class GAIInfo : StoneCrowSerializable
{
    public List<GAIInfoBase> Bases { get; set; }
    public bool[] BasesAlive { get; set; }
    public bool Frozen { get; set; }
    public int LoopCount { get; set; }
    public int LoopPos { get; set; }
    public List<GAIMarkupInfo> MarkupJumps { get; set; }
    public OrderedDictionary<int, int> MarkupPos { get; set; }
    public int Pos { get; set; }
    public int Side { get; set; }
    public int Tick { get; set; }
}
