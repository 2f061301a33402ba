using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatHistoryAnswer : ConfirmationMessage
{
    public override int Type => 1385;

    public bool Finished { get; set; }
    public List<SupportChatPost> Posts { get; set; }
}
