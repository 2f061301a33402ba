namespace com.stonecrow.common.input;

/// <summary>Recognises the gestures of all fingers on the screen, whatever they touch.</summary>
public abstract class InputGestureManager : AbstractGestureManager
{
    private readonly Dictionary<int, int> m_idsMap = new(GestureCountMax);

    protected override void OnUpdate()
    {
        for (var i = 0; i < Input.Touches.Count; i++)
            Feed(Input.Touches[i]);
        base.OnUpdate();
    }

    /// <summary>A finger that was down before this component was there is left out.</summary>
    private void Feed(InputTouch touch)
    {
        if (touch.Phase == TouchPhase.Moved && m_idsMap.TryGetValue(touch.FingerId, out var id))
            GestureDrag(id, touch.Position, InvokeEvents.Gesture, UnknownMouseButton);
        if (touch.Phase is TouchPhase.Began or TouchPhase.Ended or TouchPhase.Canceled && m_idsMap.Remove(touch.FingerId, out id))
            GestureEnded(id, touch.Position, InvokeEvents.Gesture, UnknownMouseButton);
        if (touch.Phase == TouchPhase.Began)
            m_idsMap[touch.FingerId] = GestureBegan(touch.Position, InvokeEvents.Gesture, UnknownMouseButton);
    }
}
