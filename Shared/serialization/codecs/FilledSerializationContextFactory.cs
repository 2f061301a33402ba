/*
 * Builds a context of the wanted kind and fills its codec maps before handing it out. Every kind
 * goes through Fill, which sets the version and registers the codecs, with their places from
 * CodecRegistry and their makers from CodecTables.
 */
namespace com.stonecrow.serialization.serializers;

/// <summary>Makes contexts that know the codecs of everything that travels.</summary>
public class FilledSerializationContextFactory : SerializationContextFactory
{
    public override SerializationContext ordinal() => Fill(new OrdinalContext());

    public override SerializationContext empty() => Fill(new EverEmptyContext());

    public override SerializationContext partial(string part) => Fill(new PartialContext(part));

    public override SerializationContext battle() => Fill(new BattlePartialContext());

    private static SerializationContext Fill(SerializationContext context)
    {
        // Serializers write the fields of objects and entities only from this version on; with a
        // lower one the bodies would stay empty.
        context.Version = WireVersion.Current;
        putMessage(context);
        putEntity(context);
        putObject(context);
        putSynthetic(context);
        return context;
    }

    private static void putMessage(SerializationContext context)
    {
        // Writers and readers share these slots, so a message number leads both to the same place.
        var slots = CodecRegistry.MessagesByType;
        context.MessageSerializers.Fill(slots, slots.Count, CodecTables.NewMessageSerializer);
        context.MessageDeserializers.Fill(slots, slots.Count, CodecTables.NewMessageDeserializer);
    }

    /// <summary>An entity's codecs are the same by its name and by its number.</summary>
    private static void putEntity(SerializationContext context)
    {
        var slots = CodecRegistry.Entities;
        context.Serializers.Fill(slots, slots.Count, CodecTables.NewEntitySerializer);
        context.Deserializers.Fill(slots, slots.Count, CodecTables.NewEntityDeserializer);
        // Has to follow the two fills above, since At takes the codecs from the maps by name.
        // Types that share a number leave EntitiesByType with fewer entries than there are places,
        // so the size comes from the names.
        context.SyntheticSerializers.Fill(CodecRegistry.EntitiesByType, slots.Count, context.Serializers.At);
        context.SyntheticDeserializers.Fill(CodecRegistry.EntitiesByType, slots.Count, context.Deserializers.At);
    }

    private static void putObject(SerializationContext context)
    {
        var slots = CodecRegistry.Objects;
        context.ObjectSerializers.Fill(slots, slots.Count, CodecTables.NewObjectSerializer);
        context.ObjectDeserializers.Fill(slots, slots.Count, CodecTables.NewObjectDeserializer);
    }

    private static void putSynthetic(SerializationContext context)
    {
        var size = CodecRegistry.Objects.Count;
        // Unlike those of entities, these codecs come from the makers and not from the maps by
        // name, so putObject needn't run first.
        context.SyntheticObjectSerializers.Fill(CodecRegistry.ObjectsByType, size, CodecTables.NewObjectSerializer);
        context.SyntheticObjectDeserializers.Fill(CodecRegistry.ObjectsByType, size, CodecTables.NewObjectDeserializer);
    }
}
