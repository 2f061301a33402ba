/*
 * Adds a step to the counter with the given id, and does nothing if there is none.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCounterInc : GAICommand
{
    public override int EntityType => 1114;

    public int Id { get; set; }
    public sbyte Inc { get; set; }
    public int IncInt { get; set; }

    public override void execute(Battle battle)
    {
        Counter counter = findCounter(battle, Id);
        if (counter != null)
        {
            // With Inc 5 and IncInt 1000 the step is 1000 from WideSteps on and 5 before; IncInt 0
            // falls back to Inc.
            BattleAct.counterInc(battle, counter, battle.Version >= RulesSince.WideSteps && IncInt != 0 ? IncInt : Inc);
        }
    }
}
