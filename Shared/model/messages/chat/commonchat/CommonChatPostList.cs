using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatPostList : OutgoingMessage
{
    public override int Type => 1356;

    public List<CommonChatPost> Posts { get; set; }
    public ChatRoom Room { get; set; }
}
