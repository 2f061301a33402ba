namespace com.stonecrow.vyr.scenes.battle.logicservice;

public sealed partial class LogicThread
{
    public const int FirstLiveLogicTick = 1, ExtraTicksAfterFinishBattle = 28, LogicTicksIntervalDefault = 8, LogicTicksPerSecond = 10, ProcessLogicTimeoutDefault = 100;
    public static int ProcessLogicTimeout { get; set; } = ProcessLogicTimeoutDefault;
    public bool IsThreadWork => throw Unbuilt.Yet;
    public bool IsThreadPaused => throw Unbuilt.Yet;
    public bool IsLogicPaused => throw Unbuilt.Yet;
    public long ServerStartTime => throw Unbuilt.Yet;
    public void AddWaitHandle(System.Threading.WaitHandle waitHandle) => throw Unbuilt.Yet;
    public void PauseThread() => throw Unbuilt.Yet;
    public void ResumeThread() => throw Unbuilt.Yet;
    public void FastExecuteLogicToTick(int tick) => throw Unbuilt.Yet;
}
