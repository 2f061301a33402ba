namespace LocalServer.Matches;

/// <summary>The timetable of a tournament: one each game day, named by the day's number.</summary>
internal readonly record struct TournamentDay(int Id)
{
    public static readonly TimeSpan Interval = TimeSpan.FromMinutes(1);

    /// <summary>Before the first battle and after the last.</summary>
    private static readonly TimeSpan Pause = TimeSpan.FromMinutes(30);

    /// <summary>For the last battles, which count only when they end in time.</summary>
    private static readonly TimeSpan LastBattle = TimeSpan.FromMinutes(20);

    public static TournamentDay Today => new((GameDay.Today - DateTime.UnixEpoch).Days);

    public DateTime Date => DateTime.UnixEpoch.AddDays(Id);

    public DateTime Begin => GameDay.StartOf(Date) + Pause;

    public DateTime Finish => Next - Pause;

    /// <summary>When the next one is announced.</summary>
    public DateTime Next => GameDay.StartOf(Date.AddDays(1));

    public DateTime LastMatching => Finish - LastBattle;

    /// <summary>From 0 to 1.</summary>
    public double ProgressAt(DateTime time) => Math.Clamp((time - Begin) / (Finish - Begin), 0, 1);

    /// <summary>The first matching after that time.</summary>
    public DateTime MatchingAfter(DateTime time) => time < Begin ? Begin : Begin + (Math.Floor((time - Begin) / Interval) + 1) * Interval;
}
