/*
 * Carries the number of unread support chat posts.
 */
namespace com.stonecrow.vyr.messages.chat.support;

public partial class SupportChatUnreadCountNotification : OutgoingMessage
{
    /// <summary>
    /// Count stays 0 on this path, which looks the same as a real count of zero.
    /// </summary>
    public SupportChatUnreadCountNotification()
    {
    }

    public SupportChatUnreadCountNotification(int count)
    {
        Count = count;
    }

    public override int Type => MessageTypes.SUPPORT_CHAT_UNREAD_COUNT_NOTIFICATION;

    public int Count { get; set; }
}
