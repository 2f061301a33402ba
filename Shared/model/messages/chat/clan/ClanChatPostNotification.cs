using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatPostNotification : OutgoingMessage
{
    public override int Type => 1402;

    public ClanChatPost Post { get; set; }
}
