/*
 * Draws the panels of the unit viewer and applies what the user changes in the same pass. Each
 * control is given the current value and returns the new one, which is stored or, for the state,
 * compared to find a change. The weapons are drawn before the target, so they aim at where it was
 * put in the pass before. The skins come last, because a click there replaces the unit that the
 * other panels work on.
 */
namespace com.stonecrow.vyr.tools.unittest;

// The controls. Those that need a living unit are disabled for a dead one.
public partial class GUIUnitTestTool
{
    /// <summary>
    /// The turn is half a degree in radians, so a full circle takes 720 passes. The radius needs
    /// about as many to go from 2.1 to 0.1, and the height to go from 0 to 2.
    /// </summary>
    private const float OrbitTurn = MathF.PI / 360, OrbitStep = 1f / 360, NearestOrbit = 0.1f, FarthestOrbit = 2.1f, HighestOrbit = 2;

    /// <summary>
    /// One entry for each weapon slot; true lets the weapon turn to the target by itself.
    /// </summary>
    private readonly bool[] m_weaponAutoRotation = [true, true];
    private bool m_unitAutoMoving, m_targetAutoMoving;
    private float m_unitAngle, m_unitAngleDelta = 1, m_targetAngle, m_targetRadius, m_targetRadiusDelta, m_targetY, m_targetYDelta;
    private Vector3 m_targetPosition = new(1, 0.75f, 0);
    private Vector2 m_scrollPosition;

    private UnitAnimation Clips => m_unit.Animation;

    /// <summary>The world angle from the origin to a point.</summary>
    public static float DirectionTo(Vector3 point) => Util3d.NormalizeAngle360(-float.RadiansToDegrees(MathF.Atan2(point.Z, point.X)));

    protected override void OnDebugGui()
    {
        // There is no unit until the configuration has arrived and a skin was chosen.
        if (m_unit == null || Clips == null)
            return;
        DrawState();
        DrawAnimations();
        // Each call returns where the next panel begins. Two weapons move the top from 240 to 345
        // and then 450; an empty slot takes no room.
        var top = DrawWeapon(1, DrawWeapon(0, 240));
        DebugGui.Box(new(10, top, 150, 85), "Played animations");
        DebugGui.TextArea(new(15, top + 20, 140, 60), Clips.GetPlayedAnimations(false));
        DrawTarget();
        DrawUnit();
        DrawSkins();
    }

    /// <summary>
    /// The rectangle is that of the slider alone; the label is placed to the left of it, in
    /// labelWidth.
    /// </summary>
    private static float LabelledSlider(string label, Rect at, float labelWidth, float value, float min, float max, bool isEnabled = true)
    {
        DebugGui.Label(new(at.X - labelWidth, at.Y - 5, labelWidth, 25), label);
        return EnabledIf(isEnabled, () => DebugGui.Slider(at, value, min, max));
    }

    /// <summary>
    /// Sets Enabled to true afterwards, not to its former value, so using it inside a disabled
    /// stretch would enable the rest of that stretch.
    /// </summary>
    private static T EnabledIf<T>(bool isEnabled, Func<T> draw)
    {
        DebugGui.Enabled = isEnabled;
        var value = draw();
        DebugGui.Enabled = true;
        return value;
    }

    private bool ButtonOfLiving(Rect at, string text) => EnabledIf(m_unit.IsLive, () => DebugGui.Button(at, text));

    private void DrawState()
    {
        DebugGui.Box(new(10, 10, 150, 80), "State");
        DebugGui.Enabled = m_unit.IsLive;
        var moves = DebugGui.Toolbar(new(15, 30, 140, 25), m_unit.IsMoving ? 1 : 0, ["Idle 1", "Move"]) == 1;
        var isSpecial = DebugGui.Toolbar(new(15, 60, 140, 25), m_unit.IsInSpecialMode ? 1 : 0, ["Normal", "Special"]) == 1;
        DebugGui.Enabled = true;
        // The clip is started only when the choice differs from the state of the unit; otherwise
        // it would start anew in every pass.
        if (moves != m_unit.IsMoving)
        {
            m_unit.IsMoving = moves;
            Clips.StartFadeAnimation(moves ? Clips.ClipMove : Clips.ClipIdle1);
        }
        if (isSpecial != m_unit.IsInSpecialMode)
        {
            // Has to be set before PlayThenRest, which chooses the resting clip by it. Going
            // special plays ClipSpecialTo and then ClipSpecialIdle1.
            m_unit.IsInSpecialMode = isSpecial;
            PlayThenRest(isSpecial ? Clips.ClipSpecialTo : Clips.ClipSpecialFrom);
        }
    }

    private void DrawAnimations()
    {
        DebugGui.Box(new(10, 95, 150, 140), "Animations");
        if (ButtonOfLiving(new(15, 115, 68, 25), "Idle 2"))
            PlayThenRest(m_unit.IsInSpecialMode ? Clips.ClipSpecialIdle2 : Clips.ClipIdle2);
        if (ButtonOfLiving(new(87, 115, 68, 25), "Idle 3"))
            PlayThenRest(m_unit.IsInSpecialMode ? Clips.ClipSpecialIdle3 : Clips.ClipIdle3);
        // Open to a dead unit too, as this is the way to revive it. Special mode is switched off
        // first, so that the normal idle clip follows the birth.
        if (DebugGui.Button(new(15, 145, 68, 25), "Birdh"))
        {
            (m_unit.IsLive, m_unit.IsInSpecialMode) = (true, false);
            PlayThenRest(Clips.ClipBirth);
        }
        DrawDeath(new(87, 145, 68, 25), "Die Bullet", ClientDamageType.Bullet);
        DrawDeath(new(15, 175, 68, 25), "Die Expl", ClientDamageType.Shell);
        DrawDeath(new(87, 175, 68, 25), "Die Fire", ClientDamageType.Fire);
        if (ButtonOfLiving(new(15, 205, 68, 25), "Jump Up"))
            Clips.PlayJumpStart();
        if (ButtonOfLiving(new(87, 205, 68, 25), "Jump Dn"))
            PlayThenRest(Clips.ClipJumpDown);
    }

    /// <summary>
    /// Plays the clip once the unit is marked as standing, and queues the first idle clip of the
    /// current mode behind it. Callers that change the mode do so before the call.
    /// </summary>
    private void PlayThenRest(Clip? clip)
    {
        m_unit.IsMoving = false;
        Clips.StartQueueFadeAnimations(clip, m_unit.IsInSpecialMode ? Clips.ClipSpecialIdle1 : Clips.ClipIdle1);
    }

    /// <summary>
    /// Stays enabled for a dead unit, so the ways to die can be viewed one after another. No idle
    /// clip is queued behind it.
    /// </summary>
    private void DrawDeath(Rect at, string text, ClientDamageType deathType)
    {
        if (!DebugGui.Button(at, text))
            return;
        m_unit.IsLive = m_unit.IsMoving = false;
        Clips.PlayDie(deathType);
    }

    /// <summary>Gives the top of the next panel.</summary>
    private float DrawWeapon(int index, float top)
    {
        // Emptied first, so that a slot without a weapon keeps no muzzles from the unit shown
        // before. They are filled in again at the end.
        m_lineRenderer.Muzzles[index] = [];
        if (m_unit.Weapons[index] is not ClientUnitWeapon weapon)
            return top;
        DebugGui.Box(new(10, top, 150, 100), $"Weapon {index + 1}");
        m_weaponAutoRotation[index] = DebugGui.Toggle(new(115, top + 20, 40, 25), m_weaponAutoRotation[index], "auto");
        // DeltaAngle brings the angle into the range of the slider: 270 becomes -90.
        var angle = LabelledSlider("horz:", new(45, top + 25, 65, 20), 30, MathEx.DeltaAngle(0, weapon.Angle),
            -180, 180, m_unit.IsLive && !m_weaponAutoRotation[index]);
        // In automatic mode the value of the slider is dropped. The direction is taken from the
        // origin, not from the weapon: a target at x = 0, z = 1 gives -90, normalised to 270.
        weapon.Angle = m_weaponAutoRotation[index] ? DirectionTo(m_targetPosition) : angle;
        // The weapon's own target serves as the state of the toggle, so no field is kept for it.
        // Without a target the barrel is levelled below.
        weapon.Targeting(DebugGui.Toggle(new(115, top + 45, 40, 25), weapon.Target is not null, "auto") ? m_target : null);
        if (weapon.Target is null)
            weapon.VerticalAngle = 0;
        // Only shows the angle; the returned value is not used.
        LabelledSlider("vert:", new(45, top + 50, 65, 20), 30, weapon.VerticalAngle, -90, 90, false);
        if (ButtonOfLiving(new(15, top + 70, 60, 25), "Shoot"))
            Clips.PlayShoot(index);
        m_lineRenderer.MuzzleVisible[index] =
            EnabledIf(m_unit.IsLive, () => DebugGui.Toggle(new(79, top + 70, 60, 25), m_lineRenderer.MuzzleVisible[index], "Muzzle"));
        m_lineRenderer.Muzzles[index] = weapon.Muzzles;
        return top + 105;
    }

    private void DrawSkins()
    {
        // A row takes 30, of which 5 are the gap, and the last gap is cut off: ten skins need 295.
        // What does not fit the screen is scrolled.
        float left = Display.Width - 160, height = 30 * listSkinMetas.Count - 5, shown = MathF.Min(height, Display.Height - 45);
        DebugGui.Box(new(left, 10, 150, shown + 25), "Prefabs");
        // The content is made narrower when it is higher than the view, which leaves room for a
        // scroll bar.
        m_scrollPosition = DebugGui.BeginScroll(new(left + 5, 30, 140, shown), m_scrollPosition, new(0, 0, height > shown ? 120 : 140, height));
        foreach (var (row, skin) in listSkinMetas.Index())
            if (DebugGui.Button(new(0, 30 * row, height > shown ? 122 : 140, 25), $"{skin.informationId}", skin.id == m_skinMetaId))
                CreateUnit(skin);
        DebugGui.EndScroll();
    }

    private void DrawTarget()
    {
        DebugGui.Box(new(170, 10, 150, 100), "Target");
        // Reset in every pass while the toggle is off, so each automatic run begins at angle 0 on
        // the outermost radius and the ground, moving inwards and up.
        if (!m_targetAutoMoving)
            (m_targetAngle, m_targetRadius, m_targetRadiusDelta, m_targetY, m_targetYDelta) = (0, FarthestOrbit, -OrbitStep, 0, OrbitStep);
        m_targetAutoMoving = DebugGui.Toggle(new(175, 30, 140, 20), m_targetAutoMoving, "Target auto moving");
        m_targetPosition.X = LabelledSlider("x:", new(195, 55, 120, 20), 20, m_targetPosition.X, -5, 5, !m_targetAutoMoving);
        m_targetPosition.Y = LabelledSlider("y:", new(195, 75, 120, 20), 20, m_targetPosition.Y, -3, 6, !m_targetAutoMoving);
        m_targetPosition.Z = LabelledSlider("z:", new(195, 95, 120, 20), 20, m_targetPosition.Z, -3, 6, !m_targetAutoMoving);
        // Replaces the position that the sliders have just returned.
        if (m_targetAutoMoving)
            Orbit();
        Target.Transform.Position = m_targetPosition;
    }

    /// <summary>In and out, up and down, and round about.</summary>
    private void Orbit()
    {
        m_targetPosition = new(m_targetRadius * MathF.Cos(m_targetAngle), m_targetY, m_targetRadius * MathF.Sin(m_targetAngle));
        m_targetAngle = (m_targetAngle + OrbitTurn) % MathF.Tau;
        m_targetRadius += m_targetRadiusDelta;
        m_targetY += m_targetYDelta;
        // Tested after the step, since the start values 2.1 and 0 lie on the limits themselves; a
        // test before it would reverse the first step and lead out of the range.
        if (m_targetRadius is <= NearestOrbit or >= FarthestOrbit)
            m_targetRadiusDelta = -m_targetRadiusDelta;
        if (m_targetY is <= 0 or >= HighestOrbit)
            m_targetYDelta = -m_targetYDelta;
    }

    private void DrawUnit()
    {
        DebugGui.Box(new(330, 10, 150, 80), "Unit");
        m_unitAutoMoving = DebugGui.Toggle(new(335, 30, 140, 20), m_unitAutoMoving, "Unit auto rotate");
        m_unitAngle = LabelledSlider("angle:", new(405, 55, 70, 20), 70, m_unitAngle, -180, 180);
        m_unitAngleDelta = LabelledSlider("delta angle:", new(405, 75, 70, 20), 70, m_unitAngleDelta, -5, 5);
        // Advances once per pass, not by time. The wrap keeps the angle within the slider: 179.5 +
        // 1 becomes -179.5.
        if (m_unitAutoMoving)
            m_unitAngle = MathEx.DeltaAngle(0, m_unitAngle + m_unitAngleDelta);
        // The angle belongs to the tool, not the unit, so a newly chosen skin appears turned like
        // the last one.
        m_unit.Angle = m_unitAngle;
        m_unit.Transform.Rotation = MathEx.AngleAxis(m_unitAngle, Axis.Up);
    }
}
