/*
 * Files a complaint about a common chat post, sending the whole post object.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatComplaintRequest : Message
{
    public override int Type => MessageTypes.COMMON_CHAT_COMPLAINT_REQUEST;

    public CommonChatPost Post { get; set; }
}
