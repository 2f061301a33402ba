/*
 * Sends group requests to the messenger service and brings its answers back to the game's
 * callbacks. A request method passes an operation and its fields to Messengers; the answer comes
 * back through GroupEvent to OnAnswer, which picks the handler for that operation. The handler
 * turns the GroupRet into a flag and mostly a text, and calls the matching On property. Init fills
 * the shared handler table according to the sign-in, so it has to run after the sign-in and again
 * when the platform changes.
 */
namespace com.stonecrow.vyr.platform;

/// <summary>Links a clan with a chat group at the player's messenger. Answers go to the callbacks, with a text for the player after a failure.</summary>
public static class GuildSDK
{
    /// <summary>What the messengers answer.</summary>
    private const int ZemmoCancelled = 1001, NoNetwork = 1003, NoZemmo = 1004, OldZemmo = 1005, TooManyZemmoGroups = 221011,
        NoPellum = 2000, PellumCancelled = 2002, NoRight = 2009, BadRequest = 2010, GroupExists = 2011, TooManyGroups = 2012, NoSuchGroup = 2013,
        GroupCreatedToday = 2014, TooManyJoined = 2015, Unknown = -1;

    private const string AreaId = "1";

    /// <summary>
    /// An answer to an operation without an entry is dropped.
    /// </summary>
    private static readonly Dictionary<GroupOperation, Action<GroupRet>> handlers = [];

    /// <summary>
    /// The texts are handed to FixedTexts.Get by Explain, so rewording one here changes what is
    /// asked for there.
    /// </summary>
    private static readonly Dictionary<int, string> zemmoErrors = new()
    {
        [ZemmoCancelled] = "用户取消",
        [NoNetwork] = "网络错误",
        [NoZemmo] = "未安装Zemmo",
        [OldZemmo] = "Zemmo版本不支持",
        [TooManyZemmoGroups] = "每天最多只能创建8次zemmo群",
    };

    /// <summary>
    /// Unknown stands for the code -1 alone. It is no fallback: a code missing from this table
    /// gives an empty text.
    /// </summary>
    private static readonly Dictionary<int, string> pellumErrors = new()
    {
        [NoPellum] = "未安装Pellum",
        [PellumCancelled] = "用户取消",
        [NoRight] = "游戏没有建群权限",
        [BadRequest] = "参数检查错误",
        [GroupExists] = "Pellum群已存在",
        [TooManyGroups] = "建群或者解绑群数量超过上限，用户创建群不能超过5个或者解绑群不能超过5个",
        [NoSuchGroup] = "群ID不存在",
        [GroupCreatedToday] = "今天已经建过群，每天每个ID只能创建一次群聊",
        [TooManyJoined] = "加群数量超限，每天每个ID最多可加2个群",
        [Unknown] = "未知错误，参考Pellum错误码",
    };

    /// <summary>
    /// The handlers read these properties when an answer arrives, so they may be set or replaced
    /// after Init. While one is null, its answers go unnoticed.
    /// </summary>
    public static Action<bool, string>? OnGetZemmoGroupCode { get; set; }
    public static Action<bool, string>? OnCreateZemmoGroup { get; set; }
    public static Action<bool>? OnQueryZemmoGroupInfo { get; set; }
    public static Action<bool, string>? OnJoinZemmoGroup { get; set; }
    public static Action<bool, string>? OnUnbindZemmoGroup { get; set; }
    public static Action<bool, string>? OnQueryPellumGroupStatus { get; set; }
    public static Action<bool, string>? OnCreatePellumGroup { get; set; }
    public static Action<bool, string>? OnQueryPellumGroupInfo { get; set; }
    public static Action<bool, string>? OnJoinPellumGroup { get; set; }
    public static Action<bool, string>? OnUnbindPellumGroup { get; set; }

    private static IMessengerService Messengers => PlatformServices.Messengers;

    /// <summary>
    /// Built anew at each use, so zone and role are those of the moment. The requests change their
    /// copy using with. SDKCtrl has to exist by then.
    /// </summary>
    private static GroupRequest Member => new() { ZoneId = ClientContext.ZoneID.ToString(), RoleId = SDKCtrl.Instance!.GetUseRoleId() };

    /// <summary>Listens to the messenger of the current sign-in, and to no other.</summary>
    public static void Init()
    {
        // Takes away the handlers of an earlier sign-in. The two that are added with a callback of
        // their own, for QueryBindGuild and RemindGuildLeader, go as well and have to be added
        // again after Init.
        handlers.Clear();
        // When neither branch applies, the table stays empty.
        if (SDKCtrl.Instance!.GetCurEPlatform() == ePlatform.ePlatform_Zemmo)
            AddZemmoEvents();
        else if (SDKRelatioin.IsPellumPlatform)
            AddPellumEvents();
    }

    public static void AddZemmoEvents()
    {
        AddGetZemmoGroupCodeV2Event();
        AddCreateZemmoGroupV2Event();
        AddQueryZemmoGroupInfoV2Event();
        AddJoinZemmoGroupV2Event();
        AddUnbindZemmoGroupV2Event();
    }

    public static void AddPellumEvents()
    {
        AddQueryPellumGroupStatusEvent();
        AddCreatePellumGroupEvent();
        AddQueryPellumGroupInfoEvent();
        AddJoinPellumGroupEvent();
        AddUnbindPellumGroupEvent();
    }

    /// <summary>
    /// Success is judged by the group id, not by IsDone, and a failure brings an empty text without
    /// an explanation.
    /// </summary>
    public static void AddGetZemmoGroupCodeV2Event() => Handle(GroupOperation.ZemmoCode, ret => OnGetZemmoGroupCode?.Invoke(ret.GroupId != "", ret.GroupId));

    /// <summary>
    /// The text is the group id after a success and the explanation after a failure, so the
    /// callback has to look at the flag first.
    /// </summary>
    public static void AddCreateZemmoGroupV2Event() =>
        Handle(GroupOperation.ZemmoCreate, ret => OnCreateZemmoGroup?.Invoke(ret.GroupId != "", ret.GroupId != "" ? ret.GroupId : handlerZemmoErrorCode(ret)));

    /// <summary>
    /// The flag tells whether the player is a member, not whether the query worked.
    /// </summary>
    public static void AddQueryZemmoGroupInfoV2Event() => Handle(GroupOperation.ZemmoInfo, ret => OnQueryZemmoGroupInfo?.Invoke(ret.IsMember));

    /// <summary>
    /// After a success the text is empty, because Explain has words for failures only.
    /// </summary>
    public static void AddJoinZemmoGroupV2Event() => Handle(GroupOperation.ZemmoJoin, ret => OnJoinZemmoGroup?.Invoke(ret.IsDone, handlerZemmoErrorCode(ret)));

    public static void AddUnbindZemmoGroupV2Event() =>
        Handle(GroupOperation.ZemmoUnbind, ret => OnUnbindZemmoGroup?.Invoke(ret.IsDone, handlerZemmoErrorCode(ret)));

    /// <summary>
    /// A query that worked but returned an empty openIdList gives false with an empty text; a
    /// failed one gives false with its explanation, if the code is known.
    /// </summary>
    public static void AddQueryPellumGroupStatusEvent() =>
        Handle(GroupOperation.PellumStatus, ret => OnQueryPellumGroupStatus?.Invoke(ret.IsDone && ret.openIdList != "", handlerPellumErrorCode(ret)));

    public static void AddCreatePellumGroupEvent() =>
        Handle(GroupOperation.PellumCreate, ret => OnCreatePellumGroup?.Invoke(ret.IsDone, handlerPellumErrorCode(ret)));

    /// <summary>
    /// The second argument has two uses: the list of open ids after a success, the explanation
    /// after a failure.
    /// </summary>
    public static void AddQueryPellumGroupInfoEvent() =>
        Handle(GroupOperation.PellumInfo, ret => OnQueryPellumGroupInfo?.Invoke(ret.IsDone, ret.IsDone ? ret.openIdList : handlerPellumErrorCode(ret)));

    public static void AddJoinPellumGroupEvent() =>
        Handle(GroupOperation.PellumJoin, ret => OnJoinPellumGroup?.Invoke(ret.IsDone, handlerPellumErrorCode(ret)));

    public static void AddUnbindPellumGroupEvent() =>
        Handle(GroupOperation.PellumUnbind, ret => OnUnbindPellumGroup?.Invoke(ret.IsDone, handlerPellumErrorCode(ret)));

    /// <summary>
    /// The callback stays in the table, so it gets each further answer to this operation until
    /// another is given or Init clears the table.
    /// </summary>
    public static void AddQueryBindGuildV2Event(Action<bool> callback) => Handle(GroupOperation.ZemmoQueryBind, ret => callback(ret.IsDone));

    public static void AddRemindGuildLeaderV2Event(Action<bool> callback) => Handle(GroupOperation.ZemmoRemindLeader, ret => callback(ret.IsDone));

    /// <summary>
    /// The role that Member fills in is taken out again for this request.
    /// </summary>
    public static void GetZemmoGroupCode(string guildId) => Messengers.Request(GroupOperation.ZemmoCode, Member with { GuildId = guildId, RoleId = null });

    public static void CreateZemmoGroup(string guildId, string guildName) =>
        Messengers.Request(GroupOperation.ZemmoCreate, Member with { GuildId = guildId, GuildName = guildName, AreaId = AreaId });

    public static void QueryBindGuild(string groupId) => Messengers.Request(GroupOperation.ZemmoQueryBind, new() { GroupId = groupId });

    public static void QueryZemmoGroupInfo(string groupId) => Messengers.Request(GroupOperation.ZemmoInfo, new() { GroupId = groupId });

    public static void JoinZemmoGroup(string guildId, string groupId) =>
        Messengers.Request(GroupOperation.ZemmoJoin, Member with { GuildId = guildId, GroupId = groupId, AreaId = AreaId });

    /// <summary>
    /// The area here is the name of the current platform, such as "ePlatform_Zemmo", whereas
    /// creating and joining send "1".
    /// </summary>
    public static void UnbindZemmoGroup(string guildId, string guildName) => Messengers.Request(
        GroupOperation.ZemmoUnbind,
        Member with { GuildId = guildId, GuildName = guildName, RoleId = null, AreaId = SDKCtrl.Instance!.GetCurEPlatform().ToString() });

    public static void RemindGuildLeader(string guildId, string leaderOpenId, string leaderZoneId) => Messengers.Request(
        GroupOperation.ZemmoRemindLeader,
        Member with { GuildId = guildId, RoleName = SDKCtrl.Instance!.user_name, LeaderOpenId = leaderOpenId, LeaderZoneId = leaderZoneId });

    /// <param name="type">0 asks whether the group was created, 1 whether the player has joined it.</param>
    public static void QueryPellumGroupStatus(string guildId, int type) =>
        Messengers.Request(GroupOperation.PellumStatus, new() { GuildId = guildId, Type = type });

    /// <summary>
    /// The room's name travels as GuildName and the nickname as RoleName. Requests to Pellum start
    /// from an empty GroupRequest instead of Member, so they carry no zone or role id.
    /// </summary>
    public static void CreatePellumGroup(string guildId, string roomName, string nickname) =>
        Messengers.Request(GroupOperation.PellumCreate, new() { GuildId = guildId, GuildName = roomName, RoleName = nickname });

    public static void QueryPellumGroupInfo(string guildId, string openIdList) =>
        Messengers.Request(GroupOperation.PellumInfo, new() { GuildId = guildId, OpenIdList = openIdList });

    public static void JoinPellumGroup(string guildId, string nickname) =>
        Messengers.Request(GroupOperation.PellumJoin, new() { GuildId = guildId, RoleName = nickname });

    public static void UnbindPellumGroup(string groupId) => Messengers.Request(GroupOperation.PellumUnbind, new() { GroupId = groupId });

    /// <summary>An operation has one handler, the last that was given.</summary>
    private static void Handle(GroupOperation operation, Action<GroupRet> handler)
    {
        handlers[operation] = handler;
        // Removing before adding keeps a single subscription, and removing one that isn't there
        // does no harm. Without this line the five calls in AddZemmoEvents would subscribe five
        // times, and each answer would run its handler five times.
        Messengers.GroupEvent -= OnAnswer;
        Messengers.GroupEvent += OnAnswer;
    }

    private static void OnAnswer(GroupOperation operation, GroupRet ret) => handlers.GetValueOrDefault(operation)?.Invoke(ret);

    private static string handlerZemmoErrorCode(GroupRet ret) => Explain(ret, ePlatform.ePlatform_Zemmo, zemmoErrors);

    private static string handlerPellumErrorCode(GroupRet ret) => Explain(ret, ePlatform.ePlatform_Pellum, pellumErrors);

    /// <summary>
    /// A failed Zemmo answer with code 1003 gives the text for a network error. A success, an
    /// answer from the other platform or a code that isn't in the table gives an empty text, so
    /// callers can pass on the result without a check for null.
    /// </summary>
    private static string Explain(GroupRet ret, ePlatform platform, Dictionary<int, string> errors) =>
        !ret.IsDone && ret.platform == platform && errors.TryGetValue(ret.errorCode, out var error) ? FixedTexts.Get(error) : "";
}
