/*
 * Turns a record or message into one line of log text by reflection. Of starts AppendRecord, which
 * walks the Layout chain from the record's class up to its bases and hands each property to
 * AppendField. That method settles what the property's attributes decide and passes other values
 * to AppendValue, which chooses by run-time type and recurses through lists, maps and nested
 * records. Depth and text length are passed along or checked on the way to stop the recursion.
 * Layouts are read once per type and shared through a static cache.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Text;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;

namespace com.stonecrow;

/// <summary>
/// Writes records and messages for logs, as Name{label=value, ...} followed by the text of the
/// base class. The text is bounded whatever the record refers to, and shows no secret.
/// </summary>
public static class TextForm
{
    /// <summary>
    /// A soft limit in characters: it is checked before a record or a collection item starts, so
    /// the text can grow past it by what one item writes. A single string is cut to this length
    /// too.
    /// </summary>
    private const int MaxLength = 16384;
    /// <summary>
    /// Counts nested records, with the outermost at 0, so a record reached at depth 8 is written as
    /// Name{...}.
    /// </summary>
    private const int MaxDepth = 8;
    internal const string Mask = "***";

    /// <summary>
    /// Filled from whatever thread logs. Two threads may read the same type at once, but one result
    /// is kept and a layout isn't changed after it is built.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, Layout> Layouts = new();

    /// <summary>The text of a record, its own class first and then its bases.</summary>
    public static string Of(object record)
    {
        var text = new StringBuilder();
        // Starting with insideRecord false makes an Entity given directly appear in full, not as
        // its identifier alone.
        AppendRecord(text, record, 0, false);
        return text.ToString();
    }

    /// <summary>The name of the first constant with the prefix and the value, with the value, or the value alone.</summary>
    public static string Constant(Type owner, string prefix, object value)
    {
        foreach (var field in owner.GetFields(BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy))
        {
            // The prefix may start at index 0 or 1, so with "TYPE_" both TYPE_A and XTYPE_A match.
            // Equals compares boxed values, so the constant must have the same type as the value:
            // an int 2 doesn't match a short 2.
            if (field.IsLiteral && field.Name.IndexOf(prefix, StringComparison.Ordinal) is 0 or 1
                && Equals(field.GetRawConstantValue(), value))
            {
                return $"{field.Name} ({value})";
            }
        }
        return Convert.ToString(value, CultureInfo.InvariantCulture);
    }

    private static void AppendRecord(StringBuilder text, object record, int depth, bool insideRecord)
    {
        var layout = Layouts.GetOrAdd(record.GetType(), Layout.Read);
        // Players, clans, missions and others refer to each other in circles.
        if (insideRecord && record is Entity entity)
        {
            // Cuts the circle: an entity met inside another record is written as Name{id=5} and
            // none of its properties are followed.
            text.Append(layout.Name).Append("{id=").Append(entity.Id).Append('}');
            return;
        }
        if (depth == MaxDepth || text.Length > MaxLength)
        {
            text.Append(layout.Name).Append("{...}");
            return;
        }

        // Each level holds the properties of its own class, so a class B over A gives B{y=2}
        // A{x=1}.
        for (var level = layout; level != null; level = level.Base)
        {
            if (level != layout)
            {
                text.Append(' ');
            }
            text.Append(level.Name).Append('{');
            for (var i = 0; i < level.Fields.Length; i++)
            {
                text.Append(i == 0 ? "" : ", ").Append(level.Fields[i].Label).Append('=');
                // A Message doesn't count as a surrounding record, so entities directly in a
                // message are written in full, while those inside these entities shrink to their
                // identifiers.
                AppendField(text, record, level.Fields[i], depth + 1, record is not Message);
            }
            text.Append('}');
        }
    }

    private static void AppendField(StringBuilder text, object record, Field field, int depth, bool insideRecord)
    {
        // Must come before the value is read: the getter of a secret property isn't even called,
        // and the mask has the same length whatever the value.
        if (field.Secret)
        {
            text.Append(Mask);
            return;
        }

        var value = field.Property.GetValue(record);
        // Constants win over Names, and both win over Kind, so a property marked with several of
        // them follows the first that is set.
        if (field.Constants != null)
        {
            text.Append(Constant(record.GetType(), field.Constants, value));
        }
        else if (field.Names != null)
        {
            text.Append(Enum.ToObject(field.Names, value));
        }
        else if (field.Kind == TextKind.Size)
        {
            text.Append(value == null ? "null" : Count(value));
        }
        else if (field.Kind == TextKind.Full && field.Property.PropertyType == typeof(string))
        {
            // A null text and an empty one look the same here, as two quotes with nothing between
            // them.
            text.Append('\'').Append(Cut((string)value, field.Length)).Append('\'');
        }
        else
        {
            AppendValue(text, value, field, depth, insideRecord);
        }
    }

    private static void AppendValue(StringBuilder text, object value, Field field, int depth, bool insideRecord)
    {
        // The order of cases matters. A string and a dictionary are also IEnumerable, and a
        // DateTime is also IFormattable, so each must be tested before the wider interface, or a
        // string would be written letter by letter.
        switch (value)
        {
            case null:
                text.Append(field.NullText);
                break;
            case string or LongString:
                text.Append(Cut(value.ToString(), MaxLength));
                break;
            case DateTime date:
                text.Append(date.ToString("yyyy.MM.dd HH:mm:ss.fff", CultureInfo.InvariantCulture));
                break;
            case IFormattable number:
                // Enumerations arrive here as well and are written by name; numbers use the
                // invariant culture, so logs don't vary with the player's language.
                text.Append(number.ToString(null, CultureInfo.InvariantCulture));
                break;
            case IDictionary map:
                AppendMap(text, map, field, depth, insideRecord);
                break;
            case IEnumerable list:
                AppendList(text, list, field, depth, insideRecord);
                break;
            case Entity entity when field.Kind == TextKind.Id:
                text.Append(entity.Id);
                break;
            case ClientEventPair pair:
                // Quotes tell the text '5' from the number 5.
                var quote = pair.Type == ClientEventPair.TYPE_STRING ? "'" : "";
                text.Append(pair.Key).Append('=').Append(quote).Append(Cut(pair.ShownValue, MaxLength)).Append(quote);
                break;
            case PublicProfile profile when field.Kind == TextKind.Profile:
                text.Append($"{profile.GetType().Name}{{name='{profile.Name}', id={profile.Id}}}");
                break;
            // A class with its own ToString fails this test and falls to the default case, which
            // calls that ToString.
            case StoneCrowSerializable or Message when Layouts.GetOrAdd(value.GetType(), Layout.Read).Standard:
                AppendRecord(text, value, depth, insideRecord);
                break;
            default:
                text.Append(value);
                break;
        }
    }

    private static void AppendList(StringBuilder text, IEnumerable list, Field field, int depth, bool insideRecord)
    {
        // Doubles as a flag: it stays "[" until an item has been written, which is how the end
        // knows that an empty list still needs both brackets. Items 1 and 2 give [1, 2].
        var separator = "[";
        foreach (var item in list)
        {
            text.Append(separator);
            if (text.Length > MaxLength)
            {
                text.Append("...");
                break;
            }
            AppendValue(text, item, field, depth, insideRecord);
            separator = ", ";
        }
        text.Append(separator == "[" ? "[]" : "]");
    }

    private static void AppendMap(StringBuilder text, IDictionary map, Field field, int depth, bool insideRecord)
    {
        var separator = "[";
        foreach (DictionaryEntry pair in map)
        {
            text.Append(separator);
            if (text.Length > MaxLength)
            {
                text.Append("...");
                break;
            }
            // Entities as keys are written by their bare identifier, so a map entry reads 5=value
            // whatever the property's Kind.
            if (pair.Key is Entity entity)
            {
                text.Append(entity.Id);
            }
            else
            {
                AppendValue(text, pair.Key, field, depth, insideRecord);
            }
            text.Append('=');
            AppendValue(text, pair.Value, field, depth, insideRecord);
            separator = ", ";
        }
        text.Append(separator == "[" ? "[]" : "]");
    }

    /// <summary>
    /// Null passes through, since comparing a null length gives false. With length 3, "abcd"
    /// becomes "abc".
    /// </summary>
    private static string Cut(string text, int length) =>
        text?.Length > Math.Min(length, MaxLength) ? text[..Math.Min(length, MaxLength)] : text;

    /// <summary>
    /// A HashSet, for one, has no non-generic ICollection and is counted by walking through it.
    /// </summary>
    private static int Count(object collection) =>
        collection is ICollection counted ? counted.Count : ((IEnumerable)collection).Cast<object>().Count();

    private sealed class Field(PropertyInfo property)
    {
        private readonly TextAttribute text = property.GetCustomAttribute<TextAttribute>();

        public PropertyInfo Property { get; } = property;

        public bool Secret { get; } = property.IsDefined(typeof(SecretAttribute));

        public TextKind Kind => text?.Kind ?? TextKind.Full;

        public int Length => text?.Length ?? int.MaxValue;

        public string Constants => text?.Constants;

        public Type Names => text?.Names;

        public string Label { get; } = LabelOf(property);

        /// <summary>Absent texts and records print as nothing, absent collections and identifiers don't.</summary>
        public string NullText { get; } =
            property.PropertyType != typeof(string) && property.PropertyType.IsAssignableTo(typeof(IEnumerable))
            || property.GetCustomAttribute<TextAttribute>()?.Kind is TextKind.Id or TextKind.Profile ? "null" : "";

        private static string LabelOf(PropertyInfo property)
        {
            var text = property.GetCustomAttribute<TextAttribute>();
            var name = char.ToLowerInvariant(property.Name[0]) + property.Name[1..];
            // An explicit label is used as it stands. Otherwise Items becomes items, or items.size
            // when only the count is shown.
            return text?.Label ?? (text?.Kind == TextKind.Size ? name + ".size" : name);
        }
    }

    private sealed class Layout
    {
        public string Name { get; private init; }

        public Field[] Fields { get; private init; }

        /// <summary>The next class up that the text names, or null.</summary>
        public Layout Base { get; private init; }

        /// <summary>False when the class has a text of its own making.</summary>
        public bool Standard { get; private init; }

        public static Layout Read(Type type)
        {
            var shown = type.GetCustomAttribute<TextFieldsAttribute>(false);
            // The name loses the arity mark of a generic type, so Pair`2 is written as Pair.
            // Standard holds when ToString comes from object, PlainRecord, Entity or Message,
            // which means that no class in between has overridden it.
            return new Layout
            {
                Name = type.Name.Split('`')[0],
                Fields = [.. Properties(type, shown).Select(property => new Field(property))],
                Base = type.IsDefined(typeof(TextAloneAttribute), false) ? null : ReadBase(type.BaseType),
                Standard = type.GetMethod(nameof(ToString), Type.EmptyTypes).DeclaringType is var owner
                    && (owner == typeof(object) || owner == typeof(PlainRecord) || owner == typeof(Entity) || owner == typeof(Message)),
            };
        }

        private static Layout ReadBase(Type type)
        {
            if (type == typeof(object) || type == typeof(PlainRecord))
            {
                return null;
            }
            // Read calls the cache while the cache may be calling Read. This works because
            // ConcurrentDictionary runs the factory outside its locks.
            var layout = Layouts.GetOrAdd(type, Read);
            // An abstract class that would print empty braces is passed over for its own base,
            // unless TextFields marks it.
            return type.IsAbstract && layout.Fields.Length == 0 && !type.IsDefined(typeof(TextFieldsAttribute), false)
                ? layout.Base
                : layout;
        }

        private static IEnumerable<PropertyInfo> Properties(Type type, TextFieldsAttribute shown)
        {
            if (shown != null)
            {
                // Listed names may reach inherited properties and bypass the filter below. A name
                // that matches no public property gives null, and building its Field then throws.
                return shown.Names.Select(name => type.GetProperty(name));
            }
            // DeclaredOnly keeps base properties from appearing twice, once here and once at their
            // own level. Properties without a setter are left out, and sorting by metadata token
            // keeps the order steady.
            return type.GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
                .Where(property => property.CanWrite && !property.IsDefined(typeof(SerializationIgnoreAttribute))
                    && property.GetCustomAttribute<TextAttribute>()?.Kind != TextKind.Hidden)
                .OrderBy(property => property.MetadataToken);
        }
    }
}
