/*
 * Checks a window manager's stack by the callbacks that its windows get. The private Window writes
 * its callbacks into a list shared with the test, so one joined string shows which of them ran and
 * in what order. Show hands such a window to the manager and returns its handle. The tests of
 * waiting windows clone a template instead, and initiate the clone with the manager before showing
 * it. Dispose ends the host first and the log after it.
 */
using com.stonecrow.common.logging;
using com.stonecrow.vyr.gui;
using Engine;
using static com.stonecrow.vyr.gui.GUIManagedWindowDepth;

namespace Client.Tests.Gui;

[Collection("engine")]
public sealed class WindowStackTests : IDisposable
{
    /// <summary>
    /// Field initializers run from top to bottom, so the log and the headless host are up before
    /// the manager's scene object is made.
    /// </summary>
    private readonly LogCapture log = new(DebugLevel.Error);
    private readonly EngineHost host = EngineHost.Headless();
    private readonly GUIWindowManager manager = new SceneObject("windows").AddComponent<GUIWindowManager>();
    private readonly List<string> calls = [];

    public void Dispose()
    {
        host.Dispose();
        log.Dispose();
    }

    [Fact]
    public void A_window_below_the_top_hears_nothing_until_it_gets_there()
    {
        var a = Show("a", Normal);
        var network = Show("n", Network);
        // Network lies over Normal, so b waits without even its show callback until the network
        // window closes.
        var b = Show("b", Normal);
        manager.WindowClose(network);
        manager.WindowClose(a);
        // a was deactivated when n covered it, so closing it gives a.close alone, and closing it
        // again adds neither a call nor a logged error.
        manager.WindowClose(a);
        Show("never", Background);
        // The window called "never" was not shown, so it goes without a close callback, while b on
        // top gets b.off and b.close.
        manager.CloseAll();

        Assert.Equal("a.show a.on a.off n.show n.on n.off n.close b.show b.on a.close b.off b.close", string.Join(' ', calls));
        Assert.Equal((1, 0), (b.ActivationCount, log.Entries.Count));
    }

    [Fact]
    public void A_window_that_closes_itself_while_it_comes_up_uncovers_the_one_below()
    {
        var lower = Show("lower", Normal);
        // WindowClose runs inside the activation callback of upper, while WindowShow is still at
        // work.
        Show("upper", Normal, manager.WindowClose);
        Assert.Equal(GUIManagedWindowState.Activated, lower.State);
    }

    [Fact]
    public void Windows_that_keep_opening_each_other_are_stopped()
    {
        int cycles = 0;
        manager.OnEndlessCycle += () => cycles++;
        // Opens the next window from within the activation of the last. The guard ends the chain
        // as soon as the manager has raised its event.
        void Again(IGUIManagedWindowHandle _)
        {
            if (cycles == 0)
                Show("w", Normal, Again);
        }
        Show("w", Normal, Again);
        Assert.Equal((1, "GUIWindowManager.OnEndlessCycle"), (cycles, log.Entries[0].Short));
    }

    [Theory]
    [InlineData(GUIWaitingWindowOptions.Unostentatious, true, true)]
    [InlineData(GUIWaitingWindowOptions.HiddenWaiting, true, false)]
    [InlineData(GUIWaitingWindowOptions.DeferredWaiting, false, false)]
    public void A_wait_is_unseen_at_first(GUIWaitingWindowOptions options, bool blocks, bool showsAtTap)
    {
        var window = SceneObject.Clone(Templates.Find("window_waiting")!).GetComponent<GUIWaitingWindow>()!;
        window.Initiate(manager, false);
        var data = (GUIWaitingWindow.WindowData)window.Show("wait", options, Normal, 60000)!.Data!;
        // Looks at the record of the first Show, so the last assertion needs the later plain
        // request to make that earlier wait visible.
        bool IsSeen() => data.VisibleState == GUIWaitingWindow.WindowVisibleState.Showed;

        Assert.Equal((blocks, false), (window.GetComponent<Collider>()!.Enabled, IsSeen()));
        if (blocks)
            window.SceneObject.Send("OnClick");
        Assert.Equal(showsAtTap, IsSeen());
        window.Show("plain", GUIWaitingWindowOptions.None, Background, 0);
        Assert.True(IsSeen());
    }

    [Fact]
    public void A_wait_is_seen_also_while_the_game_stands_still()
    {
        var window = SceneObject.Clone(Templates.Find("window_waiting")!).GetComponent<GUIWaitingWindow>()!;
        window.Initiate(manager, false);
        Clock.Scale = 0;
        window.Show("wait", GUIWaitingWindowOptions.None, Normal, 0);
        // Ten frames of 0.1 make one second, of which a clock scaled to zero counts nothing; a
        // fade driven by scaled time would not reach 1.
        for (int i = 0; i < 10; i++)
            host.Step(0.1f);
        Assert.Equal(1, window.Transform.Find("sign")!.GetComponent<UIArea>()!.Alpha);
    }

    private IGUIManagedWindowHandle Show(string name, GUIManagedWindowDepth depth, Action<IGUIManagedWindowHandle>? whenActive = null) =>
        manager.WindowShow(new Window(name, calls, whenActive), depth, null)!;

    private sealed class Window(string name, List<string> calls, Action<IGUIManagedWindowHandle>? whenActive) : IGUIManagedWindow
    {
        public UIPanel Panel { get; } = new SceneObject(name).AddComponent<UIPanel>();

        public void OnWindowShow(IGUIManagedWindowHandle windowHandle) => calls.Add(name + ".show");

        public void OnWindowClose(IGUIManagedWindowHandle windowHandle) => calls.Add(name + ".close");

        public void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle) => calls.Add(name + ".off");

        public void OnWindowActivate(IGUIManagedWindowHandle windowHandle)
        {
            // Recorded before the callback, so that whatever the callback sets off comes later in
            // the list.
            calls.Add(name + ".on");
            whenActive?.Invoke(windowHandle);
        }
    }
}
