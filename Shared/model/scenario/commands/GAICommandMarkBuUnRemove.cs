/*
 * Takes the marks off the living units and buildings of the current pick. It works on
 * battle.QuestDynamics at the time it runs, so objects marked under an earlier pick are reached
 * only if they are in this one too.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkBuUnRemove : GAICommand
{
    public override int EntityType => 1134;

    public override void execute(Battle battle)
    {
        QuestDynamics pick = battle.QuestDynamics;
        if (pick == null)
        {
            return;
        }

        foreach (Unit un in pick.Units)
        {
            if (un.Life > 0)
            {
                battle.CommandAdd.addCommandUnitMarkRemove(un);
            }
        }

        foreach (Building bu in pick.Buildings)
        {
            if (bu.Life > 0)
            {
                battle.CommandAdd.addCommandBuildingMarkRemove(bu);
            }
        }
    }
}
