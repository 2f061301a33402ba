namespace com.stonecrow.vyr.messages.chat;

public partial class ChatBanNotification : OutgoingMessage
{
    public ChatBanNotification()
    {
    }

    public ChatBanNotification(int seconds, int message)
    {
        Seconds = seconds;
        Message = message;
    }

    public override int Type => MessageTypes.CHAT_BAN_NOTIFICATION;

    public int Seconds { get; set; }
    public int Message { get; set; }

    /// <summary>The player has just been banned.</summary>
    public static ChatBanNotification youHaveGotABan(int seconds) => new(seconds, 820);

    /// <summary>The player tried to post while banned.</summary>
    public static ChatBanNotification yourBanWillLong(int seconds) => new(seconds, 824);
}
