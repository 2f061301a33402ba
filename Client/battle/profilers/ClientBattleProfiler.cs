namespace com.stonecrow.vyr.scenes.battle.utils;

public sealed class ClientBattleProfiler : BattleProfiler
{
    public override long currTime() => Utils.GetMilliTicks();

    public override string ToString() => Statistics;
}
