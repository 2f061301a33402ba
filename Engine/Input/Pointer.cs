namespace Engine;

public enum PointerScheme { Mouse, Touch }

/// <summary>What reaches interface objects.</summary>
public static class Pointer
{
    /// <summary>The touch whose notification runs, otherwise the one that is down.</summary>
    public static PointerTouch? Current => Notifier.Current;

    /// <summary>
    /// Fingers count from 0; −1, −2 and −3 are the left, right and middle mouse button. Without a current touch it is that
    /// of the last one.
    /// </summary>
    public static int CurrentId => Notifier.CurrentId;

    /// <summary>Of the last event, in pixels.</summary>
    public static Vector2 Position => Notifier.Position;
    public static PointerScheme Scheme => Notifier.Scheme;

    /// <summary>The click whose notification runs ends a double click. What switches something there and back, or pays, leaves it alone.</summary>
    public static bool IsSecondClick => Notifier.IsSecondClick;

    /// <summary>What lies under the pointer; <c>null</c> where only <see cref="Fallback"/> would take it.</summary>
    public static SceneObject? Hovered => Notifier.Hovered;

    /// <summary>The object clicked last. A press on another one ends it.</summary>
    public static SceneObject? Selected
    {
        get => Notifier.Selected;
        set => Notifier.Selected = value;
    }

    /// <summary>Takes what hits nothing else.</summary>
    public static SceneObject? Fallback
    {
        get => Notifier.Fallback;
        set => Notifier.Fallback = value;
    }

    /// <summary>Every press (true) and release (false), anywhere.</summary>
    public static Action<SceneObject?, bool>? Pressed
    {
        get => Notifier.Pressed;
        set => Notifier.Pressed = value;
    }

    static PointerNotifier Notifier => EngineHost.Current.InputSystem.Pointer;

    /// <summary>The mouse stands over it.</summary>
    public static bool IsHighlighted(SceneObject target) => Notifier.Highlighted == target;

    /// <summary>What would take a click at that pixel.</summary>
    public static SceneObject? FindAt(Vector2 place) => Notifier.FindAt(place);

    /// <summary>The press that is under way will not end in a click.</summary>
    public static void CancelClick() => Notifier.CancelClick();
}
