/*
 * Plays whole battles from a fixed setup and compares the digests taken along the way with stored
 * figures. Start makes the map and arms both sides, Line and Build place the forces, and Fight
 * runs the ticks, calling back for orders at set times. Types are fetched by their position in
 * UnTypes and BuTypes, so the order of the Add calls in Arm and Equip is part of the setup.
 * Changing any figure, position or order here changes the expected digests as well.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace Shared.Tests.model.battle;

/// <summary>
/// Fights under the rules of one version, whose figures all stand here. Their digests are the same in every build and on every
/// machine; they change only when a rule changes without asking for the version, and then battles that are running or stored go apart.
/// </summary>
public class FixedFightTests
{
    private const int Size = 40, Version = 184;

    [Fact]
    public void EndsAlikeEverywhere()
    {
        // Column 20 is closed except for rows 17 to 21, so both armies have to meet in a gap of
        // five cells.
        var battle = Start((x, y) => x == 20 && y is not (> 16 and < 22) ? BattleCell.PASS_CLOSED : BattleCell.PASS_GROUND, Arm);
        // Thirty units a side stand in rows 4 to 33 and take the four types from Arm in turn.
        foreach (var side in battle.SidesOrdered)
            Line(battle, side, 30, 4, 5, i => i % 4);

        var digests = Fight(battle, 1500, Attack);

        // Of 60 units at least 20 must fall and not all may, which shows that the digests below
        // come from a real fight and not from armies that never met.
        Assert.InRange(battle.SidesOrdered.Sum(side => side.StatUnitsKilled), 20, 59);
        // 1500 ticks give three readings of two figures each, tactic before economic.
        Assert.Equal([-95106245, 52152641, -286510817, -169724100, -69729608, 205911249], digests);
    }

    /// <summary>Two bases with bunkers, barracks and planes, a forest between them and ships beside them.</summary>
    [Fact]
    public void EndsAlikeInForestsOnWaterAndInTheAir()
    {
        // Rows 0 to 7 are water; below them columns 16 to 23 are forest down to row 25, and the
        // rest is ground.
        var battle = Start(
            (x, y) => y < 8 ? BattleCell.PASS_WATER : x is > 15 and < 24 && y < 26 ? BattleCell.PASS_FOREST : BattleCell.PASS_GROUND,
            side =>
            {
                // Arm has to come first: Equip puts the first type of Arm into the barracks, and
                // the ship must become type 4.
                Arm(side);
                Equip(side);
            });
        foreach (var side in battle.SidesOrdered)
        {
            Build(battle, side);
            Line(battle, side, 12, 12, 10, i => i % 4);
            // Type 4 is the ship, and rows 2 to 5 lie within the water.
            Line(battle, side, 4, 8, 2, _ => 4);
        }

        var digests = Fight(battle, 2000, battle =>
        {
            Attack(battle);
            Bomb(battle);
        });

        // The 14 trained units are the whole queue from Build: ten from the barracks, two fighters
        // and two bombers. An erased building on each side shows that the bases were fought over
        // too.
        Assert.All(battle.SidesOrdered, side => Assert.Equal((14, true), (side.StatUnitsTrained, side.StatBuildingsErased > 0)));
        Assert.Equal([165728898, 103656918, 277088660, 373061345, 179864216, 372811081, -418586465, 115109117], digests);
    }

    private static Battle Start(Func<int, int, sbyte> ground, Action<BattleSide> arm) => TestBattle.Create(Size, Size, battle =>
    {
        battle.Map = TestBattle.CreateMap(Size, Size, ground);
        // Readings in Fight come every 500 ticks, a multiple of this interval, so each finds a
        // newly made digest.
        battle.CrcCalcInterval = 50;
        battle.AlwaysDefend = true;
        foreach (var alliance in battle.Alliances)
            arm(alliance.Sides[0]);
    });

    /// <summary>Puts up units below each other, those of the second side as in a mirror.</summary>
    private static void Line(Battle battle, BattleSide side, int count, int x, int y, Func<int, int> type)
    {
        // Units are created one by one from the top row down; that order decides their slots and
        // ids, and so enters the battle's course.
        for (var i = 0; i < count; i++)
            UnitAct.createUnit(battle, null, side, side.UnTypes.GetAt(type(i)).Value, Mirror(side, x), y + i, true, 0, false, -1, null);
    }

    /// <summary>
    /// Side 1 keeps its column; for the other, column 5 becomes 40 - 1 - 5 - 1 = 33. The width is
    /// taken off because a building is placed by its left edge: column 1 with width 4 becomes 34.
    /// </summary>
    private static int Mirror(BattleSide side, int x, int width = 1) => side.Id == 1 ? x : Size - 1 - x - width;

    private static List<int> Fight(Battle battle, int ticks, Action<Battle> order)
    {
        var digests = new List<int>();
        while (battle.GlobalTick < ticks + 1)
        {
            // Orders go out at ticks 20, 320, 620 and so on, before the tick is processed, so they
            // take effect at the same point in every run.
            if (battle.GlobalTick % 300 == 20)
                order(battle);
            BattleAct.process(battle);
            // process has moved GlobalTick on, so the readings fall at 501, 1001 and so on, just
            // after ticks 500 and 1000 were played.
            if (battle.GlobalTick % 500 == 1 && battle.GlobalTick > 1)
                digests.AddRange(battle.CrcLast.CrcTactic, battle.CrcLast.CrcEconomic);
        }

        return digests;
    }

    private static void Attack(Battle battle)
    {
        foreach (var side in battle.SidesOrdered)
        {
            // The kill count is a running total, so a kill pays again at every later order. This
            // makes the gold depend on how the fight goes.
            side.calcGold(battle, side.Gold + 100 * side.StatUnitsKilled);
            // Land units head for row 20, which is inside the gap of the first map, and ships for
            // row 4, which is water on the second.
            foreach (var (isShip, y) in new[] { (false, 20), (true, 4) })
            {
                // The filter reads as (type is ship) == isShip, so the first round takes
                // everything that is not a ship, planes included. The goal is column 34 for side 1
                // and column 4 for the other.
                BattleAct.performCommand(battle, new AICommUnitsMove
                {
                    SideId = side.Id,
                    Units = Find(side, type => type == UnitType.UNIT_TYPE_SHIP == isShip),
                    X = (short)Mirror(side, 34),
                    Y = (short)y,
                    Forced = 0,
                });
            }
        }
    }

    /// <summary>
    /// Empty slots and dead units are passed over. The ids keep slot order, so the same battle
    /// always yields the same command.
    /// </summary>
    private static int[] Find(BattleSide side, Func<sbyte, bool> isMeant) =>
        [.. side.Units.Where(unit => unit is { Life: > 0 } && isMeant(unit.UnType.Type)).Select(unit => unit.Id)];

    /// <summary>Sends the bombers along the base of the other side.</summary>
    private static void Bomb(Battle battle)
    {
        foreach (var side in battle.SidesOrdered)
        {
            // Bomb targets are in pixels, 100 to a cell: side 1 bombs along x = 3000 and the other
            // side along x = 800, both from row 26 to row 38.
            var x = 100 * Mirror(side, 30);
            BattleAct.performCommand(battle, new AICommUnitBombersTargeting
            {
                SideId = side.Id,
                Units = Find(side, type => type == UnitType.UNIT_TYPE_BOMBER),
                X1 = x, Y1 = 2600, X2 = x, Y2 = 3800,
            });
        }
    }

    private static void Build(Battle battle, BattleSide side)
    {
        (int X, int Y)[] places = [(1, 35), (1, 31), (1, 28), (6, 35), (6, 30), (11, 35), (12, 28), (12, 23)];
        // There are eight places for seven types, so the index stops at the last type and the
        // bunker is built twice.
        for (var i = 0; i < places.Length; i++)
        {
            var type = side.BuTypes.GetAt(Math.Min(i, side.BuTypes.Count - 1)).Value;
            var slot = BuildingAct.createBuilding(
                battle, side, type, Mirror(side, places[i].X, type.W), places[i].Y, 0, 270, Building.STATE_ACTIVE, 0, false, 0, 0);
            var building = side.Buildings[slot];
            // Types that train nothing have no Barracks list, and the loop then does nothing.
            // Aircraft are queued twice, other units ten times.
            foreach (var trained in type.Levels[0].Barracks ?? [])
                BuildingAct.addToQueue(battle, building, building.Queue, trained, trained.Category == UnitType.UNIT_CATEGORY_AIRCRAFT ? 2 : 10, false);
        }
    }

    private static void Arm(BattleSide side)
    {
        side.Version = Version;
        (side.ForestSpeedDecr, side.WarnRadius, side.RegenerationDelay, side.SiegeHp) = (3, 5, 100, 800);
        // The positions of these four types, 0 to 3, are what the i % 4 callbacks of the tests
        // select.
        Add(side, UnitType.UNIT_TYPE_INFANTRY, 1, 9, 500, Gun(WeaponType.SHELL_TYPE_BULLET, 40, 500, 4));
        Add(side, 20, 2, 5, 900, Gun(WeaponType.SHELL_TYPE_BALL, 150, 700, 1));
        Add(side, 20, 2, 7, 700, Gun(WeaponType.SHELL_TYPE_ROCKET, 200, 800, 2));
        Add(side, UnitType.UNIT_TYPE_HELICOPTER, 3, 4, 600, Gun(WeaponType.SHELL_TYPE_ROCKET, 90, 600, 2));
    }

    /// <summary>Adds ships, planes and buildings.</summary>
    private static void Equip(BattleSide side)
    {
        (side.HQUnitsBase, side.IncomeHqBase, side.ConstrRadius, side.ForestSightDrop, side.UnderwaterDmg) = (100, 400, 40, 2, 50);
        (side.FlightAccelerateLen, side.FighterStraight, side.FighterBoomDist, side.BomberStraight, side.BomberMult) = (10, 8, 100, 10, 10);
        (side.AirportSlotX, side.AirportSlotY, side.AirportSlotRot) = ([-100, 100, -100, 100], [-100, -100, 100, 100], [270, 270, 270, 270]);

        // Add gives every unit that does not fly the land mask, so the ship's is replaced by water
        // alone, and its armor type is set apart from its category.
        var ship = Add(side, UnitType.UNIT_TYPE_SHIP, 4, 7, 1200, Gun(WeaponType.SHELL_TYPE_BALL, 150, 900, 1)).States[0];
        (ship.Pass, ship.ArmorType) = (1 << BattleCell.PASS_WATER, UnitType.ARMOR_TYPE_HEAVY);
        var fighter = AddPlane(side, UnitType.UNIT_TYPE_FIGHTER, 60, 8, Gun(WeaponType.SHELL_TYPE_ROCKET, 90, 600, 2));
        var bomber = AddPlane(side, UnitType.UNIT_TYPE_BOMBER, 40, 4, Gun(WeaponType.SHELL_TYPE_BALL_BOMBARD, 400, 300, 5));

        Add(side, BuildingType.BU_TYPE_HQ, 4, new());
        Add(side, BuildingType.BU_TYPE_CONSTR_YARD, 3, new() { Energy = 20 });
        // Consumption is positive and supply negative: the other buildings, with two bunkers, add
        // up to 120 against 200.
        Add(side, BuildingType.BU_TYPE_POWER_STATION, 2, new() { Energy = -200 });
        Add(side, BuildingType.BU_TYPE_BARRACKS, 3, new() { Energy = 20, Barracks = [side.UnTypes.GetAt(0).Value] });
        Add(side, BuildingType.BU_TYPE_AIRPORT, 4, new() { Energy = 20 });
        Add(side, BuildingType.BU_TYPE_AIR_FACTORY, 3, new() { Energy = 20, Barracks = [fighter, bomber] });
        Add(side, BuildingType.BU_TYPE_BUNKER, 2, new() { Energy = 20, Weapons = [Gun(WeaponType.SHELL_TYPE_BULLET, 60, 800, 4)] });
    }

    private static UnitType Add(BattleSide side, sbyte type, sbyte category, sbyte speed, short life, WeaponType weapon)
    {
        // Counting the types already present gives ids that rise by one from 40 within the side's
        // own range, so the id must be taken before the type is added.
        var id = side.Id * Battle.TYPE_ID_DIAP + side.UnTypes.Count + 40;
        weapon.Id = id;
        // Category 3 is what flies. Its mask 31 covers ground classes 0 to 4, while 19 is 16 + 2 +
        // 1 and leaves out classes 2 and 3. Size grows with category on the surface: 20, 40, and
        // 80 for the ship.
        var air = category == 3;
        var unit = new UnitType
        {
            Id = id, Type = type, Category = category, Life = life, Cp = 1, Create_count = 1, TimeTrain = 60,
            States =
            [
                new UnitStateType
                {
                    Id = id, Speed = speed, Accelerate = 2, Rotate = 20, Size = (short)(air ? 40 : 20 * category), Sight = 8,
                    Pass = (sbyte)(air ? 31 : 19), Occupation = (sbyte)(air ? 1 : 0), Altitude = (short)(air ? 300 : 0),
                    Armor = 20, ArmorType = (sbyte)(category - 1), Regen = 30, DieTime = 20, Invisible = -1, Spec = 13698051,
                    Weapons = [weapon],
                },
            ],
        };
        side.UnTypes.Add(id, unit);
        return unit;
    }

    private static UnitType AddPlane(BattleSide side, sbyte type, short flight, short rotate, WeaponType weapon)
    {
        // Add makes state 0, the armed flying state. The state appended below has no weapon or
        // altitude and regains energy instead of spending it, so the order of the two matters.
        var plane = Add(side, type, 3, 5, 500, weapon);
        plane.TickToSpec = plane.TickFromSpec = 10;
        var flying = plane.States[0];
        (flying.Flight, flying.Rotate, flying.EnMax, flying.EnWaste) = (flight, rotate, 100, 100);
        plane.States.Add(new UnitStateType
        {
            Id = flying.Id, Speed = 5, Rotate = rotate, Size = 40, Sight = 6, Pass = 31, Armor = 20, ArmorType = 2, Regen = 30, DieTime = 20,
            Invisible = -1, Spec = flying.Spec, Flight = flight, EnMax = 100, EnRegen = 600,
        });
        return plane;
    }

    private static void Add(BattleSide side, sbyte type, sbyte size, BuildingLevelType level)
    {
        // Building ids start at 10 and unit ids at 40, so the seven building types here do not run
        // into the units.
        var id = side.Id * Battle.TYPE_ID_DIAP + side.BuTypes.Count + 10;
        (level.Id, level.Life, level.Armor, level.ArmorType, level.Regen, level.Sight) = (id, 2500, 40, BuildingLevelType.ARMOR_TYPE_HEAVY, 60, 7);
        // Only the bunker brings weapons; the others need an empty list in place of null.
        level.Weapons ??= [];
        // The collider is 20 pixels smaller than the cells the building covers: size 2 gives 180
        // of 200.
        side.BuTypes.Add(id, new BuildingType
        {
            Id = id, Type = type, W = size, H = size, WCollider = (short)(100 * size - 20), HCollider = (short)(100 * size - 20),
            Exit = [1, 0, 1, -1], TrainDelay = 10, Levels = [level],
        });
    }

    /// <summary>
    /// Heavy targets take half the damage by whole-number division, and shells of type 10 get no
    /// explosion radius.
    /// </summary>
    private static WeaponType Gun(short type, int damage, int distance, sbyte shots) => new()
    {
        Type = type, DamageLight = damage, DamageMedium = damage, DamageHeavy = damage / 2, Distance = distance,
        RoundLen = 30, ShotInt = 3, ShotCount = shots, Velocity = 120, Aiming = 7, RotateDiap = 180, RotateSpeed = 20,
        WalkingShot = 1, AccuracyStatic = 60, AccuracyDynamic = 70, AccuracyWalk = 60, ExplosionRadius = type == 10 ? 0 : 80,
        ExplosionDecr = 50, Visual = new FireType(),
    };
}
