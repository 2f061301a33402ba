namespace com.stonecrow.vyr.entities.battle;

public static partial class BuildingAct
{
    /// <summary>Gives back the life that is due since the last damage.</summary>
    public static void regenerate(Battle battle, Building bu)
    {
        BuildingLevelType level = bu.BuType.Levels[bu.Upg];
        int period = regenerationPeriod(level, bu.Side);
        while (battle.GlobalTick >= bu.RegenerateNextTick && bu.Life < level.Life)
        {
            bu.Life++;
            bu.LifeChanged = true;
            (bu.RegenerateNextTick, bu.RegenerateNextMillitick) =
                UnitAct.advance(bu.RegenerateNextTick, bu.RegenerateNextMillitick, period);
        }
    }

    /// <summary>One tick of a paid repair. It runs out even while there is nothing to repair.</summary>
    public static void processRepair(Battle battle, IBuilding bu)
    {
        BuildingRepair repair = bu.Repair;
        if (repair.Tick > 0)
        {
            int full = bu.BuType.Levels[bu.Upg].Life;
            int step = repair.Hp / repair.Tick;
            if (bu.Life < full)
            {
                bu.Life = Math.Min(bu.Life + step, full);
                BattleAct.addCommandBuildingHealthChanged(battle, bu, bu.Life);
            }

            repair.Tick--;
            repair.Hp -= step;
            if (repair.Tick < 1)
            {
                battle.CommandAdd.addCommandBuildingRepairCompleted(bu);
            }
        }

        if (repair.Tick < 1)
        {
            bu.Repair = null;
        }
    }

    /// <summary>Stops all that the building does for a number of ticks.</summary>
    public static void stunBuilding(Battle battle, Building bu, int tick)
    {
        bu.Think += (sbyte)tick;
        bu.RegenerateNextTick += tick;
        bu.FlagShoot = 0;
        bu.StunnedUntilTick = battle.GlobalTick + tick;
    }

    /// <summary>Thousandths of a tick for one point of life; 0 gives all back at once.</summary>
    internal static int regenerationPeriod(BuildingLevelType level, BattleSide side) =>
        IntMath.Div(UnitAct.MinuteMilliticks, level.Regen * (side.RepairAcc + 100) / 100);
}
