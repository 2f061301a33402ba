namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Takes all input that the interface leaves over, and hands it to the handler of the present mode.</summary>
public class BattleGestureManager : LoomGestureManager
{
    // In inches.
    [FromTemplate] private float m_unitSelectionSpotRadius = 0.2f;

    private AbstractGestureHandler? m_activeGestureHandler;

    /// <summary>A tap this near to a unit still means the unit.</summary>
    public float UnitSelectionSpotRadiusInPixels { get; private set; }

    /// <summary>A new handler gets the rest of a touch without its beginning.</summary>
    public AbstractGestureHandler? ActiveGestureHandler
    {
        get => m_activeGestureHandler;
        set
        {
            if (m_activeGestureHandler == value)
                return;
            if (m_activeGestureHandler != null)
                m_activeGestureHandler.OnStop();
            m_activeGestureHandler = value;
            if (value != null)
                value.OnStart();
        }
    }

    private AbstractGestureHandler Handler =>
        m_activeGestureHandler != null ? m_activeGestureHandler : throw new InvalidOperationException("No gesture handler is active");

    protected override void OnCreated()
    {
        base.OnCreated();
        UnitSelectionSpotRadiusInPixels = m_unitSelectionSpotRadius * GUIUtils.GetTargetDpi();
    }

    protected override void OnEnabled() => ClientBattleContext.ActiveGestureManager = this;

    /// <summary>Input comes here only while there is a handler for it.</summary>
    protected override void OnUpdate()
    {
        Pointer.Fallback = m_activeGestureHandler != null ? SceneObject : null;
        base.OnUpdate();
    }

    protected override void OnDisabled()
    {
        if (ReferenceEquals(Pointer.Fallback, SceneObject))
            Pointer.Fallback = null;
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(ClientBattleContext.ActiveGestureManager, this))
            ClientBattleContext.ActiveGestureManager = null!;
    }

    protected override void OnShortTapBegan(Gesture gesture) => Handler.OnShortTapBegan(gesture);

    protected override void OnLongTapBegan(Gesture gesture) => Handler.OnLongTapBegan(gesture);

    protected override void OnTapDrag(Gesture gesture) => Handler.OnTapDrag(gesture);

    protected override void OnTapEnded(Gesture gesture) => Handler.OnTapEnded(gesture);

    protected override void OnTapCanceled(Gesture gesture) => Handler.OnTapCanceled(gesture);

    protected override void OnMouseBegan(Gesture gesture, MouseButton button) => Handler.OnMouseDown(gesture, button);

    protected override void OnMouseMove(Gesture gesture, MouseButton button) => Handler.OnMouseMove(gesture, button);

    protected override void OnMouseEnded(Gesture gesture, MouseButton button) => Handler.OnMouseUp(gesture, button);

    protected override void OnMouseWhell(Vector2 position, float whellCount) => Handler.OnMouseWhell(position, whellCount);
}

/// <summary>Makes the handlers on its object known to the battle.</summary>
public class InputTuner : SceneComponent
{
    protected override void OnCreated() => ClientBattleContext.GestureHandlers = new GestureHandlers(SceneObject);
}
