/*
 * Answers purchases and keeps clients informed of sales, bought packs and favourite boosts.
 * Register ties it to requests and to the world's events, and has to run before any of them can
 * reach it. A purchase goes through Buy, which looks up the article, then Judge, which checks it
 * and takes the price, then Hand, which gives out the contents. Judge and Hand both ask Sales for
 * the terms of the day, and IsBought reads the pack dates that Hand has stored in the account.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.messages.clan;
using com.stonecrow.vyr.messages.configuration;

namespace LocalServer.Shop;

/// <summary>Sells goods. The price is worked out here; what the client has sent only says what its player has seen.</summary>
internal sealed class Shop
{
    private const int TenOfABoost = 10, MostFavourites = 8;
    /// <summary>
    /// Stored as the end of each pack that is bought. For single packs IsBought ignores it.
    /// </summary>
    private static readonly TimeSpan PackTime = TimeSpan.FromDays(7);

    /// <summary>Goods that one can buy once, and others that end and can be bought again.</summary>
    private static readonly int[] singlePacks = [Goods.ID_FIRST_PACK_NEW, Goods.ID_SECOND_PACK_NEW], endingPacks = [Goods.ID_QUICK_START_PACK];

    private readonly World world;
    private readonly Sales sales;

    public Shop(World world)
    {
        this.world = world;
        // Sales keeps this very list, so the world's content must be loaded before the shop is
        // created.
        sales = new Sales(world.Content.Profile.Goods);
    }

    public void Register(Requests requests)
    {
        requests.Handle<BuyGoodsRequest, BuyGoodsAnswer>(Buy);
        requests.Handle<SaleUpdateRequest, SaleUpdateAnswer>((_, _) => sales.CreateUpdate());
        requests.Handle<BoostsPreferredAddRequest, BoostsPreferredAddAnswer>((player, request) =>
        {
            Mark(player.Account, request.BoostId);
            return new() { BoostsPreferredList = FavouritesOf(player.Account) };
        });
        requests.Handle<BoostsPreferredResetRequest, BoostsPreferredResetAnswer>((player, _) =>
        {
            player.Account.FavouriteBoosts.Clear();
            return new() { BoostsPreferredList = [] };
        });
        requests.Take<ClanDonateSettingsRequest>((player, request) =>
            (player.Account.GivesClanNothing, player.Account.GivesClanSecretly) = (request.DonateOff, request.DonateAnonymous));
        world.Configuring += Describe;
        world.Arrived += player => player.Send(sales.CreateUpdate());
        // Sales change with the day, so players who are already connected need the new ones
        // without asking.
        world.DayBegan += () => world.Send(world.Players, sales.CreateUpdate());
    }

    /// <summary>
    /// A single pack counts for good once it has an entry, even when its date has passed. Any other
    /// pack counts only until its end, after which it can be bought again.
    /// </summary>
    private static bool IsBought(PlayerAccount account, int pack) =>
        account.Packs.TryGetValue(pack, out var end) && (singlePacks.Contains(pack) || end > World.Now);

    private void Describe(PlayerAccount account, UserConfiguration configuration)
    {
        var sale = configuration.SaleConfiguration;
        sales.Describe(sale);
        sale.BoostsPreferredList = FavouritesOf(account);
        sale.SinglePacksId = [.. singlePacks];
        var packs = DescribePacks(account);
        (sale.PurchasedPacksId, sale.PurchasedPacksExpireDates) = (packs.PurchasedPacksId, packs.PurchasedPacksExpireDates);
        configuration.AvailableMarketStore = true;
        // The date is there only while the quick start pack runs, so otherwise the upgrade
        // configuration keeps what it had.
        if (packs.PurchasedPacksExpireDates.TryGetValue(Goods.ID_QUICK_START_PACK, out var end))
            configuration.UpgradeConfiguration.DtPackEnd = end;
    }

    /// <summary>The first pack always counts as bought: without it clients take the choice of maps from training battles.</summary>
    private static PackAvailabilityUpdate DescribePacks(PlayerAccount account)
    {
        // Entries of packs that have ended stay in the account, so they are filtered here. Only
        // ending packs also get a date below.
        int[] bought = [.. account.Packs.Keys.Where(pack => IsBought(account, pack))];
        return new PackAvailabilityUpdate
        {
            FirstPackPurchased = true,
            SecondPackPurchased = bought.Contains(Goods.ID_SECOND_PACK_NEW),
            PurchasedPacksId = [.. bought],
            PurchasedPacksExpireDates = new(bought.Where(endingPacks.Contains).Select(pack => KeyValuePair.Create(pack, account.Packs[pack]))),
        };
    }

    private BuyGoodsAnswer Buy(Player player, BuyGoodsRequest request)
    {
        // Only the id is taken from the client's goods; price and contents come from the server's
        // own article. A request without goods matches nothing and is refused too.
        var goods = world.Content.Profile.Goods.Find(article => article.Id == request.Goods?.Id) ??
            throw new Refusal(BuyGoodsAnswer.STATUS_STRANGE_REQUEST_DATA);
        // A confirmed status means that the price has already been taken, so Hand must follow, and
        // Judge must not be called twice for one purchase.
        sbyte status = Judge(player, request, goods);
        if (status == ConfirmationMessage.STATUS_CONFIRMED)
            Hand(player, goods, request.Amount);
        // Clients name the goods also when they say why not.
        return new() { Goods = goods, Amount = request.Amount, Status = status };
    }

    /// <summary>Takes the price when nothing stands against the purchase.</summary>
    private sbyte Judge(Player player, BuyGoodsRequest request, Goods goods)
    {
        var (type, account) = ((StoreCategories)goods.Type, player.Account);
        var price = GoodsPrice.Of(goods, sales.Find(goods.Id));
        // Exactly one currency may be named, and the price is that of a single piece, even when
        // ten are bought. Gold and credits together, or a negative number, end up as default.
        var seen = (request.Gold, request.Credits, request.Real ?? "") switch
        {
            ( > 0, 0, "") => new GoodsPrice(CurrencyType.Gold, $"{request.Gold}"),
            (0, > 0, "") => new(CurrencyType.Credits, $"{request.Credits}"),
            (0, 0, var real) => new(CurrencyType.Real, real),
            _ => default,
        };
        if (world.Presence.Of(player.AccountId) == PlayerState.InBattle)
            return BuyGoodsAnswer.STATUS_MATCHED_TO_BATTLE;
        // Comparing the prices keeps a player from paying other than he saw, for instance when a
        // sale has ended since. Fraction 0 means that anyone may buy. The amount must be 1, or 10
        // for boosts, so zero and negative amounts never reach the cost below.
        if (goods.Invisible > 0 || type == StoreCategories.Containers || seen != price || (goods.Fract != 0 && goods.Fract != player.Profile.Fraction) ||
            (request.Amount != 1 && (type != StoreCategories.Boosts || request.Amount != TenOfABoost)))
            return BuyGoodsAnswer.STATUS_STRANGE_REQUEST_DATA;
        // One avatar that he already has is enough to refuse the whole article.
        if (IsBought(account, goods.Id) || goods.GiveAvatars.Exists(head => account.Profile.Heads.Contains(head.Id)))
            return BuyGoodsAnswer.STATUS_START_PACK_UNAVAILABLE;
        // No balance holds real currency, so nothing is deducted.
        if (price.Type == CurrencyType.Real)
            return ConfirmationMessage.STATUS_CONFIRMED;
        var balance = price.Type == CurrencyType.Gold ? Balance.Gold : Balance.Credits;
        // The reduced price was rounded for each piece: a boost of 15 at half price costs 8, and
        // ten of them 80, not 75.
        int cost = int.Parse(price.Value) * request.Amount;
        if (Balances.Get(account, balance) < cost)
            return BuyGoodsAnswer.STATUS_NOT_ENOUGH_MONEY;
        // Comes after all checks, so that a refusal leaves the balance as it was.
        world.Balances.Add(account, balance, -cost);
        return ConfirmationMessage.STATUS_CONFIRMED;
    }

    private void Hand(Player player, Goods goods, int amount)
    {
        // A sale's terms replace the article's for gold, credits and the clan's share. Boosts,
        // avatars and premium are read from the article, as presets copy them unchanged. The
        // amount multiplies only the boosts.
        var (account, sale) = (player.Account, sales.Find(goods.Id));
        world.Balances.Add(account, Balance.Gold, sale?.GiveG ?? goods.GiveGold);
        world.Balances.Add(account, Balance.Credits, sale?.GiveC ?? goods.GiveCredits);
        GiveToClan(account, sale?.ClanG ?? goods.ClanGold);
        foreach (var boost in goods.GiveBoosts)
            world.Boosts.Add(account, boost.Id, amount);
        foreach (var head in goods.GiveAvatars)
            world.Products.Give(account, Wardrobe.FirstProduct + head.Id, 1);
        if (goods.GivePremium > 0)
            Premium.Add(player, goods.GivePremium);
        // Only packs are remembered, so IsBought never stands against buying other goods again.
        if (goods.Type != (int)StoreCategories.Packs)
            return;
        // May overwrite an older end, since Judge lets a pack through only when that has passed.
        account.Packs[goods.Id] = World.Now + PackTime;
        player.Send(DescribePacks(account));
    }

    /// <summary>Some purchases bring gold to each of the others in the buyer's clan, unless he doesn't want that.</summary>
    private void GiveToClan(PlayerAccount account, int gold)
    {
        if (gold == 0 || account.GivesClanNothing || world.Clans.Of(account.Profile) is not { } clan)
            return;
        // Each of the others gets the full sum, not a share: with 10 gold and three members, two
        // receive 10 each. Members without an account here are passed over.
        foreach (var member in clan.Members.Where(member => member.Id != account.Profile.Id))
        {
            if (world.FindByProfile(member.Id) is { } other)
                world.Balances.Add(other, Balance.Gold, gold);
        }
        if (account.GivesClanSecretly)
            world.Clans.Note(clan, ClanHistory.STR_PURCHASE_ANONYMOUS, null, "", gold);
        else
            world.Clans.Note(clan, ClanHistory.STR_PURCHASE_GOLD, account.Profile, "", gold);
    }

    private void Mark(PlayerAccount account, int boost)
    {
        if (!world.Content.Battle.Types.Boosts.ContainsKey(boost))
            throw new Refusal("There is no such boost.");
        // Removing first moves a boost that is already marked to the front instead of listing it
        // twice: marking 7 in 3, 5, 7 gives 7, 3, 5.
        account.FavouriteBoosts.Remove(boost);
        account.FavouriteBoosts.Insert(0, boost);
        // One mark adds at most one entry, so dropping the ninth, the oldest mark, is enough to
        // keep the limit.
        if (account.FavouriteBoosts.Count > MostFavourites)
            account.FavouriteBoosts.RemoveAt(MostFavourites);
    }

    /// <summary>
    /// Ids that the content no longer knows are left out of the answer but stay in the account.
    /// </summary>
    private List<BoostType> FavouritesOf(PlayerAccount account) =>
        [.. account.FavouriteBoosts.Select(id => world.Content.Battle.Types.Boosts.GetValueOrDefault(id)).OfType<BoostType>()];
}
