namespace com.stonecrow.vyr.scenes.battle.entities.components;

public sealed class BuildingPrefabSettings : AbstractBuildingComponent
{
    public bool DisableRotation => throw Unbuilt.Yet;
    public Transform? MarkAnchor => throw Unbuilt.Yet;
}
