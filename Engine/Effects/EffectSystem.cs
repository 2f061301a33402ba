namespace Engine;

/// <summary>Particles and trails advance by scaled time just before the cameras draw.</summary>
internal sealed class EffectSystem(EngineHost host)
{
    public ActiveList<ParticleEmitter> Emitters { get; } = new(capacity: 4096);
    public ActiveList<TrailRenderer> Trails { get; } = new();
    public RampBook Ramps => field ??= new(host.ContentFolder);

    /// <summary>What effects are drawn with unless they have a material of their own.</summary>
    public Material Material => host.RenderSystem.Shaders.FindMaterial("particle")!;

    public void Advance()
    {
        float time = Clock.Delta;
        if (time <= 0)
            return;
        foreach (ParticleEmitter emitter in Emitters)
            emitter.Advance(time);
        foreach (TrailRenderer trail in Trails)
            trail.Advance(time);
    }
}
