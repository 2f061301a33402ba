namespace Engine;

/// <summary>Hands drags on its collider to a scroll view, the nearest one above unless set.</summary>
public sealed class UIDragScroll : SceneComponent
{
    public UIScrollView? ScrollView { get; set; }

    UIScrollView? Target => ScrollView != null ? ScrollView : GetComponentInParent<UIScrollView>(true);

    void OnPress(bool isDown)
    {
        if ((Enabled || !isDown) && Target.IsAlive(out UIScrollView? view))
            view.Press(isDown);
    }

    void OnDrag(Vector2 way)
    {
        if (Enabled && Target.IsAlive(out UIScrollView? view))
            view.Drag(way);
    }

    void OnScroll(float steps)
    {
        if (Enabled && Target.IsAlive(out UIScrollView? view))
            view.Scroll(steps);
    }
}
