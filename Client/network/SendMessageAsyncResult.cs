namespace com.stonecrow.common.network;

/// <summary>Tells apart notifications, while the message is under way, and its final status.</summary>
internal sealed class SendMessageAsyncResult(object? asyncState, SendMessageAsyncCallbackDelegate? callback)
    : ISendMessageAsyncResult
{
    private readonly Lock syncRoot = new();
    private ManualResetEvent? asyncWaitHandle;
    private volatile SendMessageAsyncResultStatus resultStatus = SendMessageAsyncResultStatus.None;
    private volatile bool isCompleted;

    public SendMessageAsyncResultStatus ResultStatus => resultStatus;

    public bool IsCompleted => isCompleted;

    public WaitHandle AsyncWaitHandle
    {
        get
        {
            lock (syncRoot)
                return asyncWaitHandle ??= new ManualResetEvent(isCompleted);
        }
    }

    public object? AsyncState => asyncState;

    public bool CompletedSynchronously => false;

    public void Notify(SendMessageAsyncResultStatus status) => Report(status, isFinal: false);

    public void Complete(SendMessageAsyncResultStatus status) => Report(status, isFinal: true);

    private void Report(SendMessageAsyncResultStatus status, bool isFinal)
    {
        if (status == SendMessageAsyncResultStatus.None)
        {
            SCDebug.Error("Invalid resultStatus", new ClientEventPairList(0) { { CEParamNameS.Result, status } });
            return;
        }

        lock (syncRoot)
        {
            if (isCompleted || (!isFinal && status == resultStatus))
                return;
            resultStatus = status;
            isCompleted = isFinal;
            if (isFinal)
                asyncWaitHandle?.Set();
        }
        CallBack();
    }

    private void CallBack()
    {
        try
        {
            callback?.Invoke(this);
        }
        catch (Exception e)
        {
            SCDebug.Exception(e);
        }
    }
}
