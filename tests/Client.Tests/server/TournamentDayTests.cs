/*
 * Checks when the matchings of a tournament day fall and that one day ends, with a pause, before
 * the next begins.
 */
using LocalServer;
using LocalServer.Matches;

namespace Client.Tests.Networking;

public sealed class TournamentDayTests
{
    private static readonly TournamentRules rules = new(1, 30, 20, 20, 10, 2, 20, [], [], []);
    private static readonly TournamentDay day = new(20000, rules), before = new(19999, rules);

    [Fact]
    public void MatchingsComeEachMinuteFromTheFirstOn()
    {
        Assert.Equal(day.Begin, day.MatchingAfter(day.Begin.AddHours(-1)));
        // A matching at the very moment asked about is not returned, only the one after it.
        Assert.Equal(day.Begin.AddMinutes(1), day.MatchingAfter(day.Begin));
        // 359 seconds is 5:59, so the next full minute is the sixth.
        Assert.Equal(day.Begin.AddMinutes(6), day.MatchingAfter(day.Begin.AddSeconds(359)));
    }

    [Fact]
    public void OneFollowsTheOtherWithAPauseBetween()
    {
        Assert.Equal(GameDay.StartOf(day.Date), before.Next);
        Assert.True(before.Finish < day.Begin);
        Assert.True(day.LastMatching < day.Finish);
        Assert.Equal((0.0, 1.0), (day.ProgressAt(day.Begin.AddHours(-1)), day.ProgressAt(day.Next)));
    }
}
