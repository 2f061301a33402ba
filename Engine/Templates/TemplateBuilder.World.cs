/*
 * Builds the nodes that stand in the world: meshes, particles, trails, lines, lights, cameras and
 * colliders. AddWorldKind picks the method by the node's kind, and that method brings the
 * component and fills it from the attributes. A mesh takes two steps: AddMesh sets up the
 * renderer, and AddShapes gives it a mesh once the node has its place. AddShape draws a shape line
 * into a MeshBuilder, through ShapeOf for a shape or PartOf for the shapes of another template,
 * which leads back to AddShape. The list of open templates, shared with the rest of the class,
 * stops a template from containing itself.
 */
namespace Engine;

// The kinds that stand in the world.
internal sealed partial class TemplateBuilder
{
    /// <summary>
    /// The keys double as the list of words that count as shapes, for IsShape and AddChildren. The
    /// functions read their attributes when they draw, and those with a bevel look at the builder's
    /// IsFine and IsCoarse, so ShapeOf has to set the builder's state before it calls them.
    /// </summary>
    static readonly Dictionary<string, Action<MeshBuilder, Attributes>> shapes = new()
    {
        ["box"] = (mesh, a) => mesh.Box(a.Get("size", Vector3.One), Bevel(mesh, a)),
        ["wedge"] = (mesh, a) => mesh.Wedge(a.Get("size", Vector3.One), Bevel(mesh, a)),
        ["cylinder"] = (mesh, a) =>
        {
            float radius = a.Get("r", 0.5f);
            int sides = a.Get("sides", SidesOf(radius));
            mesh.Cylinder(radius, a.Get("h", 1f), sides >= 3 ? sides : throw a.Expected("at least three sides"), a.Get("top", -1f));
        },
        ["sphere"] = (mesh, a) => mesh.Sphere(a.Get("r", 0.5f), RingsOf(a.Get("r", 0.5f))),
        ["dome"] = (mesh, a) => mesh.Dome(a.Get("r", 0.5f), RingsOf(a.Get("r", 0.5f)) / 2),
        ["tube"] = (mesh, a) =>
        {
            // The inner radius follows the outer one unless written: 0.5 outside gives 0.4 inside.
            float radius = a.Get("r", 0.5f);
            mesh.Tube(radius, a.Get("inner", radius * 0.8f), a.Get("h", 1f), SidesOf(radius));
        },
        ["prism"] = (mesh, a) => mesh.Prism(ReadOutline(a), a.Get("h", 1f), Bevel(mesh, a)),
    };

    void AddWorldKind(TemplateNode node)
    {
        switch (node.Kind)
        {
            case "mesh": AddMesh(node); break;
            case "emitter": AddEmitter(node); break;
            case "trail": AddTrail(node); break;
            case "line": AddLine(node); break;
            case "light": AddLight(node); break;
            case "camera": AddCamera(node); break;
            case "collider": node.Bring<BoxCollider>().Size = node.Attributes.Get("size", Vector3.One); break;
            case "ground": node.Bring<GroundCollider>(); break;
            default:
                throw node.Line.Error($"there is no kind of node '{node.Kind}'; expected group, panel, sprite, texture, label, button, toggle, bar, slider, scrollbar, input, dropdown, "
                    + "scroll, grid, table, drag, use, mesh, emitter, trail, line, light, camera, collider, ground, or one of +, tween, clip.");
        }
    }

    void AddMesh(TemplateNode node)
    {
        // The renderer has no mesh from here yet; AddShapes looks it up again and fills it after
        // the node is placed.
        MeshRenderer renderer = node.Bring<MeshRenderer>();
        renderer.SharedMaterial = FindAsset<Material>(node.Attributes.Text("material", "entity"), node.Attributes);
        renderer.CastsShadows = !node.Attributes.Flag("noshadow");
    }

    /// <summary>Templates that use the same part at the same height share its mesh.</summary>
    void AddShapes(TemplateNode node)
    {
        List<TemplateLine> lines = node.Line.Children.FindAll(IsShape);
        if (lines.Count == 0)
            return;
        // The world height, parents included, is rounded to one decimal, so that nodes at 1.02 and
        // 0.98 both ask for the mesh at 1.0 and can share it.
        float height = MathF.Round(node.Target.Transform.Position.Y, 1);
        node.Target.GetComponent<MeshRenderer>()!.Mesh = system.ShareMesh(lines[0], height, () =>
        {
            // Seen from the node, the ground lies as far below as the node stands above it: a
            // height of 1.2 puts it at -1.2.
            var mesh = new MeshBuilder { GroundHeight = -height };
            foreach (TemplateLine line in lines)
                AddShape(mesh, line, Matrix4x4.Identity, false);
            return mesh.Build(node.Target.Name);
        });
    }

    /// <summary>Below a mesh, "use" takes the shapes of another template into it.</summary>
    static bool IsShape(TemplateLine line) => line.Head == "use" || shapes.ContainsKey(line.Head);

    void AddShape(MeshBuilder mesh, TemplateLine line, Matrix4x4 outer, bool isFine)
    {
        var attributes = new Attributes(line);
        // A fine outer part makes the parts it uses fine as well. The compound assignment reads
        // the flag even if isFine is true already, so the word is asked for before Finish.
        isFine |= attributes.Flag("fine");
        Vector3 place = attributes.Get("pos", Vector3.Zero);
        Quaternion turn = MathEx.FromEuler(attributes.Get("rot", Vector3.Zero));
        Vector3 scale = attributes.Text("scale") is { } text
            ? ReadAxes(text) ?? throw attributes.Expected($"one or three numbers for 'scale', not '{text}'")
            : Vector3.One;
        bool isMirrored = attributes.Flag("mirror");
        (int count, Vector3 step) = ReadRepeat(attributes);
        // Picks how to draw once; the loop then calls it for each place.
        Action<Matrix4x4> add = line.Head == "use" ? PartOf(mesh, attributes, isFine) : ShapeOf(mesh, attributes, isFine);
        for (int i = 0; i < count; i++)
        {
            // Matrices apply from left to right: scale, turn, move, then the place of the
            // surrounding part. The step is added to the position, so the line's own scale and
            // rotation don't change it: "repeat=4:0.2,0,0" from x 0 stands at 0, 0.2, 0.4 and 0.6.
            Matrix4x4 own = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(place + step * i);
            add(own * outer);
            // The flip comes after the shape's own placement and before the outer one, so it
            // mirrors across the plane z = 0 of the surrounding part: a shape at z 0.3 gets a twin
            // at -0.3. Each repeat gets its twin, which makes eight shapes out of four.
            if (isMirrored)
                add(own * Matrix4x4.CreateScale(1, 1, -1) * outer);
        }
        // This has to follow the loop, because a shape reads its size and other measures while it
        // is drawn.
        attributes.Finish(line.Head);
    }

    Action<Matrix4x4> ShapeOf(MeshBuilder mesh, Attributes attributes, bool isFine)
    {
        bool isSide = attributes.Flag("side"), isCoarse = attributes.Flag("coarse");
        Color color = attributes.Get("color", Color.Grey);
        float inset = attributes.Get("inset", 0f);
        // One builder serves all the lines of a mesh, so each call sets the whole state anew;
        // otherwise settings of the shape before would carry over.
        return place =>
        {
            (mesh.Place, mesh.IsFine, mesh.IsCoarse, mesh.IsSideColored, mesh.Inset) = (place, isFine, isCoarse, isSide, inset);
            // With "side", the palette's colour of that name goes before the written one, which
            // remains the fallback.
            mesh.Color = isSide ? system.Palette.Find("side") ?? color : color;
            shapes[attributes.Line.Head](mesh, attributes);
        };
    }

    Action<Matrix4x4> PartOf(MeshBuilder mesh, Attributes attributes, bool isFine)
    {
        string name = attributes.Name() ?? throw attributes.Expected("the name of a template after 'use'");
        // A computed template has no source root and therefore no shape lines to take, so it is
        // refused here.
        TemplateLine root = system.FindSource(name)?.Root ?? throw attributes.Line.Error($"there is no template '{name}' with shapes.");
        if (open.Contains(name))
            throw attributes.Line.Error($"'{name}' would stand inside itself.");
        return place =>
        {
            // The name is open while the part's lines are drawn, so a "use" among them that leads
            // back here is caught by the check above. The entry removed at the end is this one,
            // since inner parts take theirs off first.
            open.Add(name);
            // Takes the shape lines of meshes directly below the template's root; deeper nodes are
            // left out. The shapes get the place of the "use" line, and attributes on the mesh
            // line itself, such as its position, play no part.
            foreach (TemplateLine line in root.Children.Where(child => child.Head == "mesh").SelectMany(child => child.Children).Where(IsShape))
                AddShape(mesh, line, place, isFine);
            open.RemoveAt(open.Count - 1);
        };
    }

    /// <summary>
    /// Without "repeat" the answer is one copy and no step. The count is at least 1, which AddShape
    /// relies on: a shape that was not drawn once would not have read its attributes before Finish.
    /// </summary>
    static (int Count, Vector3 Step) ReadRepeat(Attributes attributes)
    {
        if (attributes.Text("repeat") is not { } text)
            return (1, default);
        string[] parts = text.Split(':');
        if (parts.Length == 2 && int.TryParse(parts[0], out int count) && count > 0 && TextValue.Read(typeof(Vector3), parts[1]) is Vector3 step)
            return (count, step);
        throw attributes.Expected($"a number and a step like 4:0.2,0,0 for 'repeat', not '{text}'");
    }

    static Vector2[] ReadOutline(Attributes attributes)
    {
        string text = attributes.Text("points") ?? throw attributes.Expected("'points' for a prism");
        Vector2[] points = Array.ConvertAll(text.Split(';'), point =>
            TextValue.Read(typeof(Vector2), point) is Vector2 read ? read : throw attributes.Expected($"points like 0.2,0.1;0.3,0, not '{point}'"));
        return points.Length >= 3 ? points : throw attributes.Expected("at least three points");
    }

    /// <summary>
    /// A written bevel wins in either case; the fallback is 0.02, or none if the shape is fine or
    /// coarse.
    /// </summary>
    static float Bevel(MeshBuilder mesh, Attributes attributes) => attributes.Get("bevel", mesh.IsFine || mesh.IsCoarse ? 0 : 0.02f);

    /// <summary>
    /// Thicker round shapes get more sides. The bounds belong to the next step up: 0.05 gives 8
    /// sides, while exactly 0.1 gives 12.
    /// </summary>
    static int SidesOf(float radius) => radius < 0.03f ? 6 : radius < 0.1f ? 8 : radius < 0.4f ? 12 : 16;

    /// <summary>
    /// A dome takes half of these, so a radius of 0.5 means 8 rings for a sphere and 4 for a dome.
    /// </summary>
    static int RingsOf(float radius) => radius < 0.1f ? 4 : radius < 0.4f ? 6 : 8;

    static void AddEmitter(TemplateNode node)
    {
        Attributes attributes = node.Attributes;
        ParticleEmitter emitter = node.Bring<ParticleEmitter>();
        emitter.Burst = attributes.Get("burst", 0);
        emitter.Rate = attributes.Get("rate", 0f);
        // Where the component's own value is the fallback, leaving the attribute out changes
        // nothing; rate, burst and delay start from zero instead.
        emitter.Lifetime = attributes.Get("life", emitter.Lifetime);
        emitter.Duration = attributes.Get("time", emitter.Duration);
        emitter.Delay = attributes.Get("delay", 0f);
        emitter.StartSpeed = attributes.Get("speed", emitter.StartSpeed);
        emitter.StartSize = attributes.Get("size", emitter.StartSize);
        emitter.StartRotation = new(0, MathF.Tau);
        emitter.Growth = attributes.Get("grow", 1f);
        emitter.Spin = attributes.Get("turn", 0f);
        emitter.Gravity = attributes.Get("gravity", 0f);
        if (attributes.Text("shape") is { } shape)
            (emitter.Shape, emitter.ShapeSize) = ReadEmitterShape(attributes, shape);
        emitter.SpriteName = attributes.Text("sprite", emitter.SpriteName);
        // Looks at the name the emitter ended up with, so the component's preset name is checked
        // as well when the line gives none.
        if (SpriteAtlas.Default[emitter.SpriteName] == null)
            throw node.Line.Error($"there is no sprite '{emitter.SpriteName}'.");
        emitter.Ramp = ReadRamp(attributes);
        emitter.Adds = attributes.Choose("blend", false, ("add", true), ("alpha", false));
        emitter.IsFlat = attributes.Flag("flat");
        emitter.IsCarried = attributes.Flag("carried");
        emitter.Loops = attributes.Flag("loop");
        emitter.PlaysOnEnable = !attributes.Flag("still");
    }

    /// <summary>
    /// Serves emitters, trails and lines. A name that the book doesn't know is refused here, with
    /// the known ones in the message, before it reaches a component.
    /// </summary>
    static string ReadRamp(Attributes attributes)
    {
        RampBook ramps = EngineHost.Current.EffectSystem.Ramps;
        string name = attributes.Text("ramp", "");
        return name == "" || ramps.Find(name) != null ? name : throw attributes.Expected($"one of {string.Join(", ", ramps.Names)} for 'ramp', not '{name}'");
    }

    /// <summary>
    /// "dome:0.2" gives the dome with size 0.2 and "dome" alone gives size 0. An unknown shape, a
    /// bad number or a third part all fall through to the one error at the end.
    /// </summary>
    static (EmitterShape, float) ReadEmitterShape(Attributes attributes, string text)
    {
        string[] parts = text.Split(':');
        if (TextValue.Read(typeof(EmitterShape), parts[0]) is EmitterShape shape)
        {
            if (parts.Length == 1)
                return (shape, 0);
            if (parts.Length == 2 && TextValue.TryNumber(parts[1], out float size))
                return (shape, size);
        }
        throw attributes.Expected($"one of {TextValue.Describe(typeof(EmitterShape))} with a radius, like dome:0.2, not '{text}'");
    }

    static void AddTrail(TemplateNode node)
    {
        TrailRenderer trail = node.Bring<TrailRenderer>();
        trail.Time = node.Attributes.Get("time", trail.Time);
        // A single range carries both widths, Min for the start and Max for the end; its fallback
        // is made from the trail's present widths.
        FloatRange width = node.Attributes.Get("width", new FloatRange(trail.StartWidth, trail.EndWidth));
        (trail.StartWidth, trail.EndWidth) = (width.Min, width.Max);
        trail.Ramp = ReadRamp(node.Attributes);
    }

    static void AddLine(TemplateNode node)
    {
        LineRenderer line = node.Bring<LineRenderer>();
        line.Width = node.Attributes.Get("width", line.Width);
        line.Ramp = ReadRamp(node.Attributes);
        // Points are optional: without them the line has its width and ramp but is given no points
        // here.
        if (node.Attributes.Text("points") is not { } text)
            return;
        line.SetLocalPoints(Array.ConvertAll(text.Split(';'), point =>
            TextValue.Read(typeof(Vector3), point) is Vector3 read ? read : throw node.Attributes.Expected($"points like 0,0,0;1,0,0, not '{point}'")));
    }

    static void AddLight(TemplateNode node)
    {
        Attributes attributes = node.Attributes;
        Light light = node.Bring<Light>();
        light.Kind = attributes.Flag("sun") ? LightKind.Directional : LightKind.Point;
        light.Range = attributes.Get("range", light.Range);
        light.Color = attributes.Get("color", Color.White);
        light.Intensity = attributes.Get("power", 1f);
        light.Shadows = attributes.Flag("shadows") ? LightShadows.Soft : LightShadows.None;
    }

    void AddCamera(TemplateNode node)
    {
        Attributes attributes = node.Attributes;
        Camera camera = node.Bring<Camera>();
        camera.FieldOfView = attributes.Get("fov", camera.FieldOfView);
        // This comes first because the fallbacks for layers, near, far and pointer below depend on
        // whether the camera is flat.
        if (attributes.Find<float>("ortho") is { } size)
            (camera.Orthographic, camera.OrthographicSize) = (true, size);
        // Unless it says otherwise, a flat camera is that of the interface, and all others show the world and leave the pointer alone.
        int flat = 1 << (system.Layers.Find("interface") ?? 1);
        camera.CullingMask = ReadLayers(attributes, "draws", camera.Orthographic ? flat : camera.CullingMask & ~flat);
        // Goes by the layers actually drawn: a flat camera whose "draws" leaves out the interface
        // layer is treated like a world camera from here on.
        bool isInterface = camera.Orthographic && (camera.CullingMask & flat) != 0;
        // A negative near plane lets the interface camera show what lies behind its own position
        // as well as in front.
        camera.Near = attributes.Get("near", isInterface ? -InterfaceReach : camera.Near);
        camera.Far = attributes.Get("far", isInterface ? InterfaceReach : camera.Far);
        camera.Depth = attributes.Get("order", 0f);
        camera.EventMask = ReadLayers(attributes, "hears", isInterface ? camera.CullingMask : 0);
        string clear = attributes.Text("clear", "000000");
        // Anything but the two words counts as a colour and is parsed below, so a misspelt word
        // ends in the error there.
        camera.Clear = clear switch { "depth" => CameraClear.Depth, "nothing" => CameraClear.Nothing, _ => CameraClear.ColorAndDepth };
        if (camera.Clear == CameraClear.ColorAndDepth)
            camera.ClearColor = TextValue.ReadColor(clear) ?? throw attributes.Expected($"a colour, depth or nothing for 'clear', not '{clear}'");
    }

    /// <summary>
    /// Sets one bit per named layer: layers 1 and 5 give 2 + 32 = 34. The fallback is a finished
    /// mask and is returned as it is.
    /// </summary>
    int ReadLayers(Attributes attributes, string name, int fallback)
    {
        if (attributes.Text(name) is not { } text)
            return fallback;
        int mask = 0;
        foreach (string layer in text.Split(';'))
            mask |= 1 << (system.Layers.Find(layer) ?? throw attributes.Expected($"names of layers for '{name}', not '{layer}'"));
        return mask;
    }
}
