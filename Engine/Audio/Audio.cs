namespace Engine;

/// <summary>Plays sounds by the ids that active controllers carry. Times are seconds; a negative fade is the sound's own.</summary>
public static class Audio
{
    static AudioSystem System => EngineHost.Current.AudioSystem;

    /// <summary>Without paused ones.</summary>
    public static IReadOnlyList<PlayingSound> Playing => System.Playing;
    public static float MasterVolume { get; set; } = 1;

    /// <summary>Null for an id that no controller carries. The sound ends with its parent, or with the scene.</summary>
    public static PlayingSound? Play(string id, Vector3 position = default, Transform? parent = null, float volume = 1, float delay = 0, float start = 0) =>
        System.Play(id, position, parent, volume, delay, start);

    /// <summary>Takes the place of the music that plays. Without a parent it lives on over scenes.</summary>
    public static PlayingSound? PlayMusic(string id, float volume = 1, float delay = 0, float start = 0, Transform? parent = null) =>
        System.PlayMusic(id, volume, delay, start, parent);

    public static void Stop(string id, float fade = -1)
    {
        foreach (PlayingSound sound in System.All)
            if (sound.Id == id)
                sound.Stop(fade);
    }

    public static void StopMusic(float fade = -1)
    {
        foreach (PlayingSound sound in System.All)
            if (sound.IsMusic)
                sound.Stop(fade);
    }

    public static bool IsValid(string id) => System.Find(id) != null;

    public static SoundItem? Find(string id) => System.Find(id)?.Item;
}
