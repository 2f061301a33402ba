/*
 * Takes two people through a training against each other and then a battle side by side. The steps
 * inside bob.Do run in the partner's client, the others in that of the player who invites. Play
 * has a pair formed and called off before FightAsPair forms it again through the same FormPair.
 * Server.Cut breaks the line twice, between invitation and acceptance and right at the matching,
 * and the steps after it go on as usual.
 */
using LocalServer.Accounts;

namespace Walks;

/// <summary>Training and two against two, which the players' cards offer: from the invitation to the result, on both sides. A short break of the line ends nothing.</summary>
internal sealed class InvitationsWalk : Walk
{
    private const int PairRank = 8;

    /// <summary>
    /// Account 2 is Bob's. The server describes it afresh at each use, so the card shows his
    /// present state.
    /// </summary>
    private PublicProfile Bob => Server.Ask(world => world.Describe(world.Accounts[2].Profile));

    protected override void Play()
    {
        var bob = StartWithBob(PairRank);
        Train(bob);
        FormPair(bob);
        Click("stopSearchButton");
        bob.Do(() => Acknowledge("There will be no battle"));
        FightAsPair(bob);
    }

    private void Train(OtherClient bob)
    {
        int stars = MainUI.Player.Stars;
        MainUI.Screen.TrainingBattleDialog.Show(Bob);
        Click("typeSwitcher/right");
        Click("mapSwitcher/right");
        Picture("training-offer");
        // Read while the offer is open, because Bob's invitation must name the same map, even
        // after the cut.
        string map = Read("mapSwitcher");
        Click("training_offer/okButton");
        bob.Do(() =>
        {
            Point("training_invite/okButton");
            Picture("training-invitation");
        });
        Server.Cut();
        bob.Do(() =>
        {
            ExpectEqual(map, Read("mapSwitcher"), "the map");
            Click("training_invite/okButton");
            GiveUpMatch();
        });
        ReadResult("Victory");
        Picture("training-result");
        Click("pvpResults/buttonOk");
        bob.Do(() =>
        {
            ReadResult("Defeat");
            Click("pvpResults/buttonOk");
        });
        ExpectEqual(stars, MainUI.Player.Stars, "the stars after a training");
    }

    private void FormPair(OtherClient bob)
    {
        // A pair that is formed in the last seconds before a matching can't be cancelled any more.
        HurryUntil("the next matching is some way off", () => GUIMainStrategicMapWwRegion2x2Info.TimeToNextMatching > 12, UsualPatience);
        MainUI.Screen.CustomBattleSelectType.Show(Bob);
        Picture("choice");
        Click("select2X2");
        Click("pair_offer/okButton");
        bob.Do(() => Click("pair_invite/okButton"));
        // The stop button on this side shows that Bob's consent has arrived and the search is on.
        Point("stopSearchButton");
    }

    private void FightAsPair(OtherClient bob)
    {
        FormPair(bob);
        Picture("pair");
        HurryUntil("the matching is near", () => GUIMainStrategicMapWwRegion2x2Info.TimeToNextMatching <= 2, 70);
        // Passes only in the last 40 milliseconds of a minute: 59.970 goes on, 59.900 still waits.
        // That way the cut falls together with the matching and not well before it.
        WaitUntil("it begins with the next frame", () => GameClock.UtcNow is { Second: 59, Millisecond: > 960 });
        Server.Cut();
        HurryUntil("the pair is matched", () => !IsShown("stopSearchButton"), 70);
        WaitForBattle();
        // The opponents are computers. They may give up only when the battle is running, or its
        // start would go untested.
        WaitUntil("the battle runs", () => Tick > 30);
        LetComputersGiveUp();
        ReadResult("Victory");
        Expect(Read("2X2SubResults").Contains(Bob.Name), "the partner is named");
        Picture("pair-result");
        bob.Do(() => ReadResult("Victory"));
    }
}
