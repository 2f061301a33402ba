/*
 * Turns a value into bytes by walking the fields that the table lists for its type, independently
 * of the codecs, so that tests can compare the two. Write starts with a message body, an entity or
 * an object, and Value then recurses through the fields by kind. Output goes to one growing list,
 * where lengths are first written as 0 and patched when the content is complete. Entities already
 * written are remembered by type and id, objects by reference, so repeated ones shrink to an id or
 * a number.
 */
using System.Buffers.Binary;
using System.Collections;
using System.Runtime.CompilerServices;
using System.Text;
using com.stonecrow;
using com.stonecrow.vyr.messages;

namespace Shared.Tests.serialization;

/// <summary>
/// Writes any value by the table and by reflection, in the plainest way: what the codecs must
/// write, byte for byte.
/// </summary>
public sealed class PlainWriter
{
    private readonly List<byte> bytes = [];
    private readonly HashSet<(string Type, int Id)> entities = [];
    /// <summary>
    /// Compared by reference, so two equal but separate objects get separate numbers. The number is
    /// the count of objects entered before.
    /// </summary>
    private readonly Dictionary<object, int> objects = new(ReferenceEqualityComparer.Instance);

    public static byte[] Write(WireType type, object value)
    {
        var writer = new PlainWriter();
        switch (type.Kind)
        {
            case "message":
                writer.Body(type, value);
                break;
            case "entity":
                writer.Entity(type, (Entity)value);
                break;
            default:
                writer.Object(type, value, true);
                break;
        }
        return [.. writer.bytes];
    }

    private void Body(WireType type, object value)
    {
        var start = bytes.Count;
        // Holds the place of the length, which counts these four bytes too: three bytes of fields
        // give 7.
        Number(0, 4);
        foreach (var field in type.Fields)
        {
            Value(WireKind.Of(field.Kind), field.PropertyOf(type.Type).GetValue(value));
        }
        Patch(start);
    }

    private void Entity(WireType type, Entity? value)
    {
        bytes.Add(value == null ? (byte)0xFF : (byte)0xFE);
        if (value == null)
        {
            return;
        }
        Number(value.Id, 4);
        // The id is written every time, the body the first time. Add comes before the body, so
        // entities that point back to each other don't recurse forever. A PublicProfile is written
        // in full each time and isn't remembered.
        if (type.SimpleName == "PublicProfile" || entities.Add((type.Name, value.Id)))
        {
            Body(type, value);
        }
    }

    private void Object(WireType type, object? value, bool numbered)
    {
        if (value != null && numbered && objects.TryGetValue(value, out var id))
        {
            Reference(id);
            return;
        }
        bytes.Add(value == null ? (byte)0xFF : (byte)0xFE);
        if (value == null)
        {
            return;
        }
        id = objects.Count;
        if (numbered)
        {
            // Entered before the body, so that a field leading back to this object finds its
            // number, and nested objects get higher ones.
            objects.Add(value, id);
        }
        var start = bytes.Count;
        Body(type, value);
        if (numbered)
        {
            Reference(id);
            // Body has already set a length without the closing reference; this sets it again with
            // those five bytes. A Pair of two null strings goes from 8 to 13.
            Patch(start);
        }
    }

    private void Value(WireKind kind, object? value)
    {
        switch (kind.Name)
        {
            case "byte":
                Number((sbyte)value!, 1);
                break;
            case "boolean":
                Number((bool)value! ? 1 : 0, 1);
                break;
            case "short":
                Number((short)value!, 2);
                break;
            case "int":
                Number((int)value!, 4);
                break;
            case "long":
                Number((long)value!, 8);
                break;
            case "float":
                Number((int)(float)value!, 4);
                // The fraction travels as whole thousandths, cut off and not rounded: 2.5 is
                // written as 2 and 500, and -1.25 as -1 and -250.
                Number((int)(((float)value - (int)(float)value) * 1000), 4);
                break;
            case "double":
                Number((long)(double)value!, 8);
                Number((long)(((double)value - (long)(double)value) * 1000), 8);
                break;
            case "date":
                Number((long)((DateTime)value! - DateTime.UnixEpoch).TotalMilliseconds, 8);
                break;
            case "string":
                // The length counts UTF-16 units, not bytes, and null is -1, which keeps it apart
                // from an empty string.
                Number(((string?)value)?.Length ?? -1, 2);
                bytes.AddRange(Encoding.BigEndianUnicode.GetBytes((string?)value ?? ""));
                break;
            case "longString":
                LongText((LongString?)value);
                break;
            case "entity":
                Entity(WireType.BySimpleName[kind.Reference], (Entity?)value);
                break;
            case "object":
                Object(WireType.BySimpleName[kind.Reference], value, true);
                break;
            case "polyEntity" or "polyObject" or "message":
                Announced(kind.Name, value);
                break;
            default:
                Collection(kind, (IEnumerable?)value);
                break;
        }
    }

    private void LongText(LongString? text)
    {
        if (text?.Value == null)
        {
            // Two markers tell three cases apart: no object is FF, an object without text is FE
            // FF, and one with text is FE FE.
            bytes.AddRange(text == null ? [0xFF] : [0xFE, 0xFF]);
            return;
        }
        bytes.AddRange([0xFE, 0xFE]);
        Number(text.Value.Length, 4);
        bytes.AddRange(Encoding.BigEndianUnicode.GetBytes(text.Value));
    }

    private void Announced(string kind, object? value)
    {
        bytes.Add(value == null ? (byte)0xFF : (byte)0xFE);
        if (value == null)
        {
            return;
        }
        // The type is taken from the value itself, since the field's kind doesn't tell which one
        // it holds.
        var type = WireType.ByName[value.GetType().FullName!];
        Number(type.MessageType ?? type.EntityType!.Value, 4);
        switch (kind)
        {
            case "message":
                Body(type, value);
                break;
            case "polyEntity":
                // Entity and Object write a marker of their own, so FE comes both before and after
                // the type number. A message goes straight on with its body.
                Entity(type, (Entity)value);
                break;
            default:
                Object(type, value, false);
                break;
        }
    }

    private void Collection(WireKind kind, IEnumerable? items)
    {
        // A null collection is written as count -1 and nothing else, an empty one as 0.
        Number(items?.Cast<object>().Count() ?? -1, 4);
        if (items is IDictionary map)
        {
            // Enumerated as an IDictionary, the map yields DictionaryEntry items. They are written
            // in the map's own order, so the codecs must keep that order as well.
            foreach (DictionaryEntry entry in map)
            {
                Value(kind.Arguments[0], entry.Key);
                Value(kind.Arguments[1], entry.Value);
            }
            return;
        }
        foreach (var item in items ?? Array.Empty<object>())
        {
            Value(kind.Arguments[0], item);
        }
    }

    private void Reference(int id)
    {
        bytes.Add(0xFD);
        Number(id, 4);
    }

    private void Number(long value, int size)
    {
        // Highest byte first, keeping the low bytes of the value: 13 in four bytes is 00 00 00 0D,
        // and -1 in two is FF FF.
        for (var shift = 8 * (size - 1); shift >= 0; shift -= 8)
        {
            bytes.Add((byte)(value >> shift));
        }
    }

    /// <summary>
    /// Writes straight into the list's own array. The span is used at once because adding to the
    /// list could move that array.
    /// </summary>
    private void Patch(int start) => BinaryPrimitives.WriteInt32BigEndian(
        System.Runtime.InteropServices.CollectionsMarshal.AsSpan(bytes)[start..], bytes.Count - start);
}
