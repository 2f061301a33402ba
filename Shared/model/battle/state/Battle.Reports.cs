/*
 * Turns the running battle into two plain texts for reading outside the game. Statistics walks
 * sides, unit types, states and weapons in that nesting, and statistics makes one row of cells for
 * each weapon it meets. Casualties reads the counters of side 1 alone. Both only read the battle's
 * state, so the numbers are those of the moment of the call.
 */
using System.Text;

namespace com.stonecrow.vyr.entities.battle;

public sealed partial class Battle
{
    /// <summary>
    /// The names must keep the order and number of the cells that statistics yields: one id, three
    /// groups of four averages, five shot counts, then four groups of four totals, 34 in all.
    /// </summary>
    private const string StatisticsHeader =
        "Id;AvLight;AvMedium;AvHeavy;AvBuild;AvLightSec;AvMediumSec;AvHeavySec;AvBuildSec;AvLightSide;AvMediumSide;"
        + "AvHeavySide;AvBuildSide;ShotsLight;ShotsMedium;ShotsHeavy;ShotsBuild;ShotsOther;ImpactsLight;ImpactsMedium;"
        + "ImpactsHeavy;ImpactsBuild;DamageLight;DamageMedium;DamageHeavy;DamageBuild;ImpactsLightSide;ImpactsMediumSide;"
        + "ImpactsHeavySide;ImpactsBuildSide;DamageLightSide;DamageMediumSide;DamageHeavySide;DamageBuildSide\n";

    /// <summary>What every weapon did so far, as a table of separated values.</summary>
    public string Statistics
    {
        get
        {
            var text = new StringBuilder(StatisticsHeader);
            IEnumerable<WeaponType> weapons =
                from side in SidesOrdered
                from type in side.UnTypes.Values
                from state in type.States
                where state.Weapons != null
                from weapon in state.Weapons
                select weapon;
            foreach (WeaponType weapon in weapons)
            {
                text.AppendJoin(';', statistics(weapon)).Append('\n');
            }

            return text.ToString();
        }
    }

    /// <summary>What side 1 lost and made; empty without such a side.</summary>
    public string Casualties => Sides == null || !Sides.TryGetValue(1, out BattleSide side)
        ? ""
        : $"Ticks: {GlobalTick}\nCasualties: {side.StatUnitsLost} + {side.StatBuildingsLost} = {side.StatPointsLost}\n"
            + $"Created: un={side.StatUnitsTrained}, bu={side.StatBuildingsConstr}";

    /// <summary>
    /// The row fits the header only if ShotsMade holds five entries, as its cells are taken whole
    /// while the other groups use targets 0 to 3.
    /// </summary>
    private static IEnumerable<string> statistics(WeaponType weapon)
    {
        int[] targets = [0, 1, 2, 3];
        IEnumerable<string> cells =
        [
            $"{weapon.Id}",
            .. targets.Select(k => $"{average(weapon.TargetDamage[k], weapon.TargetImpacts[k])}"),
            .. targets.Select(k => $"{IntMath.Div(weapon.TargetDamage[k], weapon.RoundsMade[k] * weapon.RoundLen / 10)}"),
            .. targets.Select(k => $"{average(weapon.OffTargetDamage[k], weapon.OffTargetImpacts[k])}"),
            .. weapon.ShotsMade.Select(shots => $"{shots}"),
            .. targets.Select(k => $"{weapon.TargetImpacts[k]} ({weapon.TargetImpactsPrecise[k]})"),
            .. targets.Select(k => $"{weapon.TargetDamage[k]}"),
            .. targets.Select(k => $"{weapon.OffTargetImpacts[k]} ({weapon.OffTargetImpactsPrecise[k]})"),
            .. targets.Select(k => $"{weapon.OffTargetDamage[k]}"),
        ];
        return cells;
    }

    /// <summary>
    /// Without impacts the result is 0, which avoids a division by zero. Otherwise the fraction is
    /// cut: 100 damage in 3 impacts gives 33.
    /// </summary>
    private static int average(int damage, int impacts) => impacts < 1 ? 0 : damage / impacts;
}
