namespace com.stonecrow.vyr.scenes.battle.gui.minimap;

public sealed class GUIBattleMinimapFogRenderer : SceneComponent
{
    public void FogUpdate() => throw Unbuilt.Yet;
}
