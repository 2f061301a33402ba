namespace com.stonecrow.common.input;

public enum GesturePhase : byte { Began, Drag, Ended, Canceled }

public enum MouseButton : byte { Left, Right, Middle }

/// <summary>One finger or mouse button, from its press to its release. Places are screen pixels.</summary>
public struct Gesture
{
    public int FingerId;
    public GesturePhase Phase;
    public Vector2 Position;
    public Vector2 OriginalPosition;

    /// <summary>The last step of a drag; zero until then.</summary>
    public Vector2 DeltaPosition;

    /// <summary>The press has never become a drag.</summary>
    public bool FingerWasWithinSpots;

    public bool IsLongTap;

    /// <summary>2 for the second tap of a double tap, and so on.</summary>
    public int TapCount;

    public int OriginalTime;
    public AbstractGestureManager.InvokeEvents invokeEvents;

    public override readonly string ToString() =>
        $"Id = {FingerId}, Phase = {Phase}, Position = {Format(Position)}, OriginalPosition = {Format(OriginalPosition)}, DeltaPosition = {Format(DeltaPosition)}, " +
        $"FingerWasWithinSpots = {FingerWasWithinSpots}, IsLongTap = {IsLongTap}, TapCount = {TapCount}, OriginalTime = {OriginalTime}";

    private static string Format(Vector2 point) => $"({point.X:F1}, {point.Y:F1})";
}

public class GestureManagerException(string message, string shortMessage) : SCException(message, shortMessage);
