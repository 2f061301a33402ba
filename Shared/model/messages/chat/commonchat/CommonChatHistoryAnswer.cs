using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatHistoryAnswer : ConfirmationMessage
{
    public override int Type => 1355;

    public bool Finished { get; set; }
    public List<CommonChatPost> Posts { get; set; }
}
