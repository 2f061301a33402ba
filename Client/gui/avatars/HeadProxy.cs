/*
 * Loads the table of heads and frames, keeps the frames' time stamps and red dots, and carries
 * avatar changes between client and server. The table is read on first use, but the stamps stay
 * empty until a GET_FRAME_INFO answer comes. RegisterCommand ties the answers to their handlers,
 * so it has to run before those answers can have any effect. A new head comes either through
 * UseGameIcon, with its own answer callback, or through UseRelationIcon, whose answer reaches
 * OnUseRelationIcon; both store it in the active profile and end in AnnounceAvatar. All state is
 * static and shared by all callers.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>A head or a frame, as the table "avatarnew" has it. An unknown one is all empty.</summary>
public sealed record HeadItemMeta
{
    /// <summary>
    /// The restype of a head. InitMetas files rows of any other restype as frames.
    /// </summary>
    public const int Head = 1;

    public int id { get; init; }
    public int restype { get; init; }
    public int camptype { get; init; }
    public int timelimit { get; init; }
    public int isunlock { get; init; }
    public string icon { get; init; } = "";
    public string avatarname { get; init; } = "";
    public string getdesc { get; init; } = "";
    public string avatareffect { get; init; } = "";
    public int isshow { get; init; }
    public int istimestamp { get; init; }
}

/// <summary>Knows all heads and frames and which frames the player owns, and asks the server to change those that they wear.</summary>
public static class HeadProxy
{
    private const string SetSocialIcon = "SET_SOCIAL_ICON", GetProfileInfo = "GET_PROFILE_INFO", GetFrameInfo = "GET_FRAME_INFO";
    private const string SetHeadFrame = "SET_HEAD_FRAME";
    private const string ChangedText = "更换成功";

    /// <summary>
    /// One instance serves all unknown ids; its init-only properties keep callers from changing it
    /// for each other.
    /// </summary>
    private static readonly HeadItemMeta unknown = new();
    private static readonly HashSet<int> mRedDotSet = [];
    /// <summary>
    /// Stamps by frame id. Both tables are emptied and refilled by each frame answer.
    /// </summary>
    private static readonly Dictionary<int, int> m_expireData = [], m_acquireData = [];
    /// <summary>
    /// Null until the first use; InitMetas sets both together.
    /// </summary>
    private static Dictionary<int, HeadItemMeta>? m_headMetas, m_frameMetas;

    /// <summary>The next change to the platform's picture is confirmed by a message.</summary>
    public static bool IsShowTips { get; set; }

    public static bool IsNewRegister { get; set; }

    public static Dictionary<int, HeadItemMeta> HeadMetas => m_headMetas ?? InitMetas().Heads;

    public static Dictionary<int, HeadItemMeta> FrameMetas => m_frameMetas ?? InitMetas().Frames;

    /// <summary>
    /// Throws without an active profile, so whatever uses it needs one to be set.
    /// </summary>
    private static Profile Own => ClientContext.ActiveProfile!.Profile;

    /// <summary>
    /// Puts new dictionaries in place of the old ones, so calling it again reads the table afresh,
    /// while a reference taken earlier keeps the old rows.
    /// </summary>
    public static (Dictionary<int, HeadItemMeta> Heads, Dictionary<int, HeadItemMeta> Frames) InitMetas()
    {
        (m_headMetas, m_frameMetas) = ([], []);
        // Without rows both tables stay empty but not null, so later reads don't try to load
        // again. The row's key becomes the id, not its id field, and a key that is no whole number
        // is skipped.
        ConfigManager.GetConfig<HeadItemMeta>("avatarnew", out var rows);
        foreach (var (key, row) in rows ?? [])
            if (int.TryParse(key, out int id))
                (row.restype == HeadItemMeta.Head ? m_headMetas : m_frameMetas)[id] = row;
        return (m_headMetas, m_frameMetas);
    }

    /// <summary>
    /// Looks among the heads, then the frames, and falls back to the shared empty record, so the
    /// result is not null for an unknown id.
    /// </summary>
    public static HeadItemMeta GetItemData(int id) => HeadMetas.GetValueOrDefault(id) ?? FrameMetas.GetValueOrDefault(id, unknown);

    public static int GetExpireTimestamp(int id) => m_expireData.GetValueOrDefault(id);

    public static int GetAcquireTimestamp(int id) => m_acquireData.GetValueOrDefault(id);

    /// <summary>
    /// Having a stamp is what counts as owning, whatever its value: a frame stamped 0 is owned.
    /// Before the first frame answer none is.
    /// </summary>
    public static bool HasGetFrame(int id) => m_acquireData.ContainsKey(id);

    public static bool HasRedDotItem() => mRedDotSet.Count > 0;

    public static bool ShowRedDot(int id) => mRedDotSet.Contains(id);

    /// <summary>
    /// The event is raised only when the set really changes, so marking an id twice notifies
    /// listeners once.
    /// </summary>
    public static void AddRedDot(int id)
    {
        if (mRedDotSet.Add(id))
            EventManager.Dispath(EventID.UpdateFrameRedDot);
    }

    public static void RemoveRedDot(int id)
    {
        if (mRedDotSet.Remove(id))
            EventManager.Dispath(EventID.UpdateFrameRedDot);
    }

    public static void RegisterCommand()
    {
        Register(SetSocialIcon, nameof(OnUseRelationIcon), OnUseRelationIcon);
        Register(GetProfileInfo, nameof(OnGetProfileInfo), OnGetProfileInfo);
        Register(GetFrameInfo, nameof(OnGetFrameInfo), OnGetFrameInfo);
        // The answer itself isn't read. The profile is asked for again instead, and
        // OnGetProfileInfo then stores the new frame id.
        CommonAnswer.RegisterCommand(SetHeadFrame, _ => SendGetProfileInfo());
        IsShowTips = false;
    }

    public static void SendGetProfileInfo() => Utils.SendCommonRequest(GetProfileInfo, new JsonObject { ["profileId"] = Own.Id });

    public static void SendGetFrameInfo() => Utils.SendCommonRequest(GetFrameInfo, new JsonObject());

    public static void SendSetHeadFrame(int headFrameId) => Utils.SendCommonRequest(SetHeadFrame, new JsonObject { ["headFrameId"] = headFrameId });

    /// <summary>Asks for the picture that the player has on their platform as their head.</summary>
    public static void UseRelationIcon(bool isLogin, string? iconUrl = null)
    {
        // Without the platform's data on the person nothing is sent, even if the caller gave an
        // address.
        if (SDKRelatioin.PersonInfo is not { } person)
        {
            SCDebug.Debug("玩家禁止使用平台的头像");
            return;
        }
        if (string.IsNullOrEmpty(iconUrl))
            iconUrl = person.pictureLarge;
        Utils.SendCommonRequest(SetSocialIcon, new JsonObject { ["isLogin"] = isLogin, ["iconUrl"] = iconUrl });
    }

    public static void SetDefaultIcon()
    {
        if (!IsNewRegister)
            return;
        // Cleared before asking, so that further calls send nothing until the flag is set again.
        IsNewRegister = false;
        UseRelationIcon(false);
    }

    /// <summary>
    /// Takes the first of the player's avatar elements, so there has to be one. Background and
    /// frame are copied along because the answer's avatar replaces the whole old one.
    /// </summary>
    public static void UseDefaultIcon() =>
        UseGameIcon(new Avatar { Head = Own.AvatarElements[0], Background = Own.Avatar.Background, HeadFrameId = Own.Avatar.HeadFrameId }, null);

    public static void UseGameIcon(Avatar avatar, Action<Avatar>? callBack) =>
        MainUI.Ask<SetAvatarAnswer>(new SetAvatarRequest { Avatar = avatar }, MessageWaiterOptions.ShowWaitingWindow, answer => OnUseGameIcon(answer, callBack));

    /// <summary>
    /// A refusal is logged and changes nothing, and the callback isn't run. Otherwise the profile
    /// is updated first, since listeners such as PlayerIconItem read the new head from there.
    /// </summary>
    private static void OnUseGameIcon(SetAvatarAnswer answer, Action<Avatar>? callBack)
    {
        if (!answer.Confirm)
        {
            SCDebug.Error("Can't set new avatar. " + answer, "Can't set new avatar");
            return;
        }
        Own.Avatar = answer.Avatar;
        callBack?.Invoke(answer.Avatar);
        AnnounceAvatar();
    }

    /// <summary>
    /// Wraps a handler so that its exceptions, say from a missing key or a wrong type, are logged
    /// under its name and go no further. A result that is no dictionary is dropped without a word.
    /// </summary>
    private static void Register(string command, string name, Action<Dictionary<string, object?>> handler) =>
        CommonAnswer.RegisterCommand(command, result =>
        {
            try
            {
                if (result is Dictionary<string, object?> answer)
                    handler(answer);
            }
            catch (Exception error)
            {
                SCDebug.Error($"{name} error:{error}");
            }
        });

    /// <summary>
    /// Both tables are refilled before the event, so listeners already see the new stamps. Both
    /// keys must be there: a missing one throws, and the event isn't raised.
    /// </summary>
    private static void OnGetFrameInfo(Dictionary<string, object?> answer)
    {
        ReadStamps(answer["avatarStatus"], m_expireData);
        ReadStamps(answer["avatarAwardTime"], m_acquireData);
        EventManager.Dispath(EventID.OnGetFrameInfo, answer);
    }

    private static void ReadStamps(object? stamps, Dictionary<int, int> into)
    {
        // Cleared first, so that ids missing from the new answer are forgotten. Stamps that are no
        // dictionary count as none and only clear the table.
        into.Clear();
        foreach (var (key, stamp) in stamps as Dictionary<string, object?> ?? [])
            if (int.TryParse(key, out int id))
                into[id] = (int)stamp!;
    }

    private static void OnGetProfileInfo(Dictionary<string, object?> answer)
    {
        var (profileId, headName, frameId) = ((int)answer["profileId"]!, (string?)answer["headName"], answer["headFrameId"]);
        // The frame id has to be an int only for the player's own profile; for others it is passed
        // on unread, even when null.
        if (profileId == Own.Id)
            ClientContext.ProfileChangeHeadMode.CurrentUseFrameId = (int)frameId!;
        EventManager.Dispath(EventID.OnGetProfileInfo, new() { ["profileId"] = profileId, ["headName"] = headName, ["headFrameId"] = frameId });
    }

    /// <summary>The result is a JSON text, and the avatar in it is one again.</summary>
    private static void OnUseRelationIcon(Dictionary<string, object?> answer)
    {
        if (answer.GetValueOrDefault("result") is not string text)
            return;
        var result = JsonNode.Parse(text)!;
        var head = JsonNode.Parse((string)result["avatar"]!)!["head"]!;
        bool isLogin = (bool)result["isLogin"]!;
        var avatar = Own.Avatar;
        // The old head's id is kept, as none is read from the answer.
        avatar.Head = new AvatarElement
        {
            Id = avatar.Head.Id, Name = (string?)head["name"], Atlas = (int)head["atlas"]!, Type = (int)head["type"]!, Vip = (int)head["vip"]!,
        };
        // PlayerIconItem prefers HeadName to the head's own name, so it would go on showing the
        // old picture if this were left out.
        avatar.HeadName = avatar.Head.Name;
        AnnounceAvatar();
        if (!isLogin && IsShowTips)
            MainUI.Say(FixedTexts.Get(ChangedText));
        // Cleared after a login answer too, which shows no message, so a request for the message
        // never outlasts one answer.
        IsShowTips = false;
    }

    /// <summary>
    /// Call it only once the active profile holds the new avatar, because listeners read it from
    /// there and not from the event.
    /// </summary>
    private static void AnnounceAvatar()
    {
        EventManager.Dispath(EventID.AvatarUpddate);
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.ON_AVATAR_UPDATE);
    }
}
