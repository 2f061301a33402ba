/*
 * Passes the request on to the battle's CommandAdd on execution; it has no settings here.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandUnitForcedMoveDisable : GAICommand
{
    public override int EntityType => 1165;

    public override void execute(Battle battle) => battle.CommandAdd.addCommandUnitForcedMoveDisable();
}
