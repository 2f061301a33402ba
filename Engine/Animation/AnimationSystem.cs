namespace Engine;

/// <summary>Between updates and late updates clip players write their poses, most of them on scaled time, then tweens step on real time.</summary>
internal sealed class AnimationSystem(EngineHost host)
{
    public ActiveList<ClipPlayer> Players { get; } = new();
    public ActiveList<Tween> Tweens { get; } = new();

    /// <summary>What starts within a frame begins to move in the next one.</summary>
    public int Frame => host.RoutineSystem.Frame;

    public void Step()
    {
        foreach (ClipPlayer player in Players)
            player.Step(player.UsesRealTime ? Clock.RealDelta : Clock.Delta);
        foreach (Tween tween in Tweens)
            tween.Step(Clock.RealDelta);
    }
}
