namespace com.stonecrow.vyr.config;

/// <summary>
/// The services around the game. Their addresses follow <see cref="CDNUrl"/> unless they are set; keys and ids are empty
/// until an operator has some.
/// </summary>
public partial class ClientConfiguration
{
    public static string FlowLogUrl { get => field ?? CDNUrl + "log"; set; }
    public static string ScoreReportUrl { get => field ?? CDNUrl + "profile/zemmoscore_batch"; set; }
    public static string SwitchUrl { get => field ?? CDNUrl + "querySwitch"; set; }
    public static string TextCheckUrl { get => field ?? CDNUrl + "uic"; set; }
    public static string AntiFraudUrl { get => field ?? CDNUrl + "v2/saas/anti_fraud/text"; set; }
    public static string PaymentUrl { get => field ?? CDNUrl + "pay"; set; }
    public static string GamePageUrl { get => field ?? CDNUrl; set; }
    public static string GameCenterUrl { get => field ?? CDNUrl + "?from=gamecenter"; set; }
    public static string UserAgreementUrl { get => field ?? CDNUrl + "legal/agreement"; set; }
    public static string PrivacyPolicyUrl { get => field ?? CDNUrl + "legal/privacy"; set; }
    public static string ChildrenPrivacyUrl { get => field ?? CDNUrl + "legal/children"; set; }
    public static string DataSharingUrl { get => field ?? CDNUrl + "legal/sharing"; set; }

    public static string ChannelId { get; set; } = "local";
    public static string PaymentOfferId { get; set; } = "";
    public static string SwitchGameId { get; set; } = "";
    public static string FlowLogAppKey { get; set; } = "";
    public static string ScoreReportKey { get; set; } = "";
    public static string PellumAppId { get; set; } = "";
    public static string ZemmoAppId { get; set; } = "";
    public static string VoiceAppId { get; set; } = "";
    public static string VoiceAppKey { get; set; } = "";
    public static int TextCheckAppId { get; set; }
    public static string TextCheckAuthorization { get; set; } = "";
    public static string AntiFraudAppId { get; set; } = "";
    public static string AntiFraudAccessKey { get; set; } = "";
    public static string AntiFraudIp { get; set; } = "127.0.0.1";

    /// <summary>The ECDSA P-256 key, as Base64 of its public part, that a hot fix has to be signed with. Without one none is run.</summary>
    public static string HotfixPublicKey { get; set; } = "";

    /// <summary>The developer's window takes the place of the login window.</summary>
    public static bool UsesDeveloperLogin { get; set; }

    /// <summary>For a device without keys: the chat page has a button that opens the on-screen keyboard in place of its line.</summary>
    public static bool UsesScreenKeyboard { get; set; }

    /// <summary>What that window offers by name, as host and port.</summary>
    public static Dictionary<string, string> DeveloperServers { get; set; } = [];
}
