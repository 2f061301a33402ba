/*
 * Gives the base tween its concrete kinds, each of which maps a factor to a value between From and
 * To and writes it to the object. Tween.Sample runs the factor through the curve and hands the
 * result to Write, on each step as well as on a reset. The Begin methods take over or add the
 * object's tween by Prepare, set From to the present state and start it.
 */
namespace Engine;

/// <summary>Fades a widget, or all below a panel.</summary>
public sealed class AlphaTween : Tween
{
    public float From { get; set; }
    public float To { get; set; }

    /// <summary>Plays from the present alpha.</summary>
    public static AlphaTween Begin(SceneObject target, float duration, float to)
    {
        AlphaTween tween = Prepare<AlphaTween>(target, duration);
        UIArea? area = target.GetComponent<UIArea>();
        tween.From = area != null ? area.Alpha : 1;
        tween.To = to;
        // Has to follow From and To: with a duration of 0, Play shows the end value at once.
        tween.Play();
        return tween;
    }

    private protected override void Write(float factor)
    {
        UIArea? area = GetComponent<UIArea>();
        // Unclamped, so that a curve that overshoots 1 carries the alpha past To.
        if (area != null)
            area.Alpha = MathEx.LerpUnclamped(From, To, factor);
    }
}

public sealed class ColorTween : Tween
{
    public Color From { get; set; } = Color.White;
    public Color To { get; set; } = Color.White;

    /// <summary>Plays from the widget's present colour.</summary>
    public static ColorTween Begin(SceneObject target, float duration, Color to)
    {
        ColorTween tween = Prepare<ColorTween>(target, duration);
        UIWidget? widget = target.GetComponent<UIWidget>();
        tween.From = widget != null ? widget.Color : Color.White;
        tween.To = to;
        tween.Play();
        return tween;
    }

    private protected override void Write(float factor)
    {
        UIWidget? widget = GetComponent<UIWidget>();
        if (widget != null)
            widget.Color = Color.LerpUnclamped(From, To, factor);
    }
}

/// <summary>Moves within the parent.</summary>
public sealed class PositionTween : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }

    private protected override void Write(float factor) => Transform.LocalPosition = Vector3.Lerp(From, To, factor);
}

/// <summary>Turns within the parent, by degrees: from 0 to 360 is a whole turn.</summary>
public sealed class RotationTween : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }

    /// <summary>Plays from the present turn the shorter way round.</summary>
    public static RotationTween Begin(SceneObject target, float duration, Vector3 to)
    {
        RotationTween tween = Prepare<RotationTween>(target, duration);
        Vector3 angles = target.Transform.LocalEulerAngles;
        // From is placed around the target instead of taken as it is. Turning from 10 to 350
        // degrees, the difference is 20, so From becomes 370 and the tween goes back by 20 rather
        // than on by 340.
        tween.From = to + new Vector3(MathEx.DeltaAngle(to.X, angles.X), MathEx.DeltaAngle(to.Y, angles.Y), MathEx.DeltaAngle(to.Z, angles.Z));
        tween.To = to;
        tween.Play();
        return tween;
    }

    /// <summary>
    /// Blends the angles themselves: between rotations, 0 and 360 degrees would be the same and
    /// nothing would turn.
    /// </summary>
    private protected override void Write(float factor) => Transform.LocalEulerAngles = Vector3.Lerp(From, To, factor);
}

public sealed class ScaleTween : Tween
{
    public Vector3 From { get; set; } = Vector3.One;
    public Vector3 To { get; set; } = Vector3.One;

    private protected override void Write(float factor) => Transform.LocalScale = Vector3.Lerp(From, To, factor);
}

/// <summary>Changes width and height of a widget.</summary>
public sealed class SizeTween : Tween
{
    public Vector2 From { get; set; }
    public Vector2 To { get; set; }

    private protected override void Write(float factor)
    {
        UIWidget? widget = GetComponent<UIWidget>();
        if (widget == null)
            return;
        // Widgets have whole sizes, so each step is rounded.
        Vector2 size = Vector2.Lerp(From, To, factor);
        (widget.Width, widget.Height) = ((int)MathF.Round(size.X), (int)MathF.Round(size.Y));
    }
}
