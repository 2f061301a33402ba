namespace LocalServer.Matches;

/// <summary>The timetable of a tournament: one each game day, named by the day's number.</summary>
internal readonly record struct TournamentDay(int Id, TournamentRules Rules)
{
    public static int IdOfToday => (GameDay.Today - DateTime.UnixEpoch).Days;

    public DateTime Date => DateTime.UnixEpoch.AddDays(Id);

    public DateTime Begin => GameDay.StartOf(Date).AddMinutes(Rules.Pause);

    public DateTime Finish => Next.AddMinutes(-Rules.Pause);

    /// <summary>When the next one is announced.</summary>
    public DateTime Next => GameDay.StartOf(Date.AddDays(1));

    public DateTime LastMatching => Finish.AddMinutes(-Rules.LastBattle);

    /// <summary>From 0 to 1.</summary>
    public double ProgressAt(DateTime time) => Math.Clamp((time - Begin) / (Finish - Begin), 0, 1);

    /// <summary>The first matching after that time.</summary>
    public DateTime MatchingAfter(DateTime time) =>
        time < Begin ? Begin : Begin.AddMinutes((Math.Floor((time - Begin).TotalMinutes / Rules.Interval) + 1) * Rules.Interval);
}
