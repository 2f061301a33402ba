namespace com.stonecrow.vyr.scenes.battle.entities.components;

public class UnitDeminingRadiusComponent : SceneComponent
{
    public void Initiate(ClientUnit unit) => throw Unbuilt.Yet;
    public void PlayAreaShow() => throw Unbuilt.Yet;
    public void PlayAreaHide() => throw Unbuilt.Yet;
}
