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
                Assert.Equal(0, source.DataAvailable);
                Assert.True(Write(type, copy).AsSpan().SequenceEqual(bytes), $"{type} {seed}: came back changed");
            }
        }
    }

    private static byte[] Write(WireType type, object value)
    {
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
