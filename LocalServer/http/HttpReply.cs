using System.Text.Json;

namespace LocalServer.Web;

internal sealed record HttpReply(string Text, string ContentType = "text/plain; charset=utf-8", int Status = 200)
{
    public static HttpReply Json(object? value) => new(JsonSerializer.Serialize(value), "application/json");
}
