/*
 * Lets one message carry the same object several times, or objects that refer to each other, by
 * numbering them. The serializer writes a body followed by its number on first sight, and only the
 * number later; the deserializer hands out numbers itself in the same order and compares each with
 * the one behind the body. Both sides must therefore number an object before they go into its
 * body, and both must use an identity that belongs to the same message.
 */
using com.stonecrow.common.network;
using com.stonecrow.serialization.serializers;

namespace com.stonecrow.serialization;

/// <summary>Writes an object in full with its number behind it, and from then on the number alone.</summary>
public class ObjectIdentitySerializer(ObjectSerializer serializer, SerializationIdentity identity)
    : DelegatingObjectSerializer(serializer)
{
    public override void serialize(object data, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger)
    {
        if (data == null)
        {
            // An absent object gets no number. The reader matches this by returning before it asks
            // for one, or all later numbers would be shifted.
            Serializer.serialize(null, buffer, context, logger);
            return;
        }

        var target = ClientByteBuffer.TargetFor(buffer);
        // Asked before the body is written, so an outer object is numbered ahead of those inside
        // it, just as the reader does it.
        var number = identity.identity((StoneCrowSerializable)data);
        if (number.Generated)
        {
            var start = target.Position;
            Serializer.serialize(data, target, context, logger);
            target.PutReference(number.Id);
            // The length stands behind the one byte of the presence marker, hence start + 1. It is
            // patched after the number is written because it counts the number too.
            target.PatchLength(start + 1);
        }
        else
        {
            target.PutReference(number.Id);
        }
        target.SettleTo(buffer);
    }
}

/// <summary>Reads what <see cref="ObjectIdentitySerializer"/> writes and gives out each object once.</summary>
public class ObjectIdentityDeserializer(ObjectDeserializer deserializer, DeserializationIdentity identity, OnNewIdentity onNewIdentity)
    : DelegatingObjectDeserializer(deserializer)
{
    public ObjectIdentityDeserializer(ObjectDeserializer deserializer, DeserializationIdentity identity)
        : this(deserializer, identity, OnNewIdentityEmpty.instance)
    {
    }

    public override object deserialize(StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger)
    {
        var source = ClientByteBuffer.SourceFor(buffer);
        if (source.TakeByte() == SimpleDeserializer.SERIALIZABLE_REFERENCE)
        {
            return Known(source.TakeInt());
        }
        // The byte was the presence marker of a full object, which create reads itself, so step
        // back.
        source.Position--;

        var entity = Deserializer.create(source, context, logger);
        if (entity == null)
        {
            return null;
        }
        // Known before its body is read: the body may refer to it.
        var id = identity.nextIdentity();
        onNewIdentity.newIdentity(id);
        identity.put((StoneCrowSerializable)entity, id);
        ReadContent(entity, source, context, logger);
        CheckNumber(source, id);
        return entity;
    }

    /// <summary>Reads the body and leaves the position before the number that ends it.</summary>
    protected virtual void ReadContent(object entity, ClientByteBuffer source, SerializationContext context, SerializationLogger logger)
    {
        // This codec can be told how many bytes at the end of the body are not fields. Others get
        // no such hint and must cope with a length that includes the number.
        if (Deserializer is STObjectDeserializer fields)
        {
            fields.Content(entity, source, context, logger, ClientByteBuffer.ReferenceSize);
        }
        else
        {
            Deserializer.content(entity, source, context, logger);
        }
        // The length counts the number, so the body ends behind it; stepping back lets CheckNumber
        // read it.
        source.Position -= ClientByteBuffer.ReferenceSize;
    }

    private object Known(int id)
    {
        try
        {
            return identity.get(id);
        }
        catch (KeyNotFoundException error)
        {
            throw new StoneCrowRunTimeException("Unknown object (" + id + ")", error);
        }
    }

    private static void CheckNumber(ClientByteBuffer source, int id)
    {
        if (source.TakeByte() != SimpleDeserializer.SERIALIZABLE_REFERENCE)
        {
            throw new StoneCrowRunTimeException("Illegal byte buffer data. No serializable reference marker!");
        }
        var found = source.TakeInt();
        // A difference means that writer and reader have counted differently, and later references
        // would lead to the wrong objects.
        if (found != id)
        {
            throw new IdentityConstraintViolation("should be " + id + ", was " + found);
        }
    }
}

/// <summary>
/// Shortens the length in the buffer while the body is read, for codecs that know nothing of
/// the number behind it.
/// </summary>
public class ObjectIdentitySetSizeDeserializer(ObjectDeserializer deserializer, DeserializationIdentity identity, OnNewIdentity onNewIdentity)
    : ObjectIdentityDeserializer(deserializer, identity, onNewIdentity)
{
    public ObjectIdentitySetSizeDeserializer(ObjectDeserializer deserializer, DeserializationIdentity identity)
        : this(deserializer, identity, OnNewIdentityEmpty.instance)
    {
    }

    protected override void ReadContent(object entity, ClientByteBuffer source, SerializationContext context, SerializationLogger logger)
    {
        var start = source.Position;
        var size = source.TakeInt();
        source.PutIntAt(start, size - ClientByteBuffer.ReferenceSize);
        // TakeInt has moved past the length, which content has to read again in its shortened
        // form.
        source.Position = start;
        try
        {
            Deserializer.content(entity, source, context, logger);
        }
        finally
        {
            // Put back even when the body fails, so that the buffer holds its received bytes
            // again. The position stays before the number, so no step back is needed here.
            source.PutIntAt(start, size);
        }
    }
}
