namespace com.stonecrow.vyr.scenes.battle.gui.tutorial;

/// <summary>
/// Frames an element and stands at the edge of it that faces the middle of the screen. It isn't the element's child, as a list would cut it off.
/// </summary>
public class GUIBattleTutorialArrow : SceneComponent
{
    private const int FrameMargin = 6;

    [FromTemplate] private UIWidget m_frame = null!;

    private GUIBattleTutorialWidget? m_target;

    public static SceneObject PointAt(GUIBattleTutorialWidget target, SceneObject template)
    {
        var arrow = LoomTools.AddChild(Hud.Screen.Root, template)!.GetComponent<GUIBattleTutorialArrow>()!;
        arrow.m_target = target;
        arrow.OnLateUpdate();
        return arrow.SceneObject;
    }

    protected override void OnLateUpdate()
    {
        bool isShown = m_target != null && m_target.IsActiveAndEnabled;
        Transform.LocalScale = isShown ? Vector3.One : Vector3.Zero;
        if (!isShown)
            return;
        Vector3 middle = Transform.Parent!.ToLocalPoint(m_target!.Anchor.Transform.Position);
        bool isFromBelow = middle.Y > 0;
        Transform.LocalPosition = new(middle.X, middle.Y + m_target.BoundWidget.Height / (isFromBelow ? -2f : 2f), 0);
        (m_frame.Width, m_frame.Height) = (m_target.BoundWidget.Width + FrameMargin, m_target.BoundWidget.Height + FrameMargin);
        Transform.LocalEulerAngles = new(0, 0, isFromBelow ? 180 : 0);
    }
}
