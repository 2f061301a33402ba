/*
 * Works out RushDecrPerc from the command points massed near a unit in the attack area and from
 * the age of the battle. The entry point setUnRushDecr multiplies groupShare by timeShare. It also
 * sets RushTick, the tick for the next reckoning, on each way out.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>Renews how much a unit suffers from pressing an enemy base too early and in strength.</summary>
    public static void setUnRushDecr(Battle battle, Unit un)
    {
        BattleRushInfo rush = battle.Rush;
        un.RushDecrPerc = 0;
        if (un.Side.Cp < rush.GroupCPMin)
        {
            un.RushTick = battle.GlobalTick + rush.TickRecalcOut;
            return;
        }

        int away = calcUnAttackArea(battle, un);
        if (away != 0)
        {
            // The wait grows with the distance: with 20 for close and 100 for out, an away of 500
            // gives 20 + 500 * 80 / 1000 = 60 ticks.
            un.RushTick = battle.GlobalTick + rush.TickRecalcClose
                + away * (rush.TickRecalcOut - rush.TickRecalcClose) / 1000;
            return;
        }

        un.RushTick = battle.GlobalTick + rush.TickRecalcIn;
        int group = calcRushNearbyCP(battle, un);
        if (group >= rush.GroupCPMin)
        {
            un.RushDecrPerc = (sbyte)(groupShare(rush, group) * timeShare(rush, battle.GlobalTick) / 100);
        }
    }

    /// <summary>The command points of the alliance around the unit.</summary>
    public static int calcRushNearbyCP(Battle battle, Unit un)
    {
        int radius = battle.Rush.GroupRadius;
        int sum = 0;
        foreach (Unit friend in UnitsAround.own(battle, un.Alliance, un.X, un.Y, radius))
        {
            if (CheckAndCalc.calcDistanceSight(battle.MiscData, friend.X, friend.Y, un.X, un.Y) <= radius)
            {
                sum += friend.UnType.Cp;
            }
        }

        return sum;
    }

    private static int groupShare(BattleRushInfo rush, int group)
    {
        if (group >= rush.GroupCPMax)
        {
            return 100;
        }

        // With limits 20 and 60 and 40 percent for the smallest group, a group of 30 has strength
        // 25 and a share of 55.
        int strength = (group - rush.GroupCPMin) * 100 / (rush.GroupCPMax - rush.GroupCPMin);
        return rush.DecrPercForMinGroup + (100 - rush.DecrPercForMinGroup) * strength / 100;
    }

    /// <summary>
    /// Falls evenly from 100 at TickMin to 0 at TickMax.
    /// </summary>
    private static int timeShare(BattleRushInfo rush, int tick) =>
        tick <= rush.TickMin ? 100 : IntMath.Div((rush.TickMax - tick) * 100, rush.TickMax - rush.TickMin);
}
