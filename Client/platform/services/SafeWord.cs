/*
 * Sends a player's text to one of two web services and passes the verdict to a callback.
 * StartSendMsg and StartSendMsgShuMei each build the body for their service and choose how its
 * answer is read; Check does the posting, waiting and calling back for both. The body is put
 * together at the call itself, but Check is an iterator, so nothing is sent until a coroutine runs
 * what is returned.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.platform;

/// <summary>Has a player's text checked. Each routine ends in one of its callbacks: with the text to use, or with a reason.</summary>
public class SafeWord
{
    private const string busi_head_key = "busi_head_";
    private const string busi_data_key = "busi_data_";
    private const string version_key = "version_";
    private const string appid_key = "app_id_";
    private const string authorization_key = "authorization_";
    private const string text_list_key = "text_list_";
    private const string text_key = "text_";
    private const string text_scene_key = "text_scene_";
    private const int version_value = 20190918;
    private const int ChatScene = 2;
    /// <summary>
    /// The risk level counts only in an answer with this code.
    /// </summary>
    private const int Judged = 1100;
    private const int TimeoutSeconds = 2;

    /// <summary>The publisher's check: without its approval there is no text.</summary>
    public IEnumerator StartSendMsg(string msg, Action<string> suc, Action<string> fail)
    {
        var headData = new JsonObject
        {
            [version_key] = version_value,
            [appid_key] = ClientConfiguration.TextCheckAppId,
            [authorization_key] = ClientConfiguration.TextCheckAuthorization,
        };
        // The list holds a single text, which is why ReadVerdict takes the first result.
        var msgDatas = new JsonArray(new JsonObject { [text_key] = msg, [text_scene_key] = ChatScene });
        var textData = new JsonObject { [text_list_key] = msgDatas };
        return Check(ClientConfiguration.TextCheckUrl, suc, fail, new JsonObject { [busi_head_key] = headData, [busi_data_key] = textData }, ReadVerdict);
    }

    /// <summary>The check against fraud: what it doesn't reject passes as it is.</summary>
    public IEnumerator StartSendMsgShuMei(string msg, Action<string> suc, Action<string> fail)
    {
        var body = new JsonObject
        {
            ["accessKey"] = ClientConfiguration.AntiFraudAccessKey,
            ["type"] = "GAME",
            ["appid"] = ClientConfiguration.AntiFraudAppId,
            ["data"] = new JsonObject
            {
                ["text"] = msg,
                ["tokenId"] = ClientContext.ActiveProfile?.Profile.Id.ToString() ?? "-1",
                ["channel"] = "DYNAMIC",
                ["ip"] = ClientConfiguration.AntiFraudIp,
            },
        };
        // The flag is true in either case, so a rejected text also arrives through suc, in the
        // service's filtered form. What remains for fail is a failed request or an answer that
        // can't be read.
        return Check(ClientConfiguration.AntiFraudUrl, suc, fail, body, answer => (true, IsRejected(answer) ? ReadFiltered(answer) : msg));
    }

    /// <summary>
    /// An answer with err_code_ 7 and err_msg_ "x" gives (false, "x"); with err_code_ 0 the
    /// service's own version of the text is used, not the player's.
    /// </summary>
    private static (bool IsApproved, string Text) ReadVerdict(JsonNode answer) => int.TryParse(answer["err_code_"]!.ToString(), out var code) && code != 0
        ? (false, answer["err_msg_"]!.ToString())
        : (true, answer["text_result_list_"]![0]!["result_text_"]!.ToString());

    /// <summary>
    /// ToString gives JSON whether the detail is an object or a text that contains JSON, so the
    /// second parse handles both.
    /// </summary>
    private static string ReadFiltered(JsonNode answer) => JsonNode.Parse(answer["detail"]!.ToString())!["filteredText"]!.ToString();

    /// <summary>
    /// Comparing as text accepts the code as a number or as a string.
    /// </summary>
    private static bool IsRejected(JsonNode answer) =>
        answer["code"]?.ToString() == Judged.ToString() && "REJECT".Equals(answer["riskLevel"]?.ToString(), StringComparison.OrdinalIgnoreCase);

    private static IEnumerator Check(string url, Action<string> suc, Action<string> fail, JsonObject body, Func<JsonNode, (bool IsApproved, string Text)> read)
    {
        using var request = WebRequest.Post(url, Encoding.UTF8.GetBytes(body.ToJsonString()), "application/json");
        request.TimeoutSeconds = TimeoutSeconds;
        request.Send();
        yield return request;
        (bool IsApproved, string Text) result;
        // C# allows no yield return in a try with a catch, so the waiting is done before. The
        // callback is called after the block: an exception from suc then can't lead to a call of
        // fail as well. A field missing from the answer throws in here and becomes a reason.
        try
        {
            result = request.ErrorText != null ? (false, request.ErrorText) : read(JsonNode.Parse(request.Text)!);
        }
        catch (Exception error)
        {
            result = (false, error is JsonException ? "return str is not json" : error.Message);
        }
        (result.IsApproved ? suc : fail)(result.Text);
    }
}
