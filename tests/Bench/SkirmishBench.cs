/*
 * Lets computer players fight on skirmish maps and writes the reports as JSON. Run reads the
 * arguments and either calls Fight for each seed on one map or has Sum do so for all maps and
 * condense the reports. Fight drives a BattleRun tick by tick and adds winner, faction and
 * decidedAt to its report. Sum reads these entries back by name and type, so both must change
 * together.
 */
using System.Text.Json;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities.battle;

namespace Bench;

/// <summary>
/// Computer players fight a whole skirmish: skirmish [map] [first seed] [last seed], one line each. For the map "all", one line for all.
/// Two names more, such as bot_easy bot_hard, say how the teams play.
/// </summary>
internal static class SkirmishBench
{
    /// <summary>
    /// In ticks; at the 600 to a minute that Sum reckons with, this is an hour.
    /// </summary>
    private const int Limit = 36000;

    public static void Run(string[] arguments)
    {
        var content = BattleContent.Load(BattleContent.FindFolder());
        var map = arguments.ElementAtOrDefault(0) ?? "twin_fords";
        var first = int.Parse(arguments.ElementAtOrDefault(1) ?? "1");
        // Without a last seed only the first one is played.
        var last = int.Parse(arguments.ElementAtOrDefault(2) ?? first.ToString());
        var seeds = Enumerable.Range(first, last - first + 1);
        // Names count only when both are given, after map and both seeds; otherwise both teams
        // play as "bot".
        string[] teams = arguments.Length > 4 ? arguments[3..5] : ["bot", "bot"];
        // The seeds of one map are fought one after another, each as its line is due, so lines
        // appear while the rest is still to be played.
        foreach (var line in map == "all" ? [Sum(content, seeds, teams)] : seeds.Select(seed => Fight(content, map, seed, teams)))
            Console.WriteLine(JsonSerializer.Serialize(line));
    }

    private static Dictionary<string, object> Sum(BattleContent content, IEnumerable<int> seeds, string[] teams)
    {
        // Missions without a script are the skirmishes. Several may use one map, which is still
        // fought on once per seed.
        var maps = content.Missions.Values.Where(mission => mission.Gai == null).Select(mission => mission.Map.File).Distinct();
        // Fights run in parallel and may come back in any order; the figures below don't depend on
        // it.
        var fights = maps.SelectMany(map => seeds.Select(seed => (Map: map, Seed: seed))).AsParallel()
            .Select(fight => (fight.Map, Report: Fight(content, fight.Map, fight.Seed, teams))).ToList();
        var decided = fights.Where(fight => (int)fight.Report["faction"] > 0).ToList();
        // All shares are of decided battles: 3 wins of 4 decided are 75, however many were
        // undecided.
        return new()
        {
            ["battles"] = fights.Count,
            ["undecided"] = fights.Count - decided.Count,
            ["confederationPercent"] = ShareOfFirst(decided),
            ["firstTeamPercent"] = 100 * decided.Count(fight => (sbyte)fight.Report["winner"] == 0) / decided.Count,
            ["byMap"] = decided.GroupBy(fight => fight.Map).OrderBy(map => map.Key).ToDictionary(map => map.Key, ShareOfFirst),
            ["medianMinutes"] = decided.Select(fight => (int)fight.Report["decidedAt"]).Order().ElementAt(decided.Count / 2) / 600,
        };

        static int ShareOfFirst(IEnumerable<(string Map, Dictionary<string, object> Report)> some) =>
            100 * some.Count(fight => (int)fight.Report["faction"] == 1) / some.Count();
    }

    private static Dictionary<string, object> Fight(BattleContent content, string map, int seed, string[] teams)
    {
        var players = content.Maps[map].Starts.Count;
        // Even seats form team 0 and odd ones team 1. The seed swaps their factions: with seed 1
        // seat 0 has faction 2, with seed 2 it has faction 1, so neighbouring seeds even out the
        // sides.
        var battle = content.CreateBattle(new BattleSetup
        {
            Map = map,
            Seed = seed,
            Seats = Enumerable.Range(0, players).Select(i => BattleSeat.Computer((i + seed) % 2 + 1, i % 2) with { Bot = teams[i % 2] }).ToArray(),
        });
        var run = new BattleRun(battle);
        var decidedAt = -1;
        // Once decided, the battle goes on for WIN_DELAY ticks more, and the report is taken after
        // them.
        for (var tick = 0; tick < Limit && (decidedAt < 0 || tick <= decidedAt + Battle.WIN_DELAY); tick++)
        {
            run.Tick();
            if (decidedAt < 0 && battle.WinAlliance != Battle.WIN_ALLIANCE_UNKNOWN)
                decidedAt = tick;
        }

        var report = run.Report();
        // Stored as an sbyte, which Sum must unbox as just that.
        report["winner"] = battle.WinAlliance;
        // 0 stands for undecided; otherwise it is the faction of the winning alliance's first
        // side.
        report["faction"] = battle.WinAlliance < 0 ? 0 : battle.Alliances[battle.WinAlliance].Sides[0].Fract.Id;
        report["decidedAt"] = decidedAt;
        return report;
    }
}
