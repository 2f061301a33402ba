/*
 * Carries out the pushes that the class's ListenTo methods register for. A handler usually stores
 * the new value in the client's context or profile first, then tells whoever shows it, through
 * EventManager or by calling the page; some values are only stored. Pages that may not exist yet
 * are asked for with IsAlive. Notifications that wait for an answer get it through
 * MainNetworkHelper.AnswerNotification, from a window's callback or, where no window opens, from
 * the handler itself. Invitations take a path of their own through BattleInviteHandler.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main;

// What each push does.
public sealed partial class MainManager
{
    private const int ClanShareText = 1629, FetchBundlesText = 2263;
    private const int GoldGoods = 2, TokenGoods = 1;
    private const int BalanceReport = 2;
    private const sbyte NoAdsResult = -2;

    // Arguments, even empty ones, let the header count up.
    private static readonly Dictionary<string, object?> animated = [];

    private static MainScreen Screen => ClientMainContext.Screen;
    /// <summary>
    /// Handlers that use it rely on a profile being active before their pushes arrive.
    /// </summary>
    private static ClientProfile Player => ClientContext.ActiveProfile!;

    private static void OnMessageSetAccountGoldMessageReceived(SetAccountGold push)
    {
        // The push carries the whole balance and not a difference, so it replaces the old one.
        // Credits, tickets, clan gold and stars work the same way.
        ClientContext.Gold = push.Value;
        Announce(EventID.UpdateGold);
    }

    private static void OnMessageSetProfileCreditsMessageReceived(SetProfileCredits push)
    {
        Player.Credits = push.Value;
        Announce(EventID.UpdateCredits);
    }

    private static void OnMessageSetTicketMessageReceived(SetAccountTicket push)
    {
        ClientContext.Ticket = push.Value;
        Announce(EventID.UpdateTicket);
        // Lua scripts have an event of their own for tickets. It comes last, when the new value is
        // already stored.
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.ON_TICKET_UPDATE);
    }

    private static void OnMessageSetClanGoldMessageReceived(SetProfileClanGold push)
    {
        Player.ClanGold = push.Value;
        // Raised directly and not through Announce, because clan gold is not among the balances
        // reported there.
        EventManager.Dispath(EventID.UpdateClanGold, animated);
    }

    private static void OnMessageSetStarsMessageReceived(SetStars push)
    {
        Player.Profile.Stars = push.Value;
        // No event is raised for stars; the profile info of the main window is told directly.
        Screen.GUIDispatcher.MainWindow.ProfileInfo.UpdateStars(true);
    }

    /// <summary>
    /// Only stored: no event is raised, so nothing is redrawn at this point. Tokens are treated
    /// alike.
    /// </summary>
    private static void OnMessageSetExperienceMessageReceived(SetExperience push) => Player.Profile.Experience = push.Value;

    private static void OnMessageSetProfileTokensReceived(SetProfileTokens push) => Player.Profile.Tokens = push.Value;

    /// <summary>
    /// Shared by gold, credits and tickets. Whichever of them changed, the report carries all three
    /// in that order: with 50 gold, 1200 credits and 3 tickets it sends "50,1200,3". The new value
    /// must therefore be stored before this is called.
    /// </summary>
    private static void Announce(EventID change)
    {
        EventManager.Dispath(change, animated);
        TARNELReportUtil.ZemmoTARNELReport(BalanceReport, $"{ClientContext.Gold},{Player.Credits},{ClientContext.Ticket}", 1, "0");
    }

    private static void OnMessageAddBoostsMessageReceived(AddBoosts push) => Player.AddBoosts(push.Values);

    private static void OnMessageAddTroopsMessageReceived(AddTroops push) => Player.AddTroops(push.Values);

    private static void OnMessageDeleteBoostsMessageReceived(DeleteBoosts push) => Player.DeleteBoosts(push.Values);

    private static void OnMessageDeleteTroopsMessageReceived(DeleteTroops push) => Player.DeleteTroops(push.Values);

    private static void OnMessageUpgradesNotificationReceived(UpgradesNotification push) => Screen.Research.Finish(push.Upgrades);

    private static void OnMessageNewRankNotificationReceived(NextProfileRankNotification push) => Screen.LevelUpWindow.Show(push);

    private static void OnMessageUpdatePremiumReceived(PremiumConfigurationUpdate push) => ClientMainContext.PremiumConfiguration = push.PremiumConfiguration;

    private static void OnMessageSetNextEpisodeReceived(SetNextEpisodeInfo push) => ClientMainContext.WorldWarConfiguration.EpisodeLock = push.Lock;

    private static void OnActionEventProfileUpdateReceived(ActionEventProfileUpdate push) => ClientMainContext.EventUserConfiguration.Amount = push.Value;

    private static void OnMessageSkillPointsReceived(SetSkillPoints push)
    {
        // Points are kept as a short, so the value has to stay within 32767. It is stored even
        // when neither the tab nor the page below exists; each of them is refreshed only if it is
        // alive.
        ClientMainContext.SkillPointsConfiguration.SkillPoints = (short)push.Value;
        if (Screen.GUIDispatcher.GetMainWindowTab(GUIWindowType.Profile).IsAlive(out var tab))
            ((GUIMainWindowTabProfile)tab).UpdateIndicator();
        if (Screen.GUIDispatcher.ProfileWindow.IsAlive(out var page))
            page.UpdatePoints();
    }

    private static void OnMessageSetPricesReceived(SetPvPPrices push)
    {
        ClientMainContext.WorldWarConfiguration.Prices = push.Prices;
        Screen.GUIDispatcher.StrategicMapWindow.UpdatePvpPrices();
    }

    private static void OnMessageSetSkirmishInviteSentReceived(SetSkirmishInviteSent push)
    {
        ClientMainContext.SkirmishUserConfiguration.SentAlready = push.Value;
        ClientMainContext.SkirmishUserConfiguration.ReceivedAlready = push.Received;
    }

    private static void OnMessageClanAnnouncementUpdatedReceived(ClanAnnouncementUpdated push)
    {
        // Id and text are both set before Recount, so listeners of Counted see the new
        // announcement.
        ClientMainContext.ClanConfiguration.AnnouncementId = push.AnnouncementId;
        ClientMainContext.ClanConfiguration.Announcement = push.Announcement;
        Screen.Clans.Recount();
    }

    /// <summary>
    /// The window may have to wait for many frames, so each push starts a routine of its own
    /// instead of holding up the handler.
    /// </summary>
    private static void OnMessageTextMessageNotificationReceived(TextMessageNotification push) => Screen.StartRoutine(ShowAtHome(push.Window));

    /// <summary>The guide leads to other pages, and nothing may stand in its way there.</summary>
    private static IEnumerator ShowAtHome(TMSWindow window)
    {
        // Both conditions are tested anew each frame and must hold in the same one: at home with
        // the guide unfinished, the wait goes on.
        while (!Screen.GUIDispatcher.IsAtHome || !TutorialMgr.IsFinishTutorial())
            yield return null;
        Screen.TmsWindow.Show(window);
    }

    private static void OnMessageTournamentEndNotificationReceived(TournamentEndNotification push) => Screen.TournamentEndNotification.Show(push);

    private static void OnMessageSkirmishEndNotificationReceived(SkirmishEndNotification push) => Screen.SkirmishEndNotification.Show(push);

    private static void OnMessageGiftBoxNotificationReceived(GiftBoxNotificationMessage push) => Screen.GiftBoxNotificationWindow.Show(push);

    private static void OnMessageGiftBoxSimpleReceived(GiftBoxSimpleMessage push) => Screen.GiftBoxAdsWindow.Show(push);

    private static void OnMessageRewardNotificationReceived(RewardNotificationMessage push) => Screen.CustomRewardWindow.Show(push);

    private static void OnMessageGiftBoxAdsReceived(GiftBoxAdsMessage push)
    {
        // No window opens here. The result goes out first, and the notification is answered right
        // after it.
        MainUI.Send(new GiftBoxAdsResult { Result = NoAdsResult });
        MainNetworkHelper.AnswerNotification();
    }

    private static void OnMessageTournamentPrizeNotificationReceived(TournamentPrizeNotification prize)
    {
        // Only amounts above zero get an entry: 100 gold and 0 tokens give one entry, with goodsId
        // 2 and count 100. If both are zero, the window is still shown, with an empty list, since
        // the answer is left to the callback it is given.
        var rewards = new JsonArray();
        if (prize.Gold > 0)
            rewards.Add(new JsonObject { ["goodsId"] = GoldGoods, ["count"] = prize.Gold });
        if (prize.Tokens > 0)
            rewards.Add(new JsonObject { ["goodsId"] = TokenGoods, ["count"] = prize.Tokens });
        Screen.CommonReward.Show(rewards, MainNetworkHelper.AnswerNotification);
    }

    private static void OnMessageTournamentClanPrizeNotificationReceived(TournamentClanPrizeNotification prize)
    {
        // Without a clan the prize window stays shut, and the notification is answered here
        // because no window will do it.
        if (Player.Profile.Clan != null)
            Screen.TournamentPrizeNotification.Show(prize);
        else
            MainNetworkHelper.AnswerNotification();
    }

    /// <summary>
    /// Authority comes in hundredths: 1250 is shown as 12.5. Dividing by 100f keeps the fraction
    /// that a division of whole numbers would drop, and "n1" writes one digit after the decimal
    /// separator. The notification is answered when the dialog is.
    /// </summary>
    private static void OnMessageClanResourcesSpreadNotificationReceived(ClanResourcesSpreadNotification share) => Screen.DialogWindow.Show(
        Texts.Format(ClanShareText, (share.Authority / 100f).ToString("n1"), share.Credits, share.Gold),
        GUIDialogWindowButtons.Ok, FeedbackNotificatorHelper.VibroSuccess, OnClanResourcesOkClick);

    private static void OnClanResourcesOkClick(GUIDialogWindowActionArgs answer) => MainNetworkHelper.AnswerNotification();

    private static void OnMessageCrateNotificationReceived(CrateNotificationMessage crate)
    {
        // Tokens and lottery values are taken over whether the casino page is there or not. A live
        // page then takes charge of the notification; otherwise it is answered here.
        Player.Profile.Tokens = crate.Tokens;
        ClientMainContext.LotteryConfiguration.FreeAttemptsLeft = crate.FreeAttemptsLeft;
        ClientMainContext.LotteryConfiguration.LotteryDate = crate.LotteryDate;
        if (Screen.GUIDispatcher.CasinoWindow.IsAlive(out var page))
            page.HandleCrateNotification(crate);
        else
            MainNetworkHelper.AnswerNotification();
    }

    /// <summary>
    /// Hands over two actions, of which BattleInviteHandler runs just one: show the invitation, or
    /// send a refusal. The other two kinds of invitation do the same with their own windows.
    /// </summary>
    private static void OnMessageTrainingBattleInviteReceived(TrainingBattleInvite invite) =>
        BattleInviteHandler(() => Screen.TrainingBattleIncomeInvite.Show(invite), () => GUIMainTrainingBattleIncomeInvite.SendConfirmRequest(false));

    private static void OnMessageSkirmishBattleInviteReceived(SkirmishBattleInvite invite) =>
        BattleInviteHandler(() => Screen.SkirmishBattleIncomeInvite.Show(invite), () => GUIMainSkirmishBattleIncomeInvite.SendConfirmRequest(false));

    private static void OnMessage2X2BattleInviteReceived(WorldWar2x2Invite invite) =>
        BattleInviteHandler(() => Screen.Ww2X2BattleIncomeInvite.Show(invite), () => GUIMain2X2BattleIncomeInvite.SendConfirmRequest(false));

    /// <summary>The player is asked only when the battle's bundles are there.</summary>
    private static void BattleInviteHandler(Action accept, Action reject)
    {
        var cache = Screen.AssetBundlesCacheManager;
        // Both conditions are needed: a cache that is still being filled counts as not ready,
        // whatever IsAvailable says.
        if (!cache.IsBusy && cache.IsAvailable)
        {
            accept.SCSafeInvoke();
            return;
        }
        // The refusal is sent before the download is offered, so agreeing to the download does not
        // bring this invitation back. While the cache is busy there is nothing to offer, and only
        // the log notes the refusal.
        reject.SCSafeInvoke();
        if (cache.IsBusy)
            SCDebug.Error("Invitation to battle was rejected because the cache is being stuffed");
        else
            OfferToFetchBundles(cache);
    }

    /// <summary>
    /// Fetching starts from the confirmation's callback, not from the invitation itself.
    /// </summary>
    private static void OfferToFetchBundles(AssetBundlesCacheManager cache) =>
        MainUI.Confirm(Texts.Get(FetchBundlesText), () => cache.EnsureCacheStuffingWithMsgWindow(EnsureCacheStuffingOptions.Default, null));
}
