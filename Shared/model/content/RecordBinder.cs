/*
 * Builds records out of parsed JSON by reflection. Fill looks up each key among the record's
 * writable properties, has NamedNumbers turn words into numbers and hands the value to Read, which
 * picks a reader by the property's type. Read, ReadList and Fill call each other, so records and
 * lists can be nested. References by number go to the find function, so the records they name must
 * have been read before. A refused value ends the work with a ContentException that carries the
 * path to it.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;
using com.stonecrow.common;

namespace com.stonecrow.vyr.content;

/// <summary>
/// Fills records from JSON objects whose keys are the records' property names. A number in place of a record
/// names another record by its id. Anything unknown or out of range is refused.
/// </summary>
internal sealed class RecordBinder(string file, int idOffset, Func<Type, int, Entity> find)
{
    /// <summary>
    /// Shared by the binders of all files, hence the lock in PropertiesOf.
    /// </summary>
    private static readonly Dictionary<Type, Dictionary<string, PropertyInfo>> Properties = [];

    public void Fill(object record, JsonObject source, string place)
    {
        var properties = PropertiesOf(record.GetType());
        foreach (var (key, value) in source)
        {
            if (!properties.TryGetValue(key, out var property))
                throw Fail(place, $"{record.GetType().Name} has no property \"{key}\"");
            string at = place + ", " + key;
            // Words must become numbers first, since Read takes only numbers for numeric
            // properties; the result still has to fit the property's range.
            var plain = NamedNumbers.Of(record.GetType(), key)?.Translate(value, expected => Fail(at, expected)) ?? value;
            property.SetValue(record, Read(property.PropertyType, plain, at));
        }

        // Must follow the loop, which would otherwise overwrite the shifted Id with the one from
        // the source. Nested entities pass through Fill too and get the same shift: with an offset
        // of 1,000,000, Id 7 becomes 1,000,007.
        if (record is Entity entity)
            entity.Id += idOffset;
    }

    /// <summary>
    /// Hands out the cached dictionary itself, so callers must only read it.
    /// </summary>
    public static Dictionary<string, PropertyInfo> PropertiesOf(Type type)
    {
        lock (Properties)
        {
            if (!Properties.TryGetValue(type, out var found))
            {
                found = type.GetProperties(BindingFlags.Public | BindingFlags.Instance)
                    .Where(property => property.CanWrite && property.GetIndexParameters().Length == 0)
                    .ToDictionary(property => property.Name);
                Properties.Add(type, found);
            }

            return found;
        }
    }

    private object Read(Type type, JsonNode value, string place)
    {
        // JSON null becomes a null reference but is refused for a value type, Nullable included.
        if (value is null)
            return type.IsValueType ? throw Fail(place, $"expected {Describe(type)}, found nothing") : null;
        // Without this case the object would end in ReadValue and be refused, because the branch
        // for nested records leaves out enumerable types.
        if (type == typeof(OrderedDictionary<sbyte, OrderedSet<sbyte>>))
            return ReadSets(value, place);
        if (value is JsonArray list)
            return ReadList(type, list, place);
        if (value is JsonObject source && type.IsClass && type != typeof(string) && !typeof(IEnumerable).IsAssignableFrom(type))
        {
            var record = Activator.CreateInstance(type);
            Fill(record, source, place);
            return record;
        }

        return ReadValue(type, value, place);
    }

    private object ReadValue(Type type, JsonNode value, string place)
    {
        var kind = value.GetValueKind();
        if (type == typeof(string) && kind == JsonValueKind.String)
            return value.GetValue<string>();
        // A date without a zone is taken as UTC and one with a zone is converted, so the machine's
        // own zone doesn't matter.
        if (type == typeof(DateTime) && kind == JsonValueKind.String
            && DateTime.TryParse(value.GetValue<string>(), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date))
            return date;
        if (type == typeof(bool) && kind is JsonValueKind.True or JsonValueKind.False)
            return value.GetValue<bool>();
        // A fraction or a number beyond int fails here and ends in the error below, even for a
        // long property.
        if (kind == JsonValueKind.Number && value.AsValue().TryGetValue(out int number))
        {
            if (type == typeof(int))
                return number;
            if (type == typeof(long))
                return (long)number;
            // The cast shows whether the number fits: 300 as sbyte becomes 44, which differs, so
            // it is refused.
            if (type == typeof(short) && number == (short)number)
                return (short)number;
            if (type == typeof(sbyte) && number == (sbyte)number)
                return (sbyte)number;
            // The id goes to find as the content has it; adding a side's offset is up to find.
            if (typeof(Entity).IsAssignableFrom(type))
                return find(type, number) ?? throw Fail(place, $"there is no {type.Name} with the id {number}");
        }

        throw Fail(place, $"expected {Describe(type)}, found {value.ToJsonString()}");
    }

    private object ReadList(Type type, JsonArray source, string place)
    {
        var element = type.IsArray ? type.GetElementType()
            : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0]
            : throw Fail(place, $"expected {Describe(type)}, found a list");
        var array = Array.CreateInstance(element, source.Count);
        for (var i = 0; i < source.Count; i++)
            array.SetValue(Read(element, source[i], $"{place}[{i}]"), i);
        return type.IsArray ? array : Activator.CreateInstance(type, array);
    }

    private OrderedDictionary<sbyte, OrderedSet<sbyte>> ReadSets(JsonNode value, string place)
    {
        if (value is not JsonObject source)
            throw Fail(place, "expected an object with a list or null under each number");
        var sets = new OrderedDictionary<sbyte, OrderedSet<sbyte>>();
        foreach (var (key, entries) in source)
        {
            if (!sbyte.TryParse(key, out var number))
                throw Fail(place, $"expected a small whole number as key, found \"{key}\"");
            OrderedSet<sbyte> set = null;
            // Null leaves null under the key, while an empty list gives an empty set; a repeated
            // member is kept once.
            if (Read(typeof(sbyte[]), entries, $"{place}[{key}]") is sbyte[] members)
            {
                set = [];
                foreach (var member in members)
                    set.Add(member);
            }

            sets.Add(number, set);
        }

        return sets;
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that it fits into throw expressions and the
    /// function given to Translate.
    /// </summary>
    private ContentException Fail(string place, string expected) => new(file, place, expected);

    private static string Describe(Type type) => type switch
    {
        _ when type == typeof(int) || type == typeof(long) => "a whole number",
        _ when type == typeof(short) => "a whole number from -32768 to 32767",
        _ when type == typeof(sbyte) => "a whole number from -128 to 127",
        _ when type == typeof(bool) => "true or false",
        _ when type == typeof(string) => "a text",
        _ when type == typeof(DateTime) => "a date such as \"2030-01-31\"",
        _ when type.IsArray || type.IsGenericType => "a list",
        _ => $"the id of a {type.Name} or a {type.Name} itself",
    };
}
