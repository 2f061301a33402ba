/*
 * Derives the working data of a map from its cells. For a newly delivered map, init computes the
 * sizes, the highest level and the cross-cells, then calls initSnapshot, which builds the
 * visibility layers, the point grid and the pool of reservation rings. initSnapshot can also run
 * alone, provided that Cells, the map size and HeightMax are already set. The bit maps made here
 * are indexed by x / 32 and then y, whereas Cells and the hashes are indexed by row and then
 * column.
 */
namespace com.stonecrow.vyr.entities.battle;

public sealed partial class BattleMap
{
    // Which pass class a cross-cell takes from its cells: the one of the highest rank.
    private static readonly sbyte[] PassRanks = [0, 2, 1, 4, 3];

    /// <summary>Completes a map that was just delivered.</summary>
    public void init(Battle battle)
    {
        HeightMax = 0;
        // Rounds up, so that a strip narrower than HASH_WH at the edge still gets a bucket.
        HashW = (short)((MapW - 1) / BattleAlliance.HASH_WH + 1);
        HashH = (short)((MapH - 1) / BattleAlliance.HASH_WH + 1);
        TickAttackMin = MapW * 50;
        TickAttackMax = MapW * 100;
        for (int x = 0; x < MapW; x++)
        {
            for (int y = 0; y < MapH; y++)
            {
                BattleCell cell = Cells[y][x];
                cell.Skirts = new List<Dynamic>(2);
                if (cell.Level > HeightMax)
                {
                    HeightMax = cell.Level;
                }

                initCrosscell(cell, x, y);
            }
        }

        // Has to follow the loop: the hill layers need the final HeightMax, and the point grid
        // takes in the cross-cells made there.
        initSnapshot(battle);
    }

    /// <summary>Nothing can step diagonally across the outer corners of the map any more.</summary>
    public void closeEdgeCrosscells()
    {
        // The corners of the last row and column lie beyond the map. The cross-cells must exist by
        // now, as they do after init; setting Pass also informs the point grid once it is
        // attached.
        foreach (BattleCell cell in Cells[MapH - 1])
        {
            cell.Crosscell.Pass = BattleCell.PASS_CLOSED;
        }

        foreach (BattleCell[] row in Cells)
        {
            row[MapW - 1].Crosscell.Pass = BattleCell.PASS_CLOSED;
        }
    }

    /// <summary>Derives what isn't saved with the map.</summary>
    public void initSnapshot(Battle battle)
    {
        initHillMask();
        initPoints();
        initCellStack(battle);
    }

    /// <summary>
    /// One column of ints for every 32 cells of width, rounded up: a width of 32 needs one, 33
    /// needs two.
    /// </summary>
    internal int[][] createBitMap() => createRows<int>((MapW - 1) / 32 + 1, MapH);

    internal T[][] createHash<T>() => createRows<T>(HashH, HashW);

    private static T[][] createRows<T>(int count, int length)
    {
        var rows = new T[count][];
        for (int i = 0; i < count; i++)
        {
            rows[i] = new T[length];
        }

        return rows;
    }

    private void initCrosscell(BattleCell cell, int x, int y)
    {
        // The -1 values mark what is still to be derived; a cross-cell that came with the map
        // keeps whatever else it holds.
        BattleCellBasic cross = cell.Crosscell
            ??= new BattleCellBasic { Pass = BattleCell.PASS_UNKNOWN, Level = -1, Height = -1 };
        cross.Skirts = new List<Dynamic>(2);
        sbyte pass = cell.Pass;
        sbyte level = cell.Level;
        short height = cell.Height;
        for (int cx = x; cx <= x + 1 && cx < MapW; cx++)
        {
            for (int cy = y; cy <= y + 1 && cy < MapH; cy++)
            {
                BattleCell near = Cells[cy][cx];
                // Among ground, water and shore, shore wins with rank 2; a single closed cell
                // closes the corner. Each cell needs a known pass class, since -1 is no index into
                // PassRanks.
                pass = PassRanks[near.Pass] > PassRanks[pass] ? near.Pass : pass;
                level = near.Level > level ? near.Level : level;
                height = near.Height > height ? near.Height : height;
            }
        }

        cross.Pass = cross.Pass == BattleCell.PASS_UNKNOWN ? pass : cross.Pass;
        cross.Level = cross.Level == -1 ? level : cross.Level;
        cross.Height = cross.Height == -1 ? height : cross.Height;
    }

    private void initPoints()
    {
        Points = new PointGrid(MapW, MapH);
        for (int y = 0; y < MapH; y++)
        {
            for (int x = 0; x < MapW; x++)
            {
                // A cell and its corner share one index and differ by the flag: with a width of
                // 40, x 3 and y 2 both report under 83.
                Cells[y][x].enter(Points, y * MapW + x, false);
                Cells[y][x].Crosscell?.enter(Points, y * MapW + x, true);
            }
        }
    }

    private void initHillMask()
    {
        HillMask = new List<int[][]>(HeightMax + 1);
        // The top level gets no layer, because nothing is hidden from there: HeightMax 3 gives
        // layers 0 to 2 and leaves entry 3 to the water.
        for (int level = 0; level < HeightMax; level++)
        {
            HillMask.Add(mask((x, y) => Cells[y][x].Level <= level));
        }

        updateWaterLayer();
    }

    /// <summary>
    /// Looks anew at what a submerged viewer sees. Whoever closes cells has to call it: a client that joins later makes
    /// the layer from the map as it is then, and all have to see the same.
    /// </summary>
    internal void updateWaterLayer()
    {
        // Drops an earlier water layer, if there is one, so that repeated calls do not pile up.
        // The level layers must already be in place.
        HillMask.RemoveRange(HeightMax, HillMask.Count - HeightMax);
        if (Cells.Any(row => row.Any(cell => cell.Pass == BattleCell.PASS_WATER)))
        {
            HillMask.Add(mask(isSeenUnderWater));
        }
    }

    private int[][] mask(Func<int, int, bool> isSeen)
    {
        int[][] layer = createBitMap();
        for (int x = 0; x < MapW; x++)
        {
            for (int y = 0; y < MapH; y++)
            {
                if (isSeen(x, y))
                {
                    // The shift uses the low five bits of x, so cell 35 becomes bit 3 of column 1.
                    layer[x >> 5][y] |= 1 << x;
                }
            }
        }

        return layer;
    }

    private bool isSeenUnderWater(int x, int y)
    {
        sbyte pass = Cells[y][x].Pass;
        if (pass != BattleCell.PASS_CLOSED)
        {
            return pass is BattleCell.PASS_WATER or BattleCell.PASS_SHORE;
        }

        // A closed cell shows if one of its eight neighbours is water, so the rim of the water
        // stays visible; ground and forest have already been ruled out.
        for (int cx = x - 1; cx <= x + 1; cx++)
        {
            for (int cy = y - 1; cy <= y + 1; cy++)
            {
                if (cx >= 0 && cy >= 0 && cx < MapW && cy < MapH && Cells[cy][cx].Pass == BattleCell.PASS_WATER)
                {
                    return true;
                }
            }
        }

        return false;
    }

    /// <summary>Sizes the pool of reservation rings by the places that can be entered and the rings in use.</summary>
    private void initCellStack(Battle battle)
    {
        int places = 0;
        int used = 0;
        for (int x = 0; x < MapW; x++)
        {
            for (int y = 0; y < MapH; y++)
            {
                BattleCell cell = Cells[y][x];
                // Counted before closed cells are skipped, so that a ring held on a closed cell is
                // included.
                used += (cell.CellSched != null ? 1 : 0) + (cell.CrossSched != null ? 1 : 0);
                if (!isOpen(x, y))
                {
                    continue;
                }

                bool crossOpen = x < MapW - 1 && y < MapH - 1 && isOpen(x, y + 1) && isOpen(x + 1, y) && isOpen(x + 1, y + 1);
                places += crossOpen ? 2 : 1;
            }
        }

        // Aims at a ring for every tenth place. With 200 places and 12 rings in use, the size is
        // 20 and 8 free ones are made; with 30 in use, the size is 36 and 6 are made. At least one
        // is thus free at the start, and the stack has room for those in use to come back.
        int wanted = places < 10 ? 1 : places / 10;
        int size = used > wanted ? used : wanted;
        int extension = size < 5 ? 1 : size / 5;
        int initial = used >= wanted ? size + extension : size;
        battle.CellStack = new CellScheduleStack { InitSize = initial, ExtendSize = extension };
        battle.CellStack.init(initial - used);
    }

    private bool isOpen(int x, int y) => Cells[y][x].Pass != BattleCell.PASS_CLOSED;
}
