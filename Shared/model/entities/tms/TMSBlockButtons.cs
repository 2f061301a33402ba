namespace com.stonecrow.vyr.entities.tms;

public partial class TMSBlockButtons : TMSBlock
{
    public override int EntityType => 38;

    public TMSButton[] Buttons { get; set; }
}
