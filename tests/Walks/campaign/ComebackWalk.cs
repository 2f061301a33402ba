namespace Walks;

/// <summary>A mission loses its line, and then its client. The player comes back to the step where he was, with his groups.</summary>
internal sealed class ComebackWalk : Walk
{
    private const string FirstStep = "Drag the ground", SecondStep = "Double-click a soldier";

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
            StartGame();
            EnterServer();
            Click("window_dialog/buttonOk");
            WaitForBattle();
            WaitForText(SecondStep);
            WaitUntil("the group is there again", () => Selection.GetGroup(1).Units.Count == 2);
            Picture("back");
            ExpectViewAgrees();
        });
    }
}
