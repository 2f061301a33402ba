/*
 * Asks to take a clan bonus; the message does not specify which.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanTakeBonusRequest : Message
{
    public override int Type => MessageTypes.CLAN_TAKE_BONUS_REQUEST;
}
