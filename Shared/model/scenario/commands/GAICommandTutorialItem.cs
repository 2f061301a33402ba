/*
 * Hands Layout to the battle's CommandAdd on execution, as -1 if nothing has set it.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialItem : GAICommand
{
    public override int EntityType => 1302;

    public int Layout { get; set; } = -1;

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialItem(Layout);
}
