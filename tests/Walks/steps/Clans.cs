/*
 * Steps for clans and for the gold they cost: SetGold changes the balance on the server and waits
 * for the client to show it, while the others click through the clan windows as a player would.
 * FoundClan and ApplyToClan open the clan tab themselves; OpenClanTab expects it to be open.
 */
using System.Text.RegularExpressions;
using LocalServer.Accounts;

namespace Walks;

internal abstract partial class Walk
{
    protected const int LowestClanRank = 4;

    /// <summary>When the rewards of all ranks that the player has risen to are booked.</summary>
    protected void SetGold(int gold, int accountId = 1)
    {
        int rank = MainUI.Player.Rank.Id;
        // The server's index starts at 0 and the client's id at 1, so index 3 matches rank 4.
        WaitUntil("the server knows the rank", () => Server.Ask(world => world.Accounts[accountId].Profile.RankIndex + 1 == rank));
        // Balances take a difference: from 120 to 500 it adds 380, and a lower target gives a
        // negative amount.
        Server.Do(world => world.Balances.Add(world.Accounts[accountId], Balance.Gold, gold - world.Accounts[accountId].Gold));
        WaitUntil("the gold is there", () => ClientContext.Gold == gold);
    }

    protected void FoundClan(string name)
    {
        Click("tabClan");
        Click("createButton");
        Type(name);
        Key(KeyCode.Enter);
        Find("confirmedSign");
        Click("clan_name_entry/okButton");
        Click("clan_emblem_editor/apply");
        Acknowledge(name + " is created");
    }

    protected void ApplyToClan(string name)
    {
        Click("tabClan");
        Click($"item_{(int)ClanTabCategory.JoinClan}");
        ClickText(name);
        Click("buttonApply");
        Acknowledge(name + " has your application");
    }

    protected void OpenClanTab(ClanTabCategory tab) => Click($"item_{(int)tab}");

    /// <summary>What can't be undone asks for three digits.</summary>
    protected void TypeTheCode()
    {
        WaitForText("Type the code");
        // The digits are read from the window's own text, "code 123" giving "123", so the window
        // must be showing first.
        Type(Regex.Match(Read("window_code_confirm"), @"code (\d+)").Groups[1].Value);
        Click("window_code_confirm/buttonOk");
    }
}
