using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Serialization;

namespace LocalServer.Accounts;

/// <summary>What the server keeps of a person: who he is, what belongs to all his profiles, and these. Features add their members.</summary>
internal sealed partial class PlayerAccount : StoredRecord
{
    /// <summary>The kind of platform that has named the player.</summary>
    public required int SocialType { get; init; }

    public required string UserId { get; init; }

    /// <summary>What became of the secret that proves the player's identity; null when none was given.</summary>
    public required string? SecretHash { get; init; }

    /// <summary>Set by hand in the file: the tools of testers work for this account.</summary>
    public bool IsTester { get; set; }

    public DateTime Registered { get; init; }

    public DateTime LastLogin { get; set; }

    public int Gold { get; set; }

    public int Tickets { get; set; }

    /// <summary>One for each faction at most. The first is the one that is played.</summary>
    public required List<PlayerProfile> Profiles { get; init; }

    [JsonIgnore]
    public PlayerProfile Profile => Profiles[0];

    public static string? Hash(string? secret) =>
        string.IsNullOrEmpty(secret) ? null : Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    /// <summary>Whether the secret is the one that the account was made with.</summary>
    public bool IsProvenBy(string? secret) => SecretHash == null || SecretHash == Hash(secret);

    public override bool IsSound() =>
        UserId.Length > 0 && Gold >= 0 && Tickets >= 0 && Profiles.Count > 0 && Profiles.All(profile => profile?.IsSound() == true);
}
