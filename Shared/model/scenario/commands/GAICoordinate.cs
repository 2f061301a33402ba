/*
 * A position with a delay and a gather value; its clone is a memberwise copy, enough for these
 * plain numbers.
 */
namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICoordinate : StoneCrowSerializable
{
    public short Delay { get; set; }
    public sbyte Gather { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public GAICoordinate cloneMe() => (GAICoordinate)MemberwiseClone();
}
