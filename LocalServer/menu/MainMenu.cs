using System.Text.Json.Nodes;

namespace LocalServer;

/// <summary>What every visit of the main screen asks for.</summary>
internal static class MainMenu
{
    private const int TacticSlots = 8;

    // For the boosts that a player has run out of; they are renewed for every battle.
    private const int TacticPoints = 20;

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
        requests.Command("GET_BOOST_INFO", GetTactics);
    }

    private static JsonNode GetTactics(Player player, JsonNode parameters)
    {
        int[] boosts = [.. player.Profile.Boosts.Keys.Order()];
        var carried = new JsonObject();
        for (int slot = 0; slot < TacticSlots; slot++)
            carried[(slot + 1).ToString()] = boosts.ElementAtOrDefault(slot);
        return new JsonObject { ["carry"] = carried, ["power"] = TacticPoints };
    }
}
