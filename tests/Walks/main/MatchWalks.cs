/*
 * Adds the steps that matches have in common to Walk, and uses them in two walks: one player
 * against the computer, and two players against and then beside each other. A match runs from
 * OpenWorldWar or OpenCooperative to GiveUpMatch, which ends it by surrender, and ReadResult,
 * which reads the outcome. With two clients the order of the calls decides who wins, since the
 * side that surrenders first loses.
 */
using LocalServer.Accounts;

namespace Walks;

internal abstract partial class Walk
{
    protected void OpenWorldWar()
    {
        Click("tabBattle");
        Click("selectPVPAction");
    }

    protected void GiveUpMatch()
    {
        WaitForBattle();
        // The surrender waits until the battle has begun to count ticks, not just until its scene
        // is there.
        WaitUntil("the battle runs", () => Tick > 10);
        ClickAnchor("btn_objectives");
        Click("objectivesPanel/buttonSurrender");
        ClickText("OK");
    }

    /// <summary>From the end of a battle to its result, with all figures shown.</summary>
    protected void ReadResult(string verdict)
    {
        // The loading window may still cover a result that is already shown, so both conditions
        // must hold before the click.
        WaitUntil("the result is there", () => IsShown("battle_result") && GUILoadingWindow.Instance == null, 120);
        WaitForText(verdict);
        Click(new Vector2(40, 400));
    }
}

/// <summary>A search is cancelled, the next one ends against the computer; its replay is watched, and the war goes on.</summary>
internal sealed class WorldWarWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        Point("stopSearchButton");
        Picture("search");
        Click("stopSearchButton");
        WaitUntilGone("stopSearchButton");

        Click("wwRegionInfo/startButton");
        WaitForBattle();
        // About ten ticks make a second, so 620 is just over a minute. The defeat after it is
        // worth the 5 stars checked below.
        HurryUntil("a minute has been fought", () => Tick > 620, 120);
        GiveUpMatch();
        ReadResult("Defeat");
        Picture("result");
        ExpectEqual(5, Server.Ask(world => world.Accounts[1].Profile.Stars), "the stars for a defeat");

        Click("watchReplay");
        WaitForBattle();
        Expect(BattleStartModeHelper.IsReplay, "the replay runs");
        Picture("replay");
        // The replay is left to run out by itself; the change of scene is the sign that it has.
        HurryUntil("the replay is over", () => !SceneLoader.ActiveScene.EndsWith("BattleScene"), 200);
        WaitForMainScreen();

        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        WaitForBattle();
        // Guards against replay state that lingers: after watching, a new battle must again give
        // the player something to command.
        Expect(!BattleStartModeHelper.IsReplay && OwnUnits().Count + OwnBuildings().Count > 0, "the player commands a side again");
    }
}

/// <summary>Two people meet in the world war, and then fight the computer together.</summary>
internal sealed class TwoPlayersWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        var bob = AddClient("bob");
        bob.Do(() => StartAsNewPlayer());
        // 40 stars lift both players to rank 3 at once, which is why Prepare finds two rank
        // windows to close.
        Server.Do(world => world.Players.ToList().ForEach(player => world.Balances.Add(player.Account, Balance.Stars, 40)));
        Prepare();
        bob.Do(Prepare);

        Click("wwRegionInfo/startButton");
        bob.Do(() => Click("wwRegionInfo/startButton"));
        Click("btnOk");
        // Bob doesn't confirm, so this match must lapse and the search must end for both. The next
        // attempt, which both confirm, leads to the battle.
        WaitForText("1 of 2 ready");
        Picture("confirmation");
        WaitUntilGone("stopSearchButton");
        bob.Do(() => WaitUntilGone("stopSearchButton"));

        Click("wwRegionInfo/startButton");
        bob.Do(() => Click("wwRegionInfo/startButton"));
        Click("btnOk");
        bob.Do(() => Click("btnOk"));
        bob.Do(GiveUpMatch);
        ReadResult("Victory");
        Picture("victory");
        Click("pvpResults/buttonOk");
        // Bob goes on into the cooperative mode before the other player invites, so that the
        // invitations find him there.
        bob.Do(() =>
        {
            ReadResult("Defeat");
            Click("pvpResults/buttonOk");
            OpenCooperative();
            Click("Description/startButton");
        });

        OpenCooperative();
        Invite();
        bob.Do(() =>
        {
            Point("skirmish_invite/okButton");
            Picture("invitation");
            Click("skirmish_invite/cancelButton");
        });
        Acknowledge("has declined");
        Pass(60);

        Invite();
        bob.Do(() => Point("skirmish_invite/okButton"));
        Picture("waiting");
        Click("skirmish_wait/cancelButton");
        bob.Do(() => Acknowledge("has cancelled"));
        Pass(60);

        Invite();
        bob.Do(() => Click("skirmish_invite/okButton"));
        WaitForBattle();
        // By the same count, 1820 ticks are about three minutes; partners can't surrender earlier.
        HurryUntil("partners may give up", () => Tick > 1820, 240);
        // Both partners give up, Bob first, before the shared defeat is read.
        bob.Do(GiveUpMatch);
        GiveUpMatch();
        ReadResult("Defeat");
        Picture("cooperative-result");
        Click("teamResults/nextButton");
        OpenCooperative();
        Click("skirmishButtons/ratingButton");
        WaitForText("Fastest pairs");
        Picture("standings");
    }

    private void Prepare()
    {
        for (int rank = 2; rank <= 3; rank++)
        {
            Click("window_new_rank/buttonOk");
            // Waits for the rank to change before the next round, or the second click could hit
            // the first window again.
            WaitUntil("the rank has risen", () => ClientContext.ActiveProfile!.Profile.Rank.Id >= rank);
        }
        SkipGuide();
        OpenWorldWar();
    }

    /// <summary>
    /// Works from the main page as well as from a page that already offers the choice of modes,
    /// where the tab must not be clicked.
    /// </summary>
    private void OpenCooperative()
    {
        if (IsShown("tabBattle") && !IsShown("selectCooperativeAction"))
            Click("tabBattle");
        Click("selectCooperativeAction");
    }

    /// <summary>
    /// Ends with the offer sent and the answer still open: the callers let Bob decline, cancel it
    /// themselves, or have him accept.
    /// </summary>
    private void Invite()
    {
        Point("buttonToBattle");
        Picture("cooperative");
        Click("buttonToBattle");
        Click("skirmish_offer/okButton");
    }

    private void Acknowledge(string words)
    {
        WaitForText(words);
        ClickText("OK");
    }
}
