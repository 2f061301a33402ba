using LocalServer.Accounts;

namespace Walks;

/// <summary>A new player buys in every section of the store.</summary>
internal sealed class StoreWalk : Walk
{
    private const int Credits = 1, Gold = 2, Attack = 1;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Server.Do(world => world.Products.Give(world.Accounts[1], $"{Credits}:3000,{Gold}:1000"));
        Click("tabStore");
        WaitForText("Boosts");
        Pass(1);
        PictureAtAllSizes("boosts", "panel_store");
        Click("buyButtonX10");
        WaitUntil("ten boosts are there", () => Owned(Attack) >= 10);
        Click("list/price");
        WaitUntil("the card's price buys one more", () => Owned(Attack) == 13);

        ClickText("Packs");
        WaitForText("Recruit's pack");
        Buy("the pack is bought for good", account => account.Packs.Count == 1);
        WaitForText("Bought");
        Picture("packs");

        ClickText("Premium");
        WaitForText("Premium, 1 day");
        Click("buyButton");
        Click("window_dialog/buttonOk");
        WaitForText("Premium runs for");
        Pass(1);
        Picture("premium");

        ClickText("Heads");
        WaitForText("Yours");
        Click(Find("list").GetComponentsInChildren<GUIMainStoreGoods>().First(item => !StoreUtils.IsOwned(item.Goods)).SceneObject);
        Buy("the head is bought", account => account.Profile.Heads.Count == 1);
        WaitUntil("it can be worn", () => IsShown("wear"));
        Click("wear");
        WaitUntil("it is worn", () => MainUI.Player.Avatar.Head.Id == Server.Ask(world => world.Accounts[1].Profile.Head));
        Pass(1);
        Picture("heads");

        ClickText("Money");
        WaitForText("1000 credits");
        int credits = ClientContext.ActiveProfile!.Credits;
        Click("buyButton");
        WaitUntil("gold has become credits", () => ClientContext.ActiveProfile!.Credits == credits + 1000);
        Pass(1);
        Picture("money");

        Click("BtnHome");
        Click("btnAddPoint");
        WaitForText("no money is charged");
        Pass(1);
        Picture("top-up");
        Click("amounts/buy");
        WaitForText("Test purchase");
        ClickText("OK");
        WaitUntil("the tickets are there", () => ClientContext.Ticket == 60);
    }

    private void Buy(string what, Func<PlayerAccount, bool> isDone)
    {
        Click("buyButton");
        WaitUntil(what, () => Server.Ask(world => isDone(world.Accounts[1])));
    }

    private int Owned(int boost) => Server.Ask(world => world.Accounts[1].Profile.Boosts.GetValueOrDefault(boost));
}
