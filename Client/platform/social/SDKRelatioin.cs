/*
 * Asks the messengers for the player's own profile and his friends, and keeps the latest answers
 * in two static properties. Initialization must run first, because requests return nothing
 * themselves: their results arrive later through OnRelationCallback. That method sorts an answer
 * by its flag and type, stores it, and then tells the rest of the game, through EventManager for
 * the player himself and through Lua for the friends.
 */
namespace com.stonecrow.vyr.platform;

/// <summary>The player's profile at his messenger, and his friends there who play too.</summary>
public static class SDKRelatioin
{
    public static PersonInfo? PersonInfo { get; private set; }

    public static List<PersonInfo> FriendsPersonInfos { get; private set; } = [];

    public static bool IsPellumPlatform => Platform == ePlatform.ePlatform_Pellum;

    /// <summary>
    /// Read anew at each use; without an SDKCtrl instance it is ePlatform_None, for which no query
    /// is sent.
    /// </summary>
    private static ePlatform Platform => SDKCtrl.Instance == null ? ePlatform.ePlatform_None : SDKCtrl.Instance.GetCurEPlatform();

    public static void Initialization()
    {
        // Removing the handler first keeps a repeated call from subscribing it twice.
        PlatformServices.Messengers.RelationEvent -= OnRelationCallback;
        PlatformServices.Messengers.RelationEvent += OnRelationCallback;
    }

    public static bool IsShowRelation() => Platform is ePlatform.ePlatform_Pellum or ePlatform.ePlatform_Zemmo;

    public static void ReqRelationInfo()
    {
        ReqCurPlayerInfo();
        ReqFriendsInfo();
    }

    public static void ReqCurPlayerInfo()
    {
        if (IsShowRelation() || Platform == ePlatform.ePlatform_Apple)
            PlatformServices.Messengers.Query(Platform, RelationType.Self);
    }

    public static void ReqFriendsInfo()
    {
        // Apple has no friends query here and gets one for the player himself; other platforms
        // outside IsShowRelation end up sending nothing.
        if (IsShowRelation())
            PlatformServices.Messengers.Query(Platform, RelationType.Friends);
        else
            ReqCurPlayerInfo();
    }

    public static void Clear()
    {
        PersonInfo = null;
        FriendsPersonInfos.Clear();
    }

    public static void UploadRelationAvatar()
    {
        if (PersonInfo != null)
            HeadProxy.UseRelationIcon(true, "");
    }

    public static void AddGameFriendToZemmo(string fopenid, string desc, string message) => PlatformServices.Messengers.AddFriend(fopenid, desc, message);

    public static void OnRelationCallback(RelationRet ret)
    {
        if (ret.flag == RelationRet.Denied)
            OnDenied(ret.type);
        else if (ret.flag != 0)
            SCDebug.Debug("查询关系链失败，错误码：" + ret.flag);
        else if (ret.type == RelationType.Friends)
            SetFriends(ret.persons);
        else
            SetSelf(ret.persons.FirstOrDefault());
    }

    private static void OnDenied(RelationType type)
    {
        if (type == RelationType.Friends)
        {
            SetFriends([]);
            return;
        }
        SetSelf(null);
        // Only a head whose name is a web address is reset; an avatar with another kind of name
        // survives the denial.
        if (SDKShare.IsUrl(ClientContext.ActiveProfile?.Profile.Avatar?.Head?.Name))
            HeadProxy.UseDefaultIcon();
    }

    private static void SetSelf(PersonInfo? person)
    {
        PersonInfo = person;
        SDKCtrl.Instance!.user_name = person?.nickName;
        EventManager.Dispath(EventID.TARNELGetName, null);
    }

    private static void SetFriends(List<PersonInfo> persons)
    {
        FriendsPersonInfos = persons;
        // The player's own entry is dropped, so friends [a, own, b] become [a, b]. Without such an
        // entry the index is -1 and the list stays whole.
        var own = persons.FindLastIndex(person => person.openId == SDKCtrl.Instance!.GetUserId());
        if (own >= 0)
            persons.RemoveAt(own);
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.REQ_RELATION_END);
    }
}
