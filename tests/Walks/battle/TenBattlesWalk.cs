using System.Diagnostics;

namespace Walks;

/// <summary>A battle leaves nothing behind: no object for the next one, no thread and no memory.</summary>
internal sealed class TenBattlesWalk : Walk
{
    protected override void Play()
    {
        var battle = new DirectBattle(402, IsWatched: true) { FirstTick = 1500 };
        StartDirectBattle(battle);
        List<(int Threads, long Bytes)> uses = [Fight()];
        while (uses.Count < 10)
        {
            var before = ClientBattleContext.Battle;
            battle.Start();
            WaitUntil("the next battle is loaded", () => ClientBattleContext.IsInitialized && ClientBattleContext.Battle != before);
            WaitForBattle();
            uses.Add(Fight());
        }
        Expect(uses[^1].Threads <= uses[1].Threads * 1.1 && uses[^1].Bytes <= uses[1].Bytes * 1.1, "threads and memory don't grow, but they are " + string.Join(", ", uses));
    }

    private (int Threads, long Bytes) Fight()
    {
        HurryUntil("the fight goes on", () => Tick >= 1600, UsualPatience);
        ExpectViewAgrees();
        return (Process.GetCurrentProcess().Threads.Count, GC.GetTotalMemory(forceFullCollection: true));
    }
}
