/*
 * Runs one waiting popup that several waits may share, each with its own handle and WindowData.
 * Show turns the options into a time of appearance; Fill then judges the manager's whole stack
 * with Recalculate and either shows the wait or leaves it pending, with AppearAt polling the
 * clock. A tap or a change lower in the stack can bring it up sooner through Appear. The visible
 * state is held twice: in m_visibleState for the window across handles, and in each WindowData for
 * that wait. The two-argument Initiate has to come first, as it subscribes to the stack's changes.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>How a wait behaves until it is seen. Without any it is seen at once.</summary>
[Flags]
public enum GUIWaitingWindowOptions
{
    None = 0,
    Default = None,

    /// <summary>Blocks input; a tap makes it appear.</summary>
    Unostentatious = 1,

    /// <summary>Lets input through.</summary>
    DeferredWaiting = 2,

    /// <summary>Blocks input and ignores taps.</summary>
    HiddenWaiting = 4,
}

/// <summary>Tells the player to wait. A wait that ends soon is never seen; once seen, it stays while the waits change.</summary>
public class GUIWaitingWindow : GUIPopupWindow<GUIWaitingWindow.WindowData>
{
    private const GUIWaitingWindowOptions Blocking = GUIWaitingWindowOptions.Unostentatious | GUIWaitingWindowOptions.HiddenWaiting;
    private const GUIWaitingWindowOptions WaitOptions = Blocking | GUIWaitingWindowOptions.DeferredWaiting;

    [FromTemplate] private Collider m_collider = null!;
    [FromTemplate] private float m_unostentatiousAppearDuration = 1;
    [FromTemplate] private UILabel m_labelText = null!;
    [FromTemplate] private UILabel m_labelText2 = null!;
    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private SceneObject m_background = null!;
    [FromTemplate] private SceneObject m_backgroundDarker = null!;
    /// <summary>
    /// Place of the clip's first event as a share of its length, for instance 0.25 for an event at
    /// 0.5 s of a 2 s clip.
    /// </summary>
    private float m_eventTime;
    private WindowVisibleState m_visibleState;

    public enum WindowVisibleState { None, UnostentatiousShowing, Showed }

    private enum Company { Deferred, PlainWait, OtherWindows }

    private ClipState Appearance => m_animation[m_animation.DefaultClip!.Name]!;

    public void Initiate(GUIWindowManager windowManager, bool darker)
    {
        Initiate(windowManager);
        m_background.SetActive(!darker);
        m_backgroundDarker.SetActive(darker);
        windowManager.OnChanged += OnStackChanged;
    }

    /// <param name="waitDuration">Milliseconds until it is seen; 0 for the usual time.</param>
    public IGUIManagedWindowHandle? Show(string? text, GUIWaitingWindowOptions options, GUIManagedWindowDepth depth, int waitDuration) =>
        Show(text, null, options, depth, waitDuration);

    public IGUIManagedWindowHandle? Show(string? text, string? text2, GUIWaitingWindowOptions options, GUIManagedWindowDepth depth, int waitDuration)
    {
        bool isDelayed = (options & WaitOptions) != 0;
        // HasFlag asks for all the given bits, so this refuses the three flags together (7), while
        // a pair such as 1 | 2 passes.
        if (options.HasFlag(WaitOptions))
            throw new ArgumentException("GUIWaitingWindow::Options incompatibility");
        if (!isDelayed && waitDuration != 0)
            throw new ArgumentException("GUIWaitingWindow::waitDuration incompatibility");
        // A delayed wait given 0 takes the template's duration, which is in seconds: 1 becomes
        // 1000 ms, so a wait asked for at tick 5000 appears at 6000.
        if (isDelayed && waitDuration == 0)
            waitDuration = (int)(m_unostentatiousAppearDuration * 1000);
        return Push(new WindowData { Text = text, Text2 = text2, Options = options, AppearTime = Utils.GetMilliTicks() + waitDuration }, depth);
    }

    public void ChangeText(IGUIManagedWindowHandle handle, string? newText, string? newText2)
    {
        var data = DataOf(handle);
        (data.Text, data.Text2) = (newText, newText2);
        if (handle == m_activeWindowHandle)
            ShowTexts(data);
    }

    /// <summary>
    /// Lets the next wait start afresh; waits that are still open carry Showed in their own data.
    /// </summary>
    public override void OnWindowClose(IGUIManagedWindowHandle windowHandle) => m_visibleState = WindowVisibleState.None;

    public override void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle)
    {
        base.OnWindowDeactivate(windowHandle);
        // The manager changes its list before this call, so ActiveWindow is already the successor.
        // If that is a window of another kind, a pending wait later comes back through
        // Appear(m_eventTime) instead of waiting again.
        if (m_windowManager.ActiveWindow is { Window: not GUIWaitingWindow })
            m_visibleState = WindowVisibleState.Showed;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        var clip = Appearance.Clip;
        SCDebug.Assert(clip.Events.Count == 2, "clip.events.Length != 2");
        m_eventTime = clip.Events[0].Time / clip.Length;
    }

    protected override void OnDestroyed()
    {
        if (m_windowManager != null)
            m_windowManager.OnChanged -= OnStackChanged;
    }

    /// <summary>
    /// A wait seen before takes the clip's final pose. One that follows a visible wait, or for
    /// which Recalculate finds another kind of window, plays from m_eventTime. If the stack holds
    /// delayed waits alone and the earliest time is still ahead, it stays pending; otherwise it
    /// plays from the start.
    /// </summary>
    protected override void Fill(WindowData data)
    {
        ShowTexts(data);
        StopAllRoutines();
        var company = Recalculate(out bool blocks, out long appearTime);
        if (data.VisibleState == WindowVisibleState.Showed)
        {
            SetVisibleState(true, WindowVisibleState.Showed);
            Sample(1);
        }
        else if (m_visibleState == WindowVisibleState.Showed || company == Company.OtherWindows)
            Appear(m_eventTime);
        else if (company == Company.Deferred && Utils.GetMilliTicks() < appearTime)
        {
            SetVisibleState(blocks, WindowVisibleState.UnostentatiousShowing);
            StartRoutine(AppearAt(appearTime));
        }
        else
            Appear(0);
    }

    private void ShowTexts(WindowData data) => (m_labelText.Text, m_labelText2.Text) = (data.Text ?? "", data.Text2 ?? "");

    /// <summary>The lowest handle that is no delayed wait decides; where all are, the earliest of them does.</summary>
    private Company Recalculate(out bool blocks, out long appearTime)
    {
        (blocks, appearTime) = (false, long.MaxValue);
        // Two delayed waits with times 6000 and 5400, the second with HiddenWaiting, give
        // Deferred, blocks true and 5400. An early return leaves the out values partial, and Fill
        // uses them for Deferred alone.
        foreach (var handle in m_windowManager.Windows)
        {
            if (handle.Data is not WindowData wait)
                return Company.OtherWindows;
            if ((wait.Options & WaitOptions) == 0)
                return Company.PlainWait;
            blocks |= (wait.Options & Blocking) != 0;
            appearTime = Math.Min(appearTime, wait.AppearTime);
        }
        return Company.Deferred;
    }

    private IEnumerator AppearAt(long appearTime)
    {
        Sample(0);
        while (Utils.GetMilliTicks() < appearTime)
            yield return null;
        Appear(0);
    }

    private void Appear(float from)
    {
        // Ends a pending AppearAt, which would otherwise start the clip again once its time came.
        StopAllRoutines();
        SetVisibleState(true, WindowVisibleState.Showed);
        Sample(from);
        // Sample ends by stopping the clip, so the moment is set anew before it plays.
        Appearance.NormalizedTime = from;
        m_animation.Play();
    }

    private void Sample(float moment)
    {
        m_animation.Play();
        Appearance.NormalizedTime = moment;
        m_animation.Sample();
        m_animation.Stop();
    }

    private void SetVisibleState(bool blocks, WindowVisibleState state)
    {
        m_collider.Enabled = blocks;
        m_visibleState = ActiveData.VisibleState = state;
        // Marks the covered waits too, so that when the top one closes, Fill shows the next
        // without a new delay.
        if (state == WindowVisibleState.Showed)
            foreach (var handle in m_windowManager.Windows)
                (handle.Data as WindowData)?.VisibleState = state;
    }

    private void OnStackChanged(IGUIManagedWindowHandle? changed)
    {
        // Fill has already settled the shown handle's own arrival. This is for a change beneath
        // it, such as a plain wait inserted at a lower depth, which ends the delay.
        if (m_activeWindowHandle != null && changed != m_activeWindowHandle && m_visibleState == WindowVisibleState.UnostentatiousShowing
            && Recalculate(out _, out _) != Company.Deferred)
            Appear(0);
    }

    private void OnClick()
    {
        if (m_activeWindowHandle == null)
            throw new NullReferenceException("GUIWaitingWindow.OnClick::m_activeWindowHandle == null");
        // The top handle's options count here, and HiddenWaiting wins over Unostentatious when
        // both are set.
        if (ActiveData.VisibleState != WindowVisibleState.Showed && !ActiveData.Options.HasFlag(GUIWaitingWindowOptions.HiddenWaiting))
            Appear(0);
    }

    /// <summary>The clip's first event only marks where a wait that was seen before comes in.</summary>
    private void OnAnimationEvent()
    {
    }

    private void OnAnimationStopEvent() => StopAllRoutines();

    public sealed class WindowData
    {
        public string? Text;
        public string? Text2;
        public GUIWaitingWindowOptions Options;
        public WindowVisibleState VisibleState;
        public long AppearTime;
    }
}
