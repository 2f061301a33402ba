using System.Text.Json.Serialization;
using LocalServer.Matches;

namespace LocalServer.Accounts;

internal sealed partial class PlayerAccount
{
    /// <summary>Oldest first. What they tell of has been paid.</summary>
    public List<BookedResult> UnseenResults { get; init; } = [];
}

/// <summary>What a battle has brought a player, as it is kept until he has seen it.</summary>
[JsonDerivedType(typeof(BookedMission), "mission"), JsonDerivedType(typeof(BookedMatch), "match")]
internal abstract record BookedResult(int Ticks)
{
    public const int TicksOfMinute = 600;

    public const int TicksOfSecond = 10;

    protected string Time => $"{Ticks / TicksOfMinute}:{Ticks % TicksOfMinute / TicksOfSecond:00}";

    /// <summary>Null when its mission is gone.</summary>
    public abstract Message? Describe(ServerContent content, BattleHistory history);
}
