/*
 * Turns fingers and mouse into movements of the battle's camera. Each drag step is computed from a
 * common start, the camera in m_original and the fingers' origins, and not from the step before,
 * so errors don't add up. MeasureFromHere renews that start whenever the set of fingers changes;
 * the camera half is captured only at the next step. Lifting the last finger after a pan starts a
 * glide, and a pinch that ended too far out springs back. Too many fingers set m_ignoreFingers,
 * which holds until the hand is lifted.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>One finger pans and lets the map glide, two zoom and turn; the right button turns and the wheel zooms.</summary>
public abstract class GHAbstractCameraControl : AbstractGestureHandler
{
    protected const int NoFinger = -1;

    // From which twist in degrees, or which zoom, two fingers have made up their mind.
    private const float TwistThreshold = 10, ZoomThreshold = 3;

    private const float DegreesPerPixel = 0.25f;

    /// <summary>Where a finger counts as having begun, if not where it went down.</summary>
    private readonly Dictionary<int, Vector2> m_originalPositionById = new(2);

    /// <summary>The camera from which the fingers' ways are measured; taken anew at the next step when <see cref="m_needInitial"/> is set.</summary>
    private CameraPlace m_original;

    private bool m_needInitial;
    /// <summary>
    /// What the current pinch does. It leaves None once, at the first threshold passed, and then
    /// stays until another finger goes down or the handler starts again.
    /// </summary>
    private CameraTranslateStyle m_cameraTranslateStyle;
    private bool m_ignoreFingers;
    private bool m_isTwoFingers;
    /// <summary>
    /// True once a pan step has left a sample, so it also tells whether m_lastSample belongs to the
    /// current pan.
    /// </summary>
    private bool m_frictionEnabled;
    /// <summary>
    /// The last two steps of a pan. The glide takes its speed from the older one and the point of
    /// release, as the newer may coincide with the release.
    /// </summary>
    private (Vector2 Point, float Time) m_lastSample, m_previousSample;
    private bool m_suppressErrorInvalidCamRotationY;

    private enum CameraTranslateStyle { None, Distance, DistanceAndRotation }

    public override void OnStart()
    {
        m_needInitial = true;
        m_cameraTranslateStyle = CameraTranslateStyle.None;
        m_originalPositionById.Clear();
        m_isTwoFingers = m_frictionEnabled = false;
        m_ignoreFingers = GestureManager.GestureCount > 1;
    }

    public override void OnStop()
    {
        // A glide may be replaced by the way back to the allowed distance; any other running
        // movement is left to finish.
        if (FieldCamera.CameraEngine is null or FrictionCameraEngine)
            StartReduceDistanceCameraEngine();
        base.OnStop();
    }

    public override void OnShortTapBegan(Gesture gesture)
    {
        // A touch halts a glide or another movement where it is. A zoom goes on, since it changes
        // only the distance and doesn't hinder a pan.
        if (!m_ignoreFingers && FieldCamera.CameraEngine is not ZoomCameraEngine)
            FieldCamera.StopMovement(BattlefieldCameraStopMovementStyle.NotMoving);
        m_isTwoFingers = m_frictionEnabled = false;
        m_cameraTranslateStyle = CameraTranslateStyle.None;
        if (GestureManager.GestureCount == 1)
            m_ignoreFingers = false;
        else if (GestureManager.GestureCount == 2)
            MeasureFromHere();
        else
            IgnoreFingers();
    }

    public override void OnTapDrag(Gesture gesture)
    {
        if (m_ignoreFingers)
            return;
        m_isTwoFingers = GestureManager.GestureCount == 2;
        if (m_isTwoFingers)
            ZoomAndTurn();
        else if (GestureManager.GestureCount == 1)
            Pan(gesture);
        else
            IgnoreFingers();
    }

    /// <summary>A finger that stays down after a pinch does nothing until it is lifted too.</summary>
    public override void OnTapEnded(Gesture gesture)
    {
        // These three are read first, because the lines below reset the flags and clear the
        // origins. GestureCount no longer includes the lifted finger here: zero means it was the
        // last.
        var glides = GestureManager.GestureCount == 0 && m_frictionEnabled;
        var springsBack = m_isTwoFingers && !m_ignoreFingers;
        var origin = OriginOf(gesture);
        m_ignoreFingers = GestureManager.GestureCount > 0;
        m_isTwoFingers = m_frictionEnabled = false;
        MeasureFromHere();
        // MeasureFromHere has only marked m_original as outdated, so it still holds the camera
        // from the start of the pan, which matches the origin saved above.
        if (glides)
            FieldCamera.StartMovement(new FrictionCameraEngine(m_previousSample.Point, m_previousSample.Time, gesture.Position, origin, m_original.Position));
        else if (springsBack)
            StartReduceDistanceCameraEngine();
    }

    public override void OnTapCanceled(Gesture gesture)
    {
        // A canceled touch must not glide, but a pinch still springs back.
        m_frictionEnabled = false;
        OnTapEnded(gesture);
    }

    public override void OnMouseMove(Gesture gesture, MouseButton button)
    {
        if (button == MouseButton.Right && ClientContext.Quality.CameraRotation)
            FieldCamera.TranslateTo(FieldCamera.Position, FieldCamera.RotationY + gesture.DeltaPosition.X * DegreesPerPixel, FieldCamera.Distance, false);
    }

    /// <summary>The other buttons count as fingers, but end without a tap's end.</summary>
    public override void OnMouseUp(Gesture gesture, MouseButton button)
    {
        // Can only clear the flag, never set it: releasing a button while fingers remain leaves
        // them as they were.
        m_ignoreFingers &= GestureManager.GestureCount > 0;
        MeasureFromHere();
    }

    /// <summary>The farther out, the longer the step; quick steps add up.</summary>
    public override void OnMouseWhell(Vector2 position, float whellCount)
    {
        // A running zoom counts from its target. From distance 30 one step is 0.01 * 900 + 2.5 =
        // 11.5, giving 18.5; a second step during that zoom subtracts about 5.9 and aims at 12.6.
        var distance = FieldCamera.CameraEngine is ZoomCameraEngine zoom ? zoom.GetTarget().Distance : FieldCamera.Distance;
        var target = distance - (0.01f * distance * distance + 2.5f) * whellCount;
        // Halts without a jump, because the new engine takes the current distance as its start
        // when it is constructed.
        FieldCamera.StopMovement(BattlefieldCameraStopMovementStyle.NotMoving);
        FieldCamera.StartMovement(new ZoomCameraEngine(Math.Clamp(target, FieldCamera.DistanceMin, FieldCamera.DistanceMax)));
    }

    private static void StartReduceDistanceCameraEngine()
    {
        if (FieldCamera.Distance > FieldCamera.DistanceMax)
            FieldCamera.StartMovement(new ReduceDistanceCameraEngine());
    }

    private static Vector3 GroundAt(Vector2 screenPoint) => BattleMap3DUtils.PointOnPlaneUpByScreenPoint(screenPoint, FieldCamera.CachedCamera);

    private Vector2 OriginOf(Gesture gesture) => m_originalPositionById.GetValueOrDefault(gesture.FingerId, gesture.OriginalPosition);

    /// <summary>
    /// Renews both halves of the start together: the fingers' origins now, the camera at the next
    /// step. Renewing one alone would make the camera jump by the way already covered.
    /// </summary>
    private void MeasureFromHere()
    {
        m_needInitial = true;
        m_originalPositionById.Clear();
        if (GestureManager.GestureCount > 0)
            foreach (var gesture in GestureManager.Gestures)
                m_originalPositionById[gesture.FingerId] = gesture.Position;
    }

    private void IgnoreFingers()
    {
        m_ignoreFingers = m_needInitial = true;
        StartReduceDistanceCameraEngine();
    }

    private void CaptureIfNeeded()
    {
        if (m_needInitial)
            m_original = FieldCamera.Place;
        m_needInitial = false;
    }

    /// <summary>The ground on which the finger went down stays under it.</summary>
    private void Pan(Gesture gesture)
    {
        var sample = (gesture.Position, Clock.RealTime);
        // The first step of a pan has no predecessor, so both samples are the same.
        m_previousSample = m_frictionEnabled ? m_lastSample : sample;
        m_lastSample = sample;
        m_frictionEnabled = true;
        CaptureIfNeeded();
        // Both points are projected through the camera as it stands now. Its shift since the start
        // cancels out in the difference, which can therefore be added to the original position. If
        // the finger went from ground X = 10 to 13, the camera moves by -3.
        FieldCamera.TranslateTo(m_original.Position + GroundAt(OriginOf(gesture)) - GroundAt(gesture.Position));
    }

    private void ZoomAndTurn()
    {
        var fingers = GestureManager.Gestures;
        var (origin0, origin1, now0, now1) = (OriginOf(fingers[0]), OriginOf(fingers[1]), fingers[0].Position, fingers[1].Position);
        var (spacingBefore, spacingNow) = (Vector2.Distance(origin0, origin1), Vector2.Distance(now0, now1));
        // Fingers that nearly coincide give no usable direction, and a spacing of zero would break
        // the division below.
        if (spacingBefore < 1 || spacingNow < 1)
            return;
        CaptureIfNeeded();
        // Doubling the spacing halves the distance: from 30, with fingers going from 100 to 200
        // pixels apart, it becomes 15.
        var wanted = m_original.Distance * spacingBefore / spacingNow;
        // Runs before the zoom's threshold is checked, so if both are passed in the same step,
        // turning wins.
        var turn = Twist(GroundAt(origin1) - GroundAt(origin0), GroundAt(now1) - GroundAt(now0));
        // The distance follows the fingers even before this. Settling on Distance only shuts out
        // turning for the rest of the pinch.
        if (m_cameraTranslateStyle == CameraTranslateStyle.None && MathF.Abs(wanted - m_original.Distance) >= ZoomThreshold)
            m_cameraTranslateStyle = CameraTranslateStyle.Distance;
        // A pinch may go beyond DistanceMax up to the extended limit; the camera springs back when
        // it ends.
        var distance = Math.Clamp(wanted, FieldCamera.DistanceMin, FieldCamera.DistanceMaxExt);
        FieldCamera.TranslateTo(m_original.Position, turn, distance, true);
        // At a limit the zoom shall answer at once when the fingers turn back.
        if (m_needInitial || distance != wanted && m_cameraTranslateStyle != CameraTranslateStyle.None)
            MeasureFromHere();
    }

    /// <summary>The turn for this step. It begins, without a jump, once the fingers have twisted far enough.</summary>
    private float Twist(Vector3 before, Vector3 now)
    {
        if (!ClientContext.Quality.CameraRotation)
            CheckFixedRotation();
        else if (m_cameraTranslateStyle != CameraTranslateStyle.Distance)
        {
            var turn = Util3d.NormalizeAngle360(m_original.RotationY - Util3d.AngleAroundAxis(before, now, Axis.Up));
            if (m_cameraTranslateStyle == CameraTranslateStyle.DistanceAndRotation)
                return turn;
            // This step still returns the old turn, and the caller then measures anew. With a
            // twist of 12 degrees nothing turns yet; at 15 the camera has turned by 3.
            if (MathF.Abs(MathEx.DeltaAngle(m_original.RotationY, turn)) >= TwistThreshold)
                (m_cameraTranslateStyle, m_needInitial) = (CameraTranslateStyle.DistanceAndRotation, true);
        }
        return m_original.RotationY;
    }

    private void CheckFixedRotation()
    {
        var mapRotation = ClientBattleContext.BattleMapInfo.MapRotation;
        // With turning switched off, the camera has to stand against the map's rotation: 90
        // degrees for the map demand 270 here. A deviation is reported once in the handler's life,
        // not at every step.
        if (m_suppressErrorInvalidCamRotationY || Util3d.IsFloatEqual(m_original.RotationY, Util3d.NormalizeAngle360(-mapRotation), 0.1f))
            return;
        m_suppressErrorInvalidCamRotationY = true;
        SCDebug.Error($"Invalid CamRotationY (mapRotation={mapRotation}, m_originalCamRotationY={m_original.RotationY:0.##})", "Invalid CamRotationY");
    }

    /// <summary>Goes on with the pan as if the finger slid on and slowed down.</summary>
    private sealed class FrictionCameraEngine(Vector2 previousPoint, float previousTime,
        Vector2 releasePoint, Vector2 originalPosition, Vector3 originalCamPosition) : CameraEngine
    {
        private readonly FrictionPlaneCalculator m_frictionCalculator =
            new(previousPoint, releasePoint, previousTime, Clock.RealTime, FieldCamera.Friction, FieldCamera.MaxVelocity, 0.001f);

        /// <summary>
        /// Must be NotMoving: this engine doesn't override GetTarget, so there is no target to jump
        /// to.
        /// </summary>
        public override BattlefieldCameraStopMovementStyle StopStyle => BattlefieldCameraStopMovementStyle.NotMoving;

        public override bool Update(out CameraPlace place)
        {
            var isFinished = m_frictionCalculator.Calculate(Clock.RealTime, out var finger);
            // The same formula as in Pan, with a calculated finger in place of the real one, so
            // the glide continues the pan without a break.
            place = FieldCamera.Place with { Position = originalCamPosition + GroundAt(originalPosition) - GroundAt(finger) };
            return isFinished;
        }
    }

    /// <summary>Brings the camera back after a pinch beyond the farthest distance.</summary>
    private sealed class ReduceDistanceCameraEngine() : ZoomCameraEngine(FieldCamera.DistanceMax);

    /// <summary>Zooms quickly, but without a jerk.</summary>
    private class ZoomCameraEngine(float targetDistance) : CameraEngine
    {
        private const float Duration = 0.1f;

        private readonly float m_originalDistance = FieldCamera.Distance;
        private readonly float m_startTime = Clock.RealTime;

        public override BattlefieldCameraStopMovementStyle StopStyle => BattlefieldCameraStopMovementStyle.Whatever;
        /// <summary>
        /// The way back from a pinch starts beyond DistanceMax.
        /// </summary>
        public override bool UseDistanceMaxExt => true;

        public override bool Update(out CameraPlace place)
        {
            var t = (Clock.RealTime - m_startTime) / Duration;
            // Takes the rest of the place afresh each frame, so a pan or turn during the zoom is
            // kept.
            place = FieldCamera.Place with { Distance = MathEx.Lerp(m_originalDistance, targetDistance, t) };
            return t >= 1;
        }

        public override CameraPlace GetTarget() => FieldCamera.Place with { Distance = targetDistance };
    }
}
