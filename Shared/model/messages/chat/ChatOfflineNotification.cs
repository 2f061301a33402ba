using com.stonecrow.common;
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat;

public partial class ChatOfflineNotification : OutgoingMessage
{
    public override int Type => 1360;

    public OrderedSet<PublicProfile> Profiles { get; set; }
}
