/*
 * Checks the longer tasks of units: carrying passengers, setting off, sweeping and laying mines,
 * and sabotage. The tests call the UnitAct methods in the order a task goes through: one that
 * picks a target, one that checks whether the target still holds, and clearTask to let go. Unit
 * and target often point to each other, and orders are shared through sets, so most assertions
 * look at both ends. The helpers Order and Lay make the links that the tested methods rely on.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class UnitTaskTests
{
    private readonly Battle battle = TestBattle.Create();

    [Fact]
    public void ATransportTakesInWhatFitsAndLetsItOutInOrder()
    {
        var truck = Create(1, CreateType(UnitType.UNIT_TYPE_TRANSPORT_LAND), 10, 10);
        truck.UnType.States[0].Spec = UnitStateSpecType.SPEC_LOAD | UnitStateSpecType.SPEC_UNLOAD;
        (truck.UnType.LoadRadius, truck.UnType.Transport_radius, truck.RemainCapacity) = (2, 5, 10);
        var light = CreatePassenger(4, 12, 10);
        var second = CreatePassenger(6, 11, 10);
        var first = CreatePassenger(6, 10, 11);
        CreatePassenger(0, 9, 10);
        var away = CreatePassenger(1, 14, 10);
        first.Life = 77;
        var cp = battle.Sides[1].Cp;

        UnitAct.setTransportLoadTask(battle, truck);
        UnitAct.setUnitsLoading(battle, truck);
        // With room for 10, first takes 6. That leaves 4, too little for second but enough for
        // light. second keeps waiting beside the truck, and away, outside LoadRadius but within
        // Transport_radius, is called over. The passenger of weight 0 is not taken.
        UnitAct.loadUnits(battle, truck);

        Assert.Equal([first.UnType, light.UnType], truck.TransferList.Select(carried => carried.UnitType));
        Assert.Equal((0, Unit.TASK_WAIT), (truck.RemainCapacity, truck.Task));
        Assert.Equal((Unit.TASK_LOADING, truck), (second.Task, second.Carrier));
        Assert.Equal((Unit.TASK_LOADING, 10, 10), (away.Task, away.DestX, away.ObjY));
        UnitAct.eraseUnit(battle, first);
        UnitAct.eraseUnit(battle, light);
        // Boarding frees the places of the two passengers in UnCount, but their Cp stays with the
        // side while they are carried.
        Assert.Equal((cp, 4), (battle.Sides[1].Cp, battle.Sides[1].UnCount));

        UnitAct.setTransportUnLoadTask(battle, truck);
        UnitAct.unloadUnits(battle, truck);
        // One call lets out one passenger. first was loaded first and comes out first, with its
        // Life of 77 kept, into the slot that light left.
        Assert.Equal((77, Unit.TASK_TRANSPORT_UNLOAD), (battle.Sides[1].Units[1].Life, truck.Task));
        // With the side full the last passenger cannot be created. It is dropped rather than
        // blocking the truck: the capacity returns, the task ends and its Cp of 1 is given up.
        battle.Sides[1].UnCount = BattleSide.UNIT_MAX;
        UnitAct.unloadUnits(battle, truck);

        Assert.Equal((10, Unit.TASK_WAIT), (truck.RemainCapacity, truck.Task));
        Assert.Equal(cp - 1, battle.Sides[1].Cp);
    }

    [Theory]
    [InlineData(UnitType.UNIT_TYPE_VEHICLE, 0, 4, true)]
    [InlineData(UnitType.UNIT_TYPE_VEHICLE, 0, 2, false)]
    [InlineData(UnitType.UNIT_TYPE_CLAW, 0, 30, false)]
    [InlineData(UnitType.UNIT_TYPE_FORTRESS, 1000000, 30, false)]
    [InlineData(UnitType.UNIT_TYPE_FORTRESS, 1000006, 30, true)]
    [InlineData(UnitType.UNIT_TYPE_AMPHIBIAN, 6, 30, false)]
    [InlineData(UnitType.UNIT_TYPE_AMPHIBIAN, 0, 30, true)]
    public void AMineGoesOffUnderWhomItIsMeantFor(sbyte type, int mineType, sbyte detonate, bool goesOff)
    {
        var un = Create(1, CreateType(type), 10, 10);
        un.Task = Unit.TASK_MINE_DETECTING;
        var mine = Lay(2, 11, 10, new MineType { Id = mineType, Detonate = detonate, Life = 50 });
        // The mine must still be there at the start of each pass, so 60, 80 and 95 may not set it
        // off; only 110 may.
        foreach (short dx in new short[] { 60, 80, 95, 110 })
        {
            Assert.Same(mine, battle.Map.Cells[10][11].Mine);
            un.Dx = dx;
            UnitAct.checkClosestMineForDetonation(battle, un);
        }

        Assert.Equal(goesOff, battle.Map.Cells[10][11].Mine == null);
        Assert.Equal(goesOff, !battle.Alliances[1].Mines.Contains(mine));
        // A mine is registered in its cell, in its alliance's list and in the hash, and has to
        // vanish from all three.
        Assert.Equal(goesOff, battle.MineHash[0][0] == null);
    }

    [Fact]
    public void ABlastWearsAMineDown()
    {
        var mine = Lay(2, 11, 10, new MineType { Life = 50 });
        var blast = new Bullet { Alliance = 1, WeType = new WeaponType { DamageMedium = 40 } };

        // The mine belongs to alliance 1, as does this blast, which takes only 20 of its 50, half
        // of DamageMedium. The same blast from alliance 0 is enough for the remaining 30.
        UnitAct.damageMine(battle, mine, blast, 100);
        Assert.Equal(30, mine.Life);
        blast.Alliance = 0;
        UnitAct.damageMine(battle, mine, blast, 100);
        Assert.Null(battle.Map.Cells[10][11].Mine);
    }

    [Fact]
    public void ASweeperGoesForTheNearestMineItSees()
    {
        var sweeper = Create(1, CreateType(UnitType.UNIT_TYPE_CLAW), 10, 10);
        sweeper.UnType.DemineRadius = 4;
        sweeper.Task = Unit.TASK_MINE_DETECTING;
        var far = Lay(2, 13, 10, new MineType());
        var near = Lay(2, 12, 10, new MineType());
        Lay(2, 11, 10, new MineType { Id = MineType.MINE_TYPE_WATER });
        Lay(2, 10, 11, new MineType());
        Lay(1, 11, 11, new MineType());
        Array.Fill(battle.Alliances[0].Fog[0], 0, 11, 5);
        // Only row 10 is made visible. The mine at (10, 11) is nearer than the two candidates but
        // lies in row 11, so it must be ignored, as must the water mine and the side's own.
        Array.Fill(battle.Alliances[0].Fog[0], -1, 10, 1);

        UnitAct.detectMines(battle, sweeper);
        Assert.Equal((near, 12), (sweeper.MineDetected, sweeper.ObjX));
        UnitAct.removeMine(battle, near);

        // Once its mine is gone the sweeper gives up the target, and only then can detectMines
        // choose the next.
        Assert.False(UnitAct.checkMineDetected(battle, sweeper));
        UnitAct.detectMines(battle, sweeper);
        Assert.Equal((far, sweeper), (sweeper.MineDetected, far.Detecting));
        UnitAct.clearTask(battle, sweeper);
        Assert.Equal((null, null, Unit.TASK_WAIT), (sweeper.MineDetected, far.Detecting, sweeper.Task));
    }

    [Fact]
    public void ALayerTakesTheNearestMineOfAllItsSets()
    {
        var layer = CreateLayer(10, 10);
        var mate = CreateLayer(11, 11);
        var first = Order([layer, mate], (14, 10), (20, 10));
        var second = Order([layer], (12, 10), (11, 10));

        UnitAct.tryToLayMine(battle, layer);
        // The choice is by distance across both sets, not by order: (11, 10) is the second entry
        // of the second set.
        Assert.Same(second.Mines[1], layer.MineLayingCurr);
        Assert.Equal((Unit.TASK_MINE_LAYING, 11), (layer.Task, layer.ObjX));

        Create(1, CreateType(UnitType.UNIT_TYPE_VEHICLE), 11, 10);
        Assert.False(UnitAct.checkMineLaying(battle, layer));
        // A unit standing on the spot only interrupts the work. The order stays in its set, so
        // both entries remain.
        Assert.Equal((Unit.TASK_WAIT, 10, 2), (layer.Task, layer.ObjX, second.Mines.Count));

        // With row 10 visible the layer takes the occupied spot into account and turns to (12,
        // 10).
        Array.Fill(battle.Alliances[0].Fog[0], -1, 10, 1);
        UnitAct.tryToLayMine(battle, layer);
        Assert.Same(second.Mines[0], layer.MineLayingCurr);

        battle.Map.Cells[10][12].Mine = new Mine { Side = layer.Side, Type = second.Mines[0].Type };
        Assert.False(UnitAct.checkMineLaying(battle, layer));
        // A mine already lying there settles the order for good, so this time the entry is
        // removed.
        Assert.Equal((null, 1), (layer.MineLayingCurr, second.Mines.Count));

        UnitAct.startUnitDying(battle, layer, 1, null, null);
        // The second set had no other layer and goes with the dead one; the first lives on with
        // mate.
        Assert.Equal([first], layer.Side.MineLayingSets);
        Assert.Equal([mate], first.Units);
    }

    [Fact]
    public void SaboteursShareTheirBuildings()
    {
        var near = TestBattle.AddBuilding(battle, 2, TestBattle.CreateBuildingType(5, 3, 3), 15, 9);
        var far = TestBattle.AddBuilding(battle, 2, TestBattle.CreateBuildingType(5, 3, 3), 20, 9);
        var saboteurs = new[] { CreateSaboteur(10, 10), CreateSaboteur(10, 12) };
        var set = new ImplosionSet { Buildings = [far, near], Units = [.. saboteurs] };
        saboteurs[0].Side.ImplosionSets.Add(set);
        // The set is known to the side but not yet to the saboteur, so it finds nothing to do.
        UnitAct.tryToImplode(battle, saboteurs[0]);
        Assert.Null(saboteurs[0].ImplosionCurr);

        foreach (var un in saboteurs)
        {
            un.ImplosionSets = [set];
            UnitAct.tryToImplode(battle, un);
        }

        // The list starts with far, so the first saboteur chose by distance. A building already
        // taken is passed over, which sends the second to far. Starting costs EnWaste: 100 - 30 =
        // 70.
        Assert.Equal((near, far), (saboteurs[0].ImplosionCurr, saboteurs[1].ImplosionCurr));
        Assert.Equal((15, 10, 70), (saboteurs[0].ObjX, saboteurs[0].ObjY, saboteurs[0].Energy));

        UnitAct.clearTask(battle, saboteurs[0]);
        // The building loses its saboteur but stays marked, because the other one still works on
        // the set.
        Assert.Equal((null, Building.IMPLOSION_MARKED), (near.ImplosionUn, near.ImplosionStage));

        far.Life = 0;
        // The check fails for the destroyed building, yet the saboteur turns to near at once
        // instead of ending its task.
        Assert.False(UnitAct.checkImplosion(battle, saboteurs[1]));
        Assert.Equal((Unit.TASK_IMPLOSION, near), (saboteurs[1].Task, Assert.Single(set.Buildings)));
        UnitAct.clearTask(battle, saboteurs[1]);
        Assert.Equal(Building.IMPLOSION_NONE, near.ImplosionStage);
        // When the last saboteur leaves, the set is removed and its building is no longer marked.
        Assert.Empty(saboteurs[0].Side.ImplosionSets);
    }

    private static UnitType CreateType(sbyte type) => TestBattle.CreateType(type, UnitType.UNIT_CATEGORY_VEHICLE);

    private Unit Create(int side, UnitType type, int x, int y) =>
        UnitAct.createUnit(battle, null, battle.Sides[side], type, x, y, true, 0, true, 0, null);

    private Unit CreatePassenger(int weight, int x, int y)
    {
        // A type for each passenger lets the test tell them apart in TransferList, which records
        // types and not units.
        var type = CreateType(UnitType.UNIT_TYPE_VEHICLE);
        (type.Weight, type.Cp, type.States[0].Spec) = (weight, 1, UnitStateSpecType.SPEC_LOADED);
        return Create(1, type, x, y);
    }

    private Unit CreateLayer(int x, int y)
    {
        battle.Sides[1].MineTypes[0] = new MineType();
        var type = CreateType(UnitType.UNIT_TYPE_MINE_LAYER);
        type.Id = 1000000 + UnitType.UNIT_ID_ARMADILLO;
        return Create(1, type, x, y);
    }

    private Unit CreateSaboteur(int x, int y)
    {
        var type = CreateType(UnitType.UNIT_TYPE_SABOTEUR);
        (type.States[0].EnMax, type.States[0].EnWaste) = (100, 30);
        var un = Create(1, type, x, y);
        un.Task = Unit.TASK_IMPLOSION;
        return un;
    }

    private MineLayingSet Order(Unit[] layers, params (int X, int Y)[] cells)
    {
        var set = new MineLayingSet { Units = [.. layers] };
        set.Mines.AddRange(cells.Select(cell => new MineLaying { X = cell.X, Y = cell.Y, Type = new MineType(), Mine = new Mine() }));
        battle.Sides[1].MineLayingSets.Add(set);
        // A layer finds its work through its own list, so the set is entered there as well as on
        // the side.
        foreach (var un in layers)
            un.MineLayingSets.Add(set);
        return set;
    }

    private Mine Lay(int side, int x, int y, MineType type)
    {
        var owner = battle.Sides[side];
        var mine = new Mine { X = x, Y = y, Side = owner, Alliance = owner.Alliance, Type = type, Life = type.Life };
        battle.Map.Cells[y][x].Mine = mine;
        battle.Alliances[mine.Alliance].Mines.Add(mine);
        UnitAct.addMineToHash(battle, mine);
        return mine;
    }
}
