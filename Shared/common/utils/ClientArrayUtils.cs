using System.Collections.Frozen;
using System.IO;
using System.IO.Compression;
using System.Runtime.InteropServices;
using com.stonecrow.common.network;

namespace com.stonecrow.common.utils;

/// <summary>Bytes with and without sign, raw DEFLATE data, and texts of any collection.</summary>
public static class ClientArrayUtils
{
    public static readonly byte[] EmptyArrayByte = [];
    public static readonly string[] EmptyArrayString = [];
    public static readonly IReadOnlySet<int> EmptyHashSetInteger = FrozenSet<int>.Empty;
    public static readonly IReadOnlySet<string> EmptyHashSetString = FrozenSet<string>.Empty;

    public static sbyte[] BytesToSBytes(byte[] bytes) => MemoryMarshal.Cast<byte, sbyte>(bytes).ToArray();

    public static sbyte[] BytesToReversedSBytes(byte[] bytes)
    {
        var result = BytesToSBytes(bytes);
        Array.Reverse(result);
        return result;
    }

    public static byte[] SBytesToBytes(sbyte[] sbytes) => MemoryMarshal.Cast<sbyte, byte>(sbytes).ToArray();

    public static byte[] SBytesToReversedBytes(sbyte[] sbytes)
    {
        var result = SBytesToBytes(sbytes);
        Array.Reverse(result);
        return result;
    }

    /// <summary>Deflates all available bytes in pieces of the scratch buffer's length. The stream stays open.</summary>
    public static void ZipCompression(IClientBuffer inputBuffer, Stream outputBuffer, byte[] buffer)
    {
        using var deflater = new DeflateStream(outputBuffer, CompressionLevel.Optimal, true);
        while (inputBuffer.DataAvailable > 0)
        {
            var count = inputBuffer.Read(buffer, 0, Math.Min(inputBuffer.DataAvailable, buffer.Length));
            deflater.Write(buffer, 0, count);
        }
    }

    /// <summary>Inflates a whole stream and returns the number of bytes written. A full buffer ends it with an error.</summary>
    public static int ZipDecompress(Stream inputBuffer, IClientBuffer outputBuffer, byte[] buffer) => Inflate(inputBuffer, outputBuffer.Write, buffer);

    public static int ZipDecompress(Stream inputBuffer, Stream outputBuffer, byte[] buffer) => Inflate(inputBuffer, outputBuffer.Write, buffer);

    public static bool IsArraysEqual<T>(T[] a1, T[] a2) =>
        a1 == a2 || (a1 != null && a2 != null && a1.AsSpan().SequenceEqual(a2));

    public static void FillArray<T>(T[] a, T value) => a.AsSpan().Fill(value);

    /// <summary>The elements between brackets; a missing element leaves its place empty.</summary>
    public static string ToString<T>(ICollection<T> collection) =>
        collection == null ? "null" : "[" + string.Join(", ", collection) + "]";

    private static int Inflate(Stream input, Action<byte[], int, int> write, byte[] buffer)
    {
        using var inflater = new DeflateStream(input, CompressionMode.Decompress, true);
        var total = 0;
        for (int count; (count = inflater.Read(buffer, 0, buffer.Length)) > 0; total += count)
            write(buffer, 0, count);
        return total;
    }
}
