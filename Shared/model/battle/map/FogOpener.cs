/*
 * Plain serialisable values of one opener: its alliance, position, extent, tick and whole-map
 * switch, none checked when set.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class FogOpener : StoneCrowSerializable
{
    public sbyte Alliance { get; set; }
    public int H { get; set; }
    public int Tick { get; set; }
    public int W { get; set; }
    public bool Wholemap { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
