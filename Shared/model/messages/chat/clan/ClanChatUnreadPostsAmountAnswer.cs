/*
 * Carries an unread clan post count back as the reply to ClanChatUnreadPostsAmountRequest, which
 * RequestType names.
 */
namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatUnreadPostsAmountAnswer : OutgoingMessage
{
    public override int Type => MessageTypes.CLAN_CHAT_UNREAD_POSTS_AMOUNT_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CHAT_UNREAD_POSTS_AMOUNT_REQUEST;

    public int UnreadClanPostsAmount { get; set; }
}
