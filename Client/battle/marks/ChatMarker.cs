namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

public interface IClickableAction { void OnClick(); }

public sealed class ChatMarker : SceneComponent, IClickableAction
{
    public static ChatMarker CreateAction(Point2i cell) => throw Unbuilt.Yet;
    public void Show(ClientBattleSide side) => throw Unbuilt.Yet;
    public void Show(ClientBattleSide side, string markerText, string? message) => throw Unbuilt.Yet;
    public void SetPosition(Point2i cell) => throw Unbuilt.Yet;
    public void SelfDestroy() => throw Unbuilt.Yet;
    public void OnClick() => throw Unbuilt.Yet;
}
