/*
 * Holds the settings of the replay bench in static properties and decides what follows when a
 * replay reaches its end. UpdateReplayProgress waits for the resumption tick, then either moves on
 * to the next file and restarts, or ends the battle through ReplayStop. BattleReplayEditor writes
 * the settings and calls ReplayRestart when another file is chosen.
 */
namespace com.stonecrow.vyr.scenes.battle.replay;

/// <summary>What the developers' bench for recorded battles has been set to; it outlives restarts and scenes.</summary>
public static class BattleReplayUtils
{
    public static string[] LogFiles { get; set; } = [];

    public static int LogFileIndex
    {
        get;
        // Not Math.Clamp, which would throw for an empty list; this gives 0. Replacing LogFiles
        // doesn't adjust the index, so set it again afterwards.
        set => field = Math.Max(0, Math.Min(value, LogFiles.Length - 1));
    }

    /// <summary>
    /// Throws while LogFiles is empty.
    /// </summary>
    public static string CurLogFile => LogFiles[LogFileIndex];

    /// <summary>When one file has been played, the next begins.</summary>
    public static bool IsAutoPlay { get; set; }

    public static int PlaySpeed { get; set; } = 1;

    public static void ReplayRestart()
    {
        var screen = ClientBattleContext.Screen;
        screen.GUIBattleDispatcher.GUI2D.TopCollider.SetActive(true);
        screen.GUIBattleDispatcher.GUI2D.ReplayControler.Resume();
        screen.Starter.ReplayRestart();
    }

    /// <summary>Once a frame.</summary>
    public static void UpdateReplayProgress()
    {
        if (!ClientBattleContext.IsEditorReplay || ClientBattleContext.BattleState != BattleState.Run
            || ClientBattleContext.Battle.GlobalTick < ClientBattleContext.ResumptionTick)
            return;
        // With three files the index goes from 0 to 1 to 2; at 2 the replay is stopped, as there
        // is no next file.
        if (IsAutoPlay && LogFileIndex < LogFiles.Length - 1)
        {
            // Moved before the restart, so that CurLogFile already names the next file.
            LogFileIndex++;
            ReplayRestart();
        }
        else
            ReplayStop();
    }

    private static void ReplayStop()
    {
        var (battle, tick) = (ClientBattleContext.Battle, ClientBattleContext.CurrentTick);
        SCDebug.Debug($"Replay end time = {Clock.Time}");
        SCDebug.Info($"Battle is finished: tick={tick}, reason={battle.Points.Reason}, GlobalTick={battle.GlobalTick}, "
            + $"ResumptionTick={ClientBattleContext.ResumptionTick}");
        // The battle and the side end at the present tick, while the logic is given
        // ExtraTicksAfterFinishBattle more before its actual finish.
        ClientBattleContext.BattleFinishTick = ClientBattleContext.BattleSideFinishTick = tick;
        ClientBattleContext.ActualBattleFinishTick = tick + LogicThread.ExtraTicksAfterFinishBattle;
        ClientBattleContext.LogicManager.LogicStopDelayed(false, tick, ClientBattleContext.ActualBattleFinishTick);
    }
}
