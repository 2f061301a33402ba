/*
 * Removes the quests with a given Id that are still in progress from all alliances and sides,
 * since GAICommandQuest may have put them in either kind of list. Finished quests stay. Timer and
 * progress display of a cancelled quest are cleaned up before it leaves its list.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandQuestCancel : GAICommand
{
    public override int EntityType => 1149;

    public int Id { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Id >= 0, "Invalid id = ", Id);
        return -1;
    }

    public override void execute(Battle battle)
    {
        foreach (BattleAlliance alliance in battle.Alliances)
        {
            cancel(battle, alliance.Quests);
        }

        foreach (BattleSide side in battle.SidesOrdered)
        {
            cancel(battle, side.Quests);
        }
    }

    private void cancel(Battle battle, List<Quest> quests)
    {
        // The index moves on only when nothing was removed, because RemoveAt shifts the next quest
        // into the same place.
        for (int i = 0; i < quests.Count;)
        {
            Quest quest = quests[i];
            if (quest.Id == Id && quest.State == Quest.STATE_PROGRESS)
            {
                cancelQuest(battle, quest);
                quests.RemoveAt(i);
            }
            else
            {
                i++;
            }
        }
    }

    private static void cancelQuest(Battle battle, Quest quest)
    {
        BattleTimer timer = battle.Timer;
        if (quest.Mission == QuestCondition.TIMER_END && timer != null)
        {
            SideAct.removeGAICommandTimer(quest.Side);
            // In a mission the removal is announced only for the own side or an exclusive win
            // quest; in other battles it is for all.
            bool shown = !battle.Pve || quest.Side == battle.OwnSide || quest.Obligatory == Quest.OBLIGATORY_WIN_EXCLUSIVE;
            if (!timer.Hidden && shown)
            {
                battle.CommandAdd.addCommandTimerRemove(timer);
            }

            // Cleared even when the timer was hidden, and only after the removal command has
            // received it.
            battle.Timer = null;
        }

        if (quest.Mission == QuestCondition.COUNTER)
        {
            BattleAct.removeProgress(battle, quest);
        }
    }
}
