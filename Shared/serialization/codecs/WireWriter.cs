/*
 * Writes the fields of one record into a ClientByteBuffer in the order in which WireReader takes
 * them out, so each method here has to stay in step, byte for byte, with the reader's method of
 * the same name. Fields of fixed size go into room reserved by Run, strings and arrays reserve
 * their own, and nested values go to a serializer from the context, which writes on into the same
 * buffer. Null is a marker byte or a length of -1. The array methods write no length, so Count has
 * to come before them.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.serialization.serializers;

/// <summary>The fields of one body on their way into a buffer.</summary>
internal readonly ref struct WireWriter(ClientByteBuffer target, SerializationContext context, SerializationLogger logger)
{
    /// <summary>
    /// Two marker bytes, one for the wrapper and one for its text, and an int length stand before
    /// the units.
    /// </summary>
    private const int LongStringHead = 6;

    public int Position => target.Position;

    /// <summary>The place for fields of fixed size that follow each other.</summary>
    public ref byte Run(int size) => ref target.Put(size);

    /// <summary>
    /// Null is the length -1 and nothing else, while an empty text has the length 0. "ab" takes 2 +
    /// 2 * 2 = 6 bytes.
    /// </summary>
    public void String(string value)
    {
        if (value == null)
        {
            Put.Short(ref target.Put(2), 0, -1);
            return;
        }
        // The cast to short below wraps above 32767 and can turn negative, which the reader takes
        // for null, so the length is checked before any room is taken.
        SimpleSerializer.CheckLength(value);
        ref var at = ref target.Put(2 + 2 * value.Length);
        Put.Short(ref at, 0, (short)value.Length);
        Units(value, ref at, 2);
    }

    /// <summary>
    /// The first two bytes tell three cases apart: no wrapper is one null marker, a wrapper without
    /// text is a not-null and a null marker, and a text has two not-null markers, its length and
    /// its units. "ab" takes 6 + 4 = 10 bytes.
    /// </summary>
    public void LongString(LongString value)
    {
        if (value?.Value is not { } text)
        {
            if (value != null)
            {
                target.PutByte(SimpleDeserializer.NOT_NULL_REFERENCE);
            }
            target.PutByte(SimpleDeserializer.NULL_REFERENCE);
            return;
        }
        ref var at = ref target.Put(checked(LongStringHead + 2 * text.Length));
        Put.Byte(ref at, 0, SimpleDeserializer.NOT_NULL_REFERENCE);
        Put.Byte(ref at, 1, SimpleDeserializer.NOT_NULL_REFERENCE);
        Put.Int(ref at, 2, text.Length);
        Units(text, ref at, LongStringHead);
    }

    /// <summary>Writes the number of elements, -1 for no collection; true when elements follow.</summary>
    public bool Count(int count)
    {
        target.PutInt(count);
        // Both -1 and 0 give false, as no element follows either; the reader's Count gives true
        // for 0.
        return count > 0;
    }

    public void Bytes(ReadOnlySpan<sbyte> values) => MemoryMarshal.AsBytes(values).CopyTo(Room(values.Length));

    public void Booleans(ReadOnlySpan<bool> values)
    {
        var room = Room(values.Length);
        for (var i = 0; i < values.Length; i++)
        {
            room[i] = (byte)(values[i] ? SimpleSerializer.YES : SimpleSerializer.NO);
        }
    }

    /// <summary>
    /// The swap is unconditional, so a little-endian machine writes 0x0102 as 01 02. A size beyond
    /// the int range throws instead of wrapping.
    /// </summary>
    public void Shorts(ReadOnlySpan<short> values) =>
        BinaryPrimitives.ReverseEndianness(values, MemoryMarshal.Cast<byte, short>(Room(checked(2 * values.Length))));

    public void Ints(ReadOnlySpan<int> values) =>
        BinaryPrimitives.ReverseEndianness(values, MemoryMarshal.Cast<byte, int>(Room(checked(4 * values.Length))));

    /// <summary>An entity, by the codec of the field's declared type.</summary>
    public void Entity(int codec, Entity value)
    {
        if (value == null)
        {
            target.PutByte(SimpleDeserializer.NULL_REFERENCE);
            return;
        }
        var serializer = context.Serializers.At(codec)
            ?? throw new StoneCrowRunTimeException("entitySerializer.get(" + CodecRegistry.EntityNames[codec] + ") == null");
        // No marker is put before a present value here. The reader likewise leaves the first byte
        // to the deserializer.
        serializer.serialize(value, target, context, logger);
    }

    /// <summary>An object, by the codec of the field's declared type.</summary>
    public void Object(int codec, object value)
    {
        if (value == null)
        {
            target.PutByte(SimpleDeserializer.NULL_REFERENCE);
            return;
        }
        var serializer = context.ObjectSerializers.At(codec)
            ?? throw new StoneCrowRunTimeException("objectSerializers.get(" + CodecRegistry.ObjectNames[codec] + ") == null");
        serializer.serialize(value, target, context, logger);
    }

    /// <summary>An entity with its type number in front.</summary>
    public void AnyEntity(string declared, Entity value)
    {
        if (value == null)
        {
            target.PutByte(SimpleDeserializer.NULL_REFERENCE);
            return;
        }
        // The value's own type number picks the serializer; the declared name only serves the
        // error text. The lookup precedes Announce, so a missing serializer throws before a byte
        // of this value is written.
        var serializer = context.SyntheticSerializers[value.EntityType]
            ?? throw new StoneCrowRunTimeException("entitySerializer.get(" + declared + ") == null");
        Announce(value.EntityType);
        serializer.serialize(value, target, context, logger);
    }

    /// <summary>An object with its type number in front.</summary>
    public void AnyObject(string declared, StoneCrowSynthetic value)
    {
        if (value == null)
        {
            target.PutByte(SimpleDeserializer.NULL_REFERENCE);
            return;
        }
        var serializer = context.SyntheticObjectSerializers[value.EntityType]
            ?? throw new StoneCrowRunTimeException("objectSerializers.get(" + declared + ") == null");
        Announce(value.EntityType);
        serializer.serialize(value, target, context, logger);
    }

    /// <summary>A message with its type in front.</summary>
    public void Message(string getter, Message value)
    {
        if (value == null)
        {
            target.PutByte(SimpleDeserializer.NULL_REFERENCE);
            return;
        }
        var serializer = context.MessageSerializers[value.Type]
            ?? throw new StoneCrowRunTimeException("messageSerializers.get(" + getter + ".getType()) == null");
        Announce(value.Type);
        serializer.serialize(value, target, context, logger);
    }

    /// <summary>
    /// One marker byte and four bytes of type number, which the reader takes before it looks up the
    /// deserializer.
    /// </summary>
    private void Announce(int type)
    {
        ref var at = ref target.Put(5);
        Put.Byte(ref at, 0, SimpleDeserializer.NOT_NULL_REFERENCE);
        Put.Int(ref at, 1, type);
    }

    private Span<byte> Room(int size) => MemoryMarshal.CreateSpan(ref target.Put(size), size);

    /// <summary>
    /// The caller must have reserved offset + 2 * text.Length bytes from at on, because the
    /// reference arithmetic checks no bounds.
    /// </summary>
    private static void Units(string text, ref byte at, int offset)
    {
        var units = MemoryMarshal.CreateSpan(ref System.Runtime.CompilerServices.Unsafe.Add(ref at, offset), 2 * text.Length);
        BinaryPrimitives.ReverseEndianness(MemoryMarshal.Cast<char, ushort>(text), MemoryMarshal.Cast<byte, ushort>(units));
    }
}
