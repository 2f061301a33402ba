namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>Changes one unit in one step.</summary>
public abstract class UnitCommand : InstantCommand
{
    protected int UnitId { get; set; }

    protected static AudioBattleVoicesPlayer Voices => Screen.BattleVoicesPlayer;

    protected override void Apply() => Apply(ClientBattleContext.Units.GetValue(UnitId));

    protected abstract void Apply(ClientUnit unit);
}

/// <summary>Needs nothing but its unit.</summary>
public abstract class PlainUnitCommand : UnitCommand, IInitiate<Unit>
{
    public void Initiate(Unit unit) => UnitId = unit.Id;
}

/// <summary>Brings its unit one value.</summary>
public abstract class UnitCommand<T> : UnitCommand, IInitiate<Unit, T> where T : struct
{
    protected T Value { get; private set; }

    public virtual void Initiate(Unit unit, T value) => (UnitId, Value) = (unit.Id, value);
}

/// <summary>Changes a unit in every frame of its tick.</summary>
public abstract class GradualUnitCommand : AbstractLogicCommand
{
    private ClientUnit? m_unit;

    protected int UnitId { get; set; }

    public override void Destroy() => m_unit = null;

    public sealed override bool Execute(float deltaTime)
    {
        if (m_unit == null)
            Begin(m_unit = ClientBattleContext.Units.GetValue(UnitId));
        Step(m_unit, deltaTime);
        return false;
    }

    protected abstract void Begin(ClientUnit unit);

    protected abstract void Step(ClientUnit unit, float deltaTime);
}
