using System.IO;
using com.stonecrow.common.network;

namespace com.stonecrow.common.utils;

/// <summary>Moves bytes between streams and the client's buffers, and returns how many.</summary>
public static class StreamExtensions
{
    /// <summary>Moves the rest of the stream.</summary>
    public static int Read(this Stream stream, IClientBuffer destBuffer) => stream.Read(destBuffer, RestOf(stream));

    public static int Read(this Stream stream, IClientBuffer destBuffer, int length)
    {
        destBuffer.Write(stream, length);
        return length;
    }

    /// <summary>A new buffer with the rest of the stream, positioned at its end.</summary>
    public static IClientByteBuffer ReadAll(this Stream stream)
    {
        var count = RestOf(stream);
        var buffer = new ClientByteBuffer(count);
        stream.Read(buffer, count);
        return buffer;
    }

    public static int Write(this Stream stream, IClientBuffer sourceBuffer) => stream.Write(sourceBuffer, sourceBuffer.DataAvailable);

    public static int Write(this Stream stream, IClientBuffer sourceBuffer, int length)
    {
        sourceBuffer.Read(stream, length);
        return length;
    }

    private static int RestOf(Stream stream) => Utils.CheckedLongToInt(stream.Length - stream.Position);
}
