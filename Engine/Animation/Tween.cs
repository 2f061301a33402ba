namespace Engine;

public enum TweenLoop { Once, Loop, PingPong }

/// <summary>Moves one value on real time while it is enabled; arriving disables it again.</summary>
public abstract class Tween : SceneComponent
{
    public int Group { get; set; }
    public float Duration { get; set; } = 1;
    public float Delay { get; set; }
    public float Factor { get; set; }
    public TweenLoop Loop { get; set; }
    public Curve Curve { get; set; } = Curve.Linear;
    public bool IsForward => throw new NotImplementedException();

    /// <summary>Runs once for each play, in the tween's own step.</summary>
    public Action? Finished { get; set; }

    public void Play(bool forward = true) => throw new NotImplementedException();

    public void Toggle() => throw new NotImplementedException();

    public void ResetToBeginning() => throw new NotImplementedException();

    public void Sample(float factor, bool finished) => throw new NotImplementedException();

    public void AddFinished(Action handler, bool once = false) => throw new NotImplementedException();

    public void RemoveFinished(Action handler) => throw new NotImplementedException();
}
