namespace Engine;

/// <summary>Top of the interface; it is <see cref="ManualWidth"/> units wide, its height follows from the window.</summary>
public sealed class UIRoot : SceneComponent
{
    public int ManualWidth { get; set; } = 1280;
    public float ActiveHeight => Display.Height * PixelSizeAdjustment;

    /// <summary>Units a pixel.</summary>
    public float PixelSizeAdjustment => (float)ManualWidth / Math.Max(Display.Width, 1);
    public static UIRoot? Main => EngineHost.Current.WidgetSystem.MainRoot;

    /// <summary>Kept free at both sides by areas with <see cref="UIArea.ShowInSafeArea"/> that are anchored to the screen.</summary>
    public static int SideMargin { get; set; }

    /// <summary>To be called after changing what the interface's size follows from: it is laid out anew, as after a resize of the window.</summary>
    public static void NotifyResized() => EngineHost.Current.Resize(Display.Width, Display.Height);

    internal override void WhenEnabled() => EngineHost.Current.WidgetSystem.Roots.Add(this);

    internal override void WhenDisabled() => EngineHost.Current.WidgetSystem.Roots.Remove(this);
}
