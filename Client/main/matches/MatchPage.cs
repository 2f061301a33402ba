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

    public static void SearchAsPair(PublicProfile partner) => throw Unbuilt.Yet;

    public static void PairRefused(int profileId) => throw Unbuilt.Yet;

    public static Texture? PictureOf(MapDescription map) => throw Unbuilt.Yet;

    public static void ShowSkirmishButtons() => throw Unbuilt.Yet;

    public static void MarkSkirmishButtons(bool info, bool rating) => throw Unbuilt.Yet;

    public static void HideRightPanel() => throw Unbuilt.Yet;

    public static void ShowWarPanelAgain() => throw Unbuilt.Yet;
}
