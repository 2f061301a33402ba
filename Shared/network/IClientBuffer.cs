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
}

/// <summary>A buffer over an array that others may work on in place.</summary>
public interface IClientByteBuffer : IClientBuffer
{
    byte[] GetBuffer();

    ClientRangeByteBuffer GetRange(int rangePosition, int rangeLength);
}
