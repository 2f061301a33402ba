/*
 * Turns the state of a battle into the result objects sent to players. fillResults picks the PvP
 * or the PvE variant when the battle ends, while retire asks for PvP results for a single player
 * during a battle that goes on. For PvP, createStatistics builds one entry per side and also
 * writes to it: adjustState may change State, and calcAliveState may make a slow surrender final.
 * WinAlliance therefore has to be set before the results of a finished battle are filled.
 */
using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    /// <summary>
    /// The id of the side whose objectives and commands go into the mission results.
    /// </summary>
    private const int PlayerOfMission = 1;
    /// <summary>
    /// The full score; calcActivity and its helpers work on the same scale.
    /// </summary>
    private const int Permille = 1000;

    /// <summary>Fills the results of a battle between players, also while it still goes on for others.</summary>
    public static void setPvPBattleResults(Battle battle, PvPBattleResults points)
    {
        // Null while no winner is fixed, and after a cancelled battle.
        points.Winner = getWinner(battle, battle.WinAlliance);
        points.Duration = battle.GlobalTick;
        points.DurationActive = battle.SlowSurrenderWarnTick;
        var sides = new OrderedDictionary<int, BattleSideStatistics>(battle.SidesOrdered.Count);
        foreach (BattleSide side in battle.SidesOrdered)
        {
            sides[side.Id] = createStatistics(battle, side);
        }

        points.Points = sides;
    }

    /// <summary>
    /// Fills the results of a mission. Losses cover all sides, while Aims and CommandsSent come
    /// from the player's side alone and keep their old values if that side is missing.
    /// </summary>
    public static void setPvEBattleResults(Battle battle, PvEBattleResults points)
    {
        points.Difficulty = battle.Difficulty;
        points.Winner = getWinner(battle, battle.WinAlliance);
        points.Duration = battle.GlobalTick;
        points.Losses = new OrderedDictionary<int, int>(battle.SidesOrdered.Count);
        foreach (BattleSide side in battle.SidesOrdered)
        {
            points.Losses[side.Id] = side.StatPointsLost;
        }

        if (!battle.Sides.TryGetValue(PlayerOfMission, out BattleSide player))
        {
            return;
        }

        if (player.ObjectivesCountIdeal > 0)
        {
            points.Aims = collectAims(player);
        }

        points.CommandsSent = player.CommandsSent;
    }

    /// <summary>
    /// One flag per expected secondary objective, at its id minus 1: with three expected, an
    /// achieved objective 2 sets aims[1]. Ids outside the range are ignored, and an objective that
    /// is missing leaves false.
    /// </summary>
    private static bool[] collectAims(BattleSide player)
    {
        bool[] aims = new bool[player.ObjectivesCountIdeal];
        foreach (BattleObjective objective in player.Objectives)
        {
            if (objective.Type == BattleObjective.OBJECTIVE_TYPE_SECONDARY && objective.Id >= 1 && objective.Id <= aims.Length)
            {
                aims[objective.Id - 1] = objective.State == BattleObjective.STATE_ACHIEVED;
            }
        }

        return aims;
    }

    private static BattleSideStatistics createStatistics(Battle battle, BattleSide side)
    {
        // Has to run before State is copied below.
        adjustState(battle, side);
        BattleAlliance al = battle.Alliances[side.Alliance];
        // May write the surrender into side.Alive, which calcPoints reads afterwards, so it has to
        // come first.
        sbyte alive = calcAliveState(battle, side);
        // One surviving side is enough for the whole alliance: its fallen sides are reported as
        // winners too.
        bool won = side.Alliance == battle.WinAlliance && isAllianceAlive(al);
        return new BattleSideStatistics
        {
            Alliance = side.Alliance,
            DeadTick = al.DeathTick,
            Alive = won || alive >= 0,
            AliveState = won ? BattleAlliance.ALIVE_WIN : alive,
            Points = calcPoints(battle, side),
            TimePoints = side.LoserAttackBonus,
            UnitsAmount = side.StatUnitsLost,
            EnemyUnitsAmount = side.StatUnitsKilled,
            BuildingsAmount = side.StatBuildingsLost,
            EnemyBuildingsAmount = side.StatBuildingsErased,
            HeavyVehiclesTrained = side.HeavyVehiclesTrained,
            CommandsSent = side.CommandsSent,
            BuildingsConstr = side.StatBuildingsConstr,
            UnitsTrained = side.StatUnitsTrained,
            IdleTime = side.IdleTime,
            SurrenderTick = side.SurrenderTick,
            DestoryTeammateBuildings = side.DestoryTeammateBuildings,
            MasterBuildingDestoryTick = side.MasterBuildingDestoryTick,
            Flee = side.Flee,
            State = side.State,
            HqsSize = side.Hqs.Count,
            Difficulty = side.Difficulty,
            KillUnitScore = side.KillUnitScore,
            DamageBuildingScore = side.DamageBuildingScore,
            BonusChestGold = side.BonusChestGold,
        };
    }

    /// <summary>The server's record of teams holds a second entry for some profiles: their id with a 1 behind it.</summary>
    private static void adjustState(Battle battle, BattleSide side)
    {
        // Profile 1234 gives 12341 and -12 gives -121. The sum is a long because ten times an id
        // can exceed an int; such keys fail the comparison below and are not looked up.
        long key = side.ProfileId * 10L + (side.ProfileId < 0 ? -1 : 1);
        if (key == (int)key && battle.TeamMemberRecord.TryGetValue((int)key, out int record) && record is 2 or 3)
        {
            side.State = record + 1;
        }
    }

    /// <summary>While a slow surrender is open, a side that gave up is reported so, but plays on.</summary>
    private static sbyte calcAliveState(Battle battle, BattleSide side)
    {
        if (!battle.SlowSurrender)
        {
            return side.Alive;
        }

        if (battle.WinAlliance == Battle.WIN_ALLIANCE_UNKNOWN)
        {
            // Only reported, not stored, as long as the winner is open.
            return side.Surrender != BattleAlliance.ALIVE_OK ? side.Surrender : side.Alive;
        }

        settleSurrender(side);
        return side.Alive;
    }

    /// <summary>
    /// The score of a side: points gained less points lost, or with AttackCoeffCalculating a share
    /// in thousandths.
    /// </summary>
    private static int calcPoints(Battle battle, BattleSide side)
    {
        if (!battle.AttackCoeffCalculating)
        {
            return side.StatPointsGain - side.StatPointsLost;
        }

        // A stored activity score, as calcActivity writes it, goes before the calculation below.
        if (side.Points >= 0)
        {
            return side.Points;
        }

        if (side.Alive <= BattleAlliance.ALIVE_SURRENDER)
        {
            return 0;
        }

        bool won = side.Alliance == battle.WinAlliance;
        // Only losers have their lost buildings added. With a sum of 300, a divider of 400 and 200
        // lost, a winner gets 750 and a loser 500.
        int divider = side.StatAttackScoreDivider + (won ? 0 : side.StatAttackBldLost);
        // Nothing to divide by: the winner gets the full score, a loser none.
        if (divider < 1)
        {
            return won ? Permille : 0;
        }

        return side.StatAttackScoreSum * Permille / divider;
    }
}
