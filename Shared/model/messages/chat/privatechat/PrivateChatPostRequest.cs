/*
 * Submits private chat text alone, naming neither room nor receiver.
 */
namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatPostRequest : Message
{
    public override int Type => MessageTypes.PRIVATE_CHAT_POST_REQUEST;

    public string Text { get; set; }
}
