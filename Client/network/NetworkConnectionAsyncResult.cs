/*
 * Holds an outcome as a socket error code that reads InProgress until the first Complete call
 * replaces it; one lock covers that call and the creation of the wait handle.
 */
using System.Net.Sockets;

namespace com.stonecrow.common.network;

/// <summary>Completes once; whoever comes first decides the outcome.</summary>
internal sealed class NetworkConnectionAsyncResult : INetworkConnectionAsyncResult
{
    private readonly Lock syncRoot = new();
    private ManualResetEvent? asyncWaitHandle;
    private volatile int socketErrorCode = (int)SocketError.InProgress;
    private volatile bool isCompleted;

    public int SocketErrorCode => socketErrorCode;

    public bool IsCompleted => isCompleted;

    public WaitHandle AsyncWaitHandle
    {
        get
        {
            // A handle first asked for after completion starts out signalled, so a late waiter
            // does not block.
            lock (syncRoot)
                return asyncWaitHandle ??= new ManualResetEvent(isCompleted);
        }
    }

    public object? AsyncState => null;

    public bool CompletedSynchronously => false;

    public void Complete(int errorCode)
    {
        lock (syncRoot)
        {
            if (isCompleted)
                return;
            // The code is stored before the flag, so a reader without the lock that sees
            // IsCompleted also sees the final code.
            socketErrorCode = errorCode;
            isCompleted = true;
            asyncWaitHandle?.Set();
        }
    }
}
