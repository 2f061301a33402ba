/*
 * Implements the buffer over a managed array, with the base class doing the checks and this class
 * the copying. The state is the array, the position of the next byte and the length, where the
 * data ends. Codec methods such as Put and Take change the same fields directly, so a change to
 * their meaning must cover both ways in. Copying goes through GetBuffer, which throws once Dispose
 * has dropped the array.
 */
using System.IO;

namespace com.stonecrow.common.network;

/// <summary>
/// A buffer over one array of fixed size, which it shares with whoever gave it.
/// Always 0 &lt;= position &lt;= length &lt;= array length.
/// </summary>
public partial class ClientByteBuffer : AbstractClientBuffer, IClientByteBuffer
{
    /// <summary>
    /// Null after Dispose, and replaced by SetBuffer, so a reference taken earlier may be stale
    /// once the buffer has grown.
    /// </summary>
    private byte[] array;
    private int position;
    /// <summary>
    /// End of the readable data; OpenBody sets it to the end of a body's fields while the body is
    /// read, and CloseBody puts it back.
    /// </summary>
    private int length;

    public ClientByteBuffer(int capacity)
    {
        BufferArguments.NonNegative(capacity, nameof(capacity));
        // Length stays 0: there is room to write but nothing to read.
        array = new byte[capacity];
    }

    public ClientByteBuffer(byte[] buffer)
    {
        ArgumentNullException.ThrowIfNull(buffer);
        array = buffer;
        length = buffer.Length;
    }

    public ClientByteBuffer(byte[] buffer, int length)
    {
        ArgumentNullException.ThrowIfNull(buffer);
        if (length < 0 || length > buffer.Length)
        {
            throw new IndexOutOfRangeException("length=" + length + ", bufferLength=" + buffer.Length);
        }
        array = buffer;
        this.length = length;
    }

    public override int Length => length;

    public override int Position
    {
        get => position;
        set
        {
            if (value < 0 || value > length)
            {
                throw new IndexOutOfRangeException("position=" + value + ", length=" + length);
            }
            position = value;
        }
    }

    public override int Capacity
    {
        get => GetBuffer().Length;
        set => throw BufferArguments.Unsupported("Setter of property Capacity");
    }

    public virtual byte[] GetBuffer()
    {
        ObjectDisposedException.ThrowIf(array == null, "m_buffer");
        return array;
    }

    public void SetBuffer(byte[] buffer)
    {
        ArgumentNullException.ThrowIfNull(buffer);
        array = buffer;
        // Length first, as it limits the position: from length 8 and position 6, an array of 4
        // bytes makes both 4. The contents aren't carried over.
        length = Math.Min(length, buffer.Length);
        position = Math.Min(position, length);
    }

    public virtual ClientRangeByteBuffer GetRange(int rangePosition, int rangeLength) =>
        new(GetBuffer(), rangePosition, rangeLength);

    /// <summary>Lets go of the array, whose bytes stay as they are.</summary>
    public override void Dispose()
    {
        array = null;
        GC.SuppressFinalize(this);
    }

    public override void clear()
    {
        position = 0;
        length = 0;
    }

    protected override void ShiftPositionAndLength(int count)
    {
        // From position 9 of length 10, three bytes give 12 for both; from position 2 the length
        // stays 10.
        position += count;
        length = Math.Max(length, position);
    }

    protected override byte InternalReadByte() => GetBuffer()[position];

    protected override void InternalWriteByte(byte value) => GetBuffer()[position] = value;

    protected override void CopyTo(byte[] destArray, int destOffset, int count) =>
        Buffer.BlockCopy(GetBuffer(), position, destArray, destOffset, count);

    protected override void CopyTo(Stream destStream, int count) => destStream.Write(GetBuffer(), position, count);

    protected override void CopyTo(IClientBuffer destBuffer, int count) => destBuffer.Write(GetBuffer(), position, count);

    protected override void CopyFrom(byte[] sourceArray, int sourceOffset, int count) =>
        Buffer.BlockCopy(sourceArray, sourceOffset, GetBuffer(), position, count);

    /// <summary>
    /// Repeats short stream reads until count bytes are in; fewer come back only at the end of the
    /// stream, and the base class then throws.
    /// </summary>
    protected override int CopyFrom(Stream sourceStream, int count) =>
        sourceStream.ReadAtLeast(GetBuffer().AsSpan(position, count), count, throwOnEndOfStream: false);

    protected override int CopyFrom(IClientBuffer sourceBuffer, int count) => sourceBuffer.Read(GetBuffer(), position, count);

    public override string ToString() => BufferText.Unsigned(GetBuffer().AsSpan(position, length - position));

    public string ToStringAsSByte() => BufferText.Signed(GetBuffer().AsSpan(position, length - position));

    public override string toStringBeforePosition() => BufferText.Base64(GetBuffer().AsSpan(0, position));
}
