/*
 * Converts between values and their bytes in a buffer, with Put for writing and Get for reading;
 * each method in one has its mirror in the other, and the two must change together. Both work on a
 * reference to a byte plus an offset and neither move a position nor check a bound, so the caller
 * must have made sure that the whole width lies inside the buffer. Floating point numbers and
 * dates are first turned into integers by the simple codecs.
 */
using System.Buffers.Binary;
using System.Runtime.CompilerServices;

namespace com.stonecrow.serialization;

/// <summary>
/// Writes values of fixed size at an offset from a place in a buffer, most significant byte
/// first. The machines that the game runs on all have the least significant one first.
/// </summary>
internal static class Put
{
    public static void Byte(ref byte at, int offset, sbyte value) => Unsafe.Add(ref at, offset) = (byte)value;

    public static void Boolean(ref byte at, int offset, bool value) =>
        Unsafe.Add(ref at, offset) = (byte)(value ? SimpleSerializer.YES : SimpleSerializer.NO);

    /// <summary>
    /// Reversing turns the machine's order into that of the buffer: 258, which is 0x0102, is stored
    /// as 01 02. The offset may be odd, hence the unaligned write.
    /// </summary>
    public static void Short(ref byte at, int offset, short value) =>
        Unsafe.WriteUnaligned(ref Unsafe.Add(ref at, offset), BinaryPrimitives.ReverseEndianness(value));

    public static void Int(ref byte at, int offset, int value) =>
        Unsafe.WriteUnaligned(ref Unsafe.Add(ref at, offset), BinaryPrimitives.ReverseEndianness(value));

    public static void Long(ref byte at, int offset, long value) =>
        Unsafe.WriteUnaligned(ref Unsafe.Add(ref at, offset), BinaryPrimitives.ReverseEndianness(value));

    /// <summary>
    /// Takes eight bytes, not four: the whole part, then the thousandths four bytes on.
    /// </summary>
    public static void Float(ref byte at, int offset, float value)
    {
        SimpleSerializer.Split(value, out int whole, out var thousandths);
        Int(ref at, offset, whole);
        Int(ref at, offset + 4, thousandths);
    }

    /// <summary>
    /// Takes sixteen bytes, as both parts are longs.
    /// </summary>
    public static void Double(ref byte at, int offset, double value)
    {
        SimpleSerializer.Split(value, out long whole, out var thousandths);
        Long(ref at, offset, whole);
        Long(ref at, offset + 8, thousandths);
    }

    public static void Date(ref byte at, int offset, DateTime value) =>
        Long(ref at, offset, SimpleSerializer.Milliseconds(value));
}

/// <summary>Reads what <see cref="Put"/> writes.</summary>
internal static class Get
{
    public static sbyte Byte(ref byte at, int offset) => (sbyte)Unsafe.Add(ref at, offset);

    /// <summary>
    /// Every byte other than YES reads as false, not just NO.
    /// </summary>
    public static bool Boolean(ref byte at, int offset) => Unsafe.Add(ref at, offset) == SimpleSerializer.YES;

    public static short Short(ref byte at, int offset) =>
        BinaryPrimitives.ReverseEndianness(Unsafe.ReadUnaligned<short>(ref Unsafe.Add(ref at, offset)));

    public static int Int(ref byte at, int offset) =>
        BinaryPrimitives.ReverseEndianness(Unsafe.ReadUnaligned<int>(ref Unsafe.Add(ref at, offset)));

    public static long Long(ref byte at, int offset) =>
        BinaryPrimitives.ReverseEndianness(Unsafe.ReadUnaligned<long>(ref Unsafe.Add(ref at, offset)));

    public static float Float(ref byte at, int offset) =>
        SimpleDeserializer.Join(Int(ref at, offset), Int(ref at, offset + 4));

    public static double Double(ref byte at, int offset) =>
        SimpleDeserializer.Join(Long(ref at, offset), Long(ref at, offset + 8));

    public static DateTime Date(ref byte at, int offset) => SimpleDeserializer.Date(Long(ref at, offset));
}
