using System.Runtime.InteropServices;
using com.stonecrow.common.network;

namespace LocalServer.Content;

/// <summary>A file that clients load over their connection and keep until its checksum changes.</summary>
internal sealed class ResourceFile(string name, byte[] bytes, string crc)
{
    /// <summary>Beyond this size clients refuse a file.</summary>
    public const int GreatestSize = 2_000_000;

    public ResourceInfo Info { get; } = new(name, false, crc);

    public byte[] Bytes => bytes;

    /// <summary>The bytes as they travel in a message.</summary>
    public sbyte[] Data { get; } = MemoryMarshal.Cast<byte, sbyte>(bytes).ToArray();

    public static byte[] BytesOf(IClientByteBuffer buffer) => buffer.GetBuffer().AsSpan(0, buffer.Length).ToArray();
}
