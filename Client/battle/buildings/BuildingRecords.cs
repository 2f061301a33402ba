namespace com.stonecrow.vyr.scenes.battle.entities;

public delegate void OnClientBuildingChangedDelegate(ClientBuilding building, ClientBuildingChanges changes);

public delegate void BuildingOccupationCellDelegate(ClientBattleCell cell, ClientBuilding building);

/// <summary>What stays known of a building when its view is gone.</summary>
public sealed class ClientBuildingInfo(int id, BuildingType prototype) : IEntityInfo
{
    Prototype IEntityInfo.Prototype => Prototype;
    public int Id => id;

    public BuildingType Prototype => prototype;
}

/// <summary>A level of a building type; <paramref name="Level"/> counts from 0.</summary>
public sealed record ClientBuildingLevelTypeInfo(BuildingLevelType LevelPrototype, BuildingType Prototype, int Level);

public readonly record struct UnitTrainingQueueItem(UnitType Prototype, int Count);
