/*
 * Offers scripts the client's services: events, requests, server time, text measuring, tracking,
 * signed links and picture loading. Most methods hand their arguments to another class, while the
 * text and link methods compute their results here. The link methods read the platform and the
 * player through the two private properties at the end, so they need an SDKCtrl instance and an
 * active profile. LoadImage is the one that finishes later, through a routine run by the main
 * screen.
 */
namespace com.stonecrow.vyr.lua;

/// <summary>What scripts ask of the client. All of it is exported.</summary>
public static partial class LuaHelper
{
    /// <summary>
    /// Values compared with GetCurPlatform; they choose the account names written into signatures
    /// and links.
    /// </summary>
    private const int FirstMessenger = 2, SecondMessenger = 1, Guest = 5, Apple = 7;

    public static bool IsRelease() => true;

    public static bool IsEditor() => false;

    /// <summary>Servers know this client as one of that platform.</summary>
    public static bool IsAndroid() => true;

    public static void RegisterFunc(LuaEventDefine eventid, ScriptFunction func) => LuaEventMgr.Instance.RegisterFunc(eventid, func);

    public static void RemoveFunc(LuaEventDefine eventid) => LuaEventMgr.Instance.RemoveFunc(eventid);

    public static void SendCommonRequest(string msgID, string msgData) => Utils.SendCommonRequest(msgID, msgData);

    public static DateTime GetCurrentServerTime() => Utils.ServerDateTimeNow;

    public static DateTime GetLocalServerTime() => Utils.SCToLocalTime(Utils.ServerDateTimeNow);

    /// <summary>
    /// Counts from the Unix epoch, so the result is in UTC; GetLocalTime converts it afterwards.
    /// 86400 gives one day after the epoch, and negative numbers give earlier times.
    /// </summary>
    public static DateTime GetTime(long unixSeconds) => DateTime.UnixEpoch.AddSeconds(unixSeconds);

    public static DateTime GetLocalTime(long unixSeconds) => Utils.SCToLocalTime(GetTime(unixSeconds));

    /// <summary>Whole seconds until then; negative for the past.</summary>
    public static int CalSecondPasrFromServer(long unixSeconds) => (int)(GetTime(unixSeconds) - Utils.ServerDateTimeNow).TotalSeconds;

    /// <summary>An ideograph counts twice.</summary>
    public static int GetStringByteLength(string text) => Ideographs.Width(text);

    /// <summary>
    /// Drops characters from the end until the width fits. Two ideographs and an "a" are 5 wide, so
    /// a limit of 4 leaves the ideographs. The test for empty text ends the loop under a negative
    /// limit, where cutting further would throw.
    /// </summary>
    public static string GetStringLimit(string text, int limit)
    {
        while (text != "" && GetStringByteLength(text) > limit)
            text = text[..^1];
        return text;
    }

    /// <summary>
    /// Spaces, punctuation and accented letters are dropped: "a-1 é" becomes "a1".
    /// </summary>
    public static string GetStringFilter(string text) => string.Concat(text.Where(letter => char.IsAsciiLetterOrDigit(letter) || letter.IsIdeograph()));

    /// <summary>
    /// Without an SDKCtrl instance the event is silently dropped; GetMsgFormDunmere, by contrast,
    /// needs one.
    /// </summary>
    public static void TrackCustomEventFlow(string eventId, string parameter, string value, string extra)
    {
        if (SDKCtrl.Instance != null)
            SDKCtrl.Instance.TrackCustomEventFlow(eventId, parameter, value, extra);
    }

    public static void ZemmoTARNELReport(int type, string description, int cover, string expires) =>
        TARNELReportUtil.ZemmoTARNELReport(type, description, cover, expires);

    public static void GetMsgFormDunmere(string message, Action<string> onSuccess, Action<string> onFailure) =>
        SDKCtrl.Instance!.GetMsgFormDunmere(message, onSuccess, onFailure);

    public static string GetServerFullName(int serverId) => ServerListHelper.GetServerFullName(serverId);

    /// <summary>The signature of a link to a questionnaire: a digest of its parameters, sorted by name.</summary>
    public static string GetQuestionSign(string sid, string callbackParams)
    {
        var userType = Platform switch { FirstMessenger => "zemmo", SecondMessenger => "pellum", _ => "" };
        // Names and values are joined without separators, so order and spelling are part of the
        // digest. The time is read here, so equal arguments give different signatures at different
        // times.
        return Utils.GetStringMd5($"appSecret{ClientConfiguration.QuestionnaireKey}callback_params{callbackParams}sid{sid}"
            + $"timestamp{Utils.GetUtcTimeStamp()}uid{ProfileId}user_type{userType}");
    }

    /// <summary>Adds who the player is to a link. The tokens stay empty: links end up in histories and logs.</summary>
    public static string FormatOutChainUrl(string link)
    {
        var system = ApplicationUtils.IsAndroid ? 1 : 0;
        // Platforms not listed, the second messenger among them, count as "pellum".
        var account = Platform switch { Apple => "apple", Guest => "guest", FirstMessenger => "zemmo", _ => "pellum" };
        // Continues an existing query with "&" or starts one with "?". On platform 7 without
        // Android, a plain link gains "?channel=7&system=0" and, further on, "accType=apple".
        return link + (link.Contains('?') ? "&" : "?") + $"channel={Platform}&system={system}&zoneId={ClientContext.ZoneID}&roleId={ProfileId}"
            + $"&accType={account}&access_token=&pay_token=&areaid={Platform}&platid={system}&partition={ClientContext.ZoneID}";
    }

    /// <summary>Takes the first of the web addresses that gives a picture; a failure calls nothing.</summary>
    public static void LoadImage(List<string> urls, Action<Texture2D> onLoaded)
    {
        var screen = ClientMainContext.Screen;
        // Entries that aren't web addresses are removed before loading. The routine belongs to the
        // main screen, which is also given to the loader.
        screen.StartRoutine(Load(new WWWTexture2DLoader(urls.FindAll(UIHelper.IsWebAddress), ResourceCategory.Texture, 1, screen)));

        IEnumerator Load(WWWTexture2DLoader loader)
        {
            // The result is read only after the loader's routine has ended; the callback therefore
            // runs later than LoadImage returns.
            yield return loader.LoadCoroutine();
            if (loader.Result == WWWResourceDownloadingResult.Success)
                onLoaded(loader.Texture!);
        }
    }

    /// <summary>
    /// Unloads unused assets; no garbage collection is requested here.
    /// </summary>
    public static void ForceCallGC() => Assets.UnloadUnused();

    private static int Platform => SDKCtrl.Instance!.GetCurPlatform();

    private static int ProfileId => ClientContext.ActiveProfile!.Profile.Id;
}
