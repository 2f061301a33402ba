/*
 * Gives a battle its entry points for behavior trees and their blackboards. The void methods
 * change nothing, and those that would create a blackboard, a shared integer or a name throw
 * NotImplementedException.
 */
using com.stonecrow.vyr.entities.bt;
using com.stonecrow.vyr.entities.bt.variable;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BehaviorAct
{
    public static BlackBoard createBlackBoard(Battle battle, BattleSide side) => throw new NotImplementedException();

    public static SharedInt createDynamicSharedInt(Battle battle, string name, int value) => throw new NotImplementedException();

    public static void initBlackBoard(Battle battle, BattleSide side, BlackBoard board)
    {
    }

    public static void addGAICommand(OrderedDictionary<int, List<GAICommand>> configs, GAICommand c)
    {
    }

    public static string getVariableName(string prefix, int n) => throw new NotImplementedException();

    /// <summary>
    /// Returns without calling processBehavior, so no tree is advanced from here.
    /// </summary>
    public static void process(Battle battle)
    {
    }

    public static void processBehavior(BehaviorTree tree)
    {
    }

    public static void activateCheckPoint(Battle battle, CheckPoint point, BattleSide side)
    {
    }
}
