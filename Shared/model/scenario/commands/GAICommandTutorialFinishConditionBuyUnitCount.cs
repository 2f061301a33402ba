/*
 * Adds a tutorial finish condition for buying units. The type goes before the count, and as both
 * are int, a swap would still compile.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionBuyUnitCount : GAICommand
{
    public override int EntityType => 1368;

    public int Count { get; set; }
    public int UnitTypeId { get; set; }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialFinishConditionBuyUnitCount(UnitTypeId, Count);
}
