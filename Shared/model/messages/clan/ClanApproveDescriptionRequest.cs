/*
 * Submits a clan description for approval, separately from ClanDescriptionRequest, which has its
 * own type.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanApproveDescriptionRequest : Message
{
    public override int Type => MessageTypes.CLAN_APPROVE_DESCRIPTION_REQUEST;

    public string Description { get; set; }
}
