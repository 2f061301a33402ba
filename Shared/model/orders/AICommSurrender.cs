/*
 * Takes a side out of the battle, as surrendered or fled according to Alive. Nothing happens once
 * the battle is decided, and an unexpected Alive value is passed to setSideCheat instead.
 * Otherwise checkFlee judges the departure, the first headquarters is destroyed and
 * setSideSurrender completes it. The judging has to come before the destruction, because it counts
 * headquarters across the alliance.
 */
using com.stonecrow.vyr.entities.battle.descriptions;
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Takes a side out of the battle on its own wish.</summary>
public partial class AICommSurrender : AIComm
{
    private const int EarlyTicks = 6000;
    private const int TeamThatMayLeave = 3;
    private const int StateFled = 1;

    public override int Type => 5560;
    public override bool ToBeCalculated => false;

    public AICommSurrender()
    {
    }

    /// <summary>The side has fled.</summary>
    public AICommSurrender(int senderTick, int side)
    {
        SenderTick = senderTick;
        SideId = side;
        Alive = BattleAlliance.ALIVE_FLEE;
    }

    public sbyte Alive { get; set; } = BattleAlliance.ALIVE_SURRENDER;

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        if (battle.WinAlliance != Battle.WIN_ALLIANCE_UNKNOWN || BattleAct.aiCommWinPVPActions(battle))
        {
            return SUCCESS;
        }

        // Alive can be set from outside, so other values are possible. They end here with SUCCESS,
        // before the headquarters is touched.
        if (Alive is not (BattleAlliance.ALIVE_SURRENDER or BattleAlliance.ALIVE_FLEE))
        {
            BattleAct.setSideCheat(
                battle, side, BattleAct.AFTER_SURRENDER_TRUE, BattleStatistics.CHEAT_REASON_ERROR_SURRENDER_VALUE);
            return SUCCESS;
        }

        // The size is 1 when there is no record or the profile is not in it. A size of exactly 3
        // skips the flee check.
        int teamSize = battle.TeamMemberRecord?.GetValueOrDefault(side.ProfileId, 1) ?? 1;
        if (teamSize != TeamThatMayLeave)
        {
            checkFlee(battle, side, teamSize);
        }

        if (side.Hqs.Count > 0)
        {
            // Life drops below 1 first, the limit under which orders treat a building as dead.
            Building hq = side.Hqs[0];
            hq.Life = -1;
            BuildingAct.destroyBuilding(battle, hq, true, null);
        }

        if (battle.Logger.DebugOn)
        {
            string record = string.Join(", ", battle.TeamMemberRecord ?? []);
            battle.Logger.debug(
                $"{side.ProfileId} AICommSurrender 1,  teamSize   {teamSize}, battle.getTeamMemberRecord(): {record}");
        }

        BattleAct.setSideSurrender(
            battle, side, Alive, BattleAct.AFTER_SURRENDER_TRUE, BattleStatistics.CHEAT_REASON_NONE);
        return SUCCESS;
    }

    /// <summary>Who leaves early an alliance that still stands has fled.</summary>
    private static void checkFlee(Battle battle, BattleSide side, int teamSize)
    {
        List<BattleSide> allies = battle.Alliances[side.Alliance].Sides;
        // One ally without headquarters, or one that has already left, is enough for the departure
        // not to count as fleeing.
        bool haveHeadquarters = allies.TrueForAll(ally => ally.Hqs.Count > 0);
        bool haveStayed = allies.TrueForAll(
            ally => ally.Alive is not (BattleAlliance.ALIVE_SURRENDER or BattleAlliance.ALIVE_FLEE) && !ally.Flee);
        // The limit is exclusive: tick 5999 still counts as early, tick 6000 does not. The marks
        // are set beside Alive, so a side that surrenders can carry Flee as well.
        if (haveHeadquarters && haveStayed && battle.GlobalTick < EarlyTicks)
        {
            side.Flee = true;
            side.State = StateFled;
        }

        if (battle.Logger.DebugOn)
        {
            battle.Logger.debug(
                $"{side.ProfileId} AICommSurrender 0 ,  allHqSurvival:{haveHeadquarters},  allAliveOK:{haveStayed} ,  teamSize:{teamSize}");
        }
    }
}
