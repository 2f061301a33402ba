namespace com.stonecrow.vyr.content;

/// <summary>What kind of thing a product is.</summary>
public enum BackpackType
{
    GOODS = 1, SKILL_POINTS, BOOST, CURRENCY, AVATARS, TROOP, PREMIUM, CREDITS, COST = 10, GIFT, RENAME, HEAD_FRAME = 14, HEAD_EXPERIENCE, EXP_CARD, EXP,
    BATTLE_PASS, UNIT_TALENT_POINT, BUILDING_TALENT_POINT, BATTLE_PASS_POINT, DoubleCredits, FacadeExp = 24, FightFacade = 26, UnitFacade, GlobalFacade,
    CooperTick = 30, FrameUnlock = 35, RemodelCard = 40,
}

/// <summary>The shelves of the backpack.</summary>
public enum BackPackTabType { All, Gift, Exchangecard, Skillcard, Badge, ExpCard, Facade, RemodelExperienceCard }

/// <summary>A row of the table "items": all that players can own, win or be paid with.</summary>
public sealed class ProductMeta
{
    public int id, type, tabType, quality, acquire, sortOrder;
    public bool batchUse, canUseInBag;

    /// <summary>How many seconds each card of a trial is good for; none for ever.</summary>
    public long usedValidTime;

    public string name = "", desc = "", icon = "", bpIcon = "";

    /// <summary>For plans the levels of research that they open, one for each faction; for a refit its unit.</summary>
    public string moreParams = "";

    /// <summary>What one piece is sold for, as "product:count"; empty for what can't be sold.</summary>
    public string sell = "";

    /// <summary>What is in it, as "product:count,…".</summary>
    public string rewards = "";

    public IReadOnlyList<RewardMeta> Rewards => field ??= RewardMeta.ParseList(rewards);

    public bool CanSell => sell != "";

    public long SellId => CanSell ? RewardMeta.ParseList(sell)[0].id : -1;

    public int SellPrice => CanSell ? RewardMeta.ParseList(sell)[0].count : 0;
}

/// <summary>So many of a product.</summary>
public sealed class RewardMeta
{
    public int id, count, type;

    /// <summary>Reads "product:count,…".</summary>
    /// <exception cref="FormatException">The text has another form.</exception>
    public static List<RewardMeta> ParseList(string text) =>
    [
        .. text.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(entry => entry.Split(':') is [var id, var count]
            ? new RewardMeta { id = int.Parse(id), count = int.Parse(count) }
            : throw new FormatException($"expected \"product:count\", found \"{entry}\"")),
    ];
}
