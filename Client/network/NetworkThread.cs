using System.Net.Sockets;

namespace com.stonecrow.common.network;

/// <summary>
/// One half of a live connection on a thread of its own. Every error ends the thread; unless it was
/// told to end, it first reports the error to its connection. It is never started twice.
/// </summary>
internal abstract class NetworkThread
{
    // The units of a crowded battle lie in each other, hundreds deep, when its state travels.
    private const int StackSize = 64 << 20;

    private const int MinimizedIdleMilliseconds = 250;

    private readonly string name;
    private readonly Thread thread;
    private volatile bool isBusy;
    private volatile Type? lastMessageClass;
    private long timeLastMessages;

    protected NetworkThread(string name, Network network, NetworkSocket socket)
    {
        this.name = name;
        Network = network;
        Socket = socket;
        thread = new Thread(Run, StackSize) { Name = name, IsBackground = true };
    }

    public bool IsRunning => thread.IsAlive;

    /// <summary>Whether a message is on its way through this thread.</summary>
    public bool IsBusy
    {
        get => isBusy;
        protected set => isBusy = value;
    }

    /// <summary>The error that ended the thread.</summary>
    public Exception? Exception { get; private set; }

    /// <summary>The step that the thread is in, for diagnostics.</summary>
    public abstract string StateName { get; }

    /// <summary>When the last message began to pass; the greatest number after an error.</summary>
    public long TimeLastMessages
    {
        get => Interlocked.Read(ref timeLastMessages);
        protected set => Interlocked.Exchange(ref timeLastMessages, value);
    }

    /// <summary>The class of the last message that tells something about the session.</summary>
    public Type? LastMessageClass => lastMessageClass;

    /// <summary>What the log says of a frame that can't be written or read.</summary>
    protected abstract string SerializationFailure { get; }

    protected Network Network { get; }

    protected NetworkSocket Socket { get; }

    public virtual void Start() => thread.Start();

    /// <summary>Waits for the thread's end, and tells whether it came in time.</summary>
    public bool Join(TimeSpan timeout) => !thread.IsAlive || thread.Join(timeout);

    /// <summary>
    /// Ends the thread without a report. A message that is being decoded is still finished, or the
    /// codec's memory would miss a part of it.
    /// </summary>
    public virtual void Abort()
    {
        SCDebug.Warning(name + ".Abort...");
        IsBusy = false;
        Socket.Abort();
    }

    /// <summary>How long to wait for work. Work itself ends the wait, so a minimised game may look up rarely.</summary>
    protected static int IdleWait(int usualMilliseconds) => GameLoop.IsPaused ? MinimizedIdleMilliseconds : usualMilliseconds;

    /// <summary>Runs until there is nothing more to do.</summary>
    protected abstract void Cycle();

    /// <summary>Cleans up, whatever ended the thread.</summary>
    protected abstract void Finish();

    protected abstract void ReportException();

    protected void RememberMessage(Message message)
    {
        if (!Network.Settings.UnimportantMessageTypes.Contains(message.Type))
            lastMessageClass = message.GetType();
    }

    protected virtual void DoNetworkEvent(NetworkEventType eventType, int socketErrorCode)
    {
        TimeLastMessages = long.MaxValue;
        SCDebug.Debug(name + ".DoNetworkEvent::eventType=" + eventType + ", socketErrorCode=" + socketErrorCode);
        Network.DoNetworkEvent(eventType, socketErrorCode);
    }

    private void Run()
    {
        try
        {
            Cycle();
        }
        catch (Exception e)
        {
            Exception = e;
            if (!Socket.IsAborted)
                Report(e);
        }
        finally
        {
            IsBusy = false;
            Finish();
        }
    }

    private void Report(Exception exception)
    {
        try
        {
            if (exception is TerminatedException)
            {
                SCDebug.Warning(exception.ToString());
                return;
            }
            ReportException();
            Classify(exception);
        }
        catch (Exception e)
        {
            SCDebug.Critical(name + " unhandled exception", e);
        }
    }

    private void Classify(Exception exception)
    {
        switch (exception)
        {
            case NetworkSerializationException:
                SCDebug.Critical(SerializationFailure, exception);
                DoNetworkEvent(NetworkEventType.SerializationError, Network.SocketErrorException);
                break;
            case TimeoutException:
                SCDebug.Warning(exception.ToString());
                DoNetworkEvent(NetworkEventType.SocketError, Network.SocketErrorFailed);
                break;
            case SocketException socketException:
                ReportSocketError(name + " socket exception", socketException);
                break;
            case IOException { InnerException: SocketException socketException }:
                ReportSocketError(name + " IO exception as SocketException", socketException);
                break;
            case IOException:
                SCDebug.Critical(name + " IO exception", exception);
                DoNetworkEvent(NetworkEventType.SocketError, Network.SocketErrorException);
                break;
            case ObjectDisposedException:
                SCDebug.Critical(name + " exception", exception);
                DoNetworkEvent(NetworkEventType.SocketError, Network.SocketErrorException);
                break;
            default:
                SCDebug.Critical(name + " exception", exception);
                DoNetworkEvent(NetworkEventType.SerializationError, Network.SocketErrorException);
                break;
        }
    }

    private void ReportSocketError(string message, SocketException exception)
    {
        var eventType = Network.GetNetworkEventType((int)exception.SocketErrorCode);
        var parameters = new ClientEventPairList(0) { { CEParamNameS.SocketError, exception.SocketErrorCode } };
        if (eventType == NetworkEventType.ConnectionError)
            SCDebug.Warning(message, parameters, exception);
        else
            SCDebug.Exception(message, parameters, exception);
        DoNetworkEvent(eventType, (int)exception.SocketErrorCode);
    }
}
