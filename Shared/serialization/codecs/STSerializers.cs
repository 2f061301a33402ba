using System.Runtime.CompilerServices;
using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.serialization.serializers;

/// <summary>The format versions of the wire.</summary>
internal static class WireVersion
{
    /// <summary>From here on all fields travel.</summary>
    public const int Current = 7408;

    public static void CheckDepth()
    {
        if (!RuntimeHelpers.TryEnsureSufficientExecutionStack())
        {
            throw new StoneCrowRunTimeException("Nested too deeply");
        }
    }
}

/// <summary>Writes an object as its marker and a body of fields with its length in front.</summary>
public abstract class STObjectSerializer : ObjectSerializer
{
    public void serialize(object data, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger)
    {
        WireVersion.CheckDepth();
        var target = ClientByteBuffer.TargetFor(buffer);
        if (data == null)
        {
            target.PutByte(SimpleDeserializer.NULL_REFERENCE);
        }
        else
        {
            target.PutByte(SimpleDeserializer.NOT_NULL_REFERENCE);
            var start = target.Position;
            target.PutInt(0);
            if (context.Version >= WireVersion.Current)
            {
                Write(data, new WireWriter(target, context, logger));
            }
            target.PatchLength(start);
        }
        target.SettleTo(buffer);
    }

    private protected abstract void Write(object data, in WireWriter wire);
}

/// <summary>
/// Writes an entity with its id, and its fields only the first time that the conversation
/// carries it.
/// </summary>
public abstract class STEntitySerializer : EntitySerializer
{
    private protected abstract string ClassName { get; }

    /// <summary>The type's place in the registry.</summary>
    private protected abstract int Codec { get; }

    public void serialize(Entity entity, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger)
    {
        WireVersion.CheckDepth();
        var target = ClientByteBuffer.TargetFor(buffer);
        if (entity == null)
        {
            target.PutByte(SimpleDeserializer.NULL_REFERENCE);
        }
        else
        {
            target.PutByte(SimpleDeserializer.NOT_NULL_REFERENCE);
            var id = entity.Id;
            context.beforeEntity(ClassName, id);
            try
            {
                WritePresent(entity, id, target, context, logger);
            }
            finally
            {
                context.afterEntity(ClassName, id);
            }
        }
        target.SettleTo(buffer);
    }

    private protected abstract void Write(Entity entity, in WireWriter wire);

    private void WritePresent(Entity entity, int id, ClientByteBuffer target, SerializationContext context, SerializationLogger logger)
    {
        target.PutInt(id);
        // Known before its fields are written: they may refer to it.
        if (!context.Keep(Codec, id, entity))
        {
            return;
        }
        var start = target.Position;
        target.PutInt(0);
        if (context.Version >= WireVersion.Current)
        {
            Write(entity, new WireWriter(target, context, logger));
        }
        target.PatchLength(start);
    }
}

/// <summary>Writes a message as a body of fields with its length in front.</summary>
public abstract class STMessageSerializer : MessageSerializer
{
    public int serialize(Message message, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger)
    {
        WireVersion.CheckDepth();
        var target = ClientByteBuffer.TargetFor(buffer);
        var start = target.Position;
        target.PutInt(0);
        var wire = new WireWriter(target, context, logger);
        var sequence = target.Position;
        if (context.Version >= WireVersion.Current)
        {
            sequence = Write(message, wire);
        }
        else
        {
            target.PutInt(message.ClientSequenceNumber);
        }
        target.PatchLength(start);
        target.SettleTo(buffer);
        return sequence;
    }

    /// <summary>Returns the position of the client sequence number.</summary>
    private protected abstract int Write(Message message, in WireWriter wire);
}
