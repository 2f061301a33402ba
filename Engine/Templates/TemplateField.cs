using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>A field of a component that templates fill.</summary>
internal sealed record TemplateField(FieldInfo Info, string Name, bool IsOptional)
{
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<Type, TemplateField[]> known = [];

    public Type Type => Info.FieldType;

    /// <summary>Of arrays and lists; null for single values.</summary>
    public Type? ElementType => ElementOf(Type);

    /// <summary>Those of base classes come first.</summary>
    public static TemplateField[] Of(Type component)
    {
        if (!known.TryGetValue(component, out TemplateField[]? fields))
            known[component] = fields = Find(component);
        return fields;
    }

    public static Type? ElementOf(Type type) =>
        type.IsArray ? type.GetElementType() : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    /// <summary>An array or a list, as the type says.</summary>
    public static object MakeList(Type type, IReadOnlyList<object?> items)
    {
        Type element = ElementOf(type)!;
        IList list = type.IsArray ? Array.CreateInstance(element, items.Count) : (IList)Activator.CreateInstance(type)!;
        for (int i = 0; i < items.Count; i++)
            if (type.IsArray)
                list[i] = items[i];
            else
                list.Add(items[i]);
        return list;
    }

    /// <summary>Fields and nodes are the same name whether or not it begins with m_; the field behind a property has the property's.</summary>
    public static string Normalize(string name) =>
        (name.StartsWith("m_") ? name[2..] : name.StartsWith('<') && name.IndexOf('>') is > 0 and var end ? name[1..end] : name).ToLowerInvariant();

    static TemplateField[] Find(Type component)
    {
        var fields = new List<TemplateField>();
        for (Type? level = component; level != null && level != typeof(SceneComponent); level = level.BaseType)
            fields.InsertRange(0, level.GetFields(OwnFields)
                .Where(field => field.IsDefined(typeof(FromTemplateAttribute)))
                .Select(field => (Field: field, Mark: field.GetCustomAttribute<FromTemplateAttribute>()!))
                .Select(pair => new TemplateField(pair.Field, Normalize(pair.Mark.Name ?? pair.Field.Name), pair.Mark.Optional)));
        return fields.ToArray();
    }
}
