namespace Engine;

/// <summary>A sound from its start to its end; from then on it equals <c>null</c>.</summary>
public sealed class PlayingSound : EngineObject
{
    internal PlayingSound(SoundItem item, Transform transform)
    {
        Item = item;
        Transform = transform;
    }

    internal SoundItem Item { get; }
    public string Id => Item.Id;
    public string Category => Item.Category;
    public Transform Transform { get; }
    public bool IsPlaying => throw new NotImplementedException();
    public bool IsPaused { get; set; }
    public float Volume { get; set; } = 1;

    /// <summary>Runs exactly once, however the sound ends.</summary>
    public Action<PlayingSound>? Stopped { get; set; }

    /// <summary>Runs only when the sound was played to its end.</summary>
    public Action<PlayingSound>? CompletelyPlayed { get; set; }

    public void Stop(float fade = -1) => throw new NotImplementedException();
}
