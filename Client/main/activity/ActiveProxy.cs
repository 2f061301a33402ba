using System.Text.Json.Nodes;

namespace VYR_Assets.Scripts.Config;

/// <summary>A text of the configuration.</summary>
public class ClientNewStr
{
    public int id { get; set; }

    public string catalogue { get; set; } = "";

    public string zh { get; set; } = "";
}

/// <summary>A box that opens at so many points of activity.</summary>
public sealed class ActiveBoxReward
{
    public int id { get; set; }
    public int point { get; set; }
}

/// <summary>A task: done at <see cref="value"/>, and counted unless <see cref="showLock"/> is 0.</summary>
public sealed class ActiveItemData
{
    public int id { get; set; }
    public int value { get; set; }
    public int showLock { get; set; }
}

/// <summary>The activities' tables, and the server's word of the player's progress.</summary>
public static class ActiveProxy
{
    private static Dictionary<string, ClientNewStr>? m_clientStrNew;

    /// <summary>Texts that go before those of the languages; null without the table.</summary>
    public static Dictionary<string, ClientNewStr>? ClientStrNew
    {
        get
        {
            if (m_clientStrNew == null && ConfigManager.ConfigDictionary.ContainsKey(ConfigManager.client_strnew))
                ConfigManager.GetConfig(ConfigManager.client_strnew, out m_clientStrNew);
            return m_clientStrNew;
        }
    }

    public static Dictionary<string, ActiveBoxReward> ActiveReward => field ??= ReadTable<ActiveBoxReward>("active_reward");

    public static Dictionary<string, ActiveItemData> ActiveQuest => field ??= ReadTable<ActiveItemData>("active_quest");

    public static void RegisterCommand()
    {
        Announce("ACTIVE_INFO", EventID.GetActive);
        Announce("UPDATE_ACTIVE", EventID.UpdateActive);
    }

    private static void Announce(string command, EventID id) => CommonAnswer.RegisterNewCommand(command, (result, error) =>
    {
        if (string.IsNullOrEmpty(error))
            EventManager.Dispath(id, new() { ["data"] = JsonNode.Parse(result) });
    });

    private static Dictionary<string, T> ReadTable<T>(string key)
    {
        ConfigManager.GetConfig<T>(key, out var rows);
        return rows ?? [];
    }
}
