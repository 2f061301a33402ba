/*
 * Shows and sounds a weapon's round start, shot flare, leaping ray and melee blow. The public
 * methods fetch the weapon's templates through FirePrefabsOf and give up quietly when the wanted
 * one is missing. Round starts and flares must also find a visible battle cell, and then share
 * InternalCreateAttachedExplosionAnimation, which chooses between sound alone and a pooled effect.
 * That effect is started by the component it carries: a beam, an attachment to the muzzle or a
 * plain explosion.
 */
namespace com.stonecrow.vyr.scenes.battle.effects;

// What is seen and heard at a weapon that fires.
public static partial class AnimationHelper
{
    /// <summary>Once for a whole round of shots.</summary>
    public static void CreateShotStartAnimation(IEntityLiving shooter, WeaponType prototype, ClientWeaponMuzzle muzzle, Quaternion rotation, bool onlyPlaySound,
        IClientVictimable? target)
    {
        // The cell is looked up first, so a muzzle off the screen gives neither picture nor sound,
        // even with onlyPlaySound, and doesn't reach the error about a missing Visual.
        if (GetBattleCell(muzzle.Position, false) is { } cell && FirePrefabsOf(prototype, nameof(CreateShotStartAnimation)) is { } prefabs &&
            prefabs.ShotStart != null)
            InternalCreateAttachedExplosionAnimation(shooter, muzzle, muzzle.Position, rotation, prefabs.ShotStart, cell, onlyPlaySound, target);
    }

    /// <summary>For each shot. A ray is shown when its target is on the screen.</summary>
    public static void CreateBulletFlareAnimation(IEntityLiving shooter, WeaponType prototype, ClientWeaponMuzzle muzzle, Quaternion rotation,
        bool onlyPlaySound, IClientVictimable? target)
    {
        // With a ray from an unseen shooter to a visible target, the target's cell is found, so
        // the beam is drawn and its power is tested in that cell.
        var seenAt = prototype.Category == WeaponType.SHELL_CATEGORY_RAY && target is not null ? target.TargetPosition : muzzle.Position;
        if (GetBattleCell(seenAt, false) is not { } cell || FirePrefabsOf(prototype, nameof(CreateBulletFlareAnimation)) is not { } prefabs ||
            prefabs.Fire == null)
            return;
        var point = target is not null && prefabs.Fire.GetComponent<FireTemplateSetting>().IsAlive(out var setting) && setting.createOnTarget
            ? target.TargetPosition
            : muzzle.Position;
        InternalCreateAttachedExplosionAnimation(shooter, muzzle, point, rotation, prefabs.Fire, cell, onlyPlaySound, target);
    }

    /// <summary>A ray that leaps from one victim to the next.</summary>
    public static void CreateRayEffect(IEntityLiving source, IEntityLiving target, WeaponType prototype)
    {
        // Checked on the template before an instance is taken, which is what lets the line
        // component be used below without a null test.
        if (FirePrefabsOf(prototype, nameof(CreateRayEffect)) is not { } prefabs || prefabs.Fire == null ||
            prefabs.Fire.GetComponent<LineRendererPrefabSetting>() == null)
            return;
        if (InternalCreateFlashAnimation(target, source.TargetPosition, Quaternion.Identity, prefabs.Fire, "Ray prefab").IsAlive(out var ray))
            ray.GetComponent<LineRendererPrefabSetting>()!.Initiate(source, target);
    }

    public static void CreateMeleeAnimation(IEntityLiving entity, WeaponType prototype, bool onlyPlaySound)
    {
        // No cell is asked for here, so a blow is played wherever the entity stands.
        if (FirePrefabsOf(prototype, nameof(CreateMeleeAnimation)) is not { } prefabs || prefabs.Fire == null)
            return;
        if (onlyPlaySound)
            PlaySoundOf(prefabs.Fire, entity.TransformCache.Position);
        else
            InternalCreateFlashAnimation(entity, entity.TransformCache.Position, entity.TransformCache.Rotation, prefabs.Fire);
    }

    /// <summary>
    /// The operation is the caller's name and serves the log entry alone.
    /// </summary>
    private static ClientFirePrefabs? FirePrefabsOf(WeaponType prototype, string operation)
    {
        if (prototype.Visual != null)
            return ClientBattleContext.PrefabLoaderContext.GetFirePrefabs(prototype.Visual);
        SCDebug.Error($"{operation}::The 'Visual' field of the weapon prototype is not defined (weaponPrototypeId={prototype.Id})");
        return null;
    }

    /// <summary>
    /// Played from the template itself, so a sound takes no instance from the pool.
    /// </summary>
    private static void PlaySoundOf(SceneObject prefab, Vector3 point)
    {
        if (prefab.GetComponent<AudioGroups>().IsAlive(out var sound))
            sound.Play(point);
    }

    private static void InternalCreateAttachedExplosionAnimation(IEntityLiving shooter, ClientWeaponMuzzle muzzle, Vector3 point, Quaternion rotation,
        SceneObject prefab, ClientBattleCell cell, bool onlyPlaySound, IClientVictimable? target)
    {
        // A flash that a stronger blast outshines, or a beam without a second end, is heard all the same.
        if (onlyPlaySound || (target is null && prefab.GetComponent<LineRendererPrefabSetting>() != null) ||
            !IsPowerFlashTestPassed(cell, FlashType.Explosion, BattlePrefabLoaderContext.GetExplosionPower(prefab)))
        {
            PlaySoundOf(prefab, point);
            return;
        }
        // Placed without rotation: an explosion gets the shot's rotation in its Initiate, an
        // attached effect reads the muzzle, and a beam sets its points itself.
        if (!InternalCreateFlashAnimation(shooter, point, Quaternion.Identity, prefab, ExplosionPrefab).IsAlive(out var effect))
            return;
        // The target can't be null here, because a line template without one has already left
        // through the sound branch.
        if (effect.GetComponent<LineRendererPrefabSetting>().IsAlive(out var line))
            line.Initiate(muzzle, target!);
        else if (GetSettings<AttachedExplosionPrefabSettings>(shooter, effect, "Attached explosion prefab", GetterComponentOption.NotNecessarily)
            .IsAlive(out var attached))
            attached.Initiate(shooter.EntityReference, muzzle);
        else
            GetSettings<ExplosionPrefabSettings>(shooter, effect, ExplosionPrefab, GetterComponentOption.StrictlyRequired)!.Initiate(rotation, rotation,
                cell, FlashType.Explosion);
    }
}
