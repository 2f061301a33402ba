namespace com.stonecrow.vyr.scenes.main;

/// <summary>Which pass a player has.</summary>
public enum BPVipType { Nomal, Vip, SuperVip }

/// <summary>How far the player is in the pass, as the server says.</summary>
public sealed class BattlePassInfo
{
    public int vipLevel, level, exp, needExp, point, season, week, weekExp, weekExpLimit, weekRefreshCount;

    /// <summary>Of the season, as the table of weeks writes it.</summary>
    public string beginDate = "", endDate = "";

    /// <summary>The slots that were claimed, by level.</summary>
    public Dictionary<string, List<int>> takeAwardLevels = [];

    /// <summary>How often each article was taken.</summary>
    public Dictionary<string, int> exchangeData = [];

    public List<BPTaskInfo> tasks = [];
}

public sealed class BPTaskInfo : IComparable<BPTaskInfo>
{
    public int id, type, week, progress, target;

    /// <summary>Everybody has it in this week, and nobody can change it for another.</summary>
    public bool isFixed;

    public bool CanGetReward => progress >= target;

    public int CompareTo(BPTaskInfo? other) => (!isFixed, id).CompareTo((!other!.isFixed, other.id));
}

/// <summary>The battle pass: its tables, and the player's state in the season that runs.</summary>
public static class BattlePassUtil
{
    public const int MaxWeekRefreshCount = 10, ExpProduct = 5;
    private const string GetMoreQuestion = "当前{0}不足，是否前往充值界面购买？", NotEnoughTitle = "资源不足";

    private const int RewardsOfLevel = 3, Credits = 1, Gold = 2, Tickets = 3, TopUpView = 1013;

    private static readonly EventID[] changes =
    [
        EventID.RefreshBattlePassInfo, EventID.BP_TAKE_LEVEL_AWARD, EventID.RefreshBattlePassRewardPanel, EventID.BattlePassWeekTaskRefreshPanel,
        EventID.BattlePassExchangePanelRefreshPanel,
    ];

    /// <summary>Null before the first logon.</summary>
    public static BattlePassInfo? BattlePassInfos { get; private set; }

    public static int BpLevel { get => Info.level; set => Info.level = value; }

    /// <summary>Within the level; <see cref="BpNeedExp"/> of them lead to the next.</summary>
    public static int BpExp { get => Info.exp; set => Info.exp = value; }

    /// <summary>0 at the last level.</summary>
    public static int BpNeedExp { get => Info.needExp; set => Info.needExp = value; }

    /// <summary>They pay in the exchange.</summary>
    public static int BpPoint { get => Info.point; set => Info.point = value; }

    /// <summary>A <see cref="BPVipType"/>.</summary>
    public static int BpVipLevel { get => Info.vipLevel; set => Info.vipLevel = value; }

    public static int BpWeekExp { get => Info.weekExp; set => Info.weekExp = Math.Min(value, Info.weekExpLimit); }

    public static int BpWeekExpLimit => Info.weekExpLimit;

    public static bool BpIsWeekExpFull => BpWeekExp >= BpWeekExpLimit;

    public static int BpSeason => Info.season;

    /// <summary>Of the season; empty between two.</summary>
    public static string BeginDate => Info.beginDate;

    public static string EndDate => Info.endDate;

    public static int BpWeek => Info.week;

    public static List<BPTaskInfo> BpTaskInfos => Info.tasks;

    public static Dictionary<string, int> BpExchangeData => Info.exchangeData;

    public static Dictionary<string, List<int>> BpTakeAwardLevels { get => Info.takeAwardLevels; set => Info.takeAwardLevels = value; }

    /// <summary>The number of the next change of a task in this week.</summary>
    public static int WeekRefreshCount { get => Info.weekRefreshCount + 1; set => Info.weekRefreshCount = value; }

    public static Dictionary<string, BPLevelMeta> BpLevelMetas => field ??= ConfigManager.GetNumberedRows<BPLevelMeta>(ConfigManager.BattlepassLevelConfig);

    public static Dictionary<string, BPQuestMeta> BpQuestMetas => field ??= ConfigManager.GetNumberedRows<BPQuestMeta>(ConfigManager.BattlepassTaskConfig);

    public static Dictionary<string, BPVipMeta> BpVipMetas => field ??= ConfigManager.GetNumberedRows<BPVipMeta>(ConfigManager.BattlepassVipConfig);

    public static Dictionary<string, BPCostMeta> BpCostMetas => field ??= ConfigManager.GetNumberedRows<BPCostMeta>(ConfigManager.BattlepassVipCostConfig);

    public static Dictionary<string, BPWeekTimeMeta> BpWeekTimeMetas => field ??= ConfigManager.GetNumberedRows<BPWeekTimeMeta>(ConfigManager.BattlepassTimeConfig);

    public static List<BPQuestRefreshMeta> BpQuestRefreshMetas => field ??= [.. ConfigManager.GetNumberedRows<BPQuestRefreshMeta>(ConfigManager.BattlepassQuestRefresh).Values];

    public static List<BPExchangeMeta> BpExchangeMetas => field ??= [.. ConfigManager.GetNumberedRows<BPExchangeMeta>(ConfigManager.BattlepassExchange).Values];

    /// <summary>From the first.</summary>
    public static List<BPLevelMeta> BpCurSeasonLevelMetas { get; private set; } = [];

    /// <summary>Where the first reward waits to be claimed; -1 when none does.</summary>
    public static int FirstNotGetRewardIndex { get; private set; } = -1;

    public static bool IsGetAllReward => FirstNotGetRewardIndex == -1;

    /// <summary>How many rewards wait to be claimed.</summary>
    public static int ClaimableCount => BattlePassInfos == null ? 0 : BpCurSeasonLevelMetas.Sum(CountClaimable);

    /// <summary>The article of which the player is to say how often he wants it, and who hears the answer.</summary>
    public static BPExchangeMeta? currentSelect { get; set; }

    public static Action<int>? ExchangeCall { get; set; }

    private static BattlePassInfo Info => BattlePassInfos!;

    private static DateTime Now => Utils.SCToLocalTime(GameClock.UtcNow.UtcDateTime);

    /// <summary>Hears of every change of the player's state.</summary>
    public static void Listen(EventManager.EventListener onChange) => Array.ForEach(changes, news => EventManager.AddListener(news, onChange));

    public static void StopListening(EventManager.EventListener onChange) =>
        Array.ForEach(changes, news => EventManager.SafeRemoveListener(news, onChange));

    /// <param name="json">Empty when the server has no pass: all stays as it was.</param>
    public static void BuildInfo(string json)
    {
        if (json == "")
            return;
        var info = JsonMapper.ToObject<BattlePassInfo>(json);
        info.weekExp = Math.Min(info.weekExp, info.weekExpLimit);
        SetInfo(info);
    }

    public static void SetInfo(BattlePassInfo info)
    {
        BattlePassInfos = info;
        GUIMainBattleResult.totalExpInWeek = info.weekExp;
        UpdateSeasonTime();
        CheckIsAllRewardGet();
    }

    /// <summary>Finds the season that runs now. Between two seasons it is 0, without levels.</summary>
    public static void UpdateSeasonTime()
    {
        BPWeekTimeMeta.MoveTo(BpWeekTimeMetas.Values, Now);
        Info.season = FindWeek()?.season ?? 0;
        var weeks = BpWeekTimeMetas.Values.Where(week => week.season == BpSeason).OrderBy(week => week.id).ToList();
        (Info.beginDate, Info.endDate) = (weeks.FirstOrDefault()?.begin ?? "", weeks.LastOrDefault()?.end ?? "");
        BpCurSeasonLevelMetas = [.. BpLevelMetas.Values.Where(level => level.season == BpSeason).OrderBy(level => level.lvl)];
    }

    public static bool CheckIsInSeasonTime() => FindWeek() != null;

    /// <summary>To be called after every change of level, pass or claimed rewards.</summary>
    public static void CheckIsAllRewardGet()
    {
        FirstNotGetRewardIndex = BpCurSeasonLevelMetas.FindIndex(level => CountClaimable(level) > 0);
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.ON_BATTLE_PASS_RED_UPDATE);
    }

    public static bool HasGetLevelReward(BPLevelMeta level, int slot) => BpTakeAwardLevels.TryGetValue($"{level.lvl}", out var slots) && slots.Contains(slot);

    /// <summary>Whether the level is reached and the reward is there; not whether it takes a pass.</summary>
    public static bool CheckCanGetLevelReward(BPLevelMeta level, int slot) =>
        level.lvl <= BpLevel && level.RewardOf(slot).Product != 0 && !HasGetLevelReward(level, slot);

    public static void UpdateTakeAwardLevels(int level, int slot)
    {
        BpTakeAwardLevels.TryAdd($"{level}", []);
        BpTakeAwardLevels[$"{level}"].Add(slot);
    }

    public static int GetBpExchangeDataSoldCount(int article) => BpExchangeData.GetValueOrDefault($"{article}");

    /// <summary>A frame for one's head can be had only once.</summary>
    public static bool CheckFrameHasGet(int product) =>
        BackpackUtil.GetProductMetaById(product) is { type: (int)BackpackType.FrameUnlock } frame && HeadProxy.HasGetFrame(int.Parse(frame.moreParams));

    /// <summary>With too little it offers the way to more.</summary>
    public static bool CheckHasEnoughMoney(RewardMeta price)
    {
        var owned = price.id switch
        {
            Credits => ClientContext.ActiveProfile!.Credits,
            Gold => ClientContext.Gold,
            Tickets => ClientContext.Ticket,
            _ => 0,
        };
        if (owned >= price.count)
            return true;
        var question = FixedTexts.Format(GetMoreQuestion, BackpackUtil.GetCurrencyName(price.id));
        MainUI.Screen.GUICommonDialog.Show(FixedTexts.Get(NotEnoughTitle), question, () =>
        {
            if (price.id == Tickets)
                UIHelper.OpenLuaView(TopUpView);
            else
                GUIMainWindowHelper.SelectMainMenu("shop;cash");
        });
        return false;
    }

    /// <summary>The free reward, and with a pass the others.</summary>
    private static int CountClaimable(BPLevelMeta level) =>
        Enumerable.Range(1, BpVipLevel > 0 ? RewardsOfLevel : 1).Count(slot => CheckCanGetLevelReward(level, slot));

    private static BPWeekTimeMeta? FindWeek() => BpWeekTimeMetas.Values.FirstOrDefault(week => week.Begin <= Now && Now < week.End);
}
