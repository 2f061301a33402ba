/*
 * Adds a tutorial check of the selected building, limited to the picked ones if there are some,
 * and then calls GAIAct.refuseUnits.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialCheckBuildingSelection : GAICommand
{
    public override int EntityType => 1330;

    /// <summary>Without picked buildings any will do.</summary>
    public override void execute(Battle battle)
    {
        QuestDynamics pick = battle.QuestDynamics;
        // The pattern fails alike for no pick, a null list and an empty list.
        battle.CommandAdd.addCommandTutorialCheckBuildingSelection(pick is { Buildings.Count: > 0 } ? pick.Buildings : null);
        GAIAct.refuseUnits(battle);
    }
}
