namespace com.stonecrow.common.network;

/// <summary>A message in the send queue, when it came there, and who wants to hear of it.</summary>
internal sealed class SendMessageInfo(Message message, SendMessageAsyncResult? asyncResult)
{
    public Message Message => message;

    public long Time { get; } = Utils.GetMilliTicks();

    public bool IsNumbered => message.ClientSequenceNumber != Message.NOT_ENUMERATED_MESSAGE;

    public void NotifyAsyncResult(SendMessageAsyncResultStatus status) => asyncResult?.Notify(status);

    public void CompleteAsyncResult(SendMessageAsyncResultStatus status) => asyncResult?.Complete(status);
}
