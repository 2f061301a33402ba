using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

public static partial class CheckAndCalc
{
    /// <summary>Whether the straight line between two objects stays on water.</summary>
    public static bool traceTarget(Battle battle, Dynamic subj, Dynamic obj)
    {
        BattleMap map = battle.Map;
        Offset from = objectPoint(subj);
        Offset to = objectPoint(obj);
        int dx = to.X - from.X;
        int dy = to.Y - from.Y;
        int samples = calcDistance(battle, dx, dy) / 100 + 1;
        for (int k = 0; k < samples; k++)
        {
            int px = from.X + dx * k / samples;
            int py = from.Y + dy * k / samples;
            int x = (px + 50) / 100;
            int y = (py + 50) / 100;
            if (!isWater(map, x, y)
                && !traceShoreCellPrecisely(battle, map.Cells, x, y, px - 100 * x, py - 100 * y, false))
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>
    /// Whether a point of a shore cell counts as water: it has to lie towards a corner between
    /// two neighbours that are water.
    /// </summary>
    /// <param name="dx">The offset of the point from the centre of the cell.</param>
    /// <param name="generously">Half of the cell counts instead of a corner of it.</param>
    public static bool traceShoreCellPrecisely(
        Battle battle, BattleCell[][] cells, int x, int y, int dx, int dy, bool generously)
    {
        BattleMap map = battle.Map;
        bool left = isWater(map, x - 1, y);
        bool right = isWater(map, x + 1, y);
        bool up = isWater(map, x, y - 1);
        bool down = isWater(map, x, y + 1);
        if (generously)
        {
            return (left && down && dy > dx) || (right && up && dy < dx)
                || (right && down && dy > -dx) || (left && up && dy < -dx);
        }

        return (left && down && (dy > 2 * dx + 50 || dy > dx / 2 + 25))
            || (right && down && (dy > 50 - 2 * dx || dy > -dx / 2 + 25))
            || (right && up && (dy < 2 * dx - 50 || dy < dx / 2 - 25))
            || (left && up && (dy < -2 * dx - 50 || dy < -dx / 2 - 25));
    }
}
