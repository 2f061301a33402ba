/*
 * Plays each scripted mission with several seeds and writes one JSON object, keyed by script, with
 * the averages of its battles. Run groups the missions and Measure sums up what Playthrough.Of
 * reports.
 */
using System.Text.Json;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using Shared.Tests.content.campaign;

namespace Bench;

/// <summary>The scripted player goes through the campaign of both factions: how often it wins, how long that takes and what it costs.</summary>
internal static class MissionBench
{
    private const int Seeds = 6;

    public static void Run()
    {
        var content = BattleContent.Load(BattleContent.FindFolder());
        // Missions without a script are left out. Those that share one are measured together, so a
        // script with two missions gets 12 battles.
        var scripts = content.Missions.Values.Where(mission => mission.Gai != null).GroupBy(mission => mission.Gai);
        Console.WriteLine(JsonSerializer.Serialize(scripts.AsParallel().AsOrdered().ToDictionary(script => script.Key, script => Measure(content, script))));
    }

    private static object Measure(BattleContent content, IEnumerable<MissionDescription> missions)
    {
        // The list keeps the battles from being played anew for each figure below.
        var battles = missions.SelectMany(mission => Enumerable.Range(1, Seeds).Select(seed => Playthrough.Of(content, mission, seed))).ToList();
        // Percentages are rounded down. Minutes are averaged over won battles only and are 0 when
        // none was won.
        return new
        {
            wonPercent = 100 * battles.Count(battle => battle.IsWon) / battles.Count,
            allAimsPercent = 100 * battles.Count(battle => battle.HasAllAims) / battles.Count,
            minutes = Math.Round(battles.Where(battle => battle.IsWon).Select(battle => battle.Minutes).DefaultIfEmpty().Average(), 1),
            opposition = (int)battles.Average(battle => battle.Opposition),
            losses = (int)battles.Average(battle => battle.Losses),
        };
    }
}
