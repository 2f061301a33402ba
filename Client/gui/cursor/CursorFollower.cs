/*
 * Draws a finger at the pointer and lets it act out the taps that the gesture base class reports.
 * CursorFollower makes the finger on creation, moves it on each update and passes the taps on to
 * CursorFollowerAnimation, which fades to one clip and queues the next. The tween runs forward
 * when a tap begins, and backward once OnClipTapEndedFinished runs the action left by TapEnded.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>A finger that follows the pointer and shows its taps, for whoever records the screen.</summary>
public class CursorFollower : InputGestureManager
{
    [FromTemplate] private SceneObject m_anchor = null!;
    [FromTemplate] private SceneObject m_fingerTemplate = null!;
    [FromTemplate] private bool m_disableSystemCursor;
    [FromTemplate] private Tween m_tween = null!;

    private CursorFollowerAnimation m_animation = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_animation = LoomTools.AddChild(m_anchor, m_fingerTemplate)!.GetComponent<CursorFollowerAnimation>()!;
        Input.CursorVisible = !m_disableSystemCursor;
    }

    /// <summary>
    /// The cursor's visibility belongs to the whole application and outlives this object, so it is
    /// given back here.
    /// </summary>
    protected override void OnDestroyed() => Input.CursorVisible = true;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Z is set to 0 so that the finger stays in one plane, whatever depth the camera's
        // conversion returns.
        m_animation.Transform.Position = Camera.Interface!.ScreenToWorld(new(Input.MousePosition, 0)) with { Z = 0 };
    }

    protected override void OnShortTapBegan(Gesture gesture)
    {
        m_tween.Play();
        m_animation.ShortTapBegan();
    }

    protected override void OnLongTapBegan(Gesture gesture)
    {
        m_tween.Play();
        m_animation.LongTapBegan();
    }

    protected override void OnTapEnded(Gesture gesture) => m_animation.TapEnded(() => m_tween.Play(false));
}

/// <summary>The clips of that finger. Whether they loop stands in its template.</summary>
public class CursorFollowerAnimation : SceneComponent
{
    private const float FadeSeconds = 0.1f;

    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private Clip m_clipShortTapBegan = null!, m_clipLongTapBegan = null!, m_clipTapPressed = null!;
    [FromTemplate] private Clip m_clipTapEnded = null!, m_clipTapUnpressed = null!;

    /// <summary>
    /// What waits for the end of the tap's last clip. Play overwrites it on each call, so a new
    /// tap, which passes null, cancels the backward tween of the tap before.
    /// </summary>
    private Action? m_finishAction;

    public void ShortTapBegan() => Play(m_clipShortTapBegan, 0, m_clipTapPressed, null);

    public void LongTapBegan() => Play(m_clipLongTapBegan, FadeSeconds, m_clipTapPressed, null);

    /// <param name="action">Runs at the clip's end, unless a new tap begins before.</param>
    public void TapEnded(Action action) => Play(m_clipTapEnded, FadeSeconds, m_clipTapUnpressed, action);

    public void OnClipTapEndedFinished() => m_finishAction.SCSafeInvoke();

    private void Play(Clip clip, float fadeSeconds, Clip next, Action? finishAction)
    {
        m_finishAction = finishAction;
        m_animation.CrossFade(clip.Name, fadeSeconds);
        m_animation.Queue(next.Name);
    }
}
