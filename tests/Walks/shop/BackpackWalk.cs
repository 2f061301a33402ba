namespace Walks;

/// <summary>A player opens gifts, sells some, and tries a look on.</summary>
internal sealed class BackpackWalk : Walk
{
    private const int Gift = 210002, Gifts = 13;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Server.Do(world => world.Products.Give(world.Accounts[1], $"{Gift}:{Gifts}"));
        Click("tabBackpack");
        WaitForText("Blue permit");
        Pass(1);
        PictureAtAllSizes("all", "panel_backpack");

        ClickText("Gifts");
        WaitForText("Field parcel");
        Click("btnUse");
        WaitForText("Credits");
        Pass(1);
        Picture("opened");
        Click("window_reward/buttonSure");

        WaitForText("Supply parcel");
        int credits = ClientContext.ActiveProfile!.Credits;
        Click("btnSale");
        for (int i = 1; i < 7; i++)
            Click("window_quantity/plus");
        Pass(1);
        Picture("quantity");
        Click("window_quantity/buttonOk");
        WaitUntil("seven are sold", () => ClientContext.ActiveProfile!.Credits == credits + 7 * 300);
        Click("window_reward/buttonSure");
        ExpectEqual(6, BackpackUtil.GetSumNumByMetaId(Gift), "what is left");

        ClickText("Trials");
        WaitForText("Banner, on trial");
        Click("btnUse");
        WaitForText("Wear it now");
        Pass(1);
        Picture("new-look");
        Click("buttonEquip");
        WaitUntil("the banner is worn", () => BackpackUtil.EquipedFacade.Count == 1);
        ClickText("Looks");
        WaitForText("War banner");
        Pass(4);
        Picture("worn");
    }
}
