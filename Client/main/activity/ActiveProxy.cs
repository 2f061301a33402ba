/*
 * Loads the activities' tables on demand and handles four answers of the server. ACTIVE_INFO
 * replaces ActivaData and UPDATE_ACTIVE changes it in place; both then raise an event that carries
 * it. The two award answers only show the goods, looked up in the tables, and leave the progress
 * as it is. RegisterCommand sets up these handlers, so it has to run before the answers arrive.
 */
using System.Text.Json.Nodes;

namespace VYR_Assets.Scripts.Config;

/// <summary>A text of the configuration.</summary>
public class ClientNewStr
{
    public int id { get; set; }

    public string catalogue { get; set; } = "";

    public string zh { get; set; } = "";
}

/// <summary>The activities' tables, and the server's word of the player's progress.</summary>
public static class ActiveProxy
{
    private const string TaskAward = "GET_ACTIVE_TASK_AWARD", BoxAward = "GET_ACTIVE_AWARD";

    private static Dictionary<string, ClientNewStr>? m_clientStrNew;

    /// <summary>Texts that go before those of the languages; null without the table.</summary>
    public static Dictionary<string, ClientNewStr>? ClientStrNew
    {
        get
        {
            // The check repeats on each read until the table has been loaded, so a read that comes
            // too early gives null without fixing that result.
            if (m_clientStrNew == null && ConfigManager.ConfigDictionary.ContainsKey(ConfigManager.client_strnew))
                ConfigManager.GetConfig(ConfigManager.client_strnew, out m_clientStrNew);
            return m_clientStrNew;
        }
    }

    public static Dictionary<string, ActiveBoxReward> ActiveReward =>
        field ??= ConfigManager.GetNumberedRows<ActiveBoxReward>(ConfigManager.active_reward);

    public static Dictionary<string, ActiveItemData> ActiveQuest =>
        field ??= ConfigManager.GetNumberedRows<ActiveItemData>(ConfigManager.active_quest);

    /// <summary>The player's progress; null before the server has told it.</summary>
    public static ActiveProgress? ActivaData { get; private set; }

    public static void RegisterCommand()
    {
        // Drops the progress known so far; readers see null until the next ACTIVE_INFO.
        ActivaData = null;
        CommonAnswer.AddOnSuccess("ACTIVE_INFO", GetActiveInfo);
        CommonAnswer.AddOnSuccess("UPDATE_ACTIVE", UpdateActiveInfo);
        CommonAnswer.RegisterNewCommand(TaskAward, FinshTask);
        CommonAnswer.RegisterNewCommand(BoxAward, GetActiveTaskAward);
    }

    private static void GetActiveInfo(string result)
    {
        ActivaData = JsonNode.Parse(result) is { } record ? new(record) : null;
        EventManager.Dispath(EventID.GetActive, new() { ["data"] = ActivaData });
    }

    private static void UpdateActiveInfo(string result)
    {
        // A change holds only part of the tasks, so without a full record there is nothing to
        // apply it to.
        if (ActivaData == null)
            return;
        ActivaData.Apply(JsonNode.Parse(result)!);
        EventManager.Dispath(EventID.UpdateActive, new() { ["data"] = ActivaData });
    }

    private static void FinshTask(string result, string errorcode)
    {
        // Succeeded comes first so that a refused answer is never parsed. Rows are keyed by the
        // number as text, so task 12 is found under "12"; an unknown number shows nothing.
        if (Succeeded(TaskAward, errorcode) && ActiveQuest.TryGetValue($"{JsonNode.Parse(result).Number("taskId")}", out var task))
            ShowGoods(task.Goods);
    }

    private static void GetActiveTaskAward(string result, string errorcode)
    {
        if (Succeeded(BoxAward, errorcode) && ActiveReward.TryGetValue($"{JsonNode.Parse(result).Number("id")}", out var box))
            ShowGoods(box.reward);
    }

    /// <summary>After a no the tasks are asked for anew, so that the page offers again what is still to be had.</summary>
    private static bool Succeeded(string command, string errorcode)
    {
        if (string.IsNullOrEmpty(errorcode))
            return true;
        CommonAnswer.Refuse(command, errorcode);
        Module.ACTIVE_INFO();
        return false;
    }

    /// <summary>
    /// Turns the configured goods into the array of goodsId and count that the reward window is
    /// given.
    /// </summary>
    private static void ShowGoods(string goods) => ClientMainContext.Screen.CommonReward.Show(
        new JsonArray([.. RewardMeta.ParseList(goods).Select(good => new JsonObject { ["goodsId"] = good.id, ["count"] = good.count })]), null);
}
