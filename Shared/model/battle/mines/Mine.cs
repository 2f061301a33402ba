/*
 * Holds the state of one mine, which the laying, sweeping and fog code reads and changes directly;
 * nothing here keeps the flags in step.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

/// <summary>A mine, laid or planned.</summary>
public sealed partial class Mine : Entity, IShooter
{
    public override int EntityType => 69;

    public sbyte Alliance { get; set; }
    public bool Detected { get; set; }
    public Unit Detecting { get; set; }
    public bool Hashed { get; set; }
    public short Life { get; set; }
    /// <summary>
    /// The next mine in the same hash bucket. It counts only while Hashed is set, as erasing leaves
    /// the old link.
    /// </summary>
    public Mine Next { get; set; }
    public bool Shown { get; set; }
    public BattleSide Side { get; set; }
    public MineType Type { get; set; }
    public bool Visible { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
