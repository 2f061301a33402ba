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
        Click("claimAll");
        WaitForText("Reward");
        Pass(1);
        Picture("claimed");
        Click("window_reward/buttonSure");

        ClickText("Tasks");
        WaitForText("Week 1");
        Pass(1);
        Picture("tasks");
        ClickText("Exchange");
        WaitForText("left");
        Pass(1);
        Picture("exchange");

        ClickText("Get the pass");
        WaitForText("The great pass");
        Pass(1);
        Picture("passes");
        Click("normal/buy");
        Click("window_dialog/buttonOk");
        WaitUntil("the pass is bought", () => BattlePassUtil.Info.vipLevel == 1);
        Click("window_reward/buttonSure");
        ClickText("Buy levels");
        Click("window_quantity/plus");
        Click("window_quantity/buttonOk");
        WaitForText("Level 7");
        ClickText("Rewards");
        Pass(1);
        Picture("with-pass");
    }
}
