/*
 * Turns the renderers one camera sees into ordered draw calls. Collect culls by layer and frustum,
 * then puts models as copies into MeshGroups, which go to the solid or the late list; things that
 * need sorting one by one go to the late list themselves. DrawSolid and DrawSeeThrough each send
 * one list to the platform and empty it. DrawGroup draws a given set of renderers through the same
 * late list, so it must not run between Collect and DrawSeeThrough, or the collected items would
 * be drawn with its clipping.
 */
namespace Engine;

/// <summary>What one camera sees, in the order in which it is drawn. Kept and filled anew.</summary>
internal sealed class DrawList(EngineHost host)
{
    // Details are smaller than a pixel or two from here on.
    const float DetailDistance = 28;

    // When software draws, so many models have their details. In a greater crowd the far ones go without.
    const int DetailedModels = 500;

    // When software draws, see-through models smaller than this aren't sorted among the smoke: each would cost two draw calls.
    const float SortedSize = 1;

    /// <summary>
    /// Lower draw order first; within one order the material's id keeps groups of the same material
    /// next to each other.
    /// </summary>
    static readonly Comparison<MeshGroup> bySolidOrder = (a, b) =>
    {
        int order = OrderOf(a.Material).CompareTo(OrderOf(b.Material));
        return order != 0 ? order : a.Material.InstanceId.CompareTo(b.Material.InstanceId);
    };

    /// <summary>
    /// The place of arrival settles ties, because List.Sort isn't stable and equal items could
    /// otherwise swap from frame to frame and flicker.
    /// </summary>
    static readonly Comparison<LateItem> byLateOrder = (a, b) =>
    {
        int order = a.Order.CompareTo(b.Order);
        if (order == 0)
            order = b.Distance.CompareTo(a.Distance);
        return order != 0 ? order : a.Place.CompareTo(b.Place);
    };

    readonly IPlatform platform = host.Platform;
    readonly List<MeshGroup> solid = [];
    readonly List<LateItem> late = [];
    /// <summary>
    /// Reused for models drawn alone, so its content holds only until the next such draw.
    /// </summary>
    readonly DrawInstance[] single = new DrawInstance[1];
    readonly List<(MeshRenderer Model, float Distance)> models = [];

    public List<Renderer> PanelRenderers { get; } = [];

    /// <summary>Casters in view, or near enough for their shadows to be.</summary>
    public List<MeshRenderer> Casters { get; } = [];

    public void Collect(Camera camera, DrawView view)
    {
        Clear();
        var frustum = new Frustum(view.Constants.ViewProjection);
        // Sun.W is the shadow strength that Lighting writes; it is 0 without a sun or when the sun
        // casts none.
        bool wantsCasters = !camera.Orthographic && view.Constants.Sun.W > 0 && RenderSettings.ShadowDistance > 0;
        foreach (Renderer renderer in host.RenderSystem.Renderers)
        {
            // The shift binds tighter than the &, so this tests the bit of the layer: a mask of ~1
            // leaves out layer 0 and lets layer 5 through.
            if ((camera.CullingMask >> renderer.SceneObject.Layer & 1) == 0)
                continue;
            Bounds bounds = renderer.Bounds;
            if (!frustum.Sees(bounds))
                continue;
            renderer.WasSeen = true;
            // Models wait in a list of their own, since the detail distance depends on how many
            // there are. Other renderers can go to the late list at once.
            if (renderer.Panel != null)
                PanelRenderers.Add(renderer);
            else if (renderer is not MeshRenderer model)
                late.Add(new(renderer, 0, OrderOf(renderer.SharedMaterial), Vector3.DistanceSquared(bounds.Center, view.Eye), late.Count));
            else if (model.Mesh != null)
                models.Add((model, Vector3.DistanceSquared(bounds.Center, view.Eye)));
        }
        // Needs the full count of models. With 1000 of them under a frugal system it is 28 * 500 /
        // 1000 = 14; with 500 or fewer it stays 28.
        float detailDistance = FindDetailDistance();
        // Distances are squared, so the limit is squared too: at 28 a model counts as far beyond
        // 784.
        foreach ((MeshRenderer model, float distance) in models)
            Add(model, distance, distance > detailDistance * detailDistance, wantsCasters);
    }

    /// <summary>
    /// Draws each group in two rounds, first the copies that don't read the shadow map, then those
    /// that do. Splitting the kinds by range works only while Unshadowed is the highest flag of
    /// CopyKind.
    /// </summary>
    public void DrawSolid(ShaderVariant shadows)
    {
        solid.Sort(bySolidOrder);
        // The shadow map may not be finished yet, and whoever reads it has to wait for it.
        foreach (MeshGroup group in solid)
            Draw(group, CopyKind.Unshadowed, CopyKind.Count, shadows);
        foreach (MeshGroup group in solid)
        {
            Draw(group, CopyKind.None, CopyKind.Unshadowed, shadows);
            // Only after the second round, which still needs the copies. An empty group is also
            // what makes Add list it again next time.
            group.Clear();
        }
        solid.Clear();
    }

    public void DrawSeeThrough(ShaderVariant shadows) => DrawLate(shadows, null, ClipEdges.None);

    /// <summary>Solid ones first, as they come; the rest from far to near.</summary>
    public void DrawGroup(List<Renderer> renderers, in ClipEdges clip, DrawView view)
    {
        // Models are cut by this scissor, while quads get the clip edges through their buffer.
        // Edges 10 and 110 give a width of 100.
        var scissor = new RectInt(clip.Left, clip.Bottom, clip.Right - clip.Left, clip.Top - clip.Bottom);
        foreach (Renderer renderer in renderers)
        {
            // Distance here is the depth along the view direction, not the squared distance that
            // Collect uses; both grow away from the eye, which is what the sorting needs.
            if (renderer is not MeshRenderer model)
                late.Add(new(renderer, 0, OrderOf(renderer.SharedMaterial), Vector3.Dot(renderer.Bounds.Center - view.Eye, view.Forward), late.Count));
            else if (model.Mesh != null)
                for (int i = 0; i < model.DrawnMaterials.Length; i++)
                    if (model.DrawnMaterials[i].Shader.Source.IsSeeThrough)
                        late.Add(new(model, i, OrderOf(model.DrawnMaterials[i]), Vector3.Dot(model.Bounds.Center - view.Eye, view.Forward), late.Count));
                    else
                        Draw(model, i, ShaderVariant.None, scissor);
        }
        DrawLate(ShaderVariant.None, scissor, clip);
    }

    /// <summary>By draw order, then from far to near.</summary>
    void DrawLate(ShaderVariant shadows, RectInt? scissor, in ClipEdges clip)
    {
        late.Sort(byLateOrder);
        foreach (LateItem item in late)
        {
            if (item.Target is MeshGroup group)
            {
                // Quads of earlier items are only gathered so far. They have to go out before this
                // mesh, or it would be drawn ahead of things sorted before it.
                host.RenderSystem.DrawQuads();
                Draw(group, CopyKind.None, CopyKind.Count, shadows);
                group.Clear();
            }
            else if (item.Target is MeshRenderer model)
            {
                host.RenderSystem.DrawQuads();
                Draw(model, item.Index, shadows, scissor);
            }
            else
                WriteQuads((Renderer)item.Target, clip);
        }
        // Sends the quads written after the last mesh.
        host.RenderSystem.DrawQuads();
        late.Clear();
    }

    /// <summary>
    /// A missing material counts as order 0. Otherwise the material's order is added to its
    /// shader's, so 5 on a shader of order 10 gives 15.
    /// </summary>
    static int OrderOf(Material? material) => ReferenceEquals(material, null) ? 0 : material.DrawOrder + material.Shader.Source.Order;

    /// <summary>Also forgets what a drawing that failed left behind.</summary>
    void Clear()
    {
        PanelRenderers.Clear();
        Casters.Clear();
        models.Clear();
        // A group that kept its copies would not count as empty, so Add would not list it again
        // and it would stay undrawn.
        foreach (MeshGroup group in solid)
            group.Clear();
        foreach (LateItem item in late)
            if (item.Target is MeshGroup group)
                group.Clear();
        solid.Clear();
        late.Clear();
    }

    /// <summary>It shrinks by degrees as the crowd grows, so that no picture changes all at once.</summary>
    float FindDetailDistance() => host.RenderSystem.IsFrugal && models.Count > DetailedModels ? DetailDistance * DetailedModels / models.Count : DetailDistance;

    /// <summary>
    /// Each material of the model is handled by itself, so one model may have parts in solid
    /// groups, in late groups and in the late list on its own.
    /// </summary>
    void Add(MeshRenderer model, float distance, bool isFar, bool wantsCasters)
    {
        CopyKind kind = (isFar ? CopyKind.Far : 0) | KindOf(model);
        if (wantsCasters && model.CastsShadows)
            Casters.Add(model);
        ReadOnlySpan<Material> materials = model.DrawnMaterials;
        for (int i = 0; i < materials.Length; i++)
        {
            Material material = materials[i];
            // A material that sorts itself gets its own late item, unless the system is frugal and
            // the model small: extents of 0.5 each way have a length of about 0.87, below 1, so it
            // joins a group. The item doesn't keep the kind; Draw finds it again without Far.
            if (!material.Shader.Source.SortsItself && !(host.RenderSystem.IsFrugal && model.Bounds.Extents.Length() < SortedSize))
            {
                late.Add(new(model, i, OrderOf(material), distance, late.Count));
                continue;
            }
            MeshGroup group = model.GroupFor(i, host.RenderSystem);
            // Lists the group with its first copy only, so that it is drawn once however many
            // copies follow.
            if (group.Count == 0)
                Begin(group);
            group.Add(kind, model.InstanceFor(material));
        }
    }

    /// <summary>
    /// A see-through group holds copies at many distances and can't be sorted by one of them. The
    /// greatest possible distance puts it before the single items of the same order.
    /// </summary>
    void Begin(MeshGroup group)
    {
        group.LastUse = Clock.Frame;
        if (group.Material.Shader.Source.IsSeeThrough)
            late.Add(new(group, 0, OrderOf(group.Material), float.MaxValue, late.Count));
        else
            solid.Add(group);
    }

    /// <summary>When software draws, boxes stand in for the casters, and a model must not lie in the shadow of its own box.</summary>
    CopyKind KindOf(MeshRenderer model)
    {
        // Unshadowed copies are drawn without the shadow variant, whatever the caller passes.
        bool isUnshadowed = !model.ReceivesShadows || (host.RenderSystem.IsFrugal && model.CastsShadows);
        return (model.Alpha < 1 ? CopyKind.Cuts : 0) | (model.IsMirrored ? CopyKind.Mirrored : 0) | (isUnshadowed ? CopyKind.Unshadowed : 0);
    }

    /// <summary>
    /// The end is exclusive. Passes form the outer loop, so one pass is done for all kinds in the
    /// range before the next begins.
    /// </summary>
    void Draw(MeshGroup group, CopyKind first, CopyKind end, ShaderVariant shadows)
    {
        for (int pass = 0; pass < group.Material.PassCount; pass++)
            for (CopyKind kind = first; kind < end; kind++)
            {
                ReadOnlySpan<DrawInstance> copies = group.CopiesOf(kind);
                if (copies.Length > 0)
                    Draw(group.Mesh, group.Material, pass, kind, copies, shadows, null);
            }
    }

    /// <summary>
    /// Whoever gets a model here has checked that it has a mesh.
    /// </summary>
    void Draw(MeshRenderer model, int index, ShaderVariant shadows, RectInt? scissor)
    {
        Material material = model.DrawnMaterials[index];
        single[0] = model.InstanceFor(material);
        for (int pass = 0; pass < material.PassCount; pass++)
            Draw(model.Mesh!, material, pass, KindOf(model), single, shadows, scissor);
    }

    /// <summary>
    /// Builds the shader variant from the material and the kind. Far and Mirrored don't change the
    /// variant but go along as flags.
    /// </summary>
    void Draw(Mesh mesh, Material material, int pass, CopyKind kind, ReadOnlySpan<DrawInstance> copies, ShaderVariant shadows, RectInt? scissor)
    {
        ShaderVariant variant = material.MainTexture != null ? ShaderVariant.Textured : 0;
        if ((kind & CopyKind.Unshadowed) == 0)
            variant |= shadows;
        if ((kind & CopyKind.Cuts) != 0 || material.Cuts)
            variant |= ShaderVariant.Cuts;
        platform.Draw(new()
        {
            Material = material, Pass = pass, Variant = variant, Mesh = mesh, Instances = copies, Scissor = scissor,
            IsFar = (kind & CopyKind.Far) != 0, IsMirrored = (kind & CopyKind.Mirrored) != 0,
        });
    }

    /// <summary>
    /// The buffer is shared, so clip, material and alpha are set anew for each renderer. An error
    /// is logged and not passed on, so that one failing renderer doesn't keep the rest from being
    /// drawn.
    /// </summary>
    void WriteQuads(Renderer renderer, in ClipEdges clip)
    {
        QuadBuffer quads = host.RenderSystem.Quads;
        quads.Reset();
        quads.Clip = clip;
        quads.Material = renderer.SharedMaterial != null ? renderer.SharedMaterial : host.RenderSystem.Shaders.FindMaterial("particle");
        quads.Alpha = renderer.Alpha;
        try
        {
            renderer.WriteQuads(quads, host.RenderSystem.CurrentView);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, renderer);
        }
    }

    /// <summary>
    /// Target is a MeshGroup, a MeshRenderer or another Renderer, and DrawLate tells them apart by
    /// type. Index is the material's and matters only for a MeshRenderer.
    /// </summary>
    readonly record struct LateItem(object Target, int Index, int Order, float Distance, int Place);
}
