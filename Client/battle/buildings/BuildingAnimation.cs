/*
 * Chooses and chains the clips for construction, idling, work, upgrades, shots and destruction of
 * one building. Initiate has to run first, because it stores the building whose state the other
 * methods read and gives each clip its layer, blending and wrapping. An upgrade may wait in a
 * routine for its start clip; the methods that begin idling, work, destruction or another upgrade
 * stop that routine first, so that it can't start an outdated clip later. Construction is
 * different: its clip stands still and is moved by the reported progress.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>The clips of a building's model and the order in which they follow each other. Any clip may be missing.</summary>
public sealed class BuildingAnimation : AbstractEntityAnimation
{
    private const float FadeSeconds = 0.5f;
    /// <summary>
    /// Tune puts the other clips on layer 0, so a shot on this layer can play over idling or work.
    /// </summary>
    private const int ShotLayer = 50;

    [FromTemplate(Optional = true)] private Clip? m_clipBuild, m_clipIdle, m_clipIdle2, m_clipWorkStart, m_clipWorkLoop, m_clipWorkEnd, m_clipWorkEnd2;
    [FromTemplate(Optional = true)] private Clip? m_clipUpgradeStart, m_clipUpgrade1, m_clipUpgrade2, m_clipUpgrade3, m_clipUpgrade4;
    [FromTemplate(Optional = true)] private Clip? m_clipShoot1, m_clipShoot2, m_clipDestroy, m_clipDestroy2;
    [FromTemplate] private bool m_isAdditiveClipShoot = true;
    [FromTemplate] private PlayAnimationWorkLoopCondition m_workLoopCondition;

    private ClientBuilding m_building = null!;

    public Clip? ClipIdle => m_clipIdle;

    /// <summary>Idle with a loaded super weapon.</summary>
    public Clip? ClipIdle2 => m_clipIdle2;

    public Clip? ClipWorkLoop => m_clipWorkLoop;

    public PlayAnimationWorkLoopCondition WorkLoopCondition => m_workLoopCondition;

    /// <summary>
    /// Read at the moment of a call: a clip already queued stays the same when the super weapon
    /// becomes ready or is fired afterwards.
    /// </summary>
    private Clip? Idle => m_building.IsSuperWeaponReady ? m_clipIdle2 : m_clipIdle;

    public override void Destroy()
    {
        base.Destroy();
        m_building = null!;
    }

    public void Initiate(ClientBuilding building)
    {
        m_building = building;
        BaseInitiate(building, FadeSeconds);
        // ClampForever holds the last pose, so a destroyed building doesn't spring back to its
        // first one when the clip ends.
        Tune(ClipWrap.ClampForever, m_clipBuild, m_clipDestroy, m_clipDestroy2);
        Tune(ClipWrap.Loop, m_clipIdle, m_clipIdle2, m_clipWorkLoop);
        Tune(ClipWrap.Once, m_clipWorkStart, m_clipWorkEnd, m_clipWorkEnd2, m_clipUpgradeStart, m_clipUpgrade1, m_clipUpgrade2, m_clipUpgrade3, m_clipUpgrade4);
        // The silo's first shot is tuned like idle and work clips, on layer 0 with plain blending.
        // For other types it goes to the shot layer, and m_isAdditiveClipShoot decides whether it
        // is added or blended.
        if (building.Prototype.Type == BuildingType.BU_TYPE_NUCLEAR_SILO)
            Tune(ClipWrap.Once, m_clipShoot1);
        else
            TuneAnimation(m_clipShoot1, ShotLayer, m_isAdditiveClipShoot ? ClipBlend.Additive : ClipBlend.Blend, ClipWrap.Once, 1);
        TuneAnimation(m_clipShoot2, ShotLayer, ClipBlend.Additive, ClipWrap.Once, 1);
    }

    /// <summary>Doesn't fade: the finished building would be seen shrinking.</summary>
    public void PlayBuild()
    {
        StartAnimation(m_clipBuild);
        ShowBuildProgress(0);
        // Applies the pose for progress 0 at once instead of waiting for the next animation
        // update.
        Animation.Sample();
    }

    /// <summary>The building grows with its construction, however long that takes.</summary>
    public void ShowBuildProgress(float progress)
    {
        if (!IsPlayingAnimation(m_clipBuild))
            return;
        // With speed 0 the clip doesn't advance by itself and time comes from the progress alone:
        // 0.25 shows the pose a quarter of the way through, whatever the length of the clip.
        var state = Animation[m_clipBuild!.Name]!;
        (state.Speed, state.NormalizedTime) = (0, progress);
    }

    public void PlayIdle()
    {
        StopRoutine(nameof(WaitForAnimationUpgradeStart));
        // From the work loop the way back leads through the start clip, passed with -1 where
        // PlayWorkLoop passes 1, and then to idle. Without a start clip, or from another state, it
        // fades straight to idle.
        if (m_clipWorkStart != null && IsPlayingAnimation(m_clipWorkLoop))
            StartQueueFadeAnimations(m_clipWorkStart, Idle, false, -1);
        else
            StartFadeAnimation(Idle);
    }

    public void PlayWorkLoop()
    {
        StopRoutine(nameof(WaitForAnimationUpgradeStart));
        // PlayWorkEnd has queued an idle clip behind the end clip. Both idles are stopped here so
        // that the work loop follows the end clip in their place.
        if (IsPlayingAnimation(m_clipWorkEnd) || IsPlayingAnimation(m_clipWorkEnd2))
        {
            StopAnimation(m_clipIdle);
            StopAnimation(m_clipIdle2);
            StartFadeAnimationQueued(m_clipWorkLoop, m_clipWorkEnd, false);
        }
        else if (m_clipWorkStart != null)
            StartQueueFadeAnimations(m_clipWorkStart, m_clipWorkLoop, false, 1);
        else
            StartFadeAnimation(m_clipWorkLoop);
    }

    /// <summary>
    /// The second end clip needs an upgraded building: at level 0, or when that clip is missing,
    /// the first one plays.
    /// </summary>
    public void PlayWorkEnd() =>
        StartQueueFadeAnimations(m_clipWorkEnd2 != null && m_building.UpgradeLevel > 0 ? m_clipWorkEnd2 : m_clipWorkEnd, Idle, false, 1);

    public void PlayUpgrade1() => PlayUpgrade(m_clipUpgrade1);

    public void PlayUpgrade2() => PlayUpgrade(m_clipUpgrade2);

    public void PlayUpgrade3() => PlayUpgrade(m_clipUpgrade3);

    public void PlayUpgrade4() => PlayUpgrade(m_clipUpgrade4);

    public void PlayShoot(int weaponIndex)
    {
        // There are shot clips for two weapons; an index such as 2 is logged and nothing plays.
        if (weaponIndex is not (0 or 1))
        {
            SCDebug.ErrorContext(
                $"BuildingAnimation.Shoot::Weapon index out of bounds: buildingId={m_building.Id}, sideId={m_building.Side.Id}, weaponIndex={weaponIndex}", SceneObject);
            return;
        }
        var clip = weaponIndex == 0 ? m_clipShoot1 : m_clipShoot2;
        // Stopping first lets a quick second shot start its clip from the beginning.
        StopAnimation(clip);
        if (weaponIndex == 0 && m_building.IsSuperWeaponReady)
        {
            // Names m_clipIdle instead of using Idle, which would still give the loaded pose,
            // since the super weapon counts as ready until the launch is over.
            StartQueueFadeAnimations(clip, m_clipIdle, true, 1);
            StartRoutine(WaitForLaunch());
        }
        else
            StartFadeAnimation(clip);
        // A building can have fewer weapons than shot clips, and a weapon may be gone already.
        if (weaponIndex < m_building.Weapons.Length && m_building.Weapons[weaponIndex].IsAlive(out var weapon))
            weapon.NextMuzzleReset();
    }

    /// <summary>
    /// A building under construction runs its build clip backwards from where it stands: destroyed
    /// at progress 0.4, it shrinks from that size to the start of the clip.
    /// </summary>
    public void PlayDestroy()
    {
        StopRoutine(nameof(WaitForAnimationUpgradeStart));
        // An unfinished building would first grow to its full size.
        if (!IsPlayingAnimation(m_clipBuild))
            StartFadeAnimation(m_building.IsSuperWeaponReady ? m_clipDestroy2 : m_clipDestroy);
        else
            Animation[m_clipBuild!.Name]!.Speed = -1;
    }

    private void Tune(ClipWrap wrap, params ReadOnlySpan<Clip?> clips)
    {
        foreach (var clip in clips)
            TuneAnimation(clip, 0, ClipBlend.Blend, wrap, 1);
    }

    private void PlayUpgrade(Clip? clip)
    {
        StopRoutine(nameof(WaitForAnimationUpgradeStart));
        if (m_clipUpgradeStart == null)
        {
            PlayUpgradeAfterClipUpgradeStart(clip);
            return;
        }
        StartFadeAnimation(m_clipUpgradeStart);
        // Started under its name, because StopRoutine finds it by the same name.
        StartRoutine(WaitForAnimationUpgradeStart(clip), nameof(WaitForAnimationUpgradeStart));
    }

    private void PlayUpgradeAfterClipUpgradeStart(Clip? clip)
    {
        // Comes after the start clip and before the upgrade clip; without a start clip both steps
        // happen at once.
        m_building.InitializeVisualizatorsAfterUpgrading();
        StartQueueFadeAnimations(clip, Idle, false, 1);
    }

    private IEnumerator WaitForAnimationUpgradeStart(Clip? clip)
    {
        do
            yield return null;
        while (IsPlayingAnimation(m_clipUpgradeStart));
        PlayUpgradeAfterClipUpgradeStart(clip);
    }

    /// <summary>
    /// Tells the building that the launch has ended, one frame after the first shot's clip stops
    /// playing.
    /// </summary>
    private IEnumerator WaitForLaunch()
    {
        do
            yield return null;
        while (IsPlayingAnimation(m_clipShoot1));
        yield return null;
        m_building.SuperWeaponLaunchEnded();
    }
}
