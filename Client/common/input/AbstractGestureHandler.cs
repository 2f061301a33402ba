namespace com.stonecrow.common.input;

/// <summary>One mode of input. It gets the gestures between its start and its stop, and ignores those that it doesn't override.</summary>
public abstract class AbstractGestureHandler : SceneComponent
{
    public virtual void OnStart() { }

    public virtual void OnStop() => StopAllRoutines();

    /// <summary>Comes at the press, whatever becomes of it.</summary>
    public virtual void OnShortTapBegan(Gesture gesture) { }

    public virtual void OnLongTapBegan(Gesture gesture) { }

    public virtual void OnTapDrag(Gesture gesture) { }

    public virtual void OnTapEnded(Gesture gesture) { }

    public virtual void OnTapCanceled(Gesture gesture) { }

    public virtual void OnMouseDown(Gesture gesture, MouseButton button) { }

    public virtual void OnMouseMove(Gesture gesture, MouseButton button) { }

    public virtual void OnMouseUp(Gesture gesture, MouseButton button) { }

    public virtual void OnMouseWhell(Vector2 position, float whellCount) { }
}
