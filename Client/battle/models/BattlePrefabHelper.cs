namespace com.stonecrow.vyr.scenes.battle;

public static partial class BattlePrefabHelper
{
    public static ClientUnit CreateUnit(UnitType unitType, InstantiateLocation location, ClientBattleSide side) => throw Unbuilt.Yet;
    public static void DestroyUnit(IUnitTrainingLarva unit) => throw Unbuilt.Yet;
    public static Transform CreateBuilding(BuildingType? type, Point2i cell, short angle, out bool isBadModel, ClientBattleSide? side) => throw Unbuilt.Yet;
    public static Transform CreateBuilding(BuildingType? type, Point2i cell, float angle, out bool isBadModel) => throw Unbuilt.Yet;
    public static void DestroyBuilding(ClientBuilding building) => throw Unbuilt.Yet;
    public static void DestroyBuildingGround(ClientBuildingGround ground) => throw Unbuilt.Yet;
    public static void DestroyFlag(ClientFlag flag) => throw Unbuilt.Yet;
    public static void DestroyBonusBox(ClientBonusBox box) => throw Unbuilt.Yet;
    public static void DestroyCheckPoint(ClientCheckPoint checkPoint) => throw Unbuilt.Yet;
    public static void DestroyMine(ClientMine mine) => throw Unbuilt.Yet;
    public static void DestroyBullet(ClientBullet bullet) => throw Unbuilt.Yet;
    public static ClientBuildingGround? CreateBuildingGround(ClientBattleSide side, BuildingType type, BuildingLevelType level, Vector3 position, float angle, ClientBuildingVisibleState visibleState) => throw Unbuilt.Yet;
    public static ClientBuildingGround? CreateBuildingGround(ClientBuilding building) => throw Unbuilt.Yet;
    public static ClientBuildingGround? CreateBuildingUpgradeGround(ClientBuilding building) => throw Unbuilt.Yet;
    public static void FreeBuildingGround(ClientBuildingGround ground) => throw Unbuilt.Yet;
    public static void UpgradeBuilding(Transform model, int newLevel) => throw Unbuilt.Yet;
    public static SceneObject[] CreateBuildingGhost(IReadOnlyList<Renderer> renderers, bool onlyActive) => throw Unbuilt.Yet;
    public static SceneObject CreateFlag(Transform parent, Point2i cell, ClientFlagModelType model) => throw Unbuilt.Yet;
    public static SceneObject CreateBonusBox(Transform parent, Point2i cell, ClientEventObjectModelType model, bool isWater) => throw Unbuilt.Yet;
    public static SceneObject CreateCheckPoint(Transform parent, Point2i cell, ClientEventObjectModelType model, bool isWater) => throw Unbuilt.Yet;
    public static SceneObject? CreateEventObject(ClientEventObjectModelType model, bool isWater, Transform parent, Vector3 position) => throw Unbuilt.Yet;
    public static void LoadFacade(int facadeId, Transform parent, int typeId) => throw Unbuilt.Yet;
    public static void LoadFacade(FacadeMeta? meta, Transform parent, int typeId) => throw Unbuilt.Yet;
}
