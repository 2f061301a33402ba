namespace Engine;

/// <summary>A sound from its start to its end; from then on it equals <c>null</c>.</summary>
public sealed class PlayingSound : EngineObject
{
    // Music doesn't begin all at once.
    const float MusicFadeIn = 1.5f;

    readonly AudioSystem system;
    readonly Sound sound;
    readonly float start, pitch;
    readonly Transform? parent;
    readonly Vector3 localPosition;
    Transform? place;
    Voice? voice;
    float delay, time;
    float share = 1;
    float fadeLeft = float.PositiveInfinity;
    bool hasEnded;

    internal PlayingSound(AudioSystem system, Sound sound, Vector3 position, Transform? parent, float delay, float start, float pitch)
    {
        this.system = system;
        this.sound = sound;
        this.delay = delay;
        this.start = start;
        this.pitch = pitch;
        time = start;
        this.parent = parent != null ? parent : null;
        localPosition = parent != null ? parent.ToLocalPoint(position) : position;
        Name = Id;
    }

    public string Id => sound.Item.Id;
    public string Category => sound.Item.Category;

    /// <summary>For who wants to move it. Most sounds are never asked for one, and so do without an object of their own.</summary>
    public Transform Transform => ReferenceEquals(place, null) ? place = CreatePlace() : place;

    public bool IsPlaying => !IsGone && !IsPaused;
    public bool IsPaused { get; set; }
    public float Volume { get; set; } = 1;

    /// <summary>Runs exactly once, however the sound ends.</summary>
    public Action<PlayingSound>? Stopped { get; set; }

    /// <summary>Runs after <see cref="Stopped"/>, only when the sound was played to its end.</summary>
    public Action<PlayingSound>? CompletelyPlayed { get; set; }

    internal bool IsMusic { get; init; }

    /// <summary>What it ends with; none for a sound that only the change of scenes ends.</summary>
    internal Transform? Holder => ReferenceEquals(place, null) ? parent : place;

    internal Vector3 Position => place != null ? place.Position : parent != null ? parent.ToWorldPoint(localPosition) : localPosition;

    /// <summary>0 cuts at once, a negative fade is the sound's own.</summary>
    public void Stop(float fade = -1)
    {
        if (fade < 0)
            fade = sound.Item.FadeOut;
        if (fade == 0 || delay > 0)
            End(false);
        if (hasEnded || fade >= fadeLeft)
            return;
        fadeLeft = fade;
        voice?.FadeOut(fade);
    }

    /// <summary>Goes on by one frame.</summary>
    internal void Step()
    {
        if (IsGone || Holder is { IsGone: true })
        {
            End(false);
            return;
        }
        // A loop lasts while the ear moves on to others of its kind.
        if (sound.Recipe.IsInWorld && (voice == null || sound.Loops))
            share = system.ShareOf(this);
        if (delay <= 0 && voice == null)
            voice = Begin();
        if (voice != null)
        {
            (voice.Left, voice.Right) = system.Hear(sound.Recipe.IsInWorld, Position, Volume * share);
            voice.IsPaused = IsPaused;
        }
        if (!IsPaused)
            Advance(Clock.RealDelta);
    }

    internal void End(bool isPlayedOut)
    {
        if (hasEnded)
            return;
        hasEnded = true;
        // Played out, it may still have its last block before it.
        if (!isPlayedOut)
            voice?.FadeOut(0);
        Callback.Run(Stopped, this);
        if (isPlayedOut)
            Callback.Run(CompletelyPlayed, this);
        if (place != null)
            SceneObject.Destroy(place.SceneObject);
        Release();
    }

    internal override void WhenDestroyed() => End(false);

    Transform CreatePlace()
    {
        Transform made = new SceneObject(Id).Transform;
        if (parent != null)
            made.SetParent(parent, false);
        made.LocalPosition = localPosition;
        return made;
    }

    void Advance(float seconds)
    {
        if (delay > 0)
        {
            delay -= seconds;
            return;
        }
        time += seconds * pitch;
        fadeLeft -= seconds;
        bool isOver = time >= sound.Length && !sound.Loops;
        if (isOver || fadeLeft <= 0)
            End(isOver);
    }

    Voice? Begin()
    {
        if (!system.IsHeard)
            return null;
        var begun = new Voice(sound.Wave, start, pitch);
        if (IsMusic)
            begun.FadeIn(MusicFadeIn);
        else if (sound.Loops || start > 0)
            begun.FadeIn(0);
        system.Mixer.Add(begun);
        return begun;
    }
}
