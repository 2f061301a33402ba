/*
 * Judges from recent shots and damage whether a unit stands in a large fight. Each question first
 * rebuilds the list of active units, then IsInBattle counts those near the unit by alliance. Both
 * collections are shared by the calls of one question, so UpdateDetectorData has to run before the
 * first of them.
 */
namespace com.stonecrow.vyr.scenes.battle.utils;

/// <summary>Tells the voices whether units are in the thick of a fight.</summary>
public sealed class BattleFightDetector : SceneComponent
{
    private readonly Dictionary<int, int> m_alliancesCounters = [];
    private readonly List<ClientUnit> m_activeUnits = [];

    [FromTemplate] private int m_thresholdTotalUnitsCount = 10;
    [FromTemplate] private int m_thresholdAllianceUnitsCount = 2;
    [FromTemplate] private int m_thresholdOwnUnitsCount = 5;
    [FromTemplate] private int m_battleValidityInTicks = 30;
    [FromTemplate] private int m_battleRadius = 12;

    public bool IsSingleUnitInBattle(ClientUnit unit)
    {
        UpdateDetectorData();
        return IsInBattle(unit);
    }

    /// <summary>The counts carry over from unit to unit, so a large group is taken to fight sooner.</summary>
    public bool IsUnitGroupInBattle(IReadOnlyList<ClientUnit> units)
    {
        UpdateDetectorData();
        return units.Any(IsInBattle);
    }

    private void UpdateDetectorData()
    {
        m_alliancesCounters.Clear();
        m_activeUnits.Clear();
        foreach (var unit in ClientBattleContext.Units.Values)
            if (IsUnitActive(unit))
                m_activeUnits.Add(unit);
    }

    private bool IsUnitActive(ClientUnit unit)
    {
        // With 30 ticks, at tick 100 a shot or hit at tick 71 still counts and one at 70 doesn't.
        var since = ClientBattleContext.CurrentTick - m_battleValidityInTicks;
        foreach (var weapon in unit.Weapons)
            if (weapon != null && weapon.LastShootTick > since)
                return true;
        return unit.LastDamageTick > since;
    }

    private bool IsInBattle(ClientUnit unit)
    {
        var own = 0;
        foreach (var other in m_activeUnits)
        {
            // Compares squares to avoid a root; a unit exactly 12 cells away is already outside.
            if (Point2i.DistanceSqr(other.Cell, unit.Cell) >= m_battleRadius * m_battleRadius)
                continue;
            // Adds to what earlier units of the group have left. Two units that both see the same
            // 5 own and 1 enemy unit reach 10 and 2 with the second, which then passes.
            m_alliancesCounters[other.Side.Alliance.Id] = m_alliancesCounters.GetValueOrDefault(other.Side.Alliance.Id) + 1;
            own += BattleEntityUtils.IsOwnEntity(other) ? 1 : 0;
        }
        // The own count starts afresh for each unit and leaves allies out. Near a single unit, 8
        // own and 2 enemy units make a fight; 9 and 1 don't, since just one alliance has the
        // required 2.
        return own >= m_thresholdOwnUnitsCount && m_alliancesCounters.Values.Sum() >= m_thresholdTotalUnitsCount
            && m_alliancesCounters.Values.Count(count => count >= m_thresholdAllianceUnitsCount) > 1;
    }
}
