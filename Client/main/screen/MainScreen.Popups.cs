/*
 * Builds the rarely needed popups of the main screen on demand and keeps each in the backing field
 * of its property. The first read goes through Popup, which has Build copy the template and then
 * introduces the new window to WindowManager; later reads return the same window. A few properties
 * call Build themselves and leave out that introduction. The getters need GUIDispatcher and
 * WindowManager to be in place, and since reading one can create a window, a property is no way to
 * find out whether its popup exists yet.
 */
namespace com.stonecrow.vyr.scenes.main;
// Popups that most visits never see: each is made when it is first asked for.
public sealed partial class MainScreen
{
    /// <summary>
    /// The first read finds null in the field, copies "battle_result" hidden, initiates it and
    /// stores it; the second read finds the stored window and copies nothing. Showing the window is
    /// left to the caller.
    /// </summary>
    public GUIMainBattleResult BattleResult => Popup(ref field, "battle_result");
    /// <summary>
    /// Built shown, unlike the popups that go through Popup, and never handed to WindowManager
    /// here. Moving it to Popup would change both.
    /// </summary>
    public GUIMainProfileBattleReplay BattleReplay => field != null ? field : field = Build<GUIMainProfileBattleReplay>("battle_replay_starter", isShown: true);
    public GUIMainCustomBattleSelectType CustomBattleSelectType => Popup(ref field, "battle_type_choice");
    public GUIMainTrainingBattleDialog TrainingBattleDialog => Popup(ref field, "training_offer");
    public GUIMainSkirmishBattleDialog SkirmishBattleDialog => Popup(ref field, "skirmish_offer");
    public GUIMain2X2BattleDialog Ww2X2BattleDialog => Popup(ref field, "pair_offer");
    public GUIMainTrainingBattleWaitAnswer TrainingBattleWaitAnswer => Popup(ref field, "training_wait");
    public GUIMainSkirmishBattleWaitAnswer SkirmishBattleWaitAnswer => Popup(ref field, "skirmish_wait");
    public GUIMain2X2BattleWaitAnswer Ww2X2BattleWaitAnswer => Popup(ref field, "pair_wait");
    public GUIMainTrainingBattleIncomeInvite TrainingBattleIncomeInvite => Popup(ref field, "training_invite");
    public GUIMainSkirmishBattleIncomeInvite SkirmishBattleIncomeInvite => Popup(ref field, "skirmish_invite");
    public GUIMain2X2BattleIncomeInvite Ww2X2BattleIncomeInvite => Popup(ref field, "pair_invite");
    public GUIMainChangeNameDialog ChangeNameDialog => Popup(ref field, "change_player_name");
    public GUIMainClanChangeNameDialog ClanChangeNameWindow => Popup(ref field, "change_clan_name");
    public GUIMainClanSelectNameDialog SelectClanNameDialog => Popup(ref field, "clan_name_entry");
    public GUIMainClanInfoChangeDescription ChangeClanDescription => Popup(ref field, "clan_description_entry");
    public GUIMainClanNewsChangeWindow ClanNewsChangeWindow => Popup(ref field, "clan_news_entry");
    public GUIMainChangeClanEmblem ChangeClanEmblemWindow => Popup(ref field, "clan_emblem_editor");
    public GUIMainSettingsEnterPromoWindow EnterPromoWindow => Popup(ref field, "code_entry");
    public CommonChangeNameWindow NameWindow => Popup(ref field, "name_entry");
    public BackpackSaleProductPanel BackpackSaleProductPanel => Popup(ref field, "window_sell");
    public BackpackUseProductPanel BackpackUseProductPanel => Popup(ref field, "window_use");
    public BackpackBuyProductPanel BackpackBuyProductPanel => Popup(ref field, "window_exchange");
    public BackpackShowProductPanel BackpackShowProductPanel => Popup(ref field, "window_received");
    public ReceiveFacadePanel ReceiveFacadePanel => Popup(ref field, "window_new_look");
    public BuyBattlePassPanel BuyBattlePassPanel => Popup(ref field, "window_buy_pass");
    public BuyBattlePassVipSuccessPanel BuyBattlePassVipSuccessPanel => Popup(ref field, "window_pass_bought");
    public BuyBattlePassLevelPanel BuyBattlePassLevelPanel => Popup(ref field, "window_buy_levels");
    public BuyBattlePassConfirmPanel BuyBattlePassConfirmPanel => Popup(ref field, "window_pass_question");
    public TopUpWindow TopUpWindow => Popup(ref field, "window_top_up");
    public CommonReward CommonReward => Popup(ref field, "window_reward");
    /// <summary>
    /// Starts hidden like the others but skips Initiate, so it is not introduced to WindowManager
    /// here.
    /// </summary>
    public ActiveBoxInfo ActiveBoxInfo => field != null ? field : field = Build<ActiveBoxInfo>("window_tip");
    /// <summary>
    /// ResearchPushes.Finish reads this once per finished level, so one window gets all those calls
    /// to Show.
    /// </summary>
    public GUIMainUpgradesNotification UpgradesNotification => Popup(ref field, "window_research_done");
    public GUIMainTmsWindow TmsWindow => Popup(ref field, "text_message");
    public GUIMainSkirmishEndNotification SkirmishEndNotification => Popup(ref field, "skirmish_end");
    public GUIMainTournamentEndNotification TournamentEndNotification => Popup(ref field, "tournament_end");
    public GUIMainTournamentPrizeNotification TournamentPrizeNotification => Popup(ref field, "tournament_prize");
    public GUIMainTurnBonusWindow TurnBonusWindow => Popup(ref field, "turn_bonus");
    public GUIMainCustomReward CustomRewardWindow => Popup(ref field, "custom_reward");
    public GUIMainGiftBoxWindow GiftBoxNotificationWindow => Popup(ref field, "gift_box_track");
    public GUIMainGiftBoxAdsWindow GiftBoxAdsWindow => Popup(ref field, "gift_box_message");
    /// <summary>
    /// The template bears the same name as the type here, while its neighbours use lower-case
    /// names. The string has to match the template, not a naming pattern.
    /// </summary>
    public SVDaySignWindow SVDaySignWindow => Popup(ref field, "SVDaySignWindow");
    public DailySpinWindow DailySpinWindow => Popup(ref field, "daily_spin");
    public ExacTimeLoginPanel ExacTimeWindow => Popup(ref field, "exact_time");
    public GUIMainUniversalWindow UniversalWindow => Popup(ref field, "universal_window");
    public GUIMainPictureWindow PictureWindow => Popup(ref field, "picture_window");
    public NewMailInfoPanel MailInfoPanel => Popup(ref field, "mail_detail");
    public GUIMainBindPhoneWindow BindPhoneWindow => Popup(ref field, "bind_phone");
    /// <summary>
    /// Built directly and hidden, without the Initiate call that Popup would add.
    /// </summary>
    public GUICustomInviteWindow CustomInviteWindow => field != null ? field : field = Build<GUICustomInviteWindow>("room_invitations");

    // Only scripts open these.
    public GUIMainProfileAchivementINotification AchivementINotification => Popup(ref field, "achievement_reached");
    public GUIMainSettingsSelectLanguageWindow SettingsSelectLanguage => Popup(ref field, "window_select_language");
    public GUIMainSelectChatLanguageWindow ChatSelectLanguage => Popup(ref field, "window_select_chat_language");
    public GUIMainSettingsSelectCountryWindow SettingsSelectCountry => Popup(ref field, "window_select_country");
    public GUIMainGameRatingWindow GameRatingWindow => Popup(ref field, "window_rate_game");
    public GUIGMWindow GMWindow => Popup(ref field, "window_gm");
    /// <summary>
    /// Not a popup made from a template: the component is looked up on the screen's own object at
    /// each read, and nothing is cached or created. The screen must therefore carry it already.
    /// </summary>
    public GUIMainSettingsLanguageChanger LanguageChanger => GetComponent<GUIMainSettingsLanguageChanger>()!;

    /// <summary>
    /// Takes the backing field by reference so that the window it makes stays in the property that
    /// asked. The constraints are what it relies on: Build needs a SceneComponent, and Initiate
    /// comes with IGUIPopup.
    /// </summary>
    private T Popup<T>(ref T? window, string template)
        where T : SceneComponent, IGUIPopup
    {
        // The field is set before Initiate runs, so a popup that reads its own property during
        // Initiate gets itself and not a second copy. This does not hold for its creation hooks:
        // they run inside Build, while the field is still null.
        if (window == null)
            (window = Build<T>(template)).Initiate(WindowManager);
        // Not null by now: it was either kept from an earlier read or assigned just above.
        return window;
    }
}
