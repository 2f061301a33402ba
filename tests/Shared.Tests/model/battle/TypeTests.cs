/*
 * Checks the values that weapon, state and unit types derive from their raw settings. The tests
 * fill in a few settings, call init, or tuning for the training time, and compare the derived
 * fields. Some call it twice, because init overwrites its own input (Distance becomes a square)
 * and must give the same result again.
 */
using com.stonecrow.vyr.entities;

namespace Shared.Tests.model.battle;

public class TypeTests
{
    [Theory]
    [InlineData(150, 157)]
    [InlineData(1000, 1050)]
    [InlineData(1001, 1051)]
    [InlineData(1200, 1250)]
    public void AWeaponSquaresItsRangeOnce(int range, int reach)
    {
        // The reach is the range plus 5 percent, cut to a whole number and at most 50 more: 150
        // gives 157, 1200 gives 1250. DistanceShow keeps the plain range.
        var weapon = new WeaponType { Distance = range };

        weapon.init();
        weapon.init();

        Assert.Equal((range, reach, reach * reach), (weapon.DistanceShow, weapon.DistanceOriginal, weapon.Distance));
    }

    [Theory]
    [InlineData(3, 2, 1, 0, 1, 2)]
    [InlineData(1, 2, 3, 2, 1, 0)]
    [InlineData(1, 1, 2, 2, 1, 0)]
    [InlineData(2, 1, 3, 2, 1, 0)]
    [InlineData(2, 2, 2, 0, 1, 2)]
    public void AWeaponRanksArmorInOnePass(int light, int medium, int heavy, sbyte first, sbyte second, sbyte third)
    {
        var weapon = new WeaponType { DamageLight = light, DamageMedium = medium, DamageHeavy = heavy };

        weapon.init();

        // The numbers are 0 for light, 1 for medium and 2 for heavy. Damages 2, 1, 3 give 2, 1, 0,
        // which is not the order of a full sort.
        Assert.Equal([first, second, third], weapon.DamagePriority);
    }

    [Fact]
    public void AWeaponDerivesItsRhythmAndItsFlight()
    {
        var weapon = new WeaponType
        {
            Type = 34, Aiming = 12, ShotStart = 5, ShotInt = 3, ShotCount = 3, Gravity = -7,
            Guided = 1, Distance = 800, Velocity = 100, ShotsMade = [9],
        };

        weapon.init();

        Assert.Equal([5, 8, 11], weapon.ShotTick);
        // Shots fall at 5, 5 + 3 and 5 + 6, and the series lasts 5 + 3 * 3 = 14.
        Assert.Equal((14, 21, 3), (weapon.ShotLength, weapon.GuidedRocketLife, weapon.Category));
        Assert.Equal((7, true, true), (weapon.Gravity, weapon.Accelerating, weapon.AirAiming));
        Assert.Equal([9], weapon.ShotsMade);
    }

    [Theory]
    [InlineData(23, 0, 2)]
    [InlineData(27, 0, 2)]
    [InlineData(21, 0, 1)]
    [InlineData(34, 0, 1)]
    [InlineData(10, 0, 0)]
    [InlineData(50, 0, 0)]
    [InlineData(10, 1, 3)]
    public void AProjectileFliesByItsKind(short type, sbyte guided, sbyte trajectory)
    {
        var weapon = new WeaponType { Type = type, Guided = guided };

        weapon.init();

        Assert.Equal(trajectory, weapon.BulletTrajectoryType);
    }

    [Theory]
    [InlineData(0, 630 * 630)]
    [InlineData(50, 315 * 315)]
    public void AUnitEngagesAtTheShortestReach(int approach, int undergo)
    {
        var state = new UnitStateType
        {
            Approach = approach,
            Weapons = [new WeaponType { Distance = 900, Aiming = 1 }, new WeaponType { Distance = 600, Aiming = 5 }],
        };

        state.init();

        // Aiming is a bit mask over the six slots: 1 covers slot 0, and 5 covers slots 0 and 2.
        // Slot 0 takes the shorter reach, 600 plus 5 percent = 630, and an Approach of 50 halves
        // it to 315 before squaring.
        Assert.Equal([undergo, 0, undergo, 0, 0, 0], state.Undergo);
        Assert.Equal(630, state.UndergoOriginal[0]);
    }

    [Theory]
    [InlineData(UnitType.UNIT_TYPE_HELICOPTER, 2)]
    [InlineData(UnitType.UNIT_TYPE_FIGHTER, 26)]
    public void OnlyFightersAndBombersChaseEachOther(sbyte type, sbyte aiming)
    {
        var unit = TestBattle.CreateType(type, 3, new UnitStateType { Weapons = [new WeaponType { Aiming = 26, Distance = 100 }] });

        unit.init();
        unit.init();

        // 26 is bits 1, 3 and 4. The helicopter loses 3 and 4 and keeps 2, so its slot 3 stays 0.
        Assert.Equal(aiming, unit.States[0].Aiming);
        Assert.Equal(type == UnitType.UNIT_TYPE_FIGHTER, unit.States[0].Undergo[3] != 0);
    }

    [Fact]
    public void ArtilleryEngagesAsFarAsItReachesWhenDeployed()
    {
        var gun = new WeaponType { Aiming = 5, Distance = 1200, RotateDiap = 45 };
        var unit = TestBattle.CreateType(
            UnitType.UNIT_TYPE_ARTILLERY, 2, new UnitStateType(), new UnitStateType { Weapons = [gun] });
        var alone = TestBattle.CreateType(UnitType.UNIT_TYPE_ARTILLERY, 2);

        unit.init();
        alone.init();

        // The undeployed state has no weapon, so it takes reach and aiming from the gun of the
        // second state. With a single state there is nothing to take and the reach stays 0.
        Assert.Equal(1250 * 1250, unit.States[0].Undergo[0]);
        Assert.Equal((5, -1, 0), (unit.States[0].Aiming, unit.States[0].WeaponImmobile, unit.States[1].WeaponImmobile));
        Assert.Equal(0, alone.States[0].Undergo[0]);
    }

    [Fact]
    public void AnAircraftTurnsInACircle()
    {
        var state = new UnitStateType { Flight = 20, Rotate = 6 };

        state.init();

        // A full turn takes 360 / 6 = 60 steps of 20, a circle of 1200, and 1200 / 2π is about
        // 191.
        Assert.Equal(191, state.FlightRadius);
    }

    [Fact]
    public void TuningTakesBackABoostedTraining()
    {
        var battle = TestBattle.Create();
        var unit = TestBattle.CreateType(11, UnitType.UNIT_CATEGORY_INFANTRY);
        unit.TimeTrain = 300;

        unit.tuning(battle);
        unit.TimeTrain = 200;
        // The first call remembered 300, so the changed 200 is replaced by it.
        unit.tuning(battle);

        Assert.Equal((300, UnitType.CROSS_YES), (unit.TimeTrain, unit.Cross));
    }
}
