/*
 * Asks to leave country chat; the type alone carries the meaning.
 */
namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatLeaveRequest : Message
{
    public override int Type => MessageTypes.COUNTRY_CHAT_LEAVE_REQUEST;
}
