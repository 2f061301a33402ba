namespace com.stonecrow.vyr.scenes.battle;

public static partial class ClientBuildingHelper
{
    public const int BuildingUnlimited = -1, BlueHQTypeId = 0, RedHQTypeId = 100;
    public static List<Contribution> FailContributions => throw Unbuilt.Yet;
    public static bool LimitExceeded => throw Unbuilt.Yet;
    public static bool IsWater(BuildingType type) => throw Unbuilt.Yet;
    public static int GetBandSize(BuildingType type) => throw Unbuilt.Yet;
    public static bool IsResearched(BuildingType type) => throw Unbuilt.Yet;
    public static int GetAvailableOnLevel(ClientBuilding building, UnitType unitType) => throw Unbuilt.Yet;
    public static bool IsUnitTypeExist(List<UnitType> unitTypes, UnitType unitType) => throw Unbuilt.Yet;
    public static bool isPrototypeOpened(Prototype prototype) => throw Unbuilt.Yet;
    public static void GetFilteredBuildings(IGUIBattleBuildingMatcher matcher, List<BuildingType> types) => throw Unbuilt.Yet;
    public static void GetFilterUnits(IGUIBattleUnitTypeMatcher matcher, List<UnitType> units, List<ClientBuilding> buildings, List<UnitType> notReadyUnits) => throw Unbuilt.Yet;
    public static int GetAllTrainingCount() => throw Unbuilt.Yet;
    public static int GetConstructBuildingCount() => throw Unbuilt.Yet;
    public static bool IsAccessibleLevelPrototype(BuildingLevelType level) => throw Unbuilt.Yet;
    public static bool IsBuildingLimitExceeded(ClientBuildingLevelTypeInfo info) => throw Unbuilt.Yet;
    public static int CalcBuildingCountLimit(BuildingLevelType level) => throw Unbuilt.Yet;
    public static int CalcBuildingsConstructed(int levelId) => throw Unbuilt.Yet;
    public static int CalcBuildingsByLevel(int levelId) => throw Unbuilt.Yet;
    public static int CalcBuildingsByLevelIncludeProcessed(BuildingType type, int level) => throw Unbuilt.Yet;
    public static int CalcNotApprovedBuildings(BuildingType type) => throw Unbuilt.Yet;
    public static int GetBuildingTypeCountOld(BuildingType type) => throw Unbuilt.Yet;
    public static int GetBuildingCountExceptWalls() => throw Unbuilt.Yet;
    public static int GetBuildingCount(BuildingType type) => throw Unbuilt.Yet;
    public static int GetCountBuildingsWithType(int type) => throw Unbuilt.Yet;
    public static string GetBuildingContributionFmt(BuildingLevelType level, int textId) => throw Unbuilt.Yet;
    public static bool IsRallyPointAllowed(ClientBuilding building) => throw Unbuilt.Yet;
    public static void ShowBuildingTips(string text, int counterId) => throw Unbuilt.Yet;
    public static void SetSelectionToUpgradeBuilding(ClientBuilding? building, bool showProcessStateTips) => throw Unbuilt.Yet;
    public static void NotReachedLevel(BuildingLevelType level) => throw Unbuilt.Yet;
    public static void SwitchToBuildingByUnitType(UnitType unitType) => throw Unbuilt.Yet;
    public static void SwitchToBuildingConstructPanel(UnitType unitType) => throw Unbuilt.Yet;
    public static void ShowBuildingRequired(BuildingType type, int level) => throw Unbuilt.Yet;
}
