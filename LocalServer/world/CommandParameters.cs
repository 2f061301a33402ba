using System.Text.Json;

namespace LocalServer;

/// <summary>Reads the parameters of a command. One that is missing or of another kind refuses the command.</summary>
internal static class CommandParameters
{
    public static int Number(this JsonNode parameters, string name) => Read<int>(parameters, name);

    public static string Text(this JsonNode parameters, string name) => Read<string>(parameters, name);

    public static bool Flag(this JsonNode parameters, string name) => Read<bool>(parameters, name);

    /// <summary>A member with members of its own. Some clients' commands send it as a text.</summary>
    public static T Form<T>(this JsonNode parameters, string name) where T : class
    {
        try
        {
            var member = parameters[name];
            return (member is JsonValue value && value.TryGetValue(out string? text) ? JsonSerializer.Deserialize<T>(text) : member.Deserialize<T>()) ?? throw Missing(name);
        }
        catch (JsonException)
        {
            throw Missing(name);
        }
    }

    private static T Read<T>(JsonNode parameters, string name) =>
        parameters[name] is JsonValue member && member.TryGetValue(out T? value) ? value : throw Missing(name);

    private static Refusal Missing(string name) => new($"The command needs \"{name}\".");
}
