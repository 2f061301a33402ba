/*
 * Drives a battle with orders written as text, a command name followed by key=value pairs, and
 * checks both the number that Give returns and what the order does to the battle. Names such as
 * tank or foehq stand for objects of the OrderGround, and a test can add its own through Objects.
 * An order mostly sets something going, so the tests then advance the battle with Run or RunUntil
 * and look at units, buildings, gold or mines. The last test instead compares checksums of a
 * running battle and a restored copy, tick by tick.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace Shared.Tests.model.battle;

public class OrderTests
{
    private readonly FrontView view = new();
    private readonly OrderGround ground;

    /// <summary>
    /// The ground needs the view, and a field initializer can't refer to another instance field, so
    /// it is made here. xUnit constructs the class anew for every test case, so no order leaves
    /// traces for the next row.
    /// </summary>
    public OrderTests() => ground = new OrderGround(view);

    private Battle Battle => ground.Battle;

    /// <summary>
    /// Rows for the same command differ in little, which ties a code to its cause. Moving the tank
    /// to X=99 gives 0, yet naming the object 9999 as well gives 5. BuSet gives -32 at X=40 Y=40
    /// and -33 at X=13 Y=5. No ticks run here, so the code depends on the starting ground alone.
    /// </summary>
    [Theory]
    [InlineData("UnitsMove SideId=9 X=5 Y=5", 1)]
    [InlineData("UnitsMove X=5 Y=5 Units=tank,hq", 3)]
    [InlineData("UnitsMove X=5 Y=5 Units=tank,foe", -6)]
    [InlineData("UnitsMove X=99 Y=5 Units=tank", 0)]
    [InlineData("UnitsMove X=99 Y=5 Units=tank ObjId=9999 ObjCategory=7 ObjTypeId=15", 5)]
    [InlineData("UnitsPatrolTargeting X1=-100 Y1=0 X2=0 Y2=0 Units=tank", 5)]
    [InlineData("UnitsPsionic X=62 Y=5 Units=psionic", 5)]
    [InlineData("UnitsBombard X=-151 Y=5 Units=gun", 5)]
    [InlineData("UnitBombersTargeting X1=-1100 Y1=0 X2=0 Y2=0 Units=bomber", 5)]
    [InlineData("UnitBombersTargeting X1=0 Y1=0 X2=900 Y2=0 Units=fighter", -51)]
    [InlineData("AircraftRebase BuId=barracks Units=fighter", -111)]
    [InlineData("Squad Area=1 Units=2x30", 151)]
    [InlineData("Implosion BuId=hq Units=saboteur", 82)]
    [InlineData("Implosion BuId=foehq Units=tank", -82)]
    [InlineData("Implosion BuId=9999 ObjTypeId=9999 X=5 Y=5 Units=saboteur", 81)]
    [InlineData("UnitLoading X=5 Y=5 ObjId=0 Units=rifleman", 0)]
    [InlineData("UnitLoading X=5 Y=5 ObjId=foe Units=rifleman", 1)]
    [InlineData("UnitLoading X=5 Y=5 ObjId=tank Units=rifleman", 161)]
    [InlineData("MineLay SideId=2 Mines=3:50:50 Units=layer", 71)]
    [InlineData("MineLay SideId=2 Mines=0:50:-1 Units=layer", -72)]
    [InlineData("MineLay SideId=2 Mines=6:50:50 Units=layer", -72)]
    [InlineData("MineLay Mines=0:5:30 Units=tank", -73)]
    [InlineData("BuSet BuType=777", 31)]
    [InlineData("BuSet BuType=5 X=40 Y=40 Angle=270", -32)]
    [InlineData("BuSet BuType=5 X=13 Y=5 Angle=270", -33)]
    [InlineData("BuildingRemove Bu=9999", -2)]
    [InlineData("BuildingUpgrade Bu=wall", 3)]
    [InlineData("BuildingUpgrade Bu=airport", 21)]
    [InlineData("BuildingRepair Bu=power Price=0", -92)]
    [InlineData("BuildingRallyPoint Bu=barracks X=62 Y=0", 11)]
    [InlineData("BuyUnit UnType=1000030 Bu=foehq", -6)]
    [InlineData("BuyUnit UnType=1000030 Bu=power", 42)]
    [InlineData("BuyUnit UnType=1000033 Bu=barracks", 43)]
    [InlineData("CancelBuyUnit UnType=1000030 Bu=barracks", -101)]
    [InlineData("Boost BoostId=7", -61)]
    [InlineData("BoostBuyAndApply GoodsId=1", 61)]
    [InlineData("NuclearLaunch X=500 Y=500", -131)]
    [InlineData("BonusChest ChestId=1", -121)]
    [InlineData("BonusChest Tick=1", 121)]
    [InlineData("TutorialFinished TutorialId=-1", -141)]
    [InlineData("ChatMessageSend CellX=62 CellY=0", 5)]
    [InlineData("ChatMessageSend SideId=11 CellX=-1 CellY=5", 0)]
    public void AnOrderTellsWhatIsWrong(string order, int code) => Assert.Equal(code, ground.Give(order));

    [Fact]
    public void WhatHasToBeResearchedFirstCantBeBuilt()
    {
        // Type ids carry the building number in their last two digits, so the remainder by 100
        // finds the barracks whatever stands before them. ABuildingIsBuiltTrainsAndIsGivenUp
        // places the same building on the same cell with this level left alone and gets 0.
        ground.Own.BuTypes.Values.First(type => type.Id % 100 == BuildingGround.Barracks).Levels[0].Available = BuildingLevelType.AVAILABLE;
        Assert.Equal(AICommErrorCodes.ERROR_NC_BU_CONTRIBUTION, ground.Give("BuSet BuType=5 X=18 Y=8 Angle=270"));
    }

    [Fact]
    public void AGroupKeepsItsShapeAtItsDestination()
    {
        var type = ground.Unit("rifleman").UnType;
        var group = new List<Unit>();
        foreach (var x in (int[])[40, 42, 44])
            foreach (var y in (int[])[20, 22, 24])
                group.Add(UnitAct.createUnit(Battle, null, ground.Own, type, x, y, true, 0, false, 0, null));

        // The command is filled in directly because these new units have no names on the ground
        // that an order text could use.
        new AICommUnitsMove { SideId = 1, X = 35, Y = 35, Units = [.. group.Select(unit => unit.Id)] }.execute(Battle);

        // Offsets from the group's centre (42, 22) are halved around the goal: the unit at (40,
        // 20) must head for (34, 34), the one at (44, 24) for (36, 36). This has to be checked
        // before any tick runs, since the expected values come from the units' present cells.
        Assert.Equal(group.Select(unit => (35 + (unit.X - 42) / 2, 35 + (unit.Y - 22) / 2)), group.Select(unit => ((int)unit.DestX, (int)unit.DestY)));
        ground.RunUntil(() => group.All(unit => Math.Abs(unit.X - 35) <= 2 && Math.Abs(unit.Y - 35) <= 2), 400);
    }

    [Fact]
    public void UnitsStopPatrolAndHoldTheirPosition()
    {
        var tank = ground.Unit("tank");
        ground.Give("UnitsMove X=23 Y=50 Units=tank");
        ground.Run(30);
        // Unlike UnitsMove, which answers -6 for tank,foe, stopping accepts a list that names a
        // unit of the other side.
        Assert.Equal(0, ground.Give("UnitsStop Units=tank,foe,rifleman"));
        var stopped = tank.Y;
        ground.Run(60);
        // The tank was driving towards Y=50, so one more cell is allowed for the step it had
        // begun.
        Assert.InRange(tank.Y, stopped, stopped + 1);

        // Patrol points are in hundredths of a cell: 2300 is column 23 and 3600 is row 36, while
        // the tank's own row has to be multiplied by 100.
        ground.Give($"UnitsPatrolTargeting X1=2300 Y1={tank.Y * 100} X2=2300 Y2=3600 Units=tank");
        ground.RunUntil(() => tank.Y == 36, 300);
        // Coming back to the first point shows that the tank patrols and didn't just drive to row
        // 36.
        ground.RunUntil(() => tank.Y <= stopped + 1, 300);

        ground.Give("UnitsHoldPosition Units=tank");
        Assert.Equal(UnitTaskType.HOLD_POSITION, tank.TaskVisual);
    }

    [Fact]
    public void ABuildingIsBuiltTrainsAndIsGivenUp()
    {
        ground.Own.Gold = 1000;
        Assert.Equal(0, ground.Give("BuSet BuType=5 X=18 Y=8 Angle=270 RequestId=4"));
        // The array has empty slots, so the last one that is filled is taken as the new building.
        var barracks = ground.Own.Buildings.Last(building => building != null);
        // The price of 300 is taken when the order is given, before any tick: 1000 becomes 700.
        Assert.Equal((18, 700), (barracks.X, ground.Own.Gold));
        // Registers the building under a name, so that the orders below can say Bu=new.
        ground.Objects["new"] = barracks;
        ground.RunUntil(() => barracks.State == Building.STATE_ACTIVE, 400);

        ground.Give("BuildingRallyPoint Bu=new X=25 Y=14");
        var gold = ground.Own.Gold;
        Assert.Equal(0, ground.Give("BuyUnit UnType=1000030 Bu=new"));
        Assert.Equal(0, ground.Give("BuyUnit UnType=1000030 Bu=new"));
        Assert.Equal(0, ground.Give("CancelBuyUnit UnType=1000030 Bu=new"));
        // Two units are bought and one is cancelled, so exactly one price may be missing:
        // cancelling pays the whole price back.
        Assert.Equal(gold - ground.Own.UnTypes[1000030].Price, ground.Own.Gold);
        var units = ground.Own.UnCount;
        ground.RunUntil(() => ground.Own.Units.Any(unit => unit is { X: 25, Y: 14 }), 400);
        // The cancelled unit must not turn up, so the count grows by one although two were
        // ordered.
        Assert.Equal(units + 1, ground.Own.UnCount);

        // Damage comes first so that there is something to repair, and the delay is set to zero.
        // The second repair order follows without a tick between them and is turned down with -91.
        barracks.Life -= 500;
        barracks.RepairDelayTick = 0;
        Assert.Equal(0, ground.Give("BuildingRepair Bu=new Price=5"));
        Assert.Equal(-91, ground.Give("BuildingRepair Bu=new Price=5"));
        Assert.Equal(0, ground.Give("BuildingRemove Bu=new"));
        Assert.True(barracks.Destroyed);
    }

    [Fact]
    public void ABoostIsUsedUp()
    {
        Assert.Equal(0, ground.Give("Boost BoostId=1"));
        Assert.NotNull(ground.Own.BoostActive);
        // Boost 1 is refused because none is left, not because a boost is active: boost 2 is
        // accepted right after it while the first was already in use.
        Assert.Equal(-61, ground.Give("Boost BoostId=1"));
        Assert.Equal(0, ground.Give("Boost BoostId=2"));
        Assert.Equal((0, 1), (ground.Own.BoostsFree[1].Count, ground.Own.Boosts[2].Count));
    }

    [Fact]
    public void ATransportCarriesUnits()
    {
        var transport = ground.Unit("transport");
        Assert.Equal(0, ground.Give("UnitLoading X=24 Y=24 ObjId=transport Units=rifleman,engineer"));
        ground.RunUntil(() => transport.TransferList.Count == 2, 400);

        ground.Give("UnitsMove X=40 Y=24 Units=transport");
        ground.RunUntil(() => transport.X == 40, 400);
        ground.Give("TransportLoad Act=0 Units=transport");
        // TransportLoad with Act=0 sets the passengers down. They are counted by column alone,
        // less than 4 cells from 40, and the pattern also passes over empty slots in Units.
        ground.RunUntil(() => ground.Own.Units.Count(unit => unit is { Life: > 0 } && unit != transport && Math.Abs(unit.X - 40) < 4) == 2, 100);
    }

    [Fact]
    public void MinesAreLaidAndSwept()
    {
        var foe = Battle.Sides[2];
        var gold = foe.Gold;
        // Each mine is written as type:x:y. Naming the layer twice does no harm to the order.
        Assert.Equal(0, ground.Give("MineLay SideId=2 Mines=0:44:40,0:45:40 Units=layer,layer"));
        Assert.Equal(0, ground.Give("MineLay SideId=2 Mines=2:46:40 Units=layer"));
        // The second order must join the set of the first, otherwise Single would find two.
        var set = Assert.Single(foe.MineLayingSets);
        // All three mines are paid for when ordered, before the first one lies on the ground.
        Assert.Equal(gold - set.Mines.Sum(mine => mine.Type.Price), foe.Gold);
        ground.RunUntil(() => Battle.Alliances[1].Mines.Count == 3, 1500);
        Assert.Empty(foe.MineLayingSets);

        // Sends the units of side 2 to (60, 60), away from the mines in columns 44 to 46, before
        // the sweep begins.
        ground.Give("UnitsMove SideId=2 X=60 Y=60 Units=layer,foe");
        Assert.Equal(0, ground.Give("MineSweep X=45 Y=40 Units=engineer,tank"));
        ground.RunUntil(() => Battle.Alliances[1].Mines.Count == 0, 2000);
    }

    [Fact]
    public void ADeployedGunFiresAtAPointAsFarAsItReaches()
    {
        var gun = ground.Unit("gun");
        Assert.Equal(0, ground.Give($"UnitsSpec State={UnitStateSpecType.SPEC_TO_SIEGE} Units=gun,tank"));
        ground.RunUntil(() => gun.State == 1, 100);
        // The range of the deployed state, in hundredths of a cell like the coordinates of the
        // order.
        var reach = gun.UnType.States[1].UndergoOriginal[0];

        // A point somewhat out of range is still accepted: 150 beyond the reach gives a target,
        // 201 beyond it leaves Obj null.
        ground.Give($"UnitsBombard X={gun.X * 100 + reach + 201} Y={gun.Y * 100} Units=gun");
        Assert.Null(gun.Obj);
        ground.Give($"UnitsBombard X={gun.X * 100 + reach + 150} Y={gun.Y * 100} Units=gun,tank");

        ground.RunUntil(() => view.Shots.Count > 0, 200);
        var point = Assert.IsType<EmptyTarget>(view.Shots[0].At);
        // The shot is pulled back to 99 percent of the reach. With a reach of 1000, a point
        // ordered 1150 away would be hit at 990. The target keeps its cell and the rest in
        // hundredths apart, so both are added up again.
        Assert.Equal((gun.X * 100 + reach * 99 / 100, gun.Y), (point.X * 100 + point.Dx, point.Y));
    }

    [Fact]
    public void PlanesBombGuardAndMove()
    {
        var (bomber, fighter) = (ground.Unit("bomber"), ground.Unit("fighter"));
        var headquarters = ground.Building("foehq");
        var life = headquarters.Life;
        // The fighter in the list doesn't spoil the order as long as a bomber is there; alone it
        // gives -51 in the table above.
        Assert.Equal(0, ground.Give("UnitBombersTargeting X1=5400 Y1=5550 X2=5800 Y2=5550 Units=fighter,bomber"));
        ground.RunUntil(() => headquarters.Life < life, 1000);

        var draws = Battle.RandomPos;
        Assert.Equal(0, ground.Give("FightersGuard Units=fighter,bomber"));
        // Guarding must draw exactly one random number. Battles that are to stay alike depend on
        // the position in the random sequence, so an extra draw would change everything after it.
        Assert.Equal((draws + 1, 2), (Battle.RandomPos, fighter.Patrol.Length));
        ground.RunUntil(() => fighter.State == 0, 100);
        Assert.Equal(0, ground.Give("UnitsStop Units=fighter"));
        ground.RunUntil(() => fighter is { State: 1, Moving: false }, 1000);
        // The bomber gets no order to return. It has to come to rest in state 1 by itself, like
        // the fighter that was told to stop.
        ground.RunUntil(() => bomber is { State: 1, Moving: false }, 2000);
    }

    [Fact]
    public void ABuildingIsMarkedForSaboteursOnce()
    {
        Assert.Equal(0, ground.Give("Implosion BuId=foehq Units=saboteur,tank"));
        Assert.Equal(-81, ground.Give("Implosion BuId=foehq Units=saboteur"));
        // No building has the id 9999, but a known type and a position are enough for a second
        // mark. With an unknown type the same kind of order gives 81.
        Assert.Equal(0, ground.Give($"Implosion BuId=9999 ObjTypeId={ground.Building("foehq").BuType.Id} X=40 Y=40 Units=saboteur"));

        var saboteur = ground.Unit("saboteur");
        Assert.Equal((2, Unit.TASK_IMPLOSION), (saboteur.ImplosionSets.Count, saboteur.Task));
    }

    [Fact]
    public void AWallThatIsGoneIsLookedForInVain()
    {
        var tank = ground.Unit("tank");
        Assert.Equal(0, ground.Give("UnitsMove X=23 Y=40 Units=tank ObjId=9999 ObjCategory=7 ObjTypeId=15"));
        // The id is unknown, yet category and type in the order still give the tank a Wall as its
        // target.
        Assert.IsType<Wall>(tank.Obj);
        // Saves while the tank is aiming at a wall that doesn't exist, so saving has to cope with
        // such a target.
        ground.Save();
        ground.RunUntil(() => tank.Obj == null, 400);
        Assert.InRange(tank.Y, 28, 40);
    }

    [Fact]
    public void SquadsComeAtOnceOrFromTheEdge()
    {
        var units = ground.Own.UnCount;
        // Entries read as count x type. The unknown type 7777 is passed over without an error, so
        // just two units are added, and with Area=0 they are there before any tick.
        Assert.Equal(0, ground.Give("Squad Area=0 Units=2x1000030,5x7777"));
        Assert.Equal(units + 2, ground.Own.UnCount);
        Assert.Equal(0, ground.Give("Squad Area=2 Units=3x1000030,0x1000030,5x7777"));
        // Area=2 brings its three units in over time, and the entry with count 0 adds none: 2 + 3
        // makes 5. TroopsCute must be empty once they have arrived.
        ground.RunUntil(() => ground.Own.UnCount == units + 5, 200);
        Assert.Empty(ground.Own.TroopsCute);
    }

    [Fact]
    public void AnEarlySurrenderIsAFlight()
    {
        Assert.Equal(0, ground.Give("Surrender"));

        Assert.True(ground.Own.Flee);
        Assert.Empty(ground.Own.Hqs);
        // The headquarters are gone at once, but the winner is settled only as the battle is
        // processed. Alliance 1 is the one of side 2.
        ground.Run(2);
        Assert.Equal(1, Battle.WinAlliance);
    }

    [Fact]
    public void ATutorialStepIsFinishedOnce()
    {
        Battle.TutorialId = 3;
        Battle.TutorialGotoTimeout = 8;
        // Marks 5 and 8 are both refused with -142 while the timeout is 8, and the step stays
        // open. Mark 0 finishes it, after which the same order gives -141.
        Assert.Equal(-142, ground.Give("TutorialFinished TutorialId=3 Gotomark=5"));
        Assert.Equal(-142, ground.Give("TutorialFinished TutorialId=3 Gotomark=8"));
        Assert.Equal(0, ground.Give("TutorialFinished TutorialId=3 Gotomark=0"));
        Assert.Equal(-141, ground.Give("TutorialFinished TutorialId=3 Gotomark=0"));
    }

    [Theory]
    [InlineData("UnitsMove X=23 Y=40 Units=tank ObjId=9999 ObjCategory=7 ObjTypeId=15")]
    [InlineData("UnitsMove X=40 Y=40 SameSpeed=true TakePosition=true Units=tank,gun,rifleman")]
    [InlineData("UnitsBombard X=3010 Y=4020 Units=gun")]
    [InlineData("UnitBombersTargeting X1=5400 Y1=5550 X2=5800 Y2=5550 Units=bomber")]
    [InlineData("MineLay SideId=2 Mines=0:44:40,0:45:40 Units=layer")]
    [InlineData("UnitLoading X=24 Y=24 ObjId=transport Units=rifleman,engineer")]
    [InlineData("Squad Area=2 Units=3x1000030")]
    public void WhoJoinsLaterSeesAnOrderCarriedOutAlike(string order)
    {
        Assert.Equal(0, ground.Give(order));
        // Nine ticks leave the order half done, so the copy has to take over targets, ways and
        // counters in the middle of their course.
        ground.Run(9);
        var joined = OrderGround.Restore(Battle);
        for (var i = 0; i < 300; i++)
        {
            BattleAct.process(joined);
            ground.Run(1);
            // The tick number stands on both sides so that a failure tells at which tick the two
            // battles first went apart.
            Assert.Equal((i, BattleAct.calcCRC(Battle)), (i, BattleAct.calcCRC(joined)));
        }
    }
}
