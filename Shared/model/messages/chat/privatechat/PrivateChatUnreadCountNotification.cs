/*
 * Pushes a chat profile for an unread count update; there is no separate count property here.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatUnreadCountNotification : OutgoingMessage
{
    public PrivateChatUnreadCountNotification()
    {
    }

    /// <summary>
    /// Keeps the profile by reference.
    /// </summary>
    public PrivateChatUnreadCountNotification(ChatProfile chatProfile)
    {
        ChatProfile = chatProfile;
    }

    public override int Type => MessageTypes.PRIVATE_CHAT_UNREAD_COUNT_NOTIFICATION;

    public ChatProfile ChatProfile { get; set; }
}
