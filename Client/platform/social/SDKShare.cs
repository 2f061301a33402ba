/*
 * Offers the game's sharing calls and handles what the messengers send back. Outgoing shares pass
 * through one ShareAndroid, which builds the requests; the outcome comes later to OnShareCallBack,
 * which shows a tip and informs Lua. Wake-ups come to WakeupCallback, which records them in
 * SDKPrivilege, passes any custom data to Lua and decides by the flag whether the account may stay
 * signed in. Initialization has to run before the first share, since it subscribes both callbacks
 * and deletes the old icon file.
 */
using System.Text.RegularExpressions;

namespace com.stonecrow.vyr.platform;

/// <summary>Shares and invitations through the messengers, and what a messenger brings along when it wakes the game.</summary>
public static partial class SDKShare
{
    private const int OtherAccount = 3003;

    /// <summary>What the messengers answer.</summary>
    private const int Shared = 0, ZemmoCancelled = 1001, SignInFailed = 1002, NoZemmo = 1004, OldZemmo = 1005, NoPellum = 2001, PellumCancelled = 2002;

    private const string FailedText = "分享失败:";

    private static readonly ShareAndroid m_shareInterface = new();

    /// <summary>
    /// A code without an entry here is shown as the failure text followed by its number.
    /// </summary>
    private static readonly Dictionary<int, string> m_shareTips = new()
    {
        [Shared] = "分享成功",
        [ZemmoCancelled] = "分享已取消",
        [SignInFailed] = "登陆失败",
        [NoZemmo] = "未安装Zemmo",
        [OldZemmo] = "Zemmo版本不支持",
        [NoPellum] = "未安装Pellum",
        [PellumCancelled] = "分享已取消",
    };

    private static string m_gameCustomData = "";

    /// <summary>What the last wake-up brought. It can be read once.</summary>
    public static string GameCustomData
    {
        get
        {
            // Reading empties the field, so a second read gives an empty string until another
            // wake-up brings data.
            var data = m_gameCustomData;
            m_gameCustomData = "";
            return data;
        }
    }

    public static void Initialization()
    {
        var messengers = PlatformServices.Messengers;
        // Each handler is removed before it is added, so calling this again leaves one
        // subscription and one tip per share.
        messengers.ShareEvent -= OnShareCallBack;
        messengers.ShareEvent += OnShareCallBack;
        messengers.WakeupEvent -= WakeupCallback;
        messengers.WakeupEvent += WakeupCallback;
        m_shareInterface.Init();
    }

    public static void ShareGameNormalPellum(string title, string des, string openId, string mediaTagName) =>
        m_shareInterface.ShareCommonPellum(title, des, null, openId, mediaTagName);

    public static void ShareGameNormalZemmo(bool isFriend, string title, string des, string mediaTagName) =>
        m_shareInterface.ShareCommonZemmo(isFriend, title, des);

    public static void ShareBattlePellum(bool isFriend, string mediaTagName) => m_shareInterface.ShareScreenShotPellum(isFriend, null, mediaTagName);

    public static void ShareBattleZemmo(bool isFriend, string mediaTagName) => m_shareInterface.ShareScreenShotZemmo(isFriend);

    public static void InviteBattlePellum(string param, string title, string describe, string openId, string mediaTagName) =>
        m_shareInterface.ShareCommonPellum(title, describe, param, openId, mediaTagName);

    /// <summary>
    /// The param travels escaped in the link as gamedata, the key that WakeupCallback looks for and
    /// unescapes.
    /// </summary>
    public static void InviteBattleZemmo(string param, string title, string describe, string mediaTagName) =>
        m_shareInterface.ShareZemmoWithGameData(param, title, describe);

    public static void SharePhotoZemmo(bool isFriend, Texture2D tex) => m_shareInterface.SharePhotoZemmo(isFriend, tex);

    public static void SharePhotoPellum(bool isFriend, Texture2D tex, string midiaTag) => m_shareInterface.SharePhotoPellum(isFriend, tex, midiaTag);

    public static void SreenshotAndSave(Action<string>? callBack) => m_shareInterface.ScreenshotAndSave(callBack);

    public static void GetScreenShot(Action<Texture2D>? callBack)
    {
        // Without a receiver no capture is started.
        if (callBack != null)
            m_shareInterface.GetScreenShot(callBack);
    }

    public static string SavePhotoToLocal(Texture2D tex) => m_shareInterface.SavePhotoToLocal(tex);

    public static string SavePhotoToAlbum(Texture2D tex) => m_shareInterface.SavePhotoToAlbum(tex);

    public static void ShareTrevik(string target, string param, int sharePath) =>
        TrevikUtil.TrevikCustomEvent(CustomEvent.share_event_id, target, param, sharePath.ToString());

    /// <summary>
    /// For example, target "battle" and param "win" give "MSG_BATTLE_WIN"; the invariant culture
    /// keeps the tag the same in every system language.
    /// </summary>
    public static string GetShareMediaTag(string target, string param) => ("MSG_" + target + "_" + param).ToUpperInvariant();

    public static bool IsUrl(string? str) => str != null && WebAddress().IsMatch(str);

    /// <summary>For developers: 1 to 3 try Zemmo, 11 to 14 Pellum.</summary>
    public static void TestShare(int index)
    {
        var share = m_shareInterface;
        Action? test = index switch
        {
            1 => () => share.ShareCommonZemmo(true, "", ""),
            2 => () => share.ShareScreenShotZemmo(true),
            3 => () => share.ShareLocalPhotoZemmo(false, share.GetIconPath()),
            11 => () => share.ShareCommonPellum("", "", "", "", ""),
            12 => () => share.ShareScreenShotPellum(true, "", ""),
            13 => () => share.ShareLocalPhotoPellum(false, share.GetIconPath(), "", ""),
            14 => () => share.ShareUrlToPellum(true, ClientConfiguration.GamePageUrl, share.GetIconData(), "", "", "", "", ""),
            _ => null,
        };
        test?.Invoke();
    }

    public static void WakeupCallback(WakeupRet ret)
    {
        SDKPrivilege.Initialization();
        SDKPrivilege.WakeUpOpenId = ret.open_id;
        // Zemmo sends its data as an escaped "gamedata" pair; if the pair is missing, Find returns
        // a default pair whose null value becomes "". Pellum sends it in messageExt with quotes
        // written as entities, so {&quot;id&quot;:5} becomes {"id":5}. Other platforms yield ""
        // and leave the wake type as it was.
        var data = ret.platform switch
        {
            ePlatform.ePlatform_Zemmo => WakeUp(
                WakeType.ZemmoWakeUp, ret.extInfo.Contains(new("launchfrom", "zm_gamecenter")),
                Uri.UnescapeDataString(ret.extInfo.Find(pair => pair.Key == "gamedata").Value ?? "")),
            ePlatform.ePlatform_Pellum => WakeUp(WakeType.PellumWakeUp, ret.messageExt == "Pellum_GameCenter", ret.messageExt.Replace("&quot;", "\"")),
            _ => "",
        };
        SCDebug.Debug("gameCustomData:" + data + ", flag=" + ret.flag);
        // The assignment inside the argument list stores the data before Lua is called, so a
        // handler can already read GameCustomData. A wake-up without data keeps what an earlier
        // one left unread.
        if (data != "")
            LuaEventMgr.Instance.CallFunc(LuaEventDefine.ON_WAKE_UP, [m_gameCustomData = data]);
        // 3003 asks the player to choose an account; 0, 3001, 3002 and 3004 leave the session
        // alone; any other flag, such as 3005, logs him out.
        if (ret.flag == OtherAccount)
            SDKPrivilege.NoticeNeedSelectAccount();
        else if (ret.flag is not (0 or (>= 3001 and <= 3004)))
            PlatformServices.Accounts.Logout();
    }

    private static string WakeUp(WakeType type, bool isFromGameCenter, string data)
    {
        SDKPrivilege.WakeUpType = type;
        // A start from the messenger's game centre also sets the privilege and allows automatic
        // login, before the event tells listeners about it. The data is returned unchanged either
        // way.
        if (!isFromGameCenter)
            return data;
        SDKPrivilege.LoginPrivileg = 1;
        SDKPrivilege.CanAutoLogin = true;
        EventManager.Dispath(EventID.GameCenterLogin, null);
        return data;
    }

    private static void OnShareCallBack(int flag)
    {
        SCDebug.Debug("OnShareCallBack flag=" + flag);
        FloatingMessage.ShowOnMainScreen(m_shareTips.TryGetValue(flag, out var tip) ? FixedTexts.Get(tip) : FixedTexts.Get(FailedText) + flag);
        // Lua gets only true or false; the exact code is seen just in the log and, for unknown
        // codes, in the tip.
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.SHARE_END, [flag == 0]);
    }

    [GeneratedRegex(@"^http(s)?://([\w-]+\.)+[\w-]+(/[\w\- ./?%&=]*)?$")]
    private static partial Regex WebAddress();
}
