using System.Globalization;
using com.stonecrow.common.logging;

namespace com.stonecrow.common.utils;

/// <summary>
/// The time base of every thread: a steady clock that starts at zero and never follows the wall clock,
/// its relation to the server's time, and the time formats of the log. Ticks are 100 ns.
/// </summary>
public static class Utils
{
    public const int HoursPerDay = 24;
    public const int MinutesPerHour = 60;
    public const int MinutesPerDay = 1440;
    public const int SecondsPerMinute = 60;
    public const int SecondsPerHour = 3600;
    public const int SecondsPerDay = 86400;
    public const int MillisecondsPerSecond = 1000;
    public const int MillisecondsPerMinute = 60000;
    public const int MillisecondsPerHour = 3600000;
    public const int MillisecondsPerDay = 86400000;
    public const long DateTimeTicksPerMillisecond = TimeSpan.TicksPerMillisecond;
    public const long DateTimeTicksPerSecond = TimeSpan.TicksPerSecond;
    public const long DateTimeTicksPerMinute = TimeSpan.TicksPerMinute;
    public const long DateTimeTicksPerHour = TimeSpan.TicksPerHour;
    public const long DateTimeTicksPerDay = TimeSpan.TicksPerDay;

    // The hours of the server's local day at which the interface refreshes its daily content.
    public const int DAY_UPDATE_HOUR = 5;
    public const int DAY_UPDATE_HOUR_ZERO = 0;
    public const int DAY_UPDATE_MINUTE = 0;
    public const int DAY_UPDATE_SECOND = 0;

    public const int HighFrameFps = 60;
    public const int LowFrameFps = 30;

    private static long intClockStart;

    /// <summary>The zone that the device had at the start; all conversions here go through it.</summary>
    public static TimeZoneInfo RegularTimeZone { get; } = TimeZoneInfo.Local;

    public static long GetNanoTicks() => GameClock.Elapsed.Ticks;

    public static long GetMilliTicks() => TickToMilliseconds(GetNanoTicks());

    /// <summary>
    /// <see cref="GetMilliTicks"/> in 32 bits. After 24.86 days it starts from zero again; no other clock does.
    /// </summary>
    public static int GetMilliTicksInt() => ToIntClock(GetMilliTicks(), ref intClockStart);

    public static long TickToMilliseconds(long ticks) => ticks / DateTimeTicksPerMillisecond;

    /// <summary>The time since the start, as a date in year 1.</summary>
    public static DateTime GetDateTime() => new(GetNanoTicks());

    public static DateTime MilliTicksToDateTime(long milliseconds) => new(Math.Max(milliseconds, 0) * DateTimeTicksPerMillisecond);

    /// <summary>Moves a start forward so far that at least the additional time is left of its timeout.</summary>
    public static long ShiftStartTime(long startTime, int timeout, long additionalTime) =>
        ShiftStartTime(startTime, timeout, additionalTime, GetMilliTicks());

    /// <summary>The value in 32 bits, or an error in the log and 0 when it is too large.</summary>
    public static int CheckedLongToInt(long value)
    {
        if (value <= int.MaxValue)
            return (int)value;
        SCDebug.Error("Long to int overflow (value=" + value + ")", "Long to int overflow");
        return 0;
    }

    public static bool IsSynced => ServerClock.Current.IsSynced;

    /// <summary>The network delay that the last synchronisation found, in milliseconds.</summary>
    public static int Ping => ServerClock.Current.Ping;

    public static void SetServerTime(int ping, long offset, DateTime syncTime) => ServerClock.Current.Set(ping, offset, syncTime);

    public static void ClearServerTime() => ServerClock.Current.Clear();

    public static void GetServerTime(out int ping, out long offset, out DateTime syncTime) =>
        ServerClock.Current.Get(out ping, out offset, out syncTime);

    /// <summary>Steady milliseconds here minus Unix milliseconds of the server; 0 before the first synchronisation.</summary>
    public static long GetDiffClientServerTime() => ServerClock.Current.Offset;

    public static long ServerMilliTimeToClientMilliTime(long serverTime) => serverTime + GetDiffClientServerTime();

    public static long ClientMilliTimeToServerMilliTime(long clientTime) => clientTime - GetDiffClientServerTime();

    /// <summary>The server's Unix time in milliseconds.</summary>
    public static long GetServerMilliTicks() => ClientMilliTimeToServerMilliTime(GetMilliTicks());

    /// <summary>The server's Unix time in seconds.</summary>
    public static long GetServerTicks() => GetServerMilliTicks() / MillisecondsPerSecond;

    /// <summary>The server's time, or the device's before the first synchronisation.</summary>
    public static DateTime ServerDateTimeNow =>
        IsSynced ? DateTime.UnixEpoch.AddTicks(GetServerMilliTicks() * DateTimeTicksPerMillisecond) : GameClock.UtcNow.UtcDateTime;

    /// <summary>Unix seconds, rounded.</summary>
    public static long GetUtcTimeStamp() => GetDateTimeTotalSeconds(DateTime.UtcNow);

    public static long GetDateTimeTotalSeconds(DateTime value) => (long)Math.Round((value - DateTime.UnixEpoch).TotalSeconds);

    /// <summary>Minutes from UTC to local time, by the zone that the device has now.</summary>
    public static int GetCurrentTimeZoneToUtcOffset()
    {
        TimeZoneInfo.ClearCachedData();
        return (int)TimeZoneInfo.Local.GetUtcOffset(DateTime.UtcNow).TotalMinutes;
    }

    public static DateTime SCToLocalTime(DateTime value)
    {
        if (value.Kind == DateTimeKind.Local)
            return value;
        var utc = DateTime.SpecifyKind(value, DateTimeKind.Utc);
        return DateTime.SpecifyKind(utc + RegularTimeZone.GetUtcOffset(utc), DateTimeKind.Local);
    }

    public static DateTime SCToUniversalTime(DateTime value)
    {
        if (value.Kind == DateTimeKind.Utc)
            return value;
        var local = DateTime.SpecifyKind(value, DateTimeKind.Unspecified);
        return DateTime.SpecifyKind(local - RegularTimeZone.GetUtcOffset(local), DateTimeKind.Utc);
    }

    /// <summary>Hours (as many as there are), minutes, seconds and milliseconds.</summary>
    public static string FormattedTime(DateTime value) =>
        string.Create(CultureInfo.InvariantCulture, $"{value.Ticks / DateTimeTicksPerHour}:{value:mm:ss.fff}");

    public static string FormattedTime(long milliseconds) =>
        milliseconds < 0 ? "-" + FormattedTime(MilliTicksToDateTime(-milliseconds)) : FormattedTime(MilliTicksToDateTime(milliseconds));

    /// <summary>The local time of day, then the given time.</summary>
    public static string FormattedTimeWithNow(DateTime value) =>
        string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {value.Ticks / DateTimeTicksPerHour}:{value:mm:ss.fff}");

    internal static long ShiftStartTime(long startTime, int timeout, long additionalTime, long now) =>
        Math.Max(startTime, now + additionalTime - timeout);

    internal static int ToIntClock(long milliseconds, ref long start)
    {
        var value = milliseconds - start;
        if (value <= int.MaxValue)
            return (int)value;
        SCDebug.Exception(new OverflowException());
        start = milliseconds;
        return 0;
    }
}
