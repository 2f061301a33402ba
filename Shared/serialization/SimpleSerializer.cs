/*
 * Encodes values into a buffer in the form that SimpleDeserializer expects. Larger numbers are
 * split down to serializeChar, which puts two bytes. Most collections go through Write, which puts
 * the count and then hands each element to the method for its type, while booleans are packed into
 * bits. Fractions and dates are first turned into whole numbers by Split and Milliseconds. Calls
 * share no state but the position of the buffer.
 */
namespace com.stonecrow.serialization;

/// <summary>
/// Writes single values and short arrays, most significant byte first. Counts take 16 bits, so
/// what is longer than 32,767 is refused: it couldn't be read back.
/// </summary>
public static class SimpleSerializer
{
    public const sbyte NO = 0;
    public const sbyte YES = 1;
    public const int BYTE_MASK = 255;
    public const int CHAR_MASK = 65535;
    public const long INT_MASK = 4294967295;
    /// <summary>
    /// Split multiplies a fraction by this and Join divides by it, so both sides need the same
    /// value.
    /// </summary>
    public const int DECIMAL_SCALE = 1000;
    public const int STRING_LENGTH_MAX = 4194304;

    public static void serializeByte(int value, StoneCrowByteBuffer buffer) => buffer.put((sbyte)value);

    public static void serializeBoolean(bool value, StoneCrowByteBuffer buffer) => buffer.put(value ? YES : NO);

    public static void serializeChar(int value, StoneCrowByteBuffer buffer)
    {
        // The casts keep only the low eight bits, so whatever lies above the 16th bit is ignored.
        // That lets serializeInt pass its halves without a mask, and -1 becomes two bytes of -1,
        // which deserializeShort reads as -1 again.
        buffer.put((sbyte)(value >> 8));
        buffer.put((sbyte)value);
    }

    public static void serializeShort(int value, StoneCrowByteBuffer buffer) => serializeChar(value, buffer);

    public static void serializeInt(int value, StoneCrowByteBuffer buffer)
    {
        serializeChar(value >> 16, buffer);
        serializeChar(value, buffer);
    }

    public static void serializeLong(long value, StoneCrowByteBuffer buffer)
    {
        serializeInt((int)(value >> 32), buffer);
        serializeInt((int)value, buffer);
    }

    public static void serializeFloat(float value, StoneCrowByteBuffer buffer)
    {
        Split(value, out int whole, out var thousandths);
        serializeInt(whole, buffer);
        serializeInt(thousandths, buffer);
    }

    public static void serializeDouble(double value, StoneCrowByteBuffer buffer)
    {
        Split(value, out long whole, out var thousandths);
        serializeLong(whole, buffer);
        serializeLong(thousandths, buffer);
    }

    public static void serializeDate(DateTime value, StoneCrowByteBuffer buffer) => serializeLong(Milliseconds(value), buffer);

    public static void serializeString(string value, StoneCrowByteBuffer buffer)
    {
        if (value == null)
        {
            // A length of -1 marks null. No real text can produce it, as CheckLength stops at
            // 32,767.
            serializeChar(-1, buffer);
            return;
        }
        CheckLength(value);
        serializeChar(value.Length, buffer);
        foreach (var unit in value)
        {
            serializeChar(unit, buffer);
        }
    }

    public static void serializeLongString(LongString value, StoneCrowByteBuffer buffer)
    {
        // The first marker stands for the LongString and the second for its Value, so one that
        // holds null comes back as such and not as null itself. The length then takes an int, and
        // CheckLength isn't applied.
        buffer.put(value == null ? SimpleDeserializer.NULL_REFERENCE : SimpleDeserializer.NOT_NULL_REFERENCE);
        if (value == null)
        {
            return;
        }
        buffer.put(value.Value == null ? SimpleDeserializer.NULL_REFERENCE : SimpleDeserializer.NOT_NULL_REFERENCE);
        if (value.Value == null)
        {
            return;
        }
        serializeInt(value.Value.Length, buffer);
        foreach (var unit in value.Value)
        {
            serializeChar(unit, buffer);
        }
    }

    public static void serializeBytes(byte[] values, StoneCrowByteBuffer buffer) => serializeBytesCollection(values, buffer);

    public static void serializeBytesCollection(ICollection<byte> values, StoneCrowByteBuffer buffer) =>
        Write(values, buffer, static (value, b) => serializeByte(value, b));

    public static void serializeBooleans(bool[] values, StoneCrowByteBuffer buffer) =>
        serializeBooleansCollection(values, buffer);

    /// <summary>Eight values a byte, the first in the lowest bit.</summary>
    public static void serializeBooleansCollection(ICollection<bool> values, StoneCrowByteBuffer buffer)
    {
        WriteCount(values.Count, buffer);
        int bits = 0, count = 0;
        foreach (var value in values)
        {
            // Each value goes to the bit of its index modulo 8: true, false, true gives 1 + 4 = 5.
            bits |= (value ? 1 : 0) << (count & 7);
            if ((++count & 7) == 0)
            {
                serializeByte(bits, buffer);
                bits = 0;
            }
        }
        // Up to seven values may be left over: ten values give one full byte and one with two bits
        // in use. After a multiple of eight, zero included, there is nothing more to write.
        if ((count & 7) != 0)
        {
            serializeByte(bits, buffer);
        }
    }

    public static void serializeChars(char[] values, StoneCrowByteBuffer buffer) => serializeCharsCollection(values, buffer);

    public static void serializeCharsCollection(ICollection<char> values, StoneCrowByteBuffer buffer) =>
        Write(values, buffer, static (value, b) => serializeChar(value, b));

    public static void serializeShorts(short[] values, StoneCrowByteBuffer buffer) => serializeShortsCollection(values, buffer);

    public static void serializeShortsCollection(ICollection<short> values, StoneCrowByteBuffer buffer) =>
        Write(values, buffer, static (value, b) => serializeShort(value, b));

    public static void serializeInts(int[] values, StoneCrowByteBuffer buffer) => serializeIntsCollection(values, buffer);

    public static void serializeIntsCollection(ICollection<int> values, StoneCrowByteBuffer buffer) =>
        Write(values, buffer, serializeInt);

    public static void serializeLongs(long[] values, StoneCrowByteBuffer buffer) => serializeLongsCollection(values, buffer);

    public static void serializeLongsCollection(ICollection<long> values, StoneCrowByteBuffer buffer) =>
        Write(values, buffer, serializeLong);

    public static void serializeFloats(float[] values, StoneCrowByteBuffer buffer) => serializeFloatsCollection(values, buffer);

    public static void serializeFloatsCollection(ICollection<float> values, StoneCrowByteBuffer buffer) =>
        Write(values, buffer, serializeFloat);

    public static void serializeDoubles(double[] values, StoneCrowByteBuffer buffer) =>
        serializeDoublesCollection(values, buffer);

    public static void serializeDoublesCollection(ICollection<double> values, StoneCrowByteBuffer buffer) =>
        Write(values, buffer, serializeDouble);

    /// <summary>Numbers with a fraction travel as two whole ones, both with the sign of the value.</summary>
    internal static void Split(float value, out int whole, out int thousandths)
    {
        // Both casts cut toward zero: 3.25 gives 3 and 250, and -0.25 gives 0 and -250, so the
        // sign survives a whole part of 0. Digits beyond the thousandths are lost. The range isn't
        // checked, so the whole part has to fit an int.
        whole = (int)value;
        thousandths = (int)((value - whole) * DECIMAL_SCALE);
    }

    /// <summary>
    /// Works as for float, but the whole part may use the range of a long.
    /// </summary>
    internal static void Split(double value, out long whole, out long thousandths)
    {
        whole = (long)value;
        thousandths = (long)((value - whole) * DECIMAL_SCALE);
    }

    /// <summary>Milliseconds since 1970 began. A date without a zone is one of this device's zone.</summary>
    internal static long Milliseconds(DateTime value)
    {
        var ticks = value.Ticks;
        if (value.Kind != DateTimeKind.Utc)
        {
            // Local and unspecified dates are both taken as clock time in TimeZone: 01:00 at an
            // offset of two hours becomes 23:00 UTC of the day before.
            var offset = SimpleDeserializer.TimeZone.GetUtcOffset(DateTime.SpecifyKind(value, DateTimeKind.Unspecified));
            // Near either end of DateTime's range the offset could push the ticks outside it.
            // Clamped, the result stays within what SimpleDeserializer.Date accepts.
            ticks = Math.Clamp(ticks - offset.Ticks, DateTime.MinValue.Ticks, DateTime.MaxValue.Ticks);
        }
        return (ticks - SimpleDeserializer.TICKS_AT_EPOCH) / SimpleDeserializer.TICKS_PER_MILLISECOND;
    }

    internal static void CheckLength(string value)
    {
        // A length of 32,768 would be read as -32,768 and so as null, and the units after it would
        // be taken for the next values.
        if (value.Length > short.MaxValue)
        {
            throw new StoneCrowRunTimeException("Too long string (length=" + value.Length + ")");
        }
    }

    /// <summary>
    /// The count goes first because the reader needs it to know where the elements end. values must
    /// not be null, as no marker stands for a missing collection.
    /// </summary>
    private static void Write<T>(ICollection<T> values, StoneCrowByteBuffer buffer, Action<T, StoneCrowByteBuffer> write)
    {
        WriteCount(values.Count, buffer);
        foreach (var value in values)
        {
            write(value, buffer);
        }
    }

    private static void WriteCount(int count, StoneCrowByteBuffer buffer)
    {
        // Checked before anything is written, so a refused collection leaves the buffer as it was.
        if (count > short.MaxValue)
        {
            throw new StoneCrowRunTimeException("Too long collection (length=" + count + ")");
        }
        serializeShort(count, buffer);
    }
}
