/*
 * Works out from the own side's state what can be built, upgraded and trained.
 * IsAccessibleLevelPrototype joins the two conditions for a level: the building limit must leave
 * room, and the required buildings must be finished. The limit follows one of two sets of rules,
 * chosen by FeaturesForHQ5Balance. The counting methods differ in whether they include buildings
 * under construction, orders awaiting approval and upgrades, so choose among them with care. The
 * list methods add to the caller's lists without clearing them.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>What the own side may build and train, as the view knows it. It changes nothing in the battle.</summary>
public static partial class ClientBuildingHelper
{
    /// <summary>
    /// Has to be tested before comparing, as a count is at or above -1 in every case.
    /// </summary>
    public const int BuildingUnlimited = -1;

    /// <summary>Types whose number ends so are offered in developers' builds only.</summary>
    private const int UnreleasedKind = 6;

    /// <summary>
    /// The first three kinds have a limit of their own under the older rules; Unknown has none.
    /// </summary>
    public enum BuildingKind { ConstrYard, Barrack, Factory, Unknown }

    private static ClientBattleSideOwn Own => ClientBattleContext.OwnSide;

    public static bool IsWater(BuildingType type) => type.Type is BuildingType.BU_TYPE_SHIPYARD or BuildingType.BU_TYPE_NAVAL_TURRET;

    /// <summary>The cells around it that a building keeps free.</summary>
    public static int GetBandSize(BuildingType type) => type.Type == BuildingType.BU_TYPE_WALL ? 0 : 1;

    /// <summary>
    /// Looks at the first level alone; a type without levels isn't researched.
    /// </summary>
    public static bool IsResearched(BuildingType type) => type.Levels is [{ Available: BuildingLevelType.RESEARCHED }, ..];

    /// <summary>
    /// The range relies on the order of the type constants: a new type numbered between its ends
    /// becomes a Factory and falls under that limit.
    /// </summary>
    public static BuildingKind GetBuildingKind(BuildingType type) => type.Type switch
    {
        BuildingType.BU_TYPE_CONSTR_YARD => BuildingKind.ConstrYard,
        BuildingType.BU_TYPE_BARRACKS => BuildingKind.Barrack,
        >= BuildingType.BU_TYPE_SPECIAL_BARRACKS and <= BuildingType.BU_TYPE_AIR_FACTORY or BuildingType.BU_TYPE_SHIPYARD => BuildingKind.Factory,
        _ => BuildingKind.Unknown,
    };

    /// <summary>
    /// Depends on the present level, which must train at least one unit type.
    /// </summary>
    public static bool IsRallyPointAllowed(ClientBuilding building) =>
        building.PrototypeLevel.Barracks is { Count: > 0 } && building.Prototype.Type != BuildingType.BU_TYPE_NUCLEAR_SILO;

    public static int GetAvailableOnLevel(ClientBuilding building, UnitType unitType)
    {
        int level = FindLevel(building.Prototype, unitType);
        if (level < 0)
            SCDebug.Error("GetAvailableOnLevel::Unknown unitType");
        // An unknown type gives the highest number, so a comparison with a building's level can't
        // find it available.
        return level < 0 ? int.MaxValue : level;
    }

    public static bool IsUnitTypeExist(List<UnitType>? unitTypes, UnitType unitType) => unitTypes?.Contains(unitType) == true;

    /// <summary>Whether the player has researched a building level that trains this unit type.</summary>
    public static bool isPrototypeOpened(Prototype prototype) =>
        prototype is UnitType unit && ClientMainContext.BuildingPrototypes?.SelectMany(ResearchedUnits).Contains(unit) == true;

    public static void GetFilteredBuildings(IGUIBattleBuildingMatcher matcher, List<BuildingType> types)
    {
        // In these battles the headquarters isn't offered for building.
        bool hasOneHeadquarters = ClientBattleContext.Description?.BattleType is BattleTypes.ROOM or BattleTypes.RANKING;
        types.AddRange(OfferedBuildings().Where(type =>
            matcher.IsBuildingMatch(type) && !(hasOneHeadquarters && type.Type == BuildingType.BU_TYPE_HQ)));
    }

    /// <summary>Pairs of what can be trained now and where; and, once each, the researched unit types that no building trains yet.</summary>
    public static void GetFilterUnits(IGUIBattleUnitTypeMatcher matcher, List<UnitType> units, List<ClientBuilding> buildings, List<UnitType> notReadyUnits)
    {
        foreach (ClientBuilding building in Own.Buildings)
            foreach (UnitType type in building.PrototypeLevel.Barracks ?? [])
                if (Training.CanTrain(building, type) && matcher.IsUnitTypeMatch(type))
                {
                    units.Add(type);
                    buildings.Add(building);
                }
        // Except drops the types listed above and also repeats, which arise when several levels or
        // buildings train the same type. Types with price 0 are left out.
        notReadyUnits.AddRange(OfferedBuildings().SelectMany(ResearchedUnits).Where(type => type.Price != 0 && matcher.IsUnitTypeMatch(type)).Except(units));
    }

    /// <summary>
    /// Adds up units, not queue entries: entries of 3 and 2 give 5. Entries that the building can't
    /// train at present don't count.
    /// </summary>
    public static int GetAllTrainingCount()
    {
        int count = 0;
        foreach (ClientBuilding building in Own.Buildings)
            for (int i = 0; i < building.UnitTrainingQueue.Count; i++)
                if (Training.CanTrain(building, building.UnitTrainingQueue[i].Prototype))
                    count += building.UnitTrainingQueue[i].Count;
        return count;
    }

    /// <summary>
    /// The 0 is a filler for the value that Count passes on; the condition ignores it.
    /// </summary>
    public static int GetConstructBuildingCount() => Count(0, static (building, _) => building.Constructing);

    public static int GetBuildingCountExceptWalls() => Own.Buildings.Count - GetCountBuildingsWithType(BuildingType.BU_TYPE_WALL);

    /// <summary>
    /// Includes buildings at whatever level and those still under construction.
    /// </summary>
    public static int GetBuildingCount(BuildingType type) => Count(type, static (building, wanted) => building.Prototype == wanted);

    public static int GetCountBuildingsWithType(int type) => Count(type, static (building, wanted) => building.Prototype.Type == wanted);

    /// <summary>A building counts for every level that it has reached, not only for its present one.</summary>
    public static int CalcBuildingsByLevel(int levelId) => Own.BuildingsByLevelPrototype.GetValueOrDefault(levelId)?.Count ?? 0;

    /// <summary>
    /// Leaves out buildings under construction, so a requirement isn't met before the work is done.
    /// </summary>
    public static int CalcBuildingsConstructed(int levelId) =>
        Own.BuildingsByLevelPrototype.GetValueOrDefault(levelId)?.Count(static building => !building.Constructing) ?? 0;

    /// <summary>With those that are ordered or being upgraded to that level.</summary>
    public static int CalcBuildingsByLevelIncludeProcessed(BuildingType type, int level) => CalcBuildingsByLevel(type.Levels[level].Id)
        + (level == 0
            ? CalcNotApprovedBuildings(type)
            : Count(type.Levels[level - 1], static (building, below) => building.PrototypeLevel == below && building.Upgrading));

    /// <summary>
    /// Orders in this list aren't among the own buildings yet; without them a player could order
    /// past the limit before the first is approved.
    /// </summary>
    public static int CalcNotApprovedBuildings(BuildingType type)
    {
        int count = 0;
        foreach (NotApprovedBuildingInfo ordered in ClientBattleContext.NotApprovedBuildings.Values)
            if (ordered.Prototype == type)
                count++;
        return count;
    }

    public static int GetBuildingTypeCountOld(BuildingType type) => GetBuildingCount(type) + CalcNotApprovedBuildings(type);

    /// <summary>
    /// A level without a list of required buildings passes that part.
    /// </summary>
    public static bool IsAccessibleLevelPrototype(BuildingLevelType level) =>
        !IsBuildingLimitExceeded(InfoOf(level.Id)) && level.ParsedContribs?.TrueForAll(IsMet) != false;

    public static bool IsBuildingLimitExceeded(ClientBuildingLevelTypeInfo info)
    {
        // Here each level has its own limit, so upgrades are held back as well as new buildings.
        if (ClientBattleContext.Battle.FeaturesForHQ5Balance)
            return CalcBuildingCountLimit(info.LevelPrototype) is not BuildingUnlimited and var limit
                && CalcBuildingsByLevelIncludeProcessed(info.Prototype, info.Level) >= limit;
        // Under the older rules the limit applies to new buildings alone, so a level above 0 isn't
        // refused here.
        return info.Level == 0 && CheckBuildingLimitExceededOld(info.Prototype, GetBuildingKind(info.Prototype) switch
        {
            BuildingKind.ConstrYard => Own.BuildingLimitationsConstrYards,
            BuildingKind.Barrack => Own.BuildingLimitationsBarracks,
            BuildingKind.Factory => Own.BuildingLimitationsFactories,
            _ => BuildingUnlimited,
        });
    }

    /// <summary>
    /// Reaching the limit is enough, because the question is about one more: with limit 3, two
    /// buildings and one order already refuse it.
    /// </summary>
    public static bool CheckBuildingLimitExceededOld(BuildingType type, int limit) => limit != BuildingUnlimited && GetBuildingTypeCountOld(type) >= limit;

    /// <summary>How many buildings of the level the senior headquarters allows.</summary>
    public static int CalcBuildingCountLimit(BuildingLevelType level)
    {
        // A missing or empty list sets no limit.
        if (level.HqCount is not [var first, ..] limits)
            return BuildingUnlimited;
        // Without a headquarters nothing limited may be built, unless the entry for the lowest
        // headquarters level is unlimited.
        if (!Own.SeniorHeadquarter.IsAlive(out var headquarters))
            return first == BuildingUnlimited ? BuildingUnlimited : 0;
        // The headquarters' level is the index: with limits 1, 2, 4, level 1 allows 2, and level 3
        // lies beyond the end and has no limit.
        return headquarters.UpgradeLevel < limits.Length ? limits[headquarters.UpgradeLevel] : BuildingUnlimited;
    }

    private static bool IsMet(Contribution need) => CalcBuildingsConstructed(need.Id) >= need.Count;

    private static ClientBuildingLevelTypeInfo InfoOf(int levelId) => Own.BuildingPrototypesMap.GetValueEx(levelId);

    /// <summary>
    /// The index of the lowest level that trains the unit, or -1 if none does.
    /// </summary>
    private static int FindLevel(BuildingType type, UnitType unitType) => type.Levels.FindIndex(level => IsUnitTypeExist(level.Barracks, unitType));

    /// <summary>
    /// Leaves out quest buildings and unresearched types. The query runs anew each time it is
    /// walked through, so it follows the present state.
    /// </summary>
    private static IEnumerable<BuildingType> OfferedBuildings() => Own.BuildingPrototypes.Values.Where(type =>
        type.Category != BuildingType.BU_CATEGORY_QUEST && IsResearched(type)
        && !(ApplicationUtils.IsProduction && EntityUtils.NormalizeFactlessPrototypeId(type.Id) == UnreleasedKind));

    /// <summary>
    /// Looks at the researched levels, whatever level has been built, and can return a type more
    /// than once.
    /// </summary>
    private static IEnumerable<UnitType> ResearchedUnits(BuildingType type) =>
        type.Levels.Where(level => level.Available == BuildingLevelType.RESEARCHED).SelectMany(level => level.Barracks ?? []);

    /// <summary>Cards ask every frame, so nothing is captured.</summary>
    private static int Count<T>(T wanted, Func<ClientBuilding, T, bool> matches)
    {
        // Walks through the own buildings on each call; no count is kept that could fall behind
        // the battle.
        int count = 0;
        foreach (ClientBuilding building in Own.Buildings)
            if (matches(building, wanted))
                count++;
        return count;
    }
}
