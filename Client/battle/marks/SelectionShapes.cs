namespace com.stonecrow.vyr.scenes.battle.gui;

public sealed class BattleSelectionRectangleRenderer : SceneComponent
{
    public Recti SelectionScreenRect => throw Unbuilt.Yet;
    public void SetStartPoint(Vector2 screenPoint) => throw Unbuilt.Yet;
    public void SetEndPoint(Vector2 screenPoint) => throw Unbuilt.Yet;
    public void RecalculatePoints() => throw Unbuilt.Yet;
    public void Show() => throw Unbuilt.Yet;
    public void Hide() => throw Unbuilt.Yet;
    public void Close() => throw Unbuilt.Yet;
    public void Clear() => throw Unbuilt.Yet;
}

public sealed class BattleSelectionPolygonRenderer : SceneComponent
{
    public List<Vector2> SelectionScreenPolygon => throw Unbuilt.Yet;
    public void AddPoint(Vector2 screenPoint) => throw Unbuilt.Yet;
    public void SetCurrentPoint(Vector2 screenPoint) => throw Unbuilt.Yet;
    public void RecalculatePoints() => throw Unbuilt.Yet;
    public void Show() => throw Unbuilt.Yet;
    public void Hide() => throw Unbuilt.Yet;
    public void Close() => throw Unbuilt.Yet;
    public void Clear() => throw Unbuilt.Yet;
}
