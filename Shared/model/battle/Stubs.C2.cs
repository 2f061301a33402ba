/*
 * Groups the calls for flags, check points and bonus chests on the map, plus the troop and rally
 * point part of SideAct. The void methods have empty bodies and return normally. The three create
 * methods, getCapturingSide and the two flag jump methods throw NotImplementedException instead.
 * No map object therefore comes out of a create call, and the visibility, search and capture calls
 * can run in any order without effect.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class FlagAct
{
    /// <summary>
    /// Twelve int parameters follow sight, so two swapped values among them still compile; named
    /// arguments guard against that. The throw happens after the caller has evaluated its
    /// arguments, so side effects in those expressions still take place.
    /// </summary>
    public static Flag createFlag(Battle battle, int x, int y, int bonus, sbyte sight, int cp, int xp, int attack, int train, int constr, int title, int hint, int nameId, int modelId, int time, int takenRadius, int bonusRadius) => throw new NotImplementedException();

    public static void processFlags(Battle battle)
    {
    }

    /// <summary>
    /// Returns without asking getCapturingSide, so the exception of that method does not surface
    /// here, and without handing the flag on to captureFlag.
    /// </summary>
    public static void processCapture(Battle battle, Flag flag)
    {
    }

    public static BattleSide getCapturingSide(Battle battle, Flag flag) => throw new NotImplementedException();

    public static void captureFlag(Battle battle, Flag flag, BattleSide side)
    {
    }

    public static void attackBonusAlliance(Battle battle, BattleAlliance alliance)
    {
    }

    public static void attackBonusUnit(Battle battle, Unit un, bool checkVisible)
    {
    }

    public static void checkFlagsAreaVisible(Battle battle, BattleAlliance alliance)
    {
    }

    public static void processFlagsVisible(Battle battle)
    {
    }

    public static int captureFlagJump(Battle battle, BattleSide side, GAICommandFlagJump jump) => throw new NotImplementedException();

    public static int processFlagJump(Battle battle, BattleSide side, GAICommandFlagJump jump, int jumpTick) => throw new NotImplementedException();
}

public static partial class CheckPointAct
{
    public static CheckPoint createCheckPoint(Battle battle, int x, int y, sbyte type, sbyte model, sbyte occupation, int time, sbyte baseNo, sbyte unState, OrderedDictionary<int, int> jumps) => throw new NotImplementedException();

    public static void processCheckPointVisible(Battle battle)
    {
    }

    public static void searchCheckPoints(Battle battle)
    {
    }

    public static void foundCheckPoint(Battle battle, CheckPoint point, Unit un)
    {
    }

    public static void captureCheckPoints(Battle battle)
    {
    }

    public static void activateCheckPoint(Battle battle, CheckPoint point, BattleSide side)
    {
    }

    public static void removeCheckPoint(Battle battle, CheckPoint point, BattleSide side)
    {
    }
}

public static partial class BonusChestAct
{
    public static BonusChest createBonusChest(Battle battle, int x, int y, sbyte type, sbyte model, sbyte occupation, int amount) => throw new NotImplementedException();

    public static void processChestsVisible(Battle battle)
    {
    }

    public static void searchChests(Battle battle)
    {
    }

    public static void foundChest(Battle battle, BonusChest chest, Unit un)
    {
    }

    public static void captureChests(Battle battle)
    {
    }

    public static void activateChest(Battle battle, BonusChest chest, BattleSide side, bool isAuto)
    {
    }

    public static void clearChestsArea(Battle battle, int x, int y, int w, int h)
    {
    }

    public static void removeChest(Battle battle, BonusChest chest, BattleSide side, bool isAuto)
    {
    }
}

public static partial class SideAct
{
    public static void dropTroopCute(Battle battle, BattleSide side)
    {
    }

    public static void dropTroopFast(Battle battle, BattleSide side, TroopCute t)
    {
    }

    public static void droppedUnitToPicks(Battle battle, Unit un, TroopCute t)
    {
    }

    public static void cuteUnitToCaravan(Battle battle, Unit un, GAIAttackInfo a)
    {
    }

    public static void cuteEnded(Battle battle, BattleSide side, TroopCute t)
    {
    }

    /// <summary>
    /// Takes x and y as short, where the other coordinate parameters in this file are int. An int
    /// variable needs an explicit cast, and an unchecked cast turns 40000 into -25536.
    /// </summary>
    public static void calcRallyPoint(Battle battle, BattleSide side, Building bu, short x, short y)
    {
    }
}
