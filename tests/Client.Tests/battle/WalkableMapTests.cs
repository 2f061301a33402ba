/*
 * Checks how walkable maps are read from bytes, turned into cells, resized and saved. Broken or
 * short files must give a result or a refusal, not an exception.
 */
using System.IO;
using com.stonecrow.vyr.scenes.battle.map;

namespace Client.Tests.battle;

[Collection("engine")]
public class WalkableMapTests
{
    [Fact]
    public void A_file_becomes_cells_with_unknown_land_as_barrier_and_missing_cells_as_ground()
    {
        byte[] file = [2, 0, 2, 0, 0x12, 0x9C, 0xFF, 0x0D, 50, 0, 0x04, 0, 0];

        Assert.True(WalkableMapUtils.LoadMap(new MemoryStream(file), out var info, out var heights));

        // Four cells come out, although the bytes end after the third; the last is filled in as
        // buildable ground at height 0.
        Assert.Equal(
            [(2, 1, true, -100), (3, 0, false, 50), (4, 0, true, 0), (0, 0, true, 0)],
            WalkableMapUtils.LoadBattleMapCells(info, heights!).SelectMany(row => row).Select(cell => ((int)cell.Pass, (int)cell.Level, cell.Build, (int)cell.Height)));
        // Growing to three columns fills the new one with 3, and shrinking to one row drops the
        // second.
        Assert.Equal(new byte[,] { { 0x12, 0x0B, 3 } }, WalkableMapUtils.ResizeWalkableMap(info, 3, 1).LandTypes);
    }

    [Fact]
    public void A_saved_map_loads_as_it_was()
    {
        using var host = Engine.EngineHost.Headless();
        var (file, map) = (Path.GetTempFileName(), new WalkableMapInfo(2, 1, new byte[,] { { 0x12, 0x0C } }));

        WalkableMapUtils.SaveMap(file, map);

        Assert.True(WalkableMapUtils.LoadMap(new MemoryStream(File.ReadAllBytes(file)), out var loaded, out _));
        // xUnit compares the arrays by their elements. Heights are not part of this check.
        Assert.Equal(map.LandTypes, loaded.LandTypes);
        File.Delete(file);
    }

    /// <summary>
    /// The first file ends within its size; the second has a zero in it.
    /// </summary>
    [Theory]
    [InlineData(new byte[] { 1, 0, 1 })]
    [InlineData(new byte[] { 0, 0, 5, 0 })]
    public void A_file_without_a_size_is_refused(byte[] file) => Assert.False(WalkableMapUtils.LoadMap(new MemoryStream(file), out _, out _));
}
