using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace com.stonecrow.common.utils;

/// <summary>
/// Reads members of the server's records. They are read through their text, so "12" counts as 12. One that is missing or null is no
/// error, nor is a missing record. A record whose members are needed in several places has a type that names them.
/// </summary>
public static class JsonMembers
{
    extension(JsonNode? record)
    {
        /// <summary>-1 for a missing member, 0 for one that is no whole number.</summary>
        public int Number(string name) =>
            record?[name] is not { } member ? -1 : int.TryParse(TextOf(member), CultureInfo.InvariantCulture, out int value) ? value : 0;

        public bool Flag(string name) => bool.TryParse(record.Text(name), out bool value) && value;

        public string Text(string name) => record?[name] is { } member ? TextOf(member) : "";
    }

    private static string TextOf(JsonNode member) => member.GetValueKind() switch
    {
        JsonValueKind.String => member.ToString(),
        JsonValueKind.Number => NumberText(member.ToJsonString()),
        var kind => kind.ToString(),
    };

    private static string NumberText(string json) =>
        long.TryParse(json, CultureInfo.InvariantCulture, out _) ? json : double.Parse(json, CultureInfo.InvariantCulture).ToString(CultureInfo.InvariantCulture);
}
