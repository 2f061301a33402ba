namespace com.stonecrow.vyr.tools.missions;

/// <summary>Draws the marks of a script over the ground, and finds the one that a click means.</summary>
public sealed class MissionOutlines : SceneComponent
{
    /// <summary>Over the grass, and lines that are not lost in a hill.</summary>
    private const float Above = 0.08f, Step = 1;

    private readonly List<Outline> outlines = [];

    public SceneObject? Chosen { get; set; }

    public void Clear() => outlines.Clear();

    public void Add(SceneObject entry, Color color, Vector2[] points, Func<bool> isShown)
    {
        if (points.Length > 1)
            outlines.Add(new Outline(entry, color, points, LayOnGround(points), isShown));
    }

    /// <summary>The smallest one around a place.</summary>
    public SceneObject? Find(Vector2 place) =>
        outlines.Where(outline => outline.IsShown() && outline.Holds(place)).MinBy(outline => outline.Size)?.Entry;

    protected override void OnCameraRendered()
    {
        foreach (var outline in outlines)
        {
            if (!outline.IsShown())
                continue;
            var isChosen = outline.Entry == Chosen;
            Drawing.Lines(outline.Line, isChosen ? Color.White : outline.Color);
            if (isChosen)
                Drawing.Lines(outline.Raised, Color.White);
        }
    }

    private static Vector3[] LayOnGround(Vector2[] points)
    {
        var line = new List<Vector3> { OnGround(points[0]) };
        foreach (var (from, to) in points.Zip(points.Skip(1)))
        {
            var parts = Math.Max(1, (int)MathF.Ceiling(Vector2.Distance(from, to) / Step));
            for (var part = 1; part <= parts; part++)
                line.Add(OnGround(Vector2.Lerp(from, to, (float)part / parts)));
        }
        return [.. line];
    }

    private static Vector3 OnGround(Vector2 point) => BattleMap3DUtils.GetPointOnSurface(point.X, point.Y) + Axis.Up * Above;

    private sealed record Outline(SceneObject Entry, Color Color, Vector2[] Points, Vector3[] Line, Func<bool> IsShown)
    {
        public Vector3[] Raised { get; } = [.. Line.Select(point => point + Axis.Up * Above)];

        private Vector2 Min { get; } = Points.Aggregate(Vector2.Min);

        private Vector2 Max { get; } = Points.Aggregate(Vector2.Max);

        public float Size => (Max.X - Min.X) * (Max.Y - Min.Y);

        public bool Holds(Vector2 place) => place.X >= Min.X && place.Y >= Min.Y && place.X <= Max.X && place.Y <= Max.Y;
    }
}
