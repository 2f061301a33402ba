/*
 * Makes building types appear in a side's list: execute turns the ids into types of the side,
 * sends them to battle.CommandAdd and keeps the command on the side.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBuildingShowFromList : GAICommand
{
    public override int EntityType => 1183;

    public int[] TypeIds { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        BattleSide side = battle.Sides[SideId];
        GAICheck.types(battle, side, side.BuTypes, TypeIds, "Invalid building type = ");
        return -1;
    }

    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        battle.CommandAdd.addCommandBuildingShowFromList(side, findTypes(battle, side.BuTypes, TypeIds));
        // The side keeps one such command, so a later one replaces this list and doesn't add to
        // it.
        side.GaiShowBuildings = this;
    }
}
