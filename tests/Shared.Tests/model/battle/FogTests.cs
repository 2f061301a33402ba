/*
 * Tests the visibility layers of an alliance: Fog, what is seen now, and Dark, what has ever been
 * seen. Both are bit fields in which layer[x / 32][y] holds 32 neighbouring cells of a row. The
 * tests go from single runs of bits through discs and heights to full passes of clearFog, and on
 * to openers and mines, which depend on the layers. Alliance 0 is the viewer on a map of 40 by 40
 * cells.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class FogTests
{
    private readonly Battle battle = TestBattle.Create();

    private BattleAlliance Own => battle.Alliances[0];

    [Fact]
    public void DiscsAreAsWideAsTheirRadius()
    {
        Assert.Equal([1], battle.FogLines[0]);
        // Row widths run from the middle row outwards; the middle one is 2 * radius + 1.
        Assert.Equal([7, 7, 5, 3], battle.FogLines[3]);
        Assert.Equal(101, battle.FogLines[50][0]);
    }

    /// <summary>
    /// Cells left of the map are cut off: a run of 5 from -2 leaves cells 0 to 2, bits 7. A run of
    /// 4 from 30 is split, two bits in each word. The last case also sets the bits beyond column
    /// 39, up to the end of the word.
    /// </summary>
    [Theory]
    [InlineData(31, 1, 1 << 31, 0)]
    [InlineData(30, 4, 3 << 30, 3)]
    [InlineData(-2, 5, 7, 0)]
    [InlineData(-2, 2, 0, 0)]
    [InlineData(0, 32, -1, 0)]
    [InlineData(32, 32, 0, -1)]
    [InlineData(39, 100, 0, -1 << 7)]
    public void ARunSetsItsBits(int x, int length, int first, int second)
    {
        FogAct.clearFogLine(battle, battle.Map, Own.Fog, 0, x, 5, length, false, true);

        Assert.Equal((first, second), (Own.Fog[0][5], Own.Fog[1][5]));
    }

    [Fact]
    public void ARunIsCoveredAgain()
    {
        Own.Fog[0][5] = -1;

        FogAct.clearFogLine(battle, battle.Map, Own.Fog, 0, 1, 5, 30, false, false);

        // Bits 1 to 30 are cleared, which leaves the two at the ends.
        Assert.Equal(1 << 31 | 1, Own.Fog[0][5]);
    }

    /// <summary>
    /// A negative radius uncovers nothing, 0 the cell itself and 1 a full square of nine; 90
    /// reaches past every edge and stops at 40 * 40 cells.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0, 1)]
    [InlineData(1, 9)]
    [InlineData(90, 1600)]
    public void AnyRadiusIsSafe(int radius, int cells)
    {
        FogAct.clearFogArea(battle, Own.Fog, 0, 20, 20, radius, false, true);

        Assert.Equal(cells, Count(Own.Fog));
    }

    [Fact]
    public void HillsHideWhatIsHigherThanTheViewer()
    {
        var hilly = TestBattle.Create(change: b => b.Map.Cells[20][21].Level = 1);
        var fog = hilly.Alliances[0].Fog;

        // The third argument is the viewer's height: from 0 the cell of level 1 stays hidden, from
        // 1 it is seen.
        FogAct.clearFogRect(hilly, fog, 0, 20, 20, 2, 1, true);
        Assert.False(FogAct.isSet(fog, 21, 20));

        FogAct.clearFogRect(hilly, fog, 1, 20, 20, 2, 1, true);
        Assert.True(FogAct.isSet(fog, 21, 20));
    }

    [Fact]
    public void EveryPassSeesAnewAndRemembers()
    {
        var plane = AddPlane(10, 10);
        FogAct.clearFog(battle);
        plane.X = 30;

        FogAct.clearFog(battle);

        // Fog is built anew on each pass, so the old place is covered again, while Dark keeps it.
        Assert.False(FogAct.isSet(Own.Fog, 10, 10));
        Assert.True(FogAct.isSet(Own.Dark, 10, 10));
        Assert.True(FogAct.isSet(Own.Fog, 30, 10));
        Assert.Equal(0, Count(battle.Alliances[1].Fog));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void PlanesUncoverGroundBetweenThePassesUnlessFogIsGenerated(bool generating, bool seen)
    {
        AddPlane(10, 10).Moving = true;
        battle.FogGenerating = generating;

        FogAct.clearFogAir(battle);

        Assert.Equal((seen, seen), (FogAct.isSet(Own.Fog, 10, 10), FogAct.isSet(Own.Dark, 10, 10)));
    }

    [Fact]
    public void AShootingBuildingIsShownToItsVictim()
    {
        var victim = AddPlane(10, 10);
        var tower = TestBattle.AddBuilding(battle, 2, TestBattle.CreateBuildingType(15, 2, 2), 30, 30);
        tower.Weapons = [new Weapon { Obj = victim }];
        tower.FlagShoot = 1;

        FogAct.clearFog(battle);

        // The tower covers cells 30 and 31, far outside the plane's sight of 2, so only its
        // shooting can have shown it. The cell next to it is uncovered in Dark but not in Fog.
        Assert.True(FogAct.isSet(Own.Fog, 31, 31));
        Assert.False(FogAct.isSet(Own.Fog, 32, 32));
        Assert.True(FogAct.isSet(Own.Dark, 32, 32));
    }

    [Fact]
    public void AnOpeningLastsThroughItsTick()
    {
        FogAct.clearAllianceFogCompletely(battle, Own);
        battle.FogOpeners.Add(new FogOpener { Alliance = 0, W = 40, H = 40, Tick = 100, Wholemap = true });

        battle.GlobalTick = 100;
        // Openers are processed before the fog pass, which then applies those still open. Tick 100
        // is the last open one; at 101 Fog is empty and Dark still remembers the whole map.
        FogAct.processFogOpeners(battle);
        FogAct.clearFog(battle);
        Assert.Equal(1600, Count(Own.Fog));

        battle.GlobalTick = 101;
        FogAct.processFogOpeners(battle);
        FogAct.clearFog(battle);
        Assert.Equal((0, 1600), (Count(Own.Fog), Count(Own.Dark)));
    }

    [Fact]
    public void AMineShowsOnlyWhenItWasFound()
    {
        var view = new MineView();
        battle.CommandAdd = view;
        var mine = new Mine { X = 5, Y = 5 };
        battle.MineHash[0][0] = mine;
        FogAct.clearFogRect(battle, Own.Fog, 0, 5, 5, 1, 1, true);

        // The ground is in sight, but an undetected mine is not reported.
        FogAct.processMineVisibility(battle, Own);
        Assert.Empty(view.Told);

        mine.Detected = true;
        FogAct.processMineVisibility(battle, Own);
        // The second call changes nothing and must add no message; clearing the row's word
        // afterwards hides the mine and gives the one "False".
        FogAct.processMineVisibility(battle, Own);
        Own.Fog[0][5] = 0;
        FogAct.processMineVisibility(battle, Own);
        Assert.Equal(["create", "True", "False"], view.Told);
    }

    private Unit AddPlane(int x, int y)
    {
        var plane = TestBattle.AddUnit(battle, 1, TestBattle.CreateType(UnitType.UNIT_TYPE_FIGHTER, 3), x, y);
        plane.Occupation = Unit.OCCUPATION_AIR_FIGHTER;
        plane.SightCurr = 2;
        return plane;
    }

    private int Count(int[][] layer)
    {
        var count = 0;
        // Stays within the map's width, because bits past the last column may be set as well.
        for (var x = 0; x < battle.Map.MapW; x++)
            for (var y = 0; y < battle.Map.MapH; y++)
                count += FogAct.isSet(layer, x, y) ? 1 : 0;
        return count;
    }

    private sealed class MineView : CommandAdd
    {
        /// <summary>
        /// Both kinds of message share one list, so the test also checks their order.
        /// </summary>
        public List<string> Told { get; } = [];

        public override void addCommandMineCreate(Mine mine, bool laid) => Told.Add("create");

        public override void addCommandMineVisible(Mine mine, bool visible) => Told.Add(visible.ToString());
    }
}
