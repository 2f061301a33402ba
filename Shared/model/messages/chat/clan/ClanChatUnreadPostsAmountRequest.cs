namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatUnreadPostsAmountRequest : Message
{
    public override int Type => 1409;

    public int LastClanPostId { get; set; }
}
