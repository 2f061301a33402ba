namespace Engine;

/// <summary>
/// Before the drawing of a frame sounds follow their transforms, and ended ones report. Mixes into what
/// <see cref="IPlatform.StartSound"/> asks for.
/// </summary>
internal sealed class AudioSystem : IDisposable
{
    // Up to the first distance sounds are as loud as can be, beyond the second they are silent.
    const float Near = 20, Far = 90;

    // How far a sound beside the ear moves to that side. One nearer than Near moves over with its place.
    const float LargestSide = 0.75f;

    // So much higher or lower a sound of the world may be each time: many equal shots sound like a machine.
    const float PitchSpread = 0.04f;

    // A sound of the world is softer for each of its kind that plays already: twenty guns would drown everything else.
    const float Crowding = 0.8f;

    readonly EngineHost host;
    readonly List<PlayingSound> sounds = [];
    Transform? ear;
    bool? isHeard;

    public AudioSystem(EngineHost host)
    {
        this.host = host;
        Audio.MasterVolume = 1;
    }

    public ActiveList<SoundController> Controllers { get; } = new();
    public ActiveList<AudioListener> Listeners { get; } = new();
    public Mixer Mixer { get; } = new();

    /// <summary>Opens the sound device when it is first asked for.</summary>
    public bool IsHeard => isHeard ??= host.Platform.StartSound(Mixer.Mix);
    public PlayingSound[] All => sounds.ToArray();
    public PlayingSound[] Playing => sounds.FindAll(sound => sound.IsPlaying).ToArray();

    SoundBook Book => field ??= new(host.ContentFolder);

    public Sound? Find(string id)
    {
        Sound? sound = Book.Find(id);
        if (sound != null)
            foreach (SoundController controller in Controllers)
                if (controller.Carries(sound.Item))
                    return sound;
        return null;
    }

    public PlayingSound? Play(string id, Vector3 position, Transform? parent, float volume, float delay, float start)
    {
        if (Require(id) is not { } sound)
            return null;
        float pitch = sound.Recipe.IsInWorld && !sound.Loops ? 1 + (Random.Shared.NextSingle() * 2 - 1) * PitchSpread : 1;
        return Begin(new(this, sound, position, parent, delay, start, pitch) { Volume = volume });
    }

    public PlayingSound? PlayMusic(string id, float volume, float delay, float start, Transform? parent)
    {
        if (Require(id) is not { } sound)
            return null;
        Audio.StopMusic();
        PlayingSound music = Begin(new(this, sound, default, parent, delay, start, 1) { Volume = volume, IsMusic = true });
        if (parent == null)
            SceneObject.KeepOverScenes(music.Transform.SceneObject);
        return music;
    }

    Sound? Require(string id)
    {
        if (Book.Find(id) == null)
            EngineLog.Missed?.Invoke("sound", id);
        return Find(id);
    }

    public void Step()
    {
        ear = null;
        foreach (AudioListener listener in Listeners)
            ear = listener.Transform;
        int count = sounds.Count;
        for (int i = 0; i < count; i++)
            sounds[i].Step();
        sounds.RemoveAll(static sound => sound == null);
    }

    /// <summary>The loudness on both sides of a sound at that place.</summary>
    public (float Left, float Right) Hear(bool isInWorld, Vector3 place, float volume)
    {
        volume *= Audio.MasterVolume;
        if (!isInWorld || ear == null)
            return (volume, volume);
        Vector3 way = place - ear.Position;
        float side = Vector3.Dot(way, ear.Right) / MathF.Max(way.Length(), Near) * LargestSide;
        float nearness = Nearness(place);
        volume *= nearness * nearness;
        return (volume * MathF.Min(1 - side, 1), volume * MathF.Min(1 + side, 1));
    }

    /// <summary>What the earlier ones of its kind leave a sound of its loudness; those too far away to be heard take nothing.</summary>
    public float ShareOf(PlayingSound asking)
    {
        float heard = 0;
        foreach (PlayingSound sound in sounds)
        {
            if (ReferenceEquals(sound, asking))
                break;
            if (sound != null && sound.Id == asking.Id)
                heard += Nearness(sound.Position);
        }
        return 1 / MathF.Sqrt(1 + heard * Crowding);
    }

    /// <summary>From 1 around the ear to 0 where nothing is heard any more.</summary>
    float Nearness(Vector3 place) =>
        ear == null ? 1 : 1 - Math.Clamp((Vector3.Distance(place, ear.Position) - Near) / (Far - Near), 0, 1);

    /// <summary>The old scene is about to go: its sounds end, music without a parent lives on.</summary>
    public void SceneChanging()
    {
        foreach (PlayingSound sound in All)
            if (sound.Holder == null || !host.ObjectSystem.IsKept(sound.Holder.Root))
                sound.End(false);
    }

    public void Dispose()
    {
        foreach (PlayingSound sound in All)
            sound.End(false);
    }

    PlayingSound Begin(PlayingSound sound)
    {
        sounds.Add(sound);
        return sound;
    }
}
