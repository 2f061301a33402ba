/*
 * Gives the public reads and writes one fixed sequence, and leaves the copying to subclasses. A
 * read checks its arguments, then the bytes available, copies, and moves Position; a write checks
 * arguments and room, lets EnsureWrite enlarge the storage, copies, and calls
 * ShiftPositionAndLength. The Internal, CopyTo and CopyFrom methods leave this buffer's position
 * alone, so their callers must do the checking and moving. When a stream or buffer delivers less
 * than asked, the bytes that came are counted before Received throws.
 */
using System.IO;

namespace com.stonecrow.common.network;

/// <summary>
/// Checked reading, writing and copying over an array. No byte moves before all checks have passed.
/// </summary>
public abstract class AbstractClientBuffer : IClientBuffer, IDisposable
{
    public abstract int Length { get; }

    public abstract int Position { get; set; }

    public abstract int Capacity { get; set; }

    /// <summary>
    /// Bytes left to read, not room to write: at position 3 of length 10 it is 7, whatever the
    /// capacity.
    /// </summary>
    public int DataAvailable => Length - Position;

    public abstract void Dispose();

    /// <summary>Moves on after a write; the length follows when the write went past it.</summary>
    protected abstract void ShiftPositionAndLength(int count);

    /// <summary>
    /// Room counts from the position, so bytes already written may be overwritten: capacity 10 at
    /// position 7 takes 3. A negative count would pass, hence the argument checks before it.
    /// </summary>
    public virtual void CheckCanWriteToBuffer(int count)
    {
        var available = Capacity - Position;
        if (available < count)
        {
            throw new IndexOutOfRangeException("Destination buffer no contains free space of this length (available="
                + available + ", count=" + count + ")");
        }
    }

    public virtual void CheckCanReadFromBuffer(int count)
    {
        if (DataAvailable < count)
        {
            throw BufferArguments.Missing(DataAvailable, count);
        }
    }

    /// <summary>
    /// Does nothing for storage of fixed size; a growing buffer replaces its array here, after the
    /// check and before the copy.
    /// </summary>
    protected virtual void EnsureWrite(int count)
    {
    }

    // These work at the position and leave it where it is.
    protected abstract byte InternalReadByte();

    protected abstract void InternalWriteByte(byte value);

    protected abstract void CopyTo(byte[] destArray, int destOffset, int count);

    protected abstract void CopyTo(Stream destStream, int count);

    protected abstract void CopyTo(IClientBuffer destBuffer, int count);

    protected abstract void CopyFrom(byte[] sourceArray, int sourceOffset, int count);

    protected abstract int CopyFrom(Stream sourceStream, int count);

    protected abstract int CopyFrom(IClientBuffer sourceBuffer, int count);

    public virtual void Close()
    {
    }

    public abstract void clear();

    public abstract string toStringBeforePosition();

    public byte ReadByte()
    {
        CheckCanReadFromBuffer(1);
        var value = InternalReadByte();
        Position++;
        return value;
    }

    public int Read(byte[] destBuffer, int destOffset, int count)
    {
        BufferArguments.Destination(destBuffer, destOffset, count);
        if (count == 0)
        {
            return 0;
        }
        CheckCanReadFromBuffer(count);
        CopyTo(destBuffer, destOffset, count);
        // Moved last: if the copy throws, the position still points at the unread bytes.
        Position += count;
        return count;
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
        CopyTo(destStream, count);
        Position += count;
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
        CopyTo(destBuffer, count);
        Position += count;
        return count;
    }

    /// <summary>
    /// Copies all that is left; with nothing left it returns 0.
    /// </summary>
    public int Read(IClientBuffer destBuffer) => Read(destBuffer, DataAvailable);

    public void WriteByte(byte value)
    {
        CheckCanWriteToBuffer(1);
        EnsureWrite(1);
        InternalWriteByte(value);
        // The Position setter can't serve here, since ClientByteBuffer refuses a value past the
        // length, as when a byte is appended at position 4 of length 4.
        ShiftPositionAndLength(1);
    }

    public void Write(byte[] sourceBuffer, int sourceOffset, int count)
    {
        BufferArguments.Source(sourceBuffer, sourceOffset, count);
        // An empty write ends before the room check, so a full buffer accepts it.
        if (count == 0)
        {
            return;
        }
        CheckCanWriteToBuffer(count);
        EnsureWrite(count);
        CopyFrom(sourceBuffer, sourceOffset, count);
        ShiftPositionAndLength(count);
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
        EnsureWrite(count);
        Received(CopyFrom(sourceStream, count), count);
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
        EnsureWrite(count);
        Received(CopyFrom(sourceBuffer, count), count);
    }

    public void Write(IClientBuffer sourceBuffer) => Write(sourceBuffer, sourceBuffer.DataAvailable);

    private void Received(int received, int required)
    {
        // Moved on even when too little came, so the bytes already stored stay part of the buffer
        // when the exception leaves.
        ShiftPositionAndLength(received);
        if (received != required)
        {
            throw BufferArguments.CutShort(received, required);
        }
    }

    /// <summary>A copy of the bytes from the position to the end; the position stays.</summary>
    public byte[] ToArray()
    {
        if (DataAvailable == 0)
        {
            return [];
        }
        var bytes = new byte[DataAvailable];
        CopyTo(bytes, 0, bytes.Length);
        return bytes;
    }

    /// <summary>
    /// The cast keeps the bits: byte 200 comes out as -56, and put turns that back into 200.
    /// </summary>
    public sbyte get() => (sbyte)ReadByte();

    public StoneCrowByteBuffer put(sbyte value)
    {
        WriteByte((byte)value);
        return this;
    }

    public int size() => Length;
}
