/*
 * Adds a tutorial finish condition for ordering a unit of type TypeId in one of the picked
 * buildings. Without picked buildings it logs an error and adds no condition.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionUnitOrdered : GAICommand
{
    public override int EntityType => 1363;

    public int TypeId { get; set; }

    public override void execute(Battle battle)
    {
        if (battle.QuestDynamics is { Buildings.Count: > 0 } pick)
        {
            battle.CommandAdd.addCommandTutorialFinishConditionUnitOrdered(pick.Buildings, TypeId);
        }
        else
        {
            battle.Logger.error("Nothing picked buildings");
        }

        // Runs in both cases, also after the error.
        GAIAct.refuseUnits(battle);
    }
}
