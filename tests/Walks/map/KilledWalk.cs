/*
 * Ends client and server after a world war victory whose result hasn't been seen, again at the
 * gift box, and once more when both are closed, and compares the balance across the restarts. Play
 * keeps the sums in local variables, the first asked from the server and the later ones from the
 * client. Restart brings both back and logs the known player in, so the windows that follow rest
 * on what was stored.
 */
namespace Walks;

/// <summary>Game and server end between a victory and its result, and once more at the box that follows. Each is paid once, and its window comes again.</summary>
internal sealed class KilledWalk : Walk
{
    private static int Credits => ClientContext.ActiveProfile!.Credits;

    protected override void Play()
    {
        var player = AddClient("player");
        player.Do(() =>
        {
            StartAsNewPlayer(joinsResistance: true);
            SkipGuide();
        });
        int before = player.Ask(() => Credits);
        player.Do(() =>
        {
            OpenWorldWar();
            Click("wwRegionInfo/startButton");
            WaitForBattle();
        });
        LetComputersGiveUp();
        // The server is done with the battle while the client hasn't shown its result; the restart
        // has to fall into this gap.
        WaitUntil("the battle is over", () => Server.Ask(_ => Server.Battles.BattleOf(1) == null));
        Expect(!player.Ask(() => IsShown("battle_result")), "the result hasn't been shown yet");
        // Asked from the server, as the client may not know of the payment yet.
        int withReward = Server.Ask(world => world.Accounts[1].Profile.Credits);
        Expect(withReward > before, "the victory is paid");

        // Fills the week's experience before the result is read, whose plate must then say that it
        // takes no more.
        Server.Do(world => world.Accounts[1].Pass.WeekExp = 2000);
        Restart(player);
        player.Do(() =>
        {
            ReadResult("Victory");
            Picture("result");
            Click("plateExperience");
            WaitForText("takes no more this week");
            // A first victory also opens a box and may be an achievement.
            Expect(Credits >= withReward, "the reward is booked");
            CloseRanks();
            WaitUntil("the box is there", () => IsShown("gift_box_track"));
        });
        int withBox = player.Ask(() => Credits);

        Restart(player);
        player.Do(() =>
        {
            WaitUntil("the box is there", () => IsShown("gift_box_track"));
            Picture("box");
            // An equal balance proves that the box was booked before the restart and isn't paid
            // again when it returns.
            ExpectEqual(withBox, Credits, "the balance at the box that comes again");
            CloseBoxes();
            Pass(1);
        });
        int withRank = player.Ask(() => Credits);

        // Set before the restart, so that the coming session is a tester's from its login on.
        Server.Do(world => world.Accounts[1].IsTester = true);
        Restart(player);
        player.Do(() =>
        {
            Point("tabBattle");
            ExpectEqual(withRank, Credits, "the balance after another start");
            HaveVictoryCounted();
        });
    }

    private void HaveVictoryCounted()
    {
        int stars = MainUI.Player.Stars;
        OpenWorldWar();
        // The button for the stars can lie outside the visible part of the panel, so the wheel
        // turns first, over a point 150 away from the start button.
        Wheel(Point("wwRegionInfo/startButton") + new Vector2(0, 150), -20);
        Point("giveStars");
        Picture("tester");
        Click("giveStars");
        WaitUntil("the tester has got stars", () => MainUI.Player.Stars > stars);
    }

    private void Restart(OtherClient player)
    {
        RestartAll(player);
        player.Do(StartAsKnownPlayer);
    }
}
