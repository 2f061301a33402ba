/*
 * Converts between JSON text and Lua values for scripts, through a table with the functions decode
 * and encode. Decoding parses the text into nodes and ToLua rebuilds them as tables and plain
 * values. Encoding goes the other way, with the two ToJson overloads calling each other for nested
 * tables and passing the depth along.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Lua;

namespace com.stonecrow.vyr.lua;

/// <summary>The scripts' JSON module. A table with a first element is written as an array, any other as an object.</summary>
internal static class LuaJson
{
    // A table may hold itself.
    private const int MaxDepth = 64;

    /// <summary>
    /// Decode needs a string and throws on malformed JSON. Nil has no node, so encode writes the
    /// text "null" for it.
    /// </summary>
    public static LuaTable CreateModule() => new()
    {
        ["decode"] = LuaBinder.Function(arguments => ToLua(JsonNode.Parse(arguments[0].Read<string>()))),
        ["encode"] = LuaBinder.Function(arguments => ToJson(arguments[0], 0)?.ToJsonString() ?? "null"),
    };

    public static LuaValue ToLua(JsonNode? json)
    {
        var table = new LuaTable();
        switch (json?.GetValueKind())
        {
            case JsonValueKind.Object:
                // A null member becomes nil, which in Lua is the same as an absent key.
                foreach (var (name, value) in json.AsObject())
                    table[name] = ToLua(value);
                return table;
            case JsonValueKind.Array:
                // Lua counts from 1: [10, 20] puts 10 at index 1.
                foreach (var (index, value) in json.AsArray().Index())
                    table[index + 1] = ToLua(value);
                return table;
            // Numbers become doubles, so integers beyond 2^53 may lose digits.
            case JsonValueKind.Number:
                return json.Deserialize<double>();
            case JsonValueKind.String:
                return json.ToString();
            case JsonValueKind.True or JsonValueKind.False:
                return (bool)json;
            default:
                return LuaValue.Nil;
        }
    }

    /// <summary>
    /// The outermost table has depth 0, so 64 nested tables pass and the next throws instead of
    /// recursing without end. Functions and other types without a JSON form throw too.
    /// </summary>
    private static JsonNode? ToJson(LuaValue value, int depth) => value.Type switch
    {
        LuaValueType.Nil => null,
        LuaValueType.Boolean => value.Read<bool>(),
        LuaValueType.Number => value.Read<double>(),
        LuaValueType.String => value.Read<string>(),
        LuaValueType.Table when depth < MaxDepth => ToJson(value.Read<LuaTable>(), depth + 1),
        _ => throw new JsonException($"This {value.Type} can't be written as JSON."),
    };

    /// <summary>
    /// An empty table becomes {}, not []. Once there is an array part, only its elements are
    /// written, and named keys beside it are left out.
    /// </summary>
    private static JsonNode ToJson(LuaTable table, int depth) => table.ArrayLength > 0
        ? new JsonArray([.. Enumerable.Range(1, table.ArrayLength).Select(index => ToJson(table[index], depth))])
        : new JsonObject(table.Select(entry => KeyValuePair.Create(entry.Key.ToString(), ToJson(entry.Value, depth))));
}
