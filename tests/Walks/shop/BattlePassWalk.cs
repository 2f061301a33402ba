namespace Walks;

/// <summary>Rewards, tasks, a pass, levels and the exchange.</summary>
internal sealed class BattlePassWalk : Walk
{
    private const int Gold = 2, Tickets = 3, Points = 5;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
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

        ClickText("Tasks");
        WaitForText("Week 1");
        Pass(1);
        Picture("tasks");
        ClickText("Exchange");
        WaitForText("Fire at will");
        Pass(1);
        Picture("exchange");

        ClickText("Get the pass");
        WaitForText("The great pass");
        Pass(1);
        Picture("passes");
        Click("buyBattlePassItemNomal/buy");
        WaitForText("Only one of the two");
        Pass(1);
        Picture("question");
        Click("window_pass_question/btnOk");
        WaitForText("You have bought the pass");
        Pass(1);
        Picture("bought");
        Click("window_pass_bought/btnConfirm");
        WaitForText("Yours");
        Click("window_buy_pass/buttonClose");
        ClickText("Buy levels");
        Click("window_buy_levels/btnAdd");
        Pass(1);
        Picture("levels");
        Click("window_buy_levels/btnBuy");
        WaitForText("Level 7");
        ClickText("Rewards");
        Pass(1);
        Picture("with-pass");
    }
}
