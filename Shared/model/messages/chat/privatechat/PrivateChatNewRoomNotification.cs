/*
 * Announces a new private room by passing on a chat profile, without naming a request.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.privatechat;

public partial class PrivateChatNewRoomNotification : OutgoingMessage
{
    public PrivateChatNewRoomNotification()
    {
    }

    /// <summary>
    /// Keeps the reference it is given, not a copy.
    /// </summary>
    public PrivateChatNewRoomNotification(ChatProfile profile)
    {
        Profile = profile;
    }

    public override int Type => MessageTypes.PRIVATE_CHAT_NEW_ROOM_NOTIFICATION;

    public ChatProfile Profile { get; set; }
}
