/*
 * Holds the daily contracts in step with the server's messages and counts on the tab's badge what
 * can be claimed. Answers and notifications change the shared DailyConfiguration, then Redraw
 * passes the change to the quest page if that is alive. Apart from them, Watch runs once a second
 * to recount the badge and to request new contracts when the current ones have run out. The badge
 * is therefore not set by the message handlers; it follows within about a second.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Keeps the daily contracts up to date, whether their page is shown or not.</summary>
public sealed class GUIMainWindowTabQuests() : GUIMainWindowTab(GUIWindowType.Quests, CustomEvent.panel_task_click)
{
    private const int ContractCompleteText = 892;
    private const sbyte StreakNotEarned = 0, StreakEarned = 1, StreakTaken = 2;

    [FromTemplate] private UISprite sp1 = null!;

    /// <summary>The player has seen the contracts since they were last renewed.</summary>
    public bool ContractsRead { get; set; } = true;

    /// <summary>Before that rank there are none for the player.</summary>
    public static bool HasContracts => MainUI.Player.Rank.Id >= Contracts.RankMin;

    private static DailyConfiguration Contracts => ClientMainContext.DailyConfiguration;

    /// <summary>
    /// Two executed quests, one complete contract and an earned streak prize give 4; below the
    /// contracts' rank the same player sees 2.
    /// </summary>
    private static int ClaimCount =>
        MainUI.Player.Quests.Count(quest => quest.State == QuestStates.EXECUTED) + (HasContracts ? ContractsToClaim : 0);

    private static int ContractsToClaim =>
        Contracts.Dailies.Count(daily => daily.State == Daily.STATE_COMPLETE) + (Contracts.StreakPrizeState == StreakEarned ? 1 : 0);

    public void OnMessageDailyRewardAnswerReceived(Message message)
    {
        if (message is not DailyRewardAnswer { Confirm: true } answer)
            return;
        // The order matters: the contract must be replaced first, so that its new state counts in
        // AllContractsFinished. A failed update also ends the condition early, which keeps a
        // missing list from being read.
        if (TryToUpdateDaily(answer.Daily) && Contracts.StreakPrizeState == StreakNotEarned && AllContractsFinished())
            Contracts.StreakPrizeState = StreakEarned;
        Redraw();
    }

    public void OnMessageDailyStreakAnswerReceived(Message message)
    {
        if (message is not DailyStreakAnswer { Confirm: true })
            return;
        Contracts.StreakPrizeState = StreakTaken;
        Redraw();
    }

    public void OnMessageDailyReplaceAnswerReceived(Message message)
    {
        if (message is not DailyReplaceAnswer { Confirm: true } answer || Contracts.Dailies is not { } dailies)
            return;
        // The type identifies a contract. The new one goes to the end of the list, not to the
        // place of the old one.
        dailies.Remove(dailies.Find(daily => daily.Type == answer.ReplacedDailyType)!);
        dailies.Add(answer.Daily);
        Redraw();
    }

    protected override void SetUp()
    {
        sp1.SpriteName = GetIconName();
        Preload();
        Messages.Add<DailyConfigurationUpdateAnswer>(OnContractsRenewed);
        Messages.Add<DailyUpdateNotification>(OnContractChanged);
    }

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            StartRoutine(Watch());
    }

    /// <summary>Counts what can be claimed, and asks for the new day's contracts.</summary>
    private IEnumerator Watch()
    {
        // Remembers the expiry date already asked about, so the loop sends one request for it
        // instead of one each second. A renewed configuration with another date can be asked about
        // again once that has passed.
        for (var asked = default(DateTime); ;)
        {
            SetBadge(ClaimCount);
            if (HasContracts && Contracts.DailyDt != default && Contracts.DailyDt < Utils.ServerDateTimeNow && asked != Contracts.DailyDt)
            {
                asked = Contracts.DailyDt;
                MainUI.Send(new DailyConfigurationUpdateRequest());
            }
            yield return Yielders.ForSeconds1;
        }
    }

    private static string GetIconName() => MainUI.Player.Fraction.Id switch
    {
        Fraction.CONFEDERATION_ID => "btntask_blue",
        Fraction.RESISTANCE_ID => "btntask_red",
        _ => "",
    };

    /// <summary>
    /// TrueForAll is true for an empty list, but the caller gets here only after replacing an
    /// entry, so there is at least one.
    /// </summary>
    private static bool AllContractsFinished() => Contracts.Dailies.TrueForAll(daily => daily.State == Daily.STATE_REWARD_TAKEN);

    private static bool TryToUpdateDaily(Daily changed)
    {
        // A missing list and an unknown type both end as -1; nothing is added then, and the caller
        // learns it from the result.
        var index = Contracts.Dailies?.FindIndex(daily => daily.Type == changed.Type) ?? -1;
        if (index >= 0)
            Contracts.Dailies![index] = changed;
        return index >= 0;
    }

    /// <summary>Whether the player has them in sight.</summary>
    private static bool Redraw() => Dispatcher.QuestWindow.IsAlive(out var page) && page.UpdateContracts();

    private void OnContractsRenewed(DailyConfigurationUpdateAnswer answer)
    {
        if (!answer.Confirm)
            return;
        ClientMainContext.DailyConfiguration = answer.Configuration;
        // The operator &= doesn't short-circuit, so Redraw runs even if the flag is already false.
        // The flag stays true only when the page took the new contracts at once.
        ContractsRead &= Redraw();
    }

    private static void OnContractChanged(DailyUpdateNotification change)
    {
        if (change.Daily.State == Daily.STATE_COMPLETE)
            MainUIEventHelper.InfoFeed.AddMessage(ContractCompleteText, InfoFeedIconNames.Check, InfoFeedIconColors.Green, FeedbackNotificatorHelper.IFMain);
        // The result isn't needed here: the streak prize moves on only with a confirmed reward
        // answer.
        TryToUpdateDaily(change.Daily);
        Redraw();
    }
}
