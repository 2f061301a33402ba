/*
 * Answers height questions and rays from one array of corner heights. Upright rays and FindBelow
 * read the one cell at that place through HeightIn; other rays enter the bounds and walk cell by
 * cell in FindOnWay, testing two triangles in each. Both ways must split a cell along the same
 * diagonal, or heights and ray hits would disagree. SetHeights and WhenCloned call FindRange,
 * since Bounds relies on the lowest and highest height.
 */
namespace Engine;

/// <summary>
/// Ground or water as a grid of heights at cell corners. Cells are 1 × 1 and begin at the object's place; its turn and size don't count.
/// Each cell is two triangles that meet from its lowest x and z to its highest.
/// </summary>
public sealed class GroundCollider : Collider
{
    [Setting] float[] heights = [];
    [Setting] int columns;
    [Setting] int rows;
    /// <summary>
    /// Relative to the object's place, and to be found again whenever the heights change.
    /// </summary>
    float lowest, highest;
    int placedVersion = -1;
    Vector3 start;

    public override Bounds Bounds
    {
        get
        {
            Vector3 size = new(columns, highest - lowest, rows);
            return new(Start + new Vector3(0, lowest, 0) + size / 2, size);
        }
    }

    /// <summary>Columns and rows of cells; their corners come row by row, with x growing first: one more each way.</summary>
    public void SetHeights(int columns, int rows, ReadOnlySpan<float> cornerHeights)
    {
        if (columns < 1 || rows < 1 || cornerHeights.Length != (columns + 1) * (rows + 1))
            throw new ArgumentException($"{columns} × {rows} cells have {(columns + 1) * (rows + 1)} corners, not {cornerHeights.Length}.");
        // Copied, so the caller may reuse its buffer.
        heights = cornerHeights.ToArray();
        (this.columns, this.rows) = (columns, rows);
        FindRange();
    }

    /// <summary>In the world; beyond the grid that of its edge.</summary>
    public float HeightAt(float x, float z)
    {
        if (heights.Length == 0)
            return Start.Y;
        x = Math.Clamp(x - Start.X, 0, columns);
        z = Math.Clamp(z - Start.Z, 0, rows);
        return Start.Y + HeightIn(x, z, out _);
    }

    public override bool Raycast(Ray ray, out RayHit hit, float length = float.PositiveInfinity)
    {
        // An upright ray stays in one cell, so its height is read directly; the walk would have no
        // border to step to.
        if (ray.Direction.X == 0 && ray.Direction.Z == 0)
            return FindBelow(ray.Origin.X, ray.Origin.Z, out hit) && FindDistance(ray, length, ref hit);
        hit = default;
        return heights.Length > 0 && ray.Hits(Bounds, out float enter) && enter <= length && FindOnWay(ray, enter, length, out hit);
    }

    internal override void WhenCloned(SceneComponent source) => FindRange();

    /// <summary>False outside of the grid. The distance stays open.</summary>
    internal bool FindBelow(float x, float z, out RayHit hit)
    {
        Vector3 from = Start;
        float column = x - from.X, row = z - from.Z;
        hit = default;
        // Written as a negation so that NaN is turned away too. The far edges count as inside.
        if (!(column >= 0 && row >= 0 && column <= columns && row <= rows) || heights.Length == 0)
            return false;
        float height = HeightIn(column, row, out Vector2 slope);
        // A surface that rises by a per x and b per z has the normal (-a, 1, -b); a rise of 1 in x
        // gives (-0.71, 0.71, 0).
        hit = new(new(x, from.Y + height, z), Vector3.Normalize(new(-slope.X, 1, -slope.Y)), 0, this);
        return true;
    }

    Vector3 Start
    {
        get
        {
            int version = Transform.Version;
            // The position is fetched again only after the transform has changed.
            if (version != placedVersion)
                (placedVersion, start) = (version, Transform.Position);
            return start;
        }
    }

    void FindRange()
    {
        (lowest, highest) = (float.PositiveInfinity, float.NegativeInfinity);
        foreach (float height in heights)
            (lowest, highest) = (MathF.Min(lowest, height), MathF.Max(highest, height));
        // Without heights the infinities would remain and spoil Bounds.
        if (heights.Length == 0)
            lowest = highest = 0;
    }

    float HeightIn(float x, float z, out Vector2 slope)
    {
        // The minimum keeps the far edge in the last cell: with 4 columns, x = 4 becomes column 3
        // and a remainder of 1.
        int column = Math.Min((int)x, columns - 1), row = Math.Min((int)z, rows - 1), corner = row * (columns + 1) + column;
        x -= column;
        z -= row;
        // A row holds columns + 1 corners, so the opposite corner lies columns + 2 further on.
        float near = heights[corner], far = heights[corner + columns + 2];
        float side = x > z ? heights[corner + 1] : heights[corner + columns + 1];
        // Near 0, side 1 and far 3 at x 0.75, z 0.25 give the slope (1, 2) and the height 0.75 +
        // 0.5 = 1.25.
        slope = x > z ? new(side - near, far - side) : new(far - side, side - near);
        return near + slope.X * x + slope.Y * z;
    }

    static bool FindDistance(Ray ray, float length, ref RayHit hit)
    {
        // With a direction of 1 or -1 in y the product is the signed way: from 10 down to 3 it is
        // -7 × -1 = 7, and negative if the ground lies behind.
        float distance = (hit.Point.Y - ray.Origin.Y) * ray.Direction.Y;
        hit = hit with { Distance = distance, Normal = ray.Direction.Y > 0 ? -hit.Normal : hit.Normal };
        return distance >= 0 && distance <= length;
    }

    /// <summary>Goes from cell to cell along the ray.</summary>
    bool FindOnWay(Ray ray, float enter, float length, out RayHit hit)
    {
        Vector3 origin = ray.Origin - Start, way = ray.Direction, at = origin + way * enter;
        // Clamped because the entry point may lie right on the far edge or just outside by
        // rounding.
        int column = Math.Clamp((int)at.X, 0, columns - 1), row = Math.Clamp((int)at.Z, 0, rows - 1);
        int stepX = Math.Sign(way.X), stepZ = Math.Sign(way.Z);
        float perColumn = MathF.Abs(1 / way.X), perRow = MathF.Abs(1 / way.Z);
        // Distance to the first border ahead: from x 2.25 with way 0.5 it is (3 - 2.25) / 0.5 =
        // 1.5, then 2 more for each column.
        float nextX = stepX == 0 ? float.PositiveInfinity : (column + (stepX > 0 ? 1 : 0) - origin.X) / way.X;
        float nextZ = stepZ == 0 ? float.PositiveInfinity : (row + (stepZ > 0 ? 1 : 0) - origin.Z) / way.Z;
        while (column >= 0 && row >= 0 && column < columns && row < rows && enter <= length)
        {
            // Cells come in the order in which the ray crosses them, so the first hit is the
            // nearest.
            if (IsHit(origin, way, column, row, out float distance, out Vector3 normal) && distance <= length)
            {
                hit = new(ray.At(distance), Vector3.Dot(normal, way) > 0 ? -normal : normal, distance, this);
                return true;
            }
            // The nearer border is where the next cell begins; the loop ends once that is beyond
            // the length or the step leaves the grid.
            enter = MathF.Min(nextX, nextZ);
            if (nextX < nextZ)
                (column, nextX) = (column + stepX, nextX + perColumn);
            else
                (row, nextZ) = (row + stepZ, nextZ + perRow);
        }
        hit = default;
        return false;
    }

    bool IsHit(Vector3 origin, Vector3 way, int column, int row, out float distance, out Vector3 normal)
    {
        Vector3 near = Corner(column, row), far = Corner(column + 1, row + 1), left = Corner(column, row + 1), right = Corner(column + 1, row);
        bool isLeft = Triangle.IsHit(origin, way, near, left, far, out distance), isRight = Triangle.IsHit(origin, way, near, far, right, out float other);
        // From here isLeft tells which triangle won, so that the normal comes from the right one.
        if (isRight && (!isLeft || other < distance))
            (isLeft, distance) = (false, other);
        // The order of the factors makes both normals point up; FindOnWay turns them for a ray
        // from below.
        normal = Vector3.Normalize(isLeft ? Vector3.Cross(left - near, far - near) : Vector3.Cross(far - near, right - near));
        return isLeft || isRight;
    }

    Vector3 Corner(int column, int row) => new(column, heights[row * (columns + 1) + column], row);
}
