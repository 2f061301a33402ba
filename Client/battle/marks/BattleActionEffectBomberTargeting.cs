/*
 * Previews a bombing run with pooled arrows and bomb spots. SetStart only stores its point; each
 * SetEnd stores the other, moves the state from None to Showed and has RouteUpdate place
 * everything by BomberRouteCalculator. Hide fades the arrows and then calls Clear, which gives all
 * objects back and resets both points, so a new run begins with SetStart.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

/// <summary>While the player drags a bombing run: an arrow for each bomber and a spot for each of its bombs, as the battle will fly them.</summary>
public sealed class BattleActionEffectBomberTargeting : SceneComponent
{
    private const int RouteLength = 2;

    private readonly List<UnitBomberRouteComponent> m_routes = [];
    private readonly List<Transform> m_bombs = [];
    private State m_state;
    private Point2i m_logicStart, m_logicEnd;

    /// <summary>
    /// Showed is reached only from None. While the arrows are Hiding, SetEnd still returns its
    /// point but draws nothing.
    /// </summary>
    private enum State { None, Showed, Hiding }

    public static Point2i ScreenPointToLogicPoint(Vector2 screenPoint) =>
        BattleMap3DUtils.WorldPointToLogicPoint(BattleMap3DUtils.PointOnSurfaceByScreenPoint(screenPoint));

    public static Vector3 LogicPointToWorldPointOnSurface(Coordinate point) =>
        BattleMap3DUtils.GetPointOnSurfaceFast(BattleMap3DUtils.LogicPointToWorldPoint(point));

    public Point2i SetStart(Vector2 screenPoint) => m_logicStart = ScreenPointToLogicPoint(screenPoint);

    public Point2i SetEnd(Vector2 screenPoint)
    {
        m_logicEnd = ScreenPointToLogicPoint(screenPoint);
        Show();
        RouteUpdate();
        return m_logicEnd;
    }

    public void Show()
    {
        if (m_state == State.None)
            m_state = State.Showed;
    }

    /// <summary>All are shown with as many bombs as the first.</summary>
    public void RouteUpdate()
    {
        if (m_state != State.Showed)
            return;
        var bombers = ClientBattleContext.Screen.Layouts.UnitBomberTargeting.ObservableUnits.Where(ClientUnitHelper.IsUnitBomberCanTargeting).ToList();
        SCDebug.Assert(bombers.Count > 0);
        var calculator = new BomberRouteCalculator(ClientBattleContext.Battle);
        calculator.precalculate(bombers[0].PrototypeNormalState, bombers.Count, m_logicStart.x, m_logicStart.y, m_logicEnd.x, m_logicEnd.y);
        SCDebug.AssertFmt(calculator.RouteLength == RouteLength, "routeLength == {0} != 2", calculator.RouteLength);
        // The lists get their sizes before anything is placed, so the indexes below exist. Three
        // bombers with four bombs need 3 arrows and 12 spots.
        SetCounts(bombers.Count, bombers.Count * calculator.BombCount);
        Coordinate[] route = new Coordinate[RouteLength], bombs = new Coordinate[calculator.BombCount];
        for (var i = 0; i < bombers.Count; i++)
        {
            // The two arrays serve all bombers in turn, so each result is placed before the next
            // call.
            calculator.getRoute(i, route, bombs);
            m_routes[i].Place(LogicPointToWorldPointOnSurface(route[0]), LogicPointToWorldPointOnSurface(route[1]));
            // The spots of one bomber lie together: with four bombs each, bomb 1 of bomber 2 has
            // index 2 * 4 + 1 = 9.
            for (var bomb = 0; bomb < bombs.Length; bomb++)
                m_bombs[i * bombs.Length + bomb].Position = LogicPointToWorldPointOnSurface(bombs[bomb]);
        }
    }

    public void Hide()
    {
        // With nothing to fade, all is cleared at once. A second Hide during the fade also comes
        // here and cuts it short.
        if (m_state != State.Showed || m_routes.Count == 0)
        {
            Clear();
            return;
        }
        m_state = State.Hiding;
        foreach (var route in m_routes)
            route.Animation.Play();
        // All clips were started together, so the wait is on the last arrow alone.
        StartRoutine(GroundActions.AfterClips(m_routes[^1].Animation, Clear));
    }

    /// <summary>Arrows that are fading already may finish.</summary>
    public void Close()
    {
        if (m_state == State.Showed)
            Clear();
    }

    public void Clear()
    {
        (m_state, m_logicStart, m_logicEnd) = (State.None, default, default);
        // A fade that is still being waited for would otherwise call Clear later, in the middle of
        // the next run.
        StopAllRoutines();
        SetCounts(0, 0);
    }

    /// <summary>
    /// Adds and removes at the end, so the marks that remain are the same objects from one drag
    /// step to the next.
    /// </summary>
    private static void SetCount<T>(List<T> actions, int count, SceneObject prefab) where T : SceneComponent
    {
        while (actions.Count < count)
            actions.Add(GroundActions.Create<T>(prefab, default));
        while (actions.Count > count)
        {
            GroundActions.GiveBack(actions[^1]);
            actions.RemoveAt(actions.Count - 1);
        }
    }

    private void SetCounts(int routes, int bombs)
    {
        SetCount(m_routes, routes, GroundActions.Prefabs.BombArrow);
        SetCount(m_bombs, bombs, GroundActions.Prefabs.BombPoint);
    }
}

/// <summary>The arrow of one bomber; its widget's height is its length.</summary>
public sealed class UnitBomberRouteComponent : SceneComponent, IReusable
{
    [FromTemplate] private UIWidget m_widget = null!;

    private Color m_color;

    /// <summary>Fades the arrow.</summary>
    [field: FromTemplate] public ClipPlayer Animation { get; private set; } = null!;

    public void Create()
    {
    }

    /// <summary>
    /// The arrow may be used again after a fade, so it goes back with the colour noted in
    /// OnCreated.
    /// </summary>
    public void Destroy() => m_widget.Color = m_color;

    public void Place(Vector3 start, Vector3 end)
    {
        (Transform.LocalPosition, Transform.LocalRotation) = ((start + end) / 2, GroundActions.Along(end - start));
        // The arrow is centred midway between the points, so a height equal to their distance
        // makes it reach both.
        m_widget.Height = GroundActions.ToUnits(Vector3.Distance(start, end));
    }

    protected override void OnCreated() => m_color = m_widget.Color;
}
