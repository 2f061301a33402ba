/*
 * Files a complaint about a country chat post, sending the whole post object.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatComplaintRequest : Message
{
    public override int Type => MessageTypes.COUNTRY_CHAT_COMPLAINT_REQUEST;

    public CountryChatPost Post { get; set; }
}
