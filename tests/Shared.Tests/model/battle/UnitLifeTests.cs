/*
 * Follows units from creation to erasure and checks that nothing of them stays on the map, in the
 * unit lookup or in the counts of their side. The first tests use a small battle whose View counts
 * the create and erase commands. The last two load real content and run BattleAct.process for
 * hundreds of ticks. A unit leaves in two steps: startUnitDying takes it out of the lookup, and
 * eraseUnit then frees its slot and cells. AssertEmptyMap is the common final check.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.entities.gai;

namespace Shared.Tests.model.battle;

public class UnitLifeTests
{
    private readonly View view = new();
    private readonly Battle battle;
    private readonly UnitType tank = TestBattle.CreateType(UnitType.UNIT_TYPE_VEHICLE, UnitType.UNIT_CATEGORY_VEHICLE);

    public UnitLifeTests()
    {
        // This cannot be a field initializer, because the lambda uses the instance field view.
        battle = TestBattle.Create(change: battle => battle.CommandAdd = view);
        tank.Cp = 3;
    }

    private BattleSide Side => battle.Sides[1];

    [Fact]
    public void AUnitLivesAndLeavesNothingBehind()
    {
        var first = Create(tank, 20, 20);
        var second = Create(tank, 20, 20);

        Assert.Equal((20, 20), (first.X, first.Y));
        Assert.InRange(Math.Max(Math.Abs(second.X - 20), Math.Abs(second.Y - 20)), 1, 1);
        Assert.Same(second, battle.Map.Cells[second.Y][second.X].Dynamic);
        // A radius of 0 still finds second, which stands one cell away, so the lookup works in
        // blocks larger than a cell. Within a block the newest unit comes first.
        Assert.Equal([second, first], Around(UnitsAround.own(battle, 0, 20, 20, 0)));
        Assert.Equal([second, first], Around(UnitsAround.enemies(battle, 1, 20, 20, 0)));
        Assert.Equal((2, 6), (Side.UnCount, Side.Cp));

        UnitAct.startUnitDying(battle, first, 1, null, null);

        Assert.Equal([second], Around(UnitsAround.own(battle, 0, 20, 20, 0)));
        Assert.NotSame(first, Create(tank, 30, 30));
        // A dying unit keeps its slot until eraseUnit, so the unit created meanwhile must not take
        // it over.
        Assert.Same(first, Side.Units[0]);

        UnitAct.eraseUnit(battle, first);
        UnitAct.eraseUnit(battle, second);
        UnitAct.eraseUnit(battle, Side.Units[2]);

        AssertEmptyMap(battle);
        Assert.Equal((0, 0, 0), (Side.UnCount, Side.Cp, battle.Dynamics.Count));
        Assert.Equal((3, 3), (view.Created, view.Erased));
        Assert.NotNull(Create(tank, 1, 1));
        Assert.NotSame(first, Side.Units[0]);
    }

    [Fact]
    public void ThereMayBeNoRoomForAUnit()
    {
        var sea = TestBattle.CreateType(UnitType.UNIT_TYPE_SHIP, UnitType.UNIT_CATEGORY_SHIP, new UnitStateType { Pass = 4, Speed = 5 });

        Assert.Null(Create(sea, 20, 20));
        // The ship finds no cell it may stand on, and here the side is full. Both refusals must
        // come before anything is registered: no command is sent and, as the end shows, slot 0 is
        // still free.
        Side.UnCount = BattleSide.UNIT_MAX;
        Assert.Null(Create(tank, 20, 20));

        Assert.Equal((0, 0), (view.Created, battle.Dynamics.Count));
        Side.UnCount = 0;
        Assert.NotNull(Create(tank, 20, 20));
        Assert.Equal(20, Side.Units[0].X);
    }

    [Theory]
    [InlineData(0, 1, 2020)]
    [InlineData(3, 2, 2000)]
    public void ATrainedUnitComesOutOfItsBuilding(sbyte accelerate, int stepsDone, int seenAt)
    {
        tank.States[0].Accelerate = accelerate;
        var factory = TestBattle.AddBuilding(battle, 1, TestBattle.CreateBuildingType(4, 2, 2), 19, 19);
        factory.Exit1 = new Coordinate(20, 20);
        factory.Exit2 = new Coordinate(21, 20);
        // Holds the exit cell and a place in UnCount for the unit in training. Cells is indexed by
        // y and then x, so this is Exit2 at (21, 20). createUnit replaces the dummy and takes over
        // the place, which is why UnCount stays at 1.
        battle.Map.Cells[20][21].Dynamic = Side.EmptyDummy;
        PathAct.occupyCell(battle, Side.EmptyDummy, battle.Map.Cells[20][21], 0, -1);
        Side.UnCount = 1;

        var un = UnitAct.createUnit(battle, factory, Side, tank, 20, 20, false, 2, true, -1, null);

        // The unit belongs to the exit cell at once, while it is still seen at or near 2000, the
        // position of Exit1. Without acceleration it has already moved 20; with it, two steps are
        // done but no movement shows yet.
        Assert.Equal((21, 20, 0, stepsDone, true), (un.X, un.Y, un.Orient, un.StepCur, un.Moving));
        Assert.Equal((seenAt, 2000, 1), (un.XVisual, un.YVisual, Side.UnCount));
        Assert.Same(un, battle.Map.Cells[20][21].Dynamic);
        UnitAct.eraseUnit(battle, un);
        Assert.Null(battle.Map.Cells[20][21].CellSched);
    }

    [Fact]
    public void WideUnitsShareTheCellsAroundThem()
    {
        var hovercraft = TestBattle.CreateType(UnitType.UNIT_TYPE_SKIRTED, UnitType.UNIT_CATEGORY_SHIP);
        var left = Create(hovercraft, 0, 0);
        var right = Create(hovercraft, 2, 0);
        var shared = battle.Map.Cells[1][1];

        Assert.Equal((2, 0), (right.X, right.Y));
        // A shared cell lists both skirts but has room for one Dynamic, held by the first to come.
        // When that unit is erased, the remaining skirt must move up, or the cell would look free.
        Assert.Equal([left.Skirt, right.Skirt], shared.Skirts);
        Assert.Same(left.Skirt, shared.Dynamic);
        Assert.Equal(left.Id + 10000000, left.Skirt.Id);

        UnitAct.startUnitDying(battle, left, 1, null, null);
        UnitAct.eraseUnit(battle, left);

        Assert.Same(right.Skirt, shared.Dynamic);
        UnitAct.startUnitDying(battle, right, 1, null, null);
        UnitAct.eraseUnit(battle, right);
        AssertEmptyMap(battle);
    }

    [Fact]
    public void EveryUnitOfAFightKeepsItsCellUntilItIsGone()
    {
        var content = BattleContent.Load(BattleContent.FindFolder());
        var fight = content.CreateBattle(new BattleSetup { Map = "twin_fords", Seats = [new(1, 0), new(2, 1)] });
        fight.Gai = new GAI { Commands = [] };
        fight.init();
        // ToList is needed because the query is lazy: each further pass over it would create the
        // units again. createUnit returns null when there is no room, so those results are
        // dropped.
        var units = fight.SidesOrdered.SelectMany(side => side.UnTypes.Values
            // A jumper's claim on the cell that it leaves runs out by itself.
            .Where(type => !UnitAct.isPlane(type) && type.States[0].JumpDist == 0)
            .SelectMany(type => Enumerable.Repeat(type, 4))
            .Select(type => UnitAct.createUnit(fight, null, side, type, 40 + 10 * side.Id, 40, true, 0, false, -1, null))
            .Where(un => un != null)).ToList();
        // The sides start around x 50 and 60, so a common goal at 55 drives them into each other.
        units.ForEach(un => UnitAct.setUnObjXY(fight, un, 55, 40));

        for (var tick = 0; tick < 600; tick++)
        {
            BattleAct.process(fight);
            // A helicopter keeps its place in the air even when it has landed.
            Assert.All(units.Where(un => un.Life > 0), un => Assert.Same(
                un, un.UnType.Type == UnitType.UNIT_TYPE_HELICOPTER ? fight.Map.Cells[un.Y][un.X].Air : UnitAct.getUnitCell(fight, un).Dynamic));
        }

        Assert.InRange(units.Count(un => un.Life == 0), 10, units.Count - 1);
        // Life is above 0 for the living, below 0 for the dying and 0 once a unit is erased. Those
        // already dying only need eraseUnit.
        foreach (var un in units.Where(un => un.Life != 0))
        {
            if (un.Life > 0)
                UnitAct.startUnitDying(fight, un, 1, null, null);
            UnitAct.eraseUnit(fight, un);
        }

        AssertEmptyMap(fight);
        Assert.All(fight.SidesOrdered, side => Assert.Equal((0, 0), (side.UnCount, side.Cp)));
    }

    [Fact]
    public void AHelicopterThatTakesOffLeavesNothingOnTheGround()
    {
        const int Hopper = 20;
        var content = BattleContent.Load(BattleContent.FindFolder());
        var field = content.CreateBattle(new BattleSetup { Map = "salt_bay", Seats = [new(2, 0), new(1, 1)] });
        field.Gai = new GAI { Commands = [] };
        field.init();
        var side = field.Sides[1];
        var un = UnitAct.createUnit(field, null, side, BattleAct.getEntity(field, side.UnTypes, Hopper, side), 46, 14, true, 0, false, -1, null);

        // Two hops one way and one back, each with 150 ticks to land. A claim left on the ground
        // at any takeoff would show up in the empty map check at the end.
        foreach (short x in new short[] { 50, 54, 47 })
        {
            BattleAct.performCommand(field, new AICommUnitsMove { SideId = side.Id, X = x, Y = 14, Units = [un.Id] });
            for (var tick = 0; tick < 150; tick++)
                BattleAct.process(field);
            Assert.Equal((x, Unit.OCCUPATION_GROUND), (un.X, un.Occupation));
        }

        UnitAct.startUnitDying(field, un, 1, null, null);
        UnitAct.eraseUnit(field, un);
        AssertEmptyMap(field);
    }

    private Unit Create(UnitType type, int x, int y) =>
        UnitAct.createUnit(battle, null, Side, type, x, y, true, 0, false, -1, null);

    /// <summary>
    /// Each cell has a Crosscell with its own occupant, claim and skirts, so both are checked. Air
    /// exists once per cell.
    /// </summary>
    private static void AssertEmptyMap(Battle battle) => Assert.All(battle.Map.Cells.SelectMany(row => row), cell =>
    {
        Assert.Null(cell.Air);
        Assert.All([cell, cell.Crosscell], point =>
        {
            Assert.Null(point.Dynamic);
            Assert.Null(point.CellSched);
            Assert.Empty(point.Skirts);
        });
    });

    private static List<Unit> Around(UnitsAround units)
    {
        var found = new List<Unit>();
        foreach (var un in units)
            found.Add(un);
        return found;
    }

    private sealed class View : CommandAdd
    {
        public int Created { get; private set; }

        public int Erased { get; private set; }

        public override void addCommandUnitCreate(Unit unit, Building bu) => Created++;

        public override void addCommandUnitErase(Unit unit) => Erased++;
    }
}
