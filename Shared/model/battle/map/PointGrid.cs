namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// The points of a map, its cells and their corners, side by side: the terrain and the use of each in one byte, and
/// its reservations. Planning asks hundreds of points for one way, and the objects behind them lie far apart.
/// </summary>
internal sealed class PointGrid(int width, int height)
{
    // Above the terrain in the lowest bits.
    private const int PassBits = 7;
    private const int Claimed = 8;
    private const int Occupied = 16;
    private const int Fixed = 32;
    private const int Building = 64;

    private readonly byte[] cells = new byte[width * height];
    private readonly byte[] corners = new byte[width * height];
    private readonly BattleCrosscell[] cellRings = new BattleCrosscell[width * height];
    private readonly BattleCrosscell[] cornerRings = new BattleCrosscell[width * height];

    // From which tick on nobody is in the way at a point, as far as is known without opening its reservations.
    private readonly int[] cellsFreeFrom = new int[width * height];
    private readonly int[] cornersFreeFrom = new int[width * height];

    // The points of a blocked line bear their step number while detours are sought.
    private readonly sbyte[] marks = new sbyte[width * height];

    public byte stateOf(int x, int y, bool cross) => (cross ? corners : cells)[y * width + x];

    public BattleCrosscell ringOf(int x, int y, bool cross) => (cross ? cornerRings : cellRings)[y * width + x];

    public bool isFreeAt(int x, int y, bool cross, int tick) => tick >= (cross ? cornersFreeFrom : cellsFreeFrom)[y * width + x];

    public ref sbyte markAt(int x, int y) => ref marks[y * width + x];

    public void update(BattleCellBasic point, int index, bool cross)
    {
        byte state = (cross ? corners : cells)[index] = describe(point);
        int[] freeFrom = cross ? cornersFreeFrom : cellsFreeFrom;
        freeFrom[index] = state <= PassBits ? int.MinValue : int.MaxValue;
        point.CellSched?.reportTo(isOccupied(state) ? null : freeFrom, index);
        (cross ? cornerRings : cellRings)[index] = point.CellSched;
    }

    public static sbyte passOf(byte state) => (sbyte)(state & PassBits);

    public static bool isOccupied(byte state) => (state & Occupied) != 0;

    /// <summary>Whether something stands there that never moves.</summary>
    public static bool isFixed(byte state) => (state & Fixed) != 0;

    public static bool isBuilding(byte state) => (state & Building) != 0;

    private static byte describe(BattleCellBasic point)
    {
        int state = point.Pass & PassBits;
        state |= point.CellSched != null ? Claimed : 0;
        if (point.Dynamic != null)
        {
            state |= Occupied;
            state |= PathAct.isMobile(point.Dynamic) ? 0 : Fixed;
            state |= point.Dynamic.DynCategory == DynamicCategory.DYNAMIC_CATEGORY_BUILDING ? Building : 0;
        }

        return (byte)state;
    }
}
