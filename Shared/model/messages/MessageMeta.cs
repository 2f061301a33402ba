namespace com.stonecrow.vyr.messages;

/// <summary>When a message began and ended to arrive, on the steady clock in milliseconds.</summary>
public class MessageMeta
{
    public long StartReceivingTimestamp { get; set; }

    public long EndReceivingTimestamp { get; set; }
}
