namespace VYR_Assets.Scenes.Main.Scripts.GUI;

/// <summary>Shows nothing, but keeps the top of the stack, so that no other window does.</summary>
public class GUIEmptyWindow : GUIPopupWindow<object>
{
    private IGUIManagedWindowHandle? m_handle;

    public void Show() => m_handle ??= Push(this);

    public void Close()
    {
        if (m_handle != null)
            Close(m_handle);
        m_handle = null;
    }

    public override void OnWindowClose(IGUIManagedWindowHandle windowHandle) => m_handle = null;

    protected override void Fill(object data)
    {
    }
}
