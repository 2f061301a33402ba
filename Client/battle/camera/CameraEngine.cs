namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Whether a movement that is cut short jumps to its target; it does unless either side says <see cref="NotMoving"/>.</summary>
public enum BattlefieldCameraStopMovementStyle : byte { NotMoving, MoveToTarget, Whatever }

/// <summary>Durations are milliseconds or ticks of the battle.</summary>
public enum BattlefieldCameraMovementMeasure : byte { BySystemTime, ByLogicTick }

/// <summary>The point of the ground that the camera looks at, its turn in degrees and its distance from that point.</summary>
public readonly record struct CameraPlace(Vector3 Position, float RotationY, float Distance);

/// <summary>Leads the camera through one movement, frame by frame.</summary>
public abstract class CameraEngine
{
    public abstract BattlefieldCameraStopMovementStyle StopStyle { get; }

    /// <summary>The way may lead farther out than the player can zoom.</summary>
    public virtual bool UseDistanceMaxExt => false;

    /// <summary>True when the movement is over.</summary>
    public abstract bool Update(out CameraPlace place);

    public virtual CameraPlace GetTarget() => throw new NotSupportedException();
}

public abstract class LerpCameraEngine(CameraPlace original, CameraPlace target, BattlefieldCameraStopMovementStyle stopStyle) : CameraEngine
{
    public override BattlefieldCameraStopMovementStyle StopStyle => stopStyle;

    public override bool Update(out CameraPlace place)
    {
        var t = CalculateDeltaTime();
        place = t >= 1 ? target : new CameraPlace(
            Vector3.Lerp(original.Position, target.Position, t), float.Lerp(original.RotationY, target.RotationY, t),
            float.Lerp(original.Distance, target.Distance, t));
        return t >= 1;
    }

    public override CameraPlace GetTarget() => target;

    /// <summary>How much of the movement's time has passed.</summary>
    protected abstract float CalculateDeltaTime();
}

public sealed class LerpCameraEngineBySystemTime(CameraPlace original, CameraPlace target, BattlefieldCameraStopMovementStyle stopStyle, int duration)
    : LerpCameraEngine(original, target, stopStyle)
{
    private readonly long m_startMoveTime = Utils.GetScaledMilliTicks();

    protected override float CalculateDeltaTime() => (float)(Utils.GetScaledMilliTicks() - m_startMoveTime) / duration;
}

public sealed class LerpCameraEngineByLogicTick(CameraPlace original, CameraPlace target, BattlefieldCameraStopMovementStyle stopStyle, int duration)
    : LerpCameraEngine(original, target, stopStyle)
{
    private readonly int m_startMoveTick = BattleTimeUtils.Tick;

    protected override float CalculateDeltaTime()
    {
        var finishTick = m_startMoveTick + duration;
        var t = BattleTimeUtils.Tick >= finishTick ? 1 : BattleTimeUtils.CalcDeltaTimeUnclamped(m_startMoveTick, finishTick);
        if (t >= 0)
            return t;
        SCDebug.Error("LerpCameraEngineByLogicTick::Invalid deltaTime", new ClientEventPairList
        {
            { CEParamNameI.Tick, BattleTimeUtils.Tick }, { CEParamNameI.StartMoveTick, m_startMoveTick },
            { CEParamNameI.FinishMoveTick, finishTick }, { CEParamNameS.DeltaTime, $"{t:F4}" },
        });
        return 0;
    }
}
