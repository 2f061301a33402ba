namespace Walks;

/// <summary>A search is cancelled, the next one ends against the computer; its replay is watched, and the war goes on.</summary>
internal sealed class WorldWarWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        Point("stopSearchButton");
        Picture("search");
        Click("stopSearchButton");
        WaitUntilGone("stopSearchButton");

        Click("wwRegionInfo/startButton");
        WaitForBattle();
        HurryUntil("a minute has been fought", () => Tick > 620, 120);
        GiveUpMatch();
        ReadResult("Defeat");
        Picture("result");
        ExpectEqual(5, Server.Ask(world => world.Accounts[1].Profile.Stars), "the stars for a defeat");

        Click("watchReplay");
        WaitForBattle();
        Expect(BattleStartModeHelper.IsReplay, "the replay runs");
        Picture("replay");
        HurryUntil("the replay is over", () => !SceneLoader.ActiveScene.EndsWith("BattleScene"), 200);
        WaitForMainScreen();

        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        WaitForBattle();
        Expect(!BattleStartModeHelper.IsReplay && OwnUnits().Count + OwnBuildings().Count > 0, "the player commands a side again");
    }
}
