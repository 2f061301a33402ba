/*
 * Flags the map cells that the camera sees and gives out version numbers by which users notice a
 * change. Each new transform runs OnCameraTransformChanged, which projects the enlarged screen
 * onto the ground to get a rectangle of cells. A different rectangle is rebuilt row by row in
 * MoveVisibleRect; an unchanged one is only searched for newly visible cells, and only after more
 * than a minor move. The flags live in the map's cells, and ResetVisibleCells must create the
 * processor before the first transform change.
 */
namespace com.stonecrow.vyr.scenes.battle;

// Which cells are on the screen or near it, so that the view can skip the others.
public partial class BattlefieldCamera
{
    private const float MinorAngle = 1, MinorWay = 0.2f;

    private CellVisibleProcessor m_cellVisibleProcessor = null!;
    private ProcessCellAction m_cellVisibleProcessorReset = null!;
    private CameraPlace m_placePrev;
    private float m_rotationXPrev;

    /// <summary>Changes when a cell comes into view or leaves it.</summary>
    public int VisibleVersion { get; private set; }

    /// <summary>Changes with every move.</summary>
    public int TransformVersion { get; private set; }

    public Recti VisibledCellRect { get; private set; }

    /// <summary>Cells around the visible ones that still count for <see cref="IsInScreen"/>.</summary>
    [field: FromTemplate] public int ViewSize { get; set; }

    public static Point2i GetAngularCoordinates(Vector2 point, Camera camera, ClientBattleMap map) =>
        map.EnsureCellWithinMap(BattleMap3DUtils.CellUnderPoint(BattleMap3DUtils.PointOnSurfaceByScreenPoint(point, camera)));

    public static Recti GetVisibledCellRect(Recti screenRect, BattlefieldCamera battlefieldCamera)
    {
        ReadOnlySpan<Vector2> corners =
            [new(screenRect.XMin, screenRect.YMin), new(screenRect.XMin, screenRect.YMax),
                new(screenRect.XMax, screenRect.YMax), new(screenRect.XMax, screenRect.YMin)];
        // Zero serves as the start for the maximum because GetAngularCoordinates keeps the cells
        // within the map.
        var (min, max) = (new Point2i(int.MaxValue, int.MaxValue), Point2i.Zero);
        foreach (var corner in corners)
        {
            var cell = GetAngularCoordinates(corner, battlefieldCamera.CachedCamera, ClientBattleContext.Map);
            (min, max) = (Point2i.Min(min, cell), Point2i.Max(max, cell));
        }
        // The maxima are exclusive. Corners on cells (2,3), (1,9), (12,9) and (11,3) give X from 1
        // to 13 and Y from 3 to 10, which encloses the slanted outline seen by a turned camera.
        return Recti.MinMaxRect(min.x, min.y, max.x + 1, max.y + 1);
    }

    public bool IsWorldPointWithinScreen(Vector3 worldPoint) => m_cellVisibleProcessor.IsWorldPointWithinScreen(worldPoint);

    public bool IsInScreen(Point2i cell)
    {
        var rect = VisibledCellRect;
        return cell.x >= rect.XMin - ViewSize && cell.x <= rect.XMax + ViewSize && cell.y >= rect.YMin - ViewSize && cell.y <= rect.YMax + ViewSize;
    }

    protected override void OnCameraTransformChanged()
    {
        TransformVersion = ClientBattleContext.NextVersion;
        var isMinor = IsMinorChanges();
        // A minor move leaves the reference as it is, so slow drift adds up until it exceeds a
        // tolerance.
        if (!isMinor)
            (m_placePrev, m_rotationXPrev) = (Place, RotationX);
        m_cellVisibleProcessor.CalcScreenRect();
        var rect = GetVisibledCellRect(m_cellVisibleProcessor.ScreenRect, this);
        if (rect != VisibledCellRect)
            MoveVisibleRect(rect);
        else if (!isMinor && m_cellVisibleProcessor.UpdateSet(rect))
            VisibleVersion = ClientBattleContext.NextVersion;
    }

    /// <summary>
    /// The zero rectangle differs from what GetVisibledCellRect returns, which is at least one cell
    /// wide, so the next transform change rebuilds the flags.
    /// </summary>
    private void ResetVisibleCells()
    {
        (VisibleVersion, TransformVersion, VisibledCellRect) = (0, 0, Recti.Zero);
        (m_placePrev, m_rotationXPrev) = (default, 0);
        m_cellVisibleProcessor = new CellVisibleProcessor(CachedCamera);
        m_cellVisibleProcessorReset = CellVisibleProcessor.Reset;
    }

    private bool IsMinorChanges() =>
        Util3d.IsFloatEqual(RotationX, m_rotationXPrev, MinorAngle) && Util3d.IsFloatEqual(RotationY, m_placePrev.RotationY, MinorAngle)
        && Util3d.IsFloatEqual(Distance, m_placePrev.Distance, MinorWay) && Util3d.IsVector3Equal(Position, m_placePrev.Position, MinorWay);

    private void MoveVisibleRect(Recti rect)
    {
        Util3d.ProcessCells(VisibledCellRect, rect, m_cellVisibleProcessorReset, null);
        // SetRow writes each cell of the new rectangle, visible or not, so Reset matters just for
        // old cells outside it. Its bounds are inclusive, hence the minus one.
        for (var y = rect.YMin; y < rect.YMax; y++)
            m_cellVisibleProcessor.SetRow(rect.XMin, rect.XMax - 1, y);
        VisibleVersion = ClientBattleContext.NextVersion;
        VisibledCellRect = rect;
    }

    private sealed class CellVisibleProcessor(Camera camera)
    {
        /// <summary>The screen and a margin around it, in pixels.</summary>
        public Recti ScreenRect { get; private set; }

        private static ClientBattleMap Map => ClientBattleContext.Map;

        public static void Reset(int x, int y) => Map.Cells[y, x].IsCameraVisible = false;

        public void CalcScreenRect()
        {
            var rect = ScreenUtils.GetScreenRect();
            rect.Inflate(BattleOptimizator.EffectOptimizator.InflateScreenRect);
            ScreenRect = rect;
        }

        public bool IsWorldPointWithinScreen(Vector3 point) => ScreenRect.Contains(camera.WorldToScreen(point));

        /// <summary>What is seen of the ground is convex, so all between the first and the last visible cell of a row is visible too.</summary>
        public void SetRow(int left, int right, int y)
        {
            // For a row of cells 0 to 9 with 3 to 6 in view, the first loop stops at 3 and the
            // second at 6; then 4 and 5 are set untested. In a row with none in view, left passes
            // right and nothing more is set.
            while (left <= right && !CheckedSet(left, y))
                left++;
            while (right > left && !CheckedSet(right, y))
                right--;
            UnconditionalSetRange(left + 1, right - 1, y);
        }

        /// <summary>Flags the cells that have come into view; true if there were any.</summary>
        public bool UpdateSet(Recti rect)
        {
            var isChanged = false;
            // Flagged cells are not tested again, so they keep their flag until the rectangle
            // changes. The |= still visits each cell, where a short-circuiting operator would stop
            // flagging after the first find.
            for (var y = rect.YMin; y < rect.YMax; y++)
                for (var x = rect.XMin; x < rect.XMax; x++)
                    isChanged |= !Map.Cells[y, x].IsCameraVisible && CheckedSet(x, y);
            return isChanged;
        }

        private static void UnconditionalSetRange(int xLeft, int xRight, int y)
        {
            for (var x = xLeft; x <= xRight; x++)
                Map.Cells[y, x].IsCameraVisible = true;
        }

        private bool CheckedSet(int x, int y) => Map.Cells[y, x].IsCameraVisible = IsCellWithinScreen(x, y);

        /// <summary>
        /// One corner in view is enough. The corners at x + 1 and y + 1 require CellWorldPoints to
        /// have a row and a column more than the cells.
        /// </summary>
        private bool IsCellWithinScreen(int x, int y) =>
            IsCellCornerWithinScreen(x, y) || IsCellCornerWithinScreen(x + 1, y)
                || IsCellCornerWithinScreen(x + 1, y + 1) || IsCellCornerWithinScreen(x, y + 1);

        private bool IsCellCornerWithinScreen(int x, int y) => IsWorldPointWithinScreen(Map.CellWorldPoints[y, x]);
    }
}
