/*
 * Gives Battle, BattleSide, BattleMap and BattleAlliance methods for set-up and snapshots whose
 * bodies are empty, so calling them in any order changes no state. The two lookups of BattleAct
 * throw NotImplementedException instead.
 */
namespace com.stonecrow.vyr.entities.battle;

public sealed partial class Battle
{
    public void init() { }
    public void initSnapshot() { }
    public void cleanCRCForSnapshotSend() { }
    public void calcFogGenerating() { }
    public void battleSideJoined(int id) { }
}

public sealed partial class BattleSide
{
    /// <summary>
    /// Both values of fullInit have the same effect: fields keep what they held before the call.
    /// </summary>
    public void init(bool fullInit) { }
    public void tuning(Battle battle) { }
    public void initRedeployBoostAmounts(Battle battle) { }
    public void initSnapshot(Battle battle) { }
    public void postInitSnapshot(Battle battle) { }
    public void initStats() { }
}

public sealed partial class BattleMap
{
    public void init(Battle battle) { }
    public void closeEdgeCrosscells() { }
    public void initSnapshot(Battle battle) { }
}

public sealed partial class BattleAlliance
{
    public void initSnapshot(Battle battle) { }
}

public static partial class BattleAct
{
    public static T getEntity<T>(Battle battle, OrderedDictionary<int, T> map, int typeId, BattleSide side) where T : Prototype => throw new NotImplementedException();
    /// <summary>
    /// Throws just as getEntity does, so an unknown typeId does not yield null.
    /// </summary>
    public static T getEntityOrNull<T>(Battle battle, OrderedDictionary<int, T> map, int typeId, BattleSide side) where T : Prototype => throw new NotImplementedException();
}
