/*
 * Checks the conversions between client and server time, the 32-bit clock and the formatting and
 * rounding of times. The constructor puts a StillClock into the static GameClock.Source and
 * Dispose puts the system clock back, so within a test two readings are equal and can be compared
 * exactly. Because that source and the log are shared, the class runs in the "log" collection.
 */
using System.Threading;
using com.stonecrow.common.utils;

[Collection("log")]
public sealed class ClockTests : IDisposable
{
    public ClockTests() => GameClock.Source = new StillClock();

    public void Dispose() => GameClock.Source = TimeProvider.System;

    [Fact]
    public void Server_time_follows_the_last_synchronisation()
    {
        // A fresh ServerClock has no offset yet, so server time equals client time.
        ServerClock.Current = new ServerClock();
        Assert.Equal(GameClock.UtcNow.UtcDateTime, Utils.ServerDateTimeNow);
        Assert.Equal(Utils.GetMilliTicks(), Utils.GetServerMilliTicks());

        // The offset is client time minus server time, which makes the server time
        // 1,000,000,001,999 ms. In whole seconds that is 1,000,000,001: the 999 ms are cut off,
        // not rounded.
        var offset = Utils.GetMilliTicks() - 1_000_000_001_999;
        Utils.SetServerTime(40, offset, DateTime.UtcNow);
        Assert.Equal(1_000_000_001, Utils.GetServerTicks());
        Assert.Equal(DateTimeKind.Utc, Utils.ServerDateTimeNow.Kind);
        Assert.Equal(DateTime.UnixEpoch.AddMilliseconds(1_000_000_001_999), Utils.ServerDateTimeNow);
        Assert.Equal(5, Utils.ClientMilliTimeToServerMilliTime(Utils.ServerMilliTimeToClientMilliTime(5)));
        Assert.Equal((true, 40), (Utils.IsSynced, Utils.Ping));

        Utils.ClearServerTime();
        Assert.Equal((false, 0, 0L), (Utils.IsSynced, Utils.Ping, Utils.GetDiffClientServerTime()));
    }

    [Fact]
    public void Two_sessions_keep_their_own_server_time()
    {
        var offsets = new long[2];
        // The query is lazy, so the list is needed for Start and Join to reach the same threads.
        var sessions = Enumerable.Range(0, 2).Select(i => new Thread(() =>
        {
            ServerClock.Current = new ServerClock();
            Utils.SetServerTime(1, i + 1, DateTime.UtcNow);
            // Started after the session has set its clock, this thread must see that clock and not
            // the other session's.
            var receiver = new Thread(() => offsets[i] = Utils.GetDiffClientServerTime());
            receiver.Start();
            receiver.Join();
        })).ToList();
        sessions.ForEach(session => session.Start());
        sessions.ForEach(session => session.Join());
        Assert.Equal([1, 2], offsets);
    }

    [Fact]
    public void The_32_bit_clock_starts_again_when_it_is_full()
    {
        using var capture = new LogCapture();
        var start = 0L;
        Assert.Equal(int.MaxValue, Utils.ToIntClock(int.MaxValue, ref start));
        Assert.Empty(capture.Entries);
        // One past the maximum moves start to 2147483648 and logs once. Later values count from
        // there, so int.MaxValue + 8 gives 7 without another entry.
        Assert.Equal(0, Utils.ToIntClock(int.MaxValue + 1L, ref start));
        Assert.Single(capture.Entries);
        Assert.Equal(7, Utils.ToIntClock(int.MaxValue + 8L, ref start));

        Assert.Equal(-5, Utils.CheckedLongToInt(-5));
        Assert.Equal(0, Utils.CheckedLongToInt(int.MaxValue + 1L));
        Assert.Equal("Long to int overflow (value=2147483648)", capture.Last.Message);
    }

    /// <summary>
    /// Hours don't turn into days: 90,061,001 ms is 25 hours, 1 minute, 1 second and 1 ms.
    /// </summary>
    [Theory]
    [InlineData(0, "0:00:00.000")]
    [InlineData(-1500, "-0:00:01.500")]
    [InlineData(90_061_001, "25:01:01.001")]
    public void Formats_times(long milliseconds, string expected) => Assert.Equal(expected, Utils.FormattedTime(milliseconds));

    /// <summary>
    /// With a timeout of 1000, at least 500 must be left. At 2000 a start of 100 has run out, so it
    /// moves to 2000 + 500 - 1000 = 1500; a start of 5000 leaves enough and stays.
    /// </summary>
    [Theory]
    [InlineData(100, 2000, 1500)]
    [InlineData(100, 1000, 500)]
    [InlineData(5000, 2000, 5000)]
    public void Keeps_a_rest_of_the_timeout(long start, long now, long expected) =>
        Assert.Equal(expected, Utils.ShiftStartTime(start, 1000, 500, now));

    [Fact]
    public void Converts_and_rounds_dates()
    {
        var noon = new DateTime(2020, 5, 5, 12, 0, 0);
        Assert.Equal(noon, Utils.SCToLocalTime(Utils.SCToUniversalTime(noon)));
        // Noon falls on an even second. Half a second more rounds down to it, and one and a half
        // rounds up to 2, as halves go to the even number.
        Assert.Equal(Utils.GetDateTimeTotalSeconds(noon), Utils.GetDateTimeTotalSeconds(noon.AddSeconds(0.5)));
        Assert.Equal(Utils.GetDateTimeTotalSeconds(noon) + 2, Utils.GetDateTimeTotalSeconds(noon.AddSeconds(1.5)));
        // A negative time gives the smallest date instead of an exception.
        Assert.Equal(new DateTime(0), Utils.MilliTicksToDateTime(-5));
    }

    private sealed class StillClock : TimeProvider
    {
        public override long GetTimestamp() => 0;

        public override DateTimeOffset GetUtcNow() => new(2020, 5, 5, 12, 0, 0, TimeSpan.Zero);
    }
}
