/*
 * Checks what a map works out when it is initialized: the corners between cells, the buckets, the
 * spare rings and the hill masks. The tests build small maps through TestBattle.CreateMap, change
 * single cells and then call init or initSnapshot, so every change to a cell has to come before
 * that call. Cells are addressed by row first, then column.
 */
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class MapTests
{
    private const sbyte G = BattleCell.PASS_GROUND;
    private const sbyte S = BattleCell.PASS_SHORE;
    private const sbyte W = BattleCell.PASS_WATER;
    private const sbyte C = BattleCell.PASS_CLOSED;
    private const sbyte F = BattleCell.PASS_FOREST;

    /// <summary>
    /// Together the rows fix the order from easy to hard: ground, water, shore, forest, closed.
    /// </summary>
    [Theory]
    [InlineData(G, W, S, F, F)]
    [InlineData(G, W, G, W, W)]
    [InlineData(G, S, W, W, S)]
    [InlineData(F, C, G, G, C)]
    public void ACornerIsAsHardToPassAsItsWorstCell(sbyte a, sbyte b, sbyte c, sbyte d, sbyte corner)
    {
        sbyte[] pass = [a, b, c, d];
        var map = TestBattle.CreateMap(2, 2, (x, y) => pass[2 * y + x]);

        map.init(new Battle());

        Assert.Equal(corner, map.Cells[0][0].Crosscell.Pass);
        // The last corner has no neighbours to the right or below, so it takes its own cell's
        // value.
        Assert.Equal(d, map.Cells[1][1].Crosscell.Pass);
    }

    [Fact]
    public void ADeliveredCornerKeepsWhatItHas()
    {
        var map = TestBattle.CreateMap(2, 2, (_, _) => C);
        map.Cells[1][1].Level = 3;
        // Pass and Height are set and must survive, even though the cells around are closed. Level
        // -1 counts as not set and becomes 3, from the raised cell.
        map.Cells[0][0].Crosscell = new BattleCellBasic { Pass = G, Level = -1, Height = 7 };

        map.init(new Battle());

        var corner = map.Cells[0][0].Crosscell;
        Assert.Equal((G, 3, 7), (corner.Pass, corner.Level, corner.Height));
    }

    /// <summary>
    /// Buckets are 16 cells wide and rounded up: 16 gives 1, 17 gives 2 and 40 gives 3.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1, 1)]
    [InlineData(40, 33, 3, 3)]
    [InlineData(16, 17, 1, 2)]
    public void IsDividedIntoBuckets(int width, int height, int columns, int rows)
    {
        var map = TestBattle.CreateMap(width, height);

        map.init(new Battle());

        Assert.Equal((columns, rows), (map.HashW, map.HashH));
    }

    /// <summary>
    /// A tenth of 95 is 9. With 150 rings in use a tenth of 1000 would be too few, so the size is
    /// 180, which leaves 30 free.
    /// </summary>
    [Theory]
    [InlineData(95, 0, 9, 1, 9)]
    [InlineData(1000, 150, 180, 30, 30)]
    public void HasRingsForATenthOfItsPlaces(int places, int used, int size, int extension, int free)
    {
        // One row has no open corners, so every cell is one place.
        var map = TestBattle.CreateMap(places, 1);
        for (var i = 0; i < used; i++)
            map.Cells[0][i].CellSched = new BattleCrosscell();
        var battle = new Battle();

        map.initSnapshot(battle);

        Assert.Equal(
            (size, extension, free), (battle.CellStack.InitSize, battle.CellStack.ExtendSize, battle.CellStack.Count));
    }

    [Fact]
    public void HillsHideWhatLiesAboveTheViewer()
    {
        var map = TestBattle.CreateMap(40, 3, (x, y) => (x, y) switch { (0, 0) => W, (1, 1) => C, (3, 0) => C, _ => G });
        map.Cells[2][35].Level = 2;

        map.init(new Battle());

        // One mask for each level from 0 to the highest, 2, picked by the viewer's level. The
        // raised cell at (35, 2) is missing from the mask of level 1.
        Assert.Equal(3, map.HillMask.Count);
        Assert.False(FogAct.isSet(map.HillMask[1], 35, 2));
        Assert.True(FogAct.isSet(map.HillMask[0], 34, 2));
        Assert.True(FogAct.isSet(map.HillMask[2], 0, 0));
        Assert.True(FogAct.isSet(map.HillMask[2], 1, 1));
        Assert.False(FogAct.isSet(map.HillMask[2], 3, 0));
    }
}
