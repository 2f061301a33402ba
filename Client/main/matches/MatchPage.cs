/*
 * Enters a battle that was found, and hides or restores the right panel around a search, doing the
 * latter only while the map is in PvP mode.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>What searches and confirmations do to the battle page on which they stand.</summary>
internal static class MatchPage
{
    private static bool IsAtWar => MainUI.Map.MapPanel.GetCurrentPanelMode() == GUIMainStrategicMapPanel.MapPanelMode.Pvp;

    public static void Enter(GoToBattleNotification battle, bool isTournament, long sendRequestTime)
    {
        // Set before the page is left, so that it is in place for the return.
        GUIMainStrategicMapWindow.ReturnFromBattleParams = new(pvpBattle: true, isTournament);
        MainUI.Map.GoToBattle(battle, sendRequestTime);
    }

    public static void HideWarPanel()
    {
        if (IsAtWar)
            MainUI.Map.RightPanel.Hide(instantly: false);
    }

    public static void ShowWarPanelAgain()
    {
        if (!IsAtWar)
            return;
        // Selecting the region again brings back its panel; without a live selection the war
        // buttons are shown.
        if (MainUI.Map.MapPanel.SelectedRegion.IsAlive(out var region))
            region.OnSelectEvent();
        else
            MainUI.Map.RightPanel.ShowWwButtons();
    }
}
