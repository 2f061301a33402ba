/*
 * Passes the game's settings and the identity of the current sign-in to the operator's panels
 * through PlatformServices.Operations. Init reads the static settings, so they have to be set
 * before it is called. SetUseData needs a sign-in and collects its values from the login result,
 * SDKCtrl and ClientContext.
 */
namespace com.stonecrow.vyr.platform;

/// <summary>Panels that the operator shows over the game.</summary>
public interface IOperationsService
{
    void Init(Vector2 referenceResolution, bool isProduction, string rootName);

    void SetUserData(IReadOnlyDictionary<string, string> data);

    void Logout();
}

/// <summary>Starts the operator's panels, which hang below its object, and tells them who plays.</summary>
public class HalcyraCtrl : StagehandSingleton<HalcyraCtrl>
{
    /// <summary>
    /// Like the two settings below, this is read when Init runs; a later change has no effect until
    /// Init runs again.
    /// </summary>
    public static string halcyraRoot { get; set; } = "Root";

    public static bool isProductEnvironment { get; set; } = true;

    public static Vector2 referenceResolution { get; set; } = new(1280, 720);

    public static void Init()
    {
        SCDebug.Debug("Halcyra Init");
        PlatformServices.Operations.Init(referenceResolution, isProductEnvironment, halcyraRoot);
    }

    public static void SetUseData()
    {
        SCDebug.Debug("Halcyra SetUseData");
        // Before a sign-in there is nobody to tell of, so the call ends here.
        if (LoginCtrl.CurrentRet is not { } ret)
            return;
        // A guest borrows the Zemmo id with a prefix: if that id were 123, the pair would be
        // "ttpp" and "G_123". A platform without a case gives two empty texts, and the rest is
        // still sent.
        var (accountType, appId) = ret.platform switch
        {
            ePlatform.ePlatform_Pellum => ("pellum", ClientConfiguration.PellumAppId),
            ePlatform.ePlatform_Zemmo => ("zemmo", ClientConfiguration.ZemmoAppId),
            ePlatform.ePlatform_Guest => ("ttpp", "G_" + ClientConfiguration.ZemmoAppId),
            ePlatform.ePlatform_Apple => ("apple", ""),
            _ => ("", ""),
        };
        // The area is the number of the platform's enum value, not its name. Without an active
        // profile the nickname is empty.
        PlatformServices.Operations.SetUserData(new Dictionary<string, string>
        {
            ["sOpenId"] = ret.open_id,
            ["sAcountType"] = accountType,
            ["sArea"] = ((int)ret.platform).ToString(),
            ["sPartition"] = ClientContext.ZoneID.ToString(),
            ["sAppId"] = appId,
            ["sRoleId"] = SDKCtrl.Instance!.GetUseRoleId(),
            ["sAccessToken"] = ret.GetAccessToken(),
            ["sPayToken"] = SDKCtrl.Instance.GetOpenKey(),
            ["sPlatID"] = ApplicationUtils.IsIOS ? "0" : "1",
            ["sGameName"] = "RTS",
            ["sGameVer"] = ZintraManager.GetAppVersion(),
            ["sNickname"] = ClientContext.ActiveProfile?.Profile.Name ?? "",
        });
    }

    public void ClearAllChilds()
    {
        foreach (var child in Transform)
            SceneObject.Destroy(child.SceneObject);
    }
}
