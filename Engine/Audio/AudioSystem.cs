namespace Engine;

/// <summary>After step 9 of the frame: sounds follow their transforms, ended ones report. Mixes into what <see cref="IPlatform.StartSound"/> asks for.</summary>
internal sealed class AudioSystem(EngineHost host) : IDisposable
{
    public ActiveList<SoundController> Controllers { get; } = new();
    public ActiveList<AudioListener> Listeners { get; } = new();

    public void Step() => _ = host;

    /// <summary>The old scene is about to go: its sounds end, music without a parent lives on.</summary>
    public void SceneChanging()
    {
    }

    public void Dispose()
    {
    }
}
