/*
 * Sums up a battle in two events, one on the use of the object pools and one on performance.
 * Report builds each list from the battle context, the device and the profilers, then passes it to
 * the private overload, which sends it over the battle's connection or writes it to the log when
 * there is no server. The battle and the own side must still be set at that moment, because they
 * are read without a null check. The lists only read the profilers and reset nothing.
 */
using static com.stonecrow.vyr.scenes.battle.ClientBattleContext;

namespace com.stonecrow.vyr.scenes.battle.logicservice;

/// <summary>How well a battle ran: told to its server at the end, or to the log.</summary>
internal static class BattleTelemetry
{
    public static void Report(int ping)
    {
        Report(ClientEventName.PoolUsageStatistics, DescribePools());
        Report(ClientEventName.PerformanceStatistics, DescribePerformance(ping));
    }

    private static void Report(ClientEventName name, ClientEventPairList parameters)
    {
        if (BattleStartModeHelper.IsWithServer)
            SendEventHelper.SendEvent(ClientBattleContext.Network, name, parameters);
        else
            SCDebug.Debug($"{name}: {parameters}");
    }

    /// <summary>
    /// Throws without a battle, unlike the error reports, which fall back to Normal.
    /// </summary>
    private static ClientBattleDifficulty Difficulty => (ClientBattleDifficulty)ClientBattleContext.Battle.Difficulty;

    private static ClientEventPairList DescribePools()
    {
        var list = new ClientEventPairList
        {
            { CEParamNameS.StartMode, StartMode },
            { CEParamNameS.PlayersType, PlayersType },
            { CEParamNameS.Difficulty, Difficulty },
        };
        // The pools are known only at run time, so their keys are put together here instead of
        // coming from the CEParamName enums. A count of 12 travels as the text "12" with the
        // integer type beside it.
        foreach (var (name, count) in PoolController.UsageStatistics)
            list.Add(new ClientEventPair("ZP__" + name, count.ToString(), ClientEventPair.TYPE_INTEGER));
        return list;
    }

    private static ClientEventPairList DescribePerformance(int ping)
    {
        var list = new ClientEventPairList
        {
            { CEParamNameS.StartMode, StartMode }, { CEParamNameS.DeviceModel, DeviceInfo.Model }, { CEParamNameS.GraphicsDeviceName, DeviceInfo.GraphicsName },
            { CEParamNameS.DeviceCanAffordShadows, DeviceQualityUtils.DeviceCanAffordShadows },
            { CEParamNameI.BattleId, BattleId }, { CEParamNameI.ResumptionTick, ResumptionTick }, { CEParamNameI.BattleFinishTick, BattleFinishTick },
            { CEParamNameI.BattleSideFinishTick, BattleSideFinishTick }, { CEParamNameI.ActualBattleFinishTick, ActualBattleFinishTick },
            { CEParamNameI.MaxWorkingTick, AICommandContext.Graphics.MaxWorkingTick }, { CEParamNameI.BattleContextVersion, ClientBattleContext.Version },
            { CEParamNameI.OwnSideId, OwnSide.Id },
        };
        // Without a description both ids are left out, while a mission without a map still reports
        // a MapId of -1.
        if (Description is { Mission: var mission })
        {
            list.Add(CEParamNameI.MissionId, mission.Id);
            list.Add(CEParamNameI.MapId, mission.Map?.Id ?? -1);
        }
        list.Add(CEParamNameB.IsPvE, IsPvE);
        list.Add(CEParamNameS.PlayersType, PlayersType);
        list.Add(CEParamNameS.Difficulty, Difficulty);
        list.Add(CEParamNameB.HaveAlliedPlayers, ClientBattleHelper.IsHaveAlliedPlayers());
        list.Add(CEParamNameI.LogicVersion, ClientBattleContext.Battle.Version);
        // The frame figures are missing from the event, not zero, when the profiler is not alive.
        if (ClientBattleContext.PerformanceProfiler.IsAlive(out var frames))
            list.AddRange(DescribeFrames(frames));
        list.Add(CEParamNameI.ComplexMessagePingAvg, ping);
        // IntervalCount is taken from the graphics side. It is sent as ComplexMessageCount and
        // also divides the sum of the late ticks.
        list.AddRange(DescribeDelays(LogicExecutor.AICommandExecutionProfiler, LogicExecutor.LogicFreezeProfiler, AICommandContext.Graphics.IntervalCount));
        list.AddRange(DescribeSettings(ClientContext.Quality));
        Statistics.UIBattleStatistics.AddTo(list);
        list.Add(CEParamNameI.AttemptsCount, AttemptsCount);
        return list;
    }

    private static ClientEventPairList DescribeFrames(PerformanceProfiler frames) => new()
    {
        { CEParamNameS.FpsStats, frames.GetFpsStatistics() }, { CEParamNameS.FpsMinStats, frames.GetMinFpsStatistics() },
        { CEParamNameI.FpsMin, frames.GetMinFps() }, { CEParamNameI.FpsAvg, frames.GetAverageFps() },
    };

    /// <summary>
    /// Each profiler yields two averages. For orders, AvgFull covers all delays that were counted
    /// and Avg only the noticeable ones. For ticks, Avg divides by the number of late ticks and
    /// AvgFull by the number of intervals: freezes of 120 and 80 ms over 40 intervals give 100 and
    /// 5. Without intervals AvgFull is -1, whereas an Avg without samples is 0.
    /// </summary>
    private static ClientEventPairList DescribeDelays(AICommandExecutionProfiler orders, LogicFreezeProfiler ticks, int intervals) => new()
    {
        { CEParamNameI.AICommExecFreezeTicksAvgFull, Mean(orders.FreezeTicksSumFull, orders.FreezeTicksCountFull) },
        { CEParamNameI.AICommExecFreezeTicksMax, orders.FreezeTicksMax }, { CEParamNameI.AICommExecFreezeTicksMaxTick, orders.FreezeTicksMaxTick },
        { CEParamNameI.AICommExecFreezeTicksAvg, Mean(orders.FreezeTicksSum, orders.FreezeTicksCount) },
        { CEParamNameI.AICommExecFreezeTicksCount, orders.FreezeTicksCount }, { CEParamNameS.AICommExecFreezeStats, orders.GetFreezeStatistics() },
        { CEParamNameI.ComplexMessageCount, intervals },
        { CEParamNameI.LogicFreezeTimeAvg, Mean(ticks.FreezeTimeSum, ticks.FreezeTimeCount) }, { CEParamNameI.LogicFreezeTimeCount, ticks.FreezeTimeCount },
        { CEParamNameI.LogicFreezeTimeAvgFull, intervals == 0 ? -1 : ticks.FreezeTimeSum / intervals },
        { CEParamNameI.LogicFreezeTimeMax, ticks.FreezeTimeMax }, { CEParamNameI.LogicFreezeTimeMaxTick, ticks.FreezeTimeMaxTick },
        { CEParamNameS.LogicFreezeStats, ticks.GetFreezeStatistics() },
    };

    /// <summary>
    /// The quality settings and the display are read when the event is built, so a change during
    /// the battle shows only its last state. A square display counts as Landscape.
    /// </summary>
    private static ClientEventPairList DescribeSettings(ClientDeviceQuality quality) => new()
    {
        { CEParamNameI.GraphicsLevel, (int)quality.BattleGraphicsLevel },
        { CEParamNameB.ShadowsEnabled, quality.Shadows }, { CEParamNameB.CloudsEnabled, quality.Clouds },
        { CEParamNameB.SoundsEnabled, quality.Sounds }, { CEParamNameB.MusicEnabled, quality.Music },
        { CEParamNameI.ScreenWidth, Display.Width }, { CEParamNameI.ScreenHeight, Display.Height },
        { CEParamNameS.ScreenOrientation, Display.Width < Display.Height ? "Portrait" : "Landscape" }, { CEParamNameB.ScreenFullScreen, Display.IsFullScreen },
    };

    /// <summary>
    /// Whole-number division drops the fraction, so 7 over 2 gives 3. An empty set gives 0 instead
    /// of a division by zero; where the count is sent too, it tells this 0 from a real one.
    /// </summary>
    private static int Mean(int sum, int count) => count == 0 ? 0 : sum / count;
}
