using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat;

public partial class RoommateChatBanNotification : OutgoingMessage
{
    public override int Type => 1304;

    public string Message { get; set; }
    public PublicProfile Roommate { get; set; }
    public int Seconds { get; set; }
}
