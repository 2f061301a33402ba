/*
 * Finds the templates of units, buildings, fires and mines by the names in their types, and keeps
 * the results until Clear(). The Get methods look in a dictionary keyed by type id and load on the
 * first request; the fire and mine classes load their whole set while they are constructed.
 * Loading goes through LoadPrefab, which turns an empty name, an asset of the wrong kind or an
 * exception into null, so users of the templates must expect null. SetTexture keeps its skin
 * materials in a similar way, by texture name.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>
/// The wrapper lets a miss be remembered: no entry means not yet looked for, while an entry with a
/// null Model means looked for and not found.
/// </summary>
public sealed record ClientUnitPrefabs(SceneObject? Model);

public sealed record ClientBuildingPrefabs(SceneObject? Model);

/// <summary>The effects of one kind of fire. Of the effects in one cell, those of the greatest power stay.</summary>
public sealed class ClientFirePrefabs
{
    public readonly SceneObject? ShotStart, Fire, Bullet, BoomGround, BoomInfantry, BoomVehicle, BoomShip, BoomBuilding, BoomWater, BoomAir, Funnel;
    /// <summary>
    /// Each is -1 when its effect is missing or has no explosion settings.
    /// </summary>
    public readonly int PowerShotStart, PowerFire, PowerBoomGround, PowerBoomInfantry, PowerBoomVehicle,
        PowerBoomShip, PowerBoomBuilding, PowerBoomWater, PowerBoomAir, PowerFunnel;

    public ClientFirePrefabs(FireType type)
    {
        // A fire without a bullet name still asks for a template, unlike the other effects, which
        // stay null when they have no name.
        Bullet = BattlePrefabLoaderContext.LoadPrefab(string.IsNullOrEmpty(type.PrefBullet) ? "bul_empty" : type.PrefBullet, type.Id);
        (ShotStart, PowerShotStart) = Load(type.PrefShootStart);
        (Fire, PowerFire) = Load(type.PrefFire);
        (BoomGround, PowerBoomGround) = Load(type.PrefBoomGround);
        // Hits on infantry show no explosion.
        (BoomInfantry, PowerBoomInfantry) = Load(null);
        (BoomVehicle, PowerBoomVehicle) = Load(type.PrefBoomVehicle);
        (BoomShip, PowerBoomShip) = Load(type.PrefBoomShip);
        (BoomBuilding, PowerBoomBuilding) = Load(type.PrefBoomBuilding);
        (BoomWater, PowerBoomWater) = Load(type.PrefBoomWater);
        (BoomAir, PowerBoomAir) = Load(type.PrefBoomAir);
        (Funnel, PowerFunnel) = Load(type.PrefFunnel);

        (SceneObject?, int) Load(string? name) => BattlePrefabLoaderContext.LoadEffect(name, type.Id);
    }
}

public sealed class ClientMinePrefabs
{
    /// <summary>
    /// A field is null when the type gives no name for it or the loading failed; no default
    /// replaces it.
    /// </summary>
    public readonly SceneObject? Prefab, PrefabPlacing, Boom, Funnel;
    public readonly int PowerBoom, PowerFunnel;

    public ClientMinePrefabs(MineType type)
    {
        Prefab = BattlePrefabLoaderContext.LoadPrefab(type.Prefab, type.Id);
        PrefabPlacing = BattlePrefabLoaderContext.LoadPrefab(type.PrefPlacing, type.Id);
        (Boom, PowerBoom) = BattlePrefabLoaderContext.LoadEffect(type.PrefBoom, type.Id);
        (Funnel, PowerFunnel) = BattlePrefabLoaderContext.LoadEffect(type.PrefFunnel, type.Id);
    }
}

/// <summary>The templates that the types of one battle name. Each is looked for once; what is missing stays empty.</summary>
public sealed class BattlePrefabLoaderContext
{
    public const string DefaultUnitPrefabName = "default/default_unit", DefaultBuildingPrefabName = "default/default_building";

    private readonly Dictionary<int, ClientUnitPrefabs> m_units = new(48);
    private readonly Dictionary<int, ClientBuildingPrefabs> m_buildings = new(48);
    private readonly Dictionary<int, ClientFirePrefabs> m_fires = new(64);
    private readonly Dictionary<int, ClientMinePrefabs> m_mines = new(4);
    private readonly Dictionary<string, Material> m_skinMaterials = [];

    /// <summary>
    /// The id serves only the reports. An asset that simply isn't found gives null without a report
    /// from here; callers such as CreateUnit report it themselves.
    /// </summary>
    public static SceneObject? LoadPrefab(string? name, int typeId)
    {
        if (string.IsNullOrEmpty(name))
            return null;
        try
        {
            var prefab = Assets.Load<SceneObject>(name);
            // The second load, as any engine object, tells an asset of another kind from one that
            // isn't there.
            if (prefab == null && Assets.Load<EngineObject>(name).IsAlive(out var other))
                SCDebug.Error("BattlePrefabLoaderContext::Prefab is not GameObject", new ClientEventPairList
                {
                    { CEParamNameI.PrototypeId, typeId }, { CEParamNameS.PrefabName, name }, { CEParamNameS.Class, other.GetType().Name },
                });
            return prefab;
        }
        catch (Exception error)
        {
            SCDebug.Exception("BattlePrefabLoaderContext::Exception while loading prefab",
                new ClientEventPairList { { CEParamNameI.PrototypeId, typeId }, { CEParamNameS.PrefabName, name } }, error);
            return null;
        }
    }

    /// <summary>-1 for what isn't an explosion.</summary>
    public static int GetExplosionPower(SceneObject? prefab) =>
        prefab != null && prefab.GetComponent<ExplosionPrefabSettings>().IsAlive(out var settings) ? settings.Power : -1;

    /// <summary>A type without a skin wears its plain model.</summary>
    public ClientUnitPrefabs GetUnitPrefabs(UnitType type, ClientBattleSide? side) =>
        m_units.GetValueOrDefault(type.Id)
            ?? (m_units[type.Id] = new(LoadPrefab(BattleDataUtils.GetSkinMeta(type, side)?.battleSkinModel ?? type.ModelName, type.Id)));

    public ClientBuildingPrefabs GetBuildingPrefabs(BuildingType type) =>
        m_buildings.GetValueOrDefault(type.Id) ?? (m_buildings[type.Id] = new(LoadPrefab(type.ModelName, type.Id)));

    public ClientFirePrefabs GetFirePrefabs(FireType type) => m_fires.GetValueOrDefault(type.Id) ?? (m_fires[type.Id] = new(type));

    public ClientMinePrefabs GetMinePrefabs(MineType type) => m_mines.GetValueOrDefault(type.Id) ?? (m_mines[type.Id] = new(type));

    /// <summary>Dresses a unit in the texture of its side's skin, if that has one.</summary>
    public void SetTexture(SceneObject unit, UnitType type, ClientBattleSide? side)
    {
        var name = BattleDataUtils.GetSkinMeta(type, side)?.battleSkinTexture;
        if (string.IsNullOrEmpty(name))
            return;
        // Inactive children are included, so that parts shown later wear the skin too.
        foreach (var renderer in unit.GetComponentsInChildren<Renderer>(true))
        {
            // The first renderer met under a texture name supplies the material to copy, so it
            // must have one. The copy then serves the unit's other renderers and later units with
            // that texture, and a change to it shows on them all.
            if (!m_skinMaterials.TryGetValue(name, out var material))
                m_skinMaterials.Add(name, material = new(renderer.SharedMaterial!) { MainTexture = Assets.Load<Texture>(name), Name = name });
            renderer.SharedMaterial = material;
        }
    }

    /// <summary>
    /// Misses are forgotten too, so the next request looks for a type again.
    /// </summary>
    public void Clear()
    {
        m_units.Clear();
        m_buildings.Clear();
        m_fires.Clear();
        m_mines.Clear();
        m_skinMaterials.Clear();
    }

    /// <summary>
    /// An empty name ends as (null, -1).
    /// </summary>
    internal static (SceneObject? Prefab, int Power) LoadEffect(string? name, int typeId)
    {
        var prefab = LoadPrefab(name, typeId);
        return (prefab, GetExplosionPower(prefab));
    }
}
