/*
 * Resolves its type ids among the side's unit types, which verification checks beforehand, and
 * passes the types found to the battle's CommandAdd.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandUnitShowFromList : GAICommand
{
    public override int EntityType => 1182;

    public int[] TypeIds { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        BattleSide side = battle.Sides[SideId];
        GAICheck.types(battle, side, side.UnTypes, TypeIds, "Invalid unit type = ");
        return -1;
    }

    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        battle.CommandAdd.addCommandUnitShowFromList(side, findTypes(battle, side.UnTypes, TypeIds));
        // The side holds one such command, so a later one replaces this.
        side.GaiShowUnits = this;
    }
}
