/*
 * Picks targets for a battle unit by walking a rectangle of hash buckets, each a linked list
 * threaded through Next[alliance]. findEnemyInHash wraps its arguments in a WeaponSearch for
 * findBest, which filters the candidates, measures and ranks them through that struct and lets
 * BestTarget keep the winner. With area cover, tryAreaScore adds a score from the life in the
 * surrounding cells. Buildings take a separate path that compares squared distance alone. The
 * bucket bounds are inclusive and not clamped here, so they must already lie inside the hash.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class CheckAndCalc
{
    /// <summary>The best visible enemy unit in a rectangle of buckets, see <see cref="BestTarget"/>. Distances are squared.</summary>
    /// <param name="un">The searcher whose weapon pos (from 1) must be able to turn there; may be absent.</param>
    public static Unit findEnemyInHash(
        Battle battle, int unX, int unY, int radius, int minRadius, sbyte[] priority, sbyte alliance,
        int hx1, int hy1, int hx2, int hy2, Unit un, int pos, sbyte aiming, bool areaCover) =>
        findBest(battle, new WeaponSearch(battle, unX, unY, priority, un, pos), radius, minRadius, alliance, hx1, hy1, hx2, hy2, aiming, areaCover);

    /// <summary>The walk through the buckets that all searches for an enemy unit share.</summary>
    internal static Unit findBest<TSearch>(
        Battle battle, TSearch search, int radius, int minRadius, sbyte alliance, int hx1, int hy1, int hx2, int hy2, sbyte aiming, bool areaCover)
        where TSearch : struct, IEnemySearch
    {
        Unit[][] hash = battle.Alliances[alliance].HashUnEnemy;
        var best = new BestTarget(radius, minRadius, areaCover);
        for (int hy = hy1; hy <= hy2; hy++)
        {
            Unit[] row = hash[hy];
            for (int hx = hx1; hx <= hx2; hx++)
            {
                for (Unit enemy = row[hx]; enemy != null; enemy = enemy.Next[alliance])
                {
                    // Bit n of aiming admits occupation n: with aiming 5 (bits 0 and 2),
                    // occupations 0 and 2 pass and occupation 1 is skipped.
                    if (enemy.Life <= 0 || ((aiming >> enemy.Occupation) & 1) == 0 || !enemy.Visible[alliance])
                    {
                        continue;
                    }

                    int distance = search.distanceTo(enemy);
                    if (best.isOutOfReach(distance))
                    {
                        continue;
                    }

                    int rank = search.rankOf(enemy);
                    // Without area cover, or closer than minRadius, the candidate carries the
                    // best's own score, so the score makes no difference between the two.
                    int score = best.Score;
                    if (areaCover && distance >= minRadius && !tryAreaScore(battle, enemy, alliance, out score))
                    {
                        continue;
                    }

                    // The weapon check comes last, so it runs just for a candidate that would
                    // otherwise win; one that fails it leaves the best unchanged.
                    if (best.isBeatenBy(enemy, rank, score, distance) && search.reaches(enemy))
                    {
                        best.take(enemy, rank, score, distance);
                    }
                }
            }
        }

        return best.Unit;
    }

    /// <summary>The nearest visible enemy building in a rectangle of buckets; on a tie the first found stays.</summary>
    public static Building findEnemyBuInHash(
        Battle battle, int unXm, int unYm, int unX, int unY, int radius, sbyte alliance,
        int hx1, int hy1, int hx2, int hy2, Unit un, int pos, sbyte aiming)
    {
        Building[][] hash = battle.Alliances[alliance].HashBuEnemy;
        Building best = null;
        // One more than the squared radius, so that the strict comparison below still admits a
        // building at exactly the radius.
        int bestDistance = radius + 1;
        for (int hy = hy1; hy <= hy2; hy++)
        {
            Building[] row = hash[hy];
            for (int hx = hx1; hx <= hx2; hx++)
            {
                for (Building enemy = row[hx]; enemy != null; enemy = enemy.Next[alliance])
                {
                    if (enemy.Life < 1 || enemy.Visible[alliance] == 0 || ((aiming >> buildingOccupation(enemy)) & 1) == 0)
                    {
                        continue;
                    }

                    // The cell is chosen from the searcher's cell (unXm, unYm), but the distance
                    // runs from its logic point (unX, unY); hence the factor 100, which turns a
                    // cell index into its centre.
                    Offset cell = nearestCell(enemy, unXm, unYm);
                    int distance = squared(100 * cell.X - unX, 100 * cell.Y - unY);
                    if (distance < bestDistance && (un == null || UnitAct.verifyWeaponOrient(battle, un, pos, enemy)))
                    {
                        best = enemy;
                        bestDistance = distance;
                    }
                }
            }
        }

        return best;
    }

    /// <summary>Weighs the life around a target; false when friends would suffer more than twice as much as enemies.</summary>
    internal static bool tryAreaScore(Battle battle, Unit target, sbyte alliance, out int score)
    {
        BattleMap map = battle.Map;
        int own = 0;
        int foe = 0;
        for (int x = target.X - 1; x <= target.X + 1; x++)
        {
            for (int y = target.Y - 1; y <= target.Y + 1; y++)
            {
                if (!isInside(map, x, y))
                {
                    continue;
                }

                BattleCell cell = map.Cells[y][x];
                addLife(cell, alliance, ref own, ref foe);
                // The corner of a cell lies towards +x and +y, so the cells from X - 1 to X and Y
                // - 1 to Y hold exactly the four corners of the target's cell.
                if (battle.FeaturesForPathfinding && x <= target.X && y <= target.Y)
                {
                    addLife(cell.Crosscell, alliance, ref own, ref foe);
                }
            }
        }

        // Own life weighs double in the score, yet the veto is looser: foe 100 and own 200 give
        // -300 and still pass, while own 201 is refused.
        score = foe - 2 * own;
        return 2 * foe >= own;
    }

    private static void addLife(BattleCellBasic cell, sbyte alliance, ref int own, ref int foe)
    {
        // An empty place, a building or a dead unit adds nothing to either side.
        if (cell.Dynamic is not Unit { Life: > 0 } un)
        {
            return;
        }

        if (un.Alliance == alliance)
        {
            own += un.Life;
        }
        else
        {
            foe += un.Life;
        }
    }

    /// <summary>
    /// The cast turns a negative index into a huge number, so one comparison per axis checks both
    /// bounds: -1 becomes 4294967295 and fails.
    /// </summary>
    internal static bool isInside(BattleMap map, int x, int y) => (uint)x < (uint)map.MapW && (uint)y < (uint)map.MapH;

    /// <summary>
    /// A place off the map is not water; testing that first also protects the array access.
    /// </summary>
    internal static bool isWater(BattleMap map, int x, int y) =>
        isInside(map, x, y) && map.Cells[y][x].Pass == BattleCell.PASS_WATER;

    /// <summary>
    /// Being a struct, it meets the constraint of findBest and is called there without boxing. The
    /// priority table must have an entry for every armor type that can be met.
    /// </summary>
    private readonly struct WeaponSearch(Battle battle, int x, int y, sbyte[] priority, Unit un, int pos) : IEnemySearch
    {
        public int distanceTo(Unit enemy) => squared(enemy.XLogic - x, enemy.YLogic - y);

        public int rankOf(Unit enemy) => priority[enemy.stateType().ArmorType];

        /// <summary>
        /// Without a searcher there is no weapon to turn, so every direction counts as reachable.
        /// </summary>
        public bool reaches(Unit enemy) => un == null || UnitAct.verifyWeaponOrient(battle, un, pos, enemy);
    }
}

/// <summary>What sets one search for an enemy unit apart from another.</summary>
internal interface IEnemySearch
{
    /// <summary>
    /// Must use the same squared scale as the radius and minRadius given to findBest, which
    /// compares them directly.
    /// </summary>
    int distanceTo(Unit enemy);

    int rankOf(Unit enemy);

    bool reaches(Unit enemy);
}
