namespace com.stonecrow.vyr.messages;

/// <summary>A message from a server.</summary>
public abstract partial class OutgoingMessage : Message
{
    /// <summary>The type of the request that this message answers, or -1.</summary>
    public virtual int RequestType => -1;
}
