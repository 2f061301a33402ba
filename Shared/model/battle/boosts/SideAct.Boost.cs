/*
 * Runs the life of a side's boost, of which one at a time is held in BoostActive. performBoost
 * validates the order, ends the running boost, starts the new one, marks a carried boost as used
 * and reports the outcome through CommandAdd. activateBoost and deactivateBoost hand each action
 * code of the type to activateAction and deactivateAction, which change the side's types. Booking
 * with spendBoost and the reminder in validateBoostBlink are separate calls that performBoost
 * doesn't make.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle;

public static partial class SideAct
{
    /// <summary>
    /// Also the value that performBoost looks for; it answers the order with ERROR_NC_BOOST_INVALID
    /// then.
    /// </summary>
    private const sbyte Refused = 2;
    /// <summary>
    /// Exclusive: tick 5999 still counts as early, 6000 doesn't.
    /// </summary>
    private const int EarlyBoostTicks = 6000;

    /// <summary>Books the use of a boost from the stock of a side.</summary>
    public static void spendBoost(BattleSide side, BoostType type, int cost)
    {
        // Entries are kept under base ids, so the id of a side's type is reduced before comparing:
        // 2000085 finds 85. Two uses at a cost of 30 end as one entry with Count 2 and Cost 60.
        foreach (Boost spent in side.BoostsSpent)
        {
            if (spent.Type.Id == type.Id % Battle.TYPE_ID_DIAP)
            {
                spent.Count++;
                spent.Cost += cost;
                return;
            }
        }

        side.BoostsSpent.Add(new Boost(new BoostType(type, BoostType.ORIGINAL_BOOST_ID), 1, cost));
    }

    /// <summary>2 when the boost can't be performed now, because there is nothing to redeploy or no room for it.</summary>
    public static sbyte validateBoost(Battle battle, BattleSide side, BoostType type)
    {
        // The first redeploy action that can be judged settles the result: 1 when it is possible,
        // 2 when not. A boost without one gets 0, which performBoost accepts just like 1.
        foreach (sbyte act in type.Act)
        {
            if (act == BoostType.ACT_REDEPLOY_HQ)
            {
                Building fallen = side.HqDestroyed;
                bool possible = side.RedeployInfo.RedeployHq == null && fallen != null
                    && isSiteFree(battle, fallen.BuType, fallen.X, fallen.Y);
                return possible ? (sbyte)1 : Refused;
            }

            // With a supply redeploy already present the action is passed over, and the loop goes
            // on to the next one.
            if (act == BoostType.ACT_REDEPLOY_SUPPLY && side.RedeployInfo.RedeploySupply == null)
            {
                addBuildingDestroyed(battle, side, null);
                return side.SupplyDestroyed.Count > 0 ? (sbyte)1 : Refused;
            }
        }

        return 0;
    }

    /// <summary>Starts a boost in place of the running one. Returns the result code of the order.</summary>
    public static short performBoost(Battle battle, BattleSide side, BoostType type)
    {
        CommandAdd add = battle.CommandAdd;
        bool own = side == battle.OwnSide;
        // These types are only reported, with 0 for both ticks, and leave the running boost alone.
        if (type.Type >= BoostType.TACTICS_POWER_1)
        {
            if (own)
            {
                add.addCommandSideBoostApply(side, type, 0, 0, true);
            }

            return SUCCESS;
        }

        // Checked before the running boost is ended, so a refused order costs the side nothing.
        if (validateBoost(battle, side, type) == Refused)
        {
            if (own)
            {
                add.addCommandSideBoostReject(side, type);
            }

            return ERROR_NC_BOOST_INVALID;
        }

        // Has to come before activation: undoing resets shared values to the usual ones and would
        // wipe out the new effects.
        if (side.BoostActive != null)
        {
            deactivateBoost(battle, side);
        }

        activateBoost(battle, side, type);
        useCarried(side, type);
        // Sent for either side, while a rejection is reported for the own side only. It reads
        // BoostActive, so it must follow activateBoost.
        add.addCommandSideBoostApply(side, type, side.BoostActive.StartTick, side.BoostActive.Tick, true);
        if (own && side.RedeployInfo.RedeploySupply is { Active: true })
        {
            redeploySupplyCommandAdd(battle, side);
        }

        return SUCCESS;
    }

    /// <summary>
    /// Expects no boost to be running, since BoostActive is overwritten without undoing anything.
    /// </summary>
    public static void activateBoost(Battle battle, BattleSide side, BoostType type)
    {
        int duration = type.Times[battle.BoostStep];
        // A duration of 600 with a bonus of 25 becomes 600 * 125 / 100 = 750 ticks.
        if (side.BoostBonusPerc >= 1)
        {
            duration = duration * (side.BoostBonusPerc + 100) / 100;
        }

        side.BoostActive = new BoostActive { Type = type, StartTick = battle.GlobalTick, Tick = battle.GlobalTick + duration };
        for (int i = 0; i < type.Act.Length; i++)
        {
            activateAction(battle, side, type, type.Act[i], calcEffect(battle, type, i));
        }

        if (side == battle.OwnSide)
        {
            // Switches the reminder off while the boost runs; deactivateBoost schedules it again.
            side.BlinkBoostTick = -1;
        }

        // Comes last, after the duration is fixed, so a boost lengthens its successors but not
        // itself.
        lengthenLaterBoosts(battle, side, type);
    }

    /// <summary>Ends the running boost of a side and takes back what it changed.</summary>
    public static void deactivateBoost(Battle battle, BattleSide side)
    {
        BoostType type = side.BoostActive.Type;
        foreach (sbyte act in type.Act)
        {
            deactivateAction(battle, side, type, act);
        }

        side.BoostActive = null;
        if (side == battle.OwnSide && battle.Blink != null)
        {
            side.BlinkBoostTick = battle.GlobalTick + battle.Blink.AfterBoostDelay;
        }
    }

    /// <summary>What a boost makes of a usual speed. One that isn't in the table stays as it is.</summary>
    public static sbyte getBoostSpeed(Battle battle, int speedInit, short effect)
    {
        if (speedInit < 1)
        {
            return 0;
        }

        // The table is keyed by the usual speed, so pass that and not a speed already boosted.
        if (!battle.Speed_boost.TryGetValue(speedInit, out SpeedBoostType row))
        {
            return (sbyte)speedInit;
        }

        // An effect outside 1 to 4 picks Boost5, 0 included, so a listed speed can't be set back
        // by asking for effect 0.
        return effect switch
        {
            1 => row.Boost1,
            2 => row.Boost2,
            3 => row.Boost3,
            4 => row.Boost4,
            _ => row.Boost5,
        };
    }

    /// <summary>Reminds the player of the boosts when it is time.</summary>
    public static void validateBoostBlink(Battle battle, BattleSide side)
    {
        // -1 means that no reminder is due, and without Blink there is no interval to go by.
        if (side.BlinkBoostTick != -1 && battle.Blink != null && battle.GlobalTick >= side.BlinkBoostTick)
        {
            battle.CommandAdd.addCommandSideBoostBlink(side);
            // Counts on from the planned tick, not the current one: due at 1000 with an interval
            // of 200, the next is at 1200 even if this call came at 1010.
            side.BlinkBoostTick += battle.Blink.Interval;
        }
    }

    private static void useCarried(BattleSide side, BoostType type)
    {
        foreach (BoostCarried carried in side.CarriedBoosts)
        {
            // Only the first matching entry is used up. A boost that isn't carried changes
            // nothing.
            if (carried.BoostId == type.Id)
            {
                carried.Available = false;
                return;
            }
        }
    }

    /// <summary>Some effects are stronger against the computer, those of the defensive boosts also in the first minutes.</summary>
    private static short calcEffect(Battle battle, BoostType type, int position)
    {
        sbyte act = type.Act[position];
        short effect = type.Effects[battle.BoostStep][position];
        // The multiplier is in tenths: 15 turns an effect of 20 into 30. Pve applies to the whole
        // list of actions, since the pattern is tested as one.
        if (battle.Pve && act is BoostType.ACT_ATTACK or BoostType.ACT_ARMOR or BoostType.ACT_ENERGY_REGEN
                or BoostType.ACT_ATTACK_BU or BoostType.ACT_ARMOR_BU or BoostType.ACT_REPAIR)
        {
            effect = (short)(effect * battle.BoostPveMultiplier / 10);
        }

        // Compares base ids, so the three boosts are recognised for each side.
        if (battle.GlobalTick >= EarlyBoostTicks || type.Id % Battle.TYPE_ID_DIAP is not (85 or 86 or 87))
        {
            return effect;
        }

        // Works on the effect already raised above: 20 raised to 30 becomes 40 for building attack
        // or armor. Range grows by one instead of a share.
        return act switch
        {
            BoostType.ACT_ATTACK_BU or BoostType.ACT_ARMOR_BU => (short)(effect * 4 / 3),
            BoostType.ACT_RANGE_BU => (short)(effect + 1),
            _ => effect,
        };
    }

    private static void lengthenLaterBoosts(Battle battle, BattleSide side, BoostType type)
    {
        BoostBonusInfo info = battle.BoostBonus;
        if (info == null)
        {
            return;
        }

        // A category other than blue or red gets the gold bonus.
        int bonus = type.Category switch
        {
            BoostType.CATEGORY_BLUE => info.BlueBoostBonus,
            BoostType.CATEGORY_RED => info.RedBoostBonus,
            _ => info.GoldBoostBonus,
        };
        // Also keeps the command below from being sent when the bonus can't grow.
        if (bonus < 1 || side.BoostBonusPerc >= info.MaxBoostBonus)
        {
            return;
        }

        // Grows in steps up to the cap: 20 plus 10 with a cap of 25 gives 25.
        side.BoostBonusPerc = Math.Min(side.BoostBonusPerc + bonus, info.MaxBoostBonus);
        if (side == battle.OwnSide)
        {
            battle.CommandAdd.addCommandSideBoostBonus(side, side.BoostBonusPerc);
        }
    }
}
