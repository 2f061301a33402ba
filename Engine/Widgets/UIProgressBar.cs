namespace Engine;

/// <summary>Shows a value from 0 to 1, rounded to its steps.</summary>
public class UIProgressBar : SceneComponent
{
    public float Value { get; set; }
    public int Steps { get; set; }
    public UIWidget? Foreground { get; set; }
    public UIWidget? Background { get; set; }
    public UIWidget? Thumb { get; set; }
    public SpriteFill Direction { get; set; }
    public Action? Changed { get; set; }
}

/// <summary>A bar that takes presses and drags.</summary>
public class UISlider : UIProgressBar
{
}

public sealed class UIScrollBar : UISlider
{
    public float BarSize { get; set; } = 1;
}
