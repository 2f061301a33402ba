/*
 * Translates the action codes of a boost into the methods that apply and undo them. activateBoost
 * calls activateAction once per entry of Act, with the effect worked out for that entry, and
 * deactivateBoost calls deactivateAction for the same entries, which needs no effect. The two
 * switches have to be kept in step: an action added to the first only would leave its changes in
 * the side's types after the boost has ended. A code that neither lists is passed over silently.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// Boosts change the types of a side, which its units and buildings read while they act, always from the twins
/// that keep the usual values. So effects never pile up, and most undo themselves as an effect of 0.
/// </remarks>
public static partial class SideAct
{
    /// <summary>
    /// Expects the final effect from calcEffect, with the raises for Pve and early ticks already in
    /// it. Actions run in the order of Act, so where two write the same field, the later one
    /// stands.
    /// </summary>
    private static void activateAction(Battle battle, BattleSide side, BoostType type, sbyte act, short effect)
    {
        switch (act)
        {
            // Actions from here to ACT_ENERGY_REGEN hand on the boost type as well; their undoing
            // must get the same type again.
            case BoostType.ACT_ATTACK:
                activateBoostAttack(battle, side, type, effect);
                break;
            case BoostType.ACT_ARMOR:
                activateBoostArmor(battle, side, type, effect);
                break;
            case BoostType.ACT_SPEED:
                activateBoostSpeed(battle, side, type, effect);
                break;
            case BoostType.ACT_SIGHT:
                activateBoostSight(battle, side, type, effect);
                break;
            case BoostType.ACT_RANGE:
                activateBoostRange(battle, side, type, effect);
                break;
            case BoostType.ACT_REGEN:
                activateBoostRegen(battle, side, type, effect);
                break;
            case BoostType.ACT_TRAIN:
                activateBoostTrain(battle, side, type, effect);
                break;
            case BoostType.ACT_ENERGY_REGEN:
                activateBoostEnergyRegen(battle, side, type, effect);
                break;
            // From here on the type isn't passed, apart from ACT_REDEPLOY_ACCELERATE, so these
            // actions can't depend on the boost's Targets.
            case BoostType.ACT_SPEED_AIR:
                activateBoostFlight(battle, side, effect);
                break;
            case BoostType.ACT_CONTAINER_CAPTURE:
                activateContainerCapture(battle, side, effect);
                break;
            // Reaches the weapons on every level of the side's building types, not only those of
            // levels in use.
            case BoostType.ACT_ATTACK_BU:
                activateBoostAttackBu(battle, side, effect);
                break;
            case BoostType.ACT_ARMOR_BU:
                activateBoostArmorBu(battle, side, effect);
                break;
            // Writes the same Sight that ACT_ANTIAVIA_RANGE writes for air defence and naval
            // turrets. Both start from SightInit, so effects of 2 and 3 in one boost give 2 or 3
            // more, not 5.
            case BoostType.ACT_SIGHT_BU:
                activateBoostSightBu(battle, side, effect);
                break;
            case BoostType.ACT_RANGE_BU:
                activateBoostRangeBu(battle, side, effect);
                break;
            // Adds the effect as points to the usual regeneration of building levels, where
            // ACT_CONSTRUCTION reads its effect as a percentage.
            case BoostType.ACT_REPAIR:
                activateBoostRegenBu(battle, side, effect);
                break;
            // Also rescales the work under way, so running it twice without undoing would shrink
            // the progress twice.
            case BoostType.ACT_CONSTRUCTION:
                activateBoostConstr(battle, side, effect);
                break;
            case BoostType.ACT_ANTIAVIA_INC:
                activateBoostAntiaviaInc(battle, side, effect);
                break;
            case BoostType.ACT_AVIA_DECR:
                activateBoostAviaDecr(battle, side, effect);
                break;
            // Affects units and buildings alike, but only the anti-air kinds, and raises their
            // sight along with the range.
            case BoostType.ACT_ANTIAVIA_RANGE:
                activateBoostAntiaviaRange(battle, side, effect);
                break;
            case BoostType.ACT_GOLD:
                activateBoostIncome(battle, side, effect);
                break;
            case BoostType.ACT_ENERGY_GEN:
                activateBoostEnergyGen(battle, side, effect);
                break;
            case BoostType.ACT_XP:
                activateBoostXp(battle, side, effect);
                break;
            // validateBoost has made sure by now that a headquarters has fallen, its site is free
            // and no other redeploy of it is going on, provided the call came through
            // performBoost.
            case BoostType.ACT_REDEPLOY_HQ:
                activateBoostRedeployHQ(battle, side, effect);
                break;
            case BoostType.ACT_REDEPLOY_SUPPLY:
                activateBoostRedeploySupply(battle, side, effect);
                break;
            case BoostType.ACT_REDEPLOY_ACCELERATE:
                activateBoostRedeployAccelerate(battle, side, type, effect);
                break;
        }
    }

    /// <summary>A redeploy of the headquarters and its acceleration outlast the boost.</summary>
    private static void deactivateAction(Battle battle, BattleSide side, BoostType type, sbyte act)
    {
        switch (act)
        {
            // From here to ACT_ENERGY_REGEN the type goes along again, matching the activation.
            case BoostType.ACT_ATTACK:
                deactivateBoostAttack(battle, side, type);
                break;
            case BoostType.ACT_ARMOR:
                deactivateBoostArmor(battle, side, type);
                break;
            case BoostType.ACT_SPEED:
                deactivateBoostSpeed(battle, side, type);
                break;
            case BoostType.ACT_SIGHT:
                deactivateBoostSight(battle, side, type);
                break;
            case BoostType.ACT_RANGE:
                deactivateBoostRange(battle, side, type);
                break;
            case BoostType.ACT_REGEN:
                deactivateBoostRegen(battle, side, type);
                break;
            case BoostType.ACT_TRAIN:
                deactivateBoostTrain(battle, side, type);
                break;
            case BoostType.ACT_ENERGY_REGEN:
                deactivateBoostEnergyRegen(battle, side, type);
                break;
            case BoostType.ACT_SPEED_AIR:
                deactivateBoostFlight(battle, side);
                break;
            case BoostType.ACT_CONTAINER_CAPTURE:
                deactivateContainerCapture(battle, side);
                break;
            // The actions on building attack, armor, sight, range and repair call their own
            // activation with an effect of 0, which brings back the usual values.
            case BoostType.ACT_ATTACK_BU:
                deactivateBoostAttackBu(battle, side);
                break;
            case BoostType.ACT_ARMOR_BU:
                deactivateBoostArmorBu(battle, side);
                break;
            case BoostType.ACT_SIGHT_BU:
                deactivateBoostSightBu(battle, side);
                break;
            case BoostType.ACT_RANGE_BU:
                deactivateBoostRangeBu(battle, side);
                break;
            case BoostType.ACT_REPAIR:
                deactivateBoostRegenBu(battle, side);
                break;
            // Can't be undone with an effect of 0, because progress has to be converted back with
            // the boosted time before that time is reset.
            case BoostType.ACT_CONSTRUCTION:
                deactivateBoostConstr(battle, side);
                break;
            case BoostType.ACT_ANTIAVIA_INC:
                deactivateBoostAntiaviaInc(battle, side);
                break;
            case BoostType.ACT_AVIA_DECR:
                deactivateBoostAviaDecr(battle, side);
                break;
            // Also sets the sight of air defence and naval turrets back to SightInit, whatever
            // another action had written there.
            case BoostType.ACT_ANTIAVIA_RANGE:
                deactivateBoostAntiaviaRange(battle, side);
                break;
            case BoostType.ACT_GOLD:
                deactivateBoostIncome(battle, side);
                break;
            case BoostType.ACT_ENERGY_GEN:
                deactivateBoostEnergyGen(battle, side);
                break;
            case BoostType.ACT_XP:
                deactivateBoostXp(battle, side);
                break;
            // Unlike the redeploy of the headquarters, that of a supply has an undo step when the
            // boost ends.
            case BoostType.ACT_REDEPLOY_SUPPLY:
                deactivateBoostRedeploySupply(battle, side);
                break;
        }
    }
}
