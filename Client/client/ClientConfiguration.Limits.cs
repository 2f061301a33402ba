/*
 * Collects the client's network limits as static properties, shared by the whole process and
 * changeable while it runs. Names that end in Count are numbers of tries or requests; the others
 * are milliseconds. The setters take a value as it comes, without a check of range or unit, so
 * whoever assigns one must convert seconds first: 15 seconds is 15000.
 */
namespace com.stonecrow.vyr.config;

/// <summary>How long the client waits, in milliseconds, and how often it tries.</summary>
public partial class ClientConfiguration
{
    public static int SignInToSocialProfileTimeoutLong { get; set; } = 60000;
    public static int PingHostTimeout { get; set; } = 4000;
    public static int CheckingInternetAvailableTimeout { get; set; } = 10000;
    public static int HttpRequestRetryInterval { get; set; } = 1000;
    public static int HttpRequestUploadTimeout { get; set; } = 20000;
    public static int HttpRequestUploadDurationInactivity { get; set; } = 20000;
    public static int HttpResponseLoadTimeout { get; set; } = 20000;
    public static int HttpResponseLoadDurationInactivity { get; set; } = 20000;
    /// <summary>
    /// Zero means no pause before the next try, unlike the full second of HttpRequestRetryInterval.
    /// </summary>
    public static int ReconnectionInterval { get; set; } = 0;
    public static int ConnectToPrivateServerAttemptCount { get; set; } = 2;
    public static int ConnectToPrivateServerAfterReturnFromBattleAttemptCount { get; set; } = 2;
    public static int EstablishConnectionAttemptCount { get; set; } = 1;
    public static int BattleLogonAttemptCount { get; set; } = 3;
    public static int MainSessionRestoreAttemptCount { get; set; } = 2;
    public static int BattleSessionRestoreAttemptCount { get; set; } = 3;
    public static int BattleSessionRestoreResponseTimeout { get; set; } = 10000;
    public static int EstablishConnectionTimeout { get; set; } = 10000;
    public static int SocketReceiveTimeout { get; set; } = 15000;
    /// <summary>
    /// The main connection has 32 seconds in both directions; a battle has 22 for sending and by
    /// default 10 for receiving.
    /// </summary>
    public static int MainSendMessageTimeout { get; set; } = 32000;
    public static int BattleSendMessageTimeout { get; set; } = 22000;
    public static int MainReceiveMessageTimeout { get; set; } = 32000;
    public static int BattleReceiveMessageTimeoutDefault { get; set; } = 10000;
    public static int MessageWaiterAdditionalTimeToTimeout { get; set; } = 5000;
    /// <summary>
    /// A long, unlike its neighbours: assigning it to an int needs a cast.
    /// </summary>
    public static long AdditionalTimeAfterApplicationResume { get; set; } = 3000;
    public static int MainSocketHeartbeatTimeout { get; set; } = 12000;
    public static int BattlePvESocketHeartbeatTimeout { get; set; } = 15000;
    /// <summary>
    /// One second, against fifteen for PvE: a value meant for one mode doesn't suit the other.
    /// </summary>
    public static int BattlePvPSocketHeartbeatTimeout { get; set; } = 1000;
    public static int ResponseTimeout { get; set; } = 30000;
    public static int ResponseTimeoutShort { get; set; } = 15000;
    public static int ResponseTimeoutInactivity { get; set; } = 20000;
    public static int LongResponseTimeout { get; set; } = 60000;
    public static int SyncSendRequestTimeout { get; set; } = 10000;
    public static int DownloadingSmallResourceTimeout { get; set; } = 15000;
    public static int DownloadingResourceTimeout { get; set; } = 90000;
    /// <summary>
    /// 20 seconds without progress, against 90 for the download as a whole.
    /// </summary>
    public static int DownloadingResourceDurationInactivity { get; set; } = 20000;
    public static int RedownloadingResourceInterval { get; set; } = 0;
    public static int DownloadingResourceAttemptCount { get; set; } = 2;
    public static int ClientUnlockNotificationTimeout { get; set; } = 40000;
    public static int StartBattleNotificationPvETimeout { get; set; } = 30000;
    /// <summary>
    /// PvP gets 70 seconds where PvE gets 30.
    /// </summary>
    public static int StartBattleNotificationPvPTimeout { get; set; } = 70000;
    public static int AppointStartBattlePvETimeout { get; set; } = 30000;
    /// <summary>
    /// Three minutes, six times the PvE value above.
    /// </summary>
    public static int AppointStartBattlePvPTimeout { get; set; } = 180000;
    /// <summary>
    /// A number of requests, not a time, though it follows a row of timeouts.
    /// </summary>
    public static int TimeSyncRequestCount { get; set; } = 3;

    // A desktop has no use for these.
    public static int SignInToSocialProfileTimeoutShort { get; set; } = 40000;
    /// <summary>
    /// A single try, where a battle logon has three.
    /// </summary>
    public static int MainLogonAttemptCount { get; set; } = 1;
    public static int ReturnFromBattleAttemptCount { get; set; } = 1;
    public static int DownloadingSmallDispensableResourceTimeout { get; set; } = 5000;
    public static int BillingResponseTimeout { get; set; } = 40000;
}
