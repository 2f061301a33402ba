namespace Engine;

/// <summary>The pixels on which a camera draws, for what lies flat before it.</summary>
internal readonly struct CameraPixels
{
    // Flat pictures in the world: about as many pixels as a usual view shows.
    const float WorldScale = 1;

    // Letters and their outlines may stand a little over.
    const float Margin = 16;

    readonly Vector2 origin;
    readonly float scale;
    readonly RectInt area;

    public CameraPixels(Camera camera)
    {
        area = camera.PixelArea;
        Vector3 forward = camera.Transform.Forward, up = camera.Transform.Up;
        IsFlat = camera.Orthographic && forward.Z > 0.9999f && up.Y > 0.9999f;
        scale = area.Height / (2 * camera.OrthographicSize);
        Vector3 eye = camera.Transform.Position;
        origin = new(area.X + area.Width / 2f - eye.X * scale, area.Y + area.Height / 2f - eye.Y * scale);
    }

    /// <summary>It looks straight at the interface.</summary>
    public bool IsFlat { get; }

    /// <summary>Where a widget lies, and the way back from its pixels into the world. False when nothing of it would be seen.</summary>
    public bool Find(UIWidget widget, in ClipEdges clip, out PixelPlace place, out Matrix4x4 toWorld)
    {
        Matrix4x4 world = widget.Transform.World;
        bool isStraight = IsFlat && world is { M12: 0, M21: 0, M13: 0, M23: 0, M11: > 0, M22: > 0 };
        Vector2 size = isStraight ? new(world.M11 * scale, world.M22 * scale)
            : IsFlat ? new(new Vector3(world.M11, world.M12, world.M13).Length() * scale, new Vector3(world.M21, world.M22, world.M23).Length() * scale)
            : new(WorldScale);
        bool isResizing = widget.LastScale != default && Vector2.DistanceSquared(widget.LastScale, size) > 1e-8f;
        widget.LastScale = size;
        if (isStraight)
        {
            place = new(ToPixels(world.M41, world.M42), size, isResizing);
            toWorld = Matrix4x4.CreateScale(1 / scale, 1 / scale, 1);
            toWorld.Translation = new(-origin / scale, world.M43);
            return !Misses(place, widget.LocalArea, clip);
        }
        place = new(default, size, isResizing);
        toWorld = Matrix4x4.CreateScale(1 / size.X, 1 / size.Y, 1) * world;
        return size.X > 0 && size.Y > 0;
    }

    /// <summary>Regions aren't turned: they are cut along the screen's edges.</summary>
    public ClipEdges ToEdges(Transform place, Rect region, Vector2 softness)
    {
        Vector3 a = place.ToWorldPoint(new(region.X, region.Y, 0)), b = place.ToWorldPoint(new(region.X + region.Width, region.Y + region.Height, 0));
        Vector2 low = ToPixels(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y)), high = ToPixels(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));
        return new(new(low.X, low.Y, high.X - low.X, high.Y - low.Y), softness * scale);
    }

    Vector2 ToPixels(float x, float y) => origin + new Vector2(x, y) * scale;

    bool Misses(in PixelPlace place, Rect units, in ClipEdges clip)
    {
        Vector2 low = place.ToPixels(new(units.X, units.Y)) - new Vector2(Margin),
            high = place.ToPixels(new(units.X + units.Width, units.Y + units.Height)) + new Vector2(Margin);
        return high.X < Math.Max(clip.Left, area.X) || low.X > Math.Min(clip.Right, area.X + area.Width)
            || high.Y < Math.Max(clip.Bottom, area.Y) || low.Y > Math.Min(clip.Top, area.Y + area.Height);
    }
}
