/*
 * Pins the wire format down to its bytes and checks that what is read back keeps values and
 * identity. Written runs a serializer on a fresh buffer and returns hex text, and Buffer turns
 * such text into input for a deserializer. Single values go through the static serializers,
 * records through a context that finds serializers by name or number, and whole object graphs
 * through a manager. In the expected bytes of records, FE opens a body, and FD comes before the
 * number of an object.
 */
using com.stonecrow;
using com.stonecrow.common.network;
using com.stonecrow.serialization;
using com.stonecrow.serialization.serializers;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.common;

namespace Shared.Tests.serialization;

public class WireFormatTests
{
    private static readonly SerializationLogger Logger = EmptySerializationLogger.instance;

    /// <summary>
    /// Numbers have their high byte first. A string has a two-byte length, -1 for null, and two
    /// bytes for a character; a LongString has markers and a four-byte length instead. A float is
    /// two ints, whole part and thousandths: -1.5 gives -1 and -500, while 0.0004 and NaN both give
    /// zeros. Nine ticks are less than a millisecond, so that date is written as 0.
    /// </summary>
    public static TheoryData<string, Action<StoneCrowByteBuffer>> Values => new()
    {
        { "00 00 00 01", b => SimpleSerializer.serializeInt(1, b) },
        { "FF FF FF FE", b => SimpleSerializer.serializeInt(-2, b) },
        { "00 00 00 00 00 00 00 01", b => SimpleSerializer.serializeLong(1, b) },
        { "FF FF", b => SimpleSerializer.serializeString(null, b) },
        { "00 00", b => SimpleSerializer.serializeString("", b) },
        { "00 03 00 61 00 62 00 63", b => SimpleSerializer.serializeString("abc", b) },
        { "FF", b => SimpleSerializer.serializeLongString(null, b) },
        { "FE FF", b => SimpleSerializer.serializeLongString(new LongString(null), b) },
        { "FE FE 00 00 00 01 00 61", b => SimpleSerializer.serializeLongString(new LongString("a"), b) },
        { "FF FF FF FF FF FF FE 0C", b => SimpleSerializer.serializeFloat(-1.5f, b) },
        { "00 00 00 00 00 00 00 00", b => SimpleSerializer.serializeFloat(0.0004f, b) },
        { "00 00 00 00 00 00 00 00", b => SimpleSerializer.serializeFloat(float.NaN, b) },
        { "00 00 00 00 00 00 00 00", b => SimpleSerializer.serializeDate(DateTime.UnixEpoch.AddTicks(9), b) },
        { "00 02 00 00 00 07 FF FF FF FF", b => SimpleSerializer.serializeIntsCollection([7, -1], b) },
    };

    [Theory]
    [MemberData(nameof(Values))]
    public void ValuesHaveTheirBytes(string bytes, Action<StoneCrowByteBuffer> write) => Assert.Equal(bytes, Written(write));

    [Fact]
    public void ValuesAreReadLeniently()
    {
        Assert.False(SimpleDeserializer.deserializeBoolean(Buffer("02")));
        // 80 00 is the length -32768: a negative length other than -1 also reads as null. For the
        // list of ints below, the count FF FB is -5 and gives an empty list, not null.
        Assert.Null(SimpleDeserializer.deserializeString(Buffer("80 00")));
        Assert.Empty(SimpleDeserializer.deserializeIntsList(Buffer("FF FB")));
        Assert.Null(SimpleDeserializer.deserializeStrings(Buffer("00 00 00 01")));
        Assert.Equal(-1.5f, SimpleDeserializer.deserializeFloat(Buffer("FF FF FF FF FF FF FE 0C")));
        // Decimals beyond the third are cut off, not rounded: 2.9999 comes back as 2.999, not 3.
        Assert.Equal(2.999, SimpleDeserializer.deserializeDouble(Buffer(Written(b => SimpleSerializer.serializeDouble(2.9999, b)))));
        Assert.Equal([true, false, true], SimpleDeserializer.deserializeBooleans(
            Buffer(Written(b => SimpleSerializer.serializeBooleans([true, false, true], b)))));
    }

    [Fact]
    public void RecordsHaveTheirBytes()
    {
        var context = new FilledSerializationContextFactory().ordinal();
        var pair = new Pair { Key = "a" };
        // The length counts itself: 0A is 10, made of 4 for the length, 4 for the string "a" and 2
        // for the null Value.
        const string pairBytes = "FE 00 00 00 0A 00 01 00 61 FF FF";
        Assert.Equal(pairBytes, Written(b => context.ObjectSerializers["com.stonecrow.Pair"].serialize(pair, b, context, Logger)));

        // The class has two fields: its length, and no more than the id the second time.
        var element = new ClanEmblemElement { Id = 7 };
        var serializer = context.Serializers[typeof(ClanEmblemElement).FullName];
        // An entity has its id between FE and the length. The three zeros are the high bytes of
        // that length, so the body may change in size up to 255 without breaking this line. Both
        // writes must use the same context, or the second would carry the body again.
        Assert.StartsWith("FE 00 00 00 07 00 00 00 ", Written(b => serializer.serialize(element, b, context, Logger)));
        Assert.Equal("FE 00 00 00 07", Written(b => serializer.serialize(element, b, context, Logger)));

        var ping = new ClientReadyToPlay { ClientSequenceNumber = 3 };
        // A message starts with its length, without a marker: 12 is 4 for the length, 4 for the
        // sequence number and 4 for the trailing -1. The inner assertion checks the serializer's
        // return value while the outer one checks the bytes.
        Assert.Equal("00 00 00 0C 00 00 00 03 FF FF FF FF", Written(b =>
            Assert.Equal(4, context.MessageSerializers[ping.Type].serialize(ping, b, context, Logger))));
        // The version decides the layout. With 7407 the last four bytes are left out and the
        // length falls from 12 to 8, so this must be set after the first write.
        context.Version = 7407;
        Assert.Equal("00 00 00 08 00 00 00 03", Written(b => context.MessageSerializers[ping.Type].serialize(ping, b, context, Logger)));
    }

    [Fact]
    public void ObjectsAreCarriedOncePerMessage()
    {
        var manager = ThreadSafeSerializationManager.CreateOrdinal();
        var pair = new Pair { Key = "a" };
        var message = new Event { Parameters = [pair, pair] };

        var first = Written(b => manager.SerializeObject(message, b, Logger));
        // A manager adds numbers. 0F is 15: 4 for the length, 4 for the key, 2 for the null Value
        // and 5 for FD with the number 1. The second parameter is the same object, so it is
        // written as FD and that number alone.
        Assert.Contains("FE 00 00 00 0F 00 01 00 61 FF FF FD 00 00 00 01 FD 00 00 00 01", first);
        // Numbering must start afresh with each call: if the manager remembered the pair, the
        // second text would differ.
        Assert.Equal(first, Written(b => manager.SerializeObject(message, b, Logger)));

        var copy = manager.DeserializeObject<Event>(Buffer(first), Logger);
        Assert.Equal("a", copy.Parameters[0].Key);
        Assert.Same(copy.Parameters[0], copy.Parameters[1]);
    }

    [Fact]
    public void TheTableListsEverythingThatTravels()
    {
        // Finds serializers by reflection and strips the suffix to get the simple names of their
        // types. A new serializer without a line in the table fails here, with its name in the
        // message.
        var unlisted = typeof(Entity).Assembly.GetTypes().Where(type => !type.IsAbstract && type.Name.EndsWith("STSerializer"))
            .Select(type => type.Name.Replace("STSerializer", "")).Except(WireType.BySimpleName.Keys);

        Assert.True(!unlisted.Any(), "data/types.json has no line for " + string.Join(", ", unlisted));
    }

    [Fact]
    public void RegistryKnowsEveryTypeByItsKeys()
    {
        var context = new FilledSerializationContextFactory().ordinal();

        // Other types are skipped, as they aren't looked up by number. Messages have a table of
        // their own; entities and objects are found by EntityType in two separate tables.
        foreach (var type in WireType.All.Where(type => type.Kind == "message" || type.Polymorphic))
        {
            object byNumber = type.Kind switch
            {
                "message" => context.MessageDeserializers[type.MessageType!.Value],
                "entity" => context.SyntheticDeserializers[type.EntityType!.Value],
                _ => context.SyntheticObjectDeserializers[type.EntityType!.Value],
            };
            Assert.Equal(type.SimpleName + "STDeserializer", byNumber.GetType().Name);
        }
        // The lookup by name and the one by number must lead to the same instance, not just to the
        // same class.
        Assert.Same(context.Serializers[typeof(PublicClan).FullName], context.SyntheticSerializers[85]);
        Assert.IsType<ProfileSTSerializer>(context.Serializers[typeof(Profile).FullName]);
        // These numbers give null instead of an exception, so a caller has to check what it gets.
        Assert.Null(context.MessageSerializers[1004]);
        Assert.Null(context.SyntheticSerializers[2002]);
    }

    [Fact]
    public void BodiesMayBeShorterOrLongerThanTheirType()
    {
        var context = new FilledSerializationContextFactory().ordinal();
        var deserializer = context.ObjectDeserializers["com.stonecrow.Pair"];

        // The length 8 covers itself and the key, so the body ends before Value. The 7F behind it
        // belongs to whatever comes next: reading it as part of Value would shift everything after
        // it.
        var shorter = Buffer("FE 00 00 00 08 00 01 00 61 7F");
        Assert.Equal("a", ((Pair)deserializer.deserialize(shorter, context, Logger)).Key);
        Assert.Equal(0x7F, shorter.get());

        // The length 12 covers two bytes more than the fields need. 01 02 must be skipped for the
        // next read to start at 7F.
        var longer = Buffer("FE 00 00 00 0C 00 01 00 61 FF FF 01 02 7F");
        Assert.Equal("a", ((Pair)deserializer.deserialize(longer, context, Logger)).Key);
        Assert.Equal(0x7F, longer.get());

        // The number behind an object that an older peer wrote is no field of it.
        var manager = ThreadSafeSerializationManager.CreateOrdinal();
        // The length 13 is 4 for itself, 4 for the key and 5 for FD with the number 0. The number
        // stands where Value would begin, yet Value has to stay null.
        var numbered = manager.DeserializeObject<Pair>(Buffer("FE 00 00 00 0D 00 01 00 61 FD 00 00 00 00"), Logger);
        Assert.Equal(("a", null), (numbered.Key, numbered.Value));

        // An absent list leaves what the constructor made.
        Assert.Empty(Copy(new Unit { Id = 1, TransferList = null }).TransferList);
    }

    [Fact]
    public void AccessorsWithRulesDontChangeWhatTravels()
    {
        var side = new BattleSide { Id = 1, State = 4 };
        // The expected 9 is neither of the two values assigned, so the accessor does more than
        // store, and the copy must carry its outcome.
        side.State = 1;
        Assert.Equal(9, Copy(side).State);

        var unit = new Unit { Id = 1, UnType = new UnitType { Id = 2, Capacity = 10 } };
        unit.RemainCapacity = 3;
        Assert.Equal(3, Copy(unit).RemainCapacity);

        // 40000 characters are more than the 32767 that a signed two-byte length can hold, so this
        // text fails if Result is written like an ordinary string.
        var text = new string('x', 40000);
        var answer = SerializationHelpers.DeserializeMessage<IdsCommonAnswer>(
            SerializationHelpers.SerializeMessage(new IdsCommonAnswer("c", text), 0, 1 << 20));
        Assert.Equal(text, answer.Result);
    }

    /// <summary>Codecs that know nothing of numbers read numbered objects as well, and leave the bytes as they were.</summary>
    [Fact]
    public void NumbersCanBeHiddenFromACodec()
    {
        var context = new FilledSerializationContextFactory().ordinal();
        // A numbered Pair followed by a reference to it. The first read below takes the body and
        // its number, the second takes the last five bytes and must return the same instance.
        const string bytes = "FE 00 00 00 0D 00 01 00 61 FD 00 00 00 00 FD 00 00 00 00";
        var buffer = Buffer(bytes);
        var identity = new ThroughDeserializationIdentityClear(4);
        var codec = new ObjectIdentitySetSizeDeserializer(
            new DelegatingObjectDeserializer(context.ObjectDeserializers["com.stonecrow.Pair"]), identity);

        var pair = (Pair)codec.deserialize(buffer, context, Logger);
        Assert.Equal(("a", null), (pair.Key, pair.Value));
        Assert.Same(pair, codec.deserialize(buffer, context, Logger));
        Assert.Equal(bytes, BitConverter.ToString(buffer.GetBuffer()).Replace('-', ' '));

        // After the reset the number 0 is unknown. Going back five bytes, one for FD and four for
        // the number, puts the buffer at the reference again, which now can't be resolved.
        identity.reset();
        buffer.Position -= 5;
        Assert.Throws<StoneCrowRunTimeException>(() => codec.deserialize(buffer, context, Logger));
    }

    /// <summary>The entities of one side are no others' business, also when one thread reads while another writes.</summary>
    [Fact]
    public void SidesOfABattleKeepTheirEntitiesApart()
    {
        var context = new BattlePartialContext();
        Unit first = new() { Id = 7 }, second = new() { Id = 7 };
        string side = typeof(BattleSide).FullName!, unit = typeof(Unit).FullName!;

        context.beforeEntity(side, 1);
        // The same key is stored twice: here within side 1, and on the other thread outside any
        // side. Join makes sure that the second store is done before the first is looked up.
        context.putProcessed(unit, 7, first);
        var elsewhere = new System.Threading.Thread(() => context.putProcessed(unit, 7, second));
        elsewhere.Start();
        elsewhere.Join();
        Assert.Same(first, context.getProcessed(unit, 7));
        context.afterEntity(side, 1);
        // Once the side is closed, this thread finds what the other one stored: entries outside a
        // side are shared between threads, while an open side belongs to the thread that opened
        // it.
        Assert.Same(second, context.getProcessed(unit, 7));

        context.beforeEntity(side, 2);
        // A newly opened side starts empty. It sees neither the unit of side 1 nor the one stored
        // outside.
        Assert.False(context.wasProcessed(unit, 7));
    }

    private static T Copy<T>(T entity)
        where T : Entity => SerializationHelpers.CopyEntity(entity, 0, 1 << 20);

    /// <summary>
    /// FromHexString accepts no spaces, so they are taken out first.
    /// </summary>
    private static ClientByteBuffer Buffer(string bytes) => new(Convert.FromHexString(bytes.Replace(" ", "")));

    private static string Written(Action<StoneCrowByteBuffer> write)
    {
        var buffer = new ClientExpandableByteBuffer(0, 1 << 20);
        write(buffer);
        buffer.Position = 0;
        return string.Join(' ', buffer.ToArray().Select(value => value.ToString("X2")));
    }
}
