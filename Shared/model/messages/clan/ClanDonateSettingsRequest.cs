/*
 * Sets two independent donation options: donations off, and anonymous donations.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanDonateSettingsRequest : Message
{
    public override int Type => MessageTypes.CLAN_DONATE_SETTINGS_REQUEST;

    public bool DonateOff { get; set; }
    public bool DonateAnonymous { get; set; }
}
