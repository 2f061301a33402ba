/*
 * Steps a headless engine host frame by frame and checks what runs in a frame, in which order and
 * with which time. Hooks and routines leave notes in Probe, whose Read returns them as one text
 * and empties the list, so many tests call Read just to drop what the preparation has noted.
 * FrameProbe supplies the hooks of the frame, and the constructor creates one for each test.
 * Routines are tested by the number of the frame in which they go on.
 */
using System.Collections;

namespace Engine.Tests;

public sealed class FrameTests : IDisposable
{
    readonly EngineHost host = EngineHost.Headless();
    readonly FrameProbe probe;

    public FrameTests()
    {
        // The notes and reactions are static and outlive a test, so they are cleared before the
        // probe is made; the Read below drops the notes of its creation.
        Probe.Reset();
        probe = new SceneObject("p", typeof(FrameProbe)).GetComponent<FrameProbe>()!;
        Probe.Read();
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Notes the name once at the start and again after each wait.
    /// </summary>
    IEnumerator Steps(string name, params object?[] waits)
    {
        probe.Note(name);
        foreach (object? wait in waits)
        {
            yield return wait;
            probe.Note(name);
        }
    }

    [Fact]
    public void A_frame_runs_its_steps_in_order()
    {
        GameLoop.Post(() => probe.Note("Posted"));
        probe.StartRoutine(Steps("fixed", RoutineWait.FixedStep));
        probe.StartRoutine(Steps("routine", [null]));
        probe.StartRoutine(Steps("end", RoutineWait.EndOfFrame));
        probe.CallLater("Call", 0);
        var doomed = new SceneObject("d", typeof(Probe));
        // Destroyed during Update, the object still gets its last hooks only after Late and before
        // the routines that wait for the end of the frame.
        Probe.Reactions["p.Update"] = _ => SceneObject.Destroy(doomed);
        // A routine runs to its first yield as soon as it is started; those first notes are
        // dropped here.
        Probe.Read();

        host.Step(0.02f);

        Assert.Equal("p.Posted p.First p.Fixed p.fixed p.Update p.Call p.routine p.Late d.Disabled d.Destroyed p.end", Probe.Read());
    }

    /// <summary>
    /// A frame of 0.05 s holds two fixed steps, and there are at most ten in a frame. Real time is
    /// cut to 0.33 s before scaling: 60 s gives 0.33, yet 0.02 s at scale 100 gives the full 2.
    /// RealDelta stays uncut.
    /// </summary>
    [Theory]
    [InlineData(0, 0.02f, "Update Late", 0)]
    [InlineData(1, 0.02f, "Fixed Update Late", 0.02f)]
    [InlineData(1, 0.05f, "Fixed Fixed Update Late", 0.05f)]
    [InlineData(100, 0.02f, "Fixed Fixed Fixed Fixed Fixed Fixed Fixed Fixed Fixed Fixed Update Late", 2)]
    [InlineData(1, 60, "Fixed Fixed Fixed Fixed Fixed Fixed Fixed Fixed Fixed Fixed Update Late", 0.33f)]
    public void Fixed_steps_follow_scaled_time(float scale, float seconds, string hooks, float delta)
    {
        // The first frame also runs First, which is not expected in the table.
        host.Step(0);
        Probe.Read();
        Clock.Scale = scale;

        host.Step(seconds);

        Assert.Equal(hooks, Probe.Read().Replace("p.", ""));
        Assert.Equal((delta, seconds), (Clock.Delta, Clock.RealDelta));
    }

    sealed class Gate : PolledWait
    {
        public int Asked;

        /// <summary>
        /// Asking counts: the first two answers are true and the third is false. Asked once a
        /// frame, the routine goes on in frame 3.
        /// </summary>
        public override bool KeepWaiting => ++Asked < 3;
    }

    /// <summary>Each digit is the frame in which the routine took a step.</summary>
    static readonly Dictionary<string, (Func<FrameTests, IEnumerator> Start, string Frames)> routines = new()
    {
        ["next frame"] = (t => t.Count(null, null), "0 1 2"),
        ["seconds"] = (t => t.Count(RoutineWait.Seconds(2), RoutineWait.Seconds(0)), "0 2 3"),
        ["own wait"] = (t => t.Count(new Gate()), "0 3"),
        ["inner steps"] = (t => t.Count(t.Count(null, null)), "0 0 1 2 2"),
        ["started routine"] = (t => t.Count(t.probe.StartRoutine(t.Count(null, null))), "0 0 1 2 2"),
        ["ended routine"] = (t => t.Count(t.probe.StartRoutine(t.Count())), "0 0 0"),
        ["end of frame twice"] = (t => t.Count(RoutineWait.EndOfFrame, RoutineWait.EndOfFrame), "0 1 2"),
        ["stops itself, then starts again"] = (t => t.StopAndStart(), "0 1 1 2"),
        ["fails"] = (t => t.Count(t.Fail()), "0"),
    };

    /// <summary>
    /// Only the names are passed on, as xUnit can display and serialize them, unlike the delegates.
    /// </summary>
    public static TheoryData<string> Routines => new(routines.Keys);

    /// <summary>
    /// Still 0 while a test starts its routine, then set by the loop over the frames.
    /// </summary>
    int frame;

    /// <summary>
    /// Without arguments there is no wait at all. A lone null would arrive as a null array and is
    /// taken as one wait for the next frame.
    /// </summary>
    IEnumerator Count(params object?[]? waits)
    {
        Probe.Notes.Add($"{frame}");
        foreach (object? wait in waits ?? [null])
        {
            yield return wait;
            Probe.Notes.Add($"{frame}");
        }
    }

    /// <summary>
    /// Stopping all routines includes this one, but it runs on to its next yield. Frame 1 is
    /// therefore noted twice, first by the new routine and then here, and only the new one reaches
    /// frame 2.
    /// </summary>
    IEnumerator StopAndStart()
    {
        Probe.Notes.Add($"{frame}");
        yield return null;
        probe.StopAllRoutines();
        probe.StartRoutine(Count([null]));
        Probe.Notes.Add($"{frame}");
        yield return null;
        Probe.Notes.Add("never");
    }

    IEnumerator Fail()
    {
        yield return null;
        throw new InvalidOperationException();
    }

    [Theory, MemberData(nameof(Routines))]
    public void Routines_go_on_when_their_wait_is_over(string name)
    {
        // Disabling silences the hooks but not the routines. At scale 4 a frame of 0.25 s lasts
        // one scaled second, so a wait of 2 seconds ends in frame 2.
        probe.Enabled = false;
        Clock.Scale = 4;
        Probe.Read();
        probe.StartRoutine(routines[name].Start(this));
        for (frame = 1; frame < 6; frame++)
            host.Step(0.25f);

        Assert.Equal(routines[name].Frames, Probe.Read());
    }

    [Fact]
    public void Deactivation_and_destruction_end_routines_and_calls()
    {
        bool closed = false;
        IEnumerator Endless()
        {
            try
            {
                while (true)
                    yield return null;
            }
            finally
            {
                // Runs only if the engine disposes the iterator when it ends the routine.
                closed = true;
            }
        }

        Routine routine = probe.StartRoutine(Endless(), "key");
        probe.CallLater("Call", 0);
        Assert.True(probe.IsRoutineRunning("key"));
        probe.SceneObject.SetActive(false);
        Assert.True(closed && !routine.IsRunning && !probe.IsRoutineRunning("key"));
        // On an inactive object a routine is returned, but it does not run.
        Assert.False(probe.StartRoutine(Endless()).IsRunning);

        probe.SceneObject.SetActive(true);
        routine = probe.StartRoutine(Endless());
        Probe.Read();
        SceneObject.Destroy(probe);
        Assert.False(routine.IsRunning);
        host.Step();
        Assert.Equal("p.Disabled p.Destroyed", Probe.Read());
    }

    [Fact]
    public void A_minimised_window_pauses_and_draws_nothing()
    {
        var platform = (HeadlessPlatform)host.Platform;
        host.Step(0);
        Probe.Read();
        platform.IsMinimized = true;
        host.Step(0);
        host.Step(0);
        // While minimised the hooks go on, but Clock.Frame stays at 1 over both steps. Paused is
        // noted at the change only.
        Assert.Equal(("p.Paused=True p.Update p.Late p.Update p.Late", 1), (Probe.Read(), Clock.Frame));
        platform.IsMinimized = false;
        host.Step(0);
        Assert.Equal(("p.Paused=False p.Update p.Late", 2), (Probe.Read(), Clock.Frame));
    }

    [Fact]
    public void A_running_frame_allocates_nothing()
    {
        for (int i = 0; i < 100; i++)
            new SceneObject("quiet", typeof(Quiet)).GetComponent<Quiet>()!.StartRoutine(Quiet.Wait());
        // The probe's notes would allocate, so it has to go before measuring.
        SceneObject.Destroy(probe);
        // Code compiled on first use and lists that still grow would count as allocations, so
        // these frames come before the measurement.
        for (int i = 0; i < 50; i++)
            host.Step();

        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 50; i++)
            host.Step();

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// Exercises in each frame a routine, the transform, and a message sent by name with a number
    /// as its argument.
    /// </summary>
    sealed class Quiet : SceneComponent
    {
        public static IEnumerator Wait()
        {
            while (true)
                yield return null;
        }

        protected override void OnUpdate() => Transform.Position += Axis.Right * Clock.Delta;

        protected override void OnLateUpdate() => SceneObject.Send("Hear", Clock.Frame);

        void Hear(int frame) => Transform.LocalScale = new(frame);
    }
}
