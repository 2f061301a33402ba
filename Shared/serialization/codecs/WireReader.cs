using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.serialization.serializers;

/// <summary>
/// The fields of one body on their way out of a buffer. A body that ends early leaves the
/// remaining fields of the record as its constructor made them.
/// </summary>
internal readonly ref struct WireReader(
    ClientByteBuffer source, SerializationContext context, SerializationLogger logger, object record)
{
    private const int FirstRoom = 64;

    /// <summary>Whether the body goes on.</summary>
    public bool More => source.DataAvailable > 0;

    /// <summary>
    /// The place of fields of fixed size that follow each other, and how many of their bytes the
    /// body has. Each digit of the sizes is the size of one field, g standing for 16.
    /// </summary>
    public ref byte Run(int size, string sizes, out int available)
    {
        available = source.DataAvailable;
        if (available < size)
        {
            return ref Rest(size, sizes, available);
        }
        available = size;
        return ref source.Take(size);
    }

    public ref byte Take(int size) => ref source.Take(size);

    public string String()
    {
        int length = Get.Short(ref source.Take(2), 0);
        return length < 0 ? null : Units(length);
    }

    public LongString LongString()
    {
        if (source.TakeByte() == SimpleDeserializer.NULL_REFERENCE)
        {
            return null;
        }
        return new LongString(source.TakeByte() == SimpleDeserializer.NULL_REFERENCE ? null : Units(source.TakeInt()));
    }

    /// <summary>
    /// Reads the number of elements; false when there is no collection. No more are announced
    /// than the body has room for, so that memory can be taken for them.
    /// </summary>
    public bool Count(int limit, int smallestElement, out int count)
    {
        count = source.TakeInt();
        if (count < -1 || count > limit)
        {
            throw new StoneCrowRunTimeException("Illegal collection length (" + count + ")" + Where());
        }
        if ((long)count * smallestElement > source.DataAvailable)
        {
            throw new StoneCrowRunTimeException("Cut collection (" + count + ")" + Where());
        }
        return count >= 0;
    }

    /// <summary>
    /// How many elements to make room for at first. Elements may hold collections in turn, and
    /// all these could claim the same bytes.
    /// </summary>
    public int Room(int count) => Math.Min(count, FirstRoom);

    public void Grow<T>(ref T[] items, int count) => Array.Resize(ref items, Math.Min(count, items.Length * 4));

    public void Bytes(Span<sbyte> values) => Data(values.Length).CopyTo(MemoryMarshal.AsBytes(values));

    public void Booleans(Span<bool> values)
    {
        var data = Data(values.Length);
        for (var i = 0; i < values.Length; i++)
        {
            values[i] = data[i] == SimpleSerializer.YES;
        }
    }

    public void Shorts(Span<short> values) =>
        BinaryPrimitives.ReverseEndianness(MemoryMarshal.Cast<byte, short>(Data(2 * values.Length)), values);

    public void Ints(Span<int> values) =>
        BinaryPrimitives.ReverseEndianness(MemoryMarshal.Cast<byte, int>(Data(4 * values.Length)), values);

    /// <summary>An entity, by the codec of the field's declared type.</summary>
    public Entity Entity(int codec)
    {
        var deserializer = context.Deserializers.At(codec)
            ?? throw new StoneCrowRunTimeException("entityDeserializers.get(" + CodecRegistry.EntityNames[codec] + ") == null" + Where());
        return deserializer.deserialize(source, context, logger);
    }

    /// <summary>An object, by the codec of the field's declared type.</summary>
    public object Object(int codec)
    {
        var deserializer = context.ObjectDeserializers.At(codec)
            ?? throw new StoneCrowRunTimeException("objectDeserializers.get(" + CodecRegistry.ObjectNames[codec] + ") == null" + Where());
        return deserializer.deserialize(source, context, logger);
    }

    /// <summary>An entity with its type number in front.</summary>
    public Entity AnyEntity(string declared)
    {
        if (source.TakeByte() != SimpleDeserializer.NOT_NULL_REFERENCE)
        {
            return null;
        }
        var deserializer = context.SyntheticDeserializers[source.TakeInt()]
            ?? throw new StoneCrowRunTimeException("entityDeserializers.get(" + declared + ") == null" + Where());
        return deserializer.deserialize(source, context, logger);
    }

    /// <summary>An object with its type number in front.</summary>
    public object AnyObject(string declared)
    {
        if (source.TakeByte() != SimpleDeserializer.NOT_NULL_REFERENCE)
        {
            return null;
        }
        var deserializer = context.SyntheticObjectDeserializers[source.TakeInt()]
            ?? throw new StoneCrowRunTimeException("objectDeserializers.get(" + declared + ") == null" + Where());
        return deserializer.deserialize(source, context, logger);
    }

    /// <summary>A message with its type in front.</summary>
    public Message Message()
    {
        if (source.TakeByte() != SimpleDeserializer.NOT_NULL_REFERENCE)
        {
            return null;
        }
        var type = source.TakeInt();
        var deserializer = context.MessageDeserializers[type]
            ?? throw new StoneCrowRunTimeException("messageDeserializerInt=" + type + Where());
        return deserializer.deserialize(source, context, logger);
    }

    /// <summary>The value as the type that the field declares. The wire may have named any other.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public T As<T>(object value)
        where T : class => value as T ?? (value == null ? null : throw Wrong(typeof(T), value));

    /// <summary>The value as a key, which can't be absent.</summary>
    public T Key<T>(T value)
        where T : class => value ?? throw new StoneCrowRunTimeException("Absent key" + Where());

    private StoneCrowRunTimeException Wrong(Type expected, object value) =>
        new("Wrong type (expectedClass=" + expected.Name + ", actualClass=" + value.GetType().Name + ")" + Where());

    private string Where() => source.Where() + " entity: " + Text();

    private string Text()
    {
        try
        {
            return record.ToString();
        }
        catch (Exception)
        {
            // The record is half read, its text may miss what isn't there yet.
            return record.GetType().Name;
        }
    }

    private ref byte Rest(int size, string sizes, int available)
    {
        var end = 0;
        for (var i = 0; end < available; i++)
        {
            end += sizes[i] == 'g' ? 16 : sizes[i] - '0';
        }
        if (end != available)
        {
            throw new StoneCrowRunTimeException("Cut field" + Where());
        }
        var rest = new byte[size];
        Data(available).CopyTo(rest);
        return ref rest[0];
    }

    private ReadOnlySpan<byte> Data(int size) => MemoryMarshal.CreateReadOnlySpan(ref source.Take(size), size);

    private string Units(int length)
    {
        if (length < 0 || length > source.DataAvailable / 2)
        {
            throw new StoneCrowRunTimeException("Illegal string length (" + length + ")" + Where());
        }
        return string.Create(length, Data(2 * length), static (text, data) => BinaryPrimitives.ReverseEndianness(
            MemoryMarshal.Cast<byte, ushort>(data), MemoryMarshal.Cast<char, ushort>(text)));
    }
}
