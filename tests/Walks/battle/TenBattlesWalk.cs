using System.Diagnostics;
using System.Threading;

namespace Walks;

/// <summary>A battle leaves nothing behind: no object for the next one, no thread and no memory, nor any on the graphics card.</summary>
internal sealed class TenBattlesWalk : Walk
{
    protected override void Play()
    {
        var battle = new DirectBattle(402, IsWatched: true) { FirstTick = 1500 };
        StartDirectBattle(battle);
        List<(int Threads, int Copies, long Bytes)> uses = [Fight()];
        while (uses.Count < 10)
        {
            var before = ClientBattleContext.Battle;
            battle.Start();
            WaitUntil("the next battle is loaded", () => ClientBattleContext.IsInitialized && ClientBattleContext.Battle != before);
            WaitForBattle();
            uses.Add(Fight());
        }
        // A few threads of the runtime come and go; what each battle leaves behind would be there many times.
        Expect(uses[^1].Threads < uses[1].Threads + uses.Count / 2 && uses[^1].Copies <= uses[1].Copies * 1.1 && uses[^1].Bytes <= uses[1].Bytes * 1.1,
            "threads and memory don't grow, but they are " + string.Join(", ", uses));
    }

    private (int Threads, int Copies, long Bytes) Fight()
    {
        HurryUntil("the fight goes on", () => Tick >= 1600, UsualPatience);
        ExpectViewAgrees();
        Picture("battle");
        // The pool's own number depends on how busy the machine is.
        return (Process.GetCurrentProcess().Threads.Count - ThreadPool.ThreadCount, Host.RenderSystem.Copies.Count, GC.GetTotalMemory(forceFullCollection: true));
    }
}
