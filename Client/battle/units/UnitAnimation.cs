/*
 * Maps what a unit does to a clip and hands it to the fading methods of the base class. Initiate
 * has to come first, since it stores the unit whose mode selects between the ordinary and the
 * special clips, and tunes the clips. The Play methods then either start one clip or queue a
 * second behind it, mostly the idle of the current mode. UnitFader works apart from this and
 * changes only the alpha at birth and death.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>Plays the clip that fits what a unit does. Special mode and foreign surface have a second set; shots are laid over the others.</summary>
public partial class UnitAnimation : AbstractEntityAnimation
{
    private const float FadeLength = 0.2f;
    /// <summary>
    /// Differs from the 0 that Tune uses, so shots do not share a layer with the body's clips.
    /// </summary>
    private const int ShotLayer = 50;

    private IClientUnitAnimable m_unit = null!;

    /// <summary>
    /// Reads the unit on each call, so a change of mode affects the next clip chosen, not the one
    /// playing. Before Initiate and after Destroy there is no unit to read.
    /// </summary>
    public bool IsInSuperSpecialMode => m_unit.IsInSpecialMode || m_unit.IsOutlanderMode;
    /// <summary>
    /// Looks at the same set that PlayIdle2 would draw from. PlayIdle2 makes no such check itself,
    /// so ask here first.
    /// </summary>
    public bool IsCanPlayIdle2 => IsInSuperSpecialMode ? IsHaveClipSpecialIdle2 : IsHaveClipIdle2;
    public bool IsHaveClipIdle2 => ClipIdle2 != null || ClipIdle3 != null || ClipIdle4 != null;
    public bool IsHaveClipSpecialIdle2 => ClipSpecialIdle2 != null || ClipSpecialIdle3 != null;

    private Clip? Idle => IsInSuperSpecialMode ? ClipSpecialIdle1 : ClipIdle1;

    public void Initiate(IClientUnitAnimable unit)
    {
        m_unit = unit;
        BaseInitiate(unit, FadeLength);
        Animation.DefaultClip = null;
        Animation.PlaysOnEnable = true;
        // Looped, because standing and moving last until another clip is started.
        Tune(ClipWrap.Loop, ClipIdle1, ClipMove, ClipSpecialIdle1, ClipSpecialMove);
        // Played once: these are passing moves, most of them with an idle queued behind.
        Tune(ClipWrap.Once, ClipTraining, ClipBirth, ClipIdle2, ClipIdle3, ClipIdle4, ClipJumpDown, ClipSpecialTo, ClipSpecialFrom, ClipSpecialIdle2,
            ClipSpecialIdle3);
        // Holds the last frame, so that a dead unit stays down and a jumping one keeps its pose in
        // the air.
        Tune(ClipWrap.ClampForever, ClipJumpUp, ClipMineLay,
            ClipDieBullet1, ClipDieBullet2, ClipDieBullet3, ClipDieExplosion1, ClipDieExplosion2, ClipDieExplosion3, ClipDieFire1, ClipDieFire2, ClipDieFire3,
            ClipSpecialDieBullet1, ClipSpecialDieBullet2, ClipSpecialDieBullet3, ClipSpecialDieExplosion1, ClipSpecialDieExplosion2, ClipSpecialDieExplosion3,
            ClipSpecialDieFire1, ClipSpecialDieFire2, ClipSpecialDieFire3);
        // Additive blending lays the shot over whatever the body is doing, so a unit can fire
        // while moving.
        foreach (var shot in (ReadOnlySpan<Clip?>)[ClipShoot1, ClipShoot2, ClipSpecialShoot1, ClipSpecialShoot2])
            TuneAnimation(shot, ShotLayer, ClipBlend.Additive, ClipWrap.Once);
    }

    /// <summary>For a model that is shown without a unit.</summary>
    public void InitForShow() => Tune(ClipWrap.Loop, ClipIdle1);

    public override void Destroy()
    {
        base.Destroy();
        m_unit = null!;
    }

    public void PlayTraining() => StartFadeAnimation(ClipTraining);

    public void PlayBirth() => StartQueueFadeAnimations(ClipBirth, ClipIdle1);

    public void PlayIdle() => StartFadeAnimation(Idle);

    public void PlayIdle2() => StartQueueFadeAnimations(
        IsInSuperSpecialMode ? EmberUtils.RandomObject2(ClipSpecialIdle2, ClipSpecialIdle3) : EmberUtils.RandomObject3(ClipIdle2, ClipIdle3, ClipIdle4), Idle);

    public void PlayMove() => StartFadeAnimation(IsInSuperSpecialMode ? ClipSpecialMove : ClipMove);

    public void PlayJumpStart() => StartFadeAnimation(ClipJumpUp);

    public void PlayJumpFinish() => StartQueueFadeAnimations(ClipJumpDown, Idle);

    public void PlayMineLaying() => StartFadeAnimation(ClipMineLay);

    /// <summary>
    /// Names the special idle outright instead of using Idle, so the result is the same whether or
    /// not the unit's mode has already switched. PlaySpecialFrom does likewise with ClipIdle1.
    /// </summary>
    public void PlaySpecialTo() => StartQueueFadeAnimations(ClipSpecialTo, ClipSpecialIdle1);

    public void PlaySpecialFrom() => StartQueueFadeAnimations(ClipSpecialFrom, ClipIdle1);

    /// <summary>Every shot begins at the weapon's first muzzle, with or without a clip.</summary>
    public void PlayShoot(int weaponIndex)
    {
        // Only two weapons have shot clips. Another index is logged, yet the muzzle reset below
        // still runs for it.
        if (weaponIndex is 0 or 1)
        {
            var (first, second) = IsInSuperSpecialMode ? (ClipSpecialShoot1, ClipSpecialShoot2) : (ClipShoot1, ClipShoot2);
            var shot = weaponIndex == 0 ? first : second;
            // Stopped first so that a shot fired while the last one still plays begins anew.
            StopAnimation(shot);
            StartFadeAnimation(shot);
        }
        else
            SCDebug.ErrorContext($"UnitAnimation.Shoot:: Weapon index out of bounds: unitId={m_unit.Id}, weaponIndex={weaponIndex}", SceneObject);
        // An index outside the array or an empty slot yields null and is passed over.
        if (m_unit.Weapons.GetValueExSafe(weaponIndex, null).IsAlive(out var weapon))
            weapon.NextMuzzleReset();
    }

    public void PlayDie(ClientDamageType deathType)
    {
        // Rejects a number cast to the enum that has no member. Evacuate is valid but plays
        // nothing, since the unit leaves and does not fall.
        if (!Enum.IsDefined(deathType))
            SCDebug.Error("Invalid of deathType=" + deathType);
        else if (deathType != ClientDamageType.Evacuate)
            StartFadeAnimation(PickDeath(deathType));
    }

    /// <summary>
    /// The discard arms come last and send every type not named above to the bullet clips. Mine in
    /// special mode, for example, draws from the three ClipSpecialDieExplosion clips.
    /// </summary>
    private Clip? PickDeath(ClientDamageType deathType) => (deathType, IsInSuperSpecialMode) switch
    {
        (ClientDamageType.Shell or ClientDamageType.Rocket or ClientDamageType.Mine, false) =>
            EmberUtils.RandomObject3(ClipDieExplosion1, ClipDieExplosion2, ClipDieExplosion3),
        (ClientDamageType.Shell or ClientDamageType.Rocket or ClientDamageType.Mine, true) =>
            EmberUtils.RandomObject3(ClipSpecialDieExplosion1, ClipSpecialDieExplosion2, ClipSpecialDieExplosion3),
        (ClientDamageType.Fire, false) => EmberUtils.RandomObject3(ClipDieFire1, ClipDieFire2, ClipDieFire3),
        (ClientDamageType.Fire, true) => EmberUtils.RandomObject3(ClipSpecialDieFire1, ClipSpecialDieFire2, ClipSpecialDieFire3),
        (_, false) => EmberUtils.RandomObject3(ClipDieBullet1, ClipDieBullet2, ClipDieBullet3),
        (_, true) => EmberUtils.RandomObject3(ClipSpecialDieBullet1, ClipSpecialDieBullet2, ClipSpecialDieBullet3),
    };

    private void Tune(ClipWrap wrap, params ReadOnlySpan<Clip?> clips)
    {
        foreach (var clip in clips)
            TuneAnimation(clip, 0, ClipBlend.Blend, wrap);
    }
}

/// <summary>Lets a unit that comes from nowhere fade in, and a dead one fade out.</summary>
public class UnitFader : SceneComponent, IUnitBirth, IUnitDying
{
    private const float FadeInTime = 0.25f, FadeOutTime = 0.75f;

    /// <summary>
    /// Unless the template says otherwise, a unit fades in at birth but does not fade out at death.
    /// </summary>
    [FromTemplate] private bool m_onBirth = true, m_onDying;
    private RendererAlphaFade? m_rendererAlphaFade;

    /// <summary>
    /// Looked up on first use and then kept, so a unit with both flags off is never asked for the
    /// component.
    /// </summary>
    private RendererAlphaFade Fade => m_rendererAlphaFade != null
        ? m_rendererAlphaFade
        : m_rendererAlphaFade = EmberUtils.CheckedGetComponentOnce<RendererAlphaFade>(SceneObject, GetterComponentOption.StrictlyRequired, "unitFade")!;

    public void ToBirth(ClientBuilding? trainer)
    {
        if (!m_onBirth)
            return;
        // Alpha is set in both cases, so the start does not depend on an earlier fade. A trained
        // unit is opaque at once; one without a trainer starts at 0 and fades in over FadeInTime.
        Fade.SetAlpha(trainer != null ? 1 : 0);
        if (trainer == null)
            Fade.Show(FadeInTime);
    }

    public void ToDeath(ClientDamageType deathType)
    {
        if (m_onDying)
            Fade.Hide(FadeOutTime);
    }
}
