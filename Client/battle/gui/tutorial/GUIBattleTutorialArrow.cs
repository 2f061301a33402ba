namespace com.stonecrow.vyr.scenes.battle.gui.tutorial;

/// <summary>
/// Stands at the edge of an element that faces the middle of the screen. It isn't the element's child, as a list would cut it off.
/// </summary>
public class GUIBattleTutorialArrow : SceneComponent
{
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
        Transform.LocalEulerAngles = new(0, 0, isFromBelow ? 180 : 0);
    }
}
