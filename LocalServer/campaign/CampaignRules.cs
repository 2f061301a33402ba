/*
 * Works out from a profile's won missions what its faction's campaign offers next. The constructor
 * sorts the episodes by region and reads the stars that each region asks for; nothing changes
 * after that. EpisodesOf narrows the episodes to the player's faction, and the other methods build
 * on it: LockOf looks for the first closed region, and FindOpen uses that lock together with the
 * order of missions to accept or refuse a start.
 */
using System.IO;
using com.stonecrow.vyr.content;

namespace LocalServer.Campaigns;

/// <summary>Where a player stands in his faction's campaign. Missions open one after another, regions when there are stars enough.</summary>
internal sealed class CampaignRules
{
    private const string StarsTable = "region_level.json";

    private readonly List<Episode> episodes;
    /// <summary>
    /// By region id; a region without an entry asks for no stars.
    /// </summary>
    private readonly Dictionary<int, int> starsOfRegions;

    public CampaignRules(string contentFolder, ProfileContent profile)
    {
        episodes = [.. profile.Episodes.OrderBy(episode => episode.Region.Id)];
        starsOfRegions = RecordFile.Parse(Path.Combine(contentFolder, "configjson", StarsTable), StarsTable).AsObject()
            .ToDictionary(row => int.Parse(row.Key), row => row.Value!["unlock"]!.GetValue<int>());
    }

    /// <summary>
    /// Sums the best of each mission, so repeating a win adds nothing unless it earns more stars.
    /// </summary>
    public static int StarsOf(PlayerProfile profile) => profile.Missions.Values.Sum(won => won.Stars);

    /// <summary>In the order of play.</summary>
    public IEnumerable<MissionDescription> MissionsOf(PlayerProfile profile) =>
        EpisodesOf(profile).SelectMany(episode => episode.Missions).OrderBy(mission => mission.Id);

    public bool HasFinished(PlayerProfile profile) => MissionsOf(profile).All(mission => profile.Missions.ContainsKey(mission.Id));

    /// <summary>The first region that is still closed.</summary>
    public NextEpisodeLockInfo LockOf(PlayerProfile profile)
    {
        // Pairs each region with the one after it, so the first region is never locked.
        foreach (var (last, next) in EpisodesOf(profile).Zip(EpisodesOf(profile).Skip(1)))
        {
            int won = last.Missions.Count(mission => profile.Missions.ContainsKey(mission.Id));
            int stars = starsOfRegions.GetValueOrDefault(next.Region.Id);
            // Both are needed: with all 10 missions won but 12 stars where 15 are asked, the next
            // region stays closed.
            if (won < last.Missions.Count || StarsOf(profile) < stars)
                return new NextEpisodeLockInfo
                {
                    Region = next.Region,
                    MissionCurr = (sbyte)won,
                    MissionTotal = (sbyte)last.Missions.Count,
                    Stars = stars,
                    Locked = true,
                };
        }
        return new NextEpisodeLockInfo();
    }

    /// <summary>Refuses a mission that the player can't play yet.</summary>
    public MissionDescription FindOpen(PlayerProfile profile, int? missionId)
    {
        // With only mission 1 won, 2 may be played but 3 may not, since 2 stands before it unwon.
        var earlier = MissionsOf(profile).TakeWhile(mission => mission.Id != missionId);
        if (MissionsOf(profile).FirstOrDefault(mission => mission.Id == missionId) is not { } found
            || earlier.Any(mission => !profile.Missions.ContainsKey(mission.Id)))
            throw new Refusal(JoinToPvEMissionAnswer.STATUS_NO_MISSION_AVAILABLE);
        // When no region is closed the lock's id is null, and a comparison with null is false, so
        // nothing is refused.
        if (EpisodesOf(profile).First(episode => episode.Missions.Contains(found)).Region.Id >= LockOf(profile).Region?.Id)
            throw new Refusal(JoinToPvEMissionAnswer.STATUS_EPISODE_IS_LOCKED);
        return found;
    }

    public static MissionResult ResultOf(PlayerProfile profile, MissionDescription mission)
    {
        // After a defeat in a mission never won, the result is all zeros.
        var won = profile.Missions.GetValueOrDefault(mission.Id) ?? new WonMission();
        return new MissionResult
        {
            Description = mission,
            Stars = (sbyte)won.Stars,
            Xp = (short)Math.Min(won.Experience, short.MaxValue),
            Times = (short)Math.Min(won.Times, short.MaxValue),
            Objectives = [.. mission.AimStr.Select((_, index) => won.Objectives.ElementAtOrDefault(index))],
        };
    }

    /// <summary>
    /// Keeps the constructor's order by region, on which LockOf's pairs depend.
    /// </summary>
    private IEnumerable<Episode> EpisodesOf(PlayerProfile profile) =>
        episodes.Where(episode => episode.Fraction.Id == profile.Fraction && episode.Missions.Count > 0);
}
