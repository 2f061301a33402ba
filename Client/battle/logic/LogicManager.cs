namespace com.stonecrow.vyr.scenes.battle.logicservice;

public sealed partial class LogicManager : SceneComponent
{
    public Locker PauseGraphicsLocker { get; } = new();
    public void LogicStopDelayed(bool isWin, int finishTick, int lastTick) => throw Unbuilt.Yet;
    public void LogicStop(bool isWin) => throw Unbuilt.Yet;
}
