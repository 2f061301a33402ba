/*
 * Adds a tutorial finish condition that is tied to applying a boost of type TypeId.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionBoostApply : GAICommand
{
    public override int EntityType => 1352;

    public int TypeId { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        // TypeId must be a key of battle.BoostTypes, so the check depends on the boosts this
        // battle has.
        GAICheck.that(battle.BoostTypes.ContainsKey(TypeId), "Invalid boost_id = ", TypeId);
        return -1;
    }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialFinishConditionBoostApply(TypeId);
}
