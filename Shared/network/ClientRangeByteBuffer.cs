/*
 * Reads and writes within a window of a byte array without copying it, so that a slice can be
 * worked on in place. Positions seen from outside count from the start of the window, while
 * absolutePosition is the index in the array itself. The copy and single-byte hooks work at that
 * index and leave it where it is; ShiftPositionAndLength is what moves it on. After Dispose,
 * access to the bytes throws.
 */
using System.IO;

namespace com.stonecrow.common.network;

/// <summary>A buffer over a part of an array that others share.</summary>
public class ClientRangeByteBuffer : AbstractClientBuffer, IClientByteBuffer
{
    private readonly int rangePosition;
    private readonly int rangeLength;
    private byte[] array;
    /// <summary>
    /// An index in the array, not in the range: with rangePosition 4, a Position of 3 is stored as
    /// 7.
    /// </summary>
    private int absolutePosition;
    private int length;

    public ClientRangeByteBuffer(byte[] buffer)
    {
        ArgumentNullException.ThrowIfNull(buffer);
        array = buffer;
        rangeLength = buffer.Length;
        length = buffer.Length;
    }

    public ClientRangeByteBuffer(byte[] buffer, int rangePosition, int rangeLength)
    {
        ArgumentNullException.ThrowIfNull(buffer);
        if (rangePosition < 0)
        {
            throw new IndexOutOfRangeException("Invalid rangePosition (rangePosition=" + rangePosition + ")");
        }
        if (rangeLength < 0)
        {
            throw new IndexOutOfRangeException("Invalid rangeLength (rangeLength=" + rangeLength + ")");
        }
        // The subtraction can't overflow, as the sum of two large values could. In an array of 10,
        // a range at 8 may hold 2 bytes, since 10 - 8 = 2; a start of 12 gives -2 and fails even
        // with a length of 0.
        if (rangeLength > buffer.Length - rangePosition)
        {
            throw new IndexOutOfRangeException("Invalid rangePosition and rangeLength (rangePosition=" + rangePosition
                + ", rangeLength=" + rangeLength + ", bufferLength=" + buffer.Length + ")");
        }
        array = buffer;
        this.rangePosition = rangePosition;
        this.rangeLength = rangeLength;
        absolutePosition = rangePosition;
        length = rangeLength;
    }

    public override int Length => length;

    public override int Position
    {
        get => absolutePosition - rangePosition;
        set
        {
            // A position equal to length is valid: it is the end, with nothing left to read.
            if (value < 0 || value > length)
            {
                throw new IndexOutOfRangeException("Invalid position (position=" + value + ", length=" + length + ")");
            }
            absolutePosition = rangePosition + value;
        }
    }

    public override int Capacity
    {
        get => rangeLength;
        set => throw BufferArguments.Unsupported("Setter of property Capacity");
    }

    /// <summary>The whole shared array, not only the range.</summary>
    public byte[] GetBuffer()
    {
        ObjectDisposedException.ThrowIf(array == null, "m_buffer");
        return array;
    }

    /// <summary>A range that starts relative to this one; it may end anywhere within the array.</summary>
    public ClientRangeByteBuffer GetRange(int rangePosition, int rangeLength) =>
        new(GetBuffer(), this.rangePosition + rangePosition, rangeLength);

    /// <summary>
    /// Drops the reference and leaves the array to those who share it. Length and Position still
    /// answer afterwards, since they don't touch it.
    /// </summary>
    public override void Dispose()
    {
        array = null;
        GC.SuppressFinalize(this);
    }

    /// <summary>Back to the start, with the whole range readable again.</summary>
    public override void clear()
    {
        absolutePosition = rangePosition;
        length = rangeLength;
    }

    protected override void ShiftPositionAndLength(int count)
    {
        absolutePosition += count;
        // Position already includes count here, so the order of these two lines matters: the
        // length grows just when the move has gone past it.
        length = Math.Max(length, Position);
    }

    protected override byte InternalReadByte() => GetBuffer()[absolutePosition];

    protected override void InternalWriteByte(byte value) => GetBuffer()[absolutePosition] = value;

    /// <summary>
    /// BlockCopy copes with overlap, so destArray may be the shared array itself.
    /// </summary>
    protected override void CopyTo(byte[] destArray, int destOffset, int count) =>
        Buffer.BlockCopy(GetBuffer(), absolutePosition, destArray, destOffset, count);

    protected override void CopyTo(Stream destStream, int count) => destStream.Write(GetBuffer(), absolutePosition, count);

    protected override void CopyTo(IClientBuffer destBuffer, int count) =>
        destBuffer.Write(GetBuffer(), absolutePosition, count);

    protected override void CopyFrom(byte[] sourceArray, int sourceOffset, int count) =>
        Buffer.BlockCopy(sourceArray, sourceOffset, GetBuffer(), absolutePosition, count);

    /// <summary>
    /// Keeps reading until count bytes have come. If the stream ends first, the smaller number is
    /// returned without an exception, so the caller must compare it with count.
    /// </summary>
    protected override int CopyFrom(Stream sourceStream, int count) =>
        sourceStream.ReadAtLeast(GetBuffer().AsSpan(absolutePosition, count), count, throwOnEndOfStream: false);

    protected override int CopyFrom(IClientBuffer sourceBuffer, int count) =>
        sourceBuffer.Read(GetBuffer(), absolutePosition, count);

    public override string ToString() => BufferText.Unsigned(GetBuffer().AsSpan(absolutePosition, DataAvailable));

    public string ToStringAsSByte() => BufferText.Signed(GetBuffer().AsSpan(absolutePosition, DataAvailable));

    /// <summary>
    /// Starts at the range, not at the array, and leaves the position unchanged.
    /// </summary>
    public override string toStringBeforePosition() => BufferText.Base64(GetBuffer().AsSpan(rangePosition, Position));
}
