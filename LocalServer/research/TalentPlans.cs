using System.Text.Json;
using com.stonecrow.vyr.content;

namespace LocalServer.Research;

/// <summary>Keeps the players' plans. Clients send the whole list after each change; it is made anew from what can be understood of it.</summary>
internal sealed class TalentPlans(World world, Laboratory laboratory)
{
    private const int FreePlans = 2, MostPlans = 8;
    private const int Price = 2000;
    private const int LongestName = 24;

    private readonly ResearchContent content = world.Content.Research;

    public void Register(Requests requests)
    {
        requests.Command("SET_TALENT_PLAN", Save);
        requests.Command("UNLOCK_TECH", Unlock);
        requests.Handle<UpgradeTemplateRequest, UpgradeTemplateAnswer>(Apply);
        world.DescribingLogin += (account, login) =>
        {
            account.TalentPlans = account.TalentPlans.ConvertAll(plan => FillWithTalents(plan, account.Profile));
            login["talentPlan"] = JsonSerializer.Serialize(account.TalentPlans);
        };
    }

    /// <summary>Clients send a plan only after the talent that has changed it, and may have ended between the two.</summary>
    private TalentPlan FillWithTalents(TalentPlan plan, PlayerProfile profile) => plan.InUse && plan.Fraction == profile.Fraction
        ? plan with { UpgradeLevelIds = [.. laboratory.TalentsOf(profile, plan.UnitType)] }
        : plan;

    /// <summary>Free and paid ones together; beyond those two of each faction and half.</summary>
    private static int CountPaid(IEnumerable<TalentPlan> plans) =>
        plans.GroupBy(plan => (plan.Fraction, plan.UnitType)).Sum(group => Math.Max(0, group.Count() - FreePlans));

    private JsonNode? Save(Player player, JsonNode parameters)
    {
        var plans = parameters.Form<List<TalentPlan>>("talentPlan").Where(IsPlan).DistinctBy(plan => (plan.Fraction, plan.UnitType, plan.Id)).Select(Clean).ToList();
        if (CountPaid(plans) > player.Account.PaidTalentPlans)
            throw new Refusal("Not all of these plans are paid for.");
        var inUse = plans.Where(plan => plan.InUse).DistinctBy(plan => (plan.Fraction, plan.UnitType)).ToList();
        player.Account.TalentPlans = plans.ConvertAll(plan => plan with { InUse = inUse.Contains(plan) });
        return null;
    }

    private static bool IsPlan(TalentPlan? plan) => plan is
    {
        Id: >= 1 and <= MostPlans, UpgradeLevelIds: not null, Name: not null,
        Fraction: Fraction.CONFEDERATION_ID or Fraction.RESISTANCE_ID, UnitType: TalentRules.UnitHalf or TalentRules.BuildingHalf,
    };

    private TalentPlan Clean(TalentPlan plan) => plan with
    {
        Name = TextMarkupFree(plan.Name),
        UpgradeLevelIds = [.. plan.UpgradeLevelIds.Distinct().Where(id => content.Find(id) is { } level && level.UnitType == plan.UnitType && content.IsOf(plan.Fraction, level))],
    };

    private static string TextMarkupFree(string name) => string.Concat(name.Where(letter => letter is not ('[' or ']' or '{' or '}') && !char.IsControl(letter)).Take(LongestName));

    /// <summary>The client doesn't say for which half, so a paid place counts wherever it is used.</summary>
    private JsonNode Unlock(Player player, JsonNode parameters)
    {
        var account = player.Account;
        if (CountPaid(account.TalentPlans) < account.PaidTalentPlans)
            return new JsonObject { ["result"] = true };
        if (account.Gold < Price)
            return new JsonObject { ["result"] = false };
        world.Balances.Add(account, Balance.Gold, -Price);
        account.PaidTalentPlans++;
        return new JsonObject { ["result"] = true };
    }

    /// <summary>Marks the plan that has these levels: a client that ends now would else write them over the former one.</summary>
    private UpgradeTemplateAnswer Apply(Player player, UpgradeTemplateRequest request)
    {
        var levels = (request.Template ?? []).ToHashSet();
        int fraction = player.Profile.Fraction;
        if (request.UnitType is not (TalentRules.UnitHalf or TalentRules.BuildingHalf))
        {
            laboratory.Grant(player, levels);
            return new UpgradeTemplateAnswer { Template = [.. levels] };
        }
        laboratory.Replace(player, request.UnitType, levels);
        var plans = player.Account.TalentPlans;
        if (plans.Find(plan => IsOfHalf(plan) && !plan.InUse && levels.SetEquals(plan.UpgradeLevelIds)) is { } chosen)
            player.Account.TalentPlans = [.. plans.Select(plan => IsOfHalf(plan) ? plan with { InUse = plan == chosen } : plan)];
        return new UpgradeTemplateAnswer { Template = [.. levels] };

        bool IsOfHalf(TalentPlan plan) => plan.Fraction == fraction && plan.UnitType == request.UnitType;
    }
}
