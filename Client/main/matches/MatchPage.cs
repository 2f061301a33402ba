namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>What searches and confirmations do to the battle page on which they stand.</summary>
internal static class MatchPage
{
    public static void Enter(GoToBattleNotification battle, bool isTournament, long sendRequestTime)
    {
        GUIMainStrategicMapWindow.ReturnFromBattleParams = new(pvpBattle: true, isTournament);
        MainUI.Map.GoToBattle(battle, sendRequestTime);
    }

    public static void ShowWarPanelAgain()
    {
        var map = MainUI.Map.MapPanel;
        if (map.GetCurrentPanelMode() == GUIMainStrategicMapPanel.MapPanelMode.Pvp && map.SelectedRegion != null)
            MainUI.Map.RightPanel.ShowWwRegionInfo(map.SelectedRegion.PVPPart.WwRegion!);
    }
}
