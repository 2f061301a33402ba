/*
 * Turns bytes back into numbers, texts, dates and collections. Larger values are built from
 * deserializeChar, and each method moves the position of the buffer it is given, so calls have to
 * follow the order in which the values were written. Arrays go through ReadArray, which checks the
 * count before it allocates; sets and lists grow in Read, and booleans are unpacked from bits.
 * Nothing is remembered between calls except that position.
 */
namespace com.stonecrow.serialization;

/// <summary>Reads what <see cref="SimpleSerializer"/> writes.</summary>
public static class SimpleDeserializer
{
    /// <summary>The value that would follow is absent.</summary>
    public const sbyte NULL_REFERENCE = -1;

    /// <summary>A value follows.</summary>
    public const sbyte NOT_NULL_REFERENCE = -2;

    /// <summary>The number of an object follows.</summary>
    public const sbyte SERIALIZABLE_REFERENCE = -3;

    /// <summary>The largest number of elements that is read where a collection has no limit of its own.</summary>
    public const int COLLECTION_MAX_SIZE = 10000;

    /// <summary>
    /// Ticks from the start of year 1 to the start of 1970. Date adds them and
    /// SimpleSerializer.Milliseconds takes them off, so both have to use the same value.
    /// </summary>
    public const long TICKS_AT_EPOCH = 621355968000000000;
    public const long TICKS_PER_MILLISECOND = 10000;

    /// <summary>The zone in which dates without one are understood.</summary>
    public static readonly TimeZoneInfo TimeZone = TimeZoneInfo.Local;

    public static sbyte deserializeByte(StoneCrowByteBuffer buffer) => buffer.get();

    /// <summary>
    /// Only 1 reads as true; 0 and every other byte read as false.
    /// </summary>
    public static bool deserializeBoolean(StoneCrowByteBuffer buffer) => buffer.get() == SimpleSerializer.YES;

    public static char deserializeChar(StoneCrowByteBuffer buffer)
    {
        // get returns a signed byte, and the mask strips its sign extension: -1 becomes 255.
        // Without it, a negative low byte would fill the high half with ones.
        var high = buffer.get() & SimpleSerializer.BYTE_MASK;
        return (char)(high << 8 | buffer.get() & SimpleSerializer.BYTE_MASK);
    }

    /// <summary>
    /// The cast brings the sign back: 65535 becomes -1, which is how the length of a null text
    /// arrives.
    /// </summary>
    public static short deserializeShort(StoneCrowByteBuffer buffer) => (short)deserializeChar(buffer);

    public static int deserializeInt(StoneCrowByteBuffer buffer)
    {
        int high = deserializeChar(buffer);
        return high << 16 | deserializeChar(buffer);
    }

    public static long deserializeLong(StoneCrowByteBuffer buffer)
    {
        long high = deserializeInt(buffer);
        // The low half is a signed int that would spread its sign over the high half when widened.
        // Masked, high 0 and low -1 give 4294967295 instead of -1.
        return high << 32 | deserializeInt(buffer) & SimpleSerializer.INT_MASK;
    }

    public static float deserializeFloat(StoneCrowByteBuffer buffer)
    {
        var whole = deserializeInt(buffer);
        return Join(whole, deserializeInt(buffer));
    }

    public static double deserializeDouble(StoneCrowByteBuffer buffer)
    {
        var whole = deserializeLong(buffer);
        return Join(whole, deserializeLong(buffer));
    }

    public static DateTime deserializeDate(StoneCrowByteBuffer buffer) => Date(deserializeLong(buffer));

    public static string deserializeString(StoneCrowByteBuffer buffer)
    {
        var length = deserializeShort(buffer);
        // Any negative length means null; 0 gives a text without units.
        return length < 0 ? null : new string(ReadUnits(length, buffer));
    }

    public static LongString deserializeLongString(StoneCrowByteBuffer buffer)
    {
        // Two markers tell a missing LongString from one whose Value is null. Only if both
        // announce a value does a length follow, here a full int, so the limit of plain strings
        // doesn't apply.
        if (buffer.get() == NULL_REFERENCE)
        {
            return null;
        }
        return new LongString(buffer.get() == NULL_REFERENCE ? null : new string(ReadUnits(deserializeInt(buffer), buffer)));
    }

    public static byte[] deserializeBytes(StoneCrowByteBuffer buffer) => ReadArray(buffer, b => (byte)deserializeByte(b));

    public static HashSet<byte> deserializeBytesSet(StoneCrowByteBuffer buffer) =>
        Read(new HashSet<byte>(), buffer, b => (byte)deserializeByte(b));

    public static List<byte> deserializeBytesList(StoneCrowByteBuffer buffer) =>
        Read(new List<byte>(), buffer, b => (byte)deserializeByte(b));

    public static bool[] deserializeBooleans(StoneCrowByteBuffer buffer) => [.. deserializeBooleansList(buffer)];

    public static List<bool> deserializeBooleansList(StoneCrowByteBuffer buffer)
    {
        var values = new List<bool>();
        var count = deserializeShort(buffer);
        var bits = 0;
        for (var i = 0; i < count; i++)
        {
            // Every eighth value takes a new byte; the others shift the current one down by a bit.
            // A byte of 5 starts with true, false, true, and ten values use two bytes.
            bits = (i & 7) == 0 ? deserializeByte(buffer) : bits >> 1;
            values.Add((bits & 1) != 0);
        }
        return values;
    }

    public static char[] deserializeChars(StoneCrowByteBuffer buffer) => ReadArray(buffer, deserializeChar);

    public static HashSet<char> deserializeCharsSet(StoneCrowByteBuffer buffer) =>
        Read(new HashSet<char>(), buffer, deserializeChar);

    public static List<char> deserializeCharsList(StoneCrowByteBuffer buffer) =>
        Read(new List<char>(), buffer, deserializeChar);

    public static short[] deserializeShorts(StoneCrowByteBuffer buffer) => ReadArray(buffer, deserializeShort);

    public static HashSet<short> deserializeShortsSet(StoneCrowByteBuffer buffer) =>
        Read(new HashSet<short>(), buffer, deserializeShort);

    public static List<short> deserializeShortsList(StoneCrowByteBuffer buffer) =>
        Read(new List<short>(), buffer, deserializeShort);

    public static int[] deserializeInts(StoneCrowByteBuffer buffer) => ReadArray(buffer, deserializeInt);

    public static HashSet<int> deserializeIntsSet(StoneCrowByteBuffer buffer) =>
        Read(new HashSet<int>(), buffer, deserializeInt);

    public static List<int> deserializeIntsList(StoneCrowByteBuffer buffer) =>
        Read(new List<int>(), buffer, deserializeInt);

    /// <summary>Null unless the texts are announced by a value of -2.</summary>
    public static string[] deserializeStrings(StoneCrowByteBuffer buffer) =>
        deserializeInt(buffer) == NOT_NULL_REFERENCE ? ReadArray(buffer, deserializeString) : null;

    public static HashSet<string> deserializeStringsSet(StoneCrowByteBuffer buffer) =>
        Read(new HashSet<string>(), buffer, deserializeString);

    public static List<string> deserializeStringsList(StoneCrowByteBuffer buffer) =>
        Read(new List<string>(), buffer, deserializeString);

    /// <summary>
    /// The cast keeps the division from dropping the fraction: whole -1 and thousandths -500 give
    /// -0.5 + -1 = -1.5.
    /// </summary>
    internal static float Join(int whole, int thousandths) => thousandths / (float)SimpleSerializer.DECIMAL_SCALE + whole;

    internal static double Join(long whole, long thousandths) =>
        thousandths / (double)SimpleSerializer.DECIMAL_SCALE + whole;

    internal static DateTime Date(long milliseconds)
    {
        // The first and last millisecond that DateTime can hold. Checking them before the
        // multiplication keeps a bad value from overflowing the long or failing in the DateTime
        // constructor.
        const long first = -TICKS_AT_EPOCH / TICKS_PER_MILLISECOND;
        const long last = (3155378975999999999 - TICKS_AT_EPOCH) / TICKS_PER_MILLISECOND;
        if (milliseconds is < first or > last)
        {
            throw new StoneCrowRunTimeException("Illegal date (" + milliseconds + ")");
        }
        // The result is in UTC even if a local date was written; 0 gives the start of 1970.
        return new DateTime(milliseconds * TICKS_PER_MILLISECOND + TICKS_AT_EPOCH, DateTimeKind.Utc);
    }

    private static char[] ReadUnits(int count, StoneCrowByteBuffer buffer)
    {
        CheckCount(count, buffer);
        var units = new char[count];
        for (var i = 0; i < count; i++)
        {
            units[i] = deserializeChar(buffer);
        }
        return units;
    }

    private static T[] ReadArray<T>(StoneCrowByteBuffer buffer, Func<StoneCrowByteBuffer, T> read)
    {
        int count = deserializeShort(buffer);
        CheckCount(count, buffer);
        var values = new T[count];
        for (var i = 0; i < count; i++)
        {
            values[i] = read(buffer);
        }
        return values;
    }

    private static TCollection Read<TCollection, T>(TCollection values, StoneCrowByteBuffer buffer, Func<StoneCrowByteBuffer, T> read)
        where TCollection : ICollection<T>
    {
        // Nothing is sized by the count here; a negative one adds no elements.
        int count = deserializeShort(buffer);
        for (var i = 0; i < count; i++)
        {
            values.Add(read(buffer));
        }
        return values;
    }

    /// <summary>No array is made for more elements than there are bytes.</summary>
    private static void CheckCount(int count, StoneCrowByteBuffer buffer)
    {
        // With 10 bytes left, a count of 11 is refused before anything is allocated. A count of 10
        // passes whatever the size of the elements, since the limit reckons with one byte each.
        if (count < 0 || count > buffer.size() - buffer.Position)
        {
            throw new StoneCrowRunTimeException("Illegal collection length (" + count + ") position: " + buffer.Position);
        }
    }
}
