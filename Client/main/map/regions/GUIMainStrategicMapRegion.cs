/*
 * Runs a map region, which has one part for the campaign and one for PvP, and tests whether the
 * pointer lies within an irregular outline. ShowPve and ShowPvp set the mode, and later selection
 * events go to the part of that mode, while the other stays hidden. A part changes its look by
 * storing a state and redrawing itself from it. Selection also decides what the right panel shows.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

public enum RegionPartState { Default, Hidden, Zoomed, Shaded }

/// <summary>One region of the map. It hands the map's events to the part of the current mode.</summary>
public sealed class GUIMainStrategicMapRegion : SceneComponent
{
    private const string FinishFormerText = "通关之前的战役关卡解锁此地区";

    [FromTemplate] private GUIMainStrategicMapPanel m_mapWindow = null!;

    private bool m_isPvpMode;

    [field: FromTemplate] public GUIMainStrategicMapRegionPve PVEPart { get; private set; } = null!;
    [field: FromTemplate] public GUIMainStrategicMapRegionPvp PVPPart { get; private set; } = null!;
    [field: FromTemplate] public GUIMainStrategicMapRegionPainter Painter { get; private set; } = null!;
    [field: FromTemplate] public int WwRegionId { get; private set; }
    [field: FromTemplate] public SceneObject ViewPoint { get; private set; } = null!;

    public GUIMainStrategicMapMissionsContainer Missions => PVEPart.ActiveMissionsContainer;

    private static GUIMainStrategicMapRightPanel RightPanel => MainUI.Map.RightPanel;
    private RegionPart ActivePart => m_isPvpMode ? PVPPart : PVEPart;

    /// <summary>
    /// The painter gets its region id before the parts are initiated.
    /// </summary>
    public void Initiate()
    {
        Painter.Initiate(WwRegionId);
        PVEPart.Initiate();
        PVPPart.Initiate();
    }

    public void ShowPve()
    {
        m_isPvpMode = false;
        PVEPart.UpdatePveMission();
        PVPPart.ToHiddenState();
    }

    public void ShowPvp()
    {
        m_isPvpMode = true;
        PVPPart.ToDefaultState();
        PVEPart.ToHiddenState();
    }

    public void UpdatePvePart() => PVEPart.UpdateMissionsStatus();

    public void UpdatePveLock() => PVEPart.UpdateLockStatus();

    public void UpdatePvpPart() => PVPPart.UpdateTurnStatus();

    /// <summary>
    /// Presses on regions with nothing to offer are ignored: the unplayable one in PvP, and those
    /// without missions in the campaign.
    /// </summary>
    public void OnClick()
    {
        if (m_isPvpMode ? WwRegionId == GUIMainStrategicMapPanel.UnplayableRegion : Missions.TotalMissionsCount() == 0)
            return;
        // A locked region can be selected even with no mission available, because selecting it is
        // what brings up the lock information.
        if (m_isPvpMode || Missions.HasAvailableMission() || MapContext.IsLocked(WwRegionId))
            m_mapWindow.SelectRegion(this);
        else
            MainUI.Say(FixedTexts.Get(FinishFormerText));
    }

    /// <summary>
    /// The order of the cases matters: the campaign is settled by the first two, so the last two
    /// deal with PvP only. There a running search or a missing region hides the panel before the
    /// turn is looked at.
    /// </summary>
    public void OnSelectEvent()
    {
        ActivePart.ToZoomedState();
        if (!m_isPvpMode && MapContext.IsLocked(WwRegionId))
            RightPanel.ShowLockInfo();
        else if (!m_isPvpMode || MainUI.Map.SearchingPvp || PVPPart.WwRegion is not { } region)
            RightPanel.Hide(false);
        else if (MapContext.IsOnTurn(region))
            RightPanel.ShowWwRegionInfo(region);
        else
            RightPanel.ShowWwAnyRegionInfo(region);
    }

    public void OnDeselectEvent()
    {
        // The region returns to its default look first; then PvP gets its general buttons back,
        // while the campaign leaves the panel hidden.
        OnUpdateRegion();
        if (m_isPvpMode)
            RightPanel.ShowWwButtons();
        else
            RightPanel.Hide(false);
    }

    public void OnOtherRegionSelectEvent() => ActivePart.ToShadedState();

    public void OnOtherRegionDeselectEvent() => ActivePart.ToDefaultState();

    public void OnUpdateRegion() => ActivePart.ToDefaultState();

    public void OnGoToOtherMenuEvent()
    {
        if (!m_isPvpMode)
            PVEPart.OnGoToOtherMenuEvent();
    }

    public void SetWWRegionType(int type)
    {
        // Only a region on turn may change the type shown in the right panel, which the regions
        // share.
        if (PVPPart.IsOnTurn)
            RightPanel.SetWWRegionType(type);
    }
}

/// <summary>How a region looks in one mode of the map.</summary>
public abstract class RegionPart : SceneComponent
{
    /// <summary>
    /// The same code that the painter takes for a region held by nobody.
    /// </summary>
    protected const int NoOwner = 3;

    [FromTemplate] private SceneObject m_progressAnchor = null!;

    [field: FromTemplate] public GUIMainStrategicMapRegion Region { get; private set; } = null!;

    protected RegionPartState State { get; private set; } = RegionPartState.Hidden;

    public void ToDefaultState() => Enter(RegionPartState.Default);

    public void ToHiddenState() => Enter(RegionPartState.Hidden);

    public void ToZoomedState() => Enter(RegionPartState.Zoomed);

    public void ToShadedState() => Enter(RegionPartState.Shaded);

    /// <summary>
    /// Called after State has been set, and must draw the whole look from it.
    /// </summary>
    protected abstract void Redraw();

    /// <summary>Made on first use.</summary>
    protected T Indicator<T>(ref T? indicator, SceneObject template)
        where T : SceneComponent => indicator != null ? indicator : indicator = LoomTools.AddChild(m_progressAnchor, template)!.GetComponent<T>()!;

    /// <summary>
    /// Redraws even if the state is unchanged. OnUpdateRegion relies on this to refresh a region
    /// already in its default state.
    /// </summary>
    private void Enter(RegionPartState state)
    {
        State = state;
        Redraw();
    }
}

/// <summary>Takes the pointer within an outline, given in the object's own units.</summary>
public sealed class OutlineCollider : Collider
{
    [FromTemplate] private Vector2[] m_points = [];

    /// <summary>
    /// Spans the box between the lowest and highest coordinates: points from (0, 0) to (4, 2),
    /// untransformed, give centre (2, 1) and size (4, 2). Abs keeps the size positive where the
    /// transform turns an axis round. At least one point is needed, since Aggregate throws on an
    /// empty array.
    /// </summary>
    public override Bounds Bounds
    {
        get
        {
            var least = Transform.ToWorldPoint(new Vector3(m_points.Aggregate(Vector2.Min), 0));
            var most = Transform.ToWorldPoint(new Vector3(m_points.Aggregate(Vector2.Max), 0));
            return new Bounds((least + most) / 2, Vector3.Abs(most - least));
        }
    }

    /// <summary>
    /// Meets the ray with the plane of the object, then tests the point in local units. From z =
    /// -10 along +z to a plane at z = 0, the distance is 10. The hit is filled in on a miss too, so
    /// it counts only when the result is true.
    /// </summary>
    public override bool Raycast(Ray ray, out RayHit hit, float length = float.PositiveInfinity)
    {
        var normal = Transform.Forward;
        var distance = Vector3.Dot(Transform.Position - ray.Origin, normal) / Vector3.Dot(ray.Direction, normal);
        hit = new RayHit(ray.At(distance), -normal, distance, this);
        return distance >= 0 && distance <= length && Contains(Transform.ToLocalPoint(hit.Point));
    }

    /// <summary>
    /// Counts the edges to the right of the point; an odd number means inside. In a square from (0,
    /// 0) to (4, 4), the point (1, 2) has only the edge at x = 4 to its right and is inside, while
    /// (5, 2) has none.
    /// </summary>
    private bool Contains(Vector3 point)
    {
        var isInside = false;
        // Starting with the last point as the predecessor closes the outline.
        for (int i = 0, before = m_points.Length - 1; i < m_points.Length; before = i++)
        {
            var (a, b) = (m_points[before], m_points[i]);
            // The height test comes first and rules out level edges, which would otherwise divide
            // by zero.
            isInside ^= a.Y > point.Y != b.Y > point.Y && point.X < a.X + (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y);
        }
        return isInside;
    }
}
