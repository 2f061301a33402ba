/*
 * Finds, collects, switches and destroys scene objects and their components. The methods keep no
 * state between calls and mostly stand alone; both AddChildrenByComponent overloads share Collect,
 * and RandomObject3 falls back on RandomObject2. GetComponentsInGameObjects and
 * GetGameObjectsInComponents skip null entries, while the loops that switch or destroy pass each
 * entry on unchecked.
 */
namespace com.stonecrow.ember.utils;

/// <summary>Small operations on scene objects and their components. A missing array counts as an empty one.</summary>
public static partial class EmberUtils
{
    /// <summary>
    /// Arrays of length zero have no element to overwrite, so one instance can be shared instead of
    /// allocating.
    /// </summary>
    public static readonly SceneObject[] EmptyGameObjects = [];
    public static readonly ParticleEmitter[] EmptyParticleSystems = [];
    public static readonly TrailRenderer[] EmptyTrailRenderers = [];
    public static readonly Renderer[] EmptyRenderers = [];
    public static readonly Tween[] EmptyTweeners = [];

    /// <summary>The first of that name, the root included, depth first.</summary>
    public static Transform? FindTransform(Transform root, string name)
    {
        if (root.Name == name)
            return root;
        // One branch is searched to its bottom before the next sibling, so a match deep below the
        // first child wins over the second child itself.
        foreach (var child in root)
            if (FindTransform(child, name).IsAlive(out var found))
                return found;
        return null;
    }

    /// <summary>
    /// Goes through all transforms that FindAll yields to keep the parentless ones, so the cost
    /// grows with the whole scene and not with the number of roots.
    /// </summary>
    public static SceneObject[] FindRootGameObjects() =>
        [.. SceneObject.FindAll<Transform>().Where(transform => transform.Parent == null).Select(transform => transform.SceneObject)];

    /// <summary>
    /// Appends direct children only, and leaves what the collection already holds.
    /// </summary>
    public static void GetChildrenGameObjects(Transform parent, ICollection<SceneObject> into)
    {
        foreach (var child in parent)
            into.Add(child.SceneObject);
    }

    /// <summary>Inactive objects count too.</summary>
    public static T[] AddChildrenByComponent<T>(SceneObject root, ICollection<SceneObject> into)
        where T : SceneComponent => Collect<T>(root, component => into.Add(component.SceneObject));

    public static T[] AddChildrenByComponent<T>(SceneObject root, ICollection<Transform> into)
        where T : SceneComponent => Collect<T>(root, component => into.Add(component.Transform));

    /// <summary>
    /// Results are not made distinct: if the array holds an object and also its child, the child's
    /// components come twice.
    /// </summary>
    public static T[] GetComponentsInGameObjects<T>(SceneObject?[]? objects)
        where T : class => [.. (objects ?? []).Where(target => target != null).SelectMany(target => target!.GetComponentsInChildren<T>())];

    public static SceneObject[] GetGameObjectsInComponents<T>(ICollection<T>? components)
        where T : SceneComponent? => [.. (components ?? []).Where(component => component != null).Select(component => component!.SceneObject)];

    /// <summary>
    /// An inactive root is dropped with everything below it unless includeInactive is set.
    /// </summary>
    public static List<T> GetComponentsInScene<T>(bool includeInactive)
        where T : class => [.. SceneLoader.Roots.Where(root => includeInactive || root.ActiveSelf)
            .SelectMany(root => root.GetComponentsInChildren<T>(includeInactive))];

    /// <summary>An exception of the action is logged, and the walk goes on.</summary>
    public static void ForEachComponents<T>(Transform root, Action<T> action, List<T>? scratch = null)
        where T : class
    {
        scratch ??= [];
        // A list lent by the caller loses its contents before and after the walk. The action must
        // not touch that list, since changing it would break the enumeration.
        scratch.Clear();
        root.SceneObject.GetComponentsInChildren(scratch, true);
        foreach (var component in scratch)
            action.SCSafeInvoke(component);
        scratch.Clear();
    }

    /// <summary>The same array when the component is not in it.</summary>
    public static T[] RemoveComponent<T>(T[] components, T component)
    {
        // Removes the first match only and leaves the input as it was, so the caller must store
        // the result: b taken from [a, b, c] gives a new [a, c].
        var index = Array.IndexOf(components, component);
        return index < 0 ? components : [.. components.AsSpan(0, index), .. components.AsSpan(index + 1)];
    }

    public static void SetActiveWidgets(IReadOnlyList<SceneObject>? objects, bool active)
    {
        // For a null list the count is null, and comparing with null is false, so the loop never
        // starts.
        for (var i = 0; i < objects?.Count; i++)
            objects[i].SetActive(active);
    }

    public static void SetEnabledBehaviour(SceneComponent? component, bool enabled)
    {
        if (component != null)
            component.Enabled = enabled;
    }

    public static void SetEnabledBehaviours<T>(T[]? components, bool enabled)
        where T : SceneComponent
    {
        foreach (var component in components ?? [])
            component.Enabled = enabled;
    }

    public static void DestroyLoomObject(SceneObject target)
    {
        if (target.ActiveInHierarchy)
            LoomTools.Destroy(target);
        else
            SceneObject.Destroy(target);
    }

    public static void DestroyAllChildren(Transform parent)
    {
        // Counting down keeps the remaining indices valid whether a destroyed child leaves the
        // parent at once or later.
        for (var i = parent.ChildCount - 1; i >= 0; i--)
        {
            var child = parent.GetChild(i).SceneObject;
            // Switched off first, so the child is already inactive if its destruction takes effect
            // later.
            child.SetActive(false);
            SceneObject.Destroy(child);
        }
    }

    public static void DestroyGameObjects(SceneObject[]? objects)
    {
        foreach (var target in objects ?? [])
            SceneObject.Destroy(target);
    }

    public static void SetStaticRecursively(SceneObject root, bool isStatic)
    {
        root.IsStatic = isStatic;
        foreach (var child in root.Transform)
            SetStaticRecursively(child.SceneObject, isStatic);
    }

    /// <summary>From now on the emitters play only when they are told to.</summary>
    public static void CheckPlayOnAwakeOfPS(ParticleEmitter[]? emitters)
    {
        foreach (var emitter in emitters ?? [])
        {
            // Emitters that already wait for a command are not stopped, so one started by hand
            // plays on.
            if (!emitter.PlaysOnEnable)
                continue;
            emitter.PlaysOnEnable = false;
            emitter.Stop(false);
        }
    }

    /// <summary>
    /// Sets the flag on every entry, including those that had it off before CheckPlayOnAwakeOfPS,
    /// and does not start them itself.
    /// </summary>
    public static void EnablePlayOnAwakeOfPS(ParticleEmitter[]? emitters)
    {
        foreach (var emitter in emitters ?? [])
            emitter.PlaysOnEnable = true;
    }

    /// <summary>One of those that exist, each with the same chance.</summary>
    public static T? RandomObject2<T>(T? a, T? b)
        where T : EngineObject => a == null || b != null && Random.Shared.Next(2) == 0 ? b : a;

    public static T? RandomObject3<T>(T? a, T? b, T? c)
        where T : EngineObject
    {
        // The last 1 stands for c. With all three present count is 3, so c is drawn with chance
        // 1/3 and the other 2/3 is halved between a and b. With c alone count is 1, Next(1) is 0,
        // and c is certain.
        var count = (a == null ? 0 : 1) + (b == null ? 0 : 1) + 1;
        return c != null && Random.Shared.Next(count) == 0 ? c : RandomObject2(a, b);
    }

    /// <summary>
    /// A null entry can be drawn like any other, so null does not prove that the list was empty.
    /// </summary>
    public static T? RandomObject<T>(IReadOnlyList<T>? objects)
        where T : EngineObject? => objects is { Count: > 0 } ? objects[Random.Shared.Next(objects.Count)] : default;

    /// <summary>
    /// Calls add once per component, so an object with two matching components is added twice to a
    /// list.
    /// </summary>
    private static T[] Collect<T>(SceneObject root, Action<T> add)
        where T : SceneComponent
    {
        var components = root.GetComponentsInChildren<T>(true);
        Array.ForEach(components, add);
        return components;
    }
}
