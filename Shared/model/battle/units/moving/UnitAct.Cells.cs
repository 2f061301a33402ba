namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>The cell or cross-cell on which the unit stands.</summary>
    public static BattleCellBasic getUnitCell(Battle battle, Unit un) =>
        cellAt(battle, un.X, un.Y, (un.WalkCrossFlag & Unit.WALK_CROSS_FROM) != 0);

    /// <summary>The cell or cross-cell into which the unit steps.</summary>
    public static BattleCellBasic getUnitCellNext(Battle battle, Unit un) =>
        cellAt(battle, un.NextX, un.NextY, (un.WalkCrossFlag & Unit.WALK_CROSS_TO) != 0);

    /// <summary>Takes a unit with its dummy, its skirt and all their claims off the map.</summary>
    public static void cleanUnitFromMap(Battle battle, Unit un)
    {
        if (isHelicopterType(un))
        {
            // One that has landed keeps the air above it as well.
            BattleCell[][] cells = battle.Map.Cells;
            clearAir(cells[un.Y][un.X], un);
            clearAir(cells[un.NextY][un.NextX], un.Dummy);
        }

        if (!isHelicopter(un))
        {
            leaveCell(battle, getUnitCell(battle, un), un, un);
            BattleCellBasic next = getUnitCellNext(battle, un);
            if (un.Skirt == null && next.Dynamic == un.Dummy)
            {
                leaveCell(battle, next, un.Dummy, un);
            }
        }

        if (un.Skirt != null)
        {
            removeSkirt(battle, un, true);
            foreach (BattleCellBasic point in new SkirtArea(battle, un.X, un.Y))
            {
                PathAct.cleanCell(battle, un.Skirt, point, -1, -1);
            }
        }
    }

    /// <summary>Gives up the cell into which the unit was to step.</summary>
    public static void cancelDummy(Battle battle, Unit un, BattleCell[][] cells)
    {
        if (isHelicopter(un))
        {
            cells[un.NextY][un.NextX].Air = null;
        }
        else if (un.Skirt != null)
        {
            cancelSkirt(battle, un);
        }
        else
        {
            // On a step back into its own cell the unit itself stands there.
            BattleCellBasic next = getUnitCellNext(battle, un);
            if (next.Dynamic != un)
            {
                next.Dynamic = null;
            }
        }

        un.Flag &= ~Unit.FLAG_NEXT_CELL;
    }

    /// <summary>Spreads the skirt around the next point of the path as well.</summary>
    public static void addSkirt(Battle battle, Unit un)
    {
        BattleCell own = battle.Map.Cells[un.Y][un.X];
        foreach (BattleCellBasic point in new SkirtArea(battle, un.Path[0][un.PathPos], un.Path[1][un.PathPos]))
        {
            if (point != own)
            {
                addSkirtToCell(battle, point, un.Skirt);
            }
        }
    }

    /// <summary>Puts a skirted unit and its skirt on the map, with their claims.</summary>
    public static void putSkirt(Battle battle, Unit un)
    {
        BattleCell own = battle.Map.Cells[un.Y][un.X];
        own.Dynamic = un;
        PathAct.occupyCell(battle, un, own, battle.GlobalTick, -1);
        foreach (BattleCellBasic point in new SkirtArea(battle, un.X, un.Y))
        {
            point.Dynamic ??= un.Skirt;
            point.Skirts.Add(un.Skirt);
            PathAct.occupyCell(battle, un.Skirt, point, battle.GlobalTick, -1);
        }
    }

    /// <summary>
    /// Leaves the skirt only around the next cell, the old cell of the unit included; with totally nowhere.
    /// </summary>
    public static void removeSkirt(Battle battle, Unit un, bool totally)
    {
        BattleMap map = battle.Map;
        int reach = totally ? 2 : 1;
        for (int x = Math.Max(un.X - reach, 0); x <= Math.Min(un.X + reach, map.MapW - 1); x++)
        {
            for (int y = Math.Max(un.Y - reach, 0); y <= Math.Min(un.Y + reach, map.MapH - 1); y++)
            {
                BattleCell cell = map.Cells[y][x];
                int dx = x - un.NextX;
                int dy = y - un.NextY;
                if (battle.FeaturesForPathfinding && (totally || !isCorner(dx, dy)))
                {
                    removeSkirtFromCell(battle, cell.Crosscell, un.Skirt);
                }

                bool stays = !totally && isNeighbour(dx, dy);
                if (x == un.X && y == un.Y)
                {
                    if (stays)
                    {
                        cell.Dynamic = un.Skirt;
                        addSkirtToCell(battle, cell, un.Skirt);
                    }
                }
                else if (!stays)
                {
                    removeSkirtFromCell(battle, cell, un.Skirt);
                }
            }
        }
    }

    /// <summary>Undoes <see cref="addSkirt"/>.</summary>
    public static void cancelSkirt(Battle battle, Unit un)
    {
        BattleMap map = battle.Map;
        for (int x = Math.Max(un.NextX - 1, 0); x <= Math.Min(un.NextX + 1, map.MapW - 1); x++)
        {
            for (int y = Math.Max(un.NextY - 1, 0); y <= Math.Min(un.NextY + 1, map.MapH - 1); y++)
            {
                BattleCell cell = map.Cells[y][x];
                int dx = x - un.X;
                int dy = y - un.Y;
                if (dx is < -1 or > 1 || dy is < -1 or > 1)
                {
                    removeSkirtFromCell(battle, cell, un.Skirt);
                }

                if (battle.FeaturesForPathfinding && !isCorner(dx, dy))
                {
                    removeSkirtFromCell(battle, cell.Crosscell, un.Skirt);
                }
            }
        }
    }

    /// <summary>Takes the skirt from around the unit's cell and puts it around the next one.</summary>
    public static void shiftSkirt(Battle battle, Unit un)
    {
        foreach (BattleCellBasic point in new SkirtArea(battle, un.X, un.Y))
        {
            removeSkirtFromCell(battle, point, un.Skirt);
        }

        foreach (BattleCellBasic point in new SkirtArea(battle, un.NextX, un.NextY))
        {
            addSkirtToCell(battle, point, un.Skirt);
        }
    }

    public static void addSkirtToCell(Battle battle, BattleCellBasic cell, Dummy skirt)
    {
        cell.Dynamic ??= skirt;
        if (!cell.Skirts.Contains(skirt))
        {
            cell.Skirts.Add(skirt);
        }
    }

    /// <summary>The skirt that has lain there longest takes its place.</summary>
    public static void removeSkirtFromCell(Battle battle, BattleCellBasic cell, Dummy skirt)
    {
        cell.Skirts.Remove(skirt);
        if (cell.Dynamic == skirt)
        {
            cell.Dynamic = cell.Skirts.Count > 0 ? cell.Skirts[0] : null;
        }
    }

    private static BattleCellBasic cellAt(Battle battle, int x, int y, bool cross)
    {
        BattleCell cell = battle.Map.Cells[y][x];
        return cross && battle.FeaturesForPathfinding ? cell.Crosscell : cell;
    }

    private static void clearAir(BattleCell cell, Dynamic occupant)
    {
        if (cell.Air == occupant)
        {
            cell.Air = null;
        }
    }

    private static void leaveCell(Battle battle, BattleCellBasic cell, Dynamic occupant, Unit holder)
    {
        if (cell.Dynamic == occupant)
        {
            cell.Dynamic = null;
        }

        PathAct.cleanCell(battle, holder, cell, -1, -1);
    }

    /// <summary>Whether the cross-cell of a cell at this offset is a corner of the cell in the middle.</summary>
    private static bool isCorner(int dx, int dy) => dx is -1 or 0 && dy is -1 or 0;

    private static bool isNeighbour(int dx, int dy) => dx is >= -1 and <= 1 && dy is >= -1 and <= 1 && (dx != 0 || dy != 0);
}
