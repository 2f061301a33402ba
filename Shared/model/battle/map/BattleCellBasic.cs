/*
 * Holds the state of one point of the map and passes changes of its reservations, occupant and
 * pass class on to a PointGrid. Those three setters end in describe, which does nothing until
 * enter has attached a grid. Back, Height, Level and Skirts are plain values that the grid is not
 * told about.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>What a cell and a cross-cell have in common.</summary>
public partial class BattleCellBasic : StoneCrowSerializable
{
    private BattleCrosscell cellSched;
    private Dynamic dynamic;
    private sbyte pass;
    private PointGrid grid;
    private int index;
    private bool isCorner;

    public sbyte Back { get; set; }

    public BattleCrosscell CellSched
    {
        get => cellSched;
        set
        {
            cellSched = value;
            describe();
        }
    }

    public Dynamic Dynamic
    {
        get => dynamic;
        set
        {
            dynamic = value;
            describe();
        }
    }

    public short Height { get; set; }
    public sbyte Level { get; set; }

    public sbyte Pass
    {
        get => pass;
        set
        {
            pass = value;
            describe();
        }
    }

    public List<Dynamic> Skirts { get; set; }

    /// <summary>From now on the grid follows the point.</summary>
    internal void enter(PointGrid pointGrid, int pointIndex, bool cross)
    {
        grid = pointGrid;
        index = pointIndex;
        isCorner = cross;
        // Reports at once, because values set before the grid was attached have not reached it.
        describe();
    }

    private void describe() => grid?.update(this, index, isCorner);
}
