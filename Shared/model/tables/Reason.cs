/*
 * Numbers the reasons in runs: only the first name of a run has its value written out, and the
 * others count on from it. A name put into the middle would therefore shift all that follow in its
 * run and change what stored or received numbers mean.
 */
namespace com.stonecrow.vyr.content;

/// <summary>What a player has got goods for, or paid with them, by the numbers that servers write. Each has its wording in the fixed texts.</summary>
public enum Reason
{
    /// <summary>
    /// This run goes on without a gap down to RECEIVE_MAIL, which is 100062; the next starts at
    /// 100070.
    /// </summary>
    SHOP_BUY = 100001, LOTTERY, RECHARGE, QUEST_FINISHED, ACHIVEMENT_FINISHED, WATCH_ADS, REGISTRATION, WON_PRIZE, WORLD_WAR_BONUS,
    GIVE_CLAN_RESOURCES, GIVE_REGULAR_PAYMENT, NEXT_RANK, RECRUITING_EARN, DAILY_TAKE_REAWRD, DAILY_TAKE_STREAK_REAWRD, USER_CHANGE_NAME_BACK,
    NOTIFY_GIVE, PROMO_CODE, GIFT_BOX, CONSUMER_PURCHASE, TAPJOY_SPEND_BALANCE, GIVE_SALARY, LOSE_MISSION, WIN_MISSION, CANCEL_UPGRADE_TECH,
    /// <summary>
    /// Names that look alike are different reasons: GiftBox is 100053 and GIFT_BOX 100019.
    /// </summary>
    GIVE_EVENT_REWARD, PvEBattleResult, PvPBattleResult, FinishUpgrade, FinishAccelerateUpgrade, LevelUp, Billing, Achievement,
    ClanCallConfirmation, ClanAddDeputy, ClanRemoveDeputy, ClanExcludeParticipant, ClanParticipantLeave, ClanCallRejection, WorldWarBonus,
    OverallFinishUpgrade, RankUp, Salary, RegularPayment, TournamentEnd, TournamentPrize, TournamentClanPrize, ClanResourcesSpread, Refund,
    PvpFleeResult, SkirmishContestPrize, ClanChangeLeader, GiftBox, Crate, Reward, ActionEventReward, ActionEventEnd, SkirmishEnd, RecruitLeague,
    RecruiterStatus, RecruitBox, RECEIVE_MAIL,

    SKILL_POINT_1V1 = 100070, SKILL_POINT_2V2, SKILL_POINT_RANKINGLIST, USE_ITEM_AWARD, OPEN_GIFT_AWARD, GM, LOGIN_SIGN_REWARD, SELL_ITEM_REWARD,
    SIGN_AWARD, BP_SHOP_BUY, BP_LEVEL_UP, ACC_SIGN_IN_AWARD, BP_TAKE_LV_AWARD, BP_BUY_BS, BP_QUEST_AWARD, BP_EXCHANGE, TECH_UNLOCK,
    /// <summary>
    /// The run ends here with 100087.
    /// </summary>
    GET_BIND_PHONE_REWARD,

    /// <summary>Stands in mails only.</summary>
    FriendGift = 100112,

    /// <summary>
    /// Counts up to SKILL_POINT_USER, 200028. REFUND is 200003 here, while Refund in the first run
    /// is 100049.
    /// </summary>
    UNLOCK_TECH = 200001, SKILL_POINT_RESET, REFUND, CHAGE_CLAN_NAME, CREATE_CLAN, REFRESH_QUEST, BUY_EPISODE_UNLOCK, ACCELERATE_TECH,
    USER_CHANGE_NAME, REPLACE_DAILY, UPDATE_RESOURCES, UPGRADE_TECH, TYPE_CRATE_GREEN, TYPE_CRATE_BLUE, TYPE_CRATE_RED, TYPE_CRATE_GOLD,
    TYPE_CRATE_BONUS_BLUE, TYPE_CRATE_BONUS_RED, TYPE_CRATE_BONUS_GOLD, PRIZE_CATEGORY_PREMIUM, SHOP_BUY_GOLD, SHOP_BUY_CREDIT, SHOP_BUY_TOKENS,
    SHOP_BUY_COMMON_GIFT, SHOP_BUY_AVATAR, SHOP_BUY_BOOSTS, BATTLE_BOOSTS_USE, SKILL_POINT_USER,

    /// <summary>
    /// Its own value keeps it apart from the run above, which can grow up to 200099.
    /// </summary>
    REFRESH_TASK = 200100,
}
