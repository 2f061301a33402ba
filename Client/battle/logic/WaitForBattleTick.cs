namespace com.stonecrow.vyr.scenes.battle.ember;

/// <summary>Lets a routine wait until that tick is shown.</summary>
public sealed class WaitForBattleTick(int tick) : PolledWait
{
    public override bool KeepWaiting => ClientBattleContext.CurrentTick < tick;
}
