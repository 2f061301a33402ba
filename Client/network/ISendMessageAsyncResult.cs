namespace com.stonecrow.common.network;

/// <summary>Follows one message on its way. A completed result never changes again.</summary>
public interface ISendMessageAsyncResult : IAsyncResult
{
    SendMessageAsyncResultStatus ResultStatus { get; }
}

/// <summary>Told of every change of a result, on whatever thread reports it.</summary>
public delegate void SendMessageAsyncCallbackDelegate(ISendMessageAsyncResult result);
