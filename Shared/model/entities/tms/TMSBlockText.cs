namespace com.stonecrow.vyr.entities.tms;

public partial class TMSBlockText : TMSBlock
{
    public override int EntityType => 40;

    public int Alignment { get; set; }
    public int FontSize { get; set; }
    public string Text { get; set; }
}
