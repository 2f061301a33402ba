/*
 * Opens crates in several ways and compares the prize on the wheel with the one booked on the
 * server. Roll and LeaveTheWheel share StartWheel, which waits until exactly one popup is booked,
 * so the popups of the account must be empty before each of them. OpenBonusCrate goes another way:
 * a script answers the request, and no popup is booked.
 */
namespace Walks;

/// <summary>
/// A free crate, and one by permit whose line is cut while the wheel turns: it rests on the prize that the server has booked. Whoever leaves
/// the wheel of a third one reads what he has won.
/// </summary>
internal sealed class CratesWalk : Walk
{
    private const int BluePermit = 202303;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Click("tabCrates");
        WaitForText("Blue crate");
        Pass(1);
        PictureAtAllSizes("slots", "window_lottery");
        Click("containersPart/info");
        WaitForText("ll prizes with their chances");
        Pass(1);
        Picture("chances");
        Key(KeyCode.Escape);

        ClickText("Free");
        Roll(() => { });
        Picture("won");
        Click("receiveButton");
        WaitForText("19h 59m");

        // Counted before the crate is opened, as the permit is used up on the way.
        int permits = Server.Ask(world => world.Products.Count(world.Accounts[1], BluePermit));
        ClickText("Open");
        // The line is cut when the wheel is already turning and the prize is booked, so the claim
        // has to survive a new connection.
        var prize = Roll(() => Server.Cut());
        Click("receiveButton");
        WaitForText("Golden crate");
        // The prize may be blue permits itself. With 1 permit and a prize of 2 more, 1 - 1 + 2 = 2
        // must be left.
        int won = prize.GiveItem?.Id == BluePermit ? prize.Amount : 0;
        ExpectEqual(permits - 1 + won, Server.Ask(world => world.Products.Count(world.Accounts[1], BluePermit)), "a permit is used");
        Pass(6);
        Picture("wins");
        Expect(Shows("has won"), "one's own prize is among the news");
        LeaveTheWheel();
        OpenBonusCrate();
    }

    private void LeaveTheWheel()
    {
        Server.Do(world => world.Products.Give(world.Accounts[1], BluePermit, 1));
        WaitForText("You have: 1");
        ClickText("Open");
        StartWheel();
        Click("window_lottery/BtnBack");
        WaitForText("Your prize");
        Pass(1);
        Picture("left");
        ClickText("Continue");
        // A popup that stayed on the account would hold up other windows and upset the count in
        // StartWheel.
        WaitUntil("other windows can come", () => Server.Ask(world => world.Accounts[1].Profile.Popups.Count) == 0);
        Click("tabCrates");
        WaitForText("Golden crate");
    }

    /// <summary>Our server gives none; another one may.</summary>
    private void OpenBonusCrate()
    {
        const int LargeBonus = 32;
        // The bonus crate borrows the golden crate's list of prizes. Both keys then point to the
        // same list, so a change to one would show in the other.
        var prizes = ClientMainContext.Crates[LargeBonus] = ClientMainContext.Crates[LotteryItem.TYPE_CRATE_GOLD];
        var prize = Server.Ask(world => world.Content.Crates.Find(prizes[0].Id));
        // Stands in front of the server's own handling of crates until EndScript, and always
        // answers with the first prize of the list.
        Server.Script<CrateRequest>((connection, _) => connection.Session.Send(
            new CrateNotificationMessage { CrateType = LargeBonus, Item = prize, LotteryDate = ClientMainContext.LotteryConfiguration.LotteryDate }));
        MainUI.Screen.GUIDispatcher.CasinoWindow!.OpenSuperLotteryConfirm(LargeBonus);
        WaitForText("Open the large bonus crate?");
        Pass(1);
        Picture("bonus");
        Click("window_dialog/buttonOk");
        Click("receiveButton");
        WaitForText("Claim", 60);
        Click("receiveButton");
        WaitForText("Golden crate");
        Server.EndScript();
    }

    private void StartWheel()
    {
        Click("receiveButton");
        WaitUntil("the prize is booked", () => Server.Ask(world => world.Accounts[1].Profile.Popups.Count) == 1);
        Pass(1);
    }

    private LotteryItem Roll(Action disturb)
    {
        StartWheel();
        // Read before the claim, because claiming takes the popup off the account.
        int prize = Server.Ask(world => world.Accounts[1].Profile.Popups[0].Content.GetInt32());
        Picture("rolling");
        disturb();
        WaitForText("Claim", 60);
        Pass(1);
        var item = Find("finalItem").GetComponent<GUIMainCasinoVisualItemWin>()!.Item;
        ExpectEqual(prize, item.Id, "the prize on the wheel");
        return item;
    }
}
