namespace com.stonecrow.vyr.scenes.battle.utils;

/// <summary>
/// Between the model's numbers and the world. A cell is one unit of the world and 100 of the logic; logic points count from the
/// centre of the first cell, world points from its corner. What this file holds is arithmetic and may be called on any thread.
/// </summary>
public static partial class BattleMap3DUtils
{
    public const int CellSize = 100;

    /// <summary>Widgets that lie on the ground are drawn at a hundredth of their size.</summary>
    public const int WidgetUnitsPerCell = 100;

    private const int HalfCell = CellSize / 2;

    public static readonly Vector3 DefaultOrientationVector = Vector3.UnitY;
    public static readonly Vector3 DefaultBulletOrientationVector = Vector3.UnitX;

    public static Point2i CellUnderPoint(float x, float z) => new((int)MathF.Floor(x), (int)MathF.Floor(z));

    public static Point2i CellUnderPoint(Vector3 worldPoint) => CellUnderPoint(worldPoint.X, worldPoint.Z);

    /// <summary>As the model counts: just outside of the map's near edges this is still cell 0.</summary>
    public static Point2i CellUnderLogicPoint(int logicX, int logicY) => new((logicX + HalfCell) / CellSize, (logicY + HalfCell) / CellSize);

    public static Point2i FloorCellUnderLogicPoint(int logicX, int logicY) =>
        CellUnderPoint(LogicSizeToWorldSize(logicX + HalfCell), LogicSizeToWorldSize(logicY + HalfCell));

    public static Vector3 CellToCellWorldPoint(float cellX, float cellY) => new(cellX, 0, cellY);

    public static Vector3 CellToCellWorldPoint(Point2i cell) => new(cell.x, 0, cell.y);

    public static Point2i CellToCellLogicPoint(Point2i cell) => new(cell.x * CellSize - HalfCell, cell.y * CellSize - HalfCell);

    public static Vector3 CellToCenterCellWorldPoint(float cellX, float cellY) => new(cellX + 0.5f, 0, cellY + 0.5f);

    public static Vector3 CellToCenterCellWorldPoint(Point2i cell) => CellToCenterCellWorldPoint(cell.x, cell.y);

    public static Point2i CellToCenterCellLogicPoint(int cellX, int cellY) => new(cellX * CellSize, cellY * CellSize);

    public static Point2i CellToCenterCellLogicPoint(Point2i cell) => cell * CellSize;

    public static float LogicSizeToWorldSize(float logicSize) => logicSize / CellSize;

    public static Vector3 LogicSizeToWorldSize(int logicSizeX, int logicSizeY) => new(LogicSizeToWorldSize(logicSizeX), 0, LogicSizeToWorldSize(logicSizeY));

    public static int WorldSizeToLogicSize(float worldSize) => (int)MathF.Round(worldSize * CellSize);

    public static int CellCountToLogicSize(int cellCount) => cellCount * CellSize;

    public static Vector3 LogicPointToWorldPoint(int logicX, int logicY, int logicH = 0) =>
        new(LogicSizeToWorldSize(logicX) + 0.5f, LogicSizeToWorldSize(logicH), LogicSizeToWorldSize(logicY) + 0.5f);

    public static Vector3 LogicPointToWorldPoint(Point2i logicPoint) => LogicPointToWorldPoint(logicPoint.x, logicPoint.y);

    public static Vector3 LogicPointToWorldPoint(Coordinate logicPoint) => LogicPointToWorldPoint(logicPoint.X, logicPoint.Y);

    public static Point2i WorldPointToLogicPoint(Vector2 worldPoint) =>
        new(WorldSizeToLogicSize(worldPoint.X - 0.5f), WorldSizeToLogicSize(worldPoint.Y - 0.5f));

    public static Point2i WorldPointToLogicPoint(Vector3 worldPoint) => WorldPointToLogicPoint(new Vector2(worldPoint.X, worldPoint.Z));

    /// <summary>Width and height are in cells.</summary>
    public static Point2i EnsureLogicPointWithinMap(Point2i logicPoint, int width, int height) => new(
        Math.Clamp(logicPoint.x, -HalfCell, width * CellSize - HalfCell - 1),
        Math.Clamp(logicPoint.y, -HalfCell, height * CellSize - HalfCell - 1));

    public static short LogicAngleToWorldAngle(short logicAngle) => (short)(logicAngle == 0 ? 0 : 360 - logicAngle);

    public static float LogicAngleToWorldAngle(float logicAngle) => logicAngle == 0 ? 0 : 360 - logicAngle;

    public static short WorldAngleToLogicAngle(short worldAngle) => LogicAngleToWorldAngle(worldAngle);

    public static short LogicOffsetAngleToWorldAngle(short logicAngle) => (short)-logicAngle;

    /// <summary>The short way round: from -180 to 180.</summary>
    public static float DeltaAngle(float from, float to)
    {
        var turn = to - from - 360 * MathF.Floor((to - from) / 360);
        return turn > 180 ? turn - 360 : turn;
    }

    /// <summary>The same direction as <paramref name="to"/>, within half a turn of <paramref name="from"/>.</summary>
    public static float ShortestRotationAngle(float from, float to) => from + DeltaAngle(from, to);

    public static Quaternion Orientate(Vector3 orientation) => MathEx.FromTo(DefaultOrientationVector, orientation);

    public static Quaternion Orientate(float angle) => MathEx.AngleAxis(angle, DefaultOrientationVector);

    public static Quaternion OrientateBullet(Vector3 direction) => MathEx.FromTo(DefaultBulletOrientationVector, direction);

    /// <summary>Turned by the angle, then stood on ground with that normal.</summary>
    public static Quaternion RotateAroundOrientation(Vector3 orientation, float angle) => Orientate(orientation) * Orientate(angle);

    public static Quaternion InverseBulletOrientation(Quaternion rotation)
    {
        MathEx.ToAngleAxis(rotation, out _, out var axis);
        return OrientateBullet(-axis);
    }

    /// <summary>Level, and at right angles to the direction.</summary>
    public static Vector3 GetVerticalDir(Vector3 dir) =>
        dir.Z == 0 ? -Vector3.UnitZ : dir.X == 0 ? -Vector3.UnitX : Vector3.Normalize(new(-dir.Z / dir.X, 0, 1));
}
