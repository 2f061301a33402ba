namespace Engine;

/// <summary>
/// Puts shapes together into one mesh with bevelled edges. Colours are darker near the ground and where shapes meet, and lighter
/// along upper edges. From afar each shape is drawn without its bevels, and of a lying plate only the top.
/// </summary>
public sealed class MeshBuilder
{
    const float GroundShade = 0.74f, GroundReach = 0.4f, CornerShade = 0.78f, CornerReach = 0.02f, EdgeLight = 1.06f;

    // Smaller ones would take many triangles for what nobody sees.
    const float CornerSize = 0.2f;

    // From afar the sides of a plate that lies, or nearly does, are about a pixel high.
    const float PlateHeight = 0.042f;

    readonly List<Vector3> places = [];
    readonly List<Color> colors = [];
    readonly List<int> always = [], coarse = [], fine = [];
    readonly List<Part> parts = [];

    /// <summary>Where the next shapes stand.</summary>
    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;
    public Color Color { get; set; } = Color.White;

    /// <summary>The next shapes take the colour of the side; theirs gives brightness and saturation.</summary>
    public bool IsSideColored { get; set; }

    /// <summary>The next shapes are left out from afar.</summary>
    public bool IsFine { get; set; }

    /// <summary>The next shapes are there from afar only, in the place of fine ones.</summary>
    public bool IsCoarse { get; set; }

    /// <summary>The tops of the next boxes and prisms are smaller by that on every side.</summary>
    internal float Inset { get; set; }

    /// <summary>Height of the ground, seen from the mesh.</summary>
    internal float GroundHeight { get; init; }

    /// <summary>Centred on its place.</summary>
    public void Box(Vector3 size, float bevel = 0.02f)
    {
        Vector3 half = size / 2;
        AddPrism([new(-half.X, -half.Z), new(-half.X, half.Z), new(half.X, half.Z), new(half.X, -half.Z)], -half.Y, half.Y, bevel);
    }

    /// <summary>Rises from its place. The outline may run either way round.</summary>
    public void Prism(ReadOnlySpan<Vector2> outline, float height, float bevel = 0.02f) => AddPrism(outline.ToArray(), 0, height, bevel);

    /// <summary>Centred on its place; the top may be narrower or wider.</summary>
    public void Cylinder(float radius, float height, int sides = 12, float topRadius = -1)
    {
        float top = topRadius < 0 ? radius : topRadius, bevel = IsFine || top < CornerSize ? 0 : MathF.Min(0.02f, height / 4);
        var rings = new List<Vector3[]> { Ring(radius, -height / 2, sides) };
        if (bevel > 0)
            rings.Add(Ring(top + (radius - top) * bevel / height, height / 2 - bevel, sides));
        rings.Add(Ring(top - bevel, height / 2, sides));
        Add(rings, sides % 2 == 0 && (sides >= 10 || (sides >= 6 && MathF.Max(radius, top) < CornerSize)) ? 2 : 1, hasCaps: true);
    }

    public void Sphere(float radius, int rings = 8) => AddBall(radius, Math.Max(rings, 2), -90);

    /// <summary>The upper half of a sphere, rising from its place.</summary>
    internal void Dome(float radius, int rings) => AddBall(radius, Math.Max(rings, 2), 0);

    /// <summary>Centred on its place.</summary>
    public void Tube(float outer, float inner, float height, int sides = 16)
    {
        float half = height / 2;
        Add([Ring(inner, -half, sides), Ring(outer, -half, sides), Ring(outer, half, sides), Ring(inner, half, sides), Ring(inner, -half, sides)],
            2, hasCaps: false);
    }

    /// <summary>A box without the half above the slope that runs down to +x.</summary>
    internal void Wedge(Vector3 size, float bevel)
    {
        Vector3 half = size / 2;
        Matrix4x4 place = Place;
        // The outline lies upright and grows along z.
        Place = new Matrix4x4(1, 0, 0, 0, 0, 0, 1, 0, 0, 1, 0, 0, 0, 0, 0, 1) * place;
        AddPrism([new(-half.X, -half.Y), new(-half.X, half.Y), new(half.X, -half.Y)], -half.Z, half.Z, bevel, hasBevelBelow: true);
        Place = place;
    }

    public Mesh Build(string name)
    {
        var mesh = new Mesh(name);
        mesh.SetVertices(places.ToArray());
        mesh.SetColors(ShadeColors());
        mesh.SetTriangles(always.ToArray(), fine.ToArray(), coarse.ToArray());
        return mesh;
    }

    static Vector3[] Ring(float radius, float height, int sides)
    {
        var ring = new Vector3[sides];
        for (int i = 0; i < sides; i++)
        {
            float angle = (i + 0.5f) * 2 * MathF.PI / sides;
            ring[i] = new(-radius * MathF.Cos(angle), height, radius * MathF.Sin(angle));
        }
        return ring;
    }

    void AddBall(float radius, int rings, float lowest)
    {
        int sides = Math.Max(rings * (lowest < 0 ? 2 : 4), 6);
        var levels = new List<Vector3[]>();
        for (int i = 0; i <= rings; i++)
        {
            float angle = (lowest + (90 - lowest) * i / rings) * MathF.PI / 180;
            levels.Add(Ring(MathF.Max(radius * MathF.Cos(angle), radius * 0.001f), radius * MathF.Sin(angle), sides));
        }
        Add(levels, sides >= 8 ? 2 : 1, hasCaps: false, ringStep: rings >= 4 ? 2 : 1);
    }

    /// <summary>
    /// A bevel draws the top in and replaces each corner by two; from afar only the first of the two counts. Small shapes keep their corners.
    /// </summary>
    void AddPrism(Vector2[] outline, float bottom, float top, float bevel, bool hasBevelBelow = false)
    {
        if (IsCounterClockwise(outline))
            Array.Reverse(outline);
        Vector2[] upper = Inset > 0 ? Shrink(outline, Inset) : outline;
        float side = ShortestSide(upper);
        bevel = MathF.Min(bevel, MathF.Min((top - bottom) / 3, side / 3));
        if (bevel <= 0)
        {
            Add([Level(outline, bottom), Level(upper, top)], 1, hasCaps: true);
            return;
        }
        bool cutsCorners = hasBevelBelow || MathF.Min(side, top - bottom) >= CornerSize;
        Vector2[] inner = Shrink(upper, bevel);
        if (cutsCorners)
            (outline, upper, inner) = (CutCorners(outline, bevel), CutCorners(upper, bevel), CutCorners(inner, bevel / 2));
        var rings = new List<Vector3[]>();
        if (hasBevelBelow)
            rings.Add(Level(inner, bottom));
        rings.Add(Level(outline, hasBevelBelow ? bottom + bevel : bottom));
        rings.Add(Level(upper, top - bevel));
        rings.Add(Level(inner, top));
        Add(rings, cutsCorners ? 2 : 1, hasCaps: true, ringStep: rings.Count - 1);
    }

    static Vector3[] Level(Vector2[] outline, float height) => Array.ConvertAll(outline, point => new Vector3(point.X, height, point.Y));

    static bool IsCounterClockwise(Vector2[] outline)
    {
        float area = 0;
        for (int i = 0; i < outline.Length; i++)
            area += Cross(outline[i], outline[(i + 1) % outline.Length]);
        return area > 0;
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    static float ShortestSide(Vector2[] outline)
    {
        float shortest = float.MaxValue;
        for (int i = 0; i < outline.Length; i++)
            shortest = MathF.Min(shortest, Vector2.Distance(outline[i], outline[(i + 1) % outline.Length]));
        return shortest;
    }

    static Vector2[] CutCorners(Vector2[] outline, float length)
    {
        var cut = new Vector2[outline.Length * 2];
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 corner = outline[i], before = outline[(i + outline.Length - 1) % outline.Length], next = outline[(i + 1) % outline.Length];
            cut[i * 2] = corner + Vector2.Normalize(before - corner) * length;
            cut[i * 2 + 1] = corner + Vector2.Normalize(next - corner) * length;
        }
        return cut;
    }

    /// <summary>Moves all sides inwards by the same way.</summary>
    static Vector2[] Shrink(Vector2[] outline, float way)
    {
        var inner = new Vector2[outline.Length];
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 corner = outline[i];
            Vector2 a = Vector2.Normalize(corner - outline[(i + outline.Length - 1) % outline.Length]),
                b = Vector2.Normalize(outline[(i + 1) % outline.Length] - corner);
            Vector2 inwards = new Vector2(a.Y, -a.X) + new Vector2(b.Y, -b.X);
            inner[i] = corner + inwards * (way / MathF.Max(1 + Vector2.Dot(a, b), 0.3f));
        }
        return inner;
    }

    /// <summary>Joins rings of equally many points, from the lowest up. The form for afar takes each <paramref name="sideStep"/>th point only.</summary>
    void Add(List<Vector3[]> rings, int sideStep, bool hasCaps, int ringStep = 0)
    {
        int first = places.Count, sides = rings[0].Length;
        bool isMirrored = Place.GetDeterminant() < 0;
        float highest = rings.Max(ring => ring[0].Y);
        Color color = IsSideColored ? Color with { A = 0 } : Color with { A = 1 };
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (Vector3[] ring in rings)
            foreach (Vector3 point in ring)
            {
                Vector3 place = Vector3.Transform(point, Place);
                (min, max) = (Vector3.Min(min, place), Vector3.Max(max, place));
                places.Add(place);
                colors.Add((rings.Count > 2 || IsCoarse) && point.Y >= highest ? Lighten(color) : color);
            }
        parts.Add(new(min, max, places.Count, IsFine, IsCoarse));
        Vector3 thickness = Vector3.TransformNormal(Axis.Up * (highest - rings[0][0].Y), Place);
        bool isPlate = hasCaps && thickness.Length() < PlateHeight && thickness.Y > thickness.Length() * 0.9f;
        bool hasCoarse = !IsFine && (IsCoarse || sideStep > 1 || ringStep > 1 || isPlate);
        if (!IsCoarse)
            Join(IsFine || hasCoarse ? fine : always, first, rings.Count, sides, 1, 1, hasCaps, isMirrored);
        if (hasCoarse && isPlate)
            AddCap(coarse, Outline(sides, sideStep), first + (rings.Count - 1) * sides, isMirrored);
        else if (hasCoarse)
            Join(coarse, first, rings.Count, sides, sideStep, ringStep > 0 ? ringStep : hasCaps ? rings.Count - 1 : 1, hasCaps, isMirrored);
    }

    static Color Lighten(Color color) => new(color.R * EdgeLight, color.G * EdgeLight, color.B * EdgeLight, color.A);

    void Join(List<int> into, int first, int rings, int sides, int sideStep, int ringStep, bool hasCaps, bool isMirrored)
    {
        for (int ring = 0; ring + 1 < rings; ring += ringStep)
        {
            int lower = first + ring * sides, upper = first + Math.Min(ring + ringStep, rings - 1) * sides;
            for (int side = 0; side < sides; side += sideStep)
            {
                int next = (side + sideStep) % sides;
                AddTriangle(into, lower + next, upper + next, upper + side, isMirrored);
                AddTriangle(into, lower + next, upper + side, lower + side, isMirrored);
            }
        }
        if (!hasCaps)
            return;
        int[] outline = Outline(sides, sideStep);
        AddCap(into, outline, first + (rings - 1) * sides, isMirrored);
        AddCap(into, outline, first, !isMirrored);
    }

    static int[] Outline(int sides, int sideStep) => Enumerable.Range(0, sides / sideStep).Select(i => i * sideStep).ToArray();

    static void AddTriangle(List<int> into, int a, int b, int c, bool isMirrored) => into.AddRange(isMirrored ? [a, c, b] : [a, b, c]);

    /// <summary>Cuts off one corner after the other, so that outlines may also bend inwards.</summary>
    void AddCap(List<int> into, int[] outline, int first, bool isMirrored)
    {
        var rest = outline.Select(i => first + i).ToList();
        Vector3 up = Normal(rest);
        while (rest.Count > 3)
        {
            int ear = Math.Max(Enumerable.Range(0, rest.Count).ToList().FindIndex(i => IsEar(rest, i, up)), 0);
            AddTriangle(into, rest[(ear + rest.Count - 1) % rest.Count], rest[ear], rest[(ear + 1) % rest.Count], isMirrored);
            rest.RemoveAt(ear);
        }
        AddTriangle(into, rest[0], rest[1], rest[2], isMirrored);
    }

    Vector3 Normal(List<int> outline)
    {
        Vector3 sum = default;
        for (int i = 0; i < outline.Count; i++)
            sum += Vector3.Cross(places[outline[i]], places[outline[(i + 1) % outline.Count]]);
        return sum;
    }

    bool IsEar(List<int> outline, int corner, Vector3 up)
    {
        int before = outline[(corner + outline.Count - 1) % outline.Count], next = outline[(corner + 1) % outline.Count];
        Vector3 a = places[before], b = places[outline[corner]], c = places[next];
        if (Vector3.Dot(Vector3.Cross(b - a, c - b), up) <= 0)
            return false;
        return !outline.Exists(other => other != before && other != outline[corner] && other != next && IsInside(places[other], a, b, c, up));
    }

    static bool IsInside(Vector3 point, Vector3 a, Vector3 b, Vector3 c, Vector3 up) =>
        Vector3.Dot(Vector3.Cross(b - a, point - a), up) > 0 && Vector3.Dot(Vector3.Cross(c - b, point - b), up) > 0
            && Vector3.Dot(Vector3.Cross(a - c, point - c), up) > 0;

    Color32[] ShadeColors()
    {
        var shaded = new Color32[places.Count];
        int part = 0;
        for (int i = 0; i < shaded.Length; i++)
        {
            while (parts[part].End <= i)
                part++;
            float height = Math.Clamp((places[i].Y - GroundHeight) / GroundReach, 0, 1);
            float shade = MathEx.Lerp(GroundShade, 1, height) * (TouchesOther(places[i], part) ? CornerShade : 1);
            Color color = colors[i];
            shaded[i] = new Color(color.R * shade, color.G * shade, color.B * shade, color.A);
        }
        return shaded;
    }

    bool TouchesOther(Vector3 place, int own)
    {
        for (int i = 0; i < parts.Count; i++)
            if (i != own && parts[i].IsSeenWith(parts[own]) && IsWithin(place, parts[i].Min - new Vector3(CornerReach), parts[i].Max + new Vector3(CornerReach)))
                return true;
        return false;
    }

    static bool IsWithin(Vector3 place, Vector3 min, Vector3 max) =>
        place.X > min.X && place.X < max.X && place.Y > min.Y && place.Y < max.Y && place.Z > min.Z && place.Z < max.Z;

    /// <summary>One shape: the box around it, and where its vertices end.</summary>
    readonly record struct Part(Vector3 Min, Vector3 Max, int End, bool IsFine, bool IsCoarse)
    {
        public bool IsSeenWith(Part other) => !(IsFine && other.IsCoarse) && !(IsCoarse && !other.IsCoarse);
    }
}
