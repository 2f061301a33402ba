/*
 * Submits text to common chat, with an optional-looking receiver profile and two flags that
 * default to false when unset.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.commonchat;

[TextAlone]
public partial class CommonChatPostRequest : Message
{
    public override int Type => MessageTypes.COMMON_CHAT_POST_REQUEST;

    public PublicProfile Receiver { get; set; }
    public string Text { get; set; }
    public bool Free { get; set; }
    public bool NoFilter { get; set; }
}
