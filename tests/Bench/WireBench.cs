/*
 * Times the encoding and decoding of a profile, a set of tables and a running battle, and prints
 * one line of JSON with sizes, speeds and allocations. `Run` moves the work to a thread of its
 * own, where `Measure` builds the samples and hands them to `MeasureWire` or `MeasureMessagePack`.
 * Both encode first and decode second, because decoding reads what the last encoding left in their
 * buffer. Five measurements of two directions, with three runs of up to two seconds each, take
 * about a minute.
 */
using System.Buffers;
using System.Diagnostics;
using System.Text.Json;
using System.Threading;
using com.stonecrow;
using com.stonecrow.common.network;
using com.stonecrow.serialization;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.authorization;
using MessagePack;

namespace Bench;

/// <summary>
/// Speed and memory of the wire format, with a general serializer beside it on what it can carry:
/// a battle refers to itself in circles.
/// </summary>
internal static class WireBench
{
    private const int StackSize = 64 << 20, MostCalls = 1_000_000;
    private static readonly TimeSpan Duration = TimeSpan.FromSeconds(2);

    public static void Run()
    {
        // Units of a crowded battle lie in each other a thousand deep.
        var thread = new Thread(Measure, StackSize);
        thread.Start();
        // Waits for the result to be printed. An exception in `Measure` does not come back through
        // here; unhandled on its own thread, it ends the process.
        thread.Join();
    }

    private static void Measure()
    {
        var clock = Stopwatch.StartNew();
        // Timed before anything else here touches the serializer, so that one-time preparation
        // falls into this figure. The manager itself is dropped, as `MeasureWire` creates its own.
        ThreadSafeSerializationManager.CreateOrdinal();
        var registry = clock.Elapsed.TotalMilliseconds;

        var content = BattleContent.Load(BattleContent.FindFolder());
        var profile = WireSamples.CreateUserConfiguration();
        var tables = WireSamples.CreateTables(content);
        var battle = WireSamples.CreateBattle(content);
        var logger = EmptySerializationLogger.instance;

        Console.WriteLine(JsonSerializer.Serialize(new Dictionary<string, object>
        {
            ["bench"] = "wire",
            ["registryMs"] = Math.Round(registry, 1),
            ["profile"] = MeasureWire(
                (manager, buffer) => manager.SerializeMessage(profile, buffer, logger),
                (manager, buffer) => manager.DeserializeMessage<UserConfiguration>(buffer, logger)),
            ["profileMessagePack"] = MeasureMessagePack(profile),
            ["tables"] = MeasureWire(
                (manager, buffer) => manager.SerializeObject(tables, buffer, logger),
                (manager, buffer) => manager.DeserializeObject<BattleBaseDictionary>(buffer, logger)),
            ["tablesMessagePack"] = MeasureMessagePack(tables),
            ["battle"] = MeasureWire(
                (manager, buffer) => manager.SerializeEntity(battle, buffer, logger),
                (manager, buffer) => manager.DeserializeEntity<Battle>(buffer, logger)),
        }));
    }

    private static object MeasureWire(
        Action<ThreadSafeSerializationManager, StoneCrowByteBuffer> encode,
        Action<ThreadSafeSerializationManager, StoneCrowByteBuffer> decode)
    {
        var manager = ThreadSafeSerializationManager.CreateOrdinal();
        var buffer = new ClientExpandableByteBuffer(1024, int.MaxValue);
        var encoding = Repeat(() =>
        {
            manager.Clear();
            // Each encoding starts from an empty buffer, so the length reported at the end is that
            // of one message and not of all of them.
            buffer.clear();
            encode(manager, buffer);
        });
        var decoding = Repeat(() =>
        {
            manager.Clear();
            // Goes back to the start of the message that encoding left; clearing the buffer here
            // would leave nothing to read.
            buffer.Position = 0;
            decode(manager, buffer);
        });
        return Report(buffer.Length, encoding, decoding);
    }

    private static object MeasureMessagePack<T>(T value)
    {
        var options = MessagePackSerializerOptions.Standard.WithResolver(PlainResolver.Instance);
        var buffer = new ArrayBufferWriter<byte>();
        var encoding = Repeat(() =>
        {
            // Forgets the bytes but keeps the memory, so that only the first calls pay for its
            // growth.
            buffer.ResetWrittenCount();
            MessagePackSerializer.Serialize(buffer, value, options);
        });
        var decoding = Repeat(() => MessagePackSerializer.Deserialize<T>(buffer.WrittenMemory, options));
        return Report(buffer.WrittenCount, encoding, decoding);
    }

    /// <summary>
    /// Bytes per microsecond equal millions of bytes per second: 500,000 bytes in 250 µs make 2000
    /// MB/s.
    /// </summary>
    private static object Report(int size, Cost encoding, Cost decoding) => new
    {
        bytes = size,
        encodeUs = Math.Round(encoding.Microseconds, 1),
        decodeUs = Math.Round(decoding.Microseconds, 1),
        encodeMBps = Math.Round(size / encoding.Microseconds),
        decodeMBps = Math.Round(size / decoding.Microseconds),
        encodeAllocated = encoding.Allocated,
        decodeAllocated = decoding.Allocated,
    };

    /// <summary>The cost of one call, once it runs as fast as it will.</summary>
    private static Cost Repeat(Action action)
    {
        // The first two results are dropped: they only give the runtime time to compile and
        // optimize the code.
        Run(action);
        Run(action);
        return Run(action);
    }

    /// <summary>The median, which other programs on the machine disturb least.</summary>
    private static Cost Run(Action action)
    {
        // Room for the largest number of samples, so that the list never grows between calls.
        var times = new List<double>(MostCalls);
        var clock = Stopwatch.StartNew();
        while (clock.Elapsed < Duration && times.Count < MostCalls)
        {
            var start = Stopwatch.GetTimestamp();
            action();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMicroseconds);
        }
        times.Sort();

        // One more call outside the loop, so that the timing adds nothing to the count. The
        // counter covers this thread only.
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        action();
        return new Cost(times[times.Count / 2], GC.GetAllocatedBytesForCurrentThread() - allocated);
    }

    private readonly record struct Cost(double Microseconds, long Allocated);
}
