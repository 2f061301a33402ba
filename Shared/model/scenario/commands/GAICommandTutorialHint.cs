/*
 * Checks the number of a text, then hands it to the battle's CommandAdd on execution.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialHint : GAICommand
{
    public override int EntityType => 1303;

    public int StringId { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        // Zero passes, so a StringId that was never set is accepted too.
        GAICheck.that(StringId >= 0, "Invalid (too few) stringId = ", StringId);
        return -1;
    }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialHint(StringId);
}
