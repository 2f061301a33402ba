namespace com.stonecrow.vyr.scenes.battle.gui.minimap;

public sealed partial class GUIBattleMinimapRenderer : SceneComponent
{
    public void UnitAdd(ClientUnit unit) => throw Unbuilt.Yet;
    public void UnitRemove(ClientUnit unit) => throw Unbuilt.Yet;
    public void ChatMarkerAdd(int messageId, ClientBattleSide side, Point2i cell, string text) => throw Unbuilt.Yet;
    public void ChatMarkerRemove(int messageId) => throw Unbuilt.Yet;
    public void UpdateColor() => throw Unbuilt.Yet;
    public void OurHiddenUnitDetected(ClientUnit unit) => throw Unbuilt.Yet;
    public void UnitAttacked(ClientUnit unit) => throw Unbuilt.Yet;
    public void UnitExplodedOnMine(ClientUnit unit) => throw Unbuilt.Yet;
}
