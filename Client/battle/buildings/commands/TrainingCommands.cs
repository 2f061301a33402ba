/*
 * Passes a building's training events to its client building: changes to the queues, start,
 * progress, cancelling, completion and disabling, and also its rally point. BuildingCommand
 * supplies the building and the value, so each command only unpacks the value into one call. None
 * of them keeps state of its own or checks the building's state first, so the order in which they
 * arrive decides the result.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCBuildingUnitTrainingQueuePut : BuildingCommand<UnitTrainingQueueItem>
{
    protected override void Apply(ClientBuilding building) => building.UnitTrainingQueuePut(Value.Prototype, Value.Count);
}

/// <summary>
/// Works on the try-training queue, not on the one that LCBuildingUnitTrainingQueueRemove changes,
/// and takes a count along with the type.
/// </summary>
public sealed class LCBuildRemoveInTryTrainQueue : BuildingCommand<UnitTrainingQueueItem>
{
    protected override void Apply(ClientBuilding building) => building.UnitTryTrainingQueueRemove(Value.Prototype, Value.Count);
}

public sealed class LCBuildingUnitTrainingQueueRemove : BuildingCommand<UnitType>
{
    protected override void Apply(ClientBuilding building) => building.UnitTrainingQueueRemove(Value);
}

public sealed class LCBuildingUnitTrainingStart : BuildingCommand<UnitType>
{
    protected override void Apply(ClientBuilding building) => building.UnitTrainingStart(Value);
}

public sealed class LCBuildingUnitTrainingCancel : BuildingCommand<UnitType>
{
    protected override void Apply(ClientBuilding building) => building.UnitTrainingCancel(Value);
}

public sealed class LCBuildingUnitTrainingCompleted : BuildingCommand<UnitType>
{
    protected override void Apply(ClientBuilding building) => building.UnitTrainingCompleted(Value);
}

public sealed class LCBuildingUnitTrainingProgress : BuildingCommand<float>
{
    protected override void Apply(ClientBuilding building) => building.UnitTrainingProgressChanged(Value);
}

public sealed class LCBuildingUnitTrainingDisable : BuildingCommand<bool>
{
    protected override void Apply(ClientBuilding building) => building.UnitTrainingDisable(Value);
}

public sealed class LCBuildingRallyPoint : BuildingCommand<Point2i>
{
    /// <summary>
    /// The table of cell centres is indexed by row first, so the cell with x 3 and y 7 is read at
    /// [7, 3]. The cell must lie on the map to have an entry.
    /// </summary>
    protected override void Apply(ClientBuilding building) => building.SetRallyPoint(Value, ClientBattleContext.Map.CenterCellWorldPoints[Value.y, Value.x]);
}
