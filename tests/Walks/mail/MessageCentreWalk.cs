/*
 * Follows one invitation through two clients: the player invites Bob, Bob declines, and Bob's
 * message list is read while the player fights and again when he is free. Only then does it offer
 * to invite back, and the roles turn: Bob asks and the player declines. Calls inside bob.Do act on
 * Bob's client, the others on the player's.
 */
namespace Walks;

/// <summary>Whoever has declined an invitation finds it among his messages. He can invite back, but not into the other's battle.</summary>
internal sealed class MessageCentreWalk : Walk
{
    private const int FirstLeagueRank = 3;

    protected override void Play()
    {
        var bob = StartWithBob(FirstLeagueRank);
        MainUI.Screen.SkirmishBattleDialog.Show(Server.Ask(world => world.Describe(world.Accounts[2].Profile)), returnToBattleSelect: false);
        Click("skirmish_offer/okButton");
        bob.Do(() => Click("skirmish_invite/cancelButton"));
        Acknowledge("hasn't accepted");
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        WaitForBattle();
        bob.Do(() =>
        {
            OpenMessages("In battle");
            Picture("in-battle");
            // OpenMessages has already waited for "In battle", so the entry is drawn and a missing
            // button means something.
            Expect(!Shows("Invite back"), "nobody is called out of a battle");
        });

        LetComputersGiveUp();
        ReadResult("Victory");
        CloseResult();
        bob.Do(() =>
        {
            // Bob still has the list open from before; he leaves it and opens it again to read the
            // new state.
            Click("BtnHome");
            OpenMessages("Free");
            Picture("free");
            ClickText("Invite back");
            Click("skirmish_offer/okButton");
        });
        Point("skirmish_invite/okButton");
        Picture("invited-back");
        Click("skirmish_invite/cancelButton");
        bob.Do(() => Acknowledge("hasn't accepted"));
    }

    /// <summary>
    /// The entry stays "declined" throughout; only the state of the other player changes between
    /// the calls.
    /// </summary>
    private void OpenMessages(string state)
    {
        Click("tabMail");
        ClickText("Messages");
        WaitForText("Cooperative: declined");
        WaitForText(state);
    }
}
