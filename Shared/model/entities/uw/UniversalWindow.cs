namespace com.stonecrow.vyr.entities.uw;

public partial class UniversalWindow : StoneCrowSerializable
{
    public UWBackground Background { get; set; }
    public bool Cached { get; set; }
    public bool CloseByTapBeside { get; set; }
    public List<UWElement> Elements { get; set; }
    public int Height { get; set; }
    public int Width { get; set; }
    public int wId { get; set; }
}
