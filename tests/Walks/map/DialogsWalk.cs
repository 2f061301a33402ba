/*
 * Changes the player's name and redeems a promo code in their windows, each time through Enter,
 * which types the text and confirms it with the Enter key, and waits for the answer.
 */
namespace Walks;

/// <summary>The windows that take a text.</summary>
internal sealed class DialogsWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Rename();
        Redeem("welcome", "Gold");
        // The same code once more, which must now be refused.
        Redeem("welcome", "used this code already");
        ClickText("OK");
    }

    private void Enter(string text)
    {
        Type(text);
        Key(KeyCode.Enter);
    }

    private void Rename()
    {
        MainUI.Screen.ChangeNameDialog.Show(ChangeNameType.ChangePlayerName);
        Enter("Ada");
        Find("deniedSign");
        Picture("name-refused");
        Click("change_player_name/inputAction");
        // The refused "Ada" stays in the field, so these letters are added to it and make
        // "Adalind".
        Enter("lind");
        Find("confirmedSign");
        Click("change_player_name/okButton");
        WaitUntilGone("change_player_name");
        WaitForText("Adalind");
        ExpectEqual("Adalind", Server.Ask(world => world.Accounts[1].Profile.Name), "the new name");
    }

    private void Redeem(string code, string answer)
    {
        MainUI.Screen.EnterPromoWindow.Show();
        Enter(code);
        WaitForText(answer);
    }
}
