/*
 * Checks scene changes and the main loop by the hooks that probes note down. Templates stand in
 * for scene files: a test registers them by name, asks SceneLoader for one, and steps the host,
 * because a load takes effect in the next step and not in the call. The constructor empties the
 * static probe notes left by earlier tests.
 */
namespace Engine.Tests;

public sealed class SceneTests : IDisposable
{
    readonly EngineHost host = EngineHost.Headless();

    public SceneTests() => Probe.Reset();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The root carries no probe, so the notes tell of the named children alone.
    /// </summary>
    static void Register(string scene, params string[] objects) => Templates.Register(scene, () =>
    {
        var root = new SceneObject(scene);
        foreach (string name in objects)
            new SceneObject(name, typeof(Probe)).Transform.SetParent(root.Transform, false);
        return root;
    });

    [Fact]
    public void A_scene_replaces_the_old_one_but_for_kept_objects()
    {
        Register("first", "a", "b");
        Register("second", "c");
        SceneRequest? done = null;
        // Folder and extension are dropped: "scenes/first.scene" finds the template "first".
        SceneLoader.Load("scenes/first.scene", done: r => done = r);
        Assert.Equal("", Probe.Read());
        host.Step();
        Assert.Equal("a.Created b.Created a.Enabled b.Enabled", Probe.Read());
        Assert.Equal("first", done!.SceneName);

        SceneObject.KeepOverScenes(SceneObject.Find("b")!);
        SceneLoader.Load("second");
        Assert.Equal("first", SceneLoader.ActiveScene);
        host.Step();
        Assert.Equal("a.Disabled a.Destroyed c.Created c.Enabled", Probe.Read());
        // The template's root is not a scene root itself, its child c is; the kept b is not listed
        // either.
        Assert.Equal("c", Assert.Single(SceneLoader.Roots).Name);
        Assert.NotNull(SceneObject.Find("b"));
    }

    [Theory]
    [InlineData("nowhere")]
    [InlineData("ui_page")]
    public void What_is_no_scene_leaves_the_old_one_running(string name)
    {
        Register("first", "a");
        SceneLoader.Load("first");
        host.Step();
        SceneRequest broken = SceneLoader.Load(name, done: _ => Assert.Fail("never called"));
        host.Step();

        Assert.Contains(name, broken.Error!.Message);
        Assert.True(broken.IsDone);
        Assert.NotNull(SceneObject.Find("a"));
    }

    [Fact]
    public void Objects_that_come_back_when_they_end_do_not_hold_up_the_next_scene()
    {
        Register("first", "phoenix");
        Register("second", "a");
        // The newcomer has the same name, so its own end sets off this reaction again. A loader
        // that destroyed objects until none were left would not finish.
        Probe.Reactions["phoenix.Destroyed"] = _ => new SceneObject("phoenix", typeof(FrameProbe));
        SceneLoader.Load("first");
        host.Step();
        SceneLoader.Load("second");
        host.Step();
        Assert.NotNull(SceneObject.Find("a"));
    }

    [Fact]
    public void The_loop_runs_until_it_is_told_to_quit()
    {
        Templates.Register("only", () => new SceneObject("only", typeof(FrameProbe)));
        // Quitting from inside a frame is what lets Run return.
        Probe.Reactions["only.Late"] = _ => GameLoop.Quit();
        GameLoop.Quitting = () => Probe.Notes.Add("Quitting");

        SceneLoader.Load("only");
        host.Run();
        // Disposed before the comparison so that Disabled and Destroyed are noted; the class's
        // Dispose then calls it a second time.
        host.Dispose();

        // How many fixed steps there are depends on the machine.
        Assert.Equal("only.Created only.Enabled only.First only.Update only.Late Quitting only.Quit only.Disabled only.Destroyed",
            Probe.Read().Replace("only.Fixed ", ""));
    }
}
