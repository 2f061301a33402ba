/*
 * Fires single shots of different kinds through ShotAct and checks how long they fly, where they
 * end and what they hurt. A test adjusts the shared weapon type, adds targets to the ground and
 * the hash, and calls Fire. FlyToTheEnd then takes the newest bullet from the ring and steps it by
 * hand until act reports an end, so it must follow the Fire it belongs to. The shooter of side 1
 * is placed by the constructor before each case.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class ShotTests
{
    /// <summary>
    /// Rows 0 to 29 are land and rows 30 to 39 water; the torpedo test depends on this edge.
    /// </summary>
    private readonly Field ground = new([.. Enumerable.Repeat(new string('.', 40), 30), .. Enumerable.Repeat(new string('~', 40), 10)]);
    private readonly Unit shooter;
    /// <summary>
    /// Damage is the same for light, medium and heavy, so the armour of a target does not change
    /// the expected figures. Tests alter this instance before they fire.
    /// </summary>
    private readonly WeaponType type = new()
    {
        Type = WeaponType.SHELL_TYPE_BALL,
        Category = WeaponType.SHELL_CATEGORY_BALL,
        Velocity = 100,
        DistanceOriginal = 1000,
        DamageLight = 40,
        DamageMedium = 40,
        DamageHeavy = 40,
        ExplosionDecr = 50,
        GuidedRocketLife = 100,
        Visual = new FireType { FireStyle = 1 },
        ShotsMade = new int[5],
        TargetImpacts = new int[5],
        TargetImpactsPrecise = new int[5],
        TargetDamage = new int[5],
        OffTargetImpacts = new int[5],
        OffTargetImpactsPrecise = new int[5],
        OffTargetDamage = new int[5],
    };

    public ShotTests()
    {
        shooter = Add(5, 5, 1);
    }

    private Battle Battle => ground.Battle;

    /// <summary>
    /// ShotsTo is the slot after the newest bullet. Adding the length first keeps the index from
    /// going negative when ShotsTo has wrapped to 0.
    /// </summary>
    private Bullet Last => Battle.Shots[(Battle.ShotsTo + Battle.Shots.Length - 1) % Battle.Shots.Length];

    [Theory]
    [InlineData(0, 0, 10, 0, false)]
    [InlineData(100, 0, 10, 0, true)]
    [InlineData(0, 60, 10, 0, true)]
    [InlineData(100, 60, 10, Unit.FLAG_JUMP, true)]
    [InlineData(100, 0, 10, Unit.FLAG_JUMP, false)]
    public void A_bullet_hits_by_accuracy_and_size(short accuracy, short size, int distance, sbyte flag, bool hits)
    {
        (type.Type, type.Category, type.AccuracyStatic) = (WeaponType.SHELL_TYPE_BULLET, WeaponType.SHELL_CATEGORY_BULLET, accuracy);
        var target = Add(5 + distance, 5, 2);
        (target.UnType.States[0].Size, target.Flag) = (size, flag);

        Fire(target);
        int ticks = FlyToTheEnd();

        // Ten cells at 100 a tick take 10 ticks, and the shot ends on the 11th whether it hits or
        // misses. A hit takes 40 of 100 life.
        Assert.Equal((11, hits ? 60 : 100), (ticks, target.Life));
    }

    [Fact]
    public void A_shell_without_scatter_lands_on_its_point_and_hurts_by_distance()
    {
        type.ExplosionRadius = 200;
        var near = Add(10, 5, 2);
        var edge = Add(10, 7, 2);
        var beyond = Add(10, 8, 2);
        int random = Battle.RandomPos;

        Fire(new EmptyTarget { X = 10, Y = 5 });
        FlyToTheEnd();

        // The centre takes the full 40. At the rim, two cells or 200 away, ExplosionDecr 50 leaves
        // half, so 20; three cells away is out of reach. The unchanged random position shows that
        // a shell without scatter draws no random number, which matters to clients that must stay
        // in step.
        Assert.Equal((60, 80, 100), (near.Life, edge.Life, beyond.Life));
        Assert.Equal(random, Battle.RandomPos);
    }

    [Fact]
    public void All_units_in_reach_are_hit_though_the_first_ones_die()
    {
        type.ExplosionRadius = 300;
        type.DamageLight = 1000;
        // The farthest of the ten are two columns and one row from the centre, about 224 of 300,
        // and even half of 1000 damage kills a unit of 100 life. A survivor would therefore mean
        // that a victim was skipped.
        List<Unit> victims = [.. Enumerable.Range(0, 5).Select(i => Add(9 + i, 10, 2)), .. Enumerable.Range(0, 5).Select(i => Add(9 + i, 11, 2))];

        Fire(new EmptyTarget { X = 11, Y = 10 });
        FlyToTheEnd();

        Assert.All(victims, victim => Assert.True(victim.Life <= 0));
    }

    [Fact]
    public void A_flame_burns_four_ticks_and_hurts_nobody_twice()
    {
        (type.Type, type.Category, type.ExplosionRadius) = (WeaponType.SHELL_TYPE_FIRE, WeaponType.SHELL_CATEGORY_FIRE, 150);
        // At 100 nothing is lost with distance, so one burn costs exactly 40 and a second one
        // would show as 20 life left.
        type.ExplosionDecr = 100;
        var first = Add(6, 5, 2);
        var last = Add(9, 5, 2);

        Fire(first);

        Assert.Equal(4, FlyToTheEnd());
        Assert.Equal((60, 60), (first.Life, last.Life));
    }

    [Theory]
    [InlineData(0, 12, 60)]
    [InlineData(3, 100, 100)]
    public void A_guided_rocket_follows_its_target_as_far_as_it_can_turn(sbyte turn, int ticks, int life)
    {
        (type.Type, type.Category, type.Guided, type.GuidedRotateSpeed) = (WeaponType.SHELL_TYPE_ROCKET, WeaponType.SHELL_CATEGORY_ROCKET, 1, turn);
        type.AccuracyStatic = 100;
        var target = Add(12, 5, 2);
        Fire(target);

        int flown = FlyToTheEnd(() =>
        {
            if (target.Y < 12)
            {
                // The unit leaves the hash before its row changes and returns afterwards, so that
                // its entry agrees with the cell it stands in. It moves one row a tick from 5 to
                // 12, and a rocket with turn 3 misses it and flies on until its life of 100 ticks
                // is over.
                UnitAct.eraseFromHash(Battle, target);
                target.Y++;
                UnitAct.addToHash(Battle, target);
            }
        });

        Assert.Equal((ticks, life), (flown, target.Life));
    }

    [Fact]
    public void A_torpedo_explodes_where_it_leaves_the_water()
    {
        (type.Type, type.Category, type.Guided) = (WeaponType.SHELL_TYPE_ROCKET_TORPEDO, WeaponType.SHELL_CATEGORY_ROCKET, 1);
        shooter.Y = 35;
        var target = Add(5, 20, 2);

        Fire(target);
        FlyToTheEnd();

        // The shot starts in water at row 35 and ends in row 29, the first row of land, nine rows
        // short of its target.
        Assert.Equal((100, 29), (target.Life, lastRow));
    }

    [Fact]
    public void A_missile_on_a_long_flight_arrives_when_it_is_due()
    {
        type.Type = WeaponType.SHELL_TYPE_NUCLEAR_MISSILE;
        shooter.Side.NuclearFlightTime = 300;

        Fire(Add(20, 20, 2));

        // About 21 cells at 100 a tick would take some 21 ticks, so 300 can only come from the
        // flight time of the side.
        Assert.Equal(300, FlyToTheEnd());
    }

    [Fact]
    public void No_shot_is_lost_when_the_ring_is_full()
    {
        for (int i = 0; i < 900; i++)
        {
            Fire(new EmptyTarget { X = 10, Y = 5 });
        }

        var ids = new List<int>();
        // None of the shots has flown, so all must still lie between ShotsFrom and ShotsTo. The
        // index wraps at the end of the array, and rising ids show that the oldest still comes
        // first.
        for (int i = Battle.ShotsFrom; i != Battle.ShotsTo; i = (i + 1) % Battle.Shots.Length)
        {
            ids.Add(Battle.Shots[i].Id);
        }

        Assert.Equal(900, ids.Count);
        Assert.Equal(ids.Order(), ids);
    }

    /// <summary>
    /// The result is in thousandths of the first segment: a crossing at x 50 of 100 gives 500, one
    /// at its start 0. Segments that do not meet, parallel ones included, give 1000, the same as
    /// the far end.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 100, 0, 50, -10, 50, 10, 500)]
    [InlineData(0, 0, 100, 0, 0, -10, 0, 10, 0)]
    [InlineData(0, 0, 100, 0, 50, 5, 50, 10, 1000)]
    [InlineData(0, 0, 100, 0, 0, 5, 100, 5, 1000)]
    public void Segments_cross_at_a_part_of_the_first(int x1, int y1, int x2, int y2, int x3, int y3, int x4, int y4, int part) =>
        Assert.Equal(part, ShotAct.findSegmentsIntersection(x1, y1, x2, y2, x3, y3, x4, y4));

    private int lastRow;

    private Unit Add(int x, int y, int side)
    {
        var un = ground.Add(x, y, side: side);
        // Explosions and searches look units up in the hash, so a unit on the ground alone could
        // be overlooked.
        UnitAct.addToHash(Battle, un);
        return un;
    }

    private void Fire(Dynamic target) =>
        ShotAct.generateShot(Battle, shooter, null, new Weapon { WeType = type, ObjId = target.Id }, target, 1);

    /// <summary>Runs the shot through its stages of a tick until it ends, and counts the ticks.</summary>
    private int FlyToTheEnd(Action? eachTick = null)
    {
        var shot = Last;
        for (int tick = 1; ; tick++)
        {
            ShotAct.fly(Battle, shot);
            if (type.Guided > 0)
            {
                ShotAct.guideSecond(Battle, shot);
            }

            // The tick advances after the flight and before act, and eachTick runs in between, so
            // a target moved there is already in its new cell when act looks for a hit.
            Battle.GlobalTick++;
            eachTick?.Invoke();
            // Read before act, so it holds the row in which the shot ended.
            lastRow = shot.Y;
            if (ShotAct.act(Battle, shot) != ShotAct.BULLET_ACTION_NO)
            {
                return tick;
            }

            if (type.Guided > 0)
            {
                ShotAct.guide(Battle, shot);
            }

            // Stops a shot that never ends from hanging the test run.
            Assert.True(tick < 1000);
        }
    }
}
