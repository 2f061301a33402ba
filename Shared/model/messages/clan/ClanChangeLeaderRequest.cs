/*
 * Asks for a leadership change without naming a successor in the message.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanChangeLeaderRequest : Message
{
    public override int Type => MessageTypes.CLAN_CHANGE_LEADER_REQUEST;
}
