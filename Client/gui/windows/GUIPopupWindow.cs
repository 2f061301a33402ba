namespace com.stonecrow.vyr.gui;

/// <summary>A managed window that a screen makes when it is first asked for.</summary>
public interface IGUIPopup : IGUIManagedWindow
{
    void Initiate(GUIWindowManager windowManager);
}

/// <summary>
/// The shape of most managed windows: hidden from its creation on, and seen exactly while one of its handles is on top.
/// Each handle carries a <typeparamref name="TData"/>, from which the window is filled anew at every activation.
/// </summary>
public abstract class GUIPopupWindow<TData> : SceneComponent, IGUIPopup
    where TData : class
{
    protected GUIWindowManager m_windowManager = null!;
    protected IGUIManagedWindowHandle? m_activeWindowHandle;

    public UIPanel Panel => GetComponent<UIPanel>()!;

    /// <summary>That of the handle that is shown; there has to be one.</summary>
    protected TData ActiveData
    {
        get
        {
            SCDebug.Assert(m_activeWindowHandle != null);
            return DataOf(m_activeWindowHandle!);
        }
    }

    public void Initiate(GUIWindowManager windowManager) => m_windowManager = windowManager;

    public void Close(IGUIManagedWindowHandle? windowHandle) => m_windowManager.WindowClose(windowHandle);

    public virtual void OnWindowShow(IGUIManagedWindowHandle windowHandle)
    {
    }

    public virtual void OnWindowClose(IGUIManagedWindowHandle windowHandle)
    {
    }

    public void OnWindowActivate(IGUIManagedWindowHandle windowHandle)
    {
        m_activeWindowHandle = windowHandle;
        SceneObject.SetActive(true);
        Fill(DataOf(windowHandle));
    }

    public virtual void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle)
    {
        m_activeWindowHandle = null;
        SceneObject.SetActive(false);
    }

    protected static TData DataOf(IGUIManagedWindowHandle windowHandle) => (TData)windowHandle.Data!;

    /// <summary>A window that was made hidden is created by its first activation, and has to stay then.</summary>
    protected override void OnCreated() => SceneObject.SetActive(m_activeWindowHandle != null);

    protected abstract void Fill(TData data);

    protected IGUIManagedWindowHandle? Push(TData data, GUIManagedWindowDepth depth = GUIManagedWindowDepth.Normal) =>
        m_windowManager.WindowShow(this, depth, data);

    /// <summary>Closes the handle that is shown and gives its data, so that the answer is told after the next window has come up.</summary>
    protected TData CloseActive()
    {
        var data = ActiveData;
        Close(m_activeWindowHandle);
        return data;
    }
}
