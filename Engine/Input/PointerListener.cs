namespace Engine;

/// <summary>Gives the notifications of one object to handlers.</summary>
public sealed class PointerListener : SceneComponent
{
    [RunTime] public object? Parameter { get; set; }
    public Action<SceneObject>? Click { get; set; }
    public Action<SceneObject>? DoubleClick { get; set; }
    public Action<SceneObject>? DragStart { get; set; }
    public Action<SceneObject>? DragEnd { get; set; }
    public Action<SceneObject>? DragOver { get; set; }
    public Action<SceneObject>? DragOut { get; set; }
    public Action<SceneObject, bool>? Hover { get; set; }
    public Action<SceneObject, bool>? Press { get; set; }
    public Action<SceneObject, bool>? Select { get; set; }
    public Action<SceneObject, Vector2>? Drag { get; set; }
    public Action<SceneObject, float>? Scroll { get; set; }
    public Action<SceneObject, SceneObject>? Drop { get; set; }

    /// <summary>The listener of this object, added when it has none.</summary>
    public static PointerListener Of(SceneObject target) => throw new NotImplementedException();
}
