namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// What a skirted unit claims around its own cell: the neighbouring cells on the map and, where units may
/// stand on them, the corners of the cell. The order of the walk is the same for every rule.
/// </summary>
public struct SkirtArea(Battle battle, int x, int y)
{
    private readonly BattleMap map = battle.Map;
    private readonly bool crosscells = battle.FeaturesForPathfinding;
    private int step = -1;

    public BattleCellBasic Current { get; private set; }

    public readonly SkirtArea GetEnumerator() => this;

    public bool MoveNext()
    {
        while (++step < 18)
        {
            int cx = x - 1 + step / 6;
            int cy = y - 1 + step / 2 % 3;
            if (cx < 0 || cy < 0 || cx >= map.MapW || cy >= map.MapH)
            {
                continue;
            }

            bool isCorner = (step & 1) != 0;
            if (isCorner ? crosscells && cx <= x && cy <= y : cx != x || cy != y)
            {
                BattleCell cell = map.Cells[cy][cx];
                Current = isCorner ? cell.Crosscell : cell;
                return true;
            }
        }

        return false;
    }
}
