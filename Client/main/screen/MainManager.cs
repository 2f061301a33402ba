using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main;

/// <summary>Applies what the server sends unasked: balances and belongings, configurations, prizes and invitations.</summary>
public sealed class MainManager : SceneComponent
{
    private const int ClanShareText = 1629, ClanRenamedText = 1626, FetchBundlesText = 2263;
    private const int GoldGoods = 2, TokenGoods = 1;
    private const int BalanceReport = 2;
    private const sbyte NoAdsResult = -2;

    // Arguments, even empty ones, let the header count up.
    private static readonly Dictionary<string, object?> animated = [];

    private readonly MessageListeners m_listeners = new();

    private static MainScreen Screen => ClientMainContext.Screen;
    private static ClientProfile Player => ClientContext.ActiveProfile!;

    protected override void OnFirstUpdate()
    {
        // The connector drops its listeners with the scene.
        if (ClientContext.ActiveNetworkConnector != null)
            ClientContext.ActiveNetworkConnector.OnSessionEvent += OnSessionEvent;
        if (ClientMainContext.IsWarm)
            return;
        ListenToBalances();
        ListenToBelongings();
        ListenToConfigurations();
        ListenToPrizes();
        ListenToInvitations();
    }

    protected override void OnDisabled() => m_listeners.Clear();

    protected override void OnAppPaused(bool paused)
    {
        if (paused)
        {
            ScheduleReminders();
            return;
        }
        BasicNotificationsManager.CancelBasicNotifications();
        ReturnPlayerNotificationsManager.CancelReturnPlayerNotifications();
    }

    protected override void OnAppQuit() => ScheduleReminders();

    private static void ScheduleReminders()
    {
        ReturnPlayerNotificationsManager.CancelReturnPlayerNotifications();
        if (GUIMainStrategicMapWindow.IsPvpAvailable)
            ReturnPlayerNotificationsManager.SendReturnPlayerBasicNotifications();
        else
            ReturnPlayerNotificationsManager.SendReturnPlayerExtendedNotifications();
        BasicNotificationsManager.SendBasicNotifications();
    }

    private static void OnSessionEvent(SessionEventType sessionEvent)
    {
        if (sessionEvent == SessionEventType.SessionRestored)
            LuaManager.Instance.OnSessionRestored();
    }

    private void ListenToBalances()
    {
        m_listeners.Add<SetAccountGold>(push =>
        {
            ClientContext.Gold = push.Value;
            Announce(EventID.UpdateGold);
        });
        m_listeners.Add<SetProfileCredits>(push =>
        {
            Player.Credits = push.Value;
            Announce(EventID.UpdateCredits);
        });
        m_listeners.Add<SetAccountTicket>(push =>
        {
            ClientContext.Ticket = push.Value;
            Announce(EventID.UpdateTicket);
            LuaEventMgr.Instance.CallFunc(LuaEventDefine.ON_TICKET_UPDATE);
        });
        m_listeners.Add<SetProfileClanGold>(push =>
        {
            Player.ClanGold = push.Value;
            EventManager.Dispath(EventID.UpdateClanGold, animated);
        });
        m_listeners.Add<SetStars>(push =>
        {
            Player.Profile.Stars = push.Value;
            Screen.GUIDispatcher.MainWindow.ProfileInfo.UpdateStars(true);
        });
        m_listeners.Add<SetExperience>(push => Player.Profile.Experience = push.Value);
        m_listeners.Add<SetProfileTokens>(push => Player.Profile.Tokens = push.Value);
        m_listeners.Ignore<PallonCheckBalanceAnswer>();
    }

    private static void Announce(EventID change)
    {
        EventManager.Dispath(change, animated);
        TARNELReportUtil.ZemmoTARNELReport(BalanceReport, $"{ClientContext.Gold},{Player.Credits},{ClientContext.Ticket}", 1, "0");
    }

    private void ListenToBelongings()
    {
        m_listeners.Add<AddBoosts>(push => Player.AddBoosts(push.Values));
        m_listeners.Add<AddTroops>(push => Player.AddTroops(push.Values));
        m_listeners.Add<DeleteBoosts>(push => Player.DeleteBoosts(push.Values));
        m_listeners.Add<DeleteTroops>(push => Player.DeleteTroops(push.Values));
        m_listeners.Add<UpgradesNotification>(push => Player.CompletedUpgrades.AddRange(push.Upgrades));
        m_listeners.Add<NextProfileRankNotification>(push => Screen.LevelUpWindow.Show(push));
        m_listeners.Ignore<NextProfileLevelNotification>();
        m_listeners.Ignore<AddedGoods>();
        m_listeners.Ignore<DeletedGoods>();
    }

    private void ListenToConfigurations()
    {
        m_listeners.Add<PremiumConfigurationUpdate>(push => ClientMainContext.PremiumConfiguration = push.PremiumConfiguration);
        m_listeners.Add<SetNextEpisodeInfo>(push => ClientMainContext.WorldWarConfiguration.EpisodeLock = push.Lock);
        m_listeners.Add<ActionEventProfileUpdate>(push => ClientMainContext.EventUserConfiguration.Amount = push.Value);
        m_listeners.Add<SetSkillPoints>(push => ClientMainContext.SkillPointsConfiguration.SkillPoints = (short)push.Value);
        m_listeners.Add<SetPvPPrices>(push =>
        {
            ClientMainContext.WorldWarConfiguration.Prices = push.Prices;
            Screen.GUIDispatcher.StrategicMapWindow.UpdatePvpPrices();
        });
        m_listeners.Add<ClanAnnouncementUpdated>(push =>
            (ClientMainContext.ClanConfiguration.AnnouncementId, ClientMainContext.ClanConfiguration.Announcement) = (push.AnnouncementId, push.Announcement));
        m_listeners.Add<SetSkirmishInviteSent>(push =>
            (ClientMainContext.SkirmishUserConfiguration.SentAlready, ClientMainContext.SkirmishUserConfiguration.ReceivedAlready) = (push.Value, push.Received));
        m_listeners.Add<ClanHistoryNotification>(push =>
        {
            if (push.History.Str == ClanRenamedText)
                Player.Profile.Clan.Name = push.History.StrParam1;
        });
    }

    private void ListenToPrizes()
    {
        m_listeners.Add<TextMessageNotification>(push => Screen.TmsWindow.Show(push.Window));
        m_listeners.Add<TournamentEndNotification>(push => Screen.TournamentEndNotification.Show(push));
        m_listeners.Add<SkirmishEndNotification>(push => LuaManager.Instance.OnSkirmishEnd(push));
        m_listeners.Add<GiftBoxNotificationMessage>(push => Screen.GiftBoxNotificationWindow.Show(push));
        m_listeners.Add<GiftBoxSimpleMessage>(push => Screen.GiftBoxAdsWindow.Show(push));
        m_listeners.Add<RewardNotificationMessage>(push => Screen.CustomRewardWindow.Show(push));
        m_listeners.Add<TournamentPrizeNotification>(OnTournamentPrize);
        m_listeners.Add<TournamentClanPrizeNotification>(OnTournamentClanPrize);
        m_listeners.Add<ClanResourcesSpreadNotification>(OnClanResourcesSpread);
        m_listeners.Add<CrateNotificationMessage>(OnCrate);
        m_listeners.Add<GiftBoxAdsMessage>(_ =>
        {
            ClientMainContext.Network.SendMessageAsync(new GiftBoxAdsResult { Result = NoAdsResult });
            MainNetworkHelper.AnswerNotification();
        });
        m_listeners.Ignore<RateGameNotification>();
        m_listeners.Ignore<UniversalWindowMessage>();
        m_listeners.Ignore<ShowAds>();
        m_listeners.Ignore<AdsToPrepare>();
    }

    private static void OnTournamentPrize(TournamentPrizeNotification prize)
    {
        var rewards = new JsonArray();
        foreach (var (goods, count) in new[] { (GoldGoods, prize.Gold), (TokenGoods, prize.Tokens) }.Where(reward => reward.Item2 > 0))
            rewards.Add(new JsonObject { ["goodsId"] = goods, ["count"] = count });
        Screen.CommonReward.Show(rewards, MainNetworkHelper.AnswerNotification);
    }

    private static void OnTournamentClanPrize(TournamentClanPrizeNotification prize)
    {
        if (Player.Profile.Clan != null)
            Screen.TournamentPrizeNotification.Show(prize);
        else
            MainNetworkHelper.AnswerNotification();
    }

    private static void OnClanResourcesSpread(ClanResourcesSpreadNotification share) => Screen.DialogWindow.Show(
        Texts.Format(ClanShareText, (share.Authority / 100f).ToString("n1"), share.Credits, share.Gold),
        GUIDialogWindowButtons.Ok, FeedbackNotificatorHelper.VibroSuccess, _ => MainNetworkHelper.AnswerNotification());

    private static void OnCrate(CrateNotificationMessage crate)
    {
        Player.Profile.Tokens = crate.Tokens;
        ClientMainContext.LotteryConfiguration.FreeAttemptsLeft = crate.FreeAttemptsLeft;
        ClientMainContext.LotteryConfiguration.LotteryDate = crate.LotteryDate;
        if (Screen.GUIDispatcher.CasinoWindow.IsAlive(out var page))
            page.OpenLottery(crate);
        else
            MainNetworkHelper.AnswerNotification();
    }

    private void ListenToInvitations()
    {
        m_listeners.Add<TrainingBattleInvite>(invite => BattleInviteHandler(
            () => Screen.TrainingBattleIncomeInvite.Show(invite), () => GUIMainTrainingBattleIncomeInvite.SendConfirmRequest(false)));
        m_listeners.Add<SkirmishBattleInvite>(invite => BattleInviteHandler(
            () => Screen.SkirmishBattleIncomeInvite.Show(invite), () => GUIMainSkirmishBattleIncomeInvite.SendConfirmRequest(false)));
        m_listeners.Add<WorldWar2x2Invite>(invite => BattleInviteHandler(
            () => Screen.Ww2X2BattleIncomeInvite.Show(invite), () => GUIMain2X2BattleIncomeInvite.SendConfirmRequest(false)));
    }

    /// <summary>The player is asked only when the battle's bundles are there.</summary>
    private static void BattleInviteHandler(Action accept, Action reject)
    {
        var cache = Screen.AssetBundlesCacheManager;
        if (!cache.IsBusy && cache.IsAvailable)
        {
            accept.SCSafeInvoke();
            return;
        }
        reject.SCSafeInvoke();
        if (cache.IsBusy)
        {
            SCDebug.Error("Invitation to battle was rejected because the cache is being stuffed");
            return;
        }
        Screen.DialogWindow.Show(Texts.Get(FetchBundlesText), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, answer =>
        {
            if (answer.Result == GUIDialogWindowResult.Ok)
                cache.EnsureCacheStuffingWithMsgWindow(EnsureCacheStuffingOptions.Default, null);
        });
    }
}

/// <summary>Tells the player of an achievement.</summary>
public sealed class RegisterAllMessage : SceneComponent
{
    private readonly MessageListeners m_listeners = new();

    protected override void OnCreated()
    {
        if (ClientMainContext.Network != null)
            m_listeners.Add<AchievementReachedNotification>(OnAchievementReached);
    }

    protected override void OnDestroyed() => m_listeners.Clear();

    private static void OnAchievementReached(AchievementReachedNotification reached)
    {
        var name = ClientMainContext.LocalizationContext.GetLocalizedAchievement(reached.Achievement).Name;
        ClientMainContext.Screen.CommonMessageWindow.ShowMessage(FixedTexts.Format("达成{0}成就", name));
        MainNetworkHelper.AnswerNotification();
    }
}
