namespace Walks;

/// <summary>The computer against itself, to the end, on the map that the argument names: "watch:418".</summary>
internal sealed class WatchWalk : Walk
{
    private const int UsualMission = 402, TicksOfCheck = 100, TicksOfPicture = 3000;

    protected override void Play()
    {
        var mission = Argument == null ? UsualMission : int.Parse(Argument);
        StartDirectBattle(new(mission, IsWatched: true));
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
