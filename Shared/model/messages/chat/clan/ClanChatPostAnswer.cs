using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatPostAnswer : ConfirmationMessage
{
    public override int Type => 1401;

    public ClanChatPost Post { get; set; }
}
