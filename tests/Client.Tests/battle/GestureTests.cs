/*
 * Sends pointer input through a headless host to a gesture manager that writes down what it hears,
 * and compares the resulting list of events. The tests cover the counting of taps, the double role
 * of the left mouse button, and the reuse of gesture ids.
 */
using System.Numerics;
using com.stonecrow.common.input;
using Engine;
using static com.stonecrow.common.input.AbstractGestureManager;

namespace Client.Tests.battle;

[Collection("engine")]
public sealed class GestureTests : IDisposable
{
    private const int Left = -1, Right = -2;

    private static readonly Vector2 Spot = new(300, 200), Far = new(400, 200);

    /// <summary>
    /// Field initializers run before the constructor's body, so the host exists when the first
    /// scene object is made.
    /// </summary>
    private readonly EngineHost host = EngineHost.Headless();
    private readonly Recorder gestures;

    public GestureTests()
    {
        gestures = new SceneObject("gestures").AddComponent<Recorder>();
        // No object lies under the pointer in these tests; the fallback passes the presses to the
        // recorder.
        Pointer.Fallback = gestures.SceneObject;
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Taps_in_one_spot_are_counted_until_a_drag_or_a_tap_elsewhere()
    {
        // Three pixels off still count as one spot, a hundred do not. The press that begins the
        // drag counts as the second tap at `Far`; the move from 400 to 300 gives -100, and the
        // count starts over.
        Tap(Spot);
        Tap(Spot + new Vector2(3, 0));
        Tap(Spot);
        Tap(Far);
        host.PointerDown(Far, Left);
        host.PointerMove(Spot);
        host.PointerUp(Left);
        Tap(Spot);

        Assert.Equal(["tap 1", "tap 2", "tap 3", "tap 1", "tap 2", "drag -100", "tap 1"],
            gestures.Events.Where(text => text.StartsWith("tap") || text.StartsWith("drag")));
    }

    [Fact]
    public void The_left_button_is_a_finger_and_a_button_and_the_right_one_only_a_button()
    {
        Tap(Spot, Left);
        Tap(Far, Right);
        Tap(Spot, 0);

        // The right button brings neither a tap nor an end. The finger's tap counts from one
        // again, although it lands where the first one did.
        Assert.Equal(["tap 1", "down Left", "end", "down Right", "tap 1", "end"], gestures.Events);
        Assert.Equal(0, gestures.GestureCount);
    }

    [Fact]
    public void Ids_are_used_again_and_run_out_at_fifty()
    {
        int Begin() => gestures.GestureBegan(Spot, InvokeEvents.Gesture, UnknownMouseButton);

        // `ToList` runs the fifty calls just once; a lazy sequence could be run again by the
        // comparison and use up more ids.
        Assert.Equal(Enumerable.Range(0, 50), Enumerable.Range(0, 50).Select(_ => Begin()).ToList());
        Assert.Contains("(50)", Assert.Throws<GestureManagerException>(() => Begin()).Message);
        gestures.GestureEnded(7, Spot, InvokeEvents.Gesture, UnknownMouseButton);
        Assert.Equal(7, Begin());
    }

    private void Tap(Vector2 at, int id = Left)
    {
        host.PointerDown(at, id);
        host.PointerUp(id);
        // A frame in which no time passes, so that no pause comes between taps.
        host.Step(0);
    }

    private sealed class Recorder : LoomGestureManager
    {
        public List<string> Events { get; } = [];

        protected override void OnShortTapBegan(Gesture gesture) => Events.Add($"tap {gesture.TapCount}");

        protected override void OnTapDrag(Gesture gesture) => Events.Add($"drag {gesture.DeltaPosition.X}");

        protected override void OnTapEnded(Gesture gesture) => Events.Add("end");

        protected override void OnMouseBegan(Gesture gesture, MouseButton button) => Events.Add($"down {button}");
    }
}
