namespace Walks;

/// <summary>The computer against itself, to the end. WATCH_MISSION chooses another map.</summary>
internal sealed class WatchWalk : Walk
{
    private const int TicksOfCheck = 100, TicksOfPicture = 3000;

    protected override void Play()
    {
        StartDirectBattle(new(int.Parse(Environment.GetEnvironmentVariable("WATCH_MISSION") ?? "402"), IsWatched: true));
        for (var next = TicksOfCheck; ; next += TicksOfCheck)
        {
            HurryUntil($"tick {next} is shown", () => Tick >= next || ClientBattleContext.IsBattleFinished, UsualPatience);
            if (ClientBattleContext.IsBattleFinished)
                break;
            ExpectViewAgrees();
            if (next % TicksOfPicture == 0)
                Picture($"tick-{next}");
        }
        WaitUntil("the end is shown", () => ClientBattleContext.BattleState == BattleState.Finish);
        Pass(1.5f);
        Picture("end");
        WaitUntil("the logic stops", () => !ClientBattleContext.LogicExecutor.IsThreadWork);
    }
}
