/*
 * Plays the sounds of a building under construction and of a building at work. Each effector
 * answers the state calls of its building through one KeptSound, whose Play first stops the loop
 * it holds, so an owner has at most one loop. At work, the start sound is not held; its
 * CompletelyPlayed event leads to the loop, provided that m_isLoopAllowed is still set by then.
 * The two sealed work effectors differ in what ends that loop: the end of the work or the shot.
 */
using BuildingSound = com.stonecrow.vyr.sounds.AudioFile.BattleBuildings;

namespace com.stonecrow.vyr.scenes.battle.ember;

/// <summary>A loop that ends when the next sound of its owner begins. Nothing sounds that the player doesn't see.</summary>
internal struct KeptSound
{
    /// <summary>
    /// Null when no loop was asked for or when the sound was not enabled for the entity. The struct
    /// changes itself, so an owner must hold it in a field that is not readonly; otherwise Play
    /// would fill a copy.
    /// </summary>
    private PlayingSound? m_audioObject;

    public readonly bool IsKept => m_audioObject != null;

    public static PlayingSound? PlayOnce(IEntityVisable entity, BuildingSound sound) =>
        BattleOptimizator.EffectOptimizator.IsSoundEffectEnabled(entity) ? AudioHelper.PlaySound(sound, entity.TransformCache.Position) : null;

    public PlayingSound? Play(IEntityVisable entity, BuildingSound sound, bool keep)
    {
        // The old loop ends before PlayOnce asks whether the new sound is enabled, so it ends even
        // when nothing follows it.
        Stop();
        var playing = PlayOnce(entity, sound);
        if (keep)
            m_audioObject = playing;
        return playing;
    }

    public void Stop()
    {
        if (m_audioObject != null)
            m_audioObject.Stop();
        m_audioObject = null;
    }
}

public sealed class BuildingGroundSoundEffector : AbstractBuildingGroundComponent, IBuildingGroundWorkable, IBuildingGroundWorkPausable, IBuildingGroundDying
{
    [FromTemplate] private BuildingSound m_buildingStartSound = BuildingSound.ItemBuildingStart;
    [FromTemplate] private BuildingSound m_buildingLoopSound = BuildingSound.ItemBuildingLoop;
    [FromTemplate] private BuildingSound m_buildingEndSound = BuildingSound.ItemBuildingEnd;

    private KeptSound m_loop;

    public override void Destroy()
    {
        m_loop.Stop();
        base.Destroy();
    }

    public void ToBuildStart() => m_loop.Play(BuildingGround, m_buildingStartSound, false);

    public void ToBuildWait()
    {
    }

    public void ToBuildLoop() => m_loop.Play(BuildingGround, m_buildingLoopSound, true);

    public void ToBuildEnd() => m_loop.Play(BuildingGround, m_buildingEndSound, false);

    public void ToBuildFade()
    {
    }

    public void ToBuildWorkState(ClientBuildingGroundWorkState state)
    {
        // Work may be reported again while the loop runs, and IsKept prevents a second start. A
        // loop that was not enabled is not kept, so the next Work tries again.
        if (state != ClientBuildingGroundWorkState.Work)
            m_loop.Stop();
        else if (!m_loop.IsKept)
            ToBuildLoop();
    }

    public void ToDeath() => m_loop.Stop();

    protected override void OnDestroyed() => m_loop.Stop();
}

/// <summary>A sound when work starts and a loop after it.</summary>
public abstract class AbstractBuildingSoundEffector : AbstractBuildingComponent, IBuildingWorkable, IBuildingWorkPausable, IBuildingDying
{
    [FromTemplate] private BuildingSound m_buildingWorkStartSound = BuildingSound.ItemBuildingWorkStart;
    [FromTemplate] private BuildingSound m_buildingWorkLoopSound = BuildingSound.ItemBuildingWorkLoop;

    private protected KeptSound m_loop;
    private State m_state;
    /// <summary>
    /// True only while a start sound may still lead to the loop. Its callback can come after the
    /// work has ended or paused, and must then do nothing.
    /// </summary>
    private bool m_isLoopAllowed;

    private enum State { None, Work, Pause }

    public override void Destroy()
    {
        Silence();
        base.Destroy();
    }

    public virtual void ToWorkStart()
    {
        // Work that starts during a pause goes straight to the loop, without calling Play. So does
        // a start sound that was not enabled, as no CompletelyPlayed would come from it.
        if (m_state == State.Pause || !m_loop.Play(Building, m_buildingWorkStartSound, false).IsAlive(out var start))
        {
            StartLoop();
            return;
        }
        start.CompletelyPlayed += OnStartPlayed;
        (m_state, m_isLoopAllowed) = (State.Work, true);
    }

    /// <summary>
    /// The loop is left running here: the subclass decides whether an end sound replaces it.
    /// </summary>
    public virtual void ToWorkEnd() => (m_state, m_isLoopAllowed) = (State.None, false);

    public virtual void ToWorkCancel() => Silence();

    public void ToWorkPause()
    {
        m_isLoopAllowed = false;
        if (m_state != State.Work)
            return;
        m_state = State.Pause;
        m_loop.Stop();
    }

    public void ToWorkResume()
    {
        m_isLoopAllowed = false;
        // After start, pause and resume the loop begins at once, and the late end of the start
        // sound finds the flag cleared, so it doesn't begin the loop anew.
        if (m_state == State.Pause)
            StartLoop();
    }

    public void ToDeath(ClientBuildingDestroyType destroyType) => Silence();

    protected override void OnDestroyed() => Silence();

    protected void PlayLoop() => m_loop.Play(Building, m_buildingWorkLoopSound, true);

    private void OnStartPlayed(PlayingSound start)
    {
        start.CompletelyPlayed -= OnStartPlayed;
        if (m_isLoopAllowed)
            StartLoop();
    }

    private void StartLoop()
    {
        (m_state, m_isLoopAllowed) = (State.Work, false);
        PlayLoop();
    }

    private void Silence()
    {
        (m_state, m_isLoopAllowed) = (State.None, false);
        m_loop.Stop();
    }
}

public sealed class BuildingSoundEffector : AbstractBuildingSoundEffector
{
    [FromTemplate] private BuildingSound m_buildingWorkEndSound = BuildingSound.ItemBuildingWorkEnd;

    public override void ToWorkEnd()
    {
        base.ToWorkEnd();
        m_loop.Play(Building, m_buildingWorkEndSound, false);
    }
}

/// <summary>The loop goes on when the charge is complete, until the strike is fired.</summary>
public sealed class BuildingSpaceStrikeSoundEffector : AbstractBuildingSoundEffector, IBuildingSuperWeaponReadable, IBuildingShootable
{
    [FromTemplate] private BuildingSound m_buildingEmitterSound = BuildingSound.ItemBuildingWorkEnd;

    private bool m_isWasWork;

    public override void ToWorkStart()
    {
        m_isWasWork = true;
        base.ToWorkStart();
    }

    public override void ToWorkEnd()
    {
        base.ToWorkEnd();
        // Play would stop the loop, which has to last until ToShoot, so the sound goes past
        // m_loop.
        KeptSound.PlayOnce(Building, m_buildingEmitterSound);
    }

    public override void ToWorkCancel()
    {
        m_isWasWork = false;
        base.ToWorkCancel();
    }

    public void ToSuperWeaponReady(bool isReady)
    {
        if (!isReady || m_isWasWork)
            return;
        // A weapon that is ready without a charge seen here goes on to the loop in any case, but
        // the emitter sounds only after the first live tick.
        if (ClientBattleContext.CurrentTick > LogicThread.FirstLiveLogicTick)
            KeptSound.PlayOnce(Building, m_buildingEmitterSound);
        PlayLoop();
    }

    public void ToShoot(int weaponIndex)
    {
        m_isWasWork = false;
        m_loop.Stop();
    }
}
