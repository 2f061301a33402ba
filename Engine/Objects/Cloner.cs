/*
 * Clones a tree in passes. The first builds the objects and components and links each source to
 * its copy through Twin; the second copies the settings, when every link is there to redirect
 * references; the third runs the cloning hooks. Reflection picks the fields, and the choice is
 * cached per type. The links and the table of copied records are shared state that lasts for one
 * call and is cleared even when it fails. The tables have no locks, so calls must not overlap on
 * several threads.
 */
using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>Copies trees of objects. References into the tree point into the copy, all others are shared.</summary>
internal static class Cloner
{
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<Type, FieldInfo[]> settings = [];
    static readonly Dictionary<Type, FieldInfo[]> references = [];
    static readonly Dictionary<Type, bool> plain = [];
    /// <summary>
    /// Compared by reference, because records that are equal in value must still get a copy each.
    /// </summary>
    static readonly Dictionary<object, object> copiedRecords = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// MemberwiseClone is protected, so it is bound once as a delegate that takes the object as its
    /// argument.
    /// </summary>
    static readonly Func<object, object> copyFlat =
        typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();

    /// <summary>The copy has no place yet, and no hook has run on it.</summary>
    public static SceneObject Copy(SceneObject template)
    {
        if (template == null)
            throw new ArgumentException("There is nothing to clone: the template is null or destroyed.");
        List<SceneComponent> sources = ComponentLists.Take();
        try
        {
            SceneObject copy = CopyTree(template, sources);
            copy.Name += " (copy)";
            // Starts only when the whole tree is built: a field of the first component may point
            // at the last one, whose Twin must exist by then.
            foreach (SceneComponent source in sources)
                CopySettings(source, (SceneComponent)source.Twin!);
            // Separate from the loop above, so that a hook finds the settings of all copies in
            // place, not just its own.
            foreach (SceneComponent source in sources)
                ((SceneComponent)source.Twin!).WhenCloned(source);
            return copy;
        }
        finally
        {
            // A link left behind would make a later clone that merely refers to this tree point
            // into the old copy.
            foreach (SceneComponent source in sources)
                source.Twin = source.SceneObject.Twin = null;
            copiedRecords.Clear();
            ComponentLists.GiveBack(sources);
        }
    }

    static SceneObject CopyTree(SceneObject source, List<SceneComponent> sources)
    {
        SceneObject copy = SceneObject.CreateLoose(source.Name);
        source.Twin = copy;
        copy.Layer = source.Layer;
        copy.IsStatic = source.IsStatic;
        copy.SetOwnFlag(source.ActiveSelf);
        copy.Transform.CopyPlace(source.Transform);
        foreach (SceneComponent component in source.Components)
        {
            // Components that are already destroyed get no copy and no Twin, so references to them
            // stay as they are.
            if (component.IsGone)
                continue;
            sources.Add(component);
            // A new object already has its transform, so that one is linked instead of attaching a
            // second.
            component.Twin = component is Transform ? copy.Transform : copy.Attach(component.GetType());
        }
        foreach (Transform child in source.Transform)
            CopyTree(child.SceneObject, sources).Transform.MoveTo(copy.Transform, true);
        return copy;
    }

    static void CopySettings(SceneComponent source, SceneComponent copy)
    {
        // The search for fields stops below SceneComponent, so what that class itself holds is
        // taken over by hand here.
        copy.Enabled = source.Enabled;
        copy.TemplateHandlers = (List<TemplateHandler>?)CopyValue(source.TemplateHandlers);
        foreach (FieldInfo field in SettingsOf(source.GetType()))
            field.SetValue(copy, CopyValue(field.GetValue(source)));
    }

    static object? CopyValue(object? value)
    {
        // Objects within the tree give their copy, others such as loaded assets stay shared.
        // ReferenceEquals is used because the operator would also take a destroyed copy for null.
        if (value is EngineObject shared)
            return ReferenceEquals(shared.Twin, null) ? shared : shared.Twin;
        if (value == null || IsPlain(value.GetType()))
            return value;
        // Two fields with the same record get the same copy. Lists and arrays are not entered
        // here, so each field gets its own.
        if (copiedRecords.TryGetValue(value, out object? known))
            return known;
        // A delegate becomes null, since a copied one would still call into the template's
        // objects.
        return value switch
        {
            Array array => CopyArray(array),
            IList list when value.GetType().IsGenericType && value.GetType().GetGenericTypeDefinition() == typeof(List<>) => CopyList(list),
            Delegate => null,
            _ => CopyRecord(value),
        };
    }

    static Array CopyArray(Array array)
    {
        var copy = (Array)array.Clone();
        // The clone already holds the elements, which is enough for numbers and texts; others are
        // replaced one by one.
        if (!IsPlain(array.GetType().GetElementType()!))
            for (int i = 0; i < array.Length; i++)
                copy.SetValue(CopyValue(array.GetValue(i)), i);
        return copy;
    }

    static IList CopyList(IList list)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (object? item in list)
            copy.Add(CopyValue(item));
        return copy;
    }

    static object CopyRecord(object record)
    {
        Type type = record.GetType();
        // A Dictionary ends here, for example; numbers, texts, arrays and lists were dealt with
        // before.
        if (type.Namespace?.StartsWith("System") == true)
            throw new NotSupportedException($"A setting of type {type} can't be copied; use a list, an array or a record.");
        object copy = copyFlat(record);
        // Entered before its fields are followed, so a record that leads back to itself finds this
        // copy instead of recursing without end. Structs are boxed anew at each read and have no
        // identity to remember.
        if (!type.IsValueType)
            copiedRecords[record] = copy;
        // The flat copy still shares what its fields refer to; only those fields need a second
        // look. A struct is changed inside its box, which is then returned.
        foreach (FieldInfo field in ReferencesOf(type))
            field.SetValue(copy, CopyValue(field.GetValue(record)));
        return copy;
    }

    /// <summary>What clones take over: the settings of engine classes, and the template's fields of the game's classes.</summary>
    static FieldInfo[] SettingsOf(Type type)
    {
        if (!settings.TryGetValue(type, out FieldInfo[]? fields))
            settings[type] = fields = FieldsOf(type, typeof(SceneComponent), IsSetting);
        return fields;
    }

    static FieldInfo[] ReferencesOf(Type type)
    {
        if (!references.TryGetValue(type, out FieldInfo[]? fields))
            references[type] = fields = FieldsOf(type, typeof(object), field => !IsPlain(field.FieldType));
        return fields;
    }

    static FieldInfo[] FieldsOf(Type type, Type end, Predicate<FieldInfo> wanted)
    {
        var fields = new List<FieldInfo>();
        // Goes up class by class because reflection doesn't return the private fields of base
        // classes for a derived type.
        for (Type? level = type; level != null && level != end; level = level.BaseType)
            fields.AddRange(Array.FindAll(level.GetFields(OwnFields), wanted));
        return fields.ToArray();
    }

    static bool IsSetting(FieldInfo field)
    {
        // The place of a transform was copied with the tree, and its links to parent and children
        // must not be taken over.
        if (typeof(Delegate).IsAssignableFrom(field.FieldType) || field.DeclaringType == typeof(Transform))
            return false;
        if (field.IsDefined(typeof(FromTemplateAttribute)) || field.IsDefined(typeof(SettingAttribute)))
            return true;
        // Beyond this point only engine classes count: fields of the game's classes need an
        // attribute to be copied.
        if (field.DeclaringType!.Assembly != typeof(Cloner).Assembly)
            return false;
        // An automatic property is known by its field: in "<Range>k__BackingField" the mark is
        // found at 6, and characters 1 to 5 give "Range". It is a setting if its setter is public
        // and it isn't marked as run-time state.
        int end = field.Name.IndexOf(">k__BackingField", StringComparison.Ordinal);
        PropertyInfo? property = end < 0 ? null : field.DeclaringType.GetProperty(field.Name[1..end], OwnFields);
        return property?.SetMethod?.IsPublic == true && !property.IsDefined(typeof(RunTimeAttribute));
    }

    /// <summary>Whether values of a type hold nothing that would have to be copied: numbers, texts, and structs of these.</summary>
    static bool IsPlain(Type type)
    {
        if (!plain.TryGetValue(type, out bool isPlain))
            plain[type] = isPlain = HoldsNoReferences(type);
        return isPlain;
    }

    static bool HoldsNoReferences(Type type)
    {
        // Primitives must come before the look at fields, as an int holds a field of type int and
        // the search would never end. A Curve never changes, so it can be shared.
        if (type.IsPrimitive || type.IsEnum || type.IsPointer || type == typeof(string) || type == typeof(Curve) || typeof(Type).IsAssignableFrom(type))
            return true;
        return type.IsValueType && ReferencesOf(type).Length == 0;
    }
}
