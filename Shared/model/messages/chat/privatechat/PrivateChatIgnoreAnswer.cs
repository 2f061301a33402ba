using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatIgnoreAnswer : ConfirmationMessage
{
    public override int Type => 1339;

    public PublicProfile Participant { get; set; }
}
