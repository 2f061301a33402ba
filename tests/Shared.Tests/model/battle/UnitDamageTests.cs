/*
 * Checks how damage, regeneration, stuns, psionic capture, the reduction for an early rush and
 * shields change units and the sides that own them. Each test places units with Create on a small
 * battle, calls UnitAct directly and reads the results from the units and sides. xUnit makes a new
 * instance of the class for each case, so changes to battle and type do not leak. Within a case,
 * units built from type share that object, and setting a field on it affects them all.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class UnitDamageTests
{
    private readonly Battle battle = TestBattle.Create();
    private readonly UnitType type = TestBattle.CreateType(UnitType.UNIT_TYPE_VEHICLE, UnitType.UNIT_CATEGORY_VEHICLE);

    /// <summary>
    /// The victim is on side 1, so killer 2 is an enemy and killer 1 is the victim's own side. The
    /// loss of one unit and 500 points is booked either way, but only the enemy is credited.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 50, 400)]
    [InlineData(1, 0, 0, 0)]
    public void AKillCountsForTheEnemyOnly(int killer, int killed, int killScore, int gain)
    {
        type.Score = 4000;
        type.Score_melee = 50;
        type.Cp = 2;
        var victim = Create(1, type, 5, 5);
        var side = battle.Sides[killer];
        // The two counters differ only in Subtype, so matching on BuUn and Type alone would
        // wrongly raise the second one too.
        var lost = new Counter { BuUn = 3, Type = Counter.TYPE_CATEGORY, Subtype = UnitType.UNIT_CATEGORY_VEHICLE };
        victim.Side.Counters[1] = lost;
        victim.Side.Counters[2] = new Counter { BuUn = 3, Type = Counter.TYPE_CATEGORY, Subtype = UnitType.UNIT_CATEGORY_SHIP };

        UnitAct.generateBasicDamage(battle, victim, 130, 1, null, null, null, true, side, null, -1);

        Assert.Equal((-1, 1, 500), (victim.Life, victim.Side.StatUnitsLost, victim.Side.StatPointsLost));
        Assert.Equal((killed, killScore, gain), (side.StatUnitsKilled, side.KillUnitScore, side.StatPointsGain));
        Assert.Equal([1, 0], victim.Side.Counters.Values.Select(counter => counter.AmountInt));
    }

    /// <summary>
    /// One point of life takes 600 / rate ticks. Rate 7 gives 85 ticks and 714 thousandths, and the
    /// thousandths add up: seven intervals make 599.998, hence 599 and not 600. Rate 0 still grants
    /// the point already due at tick 0.
    /// </summary>
    [Theory]
    [InlineData(60, 100, new[] { 10, 20, 30 })]
    [InlineData(7, 700, new[] { 85, 171, 257, 342, 428, 514, 599, 685 })]
    [InlineData(0, 0, new[] { 0 })]
    public void LifeComesBackAtTheRateOfTheState(short rate, int until, int[] ticks)
    {
        type.States[0].Regen = rate;
        var un = Create(1, type, 5, 5);
        // Exactly as many points are missing as gains are expected. The first row runs on to tick
        // 100, which shows that a unit at full life gains nothing after tick 30.
        un.Life = (short)(type.Life - ticks.Length);
        un.RegenerateNextTick = ticks[0];
        un.RegenerateNextMillitick = rate == 7 ? 714 : 0;
        var gained = new List<int>();
        for (battle.GlobalTick = 0; battle.GlobalTick <= until; battle.GlobalTick++)
        {
            int life = un.Life;
            UnitAct.regenerate(battle, un);
            gained.AddRange(Enumerable.Repeat(battle.GlobalTick, un.Life - life));
        }

        Assert.Equal(ticks, gained);
    }

    [Fact]
    public void AStunPutsEverythingOff()
    {
        var un = Create(1, type, 5, 5);
        battle.GlobalTick = 249;
        // As a signed byte 250 is -6. Put off by 10 it has to wrap as an unsigned byte does: 260 -
        // 256 = 4.
        un.Think = unchecked((sbyte)250);
        un.TaskUntilTick = 260;
        un.FlagShoot = 1;

        UnitAct.stunUnit(battle, un, 10);

        Assert.Equal((4, 270, 259, 0), (un.Think, un.TaskUntilTick, un.StunnedUntilTick, un.FlagShoot));
    }

    [Fact]
    public void TheCaptivesOfADeadPsionicWhoseSideIsFullStayAndDieInPeace()
    {
        var psionic = Create(1, TestBattle.CreateType(UnitType.UNIT_TYPE_PSIONIC, UnitType.UNIT_CATEGORY_INFANTRY), 5, 5);
        psionic.UnType.Cp = 2;
        var near = Create(2, type, 7, 5);
        var alsoNear = Create(2, type, 8, 5);
        var far = Create(2, type, 9, 5);
        var home = battle.Sides[2];

        // A cell is 100 wide, so the three units are 200, 300 and 400 from the centre. A distance
        // equal to the radius still counts.
        UnitAct.psionicCatch(battle, psionic, 500, 500, 300);

        Assert.Equal([near, alsoNear], psionic.UnitsCaught.OrderBy(un => un.Id));
        Assert.Equal((battle.Sides[1], 0, psionic), (near.Side, near.Alliance, near.CaughtByPsionic));
        Assert.Equal((3, 1), (battle.Sides[1].UnCount, home.UnCount));
        Assert.Same(far, Assert.Single(home.Units, un => un != null));

        // Leaves just the last slot free, so one captive can return and the other cannot. Which
        // one returns is left open.
        for (var i = 0; i < home.Units.Length - 1; i++)
            home.Units[i] ??= new Unit { Life = 1 };
        UnitAct.startUnitDying(battle, psionic, 1, null, null);
        UnitAct.eraseUnit(battle, psionic);

        var back = Assert.Single(home.Units, un => un == near || un == alsoNear);
        var kept = back == near ? alsoNear : near;
        Assert.Equal((home, 1), (back.Side, back.Alliance));
        // The captive without a slot stays on side 1 and still points to the erased psionic. Its
        // own death must cope with that and clear its cell.
        Assert.Equal((battle.Sides[1], psionic), (kept.Side, kept.CaughtByPsionic));
        UnitAct.startUnitDying(battle, kept, 1, null, null);
        UnitAct.eraseUnit(battle, kept);
        Assert.Null(battle.Map.Cells[kept.Y][kept.X].Dynamic);
        UnitAct.psionicCatch(battle, psionic, 900, 500, 300);
        Assert.Same(home, far.Side);
    }

    [Fact]
    public void CommandPointsStayWithTheirUnitsWhateverBecomesOfThem()
    {
        var psion = TestBattle.CreateType(UnitType.UNIT_TYPE_PSIONIC, UnitType.UNIT_CATEGORY_INFANTRY);
        (psion.Cp, type.Cp) = (5, 1);
        var psionic = Create(1, psion, 5, 5);
        var shot = Create(2, type, 7, 5);
        var transport = Create(2, type, 8, 5);
        transport.TransferList.Add(new TransferInfo { UnitType = type, Life = 10 });
        // The passenger goes into the list directly, so its Cp has to be added to the side by
        // hand.
        battle.Sides[2].Cp++;
        UnitAct.psionicCatch(battle, psionic, 500, 500, 300);

        UnitAct.startUnitDying(battle, shot, 1, null, null);
        UnitAct.eraseUnit(battle, shot);
        UnitAct.startUnitDying(battle, psionic, 1, null, null);
        UnitAct.eraseUnit(battle, psionic);
        UnitAct.psionicCatch(battle, psionic, 500, 500, 300);

        Assert.Same(battle.Sides[2], transport.Side);
        Assert.Equal((0, 2), (battle.Sides[1].Cp, battle.Sides[2].Cp));
    }

    /// <summary>
    /// The group is un plus friends + 1 others, at Cp 2 each. For 8 that makes 20, halfway from 10
    /// to 30, so the result is halfway from 40 to 100: 70. Tick 150 is halfway from TickMin to
    /// TickMax and halves it to 35. A group of 8 Cp is under the minimum and gets 0, one of 36 is
    /// over the maximum and gets 100.
    /// </summary>
    [Theory]
    [InlineData(8, 100, 70)]
    [InlineData(8, 150, 35)]
    [InlineData(2, 100, 0)]
    [InlineData(16, 100, 100)]
    public void AStrongGroupAtAnEnemyBaseSuffersEarlyOn(int friends, int tick, int percent)
    {
        type.Cp = 2;
        battle.GlobalTick = tick;
        (battle.ActRadiusMin, battle.ActRadiusMax) = (5, 20);
        battle.Rush = new BattleRushInfo
        {
            GroupCPMin = 10, GroupCPMax = 30, DecrPercForMinGroup = 40, GroupRadius = 6, TickMin = 100, TickMax = 200, TickRecalcIn = 7,
        };
        var target = TestBattle.AddBuilding(battle, 2, TestBattle.CreateBuildingType(5, 2, 2), 12, 10);
        battle.Alliances[0].HashBuEnemy[0][0] = target;
        var un = Create(1, type, 10, 10);
        for (var i = 0; i <= friends; i++)
            Create(1, type, 6 + i % 4, 8 + i / 4);
        Create(1, type, 30, 30);

        UnitAct.setUnRushDecr(battle, un);

        Assert.Equal((percent, tick + 7), (un.RushDecrPerc, un.RushTick));
    }

    [Fact]
    public void AShieldCoversFriendsOnTheGroundWhileItIsRenewed()
    {
        var shield = Create(1, type, 10, 10);
        shield.Side.ShieldFogRadius = 300;
        var near = Create(1, type, 13, 10);
        var far = Create(1, type, 14, 10);
        var plane = Create(1, TestBattle.CreateType(UnitType.UNIT_TYPE_HELICOPTER, UnitType.UNIT_CATEGORY_AIRCRAFT), 11, 10);
        var enemy = Create(2, type, 11, 11);
        battle.GlobalTick = 20;

        // The radius of 300 just takes in near, three cells away, but not far. The buff then
        // starts from near, which brings far within reach. The aircraft and the enemy stand close
        // enough but keep -1.
        UnitAct.protectWithShield(battle, shield);
        UnitAct.protectWithBuff(battle, near);

        Assert.Equal([24, 24, -1, -1, -1], new[] { shield, near, far, plane, enemy }.Select(un => un.ShieldUntilTick));
        Assert.Equal([24, 24, 24, -1, -1], new[] { shield, near, far, plane, enemy }.Select(un => un.BuffUntilTick));
    }

    private Unit Create(int side, UnitType unType, int x, int y) =>
        UnitAct.createUnit(battle, null, battle.Sides[side], unType, x, y, true, 0, true, 0, null);
}
