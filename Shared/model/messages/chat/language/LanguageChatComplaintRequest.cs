/*
 * Files a complaint about a language chat post, sending the whole post object.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatComplaintRequest : Message
{
    public override int Type => MessageTypes.LANGUAGE_CHAT_COMPLAINT_REQUEST;

    public LanguageChatPost Post { get; set; }
}
