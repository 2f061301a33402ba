namespace com.stonecrow.vyr.entities.tms;

public partial class TMSBlockHeader : TMSBlock
{
    public override int EntityType => 39;

    public int Alignment { get; set; }
    public int FontSize { get; set; }
    public string Text { get; set; }
}
