namespace LocalServer.Accounts;

internal sealed partial class PlayerProfile
{
    /// <summary>The missions that the player has won, by id.</summary>
    public Dictionary<int, WonMission> Missions { get; init; } = [];

    public int? LastMission { get; set; }
}

/// <summary>The best of all wins of a mission.</summary>
internal sealed class WonMission : StoredPart
{
    public const int AllStars = 3;

    public int Stars { get; set; }

    public int Experience { get; set; }

    public int Times { get; set; }

    public List<bool> Objectives { get; set; } = [];

    public bool IsRewardClaimed { get; set; }
}
