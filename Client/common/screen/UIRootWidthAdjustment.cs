namespace com.stonecrow.ember.utils;

/// <summary>
/// On a window wider than the design allows, widens the interface so that a centred strip keeps the design's width and nothing
/// is cut off at the top. Stands beside the root, and follows the window's size.
/// </summary>
public sealed class UIRootWidthAdjustment : SceneComponent
{
    [FromTemplate] private int m_developScreenWidth = 1280;
    [FromTemplate] private float m_aspectRatioMax = 1.7777f;

    public static UIRootWidthAdjustment? Instance { get; private set; }

    public int DevelopScreenWidth => m_developScreenWidth;

    public float AspectRatioMax => m_aspectRatioMax;

    /// <summary>The strip's part of the window's width.</summary>
    public float Scale => MathF.Min(1, m_aspectRatioMax / Aspect);

    /// <summary>The strip in pixels.</summary>
    public Vector2 NarrowedScreenResolution => new(Display.Width * Scale, Display.Height);

    /// <summary>The window in units.</summary>
    public Vector2 UIScreenResolution => NarrowedUIScreenResolution with { X = m_developScreenWidth / Scale };

    /// <summary>The strip in units.</summary>
    public Vector2 NarrowedUIScreenResolution => new(m_developScreenWidth, m_developScreenWidth / MathF.Min(Aspect, m_aspectRatioMax));

    public Vector4 PanelClipRegion => new(0, 0, NarrowedUIScreenResolution.X, NarrowedUIScreenResolution.Y);

    private static float Aspect => (float)Math.Max(Display.Width, 1) / Math.Max(Display.Height, 1);

    protected override void OnCreated()
    {
        if (Instance != null)
            SCDebug.ErrorContext("UIRootWidthAdjustment::m_instance != null", this);
        Instance = this;
        Display.Resized += Calculate;
        Calculate();
    }

    protected override void OnDestroyed()
    {
        Display.Resized -= Calculate;
        if (!ReferenceEquals(Instance, this))
            SCDebug.ErrorContext("UIRootWidthAdjustment::m_instance != this", this);
        Instance = null;
    }

    private void Calculate()
    {
        var root = GetComponent<UIRoot>()!;
        var width = (int)MathF.Round(UIScreenResolution.X);
        if (root.ManualWidth == width)
            return;
        root.ManualWidth = width;
        UIRoot.NotifyResized();
    }
}
