/*
 * Drives one client through a tournament and checks the screens it meets on the way. Play sets the
 * hour and the rank and hands over to Join; a scripted answer then imitates a missed round before
 * a battle against the computer is fought and ReadStandings looks for its points. The client quits
 * before the hour moves on to 7, so the end and the prize must be found at the next start. Steps
 * begin on the screen that the step before has left open.
 */
namespace Walks;

/// <summary>A day's tournament: a battle against the computer, the standings, and the prize that waits for the next morning.</summary>
internal sealed class TournamentWalk : Walk
{
    private const int FirstLeagueRank = 3;

    protected override void Play()
    {
        SleepUntil(12);
        var player = AddClient("ann");
        player.Do(() => StartAsNewPlayer());
        GrantRank(FirstLeagueRank);
        player.Do(Join);
        // The join is accepted and at once followed by a missed matching, so the search has to end
        // without a battle. The script must end before the next click on the same button, which is
        // to lead to one.
        Server.Script<JoinTournamentRequest>((connection, _) =>
        {
            connection.Session.Send(new JoinTournamentAnswer());
            connection.Session.Send(new TournamentMatchingMissedNotification());
        });
        player.Do(() =>
        {
            Click("Description/startBattle");
            Acknowledge("Try again at the next round");
            Expect(!MainUI.Map.SearchingPvp, "the search has ended");
        });
        Server.EndScript();
        player.Do(() =>
        {
            Click("Description/startBattle");
            WaitForBattle();
            WaitUntil("the battle runs", () => Tick > 30);
        });
        LetComputersGiveUp();
        player.Do(ReadStandings);
        player.Quit();

        SleepUntil(7);
        player.Start();
        player.Do(() =>
        {
            StartAsKnownPlayer();
            WaitForText("The tournament is over");
            Picture("end");
            ClickText("Continue");
            WaitForText("Reward");
            Picture("prize");
            ClickText("OK");
            Pass(2);
        });
        player.Quit();
        // The prize has been taken by now, so the battle tab is to be reached with no window to
        // close first.
        player.Start();
        player.Do(() =>
        {
            StartAsKnownPlayer();
            Pass(2);
            Point("tabBattle");
        });
    }

    private void Join()
    {
        RiseTo(FirstLeagueRank);
        SkipGuide();
        Click("tabBattle");
        Click("selectTournamentAction");
        WaitForText("Iron league");
        WaitForText("The battles of your league");
        PictureAtAllSizes("tournament", "tournamentPanel");
        // 122 seconds are two more than the two minutes in the awaited text, which leaves some
        // room for the time until it is read.
        GUIMainStrategicMapWindow.Notifier.AddNextTournamentMatchingNotifications(Utils.ServerDateTimeNow.AddSeconds(122), saveDate: false);
        WaitForText("next round begins in 2 min");
        DoubleClick(Point("Description/startBattle"));
        WaitUntil("the search has begun", () => MainUI.Map.SearchingPvp);
        Picture("search");
        Click("stopSearchButton");
        WaitUntilGone("stopSearchButton");
        Click("map_strategic/BtnBack");
        Click("tabBattle");
        WaitUntilGone("tournamentPanel");
        Click("selectTournamentAction");
    }

    private void ReadStandings()
    {
        ReadResult("Victory");
        Picture("result");
        CloseResult();
        WaitUntil("the points are there", () => Read("Description/points").Contains("10"));
        Picture("points");
        Click("tournamentsButtons/ratingButton");
        WaitUntil("the player is in the standings", () => Read("rating/players").Contains(MainUI.Player.Name));
        Picture("standings");
        Click("tournamentsButtons/hallOfFameButton");
        Pass(1);
        Picture("hall-of-fame");
    }
}
