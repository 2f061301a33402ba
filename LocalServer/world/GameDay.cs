namespace LocalServer;

/// <summary>
/// The day by which everything daily goes. It begins at five in the morning, local time, when hardly anybody plays; weeks begin on
/// Monday. Days and weeks are dates without a time: store them, compare them, and reckon with them.
/// </summary>
internal static class GameDay
{
    private static readonly TimeSpan Beginning = TimeSpan.FromHours(5);

    /// <summary>The time of the clock on the wall, for what begins and ends by that.</summary>
    public static DateTime LocalTime => GameClock.UtcNow.ToLocalTime().DateTime;

    public static DateTime Today => (LocalTime - Beginning).Date;

    /// <summary>The Monday of this week.</summary>
    public static DateTime Week => WeekOf(Today);

    /// <summary>When today ends, in UTC.</summary>
    public static DateTime End => StartOf(Today.AddDays(1));

    public static DateTime WeekOf(DateTime day) => day.AddDays(-(((int)day.DayOfWeek + 6) % 7));

    /// <summary>When that day begins, in UTC.</summary>
    public static DateTime StartOf(DateTime day) => DateTime.SpecifyKind(day + Beginning, DateTimeKind.Local).ToUniversalTime();
}
