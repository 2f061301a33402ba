/*
 * Checks how units plan their ways and how they reserve cells for stretches of time, so that two
 * units don't stand in one place at once. Field builds a small map from strings, where # is closed
 * ground, and Plan leaves the whole way in Battle.Path.PathCurr and the reserved part in the
 * unit's own Path, PathTick and PathLen. The reservations themselves lie in a ring on each cell,
 * CellSched, which the Claims helpers read out in order. Other tests call PathAct directly to add
 * and remove claims, and one runs two crowds through a full battle.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class PathTests
{
    /// <summary>
    /// The start cell isn't counted and a diagonal step counts as one, so stepping round a single
    /// closed cell still takes 8 steps. In the last row column 4 is closed from top to bottom, and
    /// the way ends beside it at (3, 1).
    /// </summary>
    [Theory]
    [InlineData(".........", ".........", ".........", 8, 1, 8)]
    [InlineData(".........", "....#....", ".........", 8, 1, 8)]
    [InlineData("....#....", "....#....", ".........", 8, 1, 8)]
    [InlineData("....#....", "....#....", "....#....", 3, 1, 3)]
    public void A_way_leads_to_the_goal_or_as_near_as_it_gets(string a, string b, string c, int endX, int endY, int steps)
    {
        var field = new Field(a, b, c);
        var un = field.Add(0, 1);

        field.Plan(un, 8, 1);

        var plan = field.Battle.Path.PathCurr;
        Assert.Equal((endX, endY, steps), (plan.Pathe[0][plan.Len - 1], plan.Pathe[1][plan.Len - 1], plan.Len));
        AssertSound(field, un);
    }

    [Fact]
    public void Who_holds_fire_goes_a_long_way_round_whatever_others_have_planned()
    {
        // Column 2 is closed in rows 0 to 19, so the one way from (0, 0) to (4, 0) leads down
        // through row 20 and up again, about 40 steps for a goal 4 cells away.
        var field = new Field([.. Enumerable.Repeat("..#..", 20), "....."]);
        field.Battle.FeaturesForWallsAndLongPaths = true;
        var un = field.Add(0, 0);
        un.TaskVisual = UnitTaskType.DONT_SHOOT;

        // Another unit plans first, close to the gap, so its claims already exist when the long
        // way is searched.
        field.Plan(field.Add(0, 19), 1, 19);
        field.Plan(un, 4, 0);

        var plan = field.Battle.Path.PathCurr;
        Assert.Equal((4, 0), (plan.Pathe[0][plan.Len - 1], plan.Pathe[1][plan.Len - 1]));
    }

    [Fact]
    public void Only_the_next_points_of_a_long_way_are_reserved()
    {
        var field = new Field(new string('.', 20));
        var un = field.Add(0, 0);

        field.Plan(un, 15, 0);

        Assert.Equal((7, 7), (un.PathLen, un.PathCut));
        // The unit starts at tick 100 and needs 5 ticks for a step, so the point with index 6,
        // which is column 7, falls on tick 130. Column 8 belongs to the way but isn't reserved
        // yet.
        Assert.Equal(Enumerable.Range(0, 7).Select(i => 100 + 5 * i), un.PathTick.Take(7));
        Assert.Equal([(100, 100)], Claims(field, 0, 0));
        Assert.Equal([(130, 135)], Claims(field, 7, 0));
        Assert.Empty(Claims(field, 8, 0));
    }

    [Fact]
    public void The_later_of_two_crossing_ways_waits_or_leads_round()
    {
        var field = new Field(".......", ".......", ".......", ".......", ".......", ".......", ".......");
        var first = field.Add(0, 3);
        var second = field.Add(3, 0);

        field.Plan(first, 6, 3);
        // Both would reach (3, 3) after three steps. The second plans against the claims of the
        // first and still has to arrive at its goal.
        field.Plan(second, 3, 6);

        Assert.Equal((6, 3), (first.Path[0][first.PathLen - 1], first.Path[1][first.PathLen - 1]));
        Assert.Equal((3, 6), (second.Path[0][second.PathLen - 1], second.Path[1][second.PathLen - 1]));
        AssertNobodyMeets(field);
    }

    [Fact]
    public void Units_that_meet_in_a_gap_never_share_a_cell()
    {
        var field = new Field("....#....", "....#....", ".........", "....#....", "....#....");
        Unit[] units = [.. Enumerable.Range(0, 5).Select(y => field.Add(1, y)), .. Enumerable.Range(0, 5).Select(y => field.Add(7, y))];

        foreach (var un in units)
        {
            // Goals are mirrored, column 1 to 7 and 7 to 1, so both groups want the gap at (4, 2).
            field.Plan(un, 8 - un.X, un.Y);
            AssertSound(field, un);
        }

        AssertNobodyMeets(field);
        // Without this the test would also pass if nobody dared to enter the gap.
        Assert.Contains(units, un => Enumerable.Range(0, un.PathLen).Any(i => (un.Path[0][i], un.Path[1][i]) == (4, 2)));
    }

    [Fact]
    public void A_claim_cuts_later_ones_that_it_overlaps()
    {
        var field = new Field(".....");
        var walker = field.Add(0, 0);
        var other = field.Add(4, 0);
        field.Plan(walker, 3, 0);
        var cell = field.Battle.Map.Cells[0][2];

        // The walker comes to column 2 at tick 105, so a claim that ends at 104 just misses it and
        // its way stays whole.
        PathAct.occupyCell(field.Battle, other, cell, 100, 104);
        Assert.Equal(3, walker.PathLen);

        // An end of -1 means without end, so this claim overlaps the walker's. The way is cut
        // before column 2, and the claim on column 3 behind it goes too.
        PathAct.occupyCell(field.Battle, other, cell, 100, -1);
        Assert.Equal((1, 1), (walker.PathLen, walker.PathCut));
        Assert.Empty(Claims(field, 3, 0));
        // Of two claims with the same start, the one made later comes first.
        Assert.Equal([(100, -1), (100, 104)], Claims(field, 2, 0));
    }

    [Fact]
    public void A_claim_that_can_never_be_settled_frees_the_cell()
    {
        var field = new Field(".....");
        var standing = field.Add(2, 0);
        var walker = field.Add(0, 0);
        // Writes a way of one point by hand, column 2 at tick 120, to match the claim made below.
        walker.PathLen = 1;
        walker.PathTick[0] = 120;
        walker.Path[0][0] = 2;
        var cell = field.Battle.Map.Cells[0][2];
        PathAct.occupyCell(field.Battle, walker, cell, 120, 125);

        PathAct.occupyCell(field.Battle, field.Add(4, 0), cell, 110, 130);

        Assert.Equal(0, walker.PathLen);
        Assert.Null(cell.CellSched);
        // Settling the claims gives up after 10000 rounds, writes to the log and empties the
        // cell's schedule. The unit standing there keeps its position.
        Assert.StartsWith("cycleCount > 10000", Assert.Single(field.Log.Lines));
        Assert.Equal(2, standing.X);
    }

    [Fact]
    public void A_ring_grows_with_its_claims_keeps_their_order_and_goes_back_to_the_pool()
    {
        var field = new Field(new string('.', 40));
        var battle = field.Battle;
        var cell = battle.Map.Cells[0][1];
        var un = field.Add(0, 0);
        // Taken before the first claim, so that the last line can tell whether every ring used
        // while growing has come back.
        int free = battle.CellStack.Count;
        // Out of order on purpose, with 20 twice. Each claim lasts 11 ticks, the length of this
        // array.
        int[] ticks = [50, 10, 40, 20, 30, 20, 60, 5, 70, 45, 15];

        foreach (int tick in ticks)
        {
            PathAct.occupyCell(battle, un, cell, tick, tick + ticks.Length);
        }

        Assert.Equal(ticks.Order(), Claims(field, 1, 0).Select(claim => claim.From));
        PathAct.cleanCell(battle, un, cell, 40, -1);
        // With -1 as start, claims go by their end: those from 5, 10 and 15 end at 16, 21 and 26
        // and are removed, while those from 20 end at 31 and stay. The call before removed the
        // claim that starts at 40.
        PathAct.cleanCell(battle, un, cell, -1, 30);
        Assert.Equal([20, 20, 30, 45, 50, 60, 70], Claims(field, 1, 0).Select(claim => claim.From));
        PathAct.cleanCell(battle, un, cell, -1, -1);
        Assert.Null(cell.CellSched);
        Assert.Equal(free, battle.CellStack.Count);
    }

    [Fact]
    public void Clearing_a_cell_also_removes_what_a_side_has_reserved()
    {
        var field = new Field("...");
        var walker = field.Add(0, 0);
        field.Plan(walker, 2, 0);
        var cell = field.Battle.Map.Cells[0][1];
        var empty = new Dummy { Id = 99, DynCategory = DynamicCategory.DYNAMIC_CATEGORY_DUMMY };
        // This claim has no end and covers the tick at which the walker arrives. Clearing the cell
        // must leave neither a claim nor a planned point of the walker.
        PathAct.occupyCell(field.Battle, empty, cell, 90, -1);

        PathAct.cleanCellTotally(field.Battle, cell);

        Assert.Null(cell.CellSched);
        Assert.Equal(0, walker.PathLen);
    }

    [Fact]
    public void Infantry_slips_through_a_row_of_standing_units_between_two_cells()
    {
        var field = new Field(".......", ".......", ".......", ".......");
        for (int y = 0; y < 4; y++)
        {
            field.Add(3, y);
        }

        var un = field.Add(1, 1);

        field.Plan(un, 5, 1);

        var plan = field.Battle.Path.PathCurr;
        Assert.Equal((5, 1), (plan.Pathe[0][plan.Len - 1], plan.Pathe[1][plan.Len - 1]));
        // Cross tells which of a cell's two places a step uses. The way must change it exactly
        // once, which is how it passes a column where every cell is taken.
        Assert.Single(Enumerable.Range(1, plan.Len - 1), i => plan.Cross[i] != plan.Cross[i - 1]);
        AssertSound(field, un);
    }

    [Fact]
    public void A_skirted_unit_keeps_its_distance()
    {
        var field = new Field(".........", ".........", ".........", ".........", ".........", ".........", ".........");
        var standing = field.Add(4, 3);
        var hovercraft = field.Add(1, 3, UnitType.UNIT_TYPE_SKIRTED);

        field.Plan(hovercraft, 7, 3);

        var plan = field.Battle.Path.PathCurr;
        Assert.Equal(7, plan.Pathe[0][plan.Len - 1]);
        Assert.All(Enumerable.Range(0, plan.Len), i =>
            Assert.True(Math.Max(Math.Abs(plan.Pathe[0][i] - standing.X), Math.Abs(plan.Pathe[1][i] - standing.Y)) > 1));
        AssertSound(field, hovercraft);
    }

    [Theory]
    [InlineData(5, 7)]
    [InlineData(40, 3)]
    public void A_wall_is_broken_only_where_the_way_round_is_long(int detour, int endX)
    {
        string open = new('.', 9);
        var closed = Enumerable.Repeat("....#....", detour);
        // Column 4 is open in row 0 and in the row of the wall. Going round by row 0 takes about
        // 12 steps with a detour of 5, but about 82 with 40; then the way ends at column 3, in
        // front of the wall.
        var field = new Field([open, .. closed, open, .. closed]);
        int row = detour + 1;
        field.AddWall(4, row, 2);
        var un = field.Add(1, row);
        un.SightCurr = 60;

        field.Plan(un, 7, row);

        var plan = field.Battle.Path.PathCurr;
        Assert.Equal(endX, plan.Pathe[0][plan.Len - 1]);
    }

    /// <summary>Two crowds that meet in a gap of one cell stop there; one that goes the same way gets through.</summary>
    [Theory]
    [InlineData(5, 60)]
    [InlineData(32, 0)]
    public void A_crowd_gets_through_a_narrow_gap_unless_it_meets_another(int secondColumn, int leastThrough)
    {
        string[] rows = [.. Enumerable.Range(0, 25).Select(y => y == 12 ? new string('.', 41) : new string('.', 20) + '#' + new string('.', 20))];
        var battle = new Field(rows).Battle;
        battle.GlobalTick = 0;
        var type = TestBattle.CreateType(UnitType.UNIT_TYPE_VEHICLE, UnitType.UNIT_CATEGORY_VEHICLE,
            new UnitStateType { Pass = 1, Moving = true, Speed = 4, SpeedInit = 4, Rotate = 45, Accelerate = 2, Sight = 5, Undergo = new int[6], Weapons = [] });
        List<Unit> units = [];
        for (int i = 0; i < 60; i++)
        {
            // Five columns by six rows for each crowd. Number 37 with a second column of 5 stands
            // at x = 2 + 2 + 5 = 9 and y = 5 + 7 / 5 * 2 = 7. With 32 the second crowd stands in
            // columns 34 to 38, where the first wants to go.
            int x = 2 + i % 5 + (i < 30 ? 0 : secondColumn);
            var un = UnitAct.createUnit(battle, null, battle.Sides[1], type, x, 5 + i % 30 / 5 * 2, true, 0, false, -1, null);
            UnitAct.setUnObjXY(battle, un, 40 - un.X, un.Y);
            UnitAct.setDefend(battle, un, 40 - un.X, un.Y);
            units.Add(un);
        }

        // Has to be noted before the first tick, since X changes as the units drive.
        bool[] startsLeft = [.. units.Select(un => un.X < 20)];
        for (int tick = 0; tick < 1500; tick++)
        {
            BattleAct.process(battle);
            // Two units may share a cell if they use different places in it, so the crossing flag
            // is part of the position.
            Assert.Equal(units.Count, units.Select(un => (un.X, un.Y, un.WalkCrossFlag & Unit.WALK_CROSS_FROM)).Distinct().Count());
        }

        // The comparison with 20 binds tighter than ==, so a unit counts as through when it has
        // changed sides, from left or from right.
        Assert.InRange(units.Where((un, i) => startsLeft[i] == un.X > 20).Count(), leastThrough, 60);
        Assert.All(units, un => Assert.True(un.PathPos >= un.PathLen));
    }

    private static void AssertSound(Field field, Unit un)
    {
        // What validatePath finds wrong shows in the log, so an empty log is the result looked
        // for.
        PathAct.validatePath(field.Battle, un);
        Assert.Empty(field.Log.Lines);
        Assert.All(Enumerable.Range(0, un.PathLen), i =>
            Assert.Equal(BattleCell.PASS_GROUND, field.Battle.Map.Cells[un.Path[1][i]][un.Path[0][i]].Pass));
    }

    /// <summary>No claim on a cell overlaps that of another unit.</summary>
    private static void AssertNobodyMeets(Field field)
    {
        // A cell and its Crosscell have schedules of their own, so both are searched.
        foreach (var cell in field.Battle.Map.Cells.SelectMany(row => row).SelectMany(cell => new[] { cell, cell.Crosscell }))
        {
            var claims = Claims(cell);
            // Both ends belong to a claim, so 130 to 135 and 135 to 140 overlap. Comparing ids
            // looks at each pair once and leaves out two claims of the same unit, which may
            // overlap.
            Assert.DoesNotContain(claims, a => claims.Exists(b => a.Holder.Id < b.Holder.Id && (a.To == -1 || a.To >= b.From) && (b.To == -1 || b.To >= a.From)));
        }
    }

    private static IEnumerable<(int From, int To)> Claims(Field field, int x, int y) =>
        Claims(field.Battle.Map.Cells[y][x]).Select(claim => (claim.From, claim.To));

    private static List<(int From, int To, Dynamic Holder)> Claims(BattleCellBasic cell)
    {
        var claims = new List<(int, int, Dynamic)>();
        var ring = cell.CellSched;
        // Runs from SchedFrom up to but not including SchedTo and wraps at SchedCount: from 6 to 2
        // in a ring of 8 visits 6, 7, 0 and 1. Equal ends, like a missing ring, mean no claims.
        for (int i = ring?.SchedFrom ?? 0; ring != null && i != ring.SchedTo; i = (i + 1) % ring.SchedCount)
        {
            claims.Add((ring.SchedTickFrom[i], ring.SchedTickTo[i], ring.SchedUnit[i]));
        }

        return claims;
    }
}
