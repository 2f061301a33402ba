namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>A component that has work in every frame only for a while, and rests between lives.</summary>
public abstract class AbstractUnitEngine : AbstractUnitComponent
{
    public override void Destroy()
    {
        Stop();
        base.Destroy();
    }

    public override void Initiate(ClientUnit unit)
    {
        base.Initiate(unit);
        Stop();
    }

    protected override void OnCreated() => Stop();
}

/// <summary>Lets a unit glide through the steps that the model takes at once, and tilts it with the ground.</summary>
public class UnitMoveEngine : AbstractUnitEngine, IUnitIdlingEngine
{
    private const float LeastTilt = 0.001f;

    private Vector3 m_originalPosition, m_originalOrientation, m_targetPosition, m_targetOrientation;
    private bool m_changeOrientation;
    private int m_startTicks, m_finishTicks;

    /// <summary>Changes whenever the unit has been moved or turned.</summary>
    public int Version { get; private set; }

    public override void Create()
    {
        base.Create();
        OnTransformChanged();
    }

    /// <summary>Whoever moves or turns the unit says so here, for what follows it on the screen.</summary>
    public void OnTransformChanged() => Version = ClientBattleContext.NextVersion;

    public void MoveEngineStart(Vector3 targetPosition, int lengthInTicks)
    {
        if (IsStarted)
            MoveBreak(BattleTimeUtils.Tick);
        if (lengthInTicks < 1)
            SCDebug.Fail($"UnitMoveEngine.MoveEngineStart::lengthInTicks = {lengthInTicks} <= 0", "UnitMoveEngine.MoveEngineStart::lengthInTicks <= 0");
        (m_originalPosition, m_targetPosition) = (Transform.Position, targetPosition);
        m_originalOrientation = m_targetOrientation = Unit.Orientation;
        ClientUnitHelper.CalculatePosition(Unit.Prototype, Unit.PrototypeState, ref m_targetPosition, ref m_targetOrientation, out var isTilted,
            out var surfaceLayer);
        m_changeOrientation = isTilted && !Util3d.IsVector3Equal(m_targetOrientation, m_originalOrientation, LeastTilt);
        (m_startTicks, m_finishTicks) = (BattleTimeUtils.Tick, BattleTimeUtils.Tick + lengthInTicks);
        Start1();
        OnUpdate();
        Unit.SurfaceLayer = surfaceLayer;
    }

    /// <summary>It stands where the model has it at the end of this tick.</summary>
    public void ToIdle()
    {
        if (IsStarted)
            MoveBreak(BattleTimeUtils.Tick + 1);
        Stop();
    }

    protected override void OnUpdate()
    {
        var progress = BattleTimeUtils.CalcDeltaTimeUnclamped(m_startTicks, m_finishTicks);
        if (progress < 0)
            SCDebug.Fail($"UnitMoveEngine.Update::Invalid deltaTime ({progress:F4})", "UnitMoveEngine.Update::Invalid deltaTime");
        if (progress >= 1)
            Stop();
        Unit.Cell = DoMove(MathF.Min(progress, 1));
    }

    private void MoveBreak(int tick)
    {
        const string Invalid = "UnitMoveEngine.MoveBreak::Invalid deltaTime";
        var progress = (float)(tick - m_startTicks) / (m_finishTicks - m_startTicks);
        if (progress < 0)
            SCDebug.Error($"{Invalid} ({progress:F4})", Invalid);

        // A new cell may hide or show the unit, which must not happen amid one of its events.
        Unit.SetCellLater(DoMove(Math.Clamp(progress, 0, 1)));
    }

    /// <summary>Gives the cell that it has come to.</summary>
    private Point2i DoMove(float progress)
    {
        var position = Vector3.Lerp(m_originalPosition, m_targetPosition, progress);

        // The height of a flying plane belongs to its climb and its descent.
        if (ClientUnitHelper.IsAircraft(Unit) && !ClientUnitHelper.IsTerrainFollowing(Unit))
            position.Y = Transform.Position.Y;
        Transform.Position = position;
        if (m_changeOrientation)
        {
            Unit.Orientation = Vector3.Lerp(m_originalOrientation, m_targetOrientation, progress);
            Transform.Rotation = BattleMap3DUtils.RotateAroundOrientation(Unit.Orientation, Unit.Angle);
        }
        OnTransformChanged();
        return BattleMap3DUtils.CellUnderPoint(position);
    }
}
