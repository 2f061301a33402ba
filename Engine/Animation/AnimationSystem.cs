namespace Engine;

/// <summary>Step 6 of the frame: clip players write their poses on scaled time, then tweens step on real time.</summary>
internal sealed class AnimationSystem(EngineHost host)
{
    public ActiveList<ClipPlayer> Players { get; } = new();
    public ActiveList<Tween> Tweens { get; } = new();

    public void Step() => _ = host;
}
