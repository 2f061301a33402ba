/*
 * Lets a sweeper find enemy mines and work on them one at a time. detectMines gathers them from
 * the mine hash into un.MinesDetected, and chooseMine claims the nearest; checkMineDetected later
 * tells whether it still lies there, and the clear methods release it. A claim is held on both
 * sides, in un.MineDetected and m.Detecting, which must be set and cleared together.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>A sweeper finds the enemy mines around it and goes for the nearest that is nobody's.</summary>
    public static void detectMines(Battle battle, Unit un)
    {
        BattleMap map = battle.Map;
        int radius = un.UnType.DemineRadius;
        // Mines were hashed with the same bucket function, so these bounds cover the square around
        // the sweeper; canDetect then narrows it by true distance.
        int bottom = UnitsAround.bucket(un.Y + radius, map.HashH);
        int right = UnitsAround.bucket(un.X + radius, map.HashW);
        for (int column = UnitsAround.bucket(un.X - radius, map.HashW); column <= right; column++)
        {
            for (int row = UnitsAround.bucket(un.Y - radius, map.HashH); row <= bottom; row++)
            {
                for (Mine m = battle.MineHash[row][column]; m != null; m = m.Next)
                {
                    if (canDetect(battle, un, m, radius))
                    {
                        un.MinesDetected.Add(m);
                        // Detected is only ever raised here, and only for the player's own
                        // alliance, as processMineVisibility lets the view show such mines.
                        m.Detected |= isOwnAlliance(battle, un.Alliance);
                    }
                }
            }
        }

        if (un.MineDetected == null)
        {
            chooseMine(battle, un);
        }
    }

    /// <summary>Whether the sweeper's mine is still there; otherwise it stops.</summary>
    public static bool checkMineDetected(Battle battle, Unit un)
    {
        // A sweeper without a mine passes too, as it has nothing to stop for.
        if (un.MineDetected == null || isLaid(battle, un.MineDetected))
        {
            return true;
        }

        clearMineDetected(battle, un);
        PathAct.cleanPath(battle, un, -1);
        // Its own cell becomes the target, so the sweeper stays where it is.
        setUnObjXY(battle, un, un.X, un.Y);
        return false;
    }

    /// <summary>The sweeper drops its mine.</summary>
    public static void clearMineDetected(Battle battle, Unit un)
    {
        Mine m = un.MineDetected;
        if (m != null)
        {
            // Once off the list, a mine that still lies there can be detected anew.
            un.MinesDetected.Remove(m);
            m.Detecting = null;
            un.MineDetected = null;
            un.TaskUntilTick = -1;
        }
    }

    public static void clearMineDetectingTask(Battle battle, Unit un)
    {
        // Emptying the list alone would leave m.Detecting set, and other sweepers would pass that
        // mine over for good.
        clearMineDetected(battle, un);
        un.MinesDetected.Clear();
        endTask(battle, un);
    }

    private static bool canDetect(Battle battle, Unit un, Mine m, int radius) =>
        m.Alliance != un.Alliance
        && canSweep(un, m)
        && FogAct.isSet(battle.Alliances[un.Alliance].Fog, m.X, m.Y)
        && CheckAndCalc.calcDistanceSight(battle.MiscData, un.X, un.Y, m.X, m.Y) <= radius
        && !un.MinesDetected.Contains(m);

    /// <summary>
    /// isSpared draws the same line between land and water, except that a claw at work sets off
    /// neither kind.
    /// </summary>
    private static bool canSweep(Unit un, Mine m) => un.UnType.Type switch
    {
        UnitType.UNIT_TYPE_FORTRESS or UnitType.UNIT_TYPE_CLAW => !isWaterMine(m.Type),
        UnitType.UNIT_TYPE_AMPHIBIAN => isWaterMine(m.Type),
        _ => false,
    };

    private static void chooseMine(Battle battle, Unit un)
    {
        Mine nearest = null;
        int least = int.MaxValue;
        int i = 0;
        while (i < un.MinesDetected.Count)
        {
            Mine m = un.MinesDetected[i];
            if (!isLaid(battle, m))
            {
                // The next mine moves into place i, so i must not advance: with entry 1 removed,
                // the former entry 2 is read at 1.
                un.MinesDetected.RemoveAt(i);
                continue;
            }

            int distance = CheckAndCalc.calcDistance(battle, (un.X - m.X) * 100, (un.Y - m.Y) * 100);
            // A mine that another sweeper has claimed stays on the list and can be chosen once it
            // is released.
            if (m.Detecting == null && distance < least)
            {
                nearest = m;
                least = distance;
            }

            i++;
        }

        if (nearest != null)
        {
            un.MineDetected = nearest;
            nearest.Detecting = un;
            setUnObjXY(battle, un, nearest.X, nearest.Y);
            PathAct.cleanPath(battle, un, -1);
        }
    }

    /// <summary>
    /// Compares the object itself, so a new mine on the same cell doesn't pass for the old one.
    /// </summary>
    private static bool isLaid(Battle battle, Mine m) => battle.Map.Cells[m.Y][m.X].Mine == m;
}
