/*
 * Asks to join country chat; the type alone carries the meaning.
 */
namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatJoinRequest : Message
{
    public override int Type => MessageTypes.COUNTRY_CHAT_JOIN_REQUEST;
}
