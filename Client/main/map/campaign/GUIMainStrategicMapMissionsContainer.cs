namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The missions that one faction plays in one region, in their order, and how far the player has got with them.</summary>
public sealed class GUIMainStrategicMapMissionsContainer
{
    public GUIMainStrategicMapMissionsContainer(int regionId, int fractionId)
    {
        Episode = ClientMainContext.Episodes.Find(episode => episode.Region?.Id == regionId && episode.Fraction.Id == fractionId);
        GetMissionIds = Episode?.Missions.ConvertAll(static mission => mission.Id) ?? [];
    }

    public Episode? Episode { get; }
    public List<int> GetMissionIds { get; }
    public IEnumerable<MissionResult> OpenMissions => GetMissionIds.Select(BattleTabUtil.GetMissionById).OfType<MissionResult>();

    public int TotalMissionsCount() => GetMissionIds.Count;

    public int FinishedMissionsCount() => OpenMissions.Count(static mission => mission.Times > 0);

    public bool AllMissionsFinished() => FinishedMissionsCount() == TotalMissionsCount();

    public bool HasAvailableMission() => OpenMissions.Any();

    /// <summary>The campaign stands in this region.</summary>
    public bool IsLastRegion() => HasAvailableMission() && !AllMissionsFinished();

    public int GetLastAvailableMissionId() => OpenMissions.LastOrDefault()?.Description.Id ?? BattleTabUtil.None;

    public string GetMissionNumberById(int id) => GetMissionIds.IndexOf(id) is >= 0 and var index ? $"{index + 1}" : "";

    public int MinStars() => Least(static mission => mission.Stars);

    public int MinHardStars() => Least(static mission => mission.StarsHard);

    private int Least(Func<MissionResult, int> stars) =>
        GetMissionIds.Select(id => BattleTabUtil.GetMissionById(id) is { } mission ? stars(mission) : 0).DefaultIfEmpty().Min();
}
