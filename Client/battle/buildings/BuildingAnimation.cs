namespace com.stonecrow.vyr.scenes.battle.entities;

public sealed class BuildingAnimation : AbstractEntityAnimation
{
    public Clip? ClipIdle => throw Unbuilt.Yet;
    public Clip? ClipIdle2 => throw Unbuilt.Yet;
    public Clip? ClipWorkLoop => throw Unbuilt.Yet;
}
