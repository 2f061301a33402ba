using com.stonecrow.vyr.messages.missions;

namespace LocalServer.Campaigns;

/// <param name="Stars">None for a defeat.</param>
/// <param name="Aims">Which side objectives were reached.</param>
/// <param name="FormerBest">The most experience of all earlier wins.</param>
internal sealed record BookedMission(int MissionId, int Ticks, int Stars, bool[] Aims, int Credits, int FormerBest) : BookedResult(Ticks)
{
    public int ExperienceIn(MissionDescription mission) =>
        Stars == 0 ? 0 : ForWin(mission) + ForStars(mission) + mission.AimXp.Where((_, index) => Aims.ElementAtOrDefault(index)).Sum();

    public override Message? Describe(ServerContent content, BattleHistory history) =>
        content.Battle.Missions.TryGetValue(MissionId, out var mission)
            ? new PvEBattlePointsMessage { Description = mission, PveClientStatistics = Figures(mission) }
            : null;

    private int ForWin(MissionDescription mission) => Stars > 0 ? mission.Xp3 : 0;

    /// <summary>A win in time brings what the side objectives leave of the second half, so that three stars make just what the briefing names.</summary>
    private int ForStars(MissionDescription mission) => Stars > 1 ? mission.Xp3 - mission.AimXp.Sum() : 0;

    private PvEClientStatistics Figures(MissionDescription mission) => new()
    {
        Win = Stars > 0,
        Stars = Stars,
        Objectives = [.. mission.AimXp.Select((_, index) => Aims.ElementAtOrDefault(index))],
        Duration = Ticks,
        BattleTime = Time,
        TimeCoefficient = Time,
        BaseExperience = ForWin(mission),
        StarsExperience = ForStars(mission),
        ExperienceTime = ExperienceIn(mission),
        Exp = ExperienceIn(mission),
        ThreeStarsExperience = 2 * mission.Xp3,
        BestResults = Math.Max(ExperienceIn(mission), FormerBest),
        Credits = Credits,
        CreditsStars = Credits,
    };
}
