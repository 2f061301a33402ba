/*
 * Compares a client's digest of a tick with the one that this battle keeps for it. On a match
 * execute moves the side's TickCrcValidated on; on a difference accuse logs both values and marks
 * the side. The order returns SUCCESS in both cases, since the outcome lies in the side and the
 * battle, not in the result code.
 */
using com.stonecrow.vyr.entities.battle.descriptions;
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>The digest that a client made of a tick. Everybody marks a side whose digest isn't the own one.</summary>
public partial class AICommCRC : AIComm
{
    public override int Type => 5701;
    public override bool ToBeCalculated => false;

    public int CrcEconomic { get; set; }
    public int CrcTactic { get; set; }
    public int Tick { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        // A side that is already marked as a cheat is neither validated nor accused again.
        if (side.Alive == BattleAlliance.ALIVE_CHEAT || side.Surrender == BattleAlliance.ALIVE_CHEAT)
        {
            return SUCCESS;
        }

        CRCInfo own = BattleAct.findDigest(battle, Tick);
        // Without an own digest the tick passes only if it is older than all kept ones. If it
        // isn't, neither branch runs and the side stays as it was. An order that failed by
        // serialization passes without a comparison.
        if (FailedBySerialization || (own == null ? isForgotten(battle) : agrees(battle, own)))
        {
            // Tick 100 with an interval of 20 gives 121, one past the next digest.
            side.TickCrcValidated = Tick + battle.CrcCalcInterval + 1;
        }
        else if (own != null)
        {
            accuse(battle, side, own);
        }

        return SUCCESS;
    }

    /// <summary>Whether the tick is older than all digests that are kept.</summary>
    private bool isForgotten(Battle battle) => Array.TrueForAll(battle.Crcs, digest => Tick < digest.Tick);

    /// <summary>
    /// Both halves must match the own digest, or both must equal BotCrc, which counts only when it
    /// isn't zero.
    /// </summary>
    private bool agrees(Battle battle, CRCInfo own) =>
        (own.CrcEconomic == CrcEconomic && own.CrcTactic == CrcTactic)
        || (battle.BotCrc != 0 && CrcEconomic == battle.BotCrc && CrcTactic == battle.BotCrc);

    private void accuse(Battle battle, BattleSide side, CRCInfo own)
    {
        battle.Logger.error(
            $"BattleCheat: CRC validation for side id={side.Id}({side.ProfileId}) on tick {Tick}"
            + $", ec {DigestReport.compare(own.CrcEconomic, CrcEconomic)}, tac {DigestReport.compare(own.CrcTactic, CrcTactic)}"
            + $". Battle id = {battle.Id}",
            "BattleCheat");
        BattleAct.setSideCheat(battle, side, BattleAct.AFTER_SURRENDER_CRC_CHEAT, BattleStatistics.CHEAT_REASON_CRC);
        battle.CrcCheatSide = SideId;
        battle.CrcCheatTick = Tick;
    }
}
