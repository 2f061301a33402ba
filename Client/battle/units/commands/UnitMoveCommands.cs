namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCUnitMove : UnitCommand, IInitiate<Unit, int, int, int>
{
    private Vector3 m_targetPosition;
    private int m_lengthInTicks;

    public void Initiate(Unit unit, int x, int y, int length) =>
        (UnitId, m_targetPosition, m_lengthInTicks) = (unit.Id, BattleMap3DUtils.LogicPointToWorldPoint(x, y), length);

    protected override void Apply(ClientUnit unit)
    {
        unit.MoveEngine.MoveEngineStart(m_targetPosition, m_lengthInTicks);
        unit.TranslateToMoveState();
    }
}

/// <summary>Turns a unit the short way.</summary>
public sealed class LCUnitRotate : GradualUnitCommand, IInitiate<Unit, short>
{
    private float m_originalAngle, m_targetAngle;

    public void Initiate(Unit unit, short angle) => (UnitId, m_targetAngle) = (unit.Id, BattleMap3DUtils.LogicAngleToWorldAngle(angle));

    protected override void Begin(ClientUnit unit)
    {
        (m_originalAngle, m_targetAngle) = (unit.Angle, BattleMap3DUtils.ShortestRotationAngle(unit.Angle, m_targetAngle));
        if (unit.Prototype.Type is UnitType.UNIT_TYPE_FIGHTER or UnitType.UNIT_TYPE_BOMBER)
            unit.EventExecutor.Execute<IUnitRotatableEngine, float>(m_targetAngle, static (engine, angle) => engine.ToRotate(angle));
        unit.TranslateToMoveState();
    }

    protected override void Step(ClientUnit unit, float deltaTime)
    {
        // A falling plane may be erased in the tick of its last turn.
        if (ClientBattleContext.Units.GetValueOrNull(UnitId) != unit)
            return;
        unit.Angle = Util3d.NormalizeAngle360(MathEx.LerpUnclamped(m_originalAngle, m_targetAngle, deltaTime));
        unit.Transform.Rotation = BattleMap3DUtils.RotateAroundOrientation(unit.Orientation, unit.Angle);
        unit.MoveEngine.OnTransformChanged();
    }
}

/// <summary>One tick's piece of the arc of a jump.</summary>
public sealed class LCUnitJump : GradualUnitCommand, IInitiate<Unit, int, int, int, int>
{
    private Vector3 m_originalPosition, m_targetPosition;
    private Quaternion m_originalRotation, m_targetRotation;
    private Point2i m_targetCell;
    private bool m_isJumpFinish;

    /// <summary>In hundredths of a cell.</summary>
    public static int HeightAt(int step, int length)
    {
        var half = length * 0.5f;
        return (int)((half * (half * Util3d.Gravitation * 0.5f) - (step - half) * (step - half) * (Util3d.Gravitation * 0.5f)) * 100);
    }

    public void Initiate(Unit unit, int x, int y, int step, int length)
    {
        (UnitId, m_targetCell, m_isJumpFinish) = (unit.Id, new Point2i(unit.X, unit.Y), step == length);
        m_targetPosition = BattleMap3DUtils.LogicPointToWorldPoint(x, y, HeightAt(step, length));
    }

    protected override void Begin(ClientUnit unit)
    {
        (m_originalPosition, m_originalRotation) = (unit.Transform.Position, unit.Transform.Rotation);
        m_targetPosition.Y += BattleMap3DUtils.GetHeightOnSurfaceFast(m_targetPosition.X, m_targetPosition.Z);
        m_targetRotation = BattleMap3DUtils.RotateAroundOrientation(BattleMap3DUtils.DefaultOrientationVector, unit.Angle);
        unit.Cell = m_targetCell;
        if (m_isJumpFinish && !unit.IsDead)
            unit.TranslateToIdleState();
    }

    protected override void Step(ClientUnit unit, float deltaTime)
    {
        if (ClientBattleContext.Units.GetValueOrNull(UnitId) != unit)
            return;
        unit.Transform.Position = Vector3.Lerp(m_originalPosition, m_targetPosition, deltaTime);
        unit.Transform.Rotation = MathEx.LerpUnclamped(m_originalRotation, m_targetRotation, deltaTime);
        unit.MoveEngine.OnTransformChanged();
    }
}

public sealed class LCUnitJumpStart : PlainUnitCommand
{
    protected override void Apply(ClientUnit unit) => unit.TranslateToJumpState();
}

public sealed class LCUnitIdle : PlainUnitCommand
{
    protected override void Apply(ClientUnit unit) => unit.TranslateToIdleState();
}

public sealed class LCUnitAction : UnitCommand<int>
{
    protected override void Apply(ClientUnit unit)
    {
        SCDebug.Assert(Value == 1);
        unit.EventExecutor.Execute<IUnitActable>(static component => component.ToAction());
    }
}

public sealed class LCUnitSpecialTo : UnitCommand<int>
{
    protected override void Apply(ClientUnit unit) => unit.TranslateToSpecState(Value);
}

public sealed class LCUnitSpecialFrom : UnitCommand<int>
{
    protected override void Apply(ClientUnit unit) => unit.TranslateFromSpecState(Value);
}

public sealed class LCUnitMineLay : PlainUnitCommand
{
    protected override void Apply(ClientUnit unit)
    {
        unit.TranslateToMineLayingState();
        if (BattleOptimizator.EffectOptimizator.IsSoundEffectEnabled(unit))
            AudioHelper.PlayLimitedSound(AudioFile.BattleUnits.Common.ItemUnitsMineSet, unit.Transform.Position);
    }
}

public sealed class LCUnitMineSweep : PlainUnitCommand
{
    protected override void Apply(ClientUnit unit)
    {
        if (BattleOptimizator.EffectOptimizator.IsSoundEffectEnabled(unit))
            AudioHelper.PlayLimitedSound(AudioFile.BattleUnits.Common.ItemUnitsMineSweep, unit.Transform.Position);
    }
}

public sealed class LCUnitTaskSet : UnitCommand<sbyte>
{
    protected override void Apply(ClientUnit unit) => unit.TaskType = (ClientUnitTaskType)Value;
}

public sealed class LCUnitOutOfFuel : PlainUnitCommand
{
    protected override void Apply(ClientUnit unit) => Voices.TryPlayUnitOutOfFuelVoice(unit);
}
