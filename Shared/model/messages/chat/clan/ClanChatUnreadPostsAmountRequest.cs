/*
 * Asks for the unread clan post count, measured against LastClanPostId.
 */
namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatUnreadPostsAmountRequest : Message
{
    public override int Type => MessageTypes.CLAN_CHAT_UNREAD_POSTS_AMOUNT_REQUEST;

    public int LastClanPostId { get; set; }
}
