/*
 * Settles a quest on each call of checkQuest: it gets the outcome of the condition, lets a
 * deadline override it, writes the state at once or only after a hold time, and then acts on the
 * new state. Clean-up, script jump and counter read q.State, so they come after it is set and
 * before a repeatable quest is put back in progress. A quest with a hold time keeps its countdown
 * in q.BattleTimer, while battle.Timer is the battle's single slot, which a later countdown takes
 * over.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;
using static com.stonecrow.vyr.entities.battle.QuestCondition;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    // Texts of the countdown that a quest shows: it wins the battle for the own side or for others, or is an ordinary one.
    private const int TimerOwnWin = -1;
    private const int TimerOtherWin = -2;
    private const int TimerSingle = -3;
    private const int TimerSeveral = -4;

    /// <summary>Judges an open quest and acts on the result: the script jumps, counters and bars follow.</summary>
    /// <param name="al">The alliance whose quest it is; absent for a quest of the side alone.</param>
    public static void checkQuest(Battle battle, BattleAlliance al, BattleSide side, Quest q)
    {
        // A negative Amount is a delay from now and becomes the tick to reach: -300 at tick 500
        // gives 800. Being positive then, it is not converted again.
        if (q.Mission == TICK_REACHED && q.Amount < 0)
        {
            q.Amount = battle.GlobalTick - q.Amount;
        }

        sbyte outcome = judgeQuest(battle, al, side, q);
        if (q.Timer == 0)
        {
            q.State = outcome;
        }
        else
        {
            holdQuest(battle, side, q, outcome);
        }

        if (q.State == Quest.STATE_COMPLETE && q.Mission == GATHER_AREA)
        {
            battle.GatherArea = null;
        }

        if (q.State != Quest.STATE_PROGRESS)
        {
            q.Evacuation = null;
        }

        jumpAfterQuest(battle, al, side, q);
        if (q.State == Quest.STATE_COMPLETE && q.Counter is { BuUn: GAICommandCounter.COUNTER_QUEST } && q.Id == q.Counter.Subtype)
        {
            counterInc(battle, q.Counter, 1);
        }

        if (q.Repeatable)
        {
            q.State = Quest.STATE_PROGRESS;
        }
    }

    /// <summary>Takes the bar of the quest's counter from the view.</summary>
    public static void removeProgress(Battle battle, Quest q)
    {
        // The counter object is the key of its bar. A second call finds no entry and sends no
        // command.
        if (q.Counter != null && battle.ProgressBars.Remove(q.Counter, out ProgressBar bar))
        {
            battle.CommandAdd.addCommandProgressBarRemove(battle.Sides[bar.Side]);
        }
    }

    private static sbyte judgeQuest(Battle battle, BattleAlliance al, BattleSide side, Quest q)
    {
        sbyte result = checkQuestKind(battle, al, side, q);
        // GoOn is tested before GoOnFail, so completion wins when both ticks have passed, and it
        // replaces even a failed result. Values below 1 set no deadline.
        if (q.GoOn >= 1 && battle.GlobalTick >= q.GoOn)
        {
            return Quest.STATE_COMPLETE;
        }

        return q.GoOnFail >= 1 && battle.GlobalTick >= q.GoOnFail ? Quest.STATE_FAILED : result;
    }

    /// <summary>The quest completes only after its condition has held without a break until the timer ends.</summary>
    private static void holdQuest(Battle battle, BattleSide side, Quest q, sbyte outcome)
    {
        BattleTimer timer = q.BattleTimer;
        // With a Timer of 50, a condition met at tick 100 would complete at 150. Broken at 120 and
        // met again at 130, it completes at 180, as the old timer is dropped and a full one
        // started.
        if (outcome != Quest.STATE_COMPLETE)
        {
            if (timer != null)
            {
                stopTimer(battle, side, q);
            }

            // Failure does not wait for the timer, while a result still in progress leaves the
            // state alone.
            if (outcome == Quest.STATE_FAILED)
            {
                q.State = Quest.STATE_FAILED;
            }
        }
        else if (timer == null)
        {
            startTimer(battle, side, q);
        }
        else if (timer.Tick <= battle.GlobalTick)
        {
            q.State = Quest.STATE_COMPLETE;
            q.BattleTimer = null;
            battle.Timer = null;
        }
    }

    private static void startTimer(Battle battle, BattleSide side, Quest q)
    {
        var timer = new BattleTimer { Tick = battle.GlobalTick + q.Timer, Winning = battle.Pve && side.Id == PlayerOfMission };
        battle.Timer = timer;
        q.BattleTimer = timer;
        if (!isTimerShown(battle, side, q))
        {
            return;
        }

        bool wins = q.Obligatory == Quest.OBLIGATORY_WIN_EXCLUSIVE;
        int winText = side.Alliance == battle.OwnSide.Alliance ? TimerOwnWin : TimerOtherWin;
        // Only an exclusive win gets a win text; otherwise Amount decides: 1 gives TimerSingle, 2
        // gives TimerSeveral.
        int text = wins ? winText : q.Amount < 2 ? TimerSingle : TimerSeveral;
        battle.CommandAdd.addCommandTimerCreate(timer, timer.Tick, text, 0);
        if (wins && q.Mission == CAPTURE_FLAGS)
        {
            battle.CommandAdd.addCommandMessage(winText);
        }
    }

    private static void stopTimer(Battle battle, BattleSide side, Quest q)
    {
        BattleTimer timer = q.BattleTimer;
        q.BattleTimer = null;
        // Another quest's countdown may have taken the slot since; it must then stay, with its
        // script command and its display.
        if (battle.Timer != timer)
        {
            return;
        }

        battle.Timer = null;
        SideAct.removeGAICommandTimer(side);
        if (isTimerShown(battle, side, q))
        {
            battle.CommandAdd.addCommandTimerRemove(timer);
        }
    }

    private static bool isTimerShown(Battle battle, BattleSide side, Quest q) =>
        side == battle.OwnSide || q.Obligatory == Quest.OBLIGATORY_WIN_EXCLUSIVE;

    private static void jumpAfterQuest(Battle battle, BattleAlliance al, BattleSide side, Quest q)
    {
        // GoTo starts at -1, so 0 is a real target here, whereas GoToFail starts at 0 and counts
        // only from 1.
        if (q.State == Quest.STATE_COMPLETE && q.GoTo >= 0 && mayEnter(battle, q) && !isWaitingForOthers(al, q))
        {
            GAIAct.goTo(battle, q.GoTo, 1);
            if (q.Mission == BONUS_CHEST_PICK && side.BonusChestPicked.Count > 0)
            {
                BonusChest chest = side.BonusChestPicked[^1];
                getMarkupInfoCurr(battle).Coord = new Coordinate(chest.X, chest.Y);
            }
        }
        else if (q.State == Quest.STATE_FAILED && q.GoToFail >= 1 && gotoSequenceCheck(battle, q.GoToFail))
        {
            GAIAct.goTo(battle, q.GoToFail, 1);
        }
    }

    /// <summary>A repeating quest lets its section come to an end, or it would begin anew in every tick.</summary>
    private static bool mayEnter(Battle battle, Quest q) =>
        gotoSequenceCheck(battle, q.GoTo) && !(q.Repeatable && GAIAct.isInSection(battle, q.GoTo));

    /// <summary>Of the quests that win only together, the last one to complete jumps.</summary>
    private static bool isWaitingForOthers(BattleAlliance al, Quest q)
    {
        // Other quests return before al is read, so only an inclusive one needs an alliance.
        if (q.Obligatory != Quest.OBLIGATORY_WIN_INCLUSIVE)
        {
            return false;
        }

        // The quest is already complete here and does not block itself. Of two inclusive quests,
        // the first to complete finds the other open and waits.
        foreach (Quest other in al.Quests)
        {
            if (other.Obligatory == Quest.OBLIGATORY_WIN_INCLUSIVE && other.State != Quest.STATE_COMPLETE)
            {
                return true;
            }
        }

        return false;
    }
}
