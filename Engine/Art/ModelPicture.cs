/*
 * Rasterises the triangles of a model in software, with parallel projection and a depth buffer.
 * Collect moves them into the world, drops those facing away, lights the rest and stores them
 * along the axes of the view; Draw then scales them to the picture and lets Fill write the pixels.
 * Measure works on the same stored list, so it can run before Draw to find corners that several
 * pictures have in common. Draw returns the instance's own array, so a caller must be done with it
 * before drawing again.
 */
namespace Engine;

/// <summary>
/// Draws a model by itself, without a window or a graphics card: from its right front and from above, as large as fits, lit from the upper
/// left and along its rim from behind.
/// </summary>
/// <param name="turn">How far the model has turned around itself.</param>
internal sealed class ModelPicture(int size, float turn = 0)
{
    const float Filled = 0.85f, Aside = 38 * MathF.PI / 180, Above = 32 * MathF.PI / 180;

    static readonly Vector3 right = new(MathF.Cos(Aside), 0, MathF.Sin(Aside));
    static readonly Vector3 forward = new(-MathF.Sin(Aside) * MathF.Cos(Above), -MathF.Sin(Above), MathF.Cos(Aside) * MathF.Cos(Above));
    /// <summary>
    /// Static fields are set from top to bottom: up needs forward and right above it, and the two
    /// directions of light need up.
    /// </summary>
    static readonly Vector3 up = Vector3.Cross(forward, right);
    static readonly Vector3 sun = Vector3.Normalize(up * 1.1f - right * 0.75f - forward * 0.8f),
        back = Vector3.Normalize(up * 0.4f + right * 0.9f + forward * 0.6f);

    readonly Color32[] pixels = new Color32[size * size];
    readonly float[] depths = new float[size * size];
    readonly List<(Vector3 A, Vector3 B, Vector3 C, Vector3 ColorA, Vector3 ColorB, Vector3 ColorC)> triangles = [];

    public int Size => size;

    /// <summary>The corners of what the model covers, as it is seen.</summary>
    public (Vector3 Min, Vector3 Max) Measure(SceneObject model)
    {
        // Triangles that are already stored are used again, so the model matters only while the
        // list is empty. Without any triangle Min stays above Max, which changes nothing when it
        // is joined with the corners of other pictures.
        if (triangles.Count == 0)
            Collect(model, null);
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach ((Vector3 a, Vector3 b, Vector3 c, _, _, _) in triangles)
            (min, max) = (Vector3.Min(min, Vector3.Min(a, Vector3.Min(b, c))), Vector3.Max(max, Vector3.Max(a, Vector3.Max(b, c))));
        return (min, max);
    }

    /// <summary>Rows from the top down; clear where there is nothing. The next call draws over them.</summary>
    /// <param name="room">The corners that the picture has to hold; null for those of the model.</param>
    public Color32[] Draw(SceneObject model, Color? side, (Vector3 Min, Vector3 Max)? room = null)
    {
        Array.Clear(pixels);
        Array.Fill(depths, float.MaxValue);
        // An earlier Measure stored its triangles without a side, so they are collected again in
        // the right colours.
        triangles.Clear();
        Collect(model, side);
        (Vector3 min, Vector3 max) = room ?? Measure(model);
        // The longer extent fills 85 percent of the picture: at size 576, a model 2 wide and 1
        // high gets 244.8 pixels per unit. Depth has no part in it.
        float scale = size * Filled / MathF.Max(max.X - min.X, max.Y - min.Y);
        Vector3 middle = (min + max) / 2;
        foreach ((Vector3 a, Vector3 b, Vector3 c, Vector3 colorA, Vector3 colorB, Vector3 colorC) in triangles)
            Fill(ToPixels(a), ToPixels(b), ToPixels(c), colorA, colorB, colorC);
        return pixels;

        Vector3 ToPixels(Vector3 seen) => new(size / 2f + (seen.X - middle.X) * scale, size / 2f - (seen.Y - middle.Y) * scale, seen.Z);
    }

    void Collect(SceneObject model, Color? side)
    {
        var turned = Matrix4x4.CreateRotationY(turn);
        foreach (MeshRenderer part in model.GetComponentsInChildren<MeshRenderer>())
            if (part.Enabled && part.Mesh != null)
                Collect(part.Mesh, part.Transform.World * turned, side);
    }

    void Collect(Mesh mesh, Matrix4x4 world, Color? side)
    {
        ReadOnlySpan<int> indices = mesh.Triangles[mesh.FineStart..];
        ReadOnlySpan<Color32> colors = mesh.Colors;
        // Mirroring reverses the order of a triangle's corners, which would turn its normal
        // inwards and drop the wrong faces.
        bool isMirrored = world.GetDeterminant() < 0;
        for (int i = 0; i < indices.Length; i += 3)
        {
            Vector3 a = Vector3.Transform(mesh.Vertices[indices[i]], world),
                b = Vector3.Transform(mesh.Vertices[indices[i + 1]], world),
                c = Vector3.Transform(mesh.Vertices[indices[i + 2]], world);
            Vector3 normal = Vector3.Normalize(Vector3.Cross(b - a, c - a)) * (isMirrored ? -1 : 1);
            // Written as a negation so that a triangle without area, whose normal is NaN, is
            // skipped too.
            if (!(Vector3.Dot(normal, forward) < 0))
                continue;
            // Base light, a little more for faces turned upwards, the sun, and the rim light once
            // its cosine passes 0.35. A face pointing straight up gets 0.62 + 0.14 + 0.45, about
            // 1.21, so light can exceed 1.
            float light = 0.62f + 0.14f * normal.Y + 0.52f * MathF.Max(Vector3.Dot(normal, sun), 0) + 0.5f * MathF.Max(Vector3.Dot(normal, back) - 0.35f, 0);
            triangles.Add((See(a), See(b), See(c), ColorOf(colors[indices[i]], side) * light,
                ColorOf(colors[indices[i + 1]], side) * light, ColorOf(colors[indices[i + 2]], side) * light));
        }
    }

    static Vector3 See(Vector3 place) => new(Vector3.Dot(place, right), Vector3.Dot(place, up), Vector3.Dot(place, forward));

    static Vector3 ColorOf(Color32 color, Color? side)
    {
        // An alpha below 128 marks a colour that takes the hue of the side.
        Color shown = color.A < 128 ? SideColors.Recolor(color, side) : color;
        return new(shown.R, shown.G, shown.B);
    }

    void Fill(Vector3 a, Vector3 b, Vector3 c, Vector3 colorA, Vector3 colorB, Vector3 colorC)
    {
        // Twice the area, with a sign for the direction of the corners. The shares are divided by
        // it, so both directions fill alike.
        float area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        if (area == 0)
            return;
        int left = Math.Max((int)MathF.Min(a.X, MathF.Min(b.X, c.X)), 0), last = Math.Min((int)MathF.Max(a.X, MathF.Max(b.X, c.X)), size - 1);
        int top = Math.Max((int)MathF.Min(a.Y, MathF.Min(b.Y, c.Y)), 0), bottom = Math.Min((int)MathF.Max(a.Y, MathF.Max(b.Y, c.Y)), size - 1);
        // From pixel to pixel the corners' shares change by the same steps.
        float stepB = (c.Y - a.Y) / area, stepC = (a.Y - b.Y) / area;
        for (int y = top; y <= bottom; y++)
        {
            float px = left + 0.5f - a.X, py = y + 0.5f - a.Y;
            // Shares are taken at the pixel's centre. With corners (0,0), (4,0) and (0,4) the area
            // is 16, and the first pixel gets 0.125 of B, 0.125 of C and 0.75 of A.
            float firstB = (px * (c.Y - a.Y) - py * (c.X - a.X)) / area, firstC = ((b.X - a.X) * py - (b.Y - a.Y) * px) / area;
            for (int x = left; x <= last; x++)
            {
                float shareB = firstB + (x - left) * stepB, shareC = firstC + (x - left) * stepC, shareA = 1 - shareB - shareC;
                if (shareA < 0 || shareB < 0 || shareC < 0)
                    continue;
                float depth = a.Z * shareA + b.Z * shareB + c.Z * shareC;
                // Smaller is nearer; at equal depth the triangle drawn first stays.
                if (depth >= depths[y * size + x])
                    continue;
                depths[y * size + x] = depth;
                Vector3 color = colorA * shareA + colorB * shareB + colorC * shareC;
                pixels[y * size + x] = new Color(color.X, color.Y, color.Z);
            }
        }
    }
}
