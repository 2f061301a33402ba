/*
 * Removes a ground mark by its id, from the side's stored marks and from the view.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkGroundRemove : GAICommand
{
    public override int EntityType => 1136;

    public int Id { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Id >= 0, "Invalid id = ", Id);
        return -1;
    }

    public override void execute(Battle battle)
    {
        // Done whether or not the view is concerned; a mark left here would still be kept for a
        // restored battle.
        SideAct.removeGAICommandMarkGround(battle.Sides[SideId], Id);
        if (concernsView(battle))
        {
            battle.CommandAdd.addCommandGroundMarkRemove(Id);
        }
    }
}
