using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>A mode that waits for one clean tap on the field; everything else moves the camera.</summary>
public abstract class GHAbstractClickHandler : GHAbstractCameraControl
{
    private int m_fingerId = NoFinger;

    public override void OnStart()
    {
        base.OnStart();
        m_fingerId = NoFinger;
    }

    public override void OnShortTapBegan(Gesture gesture)
    {
        m_fingerId = GestureManager.GestureCount > 1 ? NoFinger : gesture.FingerId;
        if (m_fingerId == NoFinger)
            base.OnShortTapBegan(gesture);
    }

    public override void OnLongTapBegan(Gesture gesture) => m_fingerId = NoFinger;

    public override void OnTapEnded(Gesture gesture)
    {
        var isClick = gesture.FingerId == m_fingerId && GestureManager.GestureCount == 0 && gesture.FingerWasWithinSpots;
        m_fingerId = NoFinger;
        if (isClick)
            OnBattleMapClick(gesture);
        else
            base.OnTapEnded(gesture);
    }

    public override void OnTapCanceled(Gesture gesture)
    {
        m_fingerId = NoFinger;
        base.OnTapCanceled(gesture);
    }

    protected abstract void OnBattleMapClick(Gesture gesture);
}
