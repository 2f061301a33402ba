/*
 * Adds a tutorial finish condition on the objectives window, where any Active other than 0 is
 * passed as true.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionObjectivesWindow : GAICommand
{
    public override int EntityType => 1360;

    public sbyte Active { get; set; }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialFinishConditionObjectivesWindow(Active != 0);
}
