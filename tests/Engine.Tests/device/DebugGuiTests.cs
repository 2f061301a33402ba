/*
 * Clicks on a panel of debug controls and checks which of them answered. The panel redraws its
 * controls from its own properties in OnDebugGui and stores what they return, so a click shows up
 * there once the host has stepped. Positions are counted from the top as in the panel's
 * rectangles, and Click turns them round for the pointer, which counts from the bottom.
 */
namespace Engine.Tests;

public sealed class DebugGuiTests : IDisposable
{
    readonly EngineHost host = EngineHost.Headless(500, 200);
    readonly Panel panel = new SceneObject("panel", typeof(Panel)).GetComponent<Panel>()!;

    public DebugGuiTests() => host.Step();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Controls_answer_to_clicks_where_they_are_seen()
    {
        Click(40, 40);
        Click(40, 70);
        // The slider runs from x 195 to 315 for -5 to 5, so 300 is about 3.75.
        Click(300, 60);
        Click(180, 90);
        Assert.Equal((0, false, 1), (panel.Choice, panel.IsOn, panel.Clicks));
        Assert.InRange(panel.Value, 3.5f, 4.5f);

        // On the scroll bar at the right edge, near its lower end. The content is 295 high in a
        // view of 145, so it scrolls by at most 150.
        Click(468, 170);
        Assert.InRange(panel.Position.Y, 100, 150);
        Click(360, 170);
        Click(360, 195);
        // The first click hits "skin 9", which adds 109 to the 1 from "Play". The second lies
        // below the view, which ends at 175, and must not count.
        Assert.Equal(110, panel.Clicks);
        Assert.Empty(host.ErrorLines);
    }

    void Click(float x, float y)
    {
        host.PointerMove(new(x, 200 - y));
        host.PointerDown(new(x, 200 - y));
        // Press and release get a frame each, so that the controls see both.
        host.Step();
        host.PointerUp();
        host.Step();
    }

    sealed class Panel : SceneComponent
    {
        public int Choice { get; private set; } = 1;
        public bool IsOn { get; private set; } = true;
        public float Value { get; private set; }
        public Vector2 Position { get; private set; }
        public int Clicks { get; private set; }

        protected override void OnDebugGui()
        {
            DebugGui.Box(new(10, 10, 150, 80), "State");
            Choice = DebugGui.Toolbar(new(15, 30, 140, 25), Choice, ["Idle", "Move"]);
            IsOn = DebugGui.Toggle(new(15, 60, 140, 20), IsOn, "Turn");
            Value = DebugGui.Slider(new(195, 55, 120, 20), Value, -5, 5);
            if (DebugGui.Button(new(175, 80, 60, 24), "Play"))
                Clicks++;
            Position = DebugGui.BeginScroll(new(335, 30, 140, 145), Position, new(0, 0, 120, 295));
            for (int i = 0; i < 10; i++)
                if (DebugGui.Button(new(0, i * 30, 122, 25), $"skin {i}"))
                    Clicks += 100 + i;
            DebugGui.EndScroll();
        }
    }
}
