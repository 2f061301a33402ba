using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.entities.skirmish;
using com.stonecrow.vyr.entities.tournament;
using com.stonecrow.vyr.messages;
using LocalServer;

namespace Walks;

/// <summary>A victory's result is followed by its box. All other windows of the server are seen once.</summary>
internal sealed class ServerWindowsWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Server.Do(world =>
        {
            var profile = world.Accounts[1].Profile;
            world.Popups.Add(profile, "victories box", 3);
            world.Popups.Add(profile, "cooperative end", 1);
            world.Popups.Add(profile, "cooperative prize", new { Place = 2, Gold = 30, Tokens = 6 });
            world.Popups.Add(profile, "war turn", new { Turn = 3, Attacker = 1, Owner = 1, Confederation = 300, Resistance = 100 });
        });
        See("track", "gift_box_track", "Collect");
        See("contest", "skirmish_end", "Continue");
        See("prize", "custom_reward", "Continue");
        See("turn", "turn_bonus", "Continue");
        MainUI.Screen.TournamentPrizeNotification.Show(new TournamentPrizeNotification { Name = 17101, LeagueId = 1, Position = 0, Gold = 40, Points = 120 });
        See("tournament", "tournament_prize", "Continue");
        Picture("badges");
        Click("offer1");
        See("news", "universal_window", "More");
        See("contest-news", "universal_window", "To the contest");
        WaitForText("Cooperative");
    }

    private void See(string picture, string window, string button)
    {
        WaitUntil(window + " is there", () => IsShown(window));
        Pass(2);
        Picture(picture);
        ClickText(button);
    }
}
