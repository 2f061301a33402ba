using com.stonecrow.common;
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat;

[TextFields]
public partial class ChatOfflineNotification : OutgoingMessage
{
    public override int Type => MessageTypes.COMMON_CHAT_OFFLINE_NOTIFICATION;

    public OrderedSet<PublicProfile> Profiles { get; set; }
}
