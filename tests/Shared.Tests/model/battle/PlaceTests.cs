/*
 * Pins down how a battle finds room on its map: the spiral searches for a unit cell and for
 * ground, the two shore and water traces, and the choice of a building site for a side. A test
 * shapes a small map or base, runs one search and compares the coordinate, which At flattens into
 * x, y and whether it is a crosscell. The building tests work on side 2, and those that expect a
 * site call StartBase first, because the search gives null without a headquarters or a
 * construction yard.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai.gaicomm;
using static com.stonecrow.vyr.entities.BuildingType;

namespace Shared.Tests.model.battle;

public class PlaceTests
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so cells and buildings changed by one case
    /// don't reach the next.
    /// </summary>
    private readonly Battle battle = TestBattle.Create();

    private BattleSide Side => battle.Sides[2];

    [Fact]
    public void AUnitIsPutOnTheNextFreeCellOfASpiral()
    {
        var unit = TestBattle.AddUnit(battle, 1, TestBattle.CreateType(20, 2), 5, 5);
        // Cells is indexed by row first, so this takes x 6, y 5, and the next line floods x 6, y
        // 6. The spiral from 5, 5 therefore first finds room at 5, 6.
        battle.Map.Cells[5][6].Dynamic = unit;
        battle.Map.Cells[6][6].Pass = BattleCell.PASS_WATER;

        Assert.Equal((5, 6, false), At(CheckAndCalc.snailSearch(battle, unit, 5, 5, true)));

        // A crosscell has its own Dynamic, so a unit that may cross gets the one at 6, 5 although
        // the cell itself is taken.
        unit.UnType.Cross = UnitType.CROSS_YES;
        Assert.Equal((6, 5, true), At(CheckAndCalc.snailSearch(battle, unit, 5, 5, true)));
    }

    [Fact]
    public void AWideUnitNeedsTheCellsAroundIt()
    {
        var type = TestBattle.CreateType(UnitType.UNIT_TYPE_SKIRTED, 4);
        Assert.True(CheckAndCalc.isUnitFreeCell(battle, type, 5, 5, false));

        // A skirt next to the cell doesn't stop another skirted unit, but a dummy does, even on a
        // crosscell. A place off the map is not free, rather than an error.
        battle.Map.Cells[6][6].Dynamic = new Dummy(null, DynamicCategory.DYNAMIC_CATEGORY_SKIRT);
        Assert.True(CheckAndCalc.isUnitFreeCell(battle, type, 5, 5, false));

        battle.Map.Cells[4][4].Crosscell.Dynamic = new Dummy(null, DynamicCategory.DYNAMIC_CATEGORY_DUMMY);
        Assert.False(CheckAndCalc.isUnitFreeCell(battle, type, 5, 5, false));
        Assert.False(CheckAndCalc.isUnitFreeCell(battle, type, -1, 5, false));
    }

    [Fact]
    public void GroundIsLookedForWithRoomAroundIt()
    {
        battle.Map.Cells[5][5].Dynamic = new Dummy();

        Assert.Equal((5, 5, false), At(CheckAndCalc.snailGround(battle, 5, 5, 0, BattleCell.PASS_GROUND, false)));
        Assert.Equal((6, 5, false), At(CheckAndCalc.snailGround(battle, 5, 5, 0, BattleCell.PASS_GROUND, true)));
        // With a margin of 1 the 3 by 3 block around the result must be free: 7, 4 covers x 6 to
        // 8, which misses the dummy at x 5.
        Assert.Equal((7, 4, false), At(CheckAndCalc.snailGround(battle, 5, 5, 1, BattleCell.PASS_GROUND, true)));
        Assert.Null(CheckAndCalc.snailGround(battle, 5, 5, 0, BattleCell.PASS_WATER, false));
    }

    [Fact]
    public void TorpedoesNeedWaterAllTheWay()
    {
        // Column 10 is a strip of land: 9, 9 lies on the ship's side of it, while the way to 15, 5
        // crosses it.
        var sea = TestBattle.Create(change: b => b.Map = TestBattle.CreateMap(20, 20, (x, _) => x == 10 ? BattleCell.PASS_GROUND : BattleCell.PASS_WATER));
        var ship = TestBattle.AddUnit(sea, 1, TestBattle.CreateType(40, 4), 5, 5);

        Assert.True(CheckAndCalc.traceTarget(sea, ship, ship));
        Assert.True(CheckAndCalc.traceTarget(sea, ship, new EmptyTarget { X = 9, Y = 9 }));
        Assert.False(CheckAndCalc.traceTarget(sea, ship, new EmptyTarget { X = 15, Y = 5 }));
    }

    [Theory]
    [InlineData(-40, 40, false, true)]
    [InlineData(40, -40, false, false)]
    [InlineData(0, 0, false, false)]
    [InlineData(-1, 1, true, true)]
    public void OnlyACornerOfAShoreIsWater(int dx, int dy, bool generously, bool water)
    {
        // Water lies to the west and at the larger y, so from the shore cell 1, 1 only an offset
        // with negative dx and positive dy points to the corner between them.
        var coast = TestBattle.Create(change: b =>
            b.Map = TestBattle.CreateMap(3, 3, (x, y) => x == 0 || y == 2 ? BattleCell.PASS_WATER : BattleCell.PASS_SHORE));

        Assert.Equal(water, CheckAndCalc.traceShoreCellPrecisely(coast, coast.Map.Cells, 1, 1, dx, dy, generously));
    }

    [Fact]
    public void WithoutAHeadquartersNothingIsBuilt() =>
        Assert.Null(Side.GetFreeBuildingPosition(battle, TestBattle.CreateBuildingType(BU_TYPE_BARRACKS, 2, 2), new()));

    [Fact]
    public void WithoutAnActiveConstructionYardThereIsNoPlace()
    {
        Side.Hqs.Add(TestBattle.AddBuilding(battle, 2, TestBattle.CreateBuildingType(BU_TYPE_HQ, 1, 1), 10, 10));

        Assert.Null(Side.GetFreeBuildingPosition(
            battle, TestBattle.CreateBuildingType(BU_TYPE_BARRACKS, 1, 1), new() { Direction = 15 }));
    }

    /// <summary>
    /// The directions are bits for the four diagonals of the headquarters at 10, 10, larger y being
    /// 1 and 2. 15 sets all four and ends at the same place as 8.
    /// </summary>
    [Theory]
    [InlineData(1, 9, 11)]
    [InlineData(2, 11, 11)]
    [InlineData(4, 11, 9)]
    [InlineData(8, 9, 9)]
    [InlineData(15, 9, 9)]
    public void ABaseGrowsInTheWantedDirection(sbyte direction, int x, int y)
    {
        StartBase();

        var place = Side.GetFreeBuildingPosition(
            battle, TestBattle.CreateBuildingType(BU_TYPE_BARRACKS, 1, 1), new() { Direction = direction });

        Assert.Equal((x, y, false), At(place));
    }

    [Theory]
    [InlineData(BU_TYPE_WALL, true)]
    [InlineData(BU_TYPE_BARRACKS, false)]
    public void OnlyWallsTouchOtherBuildings(sbyte type, bool touches)
    {
        StartBase();

        var place = Side.GetFreeBuildingPosition(battle, TestBattle.CreateBuildingType(type, 1, 1), new() { Direction = 15 });

        Assert.Equal(touches, At(place) == (10, 9, false));
    }

    [Fact]
    public void ConstructionYardsKeepTheirDistance()
    {
        StartBase();

        var place = Side.GetFreeBuildingPosition(
            battle, TestBattle.CreateBuildingType(BU_TYPE_CONSTR_YARD, 2, 2), new() { Direction = 15, MinDistance = 3 });

        Assert.All(Side.Constryards, yard => Assert.True(CheckAndCalc.calcDistance(battle, place.X - yard.X, place.Y - yard.Y) > 5));
        Assert.True(CheckAndCalc.calcDistance(battle, place.X - 10, place.Y - 10) >= 3);
    }

    [Fact]
    public void RemembersWhichBuildingStandsForACommand()
    {
        // The order of the pair matters: asking with 7 and 3 finds nothing and gives -1.
        Side.RecordBuildingId(3, 7, 42);

        Assert.Equal((42, -1), (Side.GetBuildingId(3, 7), Side.GetBuildingId(7, 3)));
    }

    private void StartBase()
    {
        Side.Hqs.Add(TestBattle.AddBuilding(battle, 2, TestBattle.CreateBuildingType(BU_TYPE_HQ, 1, 1), 10, 10));
        Side.Constryards.Add(TestBattle.AddBuilding(battle, 2, TestBattle.CreateBuildingType(BU_TYPE_CONSTR_YARD, 1, 1), 14, 10));
    }

    private static (int X, int Y, bool Cross) At(Coordinate place) => (place.X, place.Y, place.Crosscell);
}
