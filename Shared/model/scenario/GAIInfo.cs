/*
 * Keeps the running state of the script's computer opponent: its bases, its position in the
 * script, and its loops and jumps. The lists and BasesAlive have no initial value, so init has to
 * run before they are used. It resets everything here except Side.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.gai;

public partial class GAIInfo : StoneCrowSerializable
{
    public const int BASES_ALIVE_COUNT = 10;
    public const int CONSTRUCTION_INTERVAL = 100;
    public const int RECONSTRUCTION_INTERVAL = 400;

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

    public void init()
    {
        Bases = [];
        BasesAlive = new bool[BASES_ALIVE_COUNT];
        // A new bool array is all false, which would make every base count as dead from the start.
        Array.Fill(BasesAlive, true);
        LoopPos = 0;
        LoopCount = 0;
        Tick = 0;
        Pos = 0;
        Frozen = false;
        MarkupPos = [];
        MarkupJumps = [];
    }
}
