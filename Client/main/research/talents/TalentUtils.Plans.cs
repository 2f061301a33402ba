using System.Text.Json;

namespace com.stonecrow.vyr.scenes.main;

// The player's plans: the one in use always holds the talents that he has.
public static partial class TalentUtils
{
    public const int MaxCustomTalentPlan = 8, OpenCustomTalentPlan = 2;

    private const string Command = "SET_TALENT_PLAN", UnlockCommand = "UNLOCK_TECH";
    private const int NameText = 100033;

    /// <summary>Of both factions and halves.</summary>
    private static List<CustomTalentPlanInfo> CustomTalentPlanInfos = [];

    /// <summary>The half that a place was asked for; null once it was answered. The answer doesn't say it, so there is one purchase at a time.</summary>
    private static TalentUnitType? m_boughtFor;
    private static bool m_isBuying;

    private static int Faction => ClientContext.ActiveProfile!.Fraction.Id;

    public static void UpdateTalentPlan(string json)
    {
        (m_boughtFor, m_isBuying) = (null, false);
        try
        {
            CustomTalentPlanInfos = json == "" ? [] : JsonSerializer.Deserialize<List<CustomTalentPlanInfo>>(json)!;
        }
        catch (JsonException error)
        {
            CustomTalentPlanInfos = [];
            SCDebug.Error("UpdateTalentPlan error " + error.Message);
        }
    }

    /// <summary>By their numbers. Makes those that everybody has; the first one begins with the present talents.</summary>
    public static List<CustomTalentPlanInfo> GetCustomTalentPlanInfos(TalentUnitType half)
    {
        var plans = PlansOf(half);
        if (plans.Count >= OpenCustomTalentPlan)
            return plans;
        while (PlansOf(half).Count < OpenCustomTalentPlan)
            CreateCustomTalentPlanInfo(half);
        plans = PlansOf(half);
        if (!plans.Exists(plan => plan.InUse))
            (plans[0].InUse, plans[0].UpgradeLevelIds) = (true, [.. LevelsOf((int)half)]);
        SendTalentPlan(false);
        return plans;
    }

    public static CustomTalentPlanInfo GetPlanInUse(TalentUnitType half) =>
        GetCustomTalentPlanInfos(half).Find(plan => plan.InUse) ?? GetCustomTalentPlanInfos(half)[0];

    public static void BuyTalentPlan(TalentUnitType half)
    {
        if (m_isBuying)
            return;
        (m_boughtFor, m_isBuying) = (half, true);
        Module.Send(UnlockCommand);
    }

    /// <summary>The answer may come when no page is open any more.</summary>
    public static void EndPurchase(bool isPaid)
    {
        if (isPaid && m_boughtFor is { } half)
        {
            CreateCustomTalentPlanInfo(half);
            SendTalentPlan(false);
        }
        (m_boughtFor, m_isBuying) = (null, false);
    }

    /// <summary>After a cut, which may have swallowed the question. If only the answer was late, it still counts.</summary>
    public static void StopAwaitingPurchase() => m_isBuying = false;

    public static List<TalRecommendMeta> GetTalRecommendMetas(TalentUnitType half)
    {
        ConfigManager.GetConfig<TalRecommendMeta>(ConfigManager.TalentPlans, out var plans);
        return [.. plans.Values.Where(plan => plan.Fraction == Faction && plan.unitType == half).OrderBy(plan => plan.id)];
    }

    /// <summary>Only when the server has agreed: until then the former plan is the one that the talents belong to.</summary>
    public static void ChangePlan(CustomTalentPlanInfo plan) => MainUI.Screen.Research.Apply((int)plan.UnitType, plan.UpgradeLevelIds, () =>
    {
        PlansOf(plan.UnitType).ForEach(other => other.InUse = other == plan);
        SendTalentPlan(false);
    });

    public static void RepacePlan(CustomTalentPlanInfo plan, TalRecommendMeta recommended, Action onReplaced)
    {
        if (plan.InUse)
            MainUI.Screen.Research.Apply((int)plan.UnitType, recommended.lvlIds, Replace);
        else
            Replace();

        void Replace()
        {
            (plan.Name, plan.UpgradeLevelIds) = (Texts.Expand(recommended.fullName), recommended.lvlIds);
            SendTalentPlan(false);
            onReplaced();
        }
    }

    public static void RenamePlan(CustomTalentPlanInfo plan, string name)
    {
        plan.Name = name;
        SendTalentPlan(true);
    }

    /// <summary>After each change of the talents.</summary>
    public static void UpdatePlanInfos(TalentUnitType half)
    {
        if (PlansOf(half).Find(plan => plan.InUse) is not { } plan || plan.UpgradeLevelIds.ToHashSet().SetEquals(LevelsOf((int)half)))
            return;
        plan.UpgradeLevelIds = [.. LevelsOf((int)half)];
        SendTalentPlan(false);
    }

    public static void SendTalentPlan(bool isRename) =>
        Module.Send(Command, ("talentPlan", JsonSerializer.Serialize(CustomTalentPlanInfos)), ("isRename", isRename));

    private static List<CustomTalentPlanInfo> PlansOf(TalentUnitType half) =>
        [.. CustomTalentPlanInfos.Where(plan => plan.Fraction == Faction && plan.UnitType == half).OrderBy(plan => plan.Id)];

    private static void CreateCustomTalentPlanInfo(TalentUnitType half)
    {
        var number = PlansOf(half).Count + 1;
        CustomTalentPlanInfos.Add(new CustomTalentPlanInfo { Id = number, Name = Texts.Get(NameText) + number, Fraction = Faction, UnitType = half });
    }
}
