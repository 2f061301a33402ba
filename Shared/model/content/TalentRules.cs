using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.content;

/// <summary>Why a choice of talents can't be.</summary>
public enum TalentFault { None, Unknown, Gap, Points, Row, Prerequisite }

/// <summary>Which talents a player can have at the same time. Client and server ask it before each change.</summary>
public static class TalentRules
{
    public const int UnitHalf = 1, BuildingHalf = 2;

    public const int MostPoints = 30;

    private const int PointsPerLevel = 6;

    /// <summary>For each half.</summary>
    public static int PointsAt(int playerLevel) => Math.Min(playerLevel * PointsPerLevel, MostPoints);

    /// <summary>The ids of the talent's levels, the first one first.</summary>
    public static int[] LevelsOf(TalentResConfig talent) => [.. talent.Lvl_id.Split(';').Select(int.Parse)];

    public static int CountPoints(TalentResConfig talent, IReadOnlySet<int> levels) => LevelsOf(talent).Count(levels.Contains);

    /// <param name="half">The talents of one faction's units or buildings.</param>
    /// <param name="levels">All that the player would have of it.</param>
    /// <param name="points">As many can be spent.</param>
    public static TalentFault FindFault(IReadOnlyCollection<TalentResConfig> half, IReadOnlySet<int> levels, int points)
    {
        if (!levels.IsSubsetOf(half.SelectMany(LevelsOf)))
            return TalentFault.Unknown;
        if (levels.Count > points)
            return TalentFault.Points;
        foreach (var talent in half.Where(talent => CountPoints(talent, levels) > 0))
        {
            if (!LevelsOf(talent).Take(CountPoints(talent, levels)).All(levels.Contains))
                return TalentFault.Gap;
            if (half.Where(other => other.Type == talent.Type && other.Row < talent.Row).Sum(other => CountPoints(other, levels)) < talent.OpenPoint)
                return TalentFault.Row;
            if (half.FirstOrDefault(other => other.Id == talent.Contrib) is { } needed && CountPoints(needed, levels) < LevelsOf(needed).Length)
                return TalentFault.Prerequisite;
        }

        return TalentFault.None;
    }
}
