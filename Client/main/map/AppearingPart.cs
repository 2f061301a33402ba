namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>A part of the battle page that the first tween of its own object brings on screen. It starts out of sight.</summary>
public abstract class AppearingPart : SceneComponent
{
    protected bool m_isOnScreen;

    private Tween Appearance => GetComponent<Tween>()!;

    public virtual void Show()
    {
        m_isOnScreen = true;
        Appearance.Play();
    }

    public virtual void Hide(bool instantly = false)
    {
        m_isOnScreen = false;
        Appearance.Play(false);
        if (!instantly)
            return;
        Appearance.Factor = 0;
        Appearance.Sample(0, false);
    }

    protected override void OnCreated()
    {
        if (!m_isOnScreen)
            Appearance.Sample(0, false);
    }
}

public interface ISmRightPanelElement
{
    UIScrollView? ScrollView { get; }

    void Show();

    void Hide(bool instantly);
}

public abstract class RightPanelElement : AppearingPart, ISmRightPanelElement
{
    [FromTemplate(Optional = true)] private UIScrollView? m_scrollView;
    [FromTemplate(Optional = true)] private UITable? m_mainTable;

    public UIScrollView? ScrollView => m_scrollView;

    /// <summary>Lays the element out once its labels have taken their sizes.</summary>
    protected void RepositionSoon(bool resetScroll)
    {
        if (SceneObject.ActiveInHierarchy)
            StartRoutine(Reposition(resetScroll));
    }

    private IEnumerator Reposition(bool resetScroll)
    {
        yield return null;
        if (m_mainTable != null)
            m_mainTable.Reposition();
        yield return null;
        if (resetScroll && m_scrollView != null)
            m_scrollView.ResetPosition();
    }
}
