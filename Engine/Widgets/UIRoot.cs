namespace Engine;

/// <summary>Top of the interface; it is <see cref="ManualWidth"/> units wide, its height follows from the window.</summary>
public sealed class UIRoot : SceneComponent
{
    public int ManualWidth { get; set; } = 1280;
    public float ActiveHeight => throw new NotImplementedException();
    public float PixelSizeAdjustment => throw new NotImplementedException();
    public static UIRoot? Main => throw new NotImplementedException();

    /// <summary>Kept free at both sides by areas with <see cref="UIArea.ShowInSafeArea"/> that are anchored to the screen.</summary>
    public static int SideMargin { get; set; }

    public static void NotifyResized() => throw new NotImplementedException();
}
