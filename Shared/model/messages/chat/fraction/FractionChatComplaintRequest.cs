/*
 * Files a complaint about a fraction chat post, sending the whole post object.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatComplaintRequest : Message
{
    public override int Type => MessageTypes.FRACTION_CHAT_COMPLAINT_REQUEST;

    public FractionChatPost Post { get; set; }
}
