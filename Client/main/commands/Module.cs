/*
 * Turns each call into a command name and a JSON object, and hands both to
 * Utils.SendCommonRequest. The methods return nothing: an answer arrives later in CommonAnswer,
 * which looks up its handler by the command's name, so a name changed here must also change where
 * its handler is registered. Send and ToJson are the common path, and the room requests build
 * their JSON with ToJson too.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.commands;

/// <summary>Builds and sends the requests of the command channel. Nothing is checked, and no answer is awaited.</summary>
public static partial class Module
{
    public static void GetRelationInfo(int realtionType) => Send("ROOM_RELATION_INFO", ("type", realtionType));

    /// <summary>
    /// A JsonNode can have only one parent, and adding one that already sits in a tree throws. The
    /// clone lets the caller pass part of a larger document and leaves that document as it was.
    /// </summary>
    public static void SendLatestPlayers(JsonNode players) => Send("ROOM_BATTLE_ROLE", ("latest", players.DeepClone()));

    public static void SendLoginSignSVDay(int day) => Send("LOGIN_SIGN_REWARD", ("id", day));

    public static void DELETE_ALL_MAIL() => Send("DELETE_ALL_MAIL");

    public static void DELETE_ONE_MAIL(JsonNode maillIDS) => Send("DELETE_ONE_MAIL", ("mailId", maillIDS.DeepClone()));

    public static void FETCH_ONE_MAIL(int mailid) => Send("FETCH_ONE_MAIL", ("mailId", mailid));

    public static void READ_MAIL(int mailid) => Send("READ_MAIL", ("mailId", mailid));

    public static void GETMAILLIST() => Send("GETMAILLIST");

    public static void GetPlayersState(JsonNode playerIds) => Send("PROFILE_STATUS_REQ", ("ids", playerIds.DeepClone()));

    public static void GET_PROFILE_INFO(int profileId) => Send("GET_PROFILE_INFO", ("profileId", profileId));

    public static void SETSELFSIGN(string text) => Send("SET_SELF_SIGN", ("content", text));

    public static void GETSELFSIGN(int profileId) => Send("GET_SELF_SIGN", ("profileId", profileId));

    public static void BindPhone(string phonenumber, bool isUpdate)
    {
        // Set before the request leaves, so it is in place whenever the answer is handled. A
        // second call overwrites it, even if the first is still unanswered.
        BindPhoneUtils.iSudpatePhone = isUpdate;
        Send("BIND_PHONE", ("phone", phonenumber), ("isUpdatePhone", isUpdate));
    }

    public static void VERIFY_PHONE(string code) => Send("VERIFY_PHONE", ("code", code));

    /// <summary>
    /// The reason travels as its number, so the values of the enum are part of the protocol.
    /// </summary>
    public static void GET_COMMON_REWARD(int globalId, Reason reason) => Send("GET_COMMON_REWARD", ("id", globalId), ("reason", (int)reason));

    public static void CLICK_RED_POINT(int redid) => Send("CLICK_RED_POINT", ("id", redid));

    public static void SAVE_CLIENT_LOG(string e_id, string e_p, string e_value, string e_ex) =>
        Send("SAVE_CLIENT_LOG", ("eventId", e_id), ("eventParam", e_p), ("eventParamValue", e_value), ("extStr1", e_ex));

    /// <summary>
    /// Ten strings in a row: the compiler will not notice two that are swapped. Some keys differ
    /// from their parameters, as "mainParm" for mainparams and "difficultDegree" for diff.
    /// </summary>
    public static void C2S_TREVIK_PARAMS(
        string imei, string scene_type, string scene_id, string map_id, string postion,
        string modelid, string modeltype, string modelname, string mainparams, string diff) =>
        Send("C2S_TREVIK_PARAMS", ("imei", imei), ("scene_type", scene_type), ("scene_id", scene_id), ("map_id", map_id), ("position", postion),
            ("modelId", modelid), ("modeType", modeltype), ("modelName", modelname), ("mainParm", mainparams), ("difficultDegree", diff));

    public static void ACTIVE_INFO() => Send("ACTIVE_INFO");

    public static void GET_ACTIVE_AWARD(int boxid) => Send("GET_ACTIVE_AWARD", ("id", boxid));

    public static void GET_ACTIVE_TASK_AWARD(int taskId) => Send("GET_ACTIVE_TASK_AWARD", ("taskId", taskId));

    public static void GET_WHOLE_POINT_ACTIVITIES_INFO() => Send("GET_WHOLE_POINT_ACTIVITIES_INFO");

    public static void GET_WHOLE_POINT_ACTIVITIES_AWARD(int id) => Send("GET_WHOLE_POINT_ACTIVITIES_AWARD", ("id", id));

    /// <summary>The members stand in the order given.</summary>
    public static void Send(string command, params ReadOnlySpan<(string Name, JsonNode? Value)> members) => Utils.SendCommonRequest(command, ToJson(members));

    private static string ToJson(ReadOnlySpan<(string Name, JsonNode? Value)> members)
    {
        // Starts as an empty object, so a command without members still sends {} and not an empty
        // text.
        var parameters = new JsonObject();
        // Assigning by name lets a repeated name replace the earlier value where Add would throw.
        // A null value is kept: SETSELFSIGN(null) sends {"content":null}.
        foreach (var (name, value) in members)
            parameters[name] = value;
        return parameters.ToJsonString();
    }
}
