namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>What searches and confirmations do to the battle page on which they stand.</summary>
internal static class MatchPage
{
    public static void Enter(GoToBattleNotification battle, bool isTournament, long sendRequestTime)
    {
        GUIMainStrategicMapWindow.ReturnFromBattleParams = new(true, isTournament);
        MainUI.Map.GoToBattle(battle, sendRequestTime);
    }

    public static bool StartMission(int id) => throw Unbuilt.Yet;

    public static void HideRightPanel() => throw Unbuilt.Yet;

    public static void ShowWarPanelAgain() => throw Unbuilt.Yet;
}
