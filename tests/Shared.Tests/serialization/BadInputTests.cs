/*
 * Feeds damaged, lying and oversized input to the deserializers and checks that they return a
 * value or fail with the expected error, without using up memory or stack. Valid bytes come from
 * PlainWriter and Samples and are then damaged at random; other tests build frames by hand to hit
 * one rule at a time. Read picks the codec for a type by its kind and is shared by the random and
 * the handmade input. Two further tests send good data, a long chain of units and records in a
 * stream, through the same code.
 */
using System.Buffers.Binary;
using System.IO;
using System.Threading;
using System.Threading.Tasks;
using com.stonecrow;
using com.stonecrow.common.network;
using com.stonecrow.serialization;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.messages;

namespace Shared.Tests.serialization;

public class BadInputTests
{
    /// <summary>
    /// The total over all types: each type gets an equal share, plus one.
    /// </summary>
    private const int Inputs = 100_000;
    /// <summary>
    /// 64 MiB, counted as everything allocated during one read, including what has already been
    /// collected.
    /// </summary>
    private const long LargestMemory = 64 << 20;

    private static readonly SerializationLogger Logger = EmptySerializationLogger.instance;

    /// <summary>Damaged messages, entities and objects of every type end in a value or in the one error.</summary>
    [Fact]
    public void DamageEndsInAValueOrInTheOneError()
    {
        Parallel.For(0, WireType.All.Length, index =>
        {
            var type = WireType.All[index];
            var bytes = PlainWriter.Write(type, new Samples(index).Make(type));
            // Samples and damage are both seeded with the type's index, so a failure can be
            // repeated.
            var random = new Random(index);
            for (var i = 0; i <= Inputs / WireType.All.Length; i++)
            {
                ReadDamaged(type, Damage(bytes, random));
            }
        });
    }

    [Theory]
    [InlineData("05", "PairId = 5 position: 1")]
    [InlineData("FE 00 00 00 00", "Illegal object length (0) position: 5")]
    [InlineData("FE 7F FF FF FF 00 01", "Source buffer no contains data of this length (available=2, count=2147483643)")]
    [InlineData("FE 00 00 00 0C 00 01 00 FD 00 00 00 00", "Illegal string length (1) position: 7")]
    public void BrokenFramesAreNamed(string bytes, string message) =>
        Assert.StartsWith(message, Refused("com.stonecrow.Pair", bytes).Message);

    [Theory]
    [InlineData(10000, null)]
    [InlineData(10001, "Illegal collection length (10001) position: ")]
    [InlineData(-2, "Illegal collection length (-2) position: ")]
    public void CollectionsHaveALimit(int count, string? message)
    {
        // Marker and length, count, room for 10001 numbers, then the closing reference FD with
        // number 0. As the data for 10001 items is really there, it is the limit that refuses them
        // and not a lack of bytes.
        var bytes = new byte[5 + 4 + 4 * 10001 + 5];
        bytes[0] = 0xFE;
        bytes[^5] = 0xFD;
        // The length leaves out the marker byte before it.
        BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(1), bytes.Length - 1);
        // A count of -1 would mean a null collection, so -2 is the first illegal negative.
        BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(5), count);
        var type = WireType.All.First(type => type.Kind == "object" && type.Fields[0].Kind is "array<int>" or "list<int>");

        if (message == null)
        {
            Read(type, new ClientByteBuffer(bytes));
        }
        else
        {
            Assert.StartsWith(message, Assert.Throws<StoneCrowRunTimeException>(() => Read(type, new ClientByteBuffer(bytes))).Message);
        }
    }

    [Fact]
    public void ForeignNumbersOfObjectsAreRefused()
    {
        var manager = ThreadSafeSerializationManager.CreateOrdinal();
        // A reference to object 0 before any object has been read.
        Assert.Throws<StoneCrowRunTimeException>(() => manager.DeserializeObject<Pair>(Buffer("FD 00 00 00 00"), Logger));
        var error = Assert.Throws<IdentityConstraintViolation>(() =>
            manager.DeserializeObject<Pair>(Buffer("FE 00 00 00 0D FF FF FF FF FD 00 00 00 03"), Logger));
        Assert.Equal("should be 0, was 3", error.Message);
        // The buffer is empty, so the unknown message number has to be noticed before anything is
        // read.
        Assert.Throws<KeyNotFoundException>(() => manager.DeserializeMessage(1004, Buffer(""), Logger));
    }

    /// <summary>Messages within messages, each a full body, as deep as the input likes.</summary>
    [Fact]
    public void EndlessNestingIsRefused()
    {
        // Each frame is 17 bytes and the next one starts where its inner message's body belongs,
        // which gives 1.7 million bytes in all. A stack overflow would end the whole test process,
        // so the reader must refuse by depth.
        const int depth = 100_000, frame = 4 + 4 + 4 + 5;
        var bytes = new byte[depth * frame];
        for (var i = 0; i < depth; i++)
        {
            // Length, client number, one message: its marker and type.
            var at = bytes.AsSpan(i * frame);
            // Each length covers everything up to the end of the input, so no frame is refused for
            // its size.
            BinaryPrimitives.WriteInt32BigEndian(at, bytes.Length - i * frame);
            BinaryPrimitives.WriteInt32BigEndian(at[8..], 1);
            at[12] = 0xFE;
            BinaryPrimitives.WriteInt32BigEndian(at[13..], MessageTypes.COMPLEX_MESSAGE);
        }

        var manager = ThreadSafeSerializationManager.CreateOrdinal();
        var error = Assert.Throws<StoneCrowRunTimeException>(() =>
            manager.DeserializeMessage<ComplexMessage>(new ClientByteBuffer(bytes), Logger));
        Assert.StartsWith("Nested too deeply", error.Message);
    }

    /// <summary>The units of one bucket lie in each other as a chain.</summary>
    [Fact]
    public void ACrowdedBattleTravels()
    {
        var content = BattleContent.Load(BattleContent.FindFolder());
        var battle = content.CreateBattle(new BattleSetup { Map = content.Maps.Keys.First(), Seats = [new(1, 0), new(2, 1)] });
        battle.init();
        var units = Enumerable.Range(1, 800).Select(id => new Unit { Id = id, Next = new Unit[2] }).ToArray();
        for (var i = 1; i < units.Length; i++)
        {
            units[i - 1].Next[0] = units[i];
        }
        battle.SidesOrdered[0].Units = units;

        Battle? copy = null;
        // Copying unit 1 leads through Next to all the others, 800 levels deep, so the work runs
        // on a thread with a 64 MiB stack.
        var thread = new Thread(() => copy = SerializationHelpers.CopyEntity(battle, 1 << 20, 1 << 26), 64 << 20);
        thread.Start();
        thread.Join();

        var last = copy!.SidesOrdered[0].Units[0];
        for (var i = 1; i < units.Length; i++)
        {
            last = last.Next[0];
        }
        Assert.Equal(800, last.Id);
        // The chain and the array must lead to the same object, not to two copies with equal
        // numbers.
        Assert.Same(copy.SidesOrdered[0].Units[799], last);
    }

    /// <summary>A file is read as far as the record goes, and no length in it is believed.</summary>
    [Fact]
    public void FilesAreReadThroughTheSameCodecs()
    {
        using var file = new ClientStreamBuffer(new MemoryStream(), false);
        var manager = ThreadSafeSerializationManager.CreateOrdinal();
        manager.SerializeObject(new Pair("a", "b"), file, Logger);
        manager.SerializeObject(new Pair("c", "d"), file, Logger);
        file.Position = 0;
        Assert.Equal("b", manager.DeserializeObject<Pair>(file, Logger).Value);
        Assert.Equal("d", manager.DeserializeObject<Pair>(file, Logger).Value);
        // The first read must stop exactly at the end of its record, or the second would start in
        // the wrong place; here nothing is left over.
        Assert.Equal(file.Length, file.Position);

        using var lying = new ClientStreamBuffer(new MemoryStream(Convert.FromHexString("FE7FFFFFFF00")), false);
        Assert.Throws<StoneCrowRunTimeException>(() => manager.DeserializeObject<Pair>(lying, Logger));
    }

    private static void ReadDamaged(WireType type, byte[] bytes)
    {
        // The counter belongs to the current thread, so reads running in parallel don't disturb
        // it. Any other kind of exception passes the catch and fails the test.
        var before = GC.GetAllocatedBytesForCurrentThread();
        try
        {
            Read(type, new ClientByteBuffer(bytes));
        }
        catch (StoneCrowRunTimeException)
        {
        }
        Assert.True(GC.GetAllocatedBytesForCurrentThread() - before < LargestMemory, $"{type} took too much memory");
    }

    private static byte[] Damage(byte[] bytes, Random random)
    {
        // The caller damages the same bytes again and again, so the change is made on a copy.
        var damaged = bytes.ToArray();
        switch (random.Next(4))
        {
            case 0:
                // Cuts the input short by at least one byte, possibly down to nothing.
                return damaged[..random.Next(damaged.Length)];
            case 1 when damaged.Length > 4:
                // Most four bytes that begin with zeros are a length or a count.
                var at = random.Next(damaged.Length - 4);
                // One value is far beyond any input; the other is the largest count a collection
                // may have, so it gets past the limit and has to be stopped by the missing data.
                BinaryPrimitives.WriteInt32BigEndian(damaged.AsSpan(at), random.Next(2) == 0 ? int.MaxValue : 10000);
                return damaged;
            default:
                // One to four flipped bits. Inputs of four bytes or fewer also come here when the
                // overwrite is drawn.
                for (var flips = random.Next(1, 5); flips > 0; flips--)
                {
                    damaged[random.Next(damaged.Length)] ^= (byte)(1 << random.Next(8));
                }
                return damaged;
        }
    }

    private static void Read(WireType type, ClientByteBuffer buffer)
    {
        // A new manager for each read, so that entities and objects from an earlier input can't
        // answer references in this one.
        var context = ThreadSafeSerializationManager.CreateOrdinal().Context;
        switch (type.Kind)
        {
            case "message":
                context.MessageDeserializers[type.MessageType!.Value].deserialize(buffer, context, Logger);
                break;
            case "entity":
                context.Deserializers[type.Name].deserialize(buffer, context, Logger);
                break;
            default:
                context.ObjectDeserializers[type.Name].deserialize(buffer, context, Logger);
                break;
        }
    }

    private static Exception Refused(string type, string bytes) =>
        Assert.Throws<StoneCrowRunTimeException>(() => Read(WireType.ByName[type], Buffer(bytes)));

    private static ClientByteBuffer Buffer(string bytes) => new(Convert.FromHexString(bytes.Replace(" ", "")));
}
