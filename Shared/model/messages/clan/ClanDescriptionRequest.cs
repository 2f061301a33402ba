/*
 * Submits a clan description; ClanApproveDescriptionRequest is the separate approval step.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanDescriptionRequest : Message
{
    public override int Type => MessageTypes.CLAN_DESCRIPTION_REQUEST;

    public string Description { get; set; }
}
