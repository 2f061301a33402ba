namespace com.stonecrow.vyr.scenes.battle.gui;

public sealed class BattleFogRenderer : SceneComponent
{
    public void FogUpdate() => throw Unbuilt.Yet;
}
