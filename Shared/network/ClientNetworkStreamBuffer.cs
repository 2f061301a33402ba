using System.IO;
using System.Net.Sockets;
using System.Threading;
using com.stonecrow.common.utils;

namespace com.stonecrow.common.network;

/// <summary>
/// The stream of a connected socket behind the buffer interfaces. The owner declares how many bytes
/// it is about to move; a read waits until they have come, the time is up or another thread ends it.
/// </summary>
public class ClientNetworkStreamBuffer : ClientStreamBuffer
{
    private const int PollMicroseconds = 10_000;

    private readonly Socket socket;
    private int dataAvailable;
    private volatile bool isTerminated;

    public ClientNetworkStreamBuffer(Socket socket, Stream stream, bool leaveOpen)
        : base(stream, leaveOpen)
    {
        this.socket = socket;
        ReadTimeout = stream.CanTimeout ? stream.ReadTimeout : 0;
    }

    /// <summary>Raised on the reading thread after every piece that has come from the socket.</summary>
    public event Action OnReadedBytes;

    /// <summary>Milliseconds that one read may take from its start to its last byte.</summary>
    public int ReadTimeout { get; set; }

    /// <summary>The bytes that are declared and not yet moved.</summary>
    public override int DataAvailable => dataAvailable;

    public override int Length => throw BufferArguments.Unsupported("Getter of property Length");

    public override int Position
    {
        get => throw BufferArguments.Unsupported("Getter of property Position");
        set => throw BufferArguments.Unsupported("Setter of property Position");
    }

    public void SetDataAvailable(int value)
    {
        BufferArguments.NonNegative(value, nameof(value));
        dataAvailable = value;
    }

    /// <summary>Ends the read in progress and all later ones. Any thread may call it.</summary>
    public void Terminate() => isTerminated = true;

    public override void clear()
    {
        base.clear();
        dataAvailable = 0;
    }

    public override void Dispose()
    {
        isTerminated = true;
        base.Dispose();
    }

    protected override void ReadedBytes(int count)
    {
        dataAvailable -= count;
        OnReadedBytes?.Invoke();
    }

    protected override void WritedBytes(int count) => dataAvailable -= count;

    protected override int InternalRead(byte[] destBuffer, int destOffset, int count)
    {
        long startTime = Utils.GetMilliTicks();
        int remaining = count;
        while (remaining > 0)
        {
            if (isTerminated)
                throw new TerminatedException();
            if (Utils.GetMilliTicks() - startTime >= ReadTimeout)
                throw new TimeoutException("Read operation is aborted, the waiting time has expired (length=" +
                    count + ", remaining length=" + remaining + ")");
            // Waiting in the socket costs no processor time while a peer keeps a frame half sent.
            if (!socket.Poll(PollMicroseconds, SelectMode.SelectRead))
                continue;

            int length = Stream.Read(destBuffer, destOffset + count - remaining, remaining);
            if (length == 0)
                throw EndOf(Stream);
            ReadedBytes(length);
            remaining -= length;
        }
        return count;
    }
}
