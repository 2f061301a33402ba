/*
 * Loads a JSON content file into records keyed by their whole-number "Id". The constructor parses
 * the text, refuses unknown keys at the top and passes each record to Add, which fills it from the
 * defaults in place. Whatever goes wrong in these steps is reported as a ContentException with the
 * file's name, so a finished instance holds complete records with distinct ids.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.content;

/// <summary>
/// One content file: { "Defaults": {…}, "Records": [ {…}, … ] }. Every record takes over the defaults that it
/// doesn't set itself; a list with one entry among the defaults counts for every entry of the record's list.
/// </summary>
internal sealed class RecordFile
{
    private static readonly JsonDocumentOptions Options = new()
    {
        AllowDuplicateProperties = false,
        AllowTrailingCommas = true,
        CommentHandling = JsonCommentHandling.Skip,
    };

    public RecordFile(string folder, string name)
    {
        Name = name;
        var root = Parse(Path.Combine(folder, name), name) as JsonObject;
        foreach (var key in root?.Select(entry => entry.Key) ?? [])
        {
            if (key is not ("Defaults" or "Records"))
                throw new ContentException(name, "", $"expected \"Defaults\" and \"Records\", found \"{key}\"");
        }

        if (root?["Records"] is not JsonArray records)
            throw new ContentException(name, "", "expected an object with a list \"Records\"");
        foreach (var node in records)
            Add(node as JsonObject, root["Defaults"]);
    }

    public string Name { get; }

    public OrderedDictionary<int, JsonObject> Records { get; } = [];

    public static JsonNode Parse(string path, string name)
    {
        try
        {
            return JsonNode.Parse(File.ReadAllText(path), documentOptions: Options);
        }
        catch (JsonException fault)
        {
            throw new ContentException(name, $"line {fault.LineNumber + 1}", fault.Message);
        }
        catch (IOException fault)
        {
            throw new ContentException(name, "", fault.Message);
        }
    }

    private void Add(JsonObject record, JsonNode defaults)
    {
        // Earlier records were all added or ended the loading, so the count plus one is this
        // record's position in the list.
        var place = $"record number {Records.Count + 1}";
        // Checked before the defaults are taken over, so an "Id" among them can't stand in for a
        // missing one.
        if (record?["Id"] is not JsonValue value || !value.TryGetValue(out int id))
            throw new ContentException(Name, place, "expected a whole number \"Id\"");
        TakeOver(defaults, record);
        if (!Records.TryAdd(id, record))
            throw new ContentException(Name, place, $"the id {id} is taken already");
    }

    private static void TakeOver(JsonNode defaults, JsonNode target)
    {
        if (defaults is JsonObject from && target is JsonObject to)
        {
            foreach (var (key, value) in from)
            {
                // A key that is set to null counts as set, and the default doesn't replace it.
                if (!to.ContainsKey(key))
                {
                    // A pattern creates no list where the record has none. Other values are cloned
                    // because a JsonNode can have only one parent.
                    if (!IsPattern(value))
                        to[key] = value?.DeepClone();
                }
                else
                {
                    TakeOver(value, to[key]);
                }
            }
        }
        else if (IsPattern(defaults) && target is JsonArray entries)
        {
            // With the default [{"A":1}], the list [{"B":2},{"A":5}] becomes
            // [{"B":2,"A":1},{"A":5}].
            foreach (var entry in entries)
                TakeOver(defaults[0], entry);
        }
    }

    private static bool IsPattern(JsonNode value) => value is JsonArray { Count: 1 } list && list[0] is JsonObject;
}
