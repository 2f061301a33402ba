/*
 * Asks to leave the clan; neither clan nor profile is named.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanLeaveRequest : Message
{
    public override int Type => MessageTypes.CLAN_LEAVE_REQUEST;
}
