namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>A command that is done in one step on the view of one building.</summary>
public abstract class BuildingCommand : InstantCommand, IInitiate<IBuilding>
{
    protected int BuildingId { get; private set; }

    public virtual void Initiate(IBuilding building) => BuildingId = IdOf(building);

    internal static int IdOf(IBuilding building) => ((IEntity)building).Id;

    protected static ClientBuildingGround? GroundOf(ClientBuilding building) => ClientBattleContext.BuildingGroundsByBuilding.GetValueOrDefault(building);

    protected sealed override void Apply() => Apply(ClientBattleContext.Buildings.GetValue(BuildingId));

    protected abstract void Apply(ClientBuilding building);
}

/// <summary>The same with a value that it carries over.</summary>
public abstract class BuildingCommand<T> : BuildingCommand
{
    protected T Value { get; private set; } = default!;

    public override void Destroy() => Value = default!;

    public void Send(IBuilding building, T value)
    {
        Value = value;
        this.Send(building);
    }
}
