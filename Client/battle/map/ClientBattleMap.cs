/*
 * Casts rays down at the ground during construction and keeps the results, so that corner and
 * centre heights can later be read without a ray. The constructor walks the corners row by row,
 * and where a corner begins a cell it also creates the ClientBattleCell, with the raycaster that
 * GetCellRaycaster picks. The grids are sized once, while Width and Height are read from Map at
 * each use, so the map's size must not change afterwards.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>The cells of the battlefield and the heights of its ground. All grids are indexed [y, x].</summary>
public sealed class ClientBattleMap
{
    private const float FlatTolerance = 0.001f;

    private static readonly float[] SampleOffsets = [0, 0.33f, 0.66f, 0.99f];

    /// <summary>The ground has to stand in the scene already.</summary>
    public ClientBattleMap(Battle battle)
    {
        // Map comes first, because Width and Height below read from it.
        Map = battle.Map;
        Rect = new(0, 0, Width, Height);
        Cells = new ClientBattleCell[Height, Width];
        CenterCellWorldPoints = new Vector3[Height, Width];
        CellWorldPoints = new Vector3[Height + 1, Width + 1];
        var corrector = new MapCoordinateCorrector(Width, Height);
        var raycasters = new Dictionary<(Collider, float?), ClientBattleSurfaceRaycaster>();
        for (var y = 0; y <= Height; y++)
            for (var x = 0; x <= Width; x++)
            {
                // The last row and column lie on the far edge, where the corrector moves the ray
                // inwards: for a width of 10, x = 10 becomes 9.99.
                CellWorldPoints[y, x] = RaycastDown(new(corrector.GetX(x), 0, corrector.GetY(y)));
                if (!IsValidCell(x, y))
                    continue;
                CenterCellWorldPoints[y, x] = RaycastDown(BattleMap3DUtils.CellToCenterCellWorldPoint(x, y));
                Cells[y, x] = new(Map.Cells[y][x], GetCellRaycaster(x, y, raycasters));
            }
    }

    public BattleMap Map { get; }

    public int Width => Map.MapW;

    public int Height => Map.MapH;

    public Recti Rect { get; }

    public ClientBattleCell[,] Cells { get; }

    /// <summary>The ground at the corners of the cells: one row and one column more than there are cells.</summary>
    public Vector3[,] CellWorldPoints { get; }

    public Vector3[,] CenterCellWorldPoints { get; }

    /// <summary>
    /// Only X and Z of the argument count; the height comes from the hit.
    /// </summary>
    public static Vector3 RaycastDown(Vector3 point)
    {
        if (!BattleMap3DUtils.RaycastDownOnSurface(point.X, point.Z, out var hit))
            ClientBattleSurfaceRaycaster.ReportMiss("ClientBattleMap.RaycastDown", point.X, point.Z);
        return hit.Point;
    }

    public bool IsValidCell(Point2i cell) => IsValidCell(cell.x, cell.y);

    /// <summary>
    /// A negative index turns into a huge unsigned number, -1 into 4294967295, so one comparison
    /// covers both ends.
    /// </summary>
    public bool IsValidCell(int cellX, int cellY) => (uint)cellX < (uint)Width && (uint)cellY < (uint)Height;

    /// <summary>
    /// On false the cell is null despite its type, so the result has to be checked first.
    /// </summary>
    public bool TryGetCell(Point2i cell, out ClientBattleCell battleCell)
    {
        battleCell = IsValidCell(cell) ? Cells[cell.y, cell.x] : null!;
        return IsValidCell(cell);
    }

    public Point2i EnsureCellWithinMap(Point2i cell) => Rect.EnsureWithinRect(cell);

    /// <summary>
    /// For a width of 10 cells, x ends up from -50 to 949.
    /// </summary>
    public Point2i EnsureLogicPointWithinMap(Point2i logicPoint) => BattleMap3DUtils.EnsureLogicPointWithinMap(logicPoint, Width, Height);

    /// <summary>The cheapest that is right for the whole cell. Cells on the same collider and at the same height, or none, share theirs.</summary>
    private static ClientBattleSurfaceRaycaster GetCellRaycaster(int x, int y, Dictionary<(Collider, float?), ClientBattleSurfaceRaycaster> raycasters)
    {
        Collider? collider = null;
        float? height = null;
        // Sixteen rays, the last at 0.99 so that they stay within the cell. A slope only clears
        // the height and the loop goes on, since a later ray may still meet another collider,
        // which calls for the default raycaster.
        foreach (var row in SampleOffsets)
            foreach (var column in SampleOffsets)
            {
                if (!BattleMap3DUtils.RaycastDownOnSurface(x + column, y + row, out var hit))
                {
                    ClientBattleSurfaceRaycaster.ReportMiss("ClientBattleMap.GetCellRaycaster", x + column, y + row);
                    return ClientBattleSurfaceRaycasterDefault.Instance;
                }
                if (collider == null)
                    (collider, height) = (hit.Collider, MathF.Round(hit.Point.Y, 3));
                else if (hit.Collider != collider)
                    return ClientBattleSurfaceRaycasterDefault.Instance;
                else if (height is { } level && MathF.Abs(hit.Point.Y - level) >= FlatTolerance)
                    height = null;
            }
        // Rounding to three decimals lets cells starting at 1.2501 and 1.2504 share the key 1.25;
        // sloping cells share a null height per collider.
        if (!raycasters.TryGetValue((collider!, height), out var raycaster))
            raycasters[(collider!, height)] = raycaster =
                height is { } flat ? new ClientBattleSurfaceRaycasterConst(collider!, flat) : new ClientBattleSurfaceRaycasterCollider(collider!);
        return raycaster;
    }
}
