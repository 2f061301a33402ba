using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.commonchat;

public partial class CommonChatIgnoreAnswer : ConfirmationMessage
{
    public override int Type => 1362;

    public PublicProfile Profile { get; set; }
}
