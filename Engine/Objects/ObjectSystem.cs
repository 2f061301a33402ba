/*
 * Keeps the root transforms in two lists, those that end with the scene and those that outlast it,
 * and the components to visit for each per-frame hook. Include and Exclude fill these lists by
 * hook flags, and the Run methods go through them. Destruction has two steps: marking makes an
 * object equal null at once, and releasing runs its last hooks and takes it out of the tree.
 * Destroy marks and queues, EmptyQueue releases what is queued, and DestroyNow does both.
 */
namespace Engine;

/// <summary>The objects of the running scenes, their per-frame hooks and their end.</summary>
internal sealed class ObjectSystem
{
    const int MostLateRoots = 1000;

    readonly List<Transform> sceneRoots = [], keptRoots = [];
    readonly List<EngineObject> doomed = [];
    readonly ActiveList<SceneComponent> firstUpdates = new(), fixedUpdates = new(), updates = new(), lateUpdates = new(), debugGuis = new();

    /// <summary>
    /// A new list at each call, so callers may destroy or add roots while going through it.
    /// </summary>
    public IReadOnlyList<SceneObject> SceneRoots => sceneRoots.FindAll(root => !root.IsGone).ConvertAll(root => root.SceneObject);

    /// <summary>
    /// Evaluated lazily over the live lists, so roots must not be added or removed during the
    /// enumeration. Kept roots come first.
    /// </summary>
    public IEnumerable<SceneObject> AllRoots() =>
        keptRoots.Concat(sceneRoots).Where(root => !root.IsGone).Select(root => root.SceneObject);

    /// <summary>
    /// Gives out the live list, not a copy; a root that is in neither list counts as one of the
    /// scene.
    /// </summary>
    public List<Transform> RootsAround(Transform root) => IsKept(root) ? keptRoots : sceneRoots;

    public bool IsKept(Transform root) => keptRoots.Count > 0 && keptRoots.Contains(root);

    public void AddRoot(Transform root, bool isKept) => (isKept ? keptRoots : sceneRoots).Add(root);

    public void Keep(SceneObject root)
    {
        // Does nothing for an object that isn't a root of the scene, so a second call can't enter
        // it twice.
        if (sceneRoots.Remove(root.Transform))
            keptRoots.Add(root.Transform);
    }

    /// <summary>
    /// Sees active objects only. Without a slash the name is sought at any depth; "Ship/Gun/Tip" is
    /// split at 4, so a root "Ship" is asked for "Gun/Tip".
    /// </summary>
    public SceneObject? Find(string nameOrPath)
    {
        int slash = nameOrPath.IndexOf('/');
        foreach (SceneObject root in AllRoots())
        {
            if (!root.ActiveInHierarchy)
                continue;
            SceneObject? found = slash < 0 ? FindBelow(root, nameOrPath) : FindByPath(root, nameOrPath, slash);
            if (found != null)
                return found;
        }
        return null;
    }

    static SceneObject? FindBelow(SceneObject place, string name)
    {
        if (place.Name == name)
            return place;
        foreach (Transform child in place.Transform)
        {
            // ActiveSelf is enough, as the search only comes down through active parents; an
            // inactive child hides all below it.
            SceneObject? found = child.SceneObject.ActiveSelf ? FindBelow(child.SceneObject, name) : null;
            if (found != null)
                return found;
        }
        return null;
    }

    static SceneObject? FindByPath(SceneObject root, string path, int slash)
    {
        if (root.Name != path[..slash])
            return null;
        Transform? found = root.Transform.Find(path[(slash + 1)..]);
        // Checks the whole hierarchy, since an object between the root and the one found may be
        // inactive.
        return found != null && found.SceneObject.ActiveInHierarchy ? found.SceneObject : null;
    }

    public void Include(SceneComponent component, Hooks hooks)
    {
        if ((hooks & Hooks.FirstUpdate) != 0)
            firstUpdates.Add(component);
        if ((hooks & Hooks.FixedUpdate) != 0)
            fixedUpdates.Add(component);
        if ((hooks & Hooks.Update) != 0)
            updates.Add(component);
        if ((hooks & Hooks.LateUpdate) != 0)
            lateUpdates.Add(component);
        if ((hooks & Hooks.DebugGui) != 0)
            debugGuis.Add(component);
    }

    public void Exclude(SceneComponent component, Hooks hooks)
    {
        if ((hooks & Hooks.FirstUpdate) != 0)
            firstUpdates.Remove(component);
        if ((hooks & Hooks.FixedUpdate) != 0)
            fixedUpdates.Remove(component);
        if ((hooks & Hooks.Update) != 0)
            updates.Remove(component);
        if ((hooks & Hooks.LateUpdate) != 0)
            lateUpdates.Remove(component);
        if ((hooks & Hooks.DebugGui) != 0)
            debugGuis.Remove(component);
    }

    /// <summary>Outstanding first calls, also of what these calls bring in.</summary>
    public void RunFirstUpdates()
    {
        bool any;
        // A round covers only what was in the list when it began, so rounds go on until one finds
        // nothing; components added by a first call thus get theirs in the same run.
        do
        {
            any = false;
            foreach (SceneComponent component in firstUpdates)
            {
                any = true;
                // Removed before the call: if the hook causes the component to be added again,
                // that entry stays, whereas removing it afterwards would lose it.
                firstUpdates.Remove(component);
                component.Run(Hooks.FirstUpdate);
            }
        }
        while (any);
    }

    public void RunFixedUpdates() => Run(fixedUpdates, Hooks.FixedUpdate);

    public void RunUpdates() => Run(updates, Hooks.Update);

    public void RunLateUpdates() => Run(lateUpdates, Hooks.LateUpdate);

    public void RunDebugGuis() => Run(debugGuis, Hooks.DebugGui);

    /// <summary>For the rare hooks that concern the whole program: all active objects, disabled components too.</summary>
    public void RunEverywhere(Hooks hook)
    {
        // Gathered before any hook runs, because hooks may change the roots and trees.
        var components = new List<SceneComponent>();
        foreach (SceneObject root in AllRoots())
            root.AddTree(components);
        foreach (SceneComponent component in components)
            if (!component.IsGone && component.SceneObject.ActiveInHierarchy)
                component.RunIfOverridden(hook);
    }

    public void Destroy(EngineObject target)
    {
        target = Whole(target);
        // From here on the target equals null, though its last hooks wait for EmptyQueue.
        MarkGone(target);
        doomed.Add(target);
    }

    public void DestroyNow(EngineObject target)
    {
        target = Whole(target);
        // Lets an object be queued twice, or be destroyed at once while it still waits in the
        // queue.
        if (target.IsReleased)
            return;
        MarkGone(target);
        if (target is SceneObject tree)
            ReleaseTree(tree);
        else if (target is SceneComponent component)
            ReleaseComponent(component);
        else
            target.Release();
    }

    public void EmptyQueue()
    {
        // Goes by index because last hooks may queue more, which lengthens the list and is handled
        // in the same pass; foreach would throw.
        for (int i = 0; i < doomed.Count; i++)
            DestroyNow(doomed[i]);
        doomed.Clear();
    }

    public void DestroyScene()
    {
        // Routines that end here may still add objects.
        for (int i = 0; i < sceneRoots.Count; i++)
            MarkGone(sceneRoots[i].SceneObject);
        DestroyRoots(sceneRoots);
    }

    public void DestroyAll()
    {
        // The scene goes first, so its last hooks can still use the kept objects.
        DestroyScene();
        DestroyRoots(keptRoots);
    }

    /// <summary>Last hooks may add objects, which go too; but not for ever.</summary>
    void DestroyRoots(List<Transform> roots)
    {
        // Takes the first root each time and relies on its leaving the list when released. With 5
        // roots it ends after at most 1005 rounds, even if hooks keep adding new ones.
        for (int left = roots.Count + MostLateRoots; roots.Count > 0 && left > 0; left--)
            DestroyNow(roots[0]);
        EmptyQueue();
    }

    static void Run(ActiveList<SceneComponent> components, Hooks hook)
    {
        foreach (SceneComponent component in components)
            component.Run(hook);
    }

    /// <summary>A transform can't go without its object.</summary>
    static EngineObject Whole(EngineObject target) => target is Transform transform ? transform.SceneObject : target;

    static void MarkGone(EngineObject target)
    {
        target.IsGone = true;
        if (target is SceneComponent component)
            component.EndRoutines();
        if (target is not SceneObject tree)
            return;
        List<SceneComponent> components = ComponentLists.Take();
        tree.AddTree(components);
        // Marks the components and objects of the whole tree before any routine ends, because code
        // that runs at a routine's end must not find half of the tree alive.
        foreach (SceneComponent part in components)
            part.IsGone = part.SceneObject.IsGone = true;
        foreach (SceneComponent part in components)
            part.EndRoutines();
        ComponentLists.GiveBack(components);
    }

    static void ReleaseTree(SceneObject tree)
    {
        List<SceneComponent> components = ComponentLists.Take();
        tree.AddTree(components);
        // Takes the tree in the opposite order to that in which AddTree lists it.
        components.Reverse();
        // Each step is done for the whole tree before the next: activity is settled everywhere
        // before the first last hook, and objects are released after the final one.
        foreach (SceneComponent component in components)
            component.UpdateActivity();
        foreach (SceneComponent component in components)
            component.RunLastHook();
        foreach (SceneComponent component in components)
            component.SceneObject.Release();
        ComponentLists.GiveBack(components);
        // Comes last, so that the tree still hangs in its place while the hooks run.
        tree.Transform.Leave();
    }

    static void ReleaseComponent(SceneComponent component)
    {
        component.UpdateActivity();
        component.RunLastHook();
        // Only after its hooks, which can thus still find the component on its object; the object
        // itself lives on.
        component.SceneObject.Components.Remove(component);
    }
}
