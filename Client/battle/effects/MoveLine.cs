/*
 * Shows a band on the battle map from a group of units to the goal of its order, and keeps it up
 * to date while the group moves. LineEffect makes one scene object per order, stores its MoveLine
 * with the matching ActionEffectInfo and then initiates it. From there the MoveLine re-measures
 * itself in each late update until it hides. Hiding only stops the clip and drops the units; the
 * entry stays in the dictionary until Update finds its info stopped, or Clear is called.
 */
namespace com.stonecrow.vyr.scenes.battle.effects;

/// <summary>A band from the middle of a group that has got an order to its goal. It lives while its clip plays.</summary>
public class MoveLine : SceneComponent
{
    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private UIWidget m_texture = null!;
    [FromTemplate] private float m_hideDistance = 1;
    private readonly List<ClientUnit> m_selectedUnits = [];
    private ClientUnit? m_centralUnit, m_target;
    private Vector3 m_targetPosition;

    public void Initiate(Vector3 targetPosition, IReadOnlyList<ClientUnit> units) => Initiate(null, targetPosition, units);

    public void Initiate(ClientUnit target, IReadOnlyList<ClientUnit> units) => Initiate(target, target.Transform.Position, units);

    /// <summary>
    /// Looks at the central unit alone, so an order to other members of the group leaves this line
    /// standing. A hidden line has no central unit and so matches no group of real units.
    /// </summary>
    public bool CheckGroupAffiliation(IReadOnlyList<ClientUnit> units) => units.Contains(m_centralUnit);

    public void HideImmediately()
    {
        m_centralUnit = m_target = null;
        m_selectedUnits.Clear();
        m_animation.Stop();
    }

    protected override void OnLateUpdate()
    {
        if (m_centralUnit != null)
            Track();
    }

    private void Initiate(ClientUnit? target, Vector3 targetPosition, IReadOnlyList<ClientUnit> units)
    {
        // Has to come first, because it clears the very fields that are filled below.
        HideImmediately();
        (m_target, m_targetPosition) = (target, targetPosition);
        m_selectedUnits.AddRange(units);
        // Played before Track, so that Track can stop the clip again when the goal is already too
        // near.
        m_animation.Play();
        Track();
    }

    private void Track()
    {
        m_selectedUnits.RemoveAll(static unit => unit.IsDead);
        // The central unit is kept until it dies, so the start of the band does not jump between
        // units as the group changes shape.
        if (m_centralUnit == null || m_centralUnit.IsDead)
            m_centralUnit = FindCentralUnit();
        if (m_target != null)
            m_targetPosition = m_target.Transform.Position;
        if (m_centralUnit == null || Vector3.Distance(m_centralUnit.Transform.Position, m_targetPosition) < m_hideDistance ||
            (m_target != null && (m_target.IsDead || !m_target.IsVisible)))
        {
            HideImmediately();
            return;
        }
        var start = m_centralUnit.Transform.Position;
        Transform.Position = ClientUnitHelper.IsHelicopter(m_centralUnit) ? BattleMap3DUtils.GetPointOnSurfaceFast(start) : start;
        m_texture.Width = (int)(Vector3.Distance(Transform.Position, m_targetPosition) * BattleMap3DUtils.WidgetUnitsPerCell);
        Transform.LookAt(m_targetPosition, Axis.Up);
    }

    /// <summary>Planes are too fast to hold a line.</summary>
    private ClientUnit? FindCentralUnit()
    {
        // Planes count towards the centre though they cannot be chosen. Units at x = 0, 4 and 11
        // give 5, so the one at 4 is taken. With no candidate MinBy returns null, and Track hides
        // the line.
        var centre = m_selectedUnits.Aggregate(Vector3.Zero, (sum, unit) => sum + unit.Transform.Position) / m_selectedUnits.Count;
        return m_selectedUnits.Where(unit => !ClientUnitHelper.IsAircraft(unit) || ClientUnitHelper.IsHelicopter(unit))
            .MinBy(unit => Vector3.DistanceSquared(unit.Transform.Position, centre));
    }
}

/// <summary>The move lines that are shown. A group that gets a new order loses its old line.</summary>
public class LineEffect
{
    private readonly Dictionary<MoveLine, ActionEffectInfo> m_moveLines = [];

    public bool HasActiveEffects => m_moveLines.Values.Any(info => !info.IsStopped);

    public ActionEffectInfo? CreateMoveLine(Vector3 point, SceneObject prefab, IReadOnlyList<ClientUnit> units) =>
        CreateMoveLine(point, prefab, units, line => line.Initiate(point, units));

    public ActionEffectInfo? CreateMoveLine(ClientUnit target, SceneObject prefab, IReadOnlyList<ClientUnit> units) =>
        CreateMoveLine(target.Transform.Position, prefab, units, line => line.Initiate(target, units));

    /// <summary>Frees the lines that have ended.</summary>
    public void Update()
    {
        // Free removes entries during this loop, which Dictionary allows for Remove; adding a key
        // here would break the enumeration.
        foreach (var (line, info) in m_moveLines)
            if (info.IsStopped)
                Free(line, info);
    }

    public void Clear()
    {
        foreach (var (line, info) in m_moveLines)
            Free(line, info);
    }

    private ActionEffectInfo? CreateMoveLine(Vector3 point, SceneObject prefab, IReadOnlyList<ClientUnit> units, Action<MoveLine> initiate)
    {
        foreach (var old in m_moveLines.Keys)
            if (old.CheckGroupAffiliation(units))
                old.HideImmediately();
        if (BattleActionEffectManager.CreateActionInternal(prefab, point, null) is not { } info)
            return null;
        var line = info.CachedGameObject.GetComponent<MoveLine>()!;
        m_moveLines[line] = info;
        initiate(line);
        return info;
    }

    private void Free(MoveLine line, ActionEffectInfo info)
    {
        m_moveLines.Remove(line);
        if (line != null)
            line.HideImmediately();
        info.Free();
    }
}
