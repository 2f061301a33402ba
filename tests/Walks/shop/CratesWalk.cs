namespace Walks;

/// <summary>A free crate, and one by permit whose line is cut while the wheel turns: it rests on the prize that the server has booked.</summary>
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
        Click("helpPart/back");

        ClickText("Free");
        Roll(() => { });
        Picture("won");
        Click("receiveButton");
        WaitForText("19h 59m");

        ClickText("Open");
        Roll(() => Server.Cut());
        Click("receiveButton");
        WaitForText("Golden crate");
        ExpectEqual(0, Server.Ask(world => world.Products.Count(world.Accounts[1], BluePermit)), "the permit is used");
        Pass(6);
        Picture("wins");
        Expect(Shows("has won"), "one's own prize is among the news");
    }

    private void Roll(Action disturb)
    {
        Click("receiveButton");
        WaitUntil("the prize is booked", () => Server.Ask(world => world.Accounts[1].Profile.Popups.Count) == 1);
        int prize = Server.Ask(world => world.Accounts[1].Profile.Popups[0].Content.GetInt32());
        Pass(1);
        Picture("rolling");
        disturb();
        WaitForText("Claim", 60);
        Pass(1);
        ExpectEqual(prize, Find("finalItem").GetComponent<GUIMainCasinoVisualItemWin>()!.Item.Id, "the prize on the wheel");
    }
}
