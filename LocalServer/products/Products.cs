using com.stonecrow.vyr.content;

namespace LocalServer;

/// <summary>
/// Gives goods to players and takes them. Lists of goods are texts, "product:count,…", with the ids of the table "items". Money
/// goes to the balances, boosts to the profile; whoever owns another type keeps it; all else becomes stacks in the backpack.
/// </summary>
internal sealed class Products
{
    public const int Credits = 1, Gold = 2;

    private static readonly Dictionary<int, Balance> balances = new()
    {
        [Credits] = Balance.Credits, [Gold] = Balance.Gold, [3] = Balance.Tickets, [8] = Balance.Experience,
    };

    private readonly World world;
    private readonly Dictionary<int, Action<PlayerAccount, ProductMeta, int>> owners = [];

    public Products(World world)
    {
        this.world = world;
        Handle(BackpackType.CURRENCY, (account, product, count) => world.Balances.Add(account, balances[product.id], count));
        Handle(BackpackType.BOOST, (account, product, count) => world.Boosts.Add(account, Boosts.OfProduct(product.id), count));
        world.Arrived += TellAll;
    }

    private IReadOnlyDictionary<int, ProductMeta> All => world.Content.Products;

    /// <summary>The feature takes over all products of the type: they are given to it and don't come into the backpack.</summary>
    public void Handle(BackpackType type, Action<PlayerAccount, ProductMeta, int> give) => owners.Add((int)type, give);

    public void Give(PlayerAccount account, string goods)
    {
        foreach (var good in RewardMeta.ParseList(goods))
            Give(account, good.id, good.count);
    }

    public void Give(PlayerAccount account, int id, int count)
    {
        var product = All[id];
        if (owners.GetValueOrDefault(product.type) is { } give)
            give(account, product, count);
        else if (product.tabType == (int)BackPackTabType.Facade)
            Lend(account, id, default);
        else
            Change(account, account.Products.FindIndex(stack => stack.Product == id && stack.End == null) is >= 0 and var index
                ? account.Products[index]
                : AddStack(account, id, null), count);
    }

    /// <summary>Gives the product for a time, or for longer when he has it on loan already. No time means for good.</summary>
    public void Lend(PlayerAccount account, int id, TimeSpan time)
    {
        if (account.Products.Exists(stack => stack.Product == id && stack.End == null))
            return;
        var lent = account.Products.Find(stack => stack.Product == id && !stack.IsOver) ?? AddStack(account, id, World.Now);
        account.Products[account.Products.IndexOf(lent)] = lent = lent with { End = time == default ? null : lent.End + time };
        Change(account, lent, lent.Count == 0 ? 1 : 0);
    }

    /// <summary>For pieces that the client takes off by itself.</summary>
    public void TakeQuietly(PlayerAccount account, ProductStack stack, int count) => Store(account, stack, -count);

    /// <summary>False, and nothing has changed, when there are too few.</summary>
    public bool TryTake(PlayerAccount account, int id, int count)
    {
        if (count <= 0 || Count(account, id) < count)
            return false;
        if (balances.TryGetValue(id, out var balance))
            world.Balances.Add(account, balance, -count);
        else if (All[id].type == (int)BackpackType.BOOST)
            world.Boosts.Add(account, Boosts.OfProduct(id), -count);
        else
            TakeFromStacks(account, id, count);
        return true;
    }

    public int Count(PlayerAccount account, int id)
    {
        if (balances.TryGetValue(id, out var balance))
            return Balances.Get(account, balance);
        return All.GetValueOrDefault(id)?.type == (int)BackpackType.BOOST
            ? account.Profile.Boosts.GetValueOrDefault(Boosts.OfProduct(id))
            : account.Products.Where(stack => stack.Product == id && !stack.IsOver).Sum(stack => stack.Count);
    }

    /// <summary>The goods as answers list them.</summary>
    public static JsonArray ToAwards(string goods) =>
        [.. RewardMeta.ParseList(goods).Select(good => new JsonObject { ["goodsId"] = good.id, ["count"] = good.count })];

    /// <summary>For content that names goods, when it is loaded.</summary>
    /// <exception cref="ContentException">They can't be read, or there is no such product.</exception>
    public void Check(string goods, string file, string place)
    {
        try
        {
            if (RewardMeta.ParseList(goods).Find(good => !All.ContainsKey(good.id) || good.count <= 0) is { } unknown)
                throw new ContentException(file, place, $"there is no product {unknown.id}:{unknown.count}");
        }
        catch (FormatException fault)
        {
            throw new ContentException(file, place, fault.Message);
        }
    }

    private static JsonNode Describe(IEnumerable<ProductStack> stacks) => new JsonArray([.. stacks.Select(stack => stack.Describe())]).ToJsonString();

    private static void TellAll(Player player)
    {
        player.Account.Products.RemoveAll(stack => stack.IsOver);
        player.Push("BAG_INFO", new JsonObject { ["playerItems"] = Describe(player.Account.Products) });
    }

    private ProductStack AddStack(PlayerAccount account, int id, DateTime? end)
    {
        var stack = new ProductStack(world.Store.NextId("product"), id, 0, end);
        account.Products.Add(stack);
        return stack;
    }

    /// <summary>Those that end first go first.</summary>
    private void TakeFromStacks(PlayerAccount account, int id, int count)
    {
        foreach (var stack in account.Products.Where(stack => stack.Product == id && !stack.IsOver).OrderBy(stack => stack.End ?? DateTime.MaxValue).ToList())
        {
            int taken = Math.Min(stack.Count, count);
            if (taken > 0)
                Change(account, stack, -taken);
            count -= taken;
        }
    }

    private void Change(PlayerAccount account, ProductStack stack, int change)
    {
        var changed = Store(account, stack, change);
        if (world.PlayerOf(account.Id) is { IsAtMainScreen: true } player)
            player.Push("UPDATE_ITEM_EVENT", new JsonObject { ["result"] = Describe([changed]) });
    }

    private static ProductStack Store(PlayerAccount account, ProductStack stack, int change)
    {
        var changed = stack with { Count = (int)Math.Min((long)stack.Count + change, int.MaxValue) };
        int index = account.Products.IndexOf(stack);
        if (changed.Count > 0)
            account.Products[index] = changed;
        else
            account.Products.RemoveAt(index);
        return changed;
    }
}
