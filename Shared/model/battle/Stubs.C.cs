/*
 * Offers battle-wide calls of the static class BattleAct: cheating, checksums, win and loss
 * checks, surrender and results. The void methods return at once and leave their arguments
 * untouched, while those with a return type throw NotImplementedException when called. The methods
 * do not call one another and no fields are kept here, so the order of calls changes nothing. The
 * declaration is partial and merges with the BattleAct that holds the quest methods.
 */
using System.Text;
using com.stonecrow.common;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    public static void setCommandCheat(Battle battle, AIComm comm) { }
    public static void setSideCheat(Battle battle, BattleSide side, sbyte afterSurrender, sbyte cheatReason) { }
    public static void doCheat(Battle battle, BattleSide side, sbyte afterSurrender, sbyte cheatReason) { }
    public static void battleSets(Battle battle) { }
    /// <summary>
    /// The running crc is passed by value, so only the return value could carry a new one to the
    /// caller. The throw means none comes back, and crcTable is not read.
    /// </summary>
    public static int addToCRC(int[] crcTable, int crc, int value, int size) => throw new NotImplementedException();
    public static sbyte collectBooleanArray(bool[] booleanArray) => throw new NotImplementedException();
    /// <summary>
    /// Hands back no result, whereas calcCRC has an int return type and throws. Swapping one for
    /// the other in a caller turns a silent call into an exception.
    /// </summary>
    public static void calcCRCNew(Battle battle) { }
    public static AICommCRC tryInitCRC(Battle battle) => throw new NotImplementedException();
    public static int calcCRC(Battle battle) => throw new NotImplementedException();
    public static StringBuilder calcCRCStr(Battle battle) => throw new NotImplementedException();
    public static void validateCellSched(Battle battle) { }
    public static void checkWinConditions(Battle battle, sbyte afterSurrender) { }
    public static sbyte checkWinAlliance(Battle battle) => throw new NotImplementedException();
    public static void checkLossCondition(Battle battle, BattleAlliance al, Loss l) { }
    public static void checkLossToObCondition(Battle battle, BattleAlliance al, Loss l) { }
    public static sbyte checkAliveAlliance(Battle battle) => throw new NotImplementedException();
    public static bool isAllianceAlive(BattleAlliance al) => throw new NotImplementedException();
    public static void processWinTick(Battle battle) { }
    public static void processWinActions(Battle battle) { }
    public static void processSlowSurrenderWinActions(Battle battle) { }
    public static bool aiCommWinPVPActions(Battle battle) => throw new NotImplementedException();
    public static BattleAlliance getBotAllianceForWinButton(Battle battle) => throw new NotImplementedException();
    public static void setSideSurrender(Battle battle, BattleSide side, sbyte alive, sbyte afterSurrender, sbyte cheatReason) { }
    public static int getSlowSurrenderMinutes(Battle battle) => throw new NotImplementedException();
    public static void cancelBattle(Battle battle, BattleFinishReason reason) { }
    public static void setPvPBattleResults(Battle battle, PvPBattleResults points) { }
    public static void setPvEBattleResults(Battle battle, PvEBattleResults points) { }
    public static void calcBaseDistance(Battle battle) { }
    public static void calcActivity(Battle battle, int minutesLeft) { }
    public static void checkEvacuation(Battle battle) { }
}
