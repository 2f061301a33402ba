using System.Text.Json;

namespace LocalServer.Accounts;

internal sealed partial class PlayerProfile
{
    /// <summary>Windows that the player hasn't closed yet, oldest first. What they tell of has been booked.</summary>
    public List<BookedPopup> Popups { get; init; } = [];
}

/// <summary>Kept by name, so that a build that doesn't know the kind can read the player all the same.</summary>
internal sealed record BookedPopup(int Id, string Kind, JsonElement Content);
