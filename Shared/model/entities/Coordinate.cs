/*
 * Carries a pair of whole-number coordinates and a Crosscell flag.
 */
namespace com.stonecrow.vyr.entities;

public partial class Coordinate : StoneCrowSerializable
{
    public bool Crosscell { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
