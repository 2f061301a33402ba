namespace com.stonecrow.vyr.scenes.battle.entities.components;

public sealed class BuildingTrainerEngine : AbstractEntityAnimation
{
    public Transform UnitAnchor => throw Unbuilt.Yet;
    public bool IsUnitImplementsTrainingEnd => throw Unbuilt.Yet;
}
