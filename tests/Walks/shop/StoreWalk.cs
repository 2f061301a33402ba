/*
 * Spends a new player's money in one section of the store after another and checks each purchase
 * on the server's account. SeeOfferEnd must run first, while the day's offer still stands; the
 * counts of boosts and packs after it build on each other. Buy is the common step of clicking and
 * waiting for the account. SeeOfferWall and BuyForClan prepare the client's data themselves,
 * because a new player would not come upon those views.
 */
using LocalServer.Accounts;

namespace Walks;

/// <summary>A new player watches the day's offer end, and buys in every section of the store.</summary>
internal sealed class StoreWalk : Walk
{
    private const int Credits = 1, Gold = 2, Attack = 1;

    protected override void Play()
    {
        // The hour is chosen so that the offer still stands when the store opens and ends within
        // the limit of 150 in SeeOfferEnd.
        SleepUntil(4, 58);
        StartAsNewPlayer();
        SkipGuide();
        Server.Do(world => world.Products.Give(world.Accounts[1], $"{Credits}:3000,{Gold}:1000"));
        Click("tabStore");
        WaitForText("Boosts");
        SeeOfferEnd();
        Click("buttonFavorite");
        WaitForText("Clear favourites");
        Pass(1);
        PictureAtAllSizes("boosts", "panel_store");
        Click("resetFavorites/button");
        WaitUntilGone("resetFavorites");
        Click("buyButtonX10");
        WaitUntil("ten boosts are there", () => Owned(Attack) >= 10);
        // Two quick clicks must count as one purchase: 2 boosts from the start, 10 bought and 1
        // more make 13, not 14.
        DoubleClick(Point("storeGoodsReconstructor/price"));
        WaitUntil("the card's price buys one more", () => Owned(Attack) == 13);

        ClickText("Packs");
        WaitForText("Recruit's pack");
        // Asked again after the change of section, since a second purchase from the double click
        // might have arrived later than the wait above.
        ExpectEqual(13, Owned(Attack), "the boosts after a double click");
        Buy("the pack is bought for good", account => account.Packs.Count == 1);
        WaitForText("Bought");
        ClickText("Workshop pack");
        // The first pack still counts, so the second purchase brings the number to 2.
        Buy("another one is bought for a week", account => account.Packs.Count == 2);
        WaitForText("Ends in");
        Picture("packs");
        BuyForClan();

        ClickText("Premium");
        WaitForText("Premium, 1 day");
        Click("buyButton");
        Click("window_dialog/buttonOk");
        WaitForText("Premium runs for");
        Pass(1);
        Picture("premium");

        ClickText("Portraits");
        WaitForText("Yours");
        // Takes a portrait that the player lacks, as one already owned could be neither refused
        // nor bought.
        ClickEntry<GUIMainStoreAvatar>("avatarsReconstructor", item => !StoreUtils.IsOwned(item.Goods));
        Click("avatarMaker/button");
        WaitForText("You don't have this yet");
        Picture("not-yet");
        Buy("the head is bought", account => account.Profile.Heads.Count == 1);
        WaitUntil("it is the player's", () => !IsShown("buyButton"));
        Click("avatarMaker/button");
        // Compares the head that the client shows with the one on the account, so a change on one
        // end only does not pass.
        WaitUntil("it is worn", () => MainUI.Player.Avatar.Head.Id == Server.Ask(world => world.Accounts[1].Profile.Head));
        Pass(1);
        Picture("portraits");

        ClickText("Money");
        WaitForText("1000 credits");
        int credits = ClientContext.ActiveProfile!.Credits;
        Click("buyButton");
        WaitUntil("gold has become credits", () => ClientContext.ActiveProfile!.Credits == credits + 1000);
        Pass(1);
        Picture("money");

        SeeOfferWall();

        Click("BtnHome");
        Click("btnAddPoint");
        WaitForText("no money is charged");
        Pass(1);
        Picture("top-up");
        Click("amounts/buy");
        WaitForText("Test purchase");
        ClickText("Buy");
        // The wait is for exactly 60, so it also relies on no tickets having been given earlier in
        // the walk.
        WaitUntil("the tickets are there", () => ClientContext.Ticket == 60);
    }

    /// <summary>The card shows the full price at once, and the old one is refused.</summary>
    private void SeeOfferEnd()
    {
        var offer = Find("storeGoodsReconstructor").GetComponentsInChildren<GUIMainStoreGoods>().First(card => StoreUtils.ShowPromoForGoods(card.Goods));
        // The reduced price is kept now, because the same call gives the full price once the offer
        // has ended.
        var (goods, reduced) = (offer.Goods, StoreUtils.GetGoodsActualPrice(offer.Goods, 1));
        Pass(1);
        Picture("offer");
        HurryUntil("the offer ends", () => !StoreUtils.ShowPromoForGoods(goods), 150);
        var full = StoreUtils.GetGoodsInitialPrice(goods, 1).Value;
        // Looks at the card found before the end, so it must change in place without the store
        // being opened again.
        WaitUntil("its card shows the full price", () => offer.GetComponentsInChildren<UILabel>().Any(label => label.Text == full));
        BuyGoodsAnswer? answer = null;
        // Sends the purchase past the card, which no longer offers the old price. Only the
        // currency of the offer is filled in: a reduced price of 8 gold goes out as Gold = 8 and
        // Credits = 0.
        MainUI.Ask<BuyGoodsAnswer>(
            new BuyGoodsRequest
            {
                Goods = goods, Amount = 1, Real = "",
                Gold = reduced.Type == CurrencyType.Gold ? int.Parse(reduced.Value) : 0, Credits = reduced.Type == CurrencyType.Credits ? int.Parse(reduced.Value) : 0,
            },
            MainUI.OptionalWithRing, received => answer = received);
        WaitUntil("the server answers", () => answer != null);
        ExpectEqual(BuyGoodsAnswer.STATUS_STRANGE_REQUEST_DATA, answer!.Status, "the answer to the old price");
    }

    /// <summary>Members of a clan see what a purchase brings to the others, and may keep it back.</summary>
    private void BuyForClan()
    {
        // Enters the player into clan 1 on the server and hands the client the description made
        // after that, so both ends agree on the membership.
        MainUI.Player.Clan = Server.Ask(world =>
        {
            var clan = world.Clans.Find(1)!;
            world.Clans.Enter(clan, world.Accounts[1].Profile);
            return world.Clans.Describe(clan);
        });
        ClickText("Officer's pack");
        WaitForText("For each clan member");
        Pass(1);
        Picture("clan");
        Click("giveToClan");
        WaitUntil("the clan gets nothing", () => Server.Ask(world => world.Accounts[1].GivesClanNothing));
    }

    /// <summary>
    /// The condition is put to the account on the server, so a purchase that only the client shows
    /// does not end the wait.
    /// </summary>
    private void Buy(string what, Func<PlayerAccount, bool> isDone)
    {
        Click("buyButton");
        WaitUntil(what, () => Server.Ask(world => isDone(world.Accounts[1])));
    }

    /// <summary>Our server has none, but another may.</summary>
    private void SeeOfferWall()
    {
        // Added only to the client's list, and before the click on Boosts, which brings the new
        // entry into view. It has no price and gives nothing.
        ClientMainContext.Goods[Goods.TYPE_BOOSTS].Add(new()
        {
            Id = 99, Type = Goods.TYPE_BOOSTS, Name = "Offers", Description = "Try other games and get gold for it.", Icon = "ico_gold",
            CostReal = "", GiveItems = [], GiveBoosts = [], GiveAvatars = [],
        });
        ClickText("Boosts");
        WaitForText("Show offers");
        Pass(1);
        Picture("offer-wall");
        GUIMainVideoAdsTab.OnReward(new AdsRewardAnswer { Gold = 5, AdsInfo = new() });
        Acknowledge("You get 5 gold");
    }

    /// <summary>
    /// A boost the player has never had is missing from the dictionary and counts as 0.
    /// </summary>
    private int Owned(int boost) => Server.Ask(world => world.Accounts[1].Profile.Boosts.GetValueOrDefault(boost));
}
