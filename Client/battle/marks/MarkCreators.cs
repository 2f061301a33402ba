namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class BuildingMarkCreator
{
    public BuildingMarkCreator(GAIMarkBuildingType type, GAIMarkColorType color) => throw Unbuilt.Yet;
    public void Execute(ClientBuilding building, out Transform? markTransform0, out Transform? markTransform1) => throw Unbuilt.Yet;
}

public sealed class GroundMarkCreator
{
    public GroundMarkCreator(int id, GAIMarkGroundType type, int x, int y, int w, int h, int angle, GAIMarkColorType color) => throw Unbuilt.Yet;
    public List<Transform>? Execute() => throw Unbuilt.Yet;
}
