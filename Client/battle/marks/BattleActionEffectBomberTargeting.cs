namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

public sealed class BattleActionEffectBomberTargeting : SceneComponent
{
    public Point2i SetStart(Vector2 screenPoint) => throw Unbuilt.Yet;
    public Point2i SetEnd(Vector2 screenPoint) => throw Unbuilt.Yet;
    public void RouteUpdate() => throw Unbuilt.Yet;
    public void Show() => throw Unbuilt.Yet;
    public void Hide() => throw Unbuilt.Yet;
    public void Close() => throw Unbuilt.Yet;
    public void Clear() => throw Unbuilt.Yet;
}
