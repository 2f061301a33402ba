/*
 * Adds build state, a mine, air use and a reservation schedule to the basic cell.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class BattleCell : BattleCellBasic
{
    public Dynamic Air { get; set; }
    public bool Build { get; set; }
    public BattleCrosscell CrossSched { get; set; }
    public BattleCellBasic Crosscell { get; set; }
    public Mine Mine { get; set; }
    public int SchedCount { get; set; }
    public int SchedFrom { get; set; }
    /// <summary>
    /// Null until assigned; together with SchedTickTo and SchedUnit it describes reservations by a
    /// shared index.
    /// </summary>
    public int[] SchedTickFrom { get; set; }
    public int[] SchedTickTo { get; set; }
    public int SchedTo { get; set; }
    public Dynamic[] SchedUnit { get; set; }
}
