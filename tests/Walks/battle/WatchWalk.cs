namespace Walks;

/// <summary>The computer against itself, to the end, on the map that the argument names: "watch:418", or with another seed "watch:418-7".</summary>
internal sealed class WatchWalk : Walk
{
    private const int UsualMission = 402, TicksOfCheck = 100, TicksOfPicture = 3000;

    protected override void Play()
    {
        int[] numbers = Argument == null ? [UsualMission] : [.. Argument.Split('-').Select(int.Parse)];
        var battle = new DirectBattle(numbers[0], IsWatched: true);
        StartDirectBattle(numbers is [_, int seed] ? battle with { Seed = seed } : battle);
        for (var tick = TicksOfCheck; !ClientBattleContext.IsBattleFinished; tick += TicksOfCheck)
        {
            ExpectViewAgrees(tick);
            if (tick % TicksOfPicture == 0)
                Picture($"tick-{tick}");
        }
        WaitUntil("the end is shown", () => ClientBattleContext.BattleState == BattleState.Finish);
        Pass(1.5f);
        Picture("end");
        WaitUntil("the logic stops", () => !ClientBattleContext.LogicExecutor.IsThreadWork);
    }
}
