using static com.stonecrow.vyr.entities.battle.QuestCondition;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    // Sides with higher ids stand outside the contest.
    private const int LastContender = 99;

    // How long a side that has lost goes on before it is told.
    private const int LossDelay = 40;

    /// <summary>Lets the sides that meet a loss condition lose, and the alliance once none of them is left.</summary>
    public static void checkLossCondition(Battle battle, BattleAlliance al, Loss l)
    {
        sbyte met = checkQuestCondition(battle, al, l.Condition, l.Amount, l.Objects, null, 0, 0, null);
        if (concernsAlliance(l.Condition))
        {
            if (isLost(l.Condition, met))
            {
                al.Alive = BattleAlliance.ALIVE_LOST;
            }

            return;
        }

        bool alive = false;
        foreach (BattleSide side in al.Sides)
        {
            if (side.Id > LastContender)
            {
                continue;
            }

            if (side.Alive >= 0 && meetsLoss(side, l.Condition))
            {
                lose(side, l.Condition);
            }

            alive |= side.Alive > 0;
        }

        if (!alive)
        {
            al.Alive = BattleAlliance.ALIVE_LOST;
        }
    }

    /// <summary>Makes an alliance that meets the condition an observer; its sides stay as they are.</summary>
    public static void checkLossToObCondition(Battle battle, BattleAlliance al, Loss l)
    {
        if (al.DeathTick > 0)
        {
            return;
        }

        sbyte met = checkQuestCondition(battle, al, l.Condition, l.Amount, l.Objects, null, 0, 0, null);
        bool lost = concernsAlliance(l.Condition) ? isLost(l.Condition, met) : allMeetLoss(al, l.Condition);
        if (lost)
        {
            al.DeathTick = battle.GlobalTick;
            battle.CommandAdd.addCommandAllianceToOB(al);
        }
    }

    private static bool concernsAlliance(int condition) => condition
        is DESTROY_BUILDINGS_SPECIFIC or DESTROY_UNITS_SPECIFIC or TIMER_END or DESTROY_BASE or CAPTURE_FLAGS;

    /// <summary>Flags have to be held; everything else must not happen.</summary>
    private static bool isLost(int condition, sbyte met) => condition == CAPTURE_FLAGS ? met != Quest.STATE_COMPLETE : met == Quest.STATE_COMPLETE;

    private static bool meetsLoss(BattleSide side, int condition) => condition switch
    {
        DESTROY_EVERYTHING => side.Alive == BattleAlliance.ALIVE_UNKNOWN,
        DESTROY_BUILDINGS_ALL => side.AliveBu == BattleAlliance.ALIVE_UNKNOWN,
        DESTROY_MAIN_HQ => side.AliveBu is BattleAlliance.ALIVE_UNKNOWN or BattleAlliance.ALIVE_NO_HQ,
        IMMEDIATELY => side.Alive >= 0,
        _ => false,
    };

    private static bool allMeetLoss(BattleAlliance al, int condition)
    {
        if (condition is < DESTROY_EVERYTHING or > IMMEDIATELY)
        {
            return true;
        }

        foreach (BattleSide side in al.Sides)
        {
            if (side.Id <= LastContender && !meetsLoss(side, condition))
            {
                return false;
            }
        }

        return true;
    }

    private static void lose(BattleSide side, int condition)
    {
        side.Alive = BattleAlliance.ALIVE_LOST;
        if (condition == DESTROY_BUILDINGS_ALL)
        {
            side.AliveBu = BattleAlliance.ALIVE_LOST;
            if (side.RemovedLastBuilding)
            {
                side.Alive = BattleAlliance.ALIVE_LOST_AFTER_REMOVAL;
            }
        }

        // Whoever gave up has had his results already.
        side.LostTick = side.Surrender == BattleAlliance.ALIVE_OK ? LossDelay : 0;
    }
}
