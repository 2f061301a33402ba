/*
 * Creates the models of units, buildings and the grounds beneath them, and removes these and other
 * battle objects. Templates come from the battle's loader or from the screen's lists, and EntityOf
 * sees to it that units and grounds carry their entity component. Units are instantiated through
 * the pool while buildings and grounds are plain clones, and their Destroy methods follow that
 * split. Pool, loader and screen are read from ClientBattleContext at each use, so the battle's
 * context has to be set up first.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Puts models on the field and takes them away. A missing model is reported and gets a stand-in: it never stops the battle.</summary>
public static partial class BattlePrefabHelper
{
    /// <summary>The Confederation's grounds float.</summary>
    private const float HeightAboveWater = 0.3f;

    private static GameObjectPoolController Pool => ClientBattleContext.PoolController;

    private static BattlePrefabLoaderContext Loader => ClientBattleContext.PrefabLoaderContext;

    /// <summary>
    /// Falls back in two steps: the default unit replaces a missing template, and an empty object
    /// named "unit" replaces a model that couldn't be instantiated. Either way the unit is marked
    /// as a bad model, and the caller gets a unit, not null.
    /// </summary>
    public static ClientUnit CreateUnit(UnitType unitType, InstantiateLocation location, ClientBattleSide side)
    {
        var prefab = Loader.GetUnitPrefabs(unitType, side).Model;
        var isBadModel = prefab == null;
        if (isBadModel)
        {
            ReportMissing("CreateUnit::The unit prefab is not found", CEParamNameI.UnitPrototypeId, unitType.Id, unitType.ModelName);
            prefab = BattlePrefabLoaderContext.LoadPrefab(BattlePrefabLoaderContext.DefaultUnitPrefabName, unitType.Id);
        }
        var model = prefab == null ? null : Pool.Instantiate(prefab, location);
        if (model == null)
        {
            ReportMissing("CreateUnit::The unit is not instantiated", CEParamNameI.UnitPrototypeId, unitType.Id, unitType.ModelName);
            (model, isBadModel) = (new("unit"), true);
        }
        Loader.SetTexture(model, unitType, side);
        var unit = EntityOf<ClientUnit>(model);
        if (isBadModel)
            unit.SetIsBadModel();
        return unit;
    }

    public static Transform CreateBuilding(BuildingType? type, Point2i cell, short angle, out bool isBadModel, ClientBattleSide? side) =>
        CreateBuilding(type, cell, angle, out isBadModel);

    /// <param name="cell">That of its corner.</param>
    public static Transform CreateBuilding(BuildingType? type, Point2i cell, float angle, out bool isBadModel)
    {
        // Without a type the footprint is one cell. Half the size leads from the corner to the
        // centre: W 2 and H 3 give the size (2, 1, 3), so the point moves by 1 in x and 1.5 in z
        // before it is set on the surface.
        var size = new Vector3(type?.W ?? 1, 1, type?.H ?? 1);
        var position = BattleMap3DUtils.GetPointOnSurface(BattleMap3DUtils.CellToCellWorldPoint(cell) + size / 2);
        var prefab = type == null ? null : Loader.GetBuildingPrefabs(type).Model;
        isBadModel = prefab == null;
        if (prefab != null)
            return SceneObject.Clone(prefab, position, BattleMap3DUtils.Orientate(angle)).Transform;
        ReportMissing("CreateBuilding::The building prefab is not found", CEParamNameI.BuildingPrototypeId, type?.Id ?? -1, type?.ModelName);
        var model = CreateBlock(null, position, size).Transform;
        // CreateBlock places the block unrotated, so the turn that a real model gets while it is
        // cloned is added here.
        model.Rotation = BattleMap3DUtils.Orientate(angle);
        return model;
    }

    public static ClientBuildingGround? CreateBuildingGround(
        ClientBattleSide side, BuildingType type, BuildingLevelType level, Vector3 position, float angle, ClientBuildingVisibleState visibleState)
    {
        // The ground's template is picked by width alone, so it fits only a building that is as
        // deep as it is wide.
        SCDebug.AssertFmt(
            type.W == type.H, "CreateBuildingGround::Building is not square dimensions (buildingPrototypeId={0}, width={1}, height={2})", type.Id,
            type.W, type.H);
        if (!FindGroundPrefab(type).IsAlive(out var prefab))
            return null;
        var isOnSurface = BattleMap3DUtils.RaycastDownOnSurface(position.X, position.Z, out var hit);
        // The hit is tested first, because only a hit has a collider whose layer can be read. A
        // Confederation ground over water at height 0 ends up at 0.3; other grounds aren't raised.
        var floats = isOnSurface && BattleEntityUtils.IsConfederation(side) && hit.Collider!.SceneObject.Layer == LayerManager.LayerWater;
        var model = SceneObject.Clone(
            prefab, hit.Point + Vector3.UnitY * (floats ? HeightAboveWater : 0), BattleMap3DUtils.Orientate(angle), ClientBattleContext.Screen.BuildingsNode);
        var ground = EntityOf<ClientBuildingGround>(model);
        ground.Initiate(side, type, level);
        ground.Birth(visibleState);
        return ground;
    }

    public static ClientBuildingGround? CreateBuildingGround(ClientBuilding building) => CreateGroundUnder(building, building.PrototypeLevel);

    /// <summary>
    /// The building must have a next level, since the ground is made for that one.
    /// </summary>
    public static ClientBuildingGround? CreateBuildingUpgradeGround(ClientBuilding building) => CreateGroundUnder(building, building.PrototypeLevelNext!);

    public static void UpgradeBuilding(Transform model, int newLevel)
    {
        if (model.GetComponent<ClientBuildingUpgradeLevelTransformer>().IsAlive(out var transformer))
            transformer.ToSetLevel(newLevel, true);
    }

    /// <summary>Still copies of what is drawn: all that the player remembers of a building under the fog.</summary>
    public static SceneObject[] CreateBuildingGhost(IReadOnlyList<Renderer> renderers, bool onlyActive) =>
        [.. renderers.Where(renderer => renderer.Enabled && (!onlyActive || renderer.SceneObject.ActiveInHierarchy)).Select(CreateGhost)];

    /// <summary>The entity on a new model; a template needn't carry it.</summary>
    public static T EntityOf<T>(SceneObject model) where T : ClientEntity
    {
        // An entity that the template carries is returned as it is; Create() is called here only
        // on one that was just added.
        if (model.GetComponent<T>().IsAlive(out var entity))
            return entity;
        entity = model.AddComponent<T>();
        entity.Create();
        return entity;
    }

    /// <summary>
    /// The object may have come through the pool or be the bare one that CreateUnit makes as a last
    /// resort, so it isn't sent to DestroyWithoutPool.
    /// </summary>
    public static void DestroyUnit(IUnitTrainingLarva unit) => Pool.DestroyUnknown(unit.GameObjectCache);

    /// <summary>
    /// The bullet must carry flash settings, which do the removing in place of the pool.
    /// </summary>
    public static void DestroyBullet(ClientBullet bullet) => bullet.GetComponent<AbstractFlashPrefabSettings>()!.FlashDestroy();

    public static void DestroyBuilding(ClientBuilding building) => Pool.DestroyWithoutPool(building.SceneObject);

    public static void DestroyBuildingGround(ClientBuildingGround ground) => Pool.DestroyWithoutPool(ground.SceneObject);

    public static void DestroyFlag(ClientFlag flag) => Pool.DestroyWithoutPool(flag.SceneObject);

    public static void DestroyBonusBox(ClientBonusBox box) => Pool.DestroyWithoutPool(box.SceneObject);

    public static void DestroyCheckPoint(ClientCheckPoint checkPoint) => Pool.DestroyWithoutPool(checkPoint.SceneObject);

    public static void DestroyMine(ClientMine mine) => Pool.DestroyWithoutPool(mine.SceneObject);

    public static void FreeBuildingGround(ClientBuildingGround ground)
    {
        // Comes first, while the ground's object still exists.
        ground.Free();
        DestroyBuildingGround(ground);
    }

    private static ClientBuildingGround? CreateGroundUnder(ClientBuilding building, BuildingLevelType level)
    {
        var ground = CreateBuildingGround(building.Side, building.Prototype, level, building.Transform.Position, building.Angle, building.VisibleState);
        if (ground != null)
            ground.SetBuilding(building);
        return ground;
    }

    /// <summary>
    /// The lists are ordered by width: width 1 is at index 0, width 3 at index 2. An unknown
    /// fraction or a width outside the list, 0 included, is reported and gives null.
    /// </summary>
    private static SceneObject? FindGroundPrefab(BuildingType type)
    {
        var screen = ClientBattleContext.Screen;
        var prefabs = type.Fraction.Id switch
        {
            1 => screen.BuildingGroundPrefabsF1,
            2 => screen.BuildingGroundPrefabsF2,
            3 => screen.BuildingGroundPrefabsF3,
            _ => null,
        };
        if (prefabs == null)
            SCDebug.Error("CreateBuildingGround::Fraction is not valid", new ClientEventPairList { { CEParamNameI.FractionId, type.Fraction.Id } });
        else if (!prefabs.IsValidIndex(type.W - 1))
            SCDebug.Error("CreateBuildingGround::Building has not invalid sizes",
                new ClientEventPairList { { CEParamNameI.Width, (int)type.W }, { CEParamNameI.Size, prefabs.Length } });
        else
            return prefabs[type.W - 1];
        return null;
    }

    private static SceneObject CreateGhost(Renderer renderer)
    {
        // Under the same parent and with keepWorld false, the copy keeps the local placement and
        // so covers its source.
        var ghost = SceneObject.Clone(renderer.SceneObject, renderer.Transform.Parent, keepWorld: false);
        ghost.Name = "ghost_" + renderer.Name;
        // CreateBuildingGhost passes inactive objects too when onlyActive is false, and their
        // copies have to be seen as well.
        ghost.SetActive(true);
        return ghost;
    }

    private static SceneObject CreateBlock(Transform? parent, Vector3 position, Vector3 size)
    {
        // The default building must be loadable, as nothing replaces it in turn.
        var block = SceneObject.Clone(Assets.Load<SceneObject>(BattlePrefabLoaderContext.DefaultBuildingPrefabName)!, position, Quaternion.Identity, parent);
        block.Transform.LocalScale = size;
        return block;
    }

    private static void ReportMissing(string message, CEParamNameI idName, int typeId, string? prefabName) =>
        SCDebug.Error(message, new ClientEventPairList { { idName, typeId }, { CEParamNameS.PrefabName, prefabName } });
}
