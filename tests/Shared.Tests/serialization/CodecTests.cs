/*
 * Holds the codecs to the table of wire types. For sample values of each type, the bytes of the
 * codec must equal those of PlainWriter, and reading and writing them again must give the same
 * bytes. A second test compares newly constructed records and their collection limits with the
 * defaults in the table, using Describe to turn values into the table's notation. Write and Read
 * find the codec by message number for messages and by type name for entities and objects.
 */
using System.Collections;
using System.Reflection;
using com.stonecrow;
using com.stonecrow.common.network;
using com.stonecrow.serialization;
using com.stonecrow.vyr.messages;

namespace Shared.Tests.serialization;

public class CodecTests
{
    private const int SamplesPerType = 4;

    public static TheoryData<string> Kinds => ["message", "entity", "object"];

    /// <summary>Every type is written as the table says and comes back as it was.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void EveryTypeTravelsByTheTable(string kind)
    {
        foreach (var type in WireType.All.Where(type => type.Kind == kind))
        {
            for (var seed = 0; seed < SamplesPerType; seed++)
            {
                var value = new Samples(seed).Make(type);

                var bytes = Write(type, value);
                Assert.True(PlainWriter.Write(type, value).AsSpan().SequenceEqual(bytes), $"{type} {seed}: wrong bytes");

                var source = new ClientByteBuffer(bytes);
                var copy = Read(type, source);
                // Bytes left over would mean that reader and writer disagree about the fields,
                // even if the copy looked right.
                Assert.Equal(0, source.DataAvailable);
                // Comparing bytes instead of objects means the types need no equality of their
                // own.
                Assert.True(Write(type, copy).AsSpan().SequenceEqual(bytes), $"{type} {seed}: came back changed");
            }
        }
    }

    /// <summary>What doesn't come leaves what the constructor made, so both ends must make the same.</summary>
    [Fact]
    public void NewRecordsAndLimitsAreThoseOfTheTable()
    {
        List<string> expectedValues = [], values = [];
        foreach (var type in WireType.All)
        {
            var value = Activator.CreateInstance(type.Type);
            foreach (var field in type.Fields)
            {
                var property = field.PropertyOf(type.Type);
                // A missing default and a plain 0 both become empty text, which is what Describe
                // returns for zero, false and null.
                var expected = field.Default?.GetRawText() is { } text and not "0" ? text.Replace(" ", "") : "";
                var limit = property.GetCustomAttribute<CollectionMaxSizeAttribute>()?.Size;
                expectedValues.Add($"{type}.{field.Name}={expected} {field.Limit}");
                values.Add($"{type}.{field.Name}={Describe(property.GetValue(value))} {limit}");
            }
        }
        // A line can't be in both differences, so they are equal just when both are empty. On
        // failure the message shows the lines that differ and not the whole table.
        Assert.Equal(expectedValues.Except(values), values.Except(expectedValues));
    }

    /// <summary>A value in the words of the table, where nothing stands for zero, false and null.</summary>
    private static string Describe(object? value)
    {
        switch (value)
        {
            // A constant pattern matches a boxed value of its own type only, so zero is listed for
            // each numeric type.
            case null or 0 or 0L or 0f or 0.0 or (short)0 or (sbyte)0 or false or DateTime { Ticks: 0 }:
                return "";
            // Strings are also enumerable, so this case must come before the one for collections.
            case string text:
                return $"\"{text}\"";
            case IDictionary { Count: 0 }:
                return "{}";
            case IEnumerable items:
                var each = items.Cast<object>().Select(item => Describe(item)).ToArray();
                // A list of new records is described by its first item and the number of items:
                // three of type X give {"new":"X","count":3}. The closing brace is cut off to make
                // room for the count.
                return each.FirstOrDefault()?.StartsWith('{') == true
                    ? $"{each[0][..^1]},\"count\":{each.Length}}}"
                    : $"[{string.Join(',', each.Select(item => item != "" ? item : (items is int[]) ? "0" : "null"))}]";
            case IConvertible:
                return value.ToString()!.ToLowerInvariant();
            default:
                return $"{{\"new\":\"{value.GetType().Name}\"}}";
        }
    }

    private static byte[] Write(WireType type, object value)
    {
        // The buffer may grow without a practical limit, so a large sample doesn't fail here.
        var buffer = new ClientExpandableByteBuffer(256, int.MaxValue);
        var context = ThreadSafeSerializationManager.CreateOrdinal().Context;
        var logger = EmptySerializationLogger.instance;
        switch (value)
        {
            case Message message:
                context.MessageSerializers[type.MessageType!.Value].serialize(message, buffer, context, logger);
                break;
            case Entity entity:
                context.Serializers[type.Name].serialize(entity, buffer, context, logger);
                break;
            default:
                context.ObjectSerializers[type.Name].serialize(value, buffer, context, logger);
                break;
        }
        // Writing left the position at the end, so it goes back to the start before the bytes are
        // taken.
        buffer.Position = 0;
        return buffer.ToArray();
    }

    private static object Read(WireType type, ClientByteBuffer buffer)
    {
        var context = ThreadSafeSerializationManager.CreateOrdinal().Context;
        var logger = EmptySerializationLogger.instance;
        return type.Kind switch
        {
            "message" => context.MessageDeserializers[type.MessageType!.Value].deserialize(buffer, context, logger),
            "entity" => context.Deserializers[type.Name].deserialize(buffer, context, logger),
            _ => context.ObjectDeserializers[type.Name].deserialize(buffer, context, logger),
        };
    }
}
