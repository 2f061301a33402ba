using System.Text.Json.Nodes;

namespace LocalServer;

/// <summary>What every visit of the main screen asks for.</summary>
internal static class MainMenu
{
    public static void Register(Requests requests)
    {
        requests.Command("ACTIVE_INFO", (_, _) => new JsonObject
        {
            ["dailyPoint"] = 0,
            ["weekPoint"] = 0,
            ["dailyActiveRewards"] = new JsonArray(),
            ["weeklyActiveRewards"] = new JsonArray(),
            ["tasks"] = new JsonArray(),
        });
    }
}
