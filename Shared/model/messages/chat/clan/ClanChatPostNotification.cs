using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatPostNotification : OutgoingMessage
{
    public ClanChatPostNotification()
    {
    }

    public ClanChatPostNotification(ClanChatPost post)
    {
        Post = post;
    }

    public override int Type => MessageTypes.CLAN_CHAT_POST_NOTIFICATION;

    public ClanChatPost Post { get; set; }
}
