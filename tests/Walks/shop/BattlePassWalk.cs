/*
 * Walks through the battle pass as a new player who is given gold, tickets and pass points at the
 * start. Play claims rewards, changes a task, spends pass coins in Exchange, then buys the pass
 * and further levels. The order matters, because each purchase draws on what was given and the
 * levels bought are what FightIntoNextSeason later sees reset. That last step ages the pass during
 * a match and checks that the match's end brings a new season.
 */
namespace Walks;

/// <summary>Rewards, tasks, a pass, levels and the exchange.</summary>
internal sealed class BattlePassWalk : Walk
{
    private const int Gold = 2, Tickets = 3, Points = 5;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        // Level 5, awaited below, rests on the 1000 points. Gold and tickets are there for the
        // purchases later in the walk.
        Server.Do(world => world.Products.Give(world.Accounts[1], $"{Gold}:500,{Tickets}:150,{Points}:1000"));
        Click("tabPass");
        WaitForText("Level 5");
        Pass(1);
        PictureAtAllSizes("rewards", "panel_battle_pass");
        Click("btnTakeReward");
        WaitForText("Reward");
        Pass(1);
        Picture("claimed");
        Click("window_reward/buttonSure");

        ClickEntry<BattlePassRewardSubItem>("guiBattlePassRewardPanel", _ => true);
        Pass(1);
        Picture("explained");

        ClickText("Tasks");
        WaitForText("Week 1");
        Pass(1);
        PictureAtAllSizes("tasks", "panel_battle_pass");
        Click("btnRefresh");
        WaitForText("10 left");
        Pass(1);
        Picture("another-task");
        Click("window_pass_question/btnOk");
        WaitUntil("the task is another", () => BattlePassUtil.WeekRefreshCount == 2);
        Exchange();
        // No server ranks players by their passes, so nothing else leads there.
        Find("panel_battle_pass").GetComponentsInChildren<UIToggle>(true).First(tab => tab.Name == "togRank").Value = true;
        WaitForText("Friends");
        Picture("ranks");

        ClickText("Get the pass");
        WaitForText("The great pass");
        Pass(1);
        Picture("passes");
        Click("buyBattlePassItemNomal/buy");
        WaitForText("The season ends on");
        Pass(1);
        Picture("question");
        Click("window_pass_question/btnOk");
        WaitForText("You have bought the pass");
        Pass(1);
        Picture("bought");
        Click("window_pass_bought/btnConfirm");
        // What the pass costs may have ended a task.
        WaitUntil("the purchase is over", () => Shows("Yours") || Shows("Congratulations"));
        // The message of a finished task lies over the pass window, so it is closed before the
        // walk goes on. When no task ended, nothing has to be clicked.
        if (Shows("Congratulations"))
            ClickText("OK");
        WaitForText("Yours");
        Click("window_buy_pass/buttonClose");
        ClickText("Buy levels");
        Click("window_buy_levels/btnAdd");
        Pass(1);
        Picture("levels");
        // The quantity starts at 1 and was raised once, so two levels are bought: from level 5 the
        // text would read Level 7.
        int level = BattlePassUtil.BpLevel;
        Click("window_buy_levels/btnBuy");
        WaitForText($"Level {level + 2}");
        ClickText("Rewards");
        Pass(1);
        Picture("with-pass");
        FightIntoNextSeason();
    }

    private void FightIntoNextSeason()
    {
        Click("panel_battle_pass/BtnBack");
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        WaitForBattle();
        // Moves the season back by 42 days while the match is running, so its end falls into a
        // later season. The level is carried over to make the reset visible; claims, tasks and the
        // rest start from the defaults of a new pass.
        Server.Do(world =>
        {
            var account = world.Accounts[1];
            account.Pass = new() { Season = account.Pass.Season.AddDays(-42), Level = account.Pass.Level };
        });
        GiveUpMatch();
        ReadResult("Defeat");
        CloseResult();
        Click("map_strategic/BtnBack");
        // The level falls back to 1, no reward counts as claimed, and five tasks are set again.
        ExpectEqual((1, 0, 5), (BattlePassUtil.BpLevel, BattlePassUtil.BpTakeAwardLevels.Count, BattlePassUtil.BpTaskInfos.Count), "the new season's level, claims and tasks");
        Pass(1);
        Picture("next-season");
    }

    private void Exchange()
    {
        ClickText("Exchange");
        WaitForText("Fire at will");
        Pass(1);
        PictureAtAllSizes("exchange", "panel_battle_pass");
        // Kept from before the purchase, so that the check is for a loss of exactly 30 coins,
        // whatever the balance was.
        var coins = BattlePassUtil.BpPoint;
        // The entry is found by its label and not by its place, so the order of the goods does not
        // matter.
        ClickEntry<BattlePassExchangeItem>(
            "guiBattlePassExchangePanel", item => item.GetComponentsInChildren<UILabel>().Any(label => label.Text == "Fire at will"), "btnExchange");
        Click("window_exchange/btnAdd");
        Pass(1);
        Picture("how-many");
        Click("window_exchange/btnOK");
        WaitForText("Exchange 30 pass coins");
        Pass(1);
        Picture("sure");
        ClickText("Exchange");
        WaitUntil("it is exchanged", () => BattlePassUtil.BpPoint == coins - 30);
        Click("window_reward/buttonSure");
    }
}
