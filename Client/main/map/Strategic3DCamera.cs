/*
 * Moves the camera over the map to a target point, at once, in a slow glide or in a quick swipe,
 * and keeps world units at their own size below a scaled interface. All three moves go through
 * Head, which stops the running routine, stores the target in m_cameraPosition and then either
 * jumps or starts Move or Swipe. Both routines work from the distance that is left to the stored
 * target and step through Advance once a frame.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The camera over the map. Each of its three ways to move ends the one before.</summary>
public sealed class Strategic3DCamera : SceneComponent
{
    private const float LongFrame = 0.05f, Arrived = 0.005f, SlowestGlide = 0.1f;

    [FromTemplate] private float m_maxSpeed = 6;
    [FromTemplate] private float m_acceleration = 5.5f;
    [FromTemplate] private float m_stopping = 3.5f;
    [FromTemplate] private float m_swipeAcceleration = 8;
    [FromTemplate] private float m_swipeMaxSpeed = 8;

    private Vector3 m_cameraPosition;
    private Routine? m_motion;

    public Camera Camera => GetComponent<Camera>()!;

    private float Distance => Vector3.Distance(Transform.Position, m_cameraPosition);

    public void TranslateTo(Vector3 point) => Head(point, null);

    public void TranslateToSlowly(Vector3 point) => Head(point, Move());

    public void SwipeTo(Vector3 point) => Head(point, Swipe());

    /// <summary>The last target, whether it has been reached or not.</summary>
    public Vector3 GetCameraPosition() => m_cameraPosition;

    public void SetFieldOfView(float fieldOfView) => Camera.FieldOfView = fieldOfView;

    public void SetDepth(int depth) => Camera.Depth = depth;

    /// <summary>
    /// The iterators passed in run none of their body until StartRoutine, so they see the target
    /// stored here. Without a motion, or while the object is inactive and could not carry a
    /// routine, the camera jumps straight to the point.
    /// </summary>
    private void Head(Vector3 point, IEnumerator? motion)
    {
        StopRoutine(m_motion);
        m_cameraPosition = point;
        if (motion != null && SceneObject.ActiveInHierarchy)
            m_motion = StartRoutine(motion);
        else
            Transform.Position = point;
    }

    private IEnumerator Move()
    {
        for (float speed = 0; Distance > Arrived;)
        {
            // A long frame counts for less than its length, so that the map doesn't jump.
            var time = Clock.Delta > LongFrame ? Clock.Delta / ((Clock.Delta - LongFrame / 2) * 40) : Clock.Delta;
            // Braking starts when the way left is no longer than the stopping distance: at speed 6
            // and stopping 3.5 that is 36 / 7, about 5.1 units. From there the slowdown is worked
            // out anew from the real distance, so that the speed runs out at the target.
            var isBraking = Distance <= speed * speed / (2 * m_stopping);
            speed = Math.Clamp(speed + time * (isBraking ? speed * speed / (-2 * Distance) : m_acceleration), 0, m_maxSpeed);
            Advance(time * speed);
            yield return null;
        }
    }

    private IEnumerator Swipe()
    {
        // The swipe starts at full speed and brakes with the square of its acceleration: 8 gives
        // 64, so from speed 8 braking begins within 64 / 128 = 0.5 units of the target.
        var (speed, braking) = (m_swipeMaxSpeed, m_swipeAcceleration * m_swipeAcceleration);
        while (Distance >= speed * speed / (2 * braking))
        {
            Advance(speed * Clock.Delta);
            yield return null;
        }
        // This part ends by speed and not by arrival, so the camera may rest slightly short of
        // m_cameraPosition.
        while ((speed -= braking * Clock.Delta) >= SlowestGlide)
        {
            Advance(speed * Clock.Delta);
            yield return null;
        }
    }

    /// <summary>
    /// A step that would reach or pass the target lands exactly on it, which also avoids dividing
    /// by a distance of zero.
    /// </summary>
    private void Advance(float way) =>
        Transform.Position = way >= Distance ? m_cameraPosition : Vector3.Lerp(Transform.Position, m_cameraPosition, way / Distance);
}

/// <summary>Keeps world units below it, however the interface around it is scaled.</summary>
public sealed class WorldScaled : SceneComponent
{
    /// <summary>
    /// Dividing by the parent's scale cancels it: below a parent scaled to 0.5 this object gets 2.
    /// It needs a parent to work.
    /// </summary>
    public void Fit() => Transform.LocalScale = Vector3.One / Transform.Parent!.WorldScale;

    protected override void OnEnabled() => Fit();

    protected override void OnLateUpdate() => Fit();
}
