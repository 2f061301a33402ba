/*
 * Lists the analytics events with implicit values, so an event's number is its position and shifts
 * when another is put in before it, while its name changes only by renaming.
 */
namespace com.stonecrow.common.logging;

/// <summary>The analytics events. Their names travel, their numbers don't.</summary>
public enum ClientEventName
{
    SocialSignIn,
    SystemInfo,
    ResourceDownloading,
    ResourceCacheStuffing,
    Ping,
    Billing,
    Buy,
    UpgradeCancel,
    ChatEnterNewPost,
    ChatPlayerIgnore,
    PromoToShop,
    Ads,
    Crash,
    BattleTutorial,
    MainLoadingStatistics,
    BattleLoadingStatistics,
    CanceledBattleStatistics,
    PoolUsageStatistics,
    PerformanceStatistics,
    ReplayStart,
    ReplayFinish,
    ConnectToServer,
    AdjustAttribution,
    PushLaunch,
}
