/*
 * Passes reads and writes on to a stream and keeps no bytes between calls. Runs of bytes are
 * validated, checked against the data or room available and then sent through InternalRead or
 * InternalWrite, in pieces where the other side is a stream or a buffer; a ClientByteBuffer does
 * the transfer itself. ReadedBytes and WritedBytes report what has moved, which lets
 * ClientNetworkStreamBuffer keep its own count in place of Length and Position. Once disposed, the
 * buffer refuses further transfers.
 */
using System.IO;

namespace com.stonecrow.common.network;

/// <summary>A buffer that reads and writes straight through a stream and holds no bytes itself.</summary>
public class ClientStreamBuffer : IClientBuffer, IDisposable
{
    /// <summary>
    /// Bounds the temporary array of a transfer, so a large count doesn't allocate as much memory.
    /// </summary>
    private const int LargestPiece = 4096;

    private readonly bool leaveOpen;
    /// <summary>
    /// Null once disposed. Open turns that into an exception, whereas the property Stream hands out
    /// the null.
    /// </summary>
    private Stream stream;

    public ClientStreamBuffer(Stream stream, bool leaveOpen)
    {
        ArgumentNullException.ThrowIfNull(stream);
        this.stream = stream;
        this.leaveOpen = leaveOpen;
    }

    public Stream Stream => stream;

    public bool LeaveOpen => leaveOpen;

    /// <summary>
    /// Needs a stream that can seek, as do Position and DataAvailable; a subclass over a socket
    /// must override them.
    /// </summary>
    public virtual int Length => (int)Open.Length;

    public virtual int Position
    {
        get => (int)Open.Position;
        set
        {
            if (value < 0 || value > Length)
            {
                throw new IndexOutOfRangeException("position=" + value + ", length=" + Length);
            }
            Open.Position = value;
        }
    }

    public virtual int DataAvailable => Length - Position;

    private Stream Open
    {
        get
        {
            ObjectDisposedException.ThrowIf(stream == null, "m_stream");
            return stream;
        }
    }

    public void SetLength(int length) => Open.SetLength(length);

    /// <summary>Called after bytes have been read, as is <see cref="WritedBytes"/> after bytes have been written.</summary>
    protected virtual void ReadedBytes(int count)
    {
    }

    /// <summary>
    /// Runs after the stream has accepted the bytes, so a write that throws isn't counted.
    /// </summary>
    protected virtual void WritedBytes(int count)
    {
    }

    /// <summary>A stream grows: every count is accepted.</summary>
    public virtual void CheckCanWriteToBuffer(int count)
    {
    }

    public virtual void CheckCanReadFromBuffer(int count)
    {
        // Runs before a byte is taken, so a request for more than is available leaves the stream
        // where it was.
        if (DataAvailable < count)
        {
            throw BufferArguments.Missing(DataAvailable, count);
        }
    }

    public byte ReadByte()
    {
        CheckCanReadFromBuffer(1);
        var value = Open.ReadByte();
        // The stream returns -1 at its end, so the value must be tested as an int; after the cast
        // it would look like the byte 255.
        if (value < 0)
        {
            throw EndOf(stream);
        }
        ReadedBytes(1);
        return (byte)value;
    }

    public int Read(byte[] destBuffer, int destOffset, int count)
    {
        BufferArguments.Destination(destBuffer, destOffset, count);
        // Must come before InternalRead, which takes zero received bytes for the end of the stream
        // and would throw.
        if (count == 0)
        {
            return 0;
        }
        CheckCanReadFromBuffer(count);
        return InternalRead(destBuffer, destOffset, count);
    }

    public int Read(Stream destStream, int count)
    {
        ArgumentNullException.ThrowIfNull(destStream);
        BufferArguments.NonNegative(count, nameof(count));
        if (count == 0)
        {
            return 0;
        }
        CheckCanReadFromBuffer(count);
        var piece = new byte[Math.Min(LargestPiece, count)];
        // A count of 10000 goes as 4096, 4096 and 1808. Pieces already written stay in destStream
        // if a later one fails.
        for (var left = count; left > 0;)
        {
            var size = InternalRead(piece, 0, Math.Min(piece.Length, left));
            destStream.Write(piece, 0, size);
            left -= size;
        }
        return count;
    }

    public int Read(IClientBuffer destBuffer, int count)
    {
        ArgumentNullException.ThrowIfNull(destBuffer);
        BufferArguments.NonNegative(count, nameof(count));
        if (count == 0)
        {
            return 0;
        }
        CheckCanReadFromBuffer(count);
        // The ClientByteBuffer pulls the bytes itself. Its Write must not call this overload back,
        // or the two would call each other without end.
        if (destBuffer is ClientByteBuffer)
        {
            destBuffer.Write(this, count);
            return count;
        }
        var piece = new byte[Math.Min(LargestPiece, count)];
        for (var left = count; left > 0;)
        {
            var size = InternalRead(piece, 0, Math.Min(piece.Length, left));
            destBuffer.Write(piece, 0, size);
            left -= size;
        }
        return count;
    }

    public int Read(IClientBuffer destBuffer) => Read(destBuffer, DataAvailable);

    public void WriteByte(byte value)
    {
        CheckCanWriteToBuffer(1);
        Open.WriteByte(value);
        WritedBytes(1);
    }

    public void Write(byte[] sourceBuffer, int sourceOffset, int count)
    {
        BufferArguments.Source(sourceBuffer, sourceOffset, count);
        if (count == 0)
        {
            return;
        }
        CheckCanWriteToBuffer(count);
        InternalWrite(sourceBuffer, sourceOffset, count);
    }

    public void Write(Stream sourceStream, int count)
    {
        ArgumentNullException.ThrowIfNull(sourceStream);
        BufferArguments.NonNegative(count, nameof(count));
        if (count == 0)
        {
            return;
        }
        CheckCanWriteToBuffer(count);
        var piece = new byte[Math.Min(LargestPiece, count)];
        for (var left = count; left > 0;)
        {
            var size = Math.Min(piece.Length, left);
            var received = sourceStream.ReadAtLeast(piece.AsSpan(0, size), size, throwOnEndOfStream: false);
            // With a count of 5000 and a source that ends after 4500, the first 4096 bytes are
            // written. The second piece wants 904 and gets 404, so it throws and those 404 are not
            // written.
            if (received < size)
            {
                throw received == 0 ? EndOf(sourceStream) : BufferArguments.CutShort(received, left);
            }
            InternalWrite(piece, 0, size);
            left -= size;
        }
    }

    public void Write(IClientBuffer sourceBuffer, int count)
    {
        ArgumentNullException.ThrowIfNull(sourceBuffer);
        BufferArguments.NonNegative(count, nameof(count));
        if (count == 0)
        {
            return;
        }
        CheckCanWriteToBuffer(count);
        // The mirror of the shortcut in Read: the source pushes its bytes into this buffer and
        // must use another overload than this one to do so.
        if (sourceBuffer is ClientByteBuffer)
        {
            sourceBuffer.Read(this, count);
            return;
        }
        var piece = new byte[Math.Min(LargestPiece, count)];
        for (var left = count; left > 0;)
        {
            var size = Math.Min(piece.Length, left);
            var received = sourceBuffer.Read(piece, 0, size);
            if (received < size)
            {
                throw BufferArguments.CutShort(received, left);
            }
            InternalWrite(piece, 0, size);
            left -= size;
        }
    }

    public void Write(IClientBuffer sourceBuffer) => Write(sourceBuffer, sourceBuffer.DataAvailable);

    /// <summary>
    /// Fills the whole count or throws, and callers rely on that. An override must also keep to it
    /// and call ReadedBytes for what it takes.
    /// </summary>
    protected virtual int InternalRead(byte[] destBuffer, int destOffset, int count)
    {
        var received = Open.ReadAtLeast(destBuffer.AsSpan(destOffset, count), count, throwOnEndOfStream: false);
        if (received == 0)
        {
            throw EndOf(stream);
        }
        // Reported even when the run is cut short, because these bytes have left the stream and a
        // subclass's count must follow.
        ReadedBytes(received);
        return received == count ? count : throw BufferArguments.CutShort(received, count);
    }

    private void InternalWrite(byte[] sourceBuffer, int sourceOffset, int count)
    {
        Open.Write(sourceBuffer, sourceOffset, count);
        WritedBytes(count);
    }

    /// <summary>
    /// Position and Length throw on a stream that can't seek, which would hide the real error, so
    /// they are added just where they can be read.
    /// </summary>
    protected static EndOfStreamException EndOf(Stream stream) => stream.CanSeek
        ? new EndOfStreamException("position=" + stream.Position + ", length=" + stream.Length)
        : new EndOfStreamException();

    public void Flush() => Open.Flush();

    public void Close() => Dispose();

    public virtual void Dispose()
    {
        var owned = leaveOpen ? null : stream;
        // Cleared before the stream is closed, so a second call finds nothing to do. With
        // leaveOpen the stream isn't flushed here either; call Flush first if it buffers.
        stream = null;
        owned?.Dispose();
        GC.SuppressFinalize(this);
    }

    public virtual void clear()
    {
        // Empties a stream that can seek, which must be writable for SetLength. For others, such
        // as a socket's, nothing is discarded.
        if (Open.CanSeek)
        {
            stream.Position = 0;
            stream.SetLength(0);
        }
    }

    public int size() => Length;

    public sbyte get() => (sbyte)ReadByte();

    public StoneCrowByteBuffer put(sbyte value)
    {
        // The cast keeps the bits: -1 is written as 255, and get turns 255 back into -1.
        WriteByte((byte)value);
        return this;
    }

    public string toStringBeforePosition() => throw BufferArguments.Unsupported("Method toStringBeforePosition()");
}
