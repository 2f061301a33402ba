namespace com.stonecrow.vyr.entities.tms;

public partial class TMSButton : StoneCrowSerializable
{
    public TMSButtonAction[] Actions { get; set; }
    public string Caption { get; set; }
    public int Type { get; set; }
    public int Uid { get; set; }
}
