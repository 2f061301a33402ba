/*
 * Records component hooks as "name.hook" words in one static list, so a test can compare the order
 * of calls across several objects as a single string. Notes and Reactions are shared by the probes
 * of all hosts, so a test class calls Reset before its first step. Read empties the list, which
 * makes successive reads cover separate stretches of time.
 */
namespace Engine.Tests;

/// <summary>Notes every hook that runs on it; a test may react to one.</summary>
public class Probe : SceneComponent
{
    public static List<string> Notes { get; } = [];
    public static Dictionary<string, Action<Probe>> Reactions { get; } = [];

    public static void Reset()
    {
        Notes.Clear();
        Reactions.Clear();
    }

    /// <summary>What was noted since the last call.</summary>
    public static string Read()
    {
        string text = string.Join(' ', Notes);
        Notes.Clear();
        return text;
    }

    public void Note(string what)
    {
        // Noted before the reaction runs, so that whatever the reaction sets off appears after its
        // cause.
        Notes.Add($"{Name}.{what}");
        if (Reactions.TryGetValue($"{Name}.{what}", out Action<Probe>? react))
            react(this);
    }

    protected override void OnCreated() => Note("Created");

    protected override void OnEnabled() => Note("Enabled");

    protected override void OnDisabled() => Note("Disabled");

    protected override void OnDestroyed() => Note("Destroyed");
}

public sealed class FrameProbe : Probe
{
    protected override void OnFirstUpdate() => Note("First");

    protected override void OnFixedUpdate() => Note("Fixed");

    protected override void OnUpdate() => Note("Update");

    protected override void OnLateUpdate() => Note("Late");

    protected override void OnAppPaused(bool paused) => Note($"Paused={paused}");

    protected override void OnAppQuit() => Note("Quit");

    void Call() => Note("Call");
}
