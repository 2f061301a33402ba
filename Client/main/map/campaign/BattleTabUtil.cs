/*
 * Holds the campaign's progress for the battle page: open missions, total stars and claimed
 * rewards. BattleTabProxy fills it from the server's answers, and the region, card and briefing
 * views read it. Waiting rewards aren't stored but worked out from the stars and the claimed
 * lists, so they follow every update. Until the first answer the lists are empty.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>How far the player is in the campaign, and which rewards wait.</summary>
public static class BattleTabUtil
{
    public const int None = -1, AllStars = 3;

    /// <summary>The stars of all missions together.</summary>
    public static int CurrMission { get; set; }

    /// <summary>The missions that were won, and the next one.</summary>
    public static List<MissionResult> OwnPVEMissions { get; } = [];

    public static List<int> NormalHasGetReward { get; private set; } = [];
    public static List<int> HardHasGetReward { get; private set; } = [];

    /// <summary>
    /// Missions with all three stars, less those already claimed: if missions 1, 2 and 3 have 3, 2
    /// and 3 stars and 1 is claimed, this is [3]. A new list is made on each read, so changing it
    /// has no effect.
    /// </summary>
    public static List<int> NormalNotHasGetReward =>
        [.. OwnPVEMissions.Where(static mission => mission.Stars == AllStars).Select(static mission => mission.Description.Id).Except(NormalHasGetReward)];

    public static bool IsNormalHasMissionNotGetReward => NormalNotHasGetReward.Count > 0;

    private static IEnumerable<GUIMainStrategicMapRegion> Regions => MainUI.Map.MapPanel.Regions.Take(GUIMainStrategicMapPanel.CampaignRegions);

    public static MissionResult? GetMissionById(int id) => OwnPVEMissions.Find(mission => mission.Description.Id == id);

    public static void UpdateOwnPveMissions(object[] missions)
    {
        var all = ClientMainContext.PVEMissions;
        OwnPVEMissions.Clear();
        // Ids without a stored result are dropped.
        OwnPVEMissions.AddRange(missions.Cast<int>().Select(id => all.Find(mission => mission.Description.Id == id)).OfType<MissionResult>());
        var last = OwnPVEMissions.MaxBy(static mission => mission.Description.Id);
        var next = all.Select(static mission => mission.Description)
            .Where(mission => mission.Id > (last?.Description.Id ?? None))
            .MinBy(static mission => mission.Id);
        // The next mission opens if the highest passed one has at least one star, or if none was
        // passed yet. With ids 1 to 4 stored and 1 and 2 passed, it is 3. It gets a fresh result
        // without stars, wins or reached aims, which is how other code tells it from a won one.
        if (next != null && last is not { Stars: < 1 })
            OwnPVEMissions.Add(new MissionResult { Description = next, Objectives = new bool[next.AimStr.Count()] });
    }

    public static void UpdateNormalHasGetReward(object[] rewards) => NormalHasGetReward = [.. rewards.Cast<int>()];

    public static void UpdateHardHasGetReward(object[] rewards) => HardHasGetReward = [.. rewards.Cast<int>()];

    public static void AddNormalHasGetReward(int reward) => NormalHasGetReward.Add(reward);

    public static void AddHardHasGetReward(int reward) => HardHasGetReward.Add(reward);

    /// <param name="regionId">The region's place in the map's list, from 0.</param>
    public static int GetForemostNotGetRewardMissionId(out int regionId)
    {
        // If no region has a waiting reward the index is -1; the call below then asks for region
        // 0, which doesn't exist, and gives None. Otherwise a place of 2 stands for region id 3.
        regionId = Regions.ToList().FindIndex(static region => GetRegionForemostNotGetRewardMissionId(region.WwRegionId) != None);
        return GetRegionForemostNotGetRewardMissionId(regionId + 1);
    }

    /// <summary>
    /// Region ids start at 1 and follow the list's order. The result is the first waiting mission
    /// in the region's own order, or None, also for an id outside the list.
    /// </summary>
    public static int GetRegionForemostNotGetRewardMissionId(int regionId) =>
        Regions.ElementAtOrDefault(regionId - 1).IsAlive(out var region)
            ? region.Missions.GetMissionIds.FirstOrDefault(NormalNotHasGetReward.Contains, None)
            : None;

    /// <summary>
    /// Holds when the campaign stands in no region, which is also the case while no mission is
    /// open.
    /// </summary>
    public static bool IsAllPvePass() => !Regions.Any(static region => region.Missions.IsLastRegion());
}
