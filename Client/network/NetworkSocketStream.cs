/*
 * Wraps the blocking Read and Write of a network stream to stamp the time after bytes have passed;
 * disposing it leaves the socket open, as it does not own it.
 */
using System.Net.Sockets;

namespace com.stonecrow.common.network;

/// <summary>A socket's stream that knows when the last bytes passed, in either direction.</summary>
internal sealed class NetworkSocketStream(Socket socket) : NetworkStream(socket, ownsSocket: false)
{
    private long timeLastActivity = Utils.GetMilliTicks();

    public long TimeLastActivity => Interlocked.Read(ref timeLastActivity);

    public override int Read(byte[] buffer, int offset, int count)
    {
        int length = base.Read(buffer, offset, count);
        // A length of zero means the end of the stream, which is no activity.
        if (length > 0)
            Interlocked.Exchange(ref timeLastActivity, Utils.GetMilliTicks());
        return length;
    }

    public override void Write(byte[] buffer, int offset, int count)
    {
        if (count == 0)
            return;
        base.Write(buffer, offset, count);
        Interlocked.Exchange(ref timeLastActivity, Utils.GetMilliTicks());
    }
}
