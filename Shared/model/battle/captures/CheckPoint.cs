/*
 * Holds a check point, the limits on who can take it and the progress of its capture, all run by
 * CheckPointAct. Active gives, by side id, the tick at which a presence ends. CaptureJumps leads
 * from side id to markup; a missing side means no jump.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities;

public partial class CheckPoint : Dynamic
{
    /// <summary>Bit t is set when check points of type t stand on their cell.</summary>
    public const int PLACE_ON_MAP = 65534;

    public const sbyte OCCUPATION_LAND = 0;
    public const sbyte OCCUPATION_SEA = 1;

    /// <summary>Masks over the occupations of units.</summary>
    public const sbyte OCC_LAND = 1;
    public const sbyte OCC_SEA = 36;

    public override int EntityType => 89;

    public CheckPoint()
    {
        DynCategory = 9;
    }

    public int[] Active { get; set; }
    public sbyte Base { get; set; }
    public OrderedDictionary<int, int> CaptureJumps { get; set; }
    public int CaptureProgress { get; set; }
    public BattleSide CaptureSide { get; set; }
    public GAICommandFlagJump Jump { get; set; }
    public int JumpTick { get; set; }
    public sbyte Model { get; set; }
    public sbyte Occupation { get; set; }
    public int Time { get; set; }
    /// <summary>
    /// Type 0 stands on no cell: 65534 has bits 1 to 15 set and bit 0 clear.
    /// </summary>
    public sbyte Type { get; set; }
    public sbyte UnState { get; set; }
    public sbyte Visible { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
