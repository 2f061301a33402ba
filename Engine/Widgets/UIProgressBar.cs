namespace Engine;

/// <summary>Shows a value from 0 to 1, rounded to its steps.</summary>
public class UIProgressBar : SceneComponent
{
    /// <summary>Changes made by code are reported, too. What is no number counts as 0.</summary>
    public float Value
    {
        get;
        set
        {
            value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            if (Steps > 1)
                value = MathF.Round(value * (Steps - 1)) / (Steps - 1);
            if (field == value)
                return;
            field = value;
            Show();
            WhenChanged();
            Callback.Run(Changed, this);
            CallHandlers("change", value);
        }
    }

    /// <summary>How many values it can have; 0 for any.</summary>
    public int Steps { get; set; }

    /// <summary>Filled up to the value.</summary>
    public UIWidget? Foreground
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    public UIWidget? Background { get; set; }

    /// <summary>Stands at the value.</summary>
    public UIWidget? Thumb
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    public SpriteFill Direction
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    public Action? Changed { get; set; }

    /// <summary>Along which the value is measured.</summary>
    private protected UIWidget? Track => Background != null ? Background : Foreground != null ? Foreground : GetComponent<UIWidget>();

    internal override void WhenEnabled() => Show();

    private protected virtual void WhenChanged()
    {
    }

    private protected virtual void Show()
    {
        if (Foreground is UISprite front && front != null)
            (front.Mode, front.Fill, front.FillAmount) = (SpriteMode.Filled, Direction, Value);
        if (Thumb == null || !Track.IsAlive(out UIWidget? track))
            return;
        Rect area = track.LocalArea;
        Vector2 share = Direction == SpriteFill.Vertical ? new(0.5f, Value) : new(Value, 0.5f);
        Vector3 place = track.Transform.ToWorldPoint(new(area.X + area.Width * share.X, area.Y + area.Height * share.Y, 0));
        Thumb.Transform.Position = new(place.X, place.Y, Thumb.Transform.Position.Z);
    }
}
