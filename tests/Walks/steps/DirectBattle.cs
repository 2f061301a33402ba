namespace Walks;

internal abstract partial class Walk
{
    protected static int Tick => ClientBattleContext.IsInitialized ? ClientBattleContext.CurrentTick : -1;

    /// <summary>Starts the game straight in a battle, without logon and server, and waits until the field is seen.</summary>
    protected void StartDirectBattle(DirectBattle battle)
    {
        StartGame(battle.Start);
        WaitForBattle();
    }

    protected void WaitForBattle() =>
        WaitUntil("the battle runs", () => ClientBattleContext.BattleState == BattleState.Run && GUILoadingWindow.Instance == null, 120);
}
