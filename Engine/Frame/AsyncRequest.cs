namespace Engine;

/// <summary>Work that ends in a later frame; routines may wait for it.</summary>
public abstract class AsyncRequest : PolledWait
{
    private protected AsyncRequest()
    {
    }

    public bool IsDone { get; private set; }
    public float Progress { get; internal set; }
    public Exception? Error { get; private set; }
    public override bool KeepWaiting => !IsDone;

    /// <summary>Ends the request; main thread only.</summary>
    internal void Finish(Exception? error = null)
    {
        Error = error;
        Progress = 1;
        IsDone = true;
    }
}
