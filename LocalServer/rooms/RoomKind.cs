namespace LocalServer.Rooms;

/// <summary>What is played in a room, by the number that clients give it, and the missions that fit.</summary>
internal sealed record RoomKind(int Number, int PlacesOnSide, bool IsAgainstComputers, int MissionType, int Players)
{
    /// <summary>The other numbers have no battles here.</summary>
    private static readonly RoomKind[] All =
    [
        new(0, 1, false, MissionDescription.TYPE_PVP, MissionPlayersConfiguration.CONFIGURATION1x1),
        new(4, 2, false, MissionDescription.TYPE_PVP, MissionPlayersConfiguration.CONFIGURATION2x2),
        new(5, 2, true, MissionDescription.TYPE_PVP_MULTI_BOT, MissionPlayersConfiguration.CONFIGURATION2x2),
        new(6, 3, false, MissionDescription.TYPE_PVP_3v3, MissionPlayersConfiguration.CONFIGURATION2x1),
        new(7, 3, true, MissionDescription.TYPE_PVP_MULTI_BOT, MissionPlayersConfiguration.CONFIGURATION2x1),
    ];

    /// <summary>What the room is called. Clients put it into their language.</summary>
    public string Title => IsAgainstComputers ? "人机模式" : "自定义模式";

    public static RoomKind Of(int number) => Array.Find(All, kind => kind.Number == number) ?? throw new Refusal("There are no rooms of that kind.");

    /// <summary>The one that was asked for, or any.</summary>
    public MissionDescription FindMission(World world, int missionId)
    {
        var missions = world.Content.Battle.Missions.Values.Where(mission => mission.Type == MissionType && mission.Players == Players).ToArray();
        return Array.Find(missions, mission => mission.Id == missionId) ?? world.Chance.GetItems(missions, 1)[0];
    }
}
