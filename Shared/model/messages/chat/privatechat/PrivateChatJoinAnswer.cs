using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatJoinAnswer : ConfirmationMessage
{
    public override int Type => 1321;

    public bool Finished { get; set; }
    public List<PrivateChatPost> Posts { get; set; }
}
