/*
 * Keeps the active roots, panels and widgets and draws them for one camera at a time. Changes of
 * tree or order only clear isSorted; the next Draw then rebuilds two lists: flat, with the widgets
 * of panels in drawing order, and standing, with those that have no panel. Draw shows the standing
 * ones first, then walks through flat and slips the renderers under panels in between. Their
 * places are indexes into flat, so Sort has to come before FindInserted.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The widgets and panels that are shown now, and their drawing.</summary>
internal sealed class WidgetSystem(EngineHost host)
{
    // Bits of a key by which widgets are sorted, from the top: depth of the panel, depth of the widget, place in the tree.
    const int DepthBits = 20, TreeBits = 24;

    /// <summary>
    /// A widget's DrawIndex is its index in flat. The lists are kept as fields and refilled, and
    /// keys serves both Sort and DrawStanding, which clear it before use.
    /// </summary>
    readonly List<UIWidget> flat = [], standing = [];
    readonly List<ulong> keys = [];
    readonly List<Transform> trees = [];
    readonly List<(int Place, Renderer Renderer)> inserted = [];
    readonly List<Renderer> group = [];
    bool isSorted;
    int pass;

    public ActiveList<UIRoot> Roots { get; } = new();
    public ActiveList<UIPanel> Panels { get; } = new();
    public ActiveList<UIWidget> Widgets { get; } = new();

    /// <summary>Pictures of all models.</summary>
    public SpriteAtlas Icons { get; } = new("models", new ModelIconSource(host));

    /// <summary>All drawn sprites of the content folder.</summary>
    public SpriteAtlas Sprites { get; } = new("sprites", new DrawnSprites(host.ContentFolder, new ModelIconSource(host)));

    public UIRoot? MainRoot
    {
        get
        {
            foreach (UIRoot root in Roots)
                return root;
            return null;
        }
    }

    /// <summary>Counts changes of what stands under what.</summary>
    public int TreeVersion { get; private set; }

    /// <summary>
    /// The place in the tree is part of the sorting key, so a change of the tree also makes the
    /// order stale. OrderChanged leaves the version alone, as nothing has moved there.
    /// </summary>
    public void TreeChanged()
    {
        TreeVersion++;
        isSorted = false;
    }

    public void OrderChanged() => isSorted = false;

    /// <summary>Draws the widgets of the camera's layers after its solid models, and the renderers under panels at their place.</summary>
    public void Draw(Camera camera)
    {
        if (!isSorted)
            Sort();
        // FinalAlpha and FindClip get this number, which differs for each call of Draw.
        pass++;
        var pixels = new CameraPixels(camera);
        if (standing.Count > 0)
            DrawStanding(camera, pixels);
        FindInserted();
        int next = 0;
        for (int i = 0; i < flat.Count; i++)
        {
            // Renderers placed after the previous widget come before this one. At i = 0 these are
            // the ones with place -1, which lie behind all of flat. This also runs when the widget
            // itself is then skipped.
            DrawInserted(i - 1, ref next, pixels);
            UIWidget widget = flat[i];
            if ((camera.CullingMask >> widget.SceneObject.Layer & 1) != 0 && widget.Panel!.IsActiveAndEnabled)
                Draw(widget, widget.Panel.FindClip(pass, pixels), pixels);
        }
        // Draws what belongs after the last widget, or everything inserted if flat is empty.
        DrawInserted(int.MaxValue, ref next, pixels);
    }

    void Draw(UIWidget widget, in ClipEdges clip, in CameraPixels pixels)
    {
        float alpha = widget.FinalAlpha(pass);
        if (alpha <= 0 || clip.IsEmpty || widget.IsGone || !pixels.Find(widget, clip, out PixelPlace place, out Matrix4x4 toWorld))
            return;
        // All four settings are written for each widget before its quads, so none carries over
        // from the widget before.
        QuadBuffer quads = host.RenderSystem.Quads;
        quads.Material = widget.Material;
        quads.Place = toWorld;
        quads.Alpha = alpha;
        quads.Clip = clip;
        widget.WriteQuads(quads, place);
    }

    /// <summary>Widgets without a panel are flat pictures in the world: by depth, then from far to near.</summary>
    void DrawStanding(Camera camera, in CameraPixels pixels)
    {
        Vector3 eye = camera.Transform.Position, forward = camera.Transform.Forward;
        keys.Clear();
        for (int i = 0; i < standing.Count; i++)
        {
            Vector3 place = standing[i].Transform.Position;
            float distance = camera.Orthographic ? Vector3.Dot(place - eye, forward) : Vector3.Distance(place, eye);
            // The bits of a float that isn't negative grow with its value, and inverting them puts
            // the far ones first: distance 2 gives BFFFFFFF and distance 1 gives C07FFFFF. A
            // negative distance would set the sign bit and break this order, hence the limit at 0.
            uint nearness = ~BitConverter.SingleToUInt32Bits(MathF.Max(distance, 0));
            // From the top: 20 bits of depth, the upper 24 bits of nearness and 20 bits for the
            // index in standing, which is read back from the sorted key. The index has room for
            // 1048576 widgets.
            keys.Add((ulong)Clamp(standing[i].Depth) << DepthBits + TreeBits | (ulong)(nearness >> 8) << DepthBits | (uint)i);
        }
        CollectionsMarshal.AsSpan(keys).Sort();
        foreach (ulong key in keys)
        {
            UIWidget widget = standing[(int)(key & (1 << DepthBits) - 1)];
            if ((camera.CullingMask >> widget.SceneObject.Layer & 1) != 0)
                Draw(widget, ClipEdges.None, pixels);
        }
    }

    void Sort()
    {
        isSorted = true;
        flat.Clear();
        standing.Clear();
        keys.Clear();
        trees.Clear();
        // Panels can share a root. Each root is walked once, or its widgets would be in flat
        // twice.
        foreach (UIPanel panel in Panels)
            if (!trees.Contains(panel.Transform.Root))
                trees.Add(panel.Transform.Root);
        foreach (Transform tree in trees)
            Collect(tree);
        foreach (UIWidget widget in Widgets)
            if (widget.Panel == null)
                standing.Add(widget);
        // Sorts flat along with its keys, so Collect must add to both lists together.
        CollectionsMarshal.AsSpan(keys).Sort(CollectionsMarshal.AsSpan(flat));
        for (int i = 0; i < flat.Count; i++)
            flat[i].DrawIndex = i;
    }

    /// <summary>
    /// Visits a transform before its children and skips inactive branches whole. The count of flat
    /// at that moment is the place in the tree, so of widgets with equal depths the parent is drawn
    /// below its child.
    /// </summary>
    void Collect(Transform place)
    {
        foreach (SceneComponent component in place.SceneObject.Components)
            if (component is UIWidget { IsActiveAndEnabled: true } widget && widget.Panel != null)
            {
                keys.Add((ulong)Clamp(widget.Panel.FinalDepth) << DepthBits + TreeBits | (ulong)Clamp(widget.Depth) << TreeBits | (uint)flat.Count);
                flat.Add(widget);
            }
        foreach (Transform child in place)
            if (child.SceneObject.ActiveInHierarchy)
                Collect(child);
    }

    /// <summary>
    /// Moves depths from -524288 to 524287 into 0 to 1048575, so that negative ones sort first as
    /// unsigned bits: -1 becomes 524287 and 0 becomes 524288. Depths beyond that range share the
    /// end values instead of spilling into the neighbouring bits.
    /// </summary>
    static uint Clamp(int depth) => (uint)Math.Clamp(depth + (1 << DepthBits - 1), 0, (1 << DepthBits) - 1);

    /// <summary>Models and effects under panels, each with the widget after which it is drawn.</summary>
    void FindInserted()
    {
        inserted.Clear();
        foreach (Renderer renderer in host.RenderSystem.PanelRenderers)
        {
            int place = FindPlace(renderer), index = inserted.Count;
            // Stops at an equal place, so renderers with the same place keep the order of
            // PanelRenderers.
            while (index > 0 && inserted[index - 1].Place > place)
                index--;
            inserted.Insert(index, (place, renderer));
        }
    }

    /// <summary>That of the nearest widget above; without one, after all widgets of the panel.</summary>
    int FindPlace(Renderer renderer)
    {
        Transform end = renderer.Panel!.Transform;
        for (Transform? place = renderer.Transform; place != null; place = place.Parent)
        {
            if (place.GetComponent<UIWidget>() is { IsActiveAndEnabled: true } widget)
                return widget.DrawIndex;
            if (ReferenceEquals(place, end))
                break;
        }
        // Goes back over widgets of deeper panels. With panel depths 0, 0, 1 in flat and a
        // renderer in a panel of depth 0 the result is 1, after the second widget. It is -1 if all
        // the panels are deeper.
        int last = flat.Count - 1;
        while (last >= 0 && flat[last].Panel!.FinalDepth > renderer.Panel.FinalDepth)
            last--;
        return last;
    }

    void DrawInserted(int widget, ref int next, in CameraPixels pixels)
    {
        while (next < inserted.Count && inserted[next].Place <= widget)
        {
            int place = inserted[next].Place;
            UIPanel panel = inserted[next].Renderer.Panel!;
            group.Clear();
            // Neighbours with the same place and panel share one clip and go out in one call. The
            // loop moves next, which the caller keeps from widget to widget, so each renderer is
            // drawn once.
            while (next < inserted.Count && inserted[next].Place == place && ReferenceEquals(inserted[next].Renderer.Panel, panel))
                group.Add(inserted[next++].Renderer);
            host.RenderSystem.DrawUnderPanel(group, panel.FindClip(pass, pixels));
        }
    }
}
