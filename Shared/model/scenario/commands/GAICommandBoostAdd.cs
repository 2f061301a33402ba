/*
 * Gives a side free boosts of one type and can use the boost at once. execute first enters it in
 * BoostsFree and reports it to battle.CommandAdd. performBoost comes last, so the side already
 * holds the boost by then.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBoostAdd : GAICommand
{
    public override int EntityType => 1103;

    public sbyte Activate { get; set; }
    public int BoostId { get; set; }
    public int Count { get; set; } = 1;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(battle.BoostTypes.ContainsKey(BoostId), "Invalid boost_id = ", BoostId);
        GAICheck.that(Count >= 1, "Invalid count = ", Count);
        return -1;
    }

    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        var type = new BoostType(battle.BoostTypes[BoostId], side.Id);
        int cost = type.TacticsCosts[battle.BoostStep];
        // BoostsFree has one entry for each type id, so a repeated gift has to raise the existing
        // entry; adding the same key again would throw.
        if (side.BoostsFree.TryGetValue(type.Id, out Boost boost))
        {
            boost.Count += Count;
            boost.Cost += cost;
        }
        else
        {
            side.BoostsFree.Add(type.Id, new Boost(type, Count, cost));
        }

        battle.CommandAdd.addCommandSideBoostAdd(side, type, Count);
        // Any value but 0 activates the boost.
        if (Activate != 0)
        {
            SideAct.performBoost(battle, side, type);
        }
    }
}
