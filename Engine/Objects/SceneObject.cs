namespace Engine;

/// <summary>A node of a scene or of a template: a transform and further components.</summary>
public sealed class SceneObject : EngineObject
{
    static int openTemplates;

    readonly List<SceneComponent> components = [];
    (string? Format, long First, long Second) numbering;

    public SceneObject(string name, params Type[] components) : this(name)
    {
        Transform.MoveTo(null, openTemplates > 0);
        UpdateActivity();
        foreach (Type type in components)
            AddComponent(type);
    }

    SceneObject(string name)
    {
        Name = name;
        Transform = new Transform { SceneObject = this };
        components.Add(Transform);
    }

    public override string Name
    {
        get
        {
            if (numbering.Format != null)
                Name = string.Format(numbering.Format, base.Name, numbering.First, numbering.Second);
            return base.Name;
        }
        set
        {
            base.Name = value;
            numbering = default;
        }
    }

    /// <summary>0 is hidden from all cameras, 1 the layer of everything that says nothing else.</summary>
    public int Layer
    {
        get;
        set
        {
            if (field != value)
                EngineHost.Current.PhysicsSystem.AreLayersStale = true;
            field = value;
        }
    } = 1;

    public bool IsStatic { get; set; }
    public bool ActiveSelf { get; private set; } = true;
    public bool ActiveInHierarchy { get; private set; }

    /// <summary>Whether it stands outside every scene, to be cloned.</summary>
    public bool IsTemplate { get; internal set; } = true;
    public Transform Transform { get; }

    internal List<SceneComponent> Components => components;

    /// <summary>A name of a stem, {0}, and numbers. It is put together only if somebody reads it: most short-lived objects go unread.</summary>
    public void SetNumberedName(string format, string stem, long first, long second = 0)
    {
        Name = stem;
        numbering = (format, first, second);
    }

    /// <summary>The hooks of everything that this activates or deactivates run inside the call.</summary>
    public void SetActive(bool active)
    {
        ActiveSelf = active;
        UpdateActivity();
    }

    public T AddComponent<T>() where T : SceneComponent => (T)AddComponent(typeof(T));

    public SceneComponent AddComponent(Type type)
    {
        if (type == typeof(Transform))
            return Transform;
        SceneComponent component = Attach(type);
        component.IsGone = IsGone;
        if (ActiveInHierarchy)
            component.Appear();
        return component;
    }

    public T? GetComponent<T>() where T : class
    {
        foreach (SceneComponent component in components)
            if (component is T found && Counts(component))
                return found;
        return null;
    }

    /// <summary>Finds a component by the name of its class or of a base class.</summary>
    public SceneComponent? GetComponent(string typeName)
    {
        foreach (SceneComponent component in components)
            for (Type? type = component.GetType(); type != null; type = type.BaseType)
                if (type.Name == typeName && Counts(component))
                    return component;
        return null;
    }

    public T[] GetComponents<T>() where T : class
    {
        var found = new List<T>();
        GetComponents(found);
        return found.ToArray();
    }

    public void GetComponents<T>(List<T> into) where T : class
    {
        into.Clear();
        AddComponents(into);
    }

    /// <summary>The first in tree order, this object's own ones first.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class
    {
        if (GetComponent<T>() is { } own)
            return own;
        foreach (Transform child in Transform)
        {
            if (!includeInactive && !child.SceneObject.ActiveSelf)
                continue;
            if (child.SceneObject.GetComponentInChildren<T>(includeInactive) is { } found)
                return found;
        }
        return null;
    }

    public T[] GetComponentsInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        GetComponentsInChildren(found, includeInactive);
        return found.ToArray();
    }

    /// <summary>All in tree order, this object's own ones first; it counts in every case, those below by their own flags.</summary>
    public void GetComponentsInChildren<T>(List<T> into, bool includeInactive = false) where T : class
    {
        into.Clear();
        AddComponentsInChildren(into, includeInactive);
    }

    /// <summary>The nearest, this object's own one first.</summary>
    public T? GetComponentInParent<T>(bool includeInactive = false) where T : class
    {
        if (GetComponent<T>() is { } own)
            return own;
        for (Transform? above = Transform.Parent; above != null && (includeInactive || above.SceneObject.ActiveSelf); above = above.Parent)
            if (above.SceneObject.GetComponent<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>Calls the method of that name on every component; an inactive object takes no messages.</summary>
    public void Send(string message) => Send(message, default(NoValue));

    public void Send<TValue>(string message, TValue value)
    {
        if (IsGone || !ActiveInHierarchy)
            return;
        List<SceneComponent> receivers = ComponentLists.Take();
        receivers.AddRange(components);
        foreach (SceneComponent receiver in receivers)
            if (Counts(receiver))
                Messages.Call(receiver, message, value);
        ComponentLists.GiveBack(receivers);
    }

    /// <summary>A copy at the root of the active scene; its hooks have run.</summary>
    public static SceneObject Clone(SceneObject template) => Clone(template, null, false);

    /// <summary>Without <paramref name="keepWorld"/> the template's local place counts below the new parent.</summary>
    public static SceneObject Clone(SceneObject template, Transform? parent, bool keepWorld)
    {
        SceneObject copy = Cloner.Copy(template);
        copy.Transform.MoveTo(parent, openTemplates > 0);
        if (keepWorld)
            copy.Transform.SetWorld(template.Transform.Position, template.Transform.Rotation, template.Transform.WorldScale);
        copy.UpdateActivity();
        return copy;
    }

    public static SceneObject Clone(SceneObject template, Vector3 position, Quaternion rotation, Transform? parent = null)
    {
        SceneObject copy = Cloner.Copy(template);
        copy.Transform.MoveTo(parent, openTemplates > 0);
        copy.Transform.Position = position;
        copy.Transform.Rotation = rotation;
        copy.UpdateActivity();
        return copy;
    }

    public static T Clone<T>(T component, Transform? parent, bool keepWorld) where T : SceneComponent
    {
        if (component == null)
            throw new ArgumentException("There is nothing to clone: the component is null or destroyed.");
        int place = component.SceneObject.components.FindAll(c => !c.IsGone).IndexOf(component);
        return (T)Clone(component.SceneObject, parent, keepWorld).components[place];
    }

    /// <summary>From this call on the target and all below it equal <c>null</c>; their last hooks run later in the frame.</summary>
    public static void Destroy(EngineObject? target)
    {
        if (target != null)
            EngineHost.Current.ObjectSystem.Destroy(target);
    }

    /// <summary>Destroys inside the call.</summary>
    public static void DestroyNow(EngineObject? target)
    {
        if (!ReferenceEquals(target, null))
            EngineHost.Current.ObjectSystem.DestroyNow(target);
    }

    /// <summary>The object, or the root above it, outlives the change of scenes with everything below it.</summary>
    public static void KeepOverScenes(SceneObject root) => EngineHost.Current.ObjectSystem.Keep(root.Transform.Root.SceneObject);

    /// <summary>Finds an active object by name anywhere, or by its path from a root.</summary>
    public static SceneObject? Find(string nameOrPath) => EngineHost.Current.ObjectSystem.Find(nameOrPath);

    public static T? FindFirst<T>() where T : class
    {
        foreach (SceneObject root in EngineHost.Current.ObjectSystem.AllRoots())
            if (root.ActiveSelf && root.GetComponentInChildren<T>() is { } found)
                return found;
        return null;
    }

    public static T[] FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (SceneObject root in EngineHost.Current.ObjectSystem.AllRoots())
            if (includeInactive || root.ActiveSelf)
                root.AddComponentsInChildren(found, includeInactive);
        return found.ToArray();
    }

    /// <summary>Runs a function whose new objects are templates: outside every scene, without hooks.</summary>
    internal static T BuildTemplate<T>(Func<T> build)
    {
        openTemplates++;
        try
        {
            return build();
        }
        finally
        {
            openTemplates--;
        }
    }

    /// <summary>The copy is prepared before its first hook runs and its anchors settle.</summary>
    internal static SceneObject Clone(SceneObject template, Transform? parent, Action<SceneObject> prepare)
    {
        SceneObject copy = Cloner.Copy(template);
        prepare(copy);
        copy.Transform.MoveTo(parent, openTemplates > 0);
        copy.UpdateActivity();
        return copy;
    }

    /// <summary>An object without a place, on which no hook has run.</summary>
    internal static SceneObject CreateLoose(string name) => new(name);

    /// <summary>Adds a component without running its hooks.</summary>
    internal SceneComponent Attach(Type type)
    {
        var component = (SceneComponent)Activator.CreateInstance(type, true)!;
        component.SceneObject = this;
        components.Add(component);
        return component;
    }

    internal void SetOwnFlag(bool active) => ActiveSelf = active;

    /// <summary>Makes the tree as active as its flags and its place say. All hooks run inside.</summary>
    internal void UpdateActivity()
    {
        if (ShouldBeActive == ActiveInHierarchy)
            return;
        List<SceneComponent> changed = ComponentLists.Take();
        if (ShouldBeActive)
        {
            Activate(changed);
            Appear(changed);
        }
        else
        {
            Deactivate(changed);
            Vanish(changed);
        }
        ComponentLists.GiveBack(changed);
    }

    /// <summary>Activates several trees as if they were one.</summary>
    internal static void ActivateTogether(List<SceneObject> roots)
    {
        List<SceneComponent> changed = ComponentLists.Take();
        foreach (SceneObject root in roots)
            if (root.ShouldBeActive && !root.ActiveInHierarchy)
                root.Activate(changed);
        Appear(changed);
        ComponentLists.GiveBack(changed);
    }

    internal void AddTree(List<SceneComponent> into)
    {
        into.AddRange(components);
        for (int i = 0; i < Transform.ChildCount; i++)
            Transform.GetChild(i).SceneObject.AddTree(into);
    }

    bool ShouldBeActive => ActiveSelf && !IsTemplate && (ReferenceEquals(Transform.Parent, null) || Transform.Parent.SceneObject.ActiveInHierarchy);

    void Activate(List<SceneComponent> changed)
    {
        ActiveInHierarchy = true;
        changed.AddRange(components);
        for (int i = 0; i < Transform.ChildCount; i++)
        {
            SceneObject child = Transform.GetChild(i).SceneObject;
            if (child.ActiveSelf && !child.ActiveInHierarchy)
                child.Activate(changed);
        }
    }

    void Deactivate(List<SceneComponent> changed)
    {
        ActiveInHierarchy = false;
        changed.AddRange(components);
        for (int i = 0; i < Transform.ChildCount; i++)
        {
            SceneObject child = Transform.GetChild(i).SceneObject;
            if (child.ActiveInHierarchy)
                child.Deactivate(changed);
        }
    }

    /// <summary>All are created before the first is enabled, whatever the hooks do to the tree meanwhile.</summary>
    static void Appear(List<SceneComponent> components)
    {
        foreach (SceneComponent component in components)
            component.IsAppearing = true;
        foreach (SceneComponent component in components)
            component.Create();
        foreach (SceneComponent component in components)
        {
            component.IsAppearing = false;
            component.UpdateActivity();
        }
    }

    static void Vanish(List<SceneComponent> components)
    {
        for (int i = components.Count - 1; i >= 0; i--)
        {
            if (!components[i].SceneObject.ActiveInHierarchy)
                components[i].EndRoutines();
            components[i].UpdateActivity();
            if (!components[i].SceneObject.ActiveInHierarchy)
                components[i].WhenHidden();
        }
    }

    /// <summary>Destroyed components are left out, unless the whole object goes: its last hooks still use the others.</summary>
    bool Counts(SceneComponent component) => !component.IsGone || IsGone;

    void AddComponents<T>(List<T> into) where T : class
    {
        foreach (SceneComponent component in components)
            if (component is T found && Counts(component))
                into.Add(found);
    }

    void AddComponentsInChildren<T>(List<T> into, bool includeInactive) where T : class
    {
        AddComponents(into);
        foreach (Transform child in Transform)
            if (includeInactive || child.SceneObject.ActiveSelf)
                child.SceneObject.AddComponentsInChildren(into, includeInactive);
    }
}
