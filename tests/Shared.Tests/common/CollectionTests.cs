/*
 * Checks the collection helpers: printing, byte conversion, compression, stream copying, a two-way
 * sorted dictionary, typed storage, a lock with several holders and access to optional values.
 * Each test builds its own objects and stands alone; they share only the read-only entities. Those
 * that provoke log entries use LogCapture, which is why the class is in the "log" collection.
 */
using System.IO;
using com.stonecrow;
using com.stonecrow.common;
using com.stonecrow.common.network;
using com.stonecrow.common.utils;
using com.stonecrow.extensions;
using com.stonecrow.vyr.entities;

[Collection("log")]
public class CollectionTests
{
    private static readonly Entity[] entities = [new Goods { Id = 7 }, new Goods { Id = 9 }];

    /// <summary>
    /// The printers differ on a null item: ArrayUtils.ToString writes '', toStringObjects writes
    /// null and ClientArrayUtils.ToString writes nothing. Entities appear by Id, and an event pair
    /// gets quotes for type 1 but not for type 2.
    /// </summary>
    public static TheoryData<string, string> Texts => new()
    {
        { ArrayUtils.ToString([1, -2, 3]), "[1, -2, 3]" },
        { ArrayUtils.ToString((int[]?)null), "null" },
        { ArrayUtils.ToString(Array.Empty<string>()), "[]" },
        { ArrayUtils.ToString(["a", null, "b"]), "['a', '', 'b']" },
        { ArrayUtils.ToString(entities, true), "[7, 9]" },
        { ArrayUtils.toStringObjects(["x", null]), "[x, null]" },
        { ClientArrayUtils.ToString(["x", null]), "[x, ]" },
        { ArrayUtils.toStringPair([new Pair("k", "v")]), "[k='v']" },
        { ArrayUtils.toStringEventPair([new("Scene", "Main", 1), new("Count", "12", 2)]), "[Scene='Main', Count=12]" },
        { ArrayUtils.toStringMap(new OrderedDictionary<int, string?> { [1] = "a", [2] = null }), "[1=a, 2=]" },
        { ArrayUtils.toStringSize<int>([]), "0" },
        { new Pair(null, "x").ToString(), "Pair{key='', value='x'}" },
    };

    [Theory, MemberData(nameof(Texts))]
    public void Prints_collections(string text, string expected) => Assert.Equal(expected, text);

    [Fact]
    public void Converts_and_compares_bytes()
    {
        byte[] bytes = [0, 0x7F, 0x80, 0xFF];
        // The bits stay as they are, so 0x80 reads as -128 and 0xFF as -1.
        Assert.Equal([0, 127, -128, -1], ClientArrayUtils.BytesToSBytes(bytes));
        Assert.Equal(bytes, ClientArrayUtils.SBytesToReversedBytes(ClientArrayUtils.BytesToReversedSBytes(bytes)));
        Assert.True(ClientArrayUtils.IsArraysEqual<int>(null, null));
        // Null equals null but not an empty array.
        Assert.False(ClientArrayUtils.IsArraysEqual(null, Array.Empty<int>()));
        Assert.True(ClientArrayUtils.IsArraysEqual([1, 2], [1, 2]));
        ClientArrayUtils.FillArray(null, 1);
    }

    /// <summary>
    /// The scratch lengths run from a single byte to more than the whole data, so the copying loops
    /// have to cope with many rounds and with one.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    [InlineData(5000)]
    public void Deflated_bytes_come_back(int scratchLength)
    {
        var bytes = new byte[3000];
        // Only the first 1000 bytes are random and hardly shrink; the 2000 zeros almost vanish.
        // That explains the expected 1000 to 1200 bytes. The fixed seed repeats the same data each
        // time.
        new Random(1).NextBytes(bytes.AsSpan(0, 1000));
        var scratch = new byte[scratchLength];
        var zipped = new MemoryStream();
        ClientArrayUtils.ZipCompression(new ClientByteBuffer(bytes, bytes.Length), zipped, scratch);
        Assert.InRange(zipped.Length, 1000, 1200);

        zipped.Position = 0;
        var plain = new ClientExpandableByteBuffer(16, 10000);
        Assert.Equal(bytes.Length, ClientArrayUtils.ZipDecompress(zipped, plain, scratch));
        Assert.Equal(bytes, plain.GetBuffer()[..plain.Length]);
        zipped.Position = 0;
        // A target with room for 100 bytes must fail rather than keep part of the 3000.
        Assert.ThrowsAny<Exception>(() => ClientArrayUtils.ZipDecompress(zipped, new ClientByteBuffer(100), scratch));
        // Half a stream must be reported as invalid data, not returned as a shorter result.
        zipped.SetLength(zipped.Length / 2);
        zipped.Position = 0;
        Assert.Throws<InvalidDataException>(() => ClientArrayUtils.ZipDecompress(zipped, new MemoryStream(), scratch));
    }

    [Fact]
    public void Streams_and_buffers_exchange_bytes()
    {
        var stream = new MemoryStream([1, 2, 3, 4]) { Position = 1 };
        // Reads from the stream's current position, so the first byte is missing, and leaves the
        // buffer's position at its end. It must be set back before the buffer is written out.
        var buffer = stream.ReadAll();
        Assert.Equal((3, 3), (buffer.Length, buffer.Position));
        buffer.Position = 1;
        var copy = new MemoryStream();
        Assert.Equal(2, copy.Write(buffer));
        Assert.Equal([3, 4], copy.ToArray());
    }

    [Fact]
    public void A_sorted_dictionary_finds_keys_by_value()
    {
        var levels = new BidirectionalSortedDictionary<int, string> { { 30, "H" }, { 25, "M" }, { 20, "L" } };
        Assert.Equal([20, 25, 30], levels.Keys);
        Assert.Equal(["L", "M", "H"], levels.Values);
        Assert.True(levels.TryGetKey("M", out var key));
        Assert.Equal(25, key);

        // Values must be unique too. The refused Add may not leave its key behind.
        Assert.Throws<ArgumentException>(() => levels.Add(40, "M"));
        Assert.False(levels.ContainsKey(40));
        // Unlike Add, the indexer takes "M" away from key 25, which disappears, and key 30 gives
        // up "H".
        levels[30] = "M";
        Assert.Equal([20, 30], levels.Keys);
        Assert.False(levels.ContainsValue("H"));
        // Both halves of the pair must match; key 20 holds "L".
        Assert.False(levels.Remove(new KeyValuePair<int, string>(20, "M")));
        levels.Clear();
        Assert.False(levels.ContainsValue("L"));
    }

    [Fact]
    public void A_storage_checks_types()
    {
        using var capture = new LogCapture();
        var storage = new DataStorage<int>();
        storage.Set(1, "text");
        Assert.True(storage.Get(1, out string text));
        Assert.Equal("text", text);
        // A value of another type counts as not found: the result is null and the log names the
        // class that was stored.
        Assert.False(storage.Get(1, out Pair? pair));
        Assert.Null(pair);
        Assert.Equal("Invalid cast type (class=String)", Assert.Single(capture.Entries).Message);
        // A stored null is still an entry, so Get succeeds for a type that failed before.
        storage.Set(1, null);
        Assert.True(storage.Get(1, out pair));
        Assert.True(storage.Delete(1));
        Assert.False(storage.Delete(1));
    }

    [Fact]
    public void A_lock_tells_only_the_first_and_the_last_holder()
    {
        using var capture = new LogCapture();
        var changes = new List<bool>();
        var locker = new Locker();
        locker.OnLockChanged += () => changes.Add(locker.IsLocked);
        // A handler that throws must not keep Lock and Unlock from finishing.
        locker.OnLockChanged += () => throw new InvalidOperationException();
        object a = new(), b = new();
        Assert.True(locker.Lock(a));
        // The same holder counts once, so a second Lock returns false and a single Unlock releases
        // it.
        Assert.False(locker.Lock(a));
        Assert.True(locker.Lock(b));
        Assert.True(locker.Unlock(a));
        Assert.False(locker.Unlock(a));
        Assert.True(locker.HasLock(b));
        Assert.True(locker.Unlock(b));
        // The event comes after the state has changed, and b joining or a leaving raises nothing.
        Assert.Equal([true, false], changes);
        Assert.Throws<ArgumentNullException>("lockObject", () => locker.HasLock(null));
    }

    [Fact]
    public void Optional_values_are_used_only_when_present()
    {
        Assert.Equal(0, ((string?)null).With(text => text!.Length));
        Assert.Equal(-1, ((string?)null).With(text => text!.Length, -1));
        Assert.Equal(2, "ab".With(text => text.Length));
        IList<string> list = ["abc"];
        // An index outside the list gives the default instead of an exception.
        Assert.Equal([3, 0, 0], new[] { 0, 1, -1 }.Select(index => list.With(index, text => text.Length)));
    }
}
