/*
 * Adds a tutorial finish condition for a click on an indicator, with Type passed on unchanged to
 * say which.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionClickIndicator : GAICommand
{
    public override int EntityType => 1357;

    public int Type { get; set; }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialFinishConditionClickIndicator(Type);
}
