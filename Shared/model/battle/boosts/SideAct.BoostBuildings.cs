/*
 * Applies boosts to a side's buildings, and the anti-air range boost to its units too. The changes
 * go into the level, state and weapon types, so buildings sharing a type are affected together
 * without a loop over them. Values are worked out anew from their Init twins, which lets most undo
 * methods call the activation with 0. Construction time is the exception: progress is stored in
 * each building, so activation and undoing convert it in opposite orders. levelsOf and
 * weaponsOfBuildings supply the types to go through.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class SideAct
{
    /// <summary>
    /// Goes through setDamage for each weapon, so an effect of 0 serves as the undo below.
    /// </summary>
    public static void activateBoostAttackBu(Battle battle, BattleSide side, short effect)
    {
        foreach (WeaponType weapon in weaponsOfBuildings(side))
        {
            setDamage(weapon, effect);
        }
    }

    public static void deactivateBoostAttackBu(Battle battle, BattleSide side) => activateBoostAttackBu(battle, side, 0);

    public static void activateBoostArmorBu(Battle battle, BattleSide side, short effect)
    {
        foreach (BuildingLevelType level in levelsOf(side))
        {
            // The bonus has a field of its own, so 0 is its usual value and no Init twin is
            // needed.
            level.ArmorBonus = effect;
        }
    }

    public static void deactivateBoostArmorBu(Battle battle, BattleSide side) => activateBoostArmorBu(battle, side, 0);

    public static void activateBoostSightBu(Battle battle, BattleSide side, short effect)
    {
        foreach (BuildingLevelType level in levelsOf(side))
        {
            // Assigned from SightInit, not added to Sight, so a repeated call gives the same
            // result: 8 with an effect of 2 stays at 10.
            level.Sight = level.SightInit + effect;
        }
    }

    public static void deactivateBoostSightBu(Battle battle, BattleSide side) => activateBoostSightBu(battle, side, 0);

    public static void activateBoostRangeBu(Battle battle, BattleSide side, short effect)
    {
        foreach (WeaponType weapon in weaponsOfBuildings(side))
        {
            setRange(weapon, effect);
        }
    }

    public static void deactivateBoostRangeBu(Battle battle, BattleSide side) => activateBoostRangeBu(battle, side, 0);

    /// <param name="effect">An amount, not a percentage.</param>
    public static void activateBoostRegenBu(Battle battle, BattleSide side, short effect)
    {
        foreach (BuildingLevelType level in levelsOf(side))
        {
            // A usual value of 5 with an effect of 3 gives 8. The cast is needed because the sum
            // of two shorts is an int.
            level.Regen = (short)(level.RegenInit + effect);
        }
    }

    public static void deactivateBoostRegenBu(Battle battle, BattleSide side) => activateBoostRegenBu(battle, side, 0);

    /// <summary>Constructions and upgrades under way keep their share of progress. Boosted times have 16 bits.</summary>
    public static void activateBoostConstr(Battle battle, BattleSide side, short effect)
    {
        // The times must be set before the loop over buildings, which converts progress with the
        // new TimeConstr.
        foreach (BuildingLevelType level in levelsOf(side))
        {
            // The effect is the percentage cut off: 1000 with an effect of 25 gives 1000 - 250 =
            // 750. It has to stay below 100, as undoing divides by the result.
            short usual = (short)level.TimeConstrInit;
            level.TimeConstr = (short)(usual - (short)(usual * effect / 100));
        }

        foreach (Building bu in side.Buildings)
        {
            // Skips null or dead buildings and those without work in progress, whose TickConstr is
            // left alone.
            if (levelInWork(bu) is { } level)
            {
                // With times of 1000 and 750, progress of 400 becomes 400 * 750 / 1000 = 300,
                // which is 40 percent both before and after.
                bu.TickConstr = IntMath.Div(bu.TickConstr * level.TimeConstr, level.TimeConstrInit);
            }
        }
    }

    public static void deactivateBoostConstr(Battle battle, BattleSide side)
    {
        // Must run before the times are reset: it divides by the boosted TimeConstr, so 300 * 1000
        // / 750 gives 400 again. With the loops swapped, the progress would stay at 300 of 1000.
        foreach (Building bu in side.Buildings)
        {
            if (levelInWork(bu) is { } level)
            {
                bu.TickConstr = IntMath.Div(bu.TickConstr * level.TimeConstrInit, level.TimeConstr);
            }
        }

        foreach (BuildingLevelType level in levelsOf(side))
        {
            level.TimeConstr = level.TimeConstrInit;
        }
    }

    /// <summary>
    /// Raises range and sight by the same number of units of distance, for unit types first and
    /// then for buildings.
    /// </summary>
    public static void activateBoostAntiaviaRange(Battle battle, BattleSide side, short effect)
    {
        foreach (UnitType unType in side.UnTypes.Values)
        {
            if (isAntiAir(unType))
            {
                setAirRange(unType, effect);
            }
        }

        // Units keep a current sight of their own, so living ones of the changed types recalculate
        // it. This has to follow the loop above, which changes the types they go by.
        foreach (Unit un in side.Units)
        {
            if (un is { Life: > 0 } && isAntiAir(un.UnType))
            {
                un.calcSightCurr();
            }
        }

        foreach (BuildingType buType in side.BuTypes.Values)
        {
            if (buType.Type is BuildingType.BU_TYPE_AIR_DEFENCE or BuildingType.BU_TYPE_NAVAL_TURRET)
            {
                // All levels are changed, so a building upgraded during the boost finds the effect
                // on its new level as well.
                foreach (BuildingLevelType level in buType.Levels)
                {
                    setAirRange(level.Weapons, effect);
                    level.Sight = level.SightInit + effect;
                }
            }
        }
    }

    public static void deactivateBoostAntiaviaRange(Battle battle, BattleSide side) =>
        activateBoostAntiaviaRange(battle, side, 0);

    /// <summary>
    /// Tells the kinds apart by type id through compareTypeId. Activation and undoing both go by
    /// this answer, so it must not change while a boost runs.
    /// </summary>
    private static bool isAntiAir(UnitType unType) =>
        BattleAct.compareTypeId(unType.Id, UnitType.UNIT_ID_TYPHOON, true)
        || BattleAct.compareTypeId(unType.Id, UnitType.UNIT_ID_CRUISER, false)
        || BattleAct.compareTypeId(unType.Id, UnitType.UNIT_ID_ALLIGATOR, false);

    private static void setAirRange(UnitType unType, short effect)
    {
        foreach (UnitStateType state in unType.States)
        {
            setAirRange(state.Weapons, effect);
            for (int i = 0; i < Unit.OCCUPATION_COUNT; i++)
            {
                // Only the reach against airborne occupations grows; that against the others isn't
                // touched.
                if (Unit.isInAir(i))
                {
                    setReach(state, i, effect);
                }
            }

            state.Sight = state.SightInit + effect;
        }
    }

    /// <summary>Only weapons that can aim at bombers reach farther.</summary>
    private static void setAirRange(List<WeaponType> weapons, short effect)
    {
        // A type without weapons may have null here, which counts as an empty list.
        foreach (WeaponType weapon in weapons ?? [])
        {
            // Aiming is a bit mask indexed by occupation. The shift brings the bomber's bit to the
            // lowest place, and the mask drops the others.
            if (((weapon.Aiming >> Unit.OCCUPATION_AIR_BOMBER) & 1) != 0)
            {
                setRange(weapon, effect);
            }
        }
    }

    /// <summary>
    /// Walks the types lazily, so callers may change fields of a level as they go but shouldn't add
    /// or remove building types meanwhile.
    /// </summary>
    private static IEnumerable<BuildingLevelType> levelsOf(BattleSide side)
    {
        foreach (BuildingType buType in side.BuTypes.Values)
        {
            foreach (BuildingLevelType level in buType.Levels)
            {
                yield return level;
            }
        }
    }

    private static IEnumerable<WeaponType> weaponsOfBuildings(BattleSide side)
    {
        foreach (BuildingLevelType level in levelsOf(side))
        {
            // Levels without weapons contribute nothing, whether the list is null or empty.
            foreach (WeaponType weapon in level.Weapons ?? [])
            {
                yield return weapon;
            }
        }
    }

    /// <summary>The level that a building is being brought to; absent when no work is going on.</summary>
    private static BuildingLevelType levelInWork(Building bu) => bu is not { Life: > 0 } ? null : bu.State switch
    {
        Building.STATE_BUILDING => bu.BuType.Levels[0],
        Building.STATE_UPGRADE => bu.BuType.Levels[bu.Upg + 1],
        _ => null,
    };
}
