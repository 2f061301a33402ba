using System.Text.Json.Serialization;

namespace LocalServer.Accounts;

/// <summary>Pieces of one product that a player owns. Those with an end are gone after it.</summary>
internal sealed record ProductStack(int Id, int Product, int Count, DateTime? End = null)
{
    [JsonIgnore]
    public bool IsOver => End <= World.Now;

    /// <summary>As clients read it.</summary>
    public JsonObject Describe() => new()
    {
        ["id"] = Id.ToString(),
        ["itemId"] = Product,
        ["stackNum"] = Count,
        ["expireTime"] = End is { } end ? new DateTimeOffset(end).ToUnixTimeSeconds() : 0,
    };
}

internal sealed partial class PlayerAccount
{
    /// <summary>All products but money, boosts and what features keep in a form of their own.</summary>
    public List<ProductStack> Products { get; init; } = [];
}
