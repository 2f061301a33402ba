/*
 * Adds a tutorial finish condition for removing a unit group, named by GroupIndex.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionUnitGroupSetRemove : GAICommand
{
    public override int EntityType => 1371;

    public int GroupIndex { get; set; } = 1;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        // Groups are counted from 1, so 1, 2 and 3 pass and 0 does not. The default of 1 is
        // therefore valid.
        GAICheck.that(GroupIndex is >= 1 and <= 3, "Invalid groupIndex = ", GroupIndex);
        return -1;
    }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialFinishConditionUnitGroupSetRemove(GroupIndex);
}
