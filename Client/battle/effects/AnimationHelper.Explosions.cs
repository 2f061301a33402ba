/*
 * Turns hits, strikes, mine blasts and destroyed entities into explosions and into the craters or
 * debris they leave. The public methods find the battle cell of the point, pick prefabs by target
 * type and surface, and give up when there is no cell. Unless an impact is a mere particle burst,
 * they end in InternalCreateExplosionAnimation, which first asks the power test for room in the
 * cell and only then makes the object. Explosions and funnels are tested separately, by the
 * effects that the cell lists for that flash type.
 */
namespace com.stonecrow.vyr.scenes.battle.effects;

/// <summary>
/// The two bits are independent: either may be asked for alone, and a missing explosion prefab
/// doesn't stop the funnel.
/// </summary>
[Flags]
public enum ExplodeAndFunnelAnimationStyles { None = 0, ExplodeEnable = 1, FunnelEnable = 2 }

// Explosions, craters and debris. A cell shows only its strongest, and only a few of those.
public static partial class AnimationHelper
{
    private const string BulletExplosion = nameof(CreateBulletExplodeAndFunnelAnimation), ExplosionPrefab = "Explosion prefab";

    public static void CreateBulletExplodeAndFunnelAnimation(ClientBullet bullet, int targetType, Vector3 point, Quaternion hitRotation,
        ExplodeAndFunnelAnimationStyles styles)
    {
        if (bullet.Prototype.Visual is not { } fireType)
        {
            SCDebug.ErrorContext(BulletExplosion + "::The 'Visual' field of the weapon prototype is not defined",
                new ClientEventPairList { { CEParamNameI.WeaponPrototypeId, bullet.Prototype.Id } }, bullet);
            return;
        }
        // Cheap refusals come first, so a shot that isn't shown costs neither a prefab lookup nor
        // a ray.
        if (!Explodes(fireType, bullet.ShootIndex) || GetBattleCell(point, false) is not { } cell)
            return;
        // Only reported. A type that no case below names gets no ray and no boom, so nothing is
        // shown for it.
        if (targetType is < BulletTargetType.INFANTRY or > BulletTargetType.AIR)
            SCDebug.ErrorContext($"{BulletExplosion}::Invalid target type (targetType={targetType}, bulletId={bullet.Id})", bullet);
        var prefabs = ClientBattleContext.PrefabLoaderContext.GetFirePrefabs(fireType);
        var hasFunnel = HasFunnel(styles) && prefabs.Funnel != null;
        // The ray is cast only if its answer matters. Infantry has one boom for all surfaces and
        // needs it just for the funnel; a vehicle or ship also needs it when its two booms differ;
        // territory needs it to tell water from ground. Aircraft, air and building hits go
        // without, and so leave no funnel.
        var needsSurface = targetType switch
        {
            BulletTargetType.INFANTRY => hasFunnel,
            BulletTargetType.VEHICLE or BulletTargetType.SHIP => hasFunnel || prefabs.BoomVehicle != prefabs.BoomShip,
            _ => targetType == BulletTargetType.TERRITORY,
        };
        // Without a ray the layer is 0, which PickBoom reads as an unknown surface and the funnel
        // test below refuses.
        var (surface, layer) = needsSurface ? BulletExplodeAndFunnelRaycast(bullet, targetType, point) : default;
        if (HasExplosion(styles) && PickBoom(prefabs, targetType, layer).IsAlive(out var boom))
            CreateImpact(bullet, point, bullet.Transform.Rotation, hitRotation, boom, cell, FlashType.Explosion);
        // The explosion stays at the point of the hit, but the funnel goes to the surface that the
        // ray found below it, and only on terrain.
        if (hasFunnel && layer == LayerManager.LayerTerrain)
            CreateImpact(bullet, surface, Quaternion.Identity, Quaternion.Identity, prefabs.Funnel!, cell, FlashType.Funnel);
    }

    /// <summary>A strike that no bullet has brought. It is made off the screen too.</summary>
    public static SceneObject? CreateCustomExplodeAndFunnelAnimation(ClientBattleSide side, Vector3 point, FireType fireType, int targetType,
        ExplodeAndFunnelAnimationStyles styles, int shootIndex)
    {
        if (!Explodes(fireType, shootIndex) || GetBattleCell(point, true) is not { } cell)
            return null;
        var prefabs = ClientBattleContext.PrefabLoaderContext.GetFirePrefabs(fireType);
        // The surface is looked up for territory alone. A point where the ray finds nothing counts
        // as terrain here, so it still gets the ground boom.
        var layer = targetType != BulletTargetType.TERRITORY ? 0 : IsWater(point) ? LayerManager.LayerWater : LayerManager.LayerTerrain;
        var boom = HasExplosion(styles) ? PickBoom(prefabs, targetType, layer) : null;
        if (HasExplosion(styles) && boom == null)
            SCDebug.Error($"CreateCustomExplodeAndFunnelAnimation::The name of the boom prefab is not defined (fireTypeId={fireType.Id}, targetType={targetType})");
        // Stays null when the cell refuses the explosion or when it is a mere particle burst, so a
        // null result doesn't mean that nothing was shown.
        var explosion = boom != null ? CreateImpact(side, point, Quaternion.Identity, Quaternion.Identity, boom, cell, FlashType.Explosion) : null;
        // Here layer 0 passes, unlike with bullets: a strike on infantry or a building leaves a
        // funnel without a look at the surface.
        if (HasFunnel(styles) && layer != LayerManager.LayerWater && targetType is not (BulletTargetType.AIRCRAFT or BulletTargetType.AIR))
            CreateFunnel(side, BattleMap3DUtils.GetPointOnSurfaceFast(point), Quaternion.Identity, prefabs.Funnel, cell);
        return explosion;
    }

    public static void CreateMineExplodeAndFunnelAnimation(ClientMine mine, ExplodeAndFunnelAnimationStyles styles)
    {
        var (point, rotation) = (mine.Transform.Position, mine.Transform.Rotation);
        if (GetBattleCell(point, false) is not { } cell)
            return;
        var prefabs = ClientBattleContext.PrefabLoaderContext.GetMinePrefabs(mine.Prototype);
        // The missing prefab is an error only if an explosion was asked for, and the funnel below
        // is made either way.
        if (HasExplosion(styles) && prefabs.Boom == null)
            SCDebug.ErrorContext($"CreateMineExplodeAndFunnelAnimation::The name of the boom prefab is not defined (minePrototypeId={mine.Prototype.Id})",
                mine);
        else if (HasExplosion(styles))
            InternalCreateExplosionAnimation(mine, point, rotation, Quaternion.Identity, prefabs.Boom, cell, FlashType.Explosion);
        if (HasFunnel(styles))
            CreateFunnel(mine, BattleMap3DUtils.GetPointOnSurfaceFast(point), rotation, prefabs.Funnel, cell);
    }

    public static void CreateEntityExplodeAndDebrisAnimation(IEntityPrototypical entity, SceneObject? explosionPrefab, SceneObject? debrisPrefab)
    {
        var (point, rotation) = (entity.TransformCache.Position, entity.TransformCache.Rotation);
        if (GetBattleCell(point, false) is not { } cell)
            return;
        // The explosion may be refused by the cell, and its positioner is optional. Only when both
        // exist is the explosion tied to the entity's transform.
        if (explosionPrefab != null &&
            InternalCreateExplosionAnimation(entity, point, rotation, rotation, explosionPrefab, cell, FlashType.Explosion).IsAlive(out var explosion) &&
            GetSettings<FlashPositionerOnEntity>(entity, explosion, ExplosionPrefab, GetterComponentOption.NotNecessarily).IsAlive(out var positioner))
            positioner.Initiate(entity.EntityReference, entity.TransformCache);
        // Debris goes in as a funnel, so it competes with craters for the room in the cell, not
        // with the explosion just made.
        CreateFunnel(entity, point, rotation, debrisPrefab, cell);
    }

    public static SceneObject? CreateExplodeAnimation(IEntityPrototypical entity, Vector3 point, Quaternion rotation, SceneObject? prefab) =>
        GetBattleCell(point, true) is { } cell
            ? InternalCreateExplosionAnimation(entity, point, rotation, Quaternion.Identity, prefab, cell, FlashType.Explosion)
            : null;

    /// <summary>Makes room for an effect of that power, unless a stronger one is there.</summary>
    internal static bool IsPowerFlashTestPassed(ClientBattleCell cell, FlashType flashType, int power)
    {
        // This test destroys effects to make room, so call it only when the new one is about to be
        // made.
        var effects = ExplosionPrefabSettings.EffectsOf(cell, flashType);
        if (power == ExplosionPrefabSettings.PowerFlashTestDisabled || effects is not [var oldest, ..])
            return true;
        // Comparing with the first is enough: weaker newcomers are refused and stronger ones clear
        // the list, so effects that passed this comparison share one power. With a limit of 3 and
        // three effects of power 5, a 4 is refused, another 5 ends the oldest, and a 6 ends all
        // three.
        if (power < oldest.Power)
            return false;
        var optimizator = BattleOptimizator.EffectOptimizator;
        if (power > oldest.Power)
            DestroyAllEffects(effects);
        else if (effects.Count >= (flashType == FlashType.Funnel ? optimizator.MaxCellEffectFunnelCount : optimizator.MaxCellEffectExplosionCount))
            oldest.FlashDestroy();
        return true;
    }

    /// <summary>Each takes itself out of the list.</summary>
    private static void DestroyAllEffects(List<ExplosionPrefabSettings> effects)
    {
        // Runs backwards because a removal moves up the entries behind it; counting upwards would
        // skip some.
        for (var i = effects.Count - 1; i >= 0; i--)
            effects[i].FlashDestroy();
    }

    private static bool HasExplosion(ExplodeAndFunnelAnimationStyles styles) => (styles & ExplodeAndFunnelAnimationStyles.ExplodeEnable) != 0;

    private static bool HasFunnel(ExplodeAndFunnelAnimationStyles styles) => (styles & ExplodeAndFunnelAnimationStyles.FunnelEnable) != 0;

    /// <summary>Of some salvos only one shot is shown to burst.</summary>
    private static bool Explodes(FireType fireType, int shootIndex) => fireType.Boom_style <= 0 || fireType.Boom_style == shootIndex;

    /// <summary>
    /// No hit, or a hit without a collider, is not water.
    /// </summary>
    private static bool IsWater(Vector3 point) => BattleMap3DUtils.RaycastDownOnSurfaceFast(point.X, point.Z, out var hit) &&
        hit.Collider != null && hit.Collider.SceneObject.Layer == LayerManager.LayerWater;

    /// <summary>
    /// The rows are tried from the top, so the water case of a vehicle must stand before the
    /// general one. On an unknown surface, layer 0, a vehicle gets its own boom and a ship gets the
    /// ship's, while territory gets none.
    /// </summary>
    private static SceneObject? PickBoom(ClientFirePrefabs prefabs, int targetType, int surfaceLayer) => (targetType, surfaceLayer) switch
    {
        (BulletTargetType.INFANTRY, _) => prefabs.BoomInfantry,
        (BulletTargetType.VEHICLE, LayerManager.LayerWater) or (BulletTargetType.SHIP, not LayerManager.LayerTerrain) => prefabs.BoomShip,
        (BulletTargetType.VEHICLE or BulletTargetType.SHIP, _) => prefabs.BoomVehicle,
        (BulletTargetType.AIRCRAFT or BulletTargetType.AIR, _) => prefabs.BoomAir,
        (BulletTargetType.BUILDING, _) => prefabs.BoomBuilding,
        (BulletTargetType.TERRITORY, LayerManager.LayerWater) => prefabs.BoomWater,
        (BulletTargetType.TERRITORY, LayerManager.LayerTerrain) => prefabs.BoomGround,
        _ => null,
    };

    /// <summary>The surface below a point; layer 0 when there is none.</summary>
    private static (Vector3 Point, int Layer) BulletExplodeAndFunnelRaycast(ClientBullet bullet, int targetType, Vector3 point)
    {
        var isHit = BattleMap3DUtils.RaycastDownOnSurfaceFast(point.X, point.Z, out var hit);
        if (!isHit || hit.Collider == null)
        {
            SCDebug.ErrorContext(BulletExplosion + (isHit ? "::SurfaceCollider is null" : "::Bullet was targeted outside terrain"),
                new ClientEventPairList { { CEParamNameI.BulletId, bullet.Id } }, bullet);
            // Layer 0 then rules out the funnel and a territory boom, but a vehicle or ship still
            // bursts.
            return default;
        }
        var layer = hit.Collider.SceneObject.Layer;
        // An unexpected layer is reported yet returned; it matches neither water nor terrain in
        // the choices that follow.
        if (layer is not (LayerManager.LayerWater or LayerManager.LayerTerrain))
            SCDebug.ErrorContext($"{BulletExplosion}::Invalid target layer of surface (targetType={targetType}, bulletId={bullet.Id}, layer={layer})", bullet);
        return (hit.Point, layer);
    }

    /// <summary>A mere burst of particles needs no object of its own and doesn't count in its cell.</summary>
    private static SceneObject? CreateImpact(IEntity entity, Vector3 point, Quaternion rotation, Quaternion hitRotation, SceneObject prefab,
        ClientBattleCell cell, FlashType flashType)
    {
        // The prefab itself is asked, before anything is made from it. On the particle path the
        // rotations, the cell and the flash type play no part.
        if (prefab.GetComponent<ParticlePlayer>() == null)
            return InternalCreateExplosionAnimation(entity, point, rotation, hitRotation, prefab, cell, flashType);
        ClientBattleContext.ParticleManager.Play(prefab, new InstantiateLocation(Screen.EffectsNode, point));
        return null;
    }

    private static void CreateFunnel(IEntity entity, Vector3 point, Quaternion rotation, SceneObject? prefab, ClientBattleCell cell)
    {
        if (prefab != null)
            InternalCreateExplosionAnimation(entity, point, rotation, rotation, prefab, cell, FlashType.Funnel);
    }

    private static SceneObject? InternalCreateExplosionAnimation(IEntity entity, Vector3 point, Quaternion rotation, Quaternion hitRotation,
        SceneObject? prefab, ClientBattleCell cell, FlashType flashType)
    {
        // The order matters: stronger effects already in the cell must stop the new one before an
        // object is taken for it. It is made unrotated, and Initiate receives the rotations.
        if (!IsPowerFlashTestPassed(cell, flashType, BattlePrefabLoaderContext.GetExplosionPower(prefab)) ||
            !InternalCreateFlashAnimation(entity, point, Quaternion.Identity, prefab, ExplosionPrefab).IsAlive(out var explosion))
            return null;
        // Strictly required, since the settings component is what receives the cell and flash
        // type; an explosion or funnel prefab must carry one unless it is a particle burst.
        GetSettings<ExplosionPrefabSettings>(entity, explosion, ExplosionPrefab, GetterComponentOption.StrictlyRequired)!.Initiate(rotation, hitRotation,
            cell, flashType);
        return explosion;
    }
}
