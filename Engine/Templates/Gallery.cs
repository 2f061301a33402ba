/*
 * Runs a command that shows a template, a sheet of sprites or a group of models in a window, or
 * saves the picture as a PNG. Run reads the words into GalleryOptions, and without a name only
 * lists the templates. Otherwise Show fills the scene, and then either the host runs or TakeShot
 * steps it for a set time. Interface parts go below the root made by AddInterface, while ShowModel
 * gives models a side's color, ground, a sun and a camera. The helpers read palette and layers
 * from EngineHost.Current, so the host has to exist before them.
 */
using System.Globalization;
using System.IO;

namespace Engine;

/// <summary>
/// Shows one template alone: <c>NAME [--shot FILE] [--size 1280x720] [--time 1.5] [--side 2] [--fill 6] [--far 30]</c>. Without a name
/// it lists all. "sprites" shows all drawn pictures, "icons" those of the models, a name with * all models that fit, side by side. Models and effects stand on a piece of
/// ground, parts of the interface at their true size.
/// </summary>
public static class Gallery
{
    /// <summary>
    /// Measured from the middle to an edge: the ground reaches from -40 to 40, 80 units a side.
    /// </summary>
    const float GroundSize = 40;

    /// <summary>Runs the command and gives the program's exit code. <paramref name="register"/> may add templates that the program computes.</summary>
    public static int Run(string[] arguments, Action? register = null)
    {
        var options = new GalleryOptions(arguments);
        if (options.Mistake != null)
        {
            Console.Error.WriteLine(options.Mistake);
            return 1;
        }
        if (options.Name == null)
            return List(register);
        // The window stays hidden for a shot. The host comes before register, and register before
        // Show, so that templates which the program computes can be found by name.
        using var host = new EngineHost(new SdlPlatform(options.Name, options.Width, options.Height, isHidden: options.ShotFile != null));
        register?.Invoke();
        // A failed Show does not end the run: the window or the shot still follows, with the
        // mistake in it, and only the exit code tells.
        bool isWhole = Show(host, options);
        if (options.ShotFile == null)
            host.Run();
        else
            TakeShot(host, options);
        return isWhole ? 0 : 1;
    }

    static int List(Action? register)
    {
        using EngineHost host = EngineHost.Headless();
        register?.Invoke();
        foreach (IGrouping<string, TemplateSource> kind in Templates.Names.Select(name => host.TemplateSystem.FindSource(name)!).GroupBy(source => source.Kind).OrderBy(kind => kind.Key))
        {
            Console.WriteLine($"{kind.Key}: {kind.Count()}");
            foreach (TemplateSource source in kind)
                Console.WriteLine($"  {source.Name,-36} {source.File}");
        }
        // Error lines that the host gathered while listing make the exit code 1, though the list
        // itself has been printed.
        return host.ErrorLines.Count == 0 ? 0 : 1;
    }

    /// <summary>A mistake stands in the picture, in red.</summary>
    static bool Show(EngineHost host, GalleryOptions options)
    {
        try
        {
            // These two words are taken before any lookup, so a template of the same name cannot
            // be shown here.
            if (options.Name is "sprites" or "icons")
            {
                SpriteSheet.Show(AddInterface(), options.Name == "icons" ? ModelIcons.Atlas : SpriteAtlas.Default);
                return true;
            }
            if (options.Name!.Contains('*'))
            {
                ShowModel(ModelSheet.Build(options.Name), options, new(0, 1, -1));
                return true;
            }
            SceneObject? template = Templates.Find(options.Name!);
            // Thrown so that a misspelt name takes the same way as a broken template: the catch
            // below prints it and puts it in the picture.
            if (template == null)
                throw new InvalidOperationException($"There is no template '{options.Name}'.");
            // The kind decides the stage: scenes are loaded whole, views and parts go below an
            // interface root, and everything else is treated as a model.
            string kind = host.TemplateSystem.FindSource(options.Name!)!.Kind;
            if (kind == "scene")
                SceneLoader.Load(options.Name!);
            else if (kind is "view" or "part")
            {
                SceneObject view = SceneObject.Clone(template, AddInterface(), false);
                if (options.Rows > 0)
                    SampleContent.Fill(view, options.Rows);
            }
            else
                ShowModel(SceneObject.Clone(template), options, options.Distance > 0 ? new(0, 1, -1) : new(0.55f, 0.75f, -0.85f));
            return true;
        }
        catch (Exception error) when (error is TemplateException or InvalidOperationException)
        {
            // Only these two kinds of error are shown; others leave Run. The text also goes to the
            // error stream, where it can be read without opening the shot.
            Console.Error.WriteLine(error.Message);
            ShowMistake(error.Message);
            return false;
        }
    }

    static void TakeShot(EngineHost host, GalleryOptions options)
    {
        const float step = 1f / 60;
        // Fixed steps make a shot independent of the machine's speed, and the last step is cut to
        // end on the asked time: 0.02 seconds are one step of 0.0167 and one of 0.0033. With a
        // time of 0 the picture is taken without a step.
        for (float time = 0; time < options.Time; time += step)
            host.Step(MathF.Min(step, options.Time - time));
        File.WriteAllBytes(options.ShotFile!, host.TakePicture().EncodePng());
    }

    /// <summary>The root of the interface with its camera.</summary>
    static Transform AddInterface()
    {
        var root = new SceneObject("interface", typeof(UIRoot)) { Layer = LayerOf("interface") };
        // Root and camera share the layer, as this camera draws nothing outside it.
        Camera camera = AddCamera(LayerOf("interface"));
        (camera.Orthographic, camera.Near, camera.Far) = (true, -5000, 5000);
        camera.Transform.SetParent(root.Transform, false);
        return root.Transform;
    }

    static Camera AddCamera(int onlyLayer = -1)
    {
        Camera camera = new SceneObject("camera").AddComponent<Camera>();
        camera.ClearColor = EngineHost.Current.TemplateSystem.Palette.Find("ground") ?? Color.Black;
        // The mask has one bit per layer, so layer 5 gives 32. The default of -1 leaves the
        // camera's masks as they are.
        if (onlyLayer >= 0)
            camera.CullingMask = camera.EventMask = 1 << onlyLayer;
        return camera;
    }

    static int LayerOf(string name) => EngineHost.Current.TemplateSystem.Layers.Find(name) ?? 1;

    static void ShowMistake(string text)
    {
        UILabel label = new SceneObject("mistake") { Layer = LayerOf("interface") }.AddComponent<UILabel>();
        // Makes an interface of its own, because the failed Show may have stopped before adding
        // one, or may have been showing a model.
        label.Transform.SetParent(AddInterface(), false);
        (label.Width, label.Height, label.FontSize, label.Color) = (1100, 400, 24, EngineHost.Current.TemplateSystem.Palette.Find("bad") ?? Color.Red);
        label.Overflow = LabelOverflow.Shrink;
        label.Alignment = TextAlignment.Center;
        // Error texts quote names and values from templates, which must appear literally and not
        // be taken for markup.
        label.ReadsMarkup = false;
        label.Text = text;
    }

    /// <summary>
    /// The vector "way" points from the model to the camera, and its length does not matter: LookAt
    /// normalizes it.
    /// </summary>
    static void ShowModel(SceneObject model, GalleryOptions options, Vector3 way)
    {
        SetSide(model.Transform, options.Side, EngineHost.Current.TemplateSystem.Palette.Find("confederation") ?? Color.Grey);
        // Only for a window, and only if the model has no mesh, which is taken as the sign of an
        // effect. A shot shows the first play.
        if (options.ShotFile == null && model.GetComponentInChildren<MeshRenderer>(true) == null)
            new SceneObject("repeater").AddComponent<Repeater>().Effect = model;
        // A model that brings its own ground gets no second one.
        if (model.GetComponentInChildren<GroundCollider>() == null)
            AddGround();
        Light sun = new SceneObject("sun").AddComponent<Light>();
        (sun.Intensity, sun.Shadows) = (0.55f, LightShadows.Soft);
        sun.Transform.LookAt(new(0.55f, -1, 0.6f), Axis.Up);
        LookAt(BoundsOf(model), way, options.Distance);
    }

    /// <summary>Seen from above, as in a battle: from that far away, or from where the model fills the picture.</summary>
    static void LookAt(Bounds bounds, Vector3 way, float distance)
    {
        Camera camera = AddCamera();
        (camera.FieldOfView, camera.Near) = (30, 0.1f);
        // Turned before it is placed: FindDistance measures the corners along the camera's own
        // axes, so the direction must be set by then.
        camera.Transform.LookAt(-way, Axis.Up);
        // 0 means that no distance was asked for. Extents are raised to at least 0.1, so a flat or
        // tiny model does not draw the camera into itself, and a tenth is added as margin.
        if (distance == 0)
            distance = FindDistance(camera, Vector3.Max(bounds.Extents, new(0.1f)) * 1.1f);
        camera.Transform.Position = bounds.Center + Vector3.Normalize(way) * distance;
    }

    /// <summary>From there all corners around the middle are in view.</summary>
    static float FindDistance(Camera camera, Vector3 extents)
    {
        // Dividing by 360 and not 180 gives half the angle in radians: a field of view of 30
        // degrees gives tan 15°, about 0.268. This is half the visible height at distance 1.
        float height = MathF.Tan(camera.FieldOfView * MathF.PI / 360), width = height * camera.Aspect, distance = 0;
        for (int corner = 0; corner < 8; corner++)
        {
            // The three bits of the number choose the signs: corner 5, binary 101, gives x +1, y
            // -1, z +1. The middle bit is already 0 or 2 and needs no doubling.
            Vector3 way = extents * new Vector3((corner & 1) * 2 - 1, (corner & 2) - 1, (corner >> 2) * 2 - 1);
            Vector3 seen = camera.Transform.ToLocalDirection(way);
            // A corner lies at depth distance + Z, and half the view there is height times that
            // depth, so the distance must be at least |Y| / height - Z, and likewise for X. With Y
            // 1 and Z -0.5 that is 3.73 + 0.5 = 4.23. The largest over all corners wins.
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
        // Starts from a real mesh, since empty bounds would draw the origin into the result.
        Bounds bounds = meshes[0].Bounds;
        foreach (MeshRenderer mesh in meshes)
            bounds.Encapsulate(mesh.Bounds);
        return bounds;
    }

    static void AddGround()
    {
        var mesh = new Mesh("ground");
        mesh.SetVertices([new(-GroundSize, 0, -GroundSize), new(-GroundSize, 0, GroundSize), new(GroundSize, 0, GroundSize), new(GroundSize, 0, -GroundSize)]);
        // Two triangles along the diagonal from corner 0 to corner 2, both wound the same way so
        // that their normals agree. They must be set before RecalculateNormals.
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        // One color for each of the four corners.
        mesh.SetColors(Enumerable.Repeat((Color32)(EngineHost.Current.TemplateSystem.Palette.Find("grass") ?? Color.Grey), 4).ToArray());
        mesh.RecalculateNormals();
        MeshRenderer ground = new SceneObject("ground").AddComponent<MeshRenderer>();
        ground.Mesh = mesh;
        ground.SharedMaterial = EngineHost.Current.RenderSystem.Shaders.FindMaterial("ground");
        ground.CastsShadows = false;
    }

    /// <summary>The chosen one, else that to which each model belongs. 0 is nobody, and grey.</summary>
    static void SetSide(Transform model, int? chosen, Color fallback)
    {
        // The number behind --side is the index here, which GalleryOptions keeps within 0 to 3.
        string[] colors = ["", "confederation", "resistance", "evolvers"];
        // Without a choice the node's own name is looked up, and if it belongs to no side, the
        // color handed down by its parent holds.
        Color side = (chosen == null ? SideColors.Find(model.Name) : EngineHost.Current.TemplateSystem.Palette.Find(colors[chosen.Value])) ?? fallback;
        foreach (MeshRenderer renderer in model.SceneObject.GetComponents<MeshRenderer>())
            foreach (Material material in renderer.Materials)
            {
                material.EnableKeyword(chosen == 0 ? "SC_SATURATION_ON" : "SC_RECOLORING_ON");
                material.SetFloat("_HNew", SideColors.HueOf(side));
            }
        // Passes on the color found here, not the fallback received, so children follow their
        // nearest ancestor that has a side.
        foreach (Transform child in model)
            SetSide(child, chosen, side);
    }

    /// <summary>Most effects are over before anybody has looked.</summary>
    sealed class Repeater : SceneComponent
    {
        const float Seconds = 3;

        float next = Seconds;

        public SceneObject Effect { get; set; } = null!;

        protected override void OnUpdate()
        {
            if (Clock.Time < next)
                return;
            // Counted from now and not from the planned time, so a long frame does not cause
            // several restarts in a row.
            next = Clock.Time + Seconds;
            // Switching the object off and on again is what restarts the effect.
            Effect.SetActive(false);
            Effect.SetActive(true);
        }
    }

    /// <summary>The words of the command.</summary>
    sealed class GalleryOptions
    {
        public GalleryOptions(string[] arguments)
        {
            // Stops at the first mistake. A word without dashes is the name, and the last one
            // wins; an option also consumes the word after it, so one at the very end is a
            // mistake.
            for (int i = 0; i < arguments.Length && Mistake == null; i++)
            {
                if (!arguments[i].StartsWith("--"))
                    Name = arguments[i];
                else if (i + 1 == arguments.Length || !Read(arguments[i], arguments[++i]))
                    Mistake = "Expected: gallery [NAME] [--shot FILE] [--size 1280x720] [--time 1.5] [--side 2] [--fill 6] [--far 30]";
            }
        }

        public string? Name { get; private set; }
        public string? ShotFile { get; private set; }
        public int Width { get; private set; } = 1280;
        public int Height { get; private set; } = 720;
        public float Time { get; private set; } = 0.5f;
        public int? Side { get; private set; }

        /// <summary>Lists of the interface get that many rows, and its hidden parts are shown.</summary>
        public int Rows { get; private set; }

        /// <summary>Of the camera from the model; 0 fills the picture.</summary>
        public float Distance { get; private set; }
        public string? Mistake { get; }

        bool Read(string option, string value)
        {
            switch (option)
            {
                case "--shot":
                    ShotFile = value;
                    return true;
                case "--size":
                    // Needs exactly two numbers, each from 16 to 8192; one number or three are
                    // refused.
                    if (TextValue.ReadNumbers(value) is not [>= 16 and <= 8192, >= 16 and <= 8192] size)
                        return false;
                    (Width, Height) = ((int)size[0], (int)size[1]);
                    return true;
                case "--time":
                    // Unreadable text becomes -1, so the range check below refuses it together
                    // with numbers out of range. The other numeric options do the same.
                    Time = float.TryParse(value, CultureInfo.InvariantCulture, out float time) ? time : -1;
                    return Time is >= 0 and <= 600;
                case "--side":
                    Side = int.TryParse(value, out int side) ? side : -1;
                    return Side is >= 0 and <= 3;
                case "--far":
                    Distance = float.TryParse(value, CultureInfo.InvariantCulture, out float distance) ? distance : -1;
                    // 0 is refused because Distance holds it when the option is missing, and
                    // LookAt then works out the distance itself.
                    return Distance is > 0 and <= 200;
                case "--fill":
                    Rows = int.TryParse(value, out int rows) ? rows : -1;
                    return Rows is >= 0 and <= 1000;
                default:
                    return false;
            }
        }
    }
}
