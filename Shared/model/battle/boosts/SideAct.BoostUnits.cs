/*
 * Applies boosts to the unit types that a BoostType targets, by rewriting the current values in
 * the type tables of the side. Values such as damage, range and regeneration are worked out from
 * their Init counterparts, so a new activation replaces the last one instead of adding to it, and
 * many deactivations are just activations with 0. Speed and sight must also be passed on to living
 * units once the types have changed, and training under way is rescaled. targetTypes and
 * targetStates pick what is touched, while the flight boost picks fighters and bombers itself.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class SideAct
{
    /// <summary>
    /// The limit is inclusive: an attack boost at tick 79 is ignored, one at tick 80 counts.
    /// </summary>
    private const int FirstAttackBoostTick = 80;

    /// <summary>One started in the first ticks does nothing at all.</summary>
    public static void activateBoostAttack(Battle battle, BattleSide side, BoostType type, short effect)
    {
        if (battle.GlobalTick >= FirstAttackBoostTick)
        {
            setAttack(side, type, effect);
        }
    }

    /// <summary>
    /// Needs no check of the tick: with 0 the damage is set to its initial value, even if the
    /// activation did nothing.
    /// </summary>
    public static void deactivateBoostAttack(Battle battle, BattleSide side, BoostType type) => setAttack(side, type, 0);

    public static void activateBoostArmor(Battle battle, BattleSide side, BoostType type, short effect)
    {
        foreach (UnitStateType state in targetStates(side, type))
        {
            state.ArmorBonus = effect;
        }
    }

    public static void deactivateBoostArmor(Battle battle, BattleSide side, BoostType type) =>
        activateBoostArmor(battle, side, type, 0);

    public static void activateBoostSpeed(Battle battle, BattleSide side, BoostType type, short effect)
    {
        foreach (UnitStateType state in targetStates(side, type))
        {
            state.Speed = getBoostSpeed(battle, state.SpeedInit, effect);
        }

        // Comes after the loop, so that living units are adjusted with the new speed of their
        // types in place.
        adjustSpeeds(battle, side, type);
    }

    public static void deactivateBoostSpeed(Battle battle, BattleSide side, BoostType type)
    {
        foreach (UnitStateType state in targetStates(side, type))
        {
            state.Speed = state.SpeedInit;
        }

        adjustSpeeds(battle, side, type);
    }

    public static void activateBoostSight(Battle battle, BattleSide side, BoostType type, short effect)
    {
        foreach (UnitStateType state in targetStates(side, type))
        {
            state.Sight = state.SightInit + effect;
        }

        // Units hold a current sight of their own, which is recalculated once the types have
        // changed. Empty slots and dead units are skipped.
        foreach (Unit un in side.Units)
        {
            if (un is { Life: > 0 } && isTarget(type, un.UnType))
            {
                un.calcSightCurr();
            }
        }
    }

    public static void deactivateBoostSight(Battle battle, BattleSide side, BoostType type) =>
        activateBoostSight(battle, side, type, 0);

    public static void activateBoostRange(Battle battle, BattleSide side, BoostType type, short effect)
    {
        foreach (UnitStateType state in targetStates(side, type))
        {
            foreach (WeaponType weapon in state.Weapons ?? [])
            {
                setRange(weapon, effect);
            }

            for (int i = 0; i < Unit.OCCUPATION_COUNT; i++)
            {
                setReach(state, i, effect);
            }
        }
    }

    public static void deactivateBoostRange(Battle battle, BattleSide side, BoostType type) =>
        activateBoostRange(battle, side, type, 0);

    public static void activateBoostRegen(Battle battle, BattleSide side, BoostType type, short effect)
    {
        foreach (UnitStateType state in targetStates(side, type))
        {
            // The bonus is cut to a whole number: with RegenInit 7 and an effect of 50 it is 350 /
            // 100 = 3, which gives 10. With RegenInit 1 the same effect adds nothing.
            state.Regen = (short)(state.RegenInit + state.RegenInit * effect / 100);
        }
    }

    public static void deactivateBoostRegen(Battle battle, BattleSide side, BoostType type) =>
        activateBoostRegen(battle, side, type, 0);

    public static void activateBoostEnergyRegen(Battle battle, BattleSide side, BoostType type, short effect)
    {
        foreach (UnitStateType state in targetStates(side, type))
        {
            state.EnRegen = (short)(state.EnRegenInit + state.EnRegenInit * effect / 100);
        }
    }

    public static void deactivateBoostEnergyRegen(Battle battle, BattleSide side, BoostType type) =>
        activateBoostEnergyRegen(battle, side, type, 0);

    /// <summary>Training under way keeps its share of progress.</summary>
    public static void activateBoostTrain(Battle battle, BattleSide side, BoostType type, short effect)
    {
        foreach (UnitType unType in targetTypes(side, type))
        {
            // The effect is a percentage off the initial time: 200 with an effect of 25 becomes
            // 150. For a positive initial time, an effect below 100 keeps the result above zero,
            // and deactivateBoostTrain divides by it.
            unType.TimeTrain = unType.TimeTrainInit - effect * unType.TimeTrainInit / 100;
        }

        foreach (Building bu in side.Buildings)
        {
            if (trainsTarget(bu, type))
            {
                // Expects progress in the usual scale and moves it to the boosted one: 100 of 200
                // becomes 100 * 150 / 200 = 75 of 150. The new TimeTrain has to be set by then.
                bu.TickTrain = IntMath.Div(bu.TickTrain * bu.CurrTrain.TimeTrain, bu.CurrTrain.TimeTrainInit);
            }
        }
    }

    public static void deactivateBoostTrain(Battle battle, BattleSide side, BoostType type)
    {
        // Reverses the order of the activation: progress is scaled back while TimeTrain still
        // holds the boosted time, 75 * 200 / 150 = 100. Resetting the types first would make both
        // times equal and leave the progress too small.
        foreach (Building bu in side.Buildings)
        {
            if (trainsTarget(bu, type))
            {
                bu.TickTrain = IntMath.Div(bu.TickTrain * bu.CurrTrain.TimeTrainInit, bu.CurrTrain.TimeTrain);
            }
        }

        foreach (UnitType unType in targetTypes(side, type))
        {
            unType.TimeTrain = unType.TimeTrainInit;
        }
    }

    public static void activateBoostFlight(Battle battle, BattleSide side, short effect)
    {
        foreach (UnitType unType in side.UnTypes.Values)
        {
            if (unType.Type is not (UnitType.UNIT_TYPE_FIGHTER or UnitType.UNIT_TYPE_BOMBER))
            {
                continue;
            }

            foreach (UnitStateType state in unType.States)
            {
                // States without flight are left alone. For the others, an initial 120 with an
                // effect of 25 becomes 225 * 0 + 125 * 120 / 100 = 150, and the radius is
                // recalculated after that.
                if (state.Flight >= 1)
                {
                    state.Flight = (short)((effect + 100) * state.FlightInit / 100);
                    state.calcFlightRadius();
                }
            }
        }
    }

    public static void deactivateBoostFlight(Battle battle, BattleSide side) => activateBoostFlight(battle, side, 0);

    private static bool isTarget(BoostType type, UnitType unType) => type.containsTarget(unType.Category, unType.Type);

    private static bool trainsTarget(Building bu, BoostType type) =>
        bu is { Life: > 0, CurrTrain: not null } && isTarget(type, bu.CurrTrain);

    /// <summary>
    /// Lazy: the types are walked while the caller loops, so the caller may change a type but
    /// mustn't add or remove types of the side.
    /// </summary>
    private static IEnumerable<UnitType> targetTypes(BattleSide side, BoostType type)
    {
        foreach (UnitType unType in side.UnTypes.Values)
        {
            if (isTarget(type, unType))
            {
                yield return unType;
            }
        }
    }

    private static IEnumerable<UnitStateType> targetStates(BattleSide side, BoostType type)
    {
        foreach (UnitType unType in targetTypes(side, type))
        {
            foreach (UnitStateType state in unType.States)
            {
                yield return state;
            }
        }
    }

    private static void setAttack(BattleSide side, BoostType type, short effect)
    {
        foreach (UnitStateType state in targetStates(side, type))
        {
            foreach (WeaponType weapon in state.Weapons ?? [])
            {
                setDamage(weapon, effect);
            }
        }
    }

    private static void adjustSpeeds(Battle battle, BattleSide side, BoostType type)
    {
        foreach (Unit un in side.Units)
        {
            if (un is { Life: > 0 } && isTarget(type, un.UnType))
            {
                UnitAct.adjustUnSpeed(battle, un, true);
            }
        }
    }

    private static void setDamage(WeaponType weapon, short effect)
    {
        // Multiplies before dividing, so that less is lost to rounding: 45 with an effect of 10
        // gives 4950 / 100 = 49.
        weapon.DamageLight = (effect + 100) * weapon.DamageLightInit / 100;
        weapon.DamageMedium = (effect + 100) * weapon.DamageMediumInit / 100;
        weapon.DamageHeavy = (effect + 100) * weapon.DamageHeavyInit / 100;
    }

    /// <param name="cells">Added to the usual range.</param>
    private static void setRange(WeaponType weapon, int cells)
    {
        // A cell counts 100 units of distance. Distance holds the square, so an initial 500 and 2
        // cells give a range of 700 and a Distance of 490000.
        weapon.DistanceOriginal = weapon.DistanceOriginalInit + cells * 100;
        weapon.Distance = weapon.DistanceOriginal * weapon.DistanceOriginal;
    }

    /// <summary>Sets how far a unit engages targets of an occupation; those it can't fight stay so.</summary>
    private static void setReach(UnitStateType state, int occupation, int cells)
    {
        if (state.UndergoOriginal[occupation] <= 0)
        {
            return;
        }

        state.UndergoOriginal[occupation] = state.UndergoOriginalInit[occupation] + cells * 100;
        // Approach is a percentage of the range: 700 at 90 gives 630, which is stored squared as
        // 396900.
        int reach = state.UndergoOriginal[occupation] * state.Approach / 100;
        state.Undergo[occupation] = reach * reach;
    }
}
