using com.stonecrow.vyr.gui.loadingwindow;
using com.stonecrow.vyr.scenes.battle;
using com.stonecrow.vyr.scenes.battle.replay;
using com.stonecrow.vyr.tools.trees;
using Engine;

namespace Game;

/// <summary>Plays one mission without logon and server; with a file's name it only takes a picture of one tick.</summary>
internal static class BattleCommand
{
    private const string Usage = "battle MISSION [--seed N] [--watch] [--tree] [--tick N --shot FILE]";

    /// <summary>The last ticks before a picture run at their own pace, so that it shows their shots and smoke.</summary>
    private const int LiveTicks = 20;

    public static int Run(string[] args)
    {
        string? shotFile = ValueOf(args, "--shot");
        int tick = Number(ValueOf(args, "--tick") ?? (shotFile == null ? "0" : "30"));
        var battle = new DirectBattle(Number(args.FirstOrDefault()), Number(ValueOf(args, "--seed") ?? "1"), args.Contains("--watch"))
        {
            FirstTick = tick == 0 ? 0 : Math.Max(tick - LiveTicks, 1),
        };
        using var host = new EngineHost(new SdlPlatform("VYR", 1280, 720, isHidden: shotFile != null));
        GameStart.Prepare();
        battle.Start();
        if (args.Contains("--tree"))
            ShowTree(host);
        if (shotFile == null)
            host.Run();
        else
        {
            // A mission's dialog may stop the battle before the tick, and nobody would close it.
            host.RunUntil(() => ClientBattleContext.BattleState == BattleState.Run && GUILoadingWindow.Instance == null
                && (ClientBattleContext.CurrentTick >= tick || ClientBattleContext.IsGraphicPaused));
            File.WriteAllBytes(shotFile, host.TakePicture().EncodePng());
        }
        return host.ErrorLines.Count == 0 ? 0 : 1;
    }

    /// <summary>That of the first computer player, which is the one that is watched.</summary>
    private static void ShowTree(EngineHost host)
    {
        host.RunUntil(() => ClientBattleContext.BattleState == BattleState.Run);
        var side = ClientBattleContext.Battle.SidesOrdered.FirstOrDefault(side => side.Behavior != null)
            ?? throw new InvalidOperationException("Nobody follows a behaviour tree in this battle.");
        string outline = Path.Combine(Folders.Content, "missions", "bot" + TreeOutline.Ending);
        BehaviorDebuger.CreateDebuger(TreeOutline.Read(outline), side.Behavior, $"Side {side.Id}");
    }

    /// <summary>Plays the recorded battles of the data folder.</summary>
    public static int RunBench()
    {
        using var host = new EngineHost(new SdlPlatform("VYR"));
        GameStart.Prepare();
        BattleReplayStarter.Open();
        host.Run();
        return 0;
    }

    private static string? ValueOf(string[] args, string option) =>
        args.Contains(option) ? args.SkipWhile(word => word != option).ElementAtOrDefault(1) ?? throw new InvalidOperationException(Usage) : null;

    private static int Number(string? word) => int.TryParse(word, out int number) ? number : throw new InvalidOperationException(Usage);
}
