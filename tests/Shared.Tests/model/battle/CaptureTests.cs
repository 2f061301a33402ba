/*
 * Checks how sides take flags, chests and check points by standing next to them. Each test creates
 * the object through its Act class, places units with Front and runs a counted number of ticks, so
 * that the assertions fall just before and just after a capture. Teleporting a unit away or back
 * ends or starts a contest at a known tick. Two further tests cover what a watching client is told
 * and that ordinary ticks allocate no memory.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace Shared.Tests.model.battle;

public class CaptureTests
{
    /// <summary>
    /// Types of side 2 are 100 higher, so Scout is its 31 and its tank is Tank + 100.
    /// </summary>
    private const int Headquarters = 1, Rifleman = 30, Tank = 32, Helicopter = 35, Scout = 131;

    private readonly Front front = new();

    private Battle Battle => front.Battle;

    private BattleSide Side => Battle.Sides[1];

    private BattleSide Enemy => Battle.Sides[2];

    [Fact]
    public void AFlagBelongsToWhoHeldItsPlaceAlone()
    {
        front.Build(1, Headquarters, 2, 2);
        var flag = FlagAct.createFlag(Battle, 20, 20, 50, 6, 5, 10, 7, 0, 0, 0, 0, 0, 0, 100, 2, 8);
        // An aircraft beside the flag does not capture it: after 50 ticks there is no progress.
        front.CreateTarget(1, Helicopter, 20, 21);
        front.Run(50);
        Assert.Equal((0, null), (flag.CaptureProgress, flag.CaptureSide));

        var tank = front.CreateTarget(1, Tank, 21, 21);
        front.Run(100);
        // Progress is one behind the ticks, 99 after 100, so the flag changes hands on tick 101.
        Assert.Equal((99, null), (flag.CaptureProgress, flag.Side));
        front.Run(1);
        // The flag adds 5 to the 40 units of the headquarters. Its 10 and 7 show up as the
        // experience bonus and on top of the side's attack bonus.
        Assert.Equal((Side, 600, 45), (flag.Side, Side.Income, Side.HQUnitsTotal));
        Assert.Equal((10, Side.FlagAttackBonus + 7), (Side.XpFlagBonus, tank.FlagAttackBonus));

        var enemy = front.CreateTarget(2, Scout, 19, 19);
        front.Run(30);
        // With both sides present nobody is capturing.
        Assert.Null(flag.CaptureSide);

        UnitAct.teleportUnit(Battle, tank, 40, 20, false);
        front.Run(50);
        UnitAct.teleportUnit(Battle, tank, 21, 21, false);
        front.Run(9);
        // Alone for 50 ticks the enemy reaches 49, and 9 contested ticks take it back to 40.
        // Progress runs down step by step and is not wiped.
        Assert.Equal((40, Enemy), (flag.CaptureProgress, flag.CaptureSide));

        UnitAct.teleportUnit(Battle, tank, 40, 20, false);
        // From 40 the remaining 60 are enough; from zero it would have taken 101 ticks.
        front.Run(60);
        // The former owner loses all that the flag gave, its tank included, while the enemy's unit
        // gains the 7.
        Assert.Equal((Enemy, 400, 40, 0), (flag.Side, Side.Income, Side.HQUnitsTotal, Side.XpFlagBonus));
        Assert.Equal((0, Enemy.FlagAttackBonus + 7), (tank.FlagAttackBonus, enemy.FlagAttackBonus));
    }

    [Fact]
    public void AFlagMovesTheScriptOnlyForSidesWithAMarkup()
    {
        var jump = new GAICommandFlagJump { Sides = [new() { SideId = 1, Markup = -1 }, new() { SideId = 2, Markup = 5, Delay = 30 }] };

        // Side 1 has a markup of -1 and gets -1, meaning no jump; side 2 gets its own delay of 30.
        Assert.Equal((-1, 30), (FlagAct.captureFlagJump(Battle, Side, jump), FlagAct.captureFlagJump(Battle, Enemy, jump)));
        Assert.Equal((-1, 30), (FlagAct.processFlagJump(Battle, Side, jump, 0), FlagAct.processFlagJump(Battle, Enemy, jump, 30)));
    }

    [Fact]
    public void AChestOpensForWhoStaysAloneBesideIt()
    {
        var chest = BonusChestAct.createBonusChest(Battle, 20, 20, BonusChest.TYPE_BOX_RED, 0, BonusChest.OCCUPATION_LAND, 300);
        // Lies next to the rifleman too, but at sea, so a land unit must leave it closed.
        var sunken = BonusChestAct.createBonusChest(Battle, 22, 20, BonusChest.TYPE_USUAL, 0, BonusChest.OCCUPATION_SEA, 300);
        Side.Counters[1] = new Counter { BuUn = GAICommandCounter.COUNTER_CHEST };
        // Counts gold boxes alone, so the red one must leave it at 0.
        Side.Counters[2] = new Counter { BuUn = GAICommandCounter.COUNTER_CHEST, Type = 2, Subtype = BonusChest.TYPE_BOX_GOLD };
        front.CreateTarget(1, Rifleman, 21, 21);
        var rival = front.CreateTarget(2, Scout, 19, 19);
        front.Run(41);
        // The rival keeps progress at 0, and the time the chest was active for side 2 has been
        // extended to 44, beyond the current tick.
        Assert.Equal((0, 0, 44), (chest.CaptureProgress, chest.ActiveFrom[2], chest.Active[2]));

        UnitAct.teleportUnit(Battle, rival, 40, 40, false);
        // Three ticks reach 44, where the rival's time ends; the capture time starts there, and
        // this stops one tick short of it.
        front.Run(3 + Side.ContainerCaptureTime - 1);
        // The time that ended is moved to the past fields.
        Assert.Equal((0, 44), (chest.ActivePastFrom[2], chest.ActivePastTo[2]));
        var gold = Side.Gold;
        Assert.False(chest.Empty);
        front.Run(1);

        Assert.Equal((true, gold + 300, 300), (chest.Empty, Side.Gold, Side.BonusChestGold));
        Assert.Equal([1, 0], Side.Counters.Values.Select(counter => counter.getAmountVersionable(Battle)));
        Assert.Null(Battle.Map.Cells[20][20].Dynamic);
        Assert.Equal([sunken], Battle.Chests);
    }

    [Fact]
    public void SidesOutsideTheContestTakeNothing()
    {
        var chest = BonusChestAct.createBonusChest(Battle, 20, 20, 0, 0, BonusChest.OCCUPATION_LAND, 300);
        var point = CheckPointAct.createCheckPoint(Battle, 22, 20, 1, 0, CheckPoint.OCCUPATION_LAND, 5, 0, 0, []);
        // Stands between the chest and the check point, next to both, so that its distance cannot
        // be the reason for no progress.
        front.CreateTarget(2, Tank + 100, 21, 20);
        // Changed once the unit exists; the id of 100 is what puts the side outside the contest.
        Enemy.Id = 100;

        front.Run(20);

        Assert.Equal((0, 0), (chest.CaptureProgress, point.CaptureProgress));
        Assert.False(BonusChestAct.isActive(Battle, chest, Enemy));
    }

    [Fact]
    public void BuildingOverChestsRemovesThem()
    {
        // The first three lie under the headquarters placed at 10,10, the last one just beyond it
        // in column 14.
        foreach (var (x, y) in new[] { (10, 10), (11, 10), (13, 13), (14, 10) })
            BonusChestAct.createBonusChest(Battle, x, y, 0, 0, 0, 300);

        var building = front.Build(1, Headquarters, 10, 10);

        Assert.Equal([14], Battle.Chests.Select(chest => (int)chest.X));
        Assert.Same(building, Battle.Map.Cells[10][10].Dynamic);
        // Chests that are built over are removed, not opened, so nobody gets their gold.
        Assert.Equal(0, Side.BonusChestGold);
    }

    [Fact]
    public void ACheckPointIsTakenOnceByTheUnitsItAsksFor()
    {
        var point = CheckPointAct.createCheckPoint(Battle, 20, 20, 1, 0, CheckPoint.OCCUPATION_LAND, 50, 2, 0, []);
        var tank = front.CreateTarget(1, Tank, 21, 21);
        front.Run(60);
        // The point asks for a base of 2, so a tank without it makes no progress.
        Assert.Equal(0, point.CaptureProgress);

        tank.Base = 2;
        // Up to three ticks may pass before the tank is noticed, so counting starts from progress
        // 1. 48 more make 49, and the next tick takes the point at 50.
        front.RunUntil(() => point.CaptureProgress == 1, 4);
        front.Run(48);
        Assert.Same(point, Battle.Map.Cells[20][20].Dynamic);
        front.Run(1);

        Assert.Equal([point], Side.CheckPointsPicked);
        Assert.Empty(Battle.CheckPoints);
        Assert.Null(Battle.Map.Cells[20][20].Dynamic);
    }

    [Fact]
    public void AWatcherIsShownThingsOnceHoweverHeTurnsTheFog()
    {
        var watcher = new Watcher();
        // Set before the chest and the point are created, so no message about them can be missed.
        Battle.CommandAdd = watcher;
        var chest = BonusChestAct.createBonusChest(Battle, 20, 20, 0, 0, 0, 300);
        var point = CheckPointAct.createCheckPoint(Battle, 20, 22, 1, 0, 0, 50, 0, 0, []);
        // Seeing all, then not, then all again would show both things twice if the battle forgot
        // what it had sent.
        foreach (var seesAll in new[] { true, false, true })
        {
            watcher.SeesAll = seesAll;
            front.Run(20);
        }

        Assert.Equal([chest, point], watcher.Shown);
    }

    [Fact]
    public void UsualTicksAllocateNothing()
    {
        front.Build(1, Headquarters, 2, 2);
        // Capturing takes 9999 ticks and both sides are present, so nothing is captured while
        // memory is measured.
        FlagAct.createFlag(Battle, 20, 20, 50, 6, 5, 10, 7, 0, 0, 0, 0, 0, 0, 9999, 2, 8);
        BonusChestAct.createBonusChest(Battle, 22, 20, 0, 0, 0, 300);
        CheckPointAct.createCheckPoint(Battle, 20, 22, 1, 0, 0, 9999, 0, 0, []);
        front.CreateTarget(1, Tank, 21, 21);
        front.CreateTarget(2, Tank + 100, 19, 21);
        // Runs first so that code is compiled and lists have grown before the measurement.
        front.Run(200);

        // Counts this thread alone, so tests running beside it do not disturb the result.
        var before = GC.GetAllocatedBytesForCurrentThread();
        front.Run(40);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private sealed class Watcher : CommandAdd
    {
        public bool SeesAll { get; set; }

        /// <summary>
        /// A list and not a set, so that something shown twice fails the comparison.
        /// </summary>
        public List<Dynamic> Shown { get; } = [];

        public override bool OB => true;

        public override bool GlobalVisible => SeesAll;

        public override void addCommandBonusChestCreate(BonusChest bonus) => Shown.Add(bonus);

        public override void addCommandCheckPointCreate(CheckPoint checkPoint) => Shown.Add(checkPoint);
    }
}
