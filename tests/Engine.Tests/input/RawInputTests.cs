/*
 * Checks the state that a game polls through Input after the host was fed raw events. Events
 * gather between frames, and a Step makes them visible for that frame.
 */
namespace Engine.Tests;

public class RawInputTests
{
    [Fact]
    public void A_click_shorter_than_a_frame_is_seen()
    {
        using var scene = new InterfaceScene();
        EngineHost host = scene.Host;
        // Press and release both arrive before the first frame. Pointer -2 is read back as mouse
        // button 1, down and up in the same frame but not held.
        host.PointerDown(new(10, 20), -2);
        host.PointerUp(-2);
        host.KeyDown(KeyCode.Space);
        host.KeyDown(KeyCode.Space);
        host.KeyUp(KeyCode.Space);
        // Turns within a frame add up: 1 + 0.5 = 1.5.
        host.Wheel(1);
        host.Wheel(0.5f);
        host.Step();
        Assert.Equal((true, false, true), (Input.MouseDown(1), Input.MouseHeld(1), Input.MouseUp(1)));
        Assert.Equal((true, false, true), (Input.KeyDown(KeyCode.Space), Input.KeyHeld(KeyCode.Space), Input.KeyUp(KeyCode.Space)));
        Assert.Equal((1.5f, new Vector2(10, 20)), (Input.Wheel, Input.MousePosition));
        host.Step();
        Assert.False(Input.MouseDown(1) || Input.MouseUp(1) || Input.KeyDown(KeyCode.Space) || Input.KeyUp(KeyCode.Space) || Input.Wheel != 0);
    }

    [Fact]
    public void Fingers_and_the_mouse_in_their_place()
    {
        using var scene = new InterfaceScene();
        EngineHost host = scene.Host;
        var seen = new List<string>();
        // Runs an action and one frame, then notes each touch as finger, phase and sideways way:
        // from 5 to 9 gives "0Moved4".
        void Look(Action act)
        {
            act();
            host.Step();
            seen.Add(string.Join(' ', Input.Touches.Select(touch => $"{touch.FingerId}{touch.Phase}{touch.Delta.X}")));
        }
        Look(() => host.PointerDown(new(5, 5)));
        Look(() => host.PointerMove(new(9, 5)));
        Look(() => host.PointerUp());
        // A touch that begins and ends within one frame shows only Began; its Ended follows a
        // frame later, beside the start of finger 1.
        Look(() => { host.PointerDown(new(5, 5), 0); host.PointerUp(0); });
        Look(() => host.PointerDown(new(5, 5), 1));
        Look(() => { });
        Assert.Equal(["0Began0", "0Moved4", "0Ended0", "0Began0", "0Ended0 1Began0", "1Stationary0"], seen);
    }
}
