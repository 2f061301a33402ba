using System.Text.Json;

namespace LocalServer.Web;

internal sealed record HttpRequest(Uri Url, string Body)
{
    /// <summary>A text member of a body that is a JSON object; otherwise null.</summary>
    public string? Text(string member)
    {
        try
        {
            return (JsonNode.Parse(Body) as JsonObject)?[member] is JsonValue value && value.TryGetValue(out string? text) ? text : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}

internal sealed record HttpReply(string Text, string ContentType = "text/plain; charset=utf-8", int Status = 200)
{
    public static HttpReply NotFound { get; } = new("", Status: 404);

    /// <summary>Go out in the place of the text.</summary>
    public byte[]? Bytes { get; private init; }

    public static HttpReply Json(object? value) => new(JsonSerializer.Serialize(value), "application/json");

    public static HttpReply File(byte[] bytes) => new("", "application/octet-stream") { Bytes = bytes };
}
