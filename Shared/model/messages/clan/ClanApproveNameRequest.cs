/*
 * Submits a clan name for checking, separately from creating or renaming a clan.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanApproveNameRequest : Message
{
    public override int Type => MessageTypes.CLAN_APPROVE_NAME_REQUEST;

    public string Name { get; set; }
}
