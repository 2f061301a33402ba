/*
 * Shows one template at a time with two cameras: a flat one for the interface and one with
 * perspective for models. Show clears the stage and lets Place choose by name and kind how to
 * build the new content, whose root is kept in shown for the next Clear. ShowModel also notes
 * bounds, way and distance, from which Fit places the camera, then and whenever the area or the
 * window changes. Expected failures end as a text in the picture.
 */
namespace Engine;

/// <summary>Shows one template at a time in its part of the window: pages as they fill the screen, models and effects on a piece of ground.</summary>
internal sealed class GalleryStage
{
    const float GroundSize = 40;

    /// <summary>
    /// Directions from the model to the camera, of any length. The first looks down at 45 degrees.
    /// </summary>
    static readonly Vector3 fromAbove = new(0, 1, -1), fromFront = new(0.55f, 0.75f, -0.85f);

    readonly Camera pages, world;
    /// <summary>
    /// Null before the first template, after Clear and while a loaded scene is shown.
    /// </summary>
    SceneObject? shown;
    Bounds bounds;
    Vector3 way = fromAbove;
    /// <summary>
    /// 0 lets Fit find the distance.
    /// </summary>
    float distance;

    public GalleryStage()
    {
        int layer = LayerOf("interface");
        Interface = new SceneObject("interface", typeof(UIRoot)) { Layer = layer }.Transform;
        pages = LoomTools.AddChild<Camera>(Interface.SceneObject);
        (pages.Orthographic, pages.Near, pages.Far, pages.Clear) = (true, -5000, 5000, CameraClear.Depth);
        // A mask of a single bit: this camera draws the interface layer and nothing else.
        pages.CullingMask = pages.EventMask = 1 << layer;
        world = new SceneObject("camera").AddComponent<Camera>();
        (world.FieldOfView, world.Near, world.Depth, world.ClearColor) = (30, 0.1f, -1, ColorOf("ground"));
        // Takes the bits of both layers out of the event mask and gives the result to both masks.
        // With layers 5 and 8 the bits 32 and 256 are cleared.
        world.CullingMask = world.EventMask &= ~(1 << layer | 1 << LayerOf("gallery"));
        Display.Resized += Fit;
    }

    /// <summary>The root of all pages.</summary>
    public Transform Interface { get; }

    /// <summary>In shares of the window.</summary>
    public Rect Area
    {
        get;
        set
        {
            // The initial value goes straight into the field without this setter, so Fit does not
            // run before the cameras exist.
            field = value;
            Fit();
        }
    } = new(0, 0, 1, 1);

    /// <summary>Takes the place of what was shown. A mistake stands in the picture, in red.</summary>
    public bool Show(GalleryOptions options)
    {
        Clear();
        try
        {
            Place(options);
            return true;
        }
        catch (Exception error) when (error is TemplateException or InvalidOperationException)
        {
            EngineLog.Write(LogKind.Error, error.Message);
            // Place may have failed halfway, for example at an unknown clip, when the model
            // already stands on the stage.
            Clear();
            ShowMistake(error.Message);
            return false;
        }
    }

    void Clear()
    {
        SceneObject.DestroyNow(shown);
        // Otherwise the next Clear would destroy the same object again, as not all ways through
        // Place set a new one.
        shown = null;
    }

    void Place(GalleryOptions options)
    {
        string name = options.Name!;
        // These words and patterns are looked at first, so a template of such a name cannot be
        // shown by it.
        if (name is "sprites" or "icons")
            shown = SpriteSheet.Show(Interface, name == "icons" ? ModelIcons.Atlas : SpriteAtlas.Default);
        else if (name.Contains('*'))
            ShowModel(ModelSheet.Build(name), options, fromAbove);
        else
            PlaceTemplate(options);
    }

    void PlaceTemplate(GalleryOptions options)
    {
        SceneObject? template = Templates.Find(options.Name!);
        if (template == null)
            throw new InvalidOperationException($"There is no template '{options.Name}'.");
        string kind = EngineHost.Current.TemplateSystem.FindSource(options.Name!)!.Kind;
        // A scene is loaded rather than cloned, so shown stays null and Clear does not remove it.
        if (kind == "scene")
            SceneLoader.Load(options.Name!);
        else if (kind is "view" or "part")
        {
            shown = SceneObject.Clone(template, Interface, false);
            if (options.Rows > 0)
                SampleContent.Fill(shown, options.Rows);
        }
        else
            ShowModel(SceneObject.Clone(template), options, options.Distance > 0 ? fromAbove : fromFront);
    }

    void ShowMistake(string text)
    {
        UILabel label = LoomTools.AddChild<UILabel>(Interface.SceneObject);
        shown = label.SceneObject;
        (label.Width, label.Height, label.FontSize, label.Color) = (1100, 400, 24, ColorOf("bad"));
        label.Overflow = LabelOverflow.Shrink;
        label.Alignment = TextAlignment.Center;
        // Brackets or other markup in a message are to be read as they stand.
        label.ReadsMarkup = false;
        label.Text = text;
    }

    void ShowModel(SceneObject model, GalleryOptions options, Vector3 seenFrom)
    {
        // The model gets its parent before anything below can fail, so that Clear removes both
        // together.
        shown = new SceneObject("exhibit");
        model.Transform.SetParent(shown.Transform, false);
        SetSide(model.Transform, options.Side, ColorOf("confederation"));
        if (options.Clip != null)
            Play(model, options.Clip);
        // A shot shows the effect at its asked time, which a restart would upset. A pattern of
        // names may have no source, hence the question mark.
        if (options.ShotFile == null && EngineHost.Current.TemplateSystem.FindSource(options.Name!)?.Kind == "effect")
            shown.AddComponent<Repeater>().Effect = model;
        // Models with a ground of their own, told by its collider, get no second one.
        if (model.GetComponentInChildren<GroundCollider>() == null)
            AddGround(shown);
        Light sun = LoomTools.AddChild<Light>(shown);
        (sun.Intensity, sun.Shadows) = (0.55f, LightShadows.Soft);
        sun.Transform.LookAt(new(0.55f, -1, 0.6f), Axis.Up);
        (bounds, way, distance) = (BoundsOf(model), seenFrom, options.Distance);
        // Fit reads the three fields set just before.
        Fit();
    }

    static void Play(SceneObject model, string clip)
    {
        // A missing player and an unknown clip give the same mistake, which Show puts into the
        // picture.
        ClipPlayer? player = model.GetComponentInChildren<ClipPlayer>();
        if (player == null || !player.Play(clip))
            throw new InvalidOperationException($"The model has no clip '{clip}'.");
    }

    /// <summary>Models are seen from above, as in a battle: from the chosen distance, or from where they fill the area.</summary>
    void Fit()
    {
        // A scene brings cameras of its own.
        if (world == null)
            return;
        world.Viewport = Area;
        // Equal shares of width and height keep the proportions of the whole window. An area of
        // 0.75 by 0.9 at (0.25, 0.1) gives pages 0.75 of the window each way, at (0.25, 0.175).
        float share = MathF.Min(Area.Width, Area.Height);
        pages.Viewport = new(Area.Center.X - share / 2, Area.Center.Y - share / 2, share, share);
        // From the origin the point to look at is a direction. The camera must be turned before
        // FindDistance, which measures the corners along its axes.
        world.Transform.Position = default;
        world.Transform.LookAt(-way, Axis.Up);
        // At least 0.1 on each axis, so that flat or empty bounds still give a distance, and a
        // tenth more as a margin.
        float from = distance > 0 ? distance : FindDistance(world, Vector3.Max(bounds.Extents, new(0.1f)) * 1.1f);
        world.Transform.Position = bounds.Center + Vector3.Normalize(way) * from;
    }

    /// <summary>From there all corners around the middle are in view.</summary>
    static float FindDistance(Camera camera, Vector3 extents)
    {
        // Half the picture's height at distance 1: dividing by 360 halves the angle while it turns
        // degrees into radians. 30 degrees give tan 15°, about 0.268.
        float height = MathF.Tan(camera.FieldOfView * MathF.PI / 360), width = height * camera.Aspect, distance = 0;
        for (int corner = 0; corner < 8; corner++)
        {
            // The three bits of the number choose the signs: corner 5 is (1, -1, 1).
            Vector3 way = extents * new Vector3((corner & 1) * 2 - 1, (corner & 2) - 1, (corner >> 2) * 2 - 1);
            Vector3 seen = camera.Transform.ToLocalDirection(way);
            // A corner is in view if its offset is at most height times its depth, which is
            // distance plus seen.Z. An offset of 1 at height 0.268 needs 3.73, and more if the
            // corner lies nearer to the camera. The largest need wins.
            distance = MathF.Max(distance, MathF.Max(MathF.Abs(seen.X) / width, MathF.Abs(seen.Y) / height) - seen.Z);
        }
        return distance;
    }

    /// <summary>Effects have no size before they play: they get a cell.</summary>
    internal static Bounds BoundsOf(SceneObject model)
    {
        MeshRenderer[] meshes = model.GetComponentsInChildren<MeshRenderer>();
        if (meshes.Length == 0)
            return new(Axis.Up * 0.5f, new(1.6f));
        // Begins with a real mesh, as empty bounds would draw the origin in.
        Bounds bounds = meshes[0].Bounds;
        foreach (MeshRenderer mesh in meshes)
            bounds.Encapsulate(mesh.Bounds);
        return bounds;
    }

    static void AddGround(SceneObject exhibit)
    {
        var mesh = new Mesh("ground");
        mesh.SetVertices([new(-GroundSize, 0, -GroundSize), new(-GroundSize, 0, GroundSize), new(GroundSize, 0, GroundSize), new(GroundSize, 0, -GroundSize)]);
        // Both triangles run clockwise as seen from above and share the diagonal from corner 0 to
        // corner 2.
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        mesh.SetColors(Enumerable.Repeat((Color32)ColorOf("grass"), 4).ToArray());
        mesh.RecalculateNormals();
        MeshRenderer ground = LoomTools.AddChild<MeshRenderer>(exhibit);
        ground.Mesh = mesh;
        ground.SharedMaterial = EngineHost.Current.RenderSystem.Shaders.FindMaterial("ground");
        ground.CastsShadows = false;
    }

    /// <summary>The chosen one, else that to which each model belongs. 0 is nobody, and grey.</summary>
    static void SetSide(Transform model, int? chosen, Color fallback)
    {
        // The index is the number after --side, which GalleryOptions keeps from 0 to 3; the order
        // is therefore part of the command.
        string[] colors = ["", "confederation", "resistance", "evolvers"];
        // A part whose name tells no side takes the color of its parent, handed down by the
        // recursion below.
        Color side = (chosen == null ? SideColors.Find(model.Name) : EngineHost.Current.TemplateSystem.Palette.Find(colors[chosen.Value])) ?? fallback;
        foreach (MeshRenderer renderer in model.SceneObject.GetComponents<MeshRenderer>())
            foreach (Material material in renderer.Materials)
            {
                material.EnableKeyword(chosen == 0 ? "SC_SATURATION_ON" : "SC_RECOLORING_ON");
                material.SetFloat("_HNew", SideColors.HueOf(side));
            }
        foreach (Transform child in model)
            SetSide(child, chosen, side);
    }

    static Color ColorOf(string name) => EngineHost.Current.TemplateSystem.Palette.Find(name) ?? Color.Grey;

    static int LayerOf(string name) => EngineHost.Current.TemplateSystem.Layers.Find(name) ?? 1;

    /// <summary>Most effects are over before anybody has looked.</summary>
    sealed class Repeater : SceneComponent
    {
        const float Seconds = 3;

        float next = Clock.Time + Seconds;

        public SceneObject Effect { get; set; } = null!;

        protected override void OnUpdate()
        {
            if (Clock.Time < next)
                return;
            // Counted from now, so that a long frame does not cause several restarts in a row.
            next = Clock.Time + Seconds;
            // Off and on within one update starts the same object anew, with no new clone.
            Effect.SetActive(false);
            Effect.SetActive(true);
        }
    }
}
