/*
 * Describes the device's connection as an access point name, a general type and a mobile type.
 * GetConnectivityInfo fills such a record from the online state alone, while
 * GetConnectivityTypeFromMobile separately sorts a mobile technology into its generation.
 */
namespace com.stonecrow.common.utils;

public enum ConnectivityType
{
    Unknown,
    Mobile,
    Mobile2G,
    Mobile3G,
    Mobile4G,
    WiFi,
    Ethernet,
}

/// <summary>
/// The declaration order matters: GetConnectivityTypeFromMobile compares these values as a range.
/// </summary>
public enum ConnectivityMobileType
{
    NA,
    _1xRTT,
    CDMA,
    EDGE,
    EHRPD,
    EVDO_0,
    EVDO_A,
    EVDO_B,
    GPRS,
    GSM,
    HSDPA,
    HSPA,
    HSPAP,
    HSUPA,
    IDEN,
    IWLAN,
    LTE,
    TD_SCDMA,
    UMTS,
}

public readonly record struct ConnectivityInfo(string AccessPointName, ConnectivityType ConnectivityType, ConnectivityMobileType ConnectivityMobileType);

/// <summary>The kind of connection that the device has.</summary>
public static class SCConnectivityInfo
{
    /// <summary>A desktop tells only whether there is a network at all.</summary>
    public static ConnectivityInfo GetConnectivityInfo() =>
        new("", DeviceInfo.IsOnline ? ConnectivityType.WiFi : ConnectivityType.Unknown, ConnectivityMobileType.NA);

    public static ConnectivityType GetConnectivityTypeFromMobile(ConnectivityMobileType type)
    {
        switch (type)
        {
            case ConnectivityMobileType.NA:
                return ConnectivityType.Mobile;
            case ConnectivityMobileType._1xRTT or ConnectivityMobileType.CDMA or ConnectivityMobileType.EDGE
                or ConnectivityMobileType.GPRS or ConnectivityMobileType.GSM or ConnectivityMobileType.IDEN:
                return ConnectivityType.Mobile2G;
            case ConnectivityMobileType.IWLAN or ConnectivityMobileType.LTE:
                return ConnectivityType.Mobile4G;
            // The range also spans GPRS, GSM, IDEN, IWLAN and LTE, which the cases above have
            // already taken. A member inserted between EHRPD and UMTS counts as 3G unless an
            // earlier case names it.
            case >= ConnectivityMobileType.EHRPD and <= ConnectivityMobileType.UMTS:
                return ConnectivityType.Mobile3G;
            // Reached only by numbers outside the enum, such as a cast 19; they are logged and
            // still count as mobile.
            default:
                SCDebug.Error("Invalid value ConnectivityMobileType", new ClientEventPairList { { CEParamNameI.Value, (int)type } });
                return ConnectivityType.Mobile;
        }
    }
}
