using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatIgnoreAnswer : ConfirmationMessage
{
    public override int Type => 1457;

    public PublicProfile Profile { get; set; }
}
