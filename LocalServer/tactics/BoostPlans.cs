/*
 * Keeps an account's two boost plans as JSON text and turns the current one into the boosts that
 * are carried into battle. Register ties this to two commands, to the login and to the equipping
 * of a loadout; the readers then parse the account's text afresh. Save rebuilds that text whole,
 * with the members that the readers take for granted.
 */
namespace LocalServer.Tactics;

/// <summary>Which boosts a player takes into his battles: one of two plans, with eight slots each.</summary>
internal sealed class BoostPlans(World world)
{
    /// <summary>
    /// LongestName counts UTF-16 characters; the default names in PlayerAccount have just six.
    /// </summary>
    private const int Plans = 2, Slots = 8, LongestName = 6;

    // For the boosts that a player has run out of; they are renewed for every battle.
    private const int TacticPoints = 20;

    public void Register(Requests requests)
    {
        requests.Command("GET_BOOST_INFO", (player, _) => Describe(player.Account));
        requests.Command("SET_BOOST_PLAN", Save);
        world.DescribingLogin += (account, login) => login["boostPlan"] = PlansOf(account).ToJsonString();
        world.Equipping += (profile, _, loadout) =>
        {
            // A profile without an account keeps the loadout it came with.
            if (world.FindByProfile(profile.Id) is { } account)
                loadout.Carried = CarriedBy(account);
        };
    }

    /// <summary>
    /// Parsed anew for each call, so a change to the result is lost unless it is written back to
    /// the account.
    /// </summary>
    private static JsonObject PlansOf(PlayerAccount account) => JsonNode.Parse(account.BoostPlans)!.AsObject();

    /// <summary>
    /// In the order of the slots. An empty slot is stored as -1 and carried as 0: skill1 = 4 and
    /// skill2 = -1 give 4, 0 and so on.
    /// </summary>
    private static int[] CarriedBy(PlayerAccount account)
    {
        var plans = PlansOf(account);
        var current = plans["plan" + plans["current_plan"]]!;
        return [.. Enumerable.Range(1, Slots).Select(slot => Math.Max(0, current["skill" + slot]!.GetValue<int>()))];
    }

    private static JsonObject Describe(PlayerAccount account)
    {
        var carried = new JsonObject();
        foreach (var (slot, id) in CarriedBy(account).Index())
            carried[(slot + 1).ToString()] = id;
        return new JsonObject { ["carry"] = carried, ["power"] = TacticPoints };
    }

    /// <summary>Made anew from what can be understood: both plans, known boosts, each once.</summary>
    private JsonNode? Save(Player player, JsonNode parameters)
    {
        var sent = parameters["boostPlan"] as JsonObject ?? throw new Refusal("These are no plans.");
        int current = sent.Number("current_plan");
        if (current is < 1 or > Plans)
            throw new Refusal("There is no such plan.");
        // Built from nothing, so members that a client adds don't reach the account.
        var plans = new JsonObject { ["current_plan"] = current };
        for (int number = 1; number <= Plans; number++)
            plans["plan" + number] = Clean(sent["plan" + number] as JsonObject ?? throw new Refusal("A plan is missing."));
        player.Account.BoostPlans = plans.ToJsonString();
        player.Push("GET_BOOST_INFO", Describe(player.Account));
        // Without a result the command has no answer of its own; the push above tells the client
        // what it now carries.
        return null;
    }

    private JsonObject Clean(JsonObject plan)
    {
        var clean = new JsonObject();
        var taken = new HashSet<int>();
        for (int slot = 1; slot <= Slots; slot++)
        {
            // The order matters: an id is marked as taken only once it is known to be a boost. If
            // 5 and 9 are boosts, 5, 5, 9 becomes 5, -1, 9.
            bool isBoost = plan["skill" + slot] is JsonValue value && value.TryGetValue(out int id) && world.Content.Battle.Types.Boosts.ContainsKey(id) && taken.Add(id);
            clean["skill" + slot] = isBoost ? plan["skill" + slot]!.GetValue<int>() : -1;
        }
        // Filtered before it is cut, so dropped letters don't use up the length: "[ab]cdefg"
        // becomes "abcdef".
        string name = string.Concat(plan.Text("plan_name").Where(letter => letter is not ('[' or ']' or '{' or '}') && !char.IsControl(letter)));
        clean["plan_name"] = name.Length > LongestName ? name[..LongestName] : name;
        return clean;
    }
}
