/*
 * Pins what boosts do to a side: the numbers they change, how long they last and what remains
 * after them. A Front supplies the battle, places buildings and units and runs ticks. CreateBoost
 * makes a boost of given kinds, Perform applies it and insists on the result 0, and Describe turns
 * the side's types into text so that states can be compared as a whole. Boosts write into the
 * shared type objects, so the tests take the usual values before applying one.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class BoostTests
{
    private const int Headquarters = 1, PowerStation = 2, Barracks = 5, Rifleman = 30, Tank = 32, HeavyTank = 33;

    /// <summary>
    /// Every kind listed must change some number that Describe shows, or the first test fails. A
    /// new kind of that sort belongs here.
    /// </summary>
    private static readonly sbyte[] Kinds = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22];

    private readonly Front front = new();

    private Battle Battle => front.Battle;

    private BattleSide Side => Battle.Sides[1];

    [Fact]
    public void ABoostThatIsReplacedLeavesNothingBehind()
    {
        front.Build(1, Headquarters, 4, 4);
        Battle.GlobalTick = 100;
        var usual = Describe();

        foreach (var kind in Kinds)
        {
            Perform(CreateBoost([kind], 20));
            var boosted = Describe();
            // Applying the same boost again must give the same numbers, since effects start from
            // the usual values and do not pile up.
            Perform(CreateBoost([kind], 20));

            Assert.False(usual.SequenceEqual(boosted), $"kind {kind} has no effect");
            Assert.Equal(boosted, Describe());

            // A boost without kinds replaces the active one and changes nothing itself, so
            // whatever still differs is a leftover.
            Perform(CreateBoost([], 0));
            Assert.Equal(usual, Describe());
        }

        Perform(CreateBoost(Kinds, 20));
        SideAct.deactivateBoost(Battle, Side);
        Assert.Equal(usual, Describe());
    }

    [Fact]
    public void ABoostReachesUnitsAndTypesThatItIsMeantFor()
    {
        var tank = front.Create(1, Tank, 10, 10);
        var rifleman = front.Create(1, Rifleman, 12, 12);
        var weapon = tank.Weapons[0].WeType;
        // Copied now, because the boost changes the weapon's type object in place.
        var (speed, sight, range, damage) = (tank.SpeedCurr, tank.SightCurr, weapon.DistanceOriginal, weapon.DamageLight);
        var (riflemanSpeed, riflemanSight) = (rifleman.SpeedCurr, rifleman.SightCurr);
        var boost = CreateBoost([0, 2, 3, 4], 2);
        boost.Targets = new() { [UnitType.UNIT_CATEGORY_VEHICLE] = null };
        Battle.GlobalTick = 79;

        Perform(boost);

        // Range is held in hundredths, so an effect of 2 adds 200, and Distance keeps the square,
        // which has to be updated along with it.
        Assert.Equal((sight + 2, range + 200, (range + 200) * (range + 200)), (tank.SightCurr, weapon.DistanceOriginal, weapon.Distance));
        Assert.Equal((SideAct.getBoostSpeed(Battle, speed, 2), damage), (tank.SpeedCurr, weapon.DamageLight));
        // A faster unit has a smaller speed number.
        Assert.True(tank.SpeedCurr < speed);
        Assert.Equal((riflemanSpeed, riflemanSight), (rifleman.SpeedCurr, rifleman.SightCurr));

        // At tick 79 the damage stayed as it was, and at 80 it rises by 2 percent. The repeated
        // boost is reckoned from the original damage.
        Battle.GlobalTick = 80;
        Perform(boost);

        Assert.Equal(102 * damage / 100, weapon.DamageLight);
    }

    [Fact]
    public void WorkUnderWayKeepsItsShareOfProgress()
    {
        front.Build(1, Headquarters, 4, 4);
        front.Build(1, PowerStation, 10, 4);
        var barracks = front.Build(1, Barracks, 14, 4);
        var site = front.Build(1, Barracks, 18, 4, state: Building.STATE_BUILDING);
        // Both jobs stand at half their time, so progress has to shrink with the shortened
        // duration to remain one half.
        barracks.CurrTrain = front.Type(1, Rifleman);
        barracks.TickTrain = barracks.CurrTrain.TimeTrain / 2;
        site.TickConstr = site.BuType.Levels[0].TimeConstr / 2;
        var (trained, built) = (barracks.TickTrain, site.TickConstr);

        Perform(CreateBoost([6, 16], 40));

        Assert.Equal(barracks.CurrTrain.TimeTrain / 2, barracks.TickTrain);
        Assert.Equal(site.BuType.Levels[0].TimeConstr / 2, site.TickConstr);
        // Rules out that the checks above pass merely because no duration changed.
        Assert.True(barracks.TickTrain < trained && site.TickConstr < built);

        SideAct.deactivateBoost(Battle, Side);

        Assert.Equal((trained, built), (barracks.TickTrain, site.TickConstr));
    }

    [Fact]
    public void ABoostLastsItsTimeAndLengthensTheNextOnes()
    {
        front.Run(1);
        Battle.BoostBonus = new BoostBonusInfo { RedBoostBonus = 30, MaxBoostBonus = 50 };
        Battle.Blink = new BoostBlinkInfo { AfterBoostDelay = 20, Interval = 10 };
        var boost = CreateBoost([22], 15);
        boost.Category = BoostType.CATEGORY_RED;
        // Two carried boosts share one id, and using it must spend only the first.
        Side.CarriedBoosts = [new() { BoostId = boost.Id, Available = true }, new() { BoostId = boost.Id, Available = true }];

        Perform(boost);
        front.Run(100);
        Assert.Equal((15, 30), (Side.XpBoost, Side.BoostBonusPerc));

        front.Run(1);
        // The boost holds through 100 ticks and is gone one tick later. 121 fits a start at tick
        // 1, 100 ticks of boost and the delay of 20.
        Assert.Equal((0, null, 121), (Side.XpBoost, Side.BoostActive, Side.BlinkBoostTick));
        Assert.Equal([false, true], Side.CarriedBoosts.Select(carried => carried.Available));

        Perform(boost);
        // The bonus of 30 percent stretches 100 ticks to 130. The second red boost would raise the
        // bonus to 60, but the maximum holds it at 50.
        Assert.Equal((130, 50, -1), (Side.BoostActive.Tick - Battle.GlobalTick, Side.BoostBonusPerc, Side.BlinkBoostTick));
    }

    /// <summary>
    /// In a mission the base effects of 15, 15 and 2 become 40, 40 and 3 at tick 100, and 30, 30
    /// and 2 at tick 6000.
    /// </summary>
    [Theory]
    [InlineData(100, 40, 40, 3)]
    [InlineData(6000, 30, 30, 2)]
    public void DefensiveBoostsAreStrongerAgainstTheComputerAndAtFirst(int tick, int attack, int armor, int range)
    {
        Battle.Pve = true;
        Battle.GlobalTick = tick;
        var boost = CreateBoost([10, 11, 14], 15);
        boost.Id = 86;
        // Effects are matched to kinds by position, so the three values belong to 10, 11 and 14 in
        // that order.
        boost.Effects = [[15, 15, 2]];
        var bunker = BattleAct.getEntity(Battle, Side.BuTypes, 14, Side).Levels[0];
        var weapon = bunker.Weapons[0];

        Perform(boost);

        Assert.Equal(weapon.DamageLightInit * (100 + attack) / 100, weapon.DamageLight);
        Assert.Equal((armor, range * 100), (bunker.ArmorBonus, weapon.DistanceOriginal - weapon.DistanceOriginalInit));
    }

    [Fact]
    public void AFallenHeadquartersRisesAgainToItsLevel()
    {
        var fallen = front.Build(1, Headquarters, 0, 0, level: 1);
        var boost = CreateBoost([30, 32], 3);
        boost.Effects = [[3, 40]];
        // As long as the headquarters stands there is nothing to raise, and the boost is refused
        // with -61.
        Assert.Equal(-61, SideAct.performBoost(Battle, Side, boost));

        BuildingAct.generateBasicDamage(Battle, fallen, 99999, 0, null, new Mine { Side = Battle.Sides[2], Alliance = 1 });
        front.Run(40);
        // A building at 4,2 blocks the old site and the boost is refused; one at 4,4, built below,
        // does not.
        var wall = front.Build(1, PowerStation, 4, 2);
        Assert.Equal(-61, SideAct.performBoost(Battle, Side, boost));

        front.Destroy(wall);
        front.Run(40);
        front.Build(1, PowerStation, 4, 4);
        // The tank stands on the site on purpose: it must survive and be moved out of the cells 0
        // to 3.
        var tank = front.Create(1, HeavyTank, 1, 1);
        Perform(boost);
        front.Run(1);

        var risen = Side.RedeployInfo.RedeployHq.Bu;
        // It rises at its old place as a construction at level 0 and regains level 1 only once
        // finished.
        Assert.Equal((0, 0, Building.STATE_BUILDING, 0), (risen.X, risen.Y, risen.State, risen.Upg));
        Assert.True(tank.Life > 0 && (tank.X > 3 || tank.Y > 3));

        front.RunUntil(() => !Side.RedeployInfo.RedeployHq.Active, 600);
        Assert.Equal((1, Building.STATE_ACTIVE), (risen.Upg, risen.State));
        Assert.Equal(-61, SideAct.performBoost(Battle, Side, boost));
    }

    [Fact]
    public void LostSupplyBuildingsAreReplacedForFree()
    {
        var station = front.Build(1, PowerStation, 4, 4);
        var boost = CreateBoost([31, 32], 2);
        SideAct.addBuildingDestroyed(Battle, Side, station);
        // A loss 3001 ticks old no longer counts. The second one is noted at 3001 and is still
        // good at 6001, exactly 3000 ticks later.
        Battle.GlobalTick = 3001;
        Assert.Equal(-61, SideAct.performBoost(Battle, Side, boost));

        SideAct.addBuildingDestroyed(Battle, Side, station);
        Battle.GlobalTick = 6001;
        Side.RedeployInfo.RedeployHq = new RedeployHQ { Active = true };
        Perform(boost);

        Assert.Equal(2, SideAct.verifyRedeploySupplyConstruction(Battle, Side, station.BuType));
        Assert.Equal(0, SideAct.verifyRedeploySupplyConstruction(Battle, Side, front.Build(1, Headquarters, 10, 10).BuType));

        // One adjustment uses up the free replacement: the result falls from 2 straight to 0.
        SideAct.adjustRedeploySupplyConstruction(Battle, Side, station.BuType);
        Assert.Equal(0, SideAct.verifyRedeploySupplyConstruction(Battle, Side, station.BuType));
    }

    [Fact]
    public void AMissileLeavesTheFirstSiloWithPower()
    {
        Building CreateSilo(sbyte energy) => new()
        {
            Energy = energy, Weapons = [new Weapon { Tick = 5, WeType = new WeaponType { ShotTick = [20] } }],
        };
        var (enemy, view) = (Battle.Sides[2], new LaunchView());
        Battle.CommandAdd = view;
        Battle.GlobalTick = 1000;
        enemy.Missiles = [CreateSilo(0), CreateSilo(1)];
        var silo = enemy.Missiles[1];
        (enemy.NuclearFlightTime, Side.NuclearDetectDelay) = (200, 100);

        // The silo without energy is passed over. The second call finds only that one left and
        // must change nothing.
        SideAct.nuclearLaunchStart(Battle, enemy, 149, 250);
        SideAct.nuclearLaunchStart(Battle, enemy, 149, 250);

        Assert.Single(enemy.Missiles);
        Assert.Equal([silo], enemy.Launches);
        var target = Assert.IsType<EmptyTarget>(silo.Weapons[0].Obj);
        // A coordinate splits into the nearest cell and a rest: 149 is 1 and 49, while 250 rounds
        // up to 3 and -50. The weapon's tick restarts from 0.
        Assert.Equal((1, 3, 49, -50, 0), (target.X, target.Y, target.Dx, target.Dy, silo.Weapons[0].Tick));
        front.Run(120);
        Assert.Empty(view.Detected);
        front.Run(1);
        // Impact is due at 1000 + 20 + 200 = 1220. The warning waits for the shot tick of 20 and
        // the delay of 100, so it is absent after 120 ticks and comes with the next.
        Assert.Equal([(149, 250, 1220)], view.Detected);
    }

    private static BoostType CreateBoost(sbyte[] kinds, short effect) => new()
    {
        Id = 1000500,
        Act = kinds,
        Effects = [[.. kinds.Select(_ => effect)]],
        Times = [100],
        Targets = new() { [10] = null },
    };

    private void Perform(BoostType boost) => Assert.Equal(0, SideAct.performBoost(Battle, Side, boost));

    /// <summary>Every number of the side's types, and those of the side that boosts change.</summary>
    private List<string> Describe()
    {
        var records = new List<object>();
        foreach (var type in Side.UnTypes.Values)
        {
            records.Add(type);
            records.AddRange(type.States);
            // A state may have no weapons list at all, hence the fallback to an empty one.
            records.AddRange(type.States.SelectMany(state => state.Weapons ?? []));
        }

        foreach (var level in Side.BuTypes.Values.SelectMany(type => type.Levels))
        {
            records.Add(level);
            records.AddRange(level.Weapons);
        }

        var lines = records.SelectMany(Numbers).ToList();
        // These values live on the side and not in its types, so boosts that touch only them would
        // otherwise go unseen.
        lines.Add($"{Side.Income} {Side.EnergySupply} {Side.ContainerCaptureTime} {Side.XpBoost} {Side.BoostAviaDecr} {Side.BoostAntiaviaInc}");
        return lines;
    }

    /// <summary>
    /// Only properties of these four types are compared; a boosted value of another type, such as a
    /// long, would escape the tests. Arrays are joined because their own text would be just the
    /// type name.
    /// </summary>
    private static IEnumerable<string> Numbers(object record) => record.GetType().GetProperties()
        .Where(property => property.PropertyType == typeof(int) || property.PropertyType == typeof(short)
            || property.PropertyType == typeof(sbyte) || property.PropertyType == typeof(int[]))
        .Select(property => (property.Name, Value: property.GetValue(record)))
        .Select(entry => $"{record.GetType().Name} {entry.Name} {(entry.Value is int[] list ? string.Join(",", list) : entry.Value)}");

    private sealed class LaunchView : CommandAdd
    {
        public List<(int X, int Y, int Tick)> Detected { get; } = [];

        public override void addCommandBuildingNuclearLaunchDetected(Building building, int x, int y, int tick) =>
            Detected.Add((x, y, tick));
    }
}
