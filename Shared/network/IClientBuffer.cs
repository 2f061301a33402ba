using System.IO;

namespace com.stonecrow.common.network;

/// <summary>A buffer that moves whole runs of bytes, all of them or none.</summary>
public interface IClientBuffer : StoneCrowByteBuffer
{
    int Length { get; }

    /// <summary>The bytes between the position and the end.</summary>
    int DataAvailable { get; }

    void CheckCanWriteToBuffer(int count);

    void CheckCanReadFromBuffer(int count);

    byte ReadByte();

    int Read(byte[] destBuffer, int destOffset, int count);

    int Read(Stream destStream, int count);

    int Read(IClientBuffer destBuffer, int count);

    void WriteByte(byte value);

    void Write(byte[] sourceBuffer, int sourceOffset, int count);

    void Write(Stream sourceStream, int count);

    void Write(IClientBuffer sourceBuffer, int count);

    void Close();

    // What no buffer of the client offers.
    sbyte StoneCrowByteBuffer.get(int position) => throw BufferArguments.Unsupported("Method get(int)");

    StoneCrowByteBuffer StoneCrowByteBuffer.put(sbyte value, int position) =>
        throw BufferArguments.Unsupported("Method put(sbyte, int)");

    StoneCrowByteBuffer StoneCrowByteBuffer.put(StoneCrowByteBuffer source) =>
        throw BufferArguments.Unsupported("Method put(StoneCrowByteBuffer)");

    int StoneCrowByteBuffer.Limit
    {
        get => throw BufferArguments.Unsupported("Getter of property Limit");
        set => throw BufferArguments.Unsupported("Setter of property Limit");
    }

    void StoneCrowByteBuffer.flip() => throw BufferArguments.Unsupported("Method flip()");

    StoneCrowByteBuffer StoneCrowByteBuffer.mark() => throw BufferArguments.Unsupported("Method mark()");

    StoneCrowByteBuffer StoneCrowByteBuffer.reset() => throw BufferArguments.Unsupported("Method reset()");

    StoneCrowByteBuffer StoneCrowByteBuffer.duplicate() => throw BufferArguments.Unsupported("Method duplicate()");
}

/// <summary>A buffer over an array that others may work on in place.</summary>
public interface IClientByteBuffer : IClientBuffer
{
    byte[] GetBuffer();

    ClientRangeByteBuffer GetRange(int rangePosition, int rangeLength);
}
