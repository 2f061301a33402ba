using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatHistoryAnswer : ConfirmationMessage
{
    public override int Type => 1331;

    public bool Finished { get; set; }
    public List<PrivateChatPost> Posts { get; set; }
}
