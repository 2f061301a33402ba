/*
 * Turns messages sent to an object by method name into calls of delegates that other code can set.
 * PointerNotifier sends names such as "OnClick" as strings, so the private methods here must keep
 * their names and parameters, though nothing calls them directly. Each hands its delegate to
 * Callback.Run with the object, the message's value if there is one, and this listener.
 */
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

    /// <summary>The way in screen pixels.</summary>
    public Action<SceneObject, Vector2>? Drag { get; set; }
    public Action<SceneObject, float>? Scroll { get; set; }

    /// <summary>The second object was dropped on the first.</summary>
    public Action<SceneObject, SceneObject>? Drop { get; set; }

    /// <summary>The listener of this object, added when it has none.</summary>
    public static PointerListener Of(SceneObject target) =>
        target.GetComponent<PointerListener>().IsAlive(out PointerListener? listener) ? listener : target.AddComponent<PointerListener>();

    void OnClick() => Callback.Run(Click, SceneObject, this);

    /// <summary>
    /// Comes after OnClick of the same click, so a second click runs both handlers.
    /// </summary>
    void OnDoubleClick() => Callback.Run(DoubleClick, SceneObject, this);

    void OnDragStart() => Callback.Run(DragStart, SceneObject, this);

    void OnDragEnd() => Callback.Run(DragEnd, SceneObject, this);

    /// <summary>
    /// Goes to the object under the touch, not to the one being dragged.
    /// </summary>
    void OnDragOver() => Callback.Run(DragOver, SceneObject, this);

    void OnDragOut() => Callback.Run(DragOut, SceneObject, this);

    void OnHover(bool isOver) => Callback.Run(Hover, SceneObject, isOver, this);

    void OnPress(bool isDown) => Callback.Run(Press, SceneObject, isDown, this);

    void OnSelect(bool isSelected) => Callback.Run(Select, SceneObject, isSelected, this);

    void OnDrag(Vector2 way) => Callback.Run(Drag, SceneObject, way, this);

    void OnScroll(float steps) => Callback.Run(Scroll, SceneObject, steps, this);

    /// <summary>
    /// This object lies under the release; the argument is the one that was pressed and dragged.
    /// </summary>
    void OnDrop(SceneObject dropped) => Callback.Run(Drop, SceneObject, dropped, this);
}
