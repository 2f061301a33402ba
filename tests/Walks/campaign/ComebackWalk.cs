namespace Walks;

/// <summary>
/// A mission loses its line, and then its client. The player comes back to the step where he was, with his groups. When
/// it ends again, just before the order by which the next step begins, he finds that one.
/// </summary>
internal sealed class ComebackWalk : Walk
{
    private const string FirstStep = "Drag the ground", SecondStep = "Double-click a soldier", ThirdStep = "send the squad";

    /// <summary>After them a step gives way to the next one.</summary>
    private const int TicksOfStep = 1200;

    protected override void Play()
    {
        var player = AddClient("player");
        player.Do(() =>
        {
            StartAsNewPlayer();
            SkipGuide();
            StartFirstMission();
            DismissDialog();
            WaitForText(FirstStep);
        });
        Server.CutBattle(accountId: 1);
        player.Do(() =>
        {
            DragMap(new(500, 250), new(700, 300));
            WaitForText(SecondStep);
            Selection.SaveUnitsAsGroup([.. OwnUnits().Take(2)], 1);
        });

        player.Kill();
        player.Start();
        player.Do(() =>
        {
            ReturnToBattle();
            WaitForText(SecondStep);
            WaitUntil("the group is there again", () => Selection.GetGroup(1).Units.Count == 2);
            Picture("back");
            ExpectViewAgrees();
        });

        player.Kill();
        LoseOrderOfTimeout();
        player.Start();
        player.Do(() =>
        {
            ReturnToBattle();
            HurryUntil("the battle has caught up", () => !ClientBattleContext.IsResumption, 120);
            WaitForText(SecondStep);
            SelectAllLike(OwnUnits()[0]);
            WaitForText(ThirdStep);
            Picture("next-step");
        });
    }

    private void ReturnToBattle()
    {
        StartGame();
        EnterServer();
        Click("window_dialog/buttonOk");
        WaitForBattle();
    }

    /// <summary>The server has heard of all ticks until the step was over, but not of its end.</summary>
    private void LoseOrderOfTimeout()
    {
        var battle = Server.Ask(_ => Server.Battles.BattleOf(1)!);
        battle.Post(() =>
        {
            for (int tick = 0; tick <= TicksOfStep; tick++)
                BattleAct.process(battle.Model);
        });
    }
}
