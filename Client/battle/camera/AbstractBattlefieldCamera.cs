/*
 * Changes a battle camera's place and keeps its transform in step. Direct setters, TranslateTo and
 * running engines all pass through Apply, which skips moves too small to matter; the limit setters
 * update the transform themselves. An engine is advanced once a frame by the Move routine, and a
 * version counter ends that routine as soon as another movement, a stop or a scene reset takes
 * over. The place setters throw while an engine runs, whereas TranslateTo stops it first. Taking
 * the locker ends a movement, and while it is held moves do nothing. Subclasses react to each new
 * transform in OnCameraTransformChanged.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>
/// Carries the cameras below its object and places them from a point on the ground, a turn and a distance. The tilt follows
/// from the distance: the farther out, the steeper.
/// </summary>
public abstract class AbstractBattlefieldCamera : SceneComponent, IBattleReplayRestartable
{
    public const float FloatEpsilon = 1e-4f;

    /// <summary>No move can end here, so the next one is sure to place the camera.</summary>
    private static readonly CameraPlace Nowhere = new(new Vector3(-1000), -1000, 99.9995f);

    [FromTemplate] private float m_distanceMin = 5;
    [FromTemplate] private float m_distanceMax = 70;
    [FromTemplate] private float m_angulationMin = 30;
    [FromTemplate] private float m_angulationMax = 80;

    /// <summary>
    /// Raised at each start and end of a movement; a Move routine runs only while this still equals
    /// the value given to it.
    /// </summary>
    private int m_cameraEngineVersion;

    /// <summary>Once for every movement, whether it arrived or was cut short.</summary>
    public event Action? OnMovementFinished;

    public Camera CachedCamera { get; private set; } = null!;
    public Transform CachedTransform => Transform;

    /// <summary>While anybody holds it, moves are ignored.</summary>
    public Locker TranslateDisableLocker { get; private set; } = null!;

    public CameraEngine? CameraEngine { get; private set; }
    public bool IsCameraMoved => CameraEngine != null;
    public CameraPlace Place { get; private set; }
    /// <summary>
    /// Linear between the two angulations, with the overshoot limit as the far end. With the
    /// initial values, the whole map open and no override, the far end is 70 * 1.25 = 87.5, so
    /// distance 5 gives 30 degrees, 46.25 gives 55 and 87.5 gives 80.
    /// </summary>
    public float RotationX => MathEx.Lerp(m_angulationMin, m_angulationMax, (Distance - m_distanceMin) / (DistanceMaxExt - m_distanceMin));

    public Vector3 Position
    {
        get => Place.Position;
        set => SetPlace(Place with { Position = EnsureRangePosition(value) });
    }

    public float RotationY
    {
        get => Place.RotationY;
        set => SetPlace(Place with { RotationY = EnsureRangeRotationY(value) });
    }

    public float Distance
    {
        get => Place.Distance;
        set => SetPlace(Place with { Distance = EnsureRangeDistance(value) });
    }

    /// <summary>Setting it takes the camera there.</summary>
    public float DistanceMin
    {
        get => m_distanceMin;
        set => SetDistanceLimit(ref m_distanceMin, value);
    }

    /// <summary>Setting it takes the camera there. Who may not see the whole map is held to the limit of his device.</summary>
    public float DistanceMax
    {
        get => ClientBattleContext.CanOpenGlobalVisible ? m_distanceMax : ClientContext.Quality.ZoomMax;
        set => SetDistanceLimit(ref m_distanceMax, value);
    }

    /// <summary>How far a pinch may overshoot.</summary>
    public virtual float DistanceMaxExt => DistanceMax * DistanceMaxExtFactor;

    [field: FromTemplate] public float DistanceMaxExtFactor { get; set; } = 1.25f;

    public float AngulationMin
    {
        get => m_angulationMin;
        set => SetAngulation(ref m_angulationMin, value);
    }

    public float AngulationMax
    {
        get => m_angulationMax;
        set => SetAngulation(ref m_angulationMax, value);
    }

    protected bool IsLocked => TranslateDisableLocker.IsLocked;

    /// <summary>Leaves the camera where it is.</summary>
    public void SetDistanceMax(float distanceMax) => m_distanceMax = distanceMax;

    public void TranslateTo(Vector3 position) => TranslateTo(position, RotationY, Distance, false);

    public void TranslateTo(Vector3 position, float rotationY, float distance, bool useDistanceMaxExt)
    {
        if (IsLocked)
            return;
        StopMovement(BattlefieldCameraStopMovementStyle.NotMoving);
        TranslateToWithoutStopping(position, rotationY, distance, useDistanceMaxExt);
    }

    public void TranslateToWithoutStopping(Vector3 position, float rotationY, float distance, bool useDistanceMaxExt)
    {
        if (!IsLocked)
            Apply(new CameraPlace(EnsureRangePosition(position), EnsureRangeRotationY(rotationY),
                useDistanceMaxExt ? EnsureRangeDistanceExt(distance) : EnsureRangeDistance(distance)));
    }

    public void StartMovement(CameraEngine cameraEngine)
    {
        ArgumentNullException.ThrowIfNull(cameraEngine);
        if (IsLocked)
            return;
        // Comes before the assignment, since ending the old movement sets CameraEngine to null.
        StopMovement(BattlefieldCameraStopMovementStyle.MoveToTarget);
        CameraEngine = cameraEngine;
        StartRoutine(Move(cameraEngine, ++m_cameraEngineVersion));
    }

    public void StopMovement(BattlefieldCameraStopMovementStyle stopStyle)
    {
        if (CameraEngine == null)
            return;
        // Jumps to the target only if both the caller and the engine permit it; a NotMoving from
        // either leaves the camera where it is.
        if (stopStyle != BattlefieldCameraStopMovementStyle.NotMoving && CameraEngine.StopStyle != BattlefieldCameraStopMovementStyle.NotMoving)
            MoveTo(CameraEngine.GetTarget(), false);
        DoStopMovement();
    }

    public void OnSceneReset()
    {
        // Listeners go first and DoStopMovement is not called, so a reset announces no finished
        // movement.
        OnMovementFinished = null;
        CameraEngine = null;
        m_cameraEngineVersion++;
        // This locker has no listener; OnActivated replaces it with one that ends movements when
        // locked.
        TranslateDisableLocker = new Locker();
        Place = Nowhere;
    }

    public void OnGameObjectsActivated() => OnActivated();

    protected override void OnCreated()
    {
        CachedCamera = GetComponentInChildren<Camera>(true)!;
        SCDebug.AssertIsNotNull(CachedCamera);
        ReadPlaceFromScene();
        OnActivated();
    }

    /// <summary>
    /// A new display size changes what is seen although the place is the same, so subclasses must
    /// hear of it.
    /// </summary>
    protected override void OnEnabled() => Display.Resized += UpdateTransform;

    /// <summary>
    /// OnCreated only reads the place from the scene; this brings the transform in line with the
    /// derived tilt.
    /// </summary>
    protected override void OnFirstUpdate() => UpdateTransform();

    protected override void OnDisabled() => Display.Resized -= UpdateTransform;

    protected virtual void OnActivated()
    {
        TranslateDisableLocker = new Locker();
        TranslateDisableLocker.OnLockChanged += OnLockChanged;
    }

    protected virtual Vector3 EnsureRangePosition(Vector3 position) => position;

    protected abstract void OnCameraTransformChanged();

    protected static float EnsureRangeRotationY(float rotationY) => Util3d.NormalizeAngle360(rotationY);

    /// <summary>
    /// The minimum wins if the limits cross: with a minimum of 5 and a maximum of 3 the result is
    /// 5.
    /// </summary>
    protected float EnsureRangeDistance(float distance) => MathF.Max(m_distanceMin, MathF.Min(distance, DistanceMax));

    protected float EnsureRangeDistanceExt(float distance) => MathF.Max(m_distanceMin, MathF.Min(distance, DistanceMaxExt));

    private static bool IsSame(float a, float b) => Util3d.IsFloatEqual(a, b, FloatEpsilon);

    /// <summary>
    /// The ground point is where the view ray meets the ground plane: from a height of 10, looking
    /// 30 degrees down, it is hit at distance 20. A view that misses the ground yields the origin
    /// and distance 1.
    /// </summary>
    private void ReadPlaceFromScene()
    {
        var ray = new Ray(Transform.Position, Transform.Forward);
        var hitsGround = ray.Hits(Util3d.PlaneUp, out var distance);
        if (!hitsGround)
            SCDebug.Error("Intersection point not found");
        Place = new CameraPlace(hitsGround ? ray.At(distance) : Vector3.Zero, EnsureRangeRotationY(Transform.EulerAngles.Y), hitsGround ? distance : 1);
    }

    private void OnLockChanged()
    {
        if (IsLocked)
            StopMovement(BattlefieldCameraStopMovementStyle.MoveToTarget);
    }

    private IEnumerator Move(CameraEngine engine, int version)
    {
        while (version == m_cameraEngineVersion)
        {
            var isFinished = engine.Update(out var place);
            MoveTo(place, engine.UseDistanceMaxExt);
            if (isFinished)
                DoStopMovement();
            else
                yield return null;
        }
    }

    private void MoveTo(CameraPlace place, bool useDistanceMaxExt) =>
        TranslateToWithoutStopping(place.Position, place.RotationY, place.Distance, useDistanceMaxExt);

    private void DoStopMovement()
    {
        // Cleared before the event, so a listener may start another movement or use the setters,
        // which throw while an engine is set.
        CameraEngine = null;
        m_cameraEngineVersion++;
        OnMovementFinished?.SCSafeInvoke();
    }

    private void ThrowIfMoved()
    {
        if (IsCameraMoved)
            throw new InvalidOperationException();
    }

    private void SetPlace(CameraPlace place)
    {
        if (IsLocked)
            return;
        ThrowIfMoved();
        Apply(place);
    }

    private void SetDistanceLimit(ref float limit, float value)
    {
        ThrowIfMoved();
        if (IsSame(limit, value))
            return;
        limit = value;
        // Needs the new limit already stored, as EnsureRangeDistance reads it. Raising DistanceMin
        // from 5 to 10 puts the camera at 10; neither the lock nor Apply is consulted.
        Place = Place with { Distance = EnsureRangeDistance(value) };
        UpdateTransform();
    }

    private void SetAngulation(ref float angulation, float value)
    {
        ThrowIfMoved();
        if (IsSame(angulation, value))
            return;
        angulation = value;
        UpdateTransform();
    }

    private void Apply(CameraPlace place)
    {
        // Compares with the last applied place, not the last requested one, so tiny steps in one
        // direction add up until they count.
        if (Util3d.IsVector3Equal(place.Position, Position, FloatEpsilon) && IsSame(place.RotationY, RotationY) && IsSame(place.Distance, Distance))
            return;
        Place = place;
        UpdateTransform();
    }

    private void UpdateTransform()
    {
        var rotation = MathEx.FromEuler(new Vector3(RotationX, RotationY, 0));
        Transform.LocalRotation = rotation;
        // Steps back from the ground point along the view: at distance 20 and a tilt of 30 degrees
        // the camera is 10 up and about 17.3 back.
        Transform.LocalPosition = Position - Vector3.Transform(Axis.Forward, rotation) * Distance;
        try
        {
            OnCameraTransformChanged();
        }
        catch (Exception error)
        {
            // The transform is already set, so an error in a subclass is logged and the movement
            // goes on.
            SCDebug.Exception(error);
        }
    }
}

/// <summary>For scenes without a map.</summary>
public class SimpleBattlefieldCamera : AbstractBattlefieldCamera
{
    protected override void OnCameraTransformChanged() { }
}
