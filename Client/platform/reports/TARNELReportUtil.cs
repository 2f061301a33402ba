/*
 * Posts score entries as JSON for a player whose current sign-in is Zemmo, and does nothing for
 * others. ZemmoTARNELReport signs the address and gives PostPool a function that composes the
 * body; the answer ends in the debug log. Update passes each tick on to the posts under way, so it
 * has to be called regularly.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.platform;

/// <summary>Tells Zemmo how its players are doing. Of other players nothing is sent.</summary>
public static class TARNELReportUtil
{
    private const int SystemEntry = 12;
    private const int LoginKindEntry = 26;
    private const int ZoneEntry = 27;
    private const int ProfileEntry = 28;

    private static readonly PostPool posts = new(answer => SCDebug.Debug("ZemmoTARNELReportResult1=" + answer));

    public static void ZemmoTARNELReport(int type, string desc, int bcover, string expire)
    {
        var bridge = SDKCtrl.Instance;
        if (bridge == null || bridge.currentLoginRet?.platform != ePlatform.ePlatform_Zemmo)
            return;
        // One reading of the clock serves both the address and the signature, which is the MD5 of
        // key and time joined. Two readings could differ, and the signature would no longer fit
        // the timestamp.
        var time = Utils.GetUtcTimeStamp();
        var url = string.Format(
            "{0}?timestamp={1}&appid={2}&sig={3}&openid={4}&encode=2", ClientConfiguration.ScoreReportUrl, time, ClientConfiguration.ZemmoAppId,
            Utils.GetStringMd5(ClientConfiguration.ScoreReportKey + time), Uri.EscapeDataString(bridge.GetUserId()));
        SCDebug.Debug("ZemmoTARNELReportUrl=" + ClientConfiguration.ScoreReportUrl + " type=" + type);
        posts.Send(url, () => new JsonObject
        {
            ["appid"] = ClientConfiguration.ZemmoAppId,
            ["openid"] = bridge.GetUserId(),
            ["accessToken"] = bridge.GetAcToken(),
            ["param"] = new JsonArray(
                Entry(type, desc, bcover, expire), Entry(SystemEntry, ApplicationUtils.IsIOS ? "0" : "1"), Entry(LoginKindEntry, "2"),
                Entry(ZoneEntry, ClientContext.ZoneID.ToString()), Entry(ProfileEntry, ClientContext.ActiveProfile?.Profile.Id.ToString() ?? "-1")),
        }.ToJsonString());
    }

    public static void Update() => posts.Update();

    /// <summary>
    /// The fixed entries take the defaults, 1 and "0"; the caller's entry brings its own values.
    /// </summary>
    private static JsonObject Entry(int type, string data, int bcover = 1, string expires = "0") =>
        new() { ["type"] = type, ["data"] = data, ["bcover"] = bcover, ["expires"] = expires };
}
