/*
 * Plays small battles to check that units, fields, missiles and boosts work with the real content.
 * Begin makes a two-sided battle with one unit for side 1, Create, Build and Target add the rest,
 * and Give sends an order that must succeed. Time passes only through Run and RunUntil, which step
 * the battle tick by tick. Begin has to come first, since the other helpers use the battle it
 * stores. The content is loaded once for the class, while each test gets a battle of its own.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.entities.gai;
using static com.stonecrow.vyr.entities.UnitStateSpecType;

namespace Shared.Tests.content;

/// <summary>Every record does in a battle what its description promises. The field is land above and sea below.</summary>
public class ArmsTests
{
    private const int Size = 48, Land = 10, Sea = 36;
    private const int Transport = 39, Barge = 28, Helicopter = 35;

    private static readonly BattleContent Content = BattleContent.Load(BattleContent.FindFolder());

    private Battle battle = null!;

    /// <summary>
    /// Planes and psionic units are left out; psions have tests of their own below.
    /// </summary>
    public static TheoryData<int> ArmedUnits => [.. Content.Types.Units.Values
        .Where(type => type.States.Exists(state => state.Weapons is { Count: > 0 }) && !UnitAct.isPlane(type) && type.Type != UnitType.UNIT_TYPE_PSIONIC).Select(type => type.Id)];

    [Theory]
    [MemberData(nameof(ArmedUnits))]
    public void AnArmedUnitHurtsWhatItIsMadeFor(int id)
    {
        var unit = Begin(id);
        // True when the first weapon can aim at neither ground nor water; such a unit needs a
        // flying target to have anything to hit.
        bool isAntiAir = (unit.UnType.States.SelectMany(state => state.Weapons ?? [])
            .First().Aiming & (1 << Unit.OCCUPATION_GROUND | 1 << Unit.OCCUPATION_WATER)) == 0;
        // The row is tested first, so a ship gets a barge even if its first weapon only aims at
        // the air.
        var target = Target(unit.Y > Size / 2 ? Barge : isAntiAir ? Helicopter : Transport, 17, unit.Y);
        Run(8);

        Give(new AICommUnitsMove
        {
            Units = [unit.Id],
            X = target.X,
            Y = target.Y,
            ObjId = target.Id,
            ObjCategory = DynamicCategory.DYNAMIC_CATEGORY_UNIT,
            AutoSiege = 1,
        });

        RunUntil(() => target.Life < target.UnType.Life);
    }

    /// <summary>
    /// Ids above 100 belong to the second faction, so 17 and 117 share a number but emit different
    /// fields.
    /// </summary>
    [Theory]
    [InlineData(17, SPEC_TO_SHIELD)]
    [InlineData(118, SPEC_TO_BUFF)]
    [InlineData(117, SPEC_TO_FOG)]
    public void AFieldCoversFriendsUntilItsEnergyIsSpent(int id, int mode)
    {
        var emitter = Begin(id);
        var friend = Create(1, Transport, 12, Land);
        UnitAct.giveSiegeModeCommand(battle, friend, SPEC_DONT_SHOOT);
        Target(Transport, 18, Land);
        // The enemy must see the friend beforehand, or the fog case would pass without any fog.
        // The emitter also needs more energy than the field costs.
        RunUntil(() => emitter.Energy > battle.Sides[1].ShieldFogActEnergy && friend.Visible[1]);

        Give(new AICommUnitsSpec { Units = [emitter.Id], State = mode });

        RunUntil(() => mode == SPEC_TO_SHIELD ? friend.ShieldUntilTick > 0 : mode == SPEC_TO_BUFF ? friend.BuffUntilTick > 0 : !friend.Visible[1]);
        // No order ends the field; the emitter has to return to its usual state by itself.
        RunUntil(() => emitter.State == Unit.STATE_USUAL);
    }

    [Theory]
    [InlineData(102, 31)]
    [InlineData(103, 31)]
    [InlineData(127, 25)]
    public void WhatHidesIsFoundOnlyByADetector(int id, int detector)
    {
        var hidden = Begin(id);
        RunUntil(() => hidden.Energy >= hidden.stateType().EnMax / 2);
        Give(new AICommUnitsSpec { Units = [hidden.Id], State = SPEC_DONT_SHOOT });
        // The saboteur needs this further order before it is hidden.
        if (hidden.UnType.Type == UnitType.UNIT_TYPE_SABOTEUR)
            Give(new AICommUnitsSpec { Units = [hidden.Id], State = SPEC_TO_SIEGE });
        Run(40);
        // An ordinary enemy stands four cells away for 40 ticks and still must not see the unit.
        // That makes the detector the only new thing when it is found later.
        Target(hidden.Y > Size / 2 ? Barge : Transport, 14, hidden.Y);
        Run(40);
        Assert.False(hidden.Visible[1]);

        Target(detector, 10, hidden.Y + 3);
        RunUntil(() => hidden.Visible[1]);
    }

    [Fact]
    public void APsionTakesAnEnemyOver()
    {
        var psion = Begin(5);
        var victim = Target(Transport, 15, Land);
        RunUntil(() => psion.Energy > battle.Sides[1].PsionicAttackEnergy);

        Give(new AICommUnitsPsionic { Units = [psion.Id], X = victim.X, Y = victim.Y });

        RunUntil(() => victim.Side.Id == 1);
    }

    [Fact]
    public void ACaptiveStaysWhereItIsWhereverItWasSent()
    {
        var psion = Begin(5);
        var victim = Target(Transport, 25, Land);
        victim.DestX = 40;
        victim.DestY = Land;
        // Waits until the victim is really driving towards its destination, so that the capture
        // has a movement to cancel.
        RunUntil(() => victim.X > 28);

        // Called directly, not as an order, so the victim is taken in the middle of its drive.
        UnitAct.psionicCatch(battle, psion, victim.XLogic, victim.YLogic, 100);

        // Gives the captive time to come to rest before its place is noted; 60 further ticks must
        // then not move it.
        Run(20);
        var place = victim.X;
        Run(60);
        Assert.Equal((1, place), (victim.Side.Id, victim.X));
    }

    [Fact]
    public void AFlamerLeapsAtItsEnemy()
    {
        var flamer = Begin(2);
        RunUntil(() => flamer.Energy == flamer.stateType().EnMax);
        Target(Transport, 16, Land);

        // No order is given, so the leap is the flamer's own decision. The flag is looked at
        // before each tick, so even a short jump is noticed.
        RunUntil(() => (flamer.Flag & Unit.FLAG_JUMP) != 0);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void ASilosBlowLevelsWhatStandsAtItsTarget(int faction)
    {
        // Gives unit 30 or 130, which is there only to set the faction of side 1.
        Begin(faction * 100 - 70);
        var silo = Build(1, 12, 3, 3);
        Build(1, 1, 8, 3);
        Build(1, 2, 3, 8);
        var barracks = Build(2, 5, 38, 8);
        BuildingAct.loadMissile(battle, silo, silo.BuType.Levels[0].Barracks[0]);
        Run(20);

        // The target is given in hundredths of a cell: 3900, 900 is cell 39, 9, beside the
        // barracks' corner at 38, 8.
        Give(new AICommNuclearLaunch { X = 3900, Y = 900 });

        RunUntil(() => barracks.Life <= 0);
    }

    [Fact]
    public void EveryKindOfBoostExists()
    {
        // Reads the ACT_ constants by reflection, so a new one fails this test until some boost
        // uses it. The cast requires them to be declared as sbyte.
        var acts = typeof(BoostType).GetFields().Where(field => field.Name.StartsWith("ACT_")).Select(field => (sbyte)field.GetRawConstantValue()!);

        Assert.Empty(acts.Except(Content.Types.Boosts.Values.SelectMany(boost => boost.Act)));
    }

    /// <summary>A battle with one unit of that kind on side 1.</summary>
    private Unit Begin(int id)
    {
        var type = Content.Types.Units[id];
        string[] rows = [.. Enumerable.Range(0, Size).Select(y => y == 0 ? "AB" + new string('.', Size - 2) : new string(y < Size / 2 ? '.' : '~', Size))];
        battle = Content.CreateBattle(
            new BattleSetup { Map = "coast", Seats = [new(type.Fraction.Id, 0), new(1, 1)] }, new MapPlan("coast", ["Id: 1", "", .. rows]));
        // Replaces the prepared script before init, so that no scripted buildings or commands join
        // the test.
        battle.Gai = new GAI { Buildings = [], Commands = [] };
        battle.init();
        FogAct.clearAllianceFogCompletely(battle, battle.Alliances[0]);
        // The side's own types are looked up by the number within the faction, so record 118 is
        // asked for as 18. Ships start in the sea half.
        return Create(1, id % 100, 10, type.Category == UnitType.UNIT_CATEGORY_SHIP ? Sea : Land);
    }

    private Unit Create(int side, int id, int x, int y) => UnitAct.createUnit(
        battle, null, battle.Sides[side], BattleAct.getEntity(battle, battle.Sides[side].UnTypes, id, battle.Sides[side]), x, y, true, 0, false, -1, null);

    private Building Build(int side, int id, int x, int y) => battle.Sides[side].Buildings[BuildingAct.createBuilding(
        battle, battle.Sides[side], BattleAct.getEntity(battle, battle.Sides[side].BuTypes, id, battle.Sides[side]), x, y, 0, 270, Building.STATE_ACTIVE, 0, false, 0, 0)];

    /// <summary>
    /// An enemy that has been told not to shoot, so it doesn't disturb what the unit under test is
    /// doing.
    /// </summary>
    private Unit Target(int id, int x, int y)
    {
        var target = Create(2, id, x, y);
        UnitAct.giveSiegeModeCommand(battle, target, SPEC_DONT_SHOOT);
        return target;
    }

    private void Give(AIComm order)
    {
        order.SideId = 1;
        // A refused order fails here at once and not later as a timeout.
        Assert.Equal(AICommErrorCodes.SUCCESS, BattleAct.performCommand(battle, order));
    }

    private void Run(int ticks)
    {
        for (var end = battle.GlobalTick + ticks; battle.GlobalTick < end;)
            BattleAct.process(battle);
    }

    /// <summary>
    /// Tests the condition before each tick, so one that already holds costs no time. After 1500
    /// ticks it fails with the source text of the condition as its message.
    /// </summary>
    private void RunUntil(Func<bool> hasHappened, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(hasHappened))] string what = "")
    {
        for (var end = battle.GlobalTick + 1500; !hasHappened(); BattleAct.process(battle))
            Assert.True(battle.GlobalTick < end, what);
    }
}
