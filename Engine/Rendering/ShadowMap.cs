namespace Engine;

/// <summary>The sun's view of the casters around what a camera sees on the ground.</summary>
internal sealed class ShadowMap(IPlatform platform, RenderSystem system)
{
    const float DepthRange = 100, SmallRadius = 1;
    const int Crowd = 400;

    // In frames. Software keeps a map locked that was painted in a busy moment, and whoever reads it waits as if it were unfinished.
    const int MapLife = 64;

    // A camera that goes farther in a frame would see beyond the last frame's map.
    const float LongestStep = 1;

    readonly DrawView view = new();
    readonly CopyList copies = new(), flatCopies = new();
    readonly List<MeshGroup> groups = [];
    readonly Vector2[] corners = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];
    RenderTarget? map, otherMap;
    Shadows last;
    float pixel;
    Mesh? box, plate;
    Material? material;

    /// <summary>Gives what the shaders of shadowed things need; nothing when there are no shadows.</summary>
    public ShaderVariant Draw(Camera camera, DrawView cameraView, DrawList list)
    {
        if (list.Casters.Count == 0)
            return ShaderVariant.None;
        int size = system.IsFrugal ? 1024 : 2048;
        view.Target = TakeMap(size).Handle;
        view.Viewport = new(0, 0, size, size);
        view.Constants.ViewProjection = Fit(camera, cameraView.Constants.Sun.AsVector3(), size);
        platform.SetView(view);
        platform.Clear(null);
        DrawCasters(list.Casters);
        Matrix4x4 place = view.Constants.ViewProjection * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f);
        var fresh = new Shadows(view.Target, place, camera, cameraView.Eye, Clock.Frame);
        Shadows shown = system.IsFrugal && cameraView.Target == 0 && last.Suit(fresh) ? last : fresh;
        last = fresh;
        cameraView.ShadowMap = shown.Map;
        cameraView.Constants.Shadow = shown.Place;
        return system.IsFrugal || cameraView.Constants.Sun.W < 1 ? ShaderVariant.Shadowed : ShaderVariant.Shadowed | ShaderVariant.Soft;
    }

    /// <summary>
    /// Whoever reads a map waits until software has painted all that came before. So it gets two maps in turn, and reads that of the last frame.
    /// </summary>
    RenderTarget TakeMap(int size)
    {
        if (system.IsFrugal)
            (map, otherMap) = (otherMap, map);
        if (map != null && map.Width == size && !(system.IsFrugal && Clock.Frame % MapLife < 2))
            return map;
        SceneObject.DestroyNow(map);
        return map = RenderTarget.DepthOnly(size, size);
    }

    /// <summary>Moves in whole pixels only and keeps its size while the camera glides, so that edges don't crawl.</summary>
    Matrix4x4 Fit(Camera camera, Vector3 sun, int size)
    {
        Vector3 up = MathF.Abs(sun.Y) > 0.99f ? Axis.Forward : Axis.Up;
        Vector3 right = Vector3.Normalize(Vector3.Cross(up, -sun));
        up = Vector3.Cross(-sun, right);
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        Vector3 centre = Vector3.Zero;
        foreach (Vector2 corner in corners)
        {
            Vector3 point = FindGround(camera, corner);
            var flat = new Vector2(Vector3.Dot(point, right), Vector3.Dot(point, up));
            min = Vector2.Min(min, flat);
            max = Vector2.Max(max, flat);
            centre += point / 4;
        }
        float width = MathF.Ceiling(MathF.Max(max.X - min.X, max.Y - min.Y) / 4 + 1) * 4;
        pixel = width / size;
        Vector2 middle = (min + max) / 2;
        middle = new(MathF.Round(middle.X / pixel) * pixel, MathF.Round(middle.Y / pixel) * pixel);
        Vector3 eye = right * middle.X + up * middle.Y - sun * Vector3.Dot(centre, -sun);
        float scale = 2 / width;
        var turn = new Matrix4x4(right.X, up.X, -sun.X, 0, right.Y, up.Y, -sun.Y, 0, right.Z, up.Z, -sun.Z, 0,
            -Vector3.Dot(eye, right), -Vector3.Dot(eye, up), Vector3.Dot(eye, sun), 1);
        return turn * Matrix4x4.CreateScale(scale, scale, 2 / DepthRange);
    }

    /// <summary>Where a corner of the picture meets the ground, as far as shadows reach.</summary>
    static Vector3 FindGround(Camera camera, Vector2 corner)
    {
        RectInt area = camera.PixelArea;
        Ray ray = camera.ScreenRay(new(area.X + corner.X * area.Width, area.Y + corner.Y * area.Height));
        float distance = ray.Direction.Y < 0 ? ray.Origin.Y / -ray.Direction.Y : float.MaxValue;
        return ray.At(Math.Clamp(distance, 0, RenderSettings.ShadowDistance));
    }

    /// <summary>When software draws a crowd, boxes take the place of its small models: each triangle counts there.</summary>
    void DrawCasters(List<MeshRenderer> casters)
    {
        if (material == null)
            material = system.Shaders.FindMaterial("shadow")!;
        bool takesBoxes = system.IsFrugal && casters.Count > Crowd;
        if (takesBoxes)
            DrawBoxes(casters);
        foreach (MeshRenderer caster in casters)
        {
            if (takesBoxes && IsSmall(caster))
                continue;
            MeshGroup group = system.GroupOf(caster.Mesh!, material);
            if (group.Count == 0)
                groups.Add(group);
            group.LastUse = Clock.Frame;
            group.Add(caster.IsMirrored ? CopyKind.Mirrored : CopyKind.None, caster.InstanceFor(material));
        }
        foreach (MeshGroup group in groups)
        {
            Draw(group, CopyKind.None);
            Draw(group, CopyKind.Mirrored);
            group.Clear();
        }
        groups.Clear();
    }

    static bool IsSmall(MeshRenderer caster) => caster.Mesh!.Bounds.Extents.LengthSquared() < SmallRadius * SmallRadius;

    void Draw(MeshGroup group, CopyKind kind)
    {
        if (group.CopiesOf(kind).Length > 0)
            platform.Draw(new()
            {
                Material = material!,
                Mesh = group.Mesh,
                Instances = group.CopiesOf(kind),
                IsFar = true,
                IsMirrored = kind == CopyKind.Mirrored,
            });
    }

    void DrawBoxes(List<MeshRenderer> casters)
    {
        if (box == null)
            box = BuildBox();
        if (plate == null)
            plate = BuildPlate();
        copies.Clear();
        flatCopies.Clear();
        foreach (MeshRenderer caster in casters)
        {
            Vector3 extents = caster.Mesh!.Bounds.Extents;
            // Barrels, masts and rails could not be found again in the map.
            if (!IsSmall(caster) || extents.X + extents.Y + extents.Z - MathF.Max(extents.X, MathF.Max(extents.Y, extents.Z)) < pixel)
                continue;
            (caster.Bounds.Extents.Y < pixel * 4 ? flatCopies : copies).Add(BoxAround(caster));
        }
        platform.Draw(new() { Material = material!, Mesh = box, Instances = copies.Copies });
        platform.Draw(new() { Material = material!, Mesh = plate, Instances = flatCopies.Copies });
    }

    DrawInstance BoxAround(MeshRenderer caster)
    {
        Bounds bounds = caster.Mesh!.Bounds;
        DrawInstance copy = caster.InstanceFor(material!);
        copy.RowX = Fit(copy.RowX, bounds);
        copy.RowY = Fit(copy.RowY, bounds);
        copy.RowZ = Fit(copy.RowZ, bounds);
        return copy;
    }

    static Vector4 Fit(Vector4 row, in Bounds bounds) => new(row.AsVector3() * bounds.Extents, row.W + Vector3.Dot(row.AsVector3(), bounds.Center));

    /// <summary>From −1 to 1, without the side that stands on the ground.</summary>
    static Mesh BuildBox()
    {
        var mesh = new Mesh("box");
        mesh.SetVertices([new(-1, -1, -1), new(1, -1, -1), new(-1, 1, -1), new(1, 1, -1), new(-1, -1, 1), new(1, -1, 1), new(-1, 1, 1), new(1, 1, 1)]);
        mesh.SetTriangles([0, 2, 3, 0, 3, 1, 5, 7, 6, 5, 6, 4, 4, 6, 2, 4, 2, 0, 1, 3, 7, 1, 7, 5, 2, 6, 7, 2, 7, 3]);
        return mesh;
    }

    /// <summary>For what is so low that its sides throw no shadow of their own.</summary>
    static Mesh BuildPlate()
    {
        var mesh = new Mesh("plate");
        mesh.SetVertices([new(-1, 0.4f, -1), new(-1, 0.4f, 1), new(1, 0.4f, 1), new(1, 0.4f, -1)]);
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        return mesh;
    }

    readonly record struct Shadows(int Map, Matrix4x4 Place, Camera Camera, Vector3 Eye, int Frame)
    {
        /// <summary>They can stand in for those of the next frame.</summary>
        public bool Suit(in Shadows next) =>
            ReferenceEquals(Camera, next.Camera) && Frame == next.Frame - 1 && Vector3.DistanceSquared(Eye, next.Eye) < LongestStep * LongestStep;
    }
}
