/*
 * Holds a path in parallel arrays that share one index, of which the first Len entries are in use.
 * init empties it through Len alone, so what lies beyond Len is left over and mustn't be read.
 */
namespace com.stonecrow.vyr.entities.battle;

public sealed partial class PathCoordInfo : StoneCrowSerializable
{
    public PathCoordInfo()
    {
    }

    public PathCoordInfo(int size)
    {
        Pathe = [new short[size], new short[size]];
        Cross = new bool[size];
        Tick = new int[size];
    }

    public bool[] Cross { get; set; }
    public int Len { get; set; }
    public sbyte Obstacled { get; set; }
    public short[][] Pathe { get; set; }
    public int[] Tick { get; set; }
    public Wall Wall { get; set; }
    public int WallLen { get; set; }

    /// <summary>Empties the path; the arrays keep their contents.</summary>
    public void init()
    {
        Len = 0;
        Wall = null;
        Obstacled = 0;
    }
}
