/*
 * Adds quest, counter, goto sequence and markup calls to the static class BattleAct. The void
 * methods return without changing anything and those with a return type throw
 * NotImplementedException, so nothing handed to one method can be read back through another.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    public static void checkQuest(Battle battle, BattleAlliance al, BattleSide side, Quest q) { }
    public static sbyte checkQuestCondition(Battle battle, BattleAlliance al, int condition, int amount, QuestDynamics objects, GatherArea gather, int x, int y, Evacuation evacuation) => throw new NotImplementedException();
    public static void removeProgress(Battle battle, Quest q) { }
    public static void counterInc(Battle battle, Counter counter, int value) { }
    public static void counterSet(Battle battle, Counter counter, int value) { }
    public static bool gotoSequenceCheck(Battle battle, int id) => throw new NotImplementedException();
    /// <summary>
    /// Stores no id: after gotoSequenceAdd(battle, 7), a call of gotoSequenceCheck(battle, 7)
    /// throws just as it would without the add.
    /// </summary>
    public static void gotoSequenceAdd(Battle battle, int id) { }
    public static void gotoSequenceRemove(Battle battle, int id) { }
    public static GAIMarkupInfo getMarkupInfoCurr(Battle battle) => throw new NotImplementedException();
    public static Coordinate getLastMarkupCoord(Battle battle) => throw new NotImplementedException();
    public static Coordinate getCoordSaved(Battle battle, int coordCurr) => throw new NotImplementedException();
    public static void checkGatherArea(Battle battle, GatherArea gatherArea) { }
}
