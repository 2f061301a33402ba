/*
 * Asks to dismiss the clan; the message does not name which one.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanDismissRequest : Message
{
    public override int Type => MessageTypes.CLAN_DISMISS_REQUEST;
}
