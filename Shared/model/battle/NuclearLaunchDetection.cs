/*
 * Records a launch by its building, coordinates, tick and a flag.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class NuclearLaunchDetection : StoneCrowSerializable
{
    public Building Bu { get; set; }
    public bool Ok { get; set; }
    public int Tick { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
