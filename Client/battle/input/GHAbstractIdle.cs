using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>What playing and watching share: a lone finger that doesn't drag taps what lies under it.</summary>
public abstract class GHAbstractIdle : GHAbstractCameraControl
{
    private int m_fingerId = NoFinger;

    /// <summary>What the last tap hit, for as long as the next one can make a double tap of it.</summary>
    private SceneObject? m_prevGameObject;

    /// <summary>The quick taps that are being made began in this mode. The rest of a double tap that ended another mode means nothing here.</summary>
    private bool m_isOwnSeries;

    public override void OnStart()
    {
        base.OnStart();
        ForgetTap();
        m_isOwnSeries = false;
    }

    public override void OnShortTapBegan(Gesture gesture)
    {
        if (GestureManager.GestureCount > 1)
        {
            ForgetTap();
            base.OnShortTapBegan(gesture);
            return;
        }
        m_isOwnSeries |= gesture.TapCount == 1;
        m_fingerId = m_isOwnSeries ? gesture.FingerId : NoFinger;
        if (gesture.TapCount != 2)
            m_prevGameObject = null;
    }

    public override void OnTapDrag(Gesture gesture)
    {
        ForgetTap();
        base.OnTapDrag(gesture);
    }

    public override void OnTapEnded(Gesture gesture)
    {
        var previous = m_prevGameObject;
        m_prevGameObject = null;
        if (!IsTap(gesture))
        {
            base.OnTapEnded(gesture);
            return;
        }
        m_fingerId = NoFinger;
        if (EntitySelectionHelper.TryGetEntity(gesture.OriginalPosition, out var entity, out var point))
            OnTap(entity, point, gesture, gesture.TapCount == 2 && previous == ObjectOf(entity));
        else
            OnTapMissed();
        AfterTapEnded(entity);
    }

    public override void OnTapCanceled(Gesture gesture)
    {
        var wasTap = IsTap(gesture);
        ForgetTap();
        if (!wasTap)
            base.OnTapCanceled(gesture);
    }

    /// <param name="entity">None for the ground.</param>
    /// <param name="isDouble">The second of two taps on the same thing.</param>
    protected abstract void OnTap(ClientEntity? entity, Vector3 point, Gesture gesture, bool isDouble);

    protected virtual void OnTapMissed() { }

    protected void ForgetTap() => (m_fingerId, m_prevGameObject) = (NoFinger, null);

    protected static ArgumentException UnexpectedEntity(ClientEntity? entity) => new($"Unexpected class of clicked entity ({entity})");

    private static SceneObject? ObjectOf(ClientEntity? entity) => entity != null ? entity.SceneObject : null;

    private bool IsTap(Gesture gesture) => gesture.FingerId == m_fingerId && GestureManager.GestureCount == 0;

    /// <summary>The adding mode lasts for one tap.</summary>
    private void AfterTapEnded(ClientEntity? entity)
    {
        m_prevGameObject = ObjectOf(entity);
        Selection.SelectionMode = UnitSelectionMode.Replace;
    }
}

/// <summary>Who only watches is shown every unit and building as a player is shown an enemy's.</summary>
public class GHReplayIdle : GHAbstractIdle
{
    private readonly GHIdle.AbstractClickHandler m_clickHandler = new GHIdle.SelectionModeReplaceClickHandler(UnitSpeedMoveStyle.DifferentSpeed);

    protected override void OnTap(ClientEntity? entity, Vector3 point, Gesture gesture, bool isDouble)
    {
        if (entity is ClientUnit unit && !isDouble)
            m_clickHandler.ClickOnEnemyUnit(unit, point);
        else if (entity is ClientBuilding building)
            m_clickHandler.ClickOnEnemyBuilding(building, point);
    }
}
