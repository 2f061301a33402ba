/*
 * Moves the battle's camera to a place, at once or over time, and keeps the point it looks at
 * within the map. Timed movements requested here go through the longer StartMovement, which clamps
 * the target, builds a lerp engine and hands it on to be played frame by frame. MoveToTop and
 * MoveToDefault change only the distance, together with the limit on how far out the camera may
 * go. SaveLocation remembers one place, which the Save properties give back until the next
 * activation clears it.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>The battle's camera: it keeps over the map, and tells the cells which of them are in view.</summary>
public partial class BattlefieldCamera : AbstractBattlefieldCamera
{
    private const float FarClipBeyondTop = 20;

    [FromTemplate] private float m_distanceTop = 60;

    private CameraPlace m_saved;

    [field: FromTemplate] public float DistanceDefault { get; set; } = 30;

    /// <summary>Cells between the point looked at and the map's edge.</summary>
    [field: FromTemplate] public float MapPadding { get; private set; }

    // Of the glide after a drag, in pixels and seconds.
    [field: FromTemplate] public float MaxVelocity { get; set; } = 2500;
    [field: FromTemplate] public float Friction { get; set; } = 7500;

    public Vector3 SavePosition => m_saved.Position;
    public float SaveRotationY => m_saved.RotationY;
    public float SaveDistance => m_saved.Distance;
    /// <summary>
    /// The base limit capped by the top distance: with 60 at the top, a base of 70 gives 60, while
    /// a base of 45 stays 45.
    /// </summary>
    public override float DistanceMaxExt => MathF.Min(base.DistanceMaxExt, m_distanceTop);

    private static bool IsViewPaused => ClientBattleContext.LogicManager.PauseGraphicsLocker.IsLocked;

    public void SaveLocation() => m_saved = Place;

    public void StartMovement(Vector3 position, int duration, BattlefieldCameraMovementMeasure durationMeasure) =>
        StartMovement(position, RotationY, Distance, duration, durationMeasure, true, BattlefieldCameraStopMovementStyle.Whatever);

    public void StartMovement(
        Vector3 position, float rotationY, float distance, int duration, BattlefieldCameraMovementMeasure durationMeasure, bool isShortestRotation,
        BattlefieldCameraStopMovementStyle stopStyle)
    {
        if (IsLocked)
            return;
        if (duration < 0)
            throw new ArgumentOutOfRangeException(nameof(duration), duration, "Duration must be greater than or equal to zero");
        // Zero has to be caught before an engine is built: LerpCameraEngineBySystemTime divides by
        // the duration, and 0 / 0 is NaN, which never reaches the end of the movement.
        if (duration == 0)
        {
            TranslateTo(position, rotationY, distance, false);
            return;
        }
        // The engine interpolates the turn as a plain number. Without the shortest rotation, going
        // from 350 to 10 degrees would sweep 340 degrees backwards.
        var target = new CameraPlace(EnsureRangePosition(position),
            isShortestRotation ? BattleMap3DUtils.ShortestRotationAngle(RotationY, rotationY) : rotationY, EnsureRangeDistance(distance));
        StartMovement(durationMeasure switch
        {
            BattlefieldCameraMovementMeasure.BySystemTime => new LerpCameraEngineBySystemTime(Place, target, stopStyle, duration),
            BattlefieldCameraMovementMeasure.ByLogicTick => new LerpCameraEngineByLogicTick(Place, target, stopStyle, duration),
            _ => throw new ArgumentOutOfRangeException(nameof(durationMeasure)),
        });
    }

    public void MoveToTop(int duration, BattlefieldCameraMovementMeasure durationMeasure)
    {
        // The limit comes first, because the zoom's target passes through EnsureRangeDistance on
        // its way to the engine.
        SetDistanceMax(m_distanceTop);
        ZoomTo(m_distanceTop, duration, durationMeasure);
    }

    public void MoveToDefault(int duration, BattlefieldCameraMovementMeasure durationMeasure)
    {
        // Ends a running movement before RestoreDistanceMax is attached, so that the handler waits
        // for the zoom below and not for the end of the earlier movement.
        StopMovement(BattlefieldCameraStopMovementStyle.MoveToTarget);
        if (!IsViewPaused)
            OnMovementFinished += RestoreDistanceMax;
        ZoomTo(DistanceDefault, duration, durationMeasure);
    }

    /// <summary>Never nearer than it is: a tilted view looks much farther than the distance.</summary>
    public void SetFarClipForTop()
    {
        foreach (var camera in GetComponentsInChildren<Camera>())
            camera.Far = MathF.Max(camera.Far, m_distanceTop + FarClipBeyondTop);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        m_saved = default;
        ResetVisibleCells();
    }

    protected override Vector3 EnsureRangePosition(Vector3 position)
    {
        // Height is dropped, as the point lies on the ground. With a padding of 5 and a width of
        // 50, X = 48 becomes 45. The map must be at least twice the padding in both directions, or
        // Math.Clamp throws.
        var map = ClientBattleContext.Map;
        return new Vector3(Math.Clamp(position.X, MapPadding, map.Width - MapPadding), 0, Math.Clamp(position.Z, MapPadding, map.Height - MapPadding));
    }

    /// <summary>In a pause no time passes in which to move.</summary>
    private void ZoomTo(float distance, int duration, BattlefieldCameraMovementMeasure durationMeasure) =>
        StartMovement(Position, RotationY, distance, IsViewPaused ? 0 : duration, durationMeasure, true, BattlefieldCameraStopMovementStyle.Whatever);

    private void RestoreDistanceMax()
    {
        // Detaches itself, so one MoveToDefault restores the limit once and later movements leave
        // it alone.
        OnMovementFinished -= RestoreDistanceMax;
        SetDistanceMax(ClientContext.Quality.ZoomMax);
    }
}
