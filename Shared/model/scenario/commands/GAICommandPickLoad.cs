/*
 * Makes the pick stored in slot Id the current one; slot and current pick then share one object,
 * so additions show in both.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandPickLoad : GAICommand
{
    public override int EntityType => 1146;

    public sbyte Id { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(GAIAct.isPickSlot(Id), "Invalid id = ", Id);
        return -1;
    }

    public override void execute(Battle battle) => battle.QuestDynamics = battle.QdList[Id];
}
