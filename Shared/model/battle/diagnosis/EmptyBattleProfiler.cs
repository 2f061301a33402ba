/*
 * Overrides the methods that would fill Infos, so no stage is recorded and endMethod accepts a
 * name that was never begun.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>Measures nothing.</summary>
public sealed class EmptyBattleProfiler : BattleProfiler
{
    public override string Statistics => "";

    public override long currTime() => 0;

    public override void beginMethod(string name) { }

    public override void endMethod(string name) { }
}
