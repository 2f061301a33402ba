using System.Text.Json;
using System.Text.Json.Serialization;

namespace LocalServer.Storage;

/// <summary>Something that is kept as JSON. Members that a newer build has added stay in the file.</summary>
internal abstract class StoredPart
{
    [JsonExtensionData]
    public Dictionary<string, JsonElement>? UnknownMembers { get; set; }
}

/// <summary>What has a file of its own, named by its number.</summary>
internal abstract class StoredRecord : StoredPart
{
    /// <summary>Rises when members change their meaning, so that an older build keeps off the file.</summary>
    public const int CurrentFormat = 2;

    [JsonRequired, JsonPropertyOrder(-2)]
    public int Format { get; init; } = CurrentFormat;

    [JsonRequired, JsonPropertyOrder(-1)]
    public int Id { get; init; }

    /// <summary>Whether the values can be played with. A record that says no is neither read nor written.</summary>
    public virtual bool IsSound() => true;
}
