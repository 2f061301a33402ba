namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallAvailabilityRequest : Message
{
    public override int Type => 2015;

    public int ApplySwitch { get; set; }
    public bool CallAvailable { get; set; }
}
