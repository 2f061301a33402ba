/*
 * Builds random test records from the type table. Make creates an instance and sets its fields,
 * Value draws content by the kind of a field, and Record and Collection lead back into Make and
 * Value for what is nested. The draws come from one seeded Random, so a change in their order
 * changes the records. The records made and their number are kept between calls on one instance,
 * so a later record can refer to an earlier one.
 */
using System.Collections;
using com.stonecrow;

namespace Shared.Tests.serialization;

/// <summary>Makes records with all fields set, to values that differ with the seed.</summary>
public sealed class Samples(int seed)
{
    /// <summary>
    /// The count runs over the whole life of the instance: nextRecord starts at 1 and passes 60
    /// after 60 records, and from then on Record makes no new ones.
    /// </summary>
    private const int MaxDepth = 3, MaxRecords = 60;

    private readonly Random random = new(seed);
    private readonly Dictionary<string, List<object>> made = [];
    private int nextRecord = 1;

    public object Make(WireType type) => Make(type, 0);

    private object Make(WireType type, int depth)
    {
        var value = Activator.CreateInstance(type.Type)!;
        nextRecord++;
        if (value is Entity entity)
        {
            entity.Id = nextRecord;
        }
        if (!made.TryGetValue(type.SimpleName, out var others))
        {
            made[type.SimpleName] = others = [];
        }
        // An entity is listed before its fields are filled, so a field further down can pick the
        // entity itself or one around it, which gives cycles.
        if (value is Entity)
        {
            others.Add(value);
        }

        foreach (var field in type.Fields)
        {
            var property = field.PropertyOf(type.Type);
            var content = Value(WireKind.Of(field.Kind), property.PropertyType, depth);
            // Nothing on the wire leaves what the constructor made.
            if (content != null || field.Default == null)
            {
                property.SetValue(value, content);
            }
        }
        if (value is not Entity)
        {
            // Only entities may stand within themselves: scripts and trees are written as often as they are met.
            others.Add(value);
        }
        return value;
    }

    /// <summary>
    /// Floats and doubles are eighths and so have at most three decimals: 0.125 is exactly 125
    /// thousandths. Dates are whole milliseconds. A nested message starts at MaxDepth, which keeps
    /// new records out of its fields. A kind without a case here is taken for a collection.
    /// </summary>
    private object? Value(WireKind kind, Type type, int depth) => kind.Name switch
    {
        "byte" => (sbyte)random.Next(-128, 128),
        "boolean" => random.Next(2) == 1,
        "short" => (short)random.Next(-32768, 32768),
        "int" => random.Next(int.MinValue, int.MaxValue),
        "long" => random.NextInt64(long.MinValue, long.MaxValue),
        "float" => random.Next(-80000, 80000) / 8f,
        "double" => random.Next() / 8.0,
        "date" => DateTime.UnixEpoch.AddMilliseconds(random.NextInt64(-1L << 40, 1L << 40)),
        "string" => Text(),
        "longString" => random.Next(4) == 0 ? null : new LongString(Text()),
        "entity" or "object" => Record(kind.Reference, depth),
        "polyEntity" or "polyObject" => Record(AnyOf(type, kind.Name[4..].ToLowerInvariant()), depth),
        "message" => random.Next(4) == 0 ? null : Make(WireType.BySimpleName["Ping"], MaxDepth),
        _ => random.Next(6) == 0 ? null : Collection(kind, type, depth + 1),
    };

    /// <summary>
    /// The characters end below the surrogates at 0xD800, so no half of a pair can occur.
    /// </summary>
    private string? Text() => random.Next(5) switch
    {
        0 => null,
        1 => "",
        _ => string.Concat(Enumerable.Range(0, random.Next(1, 9)).Select(_ => (char)random.Next(32, 0xD7FF))),
    };

    /// <summary>Nothing, one that exists already, or a new one.</summary>
    private object? Record(string type, int depth)
    {
        if (made.TryGetValue(type, out var others) && others.Count > 0 && random.Next(3) == 0)
        {
            return others[random.Next(others.Count)];
        }
        // A record at depth 3 gets no new records within it, but the branch above may still give
        // it an existing one.
        return depth >= MaxDepth || nextRecord > MaxRecords || random.Next(5) == 0 ? null : Make(WireType.BySimpleName[type], depth + 1);
    }

    private string AnyOf(Type declared, string kind)
    {
        // At least one type must match: with none, Next(0) gives 0 and the index throws.
        var types = WireType.All.Where(type => type.Kind == kind && type.Polymorphic && declared.IsAssignableFrom(type.Type)).ToArray();
        return types[random.Next(types.Length)].SimpleName;
    }

    private object Collection(WireKind kind, Type type, int depth)
    {
        var count = random.Next(4);
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, count);
            for (var i = 0; i < count; i++)
            {
                array.SetValue(Value(kind.Arguments[0], type.GetElementType()!, depth), i);
            }
            return array;
        }

        var collection = Activator.CreateInstance(type)!;
        var types = type.GetGenericArguments();
        for (var i = 0; i < count; i++)
        {
            var item = Value(kind.Arguments[0], types[0], depth);
            if (collection is IDictionary map)
            {
                // A null can't be a key. A key drawn twice overwrites its value, so a map may end
                // up smaller than count.
                if (item != null)
                {
                    map[item] = Value(kind.Arguments[1], types[1], depth);
                }
            }
            else if (item != null || kind.Name == "list")
            {
                type.GetMethod("Add", types)!.Invoke(collection, [item]);
            }
        }
        return collection;
    }
}
