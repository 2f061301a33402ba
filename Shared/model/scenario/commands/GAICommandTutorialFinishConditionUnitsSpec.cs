/*
 * Hands State to the battle's CommandAdd when it is executed, as it was set and without a check
 * here.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionUnitsSpec : GAICommand
{
    public override int EntityType => 1366;

    public int State { get; set; }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialFinishConditionUnitsSpec(State);
}
