namespace Engine;

/// <summary>Plays sounds by the ids that active controllers carry.</summary>
public static class Audio
{
    public static IReadOnlyList<PlayingSound> Playing => throw new NotImplementedException();
    public static float MasterVolume { get; set; } = 1;

    public static PlayingSound? Play(string id, Vector3 position = default, Transform? parent = null, float volume = 1, float delay = 0, float start = 0) => throw new NotImplementedException();

    public static PlayingSound? PlayMusic(string id, float volume = 1, float delay = 0, float start = 0, Transform? parent = null) => throw new NotImplementedException();

    public static void Stop(string id, float fade = -1) => throw new NotImplementedException();

    public static void StopMusic(float fade = -1) => throw new NotImplementedException();

    public static bool IsValid(string id) => throw new NotImplementedException();

    public static SoundItem? Find(string id) => throw new NotImplementedException();
}
