namespace com.stonecrow.vyr.platform;

/// <summary>What the messengers know of the player, and what he can do through them.</summary>
public interface IMessengerService
{
    event Action<RelationRet>? RelationEvent;

    /// <summary>With the code of the result; 0 is success.</summary>
    event Action<int>? ShareEvent;

    event Action<GroupOperation, GroupRet>? GroupEvent;

    event Action<WakeupRet>? WakeupEvent;

    void Query(ePlatform platform, RelationType type);

    void AddFriend(string openId, string description, string message);

    void Share(ShareRequest request);

    void Request(GroupOperation operation, GroupRequest request);
}

public enum RelationType
{
    Self,
    Friends,
}

public sealed record PersonInfo(string nickName, string openId, string pictureSmall = "", string pictureMiddle = "", string pictureLarge = "")
{
    public string gender { get; init; } = "";

    public string province { get; init; } = "";

    public string city { get; init; } = "";
}

public sealed record RelationRet(int flag, RelationType type, List<PersonInfo> persons)
{
    public const int Denied = -9;
}

/// <summary>A messenger has started the game or brought it back.</summary>
public sealed record WakeupRet(int flag, ePlatform platform, string open_id, string messageExt, List<KeyValuePair<string, string>> extInfo);

/// <summary>A picture, a message or a link, for one friend or for all to see.</summary>
public sealed record ShareRequest(ePlatform Platform, bool IsFriend)
{
    public string? Title { get; init; }
    public string? Description { get; init; }
    public string? Url { get; init; }
    public string? PicturePath { get; init; }
    public byte[]? Thumbnail { get; init; }
    public string? MediaTag { get; init; }
    public string? MessageExt { get; init; }
    public string? MessageAction { get; init; }
    public string? OpenId { get; init; }
}

public enum GroupOperation
{
    ZemmoCode,
    ZemmoCreate,
    ZemmoQueryBind,
    ZemmoInfo,
    ZemmoJoin,
    ZemmoUnbind,
    ZemmoRemindLeader,
    PellumStatus,
    PellumCreate,
    PellumInfo,
    PellumJoin,
    PellumUnbind,
}

/// <summary>Each operation fills only what it needs.</summary>
public sealed record GroupRequest
{
    public string? GuildId { get; init; }
    public string? GuildName { get; init; }
    public string? GroupId { get; init; }
    public string? ZoneId { get; init; }
    public string? AreaId { get; init; }
    public string? RoleId { get; init; }
    public string? RoleName { get; init; }
    public string? LeaderOpenId { get; init; }
    public string? LeaderZoneId { get; init; }
    public string? OpenIdList { get; init; }
    public int Type { get; init; }
}

public sealed record GroupRet(int flag, ePlatform platform, int errorCode = 0)
{
    public int relation { get; init; }

    public List<string> groupIds { get; init; } = [];

    public string openIdList { get; init; } = "";

    public bool IsDone => flag == 0;

    public bool IsMember => IsDone && relation is >= 1 and <= 3;

    /// <summary>Empty after a failure.</summary>
    public string GroupId => IsDone ? groupIds.FirstOrDefault("") : "";
}
