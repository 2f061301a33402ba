namespace Engine;

/// <summary>Plays the tweens of a group on its target, by code or by a click.</summary>
public sealed class TweenPlayer : SceneComponent
{
    public SceneObject? Target { get; set; }
    public int Group { get; set; }
    public bool IncludeChildren { get; set; }
    public bool PlaysOnClick { get; set; }
    public bool Reverse { get; set; }
    public bool ResetsFirst { get; set; }
    public Action? Finished { get; set; }

    public void Play(bool forward) => throw new NotImplementedException();
}
