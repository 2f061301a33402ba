/*
 * Keeps an entry for each touch from its press until the frame after its Ended phase. BeginFrame
 * must run before the frame's Press, Move and Release calls, because it drops ended entries and
 * sets the others to Stationary or Ended. Touches builds the visible list from what is left.
 */
namespace Engine;

/// <summary>
/// Fingers and the left mouse button as they touch the screen in this frame. A touch shorter than a frame begins in one
/// and ends in the next.
/// </summary>
internal sealed class Fingers
{
    readonly List<Finger> fingers = [];
    readonly List<InputTouch> touches = [];

    /// <summary>Without a finger the mouse stands for one.</summary>
    public IReadOnlyList<InputTouch> Touches
    {
        get
        {
            // The same list is refilled on each read, so a caller that keeps it sees it change.
            touches.Clear();
            bool isMouse = fingers.TrueForAll(static finger => finger.Id < 0);
            foreach (Finger finger in fingers)
                if (isMouse || finger.Id >= 0)
                    touches.Add(new(Math.Max(finger.Id, 0), finger.Phase, finger.Position, finger.Way));
            return touches;
        }
    }

    public void BeginFrame()
    {
        fingers.RemoveAll(static finger => finger.Phase == TouchPhase.Ended);
        foreach (Finger finger in fingers)
        {
            finger.Phase = finger.IsReleased ? TouchPhase.Ended : TouchPhase.Stationary;
            finger.Way = default;
        }
    }

    public void Press(int id, Vector2 at) => fingers.Add(new() { Id = id, Position = at });

    public void Move(int id, Vector2 to)
    {
        if (!Find(id, out Finger? finger))
            return;
        // Sums the moves of one frame: from 10 to 15 and then to 12 gives a way of 2.
        finger.Way += to - finger.Position;
        finger.Position = to;
        if (finger.Phase == TouchPhase.Stationary)
            finger.Phase = TouchPhase.Moved;
    }

    public void Release(int id)
    {
        if (!Find(id, out Finger? finger))
            return;
        finger.IsReleased = true;
        // A touch that began in this frame stays Began; IsReleased makes the next BeginFrame end
        // it.
        if (finger.Phase != TouchPhase.Began)
            finger.Phase = TouchPhase.Ended;
    }

    bool Find(int id, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out Finger? found)
    {
        found = null;
        // Released entries are skipped, so a new press with the same id is tracked apart from the
        // old one.
        foreach (Finger finger in fingers)
            if (finger.Id == id && !finger.IsReleased)
                found = finger;
        return found != null;
    }

    sealed class Finger
    {
        public int Id;
        public TouchPhase Phase;
        public Vector2 Position, Way;
        public bool IsReleased;
    }
}
