using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.platform;

/// <summary>Has a player's text checked. Each routine ends in one of its callbacks: with the text to use, or with a reason.</summary>
public class SafeWord
{
    private const int version_value = 20190918;
    private const int ChatScene = 2;
    private const int Judged = 1100;
    private const int TimeoutSeconds = 2;

    /// <summary>The publisher's check: without its approval there is no text.</summary>
    public IEnumerator StartSendMsg(string msg, Action<string> suc, Action<string> fail) => Check(ClientConfiguration.TextCheckUrl, suc, fail, new JsonObject
    {
        ["busi_head_"] = new JsonObject
        {
            ["version_"] = version_value, ["app_id_"] = ClientConfiguration.TextCheckAppId, ["authorization_"] = ClientConfiguration.TextCheckAuthorization,
        },
        ["busi_data_"] = new JsonObject { ["text_list_"] = new JsonArray(new JsonObject { ["text_"] = msg, ["text_scene_"] = ChatScene }) },
    }, answer => int.TryParse(answer["err_code_"]!.ToString(), out var code) && code != 0
        ? (false, answer["err_msg_"]!.ToString())
        : (true, answer["text_result_list_"]![0]!["result_text_"]!.ToString()));

    /// <summary>The check against fraud: what it doesn't reject passes as it is.</summary>
    public IEnumerator StartSendMsgShuMei(string msg, Action<string> suc, Action<string> fail) => Check(ClientConfiguration.AntiFraudUrl, suc, fail, new JsonObject
    {
        ["accessKey"] = ClientConfiguration.AntiFraudAccessKey,
        ["type"] = "GAME",
        ["appid"] = ClientConfiguration.AntiFraudAppId,
        ["data"] = new JsonObject
        {
            ["text"] = msg, ["tokenId"] = ClientContext.ActiveProfile?.Profile.Id.ToString() ?? "-1", ["channel"] = "DYNAMIC", ["ip"] = ClientConfiguration.AntiFraudIp,
        },
    }, answer => (true, IsRejected(answer) ? JsonNode.Parse(answer["detail"]!.ToString())!["filteredText"]!.ToString() : msg));

    private static bool IsRejected(JsonNode answer) =>
        answer["code"]?.ToString() == Judged.ToString() && "REJECT".Equals(answer["riskLevel"]?.ToString(), StringComparison.OrdinalIgnoreCase);

    private static IEnumerator Check(string url, Action<string> suc, Action<string> fail, JsonObject body, Func<JsonNode, (bool IsApproved, string Text)> read)
    {
        using var request = WebRequest.Post(url, Encoding.UTF8.GetBytes(body.ToJsonString()), "application/json");
        request.TimeoutSeconds = TimeoutSeconds;
        request.Send();
        yield return request;
        (bool IsApproved, string Text) result;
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
