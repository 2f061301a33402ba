/*
 * Pins down the edges of the byte buffers and of the list pool: what happens when they are full,
 * empty, cut short, disposed or shared. The buffers keep a position and a length, and most checks
 * move the position by reading, writing or setting it and then look at what is left. Error texts
 * are compared in their exact wording, so a change to a message breaks these tests.
 */
using System.IO;
using com.stonecrow.common.network;
using com.stonecrow.common.pool;

namespace Shared.Tests.network;

public class ClientBufferTests
{
    [Fact]
    public void AFullBufferTakesNothingMore()
    {
        var buffer = new ClientByteBuffer(4);
        buffer.Write([1, 2, 3, 255], 0, 4);

        var full = Assert.Throws<IndexOutOfRangeException>(() => buffer.WriteByte(5));
        Assert.Equal("Destination buffer no contains free space of this length (available=0, count=1)", full.Message);
        // Printing starts at the position: bytes 3 and 255 remain, and 255 is -1 as a signed byte.
        // The part before the position, 1 and 2, is AQI= in Base64.
        buffer.Position = 2;
        Assert.Equal(("[3, 255]", "[3, -1]", "Base64[4]{AQI=}"), (buffer.ToString(), buffer.ToStringAsSByte(), buffer.toStringBeforePosition()));
        // This overwrites the 3 and moves the position to 3, so the length stays 4 and the next
        // read returns 255.
        buffer.WriteByte(9);
        Assert.Equal(4, buffer.Length);
        Assert.Equal(255, buffer.ReadByte());
        var empty = Assert.Throws<IndexOutOfRangeException>(() => buffer.ReadByte());
        Assert.Equal("Source buffer no contains data of this length (available=0, count=1)", empty.Message);
        Assert.Throws<IndexOutOfRangeException>(() => buffer.Position = 5);
    }

    [Theory]
    [InlineData(0, 1, 256)]
    [InlineData(256, 257, 512)]
    [InlineData(600, 601, 1000)]
    [InlineData(600, 1001, 1000)]
    public void BuffersGrowTwofoldUpToTheirMaximum(int capacity, int needed, int grown) =>
        Assert.Equal(grown, new ClientExpandableByteBuffer(capacity, 1000).EstimateCapacity(needed));

    [Fact]
    public void AGrownBufferEndsAtItsMaximumAndShrinksToItsContent()
    {
        var buffer = new ClientExpandableByteBuffer(0, 1000);
        buffer.Write(new byte[1000], 0, 1000);

        var full = Assert.Throws<IndexOutOfRangeException>(() => buffer.WriteByte(1));
        Assert.EndsWith("(available=0, count=1, newCapacity=1000, maxCapacity=1000)", full.Message);
        Assert.Throws<ArgumentOutOfRangeException>(() => buffer.EnsureCapacity(1001));
        // The capacity can't fall below the content. After clear there is no content, so even 0 is
        // accepted.
        Assert.Throws<ArgumentOutOfRangeException>(() => buffer.Capacity = 999);
        buffer.clear();
        buffer.Capacity = 0;
        Assert.Equal(0, buffer.Capacity);
    }

    [Fact]
    public void RangesShareTheArray()
    {
        var array = new byte[20];
        var range = new ClientRangeByteBuffer(array, 10, 4);
        // Offsets count from the start of the range, so the byte lands at 10 + 2 = 12 of the
        // shared array.
        range.GetRange(2, 3).WriteByte(7);

        Assert.Equal(7, array[12]);
        Assert.Equal("[0, 0, 7, 0]", range.ToString());
        range.Position = 4;
        // Clearing a range rewinds it and keeps its four bytes readable.
        range.clear();
        Assert.Equal(4, range.DataAvailable);
        Assert.Throws<IndexOutOfRangeException>(() => new ClientRangeByteBuffer(array, 18, 3));
    }

    [Fact]
    public void WhatCameOfACutStreamStays()
    {
        var buffer = new ClientByteBuffer(8);
        var cut = Assert.Throws<IOException>(() => buffer.Write(new MemoryStream([1, 2, 3]), 5));
        Assert.Equal("Source buffer no contains data of this length (readed length=3, required length=5)", cut.Message);
        // The three bytes that arrived before the failure count as written.
        Assert.Equal((3, 3), (buffer.Position, buffer.Length));

        buffer.Dispose();
        Assert.Equal(3, buffer.Length);
        Assert.Throws<ObjectDisposedException>(() => buffer.GetBuffer());
    }

    [Fact]
    public void StreamsAndBuffersExchangeBytes()
    {
        var bytes = Enumerable.Range(0, 10_000).Select(i => (byte)i).ToArray();
        var memory = new MemoryStream();
        var stream = new ClientStreamBuffer(memory, true);
        stream.Write(new ClientByteBuffer(bytes));
        stream.Write(new ClientRangeByteBuffer(bytes));
        // The same bytes were written twice, once from each kind of buffer, so this is the start
        // of the second copy.
        stream.Position = 10_000;

        var range = new ClientRangeByteBuffer(new byte[10_000]);
        Assert.Equal(10_000, stream.Read(range));
        Assert.Equal(bytes, range.GetBuffer());
        Assert.Throws<IndexOutOfRangeException>(() => stream.ReadByte());
        stream.Close();
        // The true given to the constructor leaves the inner stream open after Close.
        Assert.True(memory.CanRead);
        Assert.Throws<ObjectDisposedException>(() => stream.Length);
    }

    [Fact]
    public void PoolsKeepTheLastListsEmptied()
    {
        var pool = new ListParameterPool<int>(0, 8, 2);
        List<int> first = [1], second = [2], third = [3];
        pool.Push(first);
        pool.Push(second);
        pool.Push(third);

        // The pool holds two lists, so the third push was turned away and the second list comes
        // out first. A fourth list would have to be new, with the default capacity of 8.
        Assert.Same(second, pool.Pop(100));
        Assert.True(second.Count == 0 && second.Capacity >= 100);
        Assert.Same(first, pool.Pop());
        Assert.Equal(8, pool.Pop().Capacity);
    }
}
