/*
 * Uncovers and covers cells in fog layers, which are bit maps with 32 cells of a row in each int.
 * Discs, rectangles and lines are all cut into horizontal runs for clearRun; discs take their
 * widths from the table that initFogLines must have filled beforehand. Uncovering is limited by
 * the hill or water layer of the viewer, covering is not. Openers are timed views for an alliance:
 * lookThroughOpeners draws them, processFogOpeners removes them, and FogClear counts the openings
 * of the whole map.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class FogAct
{
    /// <summary>Prepares the widths of discs of every radius, row by row from the centre.</summary>
    public static void initFogLines(Battle battle)
    {
        battle.FogLines = new sbyte[Battle.FOG_LINES_MAX + 1][];
        for (int radius = 0; radius <= Battle.FOG_LINES_MAX; radius++)
        {
            battle.FogLines[radius] = new sbyte[radius + 1];
        }

        for (int j = 0; j <= Battle.FOG_LINES_MAX; j++)
        {
            int bound = Battle.FOG_LINES_MAX + 1;
            for (int n = Battle.FOG_LINES_MAX; n >= 0; n--)
            {
                // Measured at ten times the scale so that adding 5 rounds to the nearest whole
                // cell.
                int distance = (CheckAndCalc.calcDistance(battle, 10 * j, 10 * n) + 5) / 10;
                if (distance > Battle.FOG_LINES_MAX)
                {
                    continue;
                }

                // n falls, so each radius gets the widest half-row that fits it. If n = 3 lies at
                // distance 4 and n = 2 at distance 3, radius 3 gets the width 5. A width has to
                // fit an sbyte, which limits FOG_LINES_MAX to 63.
                for (int radius = bound - 1; radius >= distance; radius--)
                {
                    battle.FogLines[radius][j] = (sbyte)(2 * n + 1);
                }

                bound = distance;
            }
        }
    }

    /// <summary>
    /// Does no bounds check; the cell must lie on the map.
    /// </summary>
    public static bool isSet(int[][] layer, int x, int y) => ((layer[x >> 5][y] >> x) & 1) != 0;

    /// <summary>A disc of cells as seen from its centre.</summary>
    /// <param name="height">The level of the viewer.</param>
    /// <param name="subwater">The viewer is submerged.</param>
    /// <param name="isClearing">Uncovers cells; else covers them again.</param>
    public static void clearFogArea(
        Battle battle, int[][] fog, sbyte height, int initX, int initY, int radius, bool subwater, bool isClearing)
    {
        if (radius < 0)
        {
            return;
        }

        if (radius > Battle.FOG_LINES_MAX)
        {
            radius = Battle.FOG_LINES_MAX;
        }

        BattleMap map = battle.Map;
        // A viewer below the top level sees cells up to its own level; one at the top gets null,
        // which means no limit. A submerged viewer uses the entry at HeightMax, which exists only
        // if the map has water.
        int[][] hills = visibleHills(map, height, subwater);
        sbyte[] widths = battle.FogLines[radius];
        int from = initY - radius < 0 ? 0 : initY - radius;
        int to = initY + radius >= map.MapH ? map.MapH - 1 : initY + radius;
        for (int y = from; y <= to; y++)
        {
            int width = widths[IntMath.Abs(y - initY)];
            // The width is odd, so the run is centred: width 5 around x 10 covers 8 to 12.
            clearRun(fog, hills, initX - width / 2, y, width, isClearing);
        }
    }

    public static void clearFogRect(
        Battle battle, int[][] fog, sbyte height, int x, int y, int w, int h, bool isClearing)
    {
        BattleMap map = battle.Map;
        int[][] hills = visibleHills(map, height, false);
        // The end is taken from the unclamped y, so a part above the map is cut off, not shifted:
        // y -2 with h 5 gives rows 0 to 2.
        int to = y + h > map.MapH ? map.MapH : y + h;
        for (int row = y < 0 ? 0 : y; row < to; row++)
        {
            clearRun(fog, hills, x, row, w, isClearing);
        }
    }

    public static void clearFogLine(
        Battle battle, BattleMap map, int[][] fog, sbyte height, int initX, int initY, int length, bool subwater,
        bool isClearing) =>
        clearRun(fog, visibleHills(map, height, subwater), initX, initY, length, isClearing);

    /// <summary>Lets an alliance see the whole map until the opening is taken back.</summary>
    public static void clearAllianceFogCompletely(Battle battle, BattleAlliance alliance)
    {
        // A count and not a flag, so that overlapping openings each have to be taken back before
        // it returns to 0.
        alliance.FogClear++;
        fill(alliance.Fog, -1);
        fill(alliance.Dark, -1);
    }

    /// <summary>Ends the openings whose time is over.</summary>
    public static void processFogOpeners(Battle battle)
    {
        // Runs backwards because RemoveAt moves the later entries down.
        for (int i = battle.FogOpeners.Count - 1; i >= 0; i--)
        {
            FogOpener opener = battle.FogOpeners[i];
            // A tick of 0 or less never runs out. An opener with tick 50 still holds at 50 and
            // goes at 51.
            if (opener.Tick <= 0 || opener.Tick >= battle.GlobalTick)
            {
                continue;
            }

            battle.FogOpeners.RemoveAt(i);
            if (opener.Wholemap)
            {
                // Lowers just the count; the bits already set in Fog and Dark are not touched
                // here.
                battle.Alliances[opener.Alliance].FogClear--;
            }
        }
    }

    private static void lookThroughOpeners(Battle battle)
    {
        // At the highest level no hill hides anything, so an opener shows its whole area.
        sbyte height = battle.Map.HeightMax;
        foreach (FogOpener opener in battle.FogOpeners)
        {
            BattleAlliance alliance = battle.Alliances[opener.Alliance];
            if (alliance.FogClear != 0)
            {
                continue;
            }

            // Without a height the opener is a disc, and W is its radius.
            if (opener.H < 1)
            {
                clearFogArea(battle, alliance.Fog, height, opener.X, opener.Y, opener.W, false, true);
            }
            else
            {
                clearFogRect(battle, alliance.Fog, height, opener.X, opener.Y, opener.W, opener.H, true);
            }
        }
    }

    /// <summary>The cells that a viewer may see at all; absent when nothing hides any.</summary>
    private static int[][] visibleHills(BattleMap map, sbyte height, bool subwater) =>
        subwater ? map.HillMask[map.HeightMax] : height < map.HeightMax ? map.HillMask[height] : null;

    private static void clearRun(int[][] fog, int[][] hills, int x, int y, int length, bool isClearing)
    {
        // Cuts off the part left of the map: x -2 with length 5 becomes x 0 with length 3. The row
        // y is not checked, so callers must keep it on the map.
        if (x < 0)
        {
            length += x;
            x = 0;
        }

        if (length < 1)
        {
            return;
        }

        int end = x + length - 1;
        int last = end >> 5;
        for (int column = x >> 5; column <= last && column < fog.Length; column++)
        {
            int bits = -1;
            if (column == x >> 5)
            {
                bits <<= x;
            }

            if (column == last)
            {
                // Keeps the bits up to the end of the run. For x 30 and length 5 the end is 34:
                // column 0 gets bits 30 and 31, column 1 gets the mask 7.
                bits &= (int)(uint.MaxValue >> (31 - (end & 31)));
            }

            if (!isClearing)
            {
                // A bit doesn't count its viewers, so covering also hides cells that another
                // viewer had uncovered.
                fog[column][y] &= ~bits;
            }
            else if (hills == null)
            {
                fog[column][y] |= bits;
            }
            else
            {
                fog[column][y] |= bits & hills[column][y];
            }
        }
    }

    private static void fill(int[][] layer, int bits)
    {
        foreach (int[] column in layer)
        {
            Array.Fill(column, bits);
        }
    }
}
