/*
 * Holds the numbers of a squad zone, orientation included, as plain properties that accept any
 * value.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class SquadZone : StoneCrowSerializable
{
    public int Dx { get; set; }
    public int Dy { get; set; }
    public int H { get; set; }
    public short Orient { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
