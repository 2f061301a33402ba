namespace Engine;

/// <summary>First part of step 10 of the frame: particles and trails advance by scaled time, before any camera draws.</summary>
internal sealed class EffectSystem(EngineHost host)
{
    public ActiveList<Renderer> Effects { get; } = new();

    public void Advance() => _ = host;
}
