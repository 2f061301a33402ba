namespace Engine;

/// <summary>A ribbon behind a moving object; with a negative time it draws nothing and keeps its points.</summary>
public sealed class TrailRenderer : Renderer
{
    // A new point after so many seconds: curves stay round.
    const float PointTime = 0.03f;

    readonly List<Vector3> points = [];
    readonly List<float> ages = [];
    EffectSprite sprite;

    public TrailRenderer() => SharedMaterial = EngineHost.Current.EffectSystem.Material;

    /// <summary>How long a place is remembered, in seconds.</summary>
    public float Time { get; set; } = 1;
    public float StartWidth { get; set; } = 1;
    public float EndWidth { get; set; }

    /// <summary>Multiplies the widths as they are written here.</summary>
    public float EffectScale { get; set; } = 1;

    public override Bounds Bounds
    {
        get
        {
            var bounds = new Bounds(Transform.Position, new(MathF.Max(StartWidth, EndWidth) * EffectScale));
            foreach (Vector3 point in points)
                bounds.Encapsulate(point);
            return bounds;
        }
    }

    /// <summary>Name of the colours that it runs through from its start to its end.</summary>
    [field: Setting] internal string Ramp { get; set; } = "";

    public void Clear()
    {
        points.Clear();
        ages.Clear();
    }

    internal override void WhenCloned(SceneComponent source) => points.Capacity = ages.Capacity = (int)(MathF.Max(Time, 0) / PointTime) + 3;

    internal override void WhenEnabled()
    {
        base.WhenEnabled();
        EngineHost.Current.EffectSystem.Trails.Add(this);
        Clear();
    }

    internal override void WhenDisabled()
    {
        base.WhenDisabled();
        EngineHost.Current.EffectSystem.Trails.Remove(this);
    }

    /// <summary>The first point moves with the object, the others are places where it was.</summary>
    internal void Advance(float delta)
    {
        if (Time < 0)
            return;
        for (int i = 0; i < ages.Count; i++)
            ages[i] += delta;
        while (ages.Count > 1 && ages[^2] > Time)
        {
            points.RemoveAt(points.Count - 1);
            ages.RemoveAt(ages.Count - 1);
        }
        Vector3 place = Transform.Position;
        if (points.Count < 2 || ages[1] >= PointTime)
        {
            points.Insert(0, place);
            ages.Insert(0, 0);
        }
        (points[0], ages[0]) = (place, 0);
    }

    internal override void WriteQuads(QuadBuffer quads, DrawView view)
    {
        if (Time < 0)
            return;
        ColorRamp ramp = EngineHost.Current.EffectSystem.Ramps.Find(Ramp) ?? ColorRamp.White;
        ReadOnlySpan<Vector3> way = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(points);
        Ribbon.Write(quads, view, way, new(StartWidth * EffectScale, EndWidth * EffectScale), ramp, Vector4.One, Vector4.One, ref sprite);
    }
}
