/*
 * Starts, rewinds and stops groups of tweens and recolors groups of widgets. A null array is
 * treated as empty. Null widgets are skipped, but the entries of a tween array must not be null.
 */
namespace com.stonecrow.ember.utils;

public static partial class EmberUtils
{
    /// <summary>
    /// Without recursive, just the components on the object itself are filtered by group.
    /// </summary>
    public static Tween[] GetTweenersInGameObject(SceneObject target, int tweenGroup, bool recursive) =>
        Array.FindAll(recursive ? target.GetComponentsInChildren<Tween>() : target.GetComponents<Tween>(), tween => tween.Group == tweenGroup);

    public static void ResetAndPlay(this Tween tween, bool forward = true) => ResetAndPlayTweener(tween, forward);

    public static void ResetAndPlayTweener(Tween tween, bool forward = true)
    {
        tween.ResetToBeginning();
        tween.Play(forward);
    }

    public static void ResetAndPlayTweeners(Tween[]? tweens, bool forward = true)
    {
        foreach (var tween in tweens ?? [])
            ResetAndPlayTweener(tween, forward);
    }

    /// <summary>
    /// Does not rewind, so each tween goes on from where it stands.
    /// </summary>
    public static void PlayTweeners(Tween[]? tweens, bool forward = true)
    {
        foreach (var tween in tweens ?? [])
            tween.Play(forward);
    }

    public static void ResetToEndTweeners(Tween[]? tweens)
    {
        foreach (var tween in tweens ?? [])
        {
            // The state at 1, the end, is applied before the tween is switched off, so it rests
            // there.
            tween.Sample(1, true);
            tween.Enabled = false;
        }
    }

    public static void StopTweeners(Tween[]? tweens)
    {
        foreach (var tween in tweens ?? [])
        {
            // Rewound before it is switched off, so a stopped tween shows its start and not a
            // halfway state.
            tween.ResetToBeginning();
            tween.Enabled = false;
        }
    }

    /// <summary>Each widget keeps its alpha.</summary>
    public static void RecoloredWidgets(UIWidget?[]? widgets, Color color)
    {
        foreach (var widget in widgets ?? [])
            if (widget != null)
                widget.Color = color with { A = widget.Color.A };
    }

    public static void RecoloredAlphaWidgets(UIWidget?[]? widgets, float alpha)
    {
        foreach (var widget in widgets ?? [])
            RecoloredAlphaWidget(widget, alpha);
    }

    /// <summary>
    /// Alpha is passed on as given, with no clamp here.
    /// </summary>
    public static void RecoloredAlphaWidget(UIWidget? widget, float alpha)
    {
        if (widget != null)
            widget.Alpha = alpha;
    }
}
