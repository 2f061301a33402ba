using com.stonecrow.extensions;

namespace com.stonecrow.vyr.gui;

/// <summary>The layers of popup windows; the greater one lies above.</summary>
public enum GUIManagedWindowDepth
{
    Background = 5000,
    Normal = 5100,
    Network = 5200,
    SystemClose = 5500,
}

/// <summary>A window that the manager shows, once for each handle.</summary>
public partial interface IGUIManagedWindow;

/// <summary>One showing of a window, kept to close it.</summary>
public partial interface IGUIManagedWindowHandle
{
    IGUIManagedWindow Window { get; }

    GUIManagedWindowDepth Depth { get; }

    object? Data { get; set; }
}

/// <summary>The popup windows of a scene. So far it only knows which are open, topmost last.</summary>
public partial class GUIWindowManager : SceneComponent
{
    private readonly List<IGUIManagedWindowHandle> m_windows = [];

    /// <summary>Windows keep opening and closing each other.</summary>
    public event Action? OnEndlessCycle;

    public IReadOnlyList<IGUIManagedWindowHandle> Windows => m_windows;

    public IGUIManagedWindowHandle WindowShow(IGUIManagedWindow window, GUIManagedWindowDepth depth, object? data)
    {
        var handle = new GUIManagedWindowHandle(window, depth, data);
        m_windows.Insert(m_windows.FindLastIndex(open => open.Depth <= depth) + 1, handle);
        return handle;
    }

    public void WindowClose(IGUIManagedWindowHandle handle) => m_windows.Remove(handle);

    public void CloseAll() => m_windows.Clear();

    internal void ReportEndlessCycle() => OnEndlessCycle.SCSafeInvoke();

    private sealed class GUIManagedWindowHandle(IGUIManagedWindow window, GUIManagedWindowDepth depth, object? data) : IGUIManagedWindowHandle
    {
        public IGUIManagedWindow Window => window;

        public GUIManagedWindowDepth Depth => depth;

        public object? Data { get; set; } = data;
    }
}
