namespace com.stonecrow.vyr.messages.clan;

public partial class ClanDonateSettingsRequest : Message
{
    public override int Type => 1276;

    public bool DonateAnonymous { get; set; }
    public bool DonateOff { get; set; }
}
