/*
 * Gives components their field values once a tree of nodes stands: first those written in template
 * lines, then what is found around the component by name or class, and last what the default
 * layout makes. AddValues collects lines while the tree is built; Bind, called after that, writes
 * them, marks those fields as settled and hands the rest to Fill, FillList and Generate. Generate
 * binds the nodes that it gets from the layout, so the work recurses. The name searches share one
 * index, built on first use and dropped by TreeChanged, which has to be called when nodes are
 * added.
 */
using System.Reflection;

namespace Engine;

/// <summary>Fills the fields of components from their template, by the rules that <see cref="Fill"/> lists.</summary>
internal sealed class TemplateBinder(TemplateBuilder builder)
{
    /// <summary>
    /// A field of one of these types, or of a type derived from one, is looked for by class on the
    /// component's own object alone; a UIGrid field counts too, through UILayout.
    /// </summary>
    static readonly Type[] ownParts =
        [typeof(UIPanel), typeof(UIScrollView), typeof(UILayout), typeof(UIToggle), typeof(ClipPlayer), typeof(Tween), typeof(Collider), typeof(Camera)];
    static readonly string[] notifications =
        ["OnHover", "OnPress", "OnClick", "OnDoubleClick", "OnSelect", "OnDragStart", "OnDrag", "OnDragOver", "OnDragOut", "OnDragEnd", "OnDrop", "OnScroll"];

    readonly List<(SceneComponent Component, TemplateLine Line)> written = [];
    /// <summary>
    /// Fields that a template line wrote. Binding passes over them whatever their value, so a line
    /// has the last word over names and classes.
    /// </summary>
    readonly HashSet<(SceneComponent, TemplateField)> settled = [];
    readonly List<string> generated = [];
    readonly DefaultLayout layout = new(builder);
    NodeNames? names;

    /// <summary>Fields that the default layout filled, as "Class.field".</summary>
    public IReadOnlyList<string> Generated => generated;

    /// <summary>The values of a component's line; they are read when the tree is complete.</summary>
    public void AddValues(SceneComponent component, TemplateLine line) => written.Add((component, line));

    /// <summary>The tree has new nodes.</summary>
    public void TreeChanged() => names = null;

    public void Bind(SceneObject root)
    {
        var reader = new ComponentValues(this);
        foreach ((SceneComponent component, TemplateLine line) in written)
            foreach (TemplateField field in reader.Write(component, line))
                settled.Add((component, field));
        Bind(root.GetComponentsInChildren<SceneComponent>(true));
    }

    /// <summary>The node that a line names; "." is the own one.</summary>
    public SceneObject FindNode(SceneComponent from, string path, TemplateLine line)
    {
        // The search starts below the component's node and widens upwards one parent at a time, so
        // a near match wins over one elsewhere in the tree.
        Transform? found = path == "." ? from.Transform : NamesAround(from).FindNearest(from.Transform, path);
        return found != null ? found.SceneObject : throw line.Error($"there is no node '{path}' in '{from.Transform.Root.Name}'.");
    }

    /// <summary>A clip by its name, with or without "clip" before it; those of the nearest player count first.</summary>
    public static Clip? FindClip(SceneComponent from, string name)
    {
        name = TemplateField.Normalize(name);
        // A normalized 'clipopen' is compared both as 'clipopen' and as 'open'.
        string shortName = name.StartsWith("clip") ? name[4..] : name;
        ClipPlayer? nearest = from.GetComponentInParent<ClipPlayer>(true);
        foreach (ClipPlayer player in from.Transform.Root.GetComponentsInChildren<ClipPlayer>(true).OrderBy(player => player != nearest))
            foreach (ClipState state in player.States)
                if (TemplateField.Normalize(state.Name) is { } own && (own == name || own == shortName))
                    return state.Clip;
        return null;
    }

    /// <summary>The component of that type on the object, the object itself or its transform.</summary>
    public static object? Pick(SceneObject node, Type type)
    {
        if (type == typeof(SceneObject))
            return node;
        foreach (SceneComponent component in node.Components)
            if (type.IsInstanceOfType(component))
                return component;
        return null;
    }

    /// <summary>A method named as CLASS.Method, of the nearest component of that class on the node or above it.</summary>
    public void AddHandler(SceneComponent source, string attribute, string name, TemplateLine line)
    {
        // The last dot counts: 'Game.Shop.Open' gives the class 'Game.Shop' and the method 'Open'.
        // No dot (-1) and a dot at the start (0) are both refused.
        int dot = name.LastIndexOf('.');
        if (dot <= 0)
            throw line.Error($"expected CLASS.Method for '{attribute}', not '{name}'.");
        Type type = ComponentTypes.Find(name[..dot], line);
        string method = name[(dot + 1)..];
        SceneComponent? target = FindAbove(source, type, true);
        if (target == null)
            throw line.Error($"there is no {type.Name} on '{source.Name}' or above it.");
        if (!HasMethod(type, method))
            throw line.Error($"{type.Name} has no method '{method}' with at most one parameter.");
        // A handler for such a method on the source's own object would call it a second time; on
        // an object further up it is allowed.
        if (ReferenceEquals(target.SceneObject, source.SceneObject) && Array.IndexOf(notifications, method) >= 0)
            throw line.Error($"{name} is called without a handler already.");
        (source.TemplateHandlers ??= []).Add(new(attribute, target, method));
    }

    public static bool HasMethod(Type type, string name)
    {
        // Reflection leaves out private methods of base classes, so each level is asked for its
        // own. The walk ends before SceneComponent, whose methods don't count, and one fitting
        // overload is enough.
        for (Type? level = type; level != null && level != typeof(SceneComponent); level = level.BaseType)
            foreach (MethodInfo method in level.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (method.Name == name && method.GetParameters().Length <= 1)
                    return true;
        return false;
    }

    /// <summary>The default layout comes last, so that it adds nothing that the template has.</summary>
    void Bind(SceneComponent[] components)
    {
        // Two passes, since nodes that the layout adds for one field could otherwise be found by
        // the searches of components that come later.
        var missing = new List<(SceneComponent Component, TemplateField Field)>();
        foreach (SceneComponent component in components)
            foreach (TemplateField field in TemplateField.Of(component.GetType()))
                if (!settled.Contains((component, field)) && !Fill(component, field))
                    missing.Add((component, field));
        foreach ((SceneComponent component, TemplateField field) in missing)
            Generate(component, field);
    }

    /// <summary>
    /// In this order: a node or a clip of the field's name; a component of its class around; what the field says itself; nothing,
    /// if that is allowed. False means that none of these served.
    /// </summary>
    bool Fill(SceneComponent component, TemplateField field)
    {
        if (field.Info.GetValue(component) is EngineObject { IsGone: false })
            return true;
        Type type = field.Type;
        if (field.ElementType is { } element)
            return FillList(component, field, element);
        if (!IsReference(type))
            return true;
        // Assets are not looked for in the tree, so without a line they go to the layout unless
        // optional. For the rest, a name below beats a class around.
        object? value = type == typeof(Clip) ? FindClip(component, field.Name)
            : typeof(Asset).IsAssignableFrom(type) ? null
            : FindByName(component, field.Name, type) ?? FindByClass(component, type);
        if (value != null)
            field.Info.SetValue(component, value);
        return value != null || field.IsOptional;
    }

    static bool IsReference(Type type) => type.IsInterface || typeof(EngineObject).IsAssignableFrom(type);

    object? FindByName(SceneComponent component, string name, Type type)
    {
        // Nodes come level by level, and one without the wanted type is passed over for the next
        // of that name. FindBelow doesn't normalize the name, so it must come in that form.
        foreach (Transform node in NamesAround(component).FindBelow(component.Transform, name))
            if (Pick(node.SceneObject, type) is { } found)
                return found;
        return null;
    }

    static object? FindByClass(SceneComponent component, Type type)
    {
        if (Array.Exists(ownParts, part => part.IsAssignableFrom(type)))
            return Pick(component.SceneObject, type);
        // The engine's other types are not guessed by class: a UILabel field has to be found by
        // name.
        if (type.Assembly == typeof(SceneComponent).Assembly)
            return null;
        SceneComponent? above = FindAbove(component, type, false);
        if (above != null)
            return above;
        // Downwards the class has to be unambiguous: a single match is taken, while two give null.
        SceneComponent[] below = Array.FindAll(component.GetComponentsInChildren<SceneComponent>(true), other =>
            type.IsInstanceOfType(other) && !ReferenceEquals(other, component));
        return below.Length == 1 ? below[0] : null;
    }

    static SceneComponent? FindAbove(SceneComponent component, Type type, bool includeItself)
    {
        for (Transform? above = component.Transform; above != null; above = above.Parent)
            foreach (SceneComponent other in above.SceneObject.Components)
                if (type.IsInstanceOfType(other) && (includeItself || !ReferenceEquals(other, component)))
                    return other;
        return null;
    }

    /// <summary>Nodes called name0, name1 and so on, or the children of the node of that name. Lists are never missing.</summary>
    bool FillList(SceneComponent component, TemplateField field, Type element)
    {
        var items = new List<object?>();
        // The count of items is the next number: 'step0' and 'step1' make two items, and the first
        // gap ends the search, so 'step3' is not reached without 'step2'.
        if (element == typeof(Clip))
            for (Clip? clip = FindClip(component, field.Name + "0"); clip != null; clip = FindClip(component, field.Name + items.Count))
                items.Add(clip);
        else if (IsReference(element) && !typeof(Asset).IsAssignableFrom(element))
        {
            while (FindByName(component, field.Name + items.Count, element) is { } found)
                items.Add(found);
            Transform? parent = NamesAround(component).FindBelow(component.Transform, field.Name).FirstOrDefault();
            if (items.Count == 0 && parent != null)
                foreach (Transform child in parent)
                    if (Pick(child.SceneObject, element) is { } found)
                        items.Add(found);
        }
        // With nothing found, a list that the component already holds stays, and null becomes an
        // empty list.
        if (items.Count > 0 || field.Info.GetValue(component) == null)
            field.Info.SetValue(component, TemplateField.MakeList(field.Type, items));
        return true;
    }

    void Generate(SceneComponent component, TemplateField field)
    {
        // Asked again, because what was made for an earlier missing field may have brought the
        // component by now; both fields then share it.
        if (typeof(SceneComponent).IsAssignableFrom(field.Type) && FindByClass(component, field.Type) is { } known)
        {
            field.Info.SetValue(component, known);
            return;
        }
        generated.Add($"{component.GetType().Name}.{field.Info.Name}");
        object? value = layout.Make(component, field, out SceneObject? node);
        if (value != null)
            field.Info.SetValue(component, value);
        if (node != null)
            Bind(node.GetComponentsInChildren<SceneComponent>(true));
    }

    /// <summary>
    /// The index covers the whole tree of the component that asks first, so components bound
    /// together must share one root.
    /// </summary>
    NodeNames NamesAround(SceneComponent component) => names ??= new(component.Transform.Root);
}
