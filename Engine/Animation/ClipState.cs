namespace Engine;

/// <summary>How one clip of a player stands.</summary>
public sealed class ClipState
{
    readonly ClipPlayer player;
    int layer;
    bool enabled;
    bool isFresh;
    float passedFrom, passedTo;
    float fadeTo, fadeSpeed;

    internal ClipState(ClipPlayer player, string name, Clip clip, int index)
    {
        this.player = player;
        Name = name;
        Clip = clip;
        Index = index;
        Wrap = clip.Wrap;
    }

    public string Name { get; }
    public Clip Clip { get; }
    public float Length => Clip.Length;

    /// <summary>Higher layers cover lower ones by their weight.</summary>
    public int Layer
    {
        get => layer;
        set
        {
            layer = value;
            player.SortStates();
        }
    }

    public ClipBlend Blend { get; set; }
    public ClipWrap Wrap { get; set; }

    /// <summary>Whether it plays; writing it starts the clip where it stands, or stops it there.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (value && !enabled)
            {
                isFresh = true;
                StartFrame = EngineHost.Current.AnimationSystem.Frame;
            }
            enabled = value;
        }
    }

    public float Weight { get; set; } = 1;
    public float Speed { get; set; } = 1;
    public float NormalizedSpeed
    {
        get => Length > 0 ? Speed / Length : 0;
        set => Speed = value * Length;
    }

    /// <summary>Seconds; those of a repeated clip go on counting.</summary>
    public float Time { get; set; }
    public float NormalizedTime
    {
        get => Length > 0 ? Time / Length : 0;
        set => Time = value * Length;
    }

    /// <summary>Its place in the player's <see cref="ClipSet"/>.</summary>
    internal int Index { get; set; }
    internal int StartFrame { get; private set; }

    /// <summary>The last step reached the end: its pose is still to be written.</summary>
    internal bool IsOver { get; private set; }

    /// <summary>The moment of the clip that is shown now.</summary>
    internal float PoseTime => Wrap switch
    {
        ClipWrap.Loop when Length > 0 => MathEx.Repeat(Time, Length),
        ClipWrap.PingPong when Length > 0 => MathEx.PingPong(Time, Length),
        _ => Math.Clamp(Time, 0, Length),
    };

    bool IsFading => fadeSpeed > 0;
    bool IsRepeated => Length > 0 && Wrap is (ClipWrap.Loop or ClipWrap.PingPong);

    /// <summary>Begins at the present time; a clip that plays already goes on.</summary>
    internal void Start()
    {
        if (IsFading)
            Weight = 1;
        fadeSpeed = 0;
        Enabled = true;
    }

    /// <summary>A weight of 0 at the end of the fade stops the clip.</summary>
    internal void Fade(float weight, float seconds)
    {
        if (!enabled)
            Weight = 0;
        Enabled = true;
        fadeTo = weight;
        fadeSpeed = seconds > 0 ? MathF.Abs(weight - Weight) / seconds : 0;
        if (fadeSpeed == 0)
            EndFade();
    }

    internal void Stop()
    {
        if (IsFading)
            Weight = 1;
        fadeSpeed = 0;
        enabled = IsOver = false;
        Time = Speed < 0 ? Length : 0;
    }

    /// <summary>Moves on and adds the methods of the events that it passes.</summary>
    internal void Advance(float seconds, List<string> events)
    {
        passedFrom = Time;
        Time += seconds * Speed;
        bool isAtEnd = Speed < 0 ? Time <= 0 : Time >= Length;
        if (!IsRepeated)
            Time = Math.Clamp(Time, 0, Length);
        passedTo = Time;
        IsOver = Wrap == ClipWrap.Once && isAtEnd && Speed != 0;
        foreach (ClipEvent moment in Clip.EventList)
            if (Passed(moment.Time))
                events.Add(moment.Method);
        isFresh = false;
        if (IsFading)
            AdvanceFade(seconds);
    }

    void AdvanceFade(float seconds)
    {
        Weight = MathEx.MoveTowards(Weight, fadeTo, fadeSpeed * seconds);
        if (Weight == fadeTo)
            EndFade();
    }

    bool Passed(float moment)
    {
        if (!IsRepeated)
            return IsBetween(moment);
        if (Wrap == ClipWrap.Loop)
            return PassedEach(moment, Length);
        return PassedEach(moment, 2 * Length) || PassedEach(2 * Length - moment, 2 * Length);
    }

    bool PassedEach(float moment, float period)
    {
        float next = moment + MathF.Ceiling((MathF.Min(passedFrom, passedTo) - moment) / period) * period;
        return IsBetween(next) || IsBetween(next + period);
    }

    /// <summary>The moment at which the clip begins counts, every later one belongs to the step that reaches it.</summary>
    bool IsBetween(float moment)
    {
        if (moment == passedFrom)
            return isFresh;
        return passedFrom < passedTo ? moment > passedFrom && moment <= passedTo : moment < passedFrom && moment >= passedTo;
    }

    void EndFade()
    {
        fadeSpeed = 0;
        Weight = fadeTo;
        if (fadeTo > 0)
            return;
        Stop();
        Weight = 1;
    }
}
