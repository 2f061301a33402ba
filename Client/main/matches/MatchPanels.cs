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

public sealed class GUIMainBattleStopSearchPanel
{
    public DateTime StartTime { get; set; }
}

public sealed class GUIMainTournamentSearchPanel
{
    public DateTime StartTime { get; set; }
}
