/*
 * Holds one chest and the progress of its capture, both changed by BonusChestAct. The presence
 * arrays run parallel, indexed by side id, so the current and the last stay of a side share one
 * index.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

public partial class BonusChest : Dynamic
{
    public const sbyte TYPE_USUAL = 0;
    public const sbyte TYPE_BOX_BLUE = 1;
    public const sbyte TYPE_BOX_RED = 2;
    public const sbyte TYPE_BOX_GOLD = 3;
    public const sbyte TYPE_SPECIAL = 4;
    public const sbyte OCCUPATION_LAND = 0;
    public const sbyte OCCUPATION_SEA = 1;

    /// <summary>Masks over the occupations of units.</summary>
    public const sbyte OCC_LAND = 1;
    /// <summary>
    /// 36 has bits 2 and 5 set, so units of occupation 2 or 5 match chests at sea.
    /// </summary>
    public const sbyte OCC_SEA = 36;

    public override int EntityType => 13;

    public BonusChest()
    {
        DynCategory = 8;
    }

    public int[] Active { get; set; }
    public int[] ActiveFrom { get; set; }
    public int[] ActivePastFrom { get; set; }
    public int[] ActivePastTo { get; set; }
    public int Amount { get; set; }
    public int CaptureProgress { get; set; }
    public BattleSide CaptureSide { get; set; }
    /// <summary>
    /// Set on removal, which tells the capture loop not to step on.
    /// </summary>
    public bool Empty { get; set; }
    public sbyte Model { get; set; }
    public sbyte Occupation { get; set; }
    public sbyte Type { get; set; }
    public sbyte Visible { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
