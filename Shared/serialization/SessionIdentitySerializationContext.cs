namespace com.stonecrow.serialization;

/// <summary>
/// Carries each object of a message once and refers back to it afterwards. Polymorphic objects
/// and entities go through the codecs of the inner context.
/// </summary>
public class SessionIdentitySerializationContext : DelegatingSerializationContext
{
    private readonly CodecMap<string, ObjectSerializer> wrappedSerializers;
    private readonly CodecMap<string, ObjectDeserializer> wrappedDeserializers;

    public SessionIdentitySerializationContext(
        SerializationContext context, SerializationIdentity identity, DeserializationIdentity didentity)
        : base(context)
    {
        wrappedSerializers = context.ObjectSerializers.Wrap(
            serializer => new ObjectIdentitySerializer(serializer, identity));
        wrappedDeserializers = context.ObjectDeserializers.Wrap(
            deserializer => new ObjectIdentityDeserializer(deserializer, didentity));
    }

    public override CodecMap<string, ObjectSerializer> ObjectSerializers => wrappedSerializers;

    public override CodecMap<string, ObjectDeserializer> ObjectDeserializers => wrappedDeserializers;
}
