namespace com.stonecrow.vyr.scenes.main;

/// <summary>The talents of the player's faction, and what he has made of them. What he has are the levels that his profile lists.</summary>
public static partial class TalentUtils
{
    public const int MaxTree = 3, MaxUnitPoint = 30;

    private static readonly string[] frames = ["tree_case_gree", "tree_case_blue", "tree_case_purple", "tree_case_orange"];

    private static Dictionary<int, int> LevelLinkResID = [];

    /// <summary>Row by row.</summary>
    public static OrderedDictionary<int, TalResMeta> TalResMetaDictionary { get; } = [];

    public static int CurMaxBuildingUnitTalentPoint { get; set; }
    public static int CurMaxFightUnitPointTalentPoint { get; set; }

    private static List<UpgradeLevel> Completed => ClientContext.ActiveProfile!.CompletedUpgrades;

    public static void UpdateLevelInfo(List<UpgradeLevel> levels) => ClientMainContext.AllUpgrades = levels.ToDictionary(level => level.Id);

    /// <summary>After the levels, which the talents look up.</summary>
    public static void UpdateTalResMeta(List<TalentResConfig> talents)
    {
        TalResMetaDictionary.Clear();
        foreach (var talent in talents)
            TalResMetaDictionary.Add(talent.Id, new TalResMeta(talent));
        LevelLinkResID = TalResMetaDictionary.Values.SelectMany(talent => talent.UpgradeLevels, (talent, level) => (level, talent))
            .ToDictionary(link => link.level.Id, link => link.talent.id);
    }

    public static TalResMeta? GetTalResMetaByID(int id) => TalResMetaDictionary.GetValueOrDefault(id);

    public static TalResMeta? GetTalResMetaByUpgradeLevelId(int levelId) => GetTalResMetaByID(LevelLinkResID.GetValueOrDefault(levelId));

    public static List<TalResMeta> GetTalResMetasByType(TalentSubType tree) => [.. TalResMetaDictionary.Values.Where(talent => talent.type == tree)];

    /// <summary>The first, second or third tree of a half.</summary>
    public static TalentSubType TreeOf(TalentUnitType half, int index) => (half == TalentUnitType.FIGHT_UNIT ? TalentSubType.LIGHT_EQUIPMENT : TalentSubType.MANAGEMENT_SYSTEM) + index;

    public static string GetItemQualityIconName(int quality) => quality >= 1 && quality <= frames.Length ? frames[quality - 1] : "";

    /// <summary>The unit or building that the talent improves.</summary>
    public static Prototype? GetEmberTypeByTalresMeta(TalResMeta talent) => talent.unitType == TalentUnitType.FIGHT_UNIT
        ? ClientMainContext.UnitPrototypes.Find(unit => unit.Id == talent.Config.Owner)
        : ClientMainContext.BuildingPrototypes.Find(building => building.Id == talent.Config.Owner);

    /// <summary>The points that are in the talent.</summary>
    public static int GetPointLevel(TalResMeta talent) => talent.UpgradeLevels.Count(IsLearned);

    public static UpgradeLevel? CalculateActiveUpgradeLevel(TalResMeta talent) => talent.UpgradeLevels.LastOrDefault(IsLearned);

    /// <summary>What the next point would bring; the last level of a full talent.</summary>
    public static UpgradeLevel CalculateNextUpgradeLevel(TalResMeta talent) => talent.UpgradeLevels[Math.Min(GetPointLevel(talent), talent.MaxPhase - 1)];

    public static int GetTalentPointBySubType(TalentSubType tree) => Completed.Count(level => GetTalResMetaByUpgradeLevelId(level.Id)?.type == tree);

    public static int CurFightUnitPoint => Completed.Count(level => level.UnitType == (int)TalentUnitType.FIGHT_UNIT);
    public static int CurBuildUnitPoint => Completed.Count(level => level.UnitType == (int)TalentUnitType.BUILD_UNIT);

    /// <summary>Points are left.</summary>
    public static bool IsFightRed => CurFightUnitPoint < CurMaxFightUnitPointTalentPoint;
    public static bool IsBuildRed => CurBuildUnitPoint < CurMaxBuildingUnitTalentPoint;

    public static int SpentPoints(TalentUnitType half) => half == TalentUnitType.FIGHT_UNIT ? CurFightUnitPoint : CurBuildUnitPoint;

    public static int AvailablePoints(TalentUnitType half) => half == TalentUnitType.FIGHT_UNIT ? CurMaxFightUnitPointTalentPoint : CurMaxBuildingUnitTalentPoint;

    /// <summary>Why the player can't do without this level; the server asks the same.</summary>
    public static TalentFault FindFaultWithout(UpgradeLevel level) => TalentRules.FindFault(
        [.. TalResMetaDictionary.Values.Where(talent => (int)talent.unitType == level.UnitType).Select(talent => talent.Config)],
        LevelsOf(level.UnitType).Where(id => id != level.Id).ToHashSet(), AvailablePoints((TalentUnitType)level.UnitType));

    /// <summary>A dot on the menu's tab while points are left.</summary>
    public static void SetRedState()
    {
        if (ClientMainContext.Screen.GUIDispatcher.GetMainWindowTab(GUIWindowType.Talent) is GUIMainWindowTabUpgrades tab)
            tab.SetRed(IsFightRed || IsBuildRed);
    }

    public static bool HasPointsLeft(TalentUnitType half) => half == TalentUnitType.FIGHT_UNIT ? IsFightRed : IsBuildRed;

    private static bool IsLearned(UpgradeLevel level) => Completed.Exists(learned => learned.Id == level.Id);

    private static IEnumerable<int> LevelsOf(int half) => Completed.Where(level => level.UnitType == half).Select(level => level.Id);
}
