/*
 * Marks the alliance chosen by getBotAllianceForWinButton as surrendered and then has the win
 * conditions checked. That check comes last, when the states, the reason and the objectives are
 * already set. Without such an alliance nothing changes.
 */
using com.stonecrow.common;
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Lets the computer players give up.</summary>
public partial class AICommWinPVE : AIComm
{
    private const int PlayerSide = 1;

    public override int Type => 5561;
    public override bool ToBeCalculated => false;

    public override short execute(Battle battle)
    {
        BattleAlliance bots = BattleAct.getBotAllianceForWinButton(battle);
        if (bots == null)
        {
            return SUCCESS;
        }

        bots.Alive = BattleAlliance.ALIVE_SURRENDER;
        foreach (BattleSide side in bots.Sides)
        {
            // A side that is out for another reason keeps its state.
            if (side.Alive == BattleAlliance.ALIVE_OK)
            {
                side.Alive = BattleAlliance.ALIVE_SURRENDER;
            }
        }

        battle.Points.Reason = BattleFinishReason.WinButton;
        // The player's objectives count as fulfilled before the check.
        if (battle.Pve && battle.Sides.TryGetValue(PlayerSide, out BattleSide player))
        {
            player.ObjectivesCount = player.ObjectivesCountIdeal;
            player.Objectives = player.ObjectivesIdeal ?? [];
        }

        BattleAct.checkWinConditions(battle, BattleAct.AFTER_SURRENDER_TRUE);
        return SUCCESS;
    }
}
