/*
 * Keeps an index of the concrete SceneComponent classes, keyed by short class name, and shares it
 * among all callers. Find asks the index first and has ReadAssemblies scan only when the name is
 * missing, while All scans at each access. Both rely on a scan adding only what earlier ones have
 * not seen.
 */
using System.Reflection;

namespace Engine;

/// <summary>Finds component classes of the engine and of all loaded assemblies that use it.</summary>
internal static class ComponentTypes
{
    static readonly Dictionary<string, List<Type>> types = [];
    static readonly HashSet<Assembly> known = [];

    public static IEnumerable<Type> All
    {
        get
        {
            ReadAssemblies();
            return types.Values.SelectMany(found => found);
        }
    }

    /// <summary>By its name, or by its whole name with the namespace when several bear the same.</summary>
    public static Type Find(string name, TemplateLine line)
    {
        if (!types.TryGetValue(name, out List<Type>? found))
        {
            ReadAssemblies();
            // The index has short names only, so a name with its namespace misses it and is
            // compared with each FullName here. An empty list leads to the error below.
            found = types.GetValueOrDefault(name) ?? types.Values.SelectMany(all => all).Where(type => type.FullName == name).ToList();
        }
        return found.Count switch
        {
            1 => found[0],
            0 => throw line.Error($"there is no component class '{name}'."),
            _ => throw line.Error($"expected one of {string.Join(", ", found.Select(type => type.FullName))} instead of '{name}'."),
        };
    }

    static void ReadAssemblies()
    {
        Assembly engine = typeof(ComponentTypes).Assembly;
        // known.Add stands first, so an assembly is examined once, even one that does not use the
        // engine.
        foreach (Assembly assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (known.Add(assembly) && (assembly == engine || assembly.GetReferencedAssemblies().Any(used => used.Name == engine.GetName().Name)))
                foreach (Type type in assembly.GetTypes())
                    if (typeof(SceneComponent).IsAssignableFrom(type) && !type.IsAbstract)
                        Add(type);
    }

    static void Add(Type type)
    {
        if (!types.TryGetValue(type.Name, out List<Type>? found))
            types[type.Name] = found = [];
        found.Add(type);
    }
}
