namespace com.stonecrow.vyr.gui;

[Flags]
public enum GUIWaitingWindowOptions
{
    None = 0,

    /// <summary>Blocks input at once and is seen only after a while.</summary>
    Unostentatious = 1,
    DeferredWaiting = 2,
    HiddenWaiting = 4,
}

/// <summary>Tells the player to wait. So far it has no picture.</summary>
public partial class GUIWaitingWindow : SceneComponent, IGUIManagedWindow
{
    private GUIWindowManager m_windowManager = null!;

    public void Initiate(GUIWindowManager windowManager, bool darker) => m_windowManager = windowManager;

    /// <param name="waitDuration">Milliseconds until it is seen; 0 for the usual time.</param>
    public IGUIManagedWindowHandle Show(string? text, GUIWaitingWindowOptions options, GUIManagedWindowDepth depth, int waitDuration) =>
        m_windowManager.WindowShow(this, depth, text);

    public void Close(IGUIManagedWindowHandle handle) => m_windowManager.WindowClose(handle);
}
