/*
 * Runs the measurement named by the first argument, or lists the names and returns 1 if it is
 * missing or unknown.
 */
using Bench;

// GameProcess and FrameBench start this program again by some of these names, so a renamed key
// must change there too.
var benches = new Dictionary<string, Action<string[]>>
{
    ["battle"] = _ => BattleBench.Run(),
    ["duels"] = _ => DuelBench.Run(),
    ["missions"] = _ => MissionBench.Run(),
    ["skirmish"] = SkirmishBench.Run,
    ["templates"] = _ => TemplateBench.Run(),
    ["frame"] = FrameBench.Run,
    ["pages"] = PagesBench.Run,
    ["session"] = _ => SessionBench.Run(),
    ["start"] = StartBench.Run,
    ["wire"] = _ => WireBench.Run(),
};

if (args.Length == 0 || !benches.TryGetValue(args[0], out var bench))
{
    Console.Error.WriteLine("Say what to measure: " + string.Join(", ", benches.Keys));
    return 1;
}

bench(args[1..]);
return 0;
