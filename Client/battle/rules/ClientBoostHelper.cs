/*
 * Raises a boost's time by a percentage, rounded down: 45 with bonus 10 gives 49; a negative bonus
 * counts as 0.
 */
namespace com.stonecrow.vyr.scenes.battle;

public static class ClientBoostHelper
{
    /// <summary>With the own side's bonus.</summary>
    public static int GetBoostDuration(BoostType type, int step) => type.Times[step] * (100 + Math.Max(ClientBattleContext.OwnSide.BoostBonus, 0)) / 100;
}
