/*
 * Reads objects, entities and messages whose fields travel in a body of known length. The base
 * classes deal with markers, ids and the bounds of the body; a subclass supplies New for an empty
 * instance and Read for its fields. Objects take two calls, create and then content on its result,
 * while entities and messages take one. Entities are also looked up in the context, so a repeated
 * one needs only its id.
 */
using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.serialization.serializers;

/// <summary>Reads what <see cref="STObjectSerializer"/> writes.</summary>
public abstract class STObjectDeserializer : ObjectDeserializer
{
    /// <summary>
    /// Takes just the marker and leaves the body for content, so a caller can register the object
    /// before fields that refer to it are read. After null there is no body, and content must not
    /// be called.
    /// </summary>
    public override object create(StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger) =>
        Create(ClientByteBuffer.SourceFor(buffer));

    public override void content(object entity, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger) =>
        Content(entity, ClientByteBuffer.SourceFor(buffer), context, logger, 0);

    internal object Create(ClientByteBuffer source) => source.TakePresence(this) ? New() : null;

    /// <summary>Reads a body that ends with the given number of bytes that are no fields.</summary>
    internal void Content(object entity, ClientByteBuffer source, SerializationContext context, SerializationLogger logger, int trailer)
    {
        var body = source.OpenBody(trailer);
        try
        {
            Read(entity, new WireReader(source, context, logger, entity));
        }
        finally
        {
            source.CloseBody(body);
        }
        // Moves to the end of the body however much Read has taken, so fields left unread are
        // skipped. This isn't reached if Read throws.
        source.Position = body.End;
    }

    private protected abstract object New();

    private protected abstract void Read(object data, in WireReader wire);
}

/// <summary>Reads what <see cref="STEntitySerializer"/> writes.</summary>
public abstract class STEntityDeserializer : EntityDeserializer
{
    /// <summary>
    /// Serves only to announce the entity to beforeEntity and afterEntity; lookups go by Codec and
    /// id.
    /// </summary>
    private protected abstract string ClassName { get; }

    /// <summary>The type's place in the registry.</summary>
    private protected abstract int Codec { get; }

    public Entity deserialize(StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger)
    {
        var source = ClientByteBuffer.SourceFor(buffer);
        if (!source.TakePresence(this))
        {
            return null;
        }
        var id = source.TakeInt();
        context.beforeEntity(ClassName, id);
        try
        {
            // The writer puts no body for an entity it has already kept, so a known one ends here.
            // Both sides must therefore have kept the same entities, or the next bytes would be
            // misread.
            return context.Known(Codec, id) ?? ReadNew(id, source, context, logger);
        }
        finally
        {
            context.afterEntity(ClassName, id);
        }
    }

    private protected abstract Entity New();

    private protected abstract void Read(Entity entity, in WireReader wire);

    private Entity ReadNew(int id, ClientByteBuffer source, SerializationContext context, SerializationLogger logger)
    {
        var body = source.OpenBody(0);
        var entity = New();
        try
        {
            entity.Id = id;
            // Known before its fields are read: they may refer to it.
            context.Keep(Codec, id, entity);
            Read(entity, new WireReader(source, context, logger, entity));
        }
        finally
        {
            source.CloseBody(body);
        }
        source.Position = body.End;
        return entity;
    }
}

/// <summary>Reads what <see cref="STMessageSerializer"/> writes.</summary>
public abstract class STMessageDeserializer : MessageDeserializer
{
    public Message deserialize(StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger)
    {
        var source = ClientByteBuffer.SourceFor(buffer);
        // A message has no marker in front and so is never null: its body starts at once.
        var body = source.OpenBody(0);
        var message = New();
        try
        {
            Read(message, new WireReader(source, context, logger, message));
        }
        finally
        {
            source.CloseBody(body);
        }
        source.Position = body.End;
        return message;
    }

    private protected abstract Message New();

    private protected abstract void Read(Message message, in WireReader wire);
}
