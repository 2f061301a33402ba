namespace Engine;

/// <summary>Plays the tweens of a group on its target, by code or by a click.</summary>
public sealed class TweenPlayer : SceneComponent
{
    readonly List<Tween> tweens = [];
    int outstanding;

    /// <summary>Its own object unless set.</summary>
    public SceneObject? Target { get; set; }
    public int Group { get; set; }
    public bool IncludeChildren { get; set; }
    public bool PlaysOnClick { get; set; }

    /// <summary>Forward and backward change places.</summary>
    public bool Reverse { get; set; }
    public bool ResetsFirst { get; set; }

    /// <summary>Runs when the last tween has arrived.</summary>
    public Action? Finished { get; set; }

    public void Play(bool forward)
    {
        SceneObject target = Target != null ? Target : SceneObject;
        if (IncludeChildren)
            target.GetComponentsInChildren(tweens);
        else
            target.GetComponents(tweens);
        tweens.RemoveAll(tween => tween.Group != Group);
        outstanding = tweens.Count;
        foreach (Tween tween in tweens)
        {
            if (ResetsFirst)
                tween.ResetToBeginning();
            tween.AddFinished(OneFinished, true);
            tween.Play(forward != Reverse);
        }
    }

    void OnClick()
    {
        if (PlaysOnClick)
            Play(true);
    }

    void OneFinished()
    {
        if (--outstanding == 0)
            Callback.Run(Finished, this);
    }
}
