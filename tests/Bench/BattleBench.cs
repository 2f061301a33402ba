/*
 * Measures the battle rules under a steady load and prints the result as one line of JSON. Run
 * loads the content and fights the same battle twice; each Fight creates a battle, hands it to a
 * BattleRun and steps it, refilling the armies and sending them back and forth at fixed ticks.
 * Orders depend on the tick number alone, not on the clock. Refill and MoveAll take the places as
 * functions of the side's id, for which Home and Opposite serve here.
 */
using System.Text.Json;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.entities.gai;

namespace Bench;

/// <summary>Four armies of 200 mixed units that are sent through two gates in a wall again and again.</summary>
internal static class BattleBench
{
    private const int Size = 96, Ticks = 6000, MoveInterval = 200, RefillInterval = 600, UnitsOfSide = 200;

    // Infantry, scouts, tanks, siege guns, anti-air and helicopters, in the proportions of a late battle.
    private static readonly int[] Mix = [30, 30, 30, 31, 32, 32, 33, 34, 12, 35];

    /// <summary>The first battle of a process also pays for compiling the rules; the second shows what they cost.</summary>
    public static void Run()
    {
        var content = BattleContent.Load(BattleContent.FindFolder());
        var report = Fight(content);
        // Only the times of the second battle are kept; ticks, bytes and digest in the report come
        // from the first.
        report["warmMs"] = Fight(content)["ms"];
        Console.WriteLine(JsonSerializer.Serialize(report));
    }

    private static Dictionary<string, object> Fight(BattleContent content)
    {
        var battle = Create(content);
        var run = new BattleRun(battle);
        for (var tick = 0; tick < Ticks; tick++)
        {
            // Refilling comes before the move order of the same tick, so that new units receive it
            // too. With 6000 ticks there are 10 refills and 30 orders.
            if (tick % RefillInterval == 0)
                Refill(battle, Home);
            // Even intervals lead across and odd ones back: tick 0 sends to Opposite, 200 to Home,
            // 400 to Opposite again.
            if (tick % MoveInterval == 0)
                MoveAll(battle, tick / MoveInterval % 2 == 0 ? Opposite : Home);
            run.Tick();
        }

        return run.Report();
    }

    public static Battle Create(BattleContent content)
    {
        var battle = content.CreateBattle(new BattleSetup
        {
            Map = "gates",
            Seats = [new(1, 0), new(2, 1), new(1, 0), new(2, 1)],
        }, new MapPlan("gates", DrawMap()));
        battle.Gai = new GAI { Buildings = [], Commands = [] };
        return battle;
    }

    private static string[] DrawMap()
    {
        var rows = Enumerable.Range(0, Size).Select(y => Enumerable.Range(0, Size).Select(x => Sign(x, y)).ToArray()).ToArray();
        rows[10][10] = 'A';
        rows[10][82] = 'B';
        rows[82][10] = 'C';
        rows[82][82] = 'D';
        return ["Id: 1", "", .. rows.Select(row => new string(row))];

        static char Sign(int x, int y)
        {
            // The wall is two columns thick and open in rows 28 to 32 and 63 to 67: (47, 30) is a
            // gate, (47, 50) is wall. The outer edge is closed all round.
            var wall = x is 47 or 48 && y is not (>= 28 and <= 32 or >= 63 and <= 67);
            return wall || x == 0 || y == 0 || x == Size - 1 || y == Size - 1 ? '#' : '.';
        }
    }

    public static void Refill(Battle battle, Func<int, Coordinate> homeOf)
    {
        foreach (var side in battle.SidesOrdered)
        {
            var home = homeOf(side.Id);
            var alive = side.Units.Count(unit => unit is { Life: > 0 });
            // Counting starts at the number alive, so only the gap is filled. With 195 alive, i
            // runs from 195 to 199 and takes the entries 5 to 9 of the mix, whatever types were
            // lost.
            for (var i = alive; i < UnitsOfSide; i++)
            {
                var type = BattleAct.getEntity(battle, side.UnTypes, Mix[i % Mix.Length], side);
                // Units stand in rows of 16, so 200 of them reach 15 columns and 12 rows from
                // home: 14 to 29 across and 14 to 26 down for side 1.
                UnitAct.createUnit(battle, null, side, type, home.X + i % 16, home.Y + i / 16, true, 0, false, -1, null);
            }
        }
    }

    public static void MoveAll(Battle battle, Func<int, Coordinate> targetOf)
    {
        foreach (var side in battle.SidesOrdered)
        {
            var target = targetOf(side.Id);
            BattleAct.performCommand(battle, new AICommUnitsMove
            {
                SideId = side.Id,
                SenderTick = battle.GlobalTick,
                X = (short)target.X,
                Y = (short)target.Y,
                Forced = 0,
                Units = side.Units.Where(unit => unit is { Life: > 0 }).Select(unit => unit.Id).ToArray(),
            });
        }
    }

    /// <summary>
    /// Expects the ids 1 to 4, which give (14, 14), (68, 14), (14, 68) and (68, 68).
    /// </summary>
    public static Coordinate Home(int side) => new((side - 1) % 2 == 0 ? 14 : 68, side <= 2 ? 14 : 68);

    /// <summary>
    /// Pairs 1 with 4 and 2 with 3, the diagonal corners, so each march has to cross the wall.
    /// </summary>
    public static Coordinate Opposite(int side) => Home(5 - side);
}
