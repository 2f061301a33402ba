namespace com.stonecrow.vyr.entities.tms;

public partial class TMSWindow : StoneCrowSerializable
{
    public TMSBlock[] Blocks { get; set; }
    public int Width { get; set; }
}
