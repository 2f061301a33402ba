namespace com.stonecrow.vyr.entities.battle;

public static partial class SideAct
{
    private const int MilliticksOfMinute = BattleSide.INCOME_INTERVAL * 1000;

    /// <summary>Whether a person plays the side.</summary>
    public static bool isPlayer(BattleSide side) => side.PlayerType == BattleSide.PLAYER_TYPE_ALIVE;

    /// <param name="checkLimit">Without effect: gold has no limit.</param>
    public static void grantGold(Battle battle, BattleSide side, int gold, bool checkLimit)
    {
        if (gold > 0)
        {
            side.calcGold(battle, side.Gold + gold);
        }
    }

    /// <summary>Pays the gold that is due by this tick, piece by piece. The side must have an income.</summary>
    public static void processGold(Battle battle, BattleSide side)
    {
        while (battle.GlobalTick >= side.IncomeNextTick)
        {
            side.Gold++;
            side.IncomeNextMillitick += side.IncomeRate;
            side.IncomeNextTick += side.IncomeNextMillitick / 1000;
            side.IncomeNextMillitick %= 1000;
            side.GoldChanged |= side == battle.OwnSide;
        }
    }

    /// <summary>Works out the income anew. Every further depot earns less than the one before.</summary>
    public static void setIncomeAndSupplyLimit(Battle battle, BattleSide side)
    {
        int share = side.IncomeScBase;
        int income = 0;
        foreach (Building bu in side.Buildings)
        {
            if (!isBuilt(bu) || bu.Energy == 0)
            {
                continue;
            }

            if (bu.BuType.Type == BuildingType.BU_TYPE_SUPPLY_DEPOT)
            {
                income += share;
                share = share * side.IncomeScDecr / 100;
            }
            else if (bu.BuType.Type == BuildingType.BU_TYPE_HQ)
            {
                income += side.IncomeHqBase + side.IncomeHqInc * bu.Upg;
            }
        }

        income = income * (side.IncomeBoost + 100) / 100;
        income = income * (side.IncomeFlagBonus + 100) / 100;
        income = income * (side.SkillResIncome + 100) / 100;
        side.calcIncome(battle, income);
        calcIncomeRate(battle, side);
    }

    /// <summary>Fits the time of the next gold piece to the income; what is left of the wait shrinks or grows with it.</summary>
    public static void calcIncomeRate(Battle battle, BattleSide side)
    {
        int previous = side.IncomeRate;
        side.IncomeRate = 0;
        if (side.Income >= 1)
        {
            int rate = MilliticksOfMinute / side.Income;
            int wait = rate;
            if (battle.GlobalTick < side.IncomeNextTick && previous > 0)
            {
                wait = (side.IncomeNextTick - battle.GlobalTick) * 1000 + side.IncomeNextMillitick - 1000;
                wait = wait * rate / previous;
            }

            side.IncomeNextMillitick = wait % 1000;
            side.IncomeNextTick = wait / 1000 + battle.GlobalTick + 1;
            side.IncomeRate = rate;
        }

        side.calcIncomeUpkeeped(battle, side.Income);
    }

    public static void calcUpkeep(Battle battle, BattleSide side)
    {
        side.Upkeep = 0;
        foreach (Unit un in side.Units)
        {
            if (un is { Life: > 0 })
            {
                side.Upkeep += un.UnType.Upkeep;
            }
        }

        calcIncomeRate(battle, side);
    }

    /// <summary>Pays the side that destroyed a building its bonus, where the mission grants one.</summary>
    public static void calcKillBonus(Battle battle, Building bu, BattleSide side)
    {
        if (earnsKillBonus(side, bu.Side))
        {
            side.calcGold(battle, side.Gold + bu.BuType.Levels[bu.Upg].Price_melee);
        }
    }

    /// <summary>Pays the side that killed a unit its bonus, where the mission grants one.</summary>
    public static void calcKillBonus(Battle battle, Unit un, BattleSide side)
    {
        if (earnsKillBonus(side, un.Side))
        {
            side.calcGold(battle, side.Gold + un.UnType.Price_melee);
        }
    }

    private static bool earnsKillBonus(BattleSide side, BattleSide victim) =>
        side is { KillBonus: 1 } && side.Alliance != victim.Alliance;

    private static bool isBuilt(Building bu) => bu is { Life: > 0 } && bu.State != Building.STATE_BUILDING;
}
