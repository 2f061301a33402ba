/*
 * Drives two clients against one server and opens the dialogs directly through MainUI.Screen,
 * while bob.Do answers on the other side. The walking player has to arrive before Bob, because the
 * checks read them as accounts 1 and 2. Each offer is answered, cancelled or fought out before the
 * next dialog opens.
 */
using LocalServer.Accounts;

namespace Walks;

/// <summary>The popups that the player cards and the profile page open: renaming, training, and a pair for the world war.</summary>
internal sealed class DialogsWalk : Walk
{
    protected override void Play()
    {
        Arrive();
        var bob = AddClient("bob");
        bob.Do(Arrive);
        Rename();

        MainUI.Screen.CustomBattleSelectType.Show(Bob());
        Click("select2X2");
        WaitForText("Not open yet");
        Picture("choice");
        Click(new Vector2(640, 40));
        Click("battle_type_choice/buttonClose");

        Server.Do(world => world.Players.ToList().ForEach(player => player.Profile.RankIndex = 7));
        MainUI.Screen.Ww2X2BattleDialog.Show(Bob());
        Click("pair_offer/okButton");
        bob.Do(() => Click("pair_invite/okButton"));
        Point("stopSearchButton");
        Picture("pair");
        Click("stopSearchButton");
        bob.Do(() =>
        {
            WaitForText("has cancelled");
            ClickText("OK");
        });

        MainUI.Screen.TrainingBattleDialog.Show(Bob());
        Click("typeSwitcher/right");
        Click("mapSwitcher/right");
        Picture("training");
        Click("training_offer/okButton");
        bob.Do(() => Click("training_invite/okButton"));
        // Bob surrenders, so this player wins, and the victory must still bring no stars.
        bob.Do(GiveUpMatch);
        ReadResult("Victory");
        ExpectEqual(0, Server.Ask(world => world.Accounts[1].Profile.Stars), "the stars for a training");
    }

    private void Arrive()
    {
        StartAsNewPlayer();
        SkipGuide();
    }

    /// <summary>
    /// Asks the server at each call, so the dialogs get Bob's profile as it is then.
    /// </summary>
    private PublicProfile Bob() => Server.Ask(world => world.Content.Describe(world.Accounts[2].Profile));

    /// <summary>
    /// Enters Bob's name first, which must be refused as taken, then types an "x" to make it free.
    /// The name is compared with the server's only after the dialog has closed.
    /// </summary>
    private void Rename()
    {
        MainUI.Screen.ChangeNameDialog.Show(ChangeNameType.ChangePlayerName);
        Type(Bob().Name);
        Key(KeyCode.Enter);
        WaitForText("The name is taken");
        Picture("name-taken");
        Click("change_player_name/inputAction");
        Type("x");
        Key(KeyCode.Enter);
        Find("confirmedSign");
        Click("change_player_name/okButton");
        WaitUntilGone("change_player_name");
        ExpectEqual(MainUI.Player.Name, Server.Ask(world => world.Accounts[1].Profile.Name), "the new name");
        Expect(MainUI.Player.Name.EndsWith('x'), "the name has changed");
    }
}
