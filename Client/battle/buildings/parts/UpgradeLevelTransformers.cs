namespace com.stonecrow.vyr.scenes.battle.entities.components;

public sealed class ClientBuildingUpgradeLevelTransformer : AbstractBuildingComponent
{
    public IReadOnlyList<SceneObject> ToSetLevel(int upgradeLevel, bool active) => throw Unbuilt.Yet;
}
