namespace Walks;

/// <summary>Game and server end between a victory and its result. The reward is there once, and so is its window.</summary>
internal sealed class KilledWalk : Walk
{
    private static int Credits => ClientContext.ActiveProfile!.Credits;

    protected override void Play()
    {
        var player = AddClient("player");
        player.Do(() =>
        {
            StartAsNewPlayer(joinsResistance: true);
            SkipGuide();
        });
        int withReward = player.Ask(() => Credits + MapContext.War.Prices.PricesWW.RewardSum - MapContext.War.Prices.PricesWW.Cost);
        player.Do(() =>
        {
            OpenWorldWar();
            Click("wwRegionInfo/startButton");
            WaitForBattle();
        });
        LetComputersGiveUp();
        WaitUntil("the battle is over", () => Server.Ask(_ => Server.Battles.BattleOf(1) == null));
        Expect(!player.Ask(() => IsShown("battle_result")), "the result hasn't been shown yet");

        Restart(player);
        player.Do(() =>
        {
            ReadResult("Victory");
            Picture("result");
            ExpectEqual(withReward, Credits, "the balance");
            Click("pvpResults/buttonOk");
            Click("window_new_rank/buttonOk");
            Pass(1);
        });
        int withRank = player.Ask(() => Credits);

        Restart(player);
        player.Do(() =>
        {
            Point("tabBattle");
            ExpectEqual(withRank, Credits, "the balance after another start");
        });
    }

    private void Restart(OtherClient player)
    {
        player.Kill();
        Server.Stop();
        Server.Start();
        player.Start();
        player.Do(StartAsKnownPlayer);
    }
}
