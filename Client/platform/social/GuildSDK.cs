namespace com.stonecrow.vyr.platform;

/// <summary>Links a clan with a chat group at the player's messenger. Answers go to the callbacks, with a text for the player after a failure.</summary>
public static class GuildSDK
{
    private const string AreaId = "1";

    private static readonly Dictionary<int, string> zemmoErrors = new()
    {
        [1001] = "用户取消",
        [1003] = "网络错误",
        [1004] = "未安装Zemmo",
        [1005] = "Zemmo版本不支持",
        [221011] = "每天最多只能创建8次zemmo群",
    };

    private static readonly Dictionary<int, string> pellumErrors = new()
    {
        [2000] = "未安装Pellum",
        [2002] = "用户取消",
        [2009] = "游戏没有建群权限",
        [2010] = "参数检查错误",
        [2011] = "Pellum群已存在",
        [2012] = "建群或者解绑群数量超过上限，用户创建群不能超过5个或者解绑群不能超过5个",
        [2013] = "群ID不存在",
        [2014] = "今天已经建过群，每天每个ID只能创建一次群聊",
        [2015] = "加群数量超限，每天每个ID最多可加2个群",
        [-1] = "未知错误，参考Pellum错误码",
    };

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

    private static GroupRequest Member => new() { ZoneId = ClientContext.ZoneID.ToString(), RoleId = SDKCtrl.Instance!.GetUseRoleId() };

    /// <summary>Listens to the messenger of the current sign-in, and to no other.</summary>
    public static void Init()
    {
        Messengers.GroupEvent -= OnZemmoAnswer;
        Messengers.GroupEvent -= OnPellumAnswer;
        if (SDKCtrl.Instance!.isPellumorZemmoLogin())
            Messengers.GroupEvent += SDKRelatioin.IsPellumPlatform ? OnPellumAnswer : OnZemmoAnswer;
    }

    public static void AddQueryBindGuildV2Event(Action<bool> callback) => Listen(GroupOperation.ZemmoQueryBind, callback);

    public static void AddRemindGuildLeaderV2Event(Action<bool> callback) => Listen(GroupOperation.ZemmoRemindLeader, callback);

    public static void GetZemmoGroupCode(string guildId) => Messengers.Request(GroupOperation.ZemmoCode, Member with { GuildId = guildId, RoleId = null });

    public static void CreateZemmoGroup(string guildId, string guildName) =>
        Messengers.Request(GroupOperation.ZemmoCreate, Member with { GuildId = guildId, GuildName = guildName, AreaId = AreaId });

    public static void QueryBindGuild(string groupId) => Messengers.Request(GroupOperation.ZemmoQueryBind, new() { GroupId = groupId });

    public static void QueryZemmoGroupInfo(string groupId) => Messengers.Request(GroupOperation.ZemmoInfo, new() { GroupId = groupId });

    public static void JoinZemmoGroup(string guildId, string groupId) =>
        Messengers.Request(GroupOperation.ZemmoJoin, Member with { GuildId = guildId, GroupId = groupId, AreaId = AreaId });

    public static void UnbindZemmoGroup(string guildId, string guildName) => Messengers.Request(
        GroupOperation.ZemmoUnbind, Member with { GuildId = guildId, GuildName = guildName, RoleId = null, AreaId = SDKCtrl.Instance!.GetCurEPlatform().ToString() });

    public static void RemindGuildLeader(string guildId, string leaderOpenId, string leaderZoneId) => Messengers.Request(
        GroupOperation.ZemmoRemindLeader, Member with { GuildId = guildId, RoleName = SDKCtrl.Instance!.user_name, LeaderOpenId = leaderOpenId, LeaderZoneId = leaderZoneId });

    /// <param name="type">0 asks whether the group was created, 1 whether the player has joined it.</param>
    public static void QueryPellumGroupStatus(string guildId, int type) => Messengers.Request(GroupOperation.PellumStatus, new() { GuildId = guildId, Type = type });

    public static void CreatePellumGroup(string guildId, string roomName, string nickname) =>
        Messengers.Request(GroupOperation.PellumCreate, new() { GuildId = guildId, GuildName = roomName, RoleName = nickname });

    public static void QueryPellumGroupInfo(string guildId, string openIdList) =>
        Messengers.Request(GroupOperation.PellumInfo, new() { GuildId = guildId, OpenIdList = openIdList });

    public static void JoinPellumGroup(string guildId, string nickname) => Messengers.Request(GroupOperation.PellumJoin, new() { GuildId = guildId, RoleName = nickname });

    public static void UnbindPellumGroup(string groupId) => Messengers.Request(GroupOperation.PellumUnbind, new() { GroupId = groupId });

    private static void Listen(GroupOperation wanted, Action<bool> callback) => Messengers.GroupEvent += (operation, ret) =>
    {
        if (operation == wanted)
            callback(ret.flag == 0);
    };

    private static void OnZemmoAnswer(GroupOperation operation, GroupRet ret)
    {
        var isDone = ret.flag == 0;
        var group = isDone ? ret.groupIds.FirstOrDefault("") : "";
        var error = ret.platform == ePlatform.ePlatform_Zemmo ? FixedTexts.Get(zemmoErrors.GetValueOrDefault(ret.errorCode, "")) : "";
        switch (operation)
        {
            case GroupOperation.ZemmoCode:
                OnGetZemmoGroupCode?.Invoke(group != "", group);
                break;
            case GroupOperation.ZemmoCreate:
                OnCreateZemmoGroup?.Invoke(group != "", group != "" ? group : error);
                break;
            case GroupOperation.ZemmoInfo:
                OnQueryZemmoGroupInfo?.Invoke(isDone && ret.relation is >= 1 and <= 3);
                break;
            case GroupOperation.ZemmoJoin or GroupOperation.ZemmoUnbind:
                (operation == GroupOperation.ZemmoJoin ? OnJoinZemmoGroup : OnUnbindZemmoGroup)?.Invoke(isDone, isDone ? "" : error);
                break;
        }
    }

    private static void OnPellumAnswer(GroupOperation operation, GroupRet ret)
    {
        var callback = operation switch
        {
            GroupOperation.PellumStatus => OnQueryPellumGroupStatus,
            GroupOperation.PellumCreate => OnCreatePellumGroup,
            GroupOperation.PellumInfo => OnQueryPellumGroupInfo,
            GroupOperation.PellumJoin => OnJoinPellumGroup,
            GroupOperation.PellumUnbind => OnUnbindPellumGroup,
            _ => null,
        };
        if (ret.flag != 0)
            callback?.Invoke(false, ret.platform == ePlatform.ePlatform_Pellum ? FixedTexts.Get(pellumErrors.GetValueOrDefault(ret.errorCode, "")) : "");
        else
            callback?.Invoke(operation != GroupOperation.PellumStatus || ret.openIdList != "", operation == GroupOperation.PellumInfo ? ret.openIdList : "");
    }
}
