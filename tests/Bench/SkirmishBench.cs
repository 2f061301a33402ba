using System.Text.Json;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities.battle;

namespace Bench;

/// <summary>Computer players fight a whole skirmish: skirmish [map] [first seed] [last seed], one line each.</summary>
internal static class SkirmishBench
{
    private const int Limit = 36000;

    public static void Run(string[] arguments)
    {
        var content = BattleContent.Load(BattleContent.FindFolder());
        var map = arguments.ElementAtOrDefault(0) ?? "twin_fords";
        var first = int.Parse(arguments.ElementAtOrDefault(1) ?? "1");
        var last = int.Parse(arguments.ElementAtOrDefault(2) ?? first.ToString());
        for (var seed = first; seed <= last; seed++)
            Console.WriteLine(JsonSerializer.Serialize(Fight(content, map, seed)));
    }

    private static Dictionary<string, object> Fight(BattleContent content, string map, int seed)
    {
        var players = content.Maps[map].Starts.Count;
        var battle = content.CreateBattle(new BattleSetup
        {
            Map = map,
            Seed = seed,
            Seats = Enumerable.Range(0, players).Select(i => BattleSeat.Computer((i + seed) % 2 + 1, i % 2)).ToArray(),
        });
        var run = new BattleRun(battle);
        var decidedAt = -1;
        for (var tick = 0; tick < Limit && (decidedAt < 0 || tick <= decidedAt + Battle.WIN_DELAY); tick++)
        {
            run.Tick();
            if (decidedAt < 0 && battle.WinAlliance != Battle.WIN_ALLIANCE_UNKNOWN)
                decidedAt = tick;
        }

        var report = run.Report();
        report["winner"] = battle.WinAlliance;
        report["decidedAt"] = decidedAt;
        return report;
    }
}
