/*
 * Carries a zone's placement, size and orientation as plain settable values that are not checked
 * on assignment.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class SquadZone : StoneCrowSerializable
{
    public const sbyte SQUAD_TYPE_LAND = 0;
    public const sbyte SQUAD_TYPE_WATER = 1;
    public const sbyte SQUAD_TYPE_AIR = 2;
    /// <summary>
    /// One past the highest type, as types run from 0 without gaps; a fourth type would take 3 and
    /// raise this to 4.
    /// </summary>
    public const sbyte SQUAD_TYPE_COUNT = 3;

    public int Dx { get; set; }
    public int Dy { get; set; }
    public int H { get; set; }
    public short Orient { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
