/*
 * Spends one boost and applies it, taking from the free ones before the side's ordinary stock.
 * Only the ordinary stock is also charged through spendBoost.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Uses a boost of the side. It is used up even if the battle then refuses it.</summary>
public partial class AICommBoost : AIComm
{
    public const sbyte COMMON_BOOST_VALID = 0;
    public const sbyte REDEPLOY_BOOST_VALID = 1;
    public const sbyte REDEPLOY_BOOST_INVALID = 2;

    public override int Type => 5503;

    public int BoostId { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        // A missing entry and a count of 0 both fall through to the ordinary boosts.
        if (side.BoostsFree.GetValueOrDefault(BoostId) is { Count: > 0 } free)
        {
            free.Count--;
            if (free.Type != null)
            {
                // The count is already down, so a count of 2 stays at 1 whatever this returns.
                return SideAct.performBoost(battle, side, free.Type);
            }
        }

        if (side.Boosts.GetValueOrDefault(BoostId) is not { Count: > 0, Type: not null } boost)
        {
            return ERROR_NC_BOOST_INVALID;
        }

        boost.Count--;
        // The price depends on the battle's current boost step, and is charged before the boost is
        // tried.
        SideAct.spendBoost(side, boost.Type, boost.Type.TacticsCosts[battle.BoostStep]);
        return SideAct.performBoost(battle, side, boost.Type);
    }
}
