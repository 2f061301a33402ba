using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>
/// Goes into the next digests together with the tick in which it arrives, so a client that misses one is found out.
/// </summary>
public partial class AICommSyncTest : AIComm
{
    public override int Type => 5706;
    public override bool ToBeCalculated => false;

    public int Value { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        int crc = BattleAct.addToCRC(battle.CrcTable, side.SyncTestCRC, Value, 4);
        side.SyncTestCRC = BattleAct.addToCRC(battle.CrcTable, crc, battle.GlobalTick, 4);
        return SUCCESS;
    }
}
