namespace com.stonecrow.vyr.scenes.main;

/// <summary>Pieces of one product that the player owns. The answers of the server make these.</summary>
public sealed class ProductInfo
{
    /// <summary>In seconds of the server's clock; 0 for what lasts.</summary>
    public long expireTime;
    public string id = "";
    public int stackNum;
    public long itemId;

    /// <summary>A loan that has run out. The server takes it away at the next logon.</summary>
    public bool IsOver => expireTime != 0 && BackpackUtil.SecondsLeft(this) == 0;

    public ProductMeta? ProductMeta => field ??= BackpackUtil.GetProductMetaById(itemId);
}

/// <summary>Products with a part of their own in the code.</summary>
public static class BagConfig
{
    public const int NormalSupply = 202303, AdvanceSupply = 202304, TopSupply = 202305;
    public const int NormalSupplyCost = 1, AdvanceSupplyCost = 1, TopSupplyCost = 1;
    public const int ChangeName = 101201, ChangeTeamName = 101202;
    public const int ChangeNameCost = 1, ChangeTeamNameCost = 1;
    public const int ChangeNameCooTime = 259200, ChangeTeamNameCooTime = 604800;
}

/// <summary>What products and facades there are, and which of them the player has and wears. It belongs to the process: each logon brings it anew.</summary>
public static class BackpackUtil
{
    private const int NoFrame = 0;

    private static int? knownPieces;

    private static readonly string[] framesOfQualities = ["ic_bg01", "ic_bg_gree", "ic_bg_blue", "ic_bg_purple", "ic_bg_orange"];

    public static Dictionary<string, ProductMeta>? ProductMetas { get; private set; }
    public static Dictionary<string, FacadeMeta>? FacadeMetas { get; private set; }
    public static List<ProductInfo> ProductInfos { get; private set; } = [];

    /// <summary>When a product was last used, in seconds since 1970.</summary>
    public static Dictionary<string, long> ProductCD { get; } = [];

    /// <summary>Goods have come since the player last looked.</summary>
    public static bool HasNews { get; set; }

    public static List<int> EquipedFacade { get; private set; } = [];

    public static void BuildInfo()
    {
        ProductMetas ??= ConfigManager.GetNumberedRows<ProductMeta>(ConfigManager.ItemConfig);
        FacadeMetas ??= ConfigManager.GetNumberedRows<FacadeMeta>(ConfigManager.FacadeConfig);
    }

    public static ProductMeta? GetProductMetaById(long id) => GetProductMetaById($"{id}");

    public static ProductMeta? GetProductMetaById(string id)
    {
        BuildInfo();
        return ProductMetas!.GetValueOrDefault(id);
    }

    public static FacadeMeta? GetFacadeMetaById(int facadeId)
    {
        BuildInfo();
        return FacadeMetas!.GetValueOrDefault($"{facadeId}");
    }

    public static string GetProductIcon(int id) => GetProductMetaById(id)?.icon ?? GUIUtils.SpriteNameCredits;

    /// <summary>In the player's language; empty for what isn't known.</summary>
    public static string GetProductName(long id) => Texts.Expand(GetProductMetaById(id)?.name ?? "");

    /// <summary>As it is written behind an amount in a sentence.</summary>
    public static string GetCurrencyName(int id) => GetProductName(id).ToLowerInvariant();

    public static void UpdateProductInfos(string content) => Change(() => ProductInfos = JsonMapper.ToObject<List<ProductInfo>>(content));

    public static void UpdateProduct(List<ProductInfo> changed)
    {
        if (changed.Count == 0)
            return;
        Change(() =>
        {
            foreach (var stack in changed)
            {
                if (GetProductInfoById(stack.id) is { } owned)
                    (owned.expireTime, owned.stackNum) = (stack.expireTime, stack.stackNum);
                else
                    ProductInfos.Add(stack);
            }
        });
    }

    public static void UseProduct(string id, int count, long itemId) => Take(id, count, $"{itemId}");

    public static void RemoveItem(string id, int count) => Take(id, count, id);

    public static void DropItem(string id) => Take(id, GetProductInfoById(id)?.stackNum ?? 0, id);

    public static ProductInfo? GetProductInfoById(string id) => ProductInfos.Find(stack => stack.id == id);

    /// <summary>Null also when all that is left is a loan that has run out.</summary>
    public static ProductInfo? GetProductInfoByPId(long productId) =>
        ProductInfos.Find(stack => stack is { stackNum: > 0, IsOver: false } && stack.itemId == productId);

    public static int GetSumNumByMetaId(long productId) => ProductInfos.Where(stack => stack.itemId == productId).Sum(stack => stack.stackNum);

    /// <summary>The facade that the product stands for on the player's side; null for all other products.</summary>
    public static FacadeMeta? GetFacadeMetaByPId(long productId)
    {
        BuildInfo();
        return FacadeMetas!.Values.FirstOrDefault(facade => facade.itemId == productId && facade.fraction == ClientContext.ActiveProfile!.Profile.Fraction.Id);
    }

    public static bool HasEquipedByProductId(long productId) => GetFacadeMetaByPId(productId) is { } facade && EquipedFacade.Contains(facade.id);

    public static void EquipFacadeById(int id) => EquipedFacade.Add(id);

    public static void UnloadFacadeById(int id) => EquipedFacade.Remove(id);

    public static void SetEquipedFacades(List<int> facades) => EquipedFacade = facades;

    /// <summary>Whether the card is a trial of something that the player has for good already.</summary>
    public static bool ExpCardCanExchangeByPId(long productId) =>
        GetProductMetaById(productId) is { tabType: (int)BackPackTabType.ExpCard, Rewards: [var facade, ..] } &&
        ProductInfos.Exists(stack => stack.itemId == facade.id && stack.expireTime == 0);

    /// <summary>The look that a trial lends; any other product itself.</summary>
    public static int LookOf(ProductMeta product) => product.tabType == (int)BackPackTabType.ExpCard ? product.Rewards[0].id : product.id;

    /// <summary>Until the stack is gone.</summary>
    public static int SecondsLeft(ProductInfo stack) => (int)Math.Max(stack.expireTime - GameClock.UtcNow.ToUnixTimeSeconds(), 0);

    public static void SetIconQuality(UISprite? frame, int quality)
    {
        if (frame != null)
            frame.SpriteName = framesOfQualities.ElementAtOrDefault(quality) ?? framesOfQualities[NoFrame];
    }

    public static bool IsProductCooldown(int id, int coolTime) =>
        ProductCD.TryGetValue($"{id}", out var start) && GameClock.UtcNow.ToUnixTimeSeconds() < start + coolTime;

    private static void Take(string id, int count, string name)
    {
        if (GetProductInfoById(id) is not { } stack)
        {
            SCDebug.Error("不存在Id " + name);
            return;
        }
        Change(() =>
        {
            stack.stackNum -= count;
            if (stack.stackNum <= 0)
                ProductInfos.Remove(stack);
        });
    }

    private static void Change(Action change)
    {
        change();
        var pieces = ProductInfos.Sum(stack => stack.stackNum);
        HasNews |= pieces > knownPieces;
        knownPieces = pieces;
        EventManager.Dispath(EventID.BackpackWindowRefashData);
    }
}
