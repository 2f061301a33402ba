/*
 * Turns a line of points into quads. Write first measures the whole length, then walks the points
 * again, and the share of the way gone sets width and colour at each. Add joins each edge to the
 * one before, so neighbouring quads share two corners and no gap opens in a bend.
 */
namespace Engine;

/// <summary>A soft band along points in the world that turns its broad side to the camera.</summary>
internal static class Ribbon
{
    // Its middle is full, its rims are soft.
    const string Profile = "streak";

    /// <summary>Widths and colours go from those at the first point to those at the last.</summary>
    public static void Write(QuadBuffer quads, DrawView view, ReadOnlySpan<Vector3> points, FloatRange width,
        ColorRamp ramp, Vector4 startColor, Vector4 endColor, ref EffectSprite sprite)
    {
        if (points.Length < 2)
            return;
        sprite.Find(Profile);
        if (sprite.Aspect != 0)
            quads.Texture = sprite.Page;
        float total = 0;
        for (int i = 1; i < points.Length; i++)
            total += Vector3.Distance(points[i - 1], points[i]);
        // Points that all coincide give no direction, and the share would be 0 / 0.
        if (total <= 0)
            return;
        float gone = 0;
        Edge last = default;
        for (int i = 0; i < points.Length; i++)
        {
            if (i > 0)
                gone += Vector3.Distance(points[i - 1], points[i]);
            float share = gone / total;
            // The direction spans both neighbours, clamped at the ends: of three points the middle
            // one takes points[2] - points[0], which halves the bend.
            Vector3 along = points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)], across = Vector3.Cross(along, view.LookAt(points[i]));
            // Seen end-on, the band has no side to normalise. The point is skipped, and the next
            // quad reaches back to the last usable edge.
            if (across.LengthSquared() < 1e-12f)
                continue;
            Vector4 color = ramp.At(share) * Vector4.Lerp(startColor, endColor, share);
            // Half the width, because Add goes this far to both sides of the point.
            var next = new Edge(points[i], Vector3.Normalize(across) * (MathEx.LerpUnclamped(width.Min, width.Max, share) / 2),
                QuadBuffer.Premultiply(new Color(color.X, color.Y, color.Z, color.W), quads.Alpha));
            if (last.IsSet)
                Add(quads, last, next, sprite.UV);
            last = next;
        }
    }

    static void Add(QuadBuffer quads, in Edge from, in Edge to, Rect uv)
    {
        Span<DrawVertex> quad = quads.Add();
        (quad[0].Position, quad[1].Position, quad[2].Position, quad[3].Position) =
            (from.Place - from.Side, from.Place + from.Side, to.Place + to.Side, to.Place - to.Side);
        quad[0].Color = quad[1].Color = from.Color;
        quad[2].Color = quad[3].Color = to.Color;
        // U stays at the sprite's middle and only V changes, across the band.
        quad[0].UV = quad[3].UV = new(uv.Center.X, uv.Y);
        quad[1].UV = quad[2].UV = new(uv.Center.X, uv.Y + uv.Height);
    }

    readonly record struct Edge(Vector3 Place, Vector3 Side, Color32 Color)
    {
        public bool IsSet => Side != default;
    }
}
