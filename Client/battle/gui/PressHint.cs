namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Shows a hint while a button is held. A press that has shown one doesn't end in a click.</summary>
/// <param name="show">False when there is nothing to show.</param>
internal sealed class PressHint(SceneComponent owner, Func<bool> show, Action close)
{
    private const float HoldSeconds = 0.3f;

    private Routine? m_watcher;
    private bool m_isShowHint;

    public void Press(bool isDown)
    {
        Cancel();
        if (isDown && owner.SceneObject.ActiveInHierarchy)
            m_watcher = owner.StartRoutine(Watch());
    }

    public void Cancel()
    {
        owner.StopRoutine(m_watcher);
        m_watcher = null;
        if (Hud.Changed(ref m_isShowHint, false) && ClientBattleContext.Screen != null)
            close();
    }

    private IEnumerator Watch()
    {
        float end = Clock.RealTime + HoldSeconds;
        while (Clock.RealTime < end)
            yield return null;
        m_isShowHint = show();
        if (m_isShowHint)
            Pointer.CancelClick();
    }
}

/// <summary>A button that shows the tips of a unit or building type while it is held.</summary>
public abstract class GUIBattleTipsButton : SceneComponent
{
    private PressHint Hint => field ??= new(this, () => { ShowHint(); return true; }, () => Hud.Screen.UnitTipsWindow.Close());

    public abstract void ShowHint();

    public void OnPress(bool isDown) => Hint.Press(isDown);

    /// <summary>The press scrolls the list.</summary>
    public void OnDragStart() => Hint.Cancel();

    protected override void OnDisabled() => Hint.Cancel();
}
