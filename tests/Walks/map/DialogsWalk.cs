namespace Walks;

/// <summary>The windows that take a text. This server has no clans, so their answers are scripted.</summary>
internal sealed class DialogsWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Rename();
        Redeem("welcome", "Gold");
        Redeem("welcome", "used this code already");
        ClickText("OK");
        NameClan();
        RenameClan();
        DescribeClan();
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

    private void NameClan()
    {
        Server.Script<ClanApproveNameRequest>((connection, request) => connection.Session.Send(
            new ClanApproveNameAnswer { Name = request.Name, Status = request.Name == "Wolves" ? ClanApproveNameAnswer.STATUS_NOT_UNIQUE_NAME : default }));
        MainUI.Screen.SelectClanNameDialog.Show();
        Enter("Wolves");
        WaitForText("The name is taken");
        Picture("clan-name");
        Click("clan_name_entry/cancelButton");
    }

    private void RenameClan()
    {
        MainUI.Screen.ClanChangeNameWindow.Show(ChangeNameType.ChangeTeamName);
        Enter("Foxes");
        Find("confirmedSign");
        Picture("clan-rename");
        Click("change_clan_name/okButton");
        Acknowledge("card");
    }

    private void DescribeClan()
    {
        string? accepted = null;
        Server.Script<ClanApproveDescriptionRequest>((connection, request) =>
            connection.Session.Send(new ClanApproveDescriptionAnswer { Description = request.Description }));
        MainUI.Screen.ChangeClanDescription.Show(text => accepted = text, "We hold");
        Enter(" the line, by day and by night, come what may.");
        Find("confirmedSign");
        Picture("clan-description");
        Server.Script<ClanDescriptionRequest>((connection, request) =>
            connection.Session.Send(new ClanDescriptionAnswer { Description = request.Description }));
        Click("clan_description_entry/okButton");
        WaitUntil("the description is handed on", () => accepted?.StartsWith("We hold the line") == true);
    }
}
