namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatUnreadPostsAmountAnswer : OutgoingMessage
{
    public override int Type => 1410;

    public int UnreadClanPostsAmount { get; set; }
}
