namespace com.stonecrow.vyr.scenes.main.gui;

public sealed record StrategicMapReturnFromBattle(bool PvpBattle, bool IsTournament);

public sealed class GUIMainStrategicMapWindow : GUIMainAbstractWindow, ILinkTarget
{
    public static bool IsNeedEnsureCacheStuffing => false;
    public static bool IsPvpAvailable => false;
    public static StrategicMapReturnFromBattle? ReturnFromBattleParams { get; set; }
    public static TournamentNotifier Notifier { get; } = new();

    public bool MatchedToBattle { get; private set; }
    public bool SearchingPvp { get; private set; }
    public GUIMainBattleMatchPanel GUIMainBattleMatchPanel => throw Unbuilt.Yet;
    public GUIMainBattleStopSearchPanel PanelStopSearch { get; } = new();
    public GUIMainTournamentSearchPanel PanelTournamentSearch { get; } = new();

    /// <summary>A new tournament or skirmish is there, or the tournament's mark is set: the tab shows its badge.</summary>
    public bool HasNewMode => false;

    public void GoToBattle(GoToBattleNotification notification, long arrivalTime) => throw Unbuilt.Yet;
    public void GoToBattle(GoToBattleProposal proposal, long arrivalTime) => throw Unbuilt.Yet;
    public void ChangeToPve() => throw Unbuilt.Yet;

    /// <summary>A reminder of a tournament was shown: its mode gets its mark, unless its description is in sight.</summary>
    public void MarkTournament() => throw Unbuilt.Yet;

    /// <summary>The world war's prices have changed: all that shows them or depends on them is redrawn.</summary>
    public void UpdatePvpPrices() => throw Unbuilt.Yet;

    /// <summary>"pvp" and perhaps "2"; "tour"; "cooperative"; or a region's number and perhaps a mission's id.</summary>
    public void FollowLink(string[] selectors) => throw Unbuilt.Yet;
}

public static class GUIMainStrategicMapWwRegion2x2Info
{
    public static int TimeToNextMatching => 0;
}

public static class BattleTabUtil
{
    public static bool IsNormalHasMissionNotGetReward { get; set; }
}

public static class BattleTabProxy
{
    public static void RegisterCommand() => CommonAnswer.RegisterNewCommand("GET_PASS_MISSION", (_, _) => TutorialMgr.CheckActiveTutorialMeta());
}
