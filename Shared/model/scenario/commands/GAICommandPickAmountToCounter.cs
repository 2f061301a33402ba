/*
 * Writes the size of the current pick into a counter, so 2 buildings and 3 units give 5 and no
 * pick gives 0; an unknown counter is skipped.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandPickAmountToCounter : GAICommand
{
    public override int EntityType => 1176;

    public int Id { get; set; }

    public override void execute(Battle battle)
    {
        Counter counter = findCounter(battle, Id);
        if (counter != null)
        {
            QuestDynamics pick = battle.QuestDynamics;
            BattleAct.counterSet(battle, counter, pick == null ? 0 : pick.Buildings.Count + pick.Units.Count);
        }
    }
}
