/*
 * Declares what battle code uses to ask for flashes, explosions, move lines and other short-lived
 * effects, and the base class that the effect settings share. Members with a body here hold no
 * logic and throw Unbuilt.Yet when called, so what can be relied on is the signatures: which
 * arguments may be null, which results may be null, and what may be overridden.
 */
namespace com.stonecrow.vyr.scenes.battle.effects;

/// <summary>
/// None is zero and therefore the value of a field that was never set.
/// </summary>
public enum FlashType : byte { None, Explosion, Funnel }

/// <summary>
/// The values are single bits and can be combined: ExplodeEnable | FunnelEnable is 3, and None has
/// neither bit.
/// </summary>
[Flags]
public enum ExplodeAndFunnelAnimationStyles { None = 0, ExplodeEnable = 1, FunnelEnable = 2 }

public interface ISideExplosionPrefabSettings
{
    void Initiate(ClientBattleSide side);
}

/// <summary>
/// Create and Destroy are virtual so that a reusable effect can reset its own state.
/// AbstractShieldPrefabSettings, for one, clears its carrier and times in Destroy and then calls
/// the base. FlashDestroy is not virtual; the shield effects call it to end themselves.
/// </summary>
public abstract class AbstractFlashPrefabSettings : StagehandUsageCheckable, IReusable
{
    public SceneObject GameObjectCache => throw Unbuilt.Yet;
    public Transform TransformCache => throw Unbuilt.Yet;
    public bool IsDestroyed => throw Unbuilt.Yet;
    public virtual void Create() => throw Unbuilt.Yet;
    public virtual void Destroy() => throw Unbuilt.Yet;
    public void StartDelayedDestroy(float destroyDelay) => throw Unbuilt.Yet;
    public void StopDelayedDestroy() => throw Unbuilt.Yet;
    public void FlashDestroy() => throw Unbuilt.Yet;
}

public class ExplosionPrefabSettings : AbstractFlashPrefabSettings
{
    /// <summary>
    /// The disabled mark, -1, lies below the default of 0, so it cannot be confused with a power
    /// from 0 to the maximum.
    /// </summary>
    public const int PowerDefault = 0, PowerMaximum = int.MaxValue, PowerFlashTestDisabled = -1;
    public int Power => throw Unbuilt.Yet;
    public float Lifetime => throw Unbuilt.Yet;
}

public class FlashPrefabCreator : StagehandUsageCheckable;

public class LineEffect
{
    /// <summary>
    /// The first argument picks the overload: a point stays fixed, while a unit is passed as the
    /// target itself. Both may return null, so callers have to check.
    /// </summary>
    public ActionEffectInfo? CreateMoveLine(Vector3 point, SceneObject prefab, IReadOnlyList<ClientUnit> units) => throw Unbuilt.Yet;
    public ActionEffectInfo? CreateMoveLine(ClientUnit target, SceneObject prefab, IReadOnlyList<ClientUnit> units) => throw Unbuilt.Yet;
    public void Update() => throw Unbuilt.Yet;
    public bool HasActiveEffects => throw Unbuilt.Yet;
    public void Clear() => throw Unbuilt.Yet;
}

public static partial class AnimationHelper
{
    public static SceneObject? CreateCustomExplodeAndFunnelAnimation(ClientBattleSide side, Vector3 point, FireType fireType, int targetType, ExplodeAndFunnelAnimationStyles styles, int shootIndex) => throw Unbuilt.Yet;
    public static void CreateMineExplodeAndFunnelAnimation(ClientMine mine, ExplodeAndFunnelAnimationStyles styles) => throw Unbuilt.Yet;
    public static void CreateEntityExplodeAndDebrisAnimation(IEntityPrototypical entity, SceneObject? explosionPrefab, SceneObject? debrisPrefab) => throw Unbuilt.Yet;
    /// <summary>
    /// The prefab may be null here, and so may the result; the CreateAction overloads below insist
    /// on a prefab but can still return null.
    /// </summary>
    public static SceneObject? CreateExplodeAnimation(IEntityPrototypical entity, Vector3 point, Quaternion rotation, SceneObject? prefab) => throw Unbuilt.Yet;
    public static void CreateShotStartAnimation(IEntityLiving shooter, WeaponType prototype, ClientWeaponMuzzle muzzle, Quaternion rotation, bool onlyPlaySound, IClientVictimable? target) => throw Unbuilt.Yet;
    public static void CreateBulletFlareAnimation(IEntityLiving shooter, WeaponType prototype, ClientWeaponMuzzle muzzle, Quaternion rotation, bool onlyPlaySound, IClientVictimable? target) => throw Unbuilt.Yet;
    public static void CreateRayEffect(IEntityLiving source, IEntityLiving target, WeaponType prototype) => throw Unbuilt.Yet;
    public static void CreateMeleeAnimation(IEntityLiving entity, WeaponType prototype, bool onlyPlaySound) => throw Unbuilt.Yet;
    public static SceneObject? CreateSelfDestroyableAnimation(IEntity entity, Vector3 point, Quaternion rotation, SceneObject? prefab) => throw Unbuilt.Yet;
    public static SceneObject? CreateSelfDestroyableAnimation(IEntity entity, Transform muzzle, SceneObject? prefab) => throw Unbuilt.Yet;
    public static SceneObject? CreateEffectAnimation(IEntity entity, Vector3 point, SceneObject? prefab) => throw Unbuilt.Yet;
    public static SceneObject? CreateEffectAnimation(IEntity entity, Transform muzzle, SceneObject? prefab) => throw Unbuilt.Yet;
    public static Transform? CreateAction(SceneObject prefab, Vector3 point, Quaternion rotation, bool poolable) => throw Unbuilt.Yet;
    public static Transform? CreateAction(SceneObject prefab, Vector3 point, bool poolable) => throw Unbuilt.Yet;
    public static Transform? CreateAction(SceneObject prefab, IClientEntity entity, Transform muzzle, bool poolable) => throw Unbuilt.Yet;
    public static ClientBattleCell? GetBattleCell(Vector3 point, bool ignoreCameraInvisibility) => throw Unbuilt.Yet;
    /// <summary>
    /// The shield effects pass false for the flag and end early when this returns false for their
    /// position.
    /// </summary>
    public static bool IsFogVisible(Vector3 point, bool ignoreCameraInvisibility) => throw Unbuilt.Yet;
}

