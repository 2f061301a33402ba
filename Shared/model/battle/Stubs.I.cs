/*
 * Rounds off UnitAct with mines, unit tasks, transport loading, mine laying and implosion. The
 * void methods return without touching hash, task or set, and the bool methods throw
 * NotImplementedException. The try, check and clear methods of a topic are not linked, so a caller
 * that wants a check has to call it itself and deal with its exception.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    public static void addMineToHash(Battle battle, Mine m) { }
    public static void eraseMineFromHash(Battle battle, Mine m) { }
    /// <summary>
    /// The parameter is called mine here but m in addMineToHash and eraseMineFromHash, which
    /// matters to calls with named arguments. Removing a mine does not call eraseMineFromHash.
    /// </summary>
    public static void removeMine(Battle battle, Mine mine) { }
    public static void damageMine(Battle battle, Mine m, Bullet b, int perc) { }
    public static void explode(Battle battle, Unit un, Mine m) { }
    public static bool verifyMineDetonation(Battle battle, Unit un, Mine m) => throw new NotImplementedException();
    public static void checkClosestMineForDetonation(Battle battle, Unit un) { }
    public static void detectMines(Battle battle, Unit un) { }
    public static bool checkMineDetected(Battle battle, Unit un) => throw new NotImplementedException();
    public static void clearMineDetected(Battle battle, Unit un) { }
    public static void clearMineDetectingTask(Battle battle, Unit un) { }
    public static void setUnTask(Battle battle, Unit un, sbyte task) { }
    public static void clearTask(Battle battle, Unit un) { }
    public static void setLoadingTask(Battle battle, Unit un, Unit carrier, short x, short y) { }
    public static void clearLoadingTask(Battle battle, Unit un) { }
    public static void setTransportLoadTask(Battle battle, Unit un) { }
    public static void setTransportUnLoadTask(Battle battle, Unit un) { }
    public static void clearTransportLoadTask(Battle battle, Unit un) { }
    public static void clearTransportUnLoadTask(Battle battle, Unit un) { }
    public static void setUnitsLoading(Battle battle, Unit transporter) { }
    /// <summary>
    /// Does not loop over units or call loadUnit, so it returns quietly while loadUnit throws for a
    /// single unit.
    /// </summary>
    public static void loadUnits(Battle battle, Unit transporter) { }
    public static bool loadUnit(Battle battle, Unit transporter, Unit un) => throw new NotImplementedException();
    public static void unloadUnits(Battle battle, Unit transporter) { }
    /// <summary>
    /// Returns without consulting checkMineLaying or isMineLayingSetsFull, both of which throw;
    /// tryToImplode likewise leaves checkImplosion uncalled.
    /// </summary>
    public static void tryToLayMine(Battle battle, Unit un) { }
    public static bool checkMineLaying(Battle battle, Unit un) => throw new NotImplementedException();
    public static void clearMineLayingCurr(Battle battle, Unit un) { }
    public static void clearMineLayingTask(Battle battle, Unit un) { }
    public static bool isMineLayingSetsFull(Battle battle, Unit un) => throw new NotImplementedException();
    /// <summary>
    /// The set keeps its entries, so a loop that waits for it to become empty by calling this
    /// method would not end.
    /// </summary>
    public static void removeMineLayingFromSet(Battle battle, BattleSide side, MineLayingSet set, MineLaying lay) { }
    public static void removeMinesFromLayingSet(Battle battle, BattleSide side, MineLayingSet set) { }
    public static void tryToImplode(Battle battle, Unit un) { }
    public static bool checkImplosion(Battle battle, Unit un) => throw new NotImplementedException();
    public static void clearImplosionTask(Battle battle, Unit un) { }
    public static void removeImplosionFromSet(Battle battle, BattleSide side, ImplosionSet set, Building bu) { }
}
