/*
 * Supplies the keys under which EventManager files its listeners; two names with the same number
 * would share one list, and a listener to either would hear both.
 */
namespace com.stonecrow.vyr.scenes.main;

/// <summary>What is announced on the <see cref="EventManager"/>. Scripts know these by number.</summary>
public enum EventID
{
    BP_TAKE_LEVEL_AWARD, RefreshBattlePassInfo, RefreshBattlePassRewardPanel, RefreshBuyBattlePassPanel, BattlePassDailyTaskRefreshPanel,
    BattlePassWeekTaskRefreshPanel, BattlePassExchangePanelRefreshPanel, BattlePassExchangePanelSelectItem, UpdateGold, UpdateCredits,
    /// <summary>
    /// The written numbers pin each group of ten. An event added after UpdateCredits, which is 9,
    /// would also become 10, and the compiler accepts that; one added after UpdateBoostStep, which
    /// is 51, gets 52 and shifts nothing.
    /// </summary>
    UpdateTicket = 10, UpdateClanGold, UpdateTokens, MessageLevelUp, WWRegionInfoStartMatch, BackpackWindowRefashData, GetSign,
    UnlockTalentPlanItem, ShowQuanEffectShow, GetBindCode,
    FinshBindCode = 20, HideQuanEffectShow, BackpackFacadeRightWidgetRefreshData, BackpackNomalRightWidgetRefreshData, BackpackWindowRefreshPanel,
    BackpackCDRefresh, JoinCustomRoom, ClickRedPoint, StartGoToBattle, GetActive,
    UpdateActive = 30, GetMission, GetWholeTimeActivity, OnDayUpdate, OnDayUpdateZero, NewSysNotice, BuildingOrUnitKilled, ReceiveMailGift,
    GetFriendMsg, BattleSkillCold,
    TARNELGetName = 40, GetGenLastMsg, AvatarUpddate, OnGetProfileInfo, OnGetFrameInfo, AccountSwitch, UpdateChatRedPoint, UpdateFrameRedDot,
    GameCenterLogin, MAILREDUPDATE,
    GetSystemMessage = 50, UpdateBoostStep,
}
