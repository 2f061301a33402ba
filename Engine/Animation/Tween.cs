namespace Engine;

public enum TweenLoop { Once, Loop, PingPong }

/// <summary>Moves one value on real time while it is enabled; arriving disables it again.</summary>
public abstract class Tween : SceneComponent
{
    Action? finishedOnce;
    float waited;
    int startFrame;

    public int Group { get; set; }
    public float Duration { get; set; } = 1;

    /// <summary>Seconds before it moves, each time it is started.</summary>
    public float Delay { get; set; }

    /// <summary>How far it stands, from 0 to 1; writing it shows nothing yet.</summary>
    [RunTime] public float Factor { get; set; }
    public TweenLoop Loop { get; set; }
    public Curve Curve { get; set; } = Curve.Linear;
    public bool IsForward { get; private set; } = true;

    /// <summary>Runs once for each play, in the tween's own step.</summary>
    public Action? Finished { get; set; }

    /// <summary>Goes on from where it stands. Without a duration the end is there at once.</summary>
    public void Play(bool forward = true)
    {
        IsForward = forward;
        waited = 0;
        startFrame = EngineHost.Current.AnimationSystem.Frame;
        Enabled = true;
        if (Duration <= 0 && Delay <= 0)
            Sample(forward ? 1 : 0, false);
    }

    /// <summary>Turns round; from the beginning it plays forward.</summary>
    public void Toggle() => Play(Factor <= 0 || !IsForward);

    public void ResetToBeginning()
    {
        waited = 0;
        Sample(0, false);
    }

    /// <summary>Shows the value for a factor from 0 to 1 and stays there; <paramref name="finished"/> means that it will not move on by itself.</summary>
    public void Sample(float factor, bool finished)
    {
        Factor = Math.Clamp(factor, 0, 1);
        Write(Curve.At(Factor));
    }

    /// <summary>A handler that is there already isn't added again; with <paramref name="once"/> it goes after its call.</summary>
    public void AddFinished(Action handler, bool once = false)
    {
        RemoveFinished(handler);
        if (once)
            finishedOnce += handler;
        else
            Finished += handler;
    }

    public void RemoveFinished(Action handler)
    {
        Finished -= handler;
        finishedOnce -= handler;
    }

    /// <summary>The factor runs through <see cref="Curve"/> first and may leave 0 to 1.</summary>
    private protected abstract void Write(float factor);

    /// <summary>The object's tween of that kind, ready to start anew; nothing of its last use is left.</summary>
    private protected static T Prepare<T>(SceneObject target, float duration) where T : Tween
    {
        T? tween = target.GetComponent<T>();
        if (tween == null)
        {
            tween = target.AddComponent<T>();
            tween.Enabled = false;
        }
        tween.Duration = duration;
        tween.Delay = tween.Factor = 0;
        tween.Loop = TweenLoop.Once;
        tween.Curve = Curve.Linear;
        tween.Finished = tween.finishedOnce = null;
        return tween;
    }

    internal void Step(float seconds)
    {
        if (startFrame == EngineHost.Current.AnimationSystem.Frame)
            return;
        waited += seconds;
        if (waited <= Delay && Delay > 0)
            return;
        seconds = MathF.Min(seconds, waited - Delay);
        float factor = Duration > 0 ? Factor + (IsForward ? seconds : -seconds) / Duration : IsForward ? 1 : 0;
        bool isAtEnd = IsForward ? factor >= 1 : factor <= 0;
        if (isAtEnd && Loop != TweenLoop.Once)
            factor = Repeat(factor);
        bool isFinished = isAtEnd && Loop == TweenLoop.Once;
        Sample(factor, isFinished);
        if (isFinished)
            Finish();
    }

    internal override void WhenEnabled()
    {
        waited = 0;
        startFrame = EngineHost.Current.AnimationSystem.Frame;
        EngineHost.Current.AnimationSystem.Tweens.Add(this);
    }

    internal override void WhenDisabled() => EngineHost.Current.AnimationSystem.Tweens.Remove(this);

    float Repeat(float factor)
    {
        if (Loop == TweenLoop.Loop)
            return MathEx.Repeat(factor, 1);
        float way = MathEx.Repeat(IsForward ? factor : -factor, 2);
        if (way >= 1 == IsForward)
            IsForward = !IsForward;
        return MathEx.PingPong(factor, 1);
    }

    /// <summary>Disabled first: handlers may start it again.</summary>
    void Finish()
    {
        Enabled = false;
        Action? once = finishedOnce;
        finishedOnce = null;
        Callback.Run(Finished, this);
        Callback.Run(once, this);
        CallHandlers("finish", default(NoValue));
    }
}
