/*
 * Moves aircraft between heights and keeps their visibility on the screen up to date. The derived
 * engines call TransferSpecMode, which stores heights and ticks and starts the updates; OnUpdate
 * then shifts Y until progress reaches 1, stops and calls TransferFinish. That raises ToTakeoff
 * after a climb, or starts the landing effects after a descent. UnitMoveEngine leaves the Y of
 * aircraft alone unless they follow the terrain, so a plane can travel while it climbs.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>Cells don't keep track of aircraft: each looks itself whether it is on the screen.</summary>
public class AirUnitMoveEngine : AbstractUnitEngine, IUnitBirth, IUnitTestVisable
{
    public void ToBirth(ClientBuilding? trainer) => Start1();

    public bool TestCameraVisible() => ClientBattleContext.Screen.BattlefieldCamera.IsWorldPointWithinScreen(Transform.Position);

    public bool TestVisible() => Unit.IsVisibleForUser && TestCameraVisible();

    /// <summary>
    /// Tested anew at each update, because both the aircraft and the camera may have moved.
    /// </summary>
    protected override void OnUpdate() => Unit.SetCameraVisible(TestVisible());
}

/// <summary>Takes an aircraft from one height to another, with effects meanwhile. A new transfer replaces the one that runs.</summary>
public abstract class AbstractAirUnitSpecTransferModeEngine : AbstractUnitEngine
{
    [FromTemplate] private SceneObject[] m_playableObjects = [];
    private FlashCreatorGroup m_playableFlashCreators;
    private float m_originalAltitude, m_targetAltitude;
    private int m_startTick, m_finishTick;

    /// <summary>Of the state in force, above 0 or above the surface.</summary>
    protected float Altitude => BattleMap3DUtils.LogicSizeToWorldSize(Unit.PrototypeState.Altitude);

    protected float SurfaceHeight => BattleMap3DUtils.GetHeightOnSurfaceFast(Transform.Position.X, Transform.Position.Z);

    public override void Destroy()
    {
        m_playableFlashCreators.Switch(false);
        base.Destroy();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_playableFlashCreators = new FlashCreatorGroup(m_playableObjects);
    }

    /// <summary>
    /// The starting height is the one at the moment of the call. A transfer ordered halfway through
    /// another therefore goes on from the height reached, without a jump.
    /// </summary>
    protected void TransferSpecMode(float targetAltitude, int delay, int durationTicks)
    {
        (m_originalAltitude, m_targetAltitude) = (Transform.Position.Y, targetAltitude);
        m_startTick = BattleTimeUtils.Tick + delay;
        // At least one tick, so that start and finish differ. At tick 100 a delay of 5 and a
        // duration of 10 give 105 and 115, with the halfway point at 110.
        m_finishTick = m_startTick + Math.Max(durationTicks, 1);
        Start1();
    }

    protected abstract void TransferFinish();

    protected override void OnUpdate()
    {
        var progress = BattleTimeUtils.CalcDeltaTimeUnclamped(m_startTick, m_finishTick);
        // Still within the delay: the aircraft keeps its height and the updates go on.
        if (progress < 0)
            return;
        m_playableFlashCreators.Switch(progress < 1);
        // Only Y is written; X and Z belong to UnitMoveEngine.
        Transform.Position = Transform.Position with { Y = MathEx.Lerp(m_originalAltitude, m_targetAltitude, progress) };
        Unit.MoveEngine.OnTransformChanged();
        if (progress < 1)
            return;
        // Stops first, so that a new transfer begun from within TransferFinish isn't halted
        // straight after its start.
        Stop();
        TransferFinish();
    }
}

/// <summary>Climbs out of the building that trained it, and out of the special mode, in which aircraft stand.</summary>
public class AirUnitSpecFromModeEngine : AbstractAirUnitSpecTransferModeEngine, IUnitTrainingComplete, IUnitSpecFromMode
{
    [FromTemplate] private int m_delayAfterTrainingCompleted;

    public void ToTrainingCompleted(ClientBuilding trainer) => InternalTransferSpecMode(m_delayAfterTrainingCompleted, Unit.Prototype.TickFromSpec);

    public void FromSpecMode(int duration) => InternalTransferSpecMode(0, duration);

    protected override void TransferFinish() => Unit.EventExecutor.Execute<IUnitLiftable>(static component => component.ToTakeoff());

    private void InternalTransferSpecMode(int delay, int duration)
    {
        // A helicopter's altitude counts from the surface, another aircraft's from 0: with
        // altitude 5 over ground at 2, the first climbs to 7, the second to 5. The ground is
        // measured once, where the aircraft is now.
        TransferSpecMode(Altitude + (ClientUnitHelper.IsHelicopter(Unit) ? SurfaceHeight : 0), delay, duration);
        Unit.EventExecutor.Execute<UnitSpecFlashEffector>(static effector => effector.PlayFrom());
    }
}

/// <summary>Lands.</summary>
public class AirUnitSpecToModeEngine : AbstractAirUnitSpecTransferModeEngine, IUnitSpecToMode
{
    /// <summary>
    /// In landing, every aircraft is measured from the surface. Altitude is read during this call,
    /// so the state in force at that moment sets the height.
    /// </summary>
    public void ToSpecMode(int duration) => TransferSpecMode(SurfaceHeight + Altitude, 0, duration);

    protected override void TransferFinish() => Unit.EventExecutor.Execute<UnitSpecFlashEffector>(static effector => effector.PlayTo());
}

/// <summary>Starts a helicopter's rotor, and lifts it off the building that trained it.</summary>
public class UnitHelicopterBirthEngine : AbstractAirUnitSpecTransferModeEngine, IUnitTrainingComplete, IUnitBirth
{
    [FromTemplate] private int m_delayAfterTrainingCompleted;
    [FromTemplate(Optional = true)] private FlashPrefabCreator? m_fanFlashCreator;

    public override void Destroy()
    {
        base.Destroy();
        SetFanEnabled(false);
    }

    public void ToBirth(ClientBuilding? trainer) => SetFanEnabled(true);

    public void ToTrainingCompleted(ClientBuilding trainer)
    {
        // Either event starts the rotor, so it turns during the delay before the climb too.
        SetFanEnabled(true);
        TransferSpecMode(Altitude + (ClientUnitHelper.IsTerrainFollowing(Unit) ? SurfaceHeight : 0), m_delayAfterTrainingCompleted,
            Unit.Prototype.TickFromSpec);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetFanEnabled(false);
    }

    protected override void TransferFinish() => Unit.EventExecutor.Execute<IUnitLiftable>(static component => component.ToTakeoff());

    private void SetFanEnabled(bool enabled) => EmberUtils.SetEnabledBehaviour(m_fanFlashCreator, enabled);
}
