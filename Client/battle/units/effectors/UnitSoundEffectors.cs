/*
 * Plays a unit's sounds as its events arrive: setting off, changing mode, flying and dying. The
 * base class asks the effect optimizer for permission and plays at the unit's position, so Play
 * and PlayLimited return null when sound isn't permitted. Short sounds are started and forgotten.
 * The looped and the aircraft effector keep theirs in m_audioObject, and have to end it through
 * StopSound on a change of mode, on death and on destruction.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>Sounds at the place of a unit that is seen.</summary>
public abstract class AbstractUnitSoundEffector : AbstractUnitComponent
{
    protected bool IsSoundPermitted => BattleOptimizator.EffectOptimizator.IsSoundEffectEnabled(Unit);

    /// <summary>
    /// Takes the field by reference so that it is cleared along with the stop. A second call finds
    /// null and does nothing, which lets death and destruction both call it.
    /// </summary>
    protected static void StopSound(ref PlayingSound? sound)
    {
        if (sound != null)
            sound.Stop();
        sound = null;
    }

    protected PlayingSound? Play(AudioFile.BattleUnits.Move sound) => IsSoundPermitted ? AudioHelper.PlaySound(sound, Transform.Position) : null;

    protected PlayingSound? PlayLimited(AudioFile.BattleUnits.Move sound) => IsSoundPermitted ? AudioHelper.PlayLimitedSound(sound, Transform.Position) : null;
}

public class UnitMoveSoundEffector : AbstractUnitSoundEffector, IUnitActable, IUnitTrainingComplete
{
    [FromTemplate] private AudioFile.BattleUnits.Move m_moveSound;

    public void ToAction() => Play(m_moveSound);

    public void ToTrainingCompleted(ClientBuilding trainer) => Play(m_moveSound);
}

public class UnitSpecialModeSoundEffector : AbstractUnitSoundEffector, IUnitSpecToMode, IUnitSpecFromMode
{
    [FromTemplate] private AudioFile.BattleUnits.Move m_toSpecModeSound, m_fromSpecModeSound;

    public void ToSpecMode(int duration) => PlayLimited(m_toSpecModeSound);

    public void FromSpecMode(int duration) => PlayLimited(m_fromSpecModeSound);
}

/// <summary>Hums for as long as the special mode lasts, from the end of its opening sound on.</summary>
public class UnitLoopedSpecialModeSoundEffector : AbstractUnitSoundEffector, IUnitSpecToMode, IUnitSpecFromMode, IUnitDying
{
    [FromTemplate] private AudioFile.BattleUnits.Move m_toSpecModeSound, m_loopSpecModeSound, m_fromSpecModeSound;
    private PlayingSound? m_audioObject;
    /// <summary>
    /// True from ToSpecMode until the loop starts or is called off. It keeps the end of the opening
    /// sound from starting a loop after StopLoop.
    /// </summary>
    private bool m_isLoopAllowed;

    public override void Destroy()
    {
        StopLoop();
        base.Destroy();
    }

    public void ToSpecMode(int duration)
    {
        // Permission is asked once for the whole mode. If it is refused here, the loop isn't tried
        // again later in that mode.
        if (!IsSoundPermitted)
            return;
        // Has to be set before the branch below, since StartLoop may run at once and does nothing
        // without it.
        m_isLoopAllowed = true;
        // If no opening sound is alive there is no end to wait for, so the loop begins
        // immediately.
        if (PlayLimited(m_toSpecModeSound).IsAlive(out var opening))
            opening.CompletelyPlayed += _ => StartLoop();
        else
            StartLoop();
    }

    public void FromSpecMode(int duration)
    {
        StopLoop();
        PlayLimited(m_fromSpecModeSound);
    }

    public void ToDeath(ClientDamageType deathType) => StopLoop();

    protected override void OnDestroyed() => StopLoop();

    private void StartLoop()
    {
        if (m_isLoopAllowed)
            m_audioObject = AudioHelper.PlayLimitedSound(m_loopSpecModeSound, Transform.Position);
        // The permission is used up, so another call can't start a second loop and lose hold of
        // the first.
        m_isLoopAllowed = false;
    }

    private void StopLoop()
    {
        m_isLoopAllowed = false;
        StopSound(ref m_audioObject);
    }
}

/// <summary>The noise of a plane follows it. It begins anew when the plane comes back after having been out of sight for long.</summary>
public class UnitAircraftMoveSoundEffector : AbstractUnitSoundEffector, IUnitActable, IUnitSpecToMode, IUnitSpecFromMode, IUnitDying, IUnitVisable
{
    private const long LongAbsence = 1500;

    [FromTemplate] private AudioFile.BattleUnits.Move m_takeoffSound, m_landingSound, m_moveSound;
    private bool m_isMoved;
    /// <summary>
    /// Null when no absence is being counted. The subtraction in BecameVisible then gives null, and
    /// comparing null with LongAbsence is false, so the sound is kept.
    /// </summary>
    private long? m_lastInvisibleTime;
    private PlayingSound? m_audioObject;

    public override void Destroy()
    {
        EndFlight();
        base.Destroy();
    }

    public void ToAction()
    {
        m_isMoved = true;
        m_lastInvisibleTime = null;
        // Repeated orders leave a playing sound alone. If Play was refused the field is null, and
        // the next call tries again.
        if (m_audioObject == null || !m_audioObject.IsPlaying)
        {
            StopSound(ref m_audioObject);
            m_audioObject = Play(m_moveSound);
        }
    }

    public void FromSpecMode(int duration)
    {
        ToAction();
        PlayLimited(m_takeoffSound);
    }

    public void ToSpecMode(int duration)
    {
        // Clears m_isMoved as well, so that a landed plane coming into sight doesn't start its
        // flight noise.
        EndFlight();
        PlayLimited(m_landingSound);
    }

    public void ToDeath(ClientDamageType deathType) => EndFlight();

    public void BecameInvisible() => m_lastInvisibleTime = Utils.GetMilliTicks();

    public void BecameVisible()
    {
        if (!m_isMoved)
            return;
        // Gone at 10000 and back at 11499 makes 1499, and the sound goes on; back at 11500 makes
        // 1500, so it is stopped here and ToAction starts it afresh.
        if (Utils.GetMilliTicks() - m_lastInvisibleTime >= LongAbsence)
            StopSound(ref m_audioObject);
        ToAction();
    }

    protected override void OnUpdate()
    {
        if (m_audioObject != null)
            m_audioObject.Transform.Position = Transform.Position;
    }

    protected override void OnDestroyed() => EndFlight();

    private void EndFlight()
    {
        m_isMoved = false;
        StopSound(ref m_audioObject);
    }
}

public class UnitDeathSoundEffector : AbstractUnitSoundEffector, IUnitDying
{
    [FromTemplate] private AudioFile.BattleUnits.Death m_deathSound;

    public void ToDeath(ClientDamageType deathType)
    {
        // PlayLimited accepts only Move sounds, so permission for this Death sound is asked here.
        if (deathType != ClientDamageType.Evacuate && IsSoundPermitted)
            AudioHelper.PlayLimitedSound(m_deathSound, Transform.Position);
    }
}

/// <summary>Only names the rotor's sound: all helicopters of one sound share it.</summary>
public class UnitHelicopterMoveSoundEffector : AbstractUnitComponent
{
    [field: FromTemplate] public AudioFile.BattleUnits.Move MoveSound { get; private set; }
}
