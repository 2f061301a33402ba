/*
 * Draws the contracts of the day and the calendar of the streak from
 * ClientMainContext.DailyConfiguration, which these classes read but don't change.
 * GUIMainContractsList.UpdateView is the way in: it fits the items to the contracts, then calls
 * the info block, which redraws the calendar. Clicks send requests, and the answers to claims and
 * replacements go to the quest window's tab, reached through MenuTab. Nothing here redraws itself
 * on an answer, so UpdateView has to be called again once the configuration has changed. The
 * remaining time alone renews itself, every second.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui.quests;

/// <summary>The contracts of the day, beside the days of the streak.</summary>
public sealed class GUIMainContractsList : SceneComponent
{
    /// <summary>
    /// Grows and never shrinks: items beyond the number of contracts are hidden and used again
    /// later.
    /// </summary>
    private readonly List<GUIMainContractsListItem> m_items = [];

    [FromTemplate] private SceneObject m_listObject = null!, m_itemTemplate = null!;
    [FromTemplate] private GUIMainContractsInfo m_contractsInfo = null!;

    /// <summary>
    /// Also false when the list itself is on but a parent is hidden.
    /// </summary>
    public bool IsActive() => m_listObject.ActiveInHierarchy;

    public void Show()
    {
        m_listObject.SetActive(true);
        UpdateView();
    }

    public void Hide() => m_listObject.SetActive(false);

    /// <summary>In the order of their difficulty; a new contract takes the place of the one that it replaces.</summary>
    public void UpdateView()
    {
        // OrderBy is stable, so contracts of equal difficulty keep their order from the
        // configuration and don't change places between redraws.
        var contracts = ClientMainContext.DailyConfiguration.Dailies.OrderBy(daily => daily.Type.Difficulty).ToList();
        while (m_items.Count < contracts.Count)
            m_items.Add(CreateTab());
        foreach (var (index, item) in m_items.Index())
        {
            // With three items and two contracts, the third is switched off and not filled.
            item.SetActive(index < contracts.Count);
            if (index < contracts.Count)
                item.Initiate(contracts[index]);
        }
        // Comes after the items were added and switched, so that the grid is laid out for the
        // present set.
        GetComponent<UIGrid>()!.Reposition();
        m_contractsInfo.UpdateView();
    }

    protected override void OnCreated() => m_itemTemplate.SetActive(false);

    private GUIMainContractsListItem CreateTab() => LoomTools.AddChild(SceneObject, m_itemTemplate)!.GetComponent<GUIMainContractsListItem>()!;
}

/// <summary>One contract: how far it is, what it brings, and what can be done about it.</summary>
public sealed class GUIMainContractsListItem : SceneComponent
{
    private const int ClaimText = 650, StartText = 649, RewardText = 853, DoneText = 46401, ProgressText = 910, NoGoldText = 100012, ReplaceText = 1685;

    /// <summary>
    /// The index is the difficulty, from 1 to 4; the empty entry fills place 0. A new difficulty
    /// needs its sprite at the end.
    /// </summary>
    private static readonly string[] backgrounds = ["", "back_achievement_4", "back_achievement_1", "back_achievement_2", "back_achievement_5"];

    [FromTemplate] private UILabel m_name = null!, m_rewardHeader = null!, m_rewardValue = null!, m_progressLabel = null!, m_finishedText = null!;
    [FromTemplate] private UISprite m_icon = null!, m_iconBack = null!, m_spriteReward = null!;
    [FromTemplate] private UIProgressBar m_progressSlider = null!;
    [FromTemplate] private GUIMainActionButton m_startButton = null!, m_testerFinishButton = null!, m_rewardButton = null!, m_replaceButton = null!;
    [FromTemplate] private SceneObject m_finishedInfo = null!;

    /// <summary>
    /// Set by Initiate, which must run before any click. The handlers read it when they are called,
    /// so a reused item acts on its present contract.
    /// </summary>
    public Daily Daily { get; private set; } = null!;

    /// <summary>
    /// The quest window must exist and its tab must be of this type, or the cast fails.
    /// </summary>
    internal static GUIMainWindowTabQuests MenuTab => (GUIMainWindowTabQuests)MainUI.Screen.GUIDispatcher.QuestWindow!.WindowTab;

    /// <summary>Only one kind is shown.</summary>
    internal static (int Value, string Icon) Reward(int gold, int credits, int tokens) =>
        gold >= 1 ? (gold, GUIUtils.SpriteNameGold) : credits >= 1 ? (credits, GUIUtils.SpriteNameCredits) : (tokens, GUIUtils.SpriteNameTokens);

    public void Initiate(Daily daily)
    {
        var (type, isRunning) = (daily.Type, daily.State == Daily.STATE_IN_PROGRESS);
        Daily = daily;
        // The id in hexadecimal with at least four digits: 26 gives item_001a.
        SceneObject.Name = $"item_{type.Id:x4}";
        MainUI.Caption((m_rewardHeader, RewardText), (m_finishedText, DoneText));
        // The description is itself a format string, into which the goal is put; the invariant
        // culture keeps the number independent of the device's settings.
        m_name.Text = string.Format(CultureInfo.InvariantCulture, Texts.Expand(type.Desc), type.Value);
        (m_progressLabel.Text, m_progressSlider.Value) = (Texts.Format(ProgressText, daily.Count, type.Value), (float)daily.Count / type.Value);
        // Gold goes before credits and credits before tokens: 0 gold, 500 credits and 2 tokens
        // show as 500 credits. With nothing at all, 0 tokens are shown.
        var (value, icon) = Reward(type.GiveG, type.GiveC, type.GiveT);
        (m_rewardValue.Text, m_spriteReward.SpriteName, m_icon.SpriteName) = ($"{value}", icon, type.Icon);
        // A difficulty outside the table leaves the sprite as it was.
        if (type.Difficulty > 0 && type.Difficulty < backgrounds.Length)
            m_iconBack.SpriteName = backgrounds[type.Difficulty];
        ShowButton(m_startButton, isRunning, OnStartClick, StartText);
        ShowButton(m_testerFinishButton, isRunning && ClientContext.IsTester, OnTesterFinishClick, DoneText);
        ShowButton(m_rewardButton, daily.State == Daily.STATE_COMPLETE, OnRewardClick, ClaimText);
        m_finishedInfo.SetActive(daily.State == Daily.STATE_REWARD_TAKEN);
        // Replacing is possible only while the contract is running; null greys the button
        // otherwise.
        m_replaceButton.OfferOrGrey(isRunning ? OnReplaceClick : null);
    }

    private static void ShowButton(GUIMainActionButton button, bool isShown, Action action, int text)
    {
        button.Offer(isShown ? action : null);
        button.SetText(0, Texts.Get(text));
    }

    private void OnStartClick()
    {
        // The contract names the menu where it can be fulfilled. Without one the player stays here
        // and the error is logged.
        if (Daily.Type.Location.Length > 0)
            GUIMainWindowHelper.SelectMainMenu(Daily.Type.Location);
        else
            SCDebug.Error("Empty location in Contract. Id=" + Daily.Type.Id, "Empty selector list");
    }

    private void OnTesterFinishClick() => MainUI.Send(new DailyDebugUpdateRequest { DailyType = Daily.Type });

    private void OnRewardClick() => MainUI.Ask<DailyRewardAnswer>(
        new DailyRewardRequest { DailyType = Daily.Type }, MessageWaiterOptions.ShowWaitingWindow, MenuTab.OnMessageDailyRewardAnswerReceived);

    private void OnReplaceClick()
    {
        int price = ClientMainContext.DailyConfiguration.ReplacePrice;
        // Checked before the question, so that a player with too little gold isn't asked to
        // confirm something he can't pay.
        if (ClientContext.Gold < price)
        {
            MainUI.Fail(Texts.Get(NoGoldText));
            return;
        }
        MainUI.Screen.DialogWindow.Show(
            Texts.Format(ReplaceText, price), GUIDialogWindowButtons.OkCancel, GUIManagedWindowDepth.Normal, null, FeedbackNotificatorHelper.VibroWarning, answer =>
            {
                // Any result but Ok sends nothing. The request carries the contract's type but not
                // the price shown.
                if (answer.Result == GUIDialogWindowResult.Ok)
                    MainUI.Ask<DailyReplaceAnswer>(
                        new DailyReplaceRequest(Daily.Type), MessageWaiterOptions.ShowWaitingWindow, MenuTab.OnMessageDailyReplaceAnswerReceived);
            });
    }
}

/// <summary>How long the contracts last.</summary>
public sealed class GUIMainContractsInfo : SceneComponent
{
    private const int TimeText = 1673, ProgressText = 1674;

    [FromTemplate] private GUIMainContractsCalendar m_calendar = null!;
    [FromTemplate] private UILabel m_timeInfo = null!, m_timeValue = null!, m_progressInfo = null!;

    public void UpdateView()
    {
        MainUI.Caption((m_timeInfo, TimeText), (m_progressInfo, ProgressText));
        m_calendar.UpdateView();
    }

    /// <summary>
    /// Started on enabling and not in UpdateView, so redrawing the list doesn't start a second
    /// clock.
    /// </summary>
    protected override void OnEnabled() => StartRoutine(Yielders.EverySecond(ShowTime));

    /// <summary>
    /// Once the time is past, zero is shown and not a negative time, until the configuration holds
    /// a new one.
    /// </summary>
    private void ShowTime() =>
        m_timeValue.Text = GUIUtils.FormatLocalizedTime(Math.Max(MainUI.SecondsUntil(ClientMainContext.DailyConfiguration.DailyDt), 0));
}

/// <summary>The days of the streak with their prizes. Today's is to be taken when all contracts are done.</summary>
public sealed class GUIMainContractsCalendar : SceneComponent
{
    private const int HeaderText = 1678, ClaimText = 650, RulesText = 1677, DayText = 1679, TodayText = 1696;
    /// <summary>
    /// States of today's prize. Earned makes the button work, Taken sets today's check mark; any
    /// other value does neither.
    /// </summary>
    private const sbyte Earned = 1, Taken = 2;
    private const float Future = 0.4f;

    // One entry a day.
    [FromTemplate] private SceneObject[] m_days = [], m_dayChecks = [], m_dayActiveIcon = [];
    /// <summary>
    /// ShowDay uses one day index for all these arrays, so each must have an entry for every entry
    /// of m_days.
    /// </summary>
    [FromTemplate] private UILabel[] m_dayNames = [];
    [FromTemplate] private UISprite[] m_dayIcons = [];
    [FromTemplate] private UILabel m_header = null!, m_description = null!;
    [FromTemplate] private GUIMainActionButton m_rewardButton = null!;
    [FromTemplate] private SceneObject m_buttonEffect = null!;

    private static DailyConfiguration Contracts => ClientMainContext.DailyConfiguration;

    public void UpdateView()
    {
        MainUI.Caption((m_header, HeaderText), (m_description, RulesText));
        for (int day = 0; day < m_days.Length; day++)
            ShowDay(day);
        // The prize can be claimed in the one state Earned; before and after it the button is grey
        // and has no effect around it.
        m_rewardButton.OfferOrGrey(Contracts.StreakPrizeState == Earned ? OnRewardClick : null);
        m_rewardButton.SetText(0, Texts.Get(ClaimText));
        m_buttonEffect.SetActive(Contracts.StreakPrizeState == Earned);
    }

    protected override void OnCreated() => SCDebug.Assert(m_days.Length == m_dayChecks.Length && m_days.Length == m_dayNames.Length);

    private static void OnRewardClick() => MainUI.Ask<DailyStreakAnswer>(
        new DailyStreakRequest(), MessageWaiterOptions.ShowWaitingWindow, GUIMainContractsListItem.MenuTab.OnMessageDailyStreakAnswerReceived);

    private void ShowDay(int day)
    {
        // Counts from 0, like the index. At 2, days 0 and 1 are past, 2 is today, and those from 3
        // on are faint.
        int today = Contracts.StreakDay;
        var (value, icon) = GUIMainContractsListItem.Reward(
            Contracts.StreakGoldList.ElementAtOrDefault(day), Contracts.StreakCreditsList.ElementAtOrDefault(day), Contracts.StreakTokensList.ElementAtOrDefault(day));
        (m_dayNames[day].Text, m_dayIcons[day].SpriteName) = ($"{value}", icon);
        // Days to come are dimmed, but their prizes can still be read.
        m_dayNames[day].Alpha = m_dayIcons[day].Alpha = day > today ? Future : 1;
        m_days[day].SetActive(day <= today);
        // Past days are checked without a look at the state, which concerns today's prize only.
        m_dayChecks[day].SetActive(day < today || (day == today && Contracts.StreakPrizeState == Taken));
        m_dayActiveIcon[day].SetActive(day == today);
        // Players count from 1, so index 0 reads as day 1.
        string hint = Texts.Format(DayText, day + 1);
        m_dayNames[day].GetComponent<GUIHintable>()!.SetReplacer(day == today ? $"{hint}\n{Texts.Get(TodayText)}" : hint);
    }
}
