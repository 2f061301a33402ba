namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// The units in all buckets that a square of cells touches: rows outer, columns inner, each bucket from its
/// head. The next unit is known before one is handed out, so that one may leave its bucket meanwhile.
/// </summary>
public struct UnitsAround
{
    private readonly Unit[][] hash;
    private readonly int alliance;
    private readonly int left;
    private readonly int right;
    private readonly int bottom;
    private int column;
    private int row;
    private Unit next;

    private UnitsAround(BattleMap map, Unit[][] hash, int alliance, int x, int y, int margin)
    {
        this.hash = hash;
        this.alliance = alliance;
        left = bucket(x - margin, map.HashW);
        right = bucket(x + margin, map.HashW);
        bottom = bucket(y + margin, map.HashH);
        row = bucket(y - margin, map.HashH);
        column = left - 1;
    }

    private UnitsAround(BattleMap map, Unit[][] hash, int alliance, int x, int y)
    {
        this.hash = hash;
        this.alliance = alliance;
        left = previousBucket(x, map.HashW);
        right = nextBucket(x, map.HashW);
        bottom = nextBucket(y, map.HashH);
        row = previousBucket(y, map.HashH);
        column = left - 1;
    }

    public Unit Current { get; private set; }

    /// <summary>The units of the alliance.</summary>
    public static UnitsAround own(Battle battle, int alliance, int x, int y, int margin) =>
        new(battle.Map, battle.Alliances[alliance].HashUnOwn, alliance, x, y, margin);

    /// <summary>The units of all other alliances.</summary>
    public static UnitsAround enemies(Battle battle, int alliance, int x, int y, int margin) =>
        new(battle.Map, battle.Alliances[alliance].HashUnEnemy, alliance, x, y, margin);

    /// <summary>The units of all other alliances in the bucket of a cell and the eight around it.</summary>
    public static UnitsAround enemiesInNextBuckets(Battle battle, int alliance, int x, int y) =>
        new(battle.Map, battle.Alliances[alliance].HashUnEnemy, alliance, x, y);

    /// <summary>The index of the bucket that holds a cell; cells off the map lie in the outer ones.</summary>
    public static int bucket(int cell, int count) =>
        CheckAndCalc.putInConstraints(cell / BattleAlliance.HASH_WH, 0, count - 1);

    /// <summary>The bucket before the one of a cell, or the first.</summary>
    public static int previousBucket(int cell, int count) =>
        CheckAndCalc.putInConstraints(cell / BattleAlliance.HASH_WH - 1, 0, count - 1);

    /// <summary>The bucket after the one of a cell, or the last.</summary>
    public static int nextBucket(int cell, int count) =>
        CheckAndCalc.putInConstraints(cell / BattleAlliance.HASH_WH + 1, 0, count - 1);

    public readonly UnitsAround GetEnumerator() => this;

    public bool MoveNext()
    {
        while (next == null)
        {
            if (++column > right)
            {
                column = left;
                if (++row > bottom)
                {
                    return false;
                }
            }

            next = hash[row][column];
        }

        Current = next;
        next = next.Next[alliance];
        return true;
    }
}
