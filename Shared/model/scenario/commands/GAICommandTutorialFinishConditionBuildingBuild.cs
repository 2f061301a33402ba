/*
 * Adds a tutorial finish condition for building a building, passing TypeId on as the script gives
 * it.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionBuildingBuild : GAICommand
{
    public override int EntityType => 1353;

    public int TypeId { get; set; }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialFinishConditionBuildingBuild(TypeId);
}
