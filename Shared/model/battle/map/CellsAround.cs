/*
 * Walks a square of cells clamped to the map, starting one step before the first cell, so MoveNext
 * must return true before Current or Distance is read. X and Y are cell indices, while the
 * constructor takes hundredths.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>The cells of the map within a square around a logic point, row by row, with their distance from it.</summary>
internal struct CellsAround
{
    private readonly Battle battle;
    private readonly int x;
    private readonly int y;
    private readonly int left;
    private readonly int right;
    private readonly int bottom;

    public CellsAround(Battle battle, int x, int y, int radius)
    {
        this.battle = battle;
        this.x = x;
        this.y = y;
        left = column(x - radius);
        right = column(x + radius);
        bottom = row(y + radius);
        X = left - 1;
        Y = row(y - radius);
    }

    public int X { get; private set; }

    public int Y { get; private set; }

    public readonly BattleCell Current => battle.Map.Cells[Y][X];

    public readonly bool IsCenter => X == (x + 50) / 100 && Y == (y + 50) / 100;

    /// <summary>
    /// The cell containing the point counts as distance 0 even when the point is off its centre.
    /// </summary>
    public readonly int Distance => IsCenter ? 0 : CheckAndCalc.calcDistance(battle, X * 100 - x, Y * 100 - y);

    public bool MoveNext()
    {
        if (++X > right)
        {
            X = left;
            Y++;
        }

        return Y <= bottom;
    }

    /// <summary>
    /// Rounds to the nearest centre: 249 falls in column 2, 250 in column 3.
    /// </summary>
    private readonly int column(int at) => CheckAndCalc.putInConstraints((at + 50) / 100, 0, battle.Map.MapW - 1);

    private readonly int row(int at) => CheckAndCalc.putInConstraints((at + 50) / 100, 0, battle.Map.MapH - 1);
}
