namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallAvailabilityAnswer : ConfirmationMessage
{
    public override int Type => 2016;

    public int ApplySwitch { get; set; }
    public bool CallAvailable { get; set; }
}
