namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// The buildings of all other alliances in a rectangle of buckets: rows outer, columns inner, each bucket from its head.
/// </summary>
public struct EnemyBuildings(Battle battle, int alliance, int left, int bottom, int right, int top)
{
    private readonly Building[][] hash = battle.Alliances[alliance].HashBuEnemy;
    private int column = left - 1;
    private int row = bottom;
    private Building next;

    public Building Current { get; private set; }

    /// <summary>Those in the bucket of a cell and the eight around it.</summary>
    public static EnemyBuildings inNextBuckets(Battle battle, int alliance, int x, int y)
    {
        BattleMap map = battle.Map;
        return new EnemyBuildings(
            battle, alliance, UnitsAround.previousBucket(x, map.HashW), UnitsAround.previousBucket(y, map.HashH),
            UnitsAround.nextBucket(x, map.HashW), UnitsAround.nextBucket(y, map.HashH));
    }

    public readonly EnemyBuildings GetEnumerator() => this;

    public bool MoveNext()
    {
        while (next == null)
        {
            if (++column > right)
            {
                column = left;
                row++;
            }

            if (row > top || left > right)
            {
                return false;
            }

            next = hash[row][column];
        }

        Current = next;
        next = next.Next[alliance];
        return true;
    }
}
