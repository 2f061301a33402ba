/*
 * Sets whether clan calls are available, together with the apply switch value.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallAvailabilityRequest : Message
{
    public override int Type => MessageTypes.CLAN_CALL_AVAILABILITY_REQUEST;

    public bool CallAvailable { get; set; }
    public int ApplySwitch { get; set; }
}
