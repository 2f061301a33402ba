/*
 * Builds the requests for rooms and sends them. A public method names the members of its
 * operation; SendRoom or SendRanking picks the command, and ToRoomJson puts the operation's number
 * and the player's own profile id in front. Creating a room is the exception, as it leaves through
 * a Lua function. An active profile must exist before any of these calls, because its id goes into
 * each request.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.commands;

// All operations on rooms share two commands, and differ in their "module".
public static partial class Module
{
    /// <summary>
    /// CommonAnswer.Route compares answers with these two names regardless of case, and does so
    /// before it looks at the error, so a room answer with both a result and an error still reaches
    /// its room handler.
    /// </summary>
    public const string ROOM_PVP_OPT = "ROOM_PVP_OPT", RANKING_OPT = "RANKING_OPT";

    /// <summary>
    /// The numbers go over the wire as "module", so they must keep their values. The sequence has
    /// gaps, for instance at 18.
    /// </summary>
    public const int ROOM_CREATE = 1, ROOM_ADD_BOT = 2, ROOM_CHANGE_SET = 3, ROOM_JOIN = 4, ROOM_LEAVE = 5, ROOM_REMOVE = 6, ROOM_CHANGE_POS = 7,
        ROOM_INVITE = 8, ROOM_APPROVE = 9, ROOM_REFUSE_INVITE = 10, ROOM_CHANGE_WITH_OTHER = 11, ROOM_CHANGE_WITH_OTHER_REFUSE = 12,
        ROOM_CHANGE_WITH_OTHER_APPROVE = 13, ROOM_READY = 14, ROOM_START = 15, ROOM_CHAT = 16, ROOM_BOT_CHANGE = 17, ROOM_RETURN = 19,
        ROOM_TEMP_LEAVE = 20, ROOM_BOT_DIFF = 27;

    public const int WW_ROOM_START = 100, WW_ROOM_DISSOLVE = 101, WW_ROOM_CHECK = 102;
    /// <summary>
    /// Counted separately from the room numbers, and only meaningful together with RANKING_OPT: 3
    /// is a refusal here, but ROOM_CHANGE_SET under ROOM_PVP_OPT.
    /// </summary>
    public const int RankingRefuse = 3, RankingJoin = 4, RankingChat = 9, RankingSilent = 10;

    /// <summary>Seats for observers in a room.</summary>
    public const int obCount = 3;

    public const string customRoom = "CustomRoom", botRoom = "BotRoom", splitChar = "¤";

    /// <summary>
    /// Read anew for each request, so a change of profile shows in the next one. Without an active
    /// profile it throws, since the "!" only quiets the compiler.
    /// </summary>
    private static Profile Own => ClientContext.ActiveProfile!.Profile;

    /// <summary>Goes by way of the scripts.</summary>
    public static void SendCreateRoom(int count, int mapId, int misstiontype, bool isRandom, int battleType, bool isPve)
    {
        var parameters = ToRoomJson(ROOM_CREATE,
            ("count", count), ("missionId", mapId), ("random", isRandom), ("missionType", misstiontype), ("isPve", isPve), ("battleType", battleType));
        // The Lua environment must be running by now; a null one throws here, before anything is
        // sent.
        LuaManager.Instance.GetLuaEnv()!.Require("NetMsg.SendMsg").Call(ROOM_PVP_OPT, parameters, true);
    }

    public static void SendReturnRoom(bool isContinue) => SendRoom(ROOM_RETURN, ("continue", isContinue));

    public static void SendLeaveRoom(int roomId) => SendRoom(ROOM_LEAVE, ("roomId", roomId));

    public static void SendTempLeaveRoom(int roomId, bool inRoom) => SendRoom(ROOM_TEMP_LEAVE, ("roomId", roomId), ("inRoom", inRoom));

    public static void InvitePlayer(int receiveProfile)
    {
        // The room's id and the mission's name come from the open custom room window, so an
        // invitation can only be sent while that window exists.
        var page = ClientMainContext.Screen.GUIDispatcher.CustomWindow!;
        SendRoom(ROOM_INVITE, ("receiveProfile", receiveProfile), ("roomId", page.GetRoomId()), ("missionName", page.ConfigName));
    }

    public static void AgreeRankingInvite(int roomId, int sendProfileId) => SendRanking(RankingJoin, ("roomId", roomId), ("sendProfile", sendProfileId));

    /// <summary>
    /// The reason is a finished Chinese sentence made on this side: a player named Ann sends
    /// "Ann拒绝了你的邀请". DenyInvitePlayer sends the bare name instead.
    /// </summary>
    public static void DenyRankingInvite(int roomId, int profileid) =>
        SendRanking(RankingRefuse, ("sendProfile", profileid), ("roomId", roomId), ("reason", Own.Name + "拒绝了你的邀请"));

    /// <summary>
    /// Accepting goes out as ROOM_JOIN, not as ROOM_APPROVE.
    /// </summary>
    public static void AgreeInvitePlayer(int roomId, int sendProfileId) => SendRoom(ROOM_JOIN, ("roomId", roomId), ("sendProfile", sendProfileId));

    public static void DenyInvitePlayer(int roomId, int profileid) =>
        SendRoom(ROOM_REFUSE_INVITE, ("sendProfile", profileid), ("roomId", roomId), ("name", Own.Name));

    public static void SendStartGame(int roomId) => SendRoom(ROOM_START, ("roomId", roomId));

    public static void SendChangeSetting(int roomId, int count, int mapid, bool random, int maptype, bool isPve) =>
        SendRoom(ROOM_CHANGE_SET, ("roomId", roomId), ("count", count), ("missionId", mapid), ("random", random), ("missionType", maptype), ("isPve", isPve));

    public static void SendChangeEmpityPos(int roomId, int side, int pos) => SendRoom(ROOM_CHANGE_POS, ("roomId", roomId), ("side", side), ("pos", pos));

    public static void SendChangeWithOtherPos(int roomId, int receiveid) => SendRoom(ROOM_CHANGE_WITH_OTHER, ("roomId", roomId), ("receiveProfile", receiveid));

    public static void KickPlayer(int roomId, int receiveid) => SendRoom(ROOM_REMOVE, ("roomId", roomId), ("receiveProfile", receiveid));

    public static void AgreeChangePlayer(int roomId, int sendProfile) =>
        SendRoom(ROOM_CHANGE_WITH_OTHER_APPROVE, ("roomId", roomId), ("sendProfile", sendProfile));

    public static void DenyChangePlayer(int roomId, int sendProfileid) =>
        SendRoom(ROOM_CHANGE_WITH_OTHER_REFUSE, ("roomId", roomId), ("sendProfile", sendProfileid), ("name", Own.Name));

    public static void SendChangeReady(int roomId, bool ready) => SendRoom(ROOM_READY, ("roomId", roomId), ("ready", ready));

    public static void SendChangeBotFraction(int fractionID, int roomId, int botId) =>
        SendRoom(ROOM_BOT_CHANGE, ("roomId", roomId), ("fraction", fractionID), ("botId", botId));

    /// <summary>
    /// Sides travel as numbers, 1 for left and 2 for right.
    /// </summary>
    public static void SendAddBot(int roomId, int pos, bool isLeft, int fractionID) =>
        SendRoom(ROOM_ADD_BOT, ("roomId", roomId), ("pos", pos), ("side", isLeft ? 1 : 2), ("fraction", fractionID));

    /// <summary>
    /// Command and module have to be chosen by the same flag: RankingChat is 9, which under
    /// ROOM_PVP_OPT would be ROOM_APPROVE.
    /// </summary>
    public static void SendMsgInRoomChat(string text, int roomId, bool isCrossServerChat, bool isQuick) => Utils.SendCommonRequest(
        isCrossServerChat ? RANKING_OPT : ROOM_PVP_OPT,
        ToRoomJson(isCrossServerChat ? RankingChat : ROOM_CHAT, ("roomId", roomId), ("content", text), ("isTemplate", isQuick)));

    public static void MOdifyBotDiff(int roomId, int diff, int botid) => SendRoom(ROOM_BOT_DIFF, ("roomId", roomId), ("difficulty", diff), ("botId", botid));

    public static void SendRoom(int module, params ReadOnlySpan<(string, JsonNode?)> members) =>
        Utils.SendCommonRequest(ROOM_PVP_OPT, ToRoomJson(module, members));

    private static void SendRanking(int module, params ReadOnlySpan<(string, JsonNode?)> members) =>
        Utils.SendCommonRequest(RANKING_OPT, ToRoomJson(module, members));

    /// <summary>
    /// With profile 7, SendStartGame(5) becomes {"module":15,"profile":7,"roomId":5}. The caller's
    /// members come last, so one named "module" or "profile" would replace the value set here.
    /// </summary>
    private static string ToRoomJson(int module, params ReadOnlySpan<(string, JsonNode?)> members) =>
        ToJson([("module", module), ("profile", Own.Id), .. members]);
}
