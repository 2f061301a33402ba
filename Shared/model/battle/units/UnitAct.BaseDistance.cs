namespace com.stonecrow.vyr.entities.battle;

/// <remarks>Weights of a loss or kill in the statistics of the battle.</remarks>
public static partial class UnitAct
{
    /// <summary>How far the unit is from its own base, in percent of the distance between the bases; at most 100.</summary>
    public static int calcUnitBaseDistance(Battle battle, Unit un)
    {
        BattleSide side = un.Side;
        if (battle.BaseDistance == 0 || side.StatBaseX < 0)
        {
            return 100;
        }

        int distance = CheckAndCalc.calcDistance(battle, un.XLogic - side.StatBaseX, un.YLogic - side.StatBaseY);
        return distance < battle.BaseDistance ? distance * 100 / battle.BaseDistance : 100;
    }

    /// <summary>
    /// How far the unit is from the enemy's buildings, 0 to 1000. The weight is 1000 at first and approaches the
    /// true value while the time for attacks passes.
    /// </summary>
    public static int calcStatBaseDistance(Battle battle, Unit un)
    {
        BattleMap map = battle.Map;
        if (battle.ActRadiusMax <= 0 || battle.GlobalTick <= map.TickAttackMin)
        {
            return 1000;
        }

        int area = calcUnAttackArea(battle, un);
        return area > 999 || battle.GlobalTick >= map.TickAttackMax
            ? area
            : area + (map.TickAttackMax - battle.GlobalTick) * (1000 - area) / (map.TickAttackMax - map.TickAttackMin);
    }
}
