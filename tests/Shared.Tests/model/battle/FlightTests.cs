/*
 * Tests flight maps, the chains of segments a plane follows step by step, from a single segment up
 * to whole routes. The constructor places one fighter at cell (10, 10), pixel (1000, 1000), and
 * sets the side's flight figures from which the expected lengths follow. Route tests let the
 * flight code fill the plane's FlightMap and then pass the result to AssertFlown, while the last
 * test works on the bomber calculator alone.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.flight;

namespace Shared.Tests.model.battle;

public class FlightTests
{
    private readonly Battle battle = TestBattle.Create(60, 60);
    private readonly Unit plane;

    public FlightTests()
    {
        // Flight is the cruising speed, 40 pixels a step, and is what the expected velocities
        // below refer to.
        var state = new UnitStateType { Pass = 1, Speed = 5, Flight = 40, FlightRadius = 300, Rotate = 30, Undergo = new int[6], Weapons = [] };
        plane = TestBattle.AddUnit(battle, 1, TestBattle.CreateType(UnitType.UNIT_TYPE_FIGHTER, UnitType.UNIT_CATEGORY_AIRCRAFT, state, state), 10, 10);
        plane.FlightMap = new FlightMap();
        plane.Energy = 100;
        plane.ObjXPix = -1;
        plane.Side.FlightAccelerateLen = 10;
        plane.Side.FighterStraight = 5;
        plane.Side.BomberMult = 30;
        plane.Side.BomberStraight = 5;
    }

    /// <summary>
    /// The columns are segment, step, expected x and expected velocity, over a path from 0 to 70. A
    /// simple segment gives 70 * 1 / 3 = 23, and one of length 0 stays at its start without
    /// dividing by zero. Speeding up over ten steps gives 40 * 3 / 10 = 12 at step 3, slowing down
    /// 40 * 7 / 10 = 28. Both turns pass through angle 0 at half their length, one upwards from 350
    /// and one downwards from 10, which is x = 100 on the circle.
    /// </summary>
    public static TheoryData<FlightSegment, int, int, int> Segments => new()
    {
        { new FlightSegmentSimple { Length = 3 }, 1, 23, 40 },
        { new FlightSegmentSimple { Length = 3 }, 3, 70, 40 },
        { new FlightSegmentSimple { Length = 0 }, 1, 0, 40 },
        { new FlightSegmentAccelerate { Length = 10, Accelerating = true }, 3, 7, 12 },
        { new FlightSegmentAccelerate { Length = 10 }, 3, 34, 28 },
        { new FlightSegmentAccelerate { Length = 10 }, 10, 70, 0 },
        { new FlightSegmentRotate { Length = 20, Center = new Coordinate(0, 0), Radius = 100, Ang1 = 350, Ang2 = 10, Inc = true }, 10, 100, 40 },
        { new FlightSegmentRotate { Length = 20, Center = new Coordinate(0, 0), Radius = 100, Ang1 = 10, Ang2 = 350 }, 10, 100, 40 },
    };

    [Theory]
    [MemberData(nameof(Segments))]
    public void A_segment_puts_the_plane_where_the_step_belongs(FlightSegment segment, int step, int x, int velocity)
    {
        segment.Start = new Coordinate(0, 0);
        segment.Finish = new Coordinate(70, 0);

        segment.nextStep(battle, plane, step);

        Assert.Equal((x, 0, velocity), (plane.XLogic, plane.YLogic, segment.getVelocity(battle, plane, step)));
        // Dx is the offset within a cell of 100 pixels, so it may not reach half a cell to the
        // right.
        Assert.InRange(plane.Dx, -50, 49);
    }

    [Fact]
    public void An_accelerating_plane_goes_on_at_cruising_speed()
    {
        var segment = new FlightSegmentAccelerate { Start = new(0, 0), Finish = new(550, 0), Length = 10, Accelerating = true };

        // Five steps from step 8 run past the end at step 10: 190 is what is left of the segment,
        // and the other three steps go on at 40 each.
        Assert.Equal(new Offset(190 + 3 * 40, 0), segment.calcMove(battle, plane, 8, 5));
    }

    /// <summary>
    /// Ten steps at an average speed of 20 cover 200. A distance of 1000 leaves 600 between start
    /// and landing, 15 steps at 40; 300 is less than the 400 both need, so cruising drops out and
    /// both parts get shorter.
    /// </summary>
    [Theory]
    [InlineData(1000, "10 15 10")]
    [InlineData(300, "8 8")]
    public void A_new_plane_flies_from_a_stand_to_a_stand(int distance, string lengths)
    {
        GiveAirport(10 * 100 + distance, 10 * 100);
        plane.FlightMap.FlightMode = FlightMap.FLIGHT_MODE_FROM_FACTORY;

        Assert.Equal(0, FlightAct.buildFlightMap(battle, plane));

        Assert.Equal(lengths, string.Join(' ', plane.FlightMap.Segments.Select(segment => segment.Length)));
        AssertFlown(1000 + distance, 1000);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_plane_that_turns_back_comes_home_and_one_without_a_home_leaves(bool hasHome)
    {
        if (hasHome)
        {
            GiveAirport(3000, 4000);
        }

        plane.Moving = true;
        plane.Orient = 270;
        plane.FlightMap.FlightMode = FlightMap.FLIGHT_MODE_HOME;
        plane.FlightMap.TargetDistance = 100000;

        FlightAct.buildFlightMap(battle, plane);

        Assert.Equal(hasHome ? FlightMap.FLIGHT_MODE_HOME : FlightMap.FLIGHT_MODE_AWAY, plane.FlightMap.FlightMode);
        // Without an airport the route ends at x = -5000, far outside the map, at the plane's own
        // height.
        AssertFlown(hasHome ? 3000 : -5000, hasHome ? 4000 : plane.ObjYPix);
    }

    [Fact]
    public void A_bomber_flies_along_its_line_and_home()
    {
        GiveAirport(1000, 1000);

        FlightAct.buildBomberMainSegments(battle, plane, 3000, 3000, 4000, 3000, true);

        // The target line runs from 3000 to 4000, and the level pass adds 1000 before and after
        // it. Single also fails if there is a second pass.
        var pass = plane.FlightMap.Segments.Single(segment => segment is FlightSegmentSimple && segment.Start.Y == 3000 && segment.Finish.Y == 3000);
        Assert.Equal((2000, 5000), (pass.Start.X, pass.Finish.X));
        AssertFlown(1000, 1000);
    }

    [Fact]
    public void Bombers_fly_side_by_side_as_far_apart_as_their_bombs_fall()
    {
        // Shots are 10 ticks apart at speed 30, so bombs fall 300 pixels apart, and the lanes of
        // the three bombers are 300 apart as well, centred on y = 2000.
        var state = new UnitStateType { Flight = 30, Weapons = [new WeaponType { ShotCount = 7, ShotTick = [5, 15, 25, 35, 45, 55, 65] }] };
        var calculator = new BomberRouteCalculator(battle);
        calculator.precalculate(state, 3, 1000, 2000, 5000, 2000);
        // The array sizes are known only after precalculate. getRoute then fills the same two
        // arrays for each bomber, so they are checked inside the loop.
        var route = new Coordinate[calculator.RouteLength];
        var bombs = new Coordinate[calculator.BombCount];
        var runs = new List<int>();

        for (int i = 0; i < 3; i++)
        {
            calculator.getRoute(i, route, bombs);
            runs.Add(route[0].Y);
            Assert.Equal([2100, 2400, 2700, 3000, 3300, 3600, 3900], bombs.Select(bomb => bomb.X));
        }

        Assert.Equal([2300, 2000, 1700], runs);
    }

    private void GiveAirport(int x, int y)
    {
        // The building stays empty, because the expected goal of the route is the position of the
        // slot.
        plane.Airport = new Building();
        plane.AirportSlot = new AirportSlot { X = x, Y = y };
    }

    /// <summary>Every segment starts where the one before ends, and the last ends at the goal.</summary>
    private void AssertFlown(int x, int y)
    {
        var segments = plane.FlightMap.Segments;
        Assert.Equal((1000, 1000), (segments[0].Start.X, segments[0].Start.Y));
        Assert.Equal((x, y), (segments[^1].Finish.X, segments[^1].Finish.Y));
        // Skip(1) shifts the first sequence, so First is the later segment and Second the one
        // before it.
        Assert.All(segments.Skip(1).Zip(segments), pair =>
            Assert.Equal((pair.Second.Finish.X, pair.Second.Finish.Y), (pair.First.Start.X, pair.First.Start.Y)));
        Assert.All(segments, segment => Assert.True(segment.Length > 0));
    }
}
