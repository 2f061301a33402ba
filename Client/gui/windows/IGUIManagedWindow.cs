namespace com.stonecrow.vyr.gui;

/// <summary>The layers of popup windows; the greater one lies above. The value becomes the depth of the window's panel.</summary>
public enum GUIManagedWindowDepth
{
    Background = 5000,
    Normal = 5100,
    Network = 5200,
    SystemClose = 5500,
}

public enum GUIManagedWindowState
{
    /// <summary>It has never been on top; its window knows nothing of it.</summary>
    None,
    Showed,
    Activated,
    Deactivated,
    Closed,
}

/// <summary>A window of the stack. It shows and hides itself, with the data of whichever of its handles is activated.</summary>
public interface IGUIManagedWindow
{
    UIPanel Panel { get; }

    /// <summary>The handle is on top for the first time. No other window may be shown from here.</summary>
    void OnWindowShow(IGUIManagedWindowHandle windowHandle);

    void OnWindowClose(IGUIManagedWindowHandle windowHandle);

    void OnWindowActivate(IGUIManagedWindowHandle windowHandle);

    /// <summary>The handle is covered, or about to be closed.</summary>
    void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle);
}

/// <summary>One showing of a window, kept to close it.</summary>
public interface IGUIManagedWindowHandle
{
    IGUIManagedWindow Window { get; }

    string Name { get; }

    GUIManagedWindowDepth Depth { get; }

    object? Data { get; set; }

    GUIManagedWindowState State { get; }

    int ActivationCount { get; }

    event Action<GUIManagedWindowState>? OnChangeState;
}

/// <summary>A managed window that answers the back key while it is on top.</summary>
public abstract class GUIManagedWindowBehaviour : SceneComponent, IGUIManagedWindow
{
    private IGUIManagedWindowHandle? m_windowHandle;

    public abstract UIPanel Panel { get; }

    public virtual void OnWindowShow(IGUIManagedWindowHandle windowHandle)
    {
    }

    public virtual void OnWindowClose(IGUIManagedWindowHandle windowHandle) => LeaveBackKey();

    public virtual void OnWindowActivate(IGUIManagedWindowHandle windowHandle)
    {
        m_windowHandle = windowHandle;
        if (InputKeyManager.Instance != null)
            InputKeyManager.Instance.AddCallback(InternalWindowCancel);
    }

    public virtual void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle) => LeaveBackKey();

    public virtual void OnWindowCancel(IGUIManagedWindowHandle windowHandle)
    {
    }

    private void InternalWindowCancel() => OnWindowCancel(m_windowHandle!);

    private void LeaveBackKey()
    {
        if (InputKeyManager.Instance != null)
            InputKeyManager.Instance.RemoveCallback(InternalWindowCancel);
    }
}
