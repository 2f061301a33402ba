/*
 * Keeps two tables in step: m_rallyPointLines has the line and cell of each building drawn, and
 * m_point has one marker for each cell in use. RallyPointLineShow adds to both, and
 * RallyPointRemove takes a marker away only with the last line to its cell. RallyPointShowCommon
 * also plays a tap effect, which keeps the markers hidden until EndTap. Lines and markers return
 * to the pool, while the tap object is kept and switched on and off.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

/// <summary>A line from each shown building to its rally point, and one marker for all that rally on the same cell.</summary>
public sealed class BattleActionEffectRallyPointManager : SceneComponent, IBattleReplayRestartable
{
    private readonly Dictionary<ClientBuilding, (BattleActionEffectRallyPointLine Line, Point2i Cell)> m_rallyPointLines = [];
    private readonly Dictionary<Point2i, Transform> m_point = [];
    private Transform? m_rallyPointTap;

    /// <summary>These and no others.</summary>
    public void RallyPointShow(IReadOnlyList<ClientBuilding> buildings)
    {
        if (buildings.Count == m_rallyPointLines.Count && buildings.All(m_rallyPointLines.ContainsKey))
            return;
        RallyPointHideAll();
        foreach (var building in buildings)
            RallyPointAdd(building);
    }

    public void RallyPointAdd(ClientBuilding building)
    {
        // A building without a rally point is passed over and gets no entry.
        if (building.IsSetRallyPoint)
            RallyPointLineShow(building, building.RallyPointCell, building.RallyPoint);
    }

    public void RallyPointRemove(ClientBuilding building)
    {
        // A building that is not drawn is ignored, so RallyPointLineShow can call this without
        // asking first.
        if (!m_rallyPointLines.Remove(building, out var shown))
            return;
        GroundActions.GiveBack(shown.Line);
        // The building's own entry is already gone, so only others are compared. If A and B rally
        // on one cell, removing A leaves the marker and removing B then takes it.
        if (m_rallyPointLines.Values.All(other => other.Cell != shown.Cell) && m_point.Remove(shown.Cell, out var point))
            GroundActions.GiveBack(point);
    }

    /// <summary>The player has just chosen this point; its marker appears when the ripple of the tap has ended.</summary>
    public void RallyPointShowCommon(IReadOnlyList<ClientBuilding> buildings, Point2i cell, Vector3 position)
    {
        RallyPointHideAll();
        foreach (var building in buildings)
            RallyPointLineShow(building, cell, position);
        // The markers exist only after the loop above, so they can be hidden only here.
        ShowPoints(false);
        // Made at the first tap and reused afterwards; OnSceneReset makes the next tap create it
        // anew.
        if (m_rallyPointTap == null)
            m_rallyPointTap = AnimationHelper.CreateAction(GroundActions.Prefabs.RallyPointTap, position, false)!;
        m_rallyPointTap.LocalPosition = position;
        m_rallyPointTap.SceneObject.SetActive(true);
        StartRoutine(GroundActions.AfterClips(m_rallyPointTap.GetComponentInChildren<ClipPlayer>(), EndTap));
    }

    public void RallyPointHideAll()
    {
        // An older wait must end first, or its EndTap would cut off the next tap and show the
        // markers too soon.
        StopAllRoutines();
        // This switches the markers on again before they go back to the pool.
        EndTap();
        foreach (var (line, _) in m_rallyPointLines.Values)
            GroundActions.GiveBack(line);
        foreach (var point in m_point.Values)
            GroundActions.GiveBack(point);
        m_rallyPointLines.Clear();
        m_point.Clear();
    }

    /// <summary>The restart has taken all objects back.</summary>
    public void OnSceneReset()
    {
        // Only the references are dropped; GiveBack here would return the objects a second time.
        m_rallyPointLines.Clear();
        m_point.Clear();
        m_rallyPointTap = null;
    }

    public void OnGameObjectsActivated()
    {
    }

    private void RallyPointLineShow(ClientBuilding building, Point2i cell, Vector3 position)
    {
        // Without this, the new entry would overwrite the old one, and the old line could no
        // longer be given back.
        RallyPointRemove(building);
        var line = GroundActions.Create<BattleActionEffectRallyPointLine>(GroundActions.Prefabs.RallyPointLine, position);
        line.RallyPointShow(building, position);
        m_rallyPointLines[building] = (line, cell);
        if (!m_point.ContainsKey(cell))
            m_point[cell] = GroundActions.Create<Transform>(GroundActions.Prefabs.RallyPoint, position);
    }

    private void EndTap()
    {
        if (m_rallyPointTap != null)
            m_rallyPointTap.SceneObject.SetActive(false);
        ShowPoints(true);
    }

    private void ShowPoints(bool visible)
    {
        foreach (var point in m_point.Values)
            if (point != null)
                point.SceneObject.SetActive(visible);
    }
}

/// <summary>The band on the ground between a building and its rally point.</summary>
public sealed class BattleActionEffectRallyPointLine : SceneComponent
{
    private static readonly Quaternion LieFlat = MathEx.FromEuler(new(90, 0, 0));

    [FromTemplate] private ClipPlayer m_rallyPointLineAnimation = null!;
    [FromTemplate] private UISprite m_rallyPointLineSprite = null!;
    [FromTemplate] private Transform m_rallyPointStartPoint = null!;

    public void RallyPointShow(ClientBuilding building, Vector3 rallyPoint)
    {
        var start = building.Transform.Position;
        Transform.LocalPosition = (start + rallyPoint) / 2;
        // The right-hand turn applies first: LieFlat tips the sprite about its x axis, which
        // leaves that axis in place, and Along then points it along the line. Width is therefore
        // the length.
        m_rallyPointLineSprite.Transform.LocalRotation = GroundActions.Along(start - rallyPoint) * LieFlat;
        m_rallyPointLineSprite.Width = GroundActions.ToUnits(Vector3.Distance(start, rallyPoint));
        m_rallyPointStartPoint.Position = start;
        m_rallyPointLineAnimation.Play();
    }
}
