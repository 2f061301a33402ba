/*
 * Loads the table of wire types from JSON and links it to the real classes. WireType finds the
 * class of each line, WireField finds the property to set, and WireKind turns the text of a
 * field's kind into a tree. The table is read once, when WireType is first used, so a name without
 * a class fails there, before a test looks at any type.
 */
using System.IO;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using com.stonecrow;

namespace Shared.Tests.serialization;

/// <summary>The agreed table of everything that travels, with its fields in their order.</summary>
public sealed record WireType(
    string Name, string Kind, int? MessageType, int? EntityType, bool Polymorphic, WireField[] Fields)
{
    /// <summary>
    /// Must stay above the two dictionaries: static fields are initialized in textual order, and
    /// they are built from this one. Simple names have to be unique across namespaces, or building
    /// BySimpleName throws.
    /// </summary>
    public static readonly WireType[] All = Read();

    public static readonly Dictionary<string, WireType> ByName = All.ToDictionary(type => type.Name);

    public static readonly Dictionary<string, WireType> BySimpleName = All.ToDictionary(type => type.SimpleName);

    public string SimpleName => Name[(Name.LastIndexOf('.') + 1)..];

    public Type Type { get; } = typeof(Entity).Assembly.GetType(Name, true)!;

    public override string ToString() => SimpleName;

    /// <summary>
    /// The compiler fills in the path of this source file, so the JSON is read from the source
    /// folder beside it, not from the build output.
    /// </summary>
    private static WireType[] Read([CallerFilePath] string here = "")
    {
        using var file = File.OpenRead(Path.Combine(Path.GetDirectoryName(here)!, "data", "types.json"));
        return JsonSerializer.Deserialize<WireType[]>(file, JsonSerializerOptions.Web)!;
    }
}

public sealed record WireField(string Name, string Kind, int? Limit, JsonElement? Default)
{
    /// <summary>
    /// Kept from the first call; a type passed later is ignored. A field object must therefore not
    /// be shared between types.
    /// </summary>
    private PropertyInfo? property;

    /// <summary>The property behind the field in the type whose field it is.</summary>
    public PropertyInfo PropertyOf(Type type) => property ??= Find(type);

    /// <summary>A twin stands in for an accessor that does more than store.</summary>
    private PropertyInfo Find(Type type)
    {
        // Each level is searched by itself because reflection on a derived class leaves out the
        // private properties of its bases. A twin at any level wins over the property that has the
        // name itself.
        const BindingFlags all = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (var level = type; level != null; level = level.BaseType)
        {
            if (level.GetProperties(all).FirstOrDefault(p => p.GetCustomAttribute<WireAttribute>()?.Name == Name) is { } twin)
            {
                return twin;
            }
        }
        return type.GetProperty(Name)!;
    }
}

/// <summary>A kind of the table, such as map&lt;int,list&lt;entity:Unit&gt;&gt;.</summary>
public sealed record WireKind(string Name, string Reference, WireKind[] Arguments)
{
    private static readonly Dictionary<string, WireKind> Parsed = [];

    public static WireKind Of(string text)
    {
        // Dictionary allows no reads during a write, and tests may run in parallel.
        lock (Parsed)
        {
            if (!Parsed.TryGetValue(text, out var kind))
            {
                Parsed[text] = kind = Parse(text);
            }
            return kind;
        }
    }

    private static WireKind Parse(string text)
    {
        var open = text.IndexOf('<');
        if (open < 0)
        {
            var colon = text.IndexOf(':');
            return colon < 0 ? new WireKind(text, "", []) : new WireKind(text[..colon], text[(colon + 1)..], []);
        }

        // For map<int,list<entity:Unit>> this leaves int,list<entity:Unit>, without the outer
        // brackets.
        var inner = text[(open + 1)..^1];
        var arguments = new List<WireKind>();
        int depth = 0, start = 0;
        for (var i = 0; i < inner.Length; i++)
        {
            depth += inner[i] == '<' ? 1 : inner[i] == '>' ? -1 : 0;
            // Commas within nested brackets belong to an inner kind: in map<int,map<int,string>>
            // the second one is met at depth 1 and left to the recursion.
            if (inner[i] == ',' && depth == 0)
            {
                arguments.Add(Parse(inner[start..i]));
                start = i + 1;
            }
        }
        // No comma follows the last argument, so it is added here.
        arguments.Add(Parse(inner[start..]));
        return new WireKind(text[..open], "", [.. arguments]);
    }
}
