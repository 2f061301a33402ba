/*
 * Declares the panels for confirming a room and for searching, in the namespace that encloses
 * battle. Code inside battle finds that namespace's own MatchPlayer and GUIMainBattleMatchPanel
 * first, but resolves the search panels to the types declared here.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

public sealed class MatchPlayer
{
    public int id, level, side;
    public string name = "";
    public bool isReady;
}

public sealed class GUIMainBattleMatchPanel : SceneComponent
{
    public void Show() => throw Unbuilt.Yet;
    public void RefreshPanel(int roomId, int startTime, List<MatchPlayer> players) => throw Unbuilt.Yet;
}

public sealed class GUIMainBattleStopSearchPanel : SceneComponent
{
    public void Show() => throw Unbuilt.Yet;
    public DateTime StartTime { get; set; }
}

public sealed class GUIMain2X2BattleSearchPanel : SceneComponent;

public sealed class GUIMainTournamentSearchPanel : SceneComponent
{
    public DateTime StartTime { get; set; }
}
