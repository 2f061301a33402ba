/*
 * Queues a darken command for one object of the current pick. Units come first: buildings are
 * considered if the pick has no units, and a pick with neither is logged as an error.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandDarkenBuUn : GAICommand
{
    public override int EntityType => 1115;

    public override void execute(Battle battle)
    {
        QuestDynamics pick = battle.QuestDynamics;
        // A missing pick ends quietly, unlike an empty one.
        if (pick == null)
        {
            return;
        }

        if (pick.Units.Count > 0)
        {
            battle.CommandAdd.addCommandDarkenUnit(GAIAct.pickOne(battle, pick.Units, "units"));
        }
        else if (pick.Buildings.Count > 0)
        {
            battle.CommandAdd.addCommandDarkenBuilding(GAIAct.pickOne(battle, pick.Buildings, "buildings"));
        }
        else
        {
            battle.Logger.error("Nothing picked");
        }
    }
}
