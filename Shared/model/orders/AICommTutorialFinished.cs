/*
 * Accepts a finished step if it is the one the battle waits for and names one of its two permitted
 * marks. Both checks come before the first change, so a refused order leaves the battle as it was.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>The player has done a step of a tutorial, and the script goes on.</summary>
public partial class AICommTutorialFinished : AIComm
{
    private const int NoStep = -1;

    public override int Type => 5551;
    public override bool ToBeCalculated => false;

    public int Gotomark { get; set; }
    public int TutorialId { get; set; }

    public override short execute(Battle battle)
    {
        if (TutorialId == NoStep || TutorialId != battle.TutorialId)
        {
            return ERROR_NC_TUTORIAL_ID;
        }

        bool expected = Gotomark == battle.TutorialGoto || Gotomark == battle.TutorialGotoTimeout;
        // Just a mark above 0 needs a position in the script, as a lower one causes no jump.
        if (!expected || (Gotomark > 0 && !battle.Info.MarkupPos.ContainsKey(Gotomark)))
        {
            return ERROR_NC_TUTORIAL_GOTO;
        }

        // With the step cleared, a repeated order fails at the id check.
        battle.TutorialId = NoStep;
        battle.CommandAdd.addCommandTutorialFinished(TutorialId);
        if (Gotomark > 0)
        {
            GAIAct.goTo(battle, Gotomark, 0);
        }

        return SUCCESS;
    }
}
