namespace com.stonecrow.vyr.scenes.battle.entities.components;

public sealed class DebrisItem
{
    public ClientDamageType DeathType => throw Unbuilt.Yet;
    public SceneObject[] Prefabs => throw Unbuilt.Yet;
}
