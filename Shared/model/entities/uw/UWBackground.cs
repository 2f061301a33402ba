namespace com.stonecrow.vyr.entities.uw;

public partial class UWBackground : StoneCrowSerializable
{
    public List<string> Url { get; set; }
    public sbyte hAlign { get; set; }
    public sbyte vAlign { get; set; }
}
