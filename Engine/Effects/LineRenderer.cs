/*
 * Keeps the points of a line and writes them as a ribbon into the quads. The points lie either in
 * the world or, while isLocal is set, around the object; WorldPoints hides the difference from
 * drawing and bounds. Changing the count or the points first turns local points into world points,
 * so the two kinds never mix.
 */
namespace Engine;

/// <summary>A line through points of the world; those that a template gives lie around its object.</summary>
public sealed class LineRenderer : Renderer
{
    /// <summary>
    /// May be longer than PointCount, as a smaller count keeps the array; only the first PointCount
    /// entries belong to the line.
    /// </summary>
    [Setting] Vector3[] points = [];
    [Setting] bool isLocal;
    /// <summary>
    /// Reused for the world places of local points, so the next reading of WorldPoints overwrites
    /// an earlier result.
    /// </summary>
    Vector3[] placed = [];
    EffectSprite sprite;

    public LineRenderer() => SharedMaterial = EngineHost.Current.EffectSystem.Material;

    public float Width { get; set; } = 1;
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.White;

    /// <summary>New points lie at the origin.</summary>
    public int PointCount
    {
        get;
        set
        {
            // Must run before the count changes: WorldPoints goes by the count, and a greater one
            // would read past the end of the array.
            LeaveObject();
            field = Math.Max(value, 0);
            if (field > points.Length)
                Array.Resize(ref points, field);
        }
    }

    public override Bounds Bounds
    {
        get
        {
            ReadOnlySpan<Vector3> line = WorldPoints;
            if (line.Length == 0)
                return base.Bounds;
            var bounds = new Bounds(line[0], Vector3.Zero);
            foreach (Vector3 point in line)
                bounds.Encapsulate(point);
            // Makes room for the line's thickness: a width of 1 adds 0.5 on each axis.
            bounds.Extents += new Vector3(Width / 2);
            return bounds;
        }
    }

    /// <summary>Name of the colours that it runs through from its start to its end.</summary>
    [field: Setting] internal string Ramp { get; set; } = "";

    public void SetPoints(ReadOnlySpan<Vector3> points)
    {
        // Makes room for the copy and clears isLocal.
        PointCount = points.Length;
        points.CopyTo(this.points);
    }

    /// <summary>They move with the object until the game sets others.</summary>
    internal void SetLocalPoints(ReadOnlySpan<Vector3> points)
    {
        SetPoints(points);
        // Comes last because SetPoints clears it.
        isLocal = true;
    }

    internal override void WriteQuads(QuadBuffer quads, DrawView view)
    {
        ColorRamp ramp = EngineHost.Current.EffectSystem.Ramps.Find(Ramp) ?? ColorRamp.White;
        Vector4 start = new(StartColor.R, StartColor.G, StartColor.B, StartColor.A), end = new(EndColor.R, EndColor.G, EndColor.B, EndColor.A);
        // Multiplies both ends; without an own colour, ones leave them as they are.
        Vector4 own = OwnColor is { } color ? new(color.R, color.G, color.B, color.A) : Vector4.One;
        Ribbon.Write(quads, view, WorldPoints, new(Width, Width), ramp, start * own, end * own, ref sprite);
    }

    ReadOnlySpan<Vector3> WorldPoints
    {
        get
        {
            if (!isLocal)
                return points.AsSpan(0, PointCount);
            if (placed.Length != PointCount)
                placed = new Vector3[PointCount];
            // Worked out at each reading, so the line follows its object.
            for (int i = 0; i < PointCount; i++)
                placed[i] = Transform.ToWorldPoint(points[i]);
            return placed;
        }
    }

    void LeaveObject()
    {
        if (!isLocal)
            return;
        // Copies while isLocal is still set; afterwards WorldPoints would give the untransformed
        // points.
        WorldPoints.CopyTo(points);
        isLocal = false;
    }
}
