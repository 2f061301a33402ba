/*
 * Keeps the popup windows of a scene in one sorted list and tells them when they are shown,
 * activated, deactivated and closed. WindowShow inserts a handle and, if it lands on top, swaps
 * the active window; WindowClose removes one and activates what is then on top. Callbacks may call
 * back in, so the outermost call owns the operation flag and the step counter. A handle's State
 * goes from None through Showed to Activated, may alternate with Deactivated, and ends at Closed.
 * List and State change before the window's callbacks run, so nested calls see the new situation.
 */
using static com.stonecrow.vyr.gui.GUIManagedWindowState;

namespace com.stonecrow.vyr.gui;

/// <summary>
/// The popup windows of a scene, ordered by depth and then by age; only the topmost is active. Windows may show and close
/// others from their callbacks, and what they throw is logged. Once disabled it takes no more orders.
/// </summary>
public class GUIWindowManager : SceneComponent
{
    public const int WindowOperationCountMax = 100;

    private readonly List<GUIManagedWindowHandle> m_windows = new(4);
    private bool m_isActive = true;
    private bool m_wasActiveWindowOperation;
    /// <summary>
    /// True while an OnWindowShow runs; TryWindowActivate refuses to work during that time.
    /// </summary>
    private bool m_wasWindowShowedOperation;
    private int m_windownOperationCount;

    public enum WindowCloseResult { UnknownWindow, ClosedButError, Success }

    /// <summary>With the handle that came or went; with none after <see cref="CloseAll"/>.</summary>
    public event Action<IGUIManagedWindowHandle?>? OnChanged;

    /// <summary>Windows keep opening and closing each other.</summary>
    public event Action? OnEndlessCycle;

    /// <summary>The lowest first.</summary>
    public IReadOnlyList<IGUIManagedWindowHandle> Windows => m_windows;

    public IGUIManagedWindowHandle? ActiveWindow => Top;

    public bool IsHasActiveWindow => m_windows.Count > 0;

    private GUIManagedWindowHandle? Top => m_windows.Count > 0 ? m_windows[^1] : null;

    /// <summary>
    /// The topmost comes first: a wait over a text prompt gives "GUIWaitingWindow, GUIInputWindow".
    /// </summary>
    public string GetStackWindows() => string.Join(", ", m_windows.Select(handle => handle.Name).Reverse());

    /// <summary>
    /// Gives null once disabled and during CloseAll. The returned handle may already have been
    /// closed by a callback. One inserted beneath the top stays at None, without callbacks, until
    /// it gets to the top.
    /// </summary>
    public IGUIManagedWindowHandle? WindowShow(IGUIManagedWindow window, GUIManagedWindowDepth depth, object? data)
    {
        ArgumentNullException.ThrowIfNull(window);
        if (!m_isActive)
            return null;
        var handle = new GUIManagedWindowHandle(window, depth, data);
        bool isOutermost = BeginOperation();
        try
        {
            Insert(handle);
            // A window that closed itself while it came up would leave the one below hidden and unanswered.
            if (isOutermost && handle.State == Closed)
                ActivateTop();
        }
        finally
        {
            EndOperation(isOutermost);
        }
        OnChanged.SCSafeInvoke(handle);
        return handle;
    }

    /// <summary>
    /// A handle that is no longer in the list is passed over silently, so closing it twice raises
    /// OnChanged once.
    /// </summary>
    public void WindowClose(IGUIManagedWindowHandle? windowHandle)
    {
        if (!m_isActive)
            return;
        if (windowHandle == null)
            SCDebug.Error("GUIWindowManager.WindowClose::windowHandle is null");
        else if (windowHandle is not GUIManagedWindowHandle handle)
            SCDebug.Error("GUIWindowManager.WindowClose::windowHandle is not GUIManagedWindowHandle", Describe(windowHandle));
        else if (Remove(handle) != WindowCloseResult.UnknownWindow)
            OnChanged.SCSafeInvoke(handle);
    }

    /// <summary>What the windows ask for meanwhile is ignored.</summary>
    public void CloseAll()
    {
        if (m_windows.Count == 0)
            return;
        // The loop works on a copy and the list is emptied first, so the callbacks find no active
        // window.
        var handles = m_windows.ToArray();
        m_windows.Clear();
        (bool wasActive, bool wasInOperation) = (m_isActive, m_wasActiveWindowOperation);
        (m_isActive, m_wasActiveWindowOperation) = (false, true);
        try
        {
            for (int i = handles.Length - 1; i >= 0; i--)
            {
                // The earlier state decides what a window is told: deactivation for an activated
                // top, closing for one that had its OnWindowShow.
                var state = handles[i].State;
                handles[i].State = Closed;
                if (state == Activated && i == handles.Length - 1)
                    DoWindowDeactivate(handles[i]);
                if (state != None)
                    DoWindowClose(handles[i]);
            }
        }
        finally
        {
            (m_isActive, m_wasActiveWindowOperation) = (wasActive, wasInOperation);
        }
        OnChanged.SCSafeInvoke(null);
    }

    protected override void OnDisabled() => m_isActive = false;

    private static void DoWindowActivate(IGUIManagedWindowHandle handle) => Tell(handle.Window.OnWindowActivate, handle);

    private static void DoWindowDeactivate(IGUIManagedWindowHandle handle) => Tell(handle.Window.OnWindowDeactivate, handle);

    private static void DoWindowClose(IGUIManagedWindowHandle handle) => Tell(handle.Window.OnWindowClose, handle);

    private static void Tell(Action<IGUIManagedWindowHandle> callback, IGUIManagedWindowHandle handle) => callback.SCSafeInvoke(handle);

    private void DoWindowShow(IGUIManagedWindowHandle handle)
    {
        // The flag is lowered without a finally, which relies on SCSafeInvoke holding back what
        // the window throws.
        m_wasWindowShowedOperation = true;
        Tell(handle.Window.OnWindowShow, handle);
        m_wasWindowShowedOperation = false;
    }

    /// <summary>Whether this is the outermost one.</summary>
    private bool BeginOperation()
    {
        if (m_wasActiveWindowOperation)
            return false;
        (m_wasActiveWindowOperation, m_windownOperationCount) = (true, 0);
        return true;
    }

    /// <summary>
    /// Called from finally blocks, so that an exception can't leave the manager inside an operation
    /// for good.
    /// </summary>
    private void EndOperation(bool isOutermost)
    {
        if (isOutermost)
            (m_wasActiveWindowOperation, m_windownOperationCount) = (false, 0);
    }

    private void Insert(GUIManagedWindowHandle handle)
    {
        var covered = Top;
        // With depths 1, 2, 2, 3 a new 2 goes to index 3, above its equals and below the 3. Where
        // no open window is as low, -1 + 1 puts it at the bottom.
        m_windows.Insert(m_windows.FindLastIndex(open => open.Depth <= handle.Depth) + 1, handle);
        if (Top != handle)
            return;
        if (covered != null)
            TryWindowDeactivate(covered);
        // The covered window's callback may have shown or closed windows, so the top is checked
        // again.
        if (Top == handle)
            TryWindowActivate(handle);
    }

    private WindowCloseResult Remove(GUIManagedWindowHandle handle)
    {
        bool isOutermost = BeginOperation();
        try
        {
            var result = TryWindowClose(handle);
            // A nested close activates nothing itself. When a window closes itself while
            // ActivateTop brings it up, that loop moves on to the next one.
            if (isOutermost && result == WindowCloseResult.Success)
                ActivateTop();
            return result;
        }
        finally
        {
            EndOperation(isOutermost);
        }
    }

    /// <summary>Goes on downwards while windows close themselves as they come up.</summary>
    private void ActivateTop()
    {
        // State is read after the callbacks: Closed moves on to the new Top, anything else ends
        // the loop, even if the window has meanwhile been covered by one it showed.
        for (var top = Top; top != null; top = top.State == Closed ? Top : null)
            TryWindowActivate(top);
    }

    private void TryWindowActivate(GUIManagedWindowHandle handle)
    {
        if (m_wasWindowShowedOperation)
        {
            Complain(
                "GUIWindowManager.TryWindowActivate::In the method IGUIManagedWindow.OnWindowShow it is forbidden to call GUIWindowManager.WindowShow",
                handle);
            return;
        }
        if (!CountOperation(nameof(TryWindowActivate), handle))
            return;
        // Set at each activation, since several handles may share one window and differ in depth.
        handle.Window.Panel.Depth = (int)handle.Depth;
        if (handle.State == None)
        {
            handle.State = Showed;
            DoWindowShow(handle);
        }
        // OnWindowShow may have closed the handle. A top that is already Activated also ends here,
        // so a repeated call brings no callback.
        if (handle.State is not (Showed or Deactivated))
            return;
        handle.State = Activated;
        handle.ActivationCount++;
        DoWindowActivate(handle);
    }

    private void TryWindowDeactivate(GUIManagedWindowHandle handle)
    {
        if (handle.State != Activated || !CountOperation(nameof(TryWindowDeactivate), handle))
            return;
        handle.State = Deactivated;
        DoWindowDeactivate(handle);
    }

    private WindowCloseResult TryWindowClose(GUIManagedWindowHandle handle)
    {
        bool wasTop = handle == Top;
        if (!m_windows.Remove(handle))
            return WindowCloseResult.UnknownWindow;
        // Needed after State becomes Closed: an activated top gets OnWindowDeactivate and then
        // OnWindowClose, a covered and deactivated window gets OnWindowClose alone, and one still
        // at None gets neither.
        var state = handle.State;
        handle.State = Closed;
        if (!wasTop && state is Showed or Activated)
        {
            Complain("GUIWindowManager.TryWindowClose::Invalid close window", handle);
            return WindowCloseResult.ClosedButError;
        }
        if (state == Activated)
            DoWindowDeactivate(handle);
        else if (wasTop && state != Showed)
            Complain("GUIWindowManager.TryWindowClose::Invalid deactivation window", handle);
        if (state == None)
            return WindowCloseResult.ClosedButError;
        DoWindowClose(handle);
        return WindowCloseResult.Success;
    }

    /// <summary>False for the step that cuts an endless chain.</summary>
    private bool CountOperation(string methodName, GUIManagedWindowHandle handle)
    {
        // Within one operation 99 steps pass and the 100th is refused; the counter then starts
        // again from 0.
        if (++m_windownOperationCount < WindowOperationCountMax)
            return true;
        m_windownOperationCount = 0;
        DoEndlessCycle(methodName, handle);
        return false;
    }

    private void DoEndlessCycle(string methodName, GUIManagedWindowHandle handle)
    {
        var parameters = Describe(handle);
        parameters.Add(CEParamNameS.MethodName, methodName);
        SCDebug.Critical("GUIWindowManager.OnEndlessCycle", parameters);
        OnEndlessCycle.SCSafeInvoke();
    }

    private void Complain(string message, IGUIManagedWindowHandle handle) => SCDebug.Error(message, Describe(handle));

    private ClientEventPairList Describe(IGUIManagedWindowHandle handle) => new()
    {
        { CEParamNameS.WindowName, handle.Name },
        { CEParamNameS.WindowState, handle.State },
        { CEParamNameS.StackWindows, GetStackWindows() },
    };

    private sealed class GUIManagedWindowHandle(IGUIManagedWindow window, GUIManagedWindowDepth depth, object? data) : IGUIManagedWindowHandle
    {
        public event Action<GUIManagedWindowState>? OnChangeState;

        public IGUIManagedWindow Window => window;

        public string Name => window.GetType().Name;

        public GUIManagedWindowDepth Depth => depth;

        public object? Data { get; set; } = data;

        public int ActivationCount { get; set; }

        public GUIManagedWindowState State
        {
            get;
            set
            {
                // Setting the same state raises no event. Otherwise the field is written first, so
                // handlers that read State get the new value.
                if (field == value)
                    return;
                field = value;
                OnChangeState?.Invoke(value);
            }
        }
    }
}
