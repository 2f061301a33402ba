namespace com.stonecrow.vyr.client.gui;

/// <summary>Runs an action when the <see cref="GUIButton"/> of its object is clicked while enabled.</summary>
public class GUIButtonClickAction : SceneComponent
{
    public Action? OnClickAction { get; set; }

    private void OnButtonClick() => OnClickAction.SCSafeInvoke();
}

/// <summary>Runs an action at every click on its object.</summary>
public class GUIClickAction : SceneComponent
{
    public Action? OnClickAction { get; set; }

    private void OnClick() => OnClickAction.SCSafeInvoke();
}

/// <summary>Sends <c>OnLongPress</c> to its object, once, when a press on it is held without dragging.</summary>
public class GUILongPressEventGenerator : SceneComponent
{
    private const int NotPressed = int.MaxValue;

    private int m_lastPressTime = NotPressed;

    protected override void OnEnabled() => m_lastPressTime = NotPressed;

    protected virtual void OnPress(bool isDown) => m_lastPressTime = isDown ? Utils.GetMilliTicksInt() : NotPressed;

    protected virtual void OnDrag(Vector2 delta) => m_lastPressTime = NotPressed;

    protected override void OnUpdate()
    {
        if (m_lastPressTime == NotPressed || Utils.GetMilliTicksInt() - m_lastPressTime <= ClientConfiguration.Instance.LongTapDuration)
            return;
        m_lastPressTime = NotPressed;
        SceneObject.Send("OnLongPress");
    }
}
