using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Serialization;

namespace LocalServer.Accounts;

/// <summary>What the server keeps of a player. Lock it while reading or changing more than one thing.</summary>
internal sealed class PlayerAccount
{
    public int Id { get; init; }

    /// <summary>The kind of platform that has named the player.</summary>
    public int SocialType { get; init; }

    public required string UserId { get; init; }

    /// <summary>What became of the secret that proves the player's identity; null when none was given.</summary>
    public string? SecretHash { get; init; }

    public required string Name { get; set; }

    public int Fraction { get; set; }

    public DateTime Registered { get; init; }

    public DateTime LastLogin { get; set; }

    public int Gold { get; set; }

    public int Credits { get; set; }

    public int Tokens { get; set; }

    public int Experience { get; set; }

    public int Stars { get; set; }

    /// <summary>How many of each boost, by id.</summary>
    public Dictionary<int, int> Boosts { get; init; } = [];

    /// <summary>The stars of the missions that the player has passed, by id.</summary>
    public Dictionary<int, int> MissionStars { get; init; } = [];

    public static string? Hash(string? secret) =>
        string.IsNullOrEmpty(secret) ? null : Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    /// <summary>Whether the secret is the one that the account was made with.</summary>
    public bool IsProvenBy(string? secret) => SecretHash == null || SecretHash == Hash(secret);

    /// <summary>With this the client logs in. It is worth nothing after the server's end.</summary>
    [JsonIgnore]
    public string? Token { get; set; }

    /// <summary>The one client that is logged in, or was last.</summary>
    [JsonIgnore]
    public Player? Player { get; set; }
}
