namespace Engine;

/// <summary>Plays clips on the tree of its object. Asking for an unknown clip gives <c>null</c>, playing it does nothing.</summary>
public sealed class ClipPlayer : SceneComponent
{
    static readonly List<string> passedEvents = [];

    readonly List<ClipState> states = [], layers = [];
    readonly List<ClipState> queue = [];
    ClipSet? set;
    ClipPose? pose;
    ClipState? main;
    List<Renderer>? renderers;
    bool isAwake;

    public Clip? DefaultClip { get; set; }

    /// <summary>Starts <see cref="DefaultClip"/> whenever the object becomes active.</summary>
    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>Writes its pose also while no camera sees the model.</summary>
    public bool AlwaysAnimates { get; set; }

    /// <summary>Plays on while the game stands still.</summary>
    public bool UsesRealTime { get; set; }

    public ClipState? this[string name]
    {
        get
        {
            foreach (ClipState state in AllStates)
                if (state.Name == name)
                    return state;
            return null;
        }
    }

    public IReadOnlyList<ClipState> States => AllStates;

    /// <summary>Most copies of a template never play: states come with the first question.</summary>
    List<ClipState> AllStates
    {
        get
        {
            if (set == null || states.Count == set.Clips.Length)
                return states;
            for (int i = states.Count; i < set.Clips.Length; i++)
                states.Add(new(this, set.Clips[i].Name, set.Clips[i].Clip, i));
            SortStates();
            return states;
        }
    }

    bool IsInterface => GetComponentInParent<UIArea>(true) != null;

    public void AddClip(Clip clip, string? name = null)
    {
        name ??= clip.Name;
        RemoveClip(name);
        AddClips([(name, clip)]);
    }

    public void RemoveClip(string name)
    {
        ClipState? state = this[name];
        if (state == null)
            return;
        queue.RemoveAll(queued => queued == state);
        states.Remove(state);
        for (int i = 0; i < states.Count; i++)
            states[i].Index = i;
        SortStates();
        SetClips(Array.FindAll(set!.Clips, clip => clip.Name != name));
    }

    /// <summary>Starts the clip at its present time, <see cref="DefaultClip"/> without a name, and stops the others; one that plays goes on.</summary>
    public bool Play(string? name = null)
    {
        Wake();
        ClipState? state = FindState(name);
        if (state == null)
            return false;
        StopOthers(state, 0);
        state.Start();
        return true;
    }

    /// <summary>Fades the clip in and the others out.</summary>
    public void CrossFade(string name, float seconds)
    {
        Wake();
        ClipState? state = Require(name);
        if (state == null)
            return;
        StopOthers(state, seconds);
        state.Fade(1, seconds);
    }

    /// <summary>Gives one clip a weight and leaves the others alone.</summary>
    public void Blend(string name, float weight) => this[name]?.Fade(weight, 0);

    /// <summary>Starts the clip when all that play now have ended.</summary>
    public void Queue(string name)
    {
        if (this[name] is { } state)
            queue.Add(state);
    }

    /// <summary>Without a name all clips, those in the queue too.</summary>
    public void Stop(string? name = null)
    {
        Wake();
        if (name == null)
            queue.Clear();
        foreach (ClipState state in AllStates)
            if (name == null || state.Name == name)
                state.Stop();
    }

    /// <summary>Writes the present pose at once.</summary>
    public void Sample()
    {
        if (set == null || AllStates.Count == 0)
            return;
        pose ??= new(set, Transform);
        pose.Write(layers, main is { Enabled: true } && !IsInterface ? MathF.Min(main.Weight, 1) : 0);
    }

    public bool IsPlaying(string? name = null)
    {
        foreach (ClipState state in states)
            if (state.Enabled && (name == null || state.Name == name))
                return true;
        return false;
    }

    internal void AddClips((string Name, Clip Clip)[] clips) => SetClips([.. set?.Clips ?? [], .. clips]);

    internal void SortStates()
    {
        layers.Clear();
        foreach (ClipState state in states)
        {
            int place = layers.Count;
            while (place > 0 && layers[place - 1].Layer > state.Layer)
                place--;
            layers.Insert(place, state);
        }
    }

    internal void Step(float seconds)
    {
        // Made early, so that a crowd that comes into sight doesn't make all its poses at once.
        if (set != null && !IsInterface)
            pose ??= new(set, Transform);
        bool any = false;
        foreach (ClipState state in states)
        {
            if (!state.Enabled)
                continue;
            any = true;
            if (state.StartFrame != EngineHost.Current.AnimationSystem.Frame)
                state.Advance(seconds, passedEvents);
        }
        if (any && (AlwaysAnimates || IsSeen()))
            Sample();
        foreach (ClipState state in states)
            if (state.IsOver)
                state.Stop();
        if (queue.Count > 0 && !IsPlaying())
            StartQueued();
        foreach (string method in passedEvents)
            SceneObject.Send(method);
        passedEvents.Clear();
    }

    internal override void WhenCloned(SceneComponent source) => set = ((ClipPlayer)source).set;

    internal override void WhenEnabled()
    {
        EngineHost.Current.AnimationSystem.Players.Add(this);
        Wake();
    }

    /// <summary>Switching the component off freezes the pose.</summary>
    internal override void WhenDisabled() => EngineHost.Current.AnimationSystem.Players.Remove(this);

    /// <summary>Hiding the object ends all clips.</summary>
    internal override void WhenHidden()
    {
        isAwake = false;
        Stop();
    }

    /// <summary>Comes before the first order after the object was shown, so that the default clip never takes that order's place.</summary>
    void Wake()
    {
        if (isAwake || !SceneObject.ActiveInHierarchy)
            return;
        isAwake = true;
        renderers = null;
        if (pose != null && !IsInterface)
            pose.Restore();
        if (PlaysOnEnable && DefaultClip != null && !IsPlaying())
            Play();
    }

    void SetClips((string Name, Clip Clip)[] clips)
    {
        set = new(clips, Transform, set);
        pose = null;
    }

    ClipState? Require(string name)
    {
        ClipState? state = this[name];
        if (state == null)
            EngineLog.Missed?.Invoke("clip", $"{name} of {SceneObject.Name}");
        return state;
    }

    ClipState? FindState(string? name)
    {
        if (name != null)
            return Require(name);
        foreach (ClipState state in AllStates)
            if (state.Clip == DefaultClip)
                return state;
        return null;
    }

    void StopOthers(ClipState kept, float fade)
    {
        queue.Clear();
        if (kept.Blend == ClipBlend.Blend)
            main = kept;
        foreach (ClipState state in states)
            if (state != kept && state.Enabled)
                state.Fade(0, fade);
    }

    void StartQueued()
    {
        ClipState state = queue[0];
        queue.RemoveAt(0);
        if (state.Blend == ClipBlend.Blend)
            main = state;
        state.Fade(1, 0);
    }

    bool IsSeen()
    {
        renderers ??= [.. GetComponentsInChildren<Renderer>(true)];
        foreach (Renderer renderer in renderers)
            if (renderer.WasSeen || renderer.Panel != null)
                return true;
        return renderers.Count == 0 || set!.Shows;
    }
}
