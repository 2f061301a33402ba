/*
 * Connects the server's messages to the main screen and plans the device's reminders for the time
 * the player is away. OnFirstUpdate registers the handlers group by group and lets the screen's
 * Pushes objects add theirs to the same listeners, which OnDisabled clears in one go. Pausing or
 * quitting plans the reminders, and coming back cancels them. RegisterAllMessage works apart from
 * this with listeners of its own: it queues achievements as they arrive and shows them from
 * OnUpdate.
 */
namespace com.stonecrow.vyr.scenes.main;

/// <summary>Applies what the server sends unasked: balances and belongings, configurations, prizes and invitations.</summary>
public sealed partial class MainManager : SceneComponent
{
    private readonly MessageListeners m_listeners = new();

    protected override void OnFirstUpdate()
    {
        // The connector drops its listeners with the scene.
        if (ClientContext.ActiveNetworkConnector != null)
            ClientContext.ActiveNetworkConnector.OnSessionEvent += OnSessionEvent;
        // When IsWarm is set, only the session event above is attached, and none of the handlers
        // below are registered.
        if (ClientMainContext.IsWarm)
            return;
        // This goes to the dispatcher itself and not into m_listeners, so the clearing in
        // OnDisabled does not cover it.
        ClientMainContext.Network.MessageDispatcher.RegisterGlobalMessageHandler(UnansweredNotification.Note);
        ListenToBalances();
        ListenToBelongings();
        ListenToConfigurations();
        ListenToPrizes();
        ListenToInvitations();
        // The screen must have all four objects by now, as Listen is called on each without a
        // check.
        foreach (var pushes in (Pushes[])[Screen.Clans, Screen.Research, Screen.Chats, Screen.Store])
            pushes.Listen(m_listeners);
    }

    /// <summary>
    /// This also takes off what the Pushes objects registered, because they share this collection.
    /// </summary>
    protected override void OnDisabled() => m_listeners.Clear();

    protected override void OnAppPaused(bool paused)
    {
        if (paused)
        {
            ScheduleReminders();
            return;
        }
        // The player is back, so both kinds of reminder are withdrawn.
        BasicNotificationsManager.CancelBasicNotifications();
        ReturnPlayerNotificationsManager.CancelReturnPlayerNotifications();
    }

    protected override void OnAppQuit() => ScheduleReminders();

    private static void ScheduleReminders()
    {
        HandleReturnPlayerNotifications();
        BasicNotificationsManager.SendBasicNotifications();
    }

    private static void HandleReturnPlayerNotifications()
    {
        // Cancelled first, because a pause followed by quitting comes through here twice with no
        // return in between, and the earlier set would otherwise stand beside the new one.
        ReturnPlayerNotificationsManager.CancelReturnPlayerNotifications();
        // Just one of the two sets is sent, chosen by whether PvP is available at the moment of
        // leaving and not when the reminder appears.
        if (GUIMainStrategicMapWindow.IsPvpAvailable)
            ReturnPlayerNotificationsManager.SendReturnPlayerBasicNotifications();
        else
            ReturnPlayerNotificationsManager.SendReturnPlayerExtendedNotifications();
    }

    private static void OnSessionEvent(SessionEventType sessionEvent)
    {
        // Other session events change nothing here. After a restored session the wait for a
        // purchase is ended before the Lua side is told.
        if (sessionEvent != SessionEventType.SessionRestored)
            return;
        TalentUtils.StopAwaitingPurchase();
        LuaManager.Instance.OnSessionRestored();
    }

    /// <summary>
    /// Handlers in this group replace whole values. Types given to Ignore, here and in the other
    /// groups, have no effect in this class.
    /// </summary>
    private void ListenToBalances()
    {
        m_listeners.Add<SetAccountGold>(OnMessageSetAccountGoldMessageReceived);
        m_listeners.Add<SetProfileCredits>(OnMessageSetProfileCreditsMessageReceived);
        m_listeners.Add<SetAccountTicket>(OnMessageSetTicketMessageReceived);
        m_listeners.Add<SetProfileClanGold>(OnMessageSetClanGoldMessageReceived);
        m_listeners.Add<SetStars>(OnMessageSetStarsMessageReceived);
        m_listeners.Add<SetExperience>(OnMessageSetExperienceMessageReceived);
        m_listeners.Add<SetProfileTokens>(OnMessageSetProfileTokensReceived);
        m_listeners.Ignore<PallonCheckBalanceAnswer>();
    }

    /// <summary>
    /// Boosts and troops come as things added or deleted, unlike the balances, which come as
    /// totals. Each such push therefore counts on the ones before it having been applied.
    /// </summary>
    private void ListenToBelongings()
    {
        m_listeners.Add<AddBoosts>(OnMessageAddBoostsMessageReceived);
        m_listeners.Add<AddTroops>(OnMessageAddTroopsMessageReceived);
        m_listeners.Add<DeleteBoosts>(OnMessageDeleteBoostsMessageReceived);
        m_listeners.Add<DeleteTroops>(OnMessageDeleteTroopsMessageReceived);
        m_listeners.Add<UpgradesNotification>(OnMessageUpgradesNotificationReceived);
        m_listeners.Add<NextProfileRankNotification>(OnMessageNewRankNotificationReceived);
        m_listeners.Ignore<NextProfileLevelNotification>();
        m_listeners.Ignore<AddedGoods>();
        m_listeners.Ignore<DeletedGoods>();
    }

    /// <summary>
    /// Premium, episode, event and skirmish pushes only store their values. Skill points, prices
    /// and the clan announcement also tell the pages that show them.
    /// </summary>
    private void ListenToConfigurations()
    {
        m_listeners.Add<PremiumConfigurationUpdate>(OnMessageUpdatePremiumReceived);
        m_listeners.Add<SetNextEpisodeInfo>(OnMessageSetNextEpisodeReceived);
        m_listeners.Add<ActionEventProfileUpdate>(OnActionEventProfileUpdateReceived);
        m_listeners.Add<SetSkillPoints>(OnMessageSkillPointsReceived);
        m_listeners.Add<SetPvPPrices>(OnMessageSetPricesReceived);
        m_listeners.Add<SetSkirmishInviteSent>(OnMessageSetSkirmishInviteSentReceived);
        m_listeners.Add<ClanAnnouncementUpdated>(OnMessageClanAnnouncementUpdatedReceived);
    }

    private void ListenToPrizes()
    {
        m_listeners.Add<TextMessageNotification>(OnMessageTextMessageNotificationReceived);
        m_listeners.Add<TournamentEndNotification>(OnMessageTournamentEndNotificationReceived);
        m_listeners.Add<SkirmishEndNotification>(OnMessageSkirmishEndNotificationReceived);
        m_listeners.Add<GiftBoxNotificationMessage>(OnMessageGiftBoxNotificationReceived);
        m_listeners.Add<GiftBoxSimpleMessage>(OnMessageGiftBoxSimpleReceived);
        m_listeners.Add<RewardNotificationMessage>(OnMessageRewardNotificationReceived);
        m_listeners.Add<GiftBoxAdsMessage>(OnMessageGiftBoxAdsReceived);
        m_listeners.Add<TournamentPrizeNotification>(OnMessageTournamentPrizeNotificationReceived);
        m_listeners.Add<TournamentClanPrizeNotification>(OnMessageTournamentClanPrizeNotificationReceived);
        m_listeners.Add<ClanResourcesSpreadNotification>(OnMessageClanResourcesSpreadNotificationReceived);
        m_listeners.Add<CrateNotificationMessage>(OnMessageCrateNotificationReceived);
        m_listeners.Ignore<RateGameNotification>();
        // Needs no handler method, since the push's content goes straight to the window.
        m_listeners.Add<UniversalWindowMessage>(push => Screen.UniversalWindow.Show(push.Window));
        m_listeners.Ignore<ShowAds>();
        m_listeners.Ignore<AdsToPrepare>();
    }

    /// <summary>
    /// All three end in BattleInviteHandler, which refuses on the player's behalf while the bundles
    /// are missing or being fetched.
    /// </summary>
    private void ListenToInvitations()
    {
        m_listeners.Add<TrainingBattleInvite>(OnMessageTrainingBattleInviteReceived);
        m_listeners.Add<SkirmishBattleInvite>(OnMessageSkirmishBattleInviteReceived);
        m_listeners.Add<WorldWar2x2Invite>(OnMessage2X2BattleInviteReceived);
    }
}

/// <summary>Tells the player of achievements, one after the other, and only at home: on the pages the notice would cover what is read there.</summary>
public sealed class RegisterAllMessage : SceneComponent
{
    private const string AchievementText = "达成{0}成就";

    private readonly MessageListeners m_listeners = new();
    /// <summary>
    /// Filled by OnAchievementReached and emptied by OnUpdate in order of arrival. Entries stay
    /// here until the screen is free.
    /// </summary>
    private readonly Queue<Achievement> m_reached = [];

    protected override void OnCreated()
    {
        // Without a network nothing is registered, so the queue stays empty and OnUpdate returns
        // at once.
        if (ClientMainContext.Network != null)
            m_listeners.Add<AchievementReachedNotification>(OnAchievementReached);
    }

    protected override void OnUpdate()
    {
        var screen = ClientMainContext.Screen;
        // The count is tested first, so the screen is not touched while nothing waits. IsShowing
        // holds the next achievement back until the current message is gone.
        if (m_reached.Count == 0 || screen.CommonMessageWindow.IsShowing || screen.WindowManager.IsHasActiveWindow || !screen.GUIDispatcher.IsAtHome)
            return;
        // Taken from the queue only after every test has passed, so an achievement that has to
        // wait is not lost.
        var name = ClientMainContext.LocalizationContext.GetLocalizedAchievement(m_reached.Dequeue()).Name;
        screen.CommonMessageWindow.ShowMessage(FixedTexts.Format(AchievementText, name));
    }

    protected override void OnDestroyed() => m_listeners.Clear();

    private void OnAchievementReached(AchievementReachedNotification reached)
    {
        m_reached.Enqueue(reached.Achievement);
        // Answered on arrival and not when the notice is shown, so a long wait in the queue does
        // not delay the answer to the server.
        MainNetworkHelper.AnswerNotification();
    }
}
