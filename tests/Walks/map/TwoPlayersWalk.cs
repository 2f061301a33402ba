/*
 * Steers two clients by turns: plain calls act on the first player, those inside bob.Do on the
 * second. They let one match lapse, fight the next, and then go through the cooperative invitation
 * three times: declined, withdrawn and accepted. Invite sends the invitation from the cooperative
 * panel, and FindMessage brings bob back to that panel, so that the next round can begin. The
 * players depend on each other's progress, so the order of the calls across the two clients
 * matters as much as that within one.
 */
namespace Walks;

/// <summary>Two people meet in the world war, and then fight the computer together.</summary>
internal sealed class TwoPlayersWalk : Walk
{
    private const int FirstLeagueRank = 3;

    protected override void Play()
    {
        var bob = StartWithBob(FirstLeagueRank);
        OpenWorldWar();
        bob.Do(OpenWorldWar);

        Click("wwRegionInfo/startButton");
        // The first player leaves the war's screen while the search runs; the question whether to
        // fight must reach the player on the map as well.
        Click("map_strategic/BtnBack");
        bob.Do(() => Click("wwRegionInfo/startButton"));
        Click("btnOk");
        WaitForText("1 of 2 ready");
        Picture("confirmation");
        // Bob doesn't confirm, so the match has to lapse, and the search with it, for both. The
        // second attempt below needs them back at the start button.
        WaitUntilGone("stopSearchButton");
        bob.Do(() => WaitUntilGone("stopSearchButton"));

        Click("wwRegionInfo/startButton");
        bob.Do(() => Click("wwRegionInfo/startButton"));
        Click("btnOk");
        bob.Do(() => Click("btnOk"));
        bob.Do(GiveUpMatch);
        ReadResult("Victory");
        Picture("victory");
        CloseResult();
        WaitUntil("the winner leads the turn's players", () => Read("playerReconstructor").Contains(MainUI.Player.Name));
        Picture("top-player");
        bob.Do(() =>
        {
            ReadResult("Defeat");
            CloseResult();
            Click("selectCooperativeAction");
            WaitForText("Nobody is looking for a partner");
            PictureAtAllSizes("no-partners", "map_cooperative", "selectCooperativeAction");
            Click("Description/startButton");
        });

        Click("selectCooperativeAction");
        Invite();
        bob.Do(() =>
        {
            Point("skirmish_invite/okButton");
            Picture("invitation");
            Click("skirmish_invite/cancelButton");
            FindMessage();
        });
        Acknowledge("hasn't accepted");
        // A minute goes by between an invitation that came to nothing and the next one.
        Pass(60);

        Invite();
        bob.Do(() => Point("skirmish_invite/okButton"));
        Picture("waiting");
        Click("skirmish_wait/cancelButton");
        bob.Do(() => Acknowledge("There will be no battle"));
        Pass(60);

        Invite();
        bob.Do(() => Click("skirmish_invite/okButton"));
        WaitForBattle();
        WaitUntil("the battle runs", () => Tick > 30);
        Picture("cooperative-battle");
        LoseHeadquarters(2);
        bob.Do(() =>
        {
            WaitForText("Your team fights on");
            Pass(1);
            Picture("beaten");
            // Bob is beaten while the partner fights on, and begins a mission of his own. The
            // shared battle thus ends while he is in another one, and its result has to wait for
            // him.
            StartFirstMission();
            DismissDialog();
            GiveUpMatch();
            ReadResult("Defeat");
            ClickText("Next");
            Click("missionInfo/startInitialButton");
            WaitForBattle();
        });
        LetComputersGiveUp();
        ReadResult("Victory");
        Picture("cooperative-result");
        bob.Do(() =>
        {
            DismissDialog();
            GiveUpMatch();
            // The victory is the shared battle's, kept until he has left his mission; the defeat
            // after it belongs to the mission he has just given up.
            ReadResult("Victory");
            CloseResult();
            ReadResult("Defeat");
            ClickText("Next");
            Point("missionInfo/startInitialButton");
            Click("selectCooperativeAction");
            WaitForText("with Commander 1");
        });
        CloseResult();
        WaitForText("with Commander 2");
        Click("Description/infoButton");
        WaitForText("The pairs with the fastest victories get the prizes");
        Click("skirmishButtons/ratingButton");
        WaitUntil("the pair leads", () => Read("rating/list").Contains("Commander 2"));
        Picture("standings");
        MainUI.Map.CooperativePanel.SelectRules();
        WaitForText(Texts.Get(2197));
    }

    /// <summary>Whoever has declined may think better of it.</summary>
    private void FindMessage()
    {
        Click("map_strategic/BtnBack");
        Click("tabMail");
        ClickText("Messages");
        WaitForText("Cooperative: declined");
        Picture("messages");
        // This opens the offer to the first player. It is cancelled, so that bob sends no
        // invitation of his own while the first player is about to send the next.
        ClickText("Invite back");
        WaitForText("Commander 1");
        Click("skirmish_offer/cancelButton");
        Click("tabBattle");
        Click("selectCooperativeAction");
    }

    /// <summary>
    /// Needs the cooperative panel open, and returns once the offer is confirmed, without waiting
    /// for the partner's answer.
    /// </summary>
    private void Invite()
    {
        Point("buttonToBattle");
        Picture("cooperative");
        Click("buttonToBattle");
        Click("skirmish_offer/okButton");
    }
}
