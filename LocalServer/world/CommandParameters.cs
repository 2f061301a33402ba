namespace LocalServer;

/// <summary>Reads the parameters of a command. One that is missing or of another kind refuses the command.</summary>
internal static class CommandParameters
{
    public static int Number(this JsonNode parameters, string name) => Read<int>(parameters, name);

    public static string Text(this JsonNode parameters, string name) => Read<string>(parameters, name);

    public static bool Flag(this JsonNode parameters, string name) => Read<bool>(parameters, name);

    private static T Read<T>(JsonNode parameters, string name) =>
        (parameters as JsonObject)?[name] is JsonValue member && member.TryGetValue(out T? value) ? value : throw new Refusal($"The command needs \"{name}\".");
}
