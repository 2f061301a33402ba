/*
 * Draws a beam between two ends with line renderers. Initiate stores the ends and begins the Show
 * phase; then each late update refreshes the ends, redraws the lines and, when the phase's time is
 * up, calls OnShowAnimEnd. That leads to Hide, where the clips run and a delayed destroy ends the
 * beam. Subclasses change the shape through CalculatePoints, and the one with several beams puts a
 * Converge phase in between.
 */
namespace com.stonecrow.vyr.scenes.battle.effects;

/// <summary>A beam: it grows from its source to its target, and then its clips let it fade.</summary>
public class LineRendererPrefabSetting : AbstractFlashPrefabSettings
{
    /// <summary>
    /// Without m_followTarget the far end stays where the target was at Initiate; the near end
    /// follows its source in either case.
    /// </summary>
    [FromTemplate] private bool m_followTarget, m_showStartEffect;

    // They multiply the lines' widths.
    [FromTemplate] private float m_startSize = 0.2f, m_maxSize = 1;
    [FromTemplate] private float m_moveSpeed = 13;
    [FromTemplate(Optional = true)] private SceneObject? m_startEffect;
    /// <summary>
    /// The template's widths, by the same index as Lines. Growth is computed from these, since
    /// multiplying the current width each frame would compound.
    /// </summary>
    private float[] m_widths = [];
    private ClipPlayer[] m_animator = [];
    private IClientTargetPosition? m_source, m_target;
    /// <summary>
    /// The hide time is at least 0.5 seconds and is lengthened by longer clips: clips of 0.3 and
    /// 1.2 give 1.2.
    /// </summary>
    private float m_startTime, m_showTime, m_hideTime = 0.5f;

    protected enum Phase { None, Show, Hide, Converge }

    protected Phase State { get; private set; }
    protected LineRenderer[] Lines { get; private set; } = [];
    protected Vector3 StartPos { get; private set; }
    protected Vector3 TargetPos { get; private set; }

    /// <summary>How much of the present phase has passed.</summary>
    protected float Rate => m_showTime > 0 ? MathF.Min((Clock.Time - m_startTime) / m_showTime, 1) : 1;

    protected Vector3 Sideways => BattleMap3DUtils.GetVerticalDir(TargetPos - StartPos);

    public void Initiate(IClientTargetPosition source, IClientTargetPosition target)
    {
        (m_source, m_target, StartPos, TargetPos) = (source, target, source.TargetPosition, target.TargetPosition);
        // Brings the clips back to their first moment, undoing the fade of an earlier use.
        EnableAnimations(false);
        if (m_startEffect != null)
            m_startEffect.SetActive(m_showStartEffect);
        // At speed 13, a distance of 26 takes 2 seconds. The phase must be set before Grow,
        // because CalculatePoints may depend on it.
        Begin(Phase.Show, Vector3.Distance(StartPos, TargetPos) / m_moveSpeed);
        // Draws the beam at its starting length now, so that old points aren't seen until the late
        // update.
        Grow(0);
    }

    /// <summary>
    /// Phase.None makes the late update idle, and a beam at rest holds on to neither end.
    /// </summary>
    public override void Destroy()
    {
        (State, m_source, m_target) = (Phase.None, null, null);
        base.Destroy();
    }

    /// <summary>
    /// Also cuts a growing beam short: outside Show it is drawn at full length from the next late
    /// update.
    /// </summary>
    public void SwitchToHideState()
    {
        Begin(Phase.Hide, 0);
        EnableAnimations(true);
        StartDelayedDestroy(m_hideTime);
    }

    /// <summary>Switched off, the clips show their first moment.</summary>
    public void EnableAnimations(bool enabled)
    {
        foreach (var player in m_animator)
        {
            player.Stop();
            player.Play();
            // Applies the clip's first moment right away, so it remains when the player is stopped
            // below.
            player.Sample();
            if (!enabled)
                player.Stop();
        }
    }

    protected override void OnCreated()
    {
        Lines = GetComponentsInChildren<LineRenderer>();
        m_widths = Array.ConvertAll(Lines, line => line.Width);
        m_animator = GetComponentsInChildren<ClipPlayer>();
        foreach (var player in m_animator)
            if (player.DefaultClip != null)
                m_hideTime = MathF.Max(m_hideTime, player.DefaultClip.Length);
    }

    protected override void OnLateUpdate()
    {
        if (State == Phase.None)
            return;
        FollowEnds();
        Grow(State == Phase.Show ? Rate : 1);
        // In Hide the Rate is 1 as well, so without the phase test the delayed destroy would be
        // started anew each frame.
        if (State != Phase.Hide && Rate == 1)
            OnShowAnimEnd();
    }

    /// <summary>
    /// With zero seconds Rate is 1 at once, so a beam between two equal points finishes Show in its
    /// first late update.
    /// </summary>
    protected void Begin(Phase phase, float seconds) => (State, m_startTime, m_showTime) = (phase, Clock.Time, seconds);

    protected virtual void OnShowAnimEnd() => SwitchToHideState();

    protected virtual void CalculatePoints(float rate)
    {
        foreach (var line in Lines)
            line.SetPoints([StartPos, Vector3.Lerp(StartPos, TargetPos, rate)]);
    }

    private void Grow(float rate)
    {
        // With the default sizes, a line of width 2 begins at 0.4, has 1.2 at half the way and
        // ends at 2.
        for (var i = 0; i < Lines.Length; i++)
            Lines[i].Width = m_widths[i] * MathEx.Lerp(m_startSize, m_maxSize, rate);
        CalculatePoints(rate);
    }

    /// <summary>An end that has died once is let go: its model may serve another unit.</summary>
    private void FollowEnds()
    {
        // After an end is let go, its last position stays in StartPos or TargetPos and the beam is
        // still drawn to it.
        if (m_source is { IsTargetValid: true })
            StartPos = m_source.TargetPosition;
        else
            m_source = null;
        if (m_followTarget && m_target is { IsTargetValid: true })
            TargetPos = m_target.TargetPosition;
        else
            m_target = null;
    }
}

/// <summary>A beam that bends to one side.</summary>
public class BezierLineRendererPrefabSetting : LineRendererPrefabSetting
{
    [FromTemplate] private float m_offset = 2;
    [FromTemplate] private int m_pointCount = 10;

    protected override void CalculatePoints(float rate)
    {
        // A quadratic curve goes just half as far out as its control point: an offset of 2 bends
        // the middle by 1.
        var control = Util3d.CenterPoint(StartPos, TargetPos) + Sideways * m_offset;
        // At least two points, or the division by points.Length - 1 below would be by zero.
        Span<Vector3> points = stackalloc Vector3[Math.Max(m_pointCount, 2)];
        for (var i = 0; i < points.Length; i++)
        {
            // The points spread over the part shown so far: at rate 0.5 with 10 points, the fourth
            // has t = 0.17 and the last 0.5.
            var t = rate * i / (points.Length - 1);
            points[i] = Vector3.Lerp(Vector3.Lerp(StartPos, control, t), Vector3.Lerp(control, TargetPos, t), t);
        }
        foreach (var line in Lines)
            line.SetPoints(points);
    }
}

/// <summary>Beams that strike on both sides of the target and then close in on it.</summary>
public class MultiLineRendererPrefabSetting : LineRendererPrefabSetting
{
    private const float ConvergeShare = 0.2f;

    [FromTemplate] private float m_offset = 2, m_convergeSpeed = 13;
    [FromTemplate] private Transform[] m_linePoints = [];
    private LineRenderer[][] m_multilines = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        // One group of lines per point; the base class has gathered Lines for the widths.
        m_multilines = Array.ConvertAll(m_linePoints, point => point.GetComponentsInChildren<LineRenderer>());
    }

    protected override void OnShowAnimEnd()
    {
        // With offset 2 and speed 13, closing in takes 2 / (13 * 0.2), about 0.77 seconds. The
        // second call, at the end of Converge, starts the fade.
        if (State == Phase.Show)
            Begin(Phase.Converge, m_offset / (m_convergeSpeed * ConvergeShare));
        else
            SwitchToHideState();
    }

    protected override void CalculatePoints(float rate)
    {
        // Full during Show, then shrinking with Rate: a quarter into Converge an offset of 2 is
        // down to 1.5. In Hide Rate is 1, so the beams stay joined. Below, group 0 takes the
        // spread with factor 1 and group 1 with -1, the opposite side.
        var spread = Sideways * m_offset * (State == Phase.Show ? 1 : 1 - Rate);
        for (var group = 0; group < m_multilines.Length; group++)
            foreach (var line in m_multilines[group])
                line.SetPoints([StartPos, Vector3.Lerp(StartPos, TargetPos + spread * (1 - 2 * group), rate)]);
    }
}
