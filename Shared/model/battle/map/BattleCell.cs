namespace com.stonecrow.vyr.entities.battle;

/// <summary>A cell of the map with its cross-cell, the corner towards +x and +y.</summary>
public sealed partial class BattleCell : BattleCellBasic
{
    public const sbyte WH = 100;
    public const sbyte PASS_UNKNOWN = -1;
    public const sbyte PASS_GROUND = 0;
    public const sbyte PASS_SHORE = 1;
    public const sbyte PASS_WATER = 2;
    public const sbyte PASS_CLOSED = 3;
    public const sbyte PASS_FOREST = 4;

    public Dynamic Air { get; set; }
    public bool Build { get; set; }
    public BattleCrosscell CrossSched { get; set; }
    public BattleCellBasic Crosscell { get; set; }
    public Mine Mine { get; set; }

    // The reservations lie in CellSched and CrossSched; these places only remain in the format.
    public int SchedCount { get => 0; set { } }
    public int SchedFrom { get => 0; set { } }
    public int[] SchedTickFrom { get => null; set { } }
    public int[] SchedTickTo { get => null; set { } }
    public int SchedTo { get => 0; set { } }
    public Dynamic[] SchedUnit { get => null; set { } }
}
