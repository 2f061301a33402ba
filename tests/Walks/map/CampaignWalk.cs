/*
 * Plays the campaign from the first victory to a restart of client and server, and compares
 * credits, stars and boost points across the breaks. Play directs a separate client: Do runs steps
 * in it, and Ask brings back a value, which outlives that client in a local variable. The first
 * mission must be won and its reward claimed before the second is offered. The second is given up
 * twice: once before the replay, and once in the replay, after the client was killed there.
 */
namespace Walks;

/// <summary>A new player wins the first mission, loses the second and tries it again, also after a crash; a restart of game and server loses nothing.</summary>
internal sealed class CampaignWalk : TutorialWalk
{
    private static int Credits => ClientContext.ActiveProfile!.Credits;

    private static int StarsOfFirst => BattleTabUtil.OwnPVEMissions[0].Stars;

    protected override void Play()
    {
        var player = AddClient("player");
        player.Do(WinTheFirst);
        // Taken after the reward is claimed. The two defeats that follow must leave both values as
        // they are, which the last steps check.
        var (credits, stars) = (player.Ask(() => Credits), player.Ask(() => StarsOfFirst));
        player.Do(LoseTheSecondAndTryAgain);
        int points = player.Ask(UseBoost);
        // The client ends in the middle of the battle, without a surrender; the dialog after the
        // next login leads back into it.
        player.Kill();
        player.Start();
        player.Do(() =>
        {
            StartGame();
            EnterServer();
            Click("window_dialog/buttonOk");
            WaitForBattle();
            ExpectEqual(points, PointsLeft(), "the points for boosts after the return");
            Picture("boosts");
            GiveUpMission();
            Click("pveResults/buttonOk");
        });
        // A result that still counts as unread could come up again after the restart and get in
        // the way of the tabs, so the server must have noted the OK first.
        WaitUntil("the server knows that the results are read", () => Server.Ask(world => world.Accounts[1].UnseenResults.Count == 0));

        RestartAll(player);
        player.Do(() =>
        {
            StartAsKnownPlayer();
            Click("tabChat");
            ClickText("OK");
            WaitForText("for the first time");
            Picture("chat");
            Click("BtnBack");
            Click("tabBattle");
            WaitUntil("the second mission is open", () => BattleTabUtil.OwnPVEMissions.Count == 2);
            ExpectEqual(credits, Credits, "the credits");
            ExpectEqual(stars, StarsOfFirst, "the first mission's stars");
        });
    }

    private void WinTheFirst()
    {
        StartAsNewPlayer();
        SkipGuide();
        int before = Credits;
        Click("tabBattle");
        Click("missionInfo/startInitialButton");
        WaitForBattle();
        PlayTutorial();
        ReadResult("Victory");
        Picture("victory");
        Expect(IsShown("pveResults/star1"), "the win has a star");
        Click("pveResults/buttonOk");
        // ClaimReward adds the reward to the current balance, so the pay for the victory has to be
        // in it before.
        WaitUntil("the balance has grown", () => Credits > before);
        ClaimReward();
        Picture("second-open");
    }

    private void ClaimReward()
    {
        // Reckoned before the claim: with 500 credits and a reward of 300, the balance must be 800
        // afterwards.
        int withReward = Credits + BattleTabUtil.OwnPVEMissions[0].Description.Credits1;
        Point("missionInfo/getRewardButton");
        Picture("reward-waits");
        Click("missionInfo/getRewardButton");
        Point("window_gift/buttonSure");
        Picture("gift");
        Click("window_gift/buttonSure");
        WaitUntil("the second mission is offered", () => Read("missionInfo").Contains("Cut the line", StringComparison.OrdinalIgnoreCase));
        ExpectEqual(withReward, Credits, "the balance after the claim");
    }

    private void LoseTheSecondAndTryAgain()
    {
        ClickText("1. Boot camp");
        Find("missionInfo/hasGetIcon");
        ClickText("2. Cut the line");
        Click("missionInfo/startInitialButton");
        HearBriefing();
        GiveUpMission();
        Picture("defeat");
        Click("pveResults/replayButton");
        WaitForBattle();
    }

    private void HearBriefing()
    {
        WaitForBattle();
        ExpectEqual(1, ClientBattleContext.Description!.Mission.Id, "the mission");
        // Waits for the first box. Without this the loop could find none yet and end before the
        // briefing has begun.
        Find("generalDialog/box");
        while (IsShown("generalDialog/box"))
        {
            DismissDialog();
            // Gives the next box time to come, so that a gap between two isn't taken for the end.
            Pass(2);
        }
    }

    private int UseBoost()
    {
        HearBriefing();
        int before = PointsLeft();
        ClickAnchor("btn_boostlist_item_1");
        // The points are read again only when the boost is active; read sooner, they might still
        // be the old sum.
        WaitUntil("the boost works", () => OwnSide.ActiveBoostType != null);
        int left = PointsLeft();
        Expect(left < before, "it has cost points");
        return left;
    }

    /// <summary>Those that the list shows when it is opened.</summary>
    private int PointsLeft()
    {
        ClickAnchor("btn_boost");
        return LuaManager.Instance.GetAlltacticsPower();
    }

    /// <summary>
    /// Leaves the result open, so that the caller can choose between another try and OK.
    /// </summary>
    private void GiveUpMission()
    {
        Click("buttonObjectives");
        Click("buttonSurrender");
        Click("window_dialog/buttonOk");
        ReadResult("Defeat");
    }
}
