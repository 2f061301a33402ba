/*
 * Holds the argument checks and exception factories that buffers share. The checks throw by
 * themselves; Missing, CutShort and Unsupported only build the exception, and the caller throws
 * it. Arrays are tested for null before their length is read, and offset and count for being
 * negative before they are compared with it.
 */
namespace com.stonecrow.common.network;

/// <summary>The checks that all buffers make before a byte moves.</summary>
internal static class BufferArguments
{
    public static void NonNegative(int value, string name)
    {
        if (value < 0)
        {
            throw new ArgumentOutOfRangeException(name, value, "Need a non-negative value");
        }
    }

    public static void Destination(byte[] destBuffer, int destOffset, int count)
    {
        ArgumentNullException.ThrowIfNull(destBuffer);
        NonNegative(destOffset, nameof(destOffset));
        NonNegative(count, nameof(count));
        // Subtracting the offset instead of adding it to the count avoids an overflow: length 10
        // and offset 8 leave 2, so a count of 3 is refused. An offset equal to the length passes
        // with a count of 0.
        if (destBuffer.Length - destOffset < count)
        {
            throw new ArgumentException("Destination buffer no contains free space of this length (length="
                + destBuffer.Length + ", offset=" + destOffset + ", count=" + count + ")");
        }
    }

    public static void Source(byte[] sourceBuffer, int sourceOffset, int count)
    {
        ArgumentNullException.ThrowIfNull(sourceBuffer);
        NonNegative(sourceOffset, nameof(sourceOffset));
        NonNegative(count, nameof(count));
        if (sourceBuffer.Length - sourceOffset < count)
        {
            throw new ArgumentException("Source buffer no contains data of this length (length="
                + sourceBuffer.Length + ", offset=" + sourceOffset + ", count=" + count + ")");
        }
    }

    public static Exception Missing(int available, int count) => new IndexOutOfRangeException(
        "Source buffer no contains data of this length (available=" + available + ", count=" + count + ")");

    /// <summary>
    /// For sources that ended early, after the received bytes were stored.
    /// </summary>
    public static Exception CutShort(int received, int required) => new System.IO.IOException(
        "Source buffer no contains data of this length (readed length=" + received + ", required length=" + required + ")");

    public static Exception Unsupported(string member) => new NotSupportedException(member + " is not supported");
}
