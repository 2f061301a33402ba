/*
 * Logs how a client's digest data differs from the own data of the same tick, then takes the side
 * out of the battle if that is still undecided.
 */
using com.stonecrow.vyr.entities.battle.descriptions;
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>What a client made a digest from. It is compared for the log, and the side leaves the battle.</summary>
public partial class AICommCRCAnswer : AIComm
{
    public override int Type => 5704;
    public override bool ToBeCalculated => false;

    public CRCInfo CrcInfo { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        // Data that is missing, or for a tick no longer kept, affects only the log; the side
        // leaves all the same.
        if (CrcInfo != null)
        {
            CRCInfo own = BattleAct.findDigest(battle, CrcInfo.Tick);
            battle.Logger.error(own == null ? "Not found!" : DigestReport.create(side, own, CrcInfo));
        }

        // Once a winner is known, the side stays active and no loss is announced.
        if (battle.WinAlliance == Battle.WIN_ALLIANCE_UNKNOWN)
        {
            side.Active = false;
            var results = new PvPBattleResults();
            BattleAct.setPvPBattleResults(battle, results);
            battle.CommandAdd.addCommandSideLoss(side, results);
        }

        return SUCCESS;
    }
}
