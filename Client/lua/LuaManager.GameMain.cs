/*
 * Lets C# code call functions that scripts define in GameMain, with a typed method for each. Call
 * is used where no answer is wanted and Ask where the script's answer is returned as a C# type.
 * The function is looked up by name, mostly taken by nameof from the method itself, so renaming a
 * method here also changes which script function is called. Arguments are passed by position and
 * must keep the order the script expects.
 */
namespace com.stonecrow.vyr.lua;

// The functions of the module GameMain. One that the scripts don't define does nothing, and gives false, 0 or an empty text.
public sealed partial class LuaManager
{
    /// <summary>
    /// Asks the script at each read, so the answer can change between reads.
    /// </summary>
    public bool AllowSpeak => Ask<bool>(nameof(AllowSpeak));
    /// <summary>
    /// Only checks that the scripts define OpenCustomerService, without running it; that name thus
    /// decides both the answer here and the call below.
    /// </summary>
    public bool IsCanContactKF => Defines(nameof(OpenCustomerService));

    /// <summary>
    /// Tells a missing function from one that really answered false, 0 or an empty text, which the
    /// other methods can't.
    /// </summary>
    public bool Defines(string function) => m_gameMain.ContainsKey(function);

    /// <summary>
    /// The callback is handed to the script, and nothing here invokes it. If the function is
    /// missing, it doesn't run, so don't rely on it for essential cleanup.
    /// </summary>
    public void OpenLuaView(int key, int depth, Action? onDone) => Call(nameof(OpenLuaView), key, depth, onDone);
    public void CloseLuaView(int key) => Call(nameof(CloseLuaView), key);
    public void CloseAllLuaView() => Call(nameof(CloseAllLuaView));
    public void ClearAllCacheViews() => Call(nameof(ClearAllCacheViews));
    public void PopView(int viewKey) => Call(nameof(PopView), viewKey);
    public void JumpTo(int gotoId, string param) => Call(nameof(JumpTo), gotoId, param);
    public void ShowTip(string key) => Call(nameof(ShowTip), key);
    public void SendMsgToLua(string msgName, string param) => Call(nameof(SendMsgToLua), msgName, param);
    /// <summary>
    /// The fallback turns a null answer into an empty text, so callers needn't check for null; the
    /// key itself is not returned.
    /// </summary>
    public string GetI18n(string key) => Ask<string>(nameof(GetI18n), key) ?? "";
    /// <summary>
    /// Unlike the text lookups, this can give null, and callers must check before reading fields.
    /// </summary>
    public Dictionary<string, object>? GetConfig(string table, int id) => Ask<Dictionary<string, object>>(nameof(GetConfig), table, id);
    /// <summary>
    /// The message goes over as one argument; its fields are not unpacked here.
    /// </summary>
    public void OnPVEMessage(Message msg) => Call(nameof(OnPVEMessage), msg);
    public void OnPVPMessage(Message msg) => Call(nameof(OnPVPMessage), msg);
    /// <summary>
    /// False also stands for a missing function, so a system then counts as closed.
    /// </summary>
    public bool CheckSystemIsOpen(int systemId) => Ask<bool>(nameof(CheckSystemIsOpen), systemId);
    public bool CheckSystemIsUnlock(int systemId) => Ask<bool>(nameof(CheckSystemIsUnlock), systemId);
    /// <summary>
    /// A missing function gives 0, the same as a real answer of 0; use Defines where the difference
    /// matters.
    /// </summary>
    public int GetSystemUnlockLevel(int systemId) => Ask<int>(nameof(GetSystemUnlockLevel), systemId);
    public bool CheckIsUnitUnlocked(int unitId) => Ask<bool>(nameof(CheckIsUnitUnlocked), unitId);
    public bool CheckIsBattleTask(int missionId) => Ask<bool>(nameof(CheckIsBattleTask), missionId);
    public bool CheckIsRemodelShowRedPoint(int fraction) => Ask<bool>(nameof(CheckIsRemodelShowRedPoint), fraction);
    /// <summary>
    /// The script's name has a capital T that this method's lacks, so it is written out; nameof
    /// would look up a different key.
    /// </summary>
    public int GetAlltacticsPower() => Ask<int>("GetAllTacticsPower");
    public bool CostTacticsPower(int minus) => Ask<bool>(nameof(CostTacticsPower), minus);
    /// <summary>
    /// The script knows this as OpenAddFriend, hence the literal name. Renaming the method is
    /// harmless, but changing the text is not.
    /// </summary>
    public void AddFriend(int playerId) => Call("OpenAddFriend", playerId);
    public bool IsFriend(int playerId) => Ask<bool>(nameof(IsFriend), playerId);
    public string GetFriendName(int playerId) => Ask<string>(nameof(GetFriendName), playerId) ?? "";
    public int GetUnreadFriendMsg() => Ask<int>(nameof(GetUnreadFriendMsg));
    /// <summary>Another text in place of a post's, or null.</summary>
    public string? UpdateText(string text) => Ask<string>(nameof(UpdateText), text);
    /// <summary>What is pinned above the posts of a chat tab.</summary>
    public string GetTopChat(string tab) => Ask<string>(nameof(GetTopChat), tab) ?? "";
    public void OpenProfileView(int id) => Call(nameof(OpenProfileView), id);
    public void OpenDailySignView() => Call(nameof(OpenDailySignView));
    public void OpenInputNameView() => Call(nameof(OpenInputNameView));
    public void OpenBuyBattlePassView() => Call(nameof(OpenBuyBattlePassView));
    public void OpenBackPackSaleView(object itemInfo) => Call(nameof(OpenBackPackSaleView), itemInfo);
    public void OpenCustomerService(string sceneId) => Call(nameof(OpenCustomerService), sceneId);
    public void HideCustomView() => Call(nameof(HideCustomView));
    public bool HasRoomInHome(string showTip) => Ask<bool>(nameof(HasRoomInHome), showTip);
    /// <summary>
    /// The spelling is the lookup key, so correcting it only here would make the answer false
    /// unless the scripts define the new name too.
    /// </summary>
    public bool IsBattleDecsionIng() => Ask<bool>(nameof(IsBattleDecsionIng));
    public int GetRankingRoomId() => Ask<int>(nameof(GetRankingRoomId));
    public void JoinToDoubleMatchRoom(int roomId) => Call(nameof(JoinToDoubleMatchRoom), roomId);
    public void InviteRank(int profileID) => Call(nameof(InviteRank), profileID);
    /// <summary>
    /// Stage comes first and fraction second; both are integers, so swapping them would compile
    /// unnoticed.
    /// </summary>
    public string GetRankIconByStage(int stage, int fraction) => Ask<string>(nameof(GetRankIconByStage), stage, fraction) ?? "";
    public string GetRankNameByStage(int stage) => Ask<string>(nameof(GetRankNameByStage), stage) ?? "";
    public bool CanSignInOpenSer() => Ask<bool>(nameof(CanSignInOpenSer));
    public bool IsSignOver() => Ask<bool>(nameof(IsSignOver));
    public bool IsShowTimeLimitActive() => Ask<bool>(nameof(IsShowTimeLimitActive));
    public int GetSignLoginDay() => Ask<int>(nameof(GetSignLoginDay));
    public bool ReadyLoginOut() => Ask<bool>(nameof(ReadyLoginOut));
    public void ReadyQueryInfo() => Call(nameof(ReadyQueryInfo));
    /// <summary>
    /// Passes the four values in the order declared. The id and the error are both integers, as the
    /// module and the event are both texts, so the compiler won't catch a swap within either pair.
    /// </summary>
    public void OnCreateCalendarEventResult(string moduleId, int id, int err, string eventId) =>
        Call(nameof(OnCreateCalendarEventResult), moduleId, id, err, eventId);
}
