/*
 * Turns the lines of a template into a tree of scene objects. Build starts at the root, and
 * AddNode, BuildNode and AddChildren call one another down the tree, with AddUse putting in other
 * templates on the way. Work that must wait goes into a queue, which Settle empties; after Build,
 * the caller has to call Bind, or clips and tween handlers stay in that queue. The list of open
 * template names is a stack that AddUse extends and shortens as it enters and leaves a template.
 */
namespace Engine;

/// <summary>Builds the tree of one template. What needs the whole tree, such as names of nodes, waits for <see cref="Bind"/>.</summary>
internal sealed partial class TemplateBuilder(TemplateSystem system)
{
    /// <summary>
    /// Runs in the order of entry. An action may add further ones, since Settle goes on until the
    /// queue is empty.
    /// </summary>
    readonly Queue<Action> later = [];
    /// <summary>
    /// Build puts its own template in first and leaves it there, so nodes added later through
    /// AddLine can't use that template either.
    /// </summary>
    readonly List<string> open = [];

    /// <summary>Fields that the default layout filled, as "Class.field".</summary>
    public IReadOnlyList<string> Generated => Binder.Generated;

    /// <summary>
    /// Made on first use because it needs this builder, which a field initializer may not refer to.
    /// </summary>
    TemplateBinder Binder => field ??= new(this);

    public SceneObject Build(TemplateLine root)
    {
        // The family is laid in first, so name, kind and children below come from the extended
        // root.
        root = TemplateFamily.Extend(system, root);
        string name = new Attributes(root).Name() ?? throw root.Error($"expected a name after '{root.Head}'.");
        open.Add(name);
        string layer = root.Head is "view" or "part" ? "interface" : "world";
        return AddNode(root, RootKind(root), name, null, system.Layers.Find(layer) ?? 1);
    }

    /// <summary>Settles names, clips, handlers and the fields of components.</summary>
    public void Bind(SceneObject root)
    {
        // The queue goes first: its actions still add clip players and hand handlers to the
        // binder, which then binds the finished tree.
        Settle();
        Binder.Bind(root);
    }

    /// <summary>Adds a node that no file has, written as a line.</summary>
    public SceneObject AddLine(SceneObject parent, TemplateLine source, string text)
    {
        // The new line takes over file and number of the source line, so an error in it points to
        // a place that exists.
        SceneObject added = AddNode(TemplateReader.ReadLine(source.File, source.Number, text), parent);
        Binder.TreeChanged();
        // Settles at once, so the caller gets a node whose clips and handlers are already done.
        Settle();
        return added;
    }

    void Settle()
    {
        while (later.TryDequeue(out Action? settle))
            settle();
    }

    /// <summary>A template whose root is a control itself says so by <c>kind=</c>.</summary>
    static string RootKind(TemplateLine root) => new Attributes(root).Text("kind") ?? root.Head switch
    {
        "view" => "panel",
        "part" or "model" or "effect" or "scene" => "group",
        _ => throw root.Error($"expected view, part, model, effect or scene, not '{root.Head}'."),
    };

    SceneObject AddNode(TemplateLine line, SceneObject parent)
    {
        if (line.Head == "use")
            return AddUse(line, parent);
        return AddNode(line, line.Head, new Attributes(line).Name(), parent, parent.Layer);
    }

    /// <summary>
    /// Turns any other failure into an error that names the line. A TemplateException passes
    /// through the nested calls unchanged, so the message keeps the innermost line and not that of
    /// some parent.
    /// </summary>
    SceneObject AddNode(TemplateLine line, string kind, string? name, SceneObject? parent, int layer)
    {
        try
        {
            return BuildNode(line, kind, name, parent, layer);
        }
        catch (Exception error) when (error is not TemplateException)
        {
            throw line.Error($"the {kind} can't be built: {error.GetBaseException().Message}");
        }
    }

    SceneObject BuildNode(TemplateLine line, string kind, string? name, SceneObject? parent, int layer)
    {
        var node = new TemplateNode(line, kind, name);
        // The result is dropped because the name came in as a parameter, which AddUse may have
        // chosen. The read still has to happen before Finish, as has that of "kind" below.
        node.Attributes.Name();
        SceneObject target = node.Target;
        if (parent != null)
            target.Transform.SetParent(parent.Transform, false);
        // Children start from their parent's layer, so one "layer" holds for the whole branch
        // until a node names another.
        target.Layer = ReadLayer(node.Attributes, layer);
        if (line.Head != kind)
            node.Attributes.Text("kind");
        AddKind(node);
        node.AddClasses();
        Place(node);
        node.Attributes.Finish(kind);
        // Shapes come after Place, because their mesh depends on the node's final height.
        if (kind == "mesh")
            AddShapes(node);
        AddChildren(node.Target, line.Children);
        return target;
    }

    void AddChildren(SceneObject target, List<TemplateLine> lines)
    {
        // Holds the components already claimed by a "+" line of this node, so that the next line
        // for the same class doesn't write over them.
        var written = new HashSet<SceneComponent>();
        foreach (TemplateLine line in lines)
        {
            if (line.Head == "+")
                AddComponent(target, line, written);
            else if (line.Head == "tween")
                AddTween(target, line);
            else if (line.Head == "clip")
                continue;
            else if (line.Head == "use" && target.GetComponent<MeshRenderer>() != null)
                continue;
            else if (!shapes.ContainsKey(line.Head))
                AddNode(line, target);
            else if (target.GetComponent<MeshRenderer>() == null)
                throw line.Error($"a {line.Head} is a shape: it has to stand below a mesh.");
        }
        // One action takes all clips of the node together, once the nodes and components they
        // refer to exist.
        if (lines.Exists(line => line.Head == "clip"))
            later.Enqueue(() => AddClips(target, lines.FindAll(line => line.Head == "clip")));
    }

    /// <summary>A second line for the same class means a second component.</summary>
    void AddComponent(SceneObject target, TemplateLine line, HashSet<SceneComponent> written)
    {
        if (line.Words.Count == 0 || line.Words[0].Value != null)
            throw line.Error("expected the name of a class after '+'.");
        Type type = ComponentTypes.Find(line.Words[0].Name, line);
        // Takes the first component of the class, or of one derived from it, that no line has
        // claimed. If the kind has brought one, the first "+" line fills it and a second line adds
        // another.
        SceneComponent? component = target.Components.Find(part => type.IsInstanceOfType(part) && !written.Contains(part));
        if (component == null)
            component = target.AddComponent(type);
        written.Add(component);
        Binder.AddValues(component, line);
    }

    /// <summary>
    /// The other template's tree stands here as if it were written here; what the line and those below it write goes over
    /// what that has under the same name.
    /// </summary>
    SceneObject AddUse(TemplateLine line, SceneObject parent)
    {
        if (line.Words.Count == 0 || line.Words[0].Value != null)
            throw line.Error("expected the name of a template after 'use'.");
        string used = line.Words[0].Name;
        if (open.Contains(used))
            throw line.Error($"'{used}' would stand inside itself.");
        TemplateSource source = system.FindSource(used) ?? throw line.Error($"there is no template '{used}'.");
        // Without the template's name, the line reads like that of an ordinary node: "use button
        // ok" names the node "ok", and "use button" falls back to "button".
        TemplateLine own = line with { Words = line.Words[1..] };
        string name = new Attributes(own).Name() ?? used;
        open.Add(used);
        // A source without a root is a computed template, which is cloned below instead of being
        // built from lines.
        TemplateLine? root = source.Root == null ? null : TemplateFamily.Extend(system, source.Root);
        SceneObject built = root != null
            ? AddNode(Merge(own, root), RootKind(root), name, parent, parent.Layer)
            : AddCopy(own, system.Find(used)!, name, parent);
        // Nested uses have removed their own names by now, so the last entry is the one added
        // above.
        open.RemoveAt(open.Count - 1);
        return built;
    }

    static TemplateLine Merge(TemplateLine own, TemplateLine root)
    {
        // Overlay gets the name on one side only. If the using line has none, the root's first
        // word goes in front of its words: "use lamp pos=1,0,0" becomes "lamp pos=1,0,0" over a
        // root that has lost its "lamp".
        bool hasName = new Attributes(own).Name() != null;
        return TemplateFamily.Overlay(hasName ? own : own with { Words = [root.Words[0], .. own.Words] }, root with { Words = root.Words[1..] });
    }

    /// <summary>A template that was computed has no text to build anew.</summary>
    SceneObject AddCopy(TemplateLine line, SceneObject template, string name, SceneObject parent)
    {
        SceneObject copy = SceneObject.Clone(template, parent.Transform, false);
        copy.Name = name;
        var attributes = new Attributes(line);
        attributes.Name();
        // The copy accepts a name and what PlaceTransform reads, since its components are already
        // made; the child lines can still add to it.
        PlaceTransform(copy, attributes);
        attributes.Finish("a computed template");
        AddChildren(copy, line.Children);
        return copy;
    }

    static void CheckSprite(UISprite sprite, TemplateLine line)
    {
        if (sprite.SpriteName != "" && sprite.Sprite == null)
            throw line.Error($"there is no sprite '{sprite.SpriteName}'.");
    }

    /// <summary>
    /// A missing asset ends the build with an error at the line, so callers needn't check for null.
    /// </summary>
    T FindAsset<T>(string name, Attributes attributes) where T : Asset
    {
        EngineObject? found = EngineHost.Current.StorageSystem.Load(name, typeof(T));
        return found != null ? (T)found : throw attributes.Line.Error($"there is no {typeof(T).Name} '{name}'.");
    }

    int ReadLayer(Attributes attributes, int inherited)
    {
        if (attributes.Text("layer") is not { } name)
            return inherited;
        return system.Layers.Find(name) ?? throw attributes.Expected($"{string.Join(", ", system.Layers.Names)} for 'layer', not '{name}'");
    }

    static void PlaceTransform(SceneObject target, Attributes attributes)
    {
        if (attributes.Flag("off"))
            target.SetActive(false);
        // Adds the mark but doesn't take it away: a copy of a static template stays static without
        // the word.
        target.IsStatic |= attributes.Flag("static");
        Transform transform = target.Transform;
        // Position, rotation and scale change only where written, so a cloned template keeps its
        // own values for the rest.
        if (attributes.Find<Vector3>("pos") is { } position)
            transform.LocalPosition = position;
        if (attributes.Find<Vector3>("rot") is { } angles)
            transform.LocalEulerAngles = angles;
        if (attributes.Text("scale") is { } scale)
            transform.LocalScale = TextValue.ReadNumbers(scale) switch
            {
                [var all] => new(all),
                [var x, var y, var z] => new(x, y, z),
                _ => throw attributes.Expected($"one or three numbers for 'scale', not '{scale}'"),
            };
    }
}
