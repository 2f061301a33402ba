/*
 * Lets two clients fight one tournament match and returns later to see what the winner and her
 * clan get. Play raises both accounts with Prepare, founds a clan for ann alone, brings both to
 * the tournament and has bob give up. Both clients quit before the clock moves on, and only ann's
 * starts again, so SeePrizes finds the prizes at a fresh login.
 */
using com.stonecrow.vyr.scenes.main.gui.clan;

namespace Walks;

/// <summary>Two people meet in a tournament. The winner's clan is the best of the day: it gets a medal and a line in its history.</summary>
internal sealed class TournamentFriendsWalk : Walk
{
    private const string Clan = "Night Owls";

    protected override void Play()
    {
        SleepUntil(12);
        var (ann, bob) = (AddClient("ann"), AddClient("bob"));
        // Ann's account has to be the first, since the result is searched for bob as "Commander
        // 2".
        ann.Do(() => StartAsNewPlayer());
        bob.Do(() => StartAsNewPlayer());
        // Comes when both accounts exist and before Prepare, which rises to the same rank in each
        // client.
        GrantRank(LowestClanRank);
        ann.Do(Prepare);
        ann.Do(() =>
        {
            FoundClan(Clan);
            Click("BtnHome");
        });
        bob.Do(Prepare);
        // Without members the other clans can't compete for the best of the day. ToList copies the
        // selection, so the clearing doesn't run over the live list.
        Server.Do(world => world.Clans.All.Where(clan => clan.Name != Clan).ToList().ForEach(clan => clan.Members.Clear()));

        ann.Do(OpenTournament);
        bob.Do(OpenTournament);
        // With more than 30 left, both clicks fall before the same matching, and the two are set
        // against each other.
        bob.Do(() => WaitUntil("the next matching is far enough", () => GUIMainTournamentDescription.TimeToNextMatching > 30, 60));
        ann.Do(() => Click("Description/startBattle"));
        bob.Do(() => Click("Description/startBattle"));
        bob.Do(GiveUpMatch);
        ann.Do(() =>
        {
            ReadResult("Victory");
            Expect(Read("battle_result").Contains("Commander 2"), "the other one is a person");
            Picture("result");
        });
        ann.Quit();
        bob.Quit();

        SleepUntil(7);
        ann.Start();
        ann.Do(SeePrizes);
        ann.Quit();
    }

    private void Prepare()
    {
        RiseTo(LowestClanRank);
        SkipGuide();
    }

    private void OpenTournament()
    {
        Click("tabBattle");
        Click("selectTournamentAction");
        Point("Description/startBattle");
    }

    private void SeePrizes()
    {
        StartAsKnownPlayer();
        // The windows come one after another: the end of the tournament, the reward, the clan's
        // prize. They must be closed in this order before the tabs can be used.
        ClickText("Next");
        WaitForText("The tournament is over");
        PictureAtAllSizes("end", "tournament_end");
        ClickText("Continue");
        WaitForText("Reward");
        ClickText("OK");
        WaitUntil("the clan's prize is there", () => IsShown("tournament_prize"));
        PictureAtAllSizes("clan-prize", "tournament_prize");
        ClickText("Continue");
        Click("map_strategic/BtnBack");
        Click("panel_quest/BtnBack");
        Click("tabClan");
        Pass(1);
        Picture("clan");
        // Single fails unless there is exactly one entry, so the clan must have one sort of medal,
        // and that once.
        ExpectEqual(1, MainUI.Player.Clan.Medals.Single().Amount, "the medals of the clan");
        OpenClanTab(ClanTabCategory.History);
        Pass(1);
        Picture("history");
        Click("BtnHome");
        Click("ProfileInfo/head");
        ClickText("Battle data");
        WaitForText("20/");
        Picture("stars-for-the-clan");
    }
}
