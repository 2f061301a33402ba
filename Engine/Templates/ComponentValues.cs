/*
 * Turns the text of a component's template line into typed values and sets them by reflection.
 * Write takes the words of the line first, for fields and engine properties, then the child lines,
 * each of which WriteRecord turns into a record, calling itself for deeper lines. Both send the
 * text through Read, which parses plain values, splits lists and looks up assets, templates and
 * nodes by name. What does not fit is thrown as an error of the line it stands on.
 */
using System.Reflection;

namespace Engine;

/// <summary>Reads the values that a template's lines give for components and for the records within them.</summary>
internal sealed class ComponentValues(TemplateBinder binder)
{
    const BindingFlags AnyMember = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Writes all values of a component's line and of those below it; gives the fields that are settled by this.</summary>
    public List<TemplateField> Write(SceneComponent component, TemplateLine line)
    {
        var settled = new List<TemplateField>();
        foreach (TemplateWord word in line.Words.Skip(1))
        {
            string text = word.Value ?? throw line.Error($"expected a value for '{word.Name}'.");
            // A template field wins over a property of the same name, and only fields are reported
            // as settled.
            if (FindField(component, word.Name) is { } field)
            {
                field.Info.SetValue(component, Read(field.Type, text, component, line));
                settled.Add(field);
            }
            else
            {
                PropertyInfo property = FindProperty(component, word.Name) ?? throw Unknown(component, word.Name, line);
                property.SetValue(component, Read(property.PropertyType, text, component, line));
            }
        }
        foreach (TemplateLine record in line.Children)
        {
            TemplateField field = FindField(component, record.Head) ?? throw Unknown(component, record.Head, record);
            WriteRecord(component, field.Info, record, component);
            settled.Add(field);
        }
        return settled;
    }

    static TemplateField? FindField(SceneComponent component, string name) =>
        Array.Find(TemplateField.Of(component.GetType()), field => field.Name == TemplateField.Normalize(name));

    /// <summary>Settings of the engine's own classes.</summary>
    static PropertyInfo? FindProperty(SceneComponent component, string name)
    {
        PropertyInfo? property = component.GetType().GetProperty(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.IgnoreCase);
        // The declaring class counts, not the component's own: a property inherited from an engine
        // class can be set on a component of another assembly, but one which that assembly
        // declares cannot.
        return property?.DeclaringType!.Assembly == typeof(SceneComponent).Assembly && property.SetMethod?.IsPublic == true ? property : null;
    }

    static TemplateException Unknown(SceneComponent component, string name, TemplateLine line)
    {
        string[] fields = Array.ConvertAll(TemplateField.Of(component.GetType()), field => field.Info.Name);
        string expected = fields.Length > 0 ? "; expected " + string.Join(", ", fields) : "";
        return line.Error($"{component.GetType().Name} takes no '{name}' from templates{expected}.");
    }

    /// <summary>Fills the record that a field holds, or adds one to its list.</summary>
    void WriteRecord(object owner, FieldInfo field, TemplateLine line, SceneComponent component)
    {
        // For a list this is the type of its elements, so each child line describes one element
        // and not the whole list.
        Type type = TemplateField.ElementOf(field.FieldType) ?? field.FieldType;
        if (TextValue.IsPlain(type) || typeof(EngineObject).IsAssignableFrom(type) || type.IsAbstract)
            throw line.Error($"'{line.Head}' is no record: write its value behind '+ {component.GetType().Name}'.");
        bool isList = type != field.FieldType;
        // A single record that the field already holds is kept, so parts the template does not
        // name keep their values. A list always gets a new record. The true admits a constructor
        // that is not public.
        object record = (isList ? null : field.GetValue(owner)) ?? Activator.CreateInstance(type, true)!;
        foreach (TemplateWord word in line.Words)
        {
            FieldInfo part = FindPart(type, word.Name, line);
            part.SetValue(record, Read(part.FieldType, word.Value ?? throw line.Error($"expected a value for '{word.Name}'."), component, line));
        }
        foreach (TemplateLine inner in line.Children)
            WriteRecord(record, FindPart(type, inner.Head, inner), inner, component);
        // Needed for structs: GetValue gave a boxed copy, and the parts set above would be lost
        // without writing it back.
        if (!isList)
            field.SetValue(owner, record);
        else
        {
            // The list is built anew with the record at its end. Two child lines for the same list
            // thus add two elements, in the order of the lines, behind those already there.
            IEnumerable<object?> before = ((System.Collections.IEnumerable?)field.GetValue(owner))?.Cast<object?>() ?? [];
            field.SetValue(owner, TemplateField.MakeList(field.FieldType, [.. before, record]));
        }
    }

    /// <summary>Properties are found by the field behind them.</summary>
    static FieldInfo FindPart(Type record, string name, TemplateLine line)
    {
        name = TemplateField.Normalize(name);
        // Goes up class by class because GetFields leaves out the private fields of base classes.
        // The most derived class wins when a name occurs twice.
        for (Type? level = record; level != null; level = level.BaseType)
            foreach (FieldInfo field in level.GetFields(AnyMember | BindingFlags.DeclaredOnly))
                if (TemplateField.Normalize(field.Name) == name)
                    return field;
        throw line.Error($"{record.Name} has no field '{name}'.");
    }

    object Read(Type type, string text, SceneComponent component, TemplateLine line)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        // Each part is read as one element, and empty parts are dropped: "a;;b" gives two
        // elements, an empty text an empty list.
        if (TemplateField.ElementOf(type) is { } element)
            return TemplateField.MakeList(type, text.Split(';', StringSplitOptions.RemoveEmptyEntries)
                .Select(part => (object?)Read(element, part, component, line)).ToArray());
        if (TextValue.IsPlain(type))
            return TextValue.Read(type, text) ?? throw line.Error($"expected {TextValue.Describe(type)}, not '{text}'.");
        EngineObject? found = type == typeof(Clip) ? TemplateBinder.FindClip(component, text)
            : typeof(Asset).IsAssignableFrom(type) ? EngineHost.Current.StorageSystem.Load(text, type)
            : text.StartsWith('@') ? Templates.Find(text[1..])
            : binder.FindNode(component, text, line);
        if (found == null)
            throw line.Error($"there is no {(text.StartsWith('@') ? "template" : type.Name)} '{text.TrimStart('@')}'.");
        // A node is not yet the value: Pick takes from it what the field's type asks for. Assets
        // are returned as they are.
        return found is SceneObject node ? TemplateBinder.Pick(node, type) ?? throw line.Error($"'{text}' has no {type.Name}.") : found;
    }
}
