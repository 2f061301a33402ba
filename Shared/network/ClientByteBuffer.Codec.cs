using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using com.stonecrow.serialization;

namespace com.stonecrow.common.network;

/// <summary>
/// What codecs do with the buffer. They work on its array directly; every other kind of buffer
/// they fill from a copy and read through one.
/// </summary>
public partial class ClientByteBuffer
{
    /// <summary>The bytes of a marker with the number of an object.</summary>
    internal const int ReferenceSize = 5;

    private const int LengthSize = 4;

    /// <summary>More than zero while a body is read.</summary>
    private protected int OpenBodies { get; private set; }

    internal static ClientByteBuffer TargetFor(StoneCrowByteBuffer buffer) =>
        buffer as ClientByteBuffer ?? new ClientExpandableByteBuffer(0, int.MaxValue);

    internal static ClientByteBuffer SourceFor(StoneCrowByteBuffer buffer) =>
        buffer as ClientByteBuffer ?? new FetchingBuffer(buffer);

    /// <summary>Copies what was written to the buffer that it is meant for, unless that is this one.</summary>
    internal void SettleTo(StoneCrowByteBuffer buffer)
    {
        if (ReferenceEquals(buffer, this))
        {
            return;
        }
        if (buffer is IClientBuffer client)
        {
            client.Write(array, 0, length);
            return;
        }
        foreach (var value in array.AsSpan(0, length))
        {
            buffer.put((sbyte)value);
        }
    }

    /// <summary>Makes room, moves on and gives the place of the first byte passed.</summary>
    internal ref byte Put(int count)
    {
        var at = position;
        var bytes = array;
        if (bytes == null || count > bytes.Length - at)
        {
            CheckCanWriteToBuffer(count);
            EnsureWrite(count);
            bytes = array;
        }
        position = at + count;
        if (position > length)
        {
            length = position;
        }
        return ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(bytes), at);
    }

    internal void PutByte(sbyte value) => Put(1) = (byte)value;

    internal void PutInt(int value) => serialization.Put.Int(ref Put(4), 0, value);

    internal void PutReference(int id)
    {
        ref var at = ref Put(ReferenceSize);
        serialization.Put.Byte(ref at, 0, SimpleDeserializer.SERIALIZABLE_REFERENCE);
        serialization.Put.Int(ref at, 1, id);
    }

    internal void PutIntAt(int at, int value) => BinaryPrimitives.WriteInt32BigEndian(array.AsSpan(at), value);

    /// <summary>Writes the length of a body, itself included, to the place kept for it.</summary>
    internal void PatchLength(int start) => PutIntAt(start, position - start);

    /// <summary>Moves on and gives the place of the first byte passed.</summary>
    internal ref byte Take(int count)
    {
        var at = position;
        if (array == null || count > length - at)
        {
            GetBuffer();
            Fetch(count);
        }
        position = at + count;
        return ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(array), at);
    }

    internal sbyte TakeByte() => (sbyte)Take(1);

    internal int TakeInt() => Get.Int(ref Take(4), 0);

    /// <summary>Reads the marker before a value; true when the value follows.</summary>
    internal bool TakePresence(object codec)
    {
        var marker = TakeByte();
        if (marker == SimpleDeserializer.NOT_NULL_REFERENCE)
        {
            return true;
        }
        if (marker != SimpleDeserializer.NULL_REFERENCE)
        {
            throw new StoneCrowRunTimeException(
                codec.GetType().Name.Replace("STDeserializer", "Id = ") + marker + Where());
        }
        return false;
    }

    /// <summary>
    /// Reads the length of a body and lets nothing beyond it be read until the body is closed.
    /// The last bytes of the body that aren't fields stay out of reach as well.
    /// </summary>
    internal Body OpenBody(int trailer)
    {
        if (!RuntimeHelpers.TryEnsureSufficientExecutionStack())
        {
            throw new StoneCrowRunTimeException("Nested too deeply" + Where());
        }
        var start = position;
        var size = TakeInt();
        if (size < LengthSize + trailer)
        {
            throw new StoneCrowRunTimeException("Illegal object length (" + size + ")" + Where());
        }
        if (size - LengthSize > length - position)
        {
            Fetch(size - LengthSize);
        }
        var body = new Body(start + size, length);
        length = body.End - trailer;
        OpenBodies++;
        return body;
    }

    internal void CloseBody(Body body)
    {
        length = body.OuterLength;
        OpenBodies--;
    }

    /// <summary>The place of a fault, for the texts of errors. The bytes themselves may be somebody's key.</summary>
    internal string Where() => " position: " + position;

    /// <summary>Gets the missing ones of the next bytes, or fails.</summary>
    private protected virtual void Fetch(int count) => throw new StoneCrowRunTimeException(
        "Source buffer no contains data of this length (available=" + DataAvailable + ", count=" + count + ")" + Where());

    internal readonly struct Body(int end, int outerLength)
    {
        public int End { get; } = end;

        public int OuterLength { get; } = outerLength;
    }
}
