using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Uses a boost from the shop of the battle; whoever passes the order on has taken the money.</summary>
public partial class AICommBoostBuyAndApply : AIComm
{
    public override int Type => 5506;

    public int GoodsId { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        BoostType type = battle.Shop.GetValueOrDefault(GoodsId)?.Type;
        return type == null ? ERROR_BOOST_BUY_INVALID : SideAct.performBoost(battle, side, type);
    }
}
