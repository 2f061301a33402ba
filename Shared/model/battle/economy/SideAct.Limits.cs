namespace com.stonecrow.vyr.entities.battle;

public static partial class SideAct
{
    private const int KindsOfLevels = 100;
    private const int LastHeadquartersKind = 4;
    private const int MaxLimit = 98;
    private const int Unlimited = -1;

    /// <summary>Whether the side has what a building level requires and may own one more such building.</summary>
    /// <param name="buType">May be absent, then no number is limited.</param>
    public static bool verifyContribution(Battle battle, BattleSide side, BuildingLevelType level, BuildingType buType)
    {
        foreach (Contribution required in level.ParsedContribs)
        {
            if (countLevels(side, required.Id % Battle.TYPE_ID_DIAP % KindsOfLevels) < required.Count)
            {
                return false;
            }
        }

        return verifyBarracksAmount(battle, side, level, buType);
    }

    /// <summary>Whether the headquarters allow one more building of the type.</summary>
    public static bool verifyBarracksAmount(Battle battle, BattleSide side, BuildingLevelType level, BuildingType buType)
    {
        if (buType == null)
        {
            return true;
        }

        return battle.FeaturesForHQ5Balance
            ? isWithinListedLimit(side, level, buType)
            : isWithinCommonLimit(side, level, buType);
    }

    /// <summary>Tells the view how many barracks, factories and construction yards the side may own.</summary>
    public static void addCommandSideBarracks(Battle battle, BattleSide side)
    {
        if (battle.FeaturesForHQ5Balance)
        {
            return;
        }

        int best = -1;
        foreach (Building hq in side.Hqs)
        {
            best = isBuilt(hq) && hq.Upg > best ? hq.Upg : best;
        }

        (int barracks, int factories) = best switch
        {
            -1 => (0, 0),
            0 => (BARRACKS_HQ1_AMOUNT, FACTORIES_HQ1_AMOUNT),
            1 => (BARRACKS_HQ2_AMOUNT, FACTORIES_HQ2_AMOUNT),
            2 => (BARRACKS_HQ3_AMOUNT, FACTORIES_HQ3_AMOUNT),
            _ => (Unlimited, Unlimited),
        };
        battle.CommandAdd.addCommandSideBarracks(side, barracks, factories, factories);
    }

    /// <summary>The completed levels of a kind; a kind that the side has no type for was never completed.</summary>
    private static int countLevels(BattleSide side, int kind) => kind < side.BuContrib.Length ? side.BuContrib[kind] : 0;

    /// <summary>The level lists a limit for every level of the headquarters.</summary>
    private static bool isWithinListedLimit(BattleSide side, BuildingLevelType level, BuildingType buType)
    {
        if (level.HqCount is not { Length: > 0 })
        {
            return true;
        }

        int best = LastHeadquartersKind;
        while (best >= 0 && countLevels(side, best) <= 0)
        {
            best--;
        }

        if (best < 0)
        {
            return false;
        }

        if (best >= level.HqCount.Length || level.HqCount[best] is < 0 or > MaxLimit)
        {
            return true;
        }

        return isBelowLimit(side, buType, buType.Levels.IndexOf(level), level.HqCount[best]);
    }

    /// <summary>The limit grows with the headquarters for all that trains units and for construction yards.</summary>
    private static bool isWithinCommonLimit(BattleSide side, BuildingLevelType level, BuildingType buType)
    {
        bool limited = level.Barracks is { Count: > 0 } || buType.Type == BuildingType.BU_TYPE_CONSTR_YARD;
        if (!limited || countLevels(side, 3) != 0)
        {
            return true;
        }

        int limit = 1;
        limit += buType.Type == BuildingType.BU_TYPE_BARRACKS ? 1 : 0;
        limit += countLevels(side, 1) > 0 ? 1 : 0;
        limit += countLevels(side, 2) > 0 ? 1 : 0;
        return isBelowLimit(side, buType, 0, limit);
    }

    /// <summary>Counts the buildings of a type that have reached a level or are on the way to it.</summary>
    private static bool isBelowLimit(BattleSide side, BuildingType buType, int level, int limit)
    {
        int count = 0;
        foreach (Building bu in side.Buildings)
        {
            if (bu is { Life: > 0 } && bu.BuType.Type == buType.Type
                && (bu.Upg >= level || (bu.Upg == level - 1 && bu.State == Building.STATE_UPGRADE)))
            {
                count++;
            }
        }

        return count < limit;
    }
}
