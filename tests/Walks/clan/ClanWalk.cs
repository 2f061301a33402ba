/*
 * Takes one player from the closed clan page to a clan of his own, and then changes its
 * description, news, emblem and name. Founding has to come first, as the later steps open the
 * clan's own page. Gold is set just before it is spent and read from the server's account, so what
 * is left tells what was charged. Renaming needs a card, which GetCard exchanges for points of the
 * battle pass.
 */
using LocalServer.Accounts;

namespace Walks;

/// <summary>Founds a clan, and changes all that its leader can change of it.</summary>
internal sealed class ClanWalk : Walk
{
    private const int RenamingCard = 101202, PassPoints = 5;

    /// <summary>
    /// 25 characters and five times 34 make 195, the last of them a space. The checks therefore
    /// look for the trimmed text.
    /// </summary>
    private static readonly string longDescription = "We [b]hunt[/b] at night. " + string.Concat(Enumerable.Repeat("Whoever sleeps by day is welcome. ", 5));

    private int Gold => Server.Ask(world => world.Accounts[1].Gold);

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Click("tabClan");
        Pass(0.5f);
        Picture("closed");
        GrantRank(LowestClanRank);
        RiseTo(LowestClanRank);
        SetGold(60);
        Click("tabRatings");
        ClickText("Clans");
        WaitForText("You're not in a clan");
        Click("BtnHome");
        Click("tabClan");
        WaitForText("You're not in a clan");
        PictureAtAllSizes("without-clan");
        SeeAnother();
        Found();
        Describe();
        ChangeEmblem();
        Rename();
        SeeAllTabs();
        Click("BtnHome");
        Click("tabRatings");
        WaitForText("Your clan's place: 5");
    }

    private void Rename()
    {
        GetCard();
        Click("changeNameButton");
        Type("Day Owls");
        Key(KeyCode.Enter);
        Find("confirmedSign");
        Picture("new-name");
        Click("change_clan_name/okButton");
        WaitUntilGone("change_clan_name");
        WaitForText("Day Owls");
        // The second click is to be refused, so the client has to know first that the card is
        // resting. The key is the card's id as text, "101202".
        WaitUntil("the card rests", () => BackpackUtil.ProductCD.ContainsKey($"{RenamingCard}"));
        Click("changeNameButton");
        Acknowledge("changed too recently");
    }

    /// <summary>The battle pass has it.</summary>
    private void GetCard()
    {
        // The server gives the points directly, as playing for them would take too long.
        Server.Do(world => world.Products.Give(world.Accounts[1], PassPoints, 1100));
        Click("BtnHome");
        Click("tabPass");
        ClickText("Exchange");
        Wheel(Point("guiBattlePassExchangePanel/btnExchange"), -20);
        // The entry is found by a label inside it, so its place in the list doesn't matter, as
        // long as the wheel has brought it into view.
        ClickEntry<BattlePassExchangeItem>(
            "guiBattlePassExchangePanel", item => item.GetComponentsInChildren<UILabel>().Any(label => label.Text == "Clan rename card"), "btnExchange");
        Picture("card");
        Click("window_exchange/btnOK");
        ClickText("Exchange");
        Click("window_reward/buttonSure");
        Click("BtnHome");
        Click("tabClan");
        // Counted before the renaming, which uses the card up.
        ExpectEqual(1, BackpackUtil.GetSumNumByMetaId(RenamingCard), "the cards");
    }

    private void SeeAnother()
    {
        Click("item_1");
        ClickText("Iron Wolves");
        WaitForText("Computer commanders");
        Picture("another");
        Click("showPlayersListButton");
        WaitForText("Vossen");
        Pass(0.3f);
        Picture("its-members");
        // Goes back to the first tab, where Found looks for its button.
        Click("item_0");
    }

    private void Found()
    {
        Click("createButton");
        // This clan exists already, as SeeAnother has shown, so the name has to be refused.
        Type("Iron Wolves");
        Key(KeyCode.Enter);
        WaitForText("The name is taken");
        Click("clan_name_entry/inputAction");
        // "Iron Wolves" has 11 characters, and one that stayed would become part of the next name.
        for (int i = 0; i < 11; i++)
            Key(KeyCode.Backspace);
        Type("Night Owls");
        Key(KeyCode.Enter);
        Find("confirmedSign");
        Click("clan_name_entry/okButton");
        Click("iconsSwitcher/right");
        Click("bordersSwitcher/right");
        Click("clan_emblem_editor/c2");
        Pass(0.3f);
        Picture("emblem");
        Click("clan_emblem_editor/apply");
        Acknowledge("Night Owls is created");
        // Play has set 60 before, and founding takes all of it.
        ExpectEqual(0, Gold, "the gold that is left");
        Pass(0.5f);
        PictureAtAllSizes("founded");
    }

    private void Describe()
    {
        Click("changeDescriptionButton");
        Type(longDescription);
        WaitForText(longDescription.Trim());
        Key(KeyCode.Enter);
        Find("confirmedSign");
        Picture("description");
        Click("clan_description_entry/okButton");
        WaitForText(longDescription.Trim());
        Click("changeNewsButton");
        Type("Tonight we attack the harbour.");
        Key(KeyCode.Enter);
        Find("confirmedSign");
        Picture("news");
        Click("clan_news_entry/okButton");
        WaitForText("attack the harbour");
    }

    private void ChangeEmblem()
    {
        Click("changeEmblemButton");
        // This change goes through with the 0 gold that founding has left; the one after it has to
        // be bought.
        Click("clan_emblem_editor/c5");
        Click("clan_emblem_editor/apply");
        WaitUntilGone("clan_emblem_editor");
        SetGold(50);
        Click("changeEmblemButton");
        Click("backsSwitcher/left");
        Pass(0.3f);
        Picture("emblem-for-gold");
        // The line breaks between the button and the answer.
        ClickText("Buy");
        Server.Cut();
        WaitUntilGone("clan_emblem_editor");
        // 50 less the price of 20 is 30. If the purchase were repeated after the line is back, 10
        // would be left and the wait would fail.
        WaitUntil("the emblem is paid once", () => Gold == 30);
        Pass(0.5f);
        Picture("described");
    }

    private void SeeAllTabs()
    {
        foreach (int tab in new[] { 3, 4, 7, 5, 6 })
        {
            Click($"item_{tab}");
            Pass(0.7f);
            Picture($"tab-{tab}");
        }
    }
}
