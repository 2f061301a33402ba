using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat;

public partial class RoommateChatBanNotification : OutgoingMessage
{
    public RoommateChatBanNotification()
    {
    }

    public RoommateChatBanNotification(int seconds, string message, PublicProfile roommate)
    {
        Seconds = seconds;
        Message = message;
        Roommate = roommate;
    }

    public override int Type => MessageTypes.ROOMMATE_CHAT_BAN_NOTIFICATION;

    public int Seconds { get; set; }
    [Text(TextKind.Bare)] public string Message { get; set; }
    public PublicProfile Roommate { get; set; }
}
