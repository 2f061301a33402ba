/*
 * Drives the background animation of a loading window from one of two routines, chosen on the
 * first update. With a gyroscope, the roll angle becomes a position from 0 to 1 in the default
 * clip, which is sampled by hand each frame. Without one, the loop clip plays by itself and its
 * time is copied each frame into a static field, from which the next window carries on. The
 * message that GUILoadingWindow sends when it closes ends both and clears that field.
 */
namespace com.stonecrow.vyr.gui.loadingwindow;

/// <summary>
/// Moves the picture of a loading window: with the tilt of the device where that is known, else in a loop that goes on in the window
/// of the next scene.
/// </summary>
public class GUIGyroSplash : SceneComponent
{
    /// <summary>
    /// About 1.46, so a 4:3 screen (1.33) counts as narrow and a 16:9 one (1.78) does not.
    /// </summary>
    private const float NarrowShape = 1024f / 700;
    private const float SceneChangeTime = 0.1f;
    private const float LeastTilt = 0.1f, ShortestLeg = 0.1f, LongestLeg = 0.4f, Epsilon = 0.001f;

    private static float? m_loopAnimationStateTime;

    [FromTemplate] private int m_rollAngleMax = 30;
    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private Clip m_clipDefault = null!;
    [FromTemplate] private Clip m_clipLoop = null!;
    [FromTemplate] private Transform m_anchor = null!;
    [FromTemplate] private UIWidget m_relateSprite = null!;
    [FromTemplate] private float m_offset;

    /// <summary>From 0 to 1; a level device is in the middle.</summary>
    internal static float GetRollPosition(float angle, int angleMax)
    {
        if (angle is > 360 or < -LeastTilt)
            SCDebug.Error("GUIGyroSplash.GyroCoroutine::Invalid rollAngle", new ClientEventPairList { { CEParamNameF.ValueF, angle } });
        // Angles above 180 are tilts to the other side. With angleMax 30, 15 gives 0.75, 345
        // becomes -15 and gives 0.25, and 90 is clamped to 1. Values outside 0 to 360 count as
        // level.
        float tilt = angle is < 0 or > 360 ? 0 : angle > 180 ? angle - 360 : angle;
        return Math.Clamp(0.5f + tilt / (2 * angleMax), 0, 1);
    }

    // Not before the picture has been enlarged for a narrow screen.
    protected override void OnFirstUpdate()
    {
        DoOffset();
        StartRoutine(Input.HasGyroscope ? GyroCoroutine() : PlayAndProcessLoopAnimation());
    }

    /// <summary>
    /// On a desktop the mouse stands in for the tilt: 150 pixels right of the middle are 15
    /// degrees.
    /// </summary>
    private static float GetRollAngle() => Util3d.NormalizeAngle360(
        ApplicationUtils.IsEditorOrStandalone ? (Input.MousePosition.X - Display.Width / 2f) / 10 : MathEx.ToEuler(Input.Attitude).Y);

    private static ClampedFrictionLinearCalculator BeginLeg(float from, float to, float time) => new(from, to, time, ShortestLeg, LongestLeg, 0, 1, Epsilon);

    /// <summary>
    /// Called by name through SceneObject.Send, so the name must match the string there. The
    /// routine stops first, since it would otherwise store the time again.
    /// </summary>
    private void OnLoadingWindowClosed()
    {
        StopAllRoutines();
        m_loopAnimationStateTime = null;
    }

    /// <summary>On a narrow screen the picture stands on the lower edge.</summary>
    private void DoOffset()
    {
        if (Display.Width / (float)Display.Height < NarrowShape && UIRootWidthAdjustment.Instance.IsAlive(out var root))
            m_anchor.SetLocalPositionY(-(m_offset + root.UIScreenResolution.Y / 2 + UIWidget.RelativeBounds(Transform, m_relateSprite.Transform).Min.Y));
    }

    private IEnumerator GyroCoroutine()
    {
        m_loopAnimationStateTime = null;
        m_animation.Play(m_clipDefault.Name);
        // The clip must not advance by itself; its pose comes from the sampling below.
        m_animation.Enabled = false;
        float angle = GetRollAngle(), position = GetRollPosition(angle, m_rollAngleMax), time = Clock.RealTime;
        var leg = BeginLeg(position, position, time);
        while (true)
        {
            // The angle is renewed only when a leg begins, so a slow drift adds up until it
            // reaches 0.1 degrees and is then followed.
            if (MathF.Abs(GetRollAngle() - angle) >= LeastTilt)
            {
                angle = GetRollAngle();
                (leg, time) = (BeginLeg(position, GetRollPosition(angle, m_rollAngleMax), time), Clock.RealTime);
            }
            leg.Calculate(Clock.RealTime, out position);
            m_animation[m_clipDefault.Name]!.NormalizedTime = position;
            m_animation.Sample();
            yield return null;
        }
    }

    private IEnumerator PlayAndProcessLoopAnimation()
    {
        m_animation.Play(m_clipLoop.Name);
        var state = m_animation[m_clipLoop.Name]!;
        // A stored time of 2 resumes at 2.1, allowing for the scene change; with none stored, the
        // sum is null and the clip starts at 0.
        state.Time = m_loopAnimationStateTime + SceneChangeTime ?? 0;
        m_animation.Sample();
        while (true)
        {
            m_loopAnimationStateTime = state.Time;
            yield return null;
        }
    }
}
