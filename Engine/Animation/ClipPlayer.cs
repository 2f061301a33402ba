namespace Engine;

/// <summary>Plays clips on the tree of its object. Asking for an unknown clip gives <c>null</c>, playing it does nothing.</summary>
public sealed class ClipPlayer : SceneComponent
{
    public Clip? DefaultClip { get; set; }
    public bool PlaysOnEnable { get; set; } = true;
    public bool AlwaysAnimates { get; set; }
    public ClipState? this[string name] => throw new NotImplementedException();
    public IReadOnlyList<ClipState> States => throw new NotImplementedException();

    public void AddClip(Clip clip, string? name = null) => throw new NotImplementedException();

    public void RemoveClip(string name) => throw new NotImplementedException();

    public bool Play(string? name = null, bool stopOthers = true) => throw new NotImplementedException();

    public void CrossFade(string name, float seconds = 0.3f, bool stopOthers = true) => throw new NotImplementedException();

    public void Blend(string name, float weight = 1, float seconds = 0.3f) => throw new NotImplementedException();

    /// <summary>Starts the clip when all that play now have ended.</summary>
    public void Queue(string name, float fadeSeconds = 0) => throw new NotImplementedException();

    public void Stop(string? name = null) => throw new NotImplementedException();

    public void Rewind(string? name = null) => throw new NotImplementedException();

    /// <summary>Writes the present pose at once.</summary>
    public void Sample() => throw new NotImplementedException();

    public bool IsPlaying(string? name = null) => throw new NotImplementedException();
}
